// The storage: twelve boxes of sixty places. Creatures are dragged to a free place, or carried there by taps, also from
// one box to another.
#include "art/scene/landscape.h"
#include "art/signs/tokens.h"
#include "belongings/creature_card.h"
#include "data/pictures/icons.h"
#include "data/rooms/belongings.h"
#include "data/rooms/menus.h"
#include "data/sounds/common.h"
#include "data/sounds/menus.h"
#include "frame/keyboard.h"
#include "frame/menu_room.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "platform/platform.h"
#include "stage/painter.h"
#include "state/save.h"
#include "state/session.h"
#include "state/storage.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr art::Box panel{50, 46, 249, 216}, card{307, 46, 225, 248};
constexpr int perRow = 10, cellWidth = 23, cellHeight = 22;

art::Box placeOf(int cell) // 1 to 60
{
  constexpr int rows[] = {125, 147, 169, 191, 213, 236};
  return {60 + (cell - 1) % perRow * cellWidth, rows[(cell - 1) / perRow], cellWidth, cellHeight};
}

// Of one who is not there just now, or stays out of it.
Image faded(Image head)
{
  for (Colour& pixel : head.pixels)
    if (pixel >> 24) pixel = art::mix(pixel, rgb(0x131944), 0.7);
  return head;
}

enum class Mode { Look, Move, Favourite, Convert };

struct obj_Storage : Kind<obj_Storage> {
  Mode mode = Mode::Look;
  int VekkSelecionado = 0; // the slot chosen, 0 for none
  int inHand = 0; // the slot of the creature that is being carried, 0 for none

  obj_Storage() { pinned = true; }

  Creature& chosen() const { return save->slot[VekkSelecionado]; }
  void open(int box);
  void become(Mode);
  void take(int slot);
  void put(int slot);
  void letGo();

  void grab(int slot, Pointer); // a drag may begin here
  void onReleaseAnywhere(Pointer) override;
  void onWheel(int turnsUp) override { open(save->Box - turnsUp); }
  void onStep() override;
  void onRoomEnd() override { letGo(); }
  void onDraw(Painter&) const override;

private:
  void turnWhereItHovers();
  int grabbed = 0, finger = -1;
  double grabX = 0, grabY = 0;
  int hoverSteps = 0;
};

obj_Storage& storage() { return *oldest<obj_Storage>(); }

// The place that a finger means: the nearest one.
int slotAt(double x, double y)
{
  int nearest = 0;
  double least = cellWidth;
  for (int cell = 1; cell <= placesPerBox; cell++) {
    art::Box box = placeOf(cell);
    double gap = std::hypot(x - box.x - box.width / 2.0, y - box.y - box.height / 2.0);
    if (gap < least) nearest = cell, least = gap;
  }
  return nearest ? (save->Box - 1) * placesPerBox + nearest : 0;
}

// A core where a creature was.
struct obj_core_Born : Kind<obj_core_Born> {
  int box = save->Box;
  Timer ends{this, &obj_core_Born::remove};

  obj_core_Born()
  {
    pinned = true;
    depth = -100;
    ends = 24;
  }
  void onStep() override
  {
    if (save->Box != box) remove();
  }
  void onDraw(Painter& painter) const override
  {
    Image& view = painter.picture();
    int age = 24 - ends;
    for (int i = 0; i < 8; i++) {
      double angle = i * 0.785, way = 3 + age * 0.7;
      int size = age < 14 ? 2 : 1;
      view.fill(int(x + std::cos(angle) * way), int(y + std::sin(angle) * way), size, size,
                art::colour(art::Ice, art::Light));
    }
    art::drawToken(view, int(x) - 4, int(y) - 4 - std::min(age, 12), art::Token::Gem);
  }
};

// One of the sixty places of the open box.
struct obj_Put_In_Battle : Kind<obj_Put_In_Battle, Button> {
  int StartID = 1;

  obj_Put_In_Battle() { setSize(cellWidth, cellHeight); }
  int slot() const { return (save->Box - 1) * placesPerBox + StartID; }
  const Creature& creature() const { return save->slot[slot()]; }

  std::string refusal() const override
  {
    if (int own = storage().inHand) return slot() == own || creature().isNobody() ? "" : "This place is taken.";
    return storage().mode == Mode::Convert && !creature().isNobody() ? whyNotConvert(slot()) : "";
  }
  void onPress(Pointer pointer) override
  {
    Button::onPress(pointer);
    if (canBeTapped() && !creature().isNobody()) storage().grab(slot(), pointer);
  }
  void onArrival() override
  {
    bool isShown = storage().mode == Mode::Look && !storage().inHand;
    if (isShown && !creature().isNobody()) storage().VekkSelecionado = slot();
  }
  void onTap() override;
  void askToConvert();
  void onDraw(Painter&) const override;
};

