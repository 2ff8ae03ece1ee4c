// What the cells of a dungeon hold.
#include "art/base/dice.h"
#include "art/easel.h"
#include "art/paint/cutout.h"
#include "art/paint/details.h"
#include "data/pictures/dungeon.h"

namespace art {

namespace {

struct Bulk {
  double halfWidth, height; // of what can be tapped
};

SpriteRow thing(int frames, Bulk bulk, View view, double zoom, void (*build)(Canvas&, int frame))
{
  static constexpr int x = 56, y = 100;
  return {.size = {2 * x, y + 28},
          .origin = {x, y},
          .frames = frames,
          .body = {x - bulk.halfWidth, y - bulk.height, x + bulk.halfWidth, y + 28}, // with the words below it
          .paint = [=](Image& picture, int frame) {
            drawBuilt(
                easel(), picture, view, x, y, [=](Canvas& c) { build(c, frame); }, zoom);
          }};
}

// The lid turns about its rear edge.
void drawChest(Canvas& c, int frame, Ramp wood, Ramp metal)
{
  c.box({.origin = {0, 6, 0}}, {14, 6, 8}, matte(wood), 0.6);
  c.box({.origin = {0, 12, 0}}, {12.4, 0.4, 6.6}, matte(Char, -1), 0.3);
  c.box({.origin = {0, 1, 0}}, {14.6, 1, 8.6}, glossy(metal, -1), 0.3);
  Frame lid = Frame{.origin = {0, 12, -8}}.rolled(-0.62 * frame).moved(0, 0, 8);
  int top = c.newSurface(0.6), bands = c.newSurface(0.3);
  for (auto [high, half] : {std::pair{1.6, 8.4}, {4.2, 7.0}, {6.0, 4.6}}) {
    c.box(lid.moved(0, high), {14.4, 1.6, half}, matte(wood), top);
    for (double x : {-10.0, 10.0}) c.box(lid.moved(x, high + 0.3), {1.6, 1.7, half + 0.5}, glossy(metal), bands);
  }
  for (double x : {-10.0, 10.0}) c.box({.origin = {x, 6, 0.2}}, {1.6, 5.8, 8.4}, glossy(metal), 0.3);
  c.box({.origin = {0, 9.5, 8.6}}, {2.6, 3, 0.8}, glossy(metal, 1), 0.3);
  c.box({.origin = {0, 9.4, 9.6}}, {0.6, 1.2, 0.2}, matte(Char, -1), neverLine);
}

void drawPrizeChest(Canvas& c, int frame)
{
  drawChest(c, frame, Crimson, Gold);
  for (double x : {-10.0, 10.0}) c.ball({{x, 6.5, 9}, 1.5}, glossy(Cyan, 1), 0.3);
  if (frame < 2) return;
  for (int i = 0; i < 7; i++) c.ball({{i * 3.2 - 9.6, 11.6, i % 2 * 4.0 - 1}, 2.6}, glossy(Gold, 1), 0.5);
}

void drawChains(Canvas& c, int)
{
  for (double way : {-1.0, 1.0})
    for (int link = -5; link <= 5; link++)
      c.ball({{link * 2.9, 12 + way * link * 1.9, 11}, link % 2 ? 1.1 : 1.6}, glossy(Steel), 0.3);
  c.box({.origin = {0, 11, 13}}, {3.4, 3, 1}, glossy(Steel), 0.3);
  c.box({.origin = {0, 11, 14.2}}, {0.6, 1.3, 0.2}, matte(Char, -1), neverLine);
}

// Steps that lead up into a whirl of light.
void drawPortal(Canvas& c, int frame)
{
  for (int step = 0; step < 3; step++)
    c.box({.origin = {0, 1.2 + step * 2.4, 5 - step * 3.0}}, {27 - step * 3.0, 1.2, 9 - step * 1.5}, matte(White, -1),
          0.4);
  Vec3 middle{0, 31, -4};
  drawRing(c, middle, {20, 0, 0}, {0, 24, 0}, 3.6, matte(Steel), 0.8, 20);
  for (int i = 0; i < 7; i++) {
    double angle = (i - 3) * 0.72;
    c.ball({middle + Vec3{std::sin(angle) * 20, std::cos(angle) * 24, 3}, i == 3 ? 3.2 : 1.9}, glossy(Gold, 1), 0.4);
  }
  int whirl = c.newSurface(neverLine);
  c.ellipsoid({.origin = middle}, {18, 22, 0.5}, matte(Blue, -1), whirl);
  for (int arm = 0; arm < 3; arm++)
    for (double out = 0; out < 1; out += 0.05) {
      double angle = (arm + frame / 6.) * fullCircle / 3 - out * 3.6;
      Vec3 place = middle + Vec3{std::cos(angle) * 15 * out, std::sin(angle) * 19 * out, 2.5 - out * 2};
      c.ball({place, 2.8 - out * 1.5}, matte(Cyan, out < 0.35 ? 3 : 1), c.newSurface(neverLine));
    }
}

void drawSpawner(Canvas& c, int frame)
{
  c.ellipsoid({.origin = {0, -1, 0}}, {29, 1, 22}, matte(Dark, -1), 0.4);
  drawRing(c, {0, 0, 0}, {29, 0, 0}, {0, 0, 22}, 2, matte(Char), 0.5, 24);
  double ripple = 24 - frame * 5.;
  drawRing(c, {0, 0.5, 0}, {ripple, 0, 0}, {0, 0, ripple * 0.76}, 0.9, glossy(Magenta, 1), neverLine, 20);
  for (int i = 0; i < 6; i++) {
    Vec3 foot{std::cos(i * fullCircle / 6) * 31, 0, std::sin(i * fullCircle / 6) * 23};
    drawCrystal(c, foot, foot * 1.08 + Vec3{0, foot.z > 1 ? 9. : 17., 0}, 3, Magenta);
  }
}

void drawCradle(Canvas& c, Ramp lamps)
{
  c.ellipsoid({.origin = {0, 3, 0}}, {19, 4.5, 14}, glossy(Steel), 0.6);
  drawRing(c, {0, 8, 0}, {12, 0, 0}, {0, 0, 9.5}, 3.2, patterned(matte(Gold, -1), Ribs, Brown, 3), 0.6);
  for (double side : {-1.0, 1.0}) {
    c.chain({}, {{side * 17, 4, -3, 2.2}, {side * 20, 20, -3, 1.8}, {side * 15, 33, -3, 1.6}}, glossy(Steel), 0.6);
    c.ball({{side * 13, 35, -2}, 3.2}, glossy(lamps, 1), 0.5);
  }
}

void drawHatchery(Canvas& c, int frame)
{
  drawCradle(c, frame % 2 ? Orange : Gold);
  Frame egg = Frame{.origin = {0, 9, 0}}.pitched(frame == 1 ? 0.12 : frame == 3 ? -0.12 : 0).moved(0, 10);
  c.ellipsoid(egg, {9.5, 12.5, 9.5}, patterned(glossy(Cream), Spots, Teal, 1.4), 0.6);
}

void drawEmptyHatchery(Canvas& c, int)
{
  drawCradle(c, Grey);
  for (int i = 0; i < 8; i++) {
    Vec3 foot{std::cos(i * fullCircle / 8) * 6.5, 10, std::sin(i * fullCircle / 8) * 5};
    drawSpike(c, {foot, 3}, foot * 1.15 + Vec3{0, 5. + i % 2 * 3, 0}, matte(Cream, foot.z < 0 ? -1 : 0), 0.6);
  }
}

// Three faces, one above the other.
void drawTotem(Canvas& c, Ramp eyes, int glow)
{
  c.box({.origin = {0, 2, 0}}, {12, 2, 9}, matte(Grey, -1), 0.6);
  for (int face = 0; face < 3; face++) {
    double y = 11 + face * 14;
    c.box({.origin = {0, y, 0}}, {8.5 - face % 2, 6.8, 6}, matte(face == 1 ? Teal : Brown), 0.4);
    c.box({.origin = {0, y + 4.4, 6.4}}, {7.4, 0.9, 1}, matte(Red), 0.3);
    c.box({.origin = {0, y - 3, 6.2}}, {4.6, 1.6, 0.4}, matte(Char, -1), 0.3);
    for (double side : {-1.0, 1.0}) {
      c.ball({{side * 3.8, y + 1.8, 6}, 2.1}, glossy(eyes, glow), 0.3);
      c.box({.origin = {side * 2.4, y - 2, 7}}, {0.8, 1.1, 0.3}, matte(Bone, 1), neverLine);
    }
  }
  for (double side : {-1.0, 1.0})
    for (int feather = 0; feather < 3; feather++)
      drawSpike(c, {{side * 8, 42. - feather * 3, 0}, 2.8}, {side * (24 - feather * 3), 50. - feather * 8, 0},
                matte(feather == 1 ? Gold : Red), 0.6);
}

void drawBoulders(Canvas& c, Ramp stone, int shade)
{
  constexpr double rocks[][4] = {{0, 10, -3, 11}, {-12, 5, 2, 7}, {12, 6, 1, 8}, {3, 3, 9, 4.5}};
  for (auto [x, y, z, size] : rocks)
    c.box(Frame{.origin = {x, y, z}}.turnedToViewer(0.6 + x * 0.04).pitched(0.25 + x * 0.03),
          {size * 0.85, size * 0.8, size * 0.8}, matte(stone, shade), 0.7);
}

void drawSpring(Canvas& c)
{
  for (int i = 0; i < 11; i++)
    c.ball({{std::cos(i * fullCircle / 11) * 18, 2.5, std::sin(i * fullCircle / 11) * 13}, 4. + i % 2}, matte(Grey),
           0.9);
  c.ellipsoid({.origin = {0, 3, 0}}, {16, 1, 11}, glossy(Blue), 0.4);
  c.capsule({{0, 3, 0}, 2}, {{0, 21, 0}, 3.4}, glossy(Cyan, 1), 0.5);
  for (double side : {-1.0, 1.0}) {
    c.chain({}, {{0, 22, 0, 2.4}, {side * 6, 24, 0, 2.2}, {side * 10, 18, 0, 1.5}}, glossy(Cyan, 1), 0.5);
    c.ball({{side * 11.5, 12, 0}, 1.3}, glossy(Ice, 1), 0.4);
  }
}

void drawStump(Canvas& c)
{
  for (int i = 0; i < 9; i++) {
    Vec3 out{std::cos(i * fullCircle / 9), 0, std::sin(i * fullCircle / 9)};
    c.chain({}, {{out * 8 + Vec3{0, 14, 0}, 3.2}, {out * 9 + Vec3{0, 4, 0}, 3.6}, {out * (i % 2 ? 17 : 11), 1.8}},
            matte(Brown), 0.9);
  }
  for (int ring = 0; ring < 3; ring++)
    c.ellipsoid({.origin = {0, 17 + ring * 0.5, 0}}, {10 - ring * 3.2, 1, 10 - ring * 3.2}, matte(Tan, 1 - ring % 2),
                neverLine);
  c.capsule({{9, 14, 0}, 1.5}, {{16, 25, 0}, 1}, matte(Brown), 0.6);
  for (double x : {12.0, 20.0}) c.ellipsoid({.origin = {x, 27, 0}}, {4, 2.2, 2.5}, matte(Lime), 0.6);
}

void drawGatheringSpot(Canvas& c, int material)
{
  if (material == 0) return drawSpring(c);
  if (material == 3) return drawStump(c);
  if (material == 2) return drawBoulders(c, Bone, 0);
  drawBoulders(c, Char, 0);
  constexpr Vec3 nuggets[] = {{-3, 19, 3}, {5, 14, 7}, {-12, 10, 7}, {13, 12, 6}, {-4, 9, 9}, {16, 5, 8}};
  for (Vec3 place : nuggets) c.ball({place, place.y > 11 ? 3.2 : 2.3}, glossy(place.x < 0 ? Gold : White, 1), 0.4);
}

void drawNest(Canvas& c, int isEmpty)
{
  for (int layer = 0; layer < 5; layer++)
    c.ellipsoid({.origin = {layer % 2 * 1.5, 3 + layer * 5.2, 0}}, {19 - layer * layer * 0.75, 4.6, 14 - layer * 2.2},
                matte(Tan, -layer % 2), 0.7);
  constexpr Vec3 holes[] = {{0, 8, 13}, {-9, 15, 8.5}, {7, 19, 7}};
  for (Vec3 hole : holes) {
    c.ellipsoid({.origin = hole}, {hole.x == 0 ? 5.5 : 3.2, hole.x == 0 ? 4.5 : 2.8, 2}, matte(Char, -1), 0.3);
    if (isEmpty) continue;
    for (double side : {-1.5, 1.5}) c.ball({hole + Vec3{side, 0.5, 2}, 0.9}, glossy(Red, 2), neverLine);
  }
}

void drawPineapple(Canvas& c, int) // still green, between the leaves of its plant
{
  c.ellipsoid({.origin = {0, 9, 0}}, {3.4, 4.4, 3.4}, patterned(matte(Olive), Spots, Green, 3), 0.8);
  for (int leaf = -1; leaf <= 1; leaf++)
    drawSpike(c, {{0, 13, 0}, 1.2}, {leaf * 2.4, 18. - leaf * leaf, 0}, matte(Green), 0.6);
  for (int leaf = -4; leaf <= 4; leaf++)
    drawSpike(c, {{leaf * 0.6, 1, leaf % 2 * 2.}, 1.8}, {leaf * 3.2, 11. - leaf * leaf * 0.5, 3},
              matte(leaf % 2 ? Green : Teal), 0.6);
}

void drawBlocks(Canvas& c, int frame)
{
  Dice dice(uint32_t(frame) + 3);
  for (Vec3 place : {Vec3{-5, 4, 0}, {5, 4, 2}, {frame * 3 - 3., 12, 0}}) {
    c.box({.origin = place}, {4, 4, 4}, matte(dice.pick({Red, Blue, Yellow, Green})), 0.4);
    c.ellipsoid({.origin = place + Vec3{0, 0, 4}}, {2, 2, 0.5}, matte(White, 1), neverLine);
  }
}

void drawBarrel(Canvas& c, int)
{
  for (int stave = 0; stave < 12; stave++) {
    Vec3 out{std::cos(stave * fullCircle / 12), 0, std::sin(stave * fullCircle / 12)};
    c.chain({}, {{out * 5.4 + Vec3{0, 1, 0}, 2}, {out * 7 + Vec3{0, 9, 0}, 2}, {out * 5.4 + Vec3{0, 17, 0}, 2}},
            matte(Brown), 0.9);
  }
  c.ellipsoid({.origin = {0, 18, 0}}, {5.6, 0.8, 5.6}, matte(Tan), 0.4);
  for (double y : {4.0, 14.0}) drawRing(c, {0, y, 0}, {8, 0, 0}, {0, 0, 8}, 0.8, glossy(Steel), 0.4);
}

constexpr View frontal{0, 0.35}, aslant{0.25, 0.42}, fromAbove{0, 0.62};

}

}

