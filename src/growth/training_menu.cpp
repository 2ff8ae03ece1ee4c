// Where an exercise is chosen, and who trains along.
#include "art/parts/gauges.h"
#include "art/parts/lists.h"
#include "art/parts/window.h"
#include "art/props/training.h"
#include "art/signs/signs.h"
#include "art/things/things.h"
#include "belongings/creature_card.h"
#include "data/items.h"
#include "data/pictures/encyclopedia.h"
#include "data/pictures/icons.h"
#include "data/rooms/home.h"
#include "data/rooms/world.h"
#include "data/sounds/menus.h"
#include "data/sources.h"
#include "frame/menu_room.h"
#include "frame/popups.h"
#include "frame/transition.h"
#include "growth/training.h"
#include "pet/care.h"
#include "stage/painter.h"
#include "state/save.h"
#include "state/session.h"

#include <algorithm>
#include <cmath>

namespace {
using namespace art;

constexpr art::Box creatureBox{12, 48, 150, 196};
constexpr int cardWidth = 114, cardHeight = 62, cardsLeft = 170, cardsTop = 48, gap = 5;

struct obj_Exercise_Button : Kind<obj_Exercise_Button, Button> {
  const Exercise* exercise = nullptr;

  std::string refusal() const override { return whyNoTraining(save->active(), *exercise); }
  void onTap() override
  {
    training().TrainingExercise = exercise->frame;
    RoomTransition(Curtain::Menu, room_Training);
  }
  void onDraw(Painter& painter) const override
  {
    Image& view = painter.picture();
    art::Box b = area();
    int down = isPressed() ? 2 : 0;
    bool isAllowed = state() != State::Disabled;
    constexpr Plate closed{night, rgb(0x34509c), rgb(0x1b2458), rgb(0x2c3c80)};
    if (isAllowed) drawButton(view, b, exercise->ramp, state());
    else drawPlate(view, b, closed);
    Colour shadow = colour(isAllowed ? exercise->ramp : Navy, Outline);
    const Image& thing = thingPicture(exercise->thing, 32).picture(0).image;
    Image shown = isAllowed ? thing : silhouette(thing, rgb(0x26336c));
    view.draw(shown, b.x + 22 - thing.width / 2, b.y + b.height / 2 - thing.height / 2 + down);
    int x = b.x + 42, y = b.y + b.height / 2 - 13 + down;
    std::string name = textFont.wrapped(exercise->name, 66);
    if (exercise->frame == 0) name = exercise->name;
    painter.shadowedText(x, y, name, isAllowed ? white : labelColour, shadow);
    bool isLong = name.find('\n') != name.npos;
    std::string gained = "A little of everything, and experience";
    if (exercise->trained) gained = "+ " + grouped(std::lround(save->active().*exercise->trained));
    write(view, x, y + (isLong ? 21 : 14), gained, {isAllowed ? paleGold : labelColour, Left, shadow});
    write(view, x, y + 28, exercise->brings, {isAllowed ? white : labelColour, Left, shadow});
  }
};

// One of six clones; tapped again, it stays at home.
struct obj_Training_Item : Kind<obj_Training_Item, Button> {
  int ID = 5;
  double BoostAmount = 1;

