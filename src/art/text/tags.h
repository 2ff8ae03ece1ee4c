// Signs, name tags and balloons that belong to a map, not to the windows above it.
#pragma once
#include "art/parts/plate.h"
#include "art/parts/roles.h"

namespace art {

constexpr Plate tealSign{rgb(0x0a2630), rgb(0x70e2bc), rgb(0x16807e), rgb(0x0f4c58)};
constexpr Plate nightTag{rgb(0x0c1030), rgb(0xffd95a), rgb(0x141a46), rgb(0xb87a1a)};
constexpr Plate creamBalloon{rgb(0x3a1c10), paleGold, paleGold, paleGold, 3};

void drawNameTag(Image& image, int centre, int y, std::string_view name, std::string_view level);
void drawMapName(Image& image, int centre, int y, std::string_view name);

// A balloon with a sign of 9 pixels or a "coin", over the head of whoever has something to say. Its tail ends at the tip.
void drawNewsBalloon(Image& image, int tipX, int tipY, std::string_view sign, Colour colour);

void drawCorners(Image& image, int left, int top, int right, int bottom); // around what is chosen

}
