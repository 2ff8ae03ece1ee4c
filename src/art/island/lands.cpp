#include "art/island/lands.h"

#include <stdexcept>
#include <string>

namespace art {

constexpr Colour beach = rgb(0xecd8a0), leaf = rgb(0x38944c), leafLight = rgb(0x6cc05c), leafLine = rgb(0x17523a);

// letter, patches (light, dark), shore, cover, density, width, height, cover's colours (lit, shaded, line)
const std::vector<Land> lands = {
    // plains, forest, swamp
    {'p', rgb(0x86c86e), rgb(0x78bc66), beach, Cover::Tree, 14, 0, 0, leafLight, leaf, leafLine},
    {'f', rgb(0x4fa85a), rgb(0x45994f), beach, Cover::Tree, 52, 0, 0, leafLight, leaf, leafLine},
    {'k', rgb(0x7f9c58), rgb(0x72904e), beach, Cover::Tree, 34, 0, 0, rgb(0x8cac5c), rgb(0x5c8a48), rgb(0x2c4c34)},
    // snow, mountains, magma, crystal
    {'s', rgb(0xf2f6fc), rgb(0xdde6f4), rgb(0xc8d6ec), Cover::Peak, 46, 6, 9, white, rgb(0xb8c8e0), rgb(0x7890b8),
     true},
    {'m', rgb(0xb4a488), rgb(0xa49478), beach, Cover::Peak, 50, 8, 11, rgb(0xd0c0a0), rgb(0x8c7c68), rgb(0x584c44)},
    {'l', rgb(0x8c4a44), rgb(0x7c3c3c), rgb(0x5c2830), Cover::Peak, 46, 8, 11, rgb(0xb05848), rgb(0x742c34),
     rgb(0x3a1420)},
    {'z', rgb(0x8a6cc8), rgb(0x7a5cb8), rgb(0xb8a0e0), Cover::Peak, 46, 3, 10, rgb(0xdcc0ff), rgb(0x9058d4),
     rgb(0x3c2274)},
    // painted forest, ruins, graveyard
    {'y', rgb(0x9cd070), rgb(0x8cc464), beach, Cover::Tree, 40, 0, 0, rgb(0xfa9cc0), rgb(0xc05898), rgb(0x6c2c5c)},
    {'r', rgb(0xc4c490), rgb(0xb4b480), beach, Cover::Tower, 20, 6, 7, rgb(0xe4dcb8), rgb(0xb4ac88), rgb(0x74684c)},
    {'g', rgb(0x746c80), rgb(0x645c74), rgb(0x4c4460), Cover::Tree, 26, 0, 0, rgb(0x5c5470), rgb(0x3c3450),
     rgb(0x241c34)},
    // beach, desert, savanna, city
    {'b', rgb(0xf0dca4), rgb(0xe4cc90), rgb(0xf8ecc0), Cover::None, 0, 0, 0, 0, 0, 0},
    {'d', rgb(0xf4d890), rgb(0xe8c87c), beach, Cover::Cactus, 16, 0, 0, rgb(0x25824a), 0, 0},
    {'v', rgb(0xd8c468), rgb(0xcab458), beach, Cover::Acacia, 20, 0, 0, rgb(0x7c9c3c), rgb(0x7a5a3c), 0},
    {'c', rgb(0xb8c0cc), rgb(0xa8b0c0), beach, Cover::Tower, 48, 6, 9, rgb(0x7c8cb0), rgb(0xffec70), rgb(0x4a5878)},
};

const Land& landOf(char letter)
{
  for (const Land& land : lands)
    if (land.letter == letter) return land;
  throw std::runtime_error(std::string("no land has the letter ") + letter);
}

namespace {

// Lit from the left, dark on the right.
void drawPeak(Image& image, int x, int y, int halfWidth, int height, const Land& land)
{
  for (int row = 0; row < height; row++) {
    int reach = halfWidth * row / height;
    for (int column = -reach; column <= reach; column++)
      image.set(x + column, y - height + row,
                std::abs(column) == reach ? land.line
                : column < (row & 1)      ? land.lit
                                          : land.shaded);
  }
  image.fill(x - halfWidth, y, halfWidth * 2 + 1, 1, land.line);
}

void drawTinyTree(Image& image, int x, int y, const Land& land)
{
  for (int row = -4; row <= 3; row++)
    for (int column = -4; column <= 4; column++) {
      double distance = column * column * 1.2 + row * row * 1.5;
      if (distance < 17)
        image.set(x + column, y - 4 + row, distance > 11 ? land.line : row < 0 && column < 1 ? land.lit : land.shaded);
    }
  image.fill(x, y, 1, 2, rgb(0x6a4028));
}

void drawTinyTower(Image& image, int x, int y, int height, const Land& land)
{
  image.fill(x - 3, y - height, 6, height, land.line);
  image.fill(x - 2, y - height + 1, 4, height - 1, land.lit);
  for (int row = y - height + 2; row < y - 1; row += 3)
    for (int column : {-1, 1}) image.set(x + column, row, land.shaded); // windows
}

void drawTinyCactus(Image& image, int x, int y, const Land& land)
{
  image.fill(x, y - 6, 2, 7, land.lit);
  image.fill(x - 2, y - 4, 1, 2, land.lit);
  image.fill(x - 1, y - 2, 4, 1, land.lit);
  image.fill(x + 3, y - 5, 1, 3, land.lit);
}

void drawTinyAcacia(Image& image, int x, int y, const Land& land)
{
  image.fill(x, y - 4, 1, 5, land.shaded);
  image.fill(x - 4, y - 6, 9, 2, land.lit);
  image.fill(x - 2, y - 7, 5, 1, land.lit);
}

}

void drawCover(Image& image, const Land& land, int x, int y, Dice& dice)
{
  static const Land fir{0, 0, 0, 0, Cover::Peak, 0, 4, 8, rgb(0x4fa0a0), rgb(0x2f7c88), rgb(0x1a4c5c)};
  if (land.firs && dice.below(2)) return drawPeak(image, x, y, fir.width, fir.height, fir);
  switch (land.cover) {
  case Cover::None: return;
  case Cover::Tree: return drawTinyTree(image, x, y, land);
  case Cover::Peak: return drawPeak(image, x, y, land.width + dice.below(3), land.height + dice.below(4), land);
  case Cover::Tower: return drawTinyTower(image, x, y, land.height - 4 + dice.below(8), land);
  case Cover::Cactus: return drawTinyCactus(image, x, y, land);
  case Cover::Acacia: return drawTinyAcacia(image, x, y, land);
  }
}

}
