// What grows on a back or is strapped to it.
#include "art/creature/body/limbs.h"

namespace art {
namespace {

struct Spine {
  Vec3 rear, front;
  Vec3 up; // away from the body
  double width, size;

  // Places along the spine from 0 at the rear to 1 at the neck; depth 1 is the body's surface.
  Vec3 at(double t, double depth) const { return mix(rear, front, t) + up * (width * depth); }
  // From such a place away from the body, bent back by a share of the spine's length.
  Vec3 out(double height, double backwards) const { return up * (height * size) + (rear - front) * backwards; }
};

Vec3 awayFromBody(Vec3 spine)
{
  Vec3 up = unit({-spine.y, spine.x, 0});
  bool level = std::fabs(spine.x) > std::fabs(spine.y);
  bool flipped = level ? up.y < 0 : up.x > 0; // an upright back faces the rear
  return flipped ? -up : up;
}

void drawSpikes(Figure& fig, const Spine& spine)
{
  for (int i = 0; i < 5; i++) {
    Vec3 root = spine.at(i / 4.0, 0.8);
    drawSpike(fig, {root, 1.1 * spine.size}, root + spine.out(2.9, 0.06), glossy(fig.accent()));
  }
}

void drawPlates(Figure& fig, const Spine& spine)
{
  Vec3 along = unit(spine.front - spine.rear);
  for (int i = 0; i < 5; i++) {
    double plate = spine.size * (1 - std::abs(i - 2) * 0.22);
    Vec3 root = spine.at(i / 4.0, 0.7);
    int surface = fig.newSurface(0.4);
    for (Side side : bothSides) {
      Vec3 aside{0, 0, side.z * spine.width * 0.25};
      fig.triangle({root - along * (1.9 * plate) + aside, 0.9},
                   {root + spine.up * (5 * plate) - along * 0.6 + aside * 1.5, 0.95},
                   {root + along * (1.9 * plate) + aside, 0.4}, fig.accent(side), surface);
    }
  }
}

void drawSail(Figure& fig, const Spine& spine)
{
  int surface = fig.newSurface(0.5);
  Vec3 root = spine.at(0, 0.6), top = root + spine.up;
  for (int i = 1; i <= 5; i++) {
    Vec3 nextRoot = spine.at(i / 5.0, 0.6);
    Vec3 nextTop = nextRoot + spine.up * (std::sin(i * 0.55) * 5.5 * spine.size + 0.8);
    fig.triangle({root, 0.2}, {top, 0.6}, {nextRoot, 0.1}, fig.membrane(), surface);
    fig.triangle({top, 0.5}, {nextTop + spine.out(0, 0.03), 0.9}, {nextRoot, 0.2}, fig.membrane(), surface);
    root = nextRoot;
    top = nextTop - spine.up;
  }
}

void drawCrystals(Figure& fig, const Spine& spine)
{
  for (int i = 0; i < 4; i++) {
    Vec3 root = spine.at(0.1 + i * 0.27, 0.6);
    drawCrystal(fig, root, root + spine.out(5.5 - std::fabs(i - 1.5) * 1.4, 0.1), 1.4 * spine.size,
                fig.body.colour.accent);
  }
}

void drawRocks(Figure& fig, const Spine& spine)
{
  for (int i = 0; i < 5; i++) {
    Vec3 place = spine.at(i / 4.0, 0.75) + Vec3{0, 0, (i & 1 ? 0.35 : -0.2) * spine.width};
    fig.ellipsoid({.origin = place}, Vec3{2.4, 1.9, 2.2} * spine.size, fig.armour(), 0.3);
  }
}

void drawShell(Figure& fig, const Spine& spine)
{
  double width = spine.width, halfLength = length(spine.rear - spine.front) * 0.5 + width * 0.85;
  Frame frame{.origin = spine.at(0.5, 0.25), .forward = unit(spine.front - spine.rear), .up = spine.up};
  Material shell = patterned(fig.accent(), Spots, fig.body.colour.membrane, 1.25);
  fig.ellipsoid(frame, {halfLength, width * 1.15 * spine.size, width * 1.2}, shell, 0.3);
  drawRing(fig, frame.at(0, -0.1 * width), frame.offset(halfLength, 0), frame.offset(0, 0, width * 1.2), width * 0.16,
           fig.horn(), 0.3, 12);
}

void drawCannons(Figure& fig, const Spine& spine)
{
  const bool isLying = unit(spine.front - spine.rear).x > 0.7; // then the head is straight ahead
  for (Side side : bothSides) {
    Vec3 mount =
        spine.at(isLying ? 0.2 : 0.8, 1) + spine.up * (1.6 * spine.size) + Vec3{0, 0, side.z * spine.width * 0.85};
    Frame gun{.origin = mount, .scale = spine.size};
    int surface = fig.newSurface(0.4);
    fig.capsule(gun, {-3.5, -0.5, 0, 2.2}, {0, 0, 0, 2.2}, glossy(fig.armour(side)), surface);
    fig.capsule(gun, {0, 0, 0, 1.6}, {9, 1.2, 0, 1.6}, glossy(fig.armour(side)), surface);
    drawMuzzle(fig, gun.moved(9.8, 1.3), 2.3, fig.accent(side));
  }
}

void drawBlossom(Figure& fig, const Spine& spine)
{
  Frame flower{.origin = spine.at(0.5, 1), .scale = spine.size};
  for (int i = 0; i < 6; i++) {
    double angle = i * fullCircle / 6;
    fig.ellipsoid(flower, {std::cos(angle) * 2.6, 1.6, std::sin(angle) * 2.6}, {2, 1.2, 2}, fig.accent(), alwaysLine);
  }
  fig.ball(flower, {0, 2.8, 0, 1.5}, matte(Yellow), alwaysLine);
  for (double way : {-1.0, 1.0})
    drawLeaf(fig, flower.origin, flower.at(-4.5 * way, 0.3, 2), {0, 1, 0.5}, 1.6 * spine.size, matte(Green));
}

void drawThrusters(Figure& fig, const Spine& spine)
{
  for (Side side : bothSides) {
    Frame top{.origin = spine.at(0.75, 1.1) + Vec3{0, 0, side.z * spine.width * 0.6}, .scale = spine.size};
    drawBeam(fig, top.at(1.5, 2), top.at(-2.5, -3.5), 1.6 * spine.size, glossy(fig.armour(side)));
    fig.ball(top, {-3, -4.4, 0, 1.2}, matte(Cyan, 1), 0.4);
  }
}

void drawFlames(Figure& fig, const Spine& spine)
{
  for (int i = 0; i < 5; i++) {
    Vec3 root = spine.at(i / 4.0, 0.6);
    drawFlame(fig, {root, 1.7 * spine.size}, root + spine.out(4.6 + fig.pose.wave(i * 1.9), 0.18),
              fig.body.colour.flame);
  }
}

void drawBackMane(Figure& fig, const Spine& spine)
{
  for (int i = 0; i < 6; i++) {
    Vec3 root = spine.at(0.45 + i * 0.13, 0.6);
    drawSpike(fig, {root, 1.5 * spine.size}, root + spine.out(2.6, 0.22), fig.accent());
  }
}

// A slowly turning golden ring behind the shoulders, for priests and angels.
void drawSunRing(Figure& fig, const Spine& spine)
{
  Vec3 viewer = fig.towardsViewer(), centre = spine.at(1.05, 0.6) - viewer * (spine.width * 1.5);
  Vec3 right = unit(cross(viewer, {0, 1, 0})) * spine.size, up{0, spine.size, 0};
  drawRing(fig, centre, right * 8, up * 8, 0.6, glossy(Gold), usualLine, 24);
  for (int i = 0; i < 8; i++) {
    double angle = (i + fig.pose.phase) * fullCircle / 8;
    Vec3 ray = right * std::cos(angle) + up * std::sin(angle);
    drawSpike(fig, {centre + ray * 8.6, 0.8}, centre + ray * 11.4, glossy(Gold));
  }
}

}

void drawBack(Figure& fig, Vec3 rear, Vec3 front, double width)
{
  Spine spine{rear, front, awayFromBody(front - rear), width, fig.body.backSize};
  switch (fig.body.back) {
  case BareBack: break;
  case BackSpikes: return drawSpikes(fig, spine);
  case BackPlates: return drawPlates(fig, spine);
  case Shell: return drawShell(fig, spine);
  case Cannons: return drawCannons(fig, spine);
  case Sail: return drawSail(fig, spine);
  case Crystals: return drawCrystals(fig, spine);
  case Rocks: return drawRocks(fig, spine);
  case Blossom: return drawBlossom(fig, spine);
  case BackMane: return drawBackMane(fig, spine);
  case Thrusters: return drawThrusters(fig, spine);
  case BackFlames: return drawFlames(fig, spine);
  case SunRing: return drawSunRing(fig, spine);
  }
}

}
