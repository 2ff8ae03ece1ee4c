// Where the trolley to the next map stops.
#pragma once
#include "art/paint/cutout.h"

#include <string_view>

namespace art {

constexpr int stationFoot = 44; // its platform ends this far below its top

// (x, y) is the left end of the sleepers under the trolley; the rails reach further out.
void drawStation(Canvas& canvas, Image& image, int x, int y, std::string_view destination);

}
