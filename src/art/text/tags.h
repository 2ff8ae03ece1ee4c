// Signs, name tags and balloons that belong to a map, not to the windows above it.
#pragma once
#include "art/parts/roles.h"

namespace art {

struct FrameColours {
  Colour fill, light, dark, outline;
};
constexpr FrameColours tealSign{rgb(0x16807e), rgb(0x70e2bc), rgb(0x0f4c58), rgb(0x0a2630)};
constexpr FrameColours nightTag{rgb(0x141a46), rgb(0xffd95a), rgb(0xb87a1a), rgb(0x0c1030)};
constexpr FrameColours creamBalloon{rgb(0xfff6b0), rgb(0xfff6b0), rgb(0xfff6b0), rgb(0x3a1c10)};

// A board with corners cut off by a few pixels, light above and dark below.
void drawBoard(Image& image, int x, int y, int width, int height, const FrameColours& colours, int cut = 2);

void drawNameTag(Image& image, int centre, int y, std::string_view name, std::string_view level);
void drawMapName(Image& image, int centre, int y, std::string_view name);

// Balloons point at the head of whoever needs something, or has news ("!").
void drawNeedBalloon(Image& image, int tipX, int tipY, const Image& picture);
void drawNewsBalloon(Image& image, int tipX, int tipY);

void drawCorners(Image& image, int left, int top, int right, int bottom); // around what is chosen

}
