// Finished frames, cut out and ready to be shown.
#pragma once
#include "art/creature/actions.h"
#include "art/creature/figure.h"
#include "art/paint/cutout.h"

namespace art {

// The figure must have become() a creature before.
Cutout drawFrame(Figure& fig, Action action, int frame, int frameCount);

}
