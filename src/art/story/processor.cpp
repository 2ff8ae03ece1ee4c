// The machines at the heart of Processor Domain.
#include "data/pictures/processor.h"

#include "art/base/dice.h"
#include "art/easel.h"
#include "art/paint/cutout.h"
#include "art/paint/details.h"

namespace art {

namespace {

// Builds the machines of one domain as sprites, most of them as models of boxes, balls and chains.
// machine wraps a build function into a sprite row whose origin is the point on the floor under
// the middle, and calls it with a canvas and the frame number. The socket and the trail are flat
// and are painted straight into the picture. Movement depends on the frame number alone, and
// turning parts advance by one gap between neighbours per loop, so that the last frame leads back
// into the first.
template <class Build> SpriteRow machine(int frames, int halfWidth, int height, Build build)
{
  constexpr int below = 18;
  return {.size = {2 * halfWidth, height + below},
          .origin = {double(halfWidth), double(height)},
          .frames = frames,
          .paint = [=](Image& picture, int frame) {
            drawBuilt(easel(), picture, {0, 0.35}, halfWidth, height, [=](Canvas& c) { build(c, frame); });
          }};
}

// ---- the core: a chip as large as a gate, between two banks of cooling fins -------------------------------------------

void drawFins(Canvas& c, double side, Ramp light)
{
  c.box({.origin = {side * 68, 30, -8}}, {19, 30, 3}, matte(light), 0.5);
  // Each fin is 0.7 narrower to either side and moved in by as much. The inner ends thus stay in
  // line at 46, while the outer ends step back from 90 to 81.6. Between the fins the lit plate
  // behind shows through.
  for (int fin = 0; fin < 7; fin++)
    c.box({.origin = {side * (68 - fin * 0.7), 11 + fin * 8.5, -2}}, {22 - fin * 0.7, 2, 6}, glossy(Steel), 0.3);
  c.chain({}, {{side * 40, 84, -6, 3.4}, {side * 54, 88, -6, 3.4}, {side * 66, 80, -6, 3.4}, {side * 70, 64, -6, 3.4}},
          patterned(glossy(Orange, -1), Ribs, Brown, 3), 0.6);
  // A cable on the floor that runs forward to a depth of 32. It comes out lower than the origin in
  // the tilted view, and so needs the rows that machine leaves below.
  c.chain({}, {{side * 84, 8, 4, 2.6}, {side * 94, 3, 10, 2.6}, {side * 92, 1, 22, 2.6}, {side * 84, 0, 32, 2.6}},
          glossy(Char), 0.6);
}

void drawHeart(Canvas& c, Vec3 middle, int frame, Ramp light)
{
  drawRing(c, middle, {21, 0, 0}, {0, 22, 0}, 3.2, glossy(Steel), 0.5, 24);
  c.ellipsoid({.origin = middle}, {19, 20, 1}, matte(light, -2), 0.3);
  for (int vane = 0; vane < 6; vane++) {
    // Four frames turn the wheel by one sixth, the distance between two vanes, so it seems to spin
    // on without end.
    double angle = (vane + frame / 4.) * fullCircle / 6;
    auto at = [&](double out, double turn) {
      return middle + Vec3{std::cos(angle + turn) * out, std::sin(angle + turn) * out, 2};
    };
    // The outer end is turned 0.45 radians further than the inner one, which slants the vane.
    c.capsule({at(9, 0), 1.2}, {at(15.5, 0.45), 2}, matte(light), neverLine);
  }
  c.ball({middle + Vec3{0, 1, 3}, 7.5 + frame % 2 * 0.7}, glossy(light, 1), 0.4);
}

void drawCore(Canvas& c, int frame, Ramp light)
{
  constexpr Vec3 middle{0, 52, 0};
  c.box({.origin = {0, 3, 0}}, {92, 3, 11}, matte(Char), 0.4);
  for (double side : {-1.0, 1.0}) drawFins(c, side, light);
  // Nine pins on each of the four sides. Their inner ends lie beneath the board, which is drawn to
  // 37 from the middle, so only the outer parts stick out.
  for (int pin = -4; pin <= 4; pin++)
    for (double side : {-1.0, 1.0}) {
      c.box({.origin = middle + Vec3{pin * 7.5, side * 40, 2}}, {1.8, 5.5, 1.5}, glossy(Gold), 0.3);
      c.box({.origin = middle + Vec3{side * 41, pin * 7.5, 2}}, {5, 1.8, 1.5}, glossy(Gold), 0.3);
    }
  c.box({.origin = middle + Vec3{0, 0, 3}}, {37, 37, 3}, matte(Teal, -1), 0.4);
  c.box({.origin = middle + Vec3{0, 0.5, 6}}, {30, 30, 2}, matte(Char), 0.4);
  for (int lamp = 0; lamp < 4; lamp++) {
    // The order runs clockwise from the upper left. The lamp whose number equals the frame is lit,
    // so the light goes round once in four frames.
    Vec3 corner{lamp == 0 || lamp == 3 ? -24. : 24., lamp < 2 ? 25. : -23., 9};
    c.ball({middle + corner, 2.6}, glossy(light, lamp == frame ? 2 : -1), 0.3);
  }
  // The depth of 10 puts the heart in front of the chip, whose face lies at 6 + 2 = 8.
  drawHeart(c, middle + Vec3{0, 1.5, 10}, frame, light);
}

// ---- the arms that set a chip into its socket -------------------------------------------------------------------------

constexpr int armFrames = 8;

void drawArm(Canvas& c, int frame)
{
  // Runs from 0, folded, to exactly 1 in the last frame; the lamp in the hand relies on that.
  double out = frame / (armFrames - 1.);
  // The joints move on straight lines between two stances, not by turning about each other. The
  // beams follow and change in length: the upper one goes from about 33 to 42.
  Vec3 shoulder{0, 16, 0}, elbow{mix(-17., 2., out), mix(44., 58., out), 0};
  Vec3 wrist{mix(3., 30., out), mix(58., 47., out), 0};
  c.ellipsoid({.origin = {0, 2, 0}}, {15, 4, 11}, matte(Char), 0.5);
  c.box({.origin = {0, 8, 0}}, {8, 5, 6}, matte(Gold), 0.4);
  for (double x : {-5.0, 0.0, 5.0})
    c.box(Frame{.origin = {x, 8, 6.2}}.pitched(0.5), {1.1, 4.2, 0.2}, matte(Char), neverLine);
  drawBeam(c, shoulder, elbow, 3.4, glossy(White, -1));
  drawBeam(c, elbow, wrist, 2.7, glossy(White, -1));
  // The middle of the hose is tied to the elbow's position, so it goes along with the arm.
  c.chain({}, {{-9, 6, -3, 1.3}, {elbow * 0.6 + Vec3{-11, 0, -3}, 1.3}, {elbow + Vec3{-4, 2, -3}, 1.3}}, matte(Orange),
          0.5);
  for (Vec3 joint : {shoulder, elbow}) {
    c.ball({joint, 5.6}, glossy(Steel, -1), 0.4);
    c.ball({joint + Vec3{0, 1.5, 4.5}, 2.2}, glossy(Gold), 0.3);
  }
  // The fingers and the lamp are given in the hand's own frame, so they tilt with it and need no
  // sums of their own.
  Frame hand = Frame{.origin = wrist}.pitched(mix(-1.2, -0.35, out));
  c.ball({wrist, 4.8}, glossy(Steel, -1), 0.4);
  double open = mix(4., 11., out);
  for (double side : {-1.0, 1.0})
    c.chain(hand, {{1, side * 3, 1, 2.4}, {8, side * open, 1, 2.1}, {17, side * open * 0.6, 1, 0.8}}, glossy(Gold),
            0.5);
  // The lamp changes to Magenta only in the last frame, when the arm is fully out.
  c.ball(hand, {{6, 0, 1}, 2.8}, out < 1 ? glossy(Cyan, -1) : glossy(Magenta, 2), 0.3);
}

constexpr int socketWidth = 230, socketHeight = 130, socketY = 100;

void paintSocket(Image& picture, int)
{
  constexpr int x = socketWidth / 2, halfWidth = 46, halfHeight = 15;
  // The dark copy one pixel lower goes first, so that the gold on top seems raised. This way
  // round, a track one pixel high still shows both.
  auto track = [&](int left, int top, int width, int height) {
    picture.fill(left, top + 1, width, height, colour(Navy, Deep));
    picture.fill(left, top, width, height, colour(Gold, Shadow));
  };
  for (int line = -3; line <= 3; line++) { // to the core, fanning out on the way
    int near = x + line * 9, far = x + line * 15, bend = 44 + std::abs(line) * 6;
    track(far, 0, 2, bend);
    track(std::min(near, far), bend, std::abs(far - near) + 2, 1);
    track(near, bend, 2, socketY - bend);
    picture.fill(far - 1, bend - 1, 4, 3, colour(Gold, Light));
  }
  for (int row : {-6, 0, 6}) track(x - 84, socketY + row, 168, 1);
  // Painted before the plates, which hide the middle. Three pixels remain above the plate and
  // three below its dark edge.
  for (int pin = -5; pin <= 5; pin++)
    picture.fill(x + pin * 8 - 1, socketY - halfHeight - 3, 3, 2 * halfHeight + 8, colour(Gold, Base));
  // A larger inset shrinks the plate on all four sides, and lower moves it down. The first call is
  // one pixel larger and lower than the socket, to serve as outline and shadow.
  auto plate = [&](int inset, int lower, Colour fill) {
    picture.fill(x - halfWidth + inset, socketY - halfHeight + inset + lower, 2 * (halfWidth - inset),
                 2 * (halfHeight - inset), fill);
  };
  plate(-1, 1, colour(Char, Outline));
  plate(0, 0, colour(Teal, Shadow));
  plate(3, 0, colour(Teal, Deep));
  plate(4, 0, colour(Steel, Shadow));
  for (int down = -8; down <= 8; down += 4)
    for (int across = -38; across <= 38; across += 4) picture.set(x + across, socketY + down, colour(Steel, Deep));
}

// ---- where the trail ends ---------------------------------------------------------------------------------------------

void drawRecorder(Canvas& c, int frame, bool isPlaying)
{
  c.box({.origin = {0, 11, 0}}, {27, 11, 9}, matte(Steel), 0.5);
  c.box({.origin = {0, 44, -5}}, {32, 21, 3}, glossy(White, -1), 0.5);
  c.box({.origin = {0, 44.5, -2}}, {28, 17, 0.4}, matte(Navy, -2), 0.3);
  for (int bar = -8; bar <= 8; bar++) {
    // A seed for each bar and frame: bar + 9 stays between 1 and 17, so frames 40 apart never
    // share one, and the picture comes out the same each time. The upper limit falls from 15 in
    // the middle to 7 at the ends.
    double loud = isPlaying ? Dice(uint32_t(frame * 40 + bar + 9)).between(1.5, 15 - std::abs(bar)) : 0.6;
    c.box({.origin = {bar * 3., 45, -1}}, {1, loud, 0.2}, matte(isPlaying && bar % 5 == frame % 5 ? Magenta : Lime, 1),
          neverLine);
  }
  for (double side : {-1.0, 1.0}) {
    Vec3 reel{side * 15, 13, 9.6};
    c.ellipsoid({.origin = reel}, {8, 8, 0.8}, matte(Char), 0.3);
    for (int spoke = 0; spoke < 3; spoke++) {
      // Six frames turn the reel by a third, from one spoke to the next. Adding side sets the two
      // reels at different angles.
      double angle = (spoke + frame / 6.) * fullCircle / 3 + side;
      c.capsule({reel + Vec3{0, 0, 1}, 1.4}, {reel + Vec3{std::cos(angle) * 6, std::sin(angle) * 6, 1}, 1},
                glossy(White), neverLine);
    }
  }
  c.ball({{0, 16, 9.6}, 2}, glossy(Red, isPlaying ? 1 : -2), 0.3);
}

// The prints of somebody heavy who dug his heels in. The nearer the end, the more of them is erased.
constexpr int trailWidth = 80, trailHeight = 110;

void paintTrail(Image& picture, int)
{
  // A fixed seed, so the damage is the same whenever the trail is painted.
  Dice dice(4);
  for (int print = 0; print < 9; print++) {
    // Counted from the bottom upwards, 10 pixels apart, from 98 to 18. Odd and even prints lie on
    // opposite sides, and the sine makes the walk waver.
    int x = trailWidth / 2 + (print % 2 ? 6 : -13) + int(5 * std::sin(print * 0.7)), y = trailHeight - 12 - print * 10;
    constexpr Colour soot = 0xb01a1838;
    picture.fill(x, y + 2, 8, 4, soot);
    picture.fill(x + 1, y + 6, 6, 1, soot);
    for (int toe = 0; toe < 3; toe++) picture.fill(x + toe * 3, y - 1, 2, 2, soot);
    // The first two prints stay whole and the ninth gets four strokes. Strokes alternate between a
    // coloured one and one filled with 0, the empty pixel.
    for (int wiped = 0; wiped < print / 2; wiped++)
      picture.fill(x - 4 + dice.below(10), y - 2 + dice.below(9), 4 + dice.below(6), 1 + dice.below(2),
                   wiped % 2 ? 0 : colour(dice.chance(2) ? Magenta : Cyan, Light));
  }
}

}

}

