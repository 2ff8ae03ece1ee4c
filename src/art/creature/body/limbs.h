// What hangs on a torso. All lengths are in the units of Proportions.
#pragma once
#include "art/creature/figure.h"
#include "art/paint/details.h"

namespace art {

void drawTail(Figure& fig, Vec3 root, double size = 1);
void drawWings(Figure& fig, Vec3 root, double span);
void drawFeatherWings(Figure& fig, Vec3 root, double span, double raised);

// Whatever the creature carries along its spine, from the rear to the neck.
void drawBack(Figure& fig, Vec3 rear, Vec3 front, double width);

// Both arms hang from a line through the shoulders.
struct Shoulders {
  Vec3 middle;
  Vec3 near; // from the middle to the near shoulder
  double angle = 0.55; // of the arms at rest, forward from hanging
  double reach = 0.85; // 1 is a straight arm
};
void drawArms(Figure& fig, const Shoulders& shoulders);

struct LegPose {
  Vec3 hip;
  Side side{};
  Vec3 foot{}; // where it stands at rest
  double length = 9; // measure for strides
  double standing = 8; // height of the hip at rest
  double thickness = 2;
  double stride = 0, lift = 0;
  Vec3 kneeTowards{1, 0, 0};
};
void drawLeg(Figure& fig, const LegPose& leg);

// From wrist or ankle; a foot joins the surface of its leg, a soft hand that of its arm.
void drawHand(Figure& fig, Hand hand, Vec3 elbow, Vec3 wrist, Side side);
void drawFoot(Figure& fig, Vec3 ankle, double thickness, Side side);

// Where a joint bends between two points that it joins with bones of the given lengths.
Vec3 bendJoint(Vec3 from, Vec3 to, double upper, double lower, Vec3 towards);

// What is worn on a torso; each frame has its radius as unit.
struct Torso {
  Frame hip, chest;
};
void drawDress(Figure& fig, const Torso& torso); // breastplate, gem, belt, skirt, cape
void drawGem(Figure& fig, const Frame& chest, Vec3 place);
void drawRobotTorso(Figure& fig, const Torso& torso);

}
