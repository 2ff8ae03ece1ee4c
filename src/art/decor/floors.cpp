// Floors for the home. Their patterns grow towards the viewer.
#include "art/decor/decor.h"
#include "art/decor/kit.h"
#include "art/ground/areas.h"
#include "art/home/room.h"

namespace art::decor {
namespace {

// Meadow and Drifts have no case in colourAt and share its default, a ground of soft patches.
enum class Laying {
  Own,
  Planks,
  Parquet,
  Checks,
  Diamonds,
  Slabs,
  Cobbles,
  Carpet,
  Mats,
  Meadow,
  Drifts,
  Cracks,
  Grid
};

struct Flooring {
  std::string_view name;
  Laying laying;
  Ramp main = Brown, second = Brown;
};

using enum Laying;
// The place in this list is the number by which a floor is asked for, 0 to 19, and it is not
// checked. New floors belong at the end, or the later ones change their numbers.
constexpr Flooring floors[] = {
    {"First Planks", Own},
    {"Pale Birch", Planks, Cream, Tan},
    {"Dark Walnut", Planks, Brown, Brown},
    {"Parquet", Parquet, Tan, Brown},
    {"Chessboard", Checks, White, Char},
    {"Kitchen Tiles", Checks, Cream, Teal},
    {"Ballroom", Diamonds, White, Violet},
    {"Terracotta", Diamonds, Skin, Orange},
    {"Castle Slabs", Slabs, Grey, Steel},
    {"Cobblestones", Cobbles, Steel, Olive},
    {"Red Carpet", Carpet, Crimson, Gold},
    {"Midnight Rug", Carpet, Navy, Ice},
    {"Straw Mats", Mats, Bone, Green},
    {"Flower Meadow", Meadow, Green, Pink},
    {"Autumn Leaves", Meadow, Olive, Orange},
    {"Beach Sand", Drifts, Cream, Pink},
    {"Fresh Snow", Drifts, White, Ice},
    {"Frozen Lake", Cracks, Ice, White},
    {"Lava Crust", Cracks, Char, Orange},
    {"Data Grid", Grid, Dark, Cyan},
};

struct Spot {
  int x, depth; // in pixels; depth from the wall
  double across, along; // on the floor itself, in tiles
};

// Perspective: a tile is 28 pixels wide at the wall and 28 * 2.2 = 61.6 at depth 100. The
// logarithm makes its depth grow by the same factor, so patterns keep their shape. Column 269 is
// the middle, and the 40 added keeps places to its left positive: column 0 at the wall lies at
// about 30.4.
Spot spotAt(int x, int depth)
{
  return {x, depth, (x - 269) / (1 + depth * 0.012) / 28 + 40, std::log(1 + depth * 0.012) * 13};
}

double within(double place) { return place - floorOf(place); }
// The same for all points of one cell and at each drawing, so it serves both as the name of the
// cell and as its chance.
uint32_t luckOf(double a, double b) { return scramble(uint32_t(floorOf(a) * 131 + floorOf(b) * 7177)); }

// Lines are one pixel wide wherever they lie: they run where a neighbour belongs to another cell.
template <class CellOf> bool isSeam(Spot at, CellOf cellOf)
{
  return cellOf(at) != cellOf(spotAt(at.x + 1, at.depth)) || cellOf(at) != cellOf(spotAt(at.x, at.depth + 1));
}

// Each cell of the grid holds one stone, set 0.2 to 0.8 into it by two digits of its luck. The
// nearest one can lie next door, so the nine cells around the point are searched. The luck of the
// winner is returned as the name of the stone.
uint32_t nearestStone(Spot at, double size)
{
  // The start of 9 exceeds the greatest squared gap to the stone of the own cell, 1.28, so a stone
  // is always found.
  double x = at.across / size, y = at.along / size, least = 9;
  uint32_t nearest = 0;
  for (int row = floorOf(y) - 1; row <= y + 1; row++)
    for (int column = floorOf(x) - 1; column <= x + 1; column++) {
      uint32_t luck = luckOf(column, row);
      double right = column + 0.2 + luck % 7 * 0.1 - x, down = row + 0.2 + luck / 7 % 7 * 0.1 - y;
      if (double gap = right * right + down * down; gap < least) least = gap, nearest = luck;
    }
  return nearest;
}

Colour colourAt(const Flooring& floor, Spot at)
{
  Colour base = colour(floor.main, Base), shadow = colour(floor.main, Shadow), light = colour(floor.main, Light);
  Colour second = colour(floor.second, Base);
  auto laid = [&](auto cellOf, Colour seam) {
    // The number of the cell also tints it: 5 is odd, so it turns to the light, by 5 / 2 % 3 *
    // 0.14 = 0.28.
    return isSeam(at, cellOf) ? seam : mix(base, cellOf(at) % 2 ? light : shadow, cellOf(at) / 2 % 3 * 0.14);
  };
  auto tile = [](Spot s) { return luckOf(s.across, s.along); };
  switch (floor.laying) {
  case Planks:
    // Boards run away from the viewer, five tiles long. Each row is shifted by its own luck, so
    // the joints do not line up. With equal ramps the seam takes the deepest shade to remain
    // visible.
    return laid([](Spot s) { return luckOf(s.across * 1.3, s.along / 5 + luckOf(s.across * 1.3, 0) % 9 / 9.0); },
                colour(floor.second, floor.main == floor.second ? Deep : Shadow));
  case Parquet:
    return laid(
        [](Spot s) {
          // Squares of 1.5 tiles take turns, each cut into three strips that run across in one and
          // along in the next.
          bool lies = (floorOf(s.across / 1.5) + floorOf(s.along / 1.5)) % 2;
          return lies ? luckOf(s.across / 1.5, s.along * 2) : luckOf(s.across * 2, s.along / 1.5 + 50);
        },
        second);
  case Checks: return (floorOf(at.across) + floorOf(at.along)) % 2 ? mix(second, base, 0.15) : base;
  case Diamonds: {
    // Sum and difference of the two directions turn the chequered grid by 45 degrees.
    auto diamond = [](Spot s) {
      return (floorOf((s.across + s.along) * 0.7) + floorOf((s.across - s.along) * 0.7)) % 2;
    };
    return isSeam(at, diamond) ? light : diamond(at) ? mix(second, base, 0.4) : base;
  }
  case Slabs:
    // Every row starts half a slab further on, as in brickwork.
    return laid([](Spot s) { return luckOf(s.across / 1.8 + floorOf(s.along) * 0.5, s.along); },
                colour(floor.main, Deep));
  case Cobbles: return laid([](Spot s) { return nearestStone(s, 0.75); }, colour(floor.second, Deep));
  case Cracks: return laid([](Spot s) { return nearestStone(s, 1.7); }, colour(floor.second, Light));
  case Carpet: {
    // The border is measured in pixels from the wall: two lines with slanted strokes between them.
    if (at.depth == 5 || at.depth == 10 || (at.depth > 5 && at.depth < 10 && (at.x + at.depth) % 6 < 2)) return second;
    // Adding both distances gives a diamond in the middle of each cell, with a brighter heart
    // below 0.13.
    double fromMiddle = std::abs(within(at.across / 1.5) - 0.5) + std::abs(within(at.along / 1.5) - 0.5);
    if (at.depth < 12 || fromMiddle > 0.42) return mix(base, shadow, 0.5);
    return fromMiddle < 0.13 ? mix(second, base, 0.3) : base;
  }
  case Mats:
    // Seams are a share of the mat here, so unlike those of isSeam they widen towards the viewer.
    if (within(at.across / 3 + floorOf(at.along / 2) * 0.5) < 0.04 || within(at.along / 2) < 0.12)
      return colour(floor.second, Deep);
    return mix(mix(base, colour(Olive, Light), 0.35), shadow, at.x % 3 ? 0 : 0.25);
  case Grid: return isSeam(at, tile) ? second : tile(at) % 7 ? colour(floor.main, Deep) : colour(floor.second, Deep);
  default: {
    double swell = noise(at.across * 0.6, at.along * 0.9, 5);
    return swell > 0.62 ? mix(base, light, 0.6) : swell < 0.36 ? mix(base, shadow, 0.35) : base;
  }
  }
}

// Blades and blossoms, shells and glitter.
void scatter(Image& room, const Flooring& floor)
{
  // A fixed seed, so the things lie in the same places at each drawing.
  Dice dice(7);
  bool grows = floor.laying == Meadow;
  for (int i = 0; i < (grows ? 520 : 90); i++) {
    int x = dice.below(room.width), y = floorLine + (grows ? 1 : 5) + dice.below(room.height - floorLine);
    // In a meadow three of four turns draw a tuft of grass; the fourth goes on to a blossom.
    if (grows && i % 4) {
      for (int blade : {-2, 0, 2})
        room.fill(x + blade, y - 3 + std::abs(blade) / 2, 1, 3, colour(floor.main, i % 2 ? Shadow : Light));
      continue;
    }
    // In a meadow i is a multiple of 4 here, so every third blossom is yellow.
    Ramp ramp = i % 3 ? floor.second : grows ? Yellow : floor.main;
    room.fill(x - 1, y, 4, 2, colour(ramp, Shadow));
    room.fill(x, y - 1, 2, 2, colour(ramp, Light));
  }
}

}

std::string_view floorName(int floor) { return floors[floor].name; }

void drawFloor(Canvas& canvas, Image& room, int number)
{
  const Flooring& floor = floors[number];
  // The home's own floor paints itself; the colours of its entry are not used.
  if (floor.laying == Own) return drawHomeFloor(canvas, room);
  for (int y = floorLine; y < room.height; y++)
    for (int x = 0; x < room.width; x++) {
      int depth = y - floorLine;
      // The three rows next to the wall are darkened more, like a shadow at its foot.
      room.at(x, y) = mix(colourAt(floor, spotAt(x, depth)), rgb(0x20182c), depth < 3 ? 0.35 : 0.04);
    }
  // Comes last, as it paints over the finished ground.
  if (floor.laying == Meadow || floor.laying == Drifts) scatter(room, floor);
}

}
