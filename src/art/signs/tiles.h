// Coloured signs for what creatures are: elements round, families square, conditions eight-sided,
// attributes without a tile. The shapes tell them apart without their colours.
#pragma once
#include "art/paint/palette.h"
#include "data/condition.h"
#include "data/species.h"

#include <string_view>

namespace art {

constexpr int tileSize = 13;

std::string_view nameOf(Element element);
std::string_view nameOf(Family family);
std::string_view nameOf(Attribute attribute);

void drawTile(Image& image, int x, int y, Element element);
void drawTile(Image& image, int x, int y, Family family);
void drawTile(Image& image, int x, int y, Attribute attribute); // 9 pixels, placed like the others
void drawTile(Image& image, int centreX, int centreY, Condition condition);
void drawStage(Image& image, int x, int y, Growth stage); // 9 x 11 with its number

}
