// What a floor will hold, before anything of it exists: a grid of cells, each one view in size.
#pragma once
#include "world/dungeon/dungeons.h"

enum class CellKind {
  Portal = -1,
  Empty,
  OneOpponent,
  TwoOpponents,
  Crowd, // two or three
  Chest,
  Hatchery,
  Boss,
  Totem,
  Spawner,
  Gathering,
  BugNest
};

struct CellPlan {
  int column = 0, row = 0;
  CellKind room_ID = CellKind::Empty;
  std::vector<Dweller> dwellers = {};
};

struct FloorPlan {
  int columns = 1, rows = 1;
  std::vector<CellPlan> cells; // row by row
  size_t start = 0; // where the Keplar arrives
};

struct Circumstances {
  double stepOfLastArc = 0;
  bool isProspector = false, hasQuietFeet = false; // skills
  bool isDeserted = false; // the story needs the floor for itself: no opponents, no boss, no chests
};

FloorPlan planFloor(const Dungeon&, int floor, const Circumstances&, Chance&);
Dweller drawDweller(const Dungeon&, int floor, double stepOfLastArc); // of a floor below the top
