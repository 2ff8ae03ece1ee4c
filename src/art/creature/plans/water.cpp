// Fish, crabs and everything with tentacles. Fish swim in the air, a little above the ground.
#include "art/creature/plans/plans.h"

namespace art {
namespace {

void drawFishTail(Figure& fig, const Frame& body, const Material& skin)
{
  double swing = fig.pose.wave() * 0.5, length = fig.body.size.tail, fin = 1.3 * fig.body.backSize * body.scale;
  Vec3 middle = body.at(-1.1, 0) + body.direction(-length * 0.5, 0, swing * 2);
  Vec3 end = middle + body.direction(-length * 0.28, 0, swing * 3), start = middle + body.forward;
  int surface = fig.newSurface(0.4);
  fig.capsule(body.placed({-0.7, 0, 0, 0.78}), {middle, body.scale * 0.28}, skin, HeadSurface);
  fig.triangle({start, 0.4}, {end + body.direction(-0.5, 1) * fin, 0.95}, {end, 0.3}, fig.membrane(), surface);
  fig.triangle({start, 0.1}, {end, 0.2}, {end + body.direction(-0.4, -0.85) * fin, 0.6}, fig.membrane(), surface);
}

void drawFins(Figure& fig, const Frame& body)
{
  int top = fig.newSurface(0.3);
  Vec3 front = body.at(0.5, 0.85), rear = body.at(-0.9, 0.8), middle = mix(front, rear, 0.5);
  Vec3 tip = body.at(-0.75, 0.9 + 0.95 * fig.body.backSize);
  fig.triangle({front, 0.5}, {tip, 0.95}, {middle, 0.2}, fig.membrane(), top);
  fig.triangle({middle, 0.2}, {tip, 0.7}, {rear, 0.1}, fig.membrane(), top);

  double raised = fig.pose.wings * 0.8 + fig.pose.wave() * 0.25 + fig.pose.arms.near * 0.3;
  for (Side side : bothSides) {
    int surface = fig.newSurface(0.3);
    Frame half = body.half(side);
    Vec3 root = half.at(-0.1, -0.35, 0.8), low = half.at(-0.1, -1.25 + raised, 1.4);
    Vec3 rear = half.at(-0.75, -0.9 + raised, 1.55);
    low.y = std::max(low.y, 0.0), rear.y = std::max(rear.y, 0.0); // above the ground
    fig.triangle({half.at(0.5, -0.35, 0.8), 0.9}, {low, 0.6}, {root, 0.3}, fig.membrane(side), surface);
    fig.triangle({root, 0.2}, {low, 0.4}, {rear, 0.8}, fig.membrane(side), surface);
  }
}

void drawFishFace(Figure& fig, const Frame& body, const Frame& head)
{
  Frame eyes = head;
  eyes.scale = body.scale;
  drawEyes(fig, eyes, {0.85, 0.85, 0.84}, {.aside = 0.82, .up = 0.2});
  if (fig.pose.jaw > 0.3) fig.ellipsoid(body, {1.2, -0.22, 0.2}, {0.25, 0.3, 0.3}, matte(Throat, -1), neverLine);
  else drawMouth(fig, ".KK./K...", body.at(1.2, -0.22, 0.2), HeadSurface, fig.body.colour.main);
  drawHorns(fig, head);
  drawEars(fig, head);
}

}

void drawFish(Figure& fig)
{
  const Proportions& size = fig.body.size;
  const Pose& pose = fig.pose;
  Frame body{.origin = {0, size.leg + size.hips + pose.wave() * 0.7, 0}, .scale = size.hips};
  double pitch = pose.lean * -0.6; // it leans forward as a whole
  body = body.pitched(pitch);
  Material skin = fig.skinWithBelly(unit({0.2, -1, 0}), 0.15);
  fig.setLine(HeadSurface, 0.5); // the whole fish is a head
  fig.ellipsoid(body, {1.35, 1 - pose.crouch * 0.1, 0.85}, skin, HeadSurface);
  drawFishTail(fig, body, skin);
  drawFins(fig, body);
  drawBack(fig, body.at(-0.8, 0), body.at(0.5, 0), size.hips * 0.9);
  if (fig.body.armour >= FullArmour)
    fig.ellipsoid(body, {1.42, 1.06, 0.92}, fig.shell({0.2, 1, 0}, 0.25, 0.14), HeadSurface);
  fig.noteFace(body);
  drawFishFace(fig, body, headFrame(fig, body.at(0.55, 0), pose.headUp * 0.5 + pitch, fig.body.headTurn * 0.6));
}

void drawCrab(Figure& fig)
{
  const Proportions& size = fig.body.size;
  const BodyColours& colour = fig.body.colour;
  double height = size.leg * 0.62 * (1 - fig.pose.crouch * 0.3) + size.hips * 0.45;
  Frame shell = Frame{.origin = {0, height, 0}, .scale = size.hips}.pitched(fig.pose.lean);
  drawSixLegs(fig, shell.at(-0.5, -0.2), shell.at(0.5, -0.2), size.hips * 0.8, colour.main,
              fig.body.robotic ? colour.armour : colour.main);
  fig.setLine(HeadSurface, 0.5);
  fig.ellipsoid(shell, {1, 0.72, 1.25}, glossy(fig.skinWithBelly({0.2, -1, 0}, 0.3)), HeadSurface);
  if (fig.body.robotic) fig.ellipsoid(shell, {1.05, 0.78, 1.3}, fig.shell({0, 1, 0}, 0.3, 0.16), alwaysLine);
  drawBack(fig, shell.at(-0.6, 0.2), shell.at(0.4, 0.35), size.hips * 0.65);
  double angle = 1.3 - 0.65 * fig.pose.arms.near; // pincers rise less than hands, or they would hide the eyes
  drawArms(fig, {.middle = shell.at(0.55, 0.05), .near = shell.offset(0, 0, 1), .angle = angle});
  if (fig.body.head != EyeStalks) return drawHead(fig, headFrame(fig, shell.at(0.75, 0.45)));

  fig.noteFace(shell);
  for (Side side : bothSides) {
    int stalk = fig.newSurface(0.3);
    Vec3 eye{0.78, 1, side.z * 0.32};
    fig.capsule(shell, {0.6, 0.45, eye.z, 0.13}, {eye, 0.13}, fig.main(side), stalk);
    fig.ball(shell, {eye, 0.3}, fig.main(side), stalk);
    drawEye(fig, shell.at(eye + Vec3{0.2, 0.05, 0.1}), {0.7, 0, 0.7}, fig.pixels(size.hips) * 0.55, stalk, colour.main,
            side);
  }
  drawMouth(fig, "K.K/.K.", shell.at(0.93, -0.12, 0.15), HeadSurface, colour.main);
}

static void drawTentacle(Figure& fig, Vec3 root, double angle, double offset)
{
  constexpr int pieces = 5;
  const Proportions& size = fig.body.size;
  double ahead = std::cos(angle), aside = std::sin(angle);
  double striking = ahead > 0 ? fig.pose.arms.near * size.leg : 0; // the front ones do
  int surface = fig.newSurface(0.6), shade = aside < -0.2 ? -1 : 0;
  Ball from{root + Vec3{ahead, 0, aside} * (size.head * 0.6), size.legThickness};
  Vec3 start = from.centre;
  for (int i = 1; i <= pieces; i++) {
    double t = double(i) / pieces, drop = (root.y - size.head * 0.15) * std::sin(t * 1.5) * 0.98;
    double wave = std::sin(fig.pose.phase * fullCircle + offset - t * 2.5) * (0.18 + fig.pose.sway * 0.25) * size.leg;
    Vec3 reach{ahead * t * size.leg * 0.75 + wave + striking * 0.6, std::max(0.0, striking) * 0.5,
               aside * size.leg * 0.5};
    Ball to{start + reach * t + Vec3{0, (i == pieces ? 0.8 : 0) - drop, 0}, size.legThickness * (1 - 0.6 * t)};
    fig.capsule(from, to, i == pieces ? fig.accent(shade) : fig.main(shade), surface);
    from = to;
  }
}

void drawTentacled(Figure& fig)
{
  constexpr int tentacles = 7;
  const Pose& pose = fig.pose;
  double radius = fig.body.size.head;
  Frame body{.origin = {0, fig.body.size.leg + pose.wave() * 0.7 + radius, 0}, .scale = radius};
  for (int i = 0; i < tentacles; i++) drawTentacle(fig, body.at(0, -0.8), i * fullCircle / tentacles + 0.35, i * 1.1);
  drawBack(fig, body.at(-0.7, -0.1), body.at(-0.1, 0.5), radius * 0.4);
  drawWings(fig, body.at(-0.4, -0.2), fig.body.wingSpan);
  drawArms(fig, {.middle = body.at(0.2, -0.6), .near = {0, 0, radius * 0.85}, .angle = 1.1});
  if (fig.body.belt) fig.ellipsoid(body, {0, -0.55, 0}, {1.12, 0.25, 1.15}, fig.accent(), 0.2);
  Frame head = headFrame(fig, body.origin, pose.headUp - pose.lean * 0.4, fig.body.headTurn);
  head.up = head.up * (1.1 - pose.crouch * 0.15);
  drawHead(fig, head);
}

}
