// All stores by number: what they are called, who keeps them and what is done there. Their shelves stand in
// data/sources.h under the same numbers, and what their keepers say in keeper_lines.h.
#pragma once
#include "art/paint/palette.h"
#include "art/portrait/speaker_pictures.h"
#include "town/businesses.h"

#include <optional>

struct Keeper {
  int portrait;
  std::string_view name, calling;
  const char* picture = art::speakerPicture(portrait);
};

enum class Trade {
  Selling, // any number of each, for Bits
  Wandering, // the same, from a small stock
  Crafting, // one at a time, for materials and a fee
  Leaders, // each skill once, for Leader Essence, materials and the Leader's traits
  Building, // the next level of a business, for Bits and materials
};

struct StoreRow {
  int number;
  Trade trade; // where it has a place in town; on a map everybody is Wandering
  std::string_view title;
  Keeper keeper;
  art::Ramp awning;
  std::optional<Business> business = {}; // whose level lengthens the shelf
};

std::span<const StoreRow> allStores();
const StoreRow* findStore(int number); // null when there is none
const Keeper* keeperWith(int portrait); // null for those who keep no store

// Those who speak in stores beside the one in the row.
extern const Keeper taswane, wysjax, duroubrul, elderQuyzrire, youngerQuyzrire;

// Stores that wander at first, or have a part in a story.
namespace stores {
constexpr int pastries = 1, silks = 2, emporium = 5, tools = 7, lures = 20;
}
