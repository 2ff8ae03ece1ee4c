// Where every visit begins: three games to choose from, on a meadow.
#include "art/easel.h"
#include "art/letters/tubes.h"
#include "art/scene/landscape.h"
#include "art/signs/signs.h"
#include "art/signs/tokens.h"
#include "art/things/things.h"
#include "data/rooms/menus.h"
#include "data/sounds/menus.h"
#include "frame/likeness.h"
#include "frame/meadow.h"
#include "frame/menu_room.h"
#include "frame/popups.h"
#include "frame/saving.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "stage/painter.h"
#include "state/device.h"
#include "state/session.h"

namespace {

const Sprite logo("logo", {.size = {viewWidth, 74}, .paint = [](Image& picture, int) {
                             art::drawTubes(art::easel(), picture, viewWidth / 2, 63, "ZANTH@R", {.zoom = 1.2});
                           }});

std::string timeOf(long minutes)
{
  return (minutes >= 60 ? std::to_string(minutes / 60) + " h " : "") + std::to_string(minutes % 60) + " min";
}

struct obj_Save_Slot : Kind<obj_Save_Slot, Button> {
  int slot = 0;
  SlotCard card;

  obj_Save_Slot() { setSize(158, 102); }
  bool isFree() const { return card.state == SlotCard::Free; }
  void look() { card = slotCard(slot); }
  void onTap() override;
  void onArrival() override
  {
    if (!isMarked) onTap();
  }
  void onDraw(Painter&) const override;

private:
  void drawGame(Image& view, art::Box b) const;
  void drawQuiet(Image& view, art::Box b, std::string_view thing, std::string_view words, std::string_view below) const;
};

void playTheme() // if the chosen game wants music
{
  save->music ? playRoomTrack(BGM_MainMenu02) : audio->stop(BGM_MainMenu02);
}

obj_Save_Slot& chosenSlot()
{
  for (obj_Save_Slot& slot : all<obj_Save_Slot>())
    if (slot.isMarked) return slot;
  return *oldest<obj_Save_Slot>();
}

void begin()
{
  obj_Save_Slot& chosen = chosenSlot();
  if (!claimSlot(chosen.slot)) return;
  chosen.look(); // another window may have played there since
  if (chosen.isFree()) RoomTransition(Curtain::Story, room_Intro_Screen);
  else if (!LoadGame(chosen.slot)) chosen.look();
}

// The first tap chooses, the second one begins.
void obj_Save_Slot::onTap()
{
  if (isMarked) return begin();
  for (obj_Save_Slot& other : all<obj_Save_Slot>()) other.isMarked = false;
  isMarked = true;
  chooseSlot(slot);
  playTheme();
}

void obj_Save_Slot::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  art::Box b = area();
  if (isMarked || isFocused) art::drawGoldFrame(view, b);
  art::drawWindow(view, b, "Slot " + std::to_string(slot + 1), isMarked ? art::Orange : art::Teal);
  if (card.state == SlotCard::Good) drawGame(view, b);
  else if (isFree()) drawQuiet(view, b, "egg", "Empty", "Start a new game");
  else if (card.state == SlotCard::Closed) drawQuiet(view, b, "cross", "Cannot be opened", "Tap to try again");
  else drawQuiet(view, b, "cross", "Cannot be read", "Tap to try an earlier one");
}

