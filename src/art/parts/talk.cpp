#include "art/parts/talk.h"

namespace art {
namespace {

void drawAnswers(Image& image, const std::vector<std::string_view>& answers)
{
  int x = dialogueBox.x + dialogueBox.width - 6, y = dialogueBox.y + dialogueBox.height - 33;
  for (int i = int(answers.size()) - 1; i >= 0; i--) { // from the right
    int width = std::max(120, textFont.width(answers[i]) + 44);
    x -= width;
    State state = i == 0 ? State::Selected : State::Rest;
    drawTextButton(image, {x, y, width, 27}, answers[i], i == 0 ? Green : Blue, state, {.key = std::to_string(i + 1)});
    x -= 8;
  }
}

// Rows that get shorter by the same step on both sides, down to a point.
void drawPointer(Image& image, int centreX, int y, int halfWidth, Colour colour)
{
  for (int row = 0; row <= halfWidth; row++)
    image.fill(centreX - halfWidth + row, y + row, 2 * (halfWidth - row) + 1, 1, colour);
}

}

void drawDialogue(Image& image, const Image& portrait, const Line& line, const std::vector<std::string_view>& answers)
{
  const Box& box = dialogueBox;
  drawPanel(image, box);
  const Plate frame{night, gold, night, colour(Gold, Shadow)};
  drawPlate(image, {box.x + 8, box.y + 11, portrait.width + 4, portrait.height + 4}, frame);
  image.draw(part(portrait, {1, 1, portrait.width - 2, portrait.height - 2}), box.x + 11, box.y + 14);

  int left = box.x + 74;
  drawPlate(image, {left - 4, box.y - 9, textFont.width(line.speaker) + 22, 19}, plateOf(Teal));
  write(image, left + 7, box.y - 3, line.speaker, {.shadow = colour(Teal, Outline)});
  writeParagraph(image, left, box.y + 18, 426, line.words, {}, 12);
  if (!answers.empty()) return drawAnswers(image, answers);
  int x = box.x + box.width - 18, y = box.y + box.height - 14;
  drawPointer(image, x + 1, y + 1, 4, night);
  drawPointer(image, x, y, 4, gold);
}

void drawBalloon(Image& image, int tailX, int tailY, const Image& picture, Thought thought)
{
  constexpr int width = 34, height = 30, tail = 7;
  Plate plate = speech;
  if (thought == Thought::Want) plate.light = plate.face = paleGold;
  Box box{tailX - width / 2, tailY - height - tail, width, height};
  drawPlate(image, box, plate);
  image.fill(box.x + 2, box.y + height - 4, width - 4, 3, plate.dark);
  drawPointer(image, tailX, tailY - tail - 1, 6, plate.outline);
  drawPointer(image, tailX, tailY - tail - 1, 4, white);
  image.draw(picture, tailX - picture.width / 2, box.y + (height - 3 - picture.height) / 2);
}

void drawSpeech(Image& image, Box b, const Line& line)
{
  drawPlate(image, b, speech);
  for (int column = 0; column < 8; column++) { // the tail gets higher towards the plate
    int half = column / 2, top = b.y + b.height / 2 - half;
    image.fill(b.x - 7 + column, top - 1, 1, 2 * half + 3, speech.outline);
    if (column > 0) image.fill(b.x - 7 + column, top, 1, 2 * half + 1, white);
  }
  int y = writeParagraph(image, b.x + 12, b.y + 9, b.width - 24, line.words, {speech.outline, Left, noShadow}, 12);
  write(image, b.x + 12, y, line.speaker, {colour(Teal, Shadow), Left, noShadow});
}

Box drawQuestion(Image& image, const Question& question)
{
  constexpr int width = 236, height = 100;
  Box box{image.width / 2 - width / 2, image.height / 2 - height / 2, width, height};
  drawWindow(image, box, question.title);
  write(image, box.x + 70, box.y + 30, question.words);
  write(image, box.x + 70, box.y + 43, question.note, asLabel);
  drawTextButton(image, {box.x + 12, box.y + 64, 102, 28}, question.yes, Green, State::Selected);
  drawTextButton(image, {box.x + 122, box.y + 64, 102, 28}, question.no, Blue);
  return {box.x + 14, box.y + 20, 44, 44};
}

void drawNotice(Image& image, Box box, std::string_view title, Ramp header, std::string_view words, int indent)
{
  drawWindow(image, box, title, header);
  writeParagraph(image, box.x + 8 + indent, box.y + 27, box.width - 14 - indent, words);
}

}
