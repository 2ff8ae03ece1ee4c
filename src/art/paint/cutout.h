// Anything that stands somewhere: a picture with the pixel that touches the ground.
#pragma once
#include "art/paint/canvas.h"

namespace art {

struct Cutout {
  Image image;
  int groundX = 0, groundY = 0;
  int shadow = 0; // half the width of the oval under it; 0 for none

  // Mirrored, it looks to the left and stays on the same spot.
  void drawOn(Image& target, int x, int y, bool mirrored = false) const;
};

// Develops what is on the canvas and cuts it out.
Cutout cutOut(Canvas& canvas);

// A flat oval under whatever stands at (x, y).
void drawShadow(Image& image, int x, int y, int halfWidth, int halfHeight, double depth = 0.26);

// How a thing is seen: how far its right side is turned to the viewer, and how far from above.
struct View {
  double turn = 0.35, tilt = 0.6;
};

// Draws something on an empty canvas and puts it on the picture; its origin stands at (x, y).
template <class Build>
void drawBuilt(Canvas& canvas, Image& image, View view, int x, int y, Build build, double zoom = 1)
{
  canvas.setView(view.turn, view.tilt);
  canvas.setZoom(zoom);
  canvas.clear();
  build(canvas);
  cutOut(canvas).drawOn(image, x, y);
}

}
