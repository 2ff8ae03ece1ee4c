// Every colour of the game comes from these ramps: six tones from the outline to the highlight.
// Shadows drift towards purple or blue and lights towards yellow, which keeps flat tones lively.
#pragma once
#include "platform/image.h"

#include <array>

namespace art {

enum Tone { Outline, Deep, Shadow, Base, Light, Highlight, toneCount };

enum Ramp : uint8_t {
  Red,
  Crimson,
  Orange,
  Gold,
  Yellow,
  Lime,
  Green,
  Olive,
  Teal,
  Cyan,
  Ice,
  Blue,
  Navy,
  Violet,
  Purple,
  Magenta,
  Pink,
  Brown,
  Tan,
  Cream,
  White,
  Grey,
  Steel,
  Char,
  Dark,
  Bone,
  Skin,
  Throat,
  rampCount
};

extern const std::array<std::array<Colour, toneCount>, rampCount> rampColours;
inline Colour colour(Ramp ramp, Tone tone) { return rampColours[ramp][tone]; }

// The ramp that marks a body of this colour with stripes, spots or a saddle.
Ramp darkerNeighbour(Ramp ramp);

Colour mix(Colour a, Colour b, double share);

}
