// What places above the clouds are made of. All of it is painted flat, from the back to the front.
#pragma once
#include "art/paint/palette.h"

#include <span>

namespace art {

struct Pixel {
  int x, y;
};
struct Oval {
  int x, y, halfWidth, halfHeight;
};
struct Stonework {
  Ramp floor, wall, trim, glow;
};

void fillOval(Image&, Oval, Colour);
void drawSkyBands(Image&, int bottom, std::span<const uint32_t> colours); // the last one goes on below
void drawStars(Image&, int bottom, int count);
void drawRays(Image&, Pixel from, int reach, Colour, double strength);
void drawCloudBank(Image&, int top, int puff, Colour light, Colour usual); // from there down
void drawCable(Image&, Pixel from, Pixel to, int sag, int radius, Ramp, Ramp pulses);

void drawTerrace(Image&, Oval top, const Stonework&, int tiersBelow); // round, and tapering underneath
void drawStairs(Image&, int x, int top, int bottom, int halfWidth, const Stonework&);
void drawShaft(Image&, Oval foot, int top, const Stonework&); // of a round tower

}
