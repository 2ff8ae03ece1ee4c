// The ten kinds of eggs, one for each family.
#pragma once
#include "art/paint/cutout.h"
#include "data/species.h"

namespace art {

// Stands on (x, y) and is about 17 pixels tall at zoom 1.
void drawEgg(Canvas& canvas, Image& image, Family family, int x, int y, double zoom);
std::string_view eggName(Family family);

}
