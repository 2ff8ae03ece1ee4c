#include "pet/care.h"

#include "data/species.h"
#include "stage/chance.h"
#include "state/growth.h"
#include "state/skills.h"

#include <algorithm>

namespace {
using namespace care;

// How fast needs grow, a minute. Rows add up.
struct Rate {
  double Creature::*what;
  bool (*holds)(const Creature&, int droppings);
  double awake, asleep;
};
// clang-format off
constexpr Rate rates[] = {
    {&Creature::fome,       [](const Creature&, int) { return true; },                          4,    2},
    {&Creature::fome,       [](const Creature& c, int) { return c.EvoStage > int(Growth::Rookie); }, 3, 1},
    {&Creature::Bored,      [](const Creature&, int) { return true; },                          2,    0},
    {&Creature::Belly,      [](const Creature& c, int) { return c.Belly < fullBelly; },         9,    3},

    // Two hours alone make it ill, not more: who went out for lunch finds it hungry and cross.
    {&Creature::doente,     [](const Creature& c, int mess) { return c.doente < sick && mess > 1; }, 0.8, 0.8},
    {&Creature::doente,     [](const Creature& c, int) { return c.doente < sick && c.fome > veryHungry; }, 1.2, 1.2},
    {&Creature::doente,     [](const Creature&, int mess) { return mess > 4; },                 0.4,  0.4},
    {&Creature::doente,     [](const Creature& c, int) { return c.fome > starving; },           0.4,  0.4},
    {&Creature::doente,     [](const Creature& c, int mess) { return c.doente < sick && mess < 2 && c.fome <= hungry; }, -0.5, -1},

    {&Creature::Friendship, [](const Creature& c, int) { return c.fome > hungry; },            -0.1, -0.05},
    {&Creature::Friendship, [](const Creature& c, int) { return c.fome > veryHungry; },        -0.15, -0.05},
    {&Creature::Friendship, [](const Creature& c, int) { return c.doente >= sick; },           -0.1, -0.05},
    {&Creature::Friendship, [](const Creature& c, int) { return c.machucado > 0; },            -0.1, -0.1},
    {&Creature::Friendship, [](const Creature& c, int) { return c.Bored > 2 * bored; },        -0.1,  0},
};
// clang-format on

constexpr double stepsPerMinute = 30 * 60;

// What the Keplar's skills leave of a need's growth.
double easeOf(double Creature::*need)
{
  if (need == &Creature::fome) return factorOf(Skill::GoodCook, 0.75);
  return need == &Creature::Bored ? factorOf(Skill::Playmate, 0.5) : 1;
}

void endear(Creature& c, double points) { befriend(c, points * factorOf(Skill::KindHand, 1.5)); }

}

void live(Creature& c, int droppings, bool asleep)
{
  double friendship = c.Friendship;
  for (const Rate& rate : rates)
    if (rate.holds(c, droppings))
      c.*rate.what += (asleep ? rate.asleep : rate.awake) * easeOf(rate.what) / stepsPerMinute;
  c.fome = std::clamp(c.fome, 0.0, 999.0);
  c.doente = std::clamp(c.doente, 0.0, 100.0);
  c.Bored = std::clamp(c.Bored, 0.0, 150.0);
  if (c.Friendship < 0) c.Friendship = std::min(friendship, 0.0); // neglect makes a stranger, only harshness an enemy
}

Trouble troubleOf(const Creature& c, int droppings, Trouble atWorst)
{
  bool isPoorly = c.doente >= sick || c.machucado > 0 || c.fome > hungry; // then there is no time to be bored
  const bool has[] = {c.Belly >= fullBelly, c.doente >= sick, c.machucado > 0,
                      c.fome > hungry,      droppings > 0,    c.Bored > bored && !isPoorly};
  int trouble = int(atWorst);
  while (trouble < int(Trouble::None) && !has[trouble]) trouble++;
  return Trouble(trouble);
}

Taste tasteOf(const Creature& c, int food)
{
  if (food == c.FavoriteFood) return Taste::Loved;
  if (c.fome < 5) return Taste::Refused;
  return food == c.HatedFood ? Taste::Hated : Taste::Usual;
}

void tryPatience(Creature& c) { c.Pacience = std::max(0, c.Pacience - 1); }

bool isLosingItsWill(const Creature& c)
{
  return c.TotalBattles > 0 && c.vitoria * 100.0 / c.TotalBattles < 30 && c.derrota > 70 + c.level;
}

bool isListless(const Creature& c) { return c.Pacience <= 0 || isLosingItsWill(c); }

// A pet chooses some twenty times a minute. A new hatchling knows no mischief yet.
bool feelsNaughty(const Creature& c) { return c.level > 1 && oneIn(std::max(c.Xingo, 10.) * (isListless(c) ? 1 : 4)); }

void Bond::pass()
{
  mischief = std::max(0.0, mischief - 4 / stepsPerMinute);
  pride = std::max(0.0, pride - 1 / stepsPerMinute);
  petted = std::max(0.0, petted - 2 / stepsPerMinute);
}

void stroke(Creature& c, Bond& bond)
{
  endear(c, 0.4 * (1 - bond.petted));
  c.Bored = std::max(0.0, c.Bored - 3 * (1 - bond.petted));
  bond.petted = std::min(1.0, bond.petted + 0.25);
}

void praise(Creature& c, Bond& bond)
{
  endear(c, 0.2 + 2.3 * bond.pride);
  bond.pride = 0;
}

// The scolding itself has cost 2.5 friendship already.
bool takeScolding(Creature& c, Bond& bond)
{
  bool isDeserved = bond.mischief > 0;
  bond.mischief = 0;
  if (isDeserved) endear(c, 4), c.Pacience = std::min(c.MaxPacience, c.Pacience + 1);
  else tryPatience(c);
  return isDeserved;
}

void enjoyPlay(Creature& c, Bond& bond)
{
  endear(c, 0.3);
  c.Bored = std::max(0.0, c.Bored - 12);
  c.fome += 0.5;
  bond.pride = std::min(1.0, bond.pride + 0.35);
}

void enjoyMeal(Creature& c, Taste taste, Bond& bond)
{
  c.Belly += 12;
  if (taste == Taste::Hated) befriend(c, -1);
  else endear(c, taste == Taste::Loved ? 2 : 0.5);
  bond.pride = std::min(1.0, bond.pride + 0.25);
}
