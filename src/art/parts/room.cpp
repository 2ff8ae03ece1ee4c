/*
 * Paints what lies behind and around a menu room: colour bands with pale eggs over them, then bars
 * at the upper and lower edge. The bars darken what is already there, so the backdrop has to be
 * drawn before them.
 */
#include "art/parts/room.h"

#include "stage/scene.h"

namespace art {
namespace {

constexpr int eggWidth = 12, eggHeight = 14;

// Half the width of an egg in each of its rows.
constexpr int eggShape[eggHeight] = {2, 3, 4, 4, 5, 5, 6, 6, 6, 6, 5, 5, 4, 2};

void drawPaleEgg(Image& image, int left, int top)
{
  for (int y = 0; y < eggHeight; y++)
    for (int x = eggWidth / 2 - eggShape[y]; x < eggWidth / 2 + eggShape[y]; x++) {
      // Eggs of the outer rows and columns lie partly outside the image, so every pixel is asked
      // for.
      if (!image.contains(left + x, top + y)) continue;
      bool shines = (x - 4) * (x - 4) + (y - 5) * (y - 5) < 5;
      Colour& pixel = image.at(left + x, top + y);
      pixel = mix(pixel, white, shines ? 0.16 : 0.07);
    }
}

void drawBar(Image& image, int y, int height, Colour line, int lineY)
{
  // Shading first keeps the line at its full colour.
  shade(image, {0, y, image.width, height}, night, 0.5);
  image.fill(0, lineY, image.width, 1, line);
}

}

void drawBackdrop(Image& image, const RoomColours& colours, int drift)
{
  constexpr int bands = 6, across = 38, down = 68; // after so many pixels the eggs look the same again
  // The first band has exactly the upper colour and the last exactly the lower one, as the share
  // runs from 0 to 1 in fifths.
  for (int band = 0; band < bands; band++)
    image.fill(0, band * viewHeight / bands, viewWidth, viewHeight / bands,
               mix(colours.above, colours.below, band / double(bands - 1)));
  // Rows are 34 apart and every second one is shifted sideways, so the pattern repeats after two
  // rows, 68 pixels. Row -1 leaves a remainder of -1, which also counts as shifted.
  for (int row = -1; row < 11; row++)
    for (int column = -1; column < 16; column++)
      drawPaleEgg(image, column * across + (row % 2 ? 25 : 6) - drift % across, row * down / 2 + 8 - drift % down);
}

void drawUpperBar(Image& image, std::string_view title, const RoomColours& colours, std::string_view note)
{
  drawBar(image, 0, 38, colours.line, 38);
  image.fill(0, 39, viewWidth, 1, night);
  writeTitle(image, 52, 14, title);
  write(image, 52 + titleFont.width(title) + 22, 17, note, asLabel);
}

void drawLowerBar(Image& image, int y, const RoomColours& colours)
{
  drawBar(image, y, image.height - y, colours.line, y);
}

}
