#include "state/growth.h"

#include "data/outfits.h"

#include <algorithm>
#include <cassert>
#include <cmath>

int gainExperience(Creature& c, double points)
{
  int before = c.level;
  c.xp += points;
  while (c.xp >= c.Maxxp && c.level < highestLevel) {
    c.xp -= c.Maxxp;
    gainLevels(c, 1);
  }
  c.xp = std::min(c.xp, c.Maxxp);
  return c.level - before;
}

void gainLevels(Creature& c, int levels)
{
  c.level = std::min(c.level + levels, highestLevel);
  c.Maxxp = experienceFor(c.level);
  double health = c.hp / c.maxhp;
  recompute(c);
  c.hp = std::floor(c.maxhp * health);
}

double& familyPoints(Creature& c, Family family)
{
  assert(family != Family::None && family != Family::count);
  double Creature::*const points[] = {&Creature::dr, &Creature::bt, &Creature::in, &Creature::hl, &Creature::br,
                                      &Creature::aq, &Creature::mc, &Creature::dk, &Creature::pl};
  return c.*points[int(family) - 1];
}

double familyPoints(const Creature& c, Family family) { return familyPoints(const_cast<Creature&>(c), family); }

void befriend(Creature& c, double points)
{
  constexpr double enough = 3; // points of kindness that make up for all of it
  if (points > 0 && c.Friendship < 0) c.Friendship *= 1 - std::min(1.0, points / enough);
  c.Friendship = std::min(100.0, c.Friendship + points);
}

void become(Creature& c, const Species& species)
{
  if (c.VekkName.empty() || c.VekkName == c.OGName) c.VekkName = species.name; // nicknames stay
  c.OGName = species.name;
  c.Skin = skinAfter(c.vekk, c.Skin, species.id);
  c.vekk = species.id;
  c.EvoStage = int(species.stage);
  c.family = int(species.family);
  c.atribute = int(species.attribute);
  c.ElemAttribute = int(species.element);
  c.maxhpBASE = species.base.hp;
  c.atkBASE = species.base.attack;
  c.spatkBASE = species.base.specialAttack;
  c.defBASE = species.base.defence;
  c.spdefBASE = species.base.specialDefence;
  c.spirit = species.base.spirit;
}
