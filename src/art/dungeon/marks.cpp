// Arrows that show the way through a dungeon, and the light around what matters there.
#include "art/base/geometry.h"
#include "art/parts/plate.h"
#include "data/pictures/dungeon.h"

namespace {

using namespace art;

// A head and a shaft, turned so far against the clock: outlined, lit from above, with a lip below.
void paintArrow(Image& picture, double turn, double size, Ramp ramp)
{
  // Measures from the pixel's centre, in units of size, along the arrow and aside from it. The
  // head narrows from -0.1 to its tip at 1, the shaft reaches back to -0.85. Nothing is read from
  // the picture, so places beyond its border may be asked about.
  auto isInside = [&](int x, int y) {
    double right = x + 0.5 - picture.width / 2., up = picture.height / 2. - y - 0.5;
    double along = (right * std::cos(turn) + up * std::sin(turn)) / size;
    double aside = std::abs(up * std::cos(turn) - right * std::sin(turn)) / size;
    return along > -0.1 ? aside < 1 - along && aside < 1.02 : along > -0.85 && aside < 0.46;
  };
  int lip = size > 10 ? 3 : 1;
  for (int y = 0; y < picture.height; y++)
    for (int x = 0; x < picture.width; x++) {
      bool isBeside = isInside(x - 1, y) || isInside(x + 1, y) || isInside(x, y - 1) || isInside(x, y + 1);
      // The first match wins, counted in the picture's own rows, so the light stays above however
      // the arrow is turned. With lip 3, a tall column gets one row of Highlight, three of Light,
      // then Base, and three of Shadow at the bottom.
      Tone tone = !isInside(x, y + lip)       ? Shadow
                  : !isInside(x, y - 1)       ? Highlight
                  : !isInside(x, y - lip - 1) ? Light
                                              : Base;
      if (isInside(x, y)) picture.at(x, y) = colour(ramp, tone);
      else if (isBeside) picture.at(x, y) = colour(ramp, Outline);
      else if (isInside(x, y - 3)) picture.at(x, y) = 0x60100820;
    }
}

void paintDial(Image& picture, int)
{
  for (int y = 0; y < picture.height; y++)
    for (int x = 0; x < picture.width; x++) {
      // How far the pixel lies inside the circle; the rings are counted inwards from its rim.
      double depth = picture.width / 2. - std::hypot(x + 0.5 - picture.width / 2., y + 0.5 - picture.height / 2.);
      Colour ring = colour(Gold, y < picture.height / 2 ? Light : Shadow);
      if (depth > 0) picture.at(x, y) = depth < 1 ? night : depth < 3 ? ring : depth < 4 ? night : colour(Navy, Shadow);
    }
}

void paintGlow(Image& picture, int)
{
  for (int y = 0; y < picture.height; y++)
    for (int x = 0; x < picture.width; x++) {
      double heat = 1 - std::hypot((x + 0.5) / picture.width * 2 - 1, (y + 0.5) / picture.height * 2 - 1);
      // Four flat steps of opacity, 24 to 96, so the white never covers fully: a heat of 0.6 gives
      // ceil(2.4) * 24 = 72.
      if (heat > 0) picture.at(x, y) = 0xffffff | uint32_t(std::ceil(heat * 4) * 24) << 24;
    }
}

constexpr int bearings = 24;

}

const Sprite spr_Dungeon_Arrow =
    define<spr_Dungeon_Arrow>({.size = {44, 44}, .frames = 4, .paint = [](Image& picture, int way) {
                                 paintArrow(picture, (1 - way) * pi / 2, 16, Gold);
                               }});
const Sprite spr_Compass_Arrow = define<spr_Compass_Arrow>(
    {.size = {26, 26}, .origin = {13, 13}, .frames = bearings, .paint = [](Image& picture, int frame) {
       // Frame 0 points right and the frames go against the clock, so frame 6 points up.
       paintArrow(picture, frame * fullCircle / bearings, 8, Red);
     }});
const Sprite spr_Compass_Dial = define<spr_Compass_Dial>({.size = {42, 42}, .origin = {21, 21}, .paint = paintDial});
const Sprite spr_Dungeon_Glow = define<spr_Dungeon_Glow>({.size = {128, 88}, .origin = {64, 44}, .paint = paintGlow});
