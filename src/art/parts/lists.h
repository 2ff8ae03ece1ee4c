// Cells that hold goods and creatures.
#pragma once
#include "art/parts/plate.h"
#include "art/parts/roles.h"

namespace art {

enum class Cell { Filled, Marked, Empty };
void drawCell(Image& image, Box box, Cell cell);
// The picture is centred and cut at the edges; a count of 0 is not written.
void drawCell(Image& image, Box box, const Image& picture, int count = 0, Cell cell = Cell::Filled);

// A picture behind the frame of a cell or a card.
void drawWithin(Image& image, Box box, const Image& picture, int x, int y);

Image silhouette(Image picture, Colour colour);
Image part(const Image& picture, Box box);
Image trimmed(const Image& picture); // without empty borders

}
