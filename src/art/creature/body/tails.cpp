#include "art/creature/body/limbs.h"

namespace art {
namespace {

// The line that most tails follow: it sags behind the body, rises towards the tip and sways.
struct TailLine {
  const Figure& fig;
  Vec3 root;
  double length, rise, sag;

  Vec3 at(double t) const
  {
    double sway = std::sin(fig.pose.phase * fullCircle - t * 3) * fig.pose.sway;
    return root +
           Vec3{t * (0.1 * t - 1), (rise + fig.pose.tail) * t * t - sag * std::sin(t * pi), sway * t * 0.6} * length;
  }
  Vec3 tipDirection() const { return unit(at(1) - at(0.86)); }
};

void drawAlong(Figure& fig, const TailLine& line, Range<double> thickness, const Material& material)
{
  constexpr int pieces = 6;
  auto ballAt = [&](int i) {
    double t = double(i) / pieces;
    return Ball{line.at(t), mix(thickness.from, thickness.to, t)};
  };
  for (int i = 0; i < pieces; i++)
    fig.capsule(ballAt(i), ballAt(i + 1), material, TailSurface, {i * 3.0 / pieces, (i + 1) * 3.0 / pieces});
}

void drawThickTail(Figure& fig, const TailLine& line)
{
  double thickness = fig.body.size.hips * 0.72, size = fig.body.backSize;
  drawAlong(fig, line, {thickness, 0.5}, fig.skinWithBelly({0, -1, 0}, 0.7));
  if (fig.body.back != BackSpikes && fig.body.back != Sail) return;
  for (int i = 1; i < 5; i++) {
    double t = i / 5.5, width = thickness * (1 - t);
    Vec3 place = line.at(t);
    drawSpike(fig, {place + Vec3{0, width * 0.7, 0}, 0.8}, place + Vec3{-size, width + 1.8 * size * (1 - t * 0.5), 0},
              glossy(fig.accent()));
  }
}

void drawClubTail(Figure& fig, const TailLine& line, double size)
{
  drawAlong(fig, line, {fig.body.size.hips * 0.6, 1.2}, fig.skin());
  Frame club{.origin = line.at(1)};
  fig.ball({club.origin, 2.6 * size}, fig.armour(), usualLine);
  for (int i = 0; i < 4; i++) {
    double x = std::cos(i * 1.57 + 0.6), y = std::sin(i * 1.57 + 0.6);
    drawSpike(fig, club, {x * 1.8, y * 1.8, 0, 1}, {x * 4.2, y * 4.2, 0}, glossy(fig.horn()));
  }
}

// Bushy tails: one that bends up like a fox's, or three spread like a fan.
void drawBushyTail(Figure& fig, Vec3 root, double length, int index, int count)
{
  constexpr double bulge[] = {0.42, 0.72, 0.95, 1.05, 1, 0.8, 0.5, 0.12};
  constexpr int pieces = 7;
  bool single = count == 1;
  double thickness = fig.body.size.hips * (single ? 0.66 : 0.5);
  double base = (single ? 2.62 : 2.95 - index * 0.62) - fig.pose.tail * 0.7;
  int surface = single ? int(TailSurface) : fig.newSurface(0.5), shade = !single && index == 2 ? -1 : 0;
  Vec3 from = root;
  for (int i = 0; i < pieces; i++) {
    double t = double(i) / pieces;
    double sway = std::sin(fig.pose.phase * fullCircle - t * 3 + index * 0.8) * fig.pose.sway * 0.5;
    double bend = !single ? -0.35 * t : t < 0.55 ? -0.5 * t : 1.53 * (t - 0.55) - 0.27, angle = base - bend + sway * t;
    Vec3 to = from + Vec3{std::cos(angle), std::sin(angle), single ? 0 : (index - 1) * 0.2} * (length * 1.12 / pieces);
    fig.capsule({from, thickness * bulge[i]}, {to, thickness * bulge[i + 1]},
                t <= 0.62 ? fig.main(shade)
                : single  ? fig.belly()
                          : fig.accent(shade),
                surface);
    from = to;
  }
}

void drawTuftedTail(Figure& fig, const TailLine& line, double size)
{
  drawAlong(fig, line, {1, 0.7}, fig.main());
  Vec3 end = line.at(1), direction = line.tipDirection(), tip = end + direction * (4.2 * size) + Vec3{0.8, 0.3, 0};
  fig.chain({}, {{end - direction * 0.3, 0.9}, {end + direction * 1.2, 1.7 * size}, {tip, 0.2}}, fig.accent(), 0.4);
}

void drawSpadeTail(Figure& fig, const TailLine& line)
{
  drawAlong(fig, line, {1, 0.6}, fig.main());
  Vec3 end = line.at(1), direction = line.tipDirection();
  Vec3 aside = unit(cross(direction, fig.towardsViewer())) * 2;
  fig.triangle({end - aside, 0.8}, {end + direction * 3.6, 0.8}, {end + aside, 0.2}, fig.accent(), usualLine);
}

// A fan of long feathers, tipped in the colour of the wings.
void drawFeatherTail(Figure& fig, Vec3 root, double length)
{
  for (int i = 0; i < 5; i++) {
    double angle = -0.42 + i * 0.27 + fig.pose.tail + 0.05 * fig.pose.wave(i),
           size = length * (1 - std::abs(i - 2) * 0.08);
    Vec3 along{-std::cos(angle), std::sin(angle), 0}, edge{along.y, -along.x, 0};
    Vec3 base = root + Vec3{0, 0, (i - 2) * 0.5} + fig.towardsViewer() * (0.1 * i);
    drawFeather(fig, base, along * size, edge * (length * 0.13), i & 1 ? fig.accent() : fig.main(), fig.membrane(),
                0.05);
  }
}

// Whoever walks upright has the flames along the back of the tail, others at its tip.
void drawFlameTail(Figure& fig, const TailLine& line)
{
  drawAlong(fig, line, {fig.body.size.hips * 0.5, 0.9}, fig.skin());
  for (int i : {-1, 1, 0}) {
    double flicker = fig.pose.wave((i + 1) * 2) * 0.8;
    Vec3 root = line.at(1), rise{-1.2 + flicker + i * 1.2, 4.6 - std::abs(i) * 1.6, 0};
    if (fig.body.plan == Plan::Upright) root = line.at(0.5 + i * 0.22), rise = {-4.4, 1.2 + flicker, 0};
    drawFlame(fig, {root, 1.7}, root + rise, fig.body.colour.flame);
  }
}

void drawFinTail(Figure& fig, const TailLine& line)
{
  drawAlong(fig, line, {fig.body.size.hips * 0.6, 0.9}, fig.skin());
  Vec3 end = line.at(1), root = end + Vec3{1, 0, 0}, notch = end + Vec3{-2.6, 0, 0};
  int surface = fig.newSurface();
  fig.triangle({root, 0.4}, {end + Vec3{-5, 5, 0}, 0.9}, {notch, 0.4}, fig.membrane(), surface);
  fig.triangle({root, 0.2}, {notch, 0.2}, {end + Vec3{-4.5, -4, 0}, 0.5}, fig.membrane(), surface);
}

void drawScorpionTail(Figure& fig, Vec3 root, double length)
{
  constexpr int pieces = 7;
  int surface = fig.newSurface(0.4);
  double thickness = fig.body.size.hips;
  Vec3 from = root;
  for (int i = 1; i <= pieces; i++) {
    double angle = 2.6 - i * 3.4 / pieces - fig.pose.tail;
    Vec3 to = from + Vec3{std::cos(angle), std::sin(angle), 0} * (length / pieces * 1.25);
    fig.capsule({from, thickness * 0.42}, {to, thickness * 0.36}, fig.main(), surface);
    if (i < pieces) fig.ball({to, thickness * 0.42}, fig.main(), 0.2);
    from = to;
  }
  HornShape sting{{}, {0.8, -0.2, 0}, {0, -0.9, 0}, length * 0.35, thickness * 0.35};
  drawHorn(fig, {.origin = from}, sting, glossy(fig.accent()));
}

void drawMechanicalTail(Figure& fig, const TailLine& line)
{
  Vec3 from = line.root;
  for (int i = 1; i <= 5; i++) {
    Vec3 to = line.at(i / 5.0);
    drawBeam(fig, from, to, fig.body.size.hips * 0.4 * (1.1 - i * 0.15), glossy(i & 1 ? fig.armour() : fig.main()));
    from = to;
  }
  drawSpike(fig, {from, 1.2}, from + Vec3{-3.5, 1.5, 0}, glossy(fig.accent()));
}

void drawHorseTail(Figure& fig, Vec3 root, double length)
{
  double up = fig.pose.tail;
  for (int i = 0; i < 4; i++) {
    Vec3 bend = root + Vec3{-0.35, 0.12 - 0.08 * i + up * 0.4, 0} * length + Vec3{0, 0, (i - 1.5) * 0.8};
    Vec3 tip = bend + Vec3{0.06 * i - 0.3, -0.45 - 0.1 * i + up * 0.8, 0} * length;
    if (tip.y < 0) tip = {tip.x + tip.y, 0, tip.z}; // trails on the ground
    fig.chain({}, {{root, 1.1}, {bend, 1.6}, {tip, 0.2}}, fig.accent(), 0.4);
  }
}

void drawLeafTail(Figure& fig, const TailLine& line)
{
  drawAlong(fig, line, {1.1, 0.7}, matte(Green, -1));
  Ramp leaf = fig.body.colour.accent == Green ? Lime : fig.body.colour.accent;
  drawLeaf(fig, line.at(1), line.at(1) + Vec3{-4.5, 3.2, 0}, {0.5, 0.8, 0}, 1.8, matte(leaf));
}

}

void drawTail(Figure& fig, Vec3 root, double size)
{
  double length = fig.body.size.tail * size;
  auto line = [&](double rise, double sag) { return TailLine{fig, root, length, rise, sag}; };
  switch (fig.body.tail) {
  case NoTail: break;
  case ThickTail: return drawThickTail(fig, line(0.35, 0.3));
  case ClubTail: return drawClubTail(fig, line(0.5, 0.25), size);
  case FoxTail: return drawBushyTail(fig, root, length, 0, 1);
  case ThreeTails:
    for (int i : {2, 1, 0}) drawBushyTail(fig, root, length, i, 3);
    break;
  case TuftedTail: return drawTuftedTail(fig, line(0.75, 0.35), size);
  case SpadeTail: return drawSpadeTail(fig, line(1, 0.4));
  case FeatherTail: return drawFeatherTail(fig, root, length);
  case FlameTail: return drawFlameTail(fig, line(0.6, 0.25));
  case LeafTail: return drawLeafTail(fig, line(0.7, 0.25));
  case FinTail: return drawFinTail(fig, line(0.25, 0.1));
  case BunnyTail: return fig.ball({root + Vec3{-1.6, 0.5, 0}, 2.3 * size}, fig.belly(), 0.3);
  case ScorpionTail: return drawScorpionTail(fig, root, length);
  case SteelTail: return drawMechanicalTail(fig, line(0.5, 0.2));
  case HorseTail: return drawHorseTail(fig, root, length);
  }
}

}
