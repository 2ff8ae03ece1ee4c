// Eggs, as they lie at home, in the shop and on the first table.
#pragma once
#include "art/paint/cutout.h"
#include "data/species.h"
#include "stage/sprite.h"

namespace art {

constexpr int eggKinds = 21; // 1 regular, 2 to 10 by family, 11 the first one, 12 and on those of single species

struct EggPose {
  double lean = 0; // to the right, in radians
  int cracks = 0; // up to 3
};
// Stands on (x, y) and is about 17 pixels tall at zoom 1.
void drawEgg(Canvas& canvas, Image& image, int kind, int x, int y, double zoom, EggPose pose = {});
void drawEgg(Canvas& canvas, Image& image, Family family, int x, int y, double zoom); // on a picture, with its shadow

}

// Standing on its origin and rocking once through its eight frames; the first one is upright.
const Sprite& eggPicture(int kind, int cracks = 0, double zoom = 1.6);
