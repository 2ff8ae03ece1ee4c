#include "world/dungeon/plan.h"

#include <algorithm>

namespace {

using enum CellKind;

int drawSide(int floor) { return std::clamp(int(randomReal(3, 2 + 1.5 * floor)), 3, 6); }

CellKind drawKind()
{
  if (oneIn(2)) return pick({Empty, Empty, OneOpponent});
  return pick({OneOpponent, OneOpponent, TwoOpponents, TwoOpponents, Crowd, Chest, Chest, Hatchery, Totem, Spawner,
               Gathering, Gathering, BugNest});
}

int dwellersOf(CellKind kind, const Circumstances& given)
{
  switch (kind) {
  case OneOpponent:
  case Spawner: return 1;
  case TwoOpponents: return 2;
  case Crowd: return given.hasQuietFeet || oneIn(2) ? 2 : 3;
  default: return 0;
  }
}

}

Dweller drawDweller(const Dungeon& dungeon, int floor, double stepOfLastArc)
{
  const Dungeon::Band& band = dungeon.band(floor, stepOfLastArc);
  return {oneOf(band.species), dungeon.levelOn(floor), oneOf(band.heldItems)};
}

FloorPlan planFloor(const Dungeon& dungeon, int floor, const Circumstances& given, Chance& dice)
{
  Current<Chance>::Use use(dice);
  FloorPlan plan;
  if (floor == dungeon.floors) {
    CellPlan& only = plan.cells.emplace_back(CellPlan{.room_ID = Boss});
    if (!given.isDeserted && !dungeon.bosses.empty()) only.dwellers = {oneOf(dungeon.bosses)};
    return plan;
  }

  plan.columns = drawSide(floor);
  plan.rows = drawSide(floor);
  int size = plan.columns * plan.rows, start = randomWhole(0, size - 1);
  int portal = (start + randomWhole(1, size - 1)) % size;
  plan.start = size_t(start);
  for (int i = 0; i < size; i++) {
    CellKind kind = i == portal ? Portal : i == start || given.isDeserted ? Empty : drawKind();
    if (kind == Empty && (oneIn(4) || (given.isProspector && oneIn(2)))) kind = Gathering;
    if (floor == 1 && (kind == Hatchery || kind == BugNest)) kind = Empty;
    CellPlan& cell = plan.cells.emplace_back(CellPlan{i % plan.columns, i / plan.columns, kind});
    for (int n = dwellersOf(kind, given); n > 0; n--)
      cell.dwellers.push_back(drawDweller(dungeon, floor, given.stepOfLastArc));
  }
  return plan;
}
