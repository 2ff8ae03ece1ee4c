// Flat plates with cut corners, lit from above and left: what all parts are made of.
#pragma once
#include "art/paint/palette.h"
#include "platform/image.h"

namespace art {

struct Box {
  int x = 0, y = 0, width = 0, height = 0;
};

// Pressed parts sink by two pixels, disabled ones turn grey, the selected one has a golden frame.
enum class State { Rest, Pressed, Disabled, Selected };

struct Plate {
  Colour outline, light, face, dark;
  int cut = 2; // pixels missing at each corner
};
void drawPlate(Image& image, Box box, const Plate& plate);

// Plates that many parts share.
constexpr Colour night = rgb(0x0c1030);
constexpr Plate trough{rgb(0x0a0e2c), rgb(0x0a0e2c), rgb(0x111740), rgb(0x2c3c80), 1}; // sunk into a panel
constexpr Plate badge{night, rgb(0x34509c), rgb(0x141a46), rgb(0x34509c)}; // under short labels
constexpr Plate goldBadge{night, rgb(0xffd95a), rgb(0x1a1e44), rgb(0xb87a1a), 3};
constexpr Plate paper{rgb(0x3c2c28), white, rgb(0xfcf0d0), rgb(0xcca478), 3};
constexpr Plate speech{rgb(0x2c3050), white, white, rgb(0xd0daec), 4};
Plate plateOf(Ramp ramp, int cut = 3); // in the tones of a button

void drawPanel(Image& image, Box box);
void drawButton(Image& image, Box box, Ramp ramp, State state = State::Rest); // without words
void drawGauge(Image& image, Box box, double share, Ramp ramp, double lost = 0); // shares of the full length

// A line of plain colour under a label and its value.
void drawStrip(Image& image, Box box, Colour colour = rgb(0x131944));
void shade(Image& image, Box box, Colour colour, double share);
void drawGoldFrame(Image& image, Box around); // marks the chosen one

constexpr Box inner(Box box, int margin)
{
  return {box.x + margin, box.y + margin, box.width - 2 * margin, box.height - 2 * margin};
}

}
