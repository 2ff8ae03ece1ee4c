// Light, dust, ice and little thieves: what data/pictures/effects.h names.
#include "art/easel.h"
#include "art/effects/heat.h"
#include "art/elements/brush.h"
#include "art/paint/cutout.h"
#include "art/paint/details.h"
#include "art/signs/signs.h"
#include "art/text/tags.h"
#include "data/pictures/dungeon.h"
#include "data/pictures/effects.h"

namespace {

using namespace art;

// A column of light that opens, carries somebody and closes. Rings rise in it.
void paintColumn(Image& picture, Ramp ramp, int frame, int frames)
{
  // The ground lies 8 rows above the bottom edge, at 112 of 120, the same height as the origin
  // that column() gives the sprite.
  int ground = picture.height - 8;
  // Time runs from 0 to 1 with the last frame included, so `frames` must be more than 1. The half
  // width swells from 0 to about 27 pixels and back.
  double time = frame / double(frames - 1), half = picture.width * 0.36 * std::sin(time * pi);
  paintHeat(picture, picture.width / 2.0, ground, ramp, [&](double x, double y) {
    double edge = half * (1 + 0.06 * std::sin(y * 0.2 + frame));
    // A flat pool of light on the ground. The lower bounds here and below keep the divisions from
    // meeting a width of 0.
    double foot = 0.9 - std::hypot(x / std::max(edge * 1.3, 1.0), y / 6);
    // Rings lie 26 pixels apart and climb three such steps in all. Adding 30 keeps the sum
    // positive, as fmod would otherwise return negative shares; the term in x makes the rings hang
    // lower at their sides.
    double rise = std::fmod(-y / 26 - time * 3 + 30 + std::fabs(x) / 60, 1.0);
    double light = y > 0 ? 0 : 0.75 - std::fabs(x) / std::max(edge, 0.1) * 0.62 + (rise < 0.16 ? 0.25 : 0);
    // The first and last frames stay empty, as the column is less than a pixel wide there. Over
    // the top 24 rows the light dims to a fifth.
    return half < 1 ? 0 : std::max(std::fabs(x) < edge ? light * std::min(1.0, (ground + y) / 30 + 0.2) : 0, foot);
  });
}

// Light gathers, bursts over everything and lets go of what has grown.
void paintEvolution(Image& picture, Ramp ramp, int frame)
{
  double time = frame / 29.0, middle = picture.width / 2.0;
  // The core grows with the square of time to 66 pixels and then shrinks evenly to 0. Both halves
  // must meet at 66, or the burst would jump.
  double core = time < 0.5 ? 6 + 60 * time * time * 4 : 66 * (1 - (time - 0.5) * 2);
  constexpr double sparkSize = 3.6;
  std::array<elements::Point, 14> sparks; // they fly in, later out
  for (int i = 0; i < int(sparks.size()); i++) {
    // Each spark makes two runs in the whole time, starting from a share of its own so that they
    // don't arrive together.
    double way = i * fullCircle / sparks.size() + grain(i), run = std::fmod(time * 2 + grain(i, 3), 1.0);
    sparks[size_t(i)] = elements::polar(middle * 0.95 * (time < 0.5 ? 1 - run : run), way);
  }
  double brightness = std::sin(time * pi) * 1.1;
  paintHeat(picture, middle, middle, ramp, [&](double x, double y) {
    double distance = std::sqrt(x * x + y * y), heat = 1.3 - distance / std::max(core, 1.0);
    // Six waves around the circle, raised to an even power, give twelve narrow rays. They lengthen
    // with the brightness.
    if (distance / middle < brightness)
      heat = std::max(heat, std::pow(std::sin(std::atan2(y, x) * 6 + time * 5), 8) * brightness - distance / middle);
    // The square test spares distant pixels the root. Taking the larger heat lets a spark show
    // only where it outshines what is there.
    for (elements::Point spark : sparks)
      if (std::abs(x - spark.x) < sparkSize && std::abs(y - spark.y) < sparkSize)
        heat = std::max(heat, 0.95 - std::hypot(x - spark.x, y - spark.y) / sparkSize);
    return heat;
  });
}

void paintCrumb(Image& picture, int frame)
{
  constexpr Colour data[] = {rgb(0x70e2bc), rgb(0x3cc0dc), white, rgb(0x2cb8a0)};
  for (int i = 0; i < 12; i++) {
    // Crumbs rise 2 pixels a frame while their spread widens from 8 to 22 pixels.
    int x = 9 + int((grain(i) - 0.5) * (8 + frame * 2)), y = 18 - int(grain(i, 1) * 6) - frame * 2;
    // How long a crumb lasts hangs on its number alone, so it doesn't come back once gone: a grain
    // of 0.5 gives 4, and it is seen in frames 0 to 3.
    if (grain(i, 2) * 8 > frame) picture.fill(x, y, i % 3 + 1, i % 3 + 1, data[i % 4]);
  }
}

void paintGlitch(Image& picture, int frame)
{
  constexpr Ramp ramps[] = {Magenta, Cyan, Violet, Lime};
  for (int i = 0; i < 26; i++) {
    // With 26 bars and steps of 31, no two frames share a seed, so the bars jump about instead of
    // drifting.
    int seed = i + frame * 31, width = 4 + int(grain(seed) * 20), height = 1 + int(grain(seed, 1) * 4);
    int x = int(24 + (grain(seed, 2) - 0.5) * 34) - width / 2, y = int(24 + (grain(seed, 3) - 0.5) * 40);
    picture.fill(x, y, width, height, i % 5 ? colour(ramps[(i + frame) % 4], i % 2 ? Light : Shadow) : black);
  }
}

void paintRipple(Image& picture, int frame)
{
  double time = frame / 12.0;
  for (int ring = 0; ring < 2; ring++) {
    // The rings are half a cycle apart and twelve frames make one cycle, so the last frame leads
    // back into the first.
    double grown = std::fmod(time + ring * 0.5, 1.0), radius = 16 + 42 * grown;
    for (int y = 0; y < picture.height; y++)
      for (int x = 0; x < picture.width; x++) {
        // Rows count three times, which flattens the circle: a radius of 58 across is only about
        // 19 down.
        double distance = std::hypot(x - 64, (y - 22) * 3.0);
        // The band thins as the ring spreads. 1.1 instead of 1 keeps a fine line to the end.
        if (std::fabs(distance - radius) < 5.5 * (1.1 - grown)) picture.at(x, y) = grown < 0.5 ? white : rgb(0xaae0f0);
      }
  }
}

void paintFlare(Image& picture, int frame)
{
  // The size steps through 19, 18, 17 and 16 and springs back, so eight frames hold two pulses.
  paintHeat(picture, 20, 20, Gold,
            [&](double x, double y) { return starHeat(x, y, 19 - frame % 4, 8, frame * 0.2) * 0.8; });
}

void paintHealing(Image& picture, int frame)
{
  for (int i = 0; i < 7; i++) {
    // The signs start a seventh of a cycle apart, and each is back at the bottom after twelve
    // frames, so the loop has no seam.
    double time = std::fmod(frame / 12.0 + i / 7.0, 1.0);
    int x = 4 + int(grain(i) * 34), y = 46 - int(time * 44);
    drawOutlinedSign(picture, x, y, "plus", time > 0.7 ? colour(Lime, Light) : white,
                     colour(Green, time > 0.7 ? Base : Shadow));
  }
}

void paintSparkle(Image& picture, int frame)
{
  // Counting from 1 to 6 out of 7 leaves out both zeros of the sine, so no frame is empty: 3.0,
  // 5.5, 6.8 and back the same way.
  double size = 7 * std::sin((frame + 1) / 7.0 * pi);
  paintHeat(picture, 8, 8, Yellow, [&](double x, double y) { return starHeat(x, y, size + 0.5, 4, pi / 4) * 1.6; });
}

void paintConfetti(Image& picture, int frame)
{
  constexpr Ramp ramps[] = {Red, Yellow, Green, Blue, Magenta, Orange, Cyan};
  for (int i = 0; i < 60; i++) {
    // Negative angles throw upwards, since rows count down the picture.
    double time = frame / 16.0, angle = -pi * (0.12 + 0.76 * grain(i)), speed = 50 + 60 * grain(i, 1);
    double x = 60 + std::cos(angle) * speed * time + 4 * std::sin(time * 9 + i);
    // The throw is linear in time, the fall grows with its square. A piece thrown straight up at
    // 80 peaks near frame 10, about 48 pixels above its start.
    double y = 100 + std::sin(angle) * speed * 1.9 * time + 120 * time * time;
    bool edge = int(time * 14 + i) % 3 == 0; // it turns in the air
    picture.fill(int(x), int(y), edge ? 1 : 3, edge ? 3 : 2, colour(ramps[i % 7], i % 2 ? Base : Light));
  }
}

void paintDust(Image& picture, int frame)
{
  // Four puffs slide apart: the outer two by 3 pixels a frame, the inner two by 1.
  for (int i = 0; i < 4; i++)
    for (int y = -6; y <= 6; y++)
      for (int x = -6; x <= 6; x++) {
        double radius = (3.2 + i % 2) * (1 + frame * 0.12);
        // The dust thins by losing pixels as the threshold climbs from 0 to 0.7. The grain doesn't
        // depend on the frame, so a hole stays open.
        if (std::hypot(x, y) < radius && grain(x * 7 + i, y) > frame * 0.14)
          picture.set(20 + x + (i * 2 - 3) * (2 + frame), 20 + y - frame / 2 - i % 2 * 2,
                      colour(Cream, y < -1 ? Light : Base));
      }
}

// Which arrows stand side by side: sword, orb, shield in steel, shield in cyan, star.
void paintChange(Image& picture, int frame)
{
  struct Value {
    std::string_view sign;
    Ramp ramp;
  };
  constexpr Value attack{"sword", Red}, special{"orb", Violet}, defence{"shield", Steel}, guard{"shield", Cyan},
      critical{"star", Gold};
  struct Change {
    int frame;
    Value values[2];
    // A row with a single entry gets 0 for the second, which also tells the painter to centre the
    // one sign.
    int ups[2]; // 1 rises, -1 falls, 0 is not there
  };
  static const Change changes[] = {{0, {attack}, {1}},
                                   {1, {attack}, {-1}},
                                   {2, {special}, {1}},
                                   {3, {special}, {-1}},
                                   {4, {defence}, {1}},
                                   {5, {defence}, {-1}},
                                   {6, {guard}, {1}},
                                   {7, {guard}, {-1}},
                                   {8, {attack, special}, {1, 1}},
                                   {9, {attack, special}, {-1, -1}},
                                   {10, {defence, guard}, {1, 1}},
                                   {11, {defence, guard}, {-1, -1}},
                                   {12, {attack, defence}, {1, -1}},
                                   {13, {attack, defence}, {-1, 1}},
                                   {14, {special, guard}, {1, -1}},
                                   {15, {special, guard}, {-1, 1}},
                                   {16, {attack, defence}, {1, 1}},
                                   {17, {attack, defence}, {-1, -1}},
                                   {18, {critical}, {1}},
                                   {19, {critical}, {-1}},
                                   {20, {attack, critical}, {1, 1}},
                                   {21, {special, critical}, {1, 1}},
                                   {22, {special, defence}, {-1, -1}},
                                   {23, {special, defence}, {1, 1}}};
  // The row is found by its place, so the rows must stay in the order of their numbers, one for
  // each of the sprite's 24 frames.
  const Change& change = changes[frame];
  for (int i = 0; i < 2; i++) {
    if (!change.ups[i]) continue;
    int x = change.ups[1] ? 2 + i * 23 : 14;
    bool rises = change.ups[i] > 0;
    Colour arrow = rises ? colour(Lime, Light) : colour(Red, Light),
           line = rises ? colour(Green, Outline) : colour(Red, Outline);
    drawOutlinedSign(picture, x, 5, change.values[i].sign, colour(change.values[i].ramp, Light),
                     colour(change.values[i].ramp, Outline));
    for (int row = -1; row < 9; row++)
      for (int column = -5; column <= 5; column++) {
        // Counted from the tip, rows 0 to 3 widen the head to 7 pixels and the rest is a shaft of
        // 3. A falling arrow counts from below, so its row 7 gives 0, the tip. Rows -1 and 8 hold
        // only outline.
        int down = rises ? row : 7 - row, wide = down < 4 ? down : 1;
        if (std::abs(column) <= wide + 1)
          picture.set(x + 15 + column, 6 + row, row < 0 || row > 7 || std::abs(column) > wide ? line : arrow);
      }
  }
}

void paintIce(Image& picture, int frame)
{
  drawBuilt(easel(), picture, {0.3, 0.12}, 30, 56, [&](Canvas& c) {
    for (int i = 0; i < 6; i++) {
      // The crystals lean outwards by up to 0.8, and the outermost lose 8 of their height for it.
      double lean = (i - 2.5) * 0.32, tall = 26 + 18 * grain(i) - std::fabs(lean) * 10;
      drawCrystal(c, {(i - 2.5) * 6, 0, i % 2 * 4.0}, {(i - 2.5) * 6 + std::sin(lean) * tall, tall, i % 2 * 4.0}, 6,
                  i % 2 ? Ice : Cyan);
    }
  });
  // This must follow the building: painted pixels get 0xb0 as their top byte, while empty ones
  // have to stay 0 or the background would be filled too.
  for (Colour& pixel : picture.pixels) pixel = pixel ? (pixel & 0xffffff) | 0xb0000000 : 0;
  // The glints come after that step, so it doesn't touch them. They show in odd frames only and
  // blink.
  if (frame % 2) picture.set(18, 20, white), picture.set(40, 30, white);
}

void paintParalysis(Image& picture, int frame)
{
  paintHeat(picture, 24, 24, Yellow, [&](double x, double y) {
    double heat = 0;
    for (int arc = 0; arc < 3; arc++) {
      // The jag changes in steps 5 pixels wide. Adding 30 keeps the quotient positive, as
      // truncation would otherwise join the two steps around 0. The 9 between arcs gives each its
      // own grains: 2 to 9, then 11 to 18.
      double height = (arc - 1) * 13 + 3 * std::sin(frame * 2.1 + arc),
             jag = 4 * (grain(int((x + 30) / 5) + arc * 9, frame) - 0.5);
      if (std::fabs(x) < 20 - 3 * arc) heat = std::max(heat, 0.8 - std::fabs(y - height - jag) / 2.2);
    }
    return heat;
  });
}

void paintNews(Image& picture, int frame)
{
  // The frame picks the sign directly, so this list and the three frames of spr_OW_Balloons must
  // change together.
  constexpr std::pair<std::string_view, Colour> signs[] = {
      {"news", rgb(0xd63a2f)}, {"chat", rgb(0x4a2618)}, {"query", rgb(0x2a58b8)}};
  drawNewsBalloon(picture, 9, 21, signs[frame].first, signs[frame].second);
}

// The level is the number of spikes on the back, and it raises the last factor given to drawBuilt
// from 1.05 at level 1 to 1.25 at level 3.
struct Bug {
  Ramp shell, light;
  int level;
};
// Only whether the frame is even or odd matters, so four frames show two poses in turn. The bob
// lifts the body and the upper legs, while the feet stay at height 0.
void paintBug(Image& picture, const Bug& bug, int frame)
{
  drawBuilt(
      easel(), picture, {0.5, 0.3}, 16, 27,
      [&](Canvas& c) {
        double bob = frame % 2 * 0.8;
        for (int leg = -1; leg <= 1; leg++)
          for (double side : {-1.0, 1.0}) {
            // The middle pair steps against the outer two: in frame 0 it goes back 0.6 while they
            // reach forward 1.2. A remainder of -1 counts as odd too.
            double step = (leg + frame) % 2 ? 1.2 : -0.6;
            c.chain({},
                    {{leg * 3.0, 4 + bob, side * 3, 0.8},
                     {leg * 4.0, 5.4 + bob, side * 7, 0.8},
                     {leg * 4.4 + step, 0, side * 8, 0.4}},
                    matte(Char), 0.5);
          }
        c.ellipsoid({.origin = {-1, 6 + bob, 0}}, {6.4, 4.8, 5}, glossy(bug.shell), 0.5);
        c.ball({5, 6 + bob, 0, 3.2}, glossy(Char), 0.5);
        for (double side : {-1.0, 1.0}) c.ball({7, 7 + bob, side * 1.7, 1.3}, glossy(bug.light, 1), 0.3);
        for (int i = 0; i < bug.level; i++)
          drawSpike(c, {-4.0 + i * 3.4, 10 + bob, 0, 1.4}, {-5.4 + i * 3.4, 14.5 + bob, 0}, glossy(bug.light));
        for (double side : {-1.0, 1.0})
          c.capsule({6, 8.6 + bob, side, 0.5}, {9.6, 12 + bob, side * 3, 0.4}, matte(bug.light), 0.3);
      },
      0.95 + bug.level * 0.1);
}

// Colours and level are captured by value, since the painter outlives this call. The origin
// repeats the 16 and 27 that paintBug builds around.
SpriteRow bug(Ramp shell, Ramp light, int level)
{
  return {.size = {32, 32}, .origin = {16, 27}, .frames = 4, .paint = [=](Image& picture, int frame) {
            paintBug(picture, {shell, light, level}, frame);
          }};
}
// The 14 stands here twice and both must agree, or the column would not close on its last frame.
SpriteRow column(Ramp ramp)
{
  return {.size = {76, 120}, .origin = {38, 112}, .frames = 14, .paint = [=](Image& picture, int frame) {
            paintColumn(picture, ramp, frame, 14);
          }};
}
// paintEvolution divides by 29, so the count must stay at 30 for time to end at exactly 1.
SpriteRow evolution(Ramp ramp)
{
  return {.size = {220, 220}, .origin = {110, 110}, .frames = 30, .paint = [=](Image& picture, int frame) {
            paintEvolution(picture, ramp, frame);
          }};
}
// Some of these painters have their middle written in as fixed numbers, as paintRipple does with
// 64 and 22, so size and painter must change together.
SpriteRow centred(int width, int height, int frames, void (*paint)(Image&, int))
{
  return {.size = {width, height}, .origin = {width / 2.0, height / 2.0}, .frames = frames, .paint = paint};
}

}

