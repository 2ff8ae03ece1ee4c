/*
 * Paints the furniture of a stall: goods shrunk to shelf size, awning, rug, signboard with stars,
 * and the keeper's speech balloon. shelfSized returns a new image; the others draw straight onto
 * the target from back to front. The signboard and the balloon measure their contents first and
 * take their size from them.
 */
#include "art/parts/stall.h"

#include "art/signs/signs.h"

#include <algorithm>
#include <cmath>

namespace art {

Image shelfSized(const Image& icon)
{
  constexpr int most = 16;
  Image whole = trimmed(icon);
  int longest = std::max(whole.width, whole.height);
  // The empty border is already gone here, so an icon with a wide margin may fit without losing
  // any lines.
  if (longest <= most) return whole;
  // Lines go from the inside only, evenly spread, so the first and the last one stay.
  Image small(std::max(2, whole.width * most / longest), std::max(2, whole.height * most / longest));
  // Spreads the new positions from the first to the last old one: from 31 to 16 pixels, 0 stays 0,
  // 1 becomes 2 and 15 becomes 30. It divides by size - 1, which is why the small image is at
  // least 2 each way.
  auto source = [](int at, int size, int from) { return int(std::round(at * (from - 1.0) / (size - 1))); };
  auto sourceOf = [&](int x, int y) {
    return std::pair{source(x, small.width, whole.width), source(y, small.height, whole.height)};
  };
  auto isEmpty = [&](int x, int y) {
    auto [fromX, fromY] = sourceOf(x, y);
    // The test of the small image must come first, since a position outside it can lead outside
    // the whole one too.
    return !small.contains(x, y) || !whole.at(fromX, fromY);
  };
  for (int y = 0; y < small.height; y++)
    for (int x = 0; x < small.width; x++) {
      auto [fromX, fromY] = sourceOf(x, y);
      if (isEmpty(x, y)) continue;
      // At most one step is taken, in the first direction that fits, with right and left before
      // down and up. It needs an empty neighbour in the small image but a filled one in the old.
      for (auto [across, down] : {std::pair{1, 0}, {-1, 0}, {0, 1}, {0, -1}}) // at the edge, reach out for the outline
        if (isEmpty(x + across, y + down) && whole.contains(fromX + across, fromY + down) &&
            whole.at(fromX + across, fromY + down)) {
          fromX += across, fromY += down;
          break;
        }
      small.at(x, y) = whole.at(fromX, fromY);
    }
  return small;
}

void drawAwning(Image& image, Box box, Ramp stripes)
{
  constexpr int stripe = 14, fold = 10, scallop = 6;
  constexpr Colour linen = rgb(0xf4f6ff), linenInShade = rgb(0xd0daec);
  // The dark ground is one pixel larger on each side and remains as the outline; the cloth covers
  // the rest.
  image.fill(box.x - 1, box.y - 1, box.width + 2, box.height + 2, night);
  for (int across = 0; across < box.width; across++) {
    bool isDyed = across / stripe % 2 == 0;
    double fromMiddle = (across % stripe + 0.5) / stripe * 2 - 1;
    // Half an ellipse for each stripe: its outer columns hang 2 pixels and its middle ones 6. With
    // the line and the shadow below, the awning reaches up to 9 rows under its box.
    int x = box.x + across, hang = int(std::round(scallop * std::sqrt(1 - fromMiddle * fromMiddle)));
    image.fill(x, box.y, 1, box.height - fold, isDyed ? colour(stripes, Base) : linen);
    image.set(x, box.y, isDyed ? colour(stripes, Light) : white);
    // Starts at the fold and runs past the box, which also covers the lower line of the dark
    // ground.
    image.fill(x, box.y + box.height - fold, 1, fold + hang, isDyed ? colour(stripes, Shadow) : linenInShade);
    image.set(x, box.y + box.height + hang, night);
    shade(image, {x, box.y + box.height + hang + 1, 1, 2}, night, 0.35);
  }
}

void drawRug(Image& image, Box box, Ramp ramp)
{
  // The plate drawn next hides all but 2 pixels at either side, on every second row.
  for (int y = box.y + 1; y < box.y + box.height - 1; y += 2) // the fringes
    image.fill(box.x - 2, y, box.width + 4, 1, colour(Cream, Base));
  drawPlate(image, box, {colour(ramp, Outline), colour(ramp, Base), colour(ramp, Shadow), colour(ramp, Deep), 1});
  // Stitches of 2 pixels with a gap of 1, in the fourth row from the top and from the bottom.
  for (int x = box.x + 4; x < box.x + box.width - 4; x += 3)
    for (int y : {box.y + 3, box.y + box.height - 4}) image.fill(x, y, 2, 1, colour(Cream, Base));
}

void drawStars(Image& image, int x, int y, Stars stars)
{
  for (int star = 0; star < stars.all; star++)
    drawSign(image, x + star * 10, y, "star", star < stars.lit ? gold : colour(Brown, Deep), colour(Brown, Outline));
}

void drawSignboard(Image& image, int centre, int y, std::string_view title, Stars stars, const Image& emblem)
{
  int starsWidth = stars.all > 0 ? stars.all * 10 + 4 : 0, titleWidth = titleFont.width(title);
  // The 28 are 10 at either end and 8 between title and emblem. Three stars, a title of 60 and an
  // emblem of 16 give 34 + 60 + 16 + 28 = 138. The 10 for each star must match the step in
  // drawStars.
  int width = starsWidth + titleWidth + emblem.width + 28, left = centre - width / 2;
  drawPlate(image, {left, y, width, 24}, plateOf(Brown));
  drawStars(image, left + 9, y + 7, stars);
  writeTitle(image, left + 10 + starsWidth, y + 7, title, {white, paleGold, Left, colour(Brown, Outline)});
  image.draw(emblem, left + width - 10 - emblem.width, y + 12 - emblem.height / 2);
}

void drawKeepersBalloon(Image& image, const KeepersWords& words)
{
  constexpr int left = 80, bottom = 295, rowStep = 11;
  auto eachRow = [](std::string_view text, auto visit) {
    for (int row = 0; !text.empty(); row++) {
      // Without a further line break the rest of the text is the last row. An empty line still
      // counts as a row, but a break at the very end adds none.
      size_t end = std::min(text.find('\n'), text.size());
      visit(row, text.substr(0, end));
      text.remove_prefix(std::min(end + 1, text.size()));
    }
  };
  int rows = 0, width = textFont.width(words.signature) + 16;
  // Measured on the whole text, although soFar is what gets written, so the balloon keeps its size
  // while the words appear.
  eachRow(words.all, [&](int, std::string_view row) { rows++, width = std::max(width, textFont.width(row)); });
  int height = rows * rowStep + 22;
  // The lower edge is fixed and more rows make the balloon grow upwards: three rows give a height
  // of 55.
  Box box{left, bottom - height, width + 22, height};
  drawPlate(image, box, speech);
  // The columns shrink from 11 pixels to 1 towards the left. The white lies one column further
  // right than the dark and so leaves a dark pixel above and below.
  for (int step = 0; step < 6; step++) { // the tail opens the left edge
    image.fill(left - step, bottom - 23 + step, 1, 11 - 2 * step, speech.outline);
    image.fill(left + 1 - step, bottom - 23 + step, 1, 11 - 2 * step, white);
  }
  eachRow(words.soFar, [&](int row, std::string_view text) {
    write(image, left + 11, box.y + 7 + row * rowStep, text, {speech.outline, Left, noShadow});
  });
  write(image, left + 11, bottom - 14, words.signature, {colour(Teal, Shadow), Left, noShadow});
  // Rows of 9, 7, 5, 3 and 1 pixels make an arrow pointing down, in the room kept free beside the
  // signature.
  if (words.canGoOn)
    for (int row = 0; row < 5; row++)
      image.fill(left + box.width - 18 + row, bottom - 12 + row, 9 - 2 * row, 1, colour(Orange, Base));
}

}
