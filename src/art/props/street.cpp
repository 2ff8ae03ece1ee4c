// What people put up along paths and streets.
#include "art/paint/details.h"
#include "art/props/props.h"

namespace art {

void drawSignpost(Canvas& c, Dice&)
{
  c.capsule({{0, 0, 0}, 1.7}, {{0, 24, 0}, 1.6}, matte(Brown), 0.8);
  for (int i : {0, 1}) { // two boards that point in opposite directions
    double way = i ? -1 : 1, y = 20 - i * 7, x = way * 2;
    c.box({.origin = {x, y, 2}}, {8, 2.6, 0.7}, matte(Tan), 0.6);
    int tip = c.newSurface(neverLine);
    c.triangle({{x + way * 8, y + 2.6, 2.7}, 0.5}, {{x + way * 12, y, 2.7}, 0.5}, {{x + way * 8, y - 2.6, 2.7}, 0.5},
               matte(Tan), tip);
    c.box({.origin = {x, y, 2.9}}, {5.5, 0.5, 0.2}, matte(Brown, -1), neverLine);
  }
}

void drawLamp(Canvas& c, Dice&)
{
  c.capsule({{0, 0, 0}, 2.8}, {{0, 3, 0}, 2.2}, matte(Teal, -1), 0.8);
  c.capsule({{0, 3, 0}, 1.3}, {{0, 35, 0}, 1.1}, matte(Teal, -1), 0.8);
  c.ball({{0, 39, 0}, 4.2}, glossy(Yellow, 1), 0.8);
  c.ellipsoid({.origin = {0, 43, 0}}, {4.4, 1.6, 4.4}, matte(Teal, -1), 0.8);
}

void drawFence(Canvas& c, Dice&)
{
  for (double x : {-5.0, 1.0, 7.0}) c.capsule({{x, 0, 0}, 1.4}, {{x, 11, 0}, 1.2}, matte(Cream), 0.6);
  for (double y : {4.0, 8.5}) c.box({.origin = {0, y, 1}}, {7, 0.9, 0.4}, matte(Cream), 0.4);
}

// Marks the way to the next map.
void drawGate(Canvas& c, Dice&)
{
  for (double way : {-1.0, 1.0}) {
    c.box({.origin = {way * 22, 4, 0}}, {5, 4, 5}, matte(Grey), 0.6);
    c.capsule({{way * 22, 8, 0}, 3}, {{way * 22, 40, 0}, 2.8}, matte(Crimson), 0.8);
    c.ball({{way * 22, 52, 0}, 3}, glossy(Gold), 0.6);
  }
  c.box({.origin = {0, 39, 0}}, {25, 1.6, 1.8}, matte(Crimson), 0.6);
  c.box({.origin = {0, 47, 0}}, {31, 2.4, 4}, matte(Teal), 0.6);
  c.box({.origin = {0, 43, 1}}, {9, 3.4, 2}, matte(Cream), 0.6);
  c.ball({{0, 43, 3.4}, 2}, glossy(Gold), 0.6);
}

void drawFountain(Canvas& c, Dice&)
{
  c.ellipsoid({.origin = {0, 4, 0}}, {24, 5, 20}, matte(Grey), 1);
  c.ellipsoid({.origin = {0, 8, 0}}, {20.5, 1.4, 16.5}, matte(Cyan, 1), 0.2);
  c.capsule({{0, 6, 0}, 3.4}, {{0, 20, 0}, 2.8}, matte(Grey), 0.6);
  c.ellipsoid({.origin = {0, 20, 0}}, {10, 2.6, 8.5}, matte(Grey), 0.6);
  c.ellipsoid({.origin = {0, 22, 0}}, {8, 0.8, 6.5}, matte(Cyan, 1), 0.2);
  for (int i = 0; i < 9; i++) { // falling water
    double angle = i * fullCircle / 9 + 0.2, x = std::cos(angle), z = std::sin(angle);
    c.chain({}, {{0, 27, 0, 1}, {x * 7, 29, z * 6, 1.1}, {x * 13, 18, z * 11, 0.9}, {x * 15, 9, z * 13, 0.7}},
            matte(Ice, 1), 0.9);
  }
}

void drawSunshade(Canvas& c, Dice& dice)
{
  Ramp cloth = dice.pick({Red, Blue, Orange});
  c.box({.origin = {9, 0.6, 9}}, {11, 0.5, 5.5}, matte(cloth == Blue ? Gold : Blue), 0.5); // towel
  c.capsule({{0, 0, 0}, 0.9}, {{0, 24, 0}, 0.9}, matte(White), 0.8);
  int canopy = c.newSurface(0.8);
  for (int i = 0; i < 12; i++) {
    auto rim = [](int step) {
      double angle = step * fullCircle / 12;
      return Vec3{std::cos(angle) * 17, 18, std::sin(angle) * 17};
    };
    double light = 0.5 + 0.45 * std::sin(-i * fullCircle / 12);
    c.triangle({{0, 27, 0}, 0.75}, {rim(i), light}, {rim(i + 1), light}, matte(i & 1 ? White : cloth), canopy);
  }
  c.ball({{0, 27.5, 0}, 1.3}, glossy(Gold), 0.8);
}

void drawVendingMachine(Canvas& c, Dice& dice)
{
  c.box({.origin = {0, 13, 0}}, {8, 13, 6}, matte(dice.pick({Red, Blue, Teal})), 0.6);
  c.box({.origin = {-1.4, 16, 6}}, {5, 7, 0.3}, matte(Ice, 1), 0.3);
  int cans = c.newSurface(neverLine);
  for (int i = 0; i < 9; i++)
    c.box({.origin = {i % 3 * 3 - 4.4, 11.5 + i / 3 * 4.4, 6.6}}, {0.8, 1.3, 0.2},
          matte(dice.pick({Red, Green, Gold, Violet})), cans);
  c.box({.origin = {5.8, 15, 6.2}}, {1, 2.2, 0.3}, matte(Char), 0.3);
  c.box({.origin = {-1, 4, 6.2}}, {4.6, 1.5, 0.3}, matte(Char), 0.3);
}

void drawCrates(Canvas& c, Dice& dice)
{
  auto crate = [&](double x, double y, double z, Ramp wood) {
    c.box({.origin = {x, y + 6, z}}, {6, 6, 6}, matte(wood), 0.6);
    for (double edge : {1.4, 10.6}) c.box({.origin = {x, y + edge, z + 6.2}}, {6, 1, 0.3}, matte(wood, 1), 0.3);
    drawBeam(c, {x - 5, y + 2, z + 6.4}, {x + 5, y + 10, z + 6.4}, 0.7, matte(wood, 1), 0.3);
  };
  crate(-7, 0, 0, Brown);
  crate(7, 0, 1, Brown);
  if (dice.below(2)) crate(0, 12, 0, Tan);
  else c.capsule({{2, 14, 0}, 4}, {{2, 21, 0}, 4}, matte(Red), 0.6); // a drum
}

void drawMineCart(Canvas& c, Dice& dice)
{
  Ramp ore = dice.pick({Gold, Cyan, Magenta});
  for (double x : {-9.0, 9.0}) c.ellipsoid({.origin = {x, 3, 8}}, {3.4, 3.4, 1}, glossy(Steel), 0.5);
  c.box({.origin = {0, 9, 0}}, {14, 6, 8}, matte(Char), 0.6);
  c.box({.origin = {0, 14.6, 0}}, {15, 1, 9}, glossy(Steel), 0.4);
  for (int i = 0; i < 7; i++)
    c.ball({{i * 3.8 - 11.4, 16 + i % 3 * 1.6, i % 2 * 4 - 1.0}, 3.2}, glossy(i & 1 ? ore : Grey), 0.8);
}

void drawGenerator(Canvas& c, Dice& dice)
{
  Ramp light = dice.pick({Cyan, Lime, Orange});
  c.box({.origin = {0, 9, 0}}, {19, 9, 9}, matte(Steel), 0.6);
  c.box({.origin = {0, 18.6, 0}}, {20, 1, 10}, matte(Steel, 1), 0.4);
  for (double x : {-11.0, 0.0, 11.0}) {
    c.capsule({{x, 20, 0}, 4}, {{x, 31, 0}, 4}, glossy(light), 0.6); // tanks
    c.ellipsoid({.origin = {x, 35, 0}}, {4.8, 1.6, 4.8}, glossy(Char), 0.4);
  }
  c.box({.origin = {-9, 10, 9.3}}, {6, 4, 0.4}, glossy(Char), 0.3); // screen
  for (int i = 0; i < 3; i++)
    c.box({.origin = {-12.0 + i * 3, 8.5 + i, 9.9}}, {0.9, 1.2 + i, 0.2}, glossy(light, 1), neverLine);
  for (int i = 0; i < 4; i++) c.ball({{4.0 + i * 3.6, 11, 9.4}, 1.1}, glossy(i == 1 ? Red : Gold), 0.3);
}

void drawTent(Canvas& c, Dice& dice)
{
  Ramp cloth = dice.pick({Orange, Teal, Blue});
  Vec3 ridgeFront{0, 24, 12}, ridgeBack{0, 24, -12};
  int canvas = c.newSurface(0.8), inside = c.newSurface(neverLine);
  for (double way : {-1.0, 1.0}) {
    Vec3 front{way * 18, 0, 13}, back{way * 18, 0, -12};
    double light = way < 0 ? 0.85 : 0.3;
    c.triangle({ridgeFront, light}, {ridgeBack, light}, {front, light}, matte(cloth), canvas);
    c.triangle({ridgeBack, light}, {back, light}, {front, light}, matte(cloth), canvas);
    c.triangle({ridgeFront, 0.5}, {front, 0.5}, {{way * 5, 0, 13}, 0.5}, matte(cloth, way < 0 ? 0 : -1), canvas);
    c.capsule({front, 0.7}, {{way * 23, 0, 17}, 0.5}, matte(Cream), 0.5); // ropes
  }
  c.triangle({ridgeFront, 0}, {{-5, 0, 12.6}, 0}, {{5, 0, 12.6}, 0}, matte(Char, -1), inside);
  c.ball({ridgeFront, 1.4}, glossy(Gold), 0.6);
}

void drawGifts(Canvas& c, Dice& dice)
{
  auto gift = [&](double x, double y, double z, double size, Ramp paper, Ramp ribbon) {
    c.box({.origin = {x, y + size, z}}, {size, size, size}, matte(paper), 0.6);
    c.box({.origin = {x, y + size, z}}, {size * 0.22, size * 1.03, size * 1.04}, matte(ribbon), 0.3);
    for (double way : {-1.0, 1.0})
      c.ellipsoid({.origin = {x + way * size * 0.4, y + size * 2.2, z}}, {size * 0.45, size * 0.3, size * 0.3},
                  matte(ribbon), 0.3);
  };
  Ramp papers[] = {Red, Blue, Violet, Green};
  int first = dice.below(4);
  gift(-7, 0, 0, 6, papers[first], Gold);
  gift(7, 0, 2, 5, papers[(first + 1) % 4], White);
  gift(-5, 12, 0, 4, papers[(first + 2) % 4], White);
}

}
