// A window into a landscape, with somebody in it: on save slots, creature cards and large buttons.
#pragma once
#include "art/parts/plate.h"
#include "art/scene/scenery.h"
#include "stage/sprite.h"

namespace art {

// Whoever is shown stands 8 pixels above the lower edge; parts that are too large are cut off.
void drawLandscape(Image& image, Box window, const Landscape& landscape, SpriteRef creature = none, double frame = 0);
// The same in front of rays.
void drawOnRays(Image& image, Box window, Ramp ramp, SpriteRef creature = none, double frame = 0);
void drawRays(Image& image, Colour dark, Colour light);

}
