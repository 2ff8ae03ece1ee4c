// Traps and companions: what data/pictures/summoned.h names.
#include "data/pictures/summoned.h"
#include "art/easel.h"
#include "art/effects/heat.h"
#include "art/paint/cutout.h"

namespace {

using namespace art;

// `at` is asked for every pixel, seen from the origin, x to the right and y up.
template <class At> void paintEach(Image& picture, double originX, double originY, At at)
{
  // Asks at the middle of each pixel and flips the rows: with originY 19, row 18 is y = 0.5 and
  // row 19 is y = -0.5. An answer of 0 leaves the pixel as it was, so painters can be laid over
  // one another.
  for (int y = 0; y < picture.height; y++)
    for (int x = 0; x < picture.width; x++)
      if (Colour c = at(x + 0.5 - originX, originY - y - 0.5)) picture.set(x, y, c);
}

// Colours the empty pixels that touch a drawn one at a side, not at a corner. Call it once the
// shape is complete; what is painted later gets no line.
void outline(Image& picture, Ramp ramp)
{
  // The copy is needed: reading from the picture itself, fresh outline pixels would count as drawn
  // and the line would spread to the right and down.
  const Image drawn = picture;
  // Any opacity above zero counts as drawn, so veiled parts get an outline too. Neighbours beyond
  // the border count as empty.
  auto isDrawn = [&](int x, int y) { return drawn.contains(x, y) && drawn.at(x, y) >> 24; };
  for (int y = 0; y < picture.height; y++)
    for (int x = 0; x < picture.width; x++)
      if (!isDrawn(x, y) && (isDrawn(x - 1, y) || isDrawn(x + 1, y) || isDrawn(x, y - 1) || isDrawn(x, y + 1)))
        picture.set(x, y, colour(ramp, Outline));
}

// A solid thing, seen as the fighters are, with its origin so far above the lower edge.
template <class Build> void build(Image& picture, int above, Build shapes)
{
  // `above` should agree with the originY given to placed at the end: paintPoop has 2 in a picture
  // 32 high, which is row 30, the same as in its row there.
  drawBuilt(easel(), picture, {0.35, 0.15}, picture.width / 2, picture.height - above, shapes);
}

// Replaces the opacity rather than scaling it; alpha must lie between 0 and 1. 0.3 becomes int 76
// of 255.
Colour veiled(Colour c, double alpha) { return Colour(alpha * 255) << 24 | (c & 0xffffff); }
// A swing that closes with the loop, provided `frames` divides the sprite's frame count. With 4 it
// gives 0, 1, 0, -1.
double beat(int frame, int frames) { return std::sin(frame * fullCircle / frames); }

// ---- on the floor ---------------------------------------------------------------------------------------------------

void paintPoop(Image& picture, int frame)
{
  // Three columns of ten pixels, the outer two five rows lower. As the frame grows, the pattern of
  // four light and two dark pixels climbs one row at a time, and after six frames it is back where
  // it began.
  for (int fume : {-1, 0, 1})
    for (int y = 1 + 5 * std::abs(fume); y < 11 + 5 * std::abs(fume); y++)
      picture.fill(int(14 + fume * 8 + 1.6 * std::sin(y * 0.8 + frame * fullCircle / 6)), y, 1, 1,
                   colour(Lime, (y + frame) % 6 < 4 ? Light : Shadow));
  build(picture, 2, [&](Canvas& c) {
    // Heights of the three layers: 2.2, 6 and 9.8. The sway grows with y, so the foot hardly moves
    // while the top swings by about half a pixel.
    double y = 2.2;
    for (double width : {8.2, 6., 3.6}) {
      c.ellipsoid({.origin = {beat(frame, 6) * y * 0.05, y, 0}}, {width, 2.9, width * 0.8}, glossy(Brown), 0.4);
      y += 3.8;
    }
    c.capsule({0.3, 11.5, 0, 1.4}, {2 + beat(frame, 6), 15, 0, 0.4}, glossy(Brown), 0.4);
  });
}

void paintWeb(Image& picture, int frame)
{
  paintEach(picture, 20, 19, [&](double x, double y) -> Colour {
    // `spoke` is the angle to the nearest of the spokes, which stand 36 degrees apart, so it never
    // exceeds 18 degrees either way.
    double angle = std::atan2(y * 1.15, x), far = std::hypot(x, y * 1.15), spoke = std::remainder(angle, pi / 5);
    // Makes points between two spokes count as further out, so the cross threads are drawn closer
    // to the hub there and seem to sag. The beat shakes the web, more at the rim than at the hub.
    double sagging = far * (1 + 0.35 * std::fabs(spoke)) + beat(frame, 4) * far / 40;
    if (y < -1 || far > 19) return 0;
    // Angle times distance is roughly the sideways distance in pixels, which keeps the spokes
    // equally thick all the way. Tested before the limit of 17, so the spokes stick out past the
    // last thread.
    if (std::fabs(spoke) * far < 0.6 || y < 0) return white;
    if (sagging > 17) return 0;
    // Cross threads lie where `sagging` is 1, 6, 11 and 16; the cells between them get a thin
    // veil.
    return std::fabs(std::remainder(sagging - 1, 5)) < 0.6 ? colour(Ice, Highlight) : veiled(colour(Navy, Deep), 0.3);
  });
}

void paintPuddle(Image& picture, int frame)
{
  paintEach(picture, 23, 16, [&](double x, double y) -> Colour {
    for (int i = 0; i < 3; i++) { // bubbles swell, rise and pop
      // Three frames apart, so the bubbles do not move in step. They swell up to age 4, start to
      // rise at age 4 as well, and at age 7 are 10 pixels higher; then the remainder takes them
      // back to 0.
      int age = (frame + i * 3) % 8;
      double across = x - (i - 1) * 10, up = y - 1 - std::max(0, age - 3) * 2.5, far = std::hypot(across, up);
      if (far < 1 + std::min(age, 4) * 0.5) return colour(Lime, across < 0 && up > 0 ? Highlight : Base);
    }
    // An ellipse whose height varies between 3.1 and 4.5 pixels along x, for an uneven edge.
    // Bubbles were tested first and so lie in front of it.
    double out = std::hypot(x / 21, y / (3.8 + 0.7 * std::sin(x * 0.45)));
    return out > 1 ? 0
                   : colour(Purple, out > 0.75                                 ? Shadow
                                    : y > 0.5 && std::sin(x * 0.5 + frame) > 0 ? Highlight
                                                                               : Base);
  });
  outline(picture, Purple);
}

void paintPresent(Image& picture, int frame)
{
  // The lid is shut in frames 0 to 4, then lifted by 1, 2 and 1 pixels; the comparison at the end
  // turns into 0 or 1.
  double lid = frame == 6 ? 2 : frame == 5 || frame == 7; // something inside wants out
  paintEach(picture, 12, 25, [&](double x, double y) -> Colour {
    // `up` is the height as the lid sees it, so lid and bow rise together while the box, tested
    // with y, stays. Taking |x| mirrors one loop of the bow to the other side.
    double up = y - lid, loop = std::hypot(std::fabs(x) - 3.8, (up - 18 - std::fabs(x) * 0.2) * 1.3);
    bool isLid = up > 11 && up < 16 && std::fabs(x)<10, isBox = y> 0 && y < 11 && std::fabs(x) < 8;
    if (!isLid && !isBox) return up > 16 && loop < 3.8 ? colour(Gold, loop < 1.6 ? Shadow : Light) : 0;
    // The order matters: the shade under the lid comes before the shade on the right side.
    Tone tone = isBox && y > 10 ? Deep : x > 5 ? Shadow : isLid ? Light : Base;
    // The ribbon is one tone lighter than the wrapping beside it, which relies on the tones being
    // numbered from dark to light.
    return std::fabs(x) < 2 ? colour(Gold, Tone(tone + 1)) : colour(Red, tone);
  });
  outline(picture, Red);
}

void paintHarpoon(Image& picture, int frame)
{
  // Moves the free end alone. The point at y = 0 stays stuck, and the rings get 0.8 of the swing
  // because they sit lower on the shaft.
  double quiver = beat(frame, 4) * 1.5;
  build(picture, 2, [&](Canvas& c) {
    c.capsule({0, 14, 0, 1.3}, {quiver, 58, 0, 1.3}, matte(Tan), 0.4);
    c.capsule({0, 0, 0, 0.5}, {0, 13, 0, 2.8}, glossy(Steel), 0.4);
    for (int side : {-1, 1}) c.capsule({0, 9, 0, 1.8}, {side * 7., 20, 0, 0.5}, glossy(Steel), 0.4);
    for (double y : {46, 49}) c.ball({quiver * 0.8, y, 0, 2.2}, matte(Cream), 0.4);
    c.capsule({quiver, 57, 0, 2.2}, {8 + 2 * quiver, 53, 0, 0.7}, matte(Red), 0.4);
  });
}

void paintPyramid(Image& picture, int frame)
{
  paintEach(picture, 42, 70, [&](double x, double y) -> Colour {
    // The half-width falls from 40 at the ground to 0 at y = 64. The ridge between the two faces
    // lies 0.35 of it to the right of the middle, so it leans in to the tip as well.
    double half = 40 * (1 - y / 64), inside = half - std::fabs(x), ridge = x - half * 0.35;
    // The glint goes first, before the test for the outside, because it shines out past the sides
    // of the tip.
    if (Colour tip = glow(Gold, 1.2 * starHeat(x, y - 62, 7 + beat(frame, 6), 4, pi / 4))) return tip;
    if (y < 0 || inside < 0) return 0;
    if (inside < 1 || y < 1) return colour(Gold, Shadow);
    if (inside < 2.6 || y < 2.5 || std::fabs(ridge) < 0.8) return colour(Gold, Highlight);
    // Bands 12 apart climb 2 pixels a frame, so six frames bring them back in place. The added 12
    // keeps the number positive, as fmod would otherwise give negative remainders in later frames.
    bool isCourse = std::fmod(y + 12 - frame * 2, 12) < 1.5;
    return veiled(colour(Gold, ridge > 0 ? Base : Highlight), isCourse ? 0.8 : 0.35);
  });
}

void paintRoots(Image& picture, int frame)
{
  // One size for each of the eight frames: grown by frame 3, then withering. The frame is used as
  // the index unchecked.
  constexpr double sizes[] = {0.3, 0.6, 0.85, 1, 0.95, 0.8, 0.55, 0.3};
  double size = sizes[frame], droop = std::max(0, frame - 3) * 1.6;
  Material stem = matte(frame > 4 ? Brown : frame == 4 ? Olive : Green);
  build(picture, 2, [&](Canvas& c) {
    for (int side : {-1, 0, 1}) {
      double high = (side ? 15 : 22) * size;
      // The droop cancels out for the left root, shifts the middle one once and the right one
      // twice. In frame 7, with 6.4, the tips are at -10, 4.4 and 18.8.
      Vec3 knee{side * 7 * size + 1, high * 0.5, 0}, tip{side * (8 + droop) - 2 + droop, high, 0};
      c.capsule({side * 3., 1, 0, 2.6 * size}, {knee, 2 * size}, stem, 0.4);
      c.capsule({knee, 2 * size}, {tip, 0.4}, stem, 0.4);
      c.capsule({knee, 1.4 * size}, {knee + Vec3{side < 0 ? -6. : 6., 3, 1} * size, 0.3}, glossy(Red), 0.4);
    }
  });
}

void paintSeed(Image& picture, int frame)
{
  build(picture, 8, [&](Canvas& c) {
    c.ball({0, 0, 0, 3.4}, glossy(Olive), 0.4);
    for (int i = 0; i < 5; i++) {
      // Each frame turns the thorns by a quarter of the gap between them, so after four frames
      // each has taken the next one's place.
      double way = (i + frame / 4.) * fullCircle / 5;
      c.capsule({0, 0, 0, 2}, {6.5 * std::cos(way), 6.5 * std::sin(way), 0, 0.3}, matte(Green), 0.4);
    }
  });
}

void paintPhantom(Image& picture, int frame)
{
  // Radians, one for each of the eight frames: idle up to frame 3, drawn back past upright in
  // frame 4, then the cut down to below level.
  constexpr double swings[] = {1.1, 1.15, 1.1, 1.05, 1.9, 1.2, 0.1, -0.4}; // of the sword, up from ahead
  // From frame 5 the head and the sword hand move ahead by 4 and the chest by 2, while the lower
  // body stays, so the figure bends into the blow.
  double sway = beat(frame, 4), lean = frame > 4 ? 4 : 0;
  Vec3 hand{7 + lean, 22, 4}, blade{std::cos(swings[frame]), std::sin(swings[frame]), 0};
  build(picture, 2, [&](Canvas& c) {
    c.capsule({-9 - 2 * sway, 3, 0, 0.6}, {-2, 10, 0, 3.5}, matte(Violet), 1);
    c.capsule({-2, 10, 0, 3.5}, {lean / 2, 22, 0, 6}, matte(Violet), 1);
    c.ball({1 + lean, 32, 0, 5.5}, glossy(Navy), 0.4);
    for (double side : {-1, 1}) {
      c.capsule({lean + side * 3, 35, 0, 1.6}, {lean + side * 7, 42, 0, 0.4}, matte(Bone), 0.4);
      for (int down : {0, 1}) c.mark({lean + 3.5 + side * 1.7, 32.5, 4}, colour(Cyan, Highlight), 0, 0, down);
    }
    c.ball({lean / 2 - 2, 25, 5, 3.6}, glossy(Navy), 0.4);
    c.capsule({hand, 2}, {hand + blade * 21, 0.7}, glossy(Ice), 0.4);
    c.ball({hand, 2.4}, matte(Navy), 0.4);
  });
}

// The ramp is a template parameter because Paint is a plain function pointer, with nowhere to
// carry a colour. Unlike paintEach, paintHeat has y running down, so the bolt lies at negative y.
template <Ramp ramp> void paintBolt(Image& picture, int frame)
{
  constexpr double widths[] = {1.5, 8, 6, 7, 4, 2};
  paintHeat(picture, 32, 226, ramp, [&](double x, double y) {
    // A joint every 22 pixels up from the ground. The shape changes every second frame, so a path
    // is seen twice before it jumps.
    int joint = int(std::max(0., -y) / 22), shape = frame / 2;
    // Joint 0 is held at 0, so the bolt strikes the origin; the others go left and right by turns,
    // 3 to 14 pixels out.
    auto bend = [&](int i) { return i == 0 ? 0 : (i % 2 ? 1 : -1) * (3 + 11 * grain(i, shape)); };
    // The last argument is the share of the way between two joints: at y = -33 the joint is 1 and
    // the share 0.5.
    double middle = std::lerp(bend(joint), bend(joint + 1), -y / 22 - joint);
    // No splash in frame 0, before the bolt has struck, and none more than 2 pixels below the
    // ground. It cools by 0.12 a frame.
    double splash = frame == 0 || y > 2 ? 0 : 1.3 * starHeat(x, y, 18 + widths[frame] * 1.6, 10, frame) - frame * 0.12;
    return std::max(y > 0 ? 0 : 1.1 - std::fabs(x - middle) / widths[frame], splash);
  });
}

// ---- in the air -----------------------------------------------------------------------------------------------------

void paintSpore(Image& picture, int frame)
{
  paintEach(picture, 12, 12, [&](double x, double y) -> Colour {
    // Lowers the height as |x| grows, which bends a circle into a heart with its notch at the top.
    double lobe = y - 0.75 * std::fabs(x) + 1.5;
    if (std::hypot(x * 0.85, lobe) < 3.6 + 0.4 * beat(frame, 4)) return colour(Magenta, x < 0 && y > 0 ? Light : Base);
    // Over the four frames the fluff turns by a tenth of a circle, the gap between its ten points,
    // so the loop closes.
    double fluff = starHeat(x, y, 11.5, 10, frame * fullCircle / 40);
    return fluff <= 0 ? 0 : colour(Pink, fluff > 0.14 ? Highlight : Base);
  });
}

void paintStench(Image& picture, int frame)
{
  paintEach(picture, 64, 40, [&](double x, double y) -> Colour {
    // The square root makes the cloud spread fast at first: from 18 to 52 pixels. With the largest
    // puff of 12 that makes 64, just half the picture's width.
    double thickest = 0, spread = 18 + 34 * std::sqrt(frame / 7.);
    for (int i = 0; i < 12; i++) {
      // The second argument of grain gives each puff separate numbers for direction, distance and
      // size, the same ones in every frame.
      double way = i * fullCircle / 12 + grain(i), far = spread * (0.6 + 0.4 * grain(i, 1));
      double apart = std::hypot(x - far * std::cos(way), y - far * 0.45 * std::sin(way) - frame);
      thickest = std::max(thickest, 1 - apart / (7 + 5 * grain(i, 2)));
    }
    // Fades from an opacity of 0.7 to 0.14 in frame 7. Many more frames would take it below zero,
    // which veiled cannot use.
    return thickest <= 0 ? 0 : veiled(colour(thickest > 0.3 ? Lime : Olive, Base), 0.7 - frame * 0.08);
  });
}

void paintPortal(Image& picture, int frame)
{
  paintEach(picture, 14, 21, [&](double x, double y) -> Colour {
    // Two arms, wound up by the distance from the middle. The whole number 2 hides the seam of
    // atan2, and a sixth of a circle for each of six frames closes the loop.
    double out = std::hypot(x / 12, y / 19),
           arm = std::sin(2 * std::atan2(y, x * 1.6) + out * 8 + frame * fullCircle / 6);
    if (out > 1) return 0;
    if (out > 0.8) return colour(Magenta, arm > 0 ? Highlight : Base);
    return colour(Violet, out < 0.2 || arm < 0.2 ? Outline : arm > 0.75 ? Light : Shadow);
  });
  outline(picture, Violet);
}

void paintLockOn(Image& picture, int frame)
{
  paintEach(picture, 22, 22, [&](double x, double y) -> Colour {
    // Folds the circle into four equal quarters. The arcs turn by pi / 12 a frame, so six frames
    // make a quarter and the loop closes.
    double far = std::hypot(x, y), along = std::remainder(std::atan2(y, x) + frame * pi / 12, pi / 2);
    bool isRing = std::fabs(far - 15) < 1 && std::fabs(along) < 0.55;
    // A dot in the middle and four strokes from 9 to 20 pixels out, with nothing between. They are
    // painted over the ring where the two cross.
    bool isHair = std::min(std::fabs(x), std::fabs(y)) < 1 && (far < 1.5 || (far > 9 && far < 20));
    return isHair ? colour(Red, Light) : isRing ? colour(Lime, Highlight) : 0;
  });
  outline(picture, Dark);
}

// ---- companions -----------------------------------------------------------------------------------------------------

void paintOnibi(Image& picture, int frame)
{
  paintHeat(picture, 11, 20, Cyan, [&](double x, double y) {
    // The flame leans more the higher it gets, and not at all at y = 0, where it must meet the
    // round lower half.
    double up = std::max(0., -y), lick = std::sin(y * 0.4 + frame * fullCircle / 6) * up * 0.16;
    // Both formulas agree at y = 0, so no step shows. The narrowing half-width stays above zero as
    // the picture ends 20 pixels above the origin.
    return y > 0 ? 1.1 - std::hypot(x, y) / 6.5 : 1.1 - std::hypot((x - lick) / (6.5 - up * 0.2), y / 16);
  });
  outline(picture, Blue);
  // The eyes come after the outline, or it would have to be drawn around a face already there.
  for (int x : {9, 13}) picture.fill(x, 18, 2, 3, colour(Navy, Outline));
}

void paintSerpent(Image& picture, int frame)
{
  paintHeat(picture, 16, 16, Lime, [&](double x, double y) { return starHeat(x, y, 7, 4, pi / 4) * 1.5; });
  build(picture, 16, [&](Canvas& c) { // it chases its own tail round the light
    auto at = [&](double part) {
      // Part 0 is the head; each further part lies 0.08 of a circle behind it, so the body covers
      // 0.8 and leaves a gap before the head. A twelfth of a circle each frame closes the loop.
      double way = (frame / 12. - part * 0.08) * -fullCircle;
      return Ball{11 * std::cos(way), 11 * std::sin(way), 0, 2.3 - part * 0.16};
    };
    for (int part = 0; part < 10; part++) c.capsule(at(part), at(part + 1), glossy(part % 3 == 2 ? Gold : Green), 1);
    c.ball({at(0).centre, 3.3}, glossy(Green), 1);
    c.mark(at(0).centre, colour(Red, Base));
  });
}

void paintCrystal(Image& picture, int frame)
{
  paintEach(picture, 9, 14, [&](double x, double y) -> Colour {
    // Widest at y = 2 and pointed at both ends, 10 above that and 15 below.
    double half = 7 * (1 - std::fabs(y - 2) / (y > 2 ? 10 : 15));
    if (std::fabs(x) > half) return 0;
    // The bright edge between two facets wanders from left to right, which makes the crystal seem
    // to turn. The division is sound: |x| is at least half a pixel, so `half` is at least that
    // here.
    double edge = x / half - (frame - 2.5) / 3;
    int facet = (edge < 0 ? Base : Shadow) - (frame > 2); // each darkens as it turns away
    return colour(Crimson, Tone(std::fabs(edge) < 0.2 ? Highlight : facet + (y > 2)));
  });
  outline(picture, Crimson);
}

void paintDrone(Image& picture, int frame)
{
  build(picture, 11, [&](Canvas& c) {
    for (int side : {-1, 1}) c.capsule({-1, side * 3., 0, 2}, {-8, side * 7., 0, 0.6}, glossy(Gold), 0.4);
    // The jet is 2 longer in odd frames, while the eye's second value changes every two frames;
    // together they repeat after four.
    c.capsule({-4, 0, 0, 2}, {-9. - frame % 2 * 2, 0, 0, 0.5}, glossy(Cyan, 1), 0.4);
    c.ball({0, 0, 0, 5.2}, glossy(White), 0.4);
    c.ball({2.6, 0.5, 3, 2.6}, glossy(Red, frame / 2), 0.4);
  });
}

void paintBeetle(Image& picture, int frame)
{
  build(picture, 9, [&](Canvas& c) {
    // The wing alone moves, up in odd frames and down in even ones, so two frames are enough.
    c.capsule({0, 3, 1, 1}, {-6, frame % 2 ? 9. : 5., 3, 2.4}, matte(Ice, 1), 0.4);
    c.ellipsoid({.origin = {-1, 0, 0}}, {6, 4.2, 4}, glossy(Steel), 0.4);
    c.ball({5, -0.5, 0, 3}, glossy(Navy), 0.4);
    c.capsule({6, 1, 0, 1.4}, {10, 6, 0, 0.4}, glossy(Gold), 0.4);
    c.mark({5.5, 0, 3}, colour(Red, Light));
  });
}

// One function for each coat, as with paintBolt, so that it fits Paint. The tail and the feather
// bob on the same beat; the rest holds still.
template <Ramp coat> void paintMusketeer(Image& picture, int frame)
{
  build(picture, 14, [&](Canvas& c) {
    c.capsule({-2, -5, 0, 3.4}, {-7, -10 + beat(frame, 4), 0, 1.2}, matte(coat), 0.4);
    c.ball({0, -6, 0, 3.6}, matte(coat), 0.4);
    c.ball({0.5, 0, 0, 4.2}, matte(Cream, 1), 0.4);
    c.ellipsoid({.origin = {0, 3.6, 0}}, {7.5, 1.3, 6}, matte(coat), 0.4);
    c.ball({0, 5, 0, 3.2}, matte(coat), 0.4);
    c.capsule({-1, 7, 2, 0.8}, {-7, 9 + beat(frame, 4), 2, 1.8}, matte(White), 0.4);
    c.capsule({4, -6, 3, 1}, {12, -1, 3, 0.4}, glossy(Steel, 1), 0.4);
    for (double x : {1, 4}) c.mark({x, 0, 4}, colour(Navy, Outline));
  });
}

using Paint = void (*)(Image&, int);
// The origin is centred across. `frames` has to match the painter: some use the frame as an index
// into a table of just that length, others close their loop after that many.
SpriteRow placed(int width, int height, double originY, int frames, Paint paint)
{
  return {.size = {width, height}, .origin = {width / 2.0, originY}, .frames = frames, .paint = paint};
}

}

