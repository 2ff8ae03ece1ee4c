// Where places and far dungeons lie on the picture of the island.
#pragma once
#include "art/paint/palette.h"
#include "world/map.h"

struct Stop {
  RoomRef room;
  int x, y;
  art::Ramp ramp;
  std::string_view sign;
  Id dungeon = {}; // some have no door on a map

  const MapRow* map() const { return findMap(*room); } // null for dungeons
};
const std::vector<Stop>& stops();
