// The body plans: each puts a skeleton into its pose and hangs heads, limbs and ornaments on it.
#pragma once
#include "art/creature/body/head.h"
#include "art/creature/body/limbs.h"

namespace art {

using PlanDrawer = void(Figure& fig);
PlanDrawer drawUpright, drawFourLegged, drawSerpent, drawBird, drawInsect, drawCaterpillar, drawFish, drawCrab,
    drawTentacled, drawRobed, drawTree, drawOrb, drawTank, drawBall;

// The head at the end of a neck, turned as the pose and the body ask.
Frame headFrame(const Figure& fig, Vec3 centre, double pitch, double turn);
inline Frame headFrame(const Figure& fig, Vec3 centre)
{
  return headFrame(fig, centre, fig.pose.headUp, fig.body.headTurn);
}

// A neck at an angle forward from upright; the result runs on from its end.
Frame drawNeck(Figure& fig, Vec3 root, double angle, double length, const Material& skin);

// Three pairs of legs along a line under the body; they take turns as tripods do.
void drawSixLegs(Figure& fig, Vec3 rear, Vec3 front, double halfWidth, Ramp upper, Ramp lower);

}
