// Short words for the shapes that furniture and decorations are built of. All are seen from the front, a little from above.
#pragma once
#include "art/base/dice.h"
#include "art/paint/cutout.h"
#include "art/paint/details.h"

namespace art::decor {

// These two stand on `foot`.
void block(Canvas& c, Vec3 foot, Vec3 size, Material material);
void drum(Canvas& c, Vec3 foot, Range<double> radius, double height, Material material); // radius below and above

inline void blob(Canvas& c, Vec3 centre, Vec3 radii, Material material, Surface surface = 0.8)
{
  c.ellipsoid({.origin = centre}, radii, material, surface);
}
inline void bead(Canvas& c, Vec3 centre, double radius, Material material, Surface surface = 0.8)
{
  c.ball({centre, radius}, material, surface);
}
inline void rod(Canvas& c, Vec3 from, Vec3 to, double radius, Material material, Surface surface = 0.8)
{
  c.capsule({from, radius}, {to, radius}, material, surface);
}
void star(Canvas& c, Vec3 centre, double radius, Ramp ramp); // faces the viewer
void pumpkin(Canvas& c, Vec3 foot, double radius); // carved and lit

constexpr double bothWays[] = {-1, 1};

// Something built, on a picture of its own.
template <class Build> Cutout built(Canvas& canvas, double zoom, Build build, View view = {0.18, 0.16})
{
  canvas.setView(view.turn, view.tilt);
  canvas.setZoom(zoom);
  canvas.clear();
  build(canvas);
  return cutOut(canvas);
}

// The same, no larger than `size` either way.
template <class Build> Image fitted(Canvas& canvas, double zoom, int size, Build build)
{
  Image whole = built(canvas, zoom, build).image;
  int longest = std::max(whole.width, whole.height);
  return longest <= size ? whole : built(canvas, zoom * (size - 3) / longest, build).image;
}

}
