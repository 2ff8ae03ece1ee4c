// Sets of furniture for the back of the home, and the pieces that they share. Tall pieces stand between the windows.
#include "art/decor/decor.h"
#include "art/decor/kit.h"
#include "art/home/room.h"

#include <tuple>

namespace art::decor {
namespace {

struct Finish {
  Ramp wood, cloth, accent;
};
using Piece = void(Canvas& c, Finish f);

void legs(Canvas& c, double width, double height, double depth, Ramp ramp)
{
  for (double z : bothWays)
    for (double x : bothWays)
      block(c, {x * (width / 2 - 3), 0, z * (depth / 2 - 2)}, {4, height, 3}, matte(ramp, z < 0 ? -1 : 0));
}

void tableTop(Canvas& c, double width, double height, Ramp ramp)
{
  legs(c, width - 4, height, 20, ramp);
  block(c, {0, height, 0}, {width, 4, 24}, matte(ramp));
}

void books(Canvas& c, Vec3 from, double length, uint32_t seed)
{
  Dice dice(seed);
  for (double x = 0; x < length - 3; x += 5)
    block(c, from + Vec3{x + 2, 0, dice.between(0, 1.5)}, {4, dice.between(10, 15), 8},
          matte(dice.pick({Red, Blue, Green, Gold, Purple, Teal})));
}

void jars(Canvas& c, Vec3 from, double length, uint32_t seed)
{
  Dice dice(seed);
  for (double x = 5; x < length - 3; x += 11) {
    double radius = dice.between(3.4, 4.8);
    bead(c, from + Vec3{x, radius, 1}, radius, glossy(dice.pick({Red, Lime, Cyan, Gold, Violet, Pink})));
    drum(c, from + Vec3{x, radius * 1.7, 1}, {1.6, 2}, 5, matte(White));
  }
}

void seat(Canvas& c, Finish f, int places)
{
  double half = places * 13.0;
  legs(c, half * 2 + 8, 5, 22, f.wood);
  block(c, {0, 4, 0}, {half * 2 + 6, 9, 24}, matte(f.cloth, -1));
  for (int i = 0; i < places; i++) {
    double x = 13 - half + i * 26;
    blob(c, {x, 28, -8}, {15, 16, 6}, matte(f.cloth));
    rod(c, {x - 8, 16, 7}, {x + 8, 16, 7}, 5.5, matte(f.cloth), 0.3);
  }
  for (double way : bothWays) rod(c, {way * (half + 4), 11, 8}, {way * (half + 4), 22, 8}, 6.5, matte(f.cloth), 0.3);
  c.ellipsoid(Frame{.origin = {half - 12, 27, 1}}.pitched(0.5), {8, 7, 4}, matte(f.accent), 0.5);
}
void sofa(Canvas& c, Finish f) { seat(c, f, 3); }
void armchair(Canvas& c, Finish f) { seat(c, f, 1); }

void bed(Canvas& c, Finish f)
{
  block(c, {0, 6, 0}, {88, 9, 28}, matte(f.wood));
  for (auto [x, height] : {std::pair{-45.0, 44.0}, {45, 28}}) {
    block(c, {x, 0, 0}, {5, height, 31}, matte(f.wood));
    for (double z : bothWays) bead(c, {x, height + 3, z * 13}, 3.6, glossy(f.wood));
  }
  block(c, {0, 15, 0}, {84, 7, 27}, matte(White));
  blob(c, {-30, 27, 2}, {11, 6, 11}, matte(White));
  block(c, {14, 11, 1}, {56, 14, 29}, matte(f.cloth));
  block(c, {-14, 10.5, 1}, {8, 15.5, 30.5}, matte(f.accent));
  for (double x : {0.0, 15.0, 30.0}) star(c, {x + 2, 18, 16}, 4, f.accent);
}

void lamp(Canvas& c, Finish f)
{
  drum(c, {}, {9, 6}, 4, glossy(f.wood));
  rod(c, {0, 3, 0}, {0, 56, 0}, 1.5, glossy(Gold));
  drum(c, {0, 54, 0}, {15, 8}, 18, matte(Yellow, 1));
  drum(c, {0, 52, 0}, {15.6, 15}, 3, matte(f.accent));
}

template <auto fill> void shelves(Canvas& c, Finish f)
{
  block(c, {0, 0, -6}, {52, 90, 2}, matte(f.wood, -2));
  for (double way : bothWays) block(c, {way * 26, 0, 0}, {4, 90, 14}, matte(f.wood));
  for (int level = 0; level < 5; level++) {
    block(c, {0, level * 22.0, 0}, {level == 4 ? 60.0 : 50.0, 4, level == 4 ? 17.0 : 14.0}, matte(f.wood));
    if (level < 4) fill(c, Vec3{-22, level * 22.0 + 4, 1}, 46 - level % 2 * 9.0, uint32_t(level + f.cloth));
  }
}
constexpr Piece *bookcase = shelves<books>, *pantry = shelves<jars>;

void cabinet(Canvas& c, Finish f, Vec3 size, int across, int up)
{
  legs(c, size.x, 4, size.z, f.wood);
  block(c, {0, 4, 0}, size, matte(f.wood));
  block(c, {0, size.y + 4, 0}, {size.x + 5, 3, size.z + 4}, matte(f.wood));
  double width = (size.x - 4) / across, height = (size.y - 4) / up;
  for (int row = 0; row < up; row++)
    for (int column = 0; column < across; column++) {
      Vec3 foot{(column + 0.5) * width - size.x / 2 + 2, 7 + row * height, size.z / 2};
      block(c, foot, {width - 4, height - 3, 2}, matte(f.wood, 1));
      bead(c, foot + Vec3{up > 1 ? 0 : column % 2 ? -5.0 : 5.0, height / 2 - 1, 2}, 1.6, glossy(Gold), 0.3);
    }
}
void wardrobe(Canvas& c, Finish f)
{
  cabinet(c, f, {50, 80, 20}, 2, 1);
  drum(c, {-8, 87, 0}, {10, 10}, 9, matte(f.accent));
}
void dresser(Canvas& c, Finish f)
{
  cabinet(c, f, {48, 32, 18}, 2, 3);
  blob(c, {-10, 46, 0}, {5, 7, 5}, glossy(f.cloth));
  for (int i = -1; i <= 1; i++) {
    rod(c, {-10, 50, 0}, {-10 + i * 6.0, 61, 0}, 0.6, matte(Green));
    bead(c, {-10 + i * 6.0, 63 - std::abs(i) * 2.0, 1}, 3.2, matte(f.accent));
  }
  books(c, {6, 39, 0}, 14, 3);
}

void fireplace(Canvas& c, Finish f)
{
  block(c, {0, 0, -6}, {52, 44, 4}, matte(Char, -1));
  for (int row = 0; row < 6; row++)
    for (int column = -2; column <= 2; column++)
      if (row > 3 || std::abs(column) == 2)
        block(c, {column * 14.0, row * 9.0, (row + column + 2) % 2 * 0.8}, {13.4, 8.4, 18},
              matte((row + column) % 2 ? Skin : Red, -1));
  block(c, {0, 54, 1}, {80, 5, 24}, matte(f.wood));
  for (double y : {3.0, 7.0}) rod(c, {y - 18, y, 5}, {18 - y, y, 5}, 3, matte(Brown));
  for (int i = -1; i <= 1; i++)
    drawFlame(c, {{i * 8.0, 13, 6}, i ? 4.5 : 6.0}, {i * 9.0 + 1, i ? 26.0 : 34.0, 6}, Orange);
  for (double x : {-30.0, 30.0}) {
    drum(c, {x, 59, 4}, {2.2, 2.2}, 11, matte(f.accent));
    drawFlame(c, {{x, 73, 4}, 1.8}, {x, 78, 4}, Orange);
  }
}

void clock(Canvas& c, Finish f)
{
  block(c, {}, {26, 12, 16}, matte(f.wood));
  block(c, {0, 12, 0}, {20, 52, 12}, matte(f.wood));
  block(c, {0, 18, 6}, {12, 40, 1}, matte(f.wood, -2));
  rod(c, {0, 56, 7}, {2, 30, 7}, 0.6, matte(Gold));
  blob(c, {2, 27, 7}, {4, 4, 1}, glossy(Gold));
  block(c, {0, 64, 0}, {28, 24, 15}, matte(f.wood));
  blob(c, {0, 88, 0}, {14, 7, 7}, matte(f.wood));
  blob(c, {0, 77, 8}, {9.5, 9.5, 1}, matte(Cream, 1), 0.3);
  for (Vec3 tip : {Vec3{0, 84, 10}, {5, 75, 10}}) rod(c, {0, 77, 10}, tip, 0.6, matte(Char, -1), neverLine);
}

void teaTable(Canvas& c, Finish f)
{
  drum(c, {}, {11, 3}, 5, matte(f.wood));
  drum(c, {}, {2.5, 2.5}, 22, matte(f.wood));
  drum(c, {0, 19, 0}, {24, 22}, 8, matte(f.cloth, 1));
  blob(c, {-6, 33, 0}, {7, 6, 6}, glossy(f.accent));
  bead(c, {-6, 40, 0}, 1.8, glossy(f.accent));
  rod(c, {-11, 32, 0}, {-17, 38, 0}, 1.3, glossy(f.accent));
  drum(c, {10, 27, 6}, {2.4, 3.6}, 5, glossy(White));
}

void feast(Canvas& c, Finish f)
{
  tableTop(c, 92, 24, f.wood);
  block(c, {0, 19, 0}, {66, 9.6, 25}, matte(White));
  drum(c, {0, 28.6, 0}, {13, 13}, 8, matte(f.accent));
  drum(c, {0, 36.6, 0}, {9, 9}, 8, matte(Cream, 1));
  for (double x : {-5.0, 0.0, 5.0}) bead(c, {x, 46, 3}, 2.2, glossy(Red));
  blob(c, {-28, 33, 2}, {9, 5.5, 6}, glossy(Brown));
  rod(c, {-34, 34, 4}, {-42, 38, 4}, 1.5, matte(Bone));
  for (int i = 0; i < 3; i++) bead(c, {24 + i * 5.0, 32.0 + i % 2 * 4, 3}, 3.6, glossy(i % 2 ? Lime : Orange));
}

void stove(Canvas& c, Finish f)
{
  block(c, {}, {42, 36, 22}, matte(White));
  block(c, {0, 6, 11}, {32, 19, 2}, matte(Char));
  block(c, {0, 10, 12.5}, {22, 10, 1}, matte(Orange, 1));
  for (double x : {-12.0, -4.0, 4.0, 12.0}) bead(c, {x, 30, 11}, 2, glossy(f.cloth));
  drum(c, {-7, 36, 0}, {9, 10}, 12, glossy(f.accent));
  for (int i = 0; i < 3; i++) bead(c, {-7.0 + i % 2 * 4, 53 + i * 6.0, 0}, 2.2 + i * 0.7, matte(White, 1));
}

void counter(Canvas& c, Finish f)
{
  cabinet(c, f, {78, 28, 20}, 4, 1);
  jars(c, {-38, 35, 0}, 34, 5);
  rod(c, {12, 39, 2}, {28, 39, 2}, 4.5, patterned(matte(Tan), Stripes, Cream, 3));
}

void fridge(Canvas& c, Finish f)
{
  block(c, {}, {34, 72, 20}, matte(f.cloth, -1));
  for (auto [y, height] : {std::pair{3.0, 43.0}, {49, 21}}) {
    block(c, {0, y, 11}, {32, height, 3}, matte(f.cloth, 1));
    rod(c, {-11, y + height - 13, 14}, {-11, y + height - 5, 14}, 1.3, glossy(White));
  }
  block(c, {4, 24, 13}, {11, 13, 0.6}, matte(White, 1));
  star(c, {6, 60, 13}, 4, f.accent);
}

void piano(Canvas& c, Finish f)
{
  block(c, {0, 0, -4}, {76, 54, 14}, matte(f.wood));
  block(c, {0, 54, -4}, {80, 3, 18}, matte(f.wood));
  legs(c, 76, 22, 30, f.wood);
  block(c, {0, 20, 8}, {76, 4, 16}, matte(f.wood));
  block(c, {0, 24, 8}, {68, 5, 15}, matte(White, 1));
  for (int key = 0; key < 14; key++)
    if (key % 7 != 2 && key % 7 != 6) block(c, {key * 4.6 - 28, 27, 9}, {2, 3, 14}, matte(Char, -1));
  for (double way : bothWays) block(c, {way * 6.5, 34, 4}, {12, 15, 1}, matte(Cream, 1));
  star(c, {24, 63, 0}, 6, f.accent);
}

void drums(Canvas& c, Finish f)
{
  blob(c, {0, 16, 4}, {16, 16, 4}, glossy(f.cloth));
  blob(c, {0, 16, 8}, {12.5, 12.5, 1}, matte(Cream, 1), 0.3);
  star(c, {0, 16, 10}, 7, f.accent);
  for (double way : bothWays) {
    drum(c, {way * 10, 32, 0}, {8, 8}, 8, glossy(f.cloth));
    rod(c, {way * 27, 0, 0}, {way * 25, 46, 0}, 0.9, matte(Steel));
    drum(c, {way * 25, 45, 0}, {11, 1}, 3, glossy(Gold));
  }
}

void speaker(Canvas& c, Finish f)
{
  block(c, {}, {28, 56, 18}, matte(Char));
  for (auto [y, radius] : {std::pair{17.0, 10.5}, {42, 7}}) {
    drawRing(c, {0, y, 9}, {radius, 0, 0}, {0, radius, 0}, 1.3, glossy(f.accent));
    bead(c, {0, y, 8}, radius * 0.45, glossy(Steel));
  }
}

// Shows a small landscape.
void screen(Canvas& c, Vec3 foot, double width, double height)
{
  block(c, foot, {width, height, 5}, matte(Char));
  block(c, foot + Vec3{0, 3, 3}, {width - 6, height - 6, 0.5}, matte(Cyan));
  block(c, foot + Vec3{0, 3, 3.2}, {width - 6, height * 0.22, 0.5}, matte(Green));
  bead(c, foot + Vec3{-width / 8, height * 0.42, 2}, height / 7, matte(Orange), neverLine);
  star(c, foot + Vec3{width / 5, height * 0.64, 4}, height / 7, Yellow);
}
void television(Canvas& c, Finish f)
{
  cabinet(c, f, {70, 14, 18}, 4, 1);
  block(c, {0, 21, 0}, {14, 5, 6}, matte(Char));
  screen(c, {0, 25, 0}, 62, 38);
}
void arcade(Canvas& c, Finish f)
{
  block(c, {0, 0, -3}, {36, 76, 16}, matte(f.cloth));
  block(c, {0, 0, 7}, {36, 32, 14}, matte(f.cloth, -1));
  screen(c, {0, 37, 5}, 31, 25);
  block(c, {0, 65, 6}, {38, 11, 6}, matte(f.accent, 1));
  star(c, {0, 17, 15}, 8, f.accent);
  for (double x : {-9.0, 4.0, 10.0}) bead(c, {x, x < 0 ? 37.0 : 33.0, 12}, 2.4, glossy(x < 0 ? Red : Yellow));
}
void desk(Canvas& c, Finish f)
{
  tableTop(c, 72, 26, f.wood);
  block(c, {22, 0, 0}, {20, 26, 20}, matte(f.wood, -1));
  for (double y : {8.0, 19.0}) bead(c, {22, y, 11}, 1.6, glossy(Gold));
  block(c, {-12, 30, -3}, {8, 4, 6}, matte(Char));
  screen(c, {-12, 33, -3}, 34, 24);
  books(c, {14, 30, 0}, 20, 8);
}
void server(Canvas& c, Finish f)
{
  block(c, {}, {36, 84, 20}, matte(Char));
  for (int row = 0; row < 7; row++) {
    block(c, {0, 5 + row * 11.0, 10}, {30, 8, 2}, matte(Steel, -1));
    for (int i = 0; i <= row * 5 % 3; i++)
      bead(c, {i * 5.0 - 10, 9 + row * 11.0, 11}, 1.4, matte(row % 2 ? Lime : f.accent, 2), neverLine);
  }
}

void aquarium(Canvas& c, Finish f)
{
  cabinet(c, f, {72, 20, 18}, 4, 1);
  block(c, {0, 27, 0}, {70, 36, 14}, matte(Cyan));
  block(c, {0, 27, 0.2}, {70.4, 5, 14.4}, matte(Cream));
  block(c, {0, 63, 0}, {74, 4, 17}, matte(Char));
  for (double x : {-28.0, -22.0, 27.0})
    c.chain({}, {{x, 31, 7, 1.5}, {x + 2, 40, 7, 1.8}, {x - 1, 52 + x / 7, 7, 0.6}}, matte(Green), neverLine);
  for (auto [x, y, ramp] : {std::tuple{-6.0, 51.0, Orange}, {13, 41, Yellow}, {16, 55, Pink}}) {
    blob(c, {x, y, 8}, {5.5, 3.4, 1.5}, matte(ramp));
    c.capsule({{x - 8, y, 8}, 2.4}, {{x - 4, y, 8}, 0.6}, matte(ramp), 0.8);
    c.mark({x + 3, y + 1, 10}, colour(Char, Outline));
  }
}

void telescope(Canvas& c, Finish f)
{
  for (double x : {-15.0, 1.0, 15.0}) rod(c, {x, 0, x == 1 ? 10.0 : 0.0}, {0, 38, 0}, 1.5, matte(f.wood));
  c.capsule({{-18, 34, 3}, 2.6}, {{18, 55, 3}, 6}, patterned(glossy(f.cloth), Stripes, Gold, 2.5), 0.5);
  bead(c, {22, 57, 4}, 4.6, glossy(Ice));
}

void globe(Canvas& c, Finish f)
{
  drum(c, {}, {11, 3}, 7, matte(f.wood));
  rod(c, {0, 5, 0}, {0, 22, 0}, 2, matte(f.wood));
  bead(c, {0, 37, 0}, 13, patterned(glossy(Blue), Spots, Lime, 0.9));
  drawRing(c, {0, 37, 0}, {16, 0, 0}, {0, 16, 0}, 1, glossy(Gold), 0.8, 20);
}

void easelWithPicture(Canvas& c, Finish f)
{
  for (double way : bothWays) rod(c, {way * 16, 0, 0}, {way * 2, 76, -3}, 1.5, matte(f.wood));
  block(c, {0, 26, 3}, {46, 3, 6}, matte(f.wood));
  block(c, {0, 29, 2}, {40, 36, 2}, matte(White, 1));
  int paint = c.newSurface(neverLine), band = 0;
  for (Ramp ramp : {Red, Yellow, Green, Blue}) {
    double radius = 15 - 3 * band++;
    for (int i = 0; i <= 16; i++)
      bead(c, {std::cos(i * pi / 16) * radius, 38 + std::sin(i * pi / 16) * radius * 1.2, 3}, 1.6, matte(ramp), paint);
  }
}

void cauldron(Canvas& c, Finish)
{
  for (double x : {-9.0, 0.0, 9.0}) drawFlame(c, {{x, 3, 14}, 3.5}, {x * 1.2, 13, 16}, Orange);
  blob(c, {0, 19, 0}, {20, 16, 16}, glossy(Char));
  drum(c, {0, 30, 0}, {16, 18}, 5, glossy(Char));
  blob(c, {0, 35, 0}, {15, 3, 14}, matte(Lime));
  for (int i = 0; i < 4; i++) bead(c, {std::sin(i * 2.4) * 8, 40 + i * 6.0, 4}, 3.6 - i * 0.6, glossy(Lime));
}

void barrels(Canvas& c, Finish f)
{
  for (Vec3 foot : {Vec3{-14, 0, 0}, {14, 0, 2}, {0, 30, 0}}) {
    drum(c, foot, {11, 13.5}, 15, matte(f.wood));
    drum(c, foot + Vec3{0, 15, 0}, {13.5, 11}, 15, matte(f.wood));
    for (double y : {6.0, 22.0}) drum(c, foot + Vec3{0, y, 0}, {13.2, 13.2}, 2.4, matte(Steel, -1));
  }
}

void hoard(Canvas& c, Finish f)
{
  block(c, {}, {44, 22, 22}, matte(f.wood));
  block(c, {0, 22, -11}, {44, 22, 4}, matte(f.wood, -1));
  for (double x : {-17.0, 17.0}) block(c, {x, 0, 0.5}, {4, 22.4, 23}, glossy(Gold));
  Dice dice(2);
  for (int i = 0; i < 34; i++) {
    Vec3 place = i < 20 ? Vec3{dice.between(-17, 17), dice.between(23, 29), dice.between(-4, 8)}
                        : Vec3{dice.between(20, 38), dice.between(1, 7), dice.between(4, 14)};
    blob(c, place, {4, 2.6, 3}, glossy(i % 7 ? Gold : i % 2 ? Red : Cyan), 0.5);
  }
}

void throne(Canvas& c, Finish f)
{
  block(c, {}, {66, 5, 32}, matte(f.cloth, -1));
  block(c, {0, 5, -8}, {38, 66, 5}, glossy(Gold));
  blob(c, {0, 71, -8}, {19, 12, 2.5}, glossy(Gold));
  blob(c, {0, 50, -5}, {14, 26, 3}, matte(f.cloth));
  block(c, {0, 5, 2}, {38, 15, 20}, glossy(Gold, -1));
  rod(c, {-10, 23, 6}, {10, 23, 6}, 5.5, matte(f.cloth));
  for (double way : bothWays) {
    block(c, {way * 21, 5, 2}, {6, 30, 22}, glossy(Gold));
    bead(c, {way * 21, 38, 11}, 4, glossy(f.accent));
  }
  star(c, {0, 87, -4}, 8, Yellow);
}

void armour(Canvas& c, Finish f)
{
  block(c, {}, {28, 5, 16}, matte(f.wood));
  for (double way : bothWays) {
    rod(c, {way * 5, 8, 0}, {way * 4.5, 28, 0}, 4, glossy(Steel));
    rod(c, {way * 11, 49, 0}, {way * 14, 34, 3}, 3.4, glossy(Steel));
  }
  blob(c, {0, 42, 0}, {10, 13, 7}, glossy(Steel));
  bead(c, {0, 61, 0}, 7.5, glossy(Steel));
  rod(c, {-4, 61, 7}, {4, 61, 7}, 1, matte(Char, -1), neverLine);
  blob(c, {-2, 71, 0}, {6, 4, 2}, matte(f.cloth));
  rod(c, {17, 5, 5}, {17, 72, 5}, 1, matte(Brown));
  drawSpike(c, {{17, 72, 5}, 3}, {17, 85, 5}, glossy(White));
  blob(c, {-12, 32, 8}, {8, 11, 2}, glossy(f.cloth));
}

void punchBag(Canvas& c, Finish f)
{
  block(c, {-8, 0, 0}, {34, 4, 18}, matte(Char));
  c.chain({}, {{-20, 3, 0, 2}, {-20, 82, 0, 2}, {6, 82, 0, 2}}, glossy(Steel), 0.8);
  rod(c, {6, 82, 0}, {6, 66, 0}, 0.7, matte(Steel));
  rod(c, {6, 30, 0}, {6, 58, 0}, 10, glossy(f.cloth));
  star(c, {6, 45, 11}, 6, f.accent);
}
void weights(Canvas& c, Finish f)
{
  legs(c, 52, 14, 14, Steel);
  rod(c, {-24, 17, 3}, {24, 17, 3}, 4.5, matte(f.cloth));
  rod(c, {-38, 40, -4}, {38, 40, -4}, 1.3, glossy(Steel));
  for (double way : bothWays) {
    rod(c, {way * 18, 0, -6}, {way * 18, 40, -6}, 1.6, matte(Steel));
    for (int i = 0; i < 2; i++)
      blob(c, {way * (27 + i * 5), 40, -4}, {2.8, 12.0 - i * 3, 10}, glossy(i ? f.accent : Char));
  }
}

void bath(Canvas& c, Finish f)
{
  for (double way : bothWays) bead(c, {way * 24, 4, 8}, 4, glossy(Gold));
  rod(c, {-24, 18, 0}, {24, 18, 0}, 14, glossy(White));
  rod(c, {-37, 28, 11}, {37, 28, 11}, 2.6, glossy(f.cloth));
  Dice dice(3);
  for (int i = 0; i < 14; i++)
    bead(c, {i * 4.6 - 30, dice.between(31, 37), dice.between(0, 6)}, dice.between(3.5, 6), matte(Ice, 1));
  c.chain({}, {{-40, 0, -6, 1.3}, {-40, 66, -6, 1.3}, {-26, 70, -6, 1.3}}, glossy(Gold), 0.8);
  drum(c, {-25, 62, -6}, {6, 2}, 7, glossy(Gold));
  blob(c, {14, 43, 6}, {5.5, 3.6, 4}, glossy(Yellow));
  bead(c, {17, 48, 6}, 3, glossy(Yellow));
  bead(c, {21, 47.5, 7}, 1.4, matte(Orange));
}

void tent(Canvas& c, Finish f)
{
  for (int band = 0; band < 5; band++)
    drum(c, {0, band * 13.0, 0}, {34 - band * 6.4, 27.6 - band * 6.4}, 13, matte(band % 2 ? f.cloth : Cream));
  c.triangle({{-13, -1, 35}, 0}, {{13, -1, 35}, 0}, {{0, 38, 19}, 0}, matte(Dark, -1), 0.2);
  for (double way : bothWays) rod(c, {0, 62, 0}, {way * 6, 76, 0}, 1.1, matte(f.wood));
}
void campfire(Canvas& c, Finish)
{
  for (int i = -3; i <= 3; i++) blob(c, {i * 6.0, 2.5, 12 - std::abs(i) * 2.0}, {4, 3.4, 3}, matte(Grey));
  for (double way : bothWays) rod(c, {way * 13, 4, 2}, {-way * 4, 11, 2}, 2.8, matte(Brown));
  for (int i = -1; i <= 1; i++) drawFlame(c, {{i * 6.0, 13, 5}, i ? 4.0 : 6.0}, {i * 8.0, i ? 25.0 : 35.0, 5}, Orange);
}

void toyBlocks(Canvas& c, Finish)
{
  int i = 0;
  for (Vec3 foot : {Vec3{-17, 0, 0}, {0, 0, 3}, {17, 0, 0}, {-9, 15, 1}, {8, 15, 0}, {0, 30, 0}}) {
    constexpr Ramp paints[] = {Red, Blue, Green, Violet, Orange, Teal};
    block(c, foot, {15, 15, 14}, matte(paints[i++]));
    star(c, foot + Vec3{0, 7.5, 7.5}, 4.6, White);
  }
}
void teddy(Canvas& c, Finish f)
{
  blob(c, {0, 15, 0}, {14, 15, 11}, matte(Tan));
  blob(c, {0, 14, 7}, {8, 9, 5}, matte(Cream), neverLine);
  bead(c, {0, 37, 2}, 12, matte(Tan));
  blob(c, {0, 34, 12}, {5, 4, 3}, matte(Cream));
  bead(c, {0, 35.5, 15}, 1.5, matte(Char));
  for (double way : bothWays) {
    bead(c, {way * 9.5, 47, 1}, 4.6, matte(Tan));
    bead(c, {way * 4.6, 40, 12}, 1.4, matte(Char, -1), neverLine);
    rod(c, {way * 12, 24, 3}, {way * 17, 15, 8}, 4.2, matte(Tan));
    bead(c, {way * 11, 5.5, 12}, 5.8, matte(Tan));
    blob(c, {way * 4, 26, 11}, {4, 2.6, 2}, matte(f.cloth));
  }
}

void housePlant(Canvas& c, Finish f)
{
  drum(c, {}, {8, 11}, 17, glossy(f.accent));
  for (int i = -4; i <= 4; i++) {
    Vec3 fork{i * 3.0, 42 - std::abs(i) * 4.0, i % 2 * 3.0};
    rod(c, {0, 16, 0}, fork, 0.7, matte(Green, -1));
    drawLeaf(c, fork, fork + Vec3{i * 4.4, 20 - std::abs(i) * 4.6, 2}, unit({4.4 - std::abs(i), -i * 1.0, 0}), 5.5,
             matte(i % 2 ? Green : Lime));
  }
}

void festiveTree(Canvas& c, Finish f)
{
  drum(c, {}, {8, 10}, 12, matte(Red));
  for (int tier = 0; tier < 4; tier++) {
    double y = 12 + tier * 17, reach = 30 - tier * 6;
    drum(c, {0, y, 0}, {reach, tier == 3 ? 1 : reach * 0.4}, 22, matte(Green, -1));
    for (int i = tier - 3; i <= 3 - tier; i += 2)
      bead(c, {i * 6.0, y + 6, std::sqrt(reach * reach - i * i * 36) - 2}, 3, glossy((i + tier + 5) % 4 ? Red : Gold));
  }
  star(c, {0, 88, 3}, 8, f.accent);
}
void presents(Canvas& c, Finish f)
{
  for (auto [x, size, ramp] : {std::tuple{-17.0, 16.0, Blue}, {3, 24, f.cloth}, {22, 13, Green}}) {
    block(c, {x, 0, 20 - size}, {size, size, 14}, matte(ramp));
    block(c, {x, 0, 20 - size}, {3, size + 0.4, 15}, matte(Gold, 1));
    for (double way : bothWays) blob(c, {x + way * 3.4, size + 2.5, 20 - size}, {3.4, 2.4, 2}, matte(Gold, 1));
  }
}

struct Standing {
  Piece* piece;
  int x;
};
struct Set {
  std::string_view name;
  Finish finish;
  Standing pieces[5]; // the first is its showpiece
};

// clang-format off
constexpr Set sets[] = {
    {"Living Room",    {Brown, Teal, Gold},      {{sofa, 150}, {bookcase, 42}, {lamp, 228}, {television, 296}, {housePlant, 392}}},
    {"Bedroom",        {Tan, Blue, Yellow},      {{bed, 150}, {wardrobe, 42}, {lamp, 228}, {dresser, 300}, {teddy, 392}}},
    {"Kitchen",        {Cream, Teal, Red},       {{stove, 228}, {pantry, 42}, {counter, 150}, {fridge, 318}, {teaTable, 392}}},
    {"Library",        {Brown, Green, Gold},     {{bookcase, 264}, {bookcase, 42}, {armchair, 140}, {clock, 326}, {globe, 392}}},
    {"Fireside",       {Brown, Crimson, Cream},  {{fireplace, 272}, {clock, 40}, {sofa, 140}, {armchair, 362}, {lamp, 414}}},
    {"Playroom",       {Tan, Red, Yellow},       {{teddy, 190}, {tent, 56}, {toyBlocks, 130}, {easelWithPicture, 320}, {presents, 392}}},
    {"Music Room",     {Char, Red, Gold},        {{piano, 150}, {speaker, 44}, {drums, 276}, {speaker, 340}, {armchair, 400}}},
    {"Arcade",         {Navy, Violet, Cyan},     {{arcade, 246}, {speaker, 44}, {sofa, 140}, {arcade, 294}, {television, 384}}},
    {"Tea Party",      {White, Pink, Teal},      {{teaTable, 270}, {housePlant, 44}, {dresser, 140}, {armchair, 218}, {armchair, 322}}},
    {"Gym",            {Steel, Red, Yellow},     {{punchBag, 276}, {fridge, 42}, {weights, 150}, {speaker, 336}, {housePlant, 396}}},
    {"Observatory",    {Brown, Navy, Gold},      {{telescope, 130}, {bookcase, 42}, {globe, 220}, {desk, 300}, {armchair, 396}}},
    {"Bathhouse",      {White, Cyan, Pink},      {{bath, 270}, {wardrobe, 42}, {dresser, 140}, {housePlant, 196}, {housePlant, 380}}},
    {"Server Room",    {Steel, Blue, Cyan},      {{server, 250}, {server, 40}, {desk, 148}, {server, 292}, {armchair, 384}}},
    {"Witch's Den",    {Dark, Purple, Lime},     {{cauldron, 268}, {pantry, 42}, {armchair, 150}, {clock, 330}, {barrels, 394}}},
    {"Throne Room",    {Brown, Crimson, Cyan},   {{throne, 270}, {hoard, 60}, {armour, 204}, {armour, 336}, {housePlant, 400}}},
    {"Pirate's Hold",  {Brown, Navy, Red},       {{hoard, 262}, {barrels, 44}, {telescope, 140}, {globe, 204}, {barrels, 384}}},
    {"Campsite",       {Brown, Orange, Green},   {{tent, 160}, {barrels, 44}, {campfire, 268}, {telescope, 340}, {housePlant, 404}}},
    {"Fish Lounge",    {Navy, Ice, Orange},      {{aquarium, 272}, {lamp, 44}, {sofa, 140}, {housePlant, 344}, {armchair, 404}}},
    {"Banquet",        {Brown, Gold, Pink},      {{feast, 270}, {pantry, 42}, {armchair, 190}, {armchair, 350}, {barrels, 112}}},
    {"Winter Holiday", {Brown, Red, Yellow},     {{festiveTree, 52}, {presents, 118}, {armchair, 192}, {fireplace, 280}, {teddy, 372}}},
};

struct Light {
  Piece* piece;
  ::Box part; // around its foot
};
constexpr Light lights[] = {
    {lamp, {-17, -76, 18, -48}},
    {fireplace, {-20, -36, 22, 2}},
    {fireplace, {-36, -86, 37, -60}}, // candles
    {cauldron, {-16, -16, 18, 4}},
    {campfire, {-24, -46, 25, 4}},
    {television, {-28, -58, 27, -25}},
    {desk, {-27, -53, 2, -31}},
    {arcade, {-16, -55, 11, -33}},
    {arcade, {-20, -73, 20, -59}}, // its sign
};
// clang-format on

}

std::string_view furnitureName(int set) { return sets[set].name; }

std::vector<::Box> lightsOfFurniture(int set)
{
  std::vector<::Box> all;
  for (auto [piece, x] : sets[set].pieces)
    for (const auto& [shines, part] : lights)
      if (shines == piece)
        all.push_back({part.left + x, part.top + floorLine, part.right + x, part.bottom + floorLine});
  return all;
}

void drawFurniture(Canvas& canvas, Image& room, int number)
{
  const Set& set = sets[number];
  for (auto [piece, x] : set.pieces)
    built(canvas, 1, [&, piece = piece](Canvas& c) { piece(c, set.finish); }).drawOn(room, x, floorLine + 3);
}

Image drawShowpiece(Canvas& canvas, int number, int size)
{
  const Set& set = sets[number];
  return fitted(canvas, 1, size, [&](Canvas& c) { set.pieces[0].piece(c, set.finish); });
}

}
