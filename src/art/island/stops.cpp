#include "art/island/stops.h"

#include "art/paint/cutout.h"
#include "art/signs/signs.h"

#include <cmath>

namespace art {
namespace {

// Two golden rings around the button.
void drawHalo(Image& image, int x, int y)
{
  for (int row = -18; row <= 18; row++)
    for (int column = -18; column <= 18; column++) {
      double distance = std::hypot(column, row);
      if (distance >= 14.4 && distance < 17.4)
        image.set(x + column, y + row, rgb(distance > 16.4 || distance < 15.2 ? 0x3a1c10 : 0xffd95a));
    }
}

}

void drawRail(Image& image, int x, int y, int endX, int endY, bool isOpen)
{
  double length = std::hypot(endX - x, endY - y);
  for (double way = stopRadius + 3; way < length - stopRadius - 1; way += isOpen ? 5 : 7) {
    int atX = x + int((endX - x) * way / length), atY = y + int((endY - y) * way / length);
    image.fill(atX - 1, atY - 1, isOpen ? 4 : 3, isOpen ? 4 : 3, rgb(0x0c1030));
    image.fill(atX, atY, isOpen ? 2 : 1, isOpen ? 2 : 1, rgb(isOpen ? 0xfff6b0 : 0x8898c0));
  }
}

void drawStop(Image& image, int x, int y, Ramp ramp, std::string_view sign, Reach reach, bool isChosen)
{
  bool isOpen = reach == Reach::Open, isFar = reach == Reach::Far;
  if (!isOpen) ramp = isFar ? Char : Navy;
  int radius = isFar ? stopRadius / 2 : stopRadius;
  drawShadow(image, x, y + radius - 1, radius, radius / 3, 0.35);
  auto inside = [](int x, int y, int r) { return x * x + y * y <= r * r + 3; };
  for (int row = -radius; row <= radius + 2; row++)
    for (int column = -radius; column <= radius; column++) {
      bool top = inside(column, row, radius), lip = inside(column, row - 2, radius);
      if (!top && !lip) continue;
      bool rim = !inside(column, top ? row : row - 2, radius - 1);
      Tone face = row < -radius * 2 / 3 ? Light : row < 1 ? Base : Shadow;
      image.set(x + column, y + row, colour(ramp, rim ? Outline : top ? face : Deep));
    }
  if (!isFar)
    drawSign(image, x - 4, y - 4, isOpen ? sign : "lock", isOpen ? white : colour(Gold, Light), colour(ramp, Outline));
  if (isChosen) drawHalo(image, x, y);
}

}
