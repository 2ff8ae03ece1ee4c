// Where items come from: shelves, maps, dungeons, expeditions, beaten opponents and gifts. In all lists an item that
// stands twice is twice as likely.
#pragma once
#include "data/species.h"

#include <initializer_list>
#include <vector>

struct ShelfItem {
  int item;
  int level = 1; // of the shop, from which on it is there
  double priceFactor = 1;
};
std::span<const ShelfItem> shelfOfStore(int store); // in the order shown
std::span<const ShelfItem> shelfOfStation(int station); // where it can be crafted
struct Recipe {
  struct Material {
    int item, count;
  };
  int product;
  Material materials[2];
};
const Recipe* findRecipe(int product); // null when it can't be crafted
std::span<const int> shelfOfMerchant(int merchant); // who shows some of these at a time
std::span<const int> homeShelf(); // of room_Loja, in order
std::span<const int> coreShelf(); // of room_Loja_Core
bool isSold(int item); // by any of them

struct Find {
  int item, weight;
};
// One of them, by weight. An evenness above 1 levels the weights; luck multiplies those of the rare ones.
int drawFrom(std::span<const Find>, double evenness = 1, double luck = 1);
struct Gift {
  int item, count = 1;
};
std::span<const Find> pickUpsIn(std::string_view room);
std::span<const Find> fishIn(std::string_view place); // a room, or the top floor of "dungeon 202"
std::vector<std::string_view> placesWithFinds();
std::span<const int> chestItems(Id dungeon);
std::span<const Gift> chestPrizes(Id dungeon); // in the chest on the top floor: one of these, and dungeonCharm

enum class Gathering { Liquid, Metal, Stone, Wood };
std::span<const int> gatheredIn(Id dungeon, Gathering kind, int tier); // tier 1 common to 4 rare

enum class ExpeditionKind { Logging, Quarry, Diving, Loot };
std::span<const int> expeditionFinds(ExpeditionKind kind, int slot); // slot 1 to 6

// What ordinary opponents drop. All rules of a battle's end compare one roll; one fit item is picked for each.
struct Drop {
  int percent = 0; // below zero: only with the skill that raises it
  std::initializer_list<int> items = {};
  int fromLevel = 0, toLevel = 100;
  Growth stage = Growth(0); // 0: any
  std::initializer_list<Id> species = {}; // empty: any

  bool fits(Id opponent, Growth opponentStage, int level) const;
};
std::span<const Drop> specialDrops();

// What a beaten rival leaves: some of its own cards, and rewards by a roll of 0 to 100 for each.
struct RivalCard {
  struct Band {
    double upTo;
    std::initializer_list<int> items;
  };
  Id grade;
  int card;
  std::initializer_list<int> cards, rewards; // how many: one number of each list
  std::initializer_list<Band> bands;
};
const RivalCard* findRivalCard(Id grade); // null when there is none

std::span<const Gift> giftsOfResident(Id resident);
std::span<const Gift> restStopGifts(); // in an endless run

// One event each gives these.
constexpr int firstItems[] = {10, 56}; // a new Keplar's
constexpr int floorDrop = 542, glitchDrop = 232, challengePrize = 364, letterGift = 424, diggerFind = 140;
constexpr int dungeonCharm = 596; // one to three lie beside each prize
