// An arched window with curtains and the forest outside.
#include "art/home/room.h"
#include "art/scene/scenery.h"

namespace art {
namespace {

constexpr int width = 118, height = 92;
constexpr Colour wood = rgb(0xd8a468), woodLight = rgb(0xe8b880), woodDark = rgb(0x9c6438), woodLine = rgb(0x5a3420);

// Round above its middle, square below; `margin` widens it.
bool isInside(int x, int y, int margin)
{
  if (x < -margin || x >= width + margin || y >= height + margin) return false;
  double across = (x - width / 2 + 0.5) / (width / 2 + margin), up = (y - height / 2) / (height / 2.0 + margin);
  return y >= height / 2 || across * across + up * up <= 1;
}

void drawFrame(Image& image, int x, int y)
{
  for (int row = -8; row < height + 8; row++)
    for (int column = -8; column < width + 8; column++) {
      if (isInside(column, row, 0) || !isInside(column, row, 6)) continue;
      bool line = !isInside(column, row, 5) || isInside(column, row, 1), shaded = isInside(column, row, 2);
      image.set(x + column, y + row, line ? woodLine : shaded ? woodDark : wood);
    }
  image.fill(x + width / 2 - 2, y + 1, 4, height, wood); // bars
  image.fill(x + width / 2 + 1, y + 1, 1, height, woodDark);
  image.fill(x, y + height / 2 - 1, width, 4, wood);
  image.fill(x, y + height / 2 + 2, width, 1, woodDark);
  image.fill(x - 12, y + height + 6, width + 24, 6, woodLight); // sill
  image.fill(x - 12, y + height + 11, width + 24, 2, rgb(0x8c5c3a));
}

// One half; `way` is 1 for the left curtain and -1 for the right one.
void drawCurtain(Image& image, int edge, int y, int way)
{
  for (int row = -10; row < height + 4; row++) {
    int reach = 18 + int(4 * std::sin(row * 0.06 + way)) + (row < 20 ? (20 - row) / 2 : 0);
    for (int column = 0; column < reach; column++) {
      int fold = (column + row / 30) % 7;
      uint32_t cloth = column == reach - 1 ? 0x16807e : fold == 0 ? 0x1f8f88 : fold < 3 ? 0x2cb8a0 : 0x38c4a8;
      image.set(edge + way * column, y + row, rgb(cloth));
    }
  }
}

}

void drawWindow(Canvas& canvas, Image& image, int x, int y)
{
  constexpr int viewX = 210, viewY = 128; // the part of the landscape that shows
  Image land = drawScenery(canvas, landscapeCalled("Modular_Forest"));
  for (int row = 0; row < height; row++)
    for (int column = 0; column < width; column++)
      if (isInside(column, row, 0)) image.set(x + column, y + row, land.at(viewX + column, viewY + row));
  drawFrame(image, x, y);
  drawCurtain(image, x - 13, y, 1);
  drawCurtain(image, x + width + 12, y, -1);
  image.fill(x - 18, y - 13, width + 36, 4, woodDark); // pole
  image.fill(x - 18, y - 13, width + 36, 1, woodLight);
  image.fill(x - 18, y - 9, width + 36, 1, woodLine);
}

}
