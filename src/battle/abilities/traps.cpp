// What lies in wait for the foe, holds it fast or drifts after it.
#include "battle/abilities/summoned.h"
#include "battle/screen/effects.h"
#include "data/pictures/summoned.h"
#include "data/sounds/home.h"
#include "data/sounds/summoned.h"

#include <cmath>
#include <utility>

namespace battle {

int inArena(std::string_view name)
{
  int found = 0;
  for (const Attack& a : all<Attack>()) found += a.name == name;
  return found;
}

Attack& dress(Attack& thing, const Sprite& picture, double frameSpeed)
{
  thing.sprite = picture;
  thing.frameSpeed = frameSpeed;
  return thing;
}

namespace {

constexpr double inFront = -5; // of both fighters

bool hasLanded(const Attack& thing) { return thing.y >= floorLine; }
void playOnce(Attack& thing, const Sprite& picture) { dress(thing, picture, picture.frames / (thing.life + 2.)); }

// True at once, and then every so many steps.
bool bites(Attack& thing, int steps)
{
  if (!std::exchange(thing.canHit, false)) return false;
  thing.rearm = steps;
  return true;
}

void burstDropping(Attack& heap)
{
  show("spr_PoopBurst01", heap.x, heap.y - 6);
  heap.remove();
}

// It is safe while it is fresh. A foe on its guard only treads it flat.
void stepInDropping(Attack& heap)
{
  if (heap.age < 80) return;
  bool wasHurt = foe->isHurt();
  double combo = me->combo; // it belongs to none
  foe->takeHit(heap);
  me->combo = combo;
  if (foe->isHurt() && !wasHurt) foe->vspeed = -3;
  PlaySoundFX(snd_poop);
  burstDropping(heap);
}

void stickInWeb(Attack& web)
{
  constexpr double crawl = 1.2;
  if (!hasLanded(web) || std::abs(foe->hspeed) <= crawl || foe->state >= special) return;
  foe->hspeed = std::copysign(crawl, foe->hspeed);
  if (bites(web, 30)) PlaySoundFX(snd_Web_Stick);
}

constexpr int grownFrame = 3, withersFor = 8;

void growThorn(Attack& thorn)
{
  if (hasLanded(thorn) && thorn.sprite == spr_Thorn_Seed) dress(thorn, spr_Bloom_Roots, 0).frame = 0;
  if (thorn.sprite == spr_Bloom_Roots)
    thorn.frame = std::min(thorn.frame + .5, thorn.life - thorn.age < withersFor ? 7. : grownFrame);
  lieInWait(thorn);
}

void stepOnThorn(Attack& thorn)
{
  if (thorn.sprite != spr_Bloom_Roots || thorn.frame != grownFrame || !bites(thorn, 16)) return;
  harm({1, 1, 1000});
  PlaySoundFX(snd_Thorn_Prick);
}

void stepInPuddle(Attack& puddle)
{
  if (!hasLanded(puddle) || !foe->onFloor() || !bites(puddle, 30)) return;
  harm({.5, 1, 500});
  afflict(StrongPoison);
  PlaySoundFX(snd_Puddle);
}

void unwrap(Attack& present)
{
  if (!hasLanded(present)) return;
  Condition inside = pick({Condition::None, Condition::None, Freeze, Sleep, Love, Paralysis});
  bool hasStruck = afflict(inside);
  if (!hasStruck && oneIn(2)) send(Strike::wave, at(present));
  else if (!hasStruck)
    for (int i = 0; i < 3; ++i) healingSphere(at(present));
  show("spr_Confetti", present.x, present.y - 40);
  PlaySoundFX(snd_Present_Pop);
  present.remove();
}

// Neither a special nor a grip is broken.
void holdFast(Attack& snare)
{
  if (foe->state >= special || foe->state == held) return;
  foe->pin(2);
  foe->hspeed = std::clamp(snare.x - foe->x, -3., 3.);
}

// It follows the foe as it falls.
void plunge(Attack& spear)
{
  if (!hasLanded(spear)) spear.x = foe->x;
  else if (std::exchange(spear.canHit, false)) raiseDust(spear.x, 2), PlaySoundFX(snd_Harpoon);
  lieInWait(spear);
}

void driftAfterFoe(Attack& spore)
{
  if (fight->isOver) return spore.remove();
  spore.moveTowards(foe->x, foe->middle(), 1.3);
  spore.vspeed += std::sin(spore.age * .15);
  spore.alpha = std::min(1., (spore.life - spore.age) / 10.);
  if (foe->ghost || !spore.reach().overlaps(foe->box())) return;
  if (foe->state != guard) afflict(Love);
  show("spr_Sparkle", spore.x, spore.y);
  spore.remove();
}

}

void leaveDropping()
{
  Attack& heap = dress(trap(dropping, {0, 0}, {}, 900, stepInDropping), spr_Reeking_Poop);
  heap.weaker = 2;
  heap.act = [](Attack& a) { fight->isOver ? burstDropping(a) : lieInWait(a); };
  PlaySoundFX(snd_fart);
}

void spinWeb(Place where, double forward)
{
  Attack& web = trap("obj_StickyWeb", where, {.forward = forward, .up = 4, .size = 1.4}, 180, stickInWeb);
  dress(web, spr_StickyWeb, .15).depth = inFront;
}

void sowThorn(Place where)
{
  int life = int(between(200, 500)) + withersFor;
  Attack& seed = trap("obj_Bloom_Roots", where, {.forward = between(-3, 3), .up = 4}, life, stepOnThorn);
  dress(seed, spr_Thorn_Seed, .3).depth = inFront;
  seed.act = growThorn;
  PlaySoundFX(snd_web);
}

void leavePuddle()
{
  dress(trap("obj_Floor_Poison", {10, 15}, {.size = 1.6}, 150, stepInPuddle), spr_Floor_Poison).depth = 135;
  PlaySoundFX(snd_Puddle);
}

void throwPresent()
{
  dress(trap("obj_Presente", {0, 2}, {.forward = between(5, 8), .up = between(6, 8)}, 450, unwrap), spr_Presente);
}

void hurlHarpoon()
{
  Attack& spear = trap(harpoon, room(foe->x, 150), {.up = -28}, 50, holdFast);
  dress(spear, spr_HookHarpoon, .5).depth = inFront;
  spear.act = plunge;
  PlaySoundFX(snd_swoosh);
}

void raisePyramid()
{
  Attack& light = trap(pyramid, room(foe->x, 0), {.size = 2.5}, 70, holdFast);
  dress(light, spr_Pyramid, .4).depth = inFront;
  light.xscale = light.yscale = 0;
  light.act = [](Attack& a) {
    a.xscale = a.yscale = std::min(a.yscale + .25, std::max(1., foe->tall() / 42));
    lieInWait(a);
  };
  PlaySoundFX(snd_Pyramid);
}

void releaseSpore()
{
  Attack& spore = dress(send(Strike::prop, air(0, 1.6 * me->tall())), spr_LoveSpore);
  spore.name = loveSpore;
  spore.life = 150;
  spore.act = driftAfterFoe;
  PlaySoundFX(snd_Love_Spore);
}

void reek()
{
  Attack& cloud = send(Strike::stream, air(0, me->tall() / 2), {.weight = 0, .size = 7, .look = "spr_Stench"});
  cloud.weaker = 2;
  playOnce(cloud, spr_Stench);
}

void callLightning(const Sprite& bolt)
{
  Attack& surge = send(Strike::wave, room(between(40, 498), 0));
  surge.life = 14;
  playOnce(surge, bolt);
  PlaySoundFX(snd_Thunderclap);
}

}
