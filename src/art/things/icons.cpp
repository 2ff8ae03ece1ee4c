/*
 * Draws the items as small solid models and turns models into images. Each item has a function
 * that puts shapes on a canvas in its own units, and the table at the end ties it to a name.
 * drawIcon clears and sets up the canvas, lets one such function draw, and develops the result;
 * the item functions rely on that and set neither view nor zoom. Heads of creatures take a
 * separate way through a Figure.
 */
#include "art/things/icons.h"

#include "art/paint/details.h"

namespace art {
namespace {

constexpr double thinLine = 0.3;

// Most icons are made of dots and of strokes from dot to dot, all in one plane.
struct Dot {
  double x, y, radius;
  // Lets a dot stand wherever a ball is wanted, at depth 0.
  operator Ball() const { return {{x, y, 0}, radius}; }
};
// The two ends may differ in radius, which gives tapering stalks and tails. The surface is either
// the width of a line, for a part of its own, or a number from newSurface that several parts
// share.
void stroke(Canvas& c, Dot from, Dot to, Ramp ramp, Surface surface = thinLine)
{
  c.capsule(from, to, glossy(ramp), surface);
}
void spot(Canvas& c, Dot dot, Ramp ramp, Surface surface = thinLine) { c.ball(dot, glossy(ramp), surface); }

// The two balls are only 3.2 apart at radius 4.6, so they merge into one body with a dip at the
// top, where the stalk stands.
void drawApple(Canvas& c)
{
  int flesh = c.newSurface(thinLine);
  spot(c, {-1.6, 5.5, 4.6}, Red, flesh);
  spot(c, {1.8, 5.5, 4.6}, Red, flesh);
  stroke(c, {0, 9, 0.7}, {1, 13, 0.6}, Brown);
  stroke(c, {1, 11, 1.5}, {5, 12.5, 0.3}, Green);
}

// Both stalks end in the same dot at (1, 14), where the leaf also begins.
void drawBerries(Canvas& c)
{
  stroke(c, {-3, 8, 0.5}, {1, 14, 0.6}, Green);
  stroke(c, {3.5, 7, 0.5}, {1, 14, 0.6}, Green);
  spot(c, {-3.2, 4.6, 3.6}, Magenta);
  spot(c, {3.6, 4, 3.6}, Magenta);
  stroke(c, {1, 13, 1.3}, {5, 14, 0.3}, Lime);
}

void drawMeat(Canvas& c)
{
  stroke(c, {-4, 3, 2}, {2, 9, 4.6}, Brown);
  int bone = c.newSurface(thinLine);
  // The bone begins inside the thick end of the meat, so it seems to grow out of it.
  stroke(c, {3, 10, 1.1}, {6, 13, 1.1}, Bone, bone);
  spot(c, {6.2, 13.6, 1.6}, Bone, bone);
  spot(c, {7, 12.4, 1.5}, Bone, bone);
}

void drawFish(Canvas& c)
{
  stroke(c, {-3, 7, 1.2}, {2.5, 7.5, 4}, Blue);
  // The halves of the tail share the edge from (-2, 7) to (-6, 7). Their outer corners lie further
  // back, at -7, which leaves a notch between them.
  c.triangle({{-2, 7, 0}, 0.6}, {{-7, 11, 0}, 0.9}, {{-6, 7, 0}, 0.3}, glossy(Cyan), thinLine);
  c.triangle({{-2, 7, 0}, 0.2}, {{-6, 7, 0}, 0.3}, {{-7, 3, 0}, 0}, glossy(Cyan), thinLine);
  c.mark({4.2, 8.6, 4}, colour(Navy, Outline));
}

void drawMushroom(Canvas& c)
{
  stroke(c, {0, 1.5, 2.6}, {0, 7, 2.8}, Cream);
  // The cap reaches down to 3.4 and so swallows the top of the stem.
  c.ellipsoid({.origin = {0, 8, 0}}, {6.4, 4.6, 6.4}, patterned(glossy(Red), Spots, White, 1.1), thinLine);
}

void drawEgg(Canvas& c)
{
  c.ellipsoid({.origin = {0, 7, 0}}, {5.8, 7, 5.8}, patterned(glossy(Cream), Spots, Green, 1.3), thinLine);
}

void drawPotion(Canvas& c)
{
  stroke(c, {0, 3.5, 4.8}, {0, 5, 4.4}, Cyan);
  stroke(c, {0, 8, 2}, {0, 11, 1.8}, Ice);
  spot(c, {0, 13, 2.1}, Brown);
}

void drawBook(Canvas& c)
{
  // All three boxes hang on this one frame, so they turn together. The cover is a little larger
  // than the pages, and the gold plate lies on its outer face.
  Frame cover = Frame{.origin = {0, 7, 0}}.turnedToViewer(0.9);
  c.box(cover, {1.6, 6.4, 4.6}, glossy(Cream), thinLine);
  c.box(cover.moved(1.4, 0), {0.6, 6.8, 5}, matte(Violet), thinLine);
  c.box(cover.moved(2.2, 1), {0.2, 1.6, 2.4}, glossy(Gold), thinLine);
}

void drawKey(Canvas& c)
{
  int gold = c.newSurface(thinLine);
  drawRing(c, {-3, 10.5, 0}, {2.9, 0, 0}, {0, 2.9, 0}, 1.1, glossy(Gold), gold);
  // The shaft runs down at 45 degrees. Both teeth start on it, at (5, 2.5) and (3, 4.5), and stand
  // off at a right angle.
  stroke(c, {-1, 8.5, 1}, {5, 2.5, 1}, Gold, gold);
  stroke(c, {5, 2.5, 0.9}, {6.8, 4.3, 0.8}, Gold, gold);
  stroke(c, {3, 4.5, 0.9}, {4.6, 6.1, 0.8}, Gold, gold);
}

void drawCoins(Canvas& c)
{
  // The coins are 3 apart but 4.4 thick, so each sinks a little into the next and the stack has no
  // gaps.
  for (double y : {2.5, 5.5, 8.5}) c.ellipsoid({.origin = {0, y, 0}}, {6, 2.2, 6}, glossy(Gold), thinLine);
}

void drawBomb(Canvas& c)
{
  spot(c, {-0.5, 5.5, 5.2}, Char);
  stroke(c, {2, 10, 1.5}, {2.6, 11, 1.5}, Steel);
  stroke(c, {3, 11.5, 0.6}, {5, 13, 0.6}, Tan);
  spot(c, {5.6, 13.6, 1.5}, Yellow);
}

void drawSword(Canvas& c)
{
  // Both halves of the blade share the edge from middle to tip; their different tones make it look
  // like a ridge.
  Vec3 tip{6, 14, 0}, middle{-1.4, 5.6, 0};
  int blade = c.newSurface(thinLine);
  c.triangle({{-3, 6.2, 0}, 1}, {tip, 1}, {middle, 1}, matte(Steel, 1), blade);
  c.triangle({middle, 0.2}, {tip, 0.5}, {{0, 4.4, 0}, 0.2}, matte(Steel), blade);
  stroke(c, {-4.4, 6.6, 0.9}, {0.4, 1.6, 0.9}, Gold);
  stroke(c, {-6, 1, 1}, {-3, 3.6, 1}, Brown);
}

void drawShield(Canvas& c)
{
  Frame face = Frame{.origin = {0, 8, 0}}.turnedToViewer(0.6);
  c.ellipsoid(face, {2, 6.8, 5.8}, glossy(Blue), thinLine);
  // The gold boss is placed within the frame of the shield. It reaches out to 2.8, past the 2 of
  // the blue, or it would be hidden.
  c.ellipsoid(face, {1.2, 0, 0}, {1.6, 4, 3.2}, glossy(Gold), thinLine);
}

void drawHeart(Canvas& c)
{
  int heart = c.newSurface(thinLine);
  // Two strokes start as wide lobes and run together into a narrow point at (0, 3.5). The shared
  // surface makes them one heart.
  for (double x : {-2.6, 2.6}) stroke(c, {x, 10, 3.8}, {0, 3.5, 1.2}, Pink, heart);
}

void drawGemstone(Canvas& c) { drawCrystal(c, {0, 1, 0}, {0, 15, 0}, 4.2, Magenta); }

void drawStar(Canvas& c)
{
  int star = c.newSurface(thinLine);
  for (int i = 0; i < 5; i++) {
    // Starting at a quarter turn puts the first point straight up, with the others 72 degrees
    // apart.
    double angle = pi / 2 + i * fullCircle / 5;
    stroke(c, {0, 7.5, 2.6}, {std::cos(angle) * 6.6, 7.5 + std::sin(angle) * 6.6, 0.5}, Yellow, star);
  }
}

}

const std::vector<Icon> itemIcons = {
    {"apple", drawApple},       {"berries", drawBerries}, {"meat", drawMeat},     {"fish", drawFish},
    {"mushroom", drawMushroom}, {"egg", drawEgg},         {"potion", drawPotion}, {"book", drawBook},
    {"key", drawKey},           {"coins", drawCoins},     {"bomb", drawBomb},     {"sword", drawSword},
    {"shield", drawShield},     {"heart", drawHeart},     {"gem", drawGemstone},  {"star", drawStar}};

Image drawIcon(Canvas& canvas, const Icon& icon, int size)
{
  Image image(size, size);
  // The canvas is used again from icon to icon, so the old shapes must go before new ones are
  // drawn.
  canvas.clear();
  canvas.setView(0.4, 0.25);
  // The zoom grows with the size, so an icon fills the same share of any image: 1.2 at size 24,
  // 2.4 at 48.
  canvas.setZoom(size / 20.0);
  icon.draw(canvas);
  // The origin, on which things stand, comes to the middle column an eighth above the lower edge:
  // column 12, row 21 at size 24.
  canvas.develop(image, size / 2, size - size / 8);
  return image;
}

Image drawSpeciesIcon(Figure& fig, const Anatomy& anatomy)
{
  Image image(iconSize, iconSize);
  fig.setView(0.6, 0.1);
  fig.become(anatomy);
  fig.drawCloseUp(7.5);
  // Moves the picture against the place of the face, so that heads of differing build land on the
  // same spot. The height is added because rows count downwards. A face at (2.7, 5.2) gives column
  // 8 and row 19, as int cuts off the fraction.
  fig.develop(image, 10 - int(fig.face.centre.x), 14 + int(fig.face.centre.y));
  return image;
}

}
