// A visit to a dungeon, from its door to the way out.
#pragma once
#include "data/id.h"

struct DungeonRun {
  Id D_DungID;
  int D_DungTopFloor = 1, D_Dung_Cur_Floor = 1;
};
