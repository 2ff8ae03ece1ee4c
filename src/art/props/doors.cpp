// The ways into dungeons. All have the same glowing mouth; what stands around it tells what waits within.
#include "art/paint/details.h"
#include "art/props/props.h"

namespace art {

namespace {

constexpr double sides[] = {-1, 1};

void drawMouth(Canvas& c, Ramp glow)
{
  struct Layer {
    double halfWidth, height;
    Material material;
  };
  const Layer layers[] = {{12, 17, matte(Char, -1)}, {8.4, 12, matte(glow, -1)}, {5, 8, matte(glow, 1)}};
  for (double z = 3; auto [halfWidth, height, material] : layers) {
    int surface = c.newSurface(z > 3 ? neverLine : 0.6);
    c.box({.origin = {0, height / 2, z}}, {halfWidth, height / 2, 1}, material, surface);
    c.ellipsoid({.origin = {0, height, z}}, {halfWidth, halfWidth, 1}, material, surface);
    z += 3;
  }
}

void drawHeap(Canvas& c, Ramp rock, Ramp other)
{
  Dice dice(7);
  for (int i = 0; i < 13; i++) {
    double angle = i * pi / 12, x = std::cos(angle) * 27, y = std::sin(angle) * 34;
    c.ellipsoid({.origin = {x, std::max(4.0, y), -6}}, {dice.between(9, 12), dice.between(8, 11), 9},
                matte(i % 3 ? rock : other, i % 3 == 1 ? -1 : 0), 1.3);
  }
  c.ellipsoid({.origin = {0, 18, -8}}, {22, 26, 8}, matte(rock, -1), 1.0);
}

void drawRoots(Canvas& c)
{
  drawHeap(c, Olive, Brown);
  for (double side : sides) {
    c.chain({}, {{side * 4, 36, 7, 3.4}, {side * 14, 32, 10, 3.6}, {side * 17, 16, 10, 3}, {side * 23, 1, 12, 2}},
            matte(Brown), 1.0);
    c.chain({}, {{side * 9, 35, 8, 2.4}, {side * 22, 27, 7, 2.2}, {side * 30, 10, 6, 1.8}, {side * 35, 1, 8, 1}},
            matte(Tan, -1), 1.0);
    c.chain({}, {{side * 7, 33, 11, 1}, {side * 8, 24, 13, 0.7}, {side * 6, 19, 13, 0.4}}, matte(Brown, -1), 0.8);
  }
  c.capsule({{-4, 36, 8}, 3.8}, {{5, 37, 8}, 3.6}, matte(Brown), 1.0);
  for (double x : {-20.0, -3.0, 16.0})
    c.ellipsoid({.origin = {x, 41 - std::abs(x) * 0.5, 6}}, {6, 2.6, 4}, matte(Lime), 0.8);
}

void drawHedge(Canvas& c)
{
  Dice dice(3);
  for (int i = 0; i < 15; i++) {
    double angle = i * pi / 14, x = std::cos(angle) * 26, y = std::sin(angle) * 33;
    c.ball({{x, std::max(5.0, y), i % 2 * 5 - 4.0}, dice.between(7, 9.5)}, matte(i % 3 ? Green : Teal, i % 2 - 1), 1.3);
  }
  c.ellipsoid({.origin = {0, 18, -8}}, {22, 26, 8}, matte(Green, -1), 1.0);
  for (auto [x, y] : {std::pair{-27.0, 12.0}, {-21.0, 27.0}, {-7.0, 36.0}, {10.0, 35.0}, {24.0, 22.0}, {28.0, 7.0}}) {
    for (int petal = 0; petal < 5; petal++)
      c.ball({{x + std::cos(petal * 1.256) * 2.2, y + std::sin(petal * 1.256) * 2.2, 12}, 1.6}, matte(Pink), 0.6);
    c.ball({{x, y, 14}, 1.3}, matte(Yellow, 1), 0.4);
  }
  for (double x : {-9.0, -3.0, 4.0, 10.0})
    c.capsule({{x, 33, 12}, 1}, {{x * 1.1, 24 - std::abs(x) / 3, 13}, 0.8}, matte(Lime, -1), 0.6);
}

void drawShaft(Canvas& c)
{
  drawHeap(c, Grey, Steel);
  for (auto [x, y] : {std::pair{-29.0, 9.0}, {-23.0, 27.0}, {25.0, 25.0}, {31.0, 8.0}, {-5.0, 41.0}})
    drawCrystal(c, {x, y, 5}, {x * 1.1, y + 7, 9}, 2.6, Gold);
  for (double side : sides) {
    drawBeam(c, {side * 18, 0, 9}, {side * 14, 31, 9}, 2.6, matte(Brown), 0.8);
    drawBeam(c, {side * 15, 22, 11}, {side * 7, 30, 11}, 1.6, matte(Tan, -1), 0.6);
    c.capsule({{side * 5, 0.6, 12}, 0.9}, {{side * 8, 0.6, 30}, 0.9}, glossy(Steel, 1), 0.4);
  }
  drawBeam(c, {-21, 32, 10}, {21, 32, 10}, 3, matte(Brown), 0.8);
  for (double z : {15.0, 21.0, 27.0}) c.box({.origin = {0, 0, z}}, {11, 0.6, 1.4}, matte(Brown, -1), 0.4);
  c.ball({{0, 26, 14}, 2.4}, glossy(Yellow, 1), 0.5);
}

void drawStones(Canvas& c)
{
  for (double side : sides) {
    c.box(Frame{.origin = {side * 31, 10, -2}}.pitched(side * 0.12), {5, 12, 6}, matte(Grey, -1), 0.9);
    c.box(Frame{.origin = {side * 19, 15, 4}}.pitched(side * 0.06), {6, 17, 7}, matte(Grey), 0.9);
    for (double y : {9.0, 16.0, 23.0})
      c.box({.origin = {side * 19, y, 12}}, {2.4, 0.9, 0.5}, glossy(Orange, 1), neverLine);
  }
  c.box({.origin = {0, 16, -6}}, {16, 16, 3}, matte(Grey, -1), 0.6);
  c.box(Frame{.origin = {0, 36, 4}}.pitched(0.04), {30, 5, 9}, matte(Grey), 0.9);
  drawRing(c, {0, 35.4, 14}, {3.4, 0, 0}, {0, 3.4, 0}, 0.7, glossy(Orange, 1), neverLine);
  for (double x : {-22.0, 14.0}) c.ellipsoid({.origin = {x, 41.5, 6}}, {7, 1.8, 5}, matte(Green), 0.7);
}

void drawSkull(Canvas& c)
{
  int bone = c.newSurface(1.2);
  c.ellipsoid({.origin = {0, 25, -4}}, {25, 19, 13}, matte(Bone), bone);
  for (double side : sides) {
    c.capsule({{side * 20, 22, 0}, 7}, {{side * 18, 4, 5}, 5}, matte(Bone), bone);
    c.ellipsoid({.origin = {side * 13, 33, 7}}, {5.6, 4.6, 4}, matte(Char, -1), 0.6);
    c.ball({{side * 13, 32.4, 10.6}, 1.6}, glossy(Orange, 1), neverLine);
    drawHorn(c, {}, {{side * 21, 33, -2}, {side, 0.5, 0}, {-side * 0.2, 0.7, 0}, 19, 4.4}, matte(Bone, -1));
  }
  for (double x : {-9.0, -3.0, 3.0, 9.0})
    drawSpike(c, {{x, 24 - std::abs(x) / 4, 14}, 2.2}, {x * 0.95, 16 - std::abs(x) / 3, 15}, matte(White), 0.6);
}

void drawIce(Canvas& c)
{
  constexpr double shards[][4] = {{-33, 15, 2, 4}, {-26, 30, -2, 6}, {-17, 43, -4, 7}, {33, 18, 2, 4.5},
                                  {26, 33, -2, 6}, {16, 41, -4, 7},  {0, 46, -8, 9}};
  for (auto [x, height, z, width] : shards)
    drawCrystal(c, {x * 0.8, 0, z}, {x * 1.08, height, z}, width, int(height) % 2 ? Ice : Cyan);
  for (double side : sides) {
    c.box({.origin = {side * 15, 14, 8}}, {3.2, 14, 4}, matte(Ice), 0.8);
    c.ellipsoid({.origin = {side * 24, 2, 10}}, {10, 3.4, 6}, matte(White), 0.8);
  }
  c.box({.origin = {0, 30, 8}}, {20, 3.4, 5}, matte(Ice), 0.8);
  c.ellipsoid({.origin = {0, 34, 9}}, {21, 3.4, 6}, matte(White), 0.8);
  for (double x : {-16.0, -10.0, -4.0, 3.0, 9.0, 15.0})
    drawSpike(c, {{x, 27, 14}, 1.6}, {x, 18 + std::abs(x) / 4, 14}, glossy(Ice, 1), 0.5);
}

void drawThorns(Canvas& c)
{
  drawHeap(c, Dark, Char);
  for (double side : sides) {
    drawCrystal(c, {side * 27, 3, 6}, {side * 36, 27, 6}, 4.4, Violet);
    drawCrystal(c, {side * 24, 2, 9}, {side * 25, 17, 10}, 3, Magenta);
    drawHorn(c, {}, {{side * 15, 0, 8}, {side * 0.1, 1, 0}, {-side * 0.35, 0.1, 0}, 42, 4.4}, matte(Char, 1));
    for (double y : {12.0, 22.0}) drawSpike(c, {{side * 16, y, 9}, 1.8}, {side * 25, y + 7, 11}, matte(Char, 1));
  }
}

void drawColumns(Canvas& c)
{
  c.box({.origin = {0, 16, -6}}, {27, 15, 4}, matte(Tan, -1), 0.6);
  c.box({.origin = {0, 1, 4}}, {34, 1.4, 10}, matte(Cream, -1), 0.6);
  for (double side : sides)
    for (double x : {18.0, 28.0}) c.capsule({{side * x, 4, 7}, 3}, {{side * x, 28, 7}, 2.8}, matte(Cream), 0.6);
  c.box({.origin = {0, 31, 4}}, {33, 2, 8}, matte(Cream), 0.6);
  int gable = c.newSurface(0.6);
  c.triangle({{-33, 33, 12}, 0.5}, {{33, 33, 12}, 0.5}, {{0, 46, 12}, 0.7}, matte(Cream), gable);
  c.triangle({{-24, 34.6, 12.6}, -0.1}, {{24, 34.6, 12.6}, -0.1}, {{0, 43.6, 12.6}, 0}, matte(Tan), 0.3);
  c.ball({{0, 37.6, 13}, 2.6}, glossy(Gold, 1), 0.5);
}

void drawHatch(Canvas& c)
{
  c.box({.origin = {0, 20, -6}}, {27, 20, 6}, matte(Steel, -1), 0.8);
  for (int i = -1; i < 8; i++) {
    double angle = i * fullCircle / 12;
    c.box(Frame{.origin = {std::cos(angle) * 21, 18 + std::sin(angle) * 21, 3}}.pitched(angle), {3, 3, 3}, matte(Steel),
          0.6);
  }
  drawRing(c, {0, 18, 5}, {17, 0, 0}, {0, 17, 0}, 4, glossy(Steel, 1), 0.8, 28);
  for (double side : sides) {
    c.capsule({{side * 32, 0, 0}, 4}, {{side * 32, 29, 0}, 4}, matte(Teal), 0.8);
    c.capsule({{side * 32, 32, 0}, 4}, {{side * 22, 36, 0}, 4}, matte(Teal), 0.8);
    c.ellipsoid({.origin = {side * 32, 14, 1}}, {5.4, 2, 5}, glossy(Gold, -1), 0.5);
  }
  c.ball({{0, 41, 8}, 3}, glossy(Red, 1), 0.6);
}

void drawVolcano(Canvas& c)
{
  for (int i = 0; i < 11; i++) {
    double angle = i * pi / 10, x = std::cos(angle);
    c.capsule({{x * 33, 2, std::sin(angle) * 4 - 4}, 6}, {{x * 12, 38, -4}, 5}, matte(Char, i % 3 ? 0 : 1), 1.0);
  }
  c.ellipsoid({.origin = {0, 42, -2}}, {13, 2.4, 6}, glossy(Orange, 1), 0.3);
  for (double side : sides) {
    c.chain({}, {{side * 9, 42, 6, 2.4}, {side * 16, 30, 8, 2}, {side * 19, 16, 10, 2.6}, {side * 25, 1, 12, 3.4}},
            glossy(Orange, 1), 0.6);
    drawFlame(c, {{side * 6, 43, 4}, 2.6}, {side * 8, 51, 4}, Orange);
  }
  for (int i = 0; i < 7; i++) {
    double angle = i * pi / 6;
    c.ellipsoid({.origin = {std::cos(angle) * 15, std::max(3., 14 + std::sin(angle) * 17), 9}}, {5, 5, 4},
                matte(Crimson, -1), 0.8);
  }
}

void drawChip(Canvas& c)
{
  c.box({.origin = {0, 21, -4}}, {27, 21, 6}, matte(Char, 1), 0.8);
  for (double side : sides)
    for (double y : {5.0, 13.0, 21.0, 29.0, 37.0})
      c.capsule({{side * 28, y, -1}, 1.7}, {{side * 35, y - 2, 0}, 1.5}, glossy(Gold), 0.5);
  int lines = c.newSurface(neverLine);
  for (double side : sides)
    for (double out : {18.0, 23.0}) {
      c.box({.origin = {side * out, 14 + out / 3, 5}}, {0.7, 12, 0.5}, glossy(Cyan, 1), lines);
      c.ball({{side * out, 33 + (out - 18) / 2, 5}, 1.6}, glossy(Cyan, 1), lines);
    }
  c.box({.origin = {0, 37, 5}}, {11, 2.6, 0.6}, glossy(Lime), 0.4);
}

void drawMansion(Canvas& c)
{
  c.box({.origin = {0, 15, -6}}, {29, 15, 6}, matte(Purple, -1), 0.6);
  int roof = c.newSurface(0.6);
  c.triangle({{-36, 28, 3}, 0.2}, {{36, 28, 3}, 0.2}, {{0, 49, -2}, 0.5}, matte(Dark, 1), roof);
  for (double side : sides) {
    c.box({.origin = {side * 23, 17, 1}}, {3.4, 5, 0.6}, glossy(Yellow, 1), 0.5);
    c.box({.origin = {side * 23, 17, 2}}, {0.6, 5, 0.5}, matte(Char), neverLine);
    c.box({.origin = {side * 23, 17, 2}}, {3.4, 0.6, 0.5}, matte(Char), neverLine);
    c.capsule({{side * 32, 1, 9}, 3.4}, {{side * 32, 9, 9}, 3.4}, matte(Grey), 0.8);
    c.box({.origin = {side * 15, 13, 7}}, {2, 13, 2}, matte(Grey), 0.6);
  }
  c.ball({{0, 36, 6}, 3.6}, glossy(Yellow, 1), 0.6);
}

void drawMarble(Canvas& c)
{
  for (int i = 0; i < 9; i++) {
    double angle = i * pi / 8, x = std::cos(angle) * 17, y = std::sin(angle) * 17;
    c.box(Frame{.origin = {x, 18 + y, 2}}.pitched(angle), {5, 3.6, 5}, i % 2 ? matte(White) : matte(Steel, 1), 0.6);
  }
  for (double side : sides) {
    for (double y : {4.0, 12.0}) c.box({.origin = {side * 17, y, 2}}, {5, 3.8, 5}, matte(White, y > 4 ? 0 : -1), 0.6);
    c.box({.origin = {side * 30, 3, 2}}, {5, 3, 5}, matte(White), 0.6);
    c.box({.origin = {side * 30, 13, 2}}, {3, 8, 3}, matte(Steel, 1), 0.6);
    c.box({.origin = {side * 30, 22, 2}}, {5, 1.6, 5}, glossy(Gold), 0.6);
    drawCrystal(c, {side * 30, 24, 2}, {side * 30, 38, 2}, 4, Magenta);
  }
  c.ball({{0, 39, 7}, 4}, glossy(Gold), 0.6);
  c.ball({{0, 39, 10}, 2}, glossy(Magenta, 1), 0.4);
}

struct Way {
  void (*draw)(Canvas&);
  Ramp glow;
};
constexpr Way waysIn[] = {
    // by Door
    {drawRoots, Lime}, {drawHedge, Lime},     {drawShaft, Gold},     {drawStones, Orange}, {drawSkull, Orange},
    {drawIce, Cyan},   {drawThorns, Magenta}, {drawColumns, Yellow}, {drawHatch, Cyan},    {drawVolcano, Red},
    {drawChip, Cyan},  {drawMansion, Lime},   {drawMarble, Magenta},
};
static_assert(std::size(waysIn) == size_t(Door::Marble) + 1);

}

void drawDungeonDoor(Canvas& c, Door door)
{
  const Way& way = waysIn[size_t(door)];
  way.draw(c);
  drawMouth(c, way.glow);
}

}
