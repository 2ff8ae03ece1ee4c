// What a pet shows in its balloon.
#include "art/paint/details.h"
#include "art/things/things.h"

namespace art {
namespace {

constexpr double thinLine = 0.3;

// The halves meet at (0, 7) with the same radius and direction, so they form one straight pill.
// Each has its own line, which marks the seam.
void drawPill(Canvas& c)
{
  c.capsule({-3.4, 4.4, 0, 3.4}, {0, 7, 0, 3.4}, glossy(Blue), thinLine);
  c.capsule({0, 7, 0, 3.4}, {3.4, 9.6, 0, 3.4}, glossy(White), thinLine);
}

// The darker core reaches forward to 3.8, past the 2.8 of the roll, and shows as its end. The
// strip at the bottom is the loose piece.
void drawBandage(Canvas& c)
{
  c.ellipsoid({.origin = {0, 6, 0}}, {5.6, 5.6, 2.8}, glossy(White), thinLine);
  c.ellipsoid({.origin = {0, 6, 2}}, {2.6, 2.6, 1.8}, glossy(Cream, -1), thinLine);
  c.capsule({-1, 1, 2, 1.3}, {6, 1, 2, 1.3}, glossy(White), thinLine);
}

// The foot is below, the tank behind on the left, and the wide flat ellipsoid forms the bowl.
void drawToilet(Canvas& c)
{
  c.capsule({0.6, 1.8, 0, 2.6}, {2.6, 1.8, 0, 2.6}, glossy(White), thinLine);
  c.box({.origin = {-4.6, 9, 0}}, {1.4, 3, 3.6}, glossy(Ice), thinLine);
  c.ellipsoid({.origin = {1, 5.4, 0}}, {5.4, 1.8, 4.2}, glossy(White), thinLine);
}

void drawMess(Canvas& c)
{
  double y = 2.2;
  // Three layers grow narrower going up, at heights 2.2, 5.1 and 8. The step of 2.9 is less than
  // their thickness of 4.4, so they sink into each other.
  for (double width : {5.6, 4.0, 2.4}) {
    c.ellipsoid({.origin = {0, y, 0}}, {width, 2.2, width * 0.8}, glossy(Brown), thinLine);
    y += 2.9;
  }
  c.capsule({0.3, 9, 0, 1}, {1.8, 11.4, 0, 0.4}, glossy(Brown), thinLine);
}

void drawCross(Canvas& c)
{
  int cross = c.newSurface(thinLine);
  // The second stroke is the first one mirrored; on a common surface the two make one cross.
  for (double way : {1.0, -1.0}) c.capsule({-4.6 * way, 2, 0, 1.4}, {4.6 * way, 11, 0, 1.4}, glossy(Red), cross);
}

// Head, stem and flag touch each other and share a surface, so they read as a single note.
void drawNote(Canvas& c)
{
  int note = c.newSurface(thinLine);
  c.ball({-2, 2.2, 0, 2.4}, glossy(Teal), note);
  c.capsule({-0.3, 2.4, 0, 0.8}, {-0.3, 12, 0, 0.8}, glossy(Teal), note);
  c.capsule({-0.3, 12, 0, 1.1}, {4.6, 9.6, 0, 0.8}, glossy(Teal), note);
}

void drawAlarm(Canvas& c)
{
  // The stroke widens upwards and ends 1 unit above the dot, so the two stay apart even in a small
  // icon.
  c.capsule({0, 5.6, 0, 1.3}, {0, 12, 0, 2}, glossy(Orange), thinLine);
  c.ball({0, 1.6, 0, 1.7}, glossy(Orange), thinLine);
}

void drawAnger(Canvas& c)
{
  int bolt = c.newSurface(thinLine);
  // The two triangles overlap between heights 6 and 7.6 and are shifted sideways, which gives the
  // bolt its jag.
  c.triangle({{2.6, 13.4, 0}, 0.9}, {{-4.2, 6, 0}, 0.9}, {{1, 6, 0}, 0.9}, glossy(Yellow, 1), bolt);
  c.triangle({{-1.2, 7.6, 0}, 0.3}, {{4.2, 7.6, 0}, 0.3}, {{-2.6, -0.6, 0}, 0.3}, glossy(Yellow), bolt);
}

void drawDots(Canvas& c)
{
  for (double x : {-4.4, 0.0, 4.4}) c.ball({x, 6, 0, 1.7}, glossy(Steel), thinLine);
}

void drawToyBall(Canvas& c)
{
  // The tilted frame makes the bands run aslant instead of level.
  c.ellipsoid(Frame{.origin = {0, 6, 0}}.pitched(0.6), {5.6, 5.6, 5.6}, patterned(glossy(Red), Bands, White), thinLine);
}

void drawTears(Canvas& c)
{
  for (double shift : {0.0, 1.0}) {
    // Each tear gets a surface of its own, shared by its ball and its tapering tip. The second
    // hangs 6 to the right and 3.2 higher.
    int tear = c.newSurface(thinLine);
    double x = -3 + shift * 6, y = 2.4 + shift * 3.2;
    c.ball({x, y, 0, 2.1}, glossy(Cyan), tear);
    c.capsule({x, y + 0.8, 0, 1.8}, {x + 0.8, y + 5.4, 0, 0.3}, glossy(Cyan), tear);
  }
}

}

const std::vector<Icon> moods = {{"pill", drawPill},        {"bandage", drawBandage}, {"toilet", drawToilet},
                                 {"mess", drawMess},        {"cross", drawCross},     {"note", drawNote},
                                 {"alarm", drawAlarm},      {"anger", drawAnger},     {"dots", drawDots},
                                 {"toy ball", drawToyBall}, {"tears", drawTears}};

}
