// Four legs under a level back: beasts, dragons that walk, hounds of steel.
#include "art/creature/plans/plans.h"

namespace art {
namespace {

void drawTrunk(Figure& fig, const Frame& hip, const Frame& chest, const Material& skin)
{
  if (fig.body.robotic) {
    fig.capsule(hip.placed({0, 0, 0, 0.7}), chest.placed({0, 0, 0, 0.7}), matte(Char), BodySurface);
    fig.ellipsoid(hip, {1.15, 1, 0.95}, glossy(fig.main()), 0.3);
    fig.ellipsoid(chest, {1.15, 1.1, 1}, glossy(fig.main()), 0.3);
    fig.ellipsoid(chest, {1.25, 1.18, 1.08}, fig.shell({0.5, 0.8, 0}, 0.35, 0.14), 0.1);
  } else {
    fig.ellipsoid(hip, {1.1, 1, 0.92}, skin, BodySurface);
    fig.ellipsoid(chest, {1.05, 1.1, 0.95}, skin, BodySurface);
    fig.capsule(hip.placed({0, 0, 0, 0.88}), chest.placed({0, 0, 0, 0.9}), skin, BodySurface);
  }
  if (fig.body.armour < FullArmour) return;
  fig.ellipsoid(chest, {0.15, 0.1, 0}, {1.16, 1.2, 1.1}, fig.shell({0.35, 0.95, 0}, 0, 0.16), 0.2);
  fig.ellipsoid(hip, {1.2, 1.12, 1.1}, fig.shell({-0.2, 0.95, 0}, 0.1, 0.16), 0.2);
}

// A raised front lifts the forelegs; a raised arm makes one of them paw.
void drawLegs(Figure& fig, Vec3 hip, Vec3 chest)
{
  const Proportions& size = fig.body.size;
  const Pose& pose = fig.pose;
  double standing = size.leg * 0.95;
  for (Side side : bothSides) {
    Side diagonal = side.isNear() ? farSide : nearSide;
    drawLeg(fig, {.hip = hip + Vec3{0.1 * size.torso, -size.hips * 0.2, size.hips * 0.5 * side.z},
                  .side = side,
                  .foot = {hip.x - 0.15 * size.torso + (side.isNear() ? 0 : 1.2), 0, size.hips * 0.62 * side.z},
                  .length = size.leg,
                  .standing = standing + size.hips * 0.05,
                  .thickness = size.legThickness * 1.08,
                  .stride = pose.stride[diagonal],
                  .lift = pose.lift[diagonal],
                  .kneeTowards = {1, 0, 0.1 * side.z}});

    double pawing = std::max(0.0, pose.arms[side]) * 0.42, rest = 0.08 * size.torso + (side.isNear() ? 0.4 : 1.6);
    drawLeg(fig, {.hip = chest + Vec3{0, -0.25, 0.55 * side.z} * size.chest,
                  .side = side,
                  .foot = {chest.x + rest + pawing * size.leg * 1.1, 0, size.chest * 0.62 * side.z},
                  .length = size.leg + std::max(0.0, chest.y - hip.y) * 0.45,
                  .standing = standing + (size.chest - size.hips) * 0.05,
                  .thickness = size.legThickness,
                  .stride = pose.stride[side],
                  .lift = pose.lift[side] + pawing + std::max(0.0, pose.lean) * 0.9,
                  .kneeTowards = {-0.4, 0, 0.1 * side.z}});
  }
}

void drawNeckMane(Figure& fig, Vec3 from, const Frame& neck)
{
  double thickness = fig.body.size.neckThickness;
  for (int i = 0; i < 5; i++) {
    Vec3 root = mix(from, neck.origin, i / 4.0) - neck.forward * (thickness * 0.8);
    fig.capsule({root, thickness * 0.7}, {root + Vec3{-1.7, -0.8, 0.5} * thickness, 0.3}, fig.accent(), 0.4);
  }
}

}

void drawFourLegged(Figure& fig)
{
  const Proportions& size = fig.body.size;
  const Pose& pose = fig.pose;
  double height = size.leg * 0.95 * std::max(0.15, 1 - pose.crouch * 0.3) + size.hips * 0.25;
  Frame middle = Frame{.origin = {0, height, 0}}.pitched(pose.lean), hip = middle, chest = middle;
  hip.origin = middle.at(-size.torso * 0.5, 0);
  hip.scale = size.hips;
  chest.origin = middle.at(size.torso * 0.5, (size.chest - size.hips) * 0.3);
  chest.scale = size.chest;

  Material skin = fig.skinWithBelly({0.25, -1, 0}, 0.45), neckSkin = fig.body.robotic ? fig.armour() : skin;
  drawTrunk(fig, hip, chest, skin);
  drawTail(fig, hip.at(-0.85, 0.25));
  drawWings(fig, chest.at(-0.5, 0.75), fig.body.wingSpan);
  drawBack(fig, hip.origin, chest.origin, mix(size.hips, size.chest, 0.5));
  drawLegs(fig, hip.origin, chest.origin);
  drawGem(fig, chest, {1.05, 0.1, 0.3});

  neckSkin.belly.direction = unit({1, -0.5, 0});
  Vec3 neckRoot = chest.at(0.45, 0.45);
  Frame neck = drawNeck(fig, neckRoot, size.neckAngle - pose.neckBack * 0.3, size.neck, neckSkin);
  if (fig.body.back == BackMane) drawNeckMane(fig, neckRoot, neck);
  drawHead(fig, headFrame(fig, neck.at(0, 0.35) + Vec3{size.head * 0.35, 0, 0}));
}

}
