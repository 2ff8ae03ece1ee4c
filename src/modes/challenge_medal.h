// What challenges look like wherever they are shown.
#pragma once
#include "art/paint/palette.h"
#include "modes/challenges.h"

art::Ramp rampOfTier(int tier);
const Sprite& medalOf(const Challenge&, bool isWon); // bears the sign of its series, or the head of its last foe
