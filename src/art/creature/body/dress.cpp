// What a torso wears, and the torso of robots.
#include "art/creature/body/limbs.h"

namespace art {
namespace {

void drawSkirt(Figure& fig, Frame hip)
{
  constexpr int strips = 7;
  bool gown = fig.body.dress == Gown;
  hip = {.origin = hip.origin, .scale = hip.scale}; // hangs straight down, however the body leans
  double length = fig.body.size.leg * (gown ? 0.756 : 0.42) / hip.scale;
  int cloth = fig.newSurface(0.4);
  for (int i = 0; i < strips; i++) {
    double angle = i * fullCircle / strips + 0.4, forward = std::cos(angle), aside = std::sin(angle);
    int shade = aside < -0.3 ? -1 : 0;
    fig.capsule(hip, {forward * 0.7, 0.3, aside * 0.7, 0.42}, {forward * 1.35, -length, aside * 1.35, 0.5},
                gown || (i & 1) ? fig.accent(shade) : fig.armour(shade), gown ? cloth : fig.newSurface(0.5));
  }
}

void drawCape(Figure& fig, const Torso& torso)
{
  double radius = torso.chest.scale;
  Vec3 hip = torso.hip.origin, back = torso.chest.forward * -radius;
  const Pose& pose = fig.pose;
  double blown = std::clamp(pose.tail * 1.6 + std::max(0.0, pose.forward) * 0.16, -0.25, 0.75); // it follows late
  double lifted = std::max(0.0, blown) * hip.y;
  for (int i = 0; i < 5; i++) {
    double aside = (i - 2) * radius * 0.55, flutter = pose.wave(i) * 0.8 * pose.sway;
    Vec3 top = torso.chest.origin + Vec3{0, radius * 0.6, aside * 0.8} + back * 0.8;
    Vec3 middle = hip + back * (1.9 + blown) + Vec3{flutter - 1, lifted * 0.35, aside * 1.3};
    double hemFlutter = pose.wave(i + 1) * 1.4 * (0.4 + pose.sway);
    Vec3 hem{hip.x - radius * (2.4 + 2.2 * blown) + hemFlutter, hip.y * 0.28 + lifted * 0.85, aside * 1.6};
    fig.chain({}, {{top, radius * 0.42}, {middle, radius * 0.5}, {hem, radius * 0.5}}, fig.accent(i & 1 ? -1 : 0), 6.0);
  }
}

}

void drawGem(Figure& fig, const Frame& chest, Vec3 place)
{
  if (fig.body.gem == NoGem) return;
  Ramp ramp = fig.body.gem == RedGem ? Red : fig.body.gem == CyanGem ? Cyan : fig.body.colour.accent;
  fig.ball(chest, {place, 0.28}, glossy(ramp, 1), alwaysLine);
}

void drawDress(Figure& fig, const Torso& torso)
{
  if (fig.body.armour >= FullArmour)
    fig.ellipsoid(torso.chest, {0.15, 0, 0}, {1.1, 1.12, 1.1}, fig.shell({0.35, 0.6, 0}, -0.28, 0.2), 0.2);
  drawGem(fig, torso.chest, {1.12, 0, 0.25});
  if (fig.body.belt)
    fig.ellipsoid(torso.hip.movedTo(mix(torso.hip.origin, torso.chest.origin, 0.12)), {1.06, 0.26, 1.06}, fig.accent(),
                  alwaysLine);
  if (fig.body.dress != NoDress) drawSkirt(fig, torso.hip);
  if (fig.body.cape && !fig.measuring) drawCape(fig, torso);
}

void drawRobotTorso(Figure& fig, const Torso& torso)
{
  double waist = torso.hip.scale * 0.62;
  fig.capsule({torso.hip.origin, waist}, {torso.chest.origin, waist}, matte(Char), BodySurface);
  fig.ellipsoid(torso.hip, {0.95, 0.62, 1}, glossy(fig.armour()), 0.3);
  fig.ellipsoid(torso.chest, {0.95, 0.95, 1.2}, glossy(fig.main()), 0.3);
  fig.ellipsoid(torso.chest, {1.04, 0.82, 1}, fig.shell({0.95, 0.1, 0}, 0.45, 0.14), alwaysLine); // around the core
  fig.ball(torso.chest, {1.02, 0.05, 0, 0.3}, glossy(fig.accent()), alwaysLine);
  fig.ball(torso.chest, {1.2, 0.05, 0, 0.18}, matte(White, 1), neverLine);
}

}
