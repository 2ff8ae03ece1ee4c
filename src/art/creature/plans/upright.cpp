// Two legs: dragons that stand, apes, people, knights and robots.
#include "art/creature/plans/plans.h"

namespace art {
namespace {

void drawFleshTorso(Figure& fig, const Torso& torso, double wide, const Material& skin)
{
  Frame hip = torso.hip.moved(0, 0.25), waist = torso.hip.moved(0, 0.3);
  double narrow = std::min(hip.scale, torso.chest.scale);
  fig.ellipsoid(hip, {wide, 1.05, 0.98 * wide}, skin, BodySurface);
  fig.ellipsoid(torso.chest, {wide, 1.08, 1.02 * wide}, skin, BodySurface);
  if (fig.body.pattern == Ribs) // a skeleton shows its spine
    fig.capsule({waist.origin, narrow * 0.6}, torso.chest.placed({0, 0, 0, 0.6}), matte(Char, -1), BodySurface);
  else fig.capsule({waist.origin, narrow * 0.92}, torso.chest.placed({0, 0, 0, 0.9}), skin, BodySurface);
}

void drawLegs(Figure& fig, Vec3 hip)
{
  const Proportions& size = fig.body.size;
  double apart = size.hips * 0.55, thickness = size.legThickness;
  for (Side side : bothSides)
    drawLeg(fig, {.hip = hip + Vec3{0.1, -size.hips * 0.15, apart * side.z},
                  .side = side,
                  .foot = {(side.isNear() ? -0.39 : 0.468) * thickness, 0, (apart + thickness * 0.42) * side.z},
                  .length = size.leg,
                  .standing = size.leg * 0.93 - size.hips * 0.15,
                  .thickness = thickness,
                  .stride = fig.pose.stride[side],
                  .lift = fig.pose.lift[side],
                  .kneeTowards = {1, 0.2, 0.25 * side.z}});
}

}

void drawUpright(Figure& fig)
{
  const Proportions& size = fig.body.size;
  const Pose& pose = fig.pose;
  double lean = fig.body.lean + pose.lean, squeeze = std::min(pose.crouch, 0.9);
  double height = std::max(size.leg * 0.93 * (1 - pose.crouch * 0.28), size.hips * 0.8);
  Frame hip = Frame{.origin = {0, height, 0}, .scale = size.hips}.pitched(-lean), chest = hip;
  chest.origin = hip.origin + hip.up * (size.torso * (1 - squeeze * 0.25));
  chest.scale = size.chest;

  bool robot = fig.body.robotic;
  bool bellyHidden = fig.body.head == HumanHead || fig.body.head == Helmet || fig.body.pattern == Ribs;
  Material skin = bellyHidden ? fig.skin() : fig.skinWithBelly(unit(hip.direction(1, -0.25)), 0.5);
  // Robots stand three-quarter on, so that the near arm does not hide the chest.
  Torso torso{hip.turnedToViewer(robot ? 0.55 : 0), chest.turnedToViewer(robot ? 0.55 : 0)};
  if (robot) drawRobotTorso(fig, torso);
  else drawFleshTorso(fig, torso, 1 + squeeze * 0.12, skin);
  drawTail(fig, hip.at(-0.55, -0.1));
  drawWings(fig, chest.at(-0.8, 0.3), fig.body.wingSpan);
  if (fig.body.fourWings) drawWings(fig, chest.at(-0.9, -0.5), fig.body.wingSpan * 0.72);
  drawBack(fig, hip.at(-0.15, 0), chest.at(0, 0.3), size.chest);
  drawLegs(fig, hip.origin);
  drawDress(fig, torso);
  drawArms(fig, {.middle = chest.at(0, 0.42) + Vec3{0.1, 0, 0},
                 .near = torso.chest.side * (size.chest * 0.95 + size.armThickness * 0.2),
                 .angle = (robot ? 0.2 : 0.55) + lean * 0.4,
                 .reach = 0.82});

  double neckAngle = size.neckAngle + lean * 0.6 - pose.neckBack * 0.35;
  Frame neck = drawNeck(fig, chest.at(0, 0.6), neckAngle, size.neck * (1 - squeeze * 0.2), robot ? fig.armour() : skin);
  drawHead(fig, headFrame(fig, neck.at(0, 0.62) + Vec3{size.head * 0.12, 0, 0}));
}

}
