// Those who fight beside the owner of an ability.
#include "battle/abilities/signs.h"
#include "battle/abilities/summoned.h"
#include "data/pictures/summoned.h"
#include "data/sounds/summoned.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace battle {

namespace {

// A thing that harms nobody by its touch and stays until it ends itself.
Attack& call(const char* name, Place where, const Sprite& picture, void (*act)(Attack&))
{
  Attack& thing = dress(send(Strike::prop, where), picture);
  thing.name = name;
  thing.endless = true;
  thing.act = act;
  return thing;
}

constexpr int roundTrip = 120; // steps

// As far from its middle as it would else hover behind; before it and behind it by turns.
void circle(Attack& a, const Fighter& round)
{
  double way = 2 * std::numbers::pi * a.age / roundTrip + a.ahead;
  a.hspeed = (round.x + a.ahead * std::cos(way) - a.x) * .2;
  a.vspeed = (round.y - round.tall() * .8 - a.with.above + 12 * std::sin(way) - a.y) * .2;
  a.depth = std::sin(way) > 0 ? -5 : 135;
  a.xscale = a.x < foe->x ? 1 : -1;
}

void leapAtFoe(Attack& spirit)
{
  spirit.moveTowards(foe->x, foe->middle(), 7);
  if (!spirit.reach().overlaps(foe->box())) return;
  if (foe->state != guard && !fight->isOver) afflict(Burn);
  show("spr_exp03", spirit.x, spirit.y);
  spirit.remove();
}

void haunt(Attack& spirit)
{
  circle(spirit, *me);
  if (spirit.age > 30 && gap() < 40 && !fight->isOver) spirit.act = leapAtFoe;
}

constexpr int rises = 20, swingFrame = 4, cutFrame = 6;

void swingSword(Attack& warrior)
{
  warrior.frame = std::min(warrior.frame + .25, 7.);
  warrior.alpha = std::min(.8, (warrior.life - warrior.age) / 10.);
  bool reaches = warrior.reach().overlaps(foe->box()) && !foe->ghost && !me->opening && !fight->isOver;
  if (warrior.frame != cutFrame) return;
  PlaySoundFX(snd_swing);
  if (reaches) foe->takeHit(warrior);
}

// It rises out of the ground and glides at the foe.
void stalk(Attack& warrior)
{
  warrior.xscale = warrior.x < foe->x ? 1 : -1;
  warrior.yscale = std::min(1., double(warrior.age) / rises);
  warrior.alpha = std::min(.8, (warrior.life - warrior.age) / 10.);
  warrior.frame = warrior.age / 5 % swingFrame;
  if (fight->isOver) warrior.life = std::min(warrior.life, warrior.age + 8);
  if (warrior.age < rises || fight->isOver) return;
  warrior.hspeed = 2.5 * warrior.xscale;
  if (foe->gapTo(warrior.x, warrior.y - 20) > 16) return;
  warrior.hspeed = 0;
  warrior.frame = swingFrame;
  warrior.life = warrior.age + 24;
  warrior.act = swingSword;
}

void widen(Attack& gate)
{
  gate.xscale = gate.yscale = std::min({1., gate.age / 15., (gate.life - gate.age) / 15.});
  gate.name = gate.yscale == 1 ? portal : rift;
  if (fight->isOver) gate.remove();
}

void followFoe(Attack& sights)
{
  bool isAiming = me->state == guard && !mine(Strike::shot).empty() && !fight->isOver;
  sights.alpha = std::clamp(sights.alpha + (isAiming ? .25 : -.05), 0., 1.);
  sights.xscale = sights.yscale = std::max(1., 2 - sights.age / 6.);
  sights.x = foe->x, sights.y = foe->middle();
}

void gild(Attack& glow)
{
  if (me->tint == white) me->tint = rgb(0xffe34c);
  if (glow.age % 8 == 0) show("spr_Sparkle", me->x + between(-18, 18), me->y - between(0, me->tall()));
}

// The first row that fits tells who they are.
struct Minion {
  Id master = {}; // left out: everybody else
  int skin = 0; // of a player's creature; left out: any
  int period = 65; // steps until the next one comes
  size_t most = 6;
  Range distance;
  const char *look, *shot = look;
  double size = 1, speed = 12, weaker = 1.3; // speed and weakness of the shot
  bool homes = false;
  double above = 0;
  const Sound* noise = nullptr; // of each shot

