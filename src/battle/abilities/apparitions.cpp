#include "battle/abilities/apparitions.h"

#include "battle/abilities/abilities.h"
#include "battle/abilities/signs.h"
#include "data/pictures/apparitions.h"
#include "data/pictures/effects.h"
#include "data/sounds/apparitions.h"
#include "frame/camera.h"
#include "stage/painter.h"

#include <cmath>

namespace battle {

// ---- holds ----------------------------------------------------------------------------------------------------------

namespace {

// A special is not cut short.
void holdFast(Attack& hold)
{
  if (fight->isOver) return hold.remove();
  hold.x = foe->x;
  hold.y = hold.with.look ? foe->middle() : foe->y - foe->tall();
  if (foe->state < special && foe->state != held) foe->pin(2);
}

void holdFoe(const char* name, With with, int steps)
{
  Attack& hold = makeLoose(Strike::prop, onFoe(0, 0), with, name);
  hold.life = steps;
  hold.act = holdFast;
  hold.xscale = 1;
  hold.depth = -45;
  tell();
}

}

void lockFoe()
{
  holdFoe("obj_LowMemory", {.look = "spr_Lock"}, 45);
  PlaySoundFX(snd_Lock);
}

// ---- the great wave -------------------------------------------------------------------------------------------------

namespace {

// It belongs to the whole arena, and stands in its middle; its crest comes from behind its maker.
struct obj_BigWave : Kind<obj_BigWave, Attack> {
  static constexpr int rollsFor = 54;
  static constexpr double way = viewWidth + 240;
  bool HasAffectedTarget = false;

  double crest() const { return x + xscale * (double(age) / rollsFor - .5) * way; }
  void onDraw(Painter& painter) const override
  {
    painter.sprite(spr_BigWave, age * .3, crest(), y + 4, {xscale, 1, 0, .6});
    painter.sprite(spr_BigWave, age * .3, crest(), y + 4, {xscale, 1, 0, .35, white, true});
  }
};

void rollOn(Attack& a)
{
  auto& wave = static_cast<obj_BigWave&>(a);
  Box water{wave.crest() - 50, floorLine - 115, wave.crest() + 50, floorLine + 1};
  if (wave.HasAffectedTarget || fight->isOver || foe->hp <= 0 || me->opening || !water.overlaps(foe->box())) return;
  wave.HasAffectedTarget = true;
  foe->pin(std::max(1, foe->recovery / 2));
  foe->hspeed = -20 * foe->facing;
  foe->vspeed = -8;
  holdFoe("obj_Stun", {}, 80);
  ScreenShake(4, 8, snd_Water_Spout);
}

}

void raiseGreatWave()
{
  auto& wave = create<obj_BigWave>(viewWidth / 2., floorLine);
  wave.maker = me;
  wave.harms = false;
  wave.life = obj_BigWave::rollsFor;
  wave.xscale = me->facing;
  wave.depth = -45;
  wave.act = rollOn;
  PlaySoundFX(snd_Splash);
  tell();
}

bool isWaveRolling() { return exists<obj_BigWave>(); }

// ---- bats -----------------------------------------------------------------------------------------------------------

namespace {

constexpr const char* bat = "obj_Familiar_Bat";
constexpr int bitesEvery = 90, swoopsFor = 10;

// `ahead` is its place on the circle. When the fight is over it flies home.
void circleFoe(Attack& a)
{
  const Fighter& around = fight->isOver ? *me : *foe;
  bool swoops = !fight->isOver && a.age % bitesEvery >= bitesEvery - swoopsFor;
  double turned = a.age * .09 + a.ahead, wide = (around.box().right - around.box().left) / 2 + 28;
  double x = swoops ? around.x : around.x + wide * std::cos(turned);
  double y = swoops ? around.middle() : around.y - around.tall() - 6 + 12 * std::sin(turned);
  double eager = swoops ? .3 : .14;
  a.xscale = x < a.x ? -1 : 1;
  a.x += (x - a.x) * eager;
  a.y += (y - a.y) * eager;
  if (fight->isOver || me->opening || a.age % bitesEvery != 0 || foe->state == guard || foe->ghost) return;
  constexpr Share bite{.5, 1, 500};
  harm(bite);
  heal(bite);
  PlaySoundFX(snd_Bat);
}

}

int batsCalled() { return int(followers(bat).size()); }

void callBat()
{
  Attack& called = follower(batsCalled() * 3.14, {.look = "spr_Bat"}, bat);
  called.x = me->x - 2 * me->facing;
  called.y = me->y - 65;
  called.depth = -40;
  called.act = circleFoe;
  PlaySoundFX(snd_Bat);
}

// ---- the plush ------------------------------------------------------------------------------------------------------

namespace {

constexpr const char* plush = "obj_Quinost_Plush";

// What can't take hold of the foe goes off with a bang.
void springOpen(Attack& toy)
{
  constexpr int harmlessFor = 12; // steps: it is seen to fly
  if (toy.age < harmlessFor) return;
  showOnce(spr_Confetti, toy.x, toy.y - 30);
  PlaySoundFX(snd_Plush);
  if (!afflict(pick({None, Burn, Freeze, Poison, Paralysis, Love, Sleep}))) send(Strike::wave, at(toy));
  toy.remove();
}

}

void throwPlush()
{
  trap(plush, {0, 0}, {.forward = between(-3, 3), .up = 8, .look = "spr_Plush"}, 240, springOpen).depth = -20;
  PlaySoundFX(snd_Plush);
}

bool isPlushOut() { return !mine(Strike::prop, plush).empty() || !theirs(Strike::prop, plush).empty(); }

void dropHealingSpheres(int count)
{
  for (; count > 0; --count) healingSphere(onFoe(0, 0));
  PlaySoundFX(snd_HealBall);
}

// ---- what only shows ------------------------------------------------------------------------------------------------

namespace {

// It wavers by dice of its own, so that a picture never changes a fight.
void waver(Instance& rising) { rising.hspeed = 10 * Chance(uint64_t(stage->steps())).share() - 5; }

struct obj_CursedLove_FX : Kind<obj_CursedLove_FX> {
  int age = 0;

