// Ears, one side at a time in that half of the head, and manes.
#include "art/creature/body/head.h"

namespace art {
namespace {

void drawPointedEar(Figure& fig, const Frame& half, Side side, double size)
{
  int surface = fig.newSurface(1);
  Vec3 root{-0.15, 0.6, 0.55}, tip = root + Vec3{-0.35, 1.05 * size, 0.35};
  fig.capsule(half, {root, 0.42}, {tip, 0.08}, fig.main(side), surface);
  fig.capsule(half, {mix(root, tip, 0.1) + Vec3{0.25, 0, 0}, 0.24}, {mix(root, tip, 0.65) + Vec3{0.16, 0, 0}, 0.02},
              fig.belly(side.shade - 1), surface);
}

void drawLongEar(Figure& fig, const Frame& half, Side side, double size)
{
  int surface = fig.newSurface(1);
  Vec3 root{-0.15, 0.7, 0.4}, bend = root + Vec3{-0.35, 1.2 * size, 0.25};
  fig.capsule(half, {root, 0.25}, {bend, 0.36}, fig.main(side), surface);
  fig.capsule(half, {bend, 0.36}, {bend + Vec3{(-0.7 - fig.pose.neckBack * 0.3) * size, 0.5 * size, 0.25}, 0.14},
              fig.accent(side), surface);
}

void drawRoundEar(Figure& fig, const Frame& half, Side side, double size)
{
  Frame ear = half.moved(-0.2, 0.85, 0.75);
  fig.ellipsoid(ear, Vec3{0.3, 0.5, 0.5} * size, fig.main(side), 0.6);
  fig.ellipsoid(ear, {0.2, 0, 0}, Vec3{0.16, 0.28, 0.28} * size, fig.belly(side.shade - 1), 5.0);
}

void drawFloppyEar(Figure& fig, const Frame& half, Side side, double size)
{
  fig.chain(half, {{-0.2, 0.75, 0.7, 0.28}, {-0.4, 0.65, 1.15, 0.34}, {-0.65, 0.65 - 1.1 * size, 1.25, 0.42}},
            fig.accent(side), 0.5);
}

void drawFinEar(Figure& fig, const Frame& half, Side side, double size)
{
  int surface = fig.newSurface(0.8);
  auto triangle = [&](Corner a, Corner b, Corner c) {
    for (Corner* corner : {&a, &b, &c}) corner->point = half.at(corner->point);
    fig.triangle(a, b, c, fig.membrane(side), surface);
  };
  Vec3 upperRoot{-0.3, 0.5, 0.8}, lowerRoot{-0.3, -0.4, 0.85}, middle = mix(upperRoot, lowerRoot, 0.5);
  Vec3 top{-1.35 * size, size, 1.25}, back{-1.5 * size, 0.2 * size, 1.3}, bottom{-1.1 * size, -0.5 * size, 1.2};
  Vec3 notch = mix(top, back, 0.5) + Vec3{0.25, 0, 0};
  triangle({upperRoot, 0.6}, {top, 0.9}, {middle, 0.2});
  triangle({middle, 0.2}, {notch, 0.5}, {top, 0.7});
  triangle({middle, 0.2}, {back, 0.9}, {notch, 0.3});
  triangle({middle, 0.2}, {lowerRoot, 0.2}, {bottom, 0.6});
  triangle({middle, 0.1}, {bottom, 0.3}, {back, 0.7});
}

void drawElfEar(Figure& fig, const Frame& half, Side side, double size)
{
  drawSpike(fig, half, {-0.1, 0, 0.9, 0.28}, {-0.1 - 0.9 * size, 0.5 * size, 1.4}, fig.main(side));
}

void drawFeatherEar(Figure& fig, const Frame& half, Side side, double size)
{
  for (int i = 0; i < 3; i++)
    drawSpike(fig, half, {-0.3, 0.4, 0.85, 0.3}, {-0.3 + (-1.2 + 0.1 * i) * size, 0.4 + (1 - 0.55 * i) * size, 1.35},
              matte(White, side));
}

void drawBatEar(Figure& fig, const Frame& half, Side side, double size)
{
  int surface = fig.newSurface(0.8);
  Vec3 front = half.at(0.1, 0.75, 0.4), back = half.at(-0.6, 0.4, 0.8), tip = half.at(-0.6, 1.9 * size, 1.1);
  Vec3 nearer = fig.towardsViewer() * 0.3;
  fig.triangle({front, 0.3}, {tip, 0.8}, {back, 0.8}, fig.main(side), surface);
  fig.capsule({mix(front, back, 0.4), 0.4}, {tip, 0.1}, fig.main(side), surface); // seen edge-on, too
  fig.triangle({mix(front, back, 0.15) + nearer}, {mix(tip, front, 0.25) + nearer}, {mix(front, back, 0.6) + nearer},
               fig.accent(side), surface);
}

void drawDiscEar(Figure& fig, const Frame& half, Side side, double size)
{
  fig.ellipsoid(half, {-0.05, 0.05, 1.02}, Vec3{0.4, 0.4, 0.24} * size, glossy(fig.accent(side)), 0.3);
}

void drawGills(Figure& fig, const Frame& half, Side side, double size)
{
  for (double up : {0.55, 0.15, -0.25})
    fig.capsule(half, {-0.1, up, 0.8, 0.14}, {-0.2, up * 1.7 + 0.15, 0.85 + 0.65 * size, 0.16}, fig.accent(side), 0.4);
}

// Locks around the neck from one angle to another, in two layers. Angle 0 is the crown of the head.
void drawFurRing(Figure& fig, const Frame& head, int locks, Range<double> angles, double size)
{
  for (int layer : {0, 1})
    for (int i = 0; i < locks; i++) {
      double angle = mix(angles.from, angles.to, i / double(locks - 1)), up = std::cos(angle), aside = std::sin(angle);
      fig.capsule(head, {-0.35 - 0.35 * layer, up * 0.75, aside * 0.75, 0.42},
                  {(-0.95 - 0.45 * layer) * size, up * 1.55 * size - 0.15, aside * 1.45 * size, 0.12},
                  fig.accent((aside < -0.3 ? -1 : 0) - layer), 0.5);
    }
}

void drawLongHair(Figure& fig, const Frame& head)
{
  for (int i = 0; i < 5; i++) {
    Vec3 root{-0.5, 0.6 - 0.2 * i, (i - 2) * 0.3}, middle = root + Vec3{-0.9, -0.4, 0};
    Vec3 tip = middle + Vec3{-0.5 + 0.3 * fig.pose.wave(i), -1.6, 0};
    fig.chain(head, {{root, 0.42}, {middle, 0.42}, {tip, 0.08}}, fig.accent(i < 2 ? -1 : 0), 0.4);
  }
}

void drawSpikyHair(Figure& fig, const Frame& head)
{
  for (int i = 0; i < 6; i++) {
    double forward = std::cos(0.5 + i * 0.42), up = std::sin(0.5 + i * 0.42), aside = i & 1 ? 1 : -1;
    fig.capsule(head, {forward * 0.6, up * 0.7, 0.25 * aside, 0.36},
                {forward * 1.5 - 0.25, up * 1.5, 0.3 * aside, 0.08}, fig.accent(), 0.5);
  }
}

}

void drawEars(Figure& fig, const Frame& head)
{
  double size = fig.body.earSize;
  for (Side side : bothSides) {
    Frame half = head.half(side);
    switch (fig.body.ear) {
    case NoEars: break;
    case PointedEars: drawPointedEar(fig, half, side, size); break;
    case LongEars: drawLongEar(fig, half, side, size); break;
    case RoundEars: drawRoundEar(fig, half, side, size); break;
    case FloppyEars: drawFloppyEar(fig, half, side, size); break;
    case FinEars: drawFinEar(fig, half, side, size); break;
    case ElfEars: drawElfEar(fig, half, side, size); break;
    case FeatherEars: drawFeatherEar(fig, half, side, size); break;
    case BatEars: drawBatEar(fig, half, side, size); break;
    case DiscEars: drawDiscEar(fig, half, side, size); break;
    case Gills: drawGills(fig, half, side, size); break;
    }
  }
}

void drawMane(Figure& fig, const Frame& head)
{
  switch (fig.body.mane) {
  case NoMane: break;
  case Ruff: return drawFurRing(fig, head, 7, {2.1, 4.3}, 0.8);
  case FullMane: return drawFurRing(fig, head, 11, {0.35, 5.95}, 1);
  case LongHair: return drawLongHair(fig, head);
  case SpikyHair: return drawSpikyHair(fig, head);
  }
}

}
