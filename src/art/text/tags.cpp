/*
 * Paints the signs that lie on a map. Each plate is measured or placed first and drawn before its
 * text or sign, which would otherwise be covered. The places of letters and tail are all worked
 * out from the plate's edges, so a change of plate size has to be followed through the offsets.
 */
#include "art/text/tags.h"

#include "art/signs/signs.h"
#include "art/signs/tokens.h"

namespace art {

void drawNameTag(Image& image, int centre, int y, std::string_view name, std::string_view level)
{
  // The 20 is a margin of 5 at either end and a gap of 10 between name and level.
  int width = textFont.width(name) + textFont.width(level) + 20, left = centre - width / 2;
  drawPlate(image, {left, y, width, 13}, nightTag);
  write(image, left + 5, y + 3, name);
  write(image, left + width - 5, y + 3, level, {gold, Right});
}

void drawMapName(Image& image, int centre, int y, std::string_view name)
{
  int width = titleFont.width(name) + 24;
  drawPlate(image, {centre - width / 2, y, width, 20}, tealSign);
  writeTitle(image, centre, y + 5, name, {.align = Centre});
}

void drawNewsBalloon(Image& image, int tipX, int tipY, std::string_view sign, Colour colour)
{
  constexpr int width = 17, height = 17;
  // The plate fills rows tipY - 20 to tipY - 4, so the first row of the tail lies on its lower
  // edge.
  int top = tipY - height - 3;
  drawPlate(image, {tipX - width / 2, top, width, height}, creamBalloon);
  for (int row = 0; row < 4; row++) { // the tail opens the lower edge
    image.fill(tipX - 3 + row, tipY - 4 + row, 7 - 2 * row, 1, creamBalloon.outline);
    image.fill(tipX - 2 + row, tipY - 4 + row, 5 - 2 * row, 1, creamBalloon.face);
  }
  // The coin is a token, so it must be caught before the name goes to drawSign.
  if (sign == "coin") drawToken(image, tipX - 4, top + 4, Token::Coin);
  else drawSign(image, tipX - 4, top + 4, sign, colour, 0);
}

void drawCorners(Image& image, int left, int top, int right, int bottom)
{
  constexpr int arm = 8;
  for (int pass : {1, 0}) // first the dark rim, then the gold
    for (int x : {left, right})
      for (int y : {top, bottom}) {
        // The rim is a bar of 10 by 3 set one pixel up and left, which leaves one dark pixel round
        // the gold bar of 8 by 1.
        int width = arm + 2 * pass, thick = 1 + 2 * pass;
        image.fill((x == left ? x : x - arm + 1) - pass, y - pass, width, thick, pass ? night : gold);
        image.fill(x - pass, (y == top ? y : y - arm + 1) - pass, thick, width, pass ? night : gold);
      }
}

}
