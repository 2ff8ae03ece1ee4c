// Houses for villages and towers for cities, seen square from the front.
#include "art/paint/details.h"
#include "art/props/props.h"

namespace art {
namespace {

constexpr double wallLine = 0.6;

void drawWindow(Canvas& c, Vec3 middle, Vec3 half, bool lit)
{
  c.box({.origin = middle}, half + Vec3{0.9, 0.9, -0.1}, matte(Cream), 0.2);
  c.box({.origin = middle + Vec3{0, 0, 0.4}}, half, lit ? glossy(Yellow) : glossy(Cyan, -1), neverLine);
  c.box({.origin = middle + Vec3{0, 0, 0.8}}, {0.4, half.y, 0.1}, matte(Cream), neverLine);
}

// Rows of tiles from the eaves to the ridge; the gable below it is open to the sides.
void drawRoof(Canvas& c, double halfWidth, double eaves, double depth, double rise, Ramp tiles)
{
  constexpr int rows = 6;
  for (int i = 0; i < rows; i++) {
    double share = (i + 0.5) / rows;
    Frame row = Frame{.origin = {0, eaves + rise * share, depth * (1 - share)}};
    c.box(row, {halfWidth + (i & 1) * 0.4, rise / rows * 0.62, depth / rows * 0.75}, matte(tiles, i & 1 ? 0 : -1),
          0.35);
  }
  c.box({.origin = {0, eaves + rise + 0.6, 0}}, {halfWidth + 1, 1.4, 1.6}, matte(tiles, 1), 0.5);
}

}

void drawHouse(Canvas& c, Dice& dice)
{
  double width = dice.between(22, 26), depth = 13, eaves = 30;
  Ramp tiles = dice.pick({Red, Blue, Teal, Orange, Purple}), wood = Brown;
  c.box({.origin = {0, eaves / 2, 0}}, {width, eaves / 2, depth}, matte(Cream), wallLine);
  for (double x : {-width, width}) c.box({.origin = {x, eaves / 2, depth}}, {1.1, eaves / 2, 0.6}, matte(wood), 0.3);
  c.box({.origin = {0, 1.4, depth + 0.3}}, {width, 1.4, 0.5}, matte(Grey), 0.3);
  double side = dice.below(2) ? -1 : 1, door = 9 * side; // a creature of average size fits through it
  c.box({.origin = {door, 13, depth + 0.6}}, {7.6, 13.4, 0.4}, matte(wood, -1), 0.3);
  c.box({.origin = {door, 12.6, depth + 1.1}}, {6.4, 12.4, 0.3}, matte(wood), neverLine);
  c.ball({{door + 4, 11, depth + 1.8}, 0.9}, glossy(Gold), neverLine);
  c.box({.origin = {door, 0.3, depth + 4}}, {8.6, 0.6, 3}, matte(Grey), 0.3); // step
  drawWindow(c, {-9.5 * side, 17, depth + 0.6}, {5.4, 5.4, 0.3}, false);
  double chimney = dice.below(2) ? -13 : 13;
  c.box({.origin = {chimney, eaves + 15, 2}}, {3, 8, 3}, matte(Crimson), 0.5);
  c.box({.origin = {chimney, eaves + 23, 2}}, {3.8, 1.2, 3.8}, matte(Grey), 0.4);
  drawRoof(c, width + 3, eaves, depth + 2, 15, tiles);
}

void drawTower(Canvas& c, Dice& dice)
{
  int floors = 6 + dice.below(4);
  double width = dice.between(21, 27), depth = 14, halfHeight = floors * 4.5 + 5;
  Ramp wall = dice.pick({Steel, Cream, Tan, Navy, Teal}), trim = dice.pick({Cyan, Orange, Magenta, Gold});
  c.box({.origin = {0, halfHeight, 0}}, {width, halfHeight, depth}, matte(wall), wallLine);
  int columns = int(width / 4.4), panes = c.newSurface(0.15);
  double step = width * 2 / (columns + 0.5);
  for (int floor = 1; floor <= floors; floor++)
    for (int i = 0; i < columns; i++) {
      Vec3 place{(i - (columns - 1) / 2.0) * step, floor * 9.0 + 4, depth + 0.3};
      c.box({.origin = place}, {step * 0.33, 2.7, 0.3}, dice.chance(3) ? glossy(Yellow) : glossy(Blue, -1), panes);
    }
  c.box({.origin = {0, 5, depth + 0.3}}, {6, 5, 0.4}, glossy(Cyan, -1), 0.3); // entrance
  c.box({.origin = {0, 11, depth + 2}}, {8.5, 0.9, 2.6}, matte(trim), 0.4);
  c.box({.origin = {0, halfHeight * 2 + 0.6, 0}}, {width + 1.2, 1, depth + 1.2}, matte(wall, 1), 0.4);
  c.box({.origin = {0, halfHeight * 2 + 0.8, 0}}, {width - 1.5, 1, depth - 1.5}, matte(wall, -1), 0.3);
  c.box({.origin = {-width * 0.4, halfHeight * 2 + 4, -2}}, {5, 3, 4}, matte(Grey), 0.5);
  c.capsule({{width * 0.5, halfHeight * 2, -3}, 0.7}, {{width * 0.5, halfHeight * 2 + 13, -3}, 0.5}, matte(Steel), 0.5);
  c.ball({{width * 0.5, halfHeight * 2 + 14, -3}, 1.4}, glossy(Red), 0.5);
}

}