void obj_Put_In_Battle::askToConvert()
{
  const Creature& c = creature();
  art::Box place = placeOf(StartID);
  auto convertIt = [slot = slot(), place] {
    convert(slot);
    PlaySoundFX(snd_DataDrop);
    create<obj_core_Born>(place.x + place.width / 2, place.y + place.height / 2);
  };
  std::string cores = std::to_string(coresFor(c)) + " cores";
  ask({.title = "Convert",
       .words = "Turn " + shownName(c) + ", level " + std::to_string(c.level) + ", into " + cores + "?",
       .note = "It will be gone for ever.",
       .yes = "Keep", // what Enter chooses
       .no = "Convert",
       .picture = headIn(likenessOf(c).name),
       .onNo = convertIt,
       .isTurned = true, // an arrow to the next creature leads to nothing
       .middle = card.x + card.width / 2 - 4});
}

void obj_Put_In_Battle::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  const obj_Storage& here = storage();
  const Creature& c = creature();
  bool isMarked = slot() == here.VekkSelecionado || state() == art::State::Selected;
  art::Cell look = isMarked ? art::Cell::Marked : c.isNobody() ? art::Cell::Empty : art::Cell::Filled;
  art::Box place = area();
  if (c.isNobody()) return art::drawCell(view, place, look);
  const Image& head = headOf(c);
  bool isPale = slot() == here.inHand || (here.mode == Mode::Convert && !refusal().empty());
  art::drawCell(view, place, isPale ? faded(head) : head, c.isCreature() ? int(c.level) : 0, look);
  if (slot() == save->VekkInBattle) {
    art::drawPlate(view, {place.x + 13, place.y - 1, 11, 11}, art::plateOf(art::Orange, 1));
    view.fill(place.x + 16, place.y + 1, 1, 7, white);
    view.fill(place.x + 17, place.y + 2, 4, 3, white);
  }
  if (c.IsFavorite)
    art::write(view, place.x + 1, place.y + 13, "★", {art::gold, art::Left, art::colour(art::Gold, art::Outline)});
}

// What is in the hand, right above the finger.
struct obj_Carried : Kind<obj_Carried> {
  obj_Carried()
  {
    pinned = true;
    depth = -1000;
  }
  void onDraw(Painter& painter) const override
  {
    if (!storage().inHand) return;
    const Image& head = headOf(save->slot[storage().inHand]);
    int left = int(stage->pointer().x) - head.width / 2, top = int(stage->pointer().y) - head.height + 4;
    painter.ellipse({left + 4.0, top + head.height - 3.0, left + head.width - 4.0, top + head.height + 3.0},
                    0x80000000);
    painter.picture().draw(head, left, top);
  }
};

void obj_Storage::open(int box)
{
  box = std::clamp(box, 1, boxCount);
  if (box != save->Box) PlaySoundFX(snd_Click07);
  save->Box = box;
}

void obj_Storage::become(Mode wanted)
{
  VekkSelecionado = 0;
  if (wanted == Mode::Convert && inHand) return;
  bool isOn = mode != wanted;
  PlaySoundFX(isOn ? snd_Vekkvice_ON : snd_Vekkvice_OFF);
  mode = isOn ? wanted : Mode::Look;
  letGo();
}

void obj_Storage::take(int slot)
{
  inHand = slot;
  platform->log("PEGOU");
  PlaySoundFX(snd_Click01);
}

void obj_Storage::put(int slot)
{
  changePlaces(inHand, slot);
  platform->log("COLOCOU");
  if (VekkSelecionado) VekkSelecionado = slot;
  PlaySoundFX(snd_Click02);
  letGo();
}

void obj_Storage::letGo()
{
  inHand = grabbed = 0;
  finger = -1;
}

void obj_Storage::grab(int slot, Pointer pointer)
{
  if (inHand || mode == Mode::Favourite || mode == Mode::Convert) return;
  grabbed = slot;
  finger = pointer.id;
  grabX = pointer.x;
  grabY = pointer.y;
}

