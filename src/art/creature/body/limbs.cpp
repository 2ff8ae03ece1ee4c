// Arms and legs: two bones that a joint solves towards hand and foot, so that feet stay planted.
#include "art/creature/body/limbs.h"

namespace art {
namespace {

// Fur that stands off behind a forearm or shin.
void drawFringe(Figure& fig, Vec3 place, Side side, double thickness, int surface)
{
  for (double drop : {0.4, 1.2})
    fig.capsule({place, thickness * 0.75}, {place + Vec3{-1.55, -drop, 0} * thickness, thickness * 0.15},
                fig.belly(side), surface);
}

// A sleeve widens towards the hand; its hem and dark inside show around the wrist.
void drawSleeve(Figure& fig, Vec3 shoulder, Vec3 elbow, Vec3 wrist, Side side, int surface)
{
  double w = fig.body.size.armThickness;
  fig.chain({}, {{shoulder, w * 1.1}, {elbow, w * 1.25}, {mix(elbow, wrist, 0.6), w * 1.75}}, fig.main(side), surface);
  Frame hem = frameAlong(mix(elbow, wrist, 0.78), wrist - elbow);
  fig.ellipsoid(hem, Vec3{0.5, 1.95, 1.95} * w, fig.accent(side), 0.3);
  fig.ellipsoid(hem, {0.35 * w, 0, 0}, Vec3{0.4, 1.4, 1.4} * w, matte(Char, -1), neverLine);
}

// Robots have solid plates on thin dark joints. Boxes turn to mush at this size, so all is round.
void drawRobotArm(Figure& fig, Vec3 shoulder, Vec3 elbow, Vec3 wrist, Side side, int surface)
{
  double w = fig.body.size.armThickness;
  fig.capsule({shoulder, w * 0.6}, {elbow, w * 0.6}, matte(Char, side), surface);
  fig.ball({shoulder, w * 1.25}, glossy(fig.accent(side)), 0.3);
  fig.capsule({mix(elbow, wrist, 0.05), w * 0.95}, {mix(elbow, wrist, 0.78), w * 1.4}, glossy(fig.main(side)), 0.3);
}

void drawRobotLeg(Figure& fig, Vec3 hip, Vec3 knee, Vec3 ankle, double w, Side side, int surface)
{
  fig.capsule({hip, w * 0.8}, {knee, w * 0.7}, matte(Char, side), surface);
  fig.capsule({knee, w * 0.85}, {ankle + Vec3{-0.15, 0.5, 0} * w, w * 1.12}, glossy(fig.main(side)), 0.3);
  fig.ball({knee + Vec3{0.5, 0.2, 0} * w, w * 0.6}, glossy(fig.armour(side)), alwaysLine);
}

void drawShoulderGuard(Figure& fig, Vec3 shoulder, Side side, double thickness)
{
  Frame frame{.origin = shoulder + Vec3{-0.1, 0.5, side.z * 0.5} * thickness, .scale = thickness};
  frame = frame.rolled(-0.35 * side.z);
  if (fig.body.robotic && fig.body.boxyShoulders) fig.box(frame, {1.6, 1.25, 1.35}, glossy(fig.armour(side)), 0.3);
  else fig.ellipsoid(frame, {1.7, 1.6, 1.6}, fig.shell({-0.1, 1, 0.25 * side.z}, -0.1, 0.3, side), 0.3);
  if (fig.body.armour == SpikedArmour)
    drawSpike(fig, frame.half(side), {0, 1, 0, 0.7}, {-0.6, 3, 1.2}, glossy(fig.accent(side)));
}

void drawArm(Figure& fig, const Shoulders& shoulders, Side side)
{
  Hand hand = side.isNear() ? fig.body.hand : fig.body.farHand.value_or(fig.body.hand);
  bool holdsPole = hand == Staff || hand == Spear;
  double angle = (holdsPole ? std::max(shoulders.angle, 1.15) : shoulders.angle) + fig.pose.arms[side];
  if (holdsPole) angle = std::clamp(angle, 1.1, 1.8); // poles thrust: they are not thrown, nor held before the face
  double reach = std::clamp((holdsPole ? 0.95 : shoulders.reach) + fig.pose.reach[side], 0.35, 1.0);
  double length = fig.body.size.arm, thickness = fig.body.size.armThickness;
  int surface = side.isNear() ? NearArm : FarArm;

  Vec3 shoulder = shoulders.middle + shoulders.near * side.z;
  Vec3 wrist = shoulder + Vec3{std::sin(angle) * reach, -std::cos(angle) * reach, side.z * 0.18} * length;
  wrist.y = std::max(wrist.y, thickness * 2); // hands stay above the ground
  Vec3 elbow = bendJoint(shoulder, wrist, length * 0.5, length * 0.5, {-0.7, -0.5, 0.45 * side.z});
  if (fig.body.robotic) drawRobotArm(fig, shoulder, elbow, wrist, side, surface);
  else if (fig.body.plan == Plan::Robed) drawSleeve(fig, shoulder, elbow, wrist, side, surface);
  else {
    double wide = hand == Fists ? 1.12 : hand == Claws ? 0.74 : 0.9;
    fig.capsule({shoulder, thickness}, {elbow, thickness * 0.85}, fig.main(side), surface);
    fig.capsule({elbow, thickness * 0.85}, {wrist, thickness * wide}, fig.lowerLimb(side), surface);
    if (fig.body.armour != NoArmour)
      fig.capsule({mix(elbow, wrist, 0.15), thickness * 1.12}, {mix(elbow, wrist, 0.72), thickness * 1.22},
                  fig.armour(side), 0.2);
  }
  const bool isBesideFace = fig.body.plan == Plan::Tree || fig.body.plan == Plan::Crab;
  if (fig.body.armour >= FullArmour && !isBesideFace) drawShoulderGuard(fig, shoulder, side, thickness);
  if (fig.body.furry) drawFringe(fig, mix(elbow, wrist, 0.4), side, thickness, surface);
  drawHand(fig, hand, elbow, wrist, side);
}

}

Vec3 bendJoint(Vec3 from, Vec3 to, double upper, double lower, Vec3 towards)
{
  Vec3 direction = unit(to - from);
  double distance = std::clamp(length(to - from), 0.01, (upper + lower) * 0.999);
  double along = (upper * upper - lower * lower + distance * distance) / (2 * distance);
  double aside = std::sqrt(std::max(upper * upper - along * along, 0.0));
  return from + direction * along + unit(towards - direction * dot(towards, direction)) * aside;
}

void drawArms(Figure& fig, const Shoulders& shoulders)
{
  if (fig.body.size.arm <= 0) return;
  for (Side side : bothSides) drawArm(fig, shoulders, side);
}

void drawLeg(Figure& fig, const LegPose& leg)
{
  Side side = leg.side;
  double thickness = leg.thickness, ankleHeight = thickness * 0.75;
  int surface = side.isNear() ? NearLeg : FarLeg;
  Vec3 sole = leg.foot + Vec3{leg.stride, std::max(0.0, leg.lift), 0} * leg.length;
  Vec3 ankle = sole + Vec3{0, ankleHeight, 0};
  double bone = std::max(leg.standing - ankleHeight, thickness) * 0.5 * fig.body.kneeBend;
  Vec3 knee = bendJoint(leg.hip, ankle, bone, bone, leg.kneeTowards);
  if (fig.body.robotic) drawRobotLeg(fig, leg.hip, knee, ankle, thickness, side, surface);
  else {
    fig.capsule({leg.hip, thickness * 1.35}, {knee, thickness * 0.95}, fig.main(side), surface);
    fig.capsule({knee, thickness * 0.95}, {ankle, thickness * 0.75}, fig.lowerLimb(side), surface);
    if (fig.body.armour != NoArmour)
      fig.capsule({mix(knee, ankle, 0.1), thickness * 1.1}, {mix(knee, ankle, 0.85), thickness * 1.05},
                  fig.armour(side), 0.2);
    if (fig.body.armour >= FullArmour && fig.body.plan == Plan::Upright)
      fig.ball({knee + Vec3{0.55 * thickness, 0, 0}, thickness * 0.62}, glossy(fig.accent(side)), alwaysLine);
  }
  if (fig.body.furry) drawFringe(fig, mix(knee, ankle, 0.5), side, thickness, surface);
  drawFoot(fig, sole, thickness, side);
}

}