  bool serves(const Fighter& fighter) const
  {
    return (master == Id() || master == fighter.id) && (skin == 0 || (fighter.player && fighter.skin == skin));
  }
};

// clang-format off
const Minion minions[] = {
  {.master = 335, .distance = {25, 50}, .look = "d263_idle", .size = .8, .speed = 4, .homes = true},
  {.master = 460, .period = 200, .most = 1, .distance = {30, 60}, .look = "d460_walk",
   .size = .5, .speed = 6, .weaker = 2, .homes = true},
  {.master = 462, .period = 200, .most = 4, .distance = {30, 60}, .look = "d460_walk",
   .size = .6, .speed = 6, .weaker = 2, .homes = true},
  {.master = 759, .skin = 2, .distance = {30, 60}, .look = "d460_walk",
   .size = .6, .speed = 6, .weaker = 2, .above = 20, .noise = &snd_BugNoise02},
  {.master = 759, .distance = {130, 200}, .look = "spr_Steel_Beetle", .shot = "spr_ball21", .weaker = 2, .above = 50},
  {.distance = {30, 80}, .look = "spr_Drone", .homes = true},
};
// clang-format on

void callMinion(const Minion& kind)
{
  With with{.above = kind.above, .size = kind.size, .look = kind.look};
  Attack& minion = follower(between(kind.distance.a, kind.distance.b), with);
  if (const Sprite* picture = Sprite::find(kind.look); picture && kind.size == 1) dress(minion, *picture, .5);
  minion.act = [](Attack& a) { circle(a, *me); };
  PlaySoundFX(snd_Minion);
}

void hurlMinion(Attack& minion, const Minion& kind)
{
  Attack& shot = send(Strike::shot, at(minion), {.size = kind.size, .look = kind.shot});
  shot.weaker = kind.weaker;
  shot.moveTowards(foe->x, foe->middle(), kind.speed);
  if (kind.homes) homeOnFoe(shot, kind.speed);
  if (kind.noise) PlaySoundFX(*kind.noise);
  minion.remove();
}

}

void callFireSpirit()
{
  call(bird, air(-7, 47), spr_Onibi, haunt).ahead = 24;
  PlaySoundFX(snd_Onibi);
}

void callPhantom()
{
  Attack& warrior = call(phantom, ground(between(-50, 50)), spr_Phantom, stalk);
  warrior.endless = false;
  warrior.life = 150;
  warrior.frameSpeed = warrior.yscale = 0;
  warrior.with.size = 3; // the reach of its sword
  warrior.weaker = 5;
  PlaySoundFX(snd_Phantom);
}

void ringFoe(Attack& crystal)
{
  crystal.ahead = 80;
  crystal.with.above = 30;
  crystal.act = [](Attack& a) { circle(a, *foe); };
  auto ring = followers();
  for (size_t i = 0; i < ring.size(); ++i) ring[i]->age = int(i * roundTrip / ring.size()); // evenly spaced
}

void callCrystal()
{
  Attack& crystal = call(bird, room(foe->x, foe->height() + between(50, 100)), spr_Torment_Crystal, nullptr);
  showArrival(crystal.x, crystal.y);
  ringFoe(crystal);
  PlaySoundFX(snd_Crystal);
}

void openPortal()
{
  Attack& gate = call(rift, room(between(40, 498), floorLine - between(50, 150)), spr_Parallel_Portal, widen);
  gate.endless = false;
  gate.life = 450;
  gate.depth = 525;
  gate.yscale = 0;
  PlaySoundFX(snd_Portal);
}

void markTarget()
{
  call("obj_LockOn_Target", onFoe(0, 0), spr_LockOn_Target, followFoe).depth = -45;
  PlaySoundFX(snd_LockOn);
}

void shine(int steps)
{
  Attack& glow = send(Strike::prop, {0, 0});
  glow.visible = false;
  glow.life = steps;
  glow.act = gild;
}

void homeOnFoe(Attack& shot, double speed)
{
  shot.with.forward = speed;
  shot.act = [](Attack& a) {
    if (foe->box().gapTo(a.reach()) > 20) a.moveTowards(foe->x, foe->middle(), a.with.forward);
  };
}

void keepMinions()
{
  const Minion& kind = *std::ranges::find_if(minions, [](const Minion& row) { return row.serves(*me); });
  if (each(kind.period) && followers().size() < kind.most) callMinion(kind);
  if ((me->isHurt() || me->state == guard) && foe->state != special)
    for (Attack* minion : followers()) hurlMinion(*minion, kind);
}

void leadMusketeers()
{
  constexpr struct {
    double behind;
    const Sprite& picture;
  } ranks[] = {{80, spr_Musketeer_Red}, {30, spr_Musketeer_Blue}, {50, spr_Musketeer_Green}};
  auto flock = followers();
  if (flock.size() < std::size(ranks) && me->combo >= 2 << flock.size()) {
    dress(follower(ranks[flock.size()].behind), ranks[flock.size()].picture);
    PlaySoundFX(snd_Minion);
  }
  if (begins(me->state == first || me->state == second) && foe->state != special) {
    if (flock.size() > 0) send(Strike::shot, at(*flock[0]), {.aimed = true, .look = "spr_fire06"}).weaker = 2;
    if (flock.size() > 1) raise(SpAtk, {1, 1, 100});
    if (flock.size() > 2)
      for (int i = 0; i < 3; ++i) healingSphere(onFoe(0, 0));
  }
  for (Attack* companion : flock) companion->alpha = me->state != guard;
  bool isAsleep = me->isPinned() && me->has(Sleep);
  if ((me->state <= ability && !isAsleep) || (flock.empty() && me->combo == 0)) return;
  for (Attack* companion : followers()) companion->remove();
  me->combo = 0;
  tell();
}

}
