#include "art/text/tags.h"

#include "art/parts/plate.h"

#include <algorithm>

namespace art {

void drawBoard(Image& image, int x, int y, int width, int height, const FrameColours& c, int cut)
{
  for (int row = 0; row < height; row++)
    for (int column = 0; column < width; column++) {
      int side = std::min(column, width - 1 - column), end = std::min(row, height - 1 - row), corner = side + end;
      if (corner < cut) continue;
      bool outline = side == 0 || end == 0 || corner == cut;
      bool rim = side == 1 || end == 1 || corner == cut + 1, lit = row == 1 || (column == 1 && row < height - 2);
      image.set(x + column, y + row, outline ? c.outline : rim ? (lit ? c.light : c.dark) : c.fill);
    }
}

void drawNameTag(Image& image, int centre, int y, std::string_view name, std::string_view level)
{
  int width = textFont.width(name) + textFont.width(level) + 20, left = centre - width / 2;
  drawBoard(image, left, y, width, 13, nightTag);
  write(image, left + 5, y + 3, name);
  write(image, left + width - 5, y + 3, level, {gold, Right});
}

void drawMapName(Image& image, int centre, int y, std::string_view name)
{
  int width = titleFont.width(name) + 24;
  drawBoard(image, centre - width / 2, y, width, 20, tealSign, 3);
  writeTitle(image, centre, y + 5, name, {.align = Centre});
}

// Returns the row of its top.
static int drawBalloon(Image& image, int tipX, int tipY, int width, int height)
{
  int top = tipY - height - 3;
  drawBoard(image, tipX - width / 2, top, width, height, creamBalloon, 3);
  for (int row = 0; row < 4; row++) { // the tail opens the lower edge
    image.fill(tipX - 3 + row, tipY - 4 + row, 7 - 2 * row, 1, creamBalloon.outline);
    image.fill(tipX - 2 + row, tipY - 4 + row, 5 - 2 * row, 1, creamBalloon.fill);
  }
  return top;
}

void drawNeedBalloon(Image& image, int tipX, int tipY, const Image& picture)
{
  int top = drawBalloon(image, tipX, tipY, picture.width + 9, picture.height + 6);
  image.draw(picture, tipX - picture.width / 2, top + 3);
}

void drawNewsBalloon(Image& image, int tipX, int tipY)
{
  int top = drawBalloon(image, tipX, tipY, 17, 18);
  for (int row : {0, 1, 2, 3, 4, 5, 8, 9})
    image.fill(tipX - 1, top + 4 + row, 2, 1, rgb(row < 4 ? 0xee7a22 : 0xd63a2f));
}

void drawCorners(Image& image, int left, int top, int right, int bottom)
{
  constexpr int arm = 8;
  for (int pass : {1, 0}) // first the dark rim, then the gold
    for (int x : {left, right})
      for (int y : {top, bottom}) {
        int width = arm + 2 * pass, thick = 1 + 2 * pass;
        image.fill((x == left ? x : x - arm + 1) - pass, y - pass, width, thick, pass ? night : gold);
        image.fill(x - pass, (y == top ? y : y - arm + 1) - pass, thick, width, pass ? night : gold);
      }
}

}
