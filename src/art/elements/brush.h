// Paints moving things straight into the room, at their final size and in a few flat tones. A brush has axes of its
// own: x runs ahead, y up, and angles, in radians, turn from the one to the other.
#pragma once
#include "art/paint/palette.h"
#include "stage/painter.h"

#include <cmath>
#include <vector>

namespace art::elements {

struct Point {
  double x = 0, y = 0;
  Point operator+(Point p) const { return {x + p.x, y + p.y}; }
  Point operator-(Point p) const { return {x - p.x, y - p.y}; }
  Point operator*(double times) const { return {x * times, y * times}; }
};
inline Point polar(double far, double angle) { return {far * std::cos(angle), far * std::sin(angle)}; }

struct Knot {
  Point at;
  double radius;
};
using Knots = std::vector<Knot>;
using Corners = std::vector<Point>;

struct Ink { // from the outside in
  Colour edge, body, light, core;
};

class Brush {
public:
  // Nothing is painted below `ground`.
  Brush(Painter& painter, double x, double y, int facing, double ground)
      : painter(painter), origin{x, y}, ahead{double(facing), 0}, ground(ground)
  {}
  Brush at(Point, double angle = 0) const; // moved there, and turned
  Brush upright(Point) const; // moved there, and level again

  void disc(Point, double radius, Colour) const;
  void line(const Knots&, Colour) const; // through all, as thick as each
  void polygon(const Corners&, Colour) const;
  void outlined(const Corners&, Colour fill, Colour edge) const;

  // Hottest in the middle. The discs of a cloud melt into one another.
  void glowingLine(const Knots&, const Ink&) const;
  void glowingCloud(const Knots&, const Ink&) const;
  void litCloud(const Knots&, const Ink&) const; // foam, dust, mist: lit from above

private:
  Point inRoom(Point p) const { return origin + ahead * p.x + up * p.y; }
  void row(int y, double from, double to, Colour) const;

  Painter& painter;
  Point origin, ahead, up{0, -1};
  double ground;
};

// A line through so many points: `knot` is asked with shares from 0 to 1.
template <class Function> Knots along(int pieces, Function knot)
{
  Knots knots;
  for (int i = 0; i <= pieces; i++) knots.push_back(knot(i / double(pieces)));
  return knots;
}
Knots hoop(Point middle, double wide, double high, double thick);
// A piece of a hoop, thickest towards `to` and pointed at both ends.
Knots sweep(Point middle, double wide, double high, double from, double to, double thick);
Corners star(int points, double outer, double inner);

}
