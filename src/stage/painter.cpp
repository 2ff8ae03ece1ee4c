#include "stage/painter.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace {

int whole(double place) { return int(std::floor(place + 0.5)); }

// Multiplies each channel; both white: nothing changes.
Colour tinted(Colour colour, Colour tint, int alpha)
{
  auto times = [&](int shift) { return ((colour >> shift & 255) * (tint >> shift & 255) + 254) / 255 << shift; };
  return uint32_t((colour >> 24) * uint32_t(alpha) / 255) << 24 | times(16) | times(8) | times(0);
}

}

void Painter::sprite(const Sprite& sprite, double frame, double x, double y, const Look& look)
{
  if (!sprite.paint || look.alpha <= 0) return;
  copy(sprite.picture(frame), sprite.whole(), sprite.origin.x, sprite.origin.y, x, y, look);
}

void Painter::part(const Sprite& sprite, double frame, Box part, double x, double y, const Look& look)
{
  if (sprite.paint && look.alpha > 0) copy(sprite.picture(frame), part, part.left, part.top, x, y, look);
}

void Painter::copy(const Frame& from, Box part, double originX, double originY, double x, double y, const Look& look)
{
  if (look.xscale == 0 || look.yscale == 0) return;
  part.left = std::max(part.left, double(from.left));
  part.top = std::max(part.top, double(from.top));
  part.right = std::min(part.right, double(from.left + from.image.width));
  part.bottom = std::min(part.bottom, double(from.top + from.image.height));
  if (part.left >= part.right || part.top >= part.bottom) return;
  int alpha = int(std::clamp(look.alpha, 0.0, 1.0) * 255 + 0.5);
  bool plain = alpha == 255 && (look.tint | 0xff000000) == white;
  x = whole(x - left);
  y = whole(y - top);

  // Where the corners of the part come to lie; then each pixel there looks up its own in the picture.
  double turn = look.angle * std::numbers::pi / 180, c = std::cos(turn), s = std::sin(turn);
  double l = 1e9, t = 1e9, r = -1e9, b = -1e9;
  for (double px : {part.left, part.right})
    for (double py : {part.top, part.bottom}) {
      double across = (px - originX) * look.xscale, down = (py - originY) * look.yscale;
      l = std::min(l, x + across * c + down * s), r = std::max(r, x + across * c + down * s);
      t = std::min(t, y + down * c - across * s), b = std::max(b, y + down * c - across * s);
    }
  int firstX = std::max(0, whole(l)), endX = std::min(target.width, whole(r));
  int firstY = std::max(0, whole(t)), endY = std::min(target.height, whole(b));

  double stepX = c / look.xscale, stepY = s / look.yscale; // in the picture, for one pixel to the right
  for (int toY = firstY; toY < endY; toY++) {
    double across = firstX + 0.5 - x, down = toY + 0.5 - y;
    double px = (across * c - down * s) / look.xscale + originX, py = (across * s + down * c) / look.yscale + originY;
    for (int toX = firstX; toX < endX; toX++, px += stepX, py += stepY) {
      if (px < part.left || py < part.top || px >= part.right || py >= part.bottom) continue;
      Colour colour = from.image.at(int(px) - from.left, int(py) - from.top);
      if (colour >> 24) blend(toX, toY, plain ? colour : tinted(colour, look.tint, alpha), look.glows);
    }
  }
}

void Painter::box4(Box box, Colour topLeft, Colour topRight, Colour bottomLeft, Colour bottomRight)
{
  bool flat = topLeft == topRight && topLeft == bottomLeft && topLeft == bottomRight;
  int x0 = whole(box.left - left), x1 = whole(box.right - left);
  int y0 = whole(box.top - top), y1 = whole(box.bottom - top);
  auto mix = [](Colour a, Colour b, double share) {
    Colour mixed = 0;
    for (int shift : {24, 16, 8, 0})
      mixed |= Colour((a >> shift & 255) * (1 - share) + (b >> shift & 255) * share) << shift;
    return mixed;
  };
  for (int y = std::max(0, y0); y < std::min(target.height, y1); y++) {
    double down = (y + 0.5 - y0) / (y1 - y0);
    Colour from = flat ? topLeft : mix(topLeft, bottomLeft, down);
    Colour to = flat ? topLeft : mix(topRight, bottomRight, down);
    for (int x = std::max(0, x0); x < std::min(target.width, x1); x++)
      blend(x, y, from == to ? from : mix(from, to, (x + 0.5 - x0) / (x1 - x0)));
  }
}

void Painter::ellipse(Box box, Colour colour)
{
  double x = (box.left + box.right) / 2 - left, y = (box.top + box.bottom) / 2 - top;
  double wide = (box.right - box.left) / 2, high = (box.bottom - box.top) / 2;
  for (int line = std::max(0, whole(y - high)); line < std::min(target.height, whole(y + high)); line++) {
    double down = (line + 0.5 - y) / high, half = wide * std::sqrt(std::max(0.0, 1 - down * down));
    for (int at = std::max(0, whole(x - half)); at < std::min(target.width, whole(x + half)); at++)
      blend(at, line, colour);
  }
}

void Painter::text(double x, double y, std::string_view text, Colour colour, Align align, int lineStep)
{
  int top = whole(y - this->top);
  for (; !text.empty(); top += lineStep) {
    size_t end = std::min(text.find_first_of("#\n"), text.size());
    std::string_view line = text.substr(0, end);
    text.remove_prefix(std::min(end + 1, text.size()));
    double shift = align == Align::Left ? 0 : textFont.width(line) / (align == Align::Centre ? 2.0 : 1.0);
    int start = whole(x - left - shift);
    if (colour >> 24 == 255) {
      textFont.draw(target, start, top, line, colour, colour);
      continue;
    }
    constexpr int above = 4, height = 16; // accents and hanging letters included
    Image letters(textFont.width(line), height);
    textFont.draw(letters, 0, above, line, colour, colour);
    for (int row = 0; row < height; row++)
      for (int column = 0; column < letters.width; column++)
        if (int atX = start + column, atY = top + row - above; target.contains(atX, atY))
          blend(atX, atY, letters.at(column, row));
  }
}

void Painter::shadowedText(double x, double y, std::string_view text, Colour colour, Colour shadow, Align align)
{
  this->text(x + 1, y + 1, text, shadow, align);
  this->text(x, y, text, colour, align);
}
