// The round buttons of the map selection and the rails between them.
#pragma once
#include "art/paint/palette.h"

#include <string_view>

namespace art {

constexpr int stopRadius = 12;

void drawStop(Image& image, int x, int y, Ramp ramp, std::string_view sign, bool isOpen, bool isChosen);
void drawRail(Image& image, int x, int y, int endX, int endY, bool isOpen);

}
