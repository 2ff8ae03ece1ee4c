// Text on the screen. All places are the top of the capitals.
#pragma once
#include "stage/font.h"

#include <string>

namespace art {

using enum Align;

constexpr Colour nightShadow = rgb(0x0a0c24), noShadow = 0;

struct TextStyle {
  Colour colour = white;
  Align align = Left;
  Colour shadow = nightShadow;
};
void write(Image& image, int x, int y, std::string_view text, TextStyle style = {});

// As much as fits, with dots where something was left out.
std::string fitted(std::string_view text, int width, const Font& font = textFont);

// With a dark line all round, for numbers that lie on gauges and pictures.
void writeOutlined(Image& image, int x, int y, std::string_view text, TextStyle style = {});

// Breaks the text into lines; returns where the next line would begin.
int writeParagraph(Image& image, int x, int y, int width, std::string_view text, TextStyle style = {},
                   int lineStep = 10);

struct TitleStyle {
  Colour upper = white, lower = rgb(0xc8e0f4);
  Align align = Left;
  Colour outline = rgb(0x0c1030);
};
constexpr Colour paleGold = rgb(0xfff6b0), gold = rgb(0xffd95a);
constexpr TitleStyle goldTitle{paleGold, gold};
void writeTitle(Image& image, int x, int y, std::string_view text, TitleStyle style = {});

std::string grouped(long number); // 1234567 as 1,234,567

}
