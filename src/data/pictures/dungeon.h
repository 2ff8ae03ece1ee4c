// What lives and lies in dungeons.
#pragma once
#include "stage/sprite.h"

// art/effects/world.cpp
// Little thieves of the dungeons, by what they take and how strong they are.
extern const Sprite spr_Bit_Bug_01, spr_Bit_Bug_02, spr_Bit_Bug_03, spr_Memory_Bug_01, spr_Memory_Bug_02;
extern const Sprite spr_Memory_Bug_03, spr_Energy_Bug_01, spr_Energy_Bug_02, spr_Energy_Bug_03, spr_Return_Bug_01;
extern const Sprite spr_Return_Bug_02, spr_Return_Bug_03;
