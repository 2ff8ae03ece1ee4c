#include "data/outfits.h"

#include "data/species.h"

// clang-format off
static constexpr Outfit outfits[] = {
    {3, 2, "Old Times", 3},    {4, 2, "Old Times", 4},    {8, 2, "Old Times", 5},
    {4, 3, "Rival", 7},        {34, 2, "Rival", 7},       {55, 2, "Show Stopper", 2}, {164, 2, "Show Stopper", 2},
    {132, 2, "Fine Feathers", 0}, {527, 2, "Fine Feathers", 0},
    {180, 2, "Silk", 1},       {247, 2, "Silk", 1},       {631, 2, "Silk", 1},
    {759, 2, "Swift Moves", 6},    {759, 3, "Gala", 6},
    {44, 2, "Leader", -1, 9},  {100, 2, "Leader", -1, 35}, {92, 2, "Leader", -1, 36},
    {111, 2, "Leader", -1, 8}, {168, 2, "Leader", -1, 1},   {205, 2, "Leader", -1, 2},
    {209, 2, "Leader", -1, 37}, {254, 2, "Leader", -1, 19}, {258, 2, "Leader", -1, 40},
    {260, 2, "Leader", -1, 13}, {299, 2, "Leader", -1, 7},  {417, 2, "Leader", -1, 10},
    {373, 2, "Dragon Pride", -1, 3}, {373, 3, "Ash and Anvil", -1, 4},
    {245, 2, "Silk Purse", -1, 44},  {245, 3, "Silk Lining", -1, 44},
};
// clang-format on

std::span<const Outfit> allOutfits() { return outfits; }

// The same outfit, which the same flag has opened, or the usual look.
int skinAfter(Id species, int skin, Id next)
{
  if (next == species && hasSkin(species, skin)) return skin;
  for (const Outfit& worn : outfits)
    for (const Outfit& same : outfits)
      if (worn.species == species && worn.skin == skin && worn.flag >= 0 && same.species == next &&
          same.flag == worn.flag)
        return same.skin;
  return 1;
}
