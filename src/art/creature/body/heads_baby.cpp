// The faces of babies: large eyes set low, red cheeks, and very little else.
#include "art/creature/body/head.h"

namespace art {
namespace {

constexpr Vec3 radii{1, 0.92, 1.06};
constexpr EyePlace eyes{.aside = 0.52, .up = 0.06, .size = 1.15};

bool isOpenMouthed(const Figure& fig) { return fig.pose.jaw > 0.3 || fig.pose.face == Expression::Happy; }

std::string_view mouthOf(const Figure& fig)
{
  if (isOpenMouthed(fig)) return "KKKK/KrrK/KRRK/.KK.";
  using enum Expression;
  if (fig.pose.face == Hurt || fig.pose.face == Angry || fig.pose.face == Sad) return ".KK./K..K";
  switch (fig.body.mouth) {
  case Mouth::Fang: return "K...K/.KKK./.W...";
  case Mouth::Kitten: return "K.K.K/.K.K.";
  default: return "K..K/.KK.";
  }
}

void drawBill(Figure& fig, const Frame& head)
{
  double gape = isOpenMouthed(fig) ? 0.22 : 0.04;
  fig.capsule(head, {0.85, -0.36, 0, 0.17}, {1.15, -0.36 - gape, 0, 0.08}, matte(Orange), 0.2);
  fig.capsule(head, {0.88, -0.22, 0, 0.21}, {1.32, -0.26, 0, 0.08}, matte(Orange, 1), 0.2);
}

void drawSnout(Figure& fig, const Frame& head)
{
  int snout = fig.newSurface(3.0);
  fig.ellipsoid(head, {0.74, -0.44, 0}, {0.44, 0.3, 0.5}, fig.belly(1), snout);
  drawMouth(fig, mouthOf(fig), head.at(1.14, -0.32, 0.05), 0, fig.body.colour.main);
}

}

void drawBabyHead(Figure& fig, const Frame& head)
{
  Ramp skin = fig.body.colour.main;
  Material coat = glossy(fig.skin());
  coat.shade = skin == White || skin == Cream; // in shadow these would look grey
  drawFace(fig, head, radii, coat, eyes);
  if (fig.body.paleFace)
    fig.ellipsoid(head, radii * 1.01, cut(fig.belly(1), {unit({0.9, -0.42, 0}), 0.58}), HeadSurface);
  if (fig.pose.face != Expression::Hurt)
    for (Side side : bothSides) drawMouth(fig, "PPP", head.at(0.58, -0.36, 0.82 * side.z), HeadSurface, skin);

  if (fig.body.mouth == Mouth::Bill) drawBill(fig, head);
  else if (fig.body.mouth == Mouth::Snout) drawSnout(fig, head);
  else drawMouth(fig, mouthOf(fig), head.at(0.96, -0.28), HeadSurface, skin);
}

// A machine shows its face in light, behind dark glass.
void drawBabyScreen(Figure& fig, const Frame& head)
{
  int glass = fig.newSurface(alwaysLine);
  fig.ellipsoid(head, radii, glossy(fig.main()), HeadSurface);
  fig.ellipsoid(head, {0.42, -0.05, 0}, {0.68, 0.62, 0.88}, matte(Navy, -2), glass);
  drawEyes(fig, head, radii, {.aside = 0.4, .up = 0.08}, glass);
  drawMouth(fig, isOpenMouthed(fig) ? "KKKK/.KK." : "K..K/.KK.", head.at(1.02, -0.3), glass, Navy);
}

}
