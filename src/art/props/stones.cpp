// Rocks, ice and what lies about.
#include "art/paint/details.h"
#include "art/props/props.h"

namespace art {

void drawRock(Canvas& c, Dice& dice)
{
  for (int i = 0; i < 3; i++) {
    Vec3 place{i * 6 - 6 + dice.between(-2, 2), dice.between(2, 4), dice.between(-2, 2)};
    c.ellipsoid({.origin = place}, {dice.between(5, 7), dice.between(3.5, 6.5), 5}, matte(Grey, i & 1 ? -1 : 0), 1.3);
  }
}

// A table mountain: facets between rings of points that narrow upwards, and a flat sunlit top.
void drawMesa(Canvas& c, Dice& dice)
{
  constexpr int corners = 11;
  struct Ring {
    double height, radius;
    int shade; // of the rock above it
  };
  constexpr Ring rings[] = {{0, 27, -1}, {7, 21, 0}, {18, 19, -1}, {22, 18.5, 0}, {33, 17, 0}};
  double ragged[corners];
  for (double& factor : ragged) factor = dice.between(0.86, 1.12);
  auto point = [&](const Ring& ring, int corner) {
    double angle = corner * fullCircle / corners, radius = ring.radius * ragged[corner % corners];
    return Vec3{std::cos(angle) * radius * 1.15, ring.height, std::sin(angle) * radius * 0.7};
  };
  for (size_t i = 0; i + 1 < std::size(rings); i++) {
    int layer = c.newSurface(neverLine);
    for (int corner = 0; corner < corners; corner++) {
      double light = 0.3 - 0.75 * std::cos((corner + 0.5) * fullCircle / corners) + (corner & 1 ? 0.2 : -0.2);
      Vec3 left = point(rings[i], corner), right = point(rings[i], corner + 1);
      Vec3 upLeft = point(rings[i + 1], corner), upRight = point(rings[i + 1], corner + 1);
      c.triangle({left, light}, {right, light}, {upLeft, light}, matte(Skin, rings[i].shade - 1), layer);
      c.triangle({right, light}, {upRight, light}, {upLeft, light}, matte(Skin, rings[i].shade - 1), layer);
    }
  }
  const Ring& top = rings[4];
  int flat = c.newSurface(0.5);
  for (int corner = 0; corner < corners; corner++)
    c.triangle({{0, top.height, 0}, 0.5}, {point(top, corner), 0.5}, {point(top, corner + 1), 0.5}, matte(Skin), flat);
}

static void drawCluster(Canvas& c, Dice& dice, Ramp light, Ramp dark, Ramp heap)
{
  constexpr Vec3 directions[] = {{-0.55, 0.8, 0}, {0.6, 0.75, 0}, {-0.2, 1, -0.2}, {0.25, 1, 0.2}, {-0.8, 0.35, 0.3}};
  constexpr double lengths[] = {17, 15, 27, 20, 9};
  for (int i = 0; i < 5; i++) {
    Vec3 root = directions[i] * 2 + Vec3{0, 0, i * 0.8}, tip = directions[i] * (lengths[i] * dice.between(0.9, 1.15));
    drawCrystal(c, root, root + tip, i == 4 ? 2.5 : 4, i & 1 ? dark : light);
  }
  for (double x : {-8.0, 7.0}) c.ellipsoid({.origin = {x, 1, 3}}, {5, 2.6, 3.5}, matte(heap), 1.0);
}

void drawIceCrystals(Canvas& c, Dice& dice) { drawCluster(c, dice, Ice, Cyan, White); }
void drawVioletCrystals(Canvas& c, Dice& dice) { drawCluster(c, dice, Violet, Magenta, Dark); }

// A small crater that glows and smokes.
void drawVent(Canvas& c, Dice&)
{
  for (int i = 0; i < 12; i++) {
    double angle = i * fullCircle / 12, x = std::cos(angle), z = std::sin(angle);
    c.capsule({{x * 15, 0, z * 12}, 4}, {{x * 7.5, 13, z * 6}, 2.4}, matte(Char, i % 3 == 0 ? -1 : 0), 1.0);
  }
  c.ellipsoid({.origin = {0, 13, 0}}, {7, 1.4, 5.5}, glossy(Orange, 1), 0.2);
  c.ellipsoid({.origin = {0, 13.8, 0}}, {4, 1.2, 3}, glossy(Yellow, 1), neverLine);
  for (double x : {-5.0, 6.0}) drawFlame(c, {{x, 14, 4}, 1.8}, {x * 1.2, 20, 4}, Orange);
  constexpr double puffs[][3] = {{1, 21, 3.4}, {-2, 27, 4.2}, {2, 34, 5}};
  for (auto [x, y, radius] : puffs) c.ball({{x, y, 0}, radius}, matte(Grey), 1.0);
}

// All that is left of a temple.
void drawColumn(Canvas& c, Dice& dice)
{
  double height = dice.pick({12.0, 22.0, 34.0});
  c.box({.origin = {0, 2, 0}}, {7, 2, 7}, matte(Cream, -1), 0.6);
  c.capsule({{0, 5, 0}, 4.6}, {{0, height, 0}, 4.2}, patterned(matte(Cream), Ribs, Tan, 3), 0.6);
  if (height > 30) {
    c.box({.origin = {0, height + 5, 0}}, {7, 2, 7}, matte(Cream), 0.6);
  } else { // broken off; a piece lies beside it
    c.ellipsoid({.origin = {0, height + 3, 0}}, {4.4, 1.4, 4}, matte(Tan, -1), 0.4);
    c.capsule({{10, 3, 4}, 3.6}, {{16, 3, 2}, 3.6}, matte(Cream, -1), 0.8);
  }
  for (double x : {-3.0, 2.0}) c.ball({{x, 5.5, 5}, 1.8}, matte(Green), 0.6); // moss
}

void drawBones(Canvas& c, Dice&)
{
  int skull = c.newSurface(1.0);
  c.ellipsoid({.origin = {7, 5, 0}}, {6, 5, 5}, matte(Bone), skull);
  c.ellipsoid({.origin = {11, 3, 3}}, {4.5, 3, 3.5}, matte(Bone), skull);
  c.ball({{8.5, 6, 5}, 1.7}, matte(Char, -1), neverLine);
  for (double z : {-3.0, 4.0})
    drawHorn(c, {}, {{5, 8, z}, {-0.4, 1, z * 0.12}, {-0.3, -0.2, 0}, 9, 1.7}, matte(Bone, -1));
  for (int i = 0; i < 4; i++) // ribs
    c.chain({}, {{-3.0 - i * 4, 0, -3, 0.8}, {-3.0 - i * 4, 7.0 - i, -1, 1}, {-3.0 - i * 4, 5.0 - i, 5, 0.7}},
            matte(Bone), 0.8);
}

void drawSnowman(Canvas& c, Dice& dice)
{
  Ramp scarf = dice.pick({Red, Blue, Green});
  c.ball({{0, 6.5, 0}, 7.5}, matte(White), 0.8);
  c.ball({{0, 17, 0}, 5.8}, matte(White), 0.8);
  c.ball({{0, 26, 0}, 4.6}, matte(White), 0.8);
  drawRing(c, {0, 22, 0}, {4.6, 0, 0}, {0, 0, 4.2}, 1.4, matte(scarf), 0.8);
  c.capsule({{2, 21, 5}, 1.3}, {{3, 15, 6.4}, 1.4}, matte(scarf), 0.8);
  c.capsule({{0, 26, 4.4}, 1}, {{1.5, 25, 9}, 0.3}, matte(Orange, 1), 0.5);
  c.capsule({{0, 29.5, 0}, 4.6}, {{0, 30, 0}, 4.6}, matte(Char), 0.8);
  c.capsule({{0, 31, 0}, 3}, {{0, 35, 0}, 3}, matte(Char), 0.8);
  for (double x : {-1.7, 2.2}) c.mark({x, 27.5, 4}, colour(Char, Outline));
  for (double y : {15.0, 18.5}) c.mark({0, y, 6.5}, colour(Char, Outline));
  for (double way : {-1.0, 1.0})
    c.chain({}, {{way * 5, 18, 0, 0.7}, {way * 12, 22, 0, 0.6}, {way * 14, 26, 0, 0.4}}, matte(Brown), 0.8);
}

void drawGravestone(Canvas& c, Dice& dice)
{
  double lean = dice.between(-1.5, 1.5);
  int slab = c.newSurface(1.0);
  c.capsule({{-3, 2, 0}, 4}, {{-3 + lean, 13, 0}, 4}, matte(Grey), slab);
  c.capsule({{3, 2, 0}, 4}, {{3 + lean, 13, 0}, 4}, matte(Grey), slab);
  c.ball({{lean, 15, 0}, 5}, matte(Grey), slab);
  int words = c.newSurface(neverLine);
  for (double y : {8.0, 11.5}) c.capsule({{-2.6 + lean, y, 4.4}, 0.5}, {{2.6 + lean, y, 4.4}, 0.5}, matte(Char), words);
  for (double x : {-7.0, 0.5, 7.0}) c.ellipsoid({.origin = {x, 0.8, 3}}, {4, 1.9, 3}, matte(Olive), 0.8);
}

}
