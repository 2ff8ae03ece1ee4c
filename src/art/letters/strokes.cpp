/*
 * Holds the tube letters as pen strokes and measures them. The tables build each stroke by
 * chaining to and arc, which only append points, so curves end up as short straight pieces like
 * the rest. strokesOf looks a letter up, and widthOf finds how far to the right its points reach.
 */
#include "art/letters/strokes.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <stdexcept>
#include <string>

namespace art {
namespace {

using Letter = std::vector<Stroke>;

const std::map<char, Letter> digits = {
    {'0', {{{13, 20}, {11, 18}, 90, 450}}},
    {'1', {Stroke(6, 30).to(14, 38).to(14, 2), Stroke(7, 2).to(21, 2)}},
    {'2', {Stroke({13, 27}, {10, 11}, 170, -35).to(3, 2).to(24, 2)}},
    {'3', {Stroke({12, 29}, {9.5, 9}, 150, -80).to(10, 20), Stroke(10, 20).arc({12, 11}, {11.5, 9.5}, 80, -150)}},
    {'4', {Stroke(18, 2).to(18, 38).to(2, 12).to(25, 12)}},
    {'5', {Stroke(22, 38).to(6, 38).to(4, 22).arc({12, 14}, {11.5, 12}, 130, -150)}},
    {'6', {{{13, 13}, {10.5, 11}, 0, 360}, Stroke(2.5, 14).arc({15, 22}, {12.5, 16}, 180, 65)}},
    {'7', {Stroke(2, 38).to(24, 38).to(10, 2)}},
    {'8', {{{13, 29}, {8.5, 9}, 0, 360}, {{13, 11}, {10.5, 9.5}, 0, 360}}},
    {'9', {{{13, 27}, {10.5, 11}, 0, 360}, Stroke(23.5, 26).arc({11, 18}, {12.5, 16}, 0, -115)}},
    {'!', {Stroke(3, 38).to(3, 15), Stroke(3, 2).to(3, 2.1)}},
};

// Letters start close to x = 0, because widthOf measures from there and not from their leftmost
// point.
const std::map<char, Letter> capitals = {
    {'A', {Stroke(2, 2).to(14, 38).to(26, 2), Stroke(7, 13).to(21, 13)}},
    {'B',
     {Stroke(3, 2).to(3, 38).to(12, 38).arc({13, 29.5}, {9, 8.5}, 90, -90).to(3, 21),
      Stroke(12, 21).arc({13, 11.5}, {11, 9.5}, 90, -90).to(3, 2)}},
    {'C', {{{15, 20}, {13, 18}, 48, 312}}},
    {'D', {Stroke(3, 2).to(3, 38).to(9, 38).arc({10, 20}, {16, 18}, 90, -90).to(3, 2)}},
    {'E', {Stroke(24, 38).to(3, 38).to(3, 2).to(24, 2), Stroke(3, 20).to(20, 20)}},
    {'F', {Stroke(24, 38).to(3, 38).to(3, 2), Stroke(3, 20).to(20, 20)}},
    {'G', {Stroke({15, 20}, {13, 18}, 52, 350).to(28, 19).to(18, 19)}},
    {'H', {Stroke(3, 2).to(3, 38), Stroke(25, 2).to(25, 38), Stroke(3, 20).to(25, 20)}},
    {'I', {Stroke(3, 38).to(3, 2)}},
    {'J', {Stroke(20, 38).to(20, 13).arc({11, 13}, {9, 11}, 0, -160)}},
    {'K', {Stroke(3, 38).to(3, 2), Stroke(23, 38).to(4, 17), Stroke(10, 23).to(25, 2)}},
    {'L', {Stroke(3, 38).to(3, 2).to(22, 2)}},
    {'M', {Stroke(3, 2).to(3, 38).to(16, 14).to(29, 38).to(29, 2)}},
    {'N', {Stroke(3, 2).to(3, 38).to(24, 2).to(24, 38)}},
    {'O', {{{15, 20}, {13, 18}, 90, 450}}},
    {'P', {Stroke(3, 2).to(3, 38).to(13, 38).arc({14, 28}, {11, 10}, 90, -90).to(3, 18)}},
    {'Q', {{{15, 20}, {13, 18}, 90, 450}, Stroke(18, 12).to(28, 1)}},
    {'R', {Stroke(3, 2).to(3, 38).to(13, 38).arc({14, 29}, {11, 9}, 90, -90).to(3, 20), Stroke(14, 20).to(26, 2)}},
    {'S', {Stroke({13, 29}, {10, 9}, 35, 240).arc({13, 11}, {11, 9.5}, 60, -150)}},
    {'T', {Stroke(1, 38).to(26, 38), Stroke(13.5, 38).to(13.5, 2)}},
    {'U', {Stroke(3, 38).to(3, 14).arc({13.5, 13}, {10.5, 11}, 180, 360).to(24, 38)}},
    {'V', {Stroke(2, 38).to(14, 2).to(26, 38)}},
    {'W', {Stroke(2, 38).to(9, 2).to(17, 28).to(25, 2).to(32, 38)}},
    {'X', {Stroke(3, 38).to(25, 2), Stroke(25, 38).to(3, 2)}},
    {'Y', {Stroke(2, 38).to(13.5, 19).to(25, 38), Stroke(13.5, 19).to(13.5, 2)}},
    {'Z', {Stroke(3, 38).to(25, 38).to(3, 2).to(26, 2)}},
};

}

Stroke& Stroke::arc(Point centre, Point radii, double from, double to)
{
  constexpr double degree = 3.14159265 / 180;
  // About one piece for 16 degrees, so a half circle gets int(180 / 16) = 11 pieces and 12 points.
  // If "to" is less than "from", the arc runs clockwise. Points already in the stroke are joined
  // to the start of the arc by a straight line.
  int steps = std::max(4, int(std::fabs(to - from) / 16));
  for (int i = 0; i <= steps; i++) {
    double angle = (from + (to - from) * i / steps) * degree;
    points.push_back({centre.x + std::cos(angle) * radii.x, centre.y + std::sin(angle) * radii.y});
  }
  return *this;
}

const std::vector<Stroke>& strokesOf(char letter)
{
  // Lower case letters, spaces and the egg are in neither table and end in the exception. The
  // reference stays valid, as the tables are never changed.
  for (const auto* alphabet : {&capitals, &digits})
    if (auto found = alphabet->find(letter); found != alphabet->end()) return found->second;
  throw std::runtime_error(std::string("no tube letter for '") + letter + "'");
}

double widthOf(const std::vector<Stroke>& strokes)
{
  // The result can fall just short of a curve's true edge: O would reach 28, but its nearest point
  // lies at about 27.87.
  double width = 0;
  for (const Stroke& stroke : strokes)
    for (Point point : stroke.points) width = std::max(width, point.x);
  return width;
}

}
