// What makes a window a store: awning, signboard, stars, and the balloon of its keeper.
#pragma once
#include "art/parts/talk.h"

namespace art {

Image shelfSized(const Image& icon); // 16 pixels at most, with its outline kept

void drawAwning(Image& image, Box box, Ramp stripes); // its scallops hang below the box

void drawRug(Image& image, Box box, Ramp ramp); // on the ground, seen from above

struct Stars {
  int lit = 0, all = 0;
};
void drawStars(Image& image, int x, int y, Stars stars); // 10 apart
void drawSignboard(Image& image, int centre, int y, std::string_view title, Stars stars, const Image& emblem);

// Beside a keeper at the lower left. It has the size of all the words, of which so many are said so far; both are
// broken into lines already.
struct KeepersWords {
  std::string_view signature, all, soFar;
  bool canGoOn = false;
};
void drawKeepersBalloon(Image& image, const KeepersWords& words);

}
