#include "art/creature/body/head.h"

namespace art {
namespace {

void drawHornPair(Figure& fig, const Frame& head, HornShape horn)
{
  horn.length *= fig.body.hornSize;
  for (Side side : bothSides) drawHorn(fig, head.half(side), horn, glossy(fig.horn(side)));
}

void drawSingleHorn(Figure& fig, const Frame& head, HornShape horn, int shade = 0)
{
  horn.length *= fig.body.hornSize;
  drawHorn(fig, head, horn, glossy(fig.horn(shade)));
}

// Balls joined one after the other, on both sides of the head.
void drawChains(Figure& fig, const Frame& head, std::initializer_list<std::vector<Ball>> chains,
                const Material& material)
{
  for (Side side : bothSides) {
    int surface = fig.newSurface();
    Material shaded = material;
    shaded.shade += side;
    for (const std::vector<Ball>& chain : chains) fig.chain(head.half(side), chain, shaded, surface);
  }
}

void drawRamHorns(Figure& fig, const Frame& head)
{
  auto ballAt = [&](int i) {
    double angle = 1.2 + i * 0.55, radius = 0.62 * fig.body.hornSize * (1 - i * 0.05);
    return Ball{{-0.25 + std::cos(angle) * radius, 0.35 + std::sin(angle) * radius, 0.95 + i * 0.04},
                0.26 * (1 - (i + 1) * 0.07)};
  };
  for (Side side : bothSides) {
    int surface = fig.newSurface();
    for (int i = 0; i < 9; i++) // every third piece is darker, like the rings of a real horn
      fig.capsule(head.half(side), ballAt(i), ballAt(i + 1), fig.horn(side.shade - (i % 3 == 1)), surface);
  }
}

void drawAntlers(Figure& fig, const Frame& head, double size)
{
  Vec3 root{-0.1, 0.8, 0.4}, fork = root + Vec3{-0.3, 0.8 * size, 0.4}, tip = fork + Vec3{0.3, 0.8 * size, 0.2};
  Vec3 middle = mix(fork, tip, 0.5), front = middle + Vec3{0.5, 0.2, 0}, back = fork + Vec3{-0.6, 0.45 * size, 0.2};
  drawChains(fig, head,
             {{{root, 0.2}, {fork, 0.16}, {tip, 0.08}}, {{fork, 0.14}, {back, 0.08}}, {{middle, 0.12}, {front, 0.08}}},
             fig.horn());
  if (fig.body.colour.horn != Brown) return;
  for (Side side : bothSides) // wooden antlers bear leaves
    for (Vec3 twig : {tip, front, back}) fig.ball(head.half(side), {twig, 0.26}, matte(Green, side), 0.4);
}

void drawStagJaws(Figure& fig, const Frame& head, double size)
{
  Vec3 root{0.8, 0, 0.35}, elbow = root + Vec3{0.8 * size, 0.5, 0.7};
  drawChains(fig, head,
             {{{root, 0.24}, {elbow, 0.2}, {elbow + Vec3{0.8 * size, 0.2, -0.6}, 0.06}},
              {{elbow, 0.14}, {elbow + Vec3{0.35, 0.1, -0.4}, 0.06}}},
             glossy(fig.horn()));
}

void drawBeetleHorn(Figure& fig, const Frame& head, double size)
{
  int surface = fig.newSurface();
  Vec3 fork{0.5 + 0.9 * size, 0.55 + 0.9 * size, 0};
  fig.chain(head, {{0.5, 0.55, 0, 0.3}, {fork, 0.2}, {fork + Vec3{0.2, 0.8 * size, 0}, 0.1}}, fig.horn(), surface);
  fig.capsule(head, {fork, 0.2}, {fork + Vec3{0.7, 0.1, 0}, 0.08}, fig.horn(), surface);
}

void drawFeelers(Figure& fig, const Frame& head, double size)
{
  Vec3 bend{0.7, 0.75 + 0.75 * size, 0.65}, tip = bend + Vec3{0.7 * size, 0.25, 0.1};
  drawChains(fig, head, {{{0.45, 0.75, 0.35, 0.1}, {bend, 0.08}, {tip, 0.08}}}, fig.accent(-1));
  for (Side side : bothSides) fig.ball(head.half(side), {tip, 0.2}, fig.accent(side), usualLine);
}

void drawBolts(Figure& fig, const Frame& head, double size)
{
  drawChains(fig, head,
             {{{-0.1, 0.75, 0.45, 0.22},
               {-0.65, 0.75 + 0.55 * size, 0.65, 0.18},
               {-0.25, 0.85 + 0.55 * size, 0.65, 0.18},
               {-0.75, 0.85 + 1.35 * size, 0.75, 0.05}}},
             matte(Yellow));
}

void drawCrown(Figure& fig, const Frame& head, double size)
{
  for (int i = -2; i <= 2; i++) {
    double forward = std::cos(i * 0.6), aside = std::sin(i * 0.6), height = 0.65 * size * (i == 0 ? 1.3 : 1);
    drawSpike(fig, head, {0.55 * forward - 0.1, 0.8, 0.6 * aside, 0.24},
              {0.65 * forward - 0.1, 0.8 + height, 0.75 * aside}, glossy(Gold));
  }
}

void drawFlames(Figure& fig, const Frame& head, double size)
{
  struct Tongue {
    double place, height, drop;
  };
  int i = 0;
  for (Tongue t : {Tongue{-0.55, 1, 0}, Tongue{-0.1, 1.35, 0}, Tongue{0.3, 0.7, 0}, Tongue{-0.9, 0.6, 0.3}}) {
    Ball root = head.placed({t.place * 0.7, 0.72 - t.drop, 0, 0.42});
    double back = -0.35 + fig.pose.wave(i++ * 1.7) * 0.15;
    drawFlame(fig, root, root.centre + head.offset(back, 1) * (size * t.height), fig.body.colour.flame);
  }
}

void drawSprout(Figure& fig, const Frame& head, double size)
{
  Vec3 top = head.at(-0.1, 1.25);
  fig.capsule(head, {0, 0.9, 0, 0.12}, {-0.1, 1.25, 0, 0.1}, matte(Green, -1), usualLine);
  for (double way : {-1.0, 1.0})
    drawLeaf(fig, top, top + head.offset(way * 0.95 * size, 0.55 * size, -way * 0.3), head.direction(way * 0.35, -0.8),
             0.36 * head.scale, matte(Green), {0.3, 0.9});
}

void drawHeadCrystals(Figure& fig, const Frame& head, double size)
{
  struct Shard {
    double place, height;
  };
  for (Shard s : {Shard{0.1, 1.1}, Shard{-0.4, 0.8}, Shard{0.45, 0.6}})
    drawCrystal(fig, head.at(s.place, 0.7), head.at(s.place * 1.8 - 0.12, 0.7 + s.height * size), 0.3 * head.scale,
                fig.body.colour.horn);
}

void drawTuft(Figure& fig, const Frame& head, double size)
{
  for (int i = 0; i < 3; i++) {
    Vec3 root{-0.1 - 0.25 * i, 0.85 - 0.12 * i, 0};
    drawSpike(fig, head, {root, 0.3}, root + Vec3{0.35 - 0.6 * i, 0.75 - 0.12 * i, 0} * size, fig.accent());
  }
}

void drawAerial(Figure& fig, const Frame& head, double size)
{
  Vec3 tip{-0.1, 0.95 + 0.45 * size, fig.pose.wave() * 0.08};
  fig.capsule(head, {0, 0.85, 0, 0.09}, {tip, 0.08}, fig.armour(), usualLine);
  fig.ball(head, {tip, 0.22}, glossy(fig.accent()), 0.2);
}

void drawBloom(Figure& fig, const Frame& head, double size)
{
  Frame flower = head.moved(0.3, 1, 0.4).pitched(0.5);
  flower.scale *= size;
  for (int i = 0; i < 5; i++) {
    double angle = i * fullCircle / 5;
    fig.ellipsoid(flower, {0, std::cos(angle) * 0.36, std::sin(angle) * 0.36}, {0.12, 0.25, 0.25}, fig.accent(1), 0.3);
  }
  fig.ball(flower, {0.1, 0, 0, 0.19}, matte(Yellow), 0.3);
}

void drawSpout(Figure& fig, const Frame& head, double size)
{
  double top = 1 + size * (0.5 + 0.08 * fig.pose.wave());
  drawChains(fig, head, {{{0, 0.9, 0, 0.07}, {0, top, 0.14, 0.11}, {0, top - 0.08, 0.45, 0.17}}}, matte(Ice, 1));
}

void drawToadstool(Figure& fig, const Frame& head)
{
  Material cap = cut(patterned(fig.accent(), Spots, White, 1.1), {{0, 1, 0}, -0.1});
  fig.ellipsoid(head.moved(-0.08, 0.62).pitched(0.2), {1.25, 0.75, 1.3}, cap, 0.3);
}

// The top of the egg has stayed on.
void drawEggshell(Figure& fig, const Frame& head)
{
  int shell = fig.newSurface(0.3);
  Frame hat = head.moved(-0.08, 0.5).pitched(0.25);
  fig.ellipsoid(hat, {0.85, 0.85, 0.88}, cut(matte(White, 1), {{0, 1, 0}, 0.2}), shell);
  for (int i = 0; i < 8; i++) {
    double forward = std::cos(i * fullCircle / 8), aside = std::sin(i * fullCircle / 8);
    drawSpike(fig, hat, {forward * 0.68, 0.3, aside * 0.72, 0.2}, {forward * 0.98, -0.1, aside}, matte(White, 1),
              shell);
  }
}

}

void drawHorns(Figure& fig, const Frame& head)
{
  double size = fig.body.hornSize;
  switch (fig.body.horn) {
  case NoHorns: break;
  case SweptHorns: return drawHornPair(fig, head, {{-0.25, 0.75, 0.5}, {-0.8, 0.6, 0.25}, {-0.1, 0.5, 0}, 1.3, 0.28});
  case UprightHorns: return drawHornPair(fig, head, {{0.1, 0.8, 0.45}, {-0.1, 1, 0.4}, {0.5, 0.2, -0.3}, 1.1, 0.25});
  case NoseHorn: return drawSingleHorn(fig, head, {{1.25, 0.1, 0}, {0.6, 0.9, 0}, {-0.3, 0.4, 0}, 0.9, 0.28});
  case ThreeHorns:
    drawSingleHorn(fig, head, {{1.2, 0.1, 0}, {0.7, 0.9, 0}, {-0.2, 0.3, 0}, 0.7, 0.24});
    return drawHornPair(fig, head, {{0.35, 0.75, 0.45}, {0.8, 0.7, 0.2}, {0.1, 0.4, 0}, 1.4, 0.25});
  case UnicornHorn: return drawSingleHorn(fig, head, {{0.65, 0.75, 0}, {0.6, 0.9, 0}, {}, 1.5, 0.2}, 1);
  case RamHorns: return drawRamHorns(fig, head);
  case Antlers: return drawAntlers(fig, head, size);
  case BeetleHorn: return drawBeetleHorn(fig, head, size);
  case StagJaws: return drawStagJaws(fig, head, size);
  case Crown: return drawCrown(fig, head, size);
  case Halo:
    return drawRing(fig, head.at(-0.1, 1.5), head.offset(0.75, 0), head.offset(0, 0, 0.75), 0.12 * head.scale,
                    matte(Yellow, 1));
  case Feelers: return drawFeelers(fig, head, size);
  case Sprout: return drawSprout(fig, head, size);
  case FireCrest: return drawFlames(fig, head, size);
  case CrystalCrest: return drawHeadCrystals(fig, head, size);
  case BladeCrest:
    return fig.triangle({head.at(0.5, 0.6), 0.9}, {head.at(-0.9, 1.6 * size), 0.9}, {head.at(-0.7, 0.3), 0.3},
                        fig.accent(), usualLine);
  case Tuft: return drawTuft(fig, head, size);
  case Bolts: return drawBolts(fig, head, size);
  case Aerial: return drawAerial(fig, head, size);
  case Bloom: return drawBloom(fig, head, size);
  case Spout: return drawSpout(fig, head, size);
  case Toadstool: return drawToadstool(fig, head);
  case Eggshell: return drawEggshell(fig, head);
  case DropTip:
    return fig.capsule(head, {-0.1, 0.75, 0, 0.42}, {-0.45, 0.75 + 0.75 * size, 0, 0.08}, fig.main(), HeadSurface);
  }
}

}
