// The home and what is in it.
#pragma once
#include "stage/sprite.h"

// art/home/sprites.cpp
extern const Sprite bg_Home, bg_Home_Dusk, bg_Home_Night, spr_First_Furniture;
extern const Sprite spr_Ball, spr_Coco, spr_Vassoura;
constexpr int ballTurns = 16; // frames of a ball that turns once, to the left
extern const Sprite spr_Balloon, spr_Balloon_Bored, spr_Bad_Mood, spr_KOd, spr_Birth_Light;
extern const Sprite spr_Feeling, spr_Crumb; // frames as in pet/effects.h
