// Ice, earth, steel and wood.
#include "art/elements/stuff.h"

namespace art::elements {
namespace {

// Low clouds that roll away to both sides.
void billow(const Brush& b, const Paint& p, double r, const Ink& ink)
{
  Knots cloud;
  for (int i = 0; i < 10; i++) {
    double s = p.round(i, 10, 24);
    // The sine is 0 at both ends of the way, so puffs swell up and die down without a jump. Even
    // numbers roll left, odd ones right.
    cloud.push_back({{(i % 2 ? r : -r) * (0.15 + 0.9 * s), 2}, (3 + r * 0.13) * std::sin(s * pi) * p.fading()});
  }
  b.litCloud(cloud, ink);
}

// ---- ice ------------------------------------------------------------------------------------------------------------

void snowflake(const Brush& b, const Paint& p, double r)
{
  // The whole flake is painted thick in the edge tone first and then thin in white, so that no
  // arm's edge crosses the white of another.
  for (auto [thick, tone] : {std::pair{1.5, p.ink.edge}, {0.6, white}})
    for (int arm = 0; arm < 6; arm++) {
      Brush out = b.at({}, arm * pi / 3 + p.time * 0.12);
      out.line({{{}, thick}, {{r, 0}, thick}}, tone);
      if (r > 5) out.line({{{r * 0.8, r * 0.25}, thick}, {{r * 0.55, 0}, thick}, {{r * 0.8, -r * 0.25}, thick}}, tone);
    }
}
void crystal(const Brush& b, const Paint& p, double length, double r)
{
  // The point is 2.2 r long, but never more than 0.45 of the length, which keeps short crystals in
  // shape: with r = 5 the shoulder is at 29 for a length of 40 and at 5.5 for a length of 10.
  double shoulder = std::max(length * 0.55, length - r * 2.2);
  b.outlined({{0, r * 0.6}, {shoulder, r}, {length, 0}, {shoulder, -r}, {0, -r * 0.6}}, p.ink.body, p.ink.edge);
  b.polygon({{0, r * 0.6}, {shoulder, r}, {length, 0}, {shoulder, -r * 0.2}, {0, -r * 0.1}}, p.ink.light);
  b.polygon({{shoulder * 0.3, r * 0.45}, {shoulder, r * 0.75}, {length, 0}, {shoulder, r * 0.3}}, white);
}
void iceStar(const Brush& b, const Paint& p, double r)
{
  for (int i = 0; i < 6; i++) crystal(b.at({}, i * pi / 3 + p.time * 0.1), p, r * 1.25, r * 0.3);
  // With outer and inner radius equal, the three-pointed star is a hexagon. It hides where the six
  // crystals meet.
  b.outlined(star(3, r * 0.4, r * 0.4), white, p.ink.body);
}
void glacier(const Brush& b, const Paint& p, double r, double height)
{
  // From the outside in, so that the tallest crystal, in the middle, stands in front.
  for (int i : {-3, 3, -2, 2, -1, 1, 0}) {
    double tall = height * (1.15 - std::abs(i) * 0.25) * (0.85 + 0.2 * p.dice(i));
    // Feet lie 3 below the floor line, where `billow` then covers them. The angle leans the
    // crystals outwards, more so the further out they stand.
    crystal(b.at({i * r * 0.26, -3}, pi / 2 - i * 0.07), p, tall, r * (0.3 - std::abs(i) * 0.04) * p.fading());
  }
  billow(b, p, r, pale(Ice));
  for (int i = 0; i < 5; i++) snowflake(b.at({p.around(i) * r, height * (1.2 - p.round(i, 5, 40))}), p, 4 * p.fading());
}
void frostRay(const Brush& b, const Paint& p, double length, double r)
{
  // A crystal every 11 units, on alternate sides. They come before the beam, which hides their
  // roots.
  for (int i = 1; i * 11 < length; i++)
    crystal(b.at({i * 11., 0}, (i % 2 ? 1 : -1) * (0.7 + 0.4 * p.dice(i))), p, r * (1.5 + 1.4 * p.dice(i + 50)),
            r * 0.42);
  b.glowingLine({{{}, r * 0.6}, {{length, 0}, r * 0.6}}, p.ink);
  for (int i = 0; i < 4; i++) snowflake(b.at({p.round(i, 4, 16) * length, p.around(i) * r * 2.5}), p, r * 0.6);
}

// ---- earth ----------------------------------------------------------------------------------------------------------

void rock(const Brush& b, const Paint& p, double r)
{
  Corners whole, lit, top;
  for (int i = 0; i < 7; i++) {
    Point corner = polar(r * (0.75 + 0.35 * p.dice(i)), i * fullCircle / 7 + p.time * 0.15);
    whole.push_back(corner);
    // All three faces come from the same corners: the lit ones are shrunk and moved up. Only the
    // corners turn with time; the shift does not, and the brush is levelled, so the light keeps
    // coming from above while the rock tumbles.
    lit.push_back(corner * 0.72 + Point{0, r * 0.2});
    top.push_back(corner * 0.35 + Point{r * 0.12, r * 0.42});
  }
  Brush level = b.upright({});
  level.outlined(whole, p.ink.body, p.ink.edge);
  level.polygon(lit, p.ink.light);
  level.polygon(top, p.ink.core);
}
void spire(const Brush& b, const Paint& p, double length, double r)
{
  double ledge = length * (0.35 + 0.25 * p.dice(0));
  // `whole` is copied while `lit` holds just the upper edge. After that the two are closed in
  // different ways, `whole` along the underside and `lit` through the middle, so the copy has to
  // stay ahead of both inserts.
  Corners lit{{0, r * 1.3}, {ledge, r}, {ledge + 2, r * 0.6}, {length * 0.85, r * 0.4}, {length, 0}}, whole = lit;
  whole.insert(whole.end(),
               {{length * 0.75, -r * 0.6}, {ledge * 0.8, -r * 0.8}, {ledge * 0.7, -r * 1.1}, {0, -r * 1.3}});
  lit.insert(lit.end(), {{length * 0.6, -r * 0.2}, {ledge, r * 0.1}, {0, -r * 0.3}});
  b.outlined(whole, p.ink.body, p.ink.edge);
  b.polygon(lit, p.ink.light);
  b.polygon({{ledge + 2, r * 0.6}, {length * 0.85, r * 0.4}, {length, 0}, {length * 0.7, r * 0.15}}, p.ink.core);
  b.line({{{ledge, r * 0.9}, 0.5}, {{ledge * 0.8, r * 0.3}, 0.5}, {{ledge * 0.5, r * 0.5}, 0.5}}, p.ink.edge);
}
void upheaval(const Brush& b, const Paint& p, double r, double height) // slabs of the ground, with their turf
{
  for (int i : {-2, 2, -1, 1, 0}) {
    // Fading shortens the slabs, so at the end they sink back into the ground.
    double tall = height * (0.95 - std::abs(i) * 0.27) * (0.85 + 0.25 * p.dice(i)) * p.fading(), half = r * 0.22;
    Brush slab = b.at({i * r * 0.36, -4}, -i * 0.09);
    slab.outlined({{-half, 0}, {-half * 1.15, tall}, {half * 1.1, tall + 3}, {half, 0}}, p.ink.body, p.ink.edge);
    slab.polygon({{-half * 0.3, 0}, {-half * 0.5, tall}, {half * 1.1, tall + 3}, {half, 0}}, p.ink.light);
    // Cracks start 12 below the top and follow every 13: a slab 40 tall has them at 28, 15 and 2.
    for (double y = tall - 12; y > 0; y -= 13) {
      // The side is drawn by the depth below the top, not by the height above the ground, since
      // the height changes as the slab sinks.
      double side = p.around(i * 9 + int(tall - y)) < 0 ? -half : half;
      slab.line({{{side, y}, 0.5}, {{side * 0.3, y - 2}, 0.5}, {{-side * 0.2, y + 1}, 0.5}}, p.ink.edge);
    }
    // The turf comes last and a little wider than the slab, to cover its upper edge.
    slab.outlined({{-half * 1.2, tall - 2}, {-half * 1.2, tall + 2}, {half * 1.2, tall + 5}, {half * 1.2, tall}},
                  colour(Green, Base), colour(Green, Outline));
  }
  billow(b, p, r, pale(Tan));
  for (int i = 0; i < 6; i++) {
    double s = p.round(i, 6, 22);
    // A throw: 4.6 * s * (1 - s) is 0 at both ends and 1.15 at s = 0.5, so the rocks rise above
    // the slabs and land again.
    rock(b.at({p.around(i) * r * (0.4 + s), height * 4.6 * s * (1 - s)}), p.numbered(i),
         (3 + 3 * p.dice(i + 9)) * p.fading());
  }
}
void rockslide(const Brush& b, const Paint& p, double length, double r)
{
  Knots sand;
  for (int i = 0; i < 36; i++) {
    double s = p.round(i, 36, 14);
    // Both spread and size grow with s, so the sand leaves from one spot and fans out.
    sand.push_back({{s * length, p.around(i) * r * s}, r * (0.45 + 0.45 * s)});
  }
  b.litCloud(sand, pale(Tan));
  for (int i = 0; i < 9; i++) {
    double s = p.round(i, 9, 11);
    // Counting from 40 gives the rocks other sideways places than the first grains of sand, which
    // use the same i.
    rock(b.at({s * length, p.around(i + 40) * r * 1.6 * s}), p.numbered(i), r * (0.5 + 0.6 * p.dice(i)));
  }
}

// ---- steel ----------------------------------------------------------------------------------------------------------

void cog(const Brush& b, const Paint& p, double r)
{
  Corners teeth;
  // i / 2 % 2 takes the corners in pairs, two outside and two inside, which gives six teeth with
  // flat tops.
  for (int i = 0; i < 24; i++) teeth.push_back(polar(i / 2 % 2 ? r * 0.7 : r * 1.1, i * pi / 12 - p.time * 0.25));
  b.outlined(teeth, p.ink.light, p.ink.edge);
  b.disc({}, r * 0.5, p.ink.body);
  b.disc({}, r * 0.28, p.ink.edge);
}
void sword(const Brush& b, const Paint& p, double length, double r)
{
  // The point is three times `half` long. On a short sword the shoulder stops at the hilt instead
  // of slipping behind it: with r = 10 it is at 20.5 for a length of 40, and at the hilt, 4, for a
  // length of 20.
  double half = r * 0.65, hilt = length * 0.2, shoulder = std::max(hilt, length - half * 3);
  b.glowingLine({{{}, half * 0.4}, {{hilt, 0}, half * 0.4}}, solid(Brown));
  b.outlined({{hilt, half}, {shoulder, half}, {length, 0}, {shoulder, -half}, {hilt, -half}}, p.ink.body, p.ink.edge);
  b.polygon({{hilt, half}, {shoulder, half}, {length, 0}, {hilt, 0}}, p.ink.core);
  // The guard is painted last, over the joint of grip and blade.
  b.glowingLine({{{hilt, half * 1.7}, half * 0.35}, {{hilt, -half * 1.7}, half * 0.35}}, solid(Gold));
}
void saw(const Brush& b, const Paint& p, double r)
{
  Corners teeth;
  // i / 2 is whole, so two corners share one angle, one outside and one inside. That makes one
  // flank of a tooth straight and the other slanting: ten hooked teeth.
  for (int i = 0; i < 20; i++) teeth.push_back(polar(i % 2 ? r * 0.82 : r * 1.15, (i / 2) * pi / 5 - p.time * 0.4));
  b.outlined(teeth, p.ink.light, p.ink.edge);
  b.disc({}, r * 0.66, p.ink.body);
  for (double from : {0., pi})
    b.line(sweep({}, r * 0.52, r * 0.52, from - p.time, from - p.time - 1.6, r * 0.08), white);
  b.glowingCloud({{{}, r * 0.22}}, solid(Gold));
}
void sparks(const Brush& b, const Paint& p, double far)
{
  for (int i = 0; i < 9; i++) {
    double s = p.round(i, 9, 7), angle = pi / 2 + p.around(i) * 1.4;
    b.glowingLine({{polar(far * s * 0.7, angle), 0.3}, {polar(far * s, angle), 1.2}}, pale(Orange));
  }
}
void drill(const Brush& b, const Paint& p, double r, double height)
{
  double half = r * 0.55;
  // At the end the cone is drawn down by its height instead of shrinking. The saws hang on the
  // same brush and go with it, while the sparks use `b` and stay at the floor.
  Brush cone = b.at({0, -height * (1 - p.fading())});
  // A point on the cone: s is the share of the height, `way` goes from -1 at the left edge to 1 at
  // the right. At s = 1 any `way` gives the tip.
  auto side = [&](double s, double way) { return Point{way * half * (1 - s), s * height * 1.1}; };
  cone.outlined({side(0, -1), side(1, 0), side(0, 1)}, p.ink.body, p.ink.edge);
  cone.polygon({side(0, -0.2), side(1, 0), side(0, 0.7)}, p.ink.light);
  cone.polygon({side(0, 0.15), side(1, 0), side(0, 0.35)}, white);
  for (int i = 0; i < 7; i++) {
    // The 0.88 leaves room for the 0.1 added below. Past s = 1 the width would turn negative and
    // the thread would cross over itself above the tip.
    double s = p.round(i, 7, 20) * 0.88;
    cone.glowingLine({{side(s, -1.1), 1.5}, {side(s + 0.1, 1.1), 1.5}}, p.ink);
  }
  for (double way : {-1, 1}) saw(cone.at({way * r * 0.7, 0}), p, r * 0.3);
  sparks(b, p, r * 1.2 * p.fading());
}
void railShot(const Brush& b, const Paint& p, double length, double r) // a hot wire, and steel that flies along it
{
  b.glowingLine({{{}, r * 0.4}, {{length, 0}, r * 0.4}}, pale(Orange));
  int count = 2 + int(length / 35);
  // The swords fly in three lanes, at -r, 0 and r, by i % 3.
  for (int i = 0; i < count; i++)
    sword(b.at({p.round(i, count, 10) * (length - r * 2), (i % 3 - 1) * r}), p, r * 4, r * 0.6);
  saw(b, p, r * 1.1);
}

// ---- wood -----------------------------------------------------------------------------------------------------------

void leaf(const Brush& b, const Paint& p, double r)
{
  Brush turned = b.at({}, std::sin(p.time * 0.3 + p.seed) * 0.6);
  // `whole` starts as a copy of the upper edge and gets the lower one added. `upper` alone closes
  // along the middle, so just that half is painted in the core tone.
  Corners upper{{-r, 0}, {-r * 0.5, r * 0.55}, {r * 0.3, r * 0.55}, {r * 1.3, 0}}, whole = upper;
  whole.insert(whole.end(), {{r * 0.3, -r * 0.55}, {-r * 0.5, -r * 0.55}});
  turned.outlined(whole, p.ink.light, p.ink.edge);
  turned.polygon(upper, p.ink.core);
}
void blossom(const Brush& b, const Paint& p, double r)
{
  // Converting to size_t before the remainder keeps the index within 0 to 4 for a negative manner
  // too.
  Ramp petals = std::array{Pink, Red, Violet, White, Orange}[size_t(p.manner) % 5];
  // The half steps put the green leaves between the petals at first; only the petals then turn
  // with time.
  for (int i = 0; i < 5; i++)
    leaf(b.at(polar(r * 0.85, (i + 0.5) * fullCircle / 5), (i + 0.5) * fullCircle / 5), p, r * 0.45);
  for (int i = 0; i < 5; i++)
    b.litCloud({{polar(r * 0.56, i * fullCircle / 5 + p.time * 0.08), r * 0.42}}, solid(petals));
  b.litCloud({{{}, r * 0.3}}, solid(Yellow));
}
void vine(const Brush& b, const Paint& p, double length, double r)
{
  int pieces = 8 + int(length / 8);
  Knots stem = along(pieces, [&](double s) {
    // The last factor ties the root down and reaches its full 1.2 at s = 0.24. `seed * pi` turns
    // the wave over from one seed to the next, so two vines with neighbouring seeds wind about
    // each other.
    double sway = std::sin(s * (4 + length * 0.06) - p.time * 0.2 + p.seed * pi) * r * std::min(1.2, s * 5);
    return Knot{{s * length, sway}, r * 0.65 * (1.15 - s)};
  });
  // i goes up to `pieces` itself, so the stem must have one knot more than pieces. Steps of three
  // alternate between odd and even, which puts the leaves on both sides by turns.
  for (int i = 3; i <= pieces; i += 3) {
    double angle = i % 2 ? 0.9 : -0.9, size = std::min(r * 0.9, 7.);
    leaf(b.at(stem[size_t(i)].at + polar(size * 1.2, angle), angle), p.numbered(i), size);
  }
  // The stem comes after the leaves, to cover where they are attached.
  b.glowingLine(stem, p.ink);
}
void beanstalk(const Brush& b, const Paint& p, double r, double height)
{
  for (double side : {-1, 1})
    vine(b.at({side * r * 0.3, -2}, pi / 2 - side * 0.7), p.numbered(side > 0), r, r * 0.17 * p.fading());
  for (int i : {0, 1}) vine(b.at({0, -2}, pi / 2), p.numbered(i), height, r * 0.26 * p.fading());
  // The blossom follows `strength`, so it opens as the stalk appears and closes as it fades.
  blossom(b.at({0, height}), p, r * 0.45 * p.strength());
}
void creeper(const Brush& b, const Paint& p, double length, double r)
{
  for (int i : {0, 1}) vine(b, p.numbered(i), length, r * 0.8);
  blossom(b.at({length, 0}), p, r * 1.5);
}

}

const Stuff ice{snowflake, crystal, iceStar, glacier, frostRay, 0.6};
// `rock` stands twice, as the small piece and as the ball; changing it alters both.
const Stuff earth{rock, spire, rock, upheaval, rockslide, 0.5};
const Stuff steel{cog, sword, saw, drill, railShot, 0};
const Stuff wood{leaf, vine, blossom, beanstalk, creeper, 0};

}
