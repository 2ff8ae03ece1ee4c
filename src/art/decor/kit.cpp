#include "art/decor/kit.h"

namespace art::decor {

void block(Canvas& c, Vec3 foot, Vec3 size, Material material)
{
  c.box({.origin = foot + Vec3{0, size.y / 2, 0}}, size * 0.5, material, 0.3);
}

void drum(Canvas& c, Vec3 foot, Range<double> radius, double height, Material material)
{
  constexpr int facets = 20;
  int side = c.newSurface(0.4), lid = c.newSurface(neverLine);
  auto corner = [&](int facet, double reach, double up) {
    double angle = facet * fullCircle / facets;
    return Corner{foot + Vec3{std::sin(angle) * reach, up, std::cos(angle) * reach},
                  std::cos(angle - 0.3) * 1.1 - 0.25};
  };
  for (int i = 0; i < facets; i++) {
    Corner left = corner(i, radius.to, height), right = corner(i + 1, radius.to, height);
    c.triangle(corner(i, radius.from, 0), corner(i + 1, radius.from, 0), left, material, side);
    c.triangle(corner(i + 1, radius.from, 0), right, left, material, side);
    c.triangle({foot + Vec3{0, height, 0}, 0.9}, {left.point, 0.9}, {right.point, 0.9}, material, lid);
  }
}

void star(Canvas& c, Vec3 centre, double radius, Ramp ramp)
{
  int surface = c.newSurface(0.4);
  auto point = [&](int i) {
    double reach = i % 2 ? radius * 0.48 : radius;
    return centre + Vec3{std::sin(i * pi / 5) * reach, std::cos(i * pi / 5) * reach, 0};
  };
  for (int i = 0; i < 10; i++) {
    double light = i % 2 ? 0.9 : 0.5;
    c.triangle({centre, light}, {point(i), light}, {point(i + 1), light}, matte(ramp), surface);
  }
}

void pumpkin(Canvas& c, Vec3 foot, double radius)
{
  Frame f{.origin = foot + Vec3{0, radius * 0.8, 0}, .scale = radius};
  for (double x : {-0.62, 0.62, -0.3, 0.3, 0.0})
    c.ellipsoid(f, {x, 0, 0.3 - std::abs(x) * 0.45}, {0.45, 0.8, 0.6}, matte(Orange), 0.3);
  c.capsule(f, {0, 0.7, 0, 0.15}, {0.16, 1.08, 0, 0.1}, matte(Green, -1), 0.5);
  int face = c.newSurface(0.1);
  auto carve = [&](Vec3 a, Vec3 b, Vec3 d) {
    c.triangle({f.at(a), 0.9}, {f.at(b), 0.9}, {f.at(d), 0.9}, matte(Yellow, 1), face);
  };
  for (double way : bothWays) {
    carve({way * 0.12, 0.12, 1}, {way * 0.62, 0.12, 1}, {way * 0.42, 0.52, 1});
    carve({0, -0.2, 1}, {way * 0.68, -0.08, 1}, {way * 0.26, -0.52, 1});
  }
}

}
