// What data/pictures/apparitions.h names.
#include "data/pictures/apparitions.h"

#include "art/effects/heat.h"

#include <algorithm>
#include <initializer_list>
#include <numbers>
#include <string_view>

namespace {

using namespace art;
constexpr double turn = 2 * std::numbers::pi;

struct Dye {
  char letter;
  Ramp ramp;
  Tone tone;
};

// The rows are the left half; the right one is its mirror.
void paintMirrored(Image& picture, std::initializer_list<std::string_view> rows, std::initializer_list<Dye> dyes,
                   int top = 0)
{
  for (std::string_view row : rows) {
    for (int x = 0; x < int(row.size()); ++x)
      if (auto dye = std::ranges::find(dyes, row[size_t(x)], &Dye::letter); dye != dyes.end())
        for (int side : {x, picture.width - 1 - x}) picture.set(side, top, colour(dye->ramp, dye->tone));
    top++;
  }
}

// clang-format off
void paintBat(Image& picture, int frame)
{
  std::initializer_list<Dye> dyes = {{'#', Purple, Outline}, {'w', Magenta, Shadow}, {'b', Purple, Base}, {'l', Purple, Light},
                                     {'e', Yellow, Light}, {'t', White, Highlight}};
  if (frame % 4 == 0)
    return paintMirrored(picture, {
      "##           ",
      "#l##         ",
      "#wll##   #   ",
      " #wwll# #l#  ",
      " #wwwwl##bl##",
      " #w#wwwl#blll",
      "  # #www#bebb",
      "    #w#w#bebb",
      "     # ##bbt#",
      "        #bbbb",
      "         #bbb",
      "          #b#",
      "           # "}, dyes, 2);
  if (frame % 4 == 2)
    return paintMirrored(picture, {
      "         #   ",
      "        #l#  ",
      "        #bl##",
      "      ###blll",
      "    ##ll#bebb",
      "   #llww#bebb",
      "  #lwwww#bbt#",
      " #lwww#w#bbbb",
      " #ww#w# ##bbb",
      " #w# #    #b#",
      " ##        # "}, dyes, 3);
  paintMirrored(picture, {
      "         #   ",
      "   ###  #l#  ",
      " ##lll###bl##",
      "#llwwwll#blll",
      "#wwwwwww#bebb",
      "#w##w##w#bebb",
      " #  #  ##bbt#",
      "        #bbbb",
      "         #bbb",
      "          #b#",
      "           # "}, dyes, 4);
}

void paintPlush(Image& picture, int)
{
  paintMirrored(picture, {
      " ##       ",
      "#gg####   ",
      "#gg#rrr## ",
      " ###rrrrr#",
      "    #rrrrr",
      "   ##ggggg",
      "  #fffffff",
      "  #ff#ffff",
      "  #ff#ffff",
      "  #fpfffnn",
      "  #sff#fnn",
      "   #sff###",
      "  ##w#ssff",
      " #bbwwwwww",
      "#ffbb#bbbb",
      "#ff###bbbg",
      " ## #bbbbb",
      "  ###dbbbg",
      " #rrr#dddd",
      " #rrr#####",
      "  ###     "},
      {{'#', Brown, Outline}, {'g', Gold, Light}, {'r', Red, Base}, {'n', Red, Light}, {'f', Cream, Light}, {'s', Cream, Shadow},
       {'p', Pink, Base}, {'w', White, Highlight}, {'b', Blue, Base}, {'d', Blue, Shadow}});
}

void paintLock(Image& picture, int)
{
  paintMirrored(picture, {
      "      ###",
      "    ##sss",
      "   #ssttt",
      "  #sst###",
      "  #st#   ",
      "  #st#   ",
      "  #st#   ",
      " ########",
      "#llllllll",
      "#lggggggg",
      "#lggggg##",
      "#lgggg###",
      "#lggggg##",
      "#lgggggg#",
      "#lgggggg#",
      "#gggggggg",
      "#dddddddd",
      " ########"},
      {{'#', Navy, Outline}, {'s', Steel, Highlight}, {'t', Steel, Base}, {'l', Gold, Highlight}, {'g', Gold, Base}, {'d', Gold, Shadow}});
}
// clang-format on

// A long back, a hollow face, and a lip that curls over it and sheds foam.
void paintWave(Image& picture, int frame)
{
  constexpr double crest = 150;
  double phase = frame * turn / 4;
  for (int row = 0; row < picture.height; ++row)
    for (int column = 0; column < picture.width; ++column) {
      double x = column - crest, y = picture.height - row;
      double top = x < 0 ? 116 * std::exp(-x * x / 6200) : 62 + 54 * std::sqrt(std::max(0., 1 - x * x / (58 * 58)));
      double depth = top + 2 * std::sin(x * .22 + phase) - y, hollow = std::hypot((x - 44) * 1.15, y - 50) - 40;
      double foot = 16 * (1 - x / 70) + 2 * std::sin(x * .4 - phase) - y;
      double inside = x > 58 || (x > 40 && y < 62) ? -9 : std::min(depth, hollow);
      if (x > 0) inside = std::max(inside, foot);
      double speck = grain(column / 2 + frame * 17, row / 2);
      bool isSpray = x > -30 && inside <= 0 && inside > -8 && speck > .9;
      if (inside <= 0 && !isSpray) continue;
      double foam = 3 + 9 * std::clamp((x + 20) / 60, 0., 1.) * speck;
      bool isStreak = std::sin(inside * .42 - x * .035 + phase) > .8;
      picture.set(column, row,
                  inside < foam ? colour(White, Highlight)
                  : inside < 15 ? colour(Cyan, isStreak ? Highlight : Light)
                  : inside < 32 ? colour(Blue, isStreak ? Highlight : Light)
                                : colour(Blue, isStreak ? Light : Base));
    }
}

double heartHeat(double x, double y, double size)
{
  double across = x / size, up = -y / size - .75 * std::sqrt(std::fabs(across)) + .3;
  return 1 - std::hypot(across, up * 1.15);
}

void paintHearts(Image& picture, int frame)
{
  double beat = frame % 2;
  paintHeat(picture, 22, 20, Crimson, [&](double x, double y) {
    bool isCrack = std::fabs(x - 1.5 * std::sin(y * .9)) < .7;
    return isCrack ? 0 : std::min(heartHeat(x, y, 11 + beat) * 1.3, .7);
  });
  for (double side : {-1., 1.})
    paintHeat(picture, 22 + side * 16, 20 + side * 9, Magenta,
              [&](double x, double y) { return std::min(heartHeat(x, y, 5.5 - beat) * 1.5, .8); });
}

void paintMoon(Image& picture, int frame)
{
  paintHeat(picture, 18, 18, Yellow, [&](double x, double y) {
    double crescent = std::min(13 - std::hypot(x, y), std::hypot(x - 6, y + 4) - 11) / 4;
    return std::max(std::min(crescent, .9), starHeat(x - 8, y + 4, 4 + frame % 2 * 1.5, 4, 0) * 1.5);
  });
}

// A flame with a grim face that swells and comes apart.
void paintCurse(Image& picture, Ramp ramp, int frame)
{
  double size = std::min(1., .55 + frame * .2), gone = std::max(0., (frame - 4) * .22);
  paintHeat(picture, 16, 26, ramp, [&](double across, double down) {
    double x = across / size, y = down / size, licks = 1 + .25 * std::sin(x * .9 + frame * 1.7);
    double heat =
        1 - std::hypot((x + (y < 0 ? y * .12 * std::sin(y * .3 + frame) : 0)) / 11, y / (y < 0 ? 19 * licks : 10));
    bool isEye = std::hypot(std::fabs(x) - 4, (y + 2 + (std::fabs(x) - 4) * .6) * 1.3) < 2.6;
    bool isMouth = std::hypot(x / 2.2, y - 4.5) < 1.6;
    if (grain(int(across + 40), int(down + 40)) < gone) return 0.;
    return isEye || isMouth ? .02 : heat * 1.4;
  });
}

void paintFrost(Image& picture, int frame)
{
  paintHeat(picture, 16, 16, Ice, [&](double x, double y) {
    return starHeat(x, y, 15 * std::sin((frame + 1.5) / 10 * turn / 2), 6, frame * .15) * 1.5;
  });
}

SpriteRow centred(int width, int height, int frames, void (*paint)(Image&, int))
{
  return {.size = {width, height}, .origin = {width / 2.0, height / 2.0}, .frames = frames, .paint = paint};
}
SpriteRow curse(Ramp ramp)
{
  return {.size = {32, 38}, .origin = {16, 26}, .frames = 8, .paint = [=](Image& picture, int frame) {
            paintCurse(picture, ramp, frame);
          }};
}

}

// clang-format off
const Sprite spr_BigWave = define<spr_BigWave>({.size = {222, 128}, .origin = {150, 128}, .frames = 4, .paint = paintWave});
const Sprite spr_Plush = define<spr_Plush>({.size = {20, 21}, .origin = {10, 20}, .paint = paintPlush});
const Sprite spr_Bat = define<spr_Bat>(centred(26, 16, 4, paintBat));
const Sprite spr_Lock = define<spr_Lock>(centred(18, 18, 1, paintLock));
const Sprite spr_Moon = define<spr_Moon>(centred(36, 36, 2, paintMoon));
const Sprite spr_CursedLove = define<spr_CursedLove>(centred(44, 40, 2, paintHearts));
const Sprite spr_Curse = define<spr_Curse>(curse(Purple)), spr_Curse_Fire = define<spr_Curse_Fire>(curse(Orange));
const Sprite spr_Curse_Frost = define<spr_Curse_Frost>(centred(32, 32, 8, paintFrost));
// clang-format on
