// Heads of people and of those who hide their faces.
#include "art/creature/body/head.h"

namespace art {

// A cap of hair cut off at the face, a fringe of locks and a strand beside each cheek.
static void drawHair(Figure& fig, const Frame& head)
{
  int surface = fig.newSurface(0.05);
  Material cap = cut(fig.accent(), {unit({-0.66, 0.75, 0}), -0.12});
  fig.ellipsoid(head, {-0.08, 0.08, 0}, {1.04, 1.04, 1.08}, cap, surface);
  for (int lock = -2; lock <= 2; lock++)
    fig.capsule(head, {0.52, 0.9, 0.28 * lock, 0.26}, {1, lock & 1 ? 0.48 : 0.36, 0.36 * lock + 0.12, 0.08},
                fig.accent(lock < 0 ? -1 : 0), surface);
  for (Side side : bothSides)
    fig.capsule(head.half(side), {0.25, 0.35, 0.95, 0.2}, {0.3, -0.5, 0.98, 0.08}, fig.accent(side), surface);
}

void drawHumanHead(Figure& fig, const Frame& head)
{
  Vec3 mouth = head.at(0.86, -0.52, 0.16);
  Ramp skin = fig.body.colour.belly;
  drawFace(fig, head, {0.88, 0.96, 0.9}, matte(skin), {.aside = 0.62, .up = -0.1, .size = 1.15});
  if (fig.pose.jaw > 0.3) drawMouth(fig, "r/R", mouth, HeadSurface, skin);
  else if (fig.pixels(head.scale) > 5) fig.mark(mouth, colour(skin, Shadow), HeadSurface);
  drawHair(fig, head);
}

void drawHelmet(Figure& fig, const Frame& head)
{
  fig.ellipsoid(head, {0.84, 0.9, 0.82}, matte(Char, -2), HeadSurface);
  fig.ellipsoid(head, {0.98, 1.04, 0.94}, fig.shell({-0.95, 0.12, 0}, -0.6, 0.16), 0.05);
  fig.capsule(head, {0.62, 0.95, 0, 0.16}, {1, 0.05, 0, 0.13}, glossy(fig.trim()), 0.05); // nose guard
  fig.ellipsoid(head, {0.06, 0, 0}, {1, 1.04, 0.92}, fig.shell({0, -1, 0}, 0.22, 0), 0.05); // jaw guard
  drawGlowingEyes(fig, head, {0.9, 1, 0.8}, {.aside = 0.5, .up = 0.06});
}

void drawHood(Figure& fig, const Frame& head)
{
  int surface = fig.newSurface(0.05);
  Material hood = cut(fig.main(), {unit({-0.9, 0.2, 0}), -0.62, 0.15, fig.body.colour.accent});
  fig.ellipsoid(head, {0.05, -0.05, 0}, {0.85, 0.85, 0.85}, matte(Char, -2), HeadSurface);
  fig.ellipsoid(head, {1.06, 1.05, 1.02}, hood, surface);
  fig.capsule(head, {-0.4, 0.65, 0, 0.55}, {-1.15, 1, 0, 0.15}, fig.main(), surface); // tip
  drawGlowingEyes(fig, head, {0.95, 1, 0.85}, {.aside = 0.45, .up = 0});
}

void drawSkull(Figure& fig, const Frame& head)
{
  fig.ellipsoid(head, {0.98, 0.9, 0.88}, matte(Bone), HeadSurface);
  fig.ellipsoid(head, {0.6, -0.45, 0}, {0.5, 0.42, 0.5}, matte(Bone), HeadSurface);
  for (Side side : bothSides) // sockets
    fig.ellipsoid(head.half(side), {0.62, 0.02, 0.48}, {0.36, 0.34, 0.3}, matte(Char, -2), neverLine);
  Frame jaw = head.moved(0.2, -0.7).pitched(-fig.pose.jaw * 0.6);
  fig.ellipsoid(jaw, {0.38, -0.15, 0}, {0.52, 0.22, 0.46}, matte(Bone, -1), alwaysLine);
  drawGlowingEyes(fig, head, {1, 1, 0.8}, {.aside = 0.62, .up = 0.03});
  drawMouth(fig, "K.K.K", head.at(0.95, -0.68, 0.3), 0, Bone); // teeth
  fig.mark(head.at(1.08, -0.28, 0.02), colour(Bone, Outline)); // nose
}

void drawPumpkinHead(Figure& fig, const Frame& head)
{
  for (int i = -2; i <= 2; i++) {
    double angle = i * 0.62 + 0.2;
    fig.ellipsoid(head, {0.38 * std::cos(angle), 0, 0.6 * std::sin(angle)}, {0.66, 0.86, 0.55}, fig.skin(), 0.05);
  }
  Material lit = matte(Yellow, 1); // carved, with a candle inside
  bool shut = putsEyesOut(fig.pose.face);
  for (Side side : bothSides)
    fig.ellipsoid(head.half(side), {0.86, 0.16, 0.46}, {0.24, shut ? 0.08 : 0.24, 0.2}, lit, alwaysLine);
  double grin = 0.08 + fig.pose.jaw * 0.08;
  fig.chain(head,
            {{0.9, -0.24, -0.42, 0.06}, {1, -0.42, -0.15, grin}, {1, -0.42, 0.2, grin}, {0.84, -0.24, 0.58, 0.06}}, lit,
            alwaysLine);
  fig.capsule(head, {0, 0.8, 0, 0.2}, {-0.2, 1.3, 0, 0.14}, matte(Green, -1), usualLine);
}

}