void obj_Save_Slot::drawGame(Image& view, art::Box b) const
{
  art::drawLandscape(view, {b.x + 8, b.y + 25, 74, 56}, art::landscapeAround(card.place->name),
                     likenessOf(card.creature), double(stage->steps()) * 0.18);

  int x = b.x + 90, right = b.x + b.width - 8;
  std::string creature = card.creature.isNobody() ? "No creature" : card.creature.VekkName;
  if (card.creature.isEgg()) creature = "An egg"; // its own name is too long
  art::write(view, x, b.y + 27, art::fitted(card.KeplarName, right - x), art::asLevel);
  art::write(view, x, b.y + 41, art::fitted(creature, right - x));
  if (card.creature.isCreature())
    art::write(view, x, b.y + 53, "Lv " + std::to_string(card.creature.level), art::asLabel);
  art::drawToken(view, x - 1, b.y + 67, art::Token::Coin);
  art::write(view, x + 11, b.y + 68, art::grouped(long(card.money)), {art::paleGold});
  std::string time = timeOf(card.minutesPlayed);
  art::write(view, right, b.y + 7, time, {white, art::Right});
  art::drawSign(view, right - textFont.width(time) - 13, b.y + 6, "clock", white);
  if (card.placeName.empty()) return;
  art::write(view, b.x + 9, b.y + 88, "Last seen: " + std::string(card.placeName), art::asLabel); // it goes on at home
}

void obj_Save_Slot::drawQuiet(Image& view, art::Box b, std::string_view thing, std::string_view words,
                              std::string_view below) const
{
  int centre = b.x + b.width / 2;
  art::drawPlate(view, {b.x + 6, b.y + 24, b.width - 12, 54}, art::trough);
  const Image& picture = art::thingPicture(thing, 26).picture(0).image;
  view.draw(picture, centre - picture.width / 2, b.y + 46 - picture.height / 2);
  art::write(view, centre, b.y + 65, words, art::quietInCentre);
  art::write(view, centre, b.y + 87, below, art::inCentre);
}

// The logo, and the words of the buttons that depend on the chosen slot.
struct obj_Main_Menu : Kind<obj_Main_Menu> {
  Ref<obj_Text_Button> begins, deletes;

  obj_Main_Menu() { pinned = true; }
  void onStep() override
  {
    if (!exists<obj_Transition>() && !Popup::top()) device->slotLock.reset(); // whatever needed the slot is over
    begins->words = chosenSlot().isFree() ? "New game" : "Continue";
    deletes->words = "Delete slot " + std::to_string(chosenSlot().slot + 1);
  }
  void onDraw(Painter& painter) const override { painter.sprite(logo, 0, 0, 0); }
};

std::string whyNothingToDelete() { return chosenSlot().isFree() ? "This slot is empty." : ""; }

void deleteChosen()
{
  Ref<obj_Save_Slot> chosen = chosenSlot();
  askToDelete(chosen->slot, [chosen] {
    if (chosen) chosen->look();
  });
}

void openMenu()
{
  session->isPlaying = false;
  for (int slot = 0; slot < saveSlots; slot++) {
    obj_Save_Slot& card = create<obj_Save_Slot>(20 + slot * 170, 80);
    card.slot = slot;
    card.isMarked = slot == session->gameSaveSlot;
    card.look();
  }
  std::vector<obj_Text_Button*> buttons;
  for (obj_Text_Button& button : all<obj_Text_Button>()) buttons.push_back(&button);
  obj_Main_Menu& menu = create<obj_Main_Menu>(0, 0);
  menu.begins = *buttons.front();
  menu.deletes = *buttons.back();
  menu.onStep();
  playTheme();
}

Action leadTo(const Room& room)
{
  return [&room] { RoomTransition(Curtain::Menu, room); };
}

}

const Room room_MainMenu = define<room_MainMenu>({
    .pieces =
        {
            at<obj_Meadow>(0, 0),
            at<obj_Focus>(0, 0),
            textButton({20, 260, 158, 30}, "Continue", art::Green, begin),
            textButton({190, 260, 100, 30}, "Options", art::Blue, leadTo(room_options_MainMenu)),
            textButton({296, 260, 100, 30}, "Move a save", art::Blue, leadTo(room_Transfer_Save)),
            textButton({402, 260, 116, 30}, "Delete slot 1", art::Navy, deleteChosen, whyNothingToDelete),
        },
    .start = openMenu,
});
