// Abilities that make their owner stronger or the foe weaker, from the start or as the fight goes, and those that live in moves.
#include "battle/abilities/abilities.h"

namespace battle {
// clang-format off

std::vector<Ability> boosts()
{
  return {
    {"Imposing Presence", {49}, "A foe of a lower stage loses a little Attack.",
     {.start = [] {
        if (me->who.EvoStage > foe->who.EvoStage && !foe->steady) change(*foe, Atk, -Share{3, 3, 300}.of(untrained(*foe, Atk))); }}},

    // ---- in the moves of their species -------------------------------------------------------------------------------

    {"Swift Swim", {30, 45, 309, 424}, "Moves faster and jumps higher on the Aquatic field."},
  };
}

// clang-format on
}
