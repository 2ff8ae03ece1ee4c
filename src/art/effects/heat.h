// Everything that glows: brightest where it is hottest. Heat runs from 0, where it ends, to 1.
#pragma once
#include "art/paint/palette.h"

#include <cmath>

namespace art {

Colour glow(Ramp ramp, double heat);

// `heat` is asked for every pixel, seen from the origin, x to the right and y down.
template <class Heat> void paintHeat(Image& image, double originX, double originY, Ramp ramp, Heat heat)
{
  for (int y = 0; y < image.height; y++)
    for (int x = 0; x < image.width; x++)
      if (Colour c = glow(ramp, heat(x + 0.5 - originX, y + 0.5 - originY))) image.set(x, y, c);
}

double starHeat(double x, double y, double radius, int points, double angle);
double grain(int a, int b = 0); // repeatable unevenness from 0 to 1

}
