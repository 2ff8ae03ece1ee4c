#include "pet/first_egg.h"

#include "art/home/eggs.h"
#include "art/parts/window.h"
#include "art/signs/tiles.h"
#include "data/assets.h"
#include "data/eggs.h"
#include "frame/dialogue.h"
#include "frame/saving.h"
#include "frame/sound_switches.h"
#include "pet/birth.h"
#include "pet/effects.h"
#include "pet/food.h"
#include "pet/hud.h"
#include "stage/painter.h"
#include "state/session.h"

#include <algorithm>

namespace {

constexpr art::Box table{22, 8, 378, 200};
constexpr int eggCount = 10, cellWidth = 70, cellHeight = 74;
constexpr int meat = 1, bandage = 3; // what a new home needs, with a broom

struct Place {
  int x, y; // the middle of the egg
};
Place placeOf(int ID) { return {table.x + 40 + ID % 5 * 74, table.y + 71 + ID / 5 * 80}; }

struct obj_ChooseEgg : Kind<obj_ChooseEgg, Button> {
  int ID = 0;
  void onTap() override { oldest<obj_ChooseEgg_HUD>()->choose(ID); }
  void onStep() override { turn += 0.3; }
  void onDraw(Painter& painter) const override
  {
    using namespace art;
    Image& image = painter.picture();
    art::Box cell = area();
    int down = isPressed() ? 2 : 0, middle = cell.x + cell.width / 2;
    Plate plate{night, isMarked ? gold : rgb(0x34509c), rgb(isMarked ? 0x3c5cac : 0x1e2a64), rgb(0x141a46), 3};
    drawPlate(image, cell, plate);
    painter.ellipse({middle - 14., cell.y + 52., middle + 14., cell.y + 58.}, 0x60000010);
    painter.sprite(eggPicture(ID + 1, 0, 2.1), isMarked || isPressed() ? turn : 0, middle, cell.y + 55 + down);
    std::string_view name = eggName(Family(ID));
    if (ID) drawTile(image, cell.x + 10, cell.y + 59, Family(ID));
    write(image, middle + (ID ? 8 : 0), cell.y + 62, name, {isMarked ? gold : white, Centre});
  }
  double turn = 0;
};

// What was chosen, large, before it lies on the rug.
struct obj_Chosen_Egg : Kind<obj_Chosen_Egg> {
  Timer ends{this, &obj_Chosen_Egg::remove};
  obj_Chosen_Egg()
  {
    pinned = true;
    depth = -2000;
    alpha = 0;
    const Egg* egg = findEgg(save->slot[1].vekk);
    sprite = eggPicture(egg ? egg->picture : 1, 0, 4.8);
    frameSpeed = 0.3;
    ends = 110;
  }
  void onStep() override { alpha = ends < 20 ? ends / 20.0 : std::min(1.0, alpha + 0.02); }
};

}

bool isWithoutCompanion()
{
  return std::ranges::all_of(save->slot, [](const Creature& c) { return c.isNobody(); });
}

void obj_ChooseEgg_HUD::onCreate()
{
  showHomeControls(false);
  depth += 1000; // whatever else opens lies in front
  for (int ID = 0; ID < eggCount; ID++) {
    Place place = placeOf(ID);
    auto& egg = add<obj_ChooseEgg>({place.x - cellWidth / 2, place.y - cellHeight / 2 + 1, cellWidth, cellHeight});
    egg.ID = ID;
    egg.depth = depth - 1;
  }
}

void obj_ChooseEgg_HUD::choose(int ID)
{
  chosenEGG = ID / 10.0;
  marked = ID;
  EggName = std::string(art::eggName(Family(ID))) + " Vekkova";
  for (auto& egg : all<obj_ChooseEgg>()) egg.isMarked = egg.ID == ID;
}

void obj_ChooseEgg_HUD::onStep()
{
  Popup::onStep();
  if (chosenEGG >= 0 && !exists<obj_Warning_Yes_No>() && !exists<obj_Text>()) askForIt();
}

void obj_ChooseEgg_HUD::askForIt()
{
  ask({.title = "Your first egg",
       .words = "Take the " + EggName + "?",
       .note = "You can only choose once.",
       .picture = eggPicture(marked + 1, 0, 2.1),
       .onYes = [this] { take(); },
       .onNo =
           [this] {
             chosenEGG = -1;
             marked = -1;
             for (auto& egg : all<obj_ChooseEgg>()) egg.isMarked = false;
           }});
}

void obj_ChooseEgg_HUD::take()
{
  constexpr int taken = 8; // the guide goes on from here
  save->VekkInBattle = 1;
  layEgg(save->active(), std::exchange(chosenEGG, -1));
  save->Tutorial[0] = taken;
  for (auto [item, count] : {std::pair{cleaningItem, 1}, {meat, 5}, {bandage, 1}}) save->Mitem[item] += count;
  create<obj_Chosen_Egg>(viewWidth / 2, 190);
  PlaySoundFX(snd_Give_Item);
  if (session->isPlaying) SaveGame();
  showHomeControls(true);
  close();
}

void obj_ChooseEgg_HUD::onDraw(Painter& painter) const
{
  using namespace art;
  art::Box window = table;
  window.y += rise();
  art::drawWindow(painter.picture(), window, "Choose your first egg", Teal);
  write(painter.picture(), table.x + table.width - 10, table.y + rise() + 7, EggName, {gold, Right});
}
