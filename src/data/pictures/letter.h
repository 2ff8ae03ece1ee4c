// What the friend leaves behind.
#pragma once
#include "stage/sprite.h"

// art/props/letter.cpp
extern const Sprite spr_Letter;
