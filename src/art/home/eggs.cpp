#include "art/home/eggs.h"

#include "art/easel.h"
#include "art/paint/details.h"

#include <cassert>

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
    {"Regular", Cream, Green, Spots, 1.25, addNothing},
    {"Dragon", Red, Gold, Stripes, 1.7, addHorns},
    {"Beast", Orange, Brown, Spots, 1.25, addRoundEars},
    {"Insect", Lime, Green, Bands, 1.7, addFeelers},
    {"Holy", White, Gold, Saddle, 1.7, addWings},
    {"Bird", Cyan, White, Bands, 1.7, addCrest},
    {"Aquatic", Blue, Teal, Stripes, 1.7, addFin},
    {"Machine", Steel, Orange, Segments, 1.7, addAntenna},
    {"Dark", Dark, Magenta, Spots, 1.25, addBatEars},
    {"Plant", Green, Pink, Spots, 1.25, addSprout},
    // those that nobody sells twice
    {"First", Gold, White, Stripes, 1.7, addNothing},
    {"Krudros", Tan, Brown, Bands, 1.7, addNothing},
    {"Quoknish", Teal, Cyan, Spots, 1.25, addNothing},
    {"Bekrel", Pink, Crimson, Stripes, 1.7, addNothing},
    {"Treahova", Ice, Yellow, Bands, 1.7, addCrest},
    {"Hyshire", Crimson, Gold, Saddle, 1.7, addHorns},
    {"Deanix", White, Blue, Spots, 1.25, addNothing},
    {"Jyzrynquok", Char, Red, Segments, 1.7, addAntenna},
    {"Tevzova", Yellow, Lime, Spots, 1.25, addSprout},
    {"Chaotic", Violet, Dark, Stripes, 1.7, addBatEars},
    {"Chaos", Char, Magenta, Ribs, 1.7, addHorns},
};
static_assert(std::size(eggs) == eggKinds);

// Jagged lines around the shell, each longer than the one before.
void drawCracks(Canvas& c, int cracks, int shell)
{
  constexpr double start[] = {0.2, -1.1, 1.2}, height[] = {11, 8, 6.4};
  for (int crack = 0; crack < cracks; crack++)
    for (int i = 0; i < 16 + 6 * cracks; i++) {
      double turn = start[crack] + i * 0.05, y = height[crack] + std::abs(i % 6 - 3) * 0.9 - 1;
      double wide = 7.1 * std::sqrt(std::max(0.0, 1 - (y - 8.4) * (y - 8.4) / (8.6 * 8.6)));
      c.mark({std::sin(turn) * wide, y, std::cos(turn) * wide}, rgb(0x2a1820), shell);
    }
}

}

void drawEgg(Canvas& canvas, Image& image, int kind, int x, int y, double zoom, EggPose pose)
{
  assert(kind >= 1 && kind <= eggKinds);
  const EggRow& egg = eggs[kind - 1];
  drawBuilt(
      canvas, image, {0.4, 0.2}, x, y,
      [&](Canvas& c) {
        c.setPosture(-pose.lean, {0, 2, 0}, {});
        Frame shape = Frame{.origin = {0, 8.4, 0}}.pitched(0.12);
        int shell = c.newSurface(0.5);
        c.ellipsoid(shape, {7, 8.6, 7}, patterned(glossy(egg.shell), egg.pattern, egg.marks, egg.scale), shell);
        egg.addOrnament(c);
        drawCracks(c, pose.cracks, shell);
      },
      zoom);
}

void drawEgg(Canvas& canvas, Image& image, Family family, int x, int y, double zoom)
{
  drawShadow(image, x, y, int(8 * zoom), std::max(2, int(2 * zoom)), 0.4);
  drawEgg(canvas, image, int(family) + 1, x, y, zoom);
}

}

const Sprite& eggPicture(int kind, int cracks, double zoom)
{
  std::string name = "egg " + std::to_string(kind) + " " + std::to_string(cracks) + " " + std::to_string(zoom);
  return art::keptSprite(name, [=] {
    int half = int(15 * zoom), ground = int(25 * zoom);
    auto paint = [=](Image& image, int frame) {
      double lean = 0.24 * std::sin(frame * art::fullCircle / 8);
      art::drawEgg(art::easel(), image, kind, half, ground, zoom, {lean, cracks});
    };
    return SpriteRow{.size = {2 * half, ground + int(4 * zoom)},
                     .origin = {double(half), double(ground)},
                     .frames = 8,
                     .body = {half - 7.5 * zoom, ground - 17.5 * zoom, half + 7.5 * zoom, double(ground)},
                     .paint = paint};
  });
}
