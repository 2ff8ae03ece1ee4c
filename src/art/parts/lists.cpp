/*
 * Draws cells, list rows and scroll bars, and holds the small picture tools they and other parts
 * use. Cells and rows put their background down first, then the picture through drawWithin, which
 * cuts it to a box, and the writing last. The tools return new images and leave their source as it
 * was; in them a pixel of 0 counts as empty.
 */
#include "art/parts/lists.h"

namespace art {

void drawCell(Image& image, Box box, Cell cell)
{
  constexpr Colour outline = rgb(0x0a0e2c);
  constexpr Plate filled{outline, rgb(0x3c58a4), rgb(0x202b66), rgb(0x2a3c80)};
  constexpr Plate empty{outline, rgb(0x34509c), rgb(0x131944), rgb(0x2a3c80)};
  const Plate marked{colour(Gold, Outline), gold, rim, colour(Gold, Shadow)};
  drawPlate(image, box, cell == Cell::Marked ? marked : cell == Cell::Empty ? empty : filled);
}

void drawCell(Image& image, Box box, const Image& picture, int count, Cell cell)
{
  drawCell(image, box, cell);
  int x = box.x + (box.width - picture.width) / 2, y = box.y + (box.height - picture.height) / 2;
  // The margin of 2 keeps a large picture off the outline and the light edge of the plate.
  drawWithin(image, inner(box, 2), picture, x, y);
  if (count) writeOutlined(image, box.x + box.width - 2, box.y + box.height - 8, std::to_string(count), asValue);
}

void drawListRow(Image& image, Box box, const Image& picture, std::string_view name, std::string_view price,
                 State state)
{
  bool isChosen = state == State::Selected, isDim = state == State::Disabled;
  Colour shelf = isChosen ? paleGold : state == State::Pressed ? colour(Teal, Shadow) : rgb(0x21a594);
  Colour words = isChosen ? colour(Brown, Outline) : isDim ? colour(Teal, Highlight) : white;
  Colour amount = isChosen ? colour(Red, Deep) : isDim ? rgb(0xffb090) : paleGold;
  Colour shadow = isChosen ? noShadow : colour(Teal, Outline);
  image.fill(box.x, box.y, box.width, box.height, shelf);
  drawWithin(image, box, picture, box.x + 12 - picture.width / 2, box.y + (box.height - picture.height) / 2);
  // Fades the picture towards the shelf colour. It has to happen before the words are written, or
  // a long picture's neighbour text would fade with it.
  if (isDim) shade(image, {box.x, box.y, 24, box.height}, shelf, 0.5);
  int y = box.y + (box.height - 7) / 2;
  // The price keeps 4 pixels to the right edge and 6 to the name. In a row 120 wide with a picture
  // and a price 20 wide, the name is fitted into 120 - 26 - 30 = 64.
  int indent = picture.width > 0 ? 26 : 2, priceRoom = price.empty() ? 4 : textFont.width(price) + 10;
  write(image, box.x + indent, y, fitted(name, box.width - indent - priceRoom), {words, Left, shadow});
  write(image, box.x + box.width - 4, y, price, {amount, Right, shadow});
}

Box knobOf(Box bar, double share)
{
  // The knob's own length is taken off the way it can go, so shares from 0 to 1 keep it within the
  // bar's length: in an upright bar 100 high, 0.5 puts it 41 down. The offset of 4 centres 15
  // pixels on a trough of 7; the lying knob has 5 for its 17.
  if (bar.height > bar.width) return {bar.x - 4, bar.y + int((bar.height - 18) * share), 15, 18};
  return {bar.x + int((bar.width - 25) * share), bar.y - 5, 25, 17};
}

void drawScrollBar(Image& image, Box bar, double share, State state)
{
  drawPlate(image, bar, trough);
  Box knob = knobOf(bar, share);
  drawButton(image, knob, Teal, state);
  if (state == State::Disabled) return;
  // drawButton sinks a pressed knob by itself, so the box moves only now, for the grip lines;
  // moving it earlier would sink the knob twice.
  knob.y += state == State::Pressed ? 2 : 0;
  for (int along : {0, 3, 6})
    if (bar.height > bar.width) image.fill(knob.x + 4, knob.y + 4 + along, 7, 1, colour(Teal, Deep));
    else image.fill(knob.x + 9 + along, knob.y + 4, 1, 7, colour(Teal, Deep));
}

void drawWithin(Image& image, Box box, const Image& picture, int x, int y)
{
  // An image as large as the box does the cutting: what falls outside it is lost before the rest
  // goes to the target.
  Image visible(box.width, box.height);
  visible.draw(picture, x - box.x, y - box.y);
  image.draw(visible, box.x, box.y);
}

Image silhouette(Image picture, Colour colour)
{
  // The picture came by value, so the caller's pixels keep their colours.
  for (Colour& pixel : picture.pixels)
    if (pixel) pixel = colour;
  return picture;
}

Image part(const Image& picture, Box box)
{
  Image result(box.width, box.height);
  result.draw(picture, -box.x, -box.y);
  return result;
}

Image trimmed(const Image& picture)
{
  // The limits start the wrong way round, so the first filled pixel sets all four. If there is
  // none, right stays at -1 and the result is an empty image.
  int left = picture.width, right = -1, top = picture.height, bottom = -1;
  for (int y = 0; y < picture.height; y++)
    for (int x = 0; x < picture.width; x++) {
      if (!picture.at(x, y)) continue;
      left = std::min(left, x), right = std::max(right, x);
      top = std::min(top, y), bottom = std::max(bottom, y);
    }
  return right < 0 ? Image() : part(picture, {left, top, right - left + 1, bottom - top + 1});
}

}
