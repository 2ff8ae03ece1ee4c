// Holgek and his prison: art/story/chained_angel.cpp.
#pragma once
#include "stage/sprite.h"

extern const Sprite d683_Locked; // he broods, looks up, rages, laughs
extern const Sprite bg_Holgek_Chamber, bg_Holgek_Mist; // the rock floats in it; the mist repeats sideways
extern const Sprite spr_Cold_Flame; // on its stand

namespace art::prison {

constexpr int width = 604, height = 508;
constexpr int angelX = width / 2, angelY = 200; // his feet, on the upper terrace
constexpr int landingY = 420; // the middle of the lower one

}
