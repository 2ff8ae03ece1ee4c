#include "art/people/people.h"

#include "art/base/dice.h"
#include "art/creature/body/limbs.h"

namespace art {
namespace {

constexpr double bodyLine = 0.8;

struct Walker {
  Figure& fig;
  const Character& who;
  bool walking;
  double swing, rise; // of the near leg: forward and up, -1 to 1; the far one does the opposite

  const Person& person() const { return who.person; }
  double hip() const { return who.build.leg; }
  double shoulder() const { return who.build.leg + who.build.torso + who.breath; }
};

Ramp trouserColour(const Person& p) { return p.clothes == Navy || p.clothes == Blue ? Char : Navy; }

void drawPersonsLegs(const Walker& w)
{
  bool free = w.who.outfit == Outfit::Trousers; // long clothes shorten the steps, and no knee may show through them
  double leg = w.who.build.leg, thick = 1.9, stride = leg * (free ? 0.42 : 0.2), height = leg * (free ? 0.16 : 0.07);
  double bone = leg * (free ? 0.46 : 0.43);
  for (Side side : bothSides) {
    double forward = w.swing * side.z * stride, lift = std::max(0.0, w.rise * side.z) * height;
    Vec3 hip{0, leg, side.z * 1.9}, sole{forward, lift, side.z * 2.1};
    Vec3 ankle = sole + Vec3{0, 1.6, 0}, knee = bendJoint(hip, ankle, bone, bone, {1, 0, 0});
    int surface = w.fig.newSurface(bodyLine);
    Ramp cloth = w.who.outfit == Outfit::Dress ? w.person().skin : trouserColour(w.person());
    w.fig.capsule({hip, thick * 1.1}, {knee, thick}, matte(cloth, side), surface);
    w.fig.capsule({knee, thick}, {ankle, thick * 0.85}, matte(cloth, side), surface);
    w.fig.capsule({sole + Vec3{-0.3, 1.4, 0}, 1.7}, {sole + Vec3{1.9, 1.1, 0}, 1.4}, matte(Brown, side),
                  bodyLine); // boot
  }
}

// Folds from the waist to the hem, every other one in the shade.
void drawHangingCloth(const Walker& w, double top, double bottom, double width, Ramp cloth)
{
  constexpr int folds = 14;
  int surface = w.fig.newSurface(bodyLine);
  double sway = w.swing * 0.8, waist = w.who.build.shoulders * 0.98;
  auto rim = [&](int fold, double height, double radius, double forward) {
    double angle = fold * fullCircle / folds;
    return Vec3{std::cos(angle) * radius + forward, height, std::sin(angle) * radius};
  };
  for (int i = 0; i < folds; i++) {
    Vec3 outward = w.fig.seen(rim(i, 0, 1, 0));
    double light = 0.45 + 0.35 * outward.x + (i & 1 ? 0.12 : -0.28);
    Vec3 a = rim(i, top, waist, 0), b = rim(i + 1, top, waist, 0);
    Vec3 c = rim(i, bottom, width, sway), d = rim(i + 1, bottom, width, sway);
    w.fig.triangle({a, light}, {b, light}, {c, light}, matte(cloth), surface);
    w.fig.triangle({b, light}, {d, light}, {c, light}, matte(cloth), surface);
  }
}

void drawPersonsTorso(const Walker& w)
{
  const Person& p = w.person();
  double broad = w.who.build.shoulders, hip = w.hip(), shoulder = w.shoulder();
  int surface = w.fig.newSurface(bodyLine);
  Frame chest{.origin = {0, shoulder - broad * 0.75, 0}};
  w.fig.ellipsoid(chest, Vec3{0.78, 0.95, 1.02} * broad, matte(p.clothes), surface);
  w.fig.capsule({{0, hip + 1, 0}, broad * 0.76}, {chest.origin, broad * 0.78}, matte(p.clothes), surface);
  if (w.who.outfit == Outfit::Coat) drawHangingCloth(w, hip + 2.5, hip * 0.42, broad * 1.38, p.clothes);
  if (w.who.outfit == Outfit::Dress) drawHangingCloth(w, hip + 2.5, hip * 0.3, broad * 1.5, p.clothes);
  w.fig.ellipsoid({.origin = {0, hip + 2.4, 0}}, Vec3{0.84, 0.2, 0.88} * broad, matte(p.trim), 0.1); // belt
  w.fig.ellipsoid({.origin = {0.3, shoulder - 0.4, 0}}, Vec3{0.62, 0.3, 0.72} * broad, matte(p.trim), 0.1); // collar
  if (p.shoulders == Shoulderwear::Lapels)
    for (Side side : bothSides)
      w.fig.capsule({{broad * 0.7, shoulder - 1.5, side.z * 0.8}, 0.7}, {{broad * 0.82, hip + 3.5, side.z * 0.9}, 0.6},
                    matte(p.trim, side), 0.1);
}

void drawPersonsArms(const Walker& w)
{
  const Person& p = w.person();
  double length = w.who.build.torso * 0.98 + 0.6, thick = 1.55;
  for (Side side : bothSides) {
    double angle = w.walking ? -w.swing * side.z * 0.75 : w.who.arms[side];
    double reach = w.walking ? 0.93 : w.who.reach[side];
    Vec3 shoulder{0, w.shoulder() - 1.8, side.z * (w.who.build.shoulders + 0.4)};
    Vec3 hand = shoulder + Vec3{std::sin(angle + 0.15), -std::cos(angle), side.z * 0.22} * (length * reach);
    Vec3 elbow = bendJoint(shoulder, hand, length * 0.5, length * 0.5, {-1, 0, side.z * 0.5});
    int surface = w.fig.newSurface(bodyLine);
    w.fig.capsule({shoulder, thick * 1.15}, {elbow, thick}, matte(p.clothes, side), surface);
    w.fig.capsule({elbow, thick}, {mix(elbow, hand, 0.75), thick * 1.1}, matte(p.clothes, side), surface);
    w.fig.ball({hand, thick * 0.95}, matte(p.skin, side), 0.3);
    if (p.shoulders == Shoulderwear::Armour)
      w.fig.ellipsoid({.origin = shoulder + Vec3{0, 0.8, 0}}, {2.4, 1.9, 2.2}, glossy(Steel, side), 0.3);
  }
}

}

Character inventResident(uint32_t seed)
{
  Character who{.person = inventPerson(seed)};
  bool longHair = who.person.length == HairLength::Long || who.person.length == HairLength::Bun;
  if (who.person.shoulders == Shoulderwear::Lapels) who.outfit = Outfit::Coat;
  else if (longHair) who.outfit = Outfit::Dress;
  return who;
}

Character theGuide()
{
  Person p{.skin = Skin,
           .hair = Grey,
           .clothes = Purple,
           .trim = White,
           .iris = rgb(0x8040c0),
           .eyes = Eyes::Large,
           .brows = Brows::Arched,
           .lips = Lips::Smiling,
           .fringe = Fringe::SideParting,
           .length = HairLength::Long,
           .shoulders = Shoulderwear::Lapels,
           .backdrop = Purple};
  return {.person = p, .outfit = Outfit::Coat, .build = grown, .height = 96};
}

Cutout drawPerson(Figure& fig, const Character& who, double step)
{
  fig.pose = {};
  fig.pose.face = who.mood;
  fig.body.colour.iris = who.person.iris;
  fig.body.eyes = who.person.eyes == Eyes::Narrow ? EyeStyle::Fierce : EyeStyle::Cute;
  fig.setZoom(who.height / (who.build.leg + who.build.torso + 2.1 * who.build.head));
  fig.clear(firstFreeSurface);
  fig.setLine(HeadSurface, bodyLine);

  bool walking = step >= 0;
  Walker walker{fig, who, walking, walking ? std::sin(step * fullCircle) : 0,
                walking ? std::cos(step * fullCircle) : 0};
  drawPersonsLegs(walker);
  drawPersonsTorso(walker);
  drawPersonsArms(walker);
  double bob = std::fabs(walker.rise) * 0.5;
  Frame head{.origin = {0.6, walker.shoulder() + who.build.head * 0.85 + bob, 0}, .scale = who.build.head};
  drawPersonsHead(fig, who.person, head.pitched(who.nod).turnedToViewer(0.5));
  return cutOut(fig);
}

}
