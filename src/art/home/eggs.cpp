#include "art/home/eggs.h"

#include "art/paint/details.h"

namespace art {
namespace {

constexpr double top = 16.5; // of the shell

void addNothing(Canvas&) {}
void addHorns(Canvas& c)
{
  for (double z : {-4.0, 4.0}) c.capsule({{2, 15, z}, 1.4}, {{-1, 20, z * 1.5}, 0.3}, glossy(Bone), 0.5);
}
void addRoundEars(Canvas& c)
{
  for (double z : {-5.0, 5.0}) c.ball({{0, 15, z}, 2.4}, matte(Brown), 0.5);
}
void addFeelers(Canvas& c)
{
  for (double z : {-2.0, 2.0}) {
    int feeler = c.newSurface(0.5);
    c.capsule({{1, 15.5, z}, 0.7}, {{3, 20, z * 2.5}, 0.5}, matte(Green), feeler);
    c.ball({{3, 20.5, z * 2.5}, 1.2}, matte(Green), feeler);
  }
}
void addWings(Canvas& c)
{
  for (double way : {-1.0, 1.0})
    for (double rise : {6.0, 3.0}) // two feathers each
      drawLeaf(c, {5 * way, 9, 4}, {13 * way, 10 + rise, 3}, {-0.6 * way, 0.6, 0}, 2.4, matte(White));
}
void addCrest(Canvas& c)
{
  for (int i = -1; i <= 1; i++)
    drawLeaf(c, {0, 16, 0}, {i * 3.0, 22.0 - std::abs(i) * 2, 0}, {1, 0, 0}, 1.4, matte(Cyan));
}
void addFin(Canvas& c) { drawLeaf(c, {-1, 15, 0}, {-5, 21, 0}, {1, 0, 0}, 3, matte(Cyan)); }
void addAntenna(Canvas& c)
{
  for (int i = -1; i <= 1; i++) c.ball({{i * 4.0, 9, 6.2 - std::abs(i) * 1.2}, 1}, glossy(Gold), 0.5); // rivets
  c.capsule({{0, 16, 0}, 0.7}, {{0, 20, 0}, 0.7}, glossy(Steel), 0.5);
  c.ball({{0, 20.5, 0}, 1.4}, glossy(Red), 0.5);
}
void addBatEars(Canvas& c)
{
  for (double z : {-3.0, 3.0}) drawLeaf(c, {1, 14, z}, {-2, 21, z * 2}, {1, 0, 0}, 2, matte(Purple));
}
void addSprout(Canvas& c)
{
  for (double way : {-1.0, 1.0}) drawLeaf(c, {0, top, 0}, {6 * way, top + 4, 0}, {-0.3 * way, 1, 0}, 2.4, matte(Lime));
}

struct EggRow {
  std::string_view name;
  Ramp shell, marks;
  Pattern pattern;
  double scale;
  void (*addOrnament)(Canvas&);
};
constexpr EggRow eggs[] = {
    // in the order of Family
    {"Regular", Cream, Green, Spots, 1.25, addNothing},  {"Dragon", Red, Gold, Stripes, 1.7, addHorns},
    {"Beast", Orange, Brown, Spots, 1.25, addRoundEars}, {"Insect", Lime, Green, Bands, 1.7, addFeelers},
    {"Holy", White, Gold, Saddle, 1.7, addWings},        {"Bird", Cyan, White, Bands, 1.7, addCrest},
    {"Aquatic", Blue, Teal, Stripes, 1.7, addFin},       {"Machine", Steel, Orange, Segments, 1.7, addAntenna},
    {"Dark", Dark, Magenta, Spots, 1.25, addBatEars},    {"Plant", Green, Pink, Spots, 1.25, addSprout},
};
static_assert(std::size(eggs) == size_t(Family::count));

}

std::string_view eggName(Family family) { return eggs[int(family)].name; }

void drawEgg(Canvas& canvas, Image& image, Family family, int x, int y, double zoom)
{
  const EggRow& egg = eggs[int(family)];
  drawShadow(image, x, y, int(8 * zoom), std::max(2, int(2 * zoom)), 0.4);
  drawBuilt(
      canvas, image, {0.4, 0.2}, x, y,
      [&](Canvas& c) {
        Frame shell = Frame{.origin = {0, 8.4, 0}}.pitched(0.12);
        c.ellipsoid(shell, {7, 8.6, 7}, patterned(glossy(egg.shell), egg.pattern, egg.marks, egg.scale), 0.5);
        egg.addOrnament(c);
      },
      zoom);
}

}
