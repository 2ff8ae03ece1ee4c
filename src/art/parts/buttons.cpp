/*
 * Draws buttons that carry words, a sign, a number or a picture. The blank button from drawButton
 * comes first and would cover anything drawn before it; the contents follow as layers on top. Text
 * and sign buttons take their colours and their shift from faceOf, whose 2 pixels match how far
 * drawButton sinks a pressed plate, while drawCommand works out the same shift itself.
 */
#include "art/parts/buttons.h"

#include "art/signs/signs.h"

namespace art {
namespace {

// What lies on a button moves down with it and has a shadow in its tone: black would clog the letters.
struct Face {
  int down;
  Colour colour, shadow;
};
Face faceOf(Ramp ramp, State state)
{
  if (state == State::Disabled) return {0, rgb(0xb0bcd0), colour(Steel, Deep)};
  bool pressed = state == State::Pressed;
  return {pressed ? 2 : 0, pressed ? rgb(0xd8e0ec) : white, mix(colour(ramp, Deep), colour(ramp, Outline), 0.35)};
}

}

void drawTextButton(Image& image, Box b, std::string_view words, Ramp ramp, State state, Extra extra)
{
  drawButton(image, b, ramp, state);
  Face face = faceOf(ramp, state);
  int signWidth = extra.sign.empty() ? 0 : signSize + 7;
  int keyWidth = extra.key.empty() ? 0 : keyCapWidth(extra.key) + 8;
  // Key cap, sign and words are centred as one group in this order, so a part that is missing must
  // count as 0 with its gap.
  int x = b.x + (b.width - textFont.width(words) - signWidth - keyWidth) / 2, middle = b.y + face.down + b.height / 2;
  if (keyWidth) drawKeyCap(image, x, middle - 7, extra.key);
  if (signWidth) drawSign(image, x + keyWidth, middle - 6, extra.sign, face.colour, face.shadow);
  write(image, x + keyWidth + signWidth, middle - 5, words, {face.colour, Left, face.shadow});
}

void drawSignButton(Image& image, Box b, std::string_view sign, Ramp ramp, State state)
{
  drawButton(image, b, ramp, state);
  Face face = faceOf(ramp, state);
  // One pixel above the middle, because the lip takes up the lowest rows of the button.
  int x = b.x + (b.width - signSize) / 2, y = b.y + (b.height - signSize) / 2 - 1;
  drawSign(image, x, y + face.down, sign, face.colour, colour(ramp, Outline));
}

void drawTab(Image& image, int x, int y, int number, double filling, bool open)
{
  drawButton(image, {x, y, 28, 29}, open ? Orange : Navy);
  write(image, x + 14, y + 6, std::to_string(number), {white, Centre, night});
  image.fill(x + 4, y + 17, 20, 4, night);
  // The length is cut, not rounded: 0.99 gives 19 of 20 pixels, so the bar looks full only when
  // filling reaches 1.
  image.fill(x + 4, y + 17, int(20 * filling), 4, metColour);
}

// The part of a used command that still waits is grey, behind a white line that moves down.
static void coverWaiting(Image& image, Box b, double waiting)
{
  // With a height of 40 and a quarter still waiting, the grey starts 30 rows down; with waiting at
  // 1 it starts at the top.
  int top = b.y + int(b.height * (1 - waiting));
  for (int y = top; y < b.y + b.height - 1; y++)
    for (int x = b.x + 2; x < b.x + b.width - 2; x++) {
      Colour& pixel = image.at(x, y);
      // The weights add up to 10 but the divisor is 18, so even white drops to 141. The blue part
      // gets 22 more, and 12 percent of the old colour stays.
      int light = int((pixel >> 16 & 255) * 3 + (pixel >> 8 & 255) * 5 + (pixel & 255) * 2) / 18;
      pixel = mix(rgb(uint32_t(light << 16 | light << 8 | std::min(255, light + 22))), pixel, 0.12);
    }
  image.fill(b.x + 2, std::max(top, b.y + 1), b.width - 4, 1, white);
}

void drawCommand(Image& image, Box b, const Command& command, const Image& picture, State state)
{
  bool waits = command.waiting > 0;
  int down = state == State::Pressed ? 2 : 0, centre = b.x + b.width / 2;
  drawButton(image, b, command.ramp, state);
  image.draw(picture, centre - picture.width / 2, b.y + 17 - picture.height / 2 + down);
  // Covers the picture but must come before the name and the key cap, which stay readable while
  // the command waits.
  if (waits) coverWaiting(image, b, command.waiting);
  Colour letters = waits ? rgb(0xc0c8d8) : white;
  write(image, centre, b.y + 30 + down, command.name, {letters, Centre, colour(command.ramp, Outline)});
  if (!command.key.empty()) drawKeyCap(image, b.x + 3, b.y - 4 + down, command.key);
}

}
