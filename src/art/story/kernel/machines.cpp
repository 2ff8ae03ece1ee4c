// What DIDI has built for itself.
#include "art/easel.h"
#include "art/paint/cutout.h"
#include "art/paint/details.h"
#include "data/pictures/kernel.h"

namespace {

using namespace art;

// Faces the viewer. A dead one has no light in it.
void buildEye(Canvas& c, Vec3 at, double radius, double pupil, bool isAlive)
{
  c.ellipsoid({.origin = at}, {radius, radius, radius * 0.3}, matte(isAlive ? Magenta : Char, isAlive ? 0 : -1), 0.4);
  if (!isAlive) return;
  c.ellipsoid({.origin = at + Vec3{0, 0, radius * 0.2}}, {radius * 0.62, radius * 0.62, radius * 0.2}, glossy(Pink, 1),
              neverLine);
  c.ellipsoid({.origin = at + Vec3{0, 0, radius * 0.4}}, {radius * pupil, radius * 0.56, radius * 0.1}, matte(Char, -2),
              neverLine);
}

constexpr int engineFrames = 8, engineRadius = 72;

void buildEngine(Canvas& c, double turned, bool isBroken)
{
  constexpr int blades = 12;
  const Vec3 centre{0, 62, 0};
  auto round = [&](double angle, double radius, double z) {
    return centre + Vec3{std::cos(angle) * radius, std::sin(angle) * radius, z};
  };
  for (int blade = 0; blade < blades; blade++) {
    double angle = (blade + turned) * fullCircle / blades;
    bool isLost = isBroken && blade % 3 != 1;
    drawSpike(c, {round(angle, 46, -8), 9}, round(angle + 0.16, isLost ? 58 : engineRadius + 8, -8), glossy(Char));
    c.capsule({round(-angle, 20, -4), 2.4}, {round(-angle, 44, -4), 2.4}, matte(Steel, -1), 0.5);
    c.ball({round(angle, 46, 7), 2.2}, glossy(isBroken ? Orange : Magenta, 1), neverLine);
  }
  drawRing(c, centre, {46, 0, 0}, {0, 46, 0}, 7, glossy(Dark), c.newSurface(0.6), 36);
  drawRing(c, centre, {23, 0, 0}, {0, 23, 0}, 4.5, glossy(Steel, -1), c.newSurface(0.6), 24);
  buildEye(c, centre, 20, 0.16 + 0.05 * std::sin(turned * fullCircle), !isBroken);
  if (isBroken)
    for (double angle : {0.5, 2.2, 3.4, 5.1})
      c.chain({},
              {{round(angle, 0, 9), 1.6},
               {round(angle + 0.4, 14, 9), 1.3},
               {round(angle, 28, 9), 1.1},
               {round(angle + 0.2, 50, 9), 0.6}},
              glossy(Yellow, 1), neverLine);
}

SpriteRow engine(bool isBroken)
{
  constexpr int half = engineRadius + 12;
  return {.size = {2 * half, 2 * half},
          .origin = {half, half},
          .frames = isBroken ? 1 : engineFrames,
          .paint = [=](Image& picture, int frame) {
            drawBuilt(easel(), picture, {0, 0}, half, half + 62,
                      [=](Canvas& c) { buildEngine(c, double(frame) / engineFrames, isBroken); });
          }};
}

// A box with one eye; then it has grown arms; then horns and armour. Each was left where it fell.
void buildOldBody(Canvas& c, int generation)
{
  double size = 13 + generation * 3;
  c.ellipsoid({.origin = {0, 2, 0}}, {size + 12, 4, size}, matte(Steel, -1), 0.6);
  for (double way : {-1.0, 1.0})
    c.chain({}, {{{way * size * 0.6, 8, -6}, 2}, {{way * (size + 12), 3, 2}, 1.8}, {{way * (size + 18), 1, 12}, 1.6}},
            matte(Char), 0.5);
  art::Frame head = art::Frame{.origin = {0, size + 5, 0}, .scale = size}.pitched(generation == 1 ? -0.2 : 0.16);
  if (generation == 0) c.box(head, {1, 0.9, 0.7}, matte(Cream), 0.6);
  else c.ball({head.origin, size}, glossy(generation == 1 ? Steel : White), 0.6);
  drawRing(c, head.at(0, 0.1, 0.9), head.offset(0.52, 0), head.offset(0, 0.52), 1.8, glossy(Char), c.newSurface(0.4));
  buildEye(c, head.at(0, 0.1, 0.95), size * 0.46, 0.22, true);
  c.chain(head,
          {{-0.3, 0.88, 0.72, 0.06}, {-0.62, 0.5, 0.78, 0.06}, {-0.58, 0.2, 0.86, 0.05}, {-0.85, -0.1, 0.72, 0.04}},
          matte(Char, -2), neverLine);
  c.chain(head, {{0.3, 0.8, 0, 0.08}, {0.4, 1.5, 0, 0.07}, {0.9, 1.6, 0, 0.06}}, matte(Steel), 0.5);
  c.ball(head, {0.95, 1.58, 0, 0.15}, glossy(Red), 0.5);
  if (generation >= 1) {
    c.chain(head, {{0.9, 0, 0, 0.24}, {1.5, -0.3, 0.2, 0.18}, {1.4, -0.95, 0.6, 0.24}}, glossy(Steel), 0.6);
    c.chain(head, {{-1.4, -1, 0.9, 0.2}, {-2.1, -1.05, 0.6, 0.24}}, glossy(Steel), 0.6);
  }
  if (generation >= 2)
    for (double angle : {1.7, 2.3, 2.9})
      drawSpike(c, head, {std::cos(angle) * 0.8, std::sin(angle) * 0.8, 0, 0.26},
                {std::cos(angle) * 1.7, std::sin(angle) * 1.7, 0}, glossy(Gold));
}

void buildClaw(Canvas& c, bool isShut)
{
  double spread = isShut ? 0.62 : 1;
  c.capsule({{0, 52, 0}, 5}, {{0, 44, 0}, 9}, glossy(Steel), 0.6);
  c.ball({{0, 45, 8}, 3.4}, glossy(Magenta, 1), 0.3);
  for (double way : {-1.0, 0.0, 1.0}) {
    double z = way ? 0 : 8;
    c.chain({}, {{{way * 6, 39, z}, 3.4}, {{way * 26 * spread, 30, z}, 3.6}, {{way * 30 * spread, 16, z}, 3}},
            glossy(Steel), 0.5);
    drawSpike(c, {{way * 30 * spread, 15, z}, 3}, {way * 24 * spread * spread, 2, z}, glossy(Magenta));
  }
}

}

