// The solid shapes. Each describes a row of pixels as a function from the column to a surface point;
// the row painter keeps the points that are nearer than what is there.
#include "art/paint/canvas.h"
#include "art/paint/ink.h"
#include "art/paint/material.h"

namespace art {
namespace {

const Vec3f lightSource = narrow(unit({0.18, 0.80, 0.58})); // from above and slightly in front

// What one pixel sees of a shape.
struct SurfacePoint {
  bool hit;
  float depth, light;
  Vec3f normal;
  Vec3f place; // along, up and across the shape: where patterns look up their colour
};

float positive(float x) { return x > 0 ? x : 0; }

}

struct Canvas::RowPainter {
  Canvas& canvas;
  const Material& material;
  Surface target;
  int surface = canvas.numberOf(target);
  float lineStep = canvas.lineSteps[surface], bellyFrom = float(material.belly.from);
  uint32_t plainInk = packInk(surface, material.ramp, material.shade, material.glossy);
  bool patterned = hasPattern(material);
  Vec3f bellySeen = narrow(canvas.seen(material.belly.direction));

  uint32_t bellyInk(int row) const
  {
    bool line = material.belly.lineEvery && row % material.belly.lineEvery == 0;
    return packInk(surface, material.belly.ramp, material.shade - line, material.glossy);
  }
  uint32_t patternInk(Vec3f place) const
  {
    Mark mark = markAt(material, {place.x, place.y, place.z});
    return packInk(surface, mark.ramp, mark.shade, material.glossy);
  }

