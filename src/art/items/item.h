// Pictures of items, drawn from a few words: "round flask, green", "orb, purple skull", "two balloons, red blue". The
// noun chooses the shape, the colours paint its parts in turn, and other words add an emblem, a size or a sparkle.
#pragma once
#include "art/paint/canvas.h"

#include <string_view>

namespace art {

Image drawItem(Canvas& canvas, std::string_view words, int size = 24);
bool canDrawItem(std::string_view words); // knows a shape for them

}
