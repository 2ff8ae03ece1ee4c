// Six legs: beetles, mantises, wasps and scorpions; and the caterpillars they hatch from.
#include "art/creature/plans/plans.h"

namespace art {

// Wing cases that open when the wings are raised.
static void drawWingCases(Figure& fig, const Frame& abdomen)
{
  double open = std::max(0.0, fig.pose.wings) * 0.5;
  for (Side side : bothSides) {
    Material shell = glossy(fig.accent(side));
    if (fig.body.spottedShell) shell = patterned(shell, Spots, Char, 1.2);
    fig.ellipsoid(abdomen.moved(0, 0.22 + open, side.z * 0.3).pitched(open * 0.6), {1.45, 0.98, 0.82}, shell, 0.3);
  }
}

void drawSixLegs(Figure& fig, Vec3 rear, Vec3 front, double halfWidth, Ramp upper, Ramp lower)
{
  double length = fig.body.size.leg, w = fig.body.size.legThickness;
  for (int pair = 0; pair < 3; pair++)
    for (Side side : bothSides) {
      Side phase = (pair + side.isNear()) & 1 ? nearSide : farSide;
      Vec3 root = mix(rear, front, pair * 0.5) + Vec3{0, 0, halfWidth * side.z};
      Vec3 foot{root.x + ((pair - 1) * 0.7 + fig.pose.stride[phase] * 0.7) * length + (side.isNear() ? 0 : 0.8),
                std::max(0.0, fig.pose.lift[phase] * length * 0.7) + 0.3, (halfWidth * 1.3 + length * 0.6) * side.z};
      Vec3 knee = mix(root, foot, 0.45) + Vec3{(pair - 1) * 0.5, length * 0.52, 0.4 * side.z};
      int surface = fig.newSurface(0.7);
      fig.capsule({root, w}, {knee, w * 0.85}, matte(upper, side), surface);
      fig.capsule({knee, w * 0.85}, {foot, w * 0.35}, matte(lower, side), surface);
    }
}

void drawInsect(Figure& fig)
{
  const Proportions& size = fig.body.size;
  const BodyColours& colour = fig.body.colour;
  double raised = fig.body.lean + fig.pose.lean; // mantises and wasps stand half upright
  double height = size.leg * 0.8 * (1 - fig.pose.crouch * 0.3) + size.hips * 0.3 + std::sin(raised) * size.torso * 0.5;
  Frame middle = Frame{.origin = {0, height, 0}}.pitched(raised), abdomen = middle, thorax = middle;
  abdomen.origin = middle.at(-size.torso * 0.5, 0);
  abdomen.scale = size.hips;
  thorax.origin = middle.at(size.torso * 0.42, 0);
  thorax.scale = size.chest;

  Material skin = glossy(fig.skinWithBelly(-middle.up, 0.35));
  bool plain = skin.pattern == Plain;
  fig.ellipsoid(abdomen, {1.35, 1, 1.02}, plain ? patterned(skin, Segments, colour.main, 3.2) : skin, BodySurface);
  fig.ellipsoid(thorax, {1.05, 0.95, 1}, skin, 0.3);
  if (fig.body.back == Shell) drawWingCases(fig, abdomen);
  else drawBack(fig, abdomen.origin, thorax.origin, size.hips * 0.8);
  drawWings(fig, thorax.at(-0.3, 0.7), fig.body.wingSpan);
  drawTail(fig, abdomen.at(-1.1, 0.1));
  drawSixLegs(fig, mix(abdomen.origin, thorax.at(0, -0.3), 0.35), thorax.at(0, -0.3), size.chest * 0.7,
              colour.accent == colour.main ? Char : colour.main, colour.horn);
  drawArms(fig, {.middle = thorax.at(0.55, 0), .near = thorax.offset(0, 0, 0.75), .angle = 1.5});
  drawGem(fig, thorax, {0, 0.9, 0});
  Vec3 head = thorax.at(0.75, 0.1) + middle.direction(size.head * 0.55, size.neck * 0.5);
  drawHead(fig, headFrame(fig, head, fig.pose.headUp + raised * 0.35, fig.body.headTurn));
}

void drawCaterpillar(Figure& fig)
{
  const Proportions& size = fig.body.size;
  const Pose& pose = fig.pose;
  double width = size.hips, hunch = std::max(0.0, pose.crouch), stride = pose.stride.near != 0 ? 0.6 : 0.15;
  int pieces = 4 + int(size.torso * 0.2);
  Frame piece{.origin = {}, .scale = width};
  for (int i = 0; i < pieces; i++) {
    double t = i / double(pieces - 1), front = std::max(0.0, t - 0.6);
    double hump = std::sin(t * pi + pose.phase * fullCircle) * stride + hunch * std::sin(t * pi) * width * 0.6;
    double lift = std::max(0.0, hump), raised = front * front * size.neck * 6 * (1 + pose.lean);
    piece.origin = {size.torso * (t * (1 - 0.12 * hunch) - 0.5), width * 0.9 + lift + raised, 0};
    fig.ball(piece, {0, 0, 0, 0.82 + 0.22 * t}, fig.skinWithBelly({0.2, -1, 0}, 0.45), 0.25);
    if (fig.body.back == BackSpikes)
      drawSpike(fig, piece, {0, 0.7, 0, 0.3}, {-0.5, 2 * fig.body.backSize, 0}, glossy(fig.accent()));
    else if (fig.body.back != BareBack) fig.ball(piece, {0, 0.95, 0, 0.32}, fig.accent(), alwaysLine);
    for (Side side : bothSides)
      fig.ball(piece, {0, -0.62 - 0.4 * lift / width, side.z * 0.6, 0.34}, fig.accent(side), 0.2); // feet
  }
  drawTail(fig, {-size.torso * 0.5 - width * 0.7, width * 1.1, 0}, 0.8);
  drawHead(fig, headFrame(fig, piece.origin + Vec3{0.75, 0.55, 0} * size.head));
}

}
