// Birds: a round body on thin legs, wings folded until the creature spreads them.
#include "art/creature/plans/plans.h"

namespace art {
namespace {

// Each wing is a fan of four overlapping feathers from one shoulder, with a ball over the joint.
void drawFoldedWings(Figure& fig, const Frame& chest)
{
  double length = fig.body.size.hips;
  for (Side side : bothSides) {
    Vec3 shoulder = chest.origin + Vec3{-0.1, 0.1, 0.88 * side.z} * chest.scale;
    for (int i = 0; i < 4; i++) {
      // Angle 0 hangs straight down and larger angles swing backwards. Each further feather turns
      // 0.16 more and is 0.22 shorter, from 1.9 down to 1.24 lengths. With the pose at rest, the
      // first tip lies about 0.65 lengths behind the shoulder and 1.78 below it.
      double angle = 0.35 + fig.pose.wings + fig.pose.arms.near * 0.2 + i * 0.16, reach = length * (1.9 - i * 0.22);
      Vec3 tip = shoulder + Vec3{-std::sin(angle) * reach, -std::cos(angle) * reach, side.z * 0.8};
      fig.capsule({shoulder, length * 0.42}, {tip, length * 0.2}, fig.membrane(side.shade - (i == 0)), 0.3);
    }
    fig.ball({shoulder, length * 0.48}, fig.main(side), 0.2);
  }
}

void drawBirdLeg(Figure& fig, const Frame& body, Side side)
{
  const Proportions& size = fig.body.size;
  double w = size.legThickness;
  Ramp scales = fig.body.robotic ? fig.body.colour.armour : fig.body.colour.horn == Bone ? Gold : fig.body.colour.horn;
  int surface = side.isNear() ? NearLeg : FarLeg;
  Vec3 hip = body.origin + Vec3{0, -0.75, 0.42 * side.z} * size.hips;
  // The foot is placed from the ground, not from the body, so it stays put when the body sinks. A
  // negative lift counts as none, which keeps the ankle at 0.4 or higher.
  Vec3 ankle{0.3 + fig.pose.stride[side] * size.leg, std::max(0.0, fig.pose.lift[side] * size.leg) + 0.4,
             size.hips * 0.45 * side.z};
  // The two halves add up to 1.2 legs, while an upright bird's hip is one leg plus a tenth of the
  // hips above ground. The spare length lets the knee bend, and -1 in x sends it backwards.
  Vec3 knee = bendJoint(hip, ankle, size.leg * 0.6, size.leg * 0.6, {-1, 0, 0});
  if (fig.body.robotic) fig.capsule({hip, w * 0.8}, {knee, w * 0.7}, matte(Char, side), surface);
  else fig.capsule({hip, w * 1.5}, {mix(hip, knee, 0.8), w * 0.9}, fig.main(side), surface);
  fig.capsule({knee, w * 0.6}, {ankle, w * 0.5}, matte(scales, side), surface);
  // Three toes spread forwards and one points back, measured in leg widths so that thick legs get
  // big feet.
  for (Vec3 toe : {Vec3{2.2, 0, -1.3}, Vec3{2.2, 0, 0}, Vec3{2.2, 0, 1.3}, Vec3{-1.3, 0, 0}})
    fig.capsule({ankle, w * 0.55}, {ankle + toe * w, w * 0.3}, matte(scales, side), surface);
}

}

void drawBird(Figure& fig)
{
  const Proportions& size = fig.body.size;
  const Pose& pose = fig.pose;
  // Crouching shortens the legs by 0.3 per unit, but never below a quarter of their length.
  double height = size.leg * std::max(0.25, 1 - pose.crouch * 0.3) + size.hips * 0.85;
  // The chest is copied after the pitch, so it leans with the body; only its origin and scale
  // change below.
  Frame body = Frame{.origin = {0, height, 0}, .scale = size.hips}.pitched(-fig.body.lean - pose.lean), chest = body;
  chest.origin = body.origin + body.direction(0.12, 0.6) * size.torso;
  chest.scale = size.chest;

  Material skin = fig.skinWithBelly(unit(body.direction(1, -0.45)), 0.42);
  skin.glossy = fig.body.robotic;
  fig.ellipsoid(body, {1.05, 1.12, 0.95}, skin, BodySurface);
  fig.ellipsoid(chest, {1, 1.1, 0.95}, skin, BodySurface);
  drawTail(fig, body.at(-0.7, -0.2));
  // While measuring, wings count as folded, so a spread pose does not widen the result.
  // Four-winged birds otherwise keep theirs spread in every pose.
  bool spread = fig.body.wingSpan > 0 && (fig.body.fourWings || pose.wings > 0.3) && !fig.measuring;
  if (spread)
    drawFeatherWings(fig, chest.at(-0.4, 0.2), std::max(fig.body.wingSpan, size.hips * 2.6), pose.wings - 0.45);
  else if (fig.body.wing != NoWings) drawFoldedWings(fig, chest);

  drawArms(fig, {.middle = chest.origin, .near = {0, 0, size.chest * 1.05}, .angle = 1.3}); // striders carry guns
  drawBack(fig, body.at(-0.3, 0), chest.origin, size.chest);
  for (Side side : bothSides) drawBirdLeg(fig, body, side);
  if (fig.body.armour >= FullArmour) fig.ellipsoid(chest, {1.12, 1.15, 1.08}, fig.shell({0.6, 0.5, 0}, 0, 0.2), 0.2);
  drawGem(fig, chest, {1.1, 0, 0.3});
  Frame neck = drawNeck(fig, chest.at(0, 0.5), size.neckAngle - pose.neckBack * 0.3, size.neck, skin);
  drawHead(fig, headFrame(fig, neck.at(0, 0.5) + Vec3{size.head * 0.15, 0, 0}));
}

}
