// The land behind a fight. Under the open sky its clouds drift by.
#pragma once
#include "stage/painter.h"
#include "stage/scene.h"

namespace battle {

// As it is after so many steps; of a land that is opening, only what lies so far from the middle of the arena.
void drawBackdrop(Painter&, const Sprite& land, bool atNight, int steps, double halfWidth = viewWidth);

}
