// Priests, ghosts and reapers: a gown that hangs from the shoulders and floats above the ground.
#include "art/creature/plans/plans.h"

namespace art {
namespace {

// Folds run from the shoulders to the hem; every other one lies deeper and ends higher.
void drawFolds(Figure& fig, const Frame& hem, const Frame& chest)
{
  constexpr int folds = 12;
  bool roomForLines = fig.pixels(hem.scale) > 7;
  for (int i = 0; i < folds; i++) {
    double angle = i * fullCircle / folds + 0.15, ahead = std::cos(angle), aside = std::sin(angle);
    bool deep = i & 1;
    double flutter = fig.pose.wave(i * 1.3) * 0.36 + fig.pose.sway * 0.3, width = deep ? 0.92 : 1.02;
    Vec3 end = hem.origin + Vec3{ahead * width - 0.25, 0, aside * width} * hem.scale +
               Vec3{0, (deep ? 0.06 : -0.22) * fig.body.size.leg + flutter, 0};
    Vec3 middle = mix(end, chest.origin, 0.5) + Vec3{ahead * 0.1, 0, aside * 0.08} * hem.scale;
    int surface = roomForLines ? fig.newSurface(0.5) : int(BodySurface);
    int shade = (aside < -0.5 ? -1 : 0) - (deep && roomForLines);
    fig.chain({}, {{end, hem.scale * 0.24}, {middle, hem.scale * 0.4}, {chest.origin, chest.scale * 0.75}},
              fig.main(shade), surface);
    fig.capsule({end, hem.scale * 0.27}, {mix(end, middle, 0.12), hem.scale * 0.28}, fig.accent(shade), surface);
  }
}

// A strip down the front and a belt.
void drawFront(Figure& fig, const Frame& hem, const Frame& chest)
{
  const BodyColours& colour = fig.body.colour;
  Ramp inner = colour.belly != Skin ? colour.belly : colour.main == White ? Gold : White;
  Vec3 end = hem.at(0.78, 0) + Vec3{0, 0, 0.45 * chest.scale};
  fig.capsule(chest.placed({0.7, 0, 0.3, 0.26}), {end, hem.scale * 0.4}, matte(inner), 0.3);
  if (fig.body.belt)
    fig.ellipsoid(hem.movedTo(mix(hem.at(0.12, 0), chest.origin, 0.55)), {0.82, 0.16, 0.95}, fig.accent(), alwaysLine);
}

// A short cape over the shoulders, or plates where the figure is armoured.
void drawMantle(Figure& fig, const Frame& chest)
{
  Material cape = cut(fig.main(), {{0, 1, 0}, -0.15, 0.22, fig.body.colour.accent});
  if (fig.body.armour < FullArmour) return fig.ellipsoid(chest, {-0.05, -0.1, 0}, {1.2, 1.05, 1.4}, cape, 0.2);
  for (Side side : bothSides)
    fig.ellipsoid(chest, {0, 0.25, side.z}, {0.8, 0.75, 0.75}, fig.shell({0, 1, 0.25 * side.z}, -0.1, 0.3, side), 0.3);
}

}

void drawRobed(Figure& fig)
{
  const Proportions& size = fig.body.size;
  const Pose& pose = fig.pose;
  double height = size.leg * 0.55 + pose.wave() * 0.8;
  Frame hem = Frame{.origin = {0, height, 0}, .scale = size.hips}.pitched(-fig.body.lean - pose.lean), chest = hem;
  chest.origin = hem.origin + hem.up * (size.torso * (1 - pose.crouch * 0.2));
  chest.scale = size.chest;

  drawFolds(fig, hem, chest);
  drawFront(fig, hem, chest);
  drawMantle(fig, chest);
  drawWings(fig, chest.at(-0.7, 0), fig.body.wingSpan);
  drawBack(fig, mix(hem.at(-0.25, 0), chest.origin, 0.2), chest.origin, size.chest);
  drawTail(fig, hem.at(-0.6, 0.4));
  drawGem(fig, chest, {1.05, 0.1, 0.35});
  drawArms(fig, {.middle = chest.at(0, 0.1), .near = chest.offset(0, 0, 1), .angle = 0.85});
  drawHead(fig, headFrame(fig, chest.at(0, 0.5) + hem.direction(size.head * 0.15, size.neck + size.head * 0.6)));
}

}
