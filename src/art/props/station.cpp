#include "art/props/station.h"

#include "art/ground/areas.h"
#include "art/text/tags.h"

namespace art {
namespace {

constexpr int platformWidth = 112;

constexpr int slab = 14, top = 15, height = 22;

void drawPlatform(Image& image, int x, int y, const Soil& soil)
{
  for (int row = 0; row < height; row++)
    for (int column = 0; column < platformWidth; column++) {
      Colour stone = rgb((column / slab + row / 5) % 2 ? 0xa8b4bc : 0xb4c0c6);
      if (column % slab == 0) stone = rgb(0x98a2ae);
      if (row == 0) stone = rgb(0xe0e8ec); // edge
      if (row >= top) stone = rgb(row == top || row == height - 1 ? 0x4c566c : 0x6c7888); // front
      image.set(x + column, y + row, mix(stone, soil.usual, 0.15));
    }
}

// Snow, sand or grass: it lies against the front, and on the slabs most at both ends.
void drawDrift(Image& image, int x, int y, const Soil& soil)
{
  if (isBuilt(soil.texture)) return;
  for (int column = 0; column < platformWidth; column++) {
    double end = std::abs(column * 2.0 / platformWidth - 1), lumps = noise(column * 0.13, 5, seedFrom(soil.name));
    int high = int(lumps * 5 - 2 + end * end * 4);
    for (int row = 0; row < high; row++)
      image.set(x + column, y + height - 1 - row, row == high - 1 ? soil.light : soil.usual);
    for (int row = 1; row < top; row++) {
      auto lies = [&](int at) { return noise(column * 0.07, at * 0.16, seedFrom(soil.name) + 1) + end * 0.5 > 0.86; };
      if (lies(row)) image.set(x + column, y + row, lies(row + 1) ? soil.light : soil.dark);
    }
  }
}

void drawSnowOn(Image& image, int left, int right, int y)
{
  for (int x = left; x < right; x++) {
    bool isEnd = x == left || x == right - 1;
    int rises = isEnd ? 1 : noise(x * 0.1, 3, 7) > 0.5 ? 3 : 2, hangs = 1 + int(noise(x * 0.3, 9, 7) * 3);
    image.fill(x, y - rises - 1, 1, rises + 1, rgb(0x5c74a4));
    if (isEnd) continue;
    image.fill(x, y - rises, 1, rises + hangs, rgb(0xf6f8fe));
    image.fill(x, y + hangs, 1, 1, rgb(0xb4c4e0));
  }
}

void buildTrolley(Canvas& c)
{
  c.box({.origin = {0, 12, 0}}, {24, 9, 8}, matte(Red), 0.4);
  c.box({.origin = {0, 22.5, 0}}, {26, 1.8, 9}, matte(Cream), 0.4);
  for (int i = -2; i <= 2; i++) // four windows and a door
    c.box({.origin = {i * 9.2, 15, 8.2}}, {3.3, 3.8, 0.4}, i == 1 ? matte(Brown) : glossy(Cyan), 0.4);
  c.box({.origin = {0, 6.5, 8.3}}, {24, 1, 0.3}, matte(Gold), 0.4);
  for (double x : {-14.0, 14.0}) c.ellipsoid({.origin = {x, 3, 8}}, {3.6, 3.6, 1.2}, glossy(Char), 0.4);
  c.ball({{24.5, 8, 4}, 1.8}, glossy(Yellow, 1), 0.4); // headlight
  c.capsule({{0, 24, 0}, 0.8}, {{0, 29, 0}, 0.8}, glossy(Steel), 0.4);
}

void buildPost(Canvas& c)
{
  c.capsule({{0, 0, 0}, 2.4}, {{0, 58, 0}, 2.2}, matte(Teal), 1.0); // up to the beam
  c.ball({{0, 60, 0}, 3.4}, glossy(Yellow, 1), 1.0);
}

}

void drawRails(Image& image, int left, int right, int y)
{
  for (int sleeper = left; sleeper + 5 <= right; sleeper += 9) {
    image.fill(sleeper, y, 5, 13, rgb(0x7a5a3c));
    image.fill(sleeper, y, 5, 2, rgb(0xa07c50));
  }
  for (int rail : {2, 9}) {
    image.fill(left, y + rail, right - left, 1, rgb(0xd4e0ea));
    image.fill(left, y + rail + 1, right - left, 1, rgb(0x586c8c));
  }
  for (int end : {left, right}) { // nobody should roll on into the woods
    image.fill(end - 3, y - 4, 7, 17, rgb(0x3a1c10));
    for (int stripe = 0; stripe < 5; stripe++)
      image.fill(end - 2, y - 3 + stripe * 3, 5, 3, rgb(stripe & 1 ? 0xfff6e0 : 0xd4383c));
  }
}

void drawStation(Canvas& canvas, Image& image, int x, int y, std::string_view destination, const Soil& soil)
{
  const bool isSnowy = soilOf('*').name == soil.name;
  drawPlatform(image, x + 20, y + 21, soil);
  drawDrift(image, x + 20, y + 21, soil);
  drawBuilt(canvas, image, {0, 0.5}, x + 78, y + 15, buildTrolley);
  if (isSnowy) drawSnowOn(image, x + 52, x + 104, y - 11);
  for (int post : {24, 128}) {
    drawShadow(image, x + post, y + 40, 5, 3);
    drawBuilt(canvas, image, {0.3, 0.4}, x + post, y + 40, buildPost);
  }
  int width = std::max(84, textFont.width(destination) + 16);
  image.fill(x + 26, y - 15, 100, 2, tealSign.dark); // the beam between the posts
  drawPlate(image, {x + 76 - width / 2, y - 31, width, 17}, tealSign);
  write(image, x + 76, y - 26, destination, inCentre);
  if (isSnowy) drawSnowOn(image, x + 78 - width / 2, x + 74 + width / 2, y - 31);
}

}
