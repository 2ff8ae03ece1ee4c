// Letters like blown-up tubes, drawn by the same canvas as the creatures: for the logo, the
// countdown, the result and critical hits.
#pragma once
#include "art/paint/canvas.h"

#include <string_view>

namespace art {

struct TubeStyle {
  double zoom = 1; // capitals are 40 pixels high at 1, and their tubes stand out by the thickness
  double thickness = 5;
  Ramp front = Gold, behind = Crimson;
};

constexpr char eggLetter = '@'; // an O in the shape of an egg

int tubeWidth(std::string_view letters, const TubeStyle& style);
// Capitals, digits, spaces, ! and the egg; other characters throw. The tubes stand on the baseline.
void drawTubes(Canvas& canvas, Image& image, int centreX, int baseline, std::string_view letters,
               const TubeStyle& style);

}
