// Signs of one colour, 9 pixels square.
#pragma once
#include "art/paint/palette.h"

#include <string_view>

namespace art {

constexpr int signSize = 9;

// A shadow of 0 leaves it out. An unknown name is a mistake in the program and throws.
void drawSign(Image& image, int x, int y, std::string_view name, Colour colour, Colour shadow = rgb(0x0c1030));
void drawOutlinedSign(Image& image, int x, int y, std::string_view name, Colour colour, Colour outline);

}
