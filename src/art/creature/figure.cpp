#include "art/creature/figure.h"

#include "art/creature/plans/plans.h"

namespace art {
// In the order of Plan.
static constexpr PlanDrawer* plans[] = {drawBall,   drawUpright,     drawFourLegged, drawSerpent, drawBird,
                                        drawInsect, drawCaterpillar, drawFish,       drawCrab,    drawTentacled,
                                        drawRobed,  drawTree,        drawOrb,        drawTank};

void Figure::draw(const Pose& newPose)
{
  pose = newPose;
  headTop = 0;
  clear(firstFreeSurface);
  setLine(BodySurface, usualLine);
  setLine(TailSurface, usualLine);
  setLine(HeadSurface, 0.6);
  for (int limb : {FarArm, NearArm, FarLeg, NearLeg}) setLine(limb, limbLine);
  double step = (body.size.leg + body.size.torso + body.size.hips) * 0.1;
  setPosture(pose.tilt, {0, body.size.leg + body.size.hips * 0.3, 0}, Vec3{pose.forward, pose.rise, 0} * step);
  plans[int(body.plan)](*this);
}

// Tall, long and round bodies should all look equally big, so the height of the head counts as much
// as the painted area.
void Figure::become(const Anatomy& anatomy)
{
  body = anatomy;
  setZoom(1);
  measuring = true;
  draw({.sway = 0});
  measuring = false;

  double wide = usedColumns().to - usedColumns().from + 1, top = groundY - usedRows().from;
  double tall = std::max({(headTop > 0 ? headTop : top) * 1.05, wide * 0.55, top * 0.72});
  int area = 0;
  for (int y = usedRows().from; y <= usedRows().to; y++)
    for (int x = usedColumns().from; x <= usedColumns().to; x++) area += surfaceAt(x, y) != 0;
  setZoom(anatomy.height / (0.5 * tall + 0.75 * std::sqrt(double(area))));
}

void Figure::drawCloseUp(double headRadius, Expression mood, double jaw)
{
  if (body.hand >= Sword && body.hand <= Hammer) body.hand = Fists; // a weapon would hide the face
  draw({.sway = 0});
  setZoom(pixels(headRadius) / face.radius);
  draw({.jaw = jaw, .sway = 0, .face = mood});
}

Material Figure::skin() const { return patterned(main(), body.pattern, body.colour.marking, body.patternScale); }

Material Figure::skinWithBelly(Vec3 towards, double from) const
{
  Material material = skin();
  bool lines = body.scalyBelly && pixels(body.size.chest) > 6.3;
  material.belly = {body.colour.belly, towards, from, !lines ? 0 : pixels(1) > 1.5 ? 4 : 3};
  return material;
}

Material Figure::shell(Vec3 direction, double from, double rim, int shade) const
{
  return cut(glossy(armour(shade)), {unit(direction), from, rim, trim()});
}

Frame headFrame(const Figure& fig, Vec3 centre, double pitch, double turn)
{
  constexpr double straightOut = 0.8;
  turn = mix(turn, straightOut, fig.pose.glance);
  return Frame{.origin = centre, .scale = fig.body.size.head}.pitched(pitch).turnedToViewer(turn);
}

Frame drawNeck(Figure& fig, Vec3 root, double angle, double length, const Material& skin)
{
  double thickness = fig.body.size.neckThickness;
  Frame end = Frame{.origin = root, .scale = fig.body.size.head}.pitched(-angle);
  end.origin = root + end.up * length;
  fig.capsule({root, thickness * 1.25}, {end.at(0, 0.1), thickness}, skin, BodySurface);
  return end;
}

}
