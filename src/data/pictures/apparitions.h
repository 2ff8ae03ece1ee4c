// What abilities call up. art/effects/apparitions.cpp, each placed by its middle unless said otherwise.
#pragma once
#include "stage/sprite.h"

extern const Sprite spr_BigWave; // rolls to the right; its place is the ground under the crest
extern const Sprite spr_Plush; // its place is the ground
extern const Sprite spr_Bat, spr_Lock, spr_Moon, spr_CursedLove;
extern const Sprite spr_Curse, spr_Curse_Fire, spr_Curse_Frost; // they play once
