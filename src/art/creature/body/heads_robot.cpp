// Four faces for robots.
#include "art/creature/body/head.h"

namespace art {
namespace {

bool eyesOut(const Figure& fig) { return putsEyesOut(fig.pose.face); }

// A dome with a bar of light, a jaw guard and round ears.
void drawVisorFace(Figure& fig, const Frame& head)
{
  fig.ellipsoid(head, {0.95, 0.95, 0.92}, glossy(fig.main()), HeadSurface);
  Material visor = cut(matte(Char, -1), {unit({1, 0.05, 0}), 0.3, 0.1, fig.body.colour.armour});
  fig.ellipsoid(head, {0.04, 0.06, 0}, {1, 0.42, 0.98}, visor, alwaysLine);
  fig.ellipsoid(head, {0.42, -0.58, 0}, {0.58, 0.36, 0.62}, glossy(fig.armour()), 0.2);
  fig.capsule(head, {-0.15, 0.02, 0.8, 0.34}, {-0.15, 0.02, 1.05, 0.3}, glossy(fig.accent()), 0.2);
  drawGlowingEyes(fig, head, {1.04, 1, 0.98}, {.aside = 0.5, .up = 0.08});
}

// A pill with a screen that shows two eyes, and an aerial.
void drawScreenFace(Figure& fig, const Frame& head)
{
  constexpr std::string_view open[] = {"I", "I/I", "II/II/II", ".II./IHHI/IIII/.II."},
                             shut[] = {"I", "I", "II", "IIII"};
  fig.capsule(head, {0, 0, -0.38, 0.88}, {0, 0, 0.38, 0.88}, glossy(fig.main()), HeadSurface);
  Material screen = cut(matte(Char, -1), {{1, 0, 0}, 0.55, 0.1, fig.body.colour.armour});
  fig.ellipsoid(head, {0.02, 0, 0}, {0.96, 0.86, 1.3}, screen, alwaysLine);
  double headPixels = fig.pixels(head.scale);
  int size = headPixels < 4 ? 0 : headPixels < 6.2 ? 1 : headPixels < 11 ? 2 : 3;
  for (Side side : bothSides)
    drawMouth(fig, (eyesOut(fig) ? shut : open)[size], head.at(0.95, 0.2, 0.42 * side.z), 0, Char);
  fig.capsule(head, {-0.1, 0.8, 0, 0.09}, {-0.2, 1.4, 0, 0.09}, fig.armour(), usualLine);
  fig.ball(head, {-0.2, 1.45, 0, 0.24}, glossy(fig.accent(1)), 0.2);
}

void drawLensFace(Figure& fig, const Frame& head)
{
  bool large = fig.pixels(head.scale) > 5;
  fig.ellipsoid(head, {0.95, 0.9, 0.95}, glossy(fig.main()), HeadSurface);
  Material visor = cut(matte(Char, -1), {unit({0.9, 0.05, 0}), 0.42, 0.1, fig.body.colour.armour});
  fig.ellipsoid(head, {1.02, 0.75, 1}, visor, alwaysLine);
  drawMouth(fig, eyesOut(fig) ? (large ? "kkk" : "kk") : (large ? "III/IHI/III" : "II/II"), head.at(0.98, 0.12, 0.3), 0,
            Char);
  fig.ellipsoid(head, {0.1, -0.72, 0}, {0.66, 0.3, 0.7}, glossy(fig.armour()), 0.3);
}

// A snout of steel that opens, with pointed ears.
void drawJawFace(Figure& fig, const Frame& head)
{
  bool large = fig.pixels(head.scale) > 5;
  fig.ellipsoid(head, {-0.1, 0.08, 0}, {0.92, 0.8, 0.86}, glossy(fig.main()), HeadSurface);
  fig.capsule(head, {0.35, -0.1, 0, 0.5}, {1.15, -0.25, 0, 0.36}, glossy(fig.armour()), 0.3);
  Frame jaw = head.moved(0.15, -0.55, 0).pitched(-0.05 - fig.pose.jaw * 0.45);
  fig.capsule(jaw, {0.1, -0.08, 0, 0.3}, {0.95, -0.08, 0, 0.2}, glossy(fig.main()), 0.2);
  drawMouth(fig, eyesOut(fig) ? (large ? "KKKK" : "KKK") : (large ? "KKKK/KIHH/KKII" : "KKK/KIH"),
            head.at(0.3, 0.42, 0.72), 0, Char);
  for (Side side : bothSides)
    drawSpike(fig, head.half(side), {-0.25, 0.55, 0.5, 0.3}, {-0.75, 1.35, 0.7}, glossy(fig.accent(side)));
}

}

void drawRobotHead(Figure& fig, const Frame& head)
{
  switch (fig.body.robotFace) {
  case RobotFace::Visor: return drawVisorFace(fig, head);
  case RobotFace::Screen: return drawScreenFace(fig, head);
  case RobotFace::Lens: return drawLensFace(fig, head);
  case RobotFace::Jaw: return drawJawFace(fig, head);
  }
}

}
