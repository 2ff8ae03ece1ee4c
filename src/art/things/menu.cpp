// Ways out of the home.
#include "art/paint/details.h"
#include "art/things/things.h"

namespace art {
namespace {

constexpr double thinLine = 0.3;

// The screen sits on the front of the case and the buttons in a row below it.
void drawDevice(Canvas& c)
{
  c.capsule({0, 12, 0, 0.7}, {0, 15.4, 0, 0.9}, glossy(Red), thinLine);
  c.box({.origin = {0, 7, 0}}, {4.6, 6.8, 2}, glossy(Ice), thinLine);
  c.box({.origin = {0, 9, 2}}, {3.2, 3, 0.5}, glossy(Navy, 1), 0.2);
  // The values are compared as written in the list, so the test for 0 is exact and only the middle
  // button is gold.
  for (double x : {-2.6, 0.0, 2.6}) c.ball({x, 2.8, 2.2, 0.9}, glossy(x == 0 ? Gold : Red), 0.2);
}

// One side is drawn and mirrored through way. The body lies further forward than the wings and
// covers the seam between them.
void drawButterfly(Canvas& c)
{
  for (double way : {-1.0, 1.0}) {
    c.ellipsoid({.origin = {4.2 * way, 10, 0}}, {4, 4.2, 1}, patterned(glossy(Magenta), Spots, Yellow, 1.4), thinLine);
    c.ellipsoid({.origin = {3.4 * way, 4.4, 0}}, {3, 3.2, 1}, glossy(Orange), thinLine);
    c.capsule({0.4 * way, 12, 1, 0.4}, {2.4 * way, 15, 1, 0.5}, matte(Dark), 0.2);
  }
  c.capsule({0, 3, 1.4, 1.1}, {0, 11.6, 1.4, 1.3}, glossy(Dark), thinLine);
}

void drawDumbbell(Canvas& c)
{
  c.capsule({-4, 4, 0, 1}, {4, 11, 0, 1}, glossy(Steel), thinLine);
  for (double way : {-1.0, 1.0}) {
    // The weights sit just beyond the ends of the slanting bar, at (-5, 3.3) and (5, 11.7), and
    // lie across it. The smaller discs are pushed further out along the bar by the same way.
    double x = 5 * way, y = 7.5 + 4.2 * way;
    c.capsule({x + 1.8, y - 2.6, 0, 1.8}, {x - 1.8, y + 2.6, 0, 1.8}, glossy(Crimson), thinLine);
    c.capsule({x + 1.6 * way + 1, y + 1.4 * way - 1.6, 0, 1.3}, {x + 1.6 * way - 1, y + 1.4 * way + 1.6, 0, 1.3},
              glossy(Red), thinLine);
  }
}

void drawAlbum(Canvas& c)
{
  c.box({.origin = {0, 7.4, 0}}, {5.6, 7, 1.6}, glossy(Green), thinLine);
  // The spine runs along the left edge and stands forward of the cover, as does the egg in the
  // middle.
  c.box({.origin = {-4.8, 7.4, 1.7}}, {0.9, 7, 0.4}, glossy(Gold), 0.2);
  c.ellipsoid({.origin = {1, 8, 1.8}}, {2.4, 2.9, 0.8}, patterned(glossy(Cream), Spots, Green, 1.4), 0.2);
}

void drawSwords(Canvas& c)
{
  // Here way serves as the depth too: one sword lies at -1 and the other at 1, so that one passes
  // in front where they cross. The surface is made inside the loop to keep the two blades apart.
  for (double way : {-1.0, 1.0}) {
    int blade = c.newSurface(thinLine);
    c.capsule({-3.4 * way, 4.4, way, 1.1}, {5.6 * way, 13.6, way, 0.5}, glossy(Ice), blade);
    c.capsule({-5.4 * way, 6, way, 0.9}, {-1.8 * way, 2.6, way, 0.9}, glossy(Gold), thinLine);
    c.capsule({-4 * way, 3.8, way, 0.9}, {-6.4 * way, 1.4, way, 1}, glossy(Brown), thinLine);
  }
}

// From below: the sack up to height 10, the gold string round its neck, and the gathered cloth
// above.
void drawPouch(Canvas& c)
{
  c.ellipsoid({.origin = {0, 5, 0}}, {6, 5, 4.6}, glossy(Orange), thinLine);
  c.capsule({-2.6, 10, 0, 1.4}, {2.6, 10, 0, 1.4}, glossy(Gold), thinLine);
  c.capsule({-3.2, 12.6, 0, 1.5}, {3.2, 12.6, 0, 1.5}, glossy(Orange), thinLine);
}

void drawBag(Canvas& c)
{
  // The ring is a full one, but the box reaches up to 10.6 and hides its lower half, so only an
  // arch is left as the handle.
  drawRing(c, {0, 10.4, 0}, {3, 0, 0}, {0, 3.6, 0}, 0.8, glossy(Brown), thinLine);
  c.box({.origin = {0, 5.4, 0}}, {5.8, 5.2, 2.6}, glossy(Gold), thinLine);
  c.ball({0, 6, 2.8, 1.9}, glossy(Red), 0.2);
}

void drawCore(Canvas& c) { drawCrystal(c, {0, 1, 0}, {0, 15, 0}, 4.6, Cyan); }

// The teeth are eight balls, 45 degrees apart. They lie about 4.3 from each other at a width of
// 3.4, so gaps remain. The ring reaches from 2.1 to 5.7 and so takes in their inner halves; a
// shared surface joins it all into one wheel.
void drawGear(Canvas& c)
{
  int gear = c.newSurface(thinLine);
  for (int i = 0; i < 8; i++) {
    double turn = i * fullCircle / 8;
    c.ball({std::cos(turn) * 5.6, 7.4 + std::sin(turn) * 5.6, 0, 1.7}, glossy(Steel), gear);
  }
  drawRing(c, {0, 7.4, 0}, {3.9, 0, 0}, {0, 3.9, 0}, 1.8, glossy(Steel), gear, 20);
}

}

// These names are looked up together with those of the other lists, so one that is already taken
// there would hide one of the two things.
const std::vector<Icon> menuIcons = {{"device", drawDevice}, {"butterfly", drawButterfly}, {"dumbbell", drawDumbbell},
                                     {"album", drawAlbum},   {"swords", drawSwords},       {"pouch", drawPouch},
                                     {"bag", drawBag},       {"core", drawCore},           {"gear", drawGear}};

}
