// Medals on a ribbon, and the stamp on what is done.
#pragma once
#include "art/parts/plate.h"
#include "stage/sprite.h"

namespace art {

struct MedalLook {
  Ramp metal, ribbon;
  std::function<Image()> emblem; // up to 24 pixels square
};
// 32 x 38, placed by the middle of its disc. One that is not won is a dark shape. It is kept under its number.
const Sprite& medalPicture(int number, bool isWon, const MedalLook&);

void drawDoneStamp(Image& image, int centreX, int centreY);

}