// clang-format off
const Sprite spr_TeleportFX = define<spr_TeleportFX>(column(Cyan)), spr_summonFX = define<spr_summonFX>(column(Violet));
const Sprite spr_Evolution_FX = define<spr_Evolution_FX>(evolution(Yellow)), spr_Dark_Evolution_FX = define<spr_Dark_Evolution_FX>(evolution(Purple));
const Sprite spr_DataLoss = define<spr_DataLoss>(centred(20, 24, 8, paintCrumb));
const Sprite spr_GlitchFX = define<spr_GlitchFX>(centred(48, 48, 6, paintGlitch));
const Sprite spr_water_ripple = define<spr_water_ripple>(centred(128, 44, 12, paintRipple));
const Sprite spr_ItemFlare_FX = define<spr_ItemFlare_FX>(centred(40, 40, 8, paintFlare));
const Sprite spr_OW_Balloons = define<spr_OW_Balloons>({.size = {19, 22}, .origin = {9, 21}, .frames = 3, .paint = paintNews});
const Sprite spr_Heal_FX = define<spr_Heal_FX>(centred(48, 56, 12, paintHealing));
const Sprite spr_Sparkle = define<spr_Sparkle>(centred(16, 16, 6, paintSparkle));
const Sprite spr_Confetti = define<spr_Confetti>(centred(120, 160, 16, paintConfetti));
const Sprite spr_Dust = define<spr_Dust>({.size = {40, 28}, .origin = {20, 24}, .frames = 6, .paint = paintDust});
const Sprite spr_Stat_FX = define<spr_Stat_FX>(centred(50, 20, 24, paintChange));
const Sprite spr_Frozen_FX = define<spr_Frozen_FX>({.size = {60, 60}, .origin = {30, 56}, .frames = 2, .paint = paintIce});
const Sprite spr_Paralysis_FX = define<spr_Paralysis_FX>(centred(48, 48, 4, paintParalysis));

