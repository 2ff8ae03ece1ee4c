#include "art/island/island.h"

#include "art/ground/areas.h"
#include "art/island/lands.h"

namespace art {
namespace {

constexpr int cellSize = 12, cliffHeight = 6;
constexpr char sea = '~';

bool isSea(const Areas& areas, int x, int y) { return areas.at(x, y).kind == sea; }

Colour seaColour(const Areas& areas, int x, int y)
{
  for (int up = 1; up <= cliffHeight; up++) // southern coasts fall off steeply
    if (!isSea(areas, x, y - up)) return rgb(up == cliffHeight ? 0x5c442c : (x * 3 + y) % 7 < 2 ? 0x7a5a3c : 0x94704a);
  float coast = areas.at(x, y).border;
  if (coast < 5) return rgb(0xb8ecec);
  if (coast < 11) return rgb(0x6cd0dc);
  if (coast < 26) return rgb(0x48b4d4);
  return rgb(noise(x * 0.02, y * 0.04, 12) > 0.55 ? 0x3a9cc8 : 0x4090c4);
}

Colour landColour(const Areas& areas, int x, int y)
{
  const Place& place = areas.at(x, y);
  const Land& land = landOf(place.kind);
  if (place.beyond == sea && place.border < 3) return land.shore;
  return noise(x * 0.05, y * 0.07, 9) > 0.5 ? land.light : land.dark;
}

void drawRipples(const Areas& areas, Image& image, Dice& dice)
{
  for (int i = 0; i < 90; i++) {
    int x = dice.below(image.width), y = dice.below(image.height);
    if (!isSea(areas, x, y) || areas.at(x, y).border < 18) continue;
    image.fill(x, y, 5, 1, rgb(0x9cdcec));
    image.fill(x + 2, y + 1, 5, 1, rgb(0x6cc4dc));
  }
}

// Row by row from the back, so that near peaks stand before far ones.
void drawCovers(const Areas& areas, const std::vector<Fixture>& stops, Image& image, Dice& dice)
{
  constexpr int step = 7, room = 17;
  auto isFree = [&](int x, int y) {
    for (auto [right, down] : {std::pair{-7, 0}, {7, 0}, {0, 3}, {0, -9}})
      if (isSea(areas, x + right, y + down)) return false;
    for (const Fixture& stop : stops)
      if (std::abs(stop.x - x) < room && std::abs(stop.y - y + 3) < room) return false;
    return true;
  };
  for (int top = 0; top < image.height; top += step)
    for (int left = 0; left < image.width; left += step) {
      int x = left + dice.below(step), y = top + dice.below(5);
      if (isSea(areas, x, y)) continue;
      const Land& land = landOf(areas.at(x, y).kind);
      if (dice.below(100) < land.density && isFree(x, y)) drawCover(image, land, x, y, dice);
    }
}

}

Image drawIsland(const Layout& island)
{
  Areas areas(island.ground, cellSize, 8, island.seed);
  Image image(areas.width, areas.height);
  for (int y = 0; y < image.height; y++)
    for (int x = 0; x < image.width; x++)
      image.at(x, y) = isSea(areas, x, y) ? seaColour(areas, x, y) : landColour(areas, x, y);
  Dice dice(island.seed);
  drawRipples(areas, image, dice);
  drawCovers(areas, island.all("stop"), image, dice);
  return image;
}

}
