#include "art/signs/tokens.h"

#include <string_view>
#include <vector>

namespace art {
namespace {

// Every character is a tone: # outline, - shadow, o base, + highlight, . nothing.
struct Drawing {
  Ramp ramp;
  std::vector<std::string_view> rows;
};

const Drawing tokens[] = {
    {Gold,
     {
         "..#####..",
         ".#+++oo#.",
         "#++oooo-#",
         "#+oo++o-#",
         "#+oo+oo-#",
         "#ooo++o-#",
         "#ooooo--#",
         ".#o----#.",
         "..#####..",
     }},
    {Cyan,
     {
         "...###...",
         "..#++o#..",
         ".#++oo-#.",
         "#++ooo--#",
         "#+oooo--#",
         ".#ooo--#.",
         "..#o--#..",
         "...#-#...",
         "....#....",
     }},
    {Pink,
     {
         ".###.###.",
         "#++o#ooo#",
         "#+oooooo#",
         "#oooooo-#",
         "#ooooo--#",
         ".#ooo--#.",
         "..#o--#..",
         "...#-#...",
         "....#....",
     }},
};

constexpr std::string_view largeHeart[] = {
    "..###...###..", ".#++o#.#ooo#.", "#+++oo#ooooo#", "#+oooooooooo#", "#oooooooooo-#", "#ooooooooo--#",
    ".#ooooooo--#.", "..#ooooo--#..", "...#ooo--#...", "....#o--#....", ".....#-#.....", "......#......",
};

Colour toneOf(char mark, Ramp ramp)
{
  return colour(ramp, mark == '#' ? Outline : mark == '-' ? Shadow : mark == 'o' ? Base : Highlight);
}

}

void drawToken(Image& image, int x, int y, Token token, Ramp ramp)
{
  const std::vector<std::string_view>& rows = tokens[int(token)].rows;
  for (int row = 0; row < int(rows.size()); row++)
    for (int column = 0; column < int(rows[row].size()); column++)
      if (char mark = rows[row][column]; mark != '.') image.set(x + column, y + row, toneOf(mark, ramp));
}

void drawToken(Image& image, int x, int y, Token token) { drawToken(image, x, y, token, tokens[int(token)].ramp); }

void drawFillingHeart(Image& image, int x, int y, double share)
{
  constexpr int width = int(largeHeart[0].size());
  for (int row = 0; row < int(std::size(largeHeart)); row++)
    for (int column = 0; column < width; column++) {
      char mark = largeHeart[row][column];
      if (mark == '.') continue;
      bool filled = column < width * share;
      Colour empty = mark == '#' ? rgb(0x2c3c80) : rgb(0x1a2458);
      image.set(x + column, y + row, filled ? toneOf(mark, Pink) : empty);
    }
}

}
