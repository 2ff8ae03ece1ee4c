// Small shaded pictures that stand beside numbers: money, evolution gems, friendship.
#pragma once
#include "art/paint/palette.h"

namespace art {

enum class Token { Coin, Gem, Heart };

void drawToken(Image& image, int x, int y, Token token); // 9 pixels square
void drawToken(Image& image, int x, int y, Token token, Ramp ramp);

// A heart 13 x 12 that is filled from the left; the rest stays a dark shape.
void drawFillingHeart(Image& image, int x, int y, double share);

}