using namespace art;

// clang-format off
#define MACHINE(name, ...) const Sprite name = define<name>(machine(__VA_ARGS__))
// The frame counts must match the build functions: the core's lamps and vanes need four, and the
// playing recorder's reels six.
MACHINE(spr_Processor_Core, 4, 104, 104, [](Canvas& c, int frame) { drawCore(c, frame, Cyan); });
MACHINE(spr_Processor_Core_Seized, 4, 104, 104, [](Canvas& c, int frame) { drawCore(c, frame, Magenta); });
MACHINE(spr_Processor_Arm, armFrames, 56, 72, drawArm);
MACHINE(spr_Recorder, 1, 36, 70, [](Canvas& c, int frame) { drawRecorder(c, frame, false); });
MACHINE(spr_Recorder_Playing, 6, 36, 70, [](Canvas& c, int frame) { drawRecorder(c, frame, true); });
// The origin is the middle of the socket itself and not the foot of the picture.
const Sprite spr_Processor_Socket = define<spr_Processor_Socket>(
    {.size = {socketWidth, socketHeight}, .origin = {socketWidth / 2, socketY}, .paint = paintSocket});
// The origin lies near the top, at the end of the trail where the prints are most erased.
const Sprite spr_Wiped_Trail = define<spr_Wiped_Trail>(
    {.size = {trailWidth, trailHeight}, .origin = {trailWidth / 2, 10}, .paint = paintTrail});
// clang-format on
