#include "art/parts/talk.h"

#include <algorithm>

namespace art {
namespace {

// Rows that get shorter by the same step on both sides, down to a point; or up, with step -1.
void drawPointer(Image& image, int centreX, int y, int halfWidth, Colour colour, int step = 1)
{
  for (int row = 0; row <= halfWidth; row++)
    image.fill(centreX - halfWidth + row, y + row * step, 2 * (halfWidth - row) + 1, 1, colour);
}

}

void drawDialogue(Image& image, Box box, const Image& portrait, const Line& line, bool canGoOn, int growth)
{
  int missing = dialogueBox.height - box.height; // what it holds moves up by some of that
  box.y -= growth;
  box.height += growth;
  drawPanel(image, box);
  const Plate frame{night, gold, night, colour(Gold, Shadow)};
  drawPlate(image, {box.x + 8, box.y + 11 - missing / 2, portrait.width + 4, portrait.height + 4}, frame);
  image.draw(part(portrait, {1, 1, portrait.width - 2, portrait.height - 2}), box.x + 11, box.y + 14 - missing / 2);

  int left = box.x + dialogueLeft, y = box.y + 18 - missing * 3 / 4;
  if (!line.speaker.empty()) {
    drawPlate(image, {left - 4, box.y - 9, textFont.width(line.speaker) + 22, 19}, plateOf(Teal));
    write(image, left + 7, box.y - 3, line.speaker, {.shadow = colour(Teal, Outline)});
  }
  for (std::string_view words = line.words; !words.empty(); y += 12) {
    size_t end = std::min(words.find('\n'), words.size());
    write(image, left, y, words.substr(0, end));
    words.remove_prefix(std::min(end + 1, words.size()));
  }
  if (!canGoOn) return;
  int x = box.x + box.width - 18, below = box.y + box.height - 14;
  drawPointer(image, x + 1, below + 1, 4, night);
  drawPointer(image, x, below, 4, gold);
}

void drawBalloon(Image& image, int tailX, int tailY, const Image& picture, Thought thought)
{
  constexpr int width = 34, height = 30, tail = 7;
  Plate plate = speech;
  if (thought == Thought::Want) plate.light = plate.face = paleGold, plate.dark = gold;
  Box box{tailX - width / 2, tailY - height - tail, width, height};
  drawPlate(image, box, plate);
  image.fill(box.x + 2, box.y + height - 4, width - 4, 3, plate.dark);
  drawPointer(image, tailX, tailY - tail - 1, 6, plate.outline);
  drawPointer(image, tailX, tailY - tail - 1, 4, plate.face);
  image.draw(picture, tailX - picture.width / 2, box.y + (height - 3 - picture.height) / 2);
}

void drawCall(Image& image, int tailX, int tailY, std::string_view lines)
{
  int rows = int(std::ranges::count(lines, '\n')) + 1, width = 0;
  for (size_t from = 0; from <= lines.size();) {
    size_t end = std::min(lines.find('\n', from), lines.size());
    width = std::max(width, textFont.width(lines.substr(from, end - from)));
    from = end + 1;
  }
  width += 20;
  int height = rows * 12 + 12, tail = 7;
  Box box{std::clamp(tailX - width / 2, 4, image.width - 4 - width), tailY - height - tail, width, height};
  drawPlate(image, box, speech);
  drawPointer(image, tailX, tailY - tail - 1, 6, speech.outline);
  drawPointer(image, tailX, tailY - tail - 1, 4, white);
  for (int y = box.y + 8; !lines.empty(); y += 12) {
    size_t end = std::min(lines.find('\n'), lines.size());
    write(image, box.x + width / 2, y, lines.substr(0, end), {speech.outline, Centre, noShadow});
    lines.remove_prefix(std::min(end + 1, lines.size()));
  }
}

void drawMarker(Image& image, int tipX, int tipY, bool up)
{
  int step = up ? -1 : 1;
  drawPointer(image, tipX, tipY - 8 * step, 8, night, step);
  drawPointer(image, tipX, tipY - 7 * step, 6, gold, step);
  image.fill(tipX - 6, tipY - 7 * step, 13, 1, paleGold);
}

}
