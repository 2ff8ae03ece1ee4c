#include "art/scene/tower.h"

#include "art/parts/window.h"
#include "art/scene/scenery.h"

#include <cmath>

namespace art {

namespace {

constexpr int floorHeight = 24, groundHeight = 16;

uint32_t scatter(int a, int b) { return (uint32_t(a) * 2654435761u ^ uint32_t(b) * 40503u) * 2246822519u >> 12; }

void drawSky(Image& view, int steps)
{
  constexpr uint32_t bands[] = {0x141040, 0x201858, 0x34246c, 0x54307c, 0x844484, 0xc4647c};
  int count = int(std::size(bands)), high = view.height / count + 1;
  for (int i = 0; i < count; i++) view.fill(0, i * high, view.width, high, rgb(bands[i]));
  for (int i = 0; i < 46; i++) {
    bool twinkles = (steps / 8 + i) % 9 == 0;
    view.set(int(scatter(i, 1) % 997) % view.width, int(scatter(i, 77) % 991) % (4 * high),
             twinkles ? white : rgb(0x9890d0));
  }
}

void drawCloud(Image& view, int x, int y, int length, Colour light, Colour dark)
{
  for (int i = 0; i < length; i++) {
    double along = (i + 0.5) / length;
    int high = int(std::sqrt(std::sin(along * 3.1416)) * (5 + 6 * ridge(i / 9., uint32_t(length))));
    view.fill(x + i, y - high, 1, high, light);
    view.fill(x + i, y - std::min(high, 2), 1, std::min(high, 2) + 1, dark);
  }
}

// A round wall, lit from the left, from `top` down.
void drawDrum(Image& view, int top, int height, int half, Ramp ramp, bool hasJoints)
{
  for (int y = 0; y < height; y++)
    for (int x = -half; x < half; x++) {
      double across = (x + 0.5) / half;
      int tone = across < -0.82 ? Base : across < -0.35 ? Light : across < 0.3 ? Base : across < 0.72 ? Shadow : Deep;
      int round = int((std::asin(across) + 2) * 26) + y / 5 * 6;
      if (hasJoints && (y % 5 == 4 || round % 12 == 0)) tone = std::max(tone - 1, int(Deep));
      bool isEdge = x == -half || x == half - 1 || (!hasJoints && y == height - 1);
      view.set(view.width / 2 + x, top + y, colour(ramp, isEdge ? Outline : Tone(tone)));
    }
}

void drawArch(Image& view, int centre, int bottom, int half, int height, Colour inside)
{
  for (auto [more, tone] : {std::pair{1, night}, {0, inside}})
    for (int x = -half - more; x < half + more; x++) {
      int high = height + more - half + int(std::sqrt(std::max(0., std::pow(half + more, 2) - std::pow(x + 0.5, 2))));
      view.fill(centre + x, bottom - high, 1, high, tone);
    }
}

void drawFloor(Image& view, int floor, int bottom, bool hasBalcony)
{
  int centre = view.width / 2, half = 22 + bottom * 14 / view.height; // narrower with the distance
  drawDrum(view, bottom - floorHeight, floorHeight, half, Steel, true);
  drawDrum(view, bottom - floorHeight, 4, half + 2, Navy, false);
  if (floor == 0) return drawArch(view, centre, bottom, 8, 18, colour(Gold, Light));
  for (int side : {-1, 0, 1}) {
    bool isLit = hasBalcony || scatter(floor, side + 5) % 3 > 0;
    drawArch(view, centre + side * half * 6 / 10, bottom - 5, side ? 2 : 3, 11,
             isLit ? colour(hasBalcony ? Gold : Cyan, Light) : colour(Navy, Deep));
  }
}

}

void drawTower(Image& image, Box window, int floor, int steps)
{
  Image view(window.width, window.height);
  drawSky(view, steps);
  auto drift = [&](int from, int slowness) { return (from + steps / slowness) % (view.width + 70) - 70; };
  drawCloud(view, drift(40, 9), 84, 56, rgb(0x6c509c), rgb(0x543c84));
  drawCloud(view, drift(160, 7), 132, 64, rgb(0xa468a0), rgb(0x845090));

  int base = floor ? view.height / 2 + 24 : view.height - groundHeight; // where that floor stands
  for (int up = floor ? -3 : 0; base - up * floorHeight > 0; up++)
    drawFloor(view, floor + up, base - up * floorHeight, floor && up == 0);
  if (floor) {
    drawDrum(view, base - 3, 6, 39, Gold, false);
    drawLabel(view, view.width / 2, base + 7, "Floor " + std::to_string(floor), Navy, "flag");
  } else {
    for (int x = 0; x < view.width; x++) {
      int top = base - int(ridge(x / 14., 3) * std::abs(x - view.width / 2) / 6);
      view.fill(x, top, 1, view.height, colour(Green, Deep));
      view.fill(x, top, 1, 2, colour(Green, Shadow));
    }
    for (int y = 0; y < groundHeight; y++)
      view.fill(view.width / 2 - 8 - y, base + y, 16 + 2 * y, 1, colour(Tan, y % 4 == 3 ? Shadow : Base));
  }
  drawCloud(view, drift(90, 5), 44, 68, rgb(0xb0a0d8), rgb(0x8474b8));
  for (int y = 0; y < 30; y++) shade(view, {0, y, view.width, 1}, rgb(0x141040), (5 - y / 6) * 0.17);

  image.fill(window.x - 1, window.y - 1, window.width + 2, window.height + 2, night);
  image.draw(view, window.x, window.y);
}

}
