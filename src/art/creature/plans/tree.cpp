// Trees, mushrooms and cacti that walk on their roots, with the face on the trunk.
#include "art/creature/plans/plans.h"

namespace art {
namespace {

void drawCactusFlower(Figure& fig, const Frame& top)
{
  for (int i = 0; i < 5; i++) {
    double ahead = std::cos(i * fullCircle / 5), aside = std::sin(i * fullCircle / 5);
    drawSpike(fig, top, {ahead * 0.3, 0.6, aside * 0.3, 0.35}, {ahead * 0.9, 1.5, aside * 0.7}, glossy(fig.accent()));
  }
}

void drawLeafCrown(Figure& fig, const Frame& top)
{
  for (int i = 0; i < 7; i++) {
    double spread = i ? 1 : 0, ahead = std::cos(i * 0.9) * spread, aside = std::sin(i * 0.9) * spread;
    Vec3 tuft{ahead * 1.15, 0.55 + 0.45 * ((i * 5) % 3), aside};
    fig.ball(top, {tuft, 0.95 + 0.1 * (i & 1)}, fig.membrane(aside < -0.5 ? -1 : 0), 1.0);
    if (i & 1) fig.ball(top, {tuft + Vec3{0.4, -0.3, 0.75}, 0.24}, fig.accent(), alwaysLine); // fruit
  }
}

}

void drawTree(Figure& fig)
{
  const Proportions& size = fig.body.size;
  const Pose& pose = fig.pose;
  double w = size.hips;
  Frame root = Frame{.origin = {0, size.leg * 0.6, 0}, .scale = w}.pitched(-pose.lean);
  Frame top = root.movedTo(root.origin + root.up * (size.torso * (1 - pose.crouch * 0.2)));
  for (Side side : bothSides)
    drawLeg(fig, {.hip = root.origin + Vec3{0, 0.3, 0.45 * side.z} * w,
                  .side = side,
                  .foot = {0.5 * side.z, 0, 0.6 * side.z * w},
                  .length = size.leg,
                  .standing = size.leg * 0.6 + w * 0.3,
                  .thickness = size.legThickness,
                  .stride = pose.stride[side],
                  .lift = pose.lift[side]});

  fig.setLine(HeadSurface, 0.5);
  fig.capsule(root.placed({0, 0.3, 0, 1.05}), top.placed({0, 0, 0, 0.85}), fig.skin(), HeadSurface);
  const bool cactus = fig.body.head == CactusFlower;
  Frame face = root.movedTo(mix(root.origin, top.origin, cactus ? 0.75 : 0.55)).turnedToViewer(0.4);
  fig.noteFace(face);
  drawEyes(fig, face, {0.95, 1, 0.95}, {.aside = 0.6, .up = 0.1});
  drawMouth(fig, pose.jaw > 0.3 ? "K..K/KKKK/.KK." : "K..K/.KK.", face.at(0.93, -0.45, 0.1), HeadSurface,
            fig.body.colour.main, 1);

  if (cactus) drawCactusFlower(fig, top);
  else if (fig.body.head == MushroomHead)
    fig.ellipsoid(top, {0, 0.72, 0}, {1.9, 1, 1.9}, patterned(fig.accent(), Spots, White, 1.2), 0.2);
  else drawLeafCrown(fig, top);
  Vec3 shoulders = mix(root.origin, top.origin, cactus ? 0.25 : 0.3);
  drawArms(fig, {.middle = shoulders, .near = {0, 0, w * 0.9}, .angle = 1});
}

}
