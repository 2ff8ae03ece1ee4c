// The patterns of floors and walls. Whatever takes thought is worked out once, in tables that repeat.
#include "art/dungeon/tile_set.h"

namespace art {

namespace {

constexpr int span = 256;
// The mask needs span to be a power of two. Negative coordinates wrap as well: -1 lands on 255.
size_t placeOf(int x, int y) { return size_t(y & (span - 1)) * span + size_t(x & (span - 1)); }
uint32_t lotOf(int column, int row) { return scramble(uint32_t(column) * 131 + uint32_t(row) * 7919); }

// Blends random heights at the corners of a grid with cells of across by down pixels. Both must
// divide span, so that the corner past the last one wraps to the first and the pattern repeats
// without a seam: for across 64, x 255 lies in column 3 and blends towards column 4, which is
// column 0 again.
float hills(int x, int y, int across, int down)
{
  auto height = [=](int column, int row) {
    return float(lotOf(column % (span / across) + across, row % (span / down)) & 255) / 255;
  };
  // Level at 0 and at 1, so no crease shows where two cells meet.
  auto ease = [](float share) { return share * share * (3 - 2 * share); };
  int column = x / across, row = y / down;
  float u = ease(float(x % across) / float(across)), v = ease(float(y % down) / float(down));
  return std::lerp(std::lerp(height(column, row), height(column + 1, row), u),
                   std::lerp(height(column, row + 1), height(column + 1, row + 1), u), v);
}

// Stones that touch each other: each pixel belongs to the nearest of some scattered points.
enum Facet : uint8_t { Bright, Usual, Dull, Joint };
std::vector<Facet> stones(int across, int down, float joint, bool isRounded)
{
  std::vector<Facet> facets(span * span);
  for (int y = 0; y < span; y++)
    for (int x = 0; x < span; x++) {
      float least = 1e9, second = 1e9, below = 0;
      uint32_t own = 0;
      for (int row = y / down - 1; row <= y / down + 1; row++)
        for (int column = x / across - 1; column <= x / across + 1; column++) {
          // Only the lot wraps, not the position: cells match across the seam, yet the distance is
          // still measured to a point near the pixel. The masks need span / across and span / down
          // to be powers of two.
          uint32_t lot = lotOf(column & (span / across - 1), row & (span / down - 1));
          float right = float(x) / float(across) - float(column) - 0.15f - float(lot & 255) / 365;
          float lower = float(y) / float(down) - float(row) - 0.15f - float(lot >> 8 & 255) / 365;
          float far = right * right + lower * lower;
          // Has to come before least changes. With least 0.2 and second 0.5, a far of 0.1 hands
          // the old least down, so second becomes 0.2; a far of 0.3 becomes second itself.
          second = std::min(second, std::max(least, far));
          if (far < least) least = far, own = lot >> 16, below = lower + right * 0.3f;
        }
      // Zero halfway between two points and growing inwards, so a small gap means a joint.
      float gap = std::sqrt(second) - std::sqrt(least);
      Facet flat = own % 4 == 0 ? Bright : own % 4 == 1 ? Dull : Usual;
      Facet round = gap > 0.36f ? Usual : below < 0 ? Bright : Dull;
      facets[placeOf(x, y)] = gap < joint ? Joint : isRounded ? round : flat;
    }
  return facets;
}

Colour toneOf(const Stuff& stuff, Facet facet)
{
  return facet == Bright ? stuff.light : facet == Usual ? stuff.usual : facet == Dull ? stuff.dark : stuff.joint;
}

// Rows of blocks, every other one shifted by so much.
Colour blocks(const Stuff& stuff, int x, int y, int across, int down, int shift, bool isBevelled)
{
  // Bricks at x 10, y 12: row 1 is odd, along is 20, u is 0, hence a joint. In row 0 the joints
  // stand at 0, 20 and 40.
  int row = y / down, along = x + (row & 1) * shift, u = along % across, v = y % down;
  if (u == 0 || v == 0) return stuff.joint;
  if (isBevelled && (v == 1 || u == 1)) return stuff.light;
  if (isBevelled && v == down - 1) return stuff.dark;
  uint32_t lot = lotOf(along / across, row) % 7;
  return lot == 0 ? stuff.dark : lot == 1 ? stuff.light : stuff.usual;
}

}

float swell(int x, int y)
{
  static const std::vector<float> heights = [] {
    std::vector<float> all(span * span);
    // The weights add up to 1, so the heights stay between 0 and 1.
    for (int y = 0; y < span; y++)
      for (int x = 0; x < span; x++)
        all[placeOf(x, y)] = hills(x, y, 64, 32) * 0.5f + hills(x, y, 16, 16) * 0.38f + hills(x, y, 8, 4) * 0.12f;
    return all;
  }();
  return heights[placeOf(x, y)];
}

Colour colourOf(const Stuff& stuff, int x, int y)
{
  switch (stuff.grain) {
  case Grain::Earth: {
    // Shifted, so that the patches do not coincide with the unevenness shine() reads from the same
    // table.
    float height = swell(x + 90, y + 40);
    return height > 0.58f ? stuff.light : height > 0.4f ? stuff.usual : stuff.dark;
  }
  case Grain::Cobbles: {
    // Holds facets instead of colours, so different stuffs of this grain can share one table.
    static const std::vector<Facet> facets = stones(16, 8, 0.13f, false);
    return toneOf(stuff, facets[placeOf(x, y)]);
  }
  case Grain::Sheets: {
    static const std::vector<Facet> facets = stones(32, 16, 0.05f, false);
    return toneOf(stuff, facets[placeOf(x, y)]);
  }
  case Grain::Boulders: {
    static const std::vector<Facet> facets = stones(32, 16, 0.09f, true);
    return toneOf(stuff, facets[placeOf(x, y)]);
  }
  case Grain::Pillars: {
    static const std::vector<Facet> facets = stones(16, 64, 0.07f, true);
    return toneOf(stuff, facets[placeOf(x, y)]);
  }
  case Grain::Slabs: return blocks(stuff, x, y, 26, 15, 13, false);
  case Grain::Bricks: return blocks(stuff, x, y, 20, 9, 10, true);
  case Grain::Planks: return blocks(stuff, x, y, 46, 7, 19, false);
  case Grain::Plates: {
    bool isRivet = (x % 30 == 4 || x % 30 == 26) && (y % 20 == 4 || y % 20 == 16);
    Stuff dull{stuff.grain, stuff.light, stuff.usual, stuff.dark, mix(stuff.dark, black, 0.35)};
    return isRivet ? stuff.light : blocks(dull, x, y, 30, 20, 0, true);
  }
  // Two sets of slanting bands cross into diamonds 24 wide and 12 high. The 48'000 keeps the
  // second dividend positive, and as 2000 whole bands it leaves odd and even alone.
  case Grain::Chequer: return ((x + 2 * y) / 24 + (x - 2 * y + 48'000) / 24) % 2 ? stuff.light : stuff.dark;
  }
  return stuff.usual;
}

}
