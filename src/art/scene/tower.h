// The Infinity Tower from outside, by night. It has no top.
#pragma once
#include "art/parts/plate.h"

namespace art {

// Floor 0 shows its gate; of a higher one the balcony is in the middle. Clouds drift with the steps.
void drawTower(Image& image, Box window, int floor, int steps);

}