  template <class PointAt> void paint(int y, Range<int> x, PointAt pointAt) const
  {
    if (x.from > x.to) return;
    // The first loop has no branches, so that the compiler can handle several pixels at once.
    float depths[width], lights[width], bellies[width];
    int count = (x.to - x.from + 4) & ~3;
    float start = x.from + 0.5f - groundX;
    for (int i = 0; i < count; i++) {
      SurfacePoint p = pointAt(start + i);
      depths[i] = p.hit ? p.depth : -2e9f;
      lights[i] = p.light;
      bellies[i] = dot(p.normal, bellySeen);
    }
    uint32_t paleInk = bellyInk(y);
    for (int i = 0; i <= x.to - x.from; i++) {
      int cell = y * width + x.from + i;
      if (depths[i] <= canvas.depths[cell]) continue;
      canvas.depths[cell] = depths[i];
      canvas.lineDepths[cell] = depths[i] - lineStep;
      canvas.lights[cell] = lights[i];
      canvas.inks[cell] = bellies[i] > bellyFrom ? paleInk
                          : patterned            ? patternInk(pointAt(start + i).place)
                                                 : plainInk;
    }
    Range<int>& used = canvas.rowColumns[y];
    used = {std::min(used.from, x.from), std::max(used.to, x.to)};
  }
};

ART_WIDE void Canvas::ellipsoid(const Frame& frame, Vec3 radii, const Material& material, Surface surface)
{
  auto radius = [&](double r) { return float(std::max(pixels(r * frame.scale), 0.5)); };
  Vec3f size{radius(radii.x), radius(radii.y), radius(radii.z)}, centre = narrow(project(frame.origin));
  Vec3f f = narrow(seen(frame.forward)), u = narrow(seen(frame.up)), s = narrow(seen(frame.side));
  float reachX = length(Vec3f{f.x * size.x, u.x * size.y, s.x * size.z});
  float reachY = length(Vec3f{f.y * size.x, u.y * size.y, s.y * size.z});
  for (Vec3f* axis : {&f, &u, &s}) *axis = *axis * (1 / dot(*axis, *axis)); // squashed frames have shorter ones
  // Dividing by the radii turns the ellipsoid into a ball of radius 1; these are the steps that one
  // pixel to the right, up and towards the viewer makes there.
  Vec3f stepX{f.x / size.x, u.x / size.y, s.x / size.z}, stepY{f.y / size.x, u.y / size.y, s.y / size.z};
  Vec3f stepZ{f.z / size.x, u.z / size.y, s.z / size.z};
  Range<int> x, y;
  if (!clip({centre.x - reachX, centre.x + reachX}, {centre.y - reachY, centre.y + reachY}, x, y)) return;

  float a = dot(stepZ, stepZ), perA = 1 / a, cutFrom = float(material.cut.from);
  Vec3f cutDirection = narrow(material.cut.direction);
  RowPainter row{*this, material, surface};
  for (int line = y.from; line <= y.to; line++) {
    Vec3f lineStart = stepY * (groundY - (line + 0.5f) - centre.y);
    row.paint(line, x, [&](float column) {
      Vec3f flat = stepX * (column - centre.x) + lineStart;
      float b = dot(stepZ, flat), root = b * b - a * (dot(flat, flat) - 1);
      float z = (std::sqrt(positive(root)) - b) * perA;
      Vec3f place = flat + stepZ * z;
      Vec3f slope = f * (place.x / size.x) + u * (place.y / size.y) + s * (place.z / size.z);
      Vec3f normal = slope * (1 / length(slope));
      bool kept = dot(place, cutDirection) >= cutFrom;
      return SurfacePoint{bool((root >= 0) & kept), centre.z + z, dot(normal, lightSource), normal, place};
    });
  }
}

ART_WIDE void Canvas::capsule(Ball from, Ball to, const Material& material, Surface surface, Range<double> along)
{
  Vec3f a = narrow(project(from.centre)), b = narrow(project(to.centre)), axis = b - a;
  float radius = float(std::max(pixels(from.radius), 0.45)), end = float(std::max(pixels(to.radius), 0.45));
  Range<int> x, y;
  if (!clip({std::min(a.x - radius, b.x - end), std::max(a.x + radius, b.x + end)},
            {std::min(a.y - radius, b.y - end), std::max(a.y + radius, b.y + end)}, x, y))
    return;
  // The visible point of the cone solves k t^2 + 2 m t + c = 0 with t from 0 to 1 along the axis.
  float growth = end - radius, k = growth * growth - axis.x * axis.x - axis.y * axis.y;
  if (k > -1e-3f) return ball(axis.z + growth > 0 ? to : from, material, surface); // seen from its end
  float perK = 1 / k, perDepth = 1 / (k - axis.z * axis.z);
  float patternStart = float(along.from), patternLength = float(along.to - along.from);
  Vec3f up = narrow(seen({0, 1, 0}));

  RowPainter row{*this, material, surface};
  for (int line = y.from; line <= y.to; line++) {
    float py = groundY - (line + 0.5f) - a.y;
    row.paint(line, x, [&](float column) {
      float px = column - a.x, c = radius * radius - px * px - py * py;
      float m = radius * growth + axis.x * px + axis.y * py, root = (k * c - m * m) * perDepth;
      float free = positive((-m - axis.z * std::sqrt(positive(root))) * perK), t = free < 1 ? free : 1;
      float r = radius + growth * t, sx = px - axis.x * t, sy = py - axis.y * t;
      float rest = r * r - sx * sx - sy * sy, sz = std::sqrt(positive(rest));
      Vec3f normal = Vec3f{sx, sy, sz} * (1 / r);
      Vec3f place{patternStart + patternLength * t, dot(normal, up), normal.z};
      bool hit = (root >= 0) & (rest >= 0);
      return SurfacePoint{hit, a.z + axis.z * t + sz, dot(normal, lightSource), normal, place};
    });
  }
}

ART_WIDE void Canvas::triangle(Corner first, Corner second, Corner third, const Material& material, Surface surface)
{
  Vec3f a = narrow(project(first.point)), b = narrow(project(second.point)), c = narrow(project(third.point));
  Vec3f ab = b - a, ac = c - a;
  float area = ab.x * ac.y - ac.x * ab.y;
  Range<int> x, y;
  if (std::fabs(area) < 0.05f || !clip({std::min({a.x, b.x, c.x}), std::max({a.x, b.x, c.x})},
                                       {std::min({a.y, b.y, c.y}), std::max({a.y, b.y, c.y})}, x, y))
    return;
  // The shares of the second and third corner grow by a fixed step from column to column.
  float stepB = ac.y / area, stepC = -ab.y / area, light = float(first.light);
  float lightB = float(second.light) - light, lightC = float(third.light) - light;
  RowPainter row{*this, material, surface};
  for (int line = y.from; line <= y.to; line++) {
    float py = groundY - (line + 0.5f) - a.y;
    row.paint(line, x, [&](float column) {
      float px = column - a.x, shareB = px * stepB - ac.x * py / area, shareC = px * stepC + ab.x * py / area;
      bool hit = (shareB >= -1e-4f) & (shareC >= -1e-4f) & (shareB + shareC <= 1.0001f);
      float depth = a.z + ab.z * shareB + ac.z * shareC;
      return SurfacePoint{hit, depth, light + lightB * shareB + lightC * shareC, {}, {}};
    });
  }
}

void Canvas::box(const Frame& frame, Vec3 halfSizes, const Material& material, Surface surface)
{
  int one = numberOf(surface);
  const Vec3 axes[3] = {frame.offset(halfSizes.x, 0, 0), frame.offset(0, halfSizes.y, 0),
                        frame.offset(0, 0, halfSizes.z)};
  for (int i = 0; i < 3; i++)
    for (double sign : {-1.0, 1.0}) {
      Vec3 outward = axes[i] * sign;
      Vec3f normal = narrow(seen(unit(outward)));
      if (normal.z <= 0.01f) continue;
      float facing = dot(normal, lightSource);
      double light = facing > 0.65f ? 0.98 : facing * 0.9; // tops shine, sides stay flat
      Vec3 u = axes[(i + 1) % 3], v = axes[(i + 2) % 3], centre = frame.origin + outward;
      Corner corners[] = {
          {centre - u - v, light}, {centre + u - v, light}, {centre + u + v, light}, {centre - u + v, light}};
      triangle(corners[0], corners[1], corners[2], material, one);
      triangle(corners[0], corners[2], corners[3], material, one);
    }
}

void Canvas::ball(Ball ball, const Material& material, Surface surface)
{
  ellipsoid(Frame{.origin = ball.centre}, {ball.radius, ball.radius, ball.radius}, material, surface);
}

void Canvas::ellipsoid(const Frame& frame, Vec3 centre, Vec3 radii, const Material& material, Surface surface)
{
  ellipsoid(frame.moved(centre.x, centre.y, centre.z), radii, material, surface);
}

void Canvas::ball(const Frame& frame, Ball b, const Material& material, Surface surface)
{
  ball(frame.placed(b), material, surface);
}

void Canvas::capsule(const Frame& frame, Ball from, Ball to, const Material& material, Surface surface)
{
  capsule(frame.placed(from), frame.placed(to), material, surface);
}

void Canvas::chain(const Frame& frame, const std::vector<Ball>& balls, const Material& material, Surface surface)
{
  int one = numberOf(surface);
  for (size_t i = 1; i < balls.size(); i++) capsule(frame, balls[i - 1], balls[i], material, one);
}

}
