// The middle lines of the tube letters, 40 units high.
#pragma once
#include <vector>

namespace art {

struct Point {
  double x, y; // y runs up from the baseline
};

// One stroke of a pen without lifting it.
class Stroke {
public:
  Stroke(double x, double y) : points{{x, y}} {}
  Stroke(Point centre, Point radii, double from, double to) { arc(centre, radii, from, to); }

  Stroke& to(double x, double y)
  {
    points.push_back({x, y});
    return *this;
  }
  // Part of an ellipse; degrees run against the clock, from the right.
  Stroke& arc(Point centre, Point radii, double from, double to);

  std::vector<Point> points;
};

const std::vector<Stroke>& strokesOf(char letter); // throws for a letter that nobody has drawn
double widthOf(const std::vector<Stroke>& strokes);

}