  obj_Training_Item() { setSize(28, 28); }
  std::string refusal() const override
  {
    if (training().BulkTraining) return "No clones in the gym: it counts ten times anyway.";
    if (save->Mitem[ID]) return "";
    bool isSoldAtHome = std::ranges::count(homeShelf(), ID) > 0;
    return "No " + std::string(findItem(ID)->name) + " in the bag." +
           (isSoldAtHome ? " The shop at home sells them." : "");
  }
  void onTap() override
  {
    bool isOff = training().TrainingItemInUse == ID;
    training().TrainingItemInUse = isOff ? 0 : ID;
    training().TrainBoost = isOff ? 1 : BoostAmount;
  }
  void onDraw(Painter& painter) const override
  {
    Image& view = painter.picture();
    art::Box b = area();
    bool isChosen = training().TrainingItemInUse == ID, isThere = save->Mitem[ID] > 0 && !training().BulkTraining;
    drawCell(view, b, isThere ? itemIcon(ID) : silhouette(itemIcon(ID), rgb(0x3a4a94)), save->Mitem[ID],
             isChosen || isFocused ? Cell::Marked : Cell::Filled);
    if (isChosen) drawGoldFrame(view, b);
  }
};

std::string hintForItems()
{
  if (training().BulkTraining) return "Everything counts ten times here, for 7,000 Bits.";
  const Item* clone = findItem(training().TrainingItemInUse);
  if (!clone) return "Let a clone train along, and it counts more.";
  if (clone->luckyTrainingFactor) return "Who knows what this one can do?";
  return "The result counts " + std::to_string(clone->trainingFactor) + " times.";
}

struct obj_Locker_Room : Kind<obj_Locker_Room> {
  obj_Locker_Room() { depth = 900'000; }
  void onDraw(Painter&) const override;
};

void drawState(Image& view, const Creature& c)
{
  int x = creatureBox.x + 10, y = creatureBox.y + 134, width = creatureBox.width - 20;
  write(view, x, y, "Energy", asLabel);
  int energy = int(c.Energy);
  drawNumberedGauge(view, {x, y + 10, width, 14}, {energy, 100, energy}, energy < energyPerTraining() ? Red : Gold);
  std::string_view mood = c.machucado > 0                ? "Hurt: no energy comes back."
                          : c.doente >= care::sick       ? "Ill: no energy comes back."
                          : c.fome >= care::hungry       ? "Hungry: no energy comes back. Feed it first!"
                          : c.Pacience <= 0              ? "Out of patience: it learns half as much."
                          : isLosingItsWill(c)           ? "It needs a win: it learns half as much."
                          : c.Bored > care::bored        ? "Bored: the green shrinks. Play first!"
                          : energy < energyPerTraining() ? "It needs some rest."
                          : energy >= 100                ? "Bursting with energy!"
                                                         : "Ready when you are.";
  writeParagraph(view, x, y + 30, width, mood, {}, 11);
}

const Sprite& idleWithin(const Creature& c, int width, int height)
{
  const Sprite& idle = likenessOf(c);
  const ::Frame& first = idle.picture(0);
  bool fits = first.image.width <= width && idle.origin.y - first.top <= height;
  return fits ? idle : smallerIdle(idle, width, height);
}

void obj_Locker_Room::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  const Creature& c = save->active();
  if (training().BulkTraining) painter.part(BG_Bulk_Training_Loby, 0, ::Box{0, 39, double(viewWidth), 252}, 0, 39);
  drawWindow(view, creatureBox, c.isNobody() ? "Nobody" : shownName(c), Orange);
  art::Box mat{creatureBox.x + 8, creatureBox.y + 26, creatureBox.width - 16, 100};
  view.fill(mat.x - 1, mat.y - 1, mat.width + 2, mat.height + 2, night);
  painter.part(bg_Training, training().BulkTraining, ::Box{0, 0, double(mat.width), 80}, mat.x, mat.y);
  view.fill(mat.x, mat.y + 80, mat.width, 20, colour(Blue, Shadow));
  view.fill(mat.x, mat.y + 80, mat.width, 2, colour(Blue, Light));
  if (c.isCreature()) {
    const Sprite& idle = idleWithin(c, mat.width - 8, 86);
    int behind = int(idle.origin.x) - idle.picture(0).left;
    int x = mat.x + std::max(training().BulkTraining ? 30 : mat.width / 2, behind + 4);
    painter.ellipse({x - 18.0, mat.y + 86.0, x + 18.0, mat.y + 93.0}, 0x50101030);
    painter.sprite(idle, double(stage->steps()) * 0.2, x, mat.y + 90);
    drawState(view, c);
  } else if (c.isEgg()) {
    view.draw(headOf(c), mat.x + mat.width / 2 - 12, mat.y + 66);
  }
  write(view, 14, 264, "Clones", asLabel);
  write(view, 262, 264, hintForItems());
  write(view, 262, 277, "Each training takes " + std::to_string(energyPerTraining()) + " energy.", asLabel);
}

double boostOf(const Item& clone)
{
  bool isLucky = clone.luckyTrainingFactor && oneIn(3);
  return isLucky ? clone.luckyTrainingFactor : clone.trainingFactor;
}

void enter()
{
  training() = TrainingVisit(training().BulkTraining);
  oldest<obj_Back_Button>()->BackRoom = training().BulkTraining ? room_Server_City : room_MainRoom;
}

std::vector<Piece> pieces()
{
  std::vector<Piece> pieces{at<obj_Locker_Room>(0, 0)};
  for (int frame : {5, 6, 4, 3, 1, 2, 0}) {
    int place = frame - 1;
    double x = cardsLeft, y = cardsTop + 2 * (cardHeight + gap);
    if (frame > 0) x += place % 3 * (cardWidth + gap), y = cardsTop + place / 3 * (cardHeight + gap);
    pieces.push_back(at<obj_Exercise_Button>(x, y, [frame](obj_Exercise_Button& button) {
      button.exercise = &allExercises()[size_t(frame)];
      button.setSize(frame ? cardWidth : 3 * cardWidth + 2 * gap, frame ? cardHeight : 56);
    }));
  }
  int x = 60;
  for (const Item& item : allItems())
    if (item.page == ItemPage::Training)
      pieces.push_back(at<obj_Training_Item>(std::exchange(x, x + 32), 261, [&item](obj_Training_Item& button) {
        button.ID = item.id;
        button.BoostAmount = boostOf(item);
      }));
  pieces.push_back(at<obj_Bulk_Gym_Coach>(creatureBox.x + 100, creatureBox.y + 116));
  return pieces;
}

}

const Room room_SelectTraining = define<room_SelectTraining>(menuRoom({.title = "Training",
                                                                       .BackRoom = room_MainRoom,
                                                                       .colours = fightRoom,
                                                                       .track = BGM_Lab,
                                                                       .wallet = Wallet::Bits,
                                                                       .lowerBar = 252},
                                                                      {.pieces = pieces(), .start = enter}));
