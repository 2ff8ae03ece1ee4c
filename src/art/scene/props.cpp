#include "art/scene/scenery.h"

#include "art/base/dice.h"

namespace art {
namespace {

constexpr double propLine = 1.2;

void drawTree(Canvas& c, Dice& dice)
{
  double height = dice.between(16, 24);
  int trunk = c.newSurface(propLine);
  c.capsule({{0, 0, 0}, 2.6}, {{dice.between(-1, 1), height, 0}, 1.6}, matte(Brown), trunk);
  for (double way : {-1.0, 1.0}) c.capsule({{0, 1, 0}, 1.6}, {{way * 3.5, 0, 1}, 0.6}, matte(Brown), trunk);
  for (int i = 0; i < 7; i++) {
    Vec3 tuft{dice.between(-8, 8), height + dice.between(-2, 9), dice.between(-4, 4)};
    c.ball({tuft, dice.between(4.5, 6.5)}, matte(Green), propLine);
  }
}

void drawCactus(Canvas& c, Dice& dice)
{
  int trunk = c.newSurface(propLine), arms = c.newSurface(propLine);
  Material skin = matte(Green);
  c.capsule({{0, 0, 0}, 2.4}, {{0, dice.between(14, 20), 0}, 2.2}, skin, trunk);
  for (double way : {-1.0, 1.0}) {
    double root = dice.between(5, 9);
    c.chain({}, {{0, root, 0, 1.6}, {way * 5, root + 1, 0, 1.6}, {way * 5, root + 6, 0, 1.5}}, skin, arms);
  }
}

void drawRocks(Canvas& c, Dice& dice)
{
  for (int i = 0; i < 4; i++) {
    Vec3 place{i * 4 - 6.0, dice.between(1, 3), dice.between(-2, 2)};
    Vec3 size{dice.between(3, 5), dice.between(2.5, 6), 3};
    c.ellipsoid({.origin = place}, size, matte(Tan, -1), propLine);
  }
}

void drawPalm(Canvas& c, Dice& dice)
{
  double bend = dice.between(0.5, 1.2);
  int trunk = c.newSurface(propLine);
  Vec3 top;
  for (int i = 1; i <= 6; i++) {
    Vec3 next{i * bend, i * 3.4, 0};
    c.capsule({top, 1.5}, {next, 1.3}, matte(Tan, i & 1 ? 0 : -1), trunk);
    top = next;
  }
  for (int i = 0; i < 7; i++) {
    double angle = i * 0.9 - 0.4;
    Vec3 frond{std::cos(angle) * 7, 2 - std::fabs(std::cos(angle)), std::sin(angle) * 5};
    c.chain({}, {{top, 1}, {top + frond * 0.6, 1.2}, {top + frond * 1.2 - Vec3{0, 4, 0}, 0.3}}, matte(Green), propLine);
  }
}

void drawFir(Canvas& c, Dice& dice)
{
  double height = dice.between(20, 28);
  c.capsule({{0, 0, 0}, 1.6}, {{0, 6, 0}, 1.4}, matte(Brown), propLine);
  for (int i = 0; i < 4; i++) {
    double bottom = 4 + i * height * 0.2, width = 7.5 - i * 1.6;
    int tier = c.newSurface(propLine);
    c.capsule({{0, bottom, 0}, width}, {{0, bottom + height * 0.33, 0}, 0.4}, matte(Teal, -1), tier);
    c.capsule({{0, bottom + height * 0.2, 0.6}, width * 0.5}, {{0, bottom + height * 0.335, 0.6}, 0.4}, matte(White),
              tier);
  }
}

void drawBuilding(Canvas& c, Dice& dice)
{
  double halfHeight = dice.between(16, 34), width = dice.between(6, 10);
  Ramp wall = dice.pick({Steel, Grey, Navy});
  c.box({.origin = {0, halfHeight, 0}}, {width, halfHeight, width * 0.8}, glossy(wall, -1), propLine);
  int windows = c.newSurface(propLine);
  for (int floor = 0; floor < int(halfHeight / 3); floor++)
    for (int i = -1; i <= 1; i++)
      if (dice.below(3)) // somebody is at home
        c.box({.origin = {i * width * 0.6, 3.0 + floor * 6, width * 0.82}}, {width * 0.16, 1.4, 0.3}, glossy(Yellow),
              windows);
}

void drawPillar(Canvas& c)
{
  constexpr double halfHeight = 34;
  int bands = c.newSurface(propLine);
  c.box({.origin = {0, halfHeight, 0}}, {5, halfHeight, 5}, glossy(Steel, -1), propLine);
  for (int i = 0; i < 3; i++) c.box({.origin = {0, 4.0 + i * 22, 0}}, {6.5, 1.6, 6.5}, glossy(Steel), bands);
  c.box({.origin = {0, 30, 5.3}}, {2, 6, 0.4}, glossy(Cyan), propLine);
}

}

void drawProp(Canvas& canvas, Prop prop, uint32_t seed)
{
  Dice dice(seed);
  switch (prop) {
  case Prop::Tree: return drawTree(canvas, dice);
  case Prop::CactusOrRocks: return dice.below(2) ? drawCactus(canvas, dice) : drawRocks(canvas, dice);
  case Prop::Palm: return drawPalm(canvas, dice);
  case Prop::Fir: return drawFir(canvas, dice);
  case Prop::Building: return drawBuilding(canvas, dice);
  case Prop::Pillar: return drawPillar(canvas);
  }
}

}
