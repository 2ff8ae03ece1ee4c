// Faces and hair, with all lengths in head radii.
#include "art/creature/body/head.h"
#include "art/people/people.h"

namespace art {
namespace {

constexpr double hairLine = 0.8;

struct Lock { // of the fringe, from the top of the head down over the brow
  double fromAside, toAside, toUp, thickness;
};

std::vector<Lock> locksOf(Fringe fringe)
{
  switch (fringe) {
  case Fringe::SideParting: return {{0.25, -0.75, 0.2, 0.4}, {0.35, -0.2, 0.34, 0.36}, {0.4, 0.85, 0.2, 0.38}};
  case Fringe::Straight:
    return {{-0.5, -0.84, 0.26, 0.34},
            {-0.25, -0.42, 0.34, 0.34},
            {0, 0, 0.3, 0.34},
            {0.25, 0.42, 0.34, 0.34},
            {0.5, 0.84, 0.26, 0.34}};
  case Fringe::Curtains: return {{-0.1, -0.85, 0.1, 0.4}, {0.1, 0.85, 0.1, 0.4}};
  case Fringe::Pointed: return {{0, 0.05, 0.28, 0.4}, {-0.4, -0.8, 0.3, 0.32}, {0.4, 0.8, 0.3, 0.32}};
  default: return {};
  }
}

void drawFringeOf(Figure& fig, const Person& p, const Frame& head, int cap)
{
  for (const Lock& lock : locksOf(p.fringe))
    fig.capsule({head.at(0.6, 0.82, lock.fromAside), lock.thickness * head.scale},
                {head.at(1.02 - 0.25 * std::fabs(lock.toAside), lock.toUp, lock.toAside), 0.05 * head.scale},
                matte(p.hair), cap);
  if (p.fringe != Fringe::BrushedUp || p.headwear == Headwear::Cap || p.headwear == Headwear::Hood) return;
  for (int i = -2; i <= 2; i++)
    fig.capsule(head, {0.45, 0.75, i * 0.31, 0.36}, {0.7, 1.4 - 0.1 * std::abs(i), i * 0.42, 0.05}, matte(p.hair),
                hairLine);
}

// What hangs down behind the shoulders and beside the cheeks.
void drawLengths(Figure& fig, const Person& p, const Frame& head)
{
  if (p.length == HairLength::Short) return;
  if (p.length == HairLength::Bun) fig.ball(head, {-0.6, 1.05, 0, 0.45}, matte(p.hair), hairLine);
  double end = p.length == HairLength::Long ? -1.55 : -0.6;
  int behind = fig.newSurface(hairLine), strands = fig.newSurface(hairLine);
  if (p.length == HairLength::Long)
    for (int i = -2; i <= 2; i++)
      fig.chain(head, {{-0.55, 0.1, i * 0.4, 0.45}, {-0.95, -0.8, i * 0.48, 0.46}, {-0.95, end - 0.5, i * 0.42, 0.12}},
                matte(p.hair, i & 1 ? -1 : 0), behind);
  for (Side side : bothSides)
    fig.chain(head.half(side), {{0.02, 0.35, 1, 0.26}, {-0.05, end * 0.5, 1.1, 0.27}, {0.05, end, 0.98, 0.07}},
              matte(p.hair, side), strands);
}

void drawHat(Figure& fig, const Person& p, const Frame& head)
{
  Material cloth = matte(p.clothes);
  switch (p.headwear) {
  case Headwear::None: return;
  case Headwear::Cap:
    fig.ellipsoid(head, {-0.03, 0.15, 0}, {1.16, 1.14, 1.18}, cut(cloth, {{0, 1, 0}, 0.3}), 0.1);
    return fig.ellipsoid(head.moved(0.85, 0.52).pitched(-0.15), {0.62, 0.12, 0.82}, matte(p.trim), 0.1); // peak
  case Headwear::Band:
    return drawRing(fig, head.at(0, 0.5), head.offset(1.08, 0), head.offset(0, 0, 1.12), 0.13 * head.scale,
                    matte(p.trim), 0.1);
  case Headwear::Hood:
    return fig.ellipsoid(head, {-0.15, 0.2, 0}, {1.12, 1.16, 1.2},
                         cut(cloth, {unit({-0.8, 0.35, 0}), -0.28, 0.12, p.trim}), 0.1);
  }
}

std::string_view lipsOf(const Person& p, Expression mood)
{
  constexpr std::string_view lips[] = {"kkkk", "k..k/.kk.", "rrrr/.RR.", "r..r/.rr.",
                                       "..kk/kk..", ".kk./k..k"}; // in the order of Lips
  switch (mood) {
  case Expression::Happy: return "KKKKK/.KrrK/..KK.";
  case Expression::Sad:
  case Expression::Hurt: return ".KK/K..K";
  case Expression::Angry: return "KKKK";
  default: return lips[int(p.lips)];
  }
}

// Mouth, brows and cheeks; a small head has room for the mouth only.
void drawMood(Figure& fig, const Person& p, const Frame& head)
{
  Expression mood = fig.pose.face;
  auto draw = [&](std::string_view stamp, Vec3 place) { drawMouth(fig, stamp, place, HeadSurface, p.skin); };
  if (fig.pixels(head.scale) <= 9) return draw("k", head.at(0.84, -0.56, 0.06));
  draw(lipsOf(p, mood), head.at(0.84, -0.52, 0.06));
  bool isHurt = mood == Expression::Hurt || mood == Expression::Sad, isAngry = mood == Expression::Angry;
  draw(isHurt ? "k../.kk" : isAngry ? ".kk/k.." : "kkk", head.at(0.8, 0.3, -0.42)); // the far brow
  draw(isHurt ? "..k/kk." : isAngry ? "kk./..k" : "kkk", head.at(0.8, 0.3, 0.5));
  if (p.blush)
    for (double aside : {-0.5, 0.72}) draw("PP", head.at(0.62, -0.4, aside));
}

}

void drawPersonsHead(Figure& fig, const Person& p, const Frame& head)
{
  Vec3 radii{0.92, 0.98, 0.95};
  drawFace(fig, head, radii, matte(p.skin), {.aside = 0.55, .up = -0.12, .size = 1.1});
  fig.ellipsoid(head, {0.15, -0.45, 0}, {0.68, 0.52, 0.72}, matte(p.skin), HeadSurface); // jaw
  drawMood(fig, p, head);

  int cap = fig.newSurface(0.1);
  fig.ellipsoid(head, {-0.06, 0.1, 0}, {1.04, 1.05, 1.08}, cut(matte(p.hair), {unit({-0.6, 0.8, 0}), 0.02}), cap);
  drawFringeOf(fig, p, head, cap);
  drawLengths(fig, p, head);
  if (p.beard)
    fig.ellipsoid(head, {0.14, -0.25, 0}, {0.94, 0.98, 0.92}, cut(matte(p.hair), {unit({0.1, -1, 0}), 0.5}), 0.1);
  drawHat(fig, p, head);
}

}
