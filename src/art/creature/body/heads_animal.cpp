// Heads with a muzzle, a snout or a trunk, and plain round ones.
#include "art/creature/body/head.h"

namespace art {
namespace {

// The jaw is a surface of its own and shows the dark mouth behind it when it opens.
bool mouthOpen(const Figure& fig) { return fig.pose.jaw > 0.25; }

void drawBrows(Figure& fig, const Frame& head, Ball front, Ball rear)
{
  for (Side side : bothSides) fig.capsule(head.half(side), front, rear, fig.main(1), HeadSurface);
}

void drawTusks(Figure& fig, const Frame& head)
{
  HornShape tusk{{0.85, -0.55, 0.42}, {0.8, 0.1, 0.4}, {-0.1, 0.9, 0}, 0.95 * fig.body.hornSize, 0.2};
  for (Side side : bothSides) drawHorn(fig, head.half(side), tusk, glossy(White, side));
}

}

void drawRoundHead(Figure& fig, const Frame& head)
{
  Ramp skin = fig.body.colour.main;
  Material face = fig.body.paleFace ? fig.skinWithBelly(head.direction(0.75, -0.65), 0.45) : fig.skin();
  drawFace(fig, head, {1, 0.94, 1.02}, face, {.aside = 0.58, .up = 0.08});

  bool large = fig.pixels(head.scale) > 7;
  Vec3 mouth = head.at(0.97, -0.28, 0.12);
  if (fig.pose.jaw > 0.3) drawMouth(fig, large ? "KKKK/.RR./.rr." : "KK/RR", mouth, HeadSurface, skin);
  else drawMouth(fig, "KK", mouth, HeadSurface, skin);
  if (large && fig.body.eyes == EyeStyle::Cute && fig.pose.face != Expression::Hurt)
    drawMouth(fig, ".PP", head.at(0.55, -0.2, 0.85), HeadSurface, skin);
}

void drawMuzzleHead(Figure& fig, const Frame& head)
{
  drawFace(fig, head, {1, 0.92, 0.95}, fig.skin(), {.aside = 0.72, .up = 0.22});
  fig.ellipsoid(head, {0.75, -0.22, 0}, {0.72, 0.48, 0.62}, fig.skin(), HeadSurface);
  if (mouthOpen(fig)) fig.ellipsoid(head, {0.6, -0.5, 0}, {0.6, 0.3, 0.45}, matte(Throat, -1), neverLine);
  Frame jaw = head.moved(0.25, -0.45).pitched(-fig.pose.jaw * 0.42);
  fig.ellipsoid(jaw, {0.42, -0.14, 0}, {0.66, 0.27, 0.5}, fig.belly(), alwaysLine);
  fig.mark(head.at(1.4, -0.05, 0.25), colour(fig.body.colour.main, Deep), HeadSurface); // nostril
  if (fig.body.eyes == EyeStyle::Fierce && fig.pixels(head.scale) > 5)
    drawBrows(fig, head, {0.85, 0.38, 0.5, 0.16}, {0.1, 0.72, 0.7, 0.2});
}

void drawLongJawHead(Figure& fig, const Frame& head)
{
  double headPixels = fig.pixels(head.scale);
  drawFace(fig, head, {0.95, 0.8, 0.82}, fig.skin(), {.aside = 0.85, .up = 0.3, .size = 1.05});
  fig.capsule(head, {0.5, -0.05, 0, 0.55}, {1.75, -0.3, 0, 0.36}, fig.skin(), HeadSurface);
  if (mouthOpen(fig)) fig.capsule(head, {0.4, -0.48, 0, 0.34}, {1.35, -0.62, 0, 0.24}, matte(Throat), neverLine);
  Frame jaw = head.moved(0.1, -0.42).pitched(-0.06 - fig.pose.jaw * 0.36);
  fig.capsule(jaw, {0.2, -0.1, 0, 0.34}, {1.5, -0.1, 0, 0.22}, fig.belly(), alwaysLine);
  for (double tooth : {0.8, 1.2, 1.6})
    if (headPixels > (tooth == 1.2 ? 7 : 4.5))
      fig.capsule(head, {tooth, -0.5, 0.38, 0.1}, {tooth, -0.74, 0.38, 0.05}, matte(White), neverLine);
  fig.mark(head.at(2, -0.1, 0.2), colour(fig.body.colour.main, Deep), HeadSurface); // nostril
  if (headPixels > 4.5) drawBrows(fig, head, {0.75, 0.42, 0.45, 0.14}, {-0.1, 0.66, 0.6, 0.2});
}

void drawWolfHead(Figure& fig, const Frame& head)
{
  drawFace(fig, head, {0.92, 0.85, 0.9}, fig.skin(), {.aside = 0.75, .up = 0.2});
  fig.capsule(head, {0.4, -0.12, 0, 0.55}, {1.35, -0.3, 0, 0.28}, fig.skinWithBelly(-head.up, -0.15), HeadSurface);
  if (mouthOpen(fig)) fig.capsule(head, {0.4, -0.45, 0, 0.28}, {1, -0.55, 0, 0.2}, matte(Throat), neverLine);
  Frame jaw = head.moved(0.2, -0.45).pitched(-0.05 - fig.pose.jaw * 0.4);
  fig.capsule(jaw, {0.2, -0.08, 0, 0.3}, {0.95, -0.06, 0, 0.18}, fig.belly(), alwaysLine);
  fig.ball(head, {1.58, -0.16, 0, 0.18}, matte(Char, -1), neverLine); // nose
  for (Side side : bothSides) // cheeks
    for (double low : {0.0, 0.2})
      drawSpike(fig, head.half(side), {-0.1, -0.25 - low, 0.7, 0.32}, {-0.75 + 1.25 * low, -0.55 - 1.75 * low, 1.15},
                fig.belly(side));
}

void drawCatHead(Figure& fig, const Frame& head)
{
  drawFace(fig, head, {0.92, 0.86, 1}, fig.skin(), {.aside = 0.66, .up = 0.14});
  fig.ellipsoid(head, {0.68, -0.3, 0}, {0.4, 0.32, 0.5}, fig.belly(), 3.0);
  drawMouth(fig, fig.pixels(head.scale) > 5 ? "KK" : "K", head.at(1.08, -0.12), 0, fig.body.colour.main); // nose
  if (fig.pose.jaw > 0.3) fig.ellipsoid(head, {0.75, -0.58, 0}, {0.28, 0.25, 0.3}, matte(Throat), 5.0);
  for (Side side : bothSides) // cheeks
    drawSpike(fig, head.half(side), {0, -0.35, 0.7, 0.3}, {-0.35, -0.55, 1.35}, fig.main(side), HeadSurface);
}

void drawHorseHead(Figure& fig, const Frame& head)
{
  drawFace(fig, head, {0.9, 0.78, 0.75}, fig.skin(), {.aside = 0.9, .up = 0.1});
  fig.capsule(head, {0.4, -0.1, 0, 0.55}, {1.35, -0.72, 0, 0.38}, fig.skin(), HeadSurface);
  fig.mark(head.at(1.6, -0.62, 0.25), colour(fig.body.colour.main, Outline), HeadSurface); // nostril
}

void drawBoarHead(Figure& fig, const Frame& head)
{
  drawFace(fig, head, {0.95, 0.92, 0.95}, fig.skin(), {.aside = 0.78, .up = 0.2});
  fig.capsule(head, {0.7, -0.15, 0, 0.52}, {1.35, -0.5, 0, 0.38}, fig.skin(), HeadSurface);
  fig.ellipsoid(head, {1.62, -0.5, 0}, {0.14, 0.32, 0.34}, matte(Pink, -1), neverLine);
  drawTusks(fig, head);
}

void drawElephantHead(Figure& fig, const Frame& head)
{
  double lift = fig.pose.jaw * 1.6;
  drawFace(fig, head, {0.95, 0.92, 0.95}, fig.skin(), {.aside = 0.78, .up = 0.2});
  fig.chain(head, {{0.7, -0.15, 0, 0.52}, {1.35, -0.5, 0, 0.36}, {1.7, -1.2, 0, 0.28}, {2.1, lift - 1.5, 0, 0.22}},
            fig.skin(), HeadSurface);
  drawTusks(fig, head);
}

void drawApeHead(Figure& fig, const Frame& head)
{
  int face = fig.newSurface(neverLine);
  fig.ellipsoid(head, {0.9, 0.95, 0.95}, fig.skin(), HeadSurface);
  fig.ellipsoid(head, {0.42, -0.05, 0}, {0.55, 0.6, 0.72}, fig.belly(), face);
  fig.ellipsoid(head, {0.75, -0.42, 0}, {0.42, 0.36, 0.52}, fig.belly(), face);
  drawEyes(fig, head, {0.98, 0.9, 0.85}, {.aside = 0.5, .up = 0.12}, face);
  fig.mark(head.at(1.18, -0.35, 0.05), colour(fig.body.colour.main, Outline), face); // nose
  if (fig.pose.jaw > 0.3) fig.ellipsoid(head, {0.9, -0.62, 0}, {0.3, 0.22, 0.4}, matte(Throat), neverLine);
  fig.capsule(head, {0.8, 0.32, -0.5, 0.2}, {0.8, 0.32, 0.5, 0.2}, fig.skin(), 0.2); // brow
}

}
