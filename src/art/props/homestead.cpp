// What Puljell has built for himself, without hands and without a plan.
#include "art/paint/details.h"
#include "art/props/props.h"

namespace art {

// Logs of all lengths under a heap of straw, and a flag in his colours.
void drawHut(Canvas& c, Dice& dice)
{
  constexpr int logs = 6;
  c.box({.origin = {0, 15, 0}}, {27, 15, 12}, matte(Brown, -1), 0.6);
  for (int i = 0; i < logs; i++) {
    double y = 3 + i * 5.2, sag = dice.between(-1, 1);
    c.capsule({{-30 - dice.between(0, 6), y + sag, 12}, 2.9}, {{30 + dice.between(0, 6), y - sag, 12}, 2.9},
              matte(i % 3 == 1 ? Tan : Brown), 0.3);
  }
  c.ellipsoid({.origin = {-3, 8, 15}}, {10.5, 15, 1.2}, matte(Tan), 0.3);
  c.ellipsoid({.origin = {-3, 7, 16}}, {8.4, 13.4, 1.2}, matte(Char, -1), 0.3);
  c.ellipsoid({.origin = {18, 17, 15.4}}, {5.4, 5, 1}, matte(Tan), 0.3);
  c.ellipsoid({.origin = {18, 17, 16.2}}, {3.8, 3.4, 0.8}, glossy(Yellow), 0.3);
  for (int row = 0; row < 4; row++) {
    double half = 33 - row * 7.5;
    for (double x = -half; x <= half; x += 5.5) {
      Vec3 top{x * 0.82, 41 + row * 6.0, 9 - row * 4.0}, hem{x, 31 + row * 6 + dice.between(-1.5, 1), 17 - row * 4.0};
      c.capsule({top, 3.4}, {hem, 3}, matte(Gold, -dice.below(2)), 0.7);
    }
  }
  c.ellipsoid({.origin = {-17, 41, 15.4}}, {5, 3.4, 2}, matte(Char, -1), 0.4); // the hole
  c.capsule({{3, 56, -2}, 0.9}, {{6, 76, -2}, 0.8}, matte(Brown), 0.5);
  c.triangle({{6, 76, -2}, 0.6}, {{5, 66, -2}, 0.3}, {{21, 70, -2}, 0.6}, matte(Red), 0.5);
}

void drawStrawBed(Canvas& c, Dice& dice)
{
  c.ellipsoid({.origin = {0, 1, 0}}, {25, 2.4, 15}, matte(Gold, -1), 0.6);
  for (int i = 0; i < 18; i++) {
    double angle = i * fullCircle / 18, next = angle + 0.5;
    c.capsule({{std::cos(angle) * 24, 2, std::sin(angle) * 14}, 2.2},
              {{std::cos(next) * dice.between(24, 29), dice.between(3, 5), std::sin(next) * 15}, 1.2}, matte(Gold),
              0.5);
  }
  c.ellipsoid({.origin = {-15, 5, -4}}, {7, 3.4, 5}, matte(Cream), 0.6);
}

void drawCookingPot(Canvas& c, Dice&)
{
  for (int i = 0; i < 8; i++)
    c.ball({{std::cos(i * fullCircle / 8) * 11, 1.6, std::sin(i * fullCircle / 8) * 8}, 2.8}, matte(Grey), 0.6);
  for (double x : {-5.0, 0.0, 5.0}) c.capsule({{x, 2, 5}, 2.6}, {{x * 1.3, 8, 7}, 0.7}, glossy(Orange, 1), 0.4);
  c.ellipsoid({.origin = {0, 12, 0}}, {9, 6.4, 8}, glossy(Char), 0.6);
  c.ellipsoid({.origin = {0, 17, 0}}, {8.6, 1.4, 7.6}, glossy(Steel), 0.4);
  c.ellipsoid({.origin = {0, 18.2, 0}}, {6.6, 0.9, 5.8}, matte(Orange), 0.3);
  c.capsule({{-2, 18, 0}, 0.9}, {{-8, 28, -2}, 1.1}, matte(Tan), 0.4);
}

// It leans away from where the blows come.
void drawPunchingPost(Canvas& c, Dice&)
{
  c.ellipsoid({.origin = {0, 0.5, 0}}, {9, 2, 6}, matte(Brown, -1), 0.6);
  c.capsule({{0, 0, 0}, 3}, {{-5, 38, 0}, 2.6}, matte(Brown), 0.6);
  c.capsule({{-1.8, 14, 0}, 6.4}, {{-3.6, 27, 0}, 6.4}, matte(Gold), 0.6);
  c.ellipsoid({.origin = {-2.4, 20, 5.6}}, {4.8, 4.8, 1.4}, matte(Red), 0.3);
  c.ellipsoid({.origin = {-2.4, 20, 6.6}}, {2.8, 2.8, 1.2}, matte(White), neverLine);
  c.ball({{-2.4, 20, 7.4}, 1.3}, matte(Red), neverLine);
}

// His friend, with a crown of flowers. It is clapping.
void drawWoodenKeplar(Canvas& c, Dice&)
{
  c.box({.origin = {0, 2.5, 0}}, {9, 2.5, 7}, matte(Grey), 0.6);
  for (double way : {-1.0, 1.0}) {
    c.capsule({{way * 3, 5, 0}, 2}, {{way * 2.4, 14, 0}, 2}, matte(Brown), 0.6);
    c.chain({}, {{{way * 5, 24, 0}, 1.6}, {{way * 9, 19, 4}, 1.5}, {{way * 1.8, 22, 8}, 1.9}}, matte(Tan), 0.4);
  }
  c.capsule({{0, 16, 0}, 5}, {{0, 23, 0}, 4.6}, matte(Brown), 0.6);
  c.ball({{0, 34, 0}, 7}, matte(Tan), 0.6);
  for (Vec3 point : {Vec3{-2.6, 35.4, 6.4}, {2.8, 35.8, 6.4}}) c.ball({point, 1.1}, matte(Char, -1), neverLine);
  c.chain({}, {{{-3, 32.6, 6.2}, 0.6}, {{0, 31.4, 6.6}, 0.6}, {{3, 32.8, 6.2}, 0.6}}, matte(Char, -1), neverLine);
  for (int i = 0; i < 7; i++)
    c.ball({{std::cos(i * fullCircle / 7) * 5.4, 40, std::sin(i * fullCircle / 7) * 5.4}, 1.9},
           matte(i % 2 ? Pink : Yellow), 0.4);
}

}
