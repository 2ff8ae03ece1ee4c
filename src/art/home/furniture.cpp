// What stands in the home room.
#include "art/base/dice.h"
#include "art/home/room.h"
#include "art/paint/details.h"
#include "art/text/tags.h"

namespace art {

constexpr View eyeLevel{0.35, 0.15};
constexpr double furnitureLine = 0.8;
constexpr Colour wood = rgb(0x9c6438), woodLight = rgb(0xe8b880), woodMiddle = rgb(0xc08a56), woodLine = rgb(0x5a3420);

static void drawBooks(Image& image, int left, int right, int foot, Dice& dice)
{
  for (int x = left; x < right - 7; x++) {
    int width = 4 + dice.below(4), height = 14 + dice.below(9);
    if (dice.below(9)) {
      Ramp cover = dice.pick({Red, Blue, Green, Gold, Purple, Teal, Crimson, Navy});
      image.fill(x, foot - height, width, height, colour(cover, Shadow));
      image.fill(x, foot - height, 1, height, colour(cover, Base));
      image.fill(x, foot - height + 3, width, 1, colour(cover, Light)); // title
    }
    x += width;
  }
}

void drawBookshelf(Image& image, int x, int y)
{
  constexpr int width = 58, height = 124, shelf = 30;
  image.fill(x, y, width, height, woodLine);
  image.fill(x + 1, y + 1, width - 2, height - 2, wood);
  image.fill(x + 4, y + 4, width - 8, height - 8, rgb(0x4a2a1c));
  Dice dice(4);
  for (int row = y + shelf; row < y + height; row += shelf) {
    drawBooks(image, x + 6, x + width - 4, row, dice);
    image.fill(x + 2, row, width - 4, 4, woodMiddle);
    image.fill(x + 2, row, width - 4, 1, woodLight);
  }
  image.fill(x - 2, y - 3, width + 4, 5, rgb(0xd8a468)); // top
  image.fill(x - 2, y + 1, width + 4, 1, woodLine);
}

void drawFramedPicture(Image& image, int x, int y, const Cutout& portrait)
{
  drawPlate(image, {x, y, 46, 36}, {woodLine, rgb(0xffd95a), rgb(0x8fcbe0), rgb(0xb87a1a), 1});
  image.fill(x + 2, y + 22, 42, 12, colour(Green, Base));
  image.draw(portrait.image, x + 23 - portrait.groundX, y + 31 - portrait.groundY);
}

void drawDoor(Image& image, int x, int y)
{
  constexpr int width = 62;
  int height = floorLine - y;
  image.fill(x - 6, y - 6, width + 12, height + 6, woodLine);
  image.fill(x - 5, y - 5, width + 10, height + 5, woodLight);
  image.fill(x - 1, y - 1, width + 2, height + 1, woodLine);
  image.fill(x, y, width, height, woodMiddle);
  for (int row : {8, 68})
    for (int column : {7, 34}) { // panels, sunk in
      image.fill(x + column, y + row, 21, 52, wood);
      image.fill(x + column, y + row, 21, 1, woodLine);
      image.fill(x + column, y + row, 1, 52, woodLine);
      image.fill(x + column, y + row + 51, 21, 1, woodLight);
    }
  image.fill(x + 3, y + 62, 4, 4, rgb(0xffd95a)); // knob
  image.fill(x + 3, y + 65, 4, 1, rgb(0x7a4414));
}

void drawPottedFern(Canvas& canvas, Image& image, int x, int y)
{
  drawBuilt(canvas, image, eyeLevel, x, y, [](Canvas& c) {
    c.capsule({{0, 0, 0}, 4.5}, {{0, 6, 0}, 5.6}, glossy(Orange), furnitureLine);
    for (int i = 0; i < 11; i++) {
      double angle = i * fullCircle / 11;
      Vec3 tip{std::cos(angle) * 16, 15 + i % 3 * 4.5, std::sin(angle) * 8};
      drawLeaf(c, {0, 7, 0}, tip, unit({-std::sin(angle), 0.8, 0.3}), 3.2, matte(i & 1 ? Green : Lime));
    }
  });
}

void drawFlowers(Canvas& canvas, Image& image, int x, int y)
{
  drawBuilt(canvas, image, eyeLevel, x, y, [](Canvas& c) {
    c.capsule({{0, 0, 0}, 3.4}, {{0, 5, 0}, 4}, glossy(Crimson), furnitureLine);
    for (int i = -2; i <= 2; i++) {
      double height = 13 - std::abs(i);
      c.capsule({{0, 5, 0}, 0.8}, {{i * 3.0, height - 1, 0}, 0.5}, matte(Green), furnitureLine);
      c.ball({{i * 3.2, height, 1}, 2.2}, glossy(i & 1 ? Yellow : Pink), furnitureLine);
    }
  });
}

void drawBasket(Canvas& canvas, Image& image, int x, int y)
{
  drawShadow(image, x, y + 2, 30, 8);
  drawBuilt(canvas, image, {0, 0.45}, x, y, [](Canvas& c) {
    c.ellipsoid({.origin = {0, 2.5, 0}}, {21, 2.5, 9}, matte(Cream), furnitureLine); // cushion
    int rim = c.newSurface(furnitureLine);
    for (int i = 0; i < 26; i++) {
      double angle = i * fullCircle / 26, low = angle > 1.1 && angle < 2.04 ? 0.5 : 1; // the pet climbs in here
      c.ball({{std::cos(angle) * 23, 2 + 3 * low, std::sin(angle) * 10}, 3 + 1.2 * low}, matte(Crimson, i & 1 ? 0 : -1),
             rim);
    }
  });
}

void drawToyChest(Canvas& canvas, Image& image, int x, int y)
{
  drawShadow(image, x, y, 26, 6);
  drawBuilt(canvas, image, {0.15, 0.35}, x, y, [](Canvas& c) {
    c.box({.origin = {0, 9, 0}}, {20, 9, 9}, matte(Blue), 0.6);
    for (double side : {-16.0, 16.0}) c.box({.origin = {side, 9, 9.2}}, {1.6, 9, 0.3}, matte(Gold), 0.3);
    c.capsule({{-17, 18, 0}, 4}, {{17, 18, 0}, 4}, matte(Gold, -1), 0.6); // toys look out
    c.ball({{-9, 22, 2}, 5}, patterned(glossy(Red), Stripes, White, 1.5), 0.6);
    c.ball({{10, 22, 0}, 4.5}, matte(Brown), 0.6);
    for (double ear : {6.5, 13.5}) c.ball({{ear, 26, 0}, 2}, matte(Brown), 0.6);
    c.ellipsoid({.origin = {10.5, 21, 4}}, {2, 1.6, 1.4}, matte(Cream), 0.3);
  });
}

void drawTable(Canvas& canvas, Image& image, int x, int y)
{
  drawBuilt(canvas, image, {0, 0.3}, x, y, [](Canvas& c) {
    for (double leg : {-88.0, 88.0}) c.box({.origin = {leg, 13, 4}}, {4, 13, 4}, matte(Brown), 0.6);
    c.box({.origin = {0, 27, 0}}, {102, 2, 13}, matte(Brown, 1), 0.6);
    c.box({.origin = {0, 29.6, 1}}, {88, 0.6, 12.4}, matte(White), 0.3); // cloth
    c.box({.origin = {0, 25, 13.6}}, {88, 4, 0.4}, matte(White, -1), 0.3);
  });
}

}
