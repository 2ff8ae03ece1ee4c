// One cell of a dungeon, seen from above at a slant: a hall with up to four ways out. No two are alike, and those of one
// floor fit each other at their edges. The middle stays free for whatever the cell holds.
#pragma once
#include "art/dungeon/tiles.h"
#include "platform/image.h"

class Painter;

namespace art {

constexpr int nookAside = 84, nookY = 104; // two places at the back wall stay free, too

struct Ways {
  bool up = false, right = false, down = false, left = false;
  bool any() const { return up || right || down || left; } // without any it is a lord's hall
};

struct ChamberPlan {
  Tiles tiles = Tiles::Mine;
  Ways ways = {};
  int left = 0, top = 0; // on its floor
  uint32_t seed = 1; // of the floor
  int floor = 1; // neighbours differ in their light, in what lies about, and in rock and water
};

// What stands where. This is quickly decided; painting takes longer.
struct Chamber {
  struct Patch {
    float x, y, halfWidth, halfHeight;
  };
  struct Item {
    int x, y;
    char letter = 0; // of a prop
    uint32_t seed = 0;
  };

  ChamberPlan plan;
  uint32_t seed = 1;
  std::vector<Patch> buttresses, pools; // rock that juts into the hall; water, lava or nothing at all
  std::vector<Item> props, lamps;
};

Chamber furnish(const ChamberPlan&);
Image paintChamber(const Chamber&);
void drawLife(Painter&, const Chamber&, long step); // flames, glitter and what floats in the air

}
