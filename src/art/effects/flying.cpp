/*
 * Paints flying shots and the bursts they end in, and holds the rows that tie a shot's picture to
 * its launch sound and its burst. A heat function says how hot a point is, seen from the origin;
 * glow and flash give it a radius and a ramp and pass a painter to Sprite::keep, and thing does
 * the same for an item drawn from words. The tables call these while they are initialised, so the
 * pictures are handed over as the program starts. Afterwards shotsOf, findShot and isCommonShot
 * just read the tables. Shots face right: x below zero lies behind them.
 */
#include "art/effects/flying.h"

#include "art/base/geometry.h"
#include "art/easel.h"
#include "art/effects/heat.h"
#include "art/items/item.h"
#include "data/sounds/battle.h"
#include "data/sounds/home.h"
#include "stage/sprite.h"

#include <algorithm>

namespace art {
namespace {

// The nominal radius in pixels and the moment of the animation. A shape may reach past the radius;
// keepGlow's room allows for that. Both methods divide by frames, so it must not be zero.
struct Size {
  double radius;
  int frame, frames;
  // Stops one step short of the full circle, so a sine of it runs on smoothly from the last frame
  // to the first: four frames give 0, a quarter, a half and three quarters.
  double turn() const { return frame * fullCircle / frames; }
  // Starts at 0 and never reaches 1 within the animation: the last of eight frames is 0.875. The
  // bursts lean on this where they divide by something that shrinks with age.
  double age() const { return frame / double(frames); }
};
using Heat = double(double x, double y, Size s);

// What trails behind a flying thing: narrower and colder towards its end.
double trail(double x, double y, double length, double width)
{
  // What is left of the trail: 1 at the origin, 0 at x = -length. The half-width shrinks from
  // width to 0.3 of it; halfway along, the heat on the axis is 0.5 and the half-width 0.65 of
  // width. Beside the trail the result falls below zero, which glow leaves blank and std::max
  // discards.
  double left = 1 + x / length;
  return x > 0 || left <= 0 ? 0 : left * (1 - std::fabs(y) / (width * (0.3 + 0.7 * left)));
}

// The larger of a round head, which ends at 1.15 radii, and a trail 2.6 radii long.
double fireball(double x, double y, Size s)
{
  // The sway grows with the distance behind the head, up to 3 pixels from x = -25 on, so the trail
  // stays joined to the head. Ahead of the origin its sign is wrong, but there trail answers 0
  // anyway.
  double wave = std::sin(x * 0.45 + s.turn()) * std::min(3.0, -x * 0.12);
  return std::max(1.15 - std::hypot(x, y) / s.radius, 0.75 * trail(x, y - wave, s.radius * 2.6, s.radius));
}
// A full disc with a bright spot up and to the left and two spiral arms. Even in the darkest part
// of the swirl 0.2 - 0.14 leaves 0.06, so the disc gets no holes.
double orb(double x, double y, Size s)
{
  // The angle is taken a whole number of times, here twice, so the jump of atan2 from pi to -pi
  // does not show as a seam.
  double distance = std::hypot(x, y) / s.radius, swirl = std::sin(std::atan2(y, x) * 2 + distance * 5 - s.turn());
  return distance > 1 ? 0
                      : 0.2 + 0.6 * std::max(0.0, 1 - std::hypot(x + s.radius / 4, y + s.radius / 3) / s.radius * 2) +
                            0.14 * swirl;
}
// The rim wavers between 0.74 and 0.94 of the radius in five waves.
double darkOrb(double x, double y, Size s) // a bright rim around nothing
{
  double distance = std::hypot(x, y) / s.radius, angle = std::atan2(y, x);
  double rim = 0.84 + 0.1 * std::sin(angle * 5 + s.turn());
  // The inside gets 0.05 rather than 0: glow paints that in the ramp's Shadow, while 0 would leave
  // a hole to see through.
  return distance > rim + 0.2 ? 0 : distance < rim - 0.18 ? 0.05 : 0.75 - std::fabs(distance - rim) * 3;
}
// The hottest of the core and five arms wins at each point, so where they overlap they merge
// instead of adding up.
double bolt(double x, double y, Size s) // a core that throws zigzags
{
  double heat = 1.1 - std::hypot(x, y) / (s.radius * 0.7);
  for (int arm = 0; arm < 5; arm++) {
    // Turns the point into the arm's own axes: `along` runs outwards and `aside` across it. The
    // arms advance by 0.7 radians a frame, more than half the gap of about 1.26 between two of
    // them.
    double angle = arm * fullCircle / 5 + s.frame * 0.7, along = x * std::cos(angle) + y * std::sin(angle);
    // The middle of the arm jumps from one side to the other every 3 pixels, 1.6 pixels off the
    // axis.
    double aside = -x * std::sin(angle) + y * std::cos(angle), zigzag = (floorOf(along / 3) % 2 ? 1.6 : -1.6);
    // Without the first test each arm would also show on the opposite side of the core. At the far
    // end, 1.5 radii out, the middle of the arm has cooled from 0.95 to 0.5.
    if (along > 0 && along < s.radius * 1.5)
      heat = std::max(heat, 0.95 - std::fabs(aside - zigzag) / 2 - along / s.radius * 0.3);
  }
  return heat;
}
// A nose stretched lengthwise by 1.5, with a short trail that pulses: over four frames it is 2.4,
// 2.7, 2.4 and 2.1 radii long. The longest still fits the 2.8 radii that glow provides.
double bullet(double x, double y, Size s)
{
  double length = s.radius * (2.4 + 0.3 * std::sin(s.turn()));
  return std::max(1.2 - std::hypot(x / 1.5, y) / (s.radius * 0.55), 0.6 * trail(x, y, length, s.radius * 0.5));
}
// A straight bar, alike at both ends. It cools over its last 0.6 radii, from 1.2 to 0.24 on the
// axis, before the cut at 2.6 radii; the faint ripple runs forwards as turn grows.
double laser(double x, double y, Size s)
{
  if (std::fabs(x) > s.radius * 2.6) return 0;
  return 1.2 - std::fabs(y) / (s.radius * 0.4) - std::max(0.0, std::fabs(x) / s.radius - 2) * 1.6 +
         0.06 * std::sin(x - s.turn());
}
// `along` counts radii from the mouth at x = -1.6 radii to the end at +1.6. Over that stretch the
// width grows from 0.25 to 1.21 radii and the heat drops by about half.
double breath(double x, double y, Size s) // widens away from the mouth
{
  double along = x / s.radius + 1.6, width = s.radius * (0.25 + along * 0.3);
  // Must come before the division by width, which is sure to be positive once `along` is not
  // negative.
  if (along < 0 || along > 3.2) return 0;
  return 1.1 - std::fabs(y - std::sin(along * 3 - s.turn()) * 2) / width - along * 0.16;
}
// One circle with another, set further back, cut out of it. On the axis that leaves the stretch
// from 0.07 to 0.75 radii ahead of the origin, thinning out to points above and below. The heat
// rises from the outer edge towards the hollow.
double crescent(double x, double y, Size s)
{
  double outer = std::hypot(x + s.radius * 0.4, y) / s.radius, inner = std::hypot(x + s.radius * 0.95, y) / s.radius;
  if (outer > 1.15 || inner < 1.02) return 0;
  return 0.3 + (1.15 - outer) * 2.6 + 0.06 * std::sin(y + s.turn());
}
// Five overlapping puffs on a ring. Their heat stops at 0.62, under the 0.72 above which glow
// turns white, and the middle still gets about 0.15, so it does not open up.
double smoke(double x, double y, Size s)
{
  double heat = 0;
  for (int i = 0; i < 5; i++) {
    // A fifth of a turn over the whole loop is just the gap between two puffs: after the last
    // frame each has reached its neighbour's place and the loop closes.
    double angle = i * fullCircle / 5 + s.turn() * 0.2, far = s.radius * 0.45;
    heat = std::max(heat, 0.62 - std::hypot(x - far * std::cos(angle), y - far * std::sin(angle)) / (s.radius * 0.95));
  }
  return heat;
}
double ghost(double x, double y, Size s) // a flame with two eyes
{
  double body = 1 - std::hypot(x, y) / s.radius;
  double tail =
      x < 0 ? 0.7 * (1 + x / (s.radius * 2.4)) - std::fabs(y - 3 * std::sin(x * 0.3 + s.turn())) / (s.radius * 0.7) : 0;
  // The eyes sit towards the front, one above and one below the axis. They return early with 0.05,
  // so that the body's heat cannot cover them and they come out dark, not empty.
  for (double eye : {-0.35, 0.35})
    if (std::hypot(x - s.radius * 0.35, y - eye * s.radius) < s.radius * 0.2) return 0.05;
  // Capped at 0.7, just under the heat at which glow turns to white, so the ghost keeps the
  // colours of its ramp.
  return std::min(0.7, std::max(body + 0.2, tail));
}
// A funnel on its point: `up` runs from 0 at the bottom to 1 at the top, and the half-width with
// it from 0.2 to 1 radius. In the troughs between the bands the heat can sink below zero near the
// sides, which leaves gaps there.
double twister(double x, double y, Size s)
{
  double up = (s.radius - y) / (2 * s.radius), width = s.radius * (0.2 + up * 0.8);
  if (up < 0 || up > 1 || std::fabs(x) > width) return 0;
  return 0.4 + 0.3 * std::sin(up * 16 + x / width * 2 + s.turn()) - std::fabs(x) / width * 0.2;
}
double wave(double x, double y, Size s) // rolls along the ground
{
  // Height of the surface above the origin. It peaks a little ahead of the middle, at x = 0.2
  // radii, and falls off to both sides, further down at the back than at the front.
  double crest = s.radius * (0.75 - std::fabs(x / s.radius - 0.2) * 0.8) + std::sin(x * 0.5 + s.turn());
  // The top 2.5 pixels get at least 0.25 + 0.6 - 0.12 = 0.73, just enough for glow to make the
  // foam white throughout. Changing any of these numbers can break it up.
  return y < -crest || std::fabs(x) > s.radius * 1.3 || y > s.radius * 0.7
             ? 0
             : 0.25 + (y + crest < 2.5 ? 0.6 : 0) + 0.12 * std::sin(x * 0.6 + y);
}

// Bursts play once: they grow, tear open and fade.
double blast(double x, double y, Size s)
{
  // Grows from 0.35 of its size and is full from an age of about 0.38, which is the fifth of eight
  // frames.
  double radius = s.radius * std::min(1.0, 0.35 + s.age() * 1.7), distance = std::hypot(x, y), angle = std::atan2(y, x);
  // Two sets of lobes, 7 and 11, drift in opposite directions, so the ragged edge changes shape
  // instead of merely turning. It stays between 0.64 and 1 times the radius.
  double edge = radius * (0.82 + 0.1 * std::sin(angle * 7 + s.frame) + 0.08 * std::sin(angle * 11 - s.frame * 1.7));
  // From the fifth of eight frames a hole opens from the middle. Grain gives each wedge of angle
  // its own depth, between 0.9 and 1.1 times the mean; in the last frame the mean is about 0.81 of
  // the radius, so little more than a rim remains.
  if (s.age() > 0.45 && distance < radius * (s.age() - 0.45) * 1.9 * (0.9 + 0.2 * grain(int(angle * 4), 3))) return 0;
  return distance < edge ? (1 - distance / edge) * (1.7 - s.age() * 1.1) + 0.1 : 0;
}
// A nine-pointed star swells from 0.6 to its full radius at half its age and shrinks again, while
// small sparks fly out.
double starburst(double x, double y, Size s)
{
  double heat = starHeat(x, y, s.radius * (0.6 + 0.4 * std::sin(s.age() * pi)), 9, s.frame * 0.3) * (1.5 - s.age());
  // No sparks in frame 0. Grain shifts each one's direction and speed by its number, so they look
  // scattered but keep to their path from frame to frame.
  for (int i = 0; i < 10 && s.frame > 0; i++) {
    double angle = i * fullCircle / 10 + grain(i), far = s.radius * (0.3 + s.age() * (0.5 + 0.4 * grain(i, 7)));
    heat =
        std::max(heat, starHeat(x - far * std::cos(angle), y - far * std::sin(angle), 4 - s.age() * 3, 4, 0.8) * 1.4);
  }
  return heat;
}
// A ring that widens and thins as it cools, around a flash that shrinks.
double shockwave(double x, double y, Size s)
{
  double radius = s.radius * (0.25 + 0.75 * s.age()), distance = std::fabs(std::hypot(x, y) - radius);
  // The added 0.1 keeps the divisor above zero however small the flash gets.
  double inner = 1 - std::hypot(x, y) / (s.radius * 0.5 * (1 - s.age()) + 0.1);
  return std::max((1 - s.age() * 0.7) * (1 - distance / (s.radius * 0.22 * (1.1 - s.age()))), inner);
}
// Nine diamonds fly outwards and shrink, from about 0.31 to 0.08 radii in `length`. The core shows
// in the first two frames alone.
double shards(double x, double y, Size s) // splinters of ice, stone or light
{
  double heat = s.frame < 2 ? 1.1 - std::hypot(x, y) / (s.radius * 0.5) : 0;
  for (int i = 0; i < 9; i++) {
    double angle = i * fullCircle / 9 + grain(i) * 0.5, far = s.radius * (0.2 + 0.8 * s.age());
    // Measured from the splinter's own centre, hence the `- far`. The sum of the two distances in
    // the heat below makes the diamond, longer along its flight than across.
    double along = x * std::cos(angle) + y * std::sin(angle) - far, aside = -x * std::sin(angle) + y * std::cos(angle);
    double length = s.radius * 0.26 * (1.2 - s.age());
    heat = std::max(heat, 0.9 - std::fabs(along) / length - std::fabs(aside) / (length * 0.4));
  }
  return heat;
}
// Eleven drops thrown up in a fan, plus a flat pool at the foot that is gone once the age reaches
// 0.6.
double splash(double x, double y, Size s)
{
  double heat = 0;
  for (int i = 0; i < 11; i++) {
    // The angles run from 0.08 to 0.92 of pi, a fan evenly balanced around straight up.
    double angle = pi * (0.08 + 0.084 * i), speed = s.radius * (1.1 + 0.5 * grain(i)), time = s.age();
    // Thrown up, then pulled back by the square of the time. The middle drop, at the lowest speed
    // of 1.1 radii, stands 0.45 radii above the origin at half its age and 0.3 in the last of
    // eight frames.
    double dropX = std::cos(angle) * speed * time,
           dropY = -std::sin(angle) * speed * time * 1.5 + s.radius * 1.5 * time * time;
    heat = std::max(heat, 0.95 - std::hypot(x - dropX, y - dropY) / (s.radius * 0.2 * (1.25 - time)));
  }
  return std::max(heat, s.age() < 0.6 ? 0.8 - std::hypot(x, y * 2.6) / (s.radius * (0.3 + s.age())) : 0);
}
// Reuses smoke with a radius that grows with age, then cools the result. In the second half grain
// takes away a different amount in each small patch, so the cloud crumbles rather than fading
// evenly.
double cloudburst(double x, double y, Size s)
{
  return smoke(x, y, {s.radius * (0.5 + 0.5 * s.age()), s.frame, s.frames}) * (1.3 - s.age()) -
         (s.age() > 0.5 ? (s.age() - 0.5) * grain(int(x / 2) + 50, int(y / 2)) : 0);
}

// ---- each keeps a picture, and returns its name ---------------------------------------------------------------------

const char* keepGlow(const char* name, Heat* heat, double radius, Ramp ramp, double room, int frames)
{
  // Half the side of the square picture; room is how many radii the shape may need. Radius 8 with
  // room 2.8 gives int(22.4) + 2 = 24, a picture of 48 by 48 with its origin in the middle.
  int half = int(radius * room) + 2;
  // Captures by value, since the painter may outlive this call. The inner lambda may take
  // references, as it is used up within paintHeat.
  auto paint = [=](Image& picture, int frame) {
    paintHeat(picture, half, half, ramp, [&](double x, double y) { return heat(x, y, {radius, frame, frames}); });
  };
  // `body` is the square of one radius around the origin, so a long trail does not enlarge it.
  Sprite::keep(name, SpriteRow{.size = {2 * half, 2 * half},
                               .origin = {double(half), double(half)},
                               .frames = frames,
                               .body = {half - radius, half - radius, half + radius, half + radius},
                               .paint = paint});
  return name;
}
const char* glow(const char* name, Heat* heat, double radius, Ramp ramp)
{
  return keepGlow(name, heat, radius, ramp, 2.8, 4);
}
// Eight frames, for heat functions that go by age. Anything beyond 1.25 radii is cut off, give or
// take the spare pixels.
const char* flash(const char* name, Heat* heat, double radius, Ramp ramp) // plays once
{
  return keepGlow(name, heat, radius, ramp, 1.25, 8);
}

// Turns clockwise by quarters; whatever is not 0, 1 or 2 counts as 3. The picture must be square,
// because the width serves for both directions.
Image turned(const Image& picture, int quarters)
{
  Image result(picture.width, picture.height);
  int last = picture.width - 1;
  for (int y = 0; y <= last; y++)
    for (int x = 0; x <= last; x++) {
      // One quarter takes the top left corner (0, 0) to the top right (last, 0).
      int toX = quarters == 0 ? x : quarters == 1 ? last - y : quarters == 2 ? last - x : y;
      int toY = quarters == 0 ? y : quarters == 1 ? x : quarters == 2 ? last - y : last - x;
      result.at(toX, toY) = picture.at(x, y);
    }
  return result;
}

// A thing in words, see art/items. Things stand upright; those that fly point first lie on their side.
enum Flight { points, spins };
// Four frames, so that for things that spin the frame number is at the same time the number of
// quarter turns. `words` is captured as a view, not as a copy of the text: pass literals, or
// something else that lives as long as the sprite.
const char* thing(const char* name, std::string_view words, Flight flight = points, int size = 22)
{
  auto paint = [=](Image& picture, int frame) {
    bool rocket = words.starts_with("rocket");
    // Rockets get one quarter turn in each frame, whatever `flight` says: nose up becomes nose to
    // the right. Other things that point are left as drawn.
    picture = turned(drawItem(easel(), words, size), rocket ? 1 : flight == spins ? frame : 0);
    // The flame is painted after the turn, at the left edge, which is the tail by then. It is
    // longer in odd frames and one pixel shorter with each row away from the middle.
    if (rocket) // its fire flickers
      for (int y = -2; y <= 2; y++)
        for (int x = 0; x < 3 + frame % 2 * 2 - std::abs(y); x++)
          picture.set(3 - x, size / 2 + y, colour(Orange, x < 2 ? Highlight : Light));
  };
  double middle = size / 2.0;
  Sprite::keep(name, SpriteRow{.size = {size, size}, .origin = {middle, middle}, .frames = 4, .paint = paint});
  return name;
}

// ---- the rows -------------------------------------------------------------------------------------------------------

// clang-format off
const Burst burst01{flash("spr_exp01", blast, 22, Orange), snd_exp01};
// Shots hold the addresses of these rows, so a burst has to be declared above the tables that use
// it. Radii often come as 0.9 and 1.2 times a plainer one: 19.8 and 26.4 go with 22.
const Burst burst02{flash("spr_exp02", blast, 26.4, Green), snd_exp01};
const Burst burst03{flash("spr_exp03", blast, 19.8, Blue), snd_exp01};
const Burst burst04{flash("spr_exp04", blast, 22, Yellow), snd_exp01};
const Burst burst05{flash("spr_exp05", blast, 26.4, Purple), snd_exp01};
const Burst burst06{flash("spr_exp06", blast, 19.8, Dark), snd_exp01};
const Burst burst07{flash("spr_exp07", shards, 24, Ice), snd_exp04};
const Burst burst08{flash("spr_exp08", blast, 22, White), snd_exp01};
const Burst burst09{flash("spr_exp09", blast, 26.4, Red), snd_exp01};
const Burst burst10{flash("spr_exp10", shards, 28.8, Cyan), snd_ice02};
const Burst burst11{flash("spr_exp11", blast, 19.8, Gold), snd_exp02};
const Burst burst14{flash("spr_exp14", starburst, 31.2, Yellow), snd_exp03};
const Burst burst15{flash("spr_exp15", splash, 24, Blue), snd_water};
const Burst burst19{flash("spr_exp19", shards, 28.8, Tan), snd_exp04};
const Burst burst20{flash("spr_exp20", shockwave, 26, White), snd_exp01};
const Burst burst21{flash("spr_exp21", starburst, 23.4, Gold), snd_shock};
const Burst burst22{flash("spr_exp22", blast, 38, Orange), snd_exp03};
const Burst burst25{flash("spr_exp25", starburst, 26, Cyan), snd_shock};
const Burst burst27{flash("spr_exp27", blast, 22, Orange), snd_exp03};
const Burst burst29{flash("spr_exp29", splash, 28.8, Cyan), snd_Splash};
const Burst burst30{flash("spr_exp30", blast, 26.4, Green), snd_exp02};
const Burst burst32{flash("spr_exp32", blast, 19.8, Cyan), snd_fire_L};
const Burst burst35{flash("spr_exp35", starburst, 31.2, Yellow), snd_laser};
const Burst burst36{flash("spr_exp36", blast, 34.2, Cyan), snd_exp03};
const Burst burst37{flash("spr_exp37", shards, 24, Ice), snd_ice02};
// With no second value the sound keeps its default, none.
const Burst burst38{flash("spr_exp38", starburst, 23.4, Purple)};
const Burst burst39{flash("spr_exp39", shockwave, 23.4, Teal), snd_wind};
const Burst burst41{flash("spr_exp41", blast, 38, Purple), snd_exp03};
const Burst burst42{flash("spr_exp42", starburst, 26, White), snd_Light_exp};
const Burst burst43{flash("spr_exp43", starburst, 31.2, Lime), snd_Light_exp};
const Burst burst45{flash("spr_exp45", starburst, 23.4, Teal), snd_exp03};
const Burst evilBurst{flash("spr_EvilBurst02", blast, 45.6, Violet), snd_Evil_Shot};

// What suits each element: fighters shoot these unless their moves say otherwise.
const std::vector<Shot> suiting[] = {
  /* fire */ {
    {glow("spr_fire03", fireball, 7.2, Blue), snd_fire_S, &burst03},
    {glow("spr_fire04", fireball, 8, Yellow), snd_fire_S, &burst04},
    {glow("spr_fire06", fireball, 7.2, Purple), snd_fire_M, &burst01},
    {glow("spr_fire08", fireball, 9.6, Crimson), snd_fire_M, &burst03},
    {glow("spr_fire09", fireball, 7.2, Gold), snd_fire_M, &burst11},
    {glow("spr_fire10", fireball, 8, Magenta), snd_fire_M, &burst32},
    {glow("spr_fire13", fireball, 8, Green), snd_fire_M, &burst01},
    {glow("spr_fire15", fireball, 7.2, Yellow), snd_fire_S, &burst11},
    {glow("spr_fire20", fireball, 9.6, Gold), snd_fire_M, &burst05},
  },
  /* ice */ {
    {thing("spr_Ice01", "icicle, pale blue"), snd_ice, &burst07},
    {thing("spr_Ice02", "icicle, pale blue"), snd_ice, &burst03},
    {thing("spr_Ice03", "icicle, pale blue"), snd_ice, &burst10},
    {thing("spr_Ice04", "icicle, azure", points, 30), snd_ice, &burst03},
    {thing("spr_Ice05", "icicle, azure", points, 30), snd_ice, &burst10},
    {thing("spr_Ice07", "snowflake, azure", spins, 28), snd_ice, &burst37},
    {thing("spr_Ice08", "snowflake, azure", spins, 28), snd_ice, &burst45},
    {thing("spr_Ice09", "snowflake, azure", spins, 28), snd_ice, &burst10},
  },
  /* earth */ {
    {thing("spr_Rock_Atk01", "rock, grey", spins, 26), snd_swing, &burst19},
    {glow("spr_bullet05", bullet, 8, Red), snd_swoosh, &burst05},
    {glow("spr_ball13", orb, 8.1, Violet), snd_cannon_S, &burst14},
    {glow("spr_power25", fireball, 8, Cyan), snd_fire_M, &burst05},
  },
  /* light */ {
    {thing("spr_magic01", "star, yellow", spins), snd_Star01, &burst04},
    {thing("spr_magic02", "star, yellow", spins), snd_Star01, &burst03},
    {thing("spr_StarBarr01", "star, yellow", spins), snd_Star01, &burst35},
    {thing("spr_StarBarr02", "star, yellow", spins), snd_Star01, &burst35},
    {glow("spr_power48", orb, 9, Pink), snd_magic, &burst09},
    {glow("spr_ball27", orb, 10.8, Pink), snd_Star01, &burst03},
  },
  /* pitch black */ {
    {glow("spr_ball01", darkOrb, 10, Purple), snd_Evil_Shot, &burst06},
    {glow("spr_ball26", darkOrb, 12, Crimson), snd_Evil_Shot, &burst41},
    {glow("spr_spirit03", ghost, 8.1, Green), snd_Mysticmagic, &burst38},
    {glow("spr_spirit04", ghost, 9, White), snd_Mysticmagic, &burst39},
    {glow("spr_power36", darkOrb, 9, Violet), snd_Evil_Shot, &burst38},
    {glow("spr_spirit02", ghost, 10.8, Violet), snd_Mysticmagic, &burst35},
  },
  /* steel */ {
    {glow("spr_bullet01", bullet, 8, Gold), snd_smlShot, &burst08},
    {glow("spr_bullet02", bullet, 9.6, Cyan), snd_smlShot, &burst02},
    {thing("spr_bullet03", "rocket, red white", points, 26), snd_missile, &burst11},
    {thing("spr_bullet10", "rocket, red white", points, 26), snd_missile, &burst22},
    {thing("spr_bullet20", "rocket, red white", points, 26), snd_missile, &burst11},
    {glow("spr_bullet25", bullet, 9.6, White), snd_gun, &burst01},
  },
  /* thunder */ {
    {glow("spr_shock01", bolt, 9, Yellow), snd_shock, &burst04},
    {glow("spr_shock02", bolt, 10.8, Cyan), snd_shock, &burst04},
    {glow("spr_shock03", bolt, 8.1, Blue), snd_shock, &burst03},
    {glow("spr_shock04", bolt, 9, Violet), snd_shock, &burst04},
    {glow("spr_shock05", bolt, 10.8, Gold), snd_shock, &burst21},
    {glow("spr_shock07", bolt, 8.1, White), snd_shock, &burst21},
    {glow("spr_shock08", bolt, 9, Yellow), snd_shock, &burst21},
  },
  /* water */ {
    {thing("spr_Water01", "water drop, blue"), snd_water, &burst15},
    {thing("spr_Bubble01", "glass orb, clear"), snd_water, &burst15},
    {glow("spr_power30", wave, 14, Blue), snd_water, &burst29},
  },
  /* wind */ {
    {glow("spr_Wind01", crescent, 13, Teal), snd_wind, &burst39},
    {glow("spr_Wind02", crescent, 15.6, Lime), snd_wind, &burst02},
    {glow("spr_Air01", bullet, 7.2, Violet), snd_laser, &burst03},
    {glow("spr_Air02", bullet, 8, Blue), snd_laser, &burst03},
    {thing("spr_Feather03", "feather, gold", spins), snd_swoosh, &burst09},
  },
  /* wood */ {
    {thing("spr_Leaf01", "leaf, green", spins), snd_swoosh, &burst02},
    {thing("spr_Nut04", "acorn, brown", spins), snd_swoosh, &burst02},
    {thing("spr_Nut05", "coconut, brown", spins), none, &burst09},
    {thing("spr_Arrow05", "dagger, steel", spins), snd_swing, &burst15},
  },
  /* neutral */ {
    {glow("spr_ball21", orb, 9, Green), snd_genericShot01, &burst04},
    {glow("spr_ball40", orb, 10.8, White), snd_genericShot01, &burst42},
    {glow("spr_power07", orb, 8.1, Pink), snd_genericShot01, &burst03},
    {glow("spr_power12", orb, 9, Blue), snd_genericShot01, &burst43},
    {glow("spr_power51", orb, 10.8, Gold), snd_genericShot01, &burst42},
  },
};
// Checks the number of lists, not their order. shotsOf uses the element's value as the index, so a
// new element needs its list at the same place as in the enum.
static_assert(std::size(suiting) == size_t(Element::count));

// Searched last by findShot and not at all by isCommonShot. The row for d460_walk paints nothing
// here; it names a picture made elsewhere.
const std::vector<Shot> special = { // for the moves that name them
  {thing("spr_Arrow02", "spear, silver"), snd_swoosh, &burst20},
  {glow("spr_ball25", fireball, 8, Yellow), snd_fire_L, &burst27},
  {glow("spr_ball33", fireball, 9.6, Red), snd_fire_L, &burst41},
  {glow("spr_ball39", fireball, 7.2, Teal), snd_fire_M, &burst41},
  {glow("spr_ball42", fireball, 9.6, Green), snd_fire_L, &burst41},
  {glow("spr_ball51", orb, 9, Gold), none, &burst41},
  {glow("spr_ball52", orb, 10.8, Cyan), none, &burst41},
  {glow("spr_bullet11", bullet, 7.2, Orange), snd_gun, &burst02},
  {thing("spr_bullet13", "rocket, red white", points, 26), snd_missile, &burst37},
  {glow("spr_bullet16", bullet, 8, Violet), none, &burst10},
  {thing("spr_bullet22", "rocket, steel blue", points, 26), snd_missile, &burst01},
  {thing("spr_bullet24", "rocket, steel blue", points, 26), snd_missile, &burst11},
  {"d460_walk", none, &burst01},
  {glow("spr_fire01", fireball, 8, Orange), snd_fire_S, &burst01},
  {glow("spr_fire02", fireball, 9.6, Green), snd_fire_S, &burst02},
  {glow("spr_fire07", fireball, 8, Cyan), snd_fire_S, &burst01},
  {glow("spr_fire14", fireball, 9.6, Blue), snd_fire_L, &burst43},
  {glow("spr_fire17", fireball, 9.6, Purple), snd_fire_S, &burst30},
  {glow("spr_fire18", fireball, 7.2, Cyan), snd_fire_M, &burst02},
  {glow("spr_fire23", fireball, 9.6, Orange), snd_fire_L, &burst02},
  {glow("spr_LaserGREEN", laser, 9, Green), snd_laser, &burst02},
  {glow("spr_LaserRED", laser, 9, Red), snd_laser, &burst09},
  {thing("spr_poop_proj01", "spiral bun, brown", spins), snd_poop, &burst05},
  {glow("spr_power02", fireball, 8, Magenta), snd_fire_M, &burst02},
  {glow("spr_power05", crescent, 13, White), snd_swing, &burst03},
  {glow("spr_power10", orb, 8.1, Green), snd_magic, &burst05},
  {glow("spr_power11", crescent, 15.6, Cyan), snd_swing, &burst03},
  {glow("spr_power22", orb, 8.1, Cyan), snd_magic_shot, &burst22},
  {glow("spr_power39", orb, 10.8, Orange), snd_genericShot01, &burst45},
  {thing("spr_power43", "heart, pink"), snd_Heart_FX, &burst42},
  {glow("spr_power47", orb, 8.1, White), snd_genericShot01, &burst09},
  {glow("spr_power50", orb, 9, Teal), snd_genericShot01, &burst43},
  {glow("spr_shock09", bolt, 10.8, Cyan), snd_shock, &burst25},
  {glow("spr_Smoke02", smoke, 13.2, Purple), snd_smoke, &burst05},
  {glow("spr_spirit05", darkOrb, 12, Blue), snd_Evil_Shot, &evilBurst},
  {glow("spr_spirit06", darkOrb, 9, Purple), none, &evilBurst},
  {thing("spr_Theasbul_01_proj", "wheel, steel", spins), none, &burst35},
  {thing("spr_Theasbul_02_proj", "wheel, red", spins), none, &burst06},
  {thing("spr_Theasbul_S_proj", "disc, silver", spins), snd_swing, &burst03},
  {thing("spr_Theasbul_Y_proj", "disc, gold", spins), snd_swoosh, &burst35},
  {glow("spr_Wide_Breath", breath, 20, Orange), snd_cannon_S, &burst36},
};

// No shots, but shown by moves, dungeons and the story.
const char* const others[] = {
  flash("spr_exp50", starburst, 26, Cyan),
  flash("spr_exp51", starburst, 31.2, Yellow),
  glow("spr_fire21", fireball, 7.2, Magenta),
  flash("spr_FireBurst03", blast, 34.2, Orange),
  flash("spr_FireBurst09", blast, 38, Crimson),
  flash("spr_GroundShake05", cloudburst, 28.8, Tan),
  flash("spr_PoopBurst01", cloudburst, 24, Brown),
  flash("spr_Shot_Burst_01", starburst, 26, Gold),
  glow("spr_Smoke01", smoke, 11, Grey),
  glow("spr_TornadoBurst02", twister, 22, Teal),
  flash("spr_Wiovshokis_Final", blast, 34.2, Magenta),
};
// clang-format on

const Shot* findIn(const std::vector<Shot>& some, std::string_view look)
{
  // Compares the text, not the addresses, as one side is a string_view. The pointer returned leads
  // into the vector itself and stays good because the tables are const and live as long as the
  // program.
  auto shot = std::ranges::find(some, look, &Shot::look);
  return shot == some.end() ? nullptr : &*shot;
}

}

// Gives out the table's own list, not a copy. The element must be a real one, below
// Element::count, as the index is not checked.
const std::vector<Shot>& shotsOf(Element element) { return suiting[int(element)]; }

bool isCommonShot(std::string_view look)
{
  // findIn's pointer serves as the yes or no here; null means that this list lacks the look.
  return std::ranges::any_of(suiting, [&](auto& some) { return findIn(some, look); });
}

// If a look had two rows the first would win, with the elements' lists ahead of the special ones.
const Shot* findShot(std::string_view look)
{
  for (const std::vector<Shot>& some : suiting)
    if (const Shot* shot = findIn(some, look)) return shot;
  return findIn(special, look);
}

}
