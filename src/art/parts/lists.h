// Cells that hold goods and creatures, rows of lists, scroll bars.
#pragma once
#include "art/parts/plate.h"
#include "art/parts/roles.h"

namespace art {

enum class Cell { Filled, Marked, Empty };
void drawCell(Image& image, Box box, Cell cell);
// The picture is centred and cut at the edges; a count of 0 is not written.
void drawCell(Image& image, Box box, const Image& picture, int count = 0, Cell cell = Cell::Filled);

// A row of a shelf, 16 high. Selected is the chosen one, Disabled what cannot be paid.
void drawListRow(Image& image, Box box, const Image& picture, std::string_view name, std::string_view price, State);

// The trough is 7 across, upright or lying; the knob stands out on both sides.
Box knobOf(Box trough, double share);
void drawScrollBar(Image& image, Box trough, double share, State state = State::Rest);

// A picture behind the frame of a cell or a card.
void drawWithin(Image& image, Box box, const Image& picture, int x, int y);

Image silhouette(Image picture, Colour colour);
Image part(const Image& picture, Box box);
Image trimmed(const Image& picture); // without empty borders

}
