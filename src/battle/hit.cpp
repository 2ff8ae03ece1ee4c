#include "battle/hit.h"

#include "battle/abilities/catalogue.h"
#include "battle/behaviours/moves.h"
#include "battle/rewards.h"
#include "battle/screen/effects.h"
#include "frame/camera.h"

#include <cmath>

namespace battle {

namespace {

// What each kind of hit is worth: its share of a clean blow, whose strength counts, how long it holds the world still.
struct HitRule {
  double power;
  bool byBody;
  int hitStop;
  double shake;
};
HitRule ruleOf(const Attack& a)
{
  // clang-format off
  static constexpr HitRule usual[] = {
    {1.0, true, 3, 0}, {0.85, false, 2, 0}, {0.6, false, 0, 0}, {0.85, false, 3, 1}, {1.35, false, 3, 1}, {1.6, false, 4, 3},
    {0.8, false, 2, 0}};
  static constexpr HitRule strong[] = {
    {2.8, true, 5, 3}, {3.0, false, 4, 2}, {1.0, false, 0, 0}, {2.2, false, 3, 2}, {3.6, false, 4, 3}, {2.6, false, 5, 3},
    {1.5, false, 3, 1}};
  // clang-format on
  return (a.isOfSpecial() ? strong : usual)[int(a.strike)];
}

constexpr double perLevel = 50; // added to every strength: the young have hardly any of their own
constexpr double forceShare = 0.107; // of the attack
constexpr double giantShare = 1. / 34; // of a giant's health: the least force of a blow against it
constexpr double spending = 1.35; // the nth hit of one move is divided by n to this power
constexpr double staggerMargin = 0.75; // of the defence: a weaker attack staggers nobody

double withLevel(double strength, const Fighter& of) { return std::max(1., strength + perLevel * of.level); }

double leastForceAgainst(const Fighter& giant)
{
  const Ability* ability = abilityOf(giant.id);
  return giant.maxHp * giantShare * (ability && ability->does.restores ? 2 : 1);
}

struct Odds {
  double attack, defence;
};
Odds oddsOf(const Blow& blow)
{
  Strength theirs = blow.hitter.presentStrength(), own = blow.target.presentStrength();
  bool byBody = ruleOf(blow.attack).byBody;
  return {withLevel(byBody ? theirs.attack : theirs.specialAttack, blow.hitter),
          withLevel(byBody ? own.defence : own.specialDefence, blow.target)};
}

// How often the move has hit. A special goes on counting while what it has called is still there.
int hitsOfMove(const Blow& blow)
{
  if (blow.attack.move == noMove) return 0;
  return blow.attack.isOfSpecial() ? blow.hitter.landedBySpecial : blow.hitter.landed;
}

// ---- whether it counts ----------------------------------------------------------------------------------------------

// Whatever its armour says: the hit is strong enough, and finds the target where it can be staggered.
bool couldStagger(const Blow& blow)
{
  const Fighter& target = blow.target;
  if (target.state == held) return false;
  if (target.state == special && target.frame <= contactFrame(target.id, target.skin, special) + 1) return false;
  if (blow.isSpark() && target.state != hurt && hitsOfMove(blow) % 3 != 2) return false; // it takes three
  auto [attack, defence] = oddsOf(blow);
  return attack > defence * staggerMargin;
}

Blow judge(Attack& a, Fighter& target)
{
  Blow blow{a, *a.maker, target};
  blow.guarded = target.state == guard;
  blow.critical = !blow.guarded && !blow.isSpark() && ::oneIn(std::clamp(16 * a.weaker - blow.hitter.focus, 2., 30.));
  blow.staggers = target.armour < 0 && couldStagger(blow);
  return blow;
}

// ---- what follows ---------------------------------------------------------------------------------------------------

void glanceOff(const Blow& blow)
{
  showGuarded(blow.target, blow.attack);
  if (blow.attack.isOfSpecial()) blow.hitter.landedBySpecial++; // it spends itself on the guard, too
}

// What helps is meant for techniques that seldom land, and what holds back for fights among equals.
double craftOf(const Blow& blow)
{
  double craft = blow.hitter.craft;
  if (blow.target.giant) return std::max(craft, 1.);
  return blow.attack.isOfSpecial() ? std::min(craft, 1.) : craft;
}

// The clearer the strengths speak for the hitter, the more of them. All together are worth the same; of a stream, most
// of the worth is in reaching the foe at all. A special hardly fills itself.
void releaseSpheres(const Blow& blow)
{
  auto [attack, defence] = oddsOf(blow);
  int count = blow.isSpark() ? 1 : int(std::ceil(std::clamp((attack - defence) / 3, 1., 6.)));
  double worth = !blow.isSpark() ? 18 : hitsOfMove(blow) == 1 ? 10 : 2.5;
  if (!blow.target.giant) worth *= craftOf(blow);
  if (blow.attack.isOfSpecial()) worth *= 0.05 / hitsOfMove(blow); // nor if it hits a hundred times
  releaseSpheres(blow.target, blow.hitter, count, worth);
}

void credit(const Blow& blow)
{
  Fighter& hitter = blow.hitter;
  if (blow.attack.move != noMove) hitter.landed++;
  if (blow.attack.isOfSpecial()) hitter.landedBySpecial++;
  if (hitter.zeal > 0) releaseSpheres(blow);
  hitter.lastHitBy = blow.attack.move;
  hitter.combo += (blow.isSpark() ? 0.2 : 1) / blow.attack.weaker; // the pieces of a split attack make one hit
}

void letItBeFelt(const Blow& blow)
{
  HitRule rule = ruleOf(blow.attack);
  showHit(blow.target, blow.attack, int(blow.damage), blow.critical);
  int usual = hitsOfMove(blow) > 4 ? std::min(rule.hitStop, 1) : rule.hitStop; // a hail of blows must not crawl
  int stop = usual + (blow.critical ? 3 : 0) + (blow.target.hp <= 0 ? 8 : 0);
  fight->hitStop = std::max(fight->hitStop, stop);
  if (rule.shake > 0 || blow.critical) ScreenShake(std::max(rule.shake, 2.), 6, none);
}

void passCondition(const Blow& blow)
{
  Strike strike = blow.attack.strike; // surges and bombs are made of Sp.Attack, but carry what blows carry
  bool isLikeBlow = strike == Strike::hit || strike == Strike::wave || strike == Strike::bomb;
  auto source = isLikeBlow ? Fighter::fromBlows : Fighter::fromShots;
  constexpr double usualOdds = 12.5; // percent
  if (randomReal(0, 100) < usualOdds + blow.hitter.carryOdds[source])
    blow.target.fallIll(blow.hitter.carries[source], 0, source);
}

void knockBack(const Blow& blow)
{
  Fighter &target = blow.target, &hitter = blow.hitter;
  if (target.hp <= 0) {
    target.pose = "dmg";
    target.vspeed = -5;
    return;
  }
  if (target.armour >= 0 && target.state != held) target.armour--;
  if (!blow.staggers) return;
  if (!target.isHurt()) target.vspeed = std::max(target.vspeed, -10.); // no rise of its own carries it out of view
  target.stagger(std::max(1, target.recovery / 2));
  target.hspeed = -(blow.attack.push + hitter.knock) * target.facing;
}

}

double damageOf(const Blow& blow)
{
  const Attack& a = blow.attack;
  double doubled = blow.critical ? 2 : 1;
  if (a.damage > 0) return a.damage * doubled;
  auto [attack, defence] = oddsOf(blow);
  double force = attack * forceShare, might = blow.hitter.might * craftOf(blow);
  if (blow.target.giant) force = std::max(force, leastForceAgainst(blow.target));
  double clean = force * might * attack / (attack + defence);
  double spent = std::pow(1 + hitsOfMove(blow), spending);
  double least = blow.isSpark() && hitsOfMove(blow) > 0 ? 0 : 1; // a breath is felt as a whole
  return std::max(least, std::round(clean * ruleOf(a).power / a.weaker / spent)) * doubled;
}

bool isGiant(const Fighter& f)
{
  constexpr double usual = 2.1; // at most so many times its own attack, whomever it meets
  return !f.player && f.maxHp > usual * withLevel(std::max(f.who.atk, f.who.spatk), f);
}

void Fighter::takeHit(Attack& a)
{
  if (hp <= 0 || fight->isOver) return;
  Blow blow = judge(a, *this);
  beforeHit(blow);
  if (blow.misses || hp <= 0) return;
  if (blow.guarded) return glanceOff(blow);
  blow.damage = damageOf(blow);
  suffer(blow.damage);
  flash = 3;
  hitAt = stage->steps();
  credit(blow);
  letItBeFelt(blow);
  if (!blow.isSpark()) shakeOff(), passCondition(blow);
  if (!blow.isSpark() && blow.hitter.player) knockLoose();
  bool beginsStagger = blow.staggers && !isHurt();
  knockBack(blow);
  if (!blow.isSpark() || beginsStagger) afterHit(blow);
}

void meetShots(Attack& shot)
{
  auto flies = [](const Attack& a) { return a.strike == Strike::shot && !a.isOfSpecial() && a.maker && !a.isGone(); };
  if (!flies(shot)) return;
  for (Attack& other : all<obj_Player_SPAtk>()) {
    if (!flies(other) || other.maker->player == shot.maker->player || !other.reach().overlaps(shot.reach())) continue;
    double own = shot.maker->presentStrength().specialAttack, theirs = other.maker->presentStrength().specialAttack;
    if (theirs < 1.5 * own) other.end();
    if (own < 1.5 * theirs) return shot.end();
  }
}

}
