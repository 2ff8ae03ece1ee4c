// What one remembers of a place: strange trees, great stones, things that others have left.
#include "art/paint/details.h"
#include "art/props/props.h"

namespace art {

// Taller than all others, with leaves like sails and creepers.
void drawJungleTree(Canvas& c, Dice& dice)
{
  double lean = dice.between(-3, 3);
  int wood = c.newSurface(1.4);
  c.capsule({{0, 0, 0}, 5}, {{lean, 40, 0}, 3}, matte(Brown), wood);
  for (double way : {-1.0, 1.0}) c.capsule({{way * 3, 5, 2}, 2.6}, {{way * 10, 0, 4}, 1.4}, matte(Brown), wood);
  for (int ring = 0; ring < 2; ring++)
    for (int i = 0; i < 9 - ring * 3; i++) {
      double angle = (i + ring * 0.5) * fullCircle / (9 - ring * 3), reach = 19 - ring * 7;
      Vec3 root{lean, 42.0 + ring * 5, 0};
      Vec3 tip{lean + std::cos(angle) * reach, 36.0 + ring * 9, std::sin(angle) * reach * 0.9};
      c.capsule({root, 3}, {mix(root, tip, 0.6) + Vec3{0, 4, 0}, 5.5}, matte(Green, ring - 1), 1.3);
      c.capsule({mix(root, tip, 0.6) + Vec3{0, 4, 0}, 5.5}, {tip, 1.6}, matte(Green, ring - 1), 1.3);
    }
  for (double x : {-9.0, 8.0})
    c.capsule({{lean + x, 38, 6}, 0.8}, {{lean + x * 1.1, 16, 7}, 0.8}, matte(Lime, -1), 0.8);
}

// Grown by a plan: every leaf is a cube.
void drawCubeTree(Canvas& c, Dice& dice)
{
  c.box({.origin = {0, 8, 0}}, {3, 8, 3}, matte(Brown), 0.8);
  Ramp leaves = dice.pick({Green, Teal, Green});
  constexpr double cubes[][4] = {{-8, 20, 2, 6},  {8, 21, 0, 6.5}, {0, 24, -5, 7},
                                 {1, 19, 7, 5.5}, {-3, 33, 0, 6},  {6, 32, 3, 4}};
  for (size_t i = 0; i < std::size(cubes); i++) {
    auto [x, y, z, size] = cubes[i];
    c.box({.origin = {x, y, z}}, {size, size, size}, matte(i == 5 ? Lime : leaves, i & 1 ? -1 : 0), 0.9);
  }
  if (dice.below(2)) c.box({.origin = {-9, 22, 8.5}}, {1.3, 1.3, 0.4}, glossy(Cyan, 1), 0.3);
}

// A heart, a tree, a duck or a house.
void drawRestlessCubes(Canvas& c, Dice& dice)
{
  constexpr int side = 5;
  constexpr std::string_view shapes[][side] = {{".r.r.", "rrrrr", "rrrrr", ".rrr.", "..r.."},
                                               {"..g..", ".ggg.", "ggrgg", "..b..", ".bbb."},
                                               {"..yy.", "..yyr", "yyyy.", ".yyy.", "..r.."},
                                               {"..r..", ".rrr.", "rrrrr", ".yyy.", ".yby."}};
  const auto& shape = shapes[dice.below(std::size(shapes))];
  for (int row = 0; row < side; row++)
    for (int column = 0; column < side; column++) {
      char cube = shape[row][size_t(column)];
      if (cube == '.') continue;
      Ramp ramp = cube == 'r' ? Red : cube == 'g' ? Green : cube == 'y' ? Yellow : Brown;
      c.box({.origin = {(column - 2) * 10.0, (side - row) * 10 - 5.0, dice.between(-1.5, 1.5)}}, {4.7, 4.7, 4.7},
            matte(ramp, -((row + column) % 2)), 0.3);
    }
}

// Each in a colour of its own.
void drawPaintTree(Canvas& c, Dice& dice)
{
  Ramp leaves = dice.pick({Pink, Violet, Cyan, Gold});
  c.capsule({{0, 0, 0}, 3.4}, {{0, 18, 0}, 2.8}, matte(Cream), 1.2);
  for (int i = 0; i < 8; i++) {
    double angle = i * fullCircle / 8;
    c.ball({{std::cos(angle) * 10, 21 + i % 2 * 3.0, std::sin(angle) * 8}, 6.4}, matte(leaves, -1), 1.4);
  }
  for (int i = 0; i < 5; i++) c.ball({{std::cos(i * 1.256) * 5, 28, std::sin(i * 1.256) * 4}, 6}, matte(leaves), 1.4);
  c.ball({{0, 33, 0}, 5.6}, matte(leaves), 1.4);
}

void drawFern(Canvas& c, Dice& dice)
{
  for (int i = 0; i < 9; i++) {
    double angle = i * fullCircle / 9 + dice.between(0, 0.4), reach = dice.between(9, 13);
    Vec3 bend{std::cos(angle) * reach * 0.5, 10, std::sin(angle) * reach * 0.4};
    Vec3 tip{std::cos(angle) * reach, 3, std::sin(angle) * reach * 0.7};
    c.chain({}, {{0, 1, 0, 1.2}, {bend.x, bend.y, bend.z, 2}, {tip.x, tip.y, tip.z, 0.6}}, matte(Lime, i % 2 - 1), 1.0);
  }
}

void drawTropicalFlowers(Canvas& c, Dice& dice)
{
  Ramp petals = dice.pick({Red, Magenta, Orange});
  for (int i = 0; i < 4; i++) {
    Vec3 head{i * 6 - 9.0, 8.0 + i % 2 * 5, i % 2 * 3.0};
    c.capsule({{head.x * 0.6, 0, head.z}, 0.9}, {head, 0.8}, matte(Green), 0.8);
    for (int petal = 0; petal < 5; petal++)
      c.ball({head + Vec3{std::cos(petal * 1.256) * 2.6, std::sin(petal * 1.256) * 2.6, 1}, 1.9}, matte(petals), 0.7);
    c.ball({head + Vec3{0, 0, 2.6}, 1.4}, matte(Yellow, 1), 0.4);
  }
  for (double x : {-8.0, 1.0, 9.0}) c.ellipsoid({.origin = {x, 2, 3}}, {5, 2, 3}, matte(Green, -1), 1.0);
}

// Needles of rock, as high as houses.
void drawSpire(Canvas& c, Dice& dice)
{
  constexpr double needles[][4] = {{-9, 26, 3, 7}, {9, 34, 0, 8}, {0, 52, -3, 9}, {-1, 15, 9, 6}};
  for (auto [x, height, z, width] : needles) {
    double lean = dice.between(-3, 3), tall = height * dice.between(0.85, 1.1);
    int rock = c.newSurface(1.3);
    for (int side = 0; side < 6; side++) {
      auto foot = [&](int corner) {
        double angle = corner * fullCircle / 6 + 0.3;
        return Vec3{x + std::cos(angle) * width, 0, z + std::sin(angle) * width * 0.8};
      };
      double light = 0.35 - 0.55 * std::cos((side + 0.5) * fullCircle / 6 + 0.3);
      c.triangle({foot(side), light}, {foot(side + 1), light}, {{x + lean, tall, z}, light + 0.1}, matte(Tan, -1),
                 rock);
    }
  }
}

void drawLog(Canvas& c, Dice& dice)
{
  c.capsule({{-13, 4, 0}, 4.4}, {{11, 4, 0}, 4}, patterned(matte(Brown), Ribs, Tan, 2), 1.0);
  c.ellipsoid({.origin = {14.4, 4, 0}}, {1.4, 4, 4}, matte(Tan), 0.6);
  c.ellipsoid({.origin = {15.4, 4, 0}}, {0.8, 2, 2}, matte(Brown), 0.3);
  for (int i = 0; i < 4; i++) c.ball({{i * 6 - 10.0, 7.6, dice.between(-1, 2)}, 2.2}, matte(Green), 0.8);
}

// Comes out of the ground and spits.
void drawPipe(Canvas& c, Dice& dice)
{
  Ramp metal = dice.pick({Steel, Teal, Steel});
  c.capsule({{0, 0, -6}, 9}, {{0, 13, -6}, 9}, matte(metal), 0.8);
  c.capsule({{0, 14, -6}, 9}, {{0, 14, 5}, 9}, matte(metal), 0.8);
  c.ellipsoid({.origin = {0, 14, 12.4}}, {11, 11, 2}, matte(metal, 1), 0.6);
  c.ellipsoid({.origin = {0, 14, 14.2}}, {8, 8, 1.2}, matte(Char, -1), 0.4);
  c.capsule({{0, 9, 15}, 3}, {{0, 1, 19}, 3.4}, glossy(Lime, -1), 0.6);
  for (double way : {-1.0, 1.0}) c.ball({{way * 9.4, 14, 13.4}, 1.2}, glossy(Gold), 0.4);
}

// Turns in the wind of the plains.
void drawWindWheel(Canvas& c, Dice& dice)
{
  c.capsule({{0, 0, 0}, 4}, {{0, 44, 0}, 2}, matte(White), 1.0);
  double turn = dice.between(0, 2);
  for (int i = 0; i < 4; i++) {
    double angle = turn + i * fullCircle / 4;
    Vec3 tip{std::cos(angle) * 22, 45 + std::sin(angle) * 22, 5};
    c.capsule({{0, 45, 5}, 1}, {mix(Vec3{0, 45, 5}, tip, 0.5), 3.4}, matte(i & 1 ? White : Red), 0.8);
    c.capsule({mix(Vec3{0, 45, 5}, tip, 0.5), 3.4}, {tip, 1.4}, matte(i & 1 ? White : Red), 0.8);
  }
  c.ball({{0, 45, 6}, 3}, glossy(Gold), 0.8);
}

// An old machine of stone that still knows something.
void drawObelisk(Canvas& c, Dice& dice)
{
  Ramp light = dice.pick({Cyan, Magenta, Lime});
  c.box({.origin = {0, 2, 0}}, {11, 2, 9}, matte(Grey, -1), 0.6);
  c.box({.origin = {0, 22, 0}}, {7, 18, 6}, matte(Grey), 0.7);
  c.box({.origin = {0, 41, 0}}, {8, 1.6, 7}, matte(Grey, 1), 0.6);
  int signs = c.newSurface(neverLine);
  for (int row = 0; row < 6; row++)
    for (int column = -1; column <= 1; column++)
      if (dice.below(3))
        c.box({.origin = {column * 3.6, 9.0 + row * 5, 6.2}}, {1.1, 1.4, 0.3}, glossy(light, 1), signs);
}

void drawFlowerBed(Canvas& c, Dice& dice)
{
  c.box({.origin = {0, 2, 0}}, {15, 2, 6}, matte(Tan), 0.6);
  c.box({.origin = {0, 4.4, 0}}, {13.6, 0.6, 4.8}, matte(Brown, -1), 0.4);
  for (int i = 0; i < 12; i++) {
    Vec3 head{i % 6 * 5 - 12.5, dice.between(8, 11), i / 6 * 5 - 2.5};
    c.ball({head - Vec3{0, 3, 0}, 2.4}, matte(Green), 0.8);
    c.ball({head, 1.9}, matte(dice.pick({Red, Yellow, Pink, White, Violet})), 0.6);
  }
}

void drawBench(Canvas& c, Dice&)
{
  for (double x : {-9.0, 9.0}) c.box({.origin = {x, 3, 0}}, {1, 3, 3.4}, matte(Steel), 0.5);
  for (double z : {-1.8, 1.8}) c.box({.origin = {0, 6.6, z}}, {12, 0.8, 1.4}, matte(Tan), 0.5);
  for (double y : {10.0, 13.0}) c.box({.origin = {0, y, -4}}, {12, 1.1, 0.7}, matte(Tan), 0.5);
}

void drawStall(Canvas& c, Dice& dice)
{
  Ramp cloth = dice.pick({Red, Blue, Green, Violet});
  c.box({.origin = {0, 6, 3}}, {17, 6, 5}, matte(Tan), 0.6);
  c.box({.origin = {0, 12.6, 3}}, {18, 0.8, 6}, matte(Brown), 0.4);
  for (int i = 0; i < 7; i++)
    c.ball({{i * 4.6 - 14, 15, 3.0 + i % 2 * 2}, 2}, glossy(dice.pick({Red, Gold, Lime, Orange})), 0.7);
  for (double x : {-17.0, 17.0}) c.capsule({{x, 0, 5}, 1}, {{x, 30, 5}, 1}, matte(Cream), 0.6);
  int awning = c.newSurface(0.6);
  for (int i = 0; i < 8; i++) {
    double x = i * 5 - 20.0;
    Vec3 a{x, 36, -8}, b{x + 5, 36, -8}, d{x, 27, 11}, e{x + 5, 27, 11};
    c.triangle({a, 0.8}, {b, 0.8}, {d, 0.6}, matte(i & 1 ? White : cloth), awning);
    c.triangle({b, 0.8}, {e, 0.6}, {d, 0.6}, matte(i & 1 ? White : cloth), awning);
  }
}

// A gate to a place that swallows light. The layers lie on each other: 0 the arch, 1 the seal, 2 the darkness within,
// 3 to 5 a glow that flickers.
void drawDarkGate(Canvas& c, int layer)
{
  if (layer == 0) {
    for (double way : {-1.0, 1.0}) {
      c.box({.origin = {way * 34, 5, 0}}, {11, 5, 9}, matte(Dark), 0.8);
      c.box({.origin = {way * 34, 36, 0}}, {7.5, 27, 7}, patterned(matte(Dark), Ribs, Char, 5), 0.8);
      drawCrystal(c, {way * 34, 62, 0}, {way * 44, 88, 0}, 5, Violet);
      for (double y : {16.0, 30.0, 44.0}) c.ball({{way * 34, y, 7.6}, 1.8}, glossy(Magenta, 1), 0.4);
    }
    c.box({.origin = {0, 66, 0}}, {46, 5, 8}, matte(Dark), 0.8);
    c.box({.origin = {0, 73, 0}}, {38, 2.4, 7}, matte(Char), 0.6);
    c.ball({{0, 67, 8}, 5}, glossy(Magenta, 1), 0.6);
    c.ball({{0, 67, 11.5}, 2}, matte(Char, -1), 0.3);
  } else if (layer == 2) {
    c.box({.origin = {0, 32, -6}}, {27, 32, 1}, matte(Char, -1), 0.4);
  } else {
    double size = 20 + layer * 2;
    for (int i = 0; i < 12; i++) {
      double angle = i * fullCircle / 12 + layer * 0.4;
      Vec3 tip{std::cos(angle) * size, 34 + std::sin(angle) * size, layer == 1 ? 8.0 : -8.0};
      c.capsule({{0, 34, tip.z}, 1}, {tip, layer == 1 ? 1.2 : 5.0}, matte(layer == 1 ? Pink : Purple), neverLine);
    }
    if (layer == 1) drawRing(c, {0, 34, 9}, {20, 0, 0}, {0, 20, 0}, 2, glossy(Magenta, 1), 0.4);
  }
}

}
