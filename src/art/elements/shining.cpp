// Light, thunder, and the sheer force of those who have no element.
#include "art/elements/stuff.h"

namespace art::elements {
namespace {

constexpr double sky = 240; // above the floor: out of view

void shine(const Brush& b, const Paint& p, int points, double outer, double inner)
{
  // The smaller star in the core tone must come second, or the body would cover it.
  b.outlined(star(points, outer, inner), p.ink.body, p.ink.edge);
  b.polygon(star(points, outer * 0.65, inner * 0.6), p.ink.core);
}

// ---- light ----------------------------------------------------------------------------------------------------------

void twinkle(const Brush& b, const Paint& p, double r)
{
  // Only the outer corners pulse, between r and 1.6 r; the inner ones stay at 0.38 r, so the
  // spikes lengthen without the middle swelling.
  shine(b.upright({}), p, 4, r * (1.3 + 0.3 * std::sin(p.time + p.seed)), r * 0.38);
}
void ray(const Brush& b, const Paint& p, double length, double r)
{
  b.glowingLine({{{}, 0.3}, {{length * 0.7, 0}, r * (0.7 + 0.15 * std::sin(p.time + p.seed))}, {{length, 0}, 0.3}},
                p.ink);
  twinkle(b.at({length, 0}), p, r * 0.7);
}
void sun(const Brush& b, const Paint& p, double r)
{
  shine(b.at({}, p.time * 0.08), p, 8, r * 1.35, r * 0.6);
  // At 0.62 r the disc reaches just past the star's inner corners at 0.6 r and covers the notches
  // between the rays.
  b.glowingCloud({{{}, r * 0.62}}, p.ink);
}
void shaft(const Brush& b, const Paint& p, double r, double height) // from the sky
{
  // The tremble is one unit either way whatever the radius, so it shows most on a narrow shaft.
  double half = r * 0.42 * p.strength() + std::sin(p.time * 1.3);
  // Paints one half of the rings, from angle `from` onwards. The far half (0) goes before the beam
  // and the near half (pi) after it, so the rings seem to go round it. The extra 0.4 at both ends
  // lets the halves overlap without a seam.
  auto halos = [&](double from) {
    for (int i = 0; i < 3; i++) {
      double s = p.round(i, 3, 20), wide = r * (1 - 0.35 * s);
      b.glowingLine(sweep({0, 4 + s * height * 1.2}, wide, wide * 0.2, from - 0.4, from + pi + 0.4, 2.4 * p.fading()),
                    p.ink);
    }
  };
  halos(0);
  b.glowingLine({{{}, half}, {{0, sky}, half * 0.7}}, p.ink);
  halos(pi);
  for (int i = 0; i < 6; i++)
    twinkle(b.at({p.around(i) * r, p.round(i, 6, 18) * height * 1.3}), p.numbered(i), 4 * p.fading());
}
void sunbeam(const Brush& b, const Paint& p, double length, double r)
{
  b.glowingLine({{{}, r * 0.6}, {{length, 0}, r + std::sin(p.time * 1.3)}}, p.ink);
  // Up to three hoops, at 16, 32 and 48, as far as the beam reaches: a length of 40 has two. They
  // shrink from 2.3 r to 1.5 r.
  for (int i = 1; i <= 3 && i * 16 < length; i++)
    b.glowingLine(hoop({i * 16., 0}, r * 0.4, r * (2.7 - i * 0.4), 1), p.ink);
  for (int i = 0; i < 5; i++)
    twinkle(b.at({p.round(i, 5, 14) * length, p.around(i) * r * 2.4}), p.numbered(i), r * 0.5);
  twinkle(b, p, r * 1.6);
}

// ---- thunder --------------------------------------------------------------------------------------------------------

// Takes another way every other step.
Knots zigzag(const Paint& p, double length, double radius, double swing)
{
  // A piece is about 13 long, but there are at least four: a length of 78 has six. `flicker`
  // changes every second step and picks a new set of dice, which makes the path jump.
  int pieces = std::max(4, int(length / 13)), i = 0, flicker = int(p.time / 2) * 53;
  return along(pieces, [&](double s) {
    // i counts the calls, so this relies on `along` asking for its knots in order, once each. The
    // first and last knot stay on the line, so that a bolt starts and ends exactly where it was
    // sent.
    double aside = i == 0 || i == pieces ? 0 : (i % 2 ? swing : -swing) * (0.3 + p.dice(flicker + i));
    // A shift of at most 0.4 of a piece cannot make a knot overtake its neighbour, even if both
    // move towards each other.
    double early = aside == 0 ? 0 : p.around(flicker + i + 25) * length / pieces * 0.4;
    i++;
    return Knot{{s * length + early, aside}, radius * (1.1 - 0.7 * s)};
  });
}
void spark(const Brush& b, const Paint& p, double r)
{
  double flip = int(p.time / 2 + p.seed) % 2 ? r : -r;
  b.outlined({{-r * 1.5, flip * 0.5},
              {r * 0.15, flip * 0.7},
              {0, flip * 0.1},
              {r * 1.5, -flip * 0.5},
              {-r * 0.4, -flip * 0.6},
              {-r * 0.2, 0}},
             p.ink.light, p.ink.edge);
}
void bolt(const Brush& b, const Paint& p, double length, double r)
{
  // Swing is held to 0.16 of the length, lest a short bolt be wider than it is long: length 30 and
  // r = 10 give 4.8. The 0.8 keeps thin bolts visible.
  b.glowingLine(zigzag(p, length, 0.8 + r * 0.3, std::min(r, length * 0.16)), p.ink);
}
void ballLightning(const Brush& b, const Paint& p, double r)
{
  // 1.26 is about a fifth of a circle. The whole-number turn jumps every second step, together
  // with the flicker in `zigzag`.
  for (int i = 0; i < 5; i++) bolt(b.at({}, i * 1.26 + int(p.time / 2)), p.numbered(i), r * 1.6, r * 0.25);
  shine(b.at({}, int(p.time / 2)), p, 7, r * 0.85, r * 0.55);
}
void forked(const Brush& b, const Paint& p, double length, double r)
{
  Knots trunk = zigzag(p, length, r * 0.55, r * 1.1);
  // Odd knots between the two ends get a branch, leaning left and right by turns: of seven knots,
  // 1, 3 and 5. The trunk is painted afterwards and covers their roots.
  for (size_t i = 1; i + 1 < trunk.size(); i += 2)
    bolt(b.at(trunk[i].at, (i % 4 == 1 ? 0.7 : -0.7)), p.numbered(int(i)), r * 3.6, r * 0.35);
  b.glowingLine(trunk, p.ink);
}
void thunderbolt(const Brush& b, const Paint& p, double r, double height)
{
  // A height of 50 gives 100; from about 92 on the cloud stays at 150. The bolt's length is this
  // same `top`, so it strikes the floor.
  double top = std::min(height * 1.2 + 40, 150.);
  forked(b.at({0, top}, -pi / 2), p, top, (5 + r * 0.14) * p.fading());
  for (double side : {0.2, pi - 0.2}) bolt(b.at({0, 2}, side), p.numbered(side > 1), r * 1.1, 6 * p.fading());
  shine(b.at({}, int(p.time / 2)), p, 9, r * 0.55 * p.fading(), r * 0.25 * p.fading());
  Knots cloud;
  for (int i : {0, -2, 2, -1, 1})
    cloud.push_back({{i * r * 0.3, top + p.around(i) * 4}, (4 + r * (0.26 - std::abs(i) * 0.05)) * p.strength()});
  b.litCloud(cloud, solid(Char));
}
void discharge(const Brush& b, const Paint& p, double length, double r)
{
  // Another number gives this thinner bolt a path of its own beside the trunk of `forked`.
  bolt(b, p.numbered(99), length, r * 0.7);
  forked(b, p, length, r);
  ballLightning(b, p, r);
}

// ---- force ----------------------------------------------------------------------------------------------------------

void starlet(const Brush& b, const Paint& p, double r)
{
  shine(b.at({}, p.time * 0.25 + p.seed), p, 5, r * 1.2, r * 0.55);
}
void comet(const Brush& b, const Paint& p, double length, double r)
{
  b.glowingLine(along(8,
                      [&](double s) {
                        // The bow is 0 at both ends, so the tail always runs into the star.
                        return Knot{{s * length, std::sin(s * pi) * r * p.around(0)}, r * 0.6 * s};
                      }),
                p.ink);
  starlet(b.at({length, 0}), p, r * 1.1);
}
void orb(const Brush& b, const Paint& p, double r)
{
  b.glowingCloud({{{}, r * (0.85 + 0.06 * std::sin(p.time))}}, p.ink);
  b.at({}, 0.5).glowingLine(sweep({}, r * 1.4, r * 0.45, p.time * 0.5, p.time * 0.5 + 4.5, r * 0.12), p.ink);
}
void shockDome(const Brush& b, const Paint& p, double r, double height)
{
  for (int i = 0; i < 3; i++) {
    double s = p.round(i, 3, 14);
    b.glowingLine(hoop({}, r * (0.3 + 0.8 * s), height * (0.25 + 0.7 * s), r * 0.14 * (1 - s) * p.fading()), p.ink);
  }
  b.glowingCloud({{{}, r * 0.45 * p.strength()}}, p.ink);
  for (int i = 0; i < 7; i++) {
    double s = p.round(i, 7, 16);
    starlet(b.at({p.around(i) * r * (0.3 + s), height * s * (2.2 - s)}), p.numbered(i), 6 * p.fading());
  }
}
void roar(const Brush& b, const Paint& p, double length, double r)
{
  b.glowingLine({{{}, r * 0.5}, {{length, 0}, r * 0.3}}, p.ink);
  int count = 2 + int(length / 26);
  for (int i = 0; i < count; i++) {
    double s = p.round(i, count, 14), wide = r * (1 + 1.6 * s);
    // The arc covers only the side that faces forwards, and its middle lies back by half of
    // `wide`, which leaves the front just ahead of s * length.
    b.glowingLine(sweep({s * length - wide * 0.5, 0}, wide * 0.6, wide, -1.7, 1.5, r * 0.4), p.ink);
    if (i % 2) starlet(b.at({s * length, p.around(i) * wide * 1.3}), p.numbered(i), r * 0.55);
  }
}

}

const Stuff light{twinkle, ray, sun, shaft, sunbeam, 0.45};
const Stuff thunder{spark, bolt, ballLightning, thunderbolt, discharge, 0};
const Stuff force{starlet, comet, orb, shockDome, roar, 0.45};

}
