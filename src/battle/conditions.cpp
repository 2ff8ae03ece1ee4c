// What conditions do to a fighter.
#include "battle/effects.h"
#include "battle/tricks.h"

#include <cmath>

namespace battle {

namespace {

struct Rule {
  Condition what;
  int steps; // how long it usually lasts
  Element immune; // Element::count: nobody is
  Colour tint;
  int every = 0; // it acts every so many steps:
  double harm = 0; // takes this share of full health
  int stops = 0; // holds the fighter for so many steps
};

// clang-format off
constexpr Rule rules[] = {
  {Condition::Burn,         300, Element::Fire,       rgb(0xffb090), 30, 0.008},
  {Condition::Freeze,        75, Element::Ice,        rgb(0x90d0ff),  1, 0, 2},
  {Condition::Poison,       360, Element::count,      rgb(0xd0a0ff), 45, 0.01},
  {Condition::Paralysis,    300, Element::Thunder,    rgb(0xfff080), 60, 0, 12},
  {Condition::DataLoss,     400, Element::count,      rgb(0xc0c0c0), 90, 0.01, 6},
  {Condition::LowMemory,    400, Element::count,      rgb(0xb0c0e0)},
  {Condition::SevereBurn,   300, Element::Fire,       rgb(0xff8060), 30, 0.014},
  {Condition::StrongPoison, 360, Element::count,      rgb(0xb070f0), 45, 0.018},
  {Condition::Love,         240, Element::count,      rgb(0xffb0d8), 80, 0, 20},
  {Condition::Waterblight,  800, Element::Water,      rgb(0x90b0ff)},
  {Condition::Sleep,        120, Element::count,      rgb(0xa0a0d0),  1, 0, 2},
  {Condition::Malware,      300, Element::count,      rgb(0x90e090), 60, 0.01},
};
// clang-format on

const Rule* ruleOf(Condition what)
{
  for (const Rule& rule : rules)
    if (rule.what == what) return &rule;
  return nullptr;
}

}

void Fighter::fallIll(Condition what, int forSteps)
{
  const Rule* rule = ruleOf(what);
  const Species* species = findSpecies(id);
  if (!rule || isIll() || hp <= 0 || (species && species->element == rule->immune)) return;
  illness = {what, forSteps > 0 ? forSteps : rule->steps};
}

void Fighter::feelIll()
{
  tint = white;
  if (!isIll() || waiting) return;
  const Rule& rule = *ruleOf(illness.what);
  tint = rule.tint;
  if (--illness.steps <= 0 || hp <= 0) return cure();
  if (rule.every == 0 || illness.steps % rule.every != 0) return;
  if (rule.harm > 0 && !fight->isOver) {
    double damage = std::max(1., std::floor(maxHp * rule.harm));
    suffer(std::min(damage, hp - 1)); // a condition alone beats nobody
    showLoss(*this, int(damage));
  }
  if (rule.stops > 0 && onFloor() && state != special) stagger(rule.stops);
}

}
