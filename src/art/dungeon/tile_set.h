// What a kind of chamber is made of.
#pragma once
#include "art/dungeon/tiles.h"
#include "art/props/props.h"

namespace art {

enum class Grain { Earth, Cobbles, Sheets, Slabs, Chequer, Plates, Planks, Boulders, Pillars, Bricks };

struct Stuff {
  Grain grain;
  Colour light, usual, dark, joint;
};

// Paints on the back wall, which is so many pixels high, above its foot at x and y.
constexpr int wallHeight = 46;
using Ornament = void(Image&, int x, int y, Dice&);

enum class LampKind { Lantern, Toadstool, Brazier, Crystal, Shell, Candles, Beacon };

struct TileSet {
  struct Pool {
    Colour edge, shallow, deep, glitter;
  };
  struct Motes {
    int count;
    double across, down; // pixels a step
    Colour colour;
    int width = 1, height = 1;
  };
  struct Litter {
    std::string_view picture; // see stamp.h; a to c are the inks
    Colour inks[3];
  };

  double roughness; // of its outline, in pixels; 0 for what was built
  Stuff floor, path, wall;
  Colour roof, rim; // of the rock, seen from above
  Colour inlay; // of the figure in the middle of some floors
  Pool pool;
  LampKind lamp;
  Ramp flames[3]; // of the lamps, in turn from floor to floor
  Colour gloom; // where no lamp shines
  std::string_view props; // letters; what stands twice is twice as likely
  std::vector<Ornament*> ornaments;
  std::vector<Litter> litter;
  Motes motes;

  Ramp flameOn(int floor) const { return flames[(floor + 2) % 3]; }
};
const TileSet& tileSet(Tiles);

// grains.cpp. Both go on without a seam over a whole floor.
Colour colourOf(const Stuff&, int x, int y);
float swell(int x, int y); // gentle hills from 0 to 1

// furniture.cpp
const Prop& furnitureOf(char letter); // also all that stands on the maps
void drawLampPost(Canvas&, LampKind, Ramp flame, int frame);

// ornaments.cpp
Ornament paintTimbers, paintOre, paintVines, paintRoots, paintLavaFall, paintFossil, paintEyes, paintChains,
    paintIcicles, paintFrozenFall, paintBanner, paintGlyphs, paintNet, paintWaterfall, paintNiche, paintCobweb,
    paintScreen, paintCables, paintRift, paintWindow;

}
