/*
 * Keeps the fixed list of eggs and finds one by its code. Codes run from 0 to 0.99, and the code
 * is what tells eggs apart: three rows share the name Chaotic Vekkova and picture 20 but differ in
 * code and in .only. Both functions reach into the same static table, so no row is copied.
 */
#include "data/eggs.h"

#include <algorithm>

namespace {
using enum Family;

// clang-format off
constexpr Egg table[] = {
    {0, "Vekkova", 1},
    {0.1, "Dragon Vekkova", 2, Dragon},
    {0.2, "Beast Vekkova", 3, Beast},
    {0.3, "Insect Vekkova", 4, Insect},
    {0.4, "Holy Vekkova", 5, Holy},
    {0.5, "Bird Vekkova", 6, Bird},
    {0.6, "Aquatic Vekkova", 7, Aquatic},
    {0.7, "Machine Vekkova", 8, Machine},
    {0.8, "Dark Vekkova", 9, Dark},
    {0.9, "Plant Vekkova", 10, Plant},
    {0.91, "Reinforced Dragon Vekkova", 2, Dragon, true},
    {0.92, "Reinforced Beast Vekkova", 3, Beast, true},
    {0.93, "Reinforced Insect Vekkova", 4, Insect, true},
    {0.94, "Reinforced Holy Vekkova", 5, Holy, true},
    {0.95, "Reinforced Bird Vekkova", 6, Bird, true},
    {0.96, "Reinforced Aquatic Vekkova", 7, Aquatic, true},
    {0.97, "Reinforced Machine Vekkova", 8, Machine, true},
    {0.98, "Reinforced Dark Vekkova", 9, Dark, true},
    {0.99, "Reinforced Plant Vekkova", 10, Plant, true},
    {0.11, "First Vekkova", 11, None, false, 655},
    {0.12, "Krudros Vekkova", 12, None, false, 719},
    {0.13, "Quoknish Vekkova", 13, None, false, 712},
    {0.14, "Bekrel Vekkova", 14, None, false, 745},
    {0.15, "Treahova Vekkova", 15, None, false, 760},
    {0.16, "Hyshire Vekkova", 16, None, false, 766},
    {0.17, "Deanix Vekkova", 17, None, false, 669},
    {0.18, "Jyzrynquok Vekkova", 18, None, false, 711},
    {0.19, "Tevzova Vekkova", 19, None, false, 782},
    {0.201, "Chaotic Vekkova", 20, None, false, 364},
    {0.21, "Chaotic Vekkova", 20, None, false, 337},
    {0.22, "Chaotic Vekkova", 20, None, false, 366},
    {0.23, "Chaos Vekkova", 21, None, false, 778},
};
// clang-format on

}

std::span<const Egg> allEggs() { return table; }

// Walks the rows from the top, because they are not sorted by code: 0.99 stands before 0.11. Code
// 0 is a real egg, the first row.
const Egg* findEgg(Id code)
{
  auto row = std::ranges::find(table, code, &Egg::code);
  // A miss leaves row one past the last egg, which must not be read, so it becomes null.
  return row == std::end(table) ? nullptr : row;
}
