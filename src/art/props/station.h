// Where the trolley to the next map stops.
#pragma once
#include "art/ground/soils.h"
#include "art/paint/cutout.h"

#include <string_view>

namespace art {

constexpr int stationWidth = 152, stationFoot = 44; // its platform ends this far below its top
constexpr int platformDepth = 22; // and is that high in the picture

// From the left end to the right one of a track that passes the station.
void drawRails(Image& image, int left, int right, int y);

// The trolley on its platform, below a board; its track begins 4 pixels below y. The ground creeps up the platform.
void drawStation(Canvas& canvas, Image& image, int x, int y, std::string_view destination, const Soil& soil);

}
