#include "art/paint/material.h"

#include "art/base/dice.h"

namespace art {
namespace {

double fraction(double x) { return x - floorOf(x); }

// One spot at a chance place in most cells of a grid.
bool isSpot(double along, double across)
{
  int column = floorOf(along), row = floorOf(across);
  uint32_t random = scramble(column * 7919 + row * 104729 + 77);
  double x = along - column - (0.3 + 0.4 * ((random & 255) / 255.0));
  double y = across - row - (0.3 + 0.4 * ((random >> 8 & 255) / 255.0));
  return (random >> 16 & 3) && x * x + y * y < 0.1;
}

}

Mark markAt(const Material& material, Vec3 place)
{
  const Cut& cut = material.cut;
  if (cut.rim > 0 && dot(place, cut.direction) < cut.from + cut.rim) return {cut.rimRamp, material.shade};

  double along = place.x * material.patternScale, up = place.y, across = place.z * material.patternScale;
  bool marked = false, dark = false;
  switch (material.pattern) {
  case Plain: break;
  case Stripes: marked = fraction(along) < 0.38 && up > -0.25; break;
  case Spots: marked = up > -0.3 && isSpot(along * 1.7, across * 1.7); break;
  case Saddle: marked = up > 0.35; break;
  case Bands: marked = fraction(along) < 0.5; break;
  case Segments: dark = fraction(along) < 0.16; break;
  case Ribs: marked = fraction(up * 1.7 + 0.15) < 0.42; break;
  }
  return {marked ? material.patternRamp : material.ramp, material.shade - dark};
}

}
