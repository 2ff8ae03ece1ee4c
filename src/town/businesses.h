// The fourteen businesses of the towns that grow, and what each of their upgrades costs. A level lengthens a shelf or
// improves an expedition.
#pragma once
#include "data/sources.h"
#include "state/quests.h"

enum class Business { // by their places in BuildingLevel
  Logging,
  Quarry,
  MeatField,
  Diving,
  Cardboard,
  Chimera,
  Fishmonger,
  Carpentry,
  Loot,
  Equipment,
  Leaders,
  Explosives,
  EggsI,
  EggsII,
};

struct Upgrade {
  int price; // in Bits
  std::initializer_list<Recipe::Material> materials;
};
struct BusinessRow {
  Business business;
  std::string_view title, owner;
  Quest quest; // it can be upgraded once this one is closed
  std::initializer_list<Upgrade> upgrades; // from level 1 on

  int topLevel() const { return int(upgrades.size()) + 1; }
};

std::span<const BusinessRow> businesses(); // as the construction site lists them
const BusinessRow& rowOf(Business);
int levelOf(Business); // 1 to its top level
bool isUnlocked(Business);
const Upgrade* nextUpgrade(Business); // null at the top level