const Sprite spr_Bit_Bug_01 = define<spr_Bit_Bug_01>(bug(Gold, Yellow, 1)), spr_Bit_Bug_02 = define<spr_Bit_Bug_02>(bug(Orange, Yellow, 2)), spr_Bit_Bug_03 = define<spr_Bit_Bug_03>(bug(Crimson, Yellow, 3));
const Sprite spr_Memory_Bug_01 = define<spr_Memory_Bug_01>(bug(Cyan, White, 1)), spr_Memory_Bug_02 = define<spr_Memory_Bug_02>(bug(Blue, Cyan, 2)), spr_Memory_Bug_03 = define<spr_Memory_Bug_03>(bug(Navy, Cyan, 3));
const Sprite spr_Energy_Bug_01 = define<spr_Energy_Bug_01>(bug(Lime, Yellow, 1)), spr_Energy_Bug_02 = define<spr_Energy_Bug_02>(bug(Green, Lime, 2)), spr_Energy_Bug_03 = define<spr_Energy_Bug_03>(bug(Teal, Lime, 3));
const Sprite spr_Return_Bug_01 = define<spr_Return_Bug_01>(bug(Pink, White, 1)), spr_Return_Bug_02 = define<spr_Return_Bug_02>(bug(Magenta, Pink, 2)), spr_Return_Bug_03 = define<spr_Return_Bug_03>(bug(Purple, Magenta, 3));
// clang-format on
