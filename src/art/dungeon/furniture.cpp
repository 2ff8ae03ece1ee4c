// What stands in chambers, and on no map.
#include "art/dungeon/tile_set.h"
#include "art/paint/details.h"

namespace art {

namespace {

// Builds the furniture and lamp posts of chambers from simple solids on a canvas, standing on
// height 0. Furniture is found by its letter, in a table that ties it to its drawing function,
// shadow and view; letters not listed there are passed on to propOf. The drawing functions roll
// dice for sizes, turns or colours, so two pieces of one sort can differ. Lamp posts use no dice:
// they are chosen by kind, and a frame from 0 to 3 moves their light.
void stalagmites(Canvas& c, Dice& dice, Ramp stone)
{
  // Place aside, height, depth and width at the foot. The tip strays by up to 2 and the height by
  // a fifth, so the tallest comes out between 23.2 and 34.8.
  constexpr double cones[][4] = {{-7, 15, 2, 4.5}, {1, 29, -2, 6}, {8, 11, 3, 4}};
  for (auto [x, height, z, width] : cones)
    c.capsule({{x, 1, z}, width}, {{x + dice.between(-2, 2), height * dice.between(0.8, 1.2), z}, 0.8},
              patterned(matte(stone), Bands, darkerNeighbour(stone), 2), 1.0);
}
void drawDripstone(Canvas& c, Dice& dice) { stalagmites(c, dice, Grey); }
void drawIceSpikes(Canvas& c, Dice& dice) { stalagmites(c, dice, Ice); }

void drawCinders(Canvas& c, Dice& dice)
{
  for (int i = 0; i < 4; i++) {
    double size = dice.between(3, 4.5), height = dice.between(3, 12);
    // A box is given by its middle and half its size. The same height in both places therefore
    // sets its foot on the floor.
    c.box(Frame{.origin = {i * 6 - 9.0, height, i % 2 * 5.0}}.turnedToViewer(dice.between(0, 1.5)),
          {size, height, size}, matte(Char, i % 2), 0.7);
  }
}

void drawUrns(Canvas& c, Dice& dice)
{
  for (auto [x, size] : {std::pair{-5.0, 1.0}, {8.0, 0.66}}) {
    // The frame scales what is drawn within it, but drawRing takes plain lengths, so the radii of
    // the rings are multiplied by size by hand. The smaller urn stands further forward.
    Frame urn{.origin = {x, 0, x / 2}, .scale = size};
    Ramp clay = dice.pick({Orange, Teal, Skin});
    c.ball(urn, {0, 8, 0, 8}, cut(matte(clay, -1), {{0, 1, 0}, -0.95, 0}), 0.8);
    drawRing(c, urn.at(0, 9, 0), {7.6 * size, 0, 0}, {0, 0, 7.6 * size}, 0.9, matte(Gold), 0.5);
    c.capsule(urn, {0, 14, 0, 3.4}, {0, 17, 0, 3.4}, matte(clay, -1), 0.8);
    drawRing(c, urn.at(0, 20, 0), {3.8 * size, 0, 0}, {0, 0, 3.8 * size}, 1.2, matte(clay), 0.5);
  }
}

// A beast that keeps watch.
void drawStatue(Canvas& c, Dice& dice)
{
  c.box({.origin = {0, 4, 0}}, {10, 4, 8}, matte(Tan), 0.6);
  int stone = c.newSurface(1.2);
  c.capsule({{0, 13, -2}, 7}, {{0, 21, 0}, 5}, matte(Cream), stone);
  c.ball({{0, 30, 2}, 6}, matte(Cream), 1.0);
  c.ball({{0, 28, 7}, 2.8}, matte(Cream), 0.8);
  // Picked once before the loop, so that both eyes match.
  Ramp eyes = dice.pick({Cyan, Red});
  for (double side : {-1.0, 1.0}) {
    c.capsule({{side * 3.4, 19, 4}, 2.2}, {{side * 3.4, 9, 6}, 2.4}, matte(Cream), 0.8);
    drawSpike(c, {{side * 4, 34, 1}, 2.4}, {side * 6, 42, 0}, matte(Cream));
    c.ball({{side * 2.8, 31.6, 7}, 1.1}, glossy(eyes, 1), 0.3);
  }
  drawRing(c, {0, 24, 1}, {5, 0, 0}, {0, -1, 5}, 1.2, glossy(Gold), 0.5);
}

void drawCoffin(Canvas& c, Dice& dice)
{
  c.box({.origin = {0, 4, 0}}, {15, 4, 7}, matte(Grey, -1), 0.6);
  // Two of the three entries leave the lid straight, the third sets it ajar. Its underside is at
  // 9.4 - 1.4 = 8, the top of the chest, and the cross is placed from the lid's frame so that it
  // turns along.
  Frame lid = Frame{.origin = {0, 9.4, 0}}.turnedToViewer(dice.pick({0., 0., 0.25}));
  c.box(lid, {16.5, 1.4, 8}, matte(Grey), 0.6);
  c.box(lid.moved(0, 1.8), {10, 0.4, 1.2}, matte(Gold, -1), 0.3);
  c.box(lid.moved(-4, 1.8), {1.2, 0.4, 5}, matte(Gold, -1), 0.3);
}

void drawPumpkin(Canvas& c, Dice&)
{
  for (double x : {-5.0, 5.0, 0.0}) c.ellipsoid({.origin = {x, 7, x == 0 ? 1.5 : 0}}, {5.5, 7, 7}, matte(Orange), 0.7);
  c.capsule({{0, 13, 0}, 1.5}, {{2, 18, 0}, 1}, matte(Green, -1), 0.6);
  // One surface without lines for eyes and mouth. They lie at depth 10, since the middle rib
  // bulges out to 8.5 and would swallow them further back.
  int face = c.newSurface(neverLine);
  for (double x : {-3.6, 3.6})
    c.triangle({{x - 2, 9, 10}, 1}, {{x + 2, 9, 10}, 1}, {{x, 13, 10}, 1}, glossy(Yellow, 1), face);
  c.triangle({{-5, 7.5, 10}, 1}, {{5, 7.5, 10}, 1}, {{0, 4, 10}, 1}, glossy(Yellow, 1), face);
}

void drawRack(Canvas& c, Dice& dice)
{
  // Three to five shelves of 7 each, plus 2 for the case: 23 to 37 high. The shelf fronts below
  // use the same 7.
  int shelves = 3 + dice.below(3);
  c.box({.origin = {0, shelves * 3.5 + 1, 0}}, {10, shelves * 3.5 + 1, 6}, matte(Steel, -1), 0.6);
  for (int shelf = 0; shelf < shelves; shelf++) {
    c.box({.origin = {0, 4.5 + shelf * 7, 6}}, {8.4, 2.4, 0.6}, matte(Char), 0.3);
    for (double x : {-6.0, -3.0, 5.0})
      c.box({.origin = {x, 4.5 + shelf * 7, 7}}, {0.9, 0.9, 0.3}, glossy(dice.pick({Lime, Cyan, Cyan, Red}), 2),
            neverLine);
  }
}

void drawChip(Canvas& c, Dice& dice)
{
  c.box({.origin = {0, 4, 0}}, {12, 2, 8}, matte(Char), 0.6);
  c.box({.origin = {0, 6.2, 0}}, {5, 0.3, 3.4}, glossy(dice.pick({Cyan, Gold})), 0.3);
  for (int pin = -2; pin <= 2; pin++)
    c.capsule({{pin * 4.6, 4, 8.4}, 1}, {{pin * 4.6, 0, 10.5}, 0.9}, glossy(Gold), 0.4);
}

// Pieces of the floor that have forgotten to lie.
void drawLooseCubes(Canvas& c, Dice& dice)
{
  double height = 0;
  for (double size : {6.5, 4.2, 2.4}) {
    // The middles come to 14, 23.4 and 29.2. Even tilted, the largest cube reaches less than 12
    // down from its middle, so the pile floats.
    height += size * 2 + 1;
    Frame cube{.origin = {dice.between(-5, 5), height, 0}};
    c.box(cube.turnedToViewer(dice.between(0.3, 1.2)).pitched(dice.between(-0.6, 0.6)), {size, size, size},
          matte(dice.pick({Purple, Magenta, Dark, Cyan})), 0.6);
  }
}

void drawFire(Canvas& c, Ball root, Ramp ramp, int frame)
{
  // One entry per frame, in radii of the root: at frame 0 a candle of 1.9 burns about 5.9 high, a
  // brazier of 4.2 about 13. A fifth frame would need a fifth entry in both.
  constexpr double leans[] = {-0.4, 0.1, 0.45, -0.05}, heights[] = {3.1, 3.7, 3, 3.5};
  drawFlame(c, root, root.centre + Vec3{leans[frame], heights[frame], 0} * root.radius, ramp);
}

}

const Prop& furnitureOf(char letter)
{
  constexpr View frontal{0.15, 0.45};
  // The number is half the width of the shadow, which isRoomFor keeps on dry floor; a wider piece
  // needs a larger one.
  static const Prop furniture[] = {
      {'(', "dripstone", drawDripstone, 12, frontal},  {')', "cinders", drawCinders, 14, frontal},
      {'[', "ice spikes", drawIceSpikes, 12, frontal}, {']', "urns", drawUrns, 13, frontal},
      {'{', "statue", drawStatue, 12, {0, 0.35}},      {'}', "coffin", drawCoffin, 18, {0.15, 0.6}},
      {'<', "pumpkin", drawPumpkin, 11, {0, 0.3}},     {'>', "rack", drawRack, 13, frontal},
      {'?', "chip", drawChip, 14, {0.15, 0.6}},        {'/', "loose cubes", drawLooseCubes, 8, frontal},
  };
  // This table is asked first, so a letter used here hides the same letter in propOf.
  auto found = std::ranges::find(furniture, letter, &Prop::letter);
  return found == std::end(furniture) ? propOf(letter) : *found;
}

void drawLampPost(Canvas& c, LampKind kind, Ramp flame, int frame)
{
  // Brighter in the two middle frames, so the light swells and fades once in four.
  int pulse = frame == 1 || frame == 2;
  switch (kind) {
  case LampKind::Lantern:
    c.box({.origin = {0, 9, 0}}, {1.8, 9, 1.8}, matte(Brown), 0.6);
    c.box({.origin = {0, 18.5, 0}}, {4.6, 0.8, 4}, matte(Char), 0.4);
    c.ellipsoid({.origin = {0, 23.5, 0}}, {3.8, 4.6, 3.8}, glossy(flame, 1 + pulse), 0.4);
    c.capsule({{0, 28.5, 0}, 3.4}, {{0, 32, 0}, 0.8}, matte(Char), 0.4);
    break;
  case LampKind::Toadstool:
    c.capsule({{0, 1, 0}, 3}, {{1, 18, 0}, 2}, matte(Cream), 0.8);
    c.ellipsoid({.origin = {1, 21, 0}}, {8.5, 5, 8}, patterned(glossy(flame, pulse), Spots, White, 2), 0.6);
    c.capsule({{-6, 0, 3}, 1.2}, {{-7, 6, 3}, 1}, matte(Cream), 0.6);
    // The small cap dims while the large one brightens.
    c.ellipsoid({.origin = {-7, 7.5, 3}}, {3.6, 2.2, 3.6}, glossy(flame, 1 - pulse), 0.6);
    break;
  case LampKind::Brazier:
    c.box({.origin = {0, 1.5, 0}}, {5.5, 1.5, 5}, matte(Char), 0.6);
    c.capsule({{0, 3, 0}, 2.8}, {{0, 13, 0}, 2}, matte(Char), 0.6);
    c.ellipsoid({.origin = {0, 15, 0}}, {6.6, 3.4, 6}, glossy(Gold, -1), 0.5);
    drawFire(c, {{0, 20, 1}, 4.2}, flame, frame);
    break;
  case LampKind::Crystal:
    c.box({.origin = {0, 4, 0}}, {5, 4, 5}, matte(Steel), 0.6);
    // Both ends rise together, so the crystal bobs without growing.
    drawCrystal(c, {0, 13. + pulse, 0}, {0, 34. + pulse, 0}, 5, flame);
    break;
  case LampKind::Shell:
    c.capsule({{0, 0, 0}, 3}, {{0, 13, 0}, 2.6}, patterned(matte(Brown), Bands, Tan, 2), 0.6);
    // The ribs fan out from one point and end at 24, 27, 28, 27 and 24, which rounds the rim.
    for (int rib = -2; rib <= 2; rib++)
      c.capsule({{0, 16, -1}, 1.5}, {{rib * 3.4, 28. - rib * rib, -3}, 2.4}, matte(Pink), 0.4);
    c.ball({{0, 20, 3}, 3.6}, glossy(flame, 1 + pulse), 0.4);
    break;
  case LampKind::Candles:
    c.box({.origin = {0, 4, 0}}, {7, 4, 5}, matte(Grey, -1), 0.6);
    for (int i = 0; i < 3; i++) {
      double x = i * 4.6 - 4.6, height = i == 1 ? 21 : 14 + i;
      c.capsule({{x, 9, 0}, 1.7}, {{x, height, 0}, 1.6}, matte(Cream), 0.5);
      // Each candle is one frame ahead of its neighbour; the remainder keeps the frame within
      // drawFire's four.
      drawFire(c, {{x, height + 4, 1}, 1.9}, flame, (frame + i) % 4);
    }
    break;
  case LampKind::Beacon:
    c.box({.origin = {0, 3, 0}}, {5.5, 3, 5}, matte(Steel, -1), 0.6);
    c.capsule({{0, 8, 0}, 2.8}, {{0, 27, 0}, 2.8}, glossy(flame, 1), 0.5);
    // The ring climbs the tube through 10, 14.5, 19 and 23.5, then starts again below.
    drawRing(c, {0, 10. + frame * 4.5, 0}, {4.4, 0, 0}, {0, 0, 4.4}, 0.8, glossy(White, 1), 0.3);
    c.box({.origin = {0, 30, 0}}, {4, 1.2, 4}, matte(Steel), 0.5);
    break;
  }
}

}
