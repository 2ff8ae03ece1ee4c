// Plants, from bushes to palms.
#include "art/paint/details.h"
#include "art/props/props.h"

namespace art {
namespace {

constexpr double tuftLine = 1.4;

// A ring of leafy balls around the trunk.
struct TuftRing {
  int count;
  Range<double> distance;
  double height;
  Range<double> radius;
  int shade;
};

void drawTufts(Canvas& c, Dice& dice, Ramp leaves, const TuftRing& ring)
{
  for (int i = 0; i < ring.count; i++) {
    double angle = (i + dice.between(0, 0.7)) * fullCircle / ring.count,
           distance = dice.between(ring.distance.from, ring.distance.to);
    Vec3 place{std::cos(angle) * distance, ring.height + dice.between(-1.5, 2.5), std::sin(angle) * distance * 0.85};
    c.ball({place, dice.between(ring.radius.from, ring.radius.to)}, matte(leaves, ring.shade), tuftLine);
  }
}

void drawTrunk(Canvas& c, double height, double thickness, Ramp bark = Brown)
{
  int wood = c.newSurface(tuftLine);
  c.capsule({{0, 0, 0}, thickness}, {{0, height, 0}, thickness * 0.8}, matte(bark), wood);
  for (double angle : {0.5, 2.6, 4.7})
    c.capsule({{0, 2, 0}, thickness * 0.6},
              {{std::cos(angle) * thickness * 1.7, 0, std::sin(angle) * thickness * 1.7}, 0.8}, matte(bark), wood);
}

void drawTiers(Canvas& c, int count, double width, Material needles, bool snowy)
{
  for (int i = 0; i < count; i++) {
    double bottom = 6 + i * 8, radius = width - i * width * 0.21;
    needles.shade = i & 1 ? 0 : -1;
    c.capsule({{0, bottom, 0}, radius}, {{0, bottom + 12, 0}, 0.6}, needles, 1.2);
    if (!snowy) continue;
    int snow = c.newSurface(neverLine);
    for (int patch = 0; patch < 5; patch++) {
      double angle = patch * 1.256 + i;
      Vec3 place{std::cos(angle) * radius * 0.72, bottom + radius * 0.6, std::sin(angle) * radius * 0.72};
      c.ellipsoid({.origin = place}, {radius * 0.45, radius * 0.3, radius * 0.4}, matte(White), snow);
    }
  }
}

}

void drawLeafyTree(Canvas& c, Dice& dice)
{
  Ramp leaves = dice.below(5) == 0 ? Lime : Green;
  drawTrunk(c, 14, 3.6);
  drawTufts(c, dice, leaves, {9, {8, 11}, 19, {6, 8}, -1});
  drawTufts(c, dice, leaves, {6, {4, 6}, 26, {6, 8}, 0});
  c.ball({{-1, 32, 0}, 7}, matte(leaves), tuftLine);
  if (dice.below(4)) return;
  for (int i = 0; i < 7; i++) // apples
    c.ball({{std::cos(i * 1.3) * 9, 24.0 + i % 3 * 3, 5 + std::sin(i * 1.3) * 5}, 1.7}, glossy(Red), tuftLine);
}

void drawFir(Canvas& c, Dice& dice)
{
  c.capsule({{0, 0, 0}, 2.6}, {{0, 8, 0}, 2.4}, matte(Brown), 1.2);
  drawTiers(c, 4, dice.between(12, 14), matte(Teal), false);
}

void drawSnowyFir(Canvas& c, Dice& dice)
{
  c.capsule({{0, 0, 0}, 2.6}, {{0, 8, 0}, 2.4}, matte(Brown), 1.2);
  drawTiers(c, 4, dice.between(11.5, 13.5), matte(Teal), true);
  c.ball({{0, 41, 0}, 2.4}, matte(White), neverLine);
}

void drawBush(Canvas& c, Dice& dice)
{
  for (int i = 0; i < 7; i++)
    c.ball({{dice.between(-9, 9), dice.between(3, 6), dice.between(-4, 4)}, dice.between(4, 5.6)}, matte(Green),
           tuftLine);
  if (dice.below(2)) return;
  Ramp blossom = dice.pick({Pink, Yellow, White});
  for (int i = 0; i < 5; i++) c.ball({{i * 4 - 8.0, dice.between(7, 10), 5}, 1.3}, matte(blossom), tuftLine);
}

void drawPalm(Canvas& c, Dice& dice)
{
  double bend = dice.between(0.8, 1.9) * (dice.below(2) ? 1 : -1);
  int wood = c.newSurface(tuftLine);
  Vec3 top;
  for (int i = 1; i <= 7; i++) { // rings of bark
    Vec3 next{i * i * bend * 0.2, i * 4.6, 0};
    c.capsule({top, 2.4}, {next, 2}, matte(Brown, i & 1), wood);
    top = next;
  }
  for (int i = 0; i < 9; i++) {
    double angle = i * fullCircle / 9 + 0.3;
    Vec3 out{std::cos(angle), 0, std::sin(angle)}, aside{-out.z, 0, out.x};
    Vec3 middle = top + out * 10 + Vec3{0, 4.5, 0}, tip = top + out * 19 + Vec3{0, -5, 0};
    int shade = out.z < -0.2 ? -1 : 0, frond = c.newSurface(0.7);
    for (double way : {-1.0, 1.0}) { // light on one side of the rib, dark on the other
      Vec3 edge = middle + aside * (3.6 * way) - Vec3{0, 1, 0};
      double light = way > 0 ? 0.9 : 0.25;
      c.triangle({top, light}, {middle, light}, {edge, light}, matte(Green, shade), frond);
      c.triangle({middle, light}, {tip, light}, {edge, light}, matte(Green, shade), frond);
    }
  }
  for (double x : {-2.0, 1.6}) c.ball({top + Vec3{x, -1.6, 2.6}, 2.2}, matte(Brown), 0.6); // coconuts
}

void drawCactus(Canvas& c, Dice& dice)
{
  Material skin = patterned(matte(Green), Stripes, Teal, 2);
  double height = dice.between(20, 27);
  c.capsule({{0, 0, 0}, 4}, {{0, height, 0}, 3.8}, skin, tuftLine);
  for (double way : {-1.0, 1.0}) {
    double root = dice.between(7, 13), up = dice.between(6, 10);
    int arm = c.newSurface(tuftLine);
    c.chain({}, {{way * 3, root, 0, 2.6}, {way * 9, root + 1, 0, 2.7}, {way * 9.5, root + up, 0, 2.5}}, skin, arm);
  }
  if (dice.below(2)) c.ball({{0.5, height + 3.6, 0}, 2.4}, matte(Pink), tuftLine);
}

// Stands on its roots in the wet and drips with moss.
void drawMangrove(Canvas& c, Dice& dice)
{
  int wood = c.newSurface(tuftLine);
  for (int i = 0; i < 6; i++) {
    double angle = i * 1.05 + 0.2;
    c.chain({},
            {{std::cos(angle) * 9, 0, std::sin(angle) * 7, 1},
             {std::cos(angle) * 5, 6, std::sin(angle) * 4, 1.3},
             {0, 10, 0, 2.2}},
            matte(Brown, -1), wood);
  }
  c.capsule({{0, 9, 0}, 3}, {{1, 22, 0}, 2.4}, matte(Brown, -1), wood);
  drawTufts(c, dice, Olive, {7, {8, 12}, 25, {5, 7}, -1});
  drawTufts(c, dice, Olive, {5, {3, 6}, 30, {6, 7.5}, 0});
  for (int i = 0; i < 6; i++) {
    double x = i * 4.4 - 11, drop = dice.between(5, 11);
    c.capsule({{x, 23, 8}, 1.5}, {{x, 23 - drop, 8.5}, 0.5}, matte(Green, -1), 0.8);
  }
}

void drawReeds(Canvas& c, Dice& dice)
{
  for (int i = 0; i < 9; i++) {
    double x = i * 2 - 8 + dice.between(-0.7, 0.7), height = dice.between(10, 19), z = dice.between(-3, 3);
    drawLeaf(c, {x, 0, z}, {x * 1.35, height, z}, {1, 0, 0}, 1.5, matte(i & 1 ? Green : Olive));
    if (i % 3 == 1)
      c.capsule({{x * 1.3, height - 1, z + 1}, 1.3}, {{x * 1.4, height + 4, z + 1}, 1.2}, matte(Brown), 0.8);
  }
}

void drawGiantMushroom(Canvas& c, Dice& dice)
{
  Ramp cap = dice.pick({Purple, Crimson, Teal, Orange});
  auto draw = [&](double x, double size) {
    c.capsule({{x, 0, 0}, 2.8 * size}, {{x * 1.1, 10 * size, 0}, 2.2 * size}, matte(Cream), tuftLine);
    Frame frame{.origin = {x * 1.1, 10 * size, 0}};
    Material skin = patterned(glossy(cap), Spots, Cream, 1.2);
    c.ellipsoid(frame, Vec3{9, 6.5, 9} * size, cut(skin, {{0, 1, 0}, -0.1}), tuftLine);
  };
  draw(0, dice.between(1, 1.25));
  draw(dice.below(2) ? 11 : -11, 0.55);
}

void drawAcacia(Canvas& c, Dice& dice)
{
  int wood = c.newSurface(tuftLine);
  c.capsule({{0, 0, 0}, 2.2}, {{1, 14, 0}, 1.8}, matte(Brown), wood);
  for (double way : {-1.0, 1.0}) c.capsule({{1, 13, 0}, 1.6}, {{way * 9, 23, 0}, 1}, matte(Brown), wood);
  for (int i = 0; i < 7; i++) { // a flat umbrella of leaves
    double angle = i * fullCircle / 7 + dice.between(0, 0.5);
    Frame tuft{.origin = {std::cos(angle) * 11, 25 + dice.between(-1, 1), std::sin(angle) * 8}};
    c.ellipsoid(tuft, {8.5, 3.2, 7}, matte(Olive, -1), tuftLine);
  }
  c.ellipsoid({.origin = {0, 28, 0}}, {11, 3.4, 8}, matte(Olive), tuftLine);
}

void drawCoral(Canvas& c, Dice& dice)
{
  Ramp ramp = dice.pick({Pink, Orange, Magenta, Violet});
  int branches = c.newSurface(tuftLine);
  for (int i = -2; i <= 2; i++) {
    double height = dice.between(13, 20) - std::abs(i) * 2;
    Vec3 fork{i * 3.6, height * 0.55, 0}, tip{i * 5.4, height, 0};
    c.chain({}, {{{i * 1.0, 0, 0}, 2.4}, {fork, 1.9}, {tip, 1.8}}, matte(ramp), branches);
    c.capsule({fork, 1.6}, {fork + Vec3{i < 0 ? 3.2 : -3.2, 5, 1}, 1.5}, matte(ramp), branches);
  }
}

void drawSeaweed(Canvas& c, Dice& dice)
{
  for (int i = 0; i < 5; i++) {
    double x = i * 3.4 - 7, height = dice.between(16, 30), bend = i & 1 ? 2.4 : -2.4;
    c.chain({},
            {{x, 0, 0, 1.5}, {x + bend, height * 0.35, 0, 1.9}, {x - bend, height * 0.7, 0, 1.7}, {x, height, 0, 0.4}},
            matte(i & 1 ? Teal : Green), tuftLine);
  }
}

void drawDeadTree(Canvas& c, Dice& dice)
{
  int wood = c.newSurface(tuftLine);
  double lean = dice.between(-3, 3);
  c.chain({}, {{0, 0, 0, 3}, {lean * 0.4, 12, 0, 2.3}, {lean, 24, 0, 1.6}, {lean * 1.6, 34, 0, 0.4}}, matte(Dark),
          wood);
  for (int i = 0; i < 5; i++) {
    double height = 12 + i * 4, way = i & 1 ? 1 : -1, reach = dice.between(7, 12);
    Vec3 root{lean * height / 26, height, 0}, bend = root + Vec3{way * reach * 0.6, 3, dice.between(-3, 3)};
    c.chain({}, {{root, 1.4}, {bend, 1}, {bend + Vec3{way * reach * 0.4, 6, 0}, 0.3}}, matte(Dark), wood);
  }
  for (double way : {-1.0, 1.0}) c.capsule({{0, 1, 0}, 2}, {{way * 5, 0, 2}, 0.6}, matte(Dark), wood);
}

}
