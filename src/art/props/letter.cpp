#include "art/props/letter.h"

#include "art/paint/palette.h"
#include "art/paint/stamp.h"
#include "data/pictures/letter.h"

namespace art {
namespace {

// clang-format off
constexpr std::string_view carried =
    "#############/"
    "#-wwwwwwwww-#/"
    "#c--wwwww--c#/"
    "#ccc--r--ccc#/"
    "#ccccrRrcccc#/"
    "#ccc-crc-ccc#/"
    "#c--ccccc--c#/"
    "#-----------#/"
    "#############";

// It leans on a black gauntlet.
constexpr std::string_view leftBehind =
    "....................kk.kk....../"
    "...................kgGkgGkk..../"
    "...................kgGkgGkGk.../"
    "...................kggkggkgk.../"
    "#####################ggggggk.../"
    "#-wwwwwwwwwwwwwwwww-#gGgggkkk../"
    "#c--wwwwwwwwwwwww--c#gggggkGgk./"
    "#ccc--wwwwwwwww--ccc#ggggggggk./"
    "#ccccc--wrrrw--ccccc#gggggggk../"
    "#ccccccc-rRrr-cccccc#yyyyyyk.../"
    "#cccccc-crrrc-cccccc#gggggGk.../"
    "#cccc--cccrccc--cccc#ggggggGk../"
    "#cc--ccccccccccc--cc#ggggggGk../"
    "#-------------------#yyyyyyyk../"
    "#####################kkkkkkkk../"
    ".sssssssssssssssssssssssssssss.";
// clang-format on

Colour inkOf(char letter)
{
  switch (letter) {
  case '#': return colour(Cream, Outline);
  case '-': return colour(Cream, Shadow);
  case 'c': return colour(Cream, Light);
  case 'r': return colour(Red, Base);
  case 'R': return colour(Red, Highlight);
  case 'k': return colour(Char, Outline);
  case 'g': return colour(Char, Shadow);
  case 'G': return colour(Char, Light);
  case 'y': return colour(Gold, Base);
  case 's': return 0x50000000;
  default: return white;
  }
}

void press(Image& picture, std::string_view stamp, int left, int top)
{
  forEachPixel(stamp, [&](int x, int y, char letter) {
    if (picture.contains(left + x, top + y)) picture.at(left + x, top + y) = inkOf(letter);
  });
}

}

void drawEnvelope(Image& picture, int x, int y)
{
  press(picture, carried, x - sizeOf(carried).width / 2, y - sizeOf(carried).height / 2);
}

}

const Sprite spr_Letter =
    define<spr_Letter>({.size = {art::sizeOf(art::leftBehind).width, art::sizeOf(art::leftBehind).height},
                        .origin = {15, 15},
                        .paint = [](Image& picture, int) { art::press(picture, art::leftBehind, 0, 0); }});
