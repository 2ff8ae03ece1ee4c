// Abilities that give, pass on, worsen or cure conditions, and those that feed on them.
#include "battle/abilities/abilities.h"

namespace battle {
// clang-format off

std::vector<Ability> ailments()
{
  return {
    {"Magic Reflect", {52, 128, 766}, "Its Burn, Freeze, Poison or Paralysis passes to the foe as well.",
     {.step = [] { for (auto c : {Burn, Freeze, Poison, Paralysis}) if (caught(c)) afflict(c, 0, overAny); }}},
    {"Paralyzing Spores", {671, 672}, "Its ranged hits may paralyse the foe.",
     {.hasHit = [] { if (blow->ranged() && blow->staggers && percent(15, 2)) afflict(Paralysis); }}},
  };
}

// clang-format on
}
