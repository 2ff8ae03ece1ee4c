// A snake's body, coiled on the ground and raised in front; arms and wings if it has any.
#include "art/creature/plans/plans.h"

namespace art {
namespace {

// A smooth curve through six points: from the tip of the tail, around the coil, up to the head.
struct Coil {
  Vec3 points[6];

  Coil(const Figure& fig)
  {
    const Pose& pose = fig.pose;
    double width = fig.body.size.hips, tail = fig.body.size.tail;
    double height = fig.body.size.torso * (1 - pose.crouch * 0.2);
    points[0] = {-tail, 0.8 + pose.tail * 5, -1};
    points[1] = {-tail * 0.42, width * 0.75, 3.5};
    points[2] = {tail * 0.42, width * 0.8, 2.5};
    points[3] = {tail * 0.18, width * 1.3 + height * 0.1, -2.5};
    points[4] = {-height * 0.22 - pose.lean * 2, height * 0.6, -0.5};
    points[5] = {height * 0.16 + pose.lean * height * 0.5 + pose.sway * pose.wave(), height, 0};
  }
  Vec3 at(double t) const // Catmull-Rom
  {
    int i = std::min(4, int(t * 5));
    double f = t * 5 - i;
    Vec3 a = points[std::max(i - 1, 0)], b = points[i], c = points[i + 1], d = points[std::min(i + 2, 5)];
    return (b * 2 + (c - a) * f + (a * 2 - b * 5 + c * 4 - d) * (f * f) + (b * 3 - a - c * 3 + d) * (f * f * f)) * 0.5;
  }
};

double thicknessAt(const Figure& fig, double t)
{
  double share = t < 0.55 ? 0.25 + 0.75 * std::sin(t / 0.55 * pi / 2) : 1 - 0.38 * (t - 0.55) / 0.45;
  return fig.body.size.hips * share;
}

void drawCrestSpike(Figure& fig, Vec3 place, Vec3 direction, double t)
{
  Vec3 outward{-direction.y, direction.x, 0};
  if ((outward.y < 0 && t < 0.6) || (outward.x > 0 && t >= 0.6)) outward = -outward;
  double thickness = thicknessAt(fig, t);
  drawSpike(fig, {place + outward * (thickness * 0.7), fig.body.back == BackMane ? 1.3 : 0.9},
            place + outward * (thickness + 2.6 * fig.body.backSize) - direction * 1.2, glossy(fig.accent()));
}

void drawCoil(Figure& fig, const Coil& coil)
{
  constexpr int pieces = 26;
  int middle = fig.newSurface(1.2);
  bool crested = fig.body.back == BackSpikes || fig.body.back == Sail || fig.body.back == BackMane;
  Material raised = fig.skinWithBelly(unit({1, -0.35, 0}), 0.45), lying = fig.skinWithBelly({0, -1, 0}, 0.6);
  Vec3 from = coil.at(0);
  for (int i = 1; i <= pieces; i++) {
    double t = double(i) / pieces, before = double(i - 1) / pieces;
    Vec3 to = coil.at(t);
    int surface = t < 0.28 ? int(TailSurface) : t < 0.55 ? middle : int(BodySurface);
    fig.capsule({from, thicknessAt(fig, before)}, {to, thicknessAt(fig, t)}, t < 0.5 ? lying : raised, surface,
                {(i - 1) * 0.33, i * 0.33});
    if (crested && i > 8 && i % 2 == 0 && i < pieces) drawCrestSpike(fig, to, unit(to - from), t);
    from = to;
  }
}

void drawTailFin(Figure& fig, Vec3 tip)
{
  int surface = fig.newSurface();
  Vec3 root = tip + Vec3{2, 0, 0}, notch = tip + Vec3{-1.5, 0, 0};
  fig.triangle({root, 0.4}, {tip + Vec3{-4, 4.5, 0}, 0.9}, {notch, 0.4}, fig.membrane(), surface);
  fig.triangle({root, 0.1}, {notch, 0.2}, {tip + Vec3{-5, 0.6, 0}, 0.5}, fig.membrane(), surface);
}

}

void drawSerpent(Figure& fig)
{
  double head = fig.body.size.head;
  Coil coil(fig);
  drawCoil(fig, coil);
  Tail tail = fig.body.tail;
  if (tail == FinTail || tail == LeafTail || tail == FlameTail) drawTailFin(fig, coil.at(0));
  Frame chest{.origin = coil.at(0.82), .scale = fig.body.size.hips};
  drawWings(fig, chest.at(-0.4, 0), fig.body.wingSpan);
  drawArms(fig, {.middle = chest.at(0.2, 0), .near = chest.offset(0, 0, 0.75), .angle = 0.9, .reach = 0.8});
  drawGem(fig, chest, {0.8, 0, 0.3});
  drawHead(fig, headFrame(fig, coil.at(1) + Vec3{head * 0.45, head * 0.3, 0}));
}

}
