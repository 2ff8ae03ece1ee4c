// What the commands of a battle show, and what lies on the ground after it.
#include "art/paint/details.h"
#include "art/things/things.h"

namespace art {
namespace {

constexpr double thinLine = 0.3;

// The blue face is smaller than the gold one but reaches further forward, to 2.6 against 1.8, so
// the gold is left as a rim. The cross lies at that front, and its two bars share one surface.
void drawGuard(Canvas& c)
{
  c.ellipsoid({.origin = {0, 7, 0}}, {6.2, 6.8, 1.8}, glossy(Gold), thinLine);
  c.ellipsoid({.origin = {0, 7, 0.8}}, {4.8, 5.4, 1.8}, glossy(Blue), thinLine);
  int cross = c.newSurface(thinLine);
  c.capsule({0, 3.8, 2.6, 0.8}, {0, 10.4, 2.6, 0.8}, glossy(White), cross);
  c.capsule({-2.8, 7.8, 2.6, 0.8}, {2.8, 7.8, 2.6, 0.8}, glossy(White), cross);
}

// Shaft and foot share the leather surface, while cuff and sole have lines of their own.
void drawWingedBoot(Canvas& c)
{
  int leather = c.newSurface(thinLine);
  c.capsule({1, 4, 0, 2.3}, {1, 9.6, 0, 2.5}, glossy(Red), leather);
  c.capsule({1, 2.6, 0, 2.3}, {5.4, 2.3, 0, 2}, glossy(Red), leather);
  c.capsule({1, 10.4, 0, 2.9}, {1, 11, 0, 2.9}, glossy(Cream), thinLine);
  c.capsule({-0.6, 0.6, 0, 0.8}, {6.6, 0.6, 0, 0.8}, glossy(Brown), thinLine);
  // The three feathers start one above the other at the heel and fan out: their tips lie at
  // heights 7.4, 10 and 12.6.
  for (int i = 0; i < 3; i++)
    drawLeaf(c, {-0.6, 6 + i * 1.4, 2}, {-6.6 + i * 0.6, 7.4 + i * 2.6, 2}, {0.2, 1, 0}, 1.3, glossy(White, 1));
}

// Each claw mark is a chain of seven balls. The sine is 0 at both ends and 1 in the middle, so the
// mark bows 2 units to the left and swells from radius 0.3 to 1.55 and back. The first runs from
// (-4.8, 12) through (-5.1, 7.2) to (-1.4, 2.4).
void drawClaws(Canvas& c)
{
  for (int claw = 0; claw < 3; claw++) {
    std::vector<Ball> balls;
    for (int i = 0; i <= 6; i++) {
      double t = i / 6.0, bend = std::sin(t * pi);
      balls.push_back({-4.8 + claw * 3.6 + t * 3.4 - 2 * bend, 12 - claw * 0.4 - t * 9.6, 0, 0.3 + 1.25 * bend});
    }
    c.chain({}, balls, glossy(White), thinLine);
  }
}

// The colours are nested by depth: the red ball reaches forward to 4.8, the orange one to 5.8 and
// the yellow one to 6.2, so each shows in front of the one before.
void drawFireball(Canvas& c)
{
  int flame = c.newSurface(thinLine);
  c.ball({0.8, 5, 0, 4.8}, glossy(Red), flame);
  c.capsule({-1.6, 7.2, 0, 2.5}, {-4.8, 11.4, 0, 0.3}, glossy(Red), flame);
  c.capsule({0.8, 8, 0, 2.5}, {0, 14, 0, 0.3}, glossy(Orange), flame);
  c.capsule({3.2, 7.2, 0, 2}, {4, 11.4, 0, 0.3}, glossy(Red), flame);
  c.ball({1.6, 4.4, 2.6, 3.2}, glossy(Orange), thinLine);
  c.ball({2, 4, 4.4, 1.8}, glossy(Yellow, 1), thinLine);
}

// Five points, each folded along its middle.
void drawSpecialStar(Canvas& c)
{
  constexpr double outer = 7.4, inner = 3.2;
  int star = c.newSurface(thinLine);
  // Counts tenths of a turn from the top. Even numbers are used for the points and odd ones for
  // the notches; -1 is allowed, as the angle simply runs backwards.
  auto corner = [](int tenth, double radius) {
    double angle = pi / 2 + tenth * fullCircle / 10;
    return Vec3{std::cos(angle) * radius, 7 + std::sin(angle) * radius, 0};
  };
  for (int i = 0; i < 10; i += 2) {
    // The middle stands 2.4 forward while the tips lie at 0, which raises the folds. The two
    // halves of a point get different tones, so the fold can be seen.
    Vec3 middle{0, 7, 2.4}, tip = corner(i, outer);
    c.triangle({middle, 0.2}, {tip, 0.2}, {corner(i + 1, inner), 0.2}, glossy(Gold), star);
    c.triangle({middle, 0.8}, {tip, 0.95}, {corner(i - 1, inner), 0.8}, glossy(Gold, 1), star);
  }
}

void drawBone(Canvas& c)
{
  int bone = c.newSurface(thinLine);
  c.capsule({-3.4, 4, 0, 1.3}, {3.4, 9, 0, 1.3}, glossy(Bone), bone);
  // Two knobs sit at each end, one on either side of the shaft. The first must be written as Ball,
  // since the list takes its type from it.
  for (Ball knob : {Ball{-4.8, 4.2, 0, 1.7}, {-3.4, 2.4, 0, 1.7}, {4.8, 8.8, 0, 1.7}, {3.4, 10.6, 0, 1.7}})
    c.ball(knob, glossy(Bone), bone);
}

void drawEvolutionGem(Canvas& c) { drawCrystal(c, {0, 1, 0}, {0, 14, 0}, 4.2, Cyan); }

}

// The names are the keys by which iconCalled finds a drawing, so renaming one means changing those
// who ask for it.
const std::vector<Icon> battleIcons = {{"guard", drawGuard},
                                       {"winged boot", drawWingedBoot},
                                       {"claws", drawClaws},
                                       {"fireball", drawFireball},
                                       {"special star", drawSpecialStar}};
const std::vector<Icon> finds = {{"bone", drawBone}, {"evolution gem", drawEvolutionGem}};

}
