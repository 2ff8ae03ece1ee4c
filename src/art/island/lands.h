// The lands of the island: their colours and the little things that cover them.
#pragma once
#include "art/base/dice.h"
#include "art/paint/palette.h"

#include <vector>

namespace art {

enum class Cover { None, Tree, Peak, Tower, Cactus, Acacia };

struct Land {
  char letter; // on the grid of island.txt
  Colour light, dark; // patches
  Colour shore; // the rim towards the sea
  Cover cover;
  int density; // covered places of a hundred
  int width, height; // of a peak or tower, in pixels; each varies a little
  Colour lit, shaded, line;
  bool firs = false; // instead of every other one
};

extern const std::vector<Land> lands;
const Land& landOf(char letter);

void drawCover(Image& image, const Land& land, int x, int y, Dice& dice);

}
