// What all menu rooms share: drifting eggs on six bands, a bar above and one below.
#pragma once
#include "art/parts/buttons.h"

namespace art {

struct RoomColours {
  Colour above, below, line;
};
constexpr RoomColours homeRoom{rgb(0x2f8f94), rgb(0x1c5470), rgb(0x70e2bc)};
constexpr RoomColours evolutionRoom{rgb(0x7a5cb8), rgb(0x2a2460), rgb(0xc08cf0)};
constexpr RoomColours fightRoom{rgb(0xb85c3c), rgb(0x4c1c3c), gold};

// The eggs drift by whole pixels.
void drawBackdrop(Image& image, const RoomColours& colours, int drift = 0);
void drawUpperBar(Image& image, std::string_view title, const RoomColours& colours, std::string_view note = "");

// From y to the lower edge: a place for a hint and the buttons that decide.
void drawLowerBar(Image& image, int y, const RoomColours& colours);

}
