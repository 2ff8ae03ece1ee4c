#include "modes/roster.h"

#include "battle/battle.h"
#include "modes/guise.h"
#include "stage/chance.h"

#include <algorithm>

namespace {

// clang-format off
constexpr int roster[] = {
  151, 152, 154, 153, 155, 156, 158, 159, 161, 162, 163, 164, 166, 167, 168, 170, 171, 172, 180, 181,
  176, 182, 183, 184, 186, 187, 188, 189, 179, 191, 192, 194, 195, 197, 198, 199, 200, 201, 203, 160,
  205, 206, 207, 208, 209, 210, 204, 262, 294, 296, 299, 300, 302, 330, 331, 333, 334, 335, 338, 340,
  343, 345, 346, 347, 348, 342, 349, 354, 353, 355, 356, 358, 359, 360, 362, 370, 376, 378, 379, 380,
  381, 545, 463, 399, 509, 539, 496, 403, 536, 541, 372, 488, 590, 591, 597, 643, 633, 623, 434, 406,
  644, 648, 649, 650, 651, 653, 659, 485, 489, 660, 657, 665, 471, 211, 686, 687, 526, 521, 405, 561,
  518, 693, 697, 698, 700, 701, 662, 707, 709, 710, 464, 305, 404, 256, 357, 728, 729, 737, 323, 313,
  744, 175, 749, 752, 384, 202, 759, 528, 557, 768, 559, 769, 775, 776, 787, 788, 177, 789, 790,
};

constexpr std::pair<int, Guise> guises[] = {
  {331, {.stage = Growth::Ultra}},
  {348, {.name = "Brethquil"}},
  {378, {.stage = Growth::Ultra}},
  {541, {.name = "Durqalvex"}},
  {489, {.name = "Stuslova: Verirezo"}},
  {687, {.attribute = Attribute::Virus}},
  {709, {.name = "Mush-Upped Torlek"}},
  {305, {.stage = Growth::Mega}},
  {256, {.stage = Growth::Ultimate}},
};
// clang-format on

// How long it lasts, times how hard it hits.
double mightOf(int species)
{
  const BaseStats& base = findSpecies(species)->base;
  return double(base.hp) * (base.defence + base.specialDefence) * (base.attack + base.specialAttack);
}

}

std::vector<int> infinityRoster()
{
  std::vector<int> species(std::begin(roster), std::end(roster));
  std::ranges::stable_sort(species, {}, mightOf);
  return species;
}

Creature infinity_call_opponent(int species, int wavesWon)
{
  auto greater = std::ranges::find(allSpecies(), Id(species), &Species::usualForm);
  bool isGreater = greater != allSpecies().end() && oneIn(2);
  Creature foe = infinityOpponent(isGreater ? greater->id : Id(species), wavesWon);
  auto guise = std::ranges::find(guises, species, &std::pair<int, Guise>::first);
  return guise == std::end(guises) ? foe : guise->second.wornBy(foe);
}