void obj_Storage::onReleaseAnywhere(Pointer pointer)
{
  if (pointer.id != finger) return;
  const int target = inHand && !stage->isLettingGo() ? slotAt(pointer.x, pointer.y) : 0;
  for (obj_Put_In_Battle& place : all<obj_Put_In_Battle>())
    if (place.slot() == target) place.tap(); // a taken one says so
  letGo();
}

void obj_Storage::onStep()
{
  Pointer pointer = stage->pointer();
  if (finger == pointer.id && !inHand && std::hypot(pointer.x - grabX, pointer.y - grabY) > 6) take(grabbed);
  if (inHand && finger >= 0) turnWhereItHovers();

  int all = 0;
  for (obj_Tab& tab : ::all<obj_Tab>()) {
    auto first = save->slot.begin() + (tab.number - 1) * placesPerBox;
    auto living = placesPerBox - std::count_if(first, first + placesPerBox, [](auto& c) { return c.isNobody(); });
    tab.filling = living ? std::max(0.05, living / double(placesPerBox)) : 0;
    tab.isMarked = tab.number == save->Box;
    all += int(living);
  }
  obj_Menu& menu = *oldest<obj_Menu>();
  menu.menu.title = std::string("Vekkan Storage ") + (save->Box < 10 ? "0" : "") + std::to_string(save->Box);
  menu.note = std::to_string(all) + "/" + std::to_string(slotCount);
}

// A finger that carries somebody opens a box by waiting on its tab.
void obj_Storage::turnWhereItHovers()
{
  for (obj_Tab& tab : all<obj_Tab>()) {
    if (tab.number == save->Box || !tab.covers(stage->pointer().x, stage->pointer().y)) continue;
    if (++hoverSteps >= 12) open(tab.number);
    return;
  }
  hoverSteps = 0;
}

std::string_view hintFor(const obj_Storage& storage)
{
  if (storage.inHand) return "Tap a free place";
  switch (storage.mode) {
  case Mode::Look: return "";
  case Mode::Move: return "Tap who shall move";
  case Mode::Favourite: return "Tap to give or take a star";
  case Mode::Convert: return "Tap who shall become cores";
  }
  return "";
}

std::string_view adviceFor(Mode mode)
{
  switch (mode) {
  case Mode::Look:
    return "Tap a creature to see how it is. Drag it to a free place, or hold it over a number to open that box.";
  case Mode::Move: return "Tap a creature, then a free place, in any box.";
  case Mode::Favourite: return "Nobody with a star can become cores by mistake.";
  case Mode::Convert: return "Cores buy eggs and more at home. You are asked before anybody goes.";
  }
  return "";
}

void obj_Storage::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  art::drawPanel(view, panel);
  art::write(view, panel.x + panel.width / 2, 115, hintFor(*this), {art::gold, art::Centre});
  if (VekkSelecionado) return drawCreatureCard(view, card, chosen());
  art::drawWindow(view, card, "Nobody chosen");
  art::writeParagraph(view, card.x + 10, card.y + 28, card.width - 20, adviceFor(mode), art::asLabel, 12);
  const Creature& active = save->active();
  if (active.isNobody()) return;
  art::drawLandscape(view, {card.x + 10, card.y + 92, card.width - 20, 120}, art::landscapeCalled("Village_Origins"),
                     likenessOf(active), double(stage->steps()) * 0.18);
  art::write(view, card.x + card.width / 2, card.y + 224, shownName(active) + " is at your side.", art::inCentre);
}

struct obj_Box_Setas : Kind<obj_Box_Setas, obj_Text_Button> {
  int by = 1;
  bool canTurn() const { return save->Box + by >= 1 && save->Box + by <= boxCount; }
  obj_Box_Setas()
  {
    setSize(26, 60);
    sound = none;
  }
  void onPress(Pointer pointer) override
  {
    if (canTurn()) Button::onPress(pointer);
  }
  void onTap() override { storage().open(save->Box + by); }
  void onDraw(Painter& painter) const override
  {
    if (canTurn()) obj_Text_Button::onDraw(painter);
  }
};

struct obj_Mode_Button : Kind<obj_Mode_Button, obj_Text_Button> {
  Mode mode = Mode::Move;
  obj_Mode_Button() { sound = none; }
  void onTap() override { storage().become(mode); }
  void onStep() override { isMarked = storage().mode == mode; }
};

// These two are there while somebody is chosen.
struct ForChosen : Kind<ForChosen, obj_Text_Button> {
  ForChosen() { visible = false; }
  void onStep() override { visible = storage().VekkSelecionado != 0; }
};

