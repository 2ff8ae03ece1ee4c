// What a store offers and what it means to take it. Rules on the save alone; the window shows them.
#pragma once
#include "town/store_table.h"

#include <string>
#include <vector>

struct Offer {
  enum State { Open, Locked, Gone }; // gone: sold out, learned, or at its top level
  static constexpr int plenty = 99; // the most that can be bought at once

  Trade trade;
  int number; // of the item, the leader skill or the business
  std::string name;
  int price = 0; // of one: Bits, or Leader Essence for a skill
  std::vector<Recipe::Material> materials = {};
  int stock = 1; // how many can be had at once
  State state = Open;

  bool isItem() const { return trade != Trade::Leaders && trade != Trade::Building; }
};

std::vector<Offer> offersOf(const StoreRow&, Trade); // a wandering stock is drawn anew each time
std::vector<int> itemsOnRug(const StoreRow&); // what a wandering merchant shows, and always has
std::vector<int> itemsAddedAt(Business, int level); // to its shelf

double purseFor(Trade); // what the Keplar has to pay prices with
int donorFor(int leaderSkill); // the slot of the Leader that would give its traits; 0 when there is none

struct Lack {
  enum What { Nothing, Price, Materials };
  What what = Nothing;
  std::string words = ""; // "310 Bits", "2 VekkWood and 1 VekkSap"
};
Lack lackFor(const Offer&, int amount); // the price comes first

// Pays and receives, or does neither: false when something is lacking, or the bag has no room.
bool strike(Offer&, int amount);
