// Log-In Village: wood, thatch and flowers.
#include "art/town/looks.h"

namespace art {
namespace {

using enum Finish;

// Staked out, and waiting for somebody.
void plot(Mason& m)
{
  constexpr double half = 32, back = -34;
  for (double x : {-half, half})
    for (double z : {back, 0.0}) m.post(x, z, 10, Tan, 1.5);
  for (double z : {back, 0.0})
    m.c.chain({}, {{-half, 8, z, 0.5}, {0, 5, z, 0.5}, {half, 8, z, 0.5}}, matte(Cream), 0.5);
  m.weeds({-half + 4, half - 4}, {back + 4, -4}, 7);
  m.stones(m.dice.between(-20, -8), -16, 7, 3);
  m.post(16, 3, 14);
  m.board({16, 17, 4}, "Free", Tan);
}

void thicket(Mason& m)
{
  m.stones(0, -10, 16, 5);
  for (double x : {-20.0, 17.0}) m.shrub(x, -12);
  m.weeds({-26, 26}, {-16, 2}, 6);
}

void eldersHouse(Mason& m)
{
  m.house({.half = 42, .storeys = 2, .wall = {Cream, Timbered}, .tiles = Gold, .trim = Teal});
  m.awning({-13, 13}, 35, Teal, Teal, {0, 10});
  for (double side : {-1, 1}) {
    m.post(side * 12, 9, 29);
    m.shrub(side * 27, 5, side < 0 ? Pink : Yellow);
  }
  m.lantern({-18, 25, 5});
  m.logs(54, -4, 2);
}

void travelAgency(Mason& m)
{
  m.house({.half = 32,
           .wall = {White, Boards},
           .roof = Roof::Gable,
           .tiles = Teal,
           .trim = Red,
           .name = "Travel",
           .emblem = "pocket watch, gold"});
  m.crate(42, -2);
  m.flag({-38, 0, -2}, Red, 58);
}

void toolStore(Mason& m)
{
  m.house({.half = 42,
           .wall = {White, Timbered},
           .tiles = Char,
           .trim = Navy,
           .name = "Tools'n Items",
           .emblem = "hammer, stone iron",
           .wares = {"hand net, tan", "small flask, green", "white roll, red cross", "straw broom, yellow"}});
  m.barrel(50, -2);
}

void cardboardCorner(Mason& m)
{
  m.house({.half = 34,
           .wall = {Tan, Panels},
           .roof = Roof::Flat,
           .tiles = Tan,
           .trim = Orange,
           .name = "Crafts",
           .emblem = "glue pot, white",
           .wares = {"sword, light wood", "round shield, twigs"}});
  for (int i = 0; i < 1 + m.level; i++) m.crate(42 + i % 2 * 13 + i / 2 * 3, 8, i / 2 * 11);
}

void meatFarm(Mason& m)
{
  m.house({.half = 32,
           .wall = {Red, Boards},
           .roof = Roof::Gable,
           .tiles = Steel,
           .trim = Brown,
           .name = "Meat",
           .emblem = "meat on bone, pink"});
  constexpr std::string_view crops[] = {"meat on bone, pink", "thick meat, two bones", "drumstick, golden",
                                        "steak, red white"};
  for (int row = 0; row < m.level; row++) {
    double z = 50 - (m.level - 1 - row) * 13;
    m.block({-84, -16}, {0, 1.5}, {z - 9, z}, matte(Brown, -1), 0.4);
    m.wares({-82, -18}, 1, z - 4, Wares(4, crops[row]), 14);
  }
}

void fruitStand(Mason& m)
{
  m.stall({.cloth = Green,
           .name = "Veggies",
           .wares = {"carrot, orange", "small apple, yellow red", "radish, red white", "grapes, mixed colours"}});
  m.crate(-42, 0);
  m.ware({-42, 10, 0}, "round melon, red black");
}

void loggingCamp(Mason& m)
{
  m.house({.half = 30,
           .wall = {Brown, Logs},
           .roof = Roof::Gable,
           .tiles = Green,
           .trim = Green,
           .name = "Logs",
           .emblem = "axe, iron brown"});
  m.logs(-42 - m.level * 3, 18, 1 + m.level, m.level < 4 ? Tan : Gold);
}

void quarry(Mason& m)
{
  for (int i = 0; i < 9; i++) {
    double x = (i - 4) * 11.0, height = 62 - std::abs(i - 4) * 9 + m.dice.between(-5, 5);
    m.c.box(Frame{.origin = {x, height / 2, -20.0 + i % 2 * 3}}.turnedToViewer(m.dice.between(-0.4, 0.4)),
            {9, height / 2, 11}, matte(i % 3 ? Grey : Steel), 0.8);
  }
  m.block({-12, 12}, {0, 27}, {-10, -2}, matte(Char, -2));
  for (double side : {-1, 1}) m.block({side * 13 - 2, side * 13 + 2}, {0, 28}, {-4, 0}, matte(Brown));
  m.block({-18, 18}, {27, 31}, {-4, 1}, matte(Brown));
  m.lantern({0, 21, 0});
  m.stones(32, 6, 10, 3 + m.level * 2);
  if (m.level >= 2) { // a cart
    m.block({-4, 18}, {3, 12}, {10, 22}, matte(Char));
    m.ware({7, 11, 16}, m.level < 4 ? "ingot, grey" : "cut gem, blazing red");
  }
  if (m.level >= 3) { // a crane
    m.post(56, -8, 72, Orange, 2);
    drawBeam(m.c, {62, 66, -6}, {24, 78, -6}, 1.5, matte(Orange));
    m.c.capsule({{28, 76, -4}, 0.5}, {{28, 58, 4}, 0.5}, matte(Char), 0.5);
    m.block({22, 34}, {50, 58}, {0, 8}, matte(Cream));
  }
  if (m.level >= 4) {
    for (double x : {-40.0, -28.0, -16.0})
      drawCrystal(m.c, {x, 62 + x * 0.85, -10}, {x - 4, 80 + x * 0.85, -10}, 4, Cyan);
    m.flag({0, 60, -18}, Gold, 22);
  }
  m.board({0, 38, 1}, "Quarry", Steel);
}

void tent(Mason& m, double x, double z, double radius, Ramp cloth, Ramp stripes)
{
  m.drum({x, 0, z}, radius * 0.8, {radius, radius * 0.94}, stripes, cloth);
  m.drum({x, radius * 0.8, z}, radius * 0.9, {radius * 1.12, 0.5}, cloth, stripes);
  m.c.triangle({{x - radius * 0.3, 0, z + radius + 1}, 0}, {{x + radius * 0.3, 0, z + radius + 1}, 0},
               {{x, radius * 0.75, z + radius + 1}, 0}, matte(Char, -1), neverLine);
  m.flag({x, radius * 1.65, z}, m.level >= 4 ? Gold : cloth, 13);
}

void lootCamp(Mason& m)
{
  tent(m, 0, -26, 26 + m.level * 1.5, Orange, Cream);
  if (m.level >= 2) tent(m, 48, -22, 17, Teal, Cream);
  if (m.level >= 3) tent(m, -48, -34, 18, Violet, Cream);
  if (m.level >= 4) m.bunting({-48, 42, -30}, {0, 66, -24}), m.bunting({0, 66, -24}, {48, 40, -20});
  constexpr std::string_view finds[] = {"fossil, sand brown", "clay pot, orange", "geode, purple",
                                        "golden doll, smiling"};
  for (int i = 0; i < m.level; i++) {
    m.crate(24 + i * 13, 12);
    m.ware({24.0 + i * 13, 10, 12}, finds[i]);
  }
  m.board({0, 32, 4}, "Loot", Orange);
}

void divingHut(Mason& m)
{
  m.house({.half = 30,
           .wall = {Cyan, Boards},
           .roof = Roof::Gable,
           .tiles = Navy,
           .trim = Blue,
           .name = "Dives",
           .emblem = "spiral shell, brown"});
  for (int i = 0; i < m.level; i++) m.barrel(-38 - i % 2 * 12, 6 + i / 2 * 12, i & 1 ? Blue : Brown);
}

void nest(Mason& m, Ramp ramp, const Wares& eggs)
{
  bool isShrine = m.level >= 2;
  m.drum({0, 0, -18}, 5, {28, 27}, isShrine ? White : Grey);
  drawRing(m.c, {0, 9, -18}, {19, 0, 0}, {0, 0, 15}, 4.6, matte(Gold, -1), 0.7, 20);
  m.c.ellipsoid({.origin = {0, 7, -18}}, {18, 2, 14}, matte(Brown), 0.7);
  for (double side : {-1, 1}) m.post(side * 26, -26, 44, isShrine ? ramp : Brown, isShrine ? 2.4 : 1.5);
  if (isShrine) {
    m.roof(Roof::Pagoda, {-26, 26}, 44, ramp, {}, {-40, -20});
    for (double side : {-1, 1}) m.lantern({side * 33, 37, -16});
  } else m.awning({-30, 30}, 48, ramp, Cream, {-36, -20});
  m.wares({-18, 18}, 10, -16, {eggs.begin(), eggs.begin() + (isShrine ? 3 : 2)}, 20);
  m.board({0, isShrine ? 62.0 : 54.0, -30}, "Eggs", ramp);
}
void redNest(Mason& m) { nest(m, Red, {"red egg, wings", "gold egg, flame", "blue egg, bolt"}); }
void greenNest(Mason& m) { nest(m, Green, {"green egg, petals", "bronze egg, rock", "pink egg, lantern"}); }

void socket(Mason& m)
{
  m.drum({0, 0, -8}, 5, {17, 16}, Grey);
  m.drum({0, 5, -8}, 0.4, {13, 13}, Olive);
  m.weeds({-16, 16}, {-10, 10}, 3);
}

void maypole(Mason& m)
{
  constexpr Ramp ribbons[] = {Red, Yellow, Cyan, Pink, Lime, Violet};
  m.drum({0, 0, -8}, 5, {17, 16}, Grey);
  for (int i = 0; i < 9; i++) m.drum({0, 5.0 + i * 8, -8}, 8, {2.2, 2.2}, i & 1 ? White : Red);
  drawRing(m.c, {0, 62, -8}, {17, 0, 0}, {0, 0, 17}, 2.4, matte(Green), 0.8, 22);
  for (int i = 0; i < 6; i++) {
    Vec3 out{std::cos(i * fullCircle / 6 + 0.3), 0, std::sin(i * fullCircle / 6 + 0.3)}, axis{0, 0, -8};
    auto at = [&](double far, double y) { return Ball{axis + out * far + Vec3{0, y, 0}, 0.9}; };
    m.c.chain({}, {at(0, 77), at(17, 63), at(19, 52), at(17, 40.0 + i % 2 * 5)}, matte(ribbons[i]), 0.6);
    m.c.ball({axis + out * 11 + Vec3{0, 7, 0}, 4}, matte(Green), 0.8);
    m.c.ball({axis + out * 12 + Vec3{0, 10.5, 2}, 1.8}, matte(ribbons[i], 1), 0.8);
  }
  m.flag({0, 77, -8}, Gold, 12);
}

constexpr BuildingLook looks[] = {
    {"elder's house", eldersHouse, plot, {24, 94}},
    {"travel agency", travelAgency, plot},
    {"tool store", toolStore, plot},
    {"cardboard corner", cardboardCorner, plot},
    {"meat farm", meatFarm, plot},
    {"fruit stand", fruitStand, plot},
    {"logging camp", loggingCamp, plot},
    {"quarry", quarry, thicket},
    {"loot camp", lootCamp, plot},
    {"diving hut", divingHut, plot},
    {"red nest", redNest, thicket},
    {"green nest", greenNest, thicket},
    {"maypole", maypole, socket},
};

}

std::span<const BuildingLook> villageLooks() { return looks; }

void buildCottage(Mason& m, bool isLivedIn)
{
  constexpr Reach x{-28, 28};
  Ramp tiles = m.dice.pick({Red, Blue, Teal, Orange, Purple});
  Wall wall = m.dice.pick<Wall>({{Cream, Timbered}, {Cream, Plaster}, {Tan, Boards}, {White, Timbered}});
  if (!isLivedIn) wall.ramp = Bone;
  m.walls(x, {0, 32}, wall);
  m.roof(Roof::Hipped, x, 32, isLivedIn ? tiles : Olive, wall);
  m.chimney(cottageChimney.x, cottageChimney.top);
  for (double side : {-1, 1}) m.window(side * 18, 11, isLivedIn);
  if (isLivedIn) {
    m.door(0, tiles);
    for (double side : {-1, 1}) m.shrub(side * 21, 5, m.dice.pick({Pink, Yellow, White, Red}));
    m.fence({33, 47}, -2);
    return;
  }
  m.block({-7, 7}, {0, 25}, {0, 1.2}, matte(Char), 0.3);
  for (double at : {-18.0, 0.0, 18.0}) // nailed shut
    for (double way : {-1, 1})
      drawBeam(m.c, {at - 8, 16 + way * 4, 3 + way * 0.5}, {at + 8, 16 - way * 4, 3}, 1.2, matte(Tan));
  m.weeds({-32, 32}, {3, 9}, 7);
}

}
