// Fire, water, wind and shadow.
#include "art/elements/stuff.h"

namespace art::elements {
namespace {

// Round at its root, and waving ever more towards its tip.
Knots tongueOf(const Paint& p, double length, double radius, double waves)
{
  // The width is the lesser of two lines, one rising from the root and one falling to the tip.
  // They cross near s = 0.16, where the tongue is thickest, about 0.97 of `radius`; the added 0.2
  // keeps the tip from vanishing.
  return along(12, [&](double s) {
    // The factor s holds the root still. Time is subtracted from the phase, so the waves run
    // outwards.
    double sway = std::sin(s * 7 - p.time * 0.6 + p.dice(0) * 6) * s * waves;
    return Knot{{s * length, sway}, radius * std::min(0.6 + s * 2.5, 1.2 * (1 - s)) + 0.2};
  });
}

// ---- fire -----------------------------------------------------------------------------------------------------------

void flame(const Brush& b, const Paint& p, double r)
{
  // The turn by pi / 2 points the tongue's length upwards. Rooted half of r below the middle, it
  // ends 2.1 r above it.
  b.upright({}).at({0, -r * 0.5}, pi / 2).glowingLine(tongueOf(p, r * 2.6, r * 0.8, r * 0.35), p.ink);
}
void fireTongue(const Brush& b, const Paint& p, double length, double r)
{
  b.glowingLine(tongueOf(p, length, r * 1.3, r * 0.8), p.ink);
  double flown = p.round(p.seed, 5, 8);
  // A scrap torn off the tip goes from 0.9 to 1.2 of the length and shrinks to nothing on the way,
  // so it can begin again unseen.
  b.glowingCloud({{{length * (0.9 + 0.3 * flown), r * p.around(1)}, r * 0.4 * (1 - flown)}}, p.ink);
}
void fireball(const Brush& b, const Paint& p, double r)
{
  Knots cloud{{{}, r * 0.9}};
  for (int i = 0; i < 14; i++) {
    double s = p.round(i, 14, 9);
    // Puffs stand 2.4 radians apart, close to the golden angle, which spreads them evenly. They
    // drift out, rise with the square of s and shrink: at s = 0.5 a puff is 0.75 r away, lifted by
    // 0.175 r, with a radius of 0.25 r.
    cloud.push_back({polar(r * (0.45 + 0.6 * s), i * 2.4) + Point{0, r * s * s * 0.7}, r * 0.5 * (1 - s)});
  }
  // Levelled first, for the lift in the cloud must go up whichever way the ball flies.
  b.upright({}).glowingCloud(cloud, p.ink);
}
void firePillar(const Brush& b, const Paint& p, double r, double height)
{
  Knots cloud;
  for (int i = 0; i < 60; i++) {
    double s = p.round(i, 60, 13), aside = p.around(i) * r * (0.7 - 0.35 * s) + std::sin(s * 7 + i) * r * 0.1;
    // Puffs in the middle climb to 1.25 of the height, those with `around` at 1 or -1 only to 0.8,
    // which rounds off the top. Fading thins the puffs and leaves their paths alone.
    cloud.push_back({{aside, s * height * (1.25 - 0.45 * std::abs(p.around(i)))}, r * 0.42 * (1 - s) * p.fading()});
  }
  b.glowingCloud(cloud, p.ink);
}
void flamethrower(const Brush& b, const Paint& p, double length, double r)
{
  Knots cloud;
  // More puffs for a longer flame, lest gaps open: a length of 40 gets 22.
  int count = 12 + int(length / 4);
  for (int i = 0; i < count; i++) {
    double s = p.round(i, count, 11), wide = r * (0.45 + s);
    // The last factor is 1 until s = 0.875 and then falls to 0, so that a puff shrinks away at the
    // far end instead of blinking out.
    cloud.push_back(
        {{s * length, p.around(i) * wide * 0.8}, wide * (0.5 + 0.4 * p.dice(i + 99)) * std::min(1., 8 - 8 * s)});
  }
  b.glowingCloud(cloud, p.ink);
}

// ---- water ----------------------------------------------------------------------------------------------------------

void droplet(const Brush& b, const Paint& p, double r)
{
  b.glowingLine({{{-r * 1.5, 0}, 0.3}, {{}, r * 0.7}}, {p.ink.edge, p.ink.body, p.ink.body, p.ink.light});
  // The glint is put on a levelled brush and so stays at the upper right however the drop is
  // turned.
  b.upright({}).disc({r * 0.15, r * 0.3}, r * 0.25, white);
}
void jet(const Brush& b, const Paint& p, double length, double r)
{
  Knots run = along(10, [&](double s) {
    return Knot{{s * length, std::sin(s * 5 - p.time * 0.5 + p.seed) * r * 0.5 * s}, r * (0.45 + 0.35 * s)};
  });
  b.glowingLine(run, p.ink);
  Knots foam;
  // Foam is set around the last knot, not around the bare length, so it follows the swaying end of
  // the jet.
  for (int i = 0; i < 4; i++)
    foam.push_back({run.back().at + polar(r * 0.7, i * 1.7 + p.time * 0.4), r * (0.4 + 0.25 * p.dice(i))});
  b.litCloud(foam, pale(Cyan));
}
void bubble(const Brush& b, const Paint& p, double r)
{
  Brush level = b.upright({});
  double wobble = std::sin(p.time * 0.6) * r * 0.12;
  // Two equal discs slide apart and together again; their common outline swells sideways from 0.92
  // r to at most 1.04 r.
  level.glowingCloud({{{wobble, 0}, r * 0.92}, {{-wobble, 0}, r * 0.92}},
                     {p.ink.edge, p.ink.light, p.ink.body, p.ink.body});
  level.line(sweep({}, r * 0.68, r * 0.68, 2.8, 1.3, r * 0.12), white);
  level.line(sweep({}, r * 0.45, r * 0.4, p.time * 0.3, p.time * 0.3 + 3, r * 0.1), p.ink.light);
}
void geyser(const Brush& b, const Paint& p, double r, double height)
{
  double wide = r * 0.42 * p.fading();
  b.glowingLine(
      along(12,
            [&](double s) {
              // The square is 0.25 at both ends and 0 halfway, which makes a waist: 1.1 of `wide`
              // at foot and top, 0.85 between, before the ripple that climbs with time.
              return Knot{{0, s * height}, wide * (0.85 + (s - 0.5) * (s - 0.5) + 0.1 * std::sin(s * 14 - p.time))};
            }),
      p.ink);
  Knots foam;
  for (int i = 0; i < 12; i++) {
    double s = p.round(i, 12, 14), side = i % 2 ? 1 : -1, rise = p.round(i, 12, 7) * height * 0.85;
    // A streak starts no higher than 0.85 of the height and is 0.15 long, so it ends within the
    // column.
    b.line({{{p.around(i) * wide * 0.7, rise}, 0.6}, {{p.around(i) * wide * 0.7, rise + height * 0.15}, 0.9}}, white);
    // The drop leaves the top, peaks at about 1.04 of the height near s = 0.18 and comes down to
    // 0.1. Its angle goes from slanting outwards to straight down.
    droplet(b.at({side * r * (0.4 + 0.7 * s), height * (1 + 0.5 * s - 1.4 * s * s)}, -pi / 2 + side * (1 - s)), p, 4);
    foam.push_back({{side * r * 0.65 * s, height * (1.05 + 0.2 * s - 0.35 * s * s)}, wide * (0.7 - 0.4 * s)});
    foam.push_back({{side * r * s, 2}, wide * 0.6 * (1.1 - s)});
  }
  b.litCloud(foam, pale(Cyan));
}
void torrent(const Brush& b, const Paint& p, double length, double r)
{
  // The phase counts real distance, s * length, and not the share s, so a ripple is about 70 long
  // in short and long torrents alike.
  auto wave = [&](double s) { return std::sin(s * length * 0.09 - p.time * 0.8); };
  b.glowingLine(along(24, [&](double s) { return Knot{{s * length, wave(s) * r * 0.3}, r * (0.6 + 0.4 * s)}; }), p.ink);
  Knots foam;
  for (int i = 0; i < 14; i++) {
    double s = p.round(i, 14, 12), side = i % 2 ? 1 : -1;
    // Foam takes the same `wave` as the water and so keeps to the banks as they swing.
    foam.push_back({{s * length, wave(s) * r * 0.3 + side * r * (0.5 + 0.4 * s)}, r * (0.2 + 0.3 * p.dice(i))});
    // Numbers 0, 3, 6, 9 and 12 throw a drop; they alternate between even and odd, and so do the
    // sides.
    if (i % 3 == 0) droplet(b.at({s * length, side * r * (1 + 1.5 * s)}, side * 0.4), p, r * 0.45);
  }
  b.litCloud(foam, pale(Cyan));
}

// ---- wind -----------------------------------------------------------------------------------------------------------

void eddy(const Brush& b, const Paint& p, double r)
{
  b.glowingLine(along(10,
                      [&](double s) {
                        return Knot{polar(r * (0.2 + s), s * 6 - p.time * 0.5), 0.3 + r * 0.22 * std::sin(s * pi)};
                      }),
                p.ink);
}
void gust(const Brush& b, const Paint& p, double length, double r) // ends in a curl
{
  // The curl takes at most a third of the length, which leaves a short gust its straight part:
  // with r = 10 it is 14 for a length of 60, but 10 for a length of 30.
  double side = p.seed % 2 ? 1 : -1, curl = std::min(r * 1.4, length / 3);
  b.glowingLine(along(20,
                      [&](double s) {
                        // `turned` is negative on the straight run, the first 0.4 of the way, and
                        // goes from 0 to 1 on the curl.
                        double thick = 0.3 + r * 0.35 * std::sin(s * pi), turned = (s - 0.4) / 0.6;
                        if (turned < 0)
                          return Knot{{(length - curl) * s / 0.4, std::sin(s / 0.4 * pi) * side * -curl * 0.3}, thick};
                        // At `turned` = 0 this is (0, -curl), which the next line moves to (length
                        // - curl, 0), just where the straight run stops. If one half changes, the
                        // other must follow, or the line breaks.
                        Point round = polar(curl * (1 - 0.7 * turned), turned * (6 + std::sin(p.time * 0.4)) - pi / 2);
                        return Knot{{length - curl + round.x, side * (curl + round.y)}, thick};
                      }),
                p.ink);
}
void whirl(const Brush& b, const Paint& p, double r)
{
  for (int arm = 0; arm < 3; arm++)
    b.glowingLine(along(12,
                        [&](double s) {
                          return Knot{polar(r * (0.15 + s), arm * fullCircle / 3 + s * 3.4 - p.time * 0.55),
                                      r * 0.2 * std::sin(s * pi)};
                        }),
                  p.ink);
}
void tornado(const Brush& b, const Paint& p, double r, double height)
{
  auto middle = [&](double s) { return Point{std::sin(s * 4 + p.time * 0.3) * r * 0.18, s * height}; };
  for (int i = 0; i <= 10; i++) {
    // Width grows mostly with the square of s: 0.25 r at the foot, about 0.49 r halfway, 1.1 r at
    // the top.
    double s = i / 10., wide = r * (0.25 + 0.75 * s * s + 0.1 * s), from = p.time * 0.7 + i * 2.2;
    b.line(hoop(middle(s), wide, wide * 0.24, 0.7), p.ink.edge);
    b.glowingLine(sweep(middle(s), wide, wide * 0.24, from, from + 4.4, height * 0.04 * p.fading()), p.ink);
  }
}
void vortex(const Brush& b, const Paint& p, double length, double r)
{
  for (double side : {-0.5, 0.5})
    b.glowingLine({{{}, 0.3}, {{length * 0.6, side * r}, 1.2}, {{length, side * r * 2}, 0.3}}, p.ink);
  int count = 3 + int(length / 16);
  for (int i = 0; i < count; i++) {
    double s = p.round(i, count, 22), wide = r * (0.7 + 1.4 * s), from = p.time * 0.7 + i * 2;
    // Narrow along the beam and wide across it, the rings look as if seen from the side.
    b.glowingLine(sweep({s * length, 0}, wide * 0.4, wide, from, from + 5, r * 0.26), p.ink);
  }
}

// ---- shadow ---------------------------------------------------------------------------------------------------------

void glare(const Brush& b, double r)
{
  for (double side : {-1, 1})
    b.polygon({{side * r * 0.12, -r * 0.1}, {side * r * 0.75, r * 0.42}, {side * r * 0.55, -r * 0.2}},
              colour(Yellow, Light));
}
void bat(const Brush& b, const Paint& p, double r)
{
  Brush level = b.upright({});
  double flap = std::sin(p.time * 0.9 + p.seed) * r * 0.7;
  Corners shape{{0, -r * 0.7}};
  for (Point corner : {Point{r * 0.5, -r * 0.2},
                       {r, flap * 0.5 - r * 0.4},
                       {r * 1.6, flap},
                       {r * 0.9, r * 0.6 + flap * 0.5},
                       {r * 0.4, r * 0.2},
                       {r * 0.35, r * 0.8},
                       {0, r * 0.4}}) {
    // The list holds the right half from the bottom up. Adding a corner at the back and its mirror
    // image at the front keeps the outline in order all the way round.
    shape.push_back(corner);
    shape.insert(shape.begin(), {-corner.x, corner.y});
  }
  level.outlined(shape, p.ink.light, p.ink.edge);
  if (r > 3) glare(level, r * 0.6);
}
void tendril(const Brush& b, const Paint& p, double length, double r)
{
  b.glowingLine(along(16,
                      [&](double s) {
                        double sway = std::sin(s * 8 - p.time * 0.35 + p.dice(0) * 6) * r * 1.3 * s;
                        return Knot{{s * length, sway}, r * std::min(0.5 + 3 * s, 1.1 - s)};
                      }),
                p.ink);
}
void blackHole(const Brush& b, const Paint& p, double r)
{
  Knots cloud{{{}, r * 0.9}};
  // Six arms of three puffs: i / 3 is whole and tells the arm, i % 3 the place in it. Number 7 is
  // the middle puff of the third arm, 0.92 r out and 0.2 r in radius.
  for (int i = 0; i < 18; i++)
    cloud.push_back(
        {polar(r * (0.7 + i % 3 * 0.22), i / 3 * pi / 3 + i % 3 * 0.3 - p.time * 0.25), r * (0.3 - i % 3 * 0.1)});
  b.glowingCloud(cloud, p.ink);
  glare(b.upright({}), r * 0.75);
}
void phantom(const Brush& b, const Paint& p, double r, double height)
{
  double head = r * 0.42 * p.fading();
  Point face{std::sin(p.time * 0.2) * r * 0.08, height - head * 0.6};
  Knots cloud{{face, head}};
  for (int i = 0; i < 24; i++) {
    double s = p.round(i, 24, 20);
    cloud.push_back({{p.around(i) * r * (0.7 - 0.5 * s), s * face.y}, head * (0.4 + 0.4 * s)});
  }
  for (double side : {-1, 1}) {
    Point hand{side * r * 0.8, face.y * (0.8 + 0.08 * std::sin(p.time * 0.3))};
    // The elbow hangs at 0.55 of the face's height, below both shoulder and hand, so the arms look
    // raised.
    b.glowingLine({{{0, face.y * 0.7}, head * 0.5}, {{side * r * 0.65, face.y * 0.55}, head * 0.3}, {hand, head * 0.3}},
                  p.ink);
    for (int finger : {-1, 0, 1})
      b.glowingLine({{hand, head * 0.2}, {hand + polar(head, pi / 2 + finger * 0.6 - side * 0.2), 0.3}}, p.ink);
    b.glowingLine(
        {{face + Point{side * head * 0.6, head * 0.5}, head * 0.35}, {face + Point{side * head, head * 1.6}, 0.3}},
        p.ink);
  }
  // Painted after arms and horns, the body hides where they begin; the eyes come last, on top.
  b.glowingCloud(cloud, p.ink);
  glare(b.at(face), head);
}
void darkRay(const Brush& b, const Paint& p, double length, double r)
{
  b.glowingLine(along(30,
                      [&](double s) {
                        return Knot{{s * length, 0}, r * (0.8 + 0.25 * std::sin(s * length * 0.25 - p.time * 1.2))};
                      }),
                p.ink);
  for (int i = 0; i < 5; i++) {
    double s = p.round(i, 5, 18);
    bat(b.at({s * length, std::sin(s * 8 + i * 2) * r * 2}), p.numbered(i), r * 0.6);
  }
  blackHole(b.at({length, 0}), p, r * 1.4);
}

}

// The order counts. First and third take one radius, the other three take two numbers, so a swap
// within either kind still compiles. Mind that the fourth wants radius before height, while the
// second and fifth want length before radius.
const Stuff fire{flame, fireTongue, fireball, firePillar, flamethrower, 1};
const Stuff water{droplet, jet, bubble, geyser, torrent, 0.8};
const Stuff wind{eddy, gust, whirl, tornado, vortex, 0};
const Stuff shadow{bat, tendril, blackHole, phantom, darkRay, 0.8};

}
