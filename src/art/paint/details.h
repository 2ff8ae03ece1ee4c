// Small shapes that many things are made of.
#pragma once
#include "art/paint/canvas.h"

namespace art {

void drawSpike(Canvas& canvas, Ball root, Vec3 tip, const Material& material, Surface surface = usualLine);
void drawSpike(Canvas& canvas, const Frame& frame, Ball root, Vec3 tip, const Material& material,
               Surface surface = usualLine);

struct HornShape {
  Vec3 root, direction;
  Vec3 bend; // added to the direction from piece to piece
  double length, thickness;
};
void drawHorn(Canvas& canvas, const Frame& frame, const HornShape& horn, const Material& material);

// A pointed blade, light on the side it is given and dark on the other.
void drawLeaf(Canvas& canvas, Vec3 root, Vec3 tip, Vec3 lightSide, double halfWidth, const Material& material,
              Range<double> light = {0.3, 0.7});

// Folded along its middle: the half towards `edge` is light, the other one dark.
void drawFeather(Canvas& canvas, Vec3 root, Vec3 along, Vec3 edge, const Material& vane, const Material& tip,
                 Surface surface);

void drawCrystal(Canvas& canvas, Vec3 root, Vec3 tip, double halfWidth, Ramp ramp);
void drawFlame(Canvas& canvas, Ball root, Vec3 tip, Ramp ramp);

// A square beam between two points.
void drawBeam(Canvas& canvas, Vec3 from, Vec3 to, double halfWidth, const Material& material, Surface surface = 0.4);

// A ring of balls around a centre; `right` and `up` span its plane.
void drawRing(Canvas& canvas, Vec3 centre, Vec3 right, Vec3 up, double thickness, const Material& material,
              Surface surface = usualLine, int steps = 14);

// The open end of a gun: a coloured rim around a dark hole. `frame` looks out of the barrel.
void drawMuzzle(Canvas& canvas, const Frame& frame, double radius, const Material& rim);

// A frame whose forward axis runs along a direction, with `side` as near to the viewer as it can be.
Frame frameAlong(Vec3 origin, Vec3 direction);

}
