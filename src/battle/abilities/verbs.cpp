// What abilities can ask and do.
#include "battle/abilities/abilities.h"
#include "battle/abilities/signs.h"
#include "battle/fields.h"
#include "battle/screen/effects.h"
#include "data/pictures/effects.h"
#include "frame/bounds.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace battle {

// ---- questions ------------------------------------------------------------------------------------------------------

bool percent(double odds, int draws) { return chance->share() >= std::pow(1 - odds / 100, draws); }
bool touchesFoe() { return gap() <= 0; }
bool isOf(const Fighter& f, Family family) { return Family(f.who.family) == family; }
bool isOf(const Fighter& f, Attribute attribute) { return Attribute(f.who.atribute) == attribute; }
bool isOf(const Fighter& f, Element element) { return f.element == element; }
bool isStaggered(const Fighter& f) { return f.state == hurt && !f.isPinned(); }
bool meleeStaggers() { return blow->melee() && blow->staggers; }
bool shotStaggers() { return blow->ranged() && blow->staggers; }
bool answersCritical() { return std::exchange(blow->critical, false); }
bool foeIsOpen() { return foe->illnesses[Fighter::fromElse].what == None; }
double weight() { return me->equipment ? 10 : 0; }

// ---- stats ----------------------------------------------------------------------------------------------------------

namespace {

struct StatFields {
  Stat stat;
  double Strength::*strength;
  double Creature::*base, Creature::*individual;
};
constexpr StatFields statFields[] = {{Atk, &Strength::attack, &Creature::atkBASE, &Creature::atkIV},
                                     {SpAtk, &Strength::specialAttack, &Creature::spatkBASE, &Creature::spatkIV},
                                     {Def, &Strength::defence, &Creature::defBASE, &Creature::defIV},
                                     {SpDef, &Strength::specialDefence, &Creature::spdefBASE, &Creature::spdefIV}};

const StatFields& fieldsOf(Stat stat)
{
  auto fields = std::ranges::find(statFields, stat, &StatFields::stat);
  assert(fields != std::end(statFields) && "one of the four strengths is wanted");
  return *fields;
}

template <class Do> void forEachOf(Stats stats, Do action)
{
  for (const StatFields& fields : statFields)
    if (stats & fields.stat) action(fields.stat);
}

void setExtra(Stat stat, double amount, Shown shown)
{
  double& extra = me->extra.*fieldsOf(stat).strength;
  if (amount == extra) return;
  if (shown == seen) (amount > extra ? me->gift.rose : me->gift.fell) |= stat;
  extra = amount;
  tell();
}

}

double Share::of(double whole) const { return std::floor(std::clamp(whole * percent / 100, least, most)); }

double untrained(const Fighter& f, Stat stat)
{
  const StatFields& fields = fieldsOf(stat);
  return (f.who.*fields.base + f.who.*fields.individual) * f.level;
}
double present(const Fighter& f, Stat stat) { return f.presentStrength().*fieldsOf(stat).strength; }

void change(Fighter& f, Stats stats, double by, Shown shown)
{
  if (by == 0) return;
  bool isTakenBack = by > 0 && f.stunted;
  if (!isTakenBack) forEachOf(stats, [&](Stat stat) { f.gained.*fieldsOf(stat).strength += by; });
  if (shown == seen) (by > 0 && !isTakenBack ? f.gift.rose : f.gift.fell) |= stats;
  tell();
}

void raise(Stats stats, Share share)
{
  forEachOf(stats, [&](Stat stat) { change(*me, stat, share.of(untrained(*me, stat))); });
}
void lower(Stats stats, Share share)
{
  forEachOf(stats, [&](Stat stat) { change(*me, stat, -share.of(untrained(*me, stat))); });
}
void weaken(Stats stats, Share share)
{
  forEachOf(stats, [&](Stat stat) { change(*foe, stat, -share.of(present(*foe, stat))); });
}
void keep(Stats stats, Share share)
{
  forEachOf(stats, [&](Stat stat) { setExtra(stat, share.of(untrained(*me, stat)), seen); });
}
void keepAt(Stats stats, double amount)
{
  forEachOf(stats, [&](Stat stat) { setExtra(stat, amount, unseen); });
}
void drop(Stats stats)
{
  forEachOf(stats, [](Stat stat) { setExtra(stat, 0, seen); });
}

void sharpen(double focus)
{
  me->focus += focus;
  (focus > 0 ? me->gift.rose : me->gift.fell) |= Focus;
  tell();
}

void setAdvantage(Fighter& f, Advantage now)
{
  if (f.hasFixedStrength || now == f.advantage) return;
  Strength before = strengthWith(f.who, f.advantage), after = strengthWith(f.who, now);
  f.strength.attack += after.attack - before.attack;
  f.strength.specialAttack += after.specialAttack - before.specialAttack;
  f.advantage = now;
  tell();
}

// ---- health and gauges ----------------------------------------------------------------------------------------------

void heal(Share share) { healBy(share.of(me->maxHp)); }

void healBy(double amount)
{
  amount = std::min(amount, me->maxHp - me->hp);
  if (amount < 1 || me->hp <= 0) return;
  me->heal(amount);
  showOnce(spr_Heal_FX, me->x, me->middle());
  tell();
}

void harm(Share share, Shown shown) { harmBy(*foe, share.of(foe->maxHp), shown); }

void harmBy(Fighter& f, double amount, Shown shown)
{
  if (amount <= 0 || f.hp <= 0 || fight->isOver) return;
  f.suffer(amount);
  if (shown == seen) showLoss(f, int(std::ceil(amount)));
  tell();
}

