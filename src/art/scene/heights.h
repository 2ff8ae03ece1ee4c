// What places above the clouds are made of. All of it is painted flat, from the back to the front.
#pragma once
#include "art/paint/canvas.h"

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
constexpr Stonework marble{White, White, Gold, Cyan}, tarnished{Steel, Steel, Gold, Magenta},
    chaos{Dark, Char, Steel, Magenta};

void fillOval(Image&, Oval, Colour);
void drawSkyBands(Image&, int bottom, std::span<const uint32_t> colours); // the last one goes on below
void drawStars(Image&, int bottom, int count);
void drawRays(Image&, Pixel from, int reach, Colour, double strength);
void drawCloudBank(Image&, int top, int puff, Colour light, Colour usual); // from there down
void drawKernel(Image&, Pixel at, int radius, bool isFree); // the heart of the world, with its light
void drawCable(Image&, Pixel from, Pixel to, int sag, int radius, Ramp, Ramp pulses);

void drawTerrace(Image&, Oval top, const Stonework&, int tiersBelow); // round, and tapering underneath
void drawStairs(Image&, int x, int top, int bottom, int halfWidth, const Stonework&);
void drawShaft(Image&, Oval foot, int top, const Stonework&); // of a round tower

void buildColumn(Canvas&, double x, double height);
void buildLamp(Canvas&, Ramp flame);
void buildCrystals(Canvas&);
void buildFlowers(Canvas&);
void buildSpire(Canvas&, double way, double height); // its tip bends that way: 1 is to the right

}
