#include "stage/font.h"

#include <utility>

namespace {

constexpr std::string_view textDrawings =
#include "stage/text_font.inc"
    ;
constexpr std::string_view titleDrawings =
#include "stage/title_font.inc"
    ;

constexpr char32_t unknown = U'?';

std::string_view takeLine(std::string_view& text)
{
  size_t end = std::min(text.find('\n'), text.size());
  std::string_view line = text.substr(0, end);
  text.remove_prefix(std::min(end + 1, text.size()));
  return line;
}

// Takes the next letter of a text in UTF-8; a broken one becomes the unknown letter.
char32_t takeLetter(std::string_view& text)
{
  auto byteAt = [&](size_t i) { return static_cast<unsigned char>(text[i]); };
  unsigned char first = byteAt(0);
  size_t length = first < 0x80 ? 1 : first >= 0xf0 ? 4 : first >= 0xe0 ? 3 : first >= 0xc0 ? 2 : 0;
  char32_t letter = length == 1 ? first : first & (0x7f >> length);
  bool whole = length > 0 && length <= text.size();
  for (size_t i = 1; whole && i < length; i++) {
    whole = (byteAt(i) & 0xc0) == 0x80;
    letter = letter << 6 | (byteAt(i) & 0x3f);
  }
  text.remove_prefix(whole ? length : 1);
  return whole ? letter : unknown;
}

}

const Font textFont(textDrawings, 3, 3), titleFont(titleDrawings, 4, 4);

Font::Font(std::string_view drawings, int capitalRow, int spaceWidth) : capitalRow(capitalRow)
{
  Glyph* glyph = nullptr;
  while (!drawings.empty()) {
    std::string_view line = takeLine(drawings);
    if (line.empty() || line.starts_with(";;")) continue;
    if (size_t code = line.find(" U+"); code != line.npos) {
      glyph = &glyphs[char32_t(std::stoul(std::string(line.substr(code + 3)), nullptr, 16))];
    } else if (glyph) {
      glyph->rows.push_back(line);
      glyph->width = int(line.size());
    }
  }
  glyphs[U' '].width = spaceWidth;
}

const Font::Glyph& Font::glyphOf(char32_t letter) const
{
  auto found = glyphs.find(letter);
  return found != glyphs.end() ? found->second : glyphs.at(unknown);
}

int Font::width(std::string_view text) const
{
  int width = 0;
  while (!text.empty()) width += glyphOf(takeLetter(text)).width + 1;
  return std::max(0, width - 1);
}

void Font::draw(Image& image, int x, int y, std::string_view text, Colour upper, Colour lower) const
{
  while (!text.empty()) {
    const Glyph& glyph = glyphOf(takeLetter(text));
    for (int row = 0; row < int(glyph.rows.size()); row++)
      for (int column = 0; column < glyph.width; column++)
        if (glyph.rows[row][column] == '#')
          image.set(x + column, y + row - capitalRow, row < capitalRow + 5 ? upper : lower);
    x += glyph.width + 1;
  }
}

std::string Font::wrapped(std::string_view text, int mostWidth) const
{
  std::string lines, line;
  while (!text.empty()) {
    size_t end = std::min(text.find_first_of(" #\n"), text.size());
    std::string word(text.substr(0, end)), longer = line.empty() ? word : line + " " + word;
    if (!line.empty() && width(longer) > mostWidth) lines += std::exchange(line, word) + '\n';
    else line = longer;
    if (end < text.size() && text[end] != ' ') lines += std::exchange(line, "") + '\n';
    text.remove_prefix(std::min(end + 1, text.size()));
  }
  return lines + line;
}
