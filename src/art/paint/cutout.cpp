#include "art/paint/cutout.h"

namespace art {

void Cutout::drawOn(Image& target, int x, int y, bool mirrored) const
{
  if (shadow > 0) drawShadow(target, x, y, shadow, std::max(2, shadow / 9), 0.25);
  target.draw(image, mirrored ? x - (image.width - 1 - groundX) : x - groundX, y - groundY, mirrored);
}

Cutout cutOut(Canvas& canvas)
{
  Range<int> columns = canvas.usedColumns(), rows = canvas.usedRows();
  Cutout cutout{Image(columns.to - columns.from + 3, rows.to - rows.from + 3), Canvas::groundX - columns.from + 1,
                Canvas::groundY - rows.from + 1, 0};
  canvas.develop(cutout.image, cutout.groundX, cutout.groundY);
  return cutout;
}

void drawShadow(Image& image, int x, int y, int halfWidth, int halfHeight, double depth)
{
  for (int row = -halfHeight; row <= halfHeight; row++)
    for (int column = -halfWidth; column <= halfWidth; column++) {
      double across = double(column) / halfWidth, down = double(row) / halfHeight;
      if (across * across + down * down > 1 || !image.contains(x + column, y + row)) continue;
      Colour& pixel = image.at(x + column, y + row);
      pixel = pixel ? mix(pixel, rgb(0x101838), depth) : Colour(depth * 255) << 24 | 0x101838;
    }
}

}