void charge(double points) { me->charge(points), tell(); }
void drain(double points) { foe->charge(-points), tell(); }
void mendShield(double points) { me->shield = std::clamp(me->shield + points, 0., 100.), tell(); }

// A guard that already drains less saves less, or it could be kept up for ever.
void easeGuard(double points)
{
  constexpr double usualDrain = 2, leastShare = .25;
  if (me->isBlocking()) mendShield(me->guardDrain < usualDrain ? points * leastShare : points);
}

// ---- conditions -----------------------------------------------------------------------------------------------------

static bool toldIf(bool hasActed)
{
  if (hasActed) tell();
  return hasActed;
}

bool afflict(Condition what, int steps, Slot slot)
{
  return toldIf(slot == overAny ? foe->supplant(what, steps) : foe->fallIll(what, steps));
}

bool worsen(Condition what) { return toldIf(foe->worsen(what)); }

static bool sparkleIf(bool isCured)
{
  if (isCured) showOnce(spr_Heal_FX, me->x, me->middle());
  return toldIf(isCured);
}
bool getWell() { return sparkleIf(me->mayCureItself() && me->cure()); }
bool getWell(Condition what) { return sparkleIf(me->cure(what)); }

// ---- fields ---------------------------------------------------------------------------------------------------------

void summon(Field field) { fight->spread(field), tell(); }

bool wipeField()
{
  if (on(plain)) return false;
  summon(plain);
  for (int x = 0; x < viewWidth; x += 8) {
    showOnce(spr_DataLoss, x, floorLine);
    showOnce(spr_DataLoss, x - 4, floorLine + 6);
  }
  return true;
}

void weather(double share)
{
  for (obj_Terrain& land : all<obj_Terrain>())
    if (std::exchange(land.share[me->player ? 0 : 1], share) != share) tell();
}

// ---- moves and objects ----------------------------------------------------------------------------------------------

void perform()
{
  assert(findFighter(me->id, me->skin)->ability && "its entry has no such move");
  me->enter(ability);
  me->timer = Timer::off;
  me->facing = me->x < foe->x ? 1 : -1;
  tell();
}

Place at(const Instance& thing) { return room(thing.x, floorLine - thing.y); }

Attack& send(Strike strike, Place where, With with)
{
  tell();
  return makeLoose(strike, where, with);
}

bool sendBack()
{
  if (!blow->guarded || !blow->ranged()) return false;
  Attack& shot = blow->attack;
  send(Strike::shot, at(shot), {.aimed = true, .look = shot.with.look});
  shot.with.bursts = false, shot.leaves = nullptr; // nothing of it stays behind
  blow->misses = true;
  return true;
}

static Attack& place(const char* name, Place where, const With& with, void (*act)(Attack&))
{
  tell();
  Attack& thing = makeLoose(Strike::prop, where, with, name);
  thing.act = act;
  return thing;
}

void lieInWait(Attack& a)
{
  if (fight->isOver) return a.remove();
  a.alpha = std::min(1., (a.life - a.age) / 8.);
  a.x = std::clamp(a.x, arenaLeft, arenaRight);
  if (a.y >= floorLine) a.hspeed = 0;
  if (!me->opening && !foe->ghost && a.reach().overlaps(foe->box())) a.touched(a);
}

Attack& trap(const char* name, Place where, With with, int life, void (*touched)(Attack&))
{
  with.weight = with.weight.value_or(1);
  Attack& thing = place(name, where, with, lieInWait);
  thing.life = life;
  thing.touched = touched;
  return thing;
}

// Each bobs to a beat of its own, so that a flock doesn't look like one.
static void hoverBehind(Attack& a)
{
  a.hspeed = (me->x - a.ahead * me->facing - a.x) * .15;
  a.vspeed = (me->y - me->tall() - 14 + 6 * std::sin(a.age * .12 + a.ahead) - a.y) * .15;
  a.xscale = me->facing;
}

Attack& follower(double behind, With with, const char* name)
{
  Attack& companion = place(name, air(0, between(50, 100)), with, hoverBehind);
  companion.ahead = behind;
  companion.endless = true;
  showArrival(companion.x, companion.y);
  return companion;
}

// Springs up, then flies home, faster and faster.
static void flyHome(Attack& sphere)
{
  if (sphere.age < 8) return;
  double speed = sphere.age * .6;
  sphere.moveTowards(me->x, me->middle(), speed);
  if (std::hypot(me->x - sphere.x, me->middle() - sphere.y) > speed + 4) return;
  if (!fight->isOver) heal({1, 1, 250}); // without a most, a giant would heal faster than anybody hits
  sphere.remove();
}

void healingSphere(Place where)
{
  place("obj_HealBall", where, {.forward = between(-4, 4), .up = between(2, 5), .size = .6}, flyHome);
}

std::vector<Attack*> followers(const char* name) { return mine(Strike::prop, name); }

std::vector<Attack*> surges()
{
  std::vector<Attack*> found;
  for (Attack& a : all<Attack>())
    if (a.maker.get() == me && a.isSurge()) found.push_back(&a);
  return found;
}

std::vector<Attack*> theirs(Strike strike, const char* name)
{
  std::swap(me, foe);
  std::vector<Attack*> found = mine(strike, name);
  std::swap(me, foe);
  return found;
}

void show(const char* sprite, double x, double y)
{
  const Sprite* picture = Sprite::find(sprite);
  assert(picture && "nobody has drawn it");
  showOnce(*picture, x, y);
}

}
