// What keepers say in their stores. The first five queue lines of talk; a store that has none for the moment is silent.
#pragma once
#include "town/store_table.h"

#include <string>
#include <vector>

void Amb_Open_Store(int store);
void Amb_Close_Menu(int store); // four farewells move a story on, each of them once, before their lines are read
void Amb_No_Money(int store, std::string_view missing); // "310 Bits"
void Amb_No_Craft_Materials(int store, std::string_view missing); // "2 VekkWood and 1 VekkSap"
void announceUpgrade(Business);

struct Remark {
  const Keeper* keeper;
  std::string words;
};
std::vector<Remark> Amb_Bought_Item(int store); // thanks hold nobody up: they only stand beside the keeper

bool hasNewsOnLeaving(int store); // its farewell would start or close a quest now
