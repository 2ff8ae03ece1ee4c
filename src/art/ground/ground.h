// The ground of a map seen from above.
#pragma once
#include "art/ground/areas.h"
#include "art/paint/palette.h"

namespace art {

constexpr int cellSize = 12; // pixels of one letter

Image drawGround(const Grid& grid, uint32_t seed);

}
