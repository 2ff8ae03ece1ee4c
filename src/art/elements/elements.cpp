/*
 * Composes the figures of an attack, such as blasts, beams and arcs, from a few parts that each
 * element supplies. A function turns its Cast into a Paint, which carries time, growth and chance,
 * takes the element's parts from stuffOf(), and places them with brushes derived from the one it
 * was given. wayOf() picks between variants for some figures. Nothing is kept between calls, so
 * motion comes from the time passed in, and the order of painting decides what lies on top.
 */
#include "art/elements/stuff.h"

namespace art::elements {
namespace {

// Each figure is made in one of a few ways; a maker's ways don't go together, so there are many kinds of maker.
enum Figure { Eruption = 1, Blast, Beam, Missile, Arc };
// The choice hangs on manner and figure but not on time, so a figure doesn't change its way
// halfway through. A grain of 0.5 gives 498, which with 4 ways is way 2.
int wayOf(const Cast& cast, Figure figure, int ways) { return int(grain(cast.manner, figure) * 997) % ways; }

// Blades of light glow, whatever the element is made of.
Ink gleamOf(const Paint& p)
{
  bool isDull = p.element == Element::Earth || p.element == Element::Wood;
  // Dull elements move each tone one place outwards and get a pale cream core, so the blade looks
  // brighter than their stuff.
  return isDull ? Ink{p.ink.body, p.ink.light, p.ink.core, colour(Cream, Light)} : p.ink;
}

void fountain(const Brush& b, const Paint& p, int count, double wide, double high, double radius)
{
  for (int i = 0; i < count; i++) {
    double s = p.round(i, count, 16), aside = (i % 2 ? wide : -wide) * (0.4 + 0.6 * p.dice(i));
    // Motes fly in a curve that peaks at 0.96 of `high` when s is 0.57 and is still at 0.4 of it
    // when s reaches 1.
    Point at{aside * s, high * s * (3.4 - 3 * s)};
    // The slope of that same curve, so a mote points along its flight. Change both lines together.
    double way = std::atan2(high * (3.4 - 6 * s), aside);
    stuffOf(p.element).mote(b.at(at, way), p.numbered(i), radius * (1 - 0.4 * s));
  }
}

// Streaks spread from one root, like a peacock's tail.
void fan(const Brush& b, const Paint& p, double r, double height)
{
  // From the outside in, so that the middle streak, the longest but for chance, lies on top.
  // Adding 3 makes the numbers run from 0 to 6.
  for (int i : {-3, 3, -2, 2, -1, 1, 0}) {
    double length = (height * (1.1 - std::abs(i) * 0.17)) * (0.85 + 0.2 * p.dice(i));
    stuffOf(p.element).streak(b.at({i * r * 0.1, -2}, pi / 2 - i * 0.3), p.numbered(i + 3), length,
                              (3 + r * 0.11) * p.fading());
  }
  fountain(b, p, 4, r * 1.2, height, 4 * p.fading());
}

// Streaks shoot up side by side, one after the other, leaning towards the foe.
void surge(const Brush& b, const Paint& p, double r, double height)
{
  for (int i = 5; i >= 0; i--) {
    // The streaks furthest ahead are the tallest and start last: number 5 begins at time 1 and is
    // full at 5, while number 0 starts at three quarters and is full at 1.
    double length = height * (0.4 + i * 0.13) * std::clamp((p.time + 3 - i * 0.8) / 4, 0., 1.);
    Brush root = b.at({r * (i * 0.3 - 0.95), -2}, 1.5 - i * 0.08 + 0.12 * p.around(i));
    if (length > 4) stuffOf(p.element).streak(root, p.numbered(i), length, (3 + r * 0.1) * p.fading());
  }
  fountain(b.at({r * 0.4, 0}), p, 4, r, height * 0.8, 4 * p.fading());
}

}

void drawEruption(const Brush& b, const Cast& cast, double radius)
{
  Paint p = paintOf(cast);
  // The cap is reached at a radius of about 65; larger eruptions grow wider but no taller.
  double height = std::min(28 + radius * 1.5, 125.) * p.grown();
  auto own = stuffOf(p.element).pillar;
  // The element's own pillar stands twice in the list and so takes two of the four ways. The list
  // and the 4 must match.
  std::array{own, own, fan, surge}[size_t(wayOf(cast, Eruption, 4))](b, p, radius, height);
}

void drawBlast(const Brush& b, const Cast& cast, double radius)
{
  Paint p = paintOf(cast);
  const Stuff& stuff = stuffOf(p.element);
  // The second term lets the blast creep outwards by up to a fifth while it fades.
  double spread = radius * (p.grown() + 0.2 * (1 - p.fading())), ring = p.time / 9;
  // The ring is gone after 9 steps of time; until then it widens from 0.6 to 1.3 of the radius and
  // thins to nothing.
  if (ring < 1)
    b.glowingLine(hoop({}, radius * (0.6 + 0.7 * ring), radius * (0.6 + 0.7 * ring), 3 * (1 - ring)), gleamOf(p));
  bool bristles = wayOf(cast, Blast, 2) == 0;
  for (int i = 0; i < 8; i++) {
    double angle = i * pi / 4 + 0.2;
    if (bristles) {
      // Taking the root off the length holds the tip in place while the root moves outwards, so
      // the streak is eaten up from within.
      double root = spread * 0.6 * (1 - p.fading()), length = spread * (i % 2 ? 0.9 : 1.2) - root;
      stuff.streak(b.at(polar(root, angle), angle), p.numbered(i), length, (2 + radius * 0.11) * p.fading());
    } else {
      // The whole wheel turns with time. Each sweep ends at the angle where its mote sits, so the
      // mote leads the blade.
      angle += p.time * 0.16;
      b.glowingLine(sweep({}, spread, spread, angle - 0.6, angle, radius * 0.05 * p.fading()), gleamOf(p));
      stuff.mote(b.at(polar(spread, angle), angle + pi / 2), p.numbered(i), (2.5 + radius * 0.1) * p.fading());
    }
  }
  // Painted last to cover the inner ends of the streaks.
  stuff.ball(b, p, radius * (bristles ? 0.42 : 0.64) * p.strength());
}

void drawBeam(const Brush& b, const Cast& cast, double length, double radius)
{
  Paint p = paintOf(cast);
  const Stuff& stuff = stuffOf(p.element);
  radius *= p.strength();
  // Two ways of three leave the beam to the element; the radius has been scaled by then for both
  // cases.
  if (wayOf(cast, Beam, 3) > 0) return stuff.beam(b, p, length, radius);
  // A slim ray out of a ball, and motes that wind around it.
  b.glowingLine({{{}, radius * 0.7}, {{length, 0}, radius * (0.6 + 0.1 * std::sin(p.time * 1.5))}}, gleamOf(p));
  int count = 4 + int(length / 14);
  for (int i = 0; i < count; i++) {
    // The winding goes by distance, one turn in about 90 pixels, so long beams aren't stretched.
    // Odd motes are half a turn off and form a second strand.
    double s = p.round(i, count, 26), turn = s * length * 0.07 + i % 2 * pi;
    stuff.mote(b.at({s * length, std::sin(turn) * radius * 1.7}, std::cos(turn) * 0.7), p.numbered(i), radius * 0.6);
  }
  stuff.ball(b, p, radius * 1.4);
}

void drawSplash(const Brush& b, const Cast& cast, double radius)
{
  Paint p = paintOf(cast);
  radius *= p.strength();
  // Cut to whole numbers, the angles also number the streaks 0, 1 and 2.
  for (double angle : {0.35, 1.0, 2.1})
    stuffOf(p.element).streak(b.at({}, angle), p.numbered(int(angle)),
                              radius * (1.5 + 0.3 * std::sin(p.time + angle * 3)), radius * 0.25);
  b.glowingLine({{{-radius * 0.6, 0}, 1}, {{}, radius * 0.45}, {{radius * 0.8, 0}, 1}}, gleamOf(p));
  fountain(b, p, 4, radius * 2, radius * 1.6, radius * 0.24);
}

void drawWake(const Brush& b, const Cast& cast, double length, double radius)
{
  Paint p = paintOf(cast);
  const Stuff& stuff = stuffOf(p.element);
  // The middle trail comes last and lies on top; the side ones are about a quarter shorter.
  for (double side : {-0.65, 0.65, 0.}) {
    double far = length * (1 - std::abs(side) * 0.4 + 0.1 * std::sin(p.time + side * 4));
    b.glowingLine(along(6,
                        [&](double s) {
                          return Knot{{-far * s, side * radius + std::sin(s * 6 - p.time) * s * 2},
                                      std::min(radius * 0.4, 5.) * (1 - s)};
                        }),
                  gleamOf(p));
  }
  // A wake shorter than 9 pixels has trails but no motes.
  int count = int(length / 9);
  for (int i = 0; i < count; i++) {
    double s = p.round(i, count, 10);
    stuff.mote(b.at({-length * (0.3 + s), p.around(i) * radius * (0.7 + 0.6 * s)}), p.numbered(i),
               std::min(radius * 0.55, 7.) * (1 - 0.6 * s));
  }
}

void drawMissile(const Brush& b, const Cast& cast, double radius)
{
  const Stuff& stuff = stuffOf(cast.element);
  // Above a radius of 12 it is a ball whatever the way; smaller ones are a mote in one way of
  // three.
  bool isBall = radius > 12 || wayOf(cast, Missile, 3) > 0;
  (isBall ? stuff.ball : stuff.mote)(b, paintOf(cast), radius);
}

void drawScatter(const Brush& b, const Cast& cast, double radius)
{
  Paint p = paintOf(cast);
  // The share of its life that is over. `time` and `left` must not add up to 0.
  double s = p.time / (p.time + p.left);
  for (int i = 0; i < 7; i++) {
    double angle = i * fullCircle / 7 + p.dice(i);
    // The root makes the pieces burst out fast and then slow down, while the square pulls them
    // down late.
    Point at =
        polar(radius * (0.3 + std::sqrt(s) * (0.6 + 0.4 * p.dice(i + 7))), angle) - Point{0, s * s * radius * 0.3};
    stuffOf(p.element).mote(b.at(at, angle), p.numbered(i), 6 * (1 - s * s));
  }
}

void drawSpray(const Brush& b, const Cast& cast, const std::vector<Drop>& drops)
{
  Paint p = paintOf(cast);
  const Stuff& stuff = stuffOf(p.element);
  Knots cloud;
  // The cloud is gathered from all the drops before any is painted, so that their discs melt
  // together and the motes land on top. A haze of 0 gives radii of 0, which paint nothing.
  for (const Drop& drop : drops) { // each drags smaller ones after it, which rise
    Paint own = p.numbered(drop.number);
    for (int i = 0; i < 4; i++) {
      Point behind =
          polar(-i * drop.radius * 0.5, drop.angle) + Point{0, i * drop.radius * (0.15 + 0.3 * own.around(i))};
      cloud.push_back(
          {drop.at + behind, drop.radius * stuff.haze * (0.85 - 0.17 * i + 0.1 * std::sin(drop.time + i * 2))});
    }
  }
  if (p.element == Element::Earth || p.element == Element::Ice)
    b.litCloud(cloud, pale(p.element == Element::Ice ? Ice : Tan));
  else b.glowingCloud(cloud, p.ink);
  for (const Drop& drop : drops) {
    // The thicker the haze, the fewer the motes: one drop in three above 0.7, one in two below
    // that, and each drop without haze.
    if (drop.number % (stuff.haze > 0.7 ? 3 : stuff.haze > 0 ? 2 : 1)) continue;
    Paint own = p.numbered(drop.number);
    // Motes age with their drop and not with the cast, as the drops carry their own times.
    own.time = drop.time;
    Point aside{0, drop.radius * (0.4 + stuff.haze * own.dice(0))};
    if (stuff.haze == 0) { // without a cloud, more motes whirl up and give it a body
      Point whirled{own.around(1) * drop.radius, drop.time * (0.8 + 1.4 * own.dice(2))};
      stuff.streak(b.at(drop.at, drop.angle + 0.6), own, drop.radius * 1.8, drop.radius * 0.3);
      stuff.mote(b.at(drop.at + whirled, drop.time * 0.3), own, drop.radius * 0.6);
    }
    stuff.mote(b.at(drop.at + aside, drop.angle), own, drop.radius * (0.7 - 0.2 * stuff.haze));
  }
}

void drawArc(const Brush& b, const Cast& cast, double reach, double high)
{
  Paint p = paintOf(cast);
  const Stuff& stuff = stuffOf(p.element);
  // Strokes follow one another every `arcSteps`, and `way` mirrors each second one by its sign.
  double s = std::fmod(p.time, arcSteps) / arcSteps, way = int(p.time / arcSteps) % 2 ? -1 : 1; // down, then up
  // The head runs ahead and stops at -1.6 once s is about 0.31. The tail starts slowly at 1.9 and
  // follows to -1.1, so the blade is drawn out and then closes up as it thins.
  double head = way * (1.7 - 3.3 * std::min(1., 0.45 + s * 1.8)), tail = way * (1.9 - 3 * s * s), thick = 1 - s * s;
  switch (wayOf(cast, Arc, 3)) {
  case 0: b.glowingLine(sweep({}, reach - 6, high, tail, head, 8 * thick), gleamOf(p)); break;
  case 1: // claws
    for (double share : {1., 0.78, 0.56})
      b.glowingLine(sweep({}, reach * share, high * (0.2 + share * 0.9), tail * 0.8, head * 0.8, 3.6 * thick),
                    gleamOf(p));
    break;
  default: // a thrust
    for (int i : {-1, 1, 0})
      stuff.streak(b.at({reach * 0.25, i * 4.}, i * 0.45), p.numbered(i + 1), reach * std::min(0.9, 0.5 + s * 2),
                   7 * thick);
  }
  for (int i = 0; i < 5; i++) {
    double angle = way * (1.1 - i * 0.5), out = 0.95 + s * 0.4 * (0.5 + p.dice(i));
    Point at{std::cos(angle) * reach * out, std::sin(angle) * high * out};
    stuff.mote(b.at(at, angle), p.numbered(i), 5.5 * thick);
  }
}

void drawSwing(const Brush& b, const Cast& cast, double reach, double high)
{
  double s = cast.time / arcSteps;
  // A single stroke, unlike drawArc: after `arcSteps` nothing is painted. The far end stays at
  // -1.3 while the near one catches up.
  if (s < 1)
    b.glowingLine(sweep({reach * 0.5, 0}, reach * 0.45, high, 1.4 - 2 * s * s, -1.3, 2.6 * (1 - s)),
                  gleamOf(paintOf(cast)));
}

void drawBow(const Brush& b, const Cast& cast, double radius)
{
  Paint p = paintOf(cast);
  for (double side : {-1, 1})
    b.glowingLine(along(10,
                        [&](double s) {
                          // The flutter is 0 at the tip, which keeps both wings joined there, and
                          // grows towards their ends.
                          double flutter = std::sin(s * 8 - p.time * 1.4) * s * 2;
                          return Knot{{radius * (1 - 1.7 * s * s), side * (radius * s + flutter)}, 4.5 * (1 - s)};
                        }),
                  gleamOf(p));
  stuffOf(p.element).ball(b.at({radius, 0}), p, 4 + radius * 0.18);
}

void drawAura(const Brush& b, const Cast& cast, double wide, double high)
{
  Paint p = paintOf(cast);
  const Stuff& stuff = stuffOf(p.element);
  for (int i : {-3, 3, -2, 2, -1, 1, 0}) {
    // The roots sit 0.55 apart around an oval, but the streaks turn by only 0.36 each, so the
    // outer ones point more upwards than outwards.
    double angle = pi / 2 - i * 0.55, length = (12 + high * 0.55) * (1 + 0.15 * std::sin(p.time * 0.7 + i * 2));
    Point root{std::cos(angle) * wide * 0.7, std::sin(angle) * high * 0.75 - high * 0.15};
    stuff.streak(b.at(root, pi / 2 - i * 0.36), p.numbered(i + 3), length * p.grown(), 3.5 + high * 0.06);
  }
}

void drawMenace(const Brush& b, double time, double wide, double tall)
{
  // This paint only serves for timing and chance; the colours are given with the cloud below.
  Paint p = paintOf({Element::PitchBlack, 0, time});
  Knots cloud;
  for (int i = 0; i < 44; i++) {
    double s = p.round(i, 44, 30), aside = p.around(i), top = tall * (1.5 - 0.5 * std::abs(aside));
    Point at{aside * (wide + 9) * (1 + 0.25 * std::sin(s * pi) - 0.3 * s) + std::sin(s * 9 + i) * 2, s * top};
    // A puff swells until s is about 0.28 and then shrinks to nothing at the top, so it can start
    // again below without a jump in sight.
    cloud.push_back({at, (5 + tall * 0.09) * std::min(0.6 + s * 2, 1.6 * (1 - s))});
  }
  b.glowingCloud(cloud, {colour(Red, Light), colour(Red, Base), colour(Crimson, Shadow), colour(Crimson, Deep)});
}

void drawGathering(const Brush& b, const Cast& cast, double radius)
{
  Paint p = paintOf(cast);
  for (int i = 0; i < 10; i++) {
    double s = p.round(i, 10, 18), angle = i * 2.4 + s * 1.6;
    // With the square, motes leave the rim slowly and rush in at the end.
    Point at = polar(radius * (1 - s * s), angle);
    // A mote grows from nothing over the first quarter of its way, so it doesn't pop up at the
    // rim.
    stuffOf(p.element).mote(b.at({at.x, at.y * 0.75}, angle + 2.3), p.numbered(i), 5 * std::min(1., s * 4) * p.grown());
  }
}

}
