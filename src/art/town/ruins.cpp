// The towers of Server City, and what the giant has left of them and of everything else.
#include "art/town/looks.h"

namespace art {
namespace {

void girder(Mason& m, Vec3 root)
{
  drawBeam(m.c, root, root + Vec3{m.dice.between(-12, 12), m.dice.between(10, 18), 2}, 0.9, matte(Orange, -1));
}

}

// Falls away from one end, in steps.
void buildBrokenWall(Mason& m, Reach x, Reach height, Wall wall, Reach z)
{
  int pieces = std::max(1, int((x.to - x.from) / 9)), surface = m.c.newSurface(0.6);
  double width = (x.to - x.from) / pieces, phase = m.dice.between(0, fullCircle);
  for (int i = 0; i < pieces; i++) {
    double share = 0.5 + 0.35 * std::sin(phase + i * 0.7) + m.dice.between(-0.15, 0.15);
    double left = x.from + i * width, top = mix(height.from, height.to, share);
    m.block({left, left + width}, {0, top}, z, matte(wall.ramp), surface);
    for (double y = m.dice.between(1, 7); y + 3 < top; y += m.dice.between(5, 12))
      m.coat({left + 1, left + width - 1}, {y, y + 2.6}, z.to, matte(wall.ramp, m.dice.chance(6) ? -1 : 1));
  }
}

void buildRuin(Mason& m)
{
  Wall wall{m.dice.pick({Grey, Bone, Steel, Tan})};
  m.block({-36, 36}, {0, 1.5}, {-34, 0}, matte(Char), 0.5);
  buildBrokenWall(m, {-36, 36}, {12, 42}, {m.dice.pick({Char, Brown, Crimson, Navy})}, {-34, -29}); // once indoors
  buildBrokenWall(m, {-36, -9}, {4, 26}, wall, {-5, 0});
  buildBrokenWall(m, {9, 36}, {3, 20}, wall, {-5, 0});
  double side = m.dice.pick({-1, 1});
  if (m.dice.chance(5))
    drawBeam(m.c, {side * -16, 2, -8}, {side * m.dice.between(4, 26), 30, -28}, 1.6, matte(Tan, -1));
  else { // the door has held
    for (double x : {-9.0, 9.0}) m.block({x - 2, x + 2}, {0, 28}, {-4, 1}, matte(Tan, -1));
    m.block({-12, 12}, {26, 30}, {-4, 1.5}, matte(Tan, -1));
  }
  if (m.dice.chance(5)) {
    buildBrokenWall(m, {side * 25 - 11, side * 25 + 11}, {30, 44}, wall, {-5, 0.4});
    m.window(side * 25, 11, false, 0.4);
  }
  m.stones(m.dice.between(-14, 14), -14, 14, 9, m.dice.pick({Crimson, Grey, Teal}));
  m.stones(m.dice.pick({-34.0, 34.0}), 5, 9, 4, wall.ramp);
  m.weeds({-38, 38}, {2, 5}, 2);
}

void buildBrokenStall(Mason& m)
{
  Ramp cloth = m.dice.pick({Crimson, Olive, Navy});
  double side = m.dice.pick({-1, 1});
  m.post(side * -26, -14, 30, Bone);
  m.post(side * 24, -14, 12, Bone);
  for (int i = 0; i < 7; i++) { // the awning in rags
    Vec3 from{side * (i * 7 - 26), 29 - i * 2.4, -13}, to{side * (i * 7 - 19), 26.6 - i * 2.4, -13};
    Vec3 down{0, -m.dice.between(4, 11), 7};
    m.sheet(from, to, to + down, from + down * 0.7, matte(i & 1 ? Bone : cloth), neverLine, 0.3);
  }
  for (int i = 0; i < 4; i++) {
    double x = m.dice.between(-26, 10);
    drawBeam(m.c, {x, 1, m.dice.between(0, 8)}, {x + 20, m.dice.between(1, 7), m.dice.between(-4, 6)}, 1.3, matte(Tan));
  }
  m.crate(m.dice.pick({-32.0, 32.0}), -2);
  m.stones(0, 4, 24, 3);
}

void buildDebris(Mason& m)
{
  m.c.ellipsoid({.origin = {0, 0, -6}}, {22, 8, 11}, cut(matte(Char, 1), {.direction = {0, 1, 0}, .from = 0}), 0.6);
  m.stones(0, -6, 20, 16, m.dice.pick({Grey, Bone}));
  m.stones(0, 0, 18, 5, m.dice.pick({Crimson, Teal, Navy, Tan}));
  for (double x : {-7.0, 8.0}) girder(m, {x, 5, -7});
}

void buildTower(Mason& m, bool isWhole)
{
  constexpr double floorHeight = 15, entrance = 28;
  int floors = 3 + m.dice.below(3);
  double half = 26 + m.dice.below(3) * 2, top = entrance + floors * floorHeight + 3;
  Ramp wall = m.dice.pick({Steel, Cream, Tan, Blue, Teal, White}), trim = m.dice.pick({Cyan, Orange, Magenta, Gold});
  if (!isWhole) {
    floors = floors / 2;
    top = entrance + floors * floorHeight;
    wall = wall == Cream || wall == Tan ? Bone : Steel;
    buildBrokenWall(m, {-half, half}, {top + 4, top + 30}, {Char}, {-30, -26});
    buildBrokenWall(m, {-half, half}, {top, top + 22}, {wall}, {-4, -0.4});
    for (double x : {-14.0, 12.0}) girder(m, {x, top + 12, -14});
  }
  m.walls({-half, half}, {0, top}, {wall});
  for (int floor = 0; floor < floors; floor++) {
    double y = entrance + 2 + floor * floorHeight;
    m.coat({-half, half}, {y - 2.2, y - 1}, 0, matte(wall, -1));
    for (int i = 0; i < 4; i++) {
      double x = (i - 1.5) * half * 0.46;
      bool isLit = m.dice.chance(5);
      m.coat({x - 4, x + 4}, {y + 1, y + 10}, 0.2, !isWhole ? matte(Char, -1) : isLit ? matte(Yellow, 1) : matte(Blue));
      if (isWhole || isLit) m.coat({x - 4, x - 1}, {y + 6.5, y + 10}, 0.4, matte(isWhole && isLit ? Cream : Ice, 1));
    }
  }
  m.block({-10, 10}, {0, 21}, {0, 1.2}, isWhole ? matte(Cyan, 1) : matte(Char, -2), 0.3);
  if (!isWhole) {
    m.stones(m.dice.between(-12, 12), 6, 20, 11, wall);
    return;
  }
  m.coat({-0.5, 0.5}, {0, 21}, 1.2, matte(Steel));
  m.awning({-15, 15}, 27, trim, White, {0, 6});
  for (double side : {-1, 1}) m.shrub(side * 20, 4);
  m.roof(Roof::Flat, {-half, half}, top, trim, {});
  switch (m.dice.below(3)) {
  case 0: // a water tank
    m.drum({-8, top + 3, -16}, 12, {8, 8}, Brown);
    m.drum({-8, top + 15, -16}, 5, {9.5, 0.5}, Red);
    break;
  case 1: // a mast
    m.block({-16, -2}, {top + 3, top + 10}, {-20, -10}, matte(Grey));
    m.c.capsule({{10, top, -14}, 1}, {{10, top + 22, -14}, 0.6}, matte(Steel), 0.5);
    m.c.ball({{10, top + 23, -14}, 2}, glossy(Red), 0.5);
    break;
  default: // a garden
    for (double x : {-14.0, -4.0, 12.0}) m.c.ball({{x, top + 8, -15}, 6.5}, matte(x < 0 ? Green : Lime), 0.8);
  }
}

}