  obj_CursedLove_FX() { sprite = spr_CursedLove, xscale = yscale = .2, gravity = -.2, frameSpeed = .2, depth = -50; }
  void onStep() override
  {
    xscale = yscale = std::min(1., .2 + ++age * .1);
    alpha = std::min(1., (27 - age) * .05);
    waver(*this);
    if (alpha <= 0) remove();
  }
};

struct obj_CurseFX : Kind<obj_CurseFX> {
  obj_CurseFX() { gravity = -.2, frameSpeed = .4, depth = -50; }
  void onStep() override { waver(*this); }
  void onAnimationEnd() override { remove(); }
};

struct obj_Moon_FX : Kind<obj_Moon_FX> {
  static constexpr int life = 50;
  int age = 0;

  obj_Moon_FX() { sprite = spr_Moon, vspeed = -.5, frameSpeed = .15, alpha = 0, depth = -49; }
  void onStep() override
  {
    if (++age >= life) return remove();
    alpha = std::min({1., age / 8., (life - age) / 12.});
  }
};

}

void showCurse(Curse curse)
{
  static const struct {
    const Sprite& picture;
    const Sound& sound;
  } kinds[] = {{spr_Curse, snd_Curse}, {spr_Curse_Fire, snd_fire_S}, {spr_Curse_Frost, snd_ice02}};
  create<obj_CurseFX>(foe->x, foe->y - foe->tall() - 5).sprite = kinds[int(curse)].picture;
  PlaySoundFX(kinds[int(curse)].sound);
}

void showHearts()
{
  create<obj_CursedLove_FX>(foe->x, foe->middle());
  PlaySoundFX(snd_Heartbreak);
}

void showMoon() { create<obj_Moon_FX>(me->x + 22 * me->facing, me->y - me->tall()); }

}
