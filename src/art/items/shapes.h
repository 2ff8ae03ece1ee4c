// The vocabulary from which all pictures of items are put together: a word, the parts of its shape, and where an emblem
// goes. Shapes are about 14 units wide and 15 tall and stand on the origin; parts lie behind one another as listed.
#pragma once
#include "art/paint/palette.h"

#include <string_view>
#include <vector>

namespace art {

// A part has the first, second or third colour of the item, or always the same one.
struct Paint {
  int turn = -1;
  Ramp ramp = Grey;
  int shade = 0;
  constexpr Paint(Ramp ramp, int shade = 0) : ramp(ramp), shade(shade) {}
  static constexpr Paint of(int turn, int shade = 0)
  {
    Paint paint(Grey, shade);
    paint.turn = turn;
    return paint;
  }
};
constexpr Paint Own = Paint::of(0), Other = Paint::of(1), Third = Paint::of(2);
constexpr Paint OwnDark = Paint::of(0, -1), OwnLight = Paint::of(0, 1);

struct Part {
  enum Kind { Line, Oval, Triangle, Slab, Blade, Ring } kind;
  double x, y, size, x2, y2, size2;
  Paint paint;
  bool joined = false; // no line between it and the part before
  Part operator+() const
  {
    Part part = *this;
    part.joined = true;
    return part;
  }
};

struct Shape {
  std::string_view words; // any of them calls for it
  std::vector<Part> parts;
  Ramp second = noSecond; // where the item names one colour only; otherwise a neighbour of that one
  double emblemY = 7;
  static constexpr Ramp noSecond = rampCount;
};
extern const std::vector<Shape> foodShapes, growingShapes, hardShapes, madeShapes, wornShapes, toolShapes;

constexpr Part line(double x, double y, double size, double x2, double y2, double size2, Paint paint)
{
  return {Part::Line, x, y, size, x2, y2, size2, paint};
}
constexpr Part dot(double x, double y, double size, Paint paint) { return line(x, y, size, x, y, size, paint); }
constexpr Part oval(double x, double y, double across, double up, Paint paint)
{
  return {Part::Oval, x, y, across, 0, 0, up, paint};
}
constexpr Part slab(double x, double y, double across, double up, Paint paint)
{
  return {Part::Slab, x, y, across, 0, 0, up, paint};
}
constexpr Part blade(double x, double y, double tipX, double tipY, double halfWidth, Paint paint)
{
  return {Part::Blade, x, y, halfWidth, tipX, tipY, 0, paint};
}
constexpr Part ring(double x, double y, double across, double up, double thickness, Paint paint)
{
  return {Part::Ring, x, y, across, thickness, 0, up, paint};
}
constexpr Part triangle(double x, double y, double x2, double y2, double x3, double y3, Paint paint)
{
  return {Part::Triangle, x, y, x3, x2, y2, y3, paint};
}

}
