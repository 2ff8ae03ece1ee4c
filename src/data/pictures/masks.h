// Shapes that are never seen.
#pragma once
#include "stage/sprite.h"

// art/home/sprites.cpp
extern const Sprite spr_Floor, spr_Wall, spr_Area; // the last one is a pixel, to be stretched
extern const Sprite spr_Thing; // the room that an item takes, around its middle
extern const Sprite spr_Fallen; // what a finger means who touches somebody lying there, or the words below
