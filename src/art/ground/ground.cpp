#include "art/ground/ground.h"

#include "art/base/bands.h"
#include "art/ground/hills.h"
#include "art/ground/soils.h"
#include "art/paint/stamp.h"

namespace art {
namespace {

constexpr int bankHeight = 7; // of the walls above water

// Every hand has its own.
struct Ground {
  const Areas& areas;
  uint32_t seed;
  mutable Hills widePatches{seed + 9}, smallPatches{seed + 10};
};

bool isWater(char letter) { return soilOf(letter).texture == Texture::Waves; }

// Wide and flat, as land is that one sees at a slant.
Colour patchColour(const Ground& g, const Soil& soil, int x, int y)
{
  double wide = g.widePatches.at(x * 0.015 + y * 0.008, y * 0.03 - x * 0.004);
  double height = wide * 0.75 + g.smallPatches.at(x * 0.04 - y * 0.02, y * 0.07) * 0.25;
  return height > 0.6 ? soil.light : height > 0.33 ? soil.usual : soil.dark;
}

int bladeAt(int x, int y) // its height
{
  constexpr int blades[] = {0, 2, 4, 1, 0, 3, 1, 0, 2, 5, 3, 1};
  return blades[(uint32_t(x) + scramble(uint32_t(y / 9))) % std::size(blades)];
}

// Slabs in rows that are shifted against each other, each in a tone of its own.
Colour tileColour(const Ground& g, const Soil& soil, int x, int y)
{
  constexpr int across = 18, down = 10;
  int row = y / down, column = (x + (row & 1) * across / 2) / across;
  if (y % down == 0 || (x + (row & 1) * across / 2) % across == 0) return mix(soil.dark, black, 0.12);
  uint32_t lot = scramble(row * 131u + column * 7u + g.seed) % 8;
  return lot == 0 ? soil.dark : lot < 3 ? soil.light : soil.usual;
}

Colour plankColour(const Ground& g, const Soil& soil, int x, int y)
{
  int board = x / 7;
  if (x % 7 == 0 || (y + board * 17) % 40 == 0) return mix(soil.dark, black, 0.3);
  return scramble(board + g.seed) % 3 ? soil.usual : soil.light;
}

// Dashes run along the middle of streets that are four letters wide, but not over crossings.
bool isMiddleOfStreet(const Ground& g, int x, int y)
{
  constexpr int half = 2 * cellSize, beyond = half + 4;
  float border = g.areas.at(x, y).border;
  if (border < half - 2 || border > half + 1) return false;
  auto kerb = [&](int right, int down) { return g.areas.at(x + right, y + down).kind != g.areas.at(x, y).kind; };
  return (kerb(0, -beyond) && kerb(0, beyond)) || (kerb(-beyond, 0) && kerb(beyond, 0));
}

Colour asphaltColour(const Ground& g, const Soil& soil, int x, int y)
{
  if ((x + y) / 9 % 2 && isMiddleOfStreet(g, x, y)) return rgb(0xe8e4d0);
  return scramble(x * 7919u + y * 977u) % 23 ? soil.usual : soil.light;
}

Colour innerColour(const Ground& g, const Soil& soil, int x, int y)
{
  switch (soil.texture) {
  case Texture::Blades: return patchColour(g, soil, x, y + bladeAt(x, y));
  case Texture::Tiles: return tileColour(g, soil, x, y);
  case Texture::Planks: return plankColour(g, soil, x, y);
  case Texture::Asphalt: return asphaltColour(g, soil, x, y);
  default: return patchColour(g, soil, x, y);
  }
}

// Looking down at a slant, one sees the wall of the far bank but not that of the near one.
Colour bankColour(const Ground& g, int x, int y)
{
  for (int up = 1; up <= bankHeight; up++) {
    const Place& above = g.areas.at(x, y - up);
    if (isWater(above.kind)) continue;
    const Soil& land = soilOf(above.kind);
    if (!land.bank) return 0;
    bool stone = (x * 3 + y) % 11 < 2;
    return up == 1 || up == bankHeight ? mix(land.bankLine, black, 0.15) : stone ? land.bankLine : land.bank;
  }
  return 0;
}

Colour groundColour(const Ground& g, int x, int y)
{
  const Place& place = g.areas.at(x, y);
  const Soil& soil = soilOf(place.kind);
  if (soil.texture == Texture::Waves)
    if (Colour bank = bankColour(g, x, y)) return bank;
  if (place.beyond) {
    int neighbour = soilOf(place.beyond).level;
    if (neighbour > soil.level && place.border < 2) return soil.foot ? soil.foot : soil.dark;
    if (neighbour < soil.level)
      for (const Band& band : soil.edge)
        if (place.border <= band.width) return band.colour;
  }
  return innerColour(g, soil, x, y);
}

const Trifle* pickTrifle(char soil, Dice& dice)
{
  int shares = 0;
  for (const Trifle& trifle : trifles)
    if (trifle.soils.find(soil) != trifle.soils.npos) shares += trifle.share;
  if (!shares) return nullptr;
  int lot = dice.below(shares);
  for (const Trifle& trifle : trifles)
    if (trifle.soils.find(soil) != trifle.soils.npos && (lot -= trifle.share) < 0) return &trifle;
  return nullptr;
}

bool lies(const Ground& g, const Trifle& trifle, char soil, int x, int y)
{
  const Place& place = g.areas.at(x, y);
  return place.kind == soil && place.border >= trifle.room && !(isWater(soil) && bankColour(g, x, y - 3));
}

void drawTrifle(Image& image, const Trifle& trifle, int x, int y)
{
  forEachPixel(trifle.picture,
               [&](int right, int down, char ink) { image.set(x + right, y + down, trifle.inks[ink - 'a']); });
}

// What grows or lies about keeps company, and leaves calm ground between. Water and pavements have them everywhere.
int triflesAt(const Ground& g, int x, int y, Dice& dice)
{
  if (soilOf(g.areas.at(x, y).kind).texture > Texture::Blades) return dice.chance(6);
  double company = g.smallPatches.at(x * 0.016 + 40, y * 0.02 + 40);
  return company > 0.62 ? 3 : company > 0.48 ? dice.chance(6) : dice.chance(2);
}

void strewTrifles(const Ground& g, Image& image)
{
  constexpr int square = 14;
  Dice dice(g.seed);
  for (int top = 0; top < image.height; top += square)
    for (int left = 0; left < image.width; left += square) {
      int x = left + dice.below(square), y = top + dice.below(square);
      char soil = g.areas.at(x, y).kind;
      const Trifle* trifle = pickTrifle(soil, dice);
      for (int i = trifle ? triflesAt(g, x, y, dice) : 0; i > 0; i--) {
        if (image.contains(x, y) && lies(g, *trifle, soil, x, y)) drawTrifle(image, *trifle, x, y);
        x += dice.below(15) - 7, y += dice.below(11) - 5;
      }
    }
}

}

Image drawGround(const Grid& grid, uint32_t seed)
{
  auto blank = std::async([&] { // so much fresh memory takes its time
    return Image(grid.columnCount() * cellSize, grid.rowCount() * cellSize);
  });
  const Areas areas(grid, cellSize, 7, seed, builtSoils());
  Image image = blank.get();
  inBands(image.height, [&](int first, int end) {
    const Ground ground{areas, seed};
    for (int y = first; y < end; y++)
      for (int x = 0; x < image.width; x++) image.at(x, y) = groundColour(ground, x, y);
  });
  strewTrifles({areas, seed}, image);
  return image;
}

}
