// What anybody sees who stands in a cell of a dungeon.
#pragma once
#include "stage/queries.h"
#include "world/dungeon/moving.h"
#include "world/wild.h"

#include <cmath>

namespace wayfinding {

enum Way { Up, Right, Down, Left }; // as the arrows count them

struct Cell {
  int column, row;

  bool operator==(const Cell&) const = default;
  Cell beyond(Way way) const { return {column + (way == Right) - (way == Left), row + (way == Down) - (way == Up)}; }
  int stepsTo(Cell other) const { return std::abs(other.column - column) + std::abs(other.row - row); }
};
inline Cell cellOf(const Instance& thing) { return {int(thing.x / viewWidth), int(thing.y / viewHeight)}; }
inline Cell ownCell() { return cellOf(*oldest<obj_D_Dungeon_Camera>()); }

template <class K> K* foundIn(Cell cell)
{
  for (K& thing : all<K>())
    if (cellOf(thing) == cell) return &thing;
  return nullptr;
}

// Those that lead nearer: none, one or two.
inline std::vector<Way> waysTo(Cell goal)
{
  std::vector<Way> ways;
  for (Way way : {Up, Right, Down, Left})
    if (ownCell().beyond(way).stepsTo(goal) < ownCell().stepsTo(goal)) ways.push_back(way);
  return ways;
}

inline obj_D_Dungeon_Arrow& arrowOf(Way way)
{
  return static_cast<obj_D_Dungeon_Arrow&>(*stage->scene().of(kindOf<obj_D_Dungeon_Arrow>())[way]);
}

}
