// What hangs across the home: a line in four swags, and things that hang from it.
#include "art/decor/decor.h"
#include "art/decor/kit.h"

namespace art::decor {
namespace {

// Hangs from the origin; `i` counts along the line.
using Pendant = void(Canvas& c, int i);

Ramp inTurn(int i, std::initializer_list<Ramp> ramps) { return ramps.begin()[size_t(i) % ramps.size()]; }
Ramp gay(int i) { return inTurn(i, {Red, Yellow, Teal, Orange, Blue, Pink}); }

void pennant(Canvas& c, int i)
{
  c.triangle({{-8, 0, 0}, 0.5}, {{8, 0, 0}, 0.5}, {{0, -20, 0}, 0.5}, matte(gay(i)), 0.5);
  bead(c, {0, -6, 0}, 2, matte(White, 1), neverLine);
}

void bulb(Canvas& c, int i)
{
  blob(c, {0, -7, 0}, {3.4, 4.8, 3}, glossy(gay(i), 1));
  drum(c, {0, -3, 0}, {2, 2}, 3, matte(Green, -1));
}

void lantern(Canvas& c, int i)
{
  c.ellipsoid({.origin = {0, -12, 0}}, {11, 10, 9},
              patterned(matte(inTurn(i, {Red, Orange})), Ribs, inTurn(i, {Orange, Yellow})), 0.5);
  for (double y : {-3.0, -23.0}) drum(c, {0, y, 0}, {5, 5}, 3, glossy(Gold));
  c.capsule({{0, -24, 0}, 0.8}, {{0, -32, 0}, 1.8}, matte(Gold), 0.5);
}

void skyThing(Canvas& c, int i)
{
  if (i % 4 != 1) return star(c, {0, -6, 0}, 7 + i % 2 * 2, inTurn(i, {Yellow, Gold, Ice}));
  int moon = c.newSurface(neverLine);
  for (int step = 0; step <= 14; step++) {
    double angle = 1.1 + step * 0.29;
    bead(c, {std::cos(angle) * 8, std::sin(angle) * 8 - 8, 0}, 0.6 + 2.8 * std::sin(step * pi / 14), matte(Yellow, 1),
         moon);
  }
}

void leaves(Canvas& c, int i, Ramp one, Ramp other)
{
  for (int leaf = 0; leaf < 2 + i * 7 % 5; leaf++) {
    double way = (leaf + i) % 2 ? 1 : -1, y = -leaf * 5.5;
    drawLeaf(c, {0, y + 1, 0}, {way * 10, y - 6, 1}, {way * 0.5, 0.8, 0}, 3.6, matte(leaf % 3 ? one : other));
    rod(c, {0, y, -1}, {0, y - 5, -1}, 0.5, matte(one, -1));
  }
}
void ivy(Canvas& c, int i) { leaves(c, i, Green, Lime); }
void autumn(Canvas& c, int i) { leaves(c, i, inTurn(i, {Orange, Red}), Gold); }

void wisteria(Canvas& c, int i)
{
  for (double way : bothWays) drawLeaf(c, {0, 0, 3}, {way * 11, -2, 3}, {0, 1, 0}, 3, matte(Green));
  for (int petal = 0, count = 8 + i * 5 % 7; petal < count; petal++) {
    double left = 1 - double(petal) / count;
    bead(c, {(petal % 2 ? 3.4 : -3.4) * left, -3 - petal * 2.4, petal * 0.2}, 1.6 + 2 * left,
         matte(inTurn(i, {Violet, Pink}), petal % 3 == 0));
  }
}

void basket(Canvas& c, int i)
{
  blob(c, {0, -20, 0}, {11, 10, 8}, cut(matte(Brown), {{0, -1, 0}, 0}));
  for (double way : bothWays) rod(c, {}, {way * 10, -17, 0}, 0.4, matte(Tan));
  for (int tuft = -3; tuft <= 3; tuft++) {
    bead(c, {tuft * 3.8, -18.0 - tuft * tuft * 0.4, 9}, 3.8, matte(Green));
    bead(c, {tuft * 3.8, -16.0 - (tuft + 3) % 2 * 4, 13}, 2, matte(gay(i + tuft / 2 + 2), 1));
  }
}

void heart(Canvas& c, int i)
{
  int whole = c.newSurface(neverLine);
  for (double way : bothWays)
    c.capsule({{way * 4, -5, 0}, 4.8}, {{0, -14, 0}, 1}, glossy(inTurn(i, {Red, Pink, Magenta})), whole);
}

void snowflake(Canvas& c, int i)
{
  int whole = c.newSurface(neverLine);
  double reach = 7 + i % 3 * 1.5;
  for (int arm = 0; arm < 6; arm++) {
    Vec3 middle{0, -reach, 0}, out{std::sin(arm * pi / 3) * reach, std::cos(arm * pi / 3) * reach, 0};
    rod(c, middle, middle + out, 0.7, matte(Ice, 1), whole);
    bead(c, middle + out * 0.8, 1.6, matte(Ice, 1), whole);
  }
}

void seaThing(Canvas& c, int i)
{
  if (i % 2) return star(c, {0, -6, 0}, 8, inTurn(i / 2, {Orange, Pink}));
  Ramp ramp = inTurn(i / 2, {Cyan, Yellow, Blue});
  blob(c, {0, -5, 0}, {9, 5.5, 3}, patterned(glossy(ramp), Stripes, White, 1.4));
  c.triangle({{-7, -5, 0}, 0.5}, {{-15, 0, 0}, 0.5}, {{-15, -10, 0}, 0.5}, matte(ramp), 0.5);
  c.mark({5.5, -4, 3}, colour(Char, Outline));
}

void laundry(Canvas& c, int i)
{
  Material cloth = matte(gay(i));
  if (i % 2) c.chain({}, {{0, -3, 0, 3.2}, {0, -15, 0, 3.2}, {5, -18, 0, 3}}, patterned(cloth, Bands, White, 2), 0.5);
  else {
    for (double way : bothWays) rod(c, {way * 6, -3, 0}, {way * 12, -8, 0}, 3, cloth);
    block(c, {0, -21, 2}, {16, 21, 3}, cloth);
    star(c, {0, -10, 4}, 4.4, White);
  }
  block(c, {0, -3, 5}, {2, 6, 1}, matte(Tan, 1));
}

void cloud(Canvas& c, int i)
{
  int puffs = c.newSurface(neverLine);
  for (int puff = -2; puff <= 2; puff++)
    bead(c, {puff * 6.0, -7.0 - std::abs(puff) * 1.6, 0}, 7.5 - std::abs(puff) * 1.5, matte(White, 1), puffs);
  for (int drop = -1; drop <= 1; drop++)
    c.capsule({{drop * 8.0, -19.0 - (drop + i + 1) % 2 * 5, 0}, 0.4},
              {{drop * 8.0, -23.0 - (drop + i + 1) % 2 * 5, 0}, 1.9}, glossy(gay(i + drop + 1)), 0.5);
}

void planet(Canvas& c, int i)
{
  double radius = 6 + i * 5 % 4;
  bead(c, {0, -radius, 0}, radius, patterned(glossy(gay(i)), i % 3 ? Ribs : Spots, Cream));
  if (i % 2) drawRing(c, {0, -radius, 0}, {radius * 1.7, 3, 0}, {0, 0, radius * 1.7}, 0.9, matte(Gold, 1));
}

void banner(Canvas& c, int i)
{
  Material cloth = matte(inTurn(i, {Crimson, Navy}));
  int whole = c.newSurface(neverLine);
  c.box({.origin = {0, -14, 0}}, {10, 14, 0.1}, cloth, whole);
  for (double way : bothWays)
    c.triangle({{way * 10, -27, 0}, 0.5}, {{0, -27, 0}, 0.5}, {{way * 10, -38, 0}, 0.5}, cloth, whole);
  rod(c, {-12, 0, 1}, {12, 0, 1}, 1.3, glossy(Gold));
  star(c, {0, -15, 1}, 7, Gold);
}

void crystal(Canvas& c, int i)
{
  drawCrystal(c, {}, {0, -18.0 - i % 3 * 4, 0}, 4.5, inTurn(i, {Cyan, Violet, Pink}));
  bead(c, {0, 0, 2}, 2.2, glossy(Gold));
}

void bauble(Canvas& c, int i)
{
  for (int twig = 0; twig < 8; twig++)
    drawLeaf(c, {}, {std::cos(twig * 0.8) * 12, std::sin(twig * 0.8) * 6, 1}, {0.3, 1, 0}, 2.6,
             matte(Green, -twig % 2));
  if (i % 2) bead(c, {0, -10, 3}, 5, glossy(inTurn(i / 2, {Red, Gold})));
}

void spook(Canvas& c, int i)
{
  if (i % 2) return pumpkin(c, {0, -19, 0}, 10);
  bead(c, {0, -5, 1}, 4, matte(Dark));
  for (double way : bothWays) {
    drawSpike(c, {{way * 2, -3, 1}, 1.4}, {way * 3.4, 2, 1}, matte(Dark));
    for (Vec3 tip : {Vec3{way * 16, -9, 0}, {way * 8, -11, 0}})
      c.triangle({{0, -6, 0}, 0.5}, {{way * 10, 1, 0}, 0.5}, {tip, 0.5}, matte(Violet, -1), neverLine);
    c.mark({way * 1.6, -4.5, 5}, colour(Yellow, Light));
  }
}

struct Garland {
  std::string_view name;
  Pendant* pendant;
  int spacing; // pixels from one to the next
  Ramp line;
  int longestThread = 0;
  bool shines = false;
};

constexpr Garland garlands[] = {
    {"Bunting", pennant, 22, Cream},
    {"Fairy Lights", bulb, 17, Green, 0, true},
    {"Paper Lanterns", lantern, 45, Brown, 8, true},
    {"Moon and Stars", skyThing, 34, Gold, 30},
    {"Ivy", ivy, 15, Green},
    {"Wisteria", wisteria, 19, Brown},
    {"Flower Baskets", basket, 67, Tan, 6},
    {"Paper Hearts", heart, 27, Pink, 18},
    {"Snowflakes", snowflake, 34, Ice, 30},
    {"Catch of the Day", seaThing, 34, Tan, 16},
    {"Washing Day", laundry, 34, White},
    {"Little Clouds", cloud, 67, Ice, 20},
    {"Planets", planet, 45, Steel, 32},
    {"Banners", banner, 67, Gold},
    {"Sun Catchers", crystal, 27, Gold, 20},
    {"Autumn Garland", autumn, 15, Brown},
    {"Holiday Boughs", bauble, 15, Green},
    {"Trick or Treat", spook, 39, Dark, 18, true},
};

int heightOfLine(int x) { return 50 + int(17 * std::sin(x % 135 * pi / 135)); }

}

std::string_view ornamentName(int set) { return garlands[set].name; }
bool doOrnamentsShine(int set) { return garlands[set].shines; }

void drawOrnaments(Canvas& canvas, Image& room, int set)
{
  const Garland& garland = garlands[set];
  for (int x = 0; x < room.width; x++) {
    room.set(x, heightOfLine(x), colour(garland.line, Base));
    room.set(x, heightOfLine(x) + 1, colour(garland.line, Deep));
  }
  for (int x = ornamentOnShow % garland.spacing, i = 0; x < room.width; x += garland.spacing, i++) {
    int thread = garland.longestThread * (x == ornamentOnShow ? 1 : 1 + i * 3 % 4) / 4, top = heightOfLine(x) + 1;
    room.fill(x, top, 1, thread, colour(garland.line, Shadow));
    built(canvas, 1, [&](Canvas& c) { garland.pendant(c, i); }, {0, 0.08}).drawOn(room, x, top + thread);
  }
}

}
