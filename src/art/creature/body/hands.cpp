// Hands, weapons and feet. The frame of a hand starts at the wrist: forward runs along the arm, up
// across it in the plane of the picture, and the unit is the thickness of the arm.
#include "art/creature/body/limbs.h"

namespace art {
namespace {

void drawClaw(Figure& fig, const Frame& hand, Side side)
{
  bool fingers = fig.pixels(hand.scale) > 2.6; // smaller hands are mittens with claw tips
  int palm = fig.newSurface(0.35);
  fig.ball(hand, {0.2, 0, 0, 1.22}, fig.lowerLimb(side), palm);
  for (int i = -1; i <= 1; i++) {
    Vec3 along = unit(Vec3{1, -0.38 + 0.34 * i, 0.25 * i});
    Vec3 knuckle = along + Vec3{0, 0.45 * i, 0}, tip = knuckle + along * (fingers ? 1 : 0.3);
    if (fingers) fig.capsule(hand, {knuckle, 0.46}, {tip, 0.4}, fig.lowerLimb(side), palm);
    fig.capsule(hand, {tip, 0.36}, {tip + along - Vec3{0, 0.3, 0}, 0.1}, fig.horn(side),
                fingers ? fig.newSurface(0.05) : palm);
  }
}

void drawFist(Figure& fig, const Frame& hand, Side side)
{
  if (fig.body.robotic) return fig.ball(hand, {0.4, 0, 0, 1.3}, glossy(fig.armour(side)), 0.3);
  bool gauntlet = fig.body.armour != NoArmour;
  Material skin = gauntlet ? fig.armour(side) : fig.lowerLimb(side);
  for (int i = -1; i <= 1; i++) fig.ball(hand, {1.15, -0.6 * i, 0.25, 0.42}, skin, 0.08);
  fig.ellipsoid(hand, {0.4, 0, 0}, {1.15, 1.1, 1}, gauntlet ? glossy(skin) : skin, 0.25);
}

void drawBlade(Figure& fig, const Frame& hand, Side side, bool scythe)
{
  Material metal = glossy(fig.body.colour.horn == Bone ? Steel : fig.body.colour.horn, side);
  Vec3 wrist = hand.origin, across = hand.up * -hand.scale;
  Vec3 tip = hand.at(4.6, 0) + Vec3{0, scythe ? -3 : 0.4, 0} * hand.scale;
  Vec3 back = mix(wrist, tip, 0.5) + across * (scythe ? -1.9 : -0.9);
  Vec3 edge = mix(wrist, tip, 0.45) + across * (scythe ? -0.3 : 0.9);
  int surface = fig.newSurface(0.6);
  fig.triangle({wrist - across * 0.8, 0.95}, {back, 0.95}, {edge, 0.8}, metal, surface);
  fig.triangle({back, 0.95}, {tip, 1}, {edge, 0.8}, metal, surface);
  fig.triangle({wrist - across, 0.3}, {edge, 0.3}, {wrist + across, 0.2}, metal, surface);
}

void drawPincer(Figure& fig, const Frame& hand, Side side)
{
  for (double way : {-1.0, 1.0})
    fig.chain(hand, {{0, 0, 0, 1.2}, {1.7, way * -1.5, 0, 1.15}, {4, way * -0.5, 0, 0.2}}, glossy(fig.main(side)), 0.4);
}

// Weapons point up and forward at an angle of their own, which a blow changes. In their frame the
// weapon runs forward and shows its flat side to the viewer.
Frame weaponFrame(const Figure& fig, const Frame& hand, double angle, double away = 0)
{
  Frame weapon{.origin = hand.origin, .scale = hand.scale};
  weapon.forward = unit({std::sin(angle + fig.pose.swing), std::cos(angle + fig.pose.swing), -away});
  constexpr double reach = 8;
  if (double lowest = -hand.origin.y / (hand.scale * reach); weapon.forward.y < lowest) // does not enter the ground
    weapon.forward = unit({weapon.forward.x, std::min(lowest, 0.0), weapon.forward.z});
  weapon.up = unit(cross(weapon.forward, fig.towardsViewer()));
  return weapon;
}

// An arm that is drawn back takes its weapon along, or that would lie before the face.
double drawnBack(const Figure& fig, Side side) { return -1.5 * std::max(0.0, -std::sin(fig.pose.arms[side])); }

// A double-edged blade: bright above its ridge, dark below.
void drawSteel(Figure& fig, const Frame& weapon, double from, double to, double halfWidth, int shade)
{
  int blade = fig.newSurface(0.4);
  Vec3 root = weapon.at(from, 0), tip = weapon.at(to, 0), edge = weapon.offset(0, halfWidth);
  fig.triangle({root - edge, 1}, {tip, 1}, {root, 1}, matte(Steel, shade + 1), blade);
  fig.triangle({root, 0.3}, {tip, 0.6}, {root + edge, 0.3}, matte(Steel, shade), blade);
}

void drawSword(Figure& fig, const Frame& hand, Side side)
{
  Frame sword = weaponFrame(fig, hand, 0.95 + drawnBack(fig, side));
  drawSteel(fig, sword, 1.2, 10.5, 0.78, side);
  fig.capsule(sword, {1.2, -1.6, 0, 0.45}, {1.2, 1.6, 0, 0.45}, matte(Gold, side), 0.3);
  fig.capsule(sword, {-1.4, 0, 0, 0.4}, {0, 0, 0, 0.4}, matte(Brown, side), 0.4);
}

// Staffs and spears stand almost upright and reach over the head.
void drawPole(Figure& fig, const Frame& hand, Side side, bool spear)
{
  Frame pole = weaponFrame(fig, hand, 0.22);
  pole.origin.y = std::max(pole.origin.y, pole.forward.y * 6.4 * pole.scale); // stands on the ground beside a low hand
  fig.capsule(pole, {-6.4, 0, 0, 0.36}, {7.2, 0, 0, 0.36}, spear ? fig.armour(side) : matte(Brown, side), 0.3);
  if (spear) return drawSteel(fig, pole, 7.2, 10.6, 1, side);
  fig.ball(pole, {8.1, 0, 0, 1.4}, glossy(fig.accent(side.shade + 1)), 0.4);
  for (double way : {-1.0, 1.0})
    drawHorn(fig, pole, {{7.2, 0, 0}, {0.5, 0.9 * way, 0}, {0.8, -0.6 * way, 0}, 3.4, 0.4}, glossy(Gold, side));
}

void drawHammer(Figure& fig, const Frame& hand, Side side)
{
  double away = 1.5 * std::max(0.0, -std::sin(2 * fig.pose.arms[side])); // half-way back it passes behind the face
  Frame hammer = weaponFrame(fig, hand, 1.1 + drawnBack(fig, side), away);
  hammer.up = unit(cross(hammer.forward, {0, 0, 1})); // shows a face
  fig.capsule(hammer, {-2.5, 0, 0, 0.36}, {4.5, 0, 0, 0.36}, matte(Brown, side), 0.3);
  Frame block = hammer.moved(4.8, 0);
  block.scale = std::min(hand.scale, fig.body.size.head * 0.45); // no larger than its bearer's head
  drawBeam(fig, block.at(0, -1.9), block.at(0, 1.9), block.scale * 1.15, glossy(fig.armour(side)));
  for (double way : {-1.0, 1.0}) // faces
    drawBeam(fig, block.at(0, way * 1.55), block.at(0, way * 2.05), block.scale * 1.3, glossy(fig.trim(), side));
}

// A hand in the creature's colours, or its mitten around a weapon.
void drawPalm(Figure& fig, const Frame& hand, double radius, const Material& skin, Surface surface = 0.3)
{
  fig.ball(hand, {0, 0, 0, radius}, skin, surface);
}

}

void drawHand(Figure& fig, Hand kind, Vec3 elbow, Vec3 wrist, Side side)
{
  Frame hand{.origin = wrist, .forward = unit(wrist - elbow), .scale = fig.body.size.armThickness};
  hand.up = unit(cross({0, 0, 1}, hand.forward));
  switch (kind) {
  case Claws: return drawClaw(fig, hand, side);
  case Paws:
    return drawPalm(fig, hand, 1.3, fig.body.furry ? fig.belly(side) : fig.main(side),
                    side.isNear() ? NearArm : FarArm);
  case Mittens: {
    bool bare = fig.body.plan == Plan::Robed && fig.body.head == HumanHead;
    return drawPalm(fig, hand, 1.05, bare ? matte(Skin, side) : fig.main(side));
  }
  case Fists: return drawFist(fig, hand, side);
  case LeafHands: return drawLeaf(fig, hand.at(-1, 0), hand.at(4, 0), -hand.up, hand.scale * 1.5, matte(Green, side));
  case Blades: return drawBlade(fig, hand, side, false);
  case Scythes: return drawBlade(fig, hand, side, true);
  case CannonArms:
    fig.capsule({mix(elbow, wrist, 0.3), hand.scale * 1.35}, hand.placed({2, 0, 0, 1.35}), glossy(fig.armour(side)),
                0.4);
    return drawMuzzle(fig, hand.moved(2.5, 0), 1.8, fig.accent(side));
  case Drills:
    return fig.capsule(hand, {-0.6, 0, 0, 1.5}, {3.8, 0, 0, 0.15}, patterned(glossy(fig.armour(side)), Bands, Char, 3),
                       0.3);
  case Pincers: return drawPincer(fig, hand, side);
  case Shield: {
    Frame shield{.origin = wrist + Vec3{1.2, 0.3, side.z * 0.6} * hand.scale, .scale = hand.scale};
    fig.ellipsoid(shield, {0.6, 3, 2.4}, glossy(fig.accent(side)), 0.3);
    return fig.ellipsoid(shield, {0.35, 0, 0}, {0.5, 1.5, 1.1}, glossy(fig.armour(side)), alwaysLine);
  }
  case Sword: drawSword(fig, hand, side); break;
  case Staff: drawPole(fig, hand, side, false); break;
  case Spear: drawPole(fig, hand, side, true); break;
  case Hammer: drawHammer(fig, hand, side); break;
  }
  drawPalm(fig, hand, 1.15, fig.body.armour != NoArmour ? fig.armour(side) : fig.main(side)); // holds the weapon
}

void drawFoot(Figure& fig, Vec3 ankle, double thickness, Side side)
{
  int leg = side.isNear() ? NearLeg : FarLeg;
  const BodyColours& colour = fig.body.colour;
  Frame foot{.origin = ankle, .scale = thickness};
  switch (fig.body.foot) {
  case ClawFeet:
    foot.origin.y = std::max(ankle.y - 0.2 * thickness, 0.0);
    fig.ellipsoid(foot, {0.55, 0.55, 0}, {1.3, 0.68, 1}, fig.main(side), leg);
    for (int i = -1; i <= 1; i += fig.pixels(thickness) < 3 ? 2 : 1) // small feet have two claws
      fig.capsule(foot, {1.55, 0.33, i * 0.62, 0.34}, {2.1, 0.15, i * 0.7, 0.16}, fig.horn(side), leg);
    break;
  case PawFeet:
    fig.ellipsoid(foot, {0.45, 0.5, 0}, {1.25, 0.68, 1}, fig.body.furry ? fig.belly(side) : fig.main(side), leg);
    if (fig.pixels(thickness) > 2) fig.mark(foot.at(1.4, 0.3, 0.5), art::colour(colour.main, Deep), leg); // toes
    break;
  case Hooves: return fig.capsule(foot, {0, 0.9, 0, 0.62}, {0.25, 0.35, 0, 0.82}, matte(Char, side), leg);
  case Boots:
    return fig.ellipsoid(foot, {0.6, 0.6, 0}, {1.5, 0.75, 0.95},
                         glossy(fig.body.armour != NoArmour ? fig.armour(side) : fig.accent(side)), leg);
  case Talons: {
    Material scales = matte(colour.horn == Bone ? Gold : colour.horn, side);
    for (int i = -1; i <= 1; i++) fig.capsule(foot, {0, 0.5, 0, 0.55}, {2.2, 0.15, i * 1.2, 0.28}, scales, leg);
    return fig.capsule(foot, {0, 0.5, 0, 0.5}, {-1.3, 0.15, 0, 0.25}, scales, leg);
  }
  case StubFeet: return fig.ellipsoid(foot, {0.3, 0.5, 0}, {1.15, 0.6, 0.9}, fig.accent(side), leg);
  case BlockFeet: // a metal shoe with a flat sole
    return fig.capsule(foot, {-0.6, 0.5, 0, 0.8}, {1.7, 0.4, 0, 0.7}, glossy(fig.armour(side)), 0.3);
  case RootFeet:
    for (int i = -1; i <= 1; i++)
      fig.capsule(foot, {0, 0.8, 0, 0.7}, {i == 0 ? 2 : -0.8, 0.15, i * 1.2, 0.3}, fig.main(side), leg);
    break;
  }
}

}
