/*
 * Cuts discs, lines and polygons into boxes one row high for the painter. Points given on the
 * brush's axes pass through inRoom() first, then disc() and polygon() work in room pixels.
 * Everything ends in row(), so its cut at the ground holds for every shape. Glowing and lit shapes
 * repeat the simpler ones in layers, later tones over earlier ones.
 */
#include "art/elements/brush.h"

#include "art/base/geometry.h"

namespace art::elements {

// Both axes turn together, so a brush facing left mirrors its angles: a quarter turn points up for
// either facing.
Brush Brush::at(Point place, double angle) const
{
  Brush moved = *this;
  double c = std::cos(angle), s = std::sin(angle);
  moved.origin = inRoom(place);
  moved.ahead = ahead * c + up * s;
  moved.up = up * c - ahead * s;
  return moved;
}

Brush Brush::upright(Point place) const
{
  Point there = inRoom(place);
  return {painter, there.x, there.y, ahead.x < 0 ? -1 : 1, ground};
}

void Brush::row(int y, double from, double to, Colour colour) const
{
  if (y < ground) painter.box({from, double(y), to, y + 1.}, colour);
}

void Brush::disc(Point place, double radius, Colour colour) const
{
  Point middle = inRoom(place);
  // A row counts if its centre lies inside: middle 10 and radius 2 give rows 8 to 11. A radius of
  // 0 paints nothing.
  for (int y = int(std::ceil(middle.y - radius - 0.5)); y + 0.5 < middle.y + radius; y++) {
    double down = y + 0.5 - middle.y, half = std::sqrt(std::max(0., radius * radius - down * down));
    row(y, middle.x - half, middle.x + half, colour);
  }
}

// Fills between pairs of crossings, so overlapping parts can leave holes. Needs at least one
// corner.
void Brush::polygon(const Corners& corners, Colour colour) const
{
  Corners there;
  for (Point corner : corners) there.push_back(inRoom(corner));
  auto [top, bottom] = std::ranges::minmax(there, {}, &Point::y);
  std::vector<double> crossings;
  for (int y = int(std::ceil(top.y - 0.5)); y + 0.5 < bottom.y; y++) {
    crossings.clear();
    Point a = there.back();
    for (Point b : there) {
      // Only one end may count as level with the row: a shared corner is then met once, and flat
      // edges, which would divide by 0, drop out.
      if ((a.y <= y + 0.5) != (b.y <= y + 0.5)) crossings.push_back(a.x + (y + 0.5 - a.y) / (b.y - a.y) * (b.x - a.x));
      a = b;
    }
    std::ranges::sort(crossings);
    for (size_t i = 0; i + 1 < crossings.size(); i += 2) row(y, crossings[i], crossings[i + 1], colour);
  }
}

void Brush::outlined(const Corners& corners, Colour fill, Colour edge) const
{
  // These steps are in room pixels, so the edge stays one pixel wide at any angle.
  for (Point aside : {Point{1, 0}, {-1, 0}, {0, 1}, {0, -1}}) {
    Brush beside = *this;
    beside.origin = origin + aside;
    beside.polygon(corners, edge);
  }
  polygon(corners, fill);
}

void Brush::line(const Knots& knots, Colour colour) const
{
  for (size_t i = 0; i < knots.size(); i++) {
    // The last knot pairs with itself and leaves just its disc.
    const Knot &a = knots[i], &b = knots[std::min(i + 1, knots.size() - 1)];
    disc(a.at, a.radius, colour);
    Point way = b.at - a.at;
    double length = std::hypot(way.x, way.y);
    if (length < 0.5) continue;
    Point side{-way.y / length, way.x / length};
    polygon({a.at + side * a.radius, b.at + side * b.radius, b.at - side * b.radius, a.at - side * a.radius}, colour);
  }
}

namespace {

struct Layer {
  Colour Ink::*tone;
  double share, more; // of the radius, and pixels on top
};
constexpr Layer layers[] = {{&Ink::edge, 1, 1}, {&Ink::body, 1, 0}, {&Ink::light, 0.7, 0}, {&Ink::core, 0.42, -0.2}};

Knots thinned(Knots knots, const Layer& layer)
{
  // Tiny knots go to 0 first, or the edge would put a pixel around nothing. A radius of 5 gives 6,
  // 5, 3.5 and 1.9.
  for (Knot& knot : knots) knot.radius = knot.radius < 0.2 ? 0 : std::max(0., knot.radius * layer.share + layer.more);
  return knots;
}

}

void Brush::glowingLine(const Knots& knots, const Ink& ink) const
{
  for (const Layer& layer : layers) line(thinned(knots, layer), ink.*layer.tone);
}

void Brush::glowingCloud(const Knots& knots, const Ink& ink) const
{
  // Each tone is finished for the whole cloud before the next, so no edge cuts into a neighbour.
  for (const Layer& layer : layers)
    for (const Knot& knot : thinned(knots, layer)) disc(knot.at, knot.radius, ink.*layer.tone);
}

void Brush::litCloud(const Knots& knots, const Ink& ink) const
{
  for (const Knot& knot : thinned(knots, layers[0])) disc(knot.at, knot.radius, ink.edge);
  for (auto [place, radius] : knots) {
    Brush level = upright(place);
    level.disc({}, radius, ink.body);
    level.disc({0, radius * 0.2}, radius * 0.78, ink.light);
    level.disc({radius * 0.15, radius * 0.48}, radius * 0.36, ink.core);
  }
}

Knots hoop(Point middle, double wide, double high, double thick)
{
  return along(24, [&](double s) {
    return Knot{middle + Point{wide * std::cos(s * fullCircle), high * std::sin(s * fullCircle)}, thick};
  });
}

Knots sweep(Point middle, double wide, double high, double from, double to, double thick)
{
  return along(14, [&](double s) {
    double angle = from + (to - from) * s;
    // The square moves the thickest point to 0.71 of the way.
    return Knot{middle + Point{wide * std::cos(angle), high * std::sin(angle)}, 0.3 + thick * std::sin(pi * s * s)};
  });
}

Corners star(int points, double outer, double inner)
{
  Corners corners;
  for (int i = 0; i < 2 * points; i++) corners.push_back(polar(i % 2 ? inner : outer, i * pi / points));
  return corners;
}

}
