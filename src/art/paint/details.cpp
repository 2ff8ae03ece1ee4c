#include "art/paint/details.h"

namespace art {

void drawSpike(Canvas& canvas, Ball root, Vec3 tip, const Material& material, Surface surface)
{
  canvas.capsule(root, {tip, 0.25}, material, surface);
}

void drawSpike(Canvas& canvas, const Frame& frame, Ball root, Vec3 tip, const Material& material, Surface surface)
{
  drawSpike(canvas, frame.placed(root), frame.at(tip), material, surface);
}

void drawHorn(Canvas& canvas, const Frame& frame, const HornShape& horn, const Material& material)
{
  constexpr int pieces = 3;
  int surface = canvas.newSurface();
  Vec3 direction = unit(frame.direction(horn.direction)), bend = frame.direction(horn.bend) * 0.5;
  double thickness = horn.thickness * frame.scale, step = horn.length * frame.scale / pieces;
  Ball from{frame.at(horn.root), thickness + 0.15};
  for (int i = 1; i <= pieces; i++) {
    Ball to{from.centre + direction * step, thickness * (1 - double(i) / pieces) + 0.15};
    canvas.capsule(from, to, material, surface);
    direction = unit(direction + bend);
    from = to;
  }
}

void drawLeaf(Canvas& canvas, Vec3 root, Vec3 tip, Vec3 lightSide, double halfWidth, const Material& material,
              Range<double> light)
{
  int surface = canvas.newSurface(0.8);
  Vec3 middle = mix(root, tip, 0.45), edge = lightSide * halfWidth;
  canvas.triangle({root, light.to}, {middle + edge, light.to}, {tip, light.to}, material, surface);
  canvas.triangle({root, light.from}, {tip, light.from}, {middle - edge, light.from}, material, surface);
}

void drawFeather(Canvas& canvas, Vec3 root, Vec3 along, Vec3 edge, const Material& vane, const Material& tip,
                 Surface surface)
{
  int one = canvas.numberOf(surface);
  Vec3 upRoot = root + edge * 0.6, downRoot = root - edge * 0.6, end = root + along - edge * 0.25;
  Vec3 middle = root + along * 0.72, up = middle + edge, down = middle - edge * 0.9;
  canvas.triangle({upRoot, 0.9}, {up, 0.95}, {middle, 0.6}, vane, one);
  canvas.triangle({upRoot, 0.9}, {middle, 0.6}, {root, 0.5}, vane, one);
  canvas.triangle({root, 0.5}, {middle, 0.4}, {down, 0}, vane, one);
  canvas.triangle({root, 0.4}, {down, 0}, {downRoot, 0}, vane, one);
  canvas.triangle({up, 0.95}, {end, 0.9}, {middle, 0.5}, tip, one);
  canvas.triangle({middle, 0.4}, {end, 0.3}, {down, 0}, tip, one);
}

void drawCrystal(Canvas& canvas, Vec3 root, Vec3 tip, double halfWidth, Ramp ramp)
{
  int surface = canvas.newSurface(0.8);
  Vec3 viewer = canvas.towardsViewer();
  Vec3 right = unit(cross(unit(tip - root), viewer)) * halfWidth;
  Vec3 middle = mix(root, tip, 0.55), ridge = viewer * (halfWidth * 0.6);
  auto facet = [&](Vec3 a, Vec3 b, Vec3 c, double light, const Material& material) {
    canvas.triangle({a, light}, {b, light}, {c, light}, material, surface);
  };
  Material dull = matte(ramp), bright = glossy(ramp);
  facet(root - right * 0.7, middle - right, root + ridge, 0.5, dull);
  facet(middle - right, tip, middle + ridge, 1, dull);
  facet(middle - right, middle + ridge, root + ridge, 0.95, bright);
  facet(root + right * 0.7, root + ridge, middle + right, 0, dull);
  facet(middle + right, middle + ridge, tip, 0.2, dull);
  facet(middle + right, root + ridge, middle + ridge, 0.2, dull);
}

void drawFlame(Canvas& canvas, Ball root, Vec3 tip, Ramp ramp)
{
  Vec3 nearer = canvas.towardsViewer() * root.radius;
  canvas.capsule(root, {tip, 0.2}, matte(ramp), 1.2);
  canvas.capsule({root.centre + nearer * 0.9, root.radius * 0.52}, {mix(root.centre, tip, 0.5) + nearer * 0.65, 0.15},
                 matte(ramp == Orange || ramp == Red ? Yellow : ramp, 2), neverLine); // the bright core
}

Frame frameAlong(Vec3 origin, Vec3 direction)
{
  Frame frame{.origin = origin, .forward = unit(direction)};
  frame.side = unit(Vec3{0, 0, 1} - frame.forward * frame.forward.z);
  frame.up = cross(frame.side, frame.forward);
  return frame;
}

void drawBeam(Canvas& canvas, Vec3 from, Vec3 to, double halfWidth, const Material& material, Surface surface)
{
  canvas.box(frameAlong(mix(from, to, 0.5), to - from), {length(to - from) / 2, halfWidth, halfWidth}, material,
             surface);
}

void drawRing(Canvas& canvas, Vec3 centre, Vec3 right, Vec3 up, double thickness, const Material& material,
              Surface surface, int steps)
{
  int one = canvas.numberOf(surface);
  auto ballAt = [&](int step) {
    double angle = step * fullCircle / steps;
    return Ball{centre + right * std::cos(angle) + up * std::sin(angle), thickness};
  };
  for (int step = 0; step < steps; step++) canvas.capsule(ballAt(step), ballAt(step + 1), material, one);
}

void drawMuzzle(Canvas& canvas, const Frame& frame, double radius, const Material& rim)
{
  canvas.ellipsoid(frame, {radius * 0.4, radius, radius}, rim, 0.3);
  canvas.ellipsoid(frame, {radius * 0.3, 0, 0}, {radius * 0.22, radius * 0.67, radius * 0.67}, matte(Char, -3),
                   neverLine);
}

}
