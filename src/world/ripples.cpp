#include "world/ripples.h"

#include "data/pictures/effects.h"
#include "data/pictures/icons.h"
#include "data/pictures/masks.h"
#include "data/sounds/battle.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"
#include "stage/room.h"
#include "state/quests.h"
#include "state/session.h"
#include "world/land.h"
#include "world/map.h"
#include "world/wild_finds.h"
#include "world/wild_gear.h"

#include <cmath>
#include <numbers>

namespace {

constexpr int leapEvery = 50, leapSteps = 18;

bool isOpenWater(double x, double y)
{
  return isWater(x - 20, y) && isWater(x + 20, y) && isWater(x, y - 12) && isWater(x, y + 12);
}

struct obj_Ripple_Maker : Kind<obj_Ripple_Maker> {
  Timer stirs{this, &obj_Ripple_Maker::stir};

  obj_Ripple_Maker() { visible = false, stirs = 60; }
  void stir()
  {
    constexpr int tries = 30, margin = 50;
    stirs = std::min(randomWhole(120, 240), exists<obj_water>() ? 150 : 240); // they crowd into a dungeon's sea
    if (session->Chat) return;
    const Scene::View& view = stage->scene().view;
    for (int i = 0; i < tries; i++) {
      double x = view.x + randomReal(margin, viewWidth - margin), y = view.y + randomReal(margin, viewHeight - margin);
      if (isOpenWater(x, y)) return void(create<obj_Ripple>(x, y));
    }
  }
};

const Guest onEveryWater([] {
  bool hasWater = exists<obj_Land>() || exists<obj_water>();
  const MapRow* map = findMap(stage->room()); // none in dungeons
  if (hasWater && !fishHere().empty() && !(map && map->hasTameFish)) create<obj_Ripple_Maker>(0, 0);
});

}

void obj_Ripple::onCreate()
{
  mask = spr_Thing;
  xscale = yscale = 1.6; // for the finger
  depth = stage->scene().height - y;
  ID = drawFrom(fishHere(), 1);
  side = pick({-1, 1});
}

void obj_Ripple::onStep()
{
  if (age % leapEvery == 0) side = -side;
  if (age == leapSteps) PlaySoundFX(snd_Splash);
  if (++age == lasts) remove();
}

bool obj_Ripple::isUrgent() const
{
  return !session->Chat && (quests::ringsOnTheWater.isAt(1) || quests::tenFish.isAt(1, 10));
}

void obj_Ripple::use()
{
  if (Popup::top() || session->Chat) return;
  save->PeixesPescados++;
  if (quests::ringsOnTheWater.isAt(1)) quests::ringsOnTheWater = 2;
  collect(ID, 1, x, y);
  PlaySoundFX(snd_Splash);
  remove();
}

void obj_Ripple::onDraw(Painter& painter) const
{
  double fading = std::min(1., (lasts - age) / 20.), leap = age % leapEvery / double(leapSteps);
  painter.ellipse({x - 8, y - 3, x + 8, y + 3}, Colour(0x50 * fading) << 24 | 0x102050);
  painter.sprite(spr_water_ripple, age / 4, x, y, {0.6, 0.6, 0, fading});
  if (leap > 1) return;
  double across = x + side * (leap - 0.5) * 22, height = 20 * std::sin(leap * std::numbers::pi);
  painter.sprite(spr_Items, ID, across - 12 * side, y - 14 - height, {double(side)});
}
