/*
 * Turns heat into colours of a ramp and supplies repeatable noise and star shapes to the painters.
 */
#include "art/effects/heat.h"

namespace art {

double grain(int a, int b)
{
  uint32_t h = uint32_t(a) * 2654435761u ^ uint32_t(b) * 40503u;
  h = (h ^ h >> 15) * 2246822519u;
  return ((h ^ h >> 13) & 0xffff) / 65535.0;
}

Colour glow(Ramp ramp, double heat)
{
  if (heat <= 0) return 0;
  if (heat > 0.72) return white;
  if (heat > 0.5) return colour(ramp, Highlight);
  if (heat > 0.3) return colour(ramp, Light);
  return colour(ramp, heat > 0.12 ? Base : Shadow);
}

double starHeat(double x, double y, double radius, int points, double angle)
{
  double distance = std::hypot(x, y);
  if (distance >= radius) return 0; // most of a picture, and the peaks are dear
  // The angle is multiplied by points before the halving, so odd numbers work: 9 gives 4.5 and
  // nine peaks. Between peaks the star reaches half its radius.
  double peak = std::pow(std::fabs(std::sin((std::atan2(y, x) + angle) * points / 2)), 2.2);
  return 1 - distance / (radius * (0.5 + 0.5 * peak));
}

}
