// The round buttons of the map selection and the rails between them.
#pragma once
#include "art/ground/layout.h"
#include "art/paint/palette.h"

namespace art {

enum class StopState { Locked, Open, Here, Chosen };

struct Stop {
  int x, y;
  StopState state;
  Ramp ramp;
  std::string picture, name;
};

constexpr int stopRadius = 12;

std::vector<Stop> stopsOf(const Layout& island);
void drawRails(Image& image, const Layout& island, const std::vector<Stop>& stops);
void drawStop(Image& image, const Stop& stop);

}
