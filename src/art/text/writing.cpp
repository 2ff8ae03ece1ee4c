/*
 * Puts text on an image and shapes strings to fit. The drawing functions first turn the anchor x
 * into a left edge through leftEdge, then lay the dark copies down before the coloured one, since
 * later draws cover earlier ones. Paragraphs go through write line by line, so the alignment holds
 * for each line on its own.
 */
#include "art/text/writing.h"

#include <sstream>

namespace art {
namespace {

int leftEdge(const Font& font, int x, std::string_view text, Align align)
{
  // An odd width leans left when centred: 7 pixels begin at x - 4.
  int width = font.width(text);
  return align == Left ? x : align == Centre ? x - (width + 1) / 2 : x - width;
}

}

void write(Image& image, int x, int y, std::string_view text, TextStyle style)
{
  x = leftEdge(textFont, x, text, style.align);
  if (style.shadow != noShadow) textFont.draw(image, x + 1, y + 1, text, style.shadow, style.shadow);
  textFont.draw(image, x, y, text, style.colour, style.colour);
}

std::string fitted(std::string_view text, int width, const Font& font)
{
  if (font.width(text) <= width) return std::string(text);
  std::string shorter(text);
  // Each try is measured with the dots on. If not even the dots fit, the result is still "...",
  // wider than asked.
  while (!shorter.empty() && font.width(shorter + "...") > width) {
    while ((shorter.back() & 0xc0) == 0x80) shorter.pop_back(); // the rest of a letter with an accent
    shorter.pop_back();
  }
  return shorter + "...";
}

void writeOutlined(Image& image, int x, int y, std::string_view text, TextStyle style)
{
  x = leftEdge(textFont, x, text, style.align);
  for (int down = -1; down <= 1; down++)
    for (int right = -1; right <= 1; right++)
      textFont.draw(image, x + right, y + down, text, style.shadow, style.shadow);
  textFont.draw(image, x, y, text, style.colour, style.colour);
}

int writeParagraph(Image& image, int x, int y, int width, std::string_view text, TextStyle style, int lineStep)
{
  std::istringstream words{std::string(text)};
  std::string line;
  // It leaves the line's words in place; the loop below overwrites them with the next line.
  auto finishLine = [&] {
    write(image, x, y, line, style);
    y += lineStep;
  };
  for (std::string word; words >> word;) {
    std::string longer = line.empty() ? word : line + " " + word;
    // A single word wider than the limit is not broken but gets a line to itself. Line breaks in
    // the text count as plain spaces, because the stream splits at any white space.
    if (!line.empty() && textFont.width(longer) > width) {
      finishLine();
      longer = word;
    }
    line = longer;
  }
  // Text without words draws nothing and returns y as it came.
  if (!line.empty()) finishLine();
  return y;
}

void writeTitle(Image& image, int x, int y, std::string_view text, TitleStyle style)
{
  x = leftEdge(titleFont, x, text, style.align);
  for (int down = -1; down <= 2; down++) // one pixel more below
    for (int right = -1; right <= 1; right++)
      titleFont.draw(image, x + right, y + down, text, style.outline, style.outline);
  titleFont.draw(image, x, y, text, style.upper, style.lower);
}

std::string grouped(long number)
{
  std::string digits = std::to_string(number);
  int first = number < 0 ? 1 : 0;
  // Going from right to left, an inserted comma never shifts the places still to come. Starting
  // after the sign keeps -123456 from becoming -,123,456.
  for (int place = int(digits.size()) - 3; place > first; place -= 3) digits.insert(size_t(place), 1, ',');
  return digits;
}

}
