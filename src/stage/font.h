// The two pixel fonts of the game. All places are the top of the capitals.
#pragma once
#include "platform/image.h"

#include <map>
#include <string>
#include <string_view>

enum class Align { Left, Centre, Right };

class Font {
public:
  // The drawings are those of the font's text file; `capitalRow` is the row where capitals begin.
  Font(std::string_view drawings, int capitalRow, int spaceWidth);

  int width(std::string_view text) const; // of one line
  // Their upper half may have another colour than what is below it.
  void draw(Image& image, int x, int y, std::string_view text, Colour upper, Colour lower) const;
  // Breaks between words, and where the text has a # or a new line already.
  std::string wrapped(std::string_view text, int width) const;

private:
  struct Glyph {
    int width = 0;
    std::vector<std::string_view> rows;
  };
  const Glyph& glyphOf(char32_t letter) const;

  std::map<char32_t, Glyph> glyphs;
  int capitalRow;
};

extern const Font textFont; // capitals 7 high, for everything that is read
extern const Font titleFont; // capitals 10 high, for names, headers, rewards and damage
