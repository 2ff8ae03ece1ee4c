// Heads of birds, insects, plants and of those that live in the water.
#include "art/creature/body/head.h"

namespace art {

void drawBeakHead(Figure& fig, const Frame& head)
{
  Ramp beak = fig.body.colour.horn == Bone ? Gold : fig.body.colour.horn;
  drawFace(fig, head, {0.95, 0.95, 0.92}, fig.skinWithBelly(head.direction(0.7, -0.6), 0.5), {.aside = 0.8, .up = 0.2});
  fig.chain(head, {{0.65, -0.08, 0, 0.42}, {1.35, -0.12, 0, 0.26}, {1.7, -0.52, 0, 0.08}}, matte(beak), 0.3);
  Frame jaw = head.moved(0.5, -0.35).pitched(-fig.pose.jaw * 0.7);
  fig.capsule(jaw, {0.1, -0.05, 0, 0.26}, {0.75, -0.1, 0, 0.1}, matte(beak, -1), alwaysLine);
}

// The big eyes take the ramp that comes nearest to the creature's iris.
static Ramp insectEyes(Colour iris)
{
  int red = iris >> 16 & 255, green = iris >> 8 & 255, blue = iris & 255;
  if (red > 180) return green > 150 ? Yellow : Red;
  return blue > 150 ? Cyan : Lime;
}

void drawInsectHead(Figure& fig, const Frame& head)
{
  fig.ellipsoid(head, {0.95, 0.85, 0.92}, glossy(fig.skin()), HeadSurface);
  for (Side side : bothSides) {
    Frame half = head.half(side);
    fig.ellipsoid(half, {0.48, 0.2, 0.62}, {0.42, 0.5, 0.36}, glossy(insectEyes(fig.body.colour.iris), side),
                  alwaysLine);
    HornShape mandible{{0.75, -0.45, 0.3}, {0.9, -0.35 - fig.pose.jaw * 0.3 * side.z, 0.3}, {0, 0, -0.9}, 0.65, 0.18};
    drawHorn(fig, half, mandible, glossy(fig.horn(side)));
  }
}

void drawFrogHead(Figure& fig, const Frame& head)
{
  fig.ellipsoid(head, {1, 0.72, 1.08}, fig.skinWithBelly(head.direction(0.2, -1), 0.15), HeadSurface);
  for (Side side : bothSides) {
    Frame bump = head.half(side).moved(0.28, 0.62, 0.55);
    int surface = fig.newSurface(0.4);
    fig.ellipsoid(bump, {0.42, 0.42, 0.38}, fig.main(side), surface);
    drawEye(fig, bump.at(0.3, 0.08, 0.2 * side.z), head.direction(0.7, 0.1, 0.7), fig.pixels(head.scale) * 0.75,
            surface, fig.body.colour.main, side);
  }
  if (fig.pose.jaw > 0.25) fig.ellipsoid(head, {0.6, -0.25, 0}, {0.5, 0.28, 0.7}, matte(Throat), neverLine);
}

void drawTurtleHead(Figure& fig, const Frame& head)
{
  drawFace(fig, head, {1.05, 0.85, 0.85}, fig.skinWithBelly(head.direction(0.2, -1), 0.35),
           {.aside = 0.85, .up = 0.25});
  fig.capsule(head, {0.8, -0.05, 0, 0.35}, {1.2, -0.35, 0, 0.12}, fig.horn(), 0.2); // beak
}

void drawSharkHead(Figure& fig, const Frame& head)
{
  Material face = fig.skin();
  face.belly = {White, -head.up, 0.1};
  fig.capsule(head, {-0.3, 0, 0, 0.92}, {1.3, 0.15, 0, 0.28}, face, HeadSurface);
  fig.capsule(head, {0.3, -0.45, 0, 0.3}, {0.9, -0.4, 0, 0.2}, matte(Throat, -1), neverLine);
  Frame jaw = head.moved(0.1, -0.45).pitched(-0.2 - fig.pose.jaw * 0.6);
  fig.capsule(jaw, {0.1, -0.2, 0, 0.3}, {0.85, -0.15, 0, 0.16}, matte(White, -1), alwaysLine);
  for (double tooth : {0.55, 0.82, 1.09})
    fig.capsule(head, {tooth, -0.35, 0.4, 0.1}, {tooth, -0.55, 0.4, 0.05}, matte(White, 1), neverLine);
  drawEyes(fig, head, {0.9, 0.8, 0.85}, {.aside = 1.1, .up = 0.25});
}

void drawFlowerHead(Figure& fig, const Frame& head)
{
  constexpr int petals = 8;
  for (int i = 0; i < petals; i++) {
    Frame petal = head.rolled(i * fullCircle / petals - 0.3).moved(-0.15, 1.05);
    fig.ellipsoid(petal, {0.2, 0.55, 0.42}, fig.accent(), alwaysLine);
  }
  Ramp skin = fig.body.colour.belly;
  Frame face = head.moved(0.12, 0);
  drawFace(fig, face, {0.75, 0.8, 0.8}, matte(skin), {.aside = 0.58, .up = 0.05, .size = 1.15});
  drawMouth(fig, fig.pixels(head.scale) > 5 ? "KK" : "K", head.at(0.85, -0.3, 0.08), HeadSurface, skin);
}

// Two half shells on a hinge, red inside and fringed with teeth.
void drawFlytrapHead(Figure& fig, const Frame& head)
{
  Vec3 radii{1.15, 0.85, 1};
  for (double way : {-1.0, 1.0}) { // lower jaw, upper jaw
    Frame jaw = head.pitched((0.42 + fig.pose.jaw * 0.3) * way).moved(0.55, 0);
    int surface = way > 0 ? int(HeadSurface) : fig.newSurface(0.3);
    fig.ellipsoid(jaw, radii, cut(fig.skin(), {{0, way, 0}, 0.02, 0.2, fig.body.colour.belly}), surface);
    fig.ellipsoid(jaw, {1.08, 0.12, 0.92}, fig.accent(-1), 0.3);
    for (int tooth = -2; tooth <= 2; tooth++) {
      double ahead = 1.1 * std::cos(tooth * 0.5), aside = 0.95 * std::sin(tooth * 0.5);
      drawSpike(fig, jaw, {ahead, 0, aside, 0.13}, {ahead * 1.2, -0.45 * way, aside * 1.1},
                matte(White, tooth < 0 ? -1 : 0), neverLine);
    }
    if (way > 0) drawEyes(fig, jaw, radii, {.aside = 0.95, .up = 0.62, .size = 0.8});
  }
}

}
