// The plans of both towns, for those who build them; see towns.h. Their ground and trees are in world/layouts.
#pragma once
#include "town/businesses.h"
#include "town/towns.h"

#include <optional>
#include <span>

namespace town {

struct BuildingRow {
  Building building;
  const char* look; // see art/town/buildings.h
  Point place;
  bool (*stands)();
  std::optional<Spot> keeper = {}; // a tap on the building goes to whoever stands there
  std::optional<Business> business = {}; // whose level it shows
};
std::span<const BuildingRow> buildings();
const BuildingRow& buildingOf(Business);

// Homes are empty or in ruins until so many have joined their town.
struct HomeRow {
  double x, y;
  int neighbours;
};
std::span<const HomeRow> homes(Town);

struct PileRow {
  double x, y;
};
std::span<const PileRow> piles(); // of debris, from number 1 on

const Room& roomOf(Town);
int neighboursIn(Town);

}
