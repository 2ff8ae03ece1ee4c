// Bodies that are little more than a head: babies, orbs that hover and tanks that roll.
#include "art/creature/plans/plans.h"

namespace art {

void drawBall(Figure& fig)
{
  const Proportions& size = fig.body.size;
  const Pose& pose = fig.pose;
  double radius = size.head;
  Frame body{.origin = {0, radius * (0.93 - pose.crouch * 0.14) + size.leg, 0}, .scale = radius};
  for (Side side : bothSides) {
    if (size.leg > 0) {
      Vec3 foot{0.8 + pose.stride[side] * radius * 0.4, std::max(0.0, pose.lift[side]) * radius * 0.4,
                side.z * radius * 0.52};
      drawFoot(fig, foot, size.legThickness, side);
      fig.capsule({{0, body.at(0, -0.6).y, side.z * radius * 0.4}, size.legThickness * 0.9},
                  {foot + Vec3{0, size.legThickness, 0}, size.legThickness * 0.8}, fig.main(side),
                  side.isNear() ? NearLeg : FarLeg);
    }
    if (size.arm > 0) {
      double angle = 0.9 + pose.arms[side];
      Vec3 shoulder = body.at(0.25, -0.4, side.z * 0.85);
      Vec3 hand = shoulder + Vec3{std::sin(angle) * size.arm, -std::cos(angle) * size.arm, side.z * 0.7};
      fig.capsule({shoulder, size.armThickness}, {hand, size.armThickness * 1.1}, fig.main(side), 0.2);
    }
  }
  drawTail(fig, body.at(-0.75, -0.45), 0.8);
  drawWings(fig, body.at(-0.55, 0.05), fig.body.wingSpan);
  drawBack(fig, body.at(-0.8, 0.1), body.at(-0.2, 0.55), radius * 0.5);
  Frame head = headFrame(fig, body.origin);
  head.up = head.up * (1 - pose.crouch * 0.2);
  drawHead(fig, head);
}

void drawOrb(Figure& fig)
{
  double radius = fig.body.size.head;
  Frame orb{.origin = {0, fig.body.size.leg + radius + fig.pose.wave() * 0.9, 0}, .scale = radius};
  drawBack(fig, orb.at(-0.7, -0.3), orb.at(-0.2, 0.4), radius * 0.6);
  drawWings(fig, orb.at(-0.6, 0.2), fig.body.wingSpan);
  drawArms(fig, {.middle = orb.at(0, -0.1), .near = {0, 0, 1.15 * radius}, .angle = 1});
  if (fig.body.foot == BlockFeet) { // a machine: ring and thruster
    drawRing(fig, orb.at(0, -0.72), orb.offset(1.5, 0), orb.offset(0, 0.1, 1.5), radius * 0.09, glossy(fig.accent()),
             0.4, 16);
    drawSpike(fig, orb, {0, -0.8, 0, 0.45}, {0, -1.7, 0}, glossy(fig.armour()));
  }
  drawHead(fig, headFrame(fig, orb.origin, fig.pose.headUp + fig.pose.lean * 0.5, fig.body.headTurn));
}

void drawTank(Figure& fig)
{
  const Proportions& size = fig.body.size;
  const Pose& pose = fig.pose;
  double w = size.hips, wheel = size.legThickness;
  bool rolling = pose.stride.near != 0;
  for (Side side : bothSides) {
    Material tread = patterned(matte(Char, side), Bands, Grey);
    double turned = rolling ? pose.phase * 4 : 0;
    int surface = fig.newSurface(0.5);
    Vec3 front{w * 1.25, wheel, side.z * w * 0.95};
    fig.capsule({{-front.x, front.y, front.z}, wheel}, {front, wheel}, tread, surface, {turned, turned + 5});
    fig.capsule({front, wheel}, {{w * 1.7, wheel * 1.9, front.z}, wheel * 0.8}, tread, surface);
    for (int i = -1; i <= 1; i++)
      fig.ellipsoid({.origin = {i * w * 0.95, wheel, side.z * (w * 0.95 + wheel * 0.75)}}, Vec3{0.6, 0.6, 0.4} * wheel,
                    glossy(fig.accent(side)), 0.05);
  }
  double shake = rolling ? pose.wave(0, 2) * 0.25 : 0, height = wheel * 2 + w * 0.42 + shake - pose.crouch * 0.6;
  Frame hull = Frame{.origin = {0, height, 0}, .scale = w}.pitched(pose.lean * 0.5);
  fig.box(hull, {1.35, 0.55, 0.85}, glossy(fig.main()), BodySurface);
  fig.box(hull.moved(0.3, 0.65), {0.8, 0.4, 0.7}, glossy(fig.main()), 0.3);
  fig.box(hull.moved(1.2, -0.1), {0.3, 0.35, 0.7}, glossy(fig.accent()), 0.3);
  drawBack(fig, hull.at(-0.8, 0.3), hull.at(0.2, 0.9), w * 0.5);
  drawArms(fig, {.middle = hull.at(0.3, 0.7), .near = hull.offset(0, 0, 0.95), .angle = 1.2});
  Vec3 head = hull.at(0.35, 1.05) + hull.up * (size.neck + size.head * 0.75);
  fig.capsule({hull.at(0.3, 0.8), size.head * 0.5}, {head, size.head * 0.45}, fig.armour(), 0.3);
  drawHead(fig, headFrame(fig, head));
}

}
