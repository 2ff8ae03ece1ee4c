// Draws into a picture. Coordinates are those of the room, or of the view for pinned instances. Colours carry their
// own alpha: 0x80000000 is half a shadow.
#pragma once
#include "stage/font.h"
#include "stage/sprite.h"

#include <algorithm>
#include <string>
#include <string_view>

struct Look {
  double xscale = 1, yscale = 1; // negative: mirrored
  double angle = 0, alpha = 1;
  Colour tint = white;
  bool glows = false; // adds its light to what lies below
};

class Painter {
public:
  Painter(Image& target, double left, double top) : target(target), left(left), top(top) {}

  // The view itself, for drawers that know only pictures. Pinned instances have its coordinates.
  Image& picture() { return target; }

  void sprite(const Sprite& sprite, double frame, double x, double y, const Look& look = {});
  // Only this part of the picture, its own corner at x and y.
  void part(const Sprite& sprite, double frame, Box part, double x, double y, const Look& look = {});

  void box(Box box, Colour colour) { box4(box, colour, colour, colour, colour); }
  void box4(Box box, Colour topLeft, Colour topRight, Colour bottomLeft, Colour bottomRight);
  void ellipse(Box box, Colour colour);

  // x and y are the top of the capitals; # and newline begin a new line.
  void text(double x, double y, std::string_view text, Colour colour, Align align = Align::Left, int lineStep = 10);
  void shadowedText(double x, double y, std::string_view text, Colour colour, Colour shadow, Align align = Align::Left);

private:
  void copy(const Frame& from, Box part, double originX, double originY, double x, double y, const Look& look);
  void blend(int x, int y, Colour colour, bool glows = false);

  Image& target;
  double left, top;
};

inline void Painter::blend(int x, int y, Colour colour, bool glows)
{
  uint32_t alpha = colour >> 24;
  if (alpha == 0) return;
  Colour& below = target.at(x, y);
  if ((alpha == 255 && !glows) || below >> 24 == 0) {
    below = colour;
    return;
  }
  Colour result = 0xff000000;
  for (int shift : {16, 8, 0}) {
    uint32_t own = (colour >> shift & 255) * alpha, old = (below >> shift & 255) * (glows ? 255 : 255 - alpha);
    result |= std::min(255u, (own + old) / 255) << shift;
  }
  below = result;
}
