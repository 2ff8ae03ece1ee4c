// Miniatures and the signs of techniques: what data/pictures/encyclopedia.h names.
#include "data/pictures/encyclopedia.h"

#include "art/creature/names.h"
#include "art/creature/sprite.h"
#include "art/easel.h"
#include "art/parts/lists.h"

#include <algorithm>

namespace {

using namespace art;

constexpr int lastSpecies = 790;

Cutout drawIdle(const Anatomy& body, int frame)
{
  Figure& fig = easel();
  fig.become(body);
  return drawFrame(fig, Action::Idle, frame, infoOf(Action::Idle).frames);
}

// Creatures are painted anew at a smaller size, since a shrunk picture would lose its outline and its eyes.
Anatomy shrunkToFit(Anatomy body, double width, double height)
{
  for (;;) {
    Cutout drawn = drawIdle(body, 0);
    int tall = std::max(drawn.image.height, drawn.groundY); // some hover
    double excess = std::max(drawn.image.width / width, tall / height);
    if (excess <= 1) return body;
    body.height /= excess + 0.02;
  }
}

template <int tallest> void paintMiniature(Image& picture, int number)
{
  const Species* species = findSpecies(number);
  if (!species) return;
  Anatomy body = design(*species);
  body.height = std::min<double>(body.height, tallest);
  Image drawn = trimmed(drawIdle(shrunkToFit(body, picture.width, picture.height), 0).image);
  picture.draw(drawn, (picture.width - drawn.width) / 2, (picture.height - drawn.height) / 2);
}

// What strikes with Attack is drawn with #, what strikes with Sp.Attack with o. In the order of Technique, from Melee.
constexpr int signSide = 13, signsInRow = 6;
constexpr std::string_view techniqueSigns[] = {
    "..........### ............. ...........o. ......o...... ........o.o.. .......ooo...",
    ".........#### ............. ........o.... .o....o....o. .........o... .oo.o.ooooo..",
    "........##### .......oooo.. ......o...oo. ..o..ooo..o.. .......oo.o.. .......ooo...",
    ".......#####. .ooo..oooooo. ....o...o.oo. ...ooooooo... ......o...... .............",
    "......#####.. .....oooo..oo ..o...oo..... ...ooo.ooo... ....ooooo.... .............",
    ".##..#####... oooo.ooooo.oo oo.oo.oo.o..o ..ooo...ooo.. ...ooooooo... .........ooo.",
    ".########.... .....oooooooo ooooo...o.oo. ooooo...ooooo ..oo..ooooo.. oooo.o..ooooo",
    "..######..... .ooo.oooooooo oo.oo.oo..oo. ..ooo...ooo.. ..oo.oooooo.. .........ooo.",
    "...####...... ......oooooo. ..o...oo.o... ...ooo.ooo... ..ooooooooo.. .............",
    "..######..... ...oo..oooo.. ....o.......o ...ooooooo... ..ooooooooo.. .............",
    ".###..###.... ............. ......o.oo... ..o..ooo..o.. ...ooooooo... .......ooo...",
    "###....##.... ............. ........oo... .o....o....o. ....ooooo.... .oo.o.ooooo..",
    "##........... ............. ...........o. ......o...... ooooooooooooo .......ooo...",

    "......#...... .......##.... .....o....### .........o... .........o...",
    ".....##...#.. ......###.... ..o..oo..#### ......o..o..o ..........o.o",
    "....##...##.. .....###..... ..oo.o..##### .......ooooo. .........o.o.",
    "...###..##..# ....###...... ...o...#####. .......oo.oo. ........o....",
    "..###..###.## #..###....... oo....#####.. .....oooo.ooo ......ooooo..",
    "..##..###.##. #####........ .....#####..o ......#ooooo. .ooo.ooooooo.",
    ".##..###.###. .###......... .#..#####..oo .....###.o..o ....oo..ooooo",
    ".#...##.###.. #####........ .#######..o.. .#..###..o... ooo.oo.oooooo",
    "#...##..##... ##.##....ooo. ..#####..ooo. .#####....... ....ooooooooo",
    "....#..##.... ........ooooo ...###.....oo ..###........ .oo.ooooooooo",
    "...#...#..... .ooo.oo.ooooo ..#####.o.... .#####....... .....ooooooo.",
    "......#...... ........ooooo .##...#.oo... ###.##....... ......ooooo..",
    "............. .........ooo. ##......o.o.. ##........... .............",
};

void paintTechnique(Image& picture, int technique)
{
  if (Technique(technique) == Technique::None) return;
  int top = (technique - 1) / signsInRow * signSide, left = (technique - 1) % signsInRow * (signSide + 1);
  for (int y = 0; y < signSide; y++)
    for (int x = 0; x < signSide; x++) {
      char dot = techniqueSigns[top + y][size_t(left + x)];
      if (dot != '.') picture.set(x, y, dot == '#' ? white : colour(Gold, Light));
    }
}

}

const Sprite spr_Bios_Icons =
    define<spr_Bios_Icons>({.size = {37, 33}, .frames = lastSpecies + 1, .paint = paintMiniature<28>});
const Sprite spr_Shapes =
    define<spr_Shapes>({.size = {22, 18}, .frames = lastSpecies + 1, .paint = paintMiniature<18>});
const Sprite spr_AtkTypes_icon = define<spr_AtkTypes_icon>(
    {.size = {signSide, signSide}, .frames = int(Technique::RangedBomb) + 1, .paint = paintTechnique});

const Sprite& smallerIdle(const Sprite& idle, int width, int height)
{
  return keptSprite(idle.name + " within " + std::to_string(width) + "x" + std::to_string(height), [&] {
    PictureName name = *readPictureName(idle.name);
    Anatomy body = shrunkToFit(design(name.species, name.guise), width, height);
    int groundX = width, groundY = height + 4;
    return SpriteRow{
        .size = {2 * groundX, 2 * groundY},
        .origin = {double(groundX), double(groundY)},
        .frames = infoOf(Action::Idle).frames,
        .paint = [=](Image& picture, int frame) { drawIdle(body, frame).drawOn(picture, groundX, groundY); }};
  });
}
