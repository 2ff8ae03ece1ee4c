#include "art/creature/body/limbs.h"

namespace art {
namespace {

// One wing. Angles are measured from straight back upwards; flapping adds to them.
struct WingRoot {
  Vec3 place;
  Side side;
  double span;
  double raised; // angle of the arm

  Vec3 towards(double angle, double outward) const
  {
    return {-std::cos(angle) * 0.86, std::sin(angle), side.z * outward};
  }
};

// Skin between four fingers. The borders between them are drawn in by a quarter.
void drawBatWing(Figure& fig, const WingRoot& wing)
{
  constexpr double angles[] = {0.55, -0.05, -0.6, -1.1}, lengths[] = {0.75, 0.95, 0.85, 0.54};
  double span = wing.span;
  Vec3 wrist = wing.place + wing.towards(wing.raised + 0.35, 0.45) * (span * 0.62);
  Vec3 tips[5];
  for (int i = 0; i < 4; i++) tips[i] = wrist + wing.towards(wing.raised + angles[i], 0.35) * (span * lengths[i]);
  tips[4] = wing.place + Vec3{-0.5, -span * 0.22, 0};

  int skin = fig.newSurface(1);
  for (int i = 0; i < 4; i++) {
    double light = i == 3 ? 0 : 0.1;
    Vec3 notch = mix(mix(tips[i], tips[i + 1], 0.5), wrist, 0.28);
    fig.triangle({wrist, 0.25}, {tips[i], i == 3 ? 0.4 : 0.8}, {notch, light}, fig.membrane(wing.side), skin);
    fig.triangle({wrist, 0.15}, {notch, light}, {tips[i + 1], light * 5}, fig.membrane(wing.side), skin);
  }
  fig.triangle({wrist, 0.2}, {tips[4], 0}, {wing.place, 0.2}, fig.membrane(wing.side), skin);

  int bones = fig.newSurface(fig.pixels(span) > 26 ? 0.05 : 50);
  Material bone = fig.main(wing.side);
  fig.capsule({wing.place, span * 0.055 + 0.2}, {wrist, span * 0.045}, bone, bones);
  if (fig.pixels(span) > 13)
    for (int i = 0; i < 4; i++) fig.capsule({wrist, span * 0.028}, {tips[i], span * 0.014}, bone, bones);
  drawSpike(fig, {wrist, 0.8}, wrist + Vec3{0.8, 2.4, 0}, glossy(fig.horn(wing.side)));
}

// A baby's has room for one bone and two scallops.
void drawSmallBatWing(Figure& fig, const WingRoot& wing)
{
  double lift = wing.side.isNear() ? 0 : 0.4; // the far one looks out above
  auto at = [&](double angle, double reach) {
    return wing.place + wing.towards(wing.raised + lift + angle, 0.1) * (wing.span * reach);
  };
  Vec3 wrist = at(0.3, 0.85), edge[] = {at(-0.2, 1.35), at(-0.4, 0.85), at(-0.72, 1), at(-0.85, 0.55), at(-1.3, 0.45)};
  int skin = fig.newSurface(0.5);
  for (int i = 0; i < 4; i++)
    fig.triangle({wrist, 0.5}, {edge[i], 0.5}, {edge[i + 1], 0.5}, fig.membrane(wing.side.shade + (i < 2)), skin);
  fig.triangle({wrist, 0.5}, {edge[4], 0.5}, {wing.place, 0.5}, fig.membrane(wing.side), skin);
  fig.chain({}, {{wing.place, 0.7}, {wrist, 0.7}, {edge[0], 0.3}}, fig.main(wing.side), skin);
}

// Four plain strokes read better than feathers on a wing of a few pixels.
void drawSmallFeatherWing(Figure& fig, const WingRoot& wing)
{
  int shade = wing.side.shade;
  double span = wing.span;
  int surface = fig.newSurface(0.6);
  for (int i = 3; i >= 0; i--) {
    Vec3 along = wing.towards(wing.raised + 0.5 - i * 0.5, 0.4) * span;
    fig.capsule({wing.place + along * 0.2, span * 0.15}, {wing.place + along * (1 - 0.17 * i), span * 0.1},
                fig.membrane(shade - (i & 1)), surface);
  }
  fig.capsule({wing.place, span * 0.13},
              {wing.place + wing.towards(wing.raised + 0.45, 0.4) * (span * 0.6), span * 0.12},
              fig.body.feathers == Feathers::ColouredArm ? fig.accent(shade + 1) : fig.membrane(shade + 1), 0.3);
}

void drawFeatherWing(Figure& fig, const WingRoot& wing)
{
  double span = wing.span, raised = wing.raised;
  if (fig.pixels(span) < 15) return drawSmallFeatherWing(fig, wing);

  int count = std::clamp(int(fig.pixels(span) / 4), 4, 8), shade = wing.side.shade;
  Material vane = fig.membrane(shade), tips = fig.body.feathers == Feathers::Plain ? vane : fig.accent(shade);
  Material arm = fig.body.feathers == Feathers::ColouredArm ? fig.accent(shade + 1) : fig.membrane(shade + 1);
  Vec3 wrist = wing.place + wing.towards(raised + 0.42, 0.4) * (span * 0.48);
  Vec3 end = wrist + wing.towards(raised + 0.05, 0.4) * (span * 0.24);
  bool separate = fig.pixels(span) > 25 && wing.side.isNear(); // large wings show every feather
  int shared = fig.newSurface(0.5);
  double width = std::max(span * 0.095, 0.8);
  // Feathers spread from the tip of the arm to the shoulder; `nearer` lifts each over the one before.
  auto feather = [&](double t, double bend, double angle, double size, double halfWidth, double nearer,
                     const Material& material, const Material& tip) {
    Vec3 root = t < bend ? mix(end, wrist, t / bend) : mix(wrist, wing.place, (t - bend) / bend);
    drawFeather(fig, root + fig.towardsViewer() * nearer, wing.towards(raised + angle, 0.4) * (span * size),
                wing.towards(raised + angle + pi / 2, 0) * halfWidth, material, tip,
                separate ? Surface(nearer < 0.8 ? 0.02 : 0.05) : shared);
  };
  for (int i = 0; i < count; i++) { // flight feathers
    double t = i / double(count - 1);
    feather(t, 0.55, 0.42 - t * 1.75, 0.74 - 0.34 * t, width, 0.05 + i * 0.06, vane, tips);
  }
  for (int i = 0; i < count - 1; i++) { // coverts
    double t = i / double(count - 2);
    feather(t, 0.5, 0.3 - t * 1.5, 0.34 - 0.08 * t, width * 0.95, 0.9 + i * 0.05, arm, arm);
  }
  int bones = fig.newSurface(0.05);
  fig.capsule({wing.place, span * 0.07 + 0.2}, {wrist, span * 0.06 + 0.2}, arm, bones);
  fig.capsule({wrist, span * 0.06 + 0.2}, {end, span * 0.035 + 0.1}, arm, bones);
}

// Two pairs of ovals: veined and narrow, or broad with an eye on each.
void drawOvalWing(Figure& fig, const WingRoot& wing, bool butterfly)
{
  int shade = wing.side.shade;
  for (int i : {1, 0}) {
    Vec3 along = wing.towards(wing.raised + 0.2 - i * (butterfly ? 1.1 : 0.65), 0.45) * wing.span;
    Frame oval = frameAlong(wing.place + along * (0.55 - 0.12 * i), along);
    oval.scale = wing.span;
    if (butterfly) {
      fig.ellipsoid(oval, {0.55 - 0.12 * i, 0.36 - 0.05 * i, 0.03}, fig.membrane(shade), 0.2);
      fig.ellipsoid(oval, {0.12, 0, 0}, {0.28, 0.19, 0.045}, fig.accent(shade), neverLine);
      fig.ellipsoid(oval, {0.2, 0, 0}, {0.1, 0.08, 0.06}, matte(Yellow, shade + 1), neverLine);
    } else {
      fig.ellipsoid(oval, {0.52 - 0.12 * i, 0.17, 0.025}, fig.membrane(shade + 1 - i), alwaysLine);
      fig.capsule({wing.place, 0.35}, {wing.place + along * (1 - 0.24 * i), 0.2}, fig.membrane(shade - 1), neverLine);
    }
  }
}

void drawBladeWing(Figure& fig, const WingRoot& wing)
{
  int shade = wing.side.shade;
  Vec3 elbow = wing.place + wing.towards(wing.raised + 0.1, 0.4) * (wing.span * 0.45);
  drawBeam(fig, wing.place, elbow, 1, glossy(fig.armour(shade)));
  for (int i = 0; i < 3; i++) {
    Vec3 root = mix(elbow, wing.place, i * 0.3);
    Vec3 along = wing.towards(wing.raised - 0.1 - i * 0.38, 0.3) * (wing.span * (0.85 - i * 0.17));
    Vec3 edge = unit(cross(along, {0, 0, 1})) * 1.5;
    fig.triangle({root + edge, 0.95}, {root + along, 0.9}, {root - edge, 0.5},
                 i == 1 ? fig.accent(shade) : fig.membrane(shade), 0.4);
  }
}

void drawLeafWing(Figure& fig, const WingRoot& wing)
{
  for (int i : {0, 1}) {
    Vec3 along = wing.towards(wing.raised + 0.1 - i * 0.8, 0.4);
    drawLeaf(fig, wing.place, wing.place + along * (wing.span * (1 - 0.25 * i)), unit(cross(along, {0, 0, 1})),
             wing.span * 0.24, fig.membrane(wing.side), {0.3, 0.8});
  }
}

}

void drawFeatherWings(Figure& fig, Vec3 root, double span, double raised)
{
  for (Side side : bothSides) drawFeatherWing(fig, {root + Vec3{0, 0, 1.2 * side.z}, side, span, 0.75 + raised});
}

void drawWings(Figure& fig, Vec3 root, double span)
{
  if (fig.measuring) return;
  for (Side side : bothSides) {
    WingRoot wing{root + Vec3{0, 0, 1.2 * side.z}, side, span, 0.75 + fig.pose.wings};
    switch (fig.body.wing) {
    case NoWings: break;
    case BatWings: (fig.body.plan == Plan::Ball ? drawSmallBatWing : drawBatWing)(fig, wing); break;
    case FeatherWings: drawFeatherWing(fig, wing); break;
    case InsectWings: drawOvalWing(fig, wing, false); break;
    case ButterflyWings: drawOvalWing(fig, wing, true); break;
    case BladeWings: drawBladeWing(fig, wing); break;
    case LeafWings: drawLeafWing(fig, wing); break;
    }
  }
}

}