using namespace art;

// clang-format off
#define THING(name, ...) const Sprite name = define<name>(thing(__VA_ARGS__))
THING(spr_Dungeon_Chest, 4, {24, 32}, aslant, 1.2, [](Canvas& c, int frame) { drawChest(c, frame, Brown, Gold); });
THING(spr_Dungeon_Chest_Burnt, 1, {24, 32}, aslant, 1.2, [](Canvas& c, int) { drawChest(c, 3, Char, Grey); });
THING(spr_Dungeon_Prize_Chest, 4, {28, 40}, frontal, 1.55, drawPrizeChest);
THING(spr_Dungeon_Chains, 1, {28, 40}, frontal, 1.55, drawChains);
THING(spr_Dungeon_Portal, 6, {30, 60}, frontal, 1.05, drawPortal);
THING(spr_Infinite_Spawner, 4, {34, 20}, fromAbove, 1.2, drawSpawner);
THING(spr_Hatchery, 4, {26, 46}, frontal, 1.2, drawHatchery);
THING(spr_Hatchery_Open, 1, {26, 46}, frontal, 1.2, drawEmptyHatchery);
THING(spr_Status_Totem, 2, {24, 58}, frontal, 1.2, [](Canvas& c, int frame) { drawTotem(c, Lime, 1 + frame); });
THING(spr_Status_Totem_Spent, 1, {24, 58}, frontal, 1.2, [](Canvas& c, int) { drawTotem(c, Char, -1); });
THING(spr_Gathering_Spot, 4, {28, 34}, {0, 0.5}, 1.2, drawGatheringSpot);
THING(spr_BugNest, 2, {24, 34}, frontal, 1.2, drawNest);
THING(spr_Pineapple, 1, {15, 20}, frontal, 1, drawPineapple);
THING(spr_BabyBlocks, 3, {10, 18}, aslant, 1, drawBlocks);
THING(spr_Barrel, 1, {9, 20}, {0, 0.5}, 1, drawBarrel);
// clang-format on