struct obj_ActivateVekk : Kind<obj_ActivateVekk, ForChosen> {
  obj_ActivateVekk()
  {
    setSize(137, 31);
    words = "Make active";
    ramp = art::Green;
  }
  std::string refusal() const override
  {
    const obj_Storage& here = storage();
    bool isActive = here.VekkSelecionado == save->VekkInBattle;
    return isActive ? shownName(here.chosen()) + " is at your side already." : "";
  }
  void onTap() override
  {
    save->VekkInBattle = storage().VekkSelecionado;
    storage().VekkSelecionado = 0;
    if (!isFocused) return;
    for (obj_Put_In_Battle& place : all<obj_Put_In_Battle>()) // arrows go on from there, with nobody chosen
      if (place.slot() == save->VekkInBattle) oldest<obj_Focus>()->focus.turnTo(place);
  }
};

void obj_Put_In_Battle::onTap()
{
  obj_Storage& here = storage();
  if (here.inHand) return here.put(slot());
  if (creature().isNobody()) return;
  switch (here.mode) {
  case Mode::Look:
    here.VekkSelecionado = slot();
    if (isFocused) oldest<obj_Focus>()->focus.turnTo(*oldest<obj_ActivateVekk>());
    return;
  case Mode::Move: return here.take(slot());
  case Mode::Favourite: save->slot[slot()].IsFavorite ^= true; return;
  case Mode::Convert: return askToConvert();
  }
}

struct obj_Rename_Button : Kind<obj_Rename_Button, ForChosen> {
  obj_Rename_Button()
  {
    setSize(68, 31);
    words = "Rename";
  }
  std::string refusal() const override
  {
    return storage().VekkSelecionado && storage().chosen().isEgg() ? "It gets a name when it hatches." : "";
  }
  void onTap() override
  {
    Creature& renamed = storage().chosen();
    enterText({.title = "New name",
               .text = renamed.VekkName,
               .ifBlank = renamed.OGName,
               .onDone = [&renamed](std::string name) { renamed.VekkName = std::move(name); }});
  }
};

std::vector<Piece> pieces()
{
  std::vector<Piece> pieces{at<obj_Storage>(0, 0)};
  auto addArrow = [&](int x, std::string_view sign, int by) {
    pieces.push_back(at<obj_Box_Setas>(x, 53, [=](obj_Box_Setas& arrow) {
      arrow.words = sign;
      arrow.by = by;
    }));
  };
  addArrow(56, art::toLeft, -1);
  addArrow(267, art::toRight, 1);
  for (int box = 1; box <= boxCount; box++)
    pieces.push_back(at<obj_Tab>(86 + (box - 1) % 6 * 30, 53 + (box - 1) / 6 * 31, [=](obj_Tab& tab) {
      tab.number = box;
      tab.sound = none;
      tab.action = [=] { storage().open(box); };
    }));
  for (int cell = 1; cell <= placesPerBox; cell++)
    pieces.push_back(at<obj_Put_In_Battle>(placeOf(cell).x, placeOf(cell).y,
                                           [=](obj_Put_In_Battle& place) { place.StartID = cell; }));
  auto addMode = [&](int x, Mode mode, std::string words, std::string sign, art::Ramp ramp) {
    pieces.push_back(at<obj_Mode_Button>(x, 267, [=](obj_Mode_Button& button) {
      button.setSize(81, 28);
      button.mode = mode;
      button.words = words;
      button.sign = sign;
      button.ramp = ramp;
    }));
  };
  addMode(50, Mode::Move, "Move", "finger", art::Blue);
  addMode(134, Mode::Favourite, "Favourite", "star", art::Gold);
  addMode(218, Mode::Convert, "Convert", "holy", art::Purple);
  pieces.push_back(at<obj_ActivateVekk>(card.x + 8, card.y + 210));
  pieces.push_back(at<obj_Rename_Button>(card.x + 149, card.y + 210));
  pieces.push_back(at<obj_Carried>(0, 0));
  return pieces;
}

void enter()
{
  session->CanRecover = false;
  oldest<obj_Back_Button>()->isHeld = [] {
    if (!storage().inHand) return false;
    warn(24);
    return true;
  };
}

}

const Room room_SelectVekk = define<room_SelectVekk>(
    menuRoom({.title = "Vekkan Storage", .BackRoom = room_VekkVice, .track = BGM_Lab, .wallet = Wallet::Cores},
             {.pieces = pieces(), .start = enter}));