const Sprite spr_Reeking_Poop = define<spr_Reeking_Poop>(placed(28, 32, 30, 6, paintPoop));
const Sprite spr_StickyWeb = define<spr_StickyWeb>(placed(40, 22, 19, 4, paintWeb));
const Sprite spr_Floor_Poison = define<spr_Floor_Poison>(placed(46, 22, 16, 8, paintPuddle));
const Sprite spr_Presente = define<spr_Presente>(placed(24, 27, 25, 8, paintPresent));
// The painter's ground is row 64, three rows below this origin, so the point of the harpoon sits
// lower than where the sprite stands.
const Sprite spr_HookHarpoon = define<spr_HookHarpoon>(placed(28, 66, 61, 4, paintHarpoon));
// Likewise one row deep: the painter counts from row 70.
const Sprite spr_Pyramid = define<spr_Pyramid>(placed(84, 72, 69, 6, paintPyramid));
const Sprite spr_Bloom_Roots = define<spr_Bloom_Roots>(placed(36, 28, 26, 8, paintRoots));
const Sprite spr_Phantom = define<spr_Phantom>(placed(72, 50, 48, 8, paintPhantom));
const Sprite spr_Heavens_Bolt = define<spr_Heavens_Bolt>(placed(64, 230, 226, 6, paintBolt<Gold>));
const Sprite spr_Dark_Bolt = define<spr_Dark_Bolt>(placed(64, 230, 226, 6, paintBolt<Purple>));
const Sprite spr_Thorn_Seed = define<spr_Thorn_Seed>(placed(16, 16, 8, 4, paintSeed));
const Sprite spr_LoveSpore = define<spr_LoveSpore>(placed(24, 24, 12, 4, paintSpore));
const Sprite spr_Stench = define<spr_Stench>(placed(128, 80, 40, 8, paintStench));
const Sprite spr_Parallel_Portal = define<spr_Parallel_Portal>(placed(28, 42, 21, 6, paintPortal));
const Sprite spr_LockOn_Target = define<spr_LockOn_Target>(placed(44, 44, 22, 6, paintLockOn));
const Sprite spr_Onibi = define<spr_Onibi>(placed(22, 29, 20, 6, paintOnibi));
const Sprite spr_Serpent_Aura = define<spr_Serpent_Aura>(placed(32, 32, 16, 12, paintSerpent));
const Sprite spr_Torment_Crystal = define<spr_Torment_Crystal>(placed(18, 29, 14, 6, paintCrystal));
const Sprite spr_Drone = define<spr_Drone>(placed(26, 22, 11, 4, paintDrone));
const Sprite spr_Steel_Beetle = define<spr_Steel_Beetle>(placed(26, 24, 15, 2, paintBeetle));
const Sprite spr_Musketeer_Red = define<spr_Musketeer_Red>(placed(30, 28, 14, 4, paintMusketeer<Red>));
const Sprite spr_Musketeer_Blue = define<spr_Musketeer_Blue>(placed(30, 28, 14, 4, paintMusketeer<Blue>));
const Sprite spr_Musketeer_Green = define<spr_Musketeer_Green>(placed(30, 28, 14, 4, paintMusketeer<Green>));
