// The fishmonger's goods.
#include "art/paint/details.h"
#include "art/things/things.h"

namespace art {
namespace {

constexpr double thinLine = 0.3;

struct Fish {
  Ramp body, fins;
  // Half the length, height and depth of the body; drawFish derives the places of fins and eye
  // from them.
  Vec3 radii;
};

// Draws any fish that looks to the right, with its middle at height 6. Since all parts hang on the
// radii, a new kind needs only colours and measures.
void drawFish(Canvas& c, const Fish& fish)
{
  auto [length, height, depth] = fish.radii;
  c.ellipsoid({.origin = {0, 6, 0}}, fish.radii, glossy(fish.body), thinLine);
  int tail = c.newSurface(thinLine);
  // The tail begins 0.8 inside the body so that no gap shows. For the perch, with length 5.4, its
  // two leaves run from -4.6 to -9, one up and one down.
  for (double way : {1.0, -1.0})
    drawLeaf(c, {0.8 - length, 6, 0}, {-length - 3.6, 6 + way * 3.4, 0}, {0, 1, 0}, 1.9, glossy(fish.fins), {0, 0.5});
  // The back fin is rooted 1 below the top of the body for the same reason.
  drawLeaf(c, {1, 5 + height, 0}, {-3.4, 8 + height, 0}, {1, 0, 0}, 2.2, glossy(fish.fins), {0, 0.5});
  c.ball({length * 0.62, 6 + height * 0.3, depth * 0.9, 0.9}, glossy(Char), tail);
}

void drawPerch(Canvas& c) { drawFish(c, {Red, Orange, {5.4, 4.2, 2.6}}); }
void drawPike(Canvas& c) { drawFish(c, {Green, Lime, {7.4, 2.6, 2.2}}); }

void drawPuffer(Canvas& c)
{
  int spikes = c.newSurface(thinLine);
  // The angles leave out the stretch round half a turn, where the tail sits, and the one round 0,
  // where the face looks out. The spikes begin inside the body and only their outer parts show.
  for (double angle : {0.5, 1.2, 1.9, 2.6, 4.1, 4.8, 5.5}) {
    double x = std::cos(angle), y = std::sin(angle);
    c.capsule({1 + x * 4.4, 6 + y * 3.8, 1, 1}, {1 + x * 7, 6 + y * 6.4, 1, 0.2}, glossy(Orange), spikes);
  }
  for (double way : {1.0, -1.0})
    drawLeaf(c, {-3, 6, 0}, {-8, 6 + way * 3.4, 0}, {0, 1, 0}, 2.2, glossy(Orange), {0, 0.5});
  c.ellipsoid({.origin = {1, 6, 0}}, {5.2, 4.4, 4}, glossy(Yellow), thinLine);
  c.ball({3.4, 7.4, 3, 1}, glossy(Char), thinLine);
}

void drawShrimp(Canvas& c)
{
  // Six balls form an arch of about half a circle, from the head on the right at angle 0.2 to the
  // tail at 3.3, while they shrink from 2.5 to 1.3. Each has its own line, which makes the rings
  // of the shell.
  for (int i = 0; i < 6; i++) {
    double angle = 0.2 + i * 0.62;
    c.ball({std::cos(angle) * 4, 5 + std::sin(angle) * 4, 0, 2.5 - i * 0.24}, glossy(Pink), thinLine);
  }
  int feelers = c.newSurface(thinLine);
  for (double tip : {10.0, 7.5}) c.capsule({4.4, 6.4, 0, 0.5}, {8, tip, 0, 0.3}, glossy(Crimson), feelers);
  c.ball({5, 6.6, 2, 0.8}, glossy(Char), thinLine);
}

void drawCrab(Canvas& c)
{
  c.ellipsoid({.origin = {0, 4.4, 0}}, {5.4, 3, 3.4}, glossy(Orange), thinLine);
  // Claw, leg and eye are drawn for one side and mirrored for the other.
  for (double way : {-1.0, 1.0}) {
    c.capsule({4.2 * way, 5, 1, 1}, {6.4 * way, 8.2, 1, 1.2}, glossy(Orange), thinLine);
    c.ball({6.8 * way, 10, 1, 2}, glossy(Red), thinLine);
    c.capsule({3.4 * way, 2.2, 1.6, 0.8}, {6.6 * way, 0.4, 1.6, 0.5}, glossy(Orange), thinLine);
    c.ball({1.7 * way, 7.6, 1.6, 1.1}, glossy(White), thinLine);
  }
}

void drawCockle(Canvas& c)
{
  // Five ribs fan out from one foot, with heights 7, 8, 9, 8 and 7. The remainder of -1 is -1,
  // which also counts as true, so the colours alternate evenly on both sides.
  for (int i = -2; i <= 2; i++) {
    double height = 9 - std::abs(i);
    c.capsule({0, 1.4, 0, 1}, {i * 2.7, height, 0, 2}, glossy(i % 2 ? Pink : Cream), thinLine);
  }
  c.capsule({-2, 1, 1, 1.3}, {2, 1, 1, 1.3}, glossy(Pink), thinLine);
}

void drawSeaweed(Canvas& c)
{
  // Three blades, the middle one 12 high and the outer ones 10.4. Each sways to the right and back
  // to the left, and thins out at the top.
  for (int i = -1; i <= 1; i++) {
    double x = i * 3.2, top = 12 - std::abs(i) * 1.6;
    c.chain({}, {{x * 0.8, 0.8, 0, 1.1}, {x + 1, 6, 0, 1.3}, {x - 0.8, top, 0, 0.4}}, glossy(Teal), thinLine);
  }
}

}

const std::vector<Icon> seafood = {{"perch", drawPerch},    {"pike", drawPike}, {"puffer", drawPuffer},
                                   {"shrimp", drawShrimp},  {"crab", drawCrab}, {"cockle", drawCockle},
                                   {"seaweed", drawSeaweed}};

}
