// What the story of the Bosses' return shows beside its creatures.
#pragma once
#include "stage/sprite.h"

// art/story/mural.cpp
extern const Sprite bg_Ancient_Mural; // the whole hall, placed by its corner

// art/story/coils.cpp
extern const Sprite spr_Saishurk_Coils; // round somebody who stands at its origin
