// The round buttons of the map selection and the rails between them.
#pragma once
#include "art/paint/palette.h"

#include <string_view>

namespace art {

constexpr int stopRadius = 12;

enum class Reach { Open, Next, Far }; // the next ones show a golden lock, those far off are only dots
void drawStop(Image& image, int x, int y, Ramp ramp, std::string_view sign, Reach reach, bool isChosen);
void drawRail(Image& image, int x, int y, int endX, int endY, bool isOpen);

}
