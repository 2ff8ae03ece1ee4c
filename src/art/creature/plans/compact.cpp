// Bodies that are little more than a head: babies, orbs that hover and tanks that roll.
#include "art/creature/plans/plans.h"

namespace art {

// Newborns are a head on two feet. Where there is a neck, the head sits that much higher, on a round little tummy.
void drawBall(Figure& fig)
{
  // Without a neck the head itself is the ball: it sets the radius and no separate body is drawn.
  const Proportions& size = fig.body.size;
  const Pose& pose = fig.pose;
  bool hasTummy = size.neck > 0;
  double radius = hasTummy ? size.chest : size.head, squash = 1 - pose.crouch * 0.2;
  Frame body{.origin = {0, radius * (0.93 - pose.crouch * 0.14) + size.leg, 0}, .scale = radius};
  if (hasTummy) fig.ellipsoid(body, {1.05, squash, 1.05}, fig.skinWithBelly(unit({1, -0.1, 0.55}), 0.6), BodySurface);
  for (Side side : bothSides) {
    if (size.leg > 0) {
      Vec3 foot{0.8 + pose.stride[side] * size.head * 0.4, std::max(0.0, pose.lift[side]) * size.head * 0.4,
                side.z * size.head * 0.48};
      // The shift has opposite signs for the two sides, so the feet end up 2.8 apart along x
      // besides their distance in depth.
      foot.x -= side.z * 1.4; // apart, as the viewer sees them
      fig.ellipsoid({.origin = foot + Vec3{0.4, size.legThickness * 0.8, 0}}, Vec3{1.4, 0.85, 1.1} * size.legThickness,
                    fig.body.foot == Talons ? matte(Orange, side) : fig.lowerLimb(side),
                    side.isNear() ? NearLeg : FarLeg);
    }
    if (size.arm > 0) {
      // At angle 0 the arm hangs straight down; the 0.7 holds it somewhat forward before the pose
      // adds its own turn.
      double angle = 0.7 + pose.arms[side];
      // The far shoulder sits further forward than the near one, so that the far arm shows past
      // the body instead of vanishing behind it.
      Vec3 shoulder = body.at(side.isNear() ? -0.15 : 0.6, hasTummy ? 0.15 : -0.45, side.z * 0.9);
      Vec3 hand = shoulder + Vec3{std::sin(angle) * size.arm, -std::cos(angle) * size.arm, side.z * 0.9};
      fig.capsule({shoulder, size.armThickness}, {hand, size.armThickness * 1.1}, fig.main(side), 0.2);
    }
  }
  drawTail(fig, body.at(-0.75, -0.4), 0.8);
  drawWings(fig, hasTummy ? body.at(-1.1, 0.3, 0.4) : body.at(-0.8, -0.1, 0.3), fig.body.wingSpan);
  if (hasTummy) drawBack(fig, body.at(-0.6, -0.2), body.at(-0.6, 0.5), radius * 0.7);
  else drawBack(fig, body.at(-0.75, -0.1), body.at(-0.4, 0.55), radius * 0.5);
  // The whole offset is multiplied by the neck, so with a neck of 0 the head lands exactly on the
  // body's origin.
  Frame head = headFrame(fig, body.origin + Vec3{0.12, 1.35 * squash, 0} * size.neck);
  // Only the up axis shrinks, which flattens the head: a crouch of 1 leaves 0.8 of its height. It
  // must happen before the head is drawn.
  head.up = head.up * squash;
  drawHead(fig, head);
}

void drawOrb(Figure& fig)
{
  double radius = fig.body.size.head;
  // No legs are drawn here; the leg size is the gap between the orb and the ground, and the wave
  // makes it bob around that height.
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
  // A stride of exactly 0 on the near side means standing still, which stops both the treads and
  // the shaking.
  bool rolling = pose.stride.near != 0;
  for (Side side : bothSides) {
    Material tread = patterned(matte(Char, side), Bands, Grey);
    double turned = rolling ? pose.phase * 4 : 0;
    int surface = fig.newSurface(0.5);
    Vec3 front{w * 1.25, wheel, side.z * w * 0.95};
    // The treads have the wheel's radius and lie at the wheel's height, so they just touch the
    // ground. Moving both ends of the pattern's range by the same amount makes the bands run
    // without stretching.
    fig.capsule({{-front.x, front.y, front.z}, wheel}, {front, wheel}, tread, surface, {turned, turned + 5});
    fig.capsule({front, wheel}, {{w * 1.7, wheel * 1.9, front.z}, wheel * 0.8}, tread, surface);
    // Three hubs per side. Their centres lie 0.75 wheels out and they are 0.4 deep, so they stick
    // out 0.15 wheels beyond the tread.
    for (int i = -1; i <= 1; i++)
      fig.ellipsoid({.origin = {i * w * 0.95, wheel, side.z * (w * 0.95 + wheel * 0.75)}}, Vec3{0.6, 0.6, 0.4} * wheel,
                    glossy(fig.accent(side)), 0.05);
  }
  // The hull rides above the treads, whose tops are at two wheels. Crouching lowers the hull
  // alone, since the treads are placed without it.
  double shake = rolling ? pose.wave(0, 2) * 0.25 : 0, height = wheel * 2 + w * 0.42 + shake - pose.crouch * 0.6;
  Frame hull = Frame{.origin = {0, height, 0}, .scale = w}.pitched(pose.lean * 0.5);
  fig.box(hull, {1.35, 0.55, 0.85}, glossy(fig.main()), BodySurface);
  fig.box(hull.moved(0.3, 0.65), {0.8, 0.4, 0.7}, glossy(fig.main()), 0.3);
  fig.box(hull.moved(1.2, -0.1), {0.3, 0.35, 0.7}, glossy(fig.accent()), 0.3);
  drawBack(fig, hull.at(-0.8, 0.3), hull.at(0.2, 0.9), w * 0.5);
  double sinks = pose.crouch * 0.35; // cannons hang when it gives way
  drawArms(fig, {.middle = hull.at(0.3, 0.7), .near = hull.offset(0, 0, 0.95), .angle = 1.2 - sinks});
  // The height is added along the hull's own up axis, so neck and head tilt with it when the tank
  // leans.
  Vec3 head = hull.at(0.35, 1.05) + hull.up * (size.neck + size.head * 0.75);
  fig.capsule({hull.at(0.3, 0.8), size.head * 0.5}, {head, size.head * 0.45}, fig.armour(), 0.3);
  drawHead(fig, headFrame(fig, head));
}

}