const Sprite spr_DIDI_Engine = define<spr_DIDI_Engine>(engine(false));
const Sprite spr_DIDI_Engine_broken = define<spr_DIDI_Engine_broken>(engine(true));

const Sprite spr_DIDI_broken = define<spr_DIDI_broken>(
    {.size = {110, 90},
     .origin = {55, 76},
     .frames = 3,
     .body = {30, 30, 80, 80},
     .paint = [](Image& picture, int frame) {
       drawBuilt(easel(), picture, {0, 0.25}, 55, 76, [=](Canvas& c) { buildOldBody(c, frame); });
     }});

const Sprite spr_DIDI_Claw =
    define<spr_DIDI_Claw>({.size = {76, 64}, .origin = {38, 6}, .frames = 2, .paint = [](Image& picture, int frame) {
                             drawBuilt(easel(), picture, {0, 0}, 38, 60, [=](Canvas& c) { buildClaw(c, frame); });
                           }});

const Sprite spr_DIDI_Chain =
    define<spr_DIDI_Chain>({.size = {14, 12}, .origin = {7, 10}, .paint = [](Image& picture, int) {
                              drawBuilt(easel(), picture, {0, 0}, 7, 10, [](Canvas& c) {
                                c.ellipsoid({.origin = {0, 4, 0}}, {5, 4.4, 4}, glossy(Steel, -1), 0.5);
                              });
                            }});
