#include "world/analysis_rings.h"

#include "art/elements/brush.h"
#include "stage/queries.h"

#include <numbers>

void obj_anal_circle01::onStep()
{
  if (!creature || !creature->InAnalysis || !creature->isThere()) return remove();
  x = creature->x, y = creature->y;
  depth = creature->depth + 1;
  size = std::min(size + 0.04, 0.5);
  ++age;
  for (Ring* ring : {&outer, &inner}) {
    if (age % 30 == 0 && oneIn(2)) ring->turn = -ring->turn;
    ring->turned += ring->turn;
  }
}

void obj_anal_circle01::onDraw(Painter& painter) const
{
  using namespace art;
  if (!creature || age == 0) return;
  constexpr double third = 2 * std::numbers::pi / 3;
  Box body = creature->box();
  elements::Brush brush(painter, x, y, 1, stage->scene().height);
  elements::Ink ink{colour(Cyan, Deep), colour(Cyan, Light), colour(Cyan, Highlight), white};
  double full = (body.right - body.left + 28) * size;
  for (auto [ring, radius] : {std::pair{outer, full}, {inner, full * 0.68}})
    for (int piece = 0; piece < 3; piece++) {
      double from = ring.turned * std::numbers::pi / 180 + piece * third;
      brush.glowingLine(elements::sweep({}, radius, radius * 0.42, from, from + third * 0.75, 0.8), ink);
    }
}
