// Landscapes seen from the side: flat bands of sky, what lies behind, props of the maps in two rows, and the ground on
// which creatures stand. Caves, halls and sewers have a wall in place of the sky. A new one is a row in landscapes.cpp.
#pragma once
#include "art/paint/canvas.h"
#include "data/species.h"

#include <string_view>

namespace art {

enum class Behind {
  Hills,
  Peaks,
  Mesas,
  Valley, // a river between meadows, below cliffs
  Dunes,
  Sea,
  Skyline,
  Court, // from here on above the clouds, where it is never night: stairs to a white tower
  DarkCourt, // the same while a machine drinks its light
  Summit,
  Rock, // from here on walls, lit by the colour of the accents
  Bricks,
  Panels,
  Windows, // on a red night
  Void,
  Deep // under water
};
constexpr bool isIndoors(Behind behind) { return behind >= Behind::Rock; }
constexpr bool isAboveClouds(Behind behind) { return behind >= Behind::Court && behind < Behind::Rock; }

enum class Floor { Soil, Slabs, Metal, Round };

struct Landscape {
  std::string_view name;
  uint32_t sky[5]; // by day, from the top; walls use the first as their colour and the last as their light
  uint32_t farHills, nearHills, haze;
  Ramp ground, soil;
  Behind behind;
  std::string_view farProps, nearProps; // letters of art/props, in turn
  Floor floor = Floor::Soil;
  bool snows = false, clouds = true;
  Ramp trim = Steel, glow = Magenta; // of a round floor
};
const Landscape& landscapeCalled(std::string_view name); // "Boot_Jungle"
const Landscape& landscapeAround(std::string_view room); // "room_Boot_Jungle"; the village if a room is nowhere else
const Landscape& homeOf(Element element); // where such creatures like to live

// What is above the floor line and below it; the line is the row on which creatures stand.
struct SceneSize {
  int width, height, floor;
};
constexpr SceneSize viewSize{538, 300, 224};

Image drawScenery(Canvas& canvas, const Landscape& landscape, SceneSize size = viewSize, bool atNight = false);

// The layers of an open landscape, for clouds that drift.
Image drawEmptySky(const Landscape& landscape, SceneSize size, bool atNight = false);
Image drawClouds(const Landscape& landscape, SceneSize size, bool atNight = false); // fit together at their ends
Image drawLand(Canvas& canvas, const Landscape& landscape, SceneSize size, bool atNight = false);

// walls.cpp: everything behind the props of an indoor scene
void drawWall(Image& image, const Landscape& landscape, int horizon, uint32_t seed);

// terraces.cpp: the same for what lies above the clouds, and its sky
void drawHeights(Canvas& canvas, Image& image, const Landscape& landscape, int horizon);
void drawHeavens(Image& image, const Landscape& landscape, int horizon);

// Smooth noise along a line, from 0 to 1.
double ridge(double x, uint32_t seed);

}
