// Everything that the Keplar can own, one row each. An item's id is also its place in Save::Mitem and the frame of its
// picture in spr_Items. Where items come from stands in sources.h.
#pragma once
#include "data/condition.h"
#include "data/species.h"

#include <optional>

// clang-format off
enum class ItemKind {
  Food, Medicine, Care, Training, PowerUp, Technique, SpecialFood, Equipment, Relic, Gear, Lure, Egg, Material,
  Decoration, Treasure, Key
};
enum class ItemPage { None, PowerUps, SpecialFood, Equipment, Training };
enum class Lure { None, Meat, Fish, Fruit, Plant, Spicy, Sweet, Any };
// clang-format on

// At once, for the active creature.
struct ItemUse {
  int hunger = 0, bored = 0, energy = 0, friendship = 0, patience = 0, lifespan = 0, levels = 0, xp = 0, hp = 0;
  bool fullHp = false, healsInjury = false, healsSickness = false;
  int creatures = 1; // above 1, the neediest in storage have their share, too
  BaseStats training = {};
  Family family = Family::None; // gains so many family points:
  int familyPoints = 0;
  std::optional<Condition> attackCarries = {}, specialCarries = {};
  Id egg = {};
  double xpFactor = 1; // for so many minutes:
  int minutes = 0;

  bool operator==(const ItemUse&) const = default;
};

// In the next fight only.
struct ItemBoost {
  BaseStats percent = {};
  int special = 0, drops = 0, data = 0; // filling of the gauge, percent added to both chances
  bool fruit = false; // one has been eaten

  bool operator==(const ItemBoost&) const = default;
};

// While a creature holds it.
struct ItemHeld {
  BaseStats adds = {};
  int heals = 0, below = 0; // percent of health; once a fight
  int feeds = 0; // percent of health; eaten in a fight
  bool curesAll = false, curesAlways = false; // without Always it is used up
  Condition cures = Condition::None;
  Id evolves[3] = {}; // fights as one of these, as fits the holder
  double force = 1; // of that form's blows: a holder keeps its own strength, which may suit them less

  bool operator==(const ItemHeld&) const = default;
};

// On the maps and in dungeons.
struct ItemHunt {
  Lure lure = Lure::None;
  int strength = 0; // of the lure; it lasts three meals
  int capture = 0; // divides the difficulty
  int harm = 0, harmAtLeast = 0; // percent of health; between the two, if both are given
  bool bleeds = false, freezes = false;
  int holdsSeconds = 0, smokeSeconds = 0;
  bool waits = false; // until somebody steps on it
  int fishing = 0, zap = 0;
  Id rival = {}; // calls a rival of this grade
  int level = 0; // of whoever is called, at least
  bool glitch = false, compass = false;

  bool operator==(const ItemHunt&) const = default;
};

struct Item {
  int id = 0;
  std::string_view name;
  ItemKind kind = ItemKind::Food;
  int price = 0; // of one, also the crafting fee; 0: never sold
  bool forCores = false; // or else for Bits
  ItemPage page = ItemPage::None;
  int place = 0; // on that page, from 1
  int home[2] = {}; // on the home shelf, from its anchor; 0, 0: not there
  int huntFrame = -1, decoFrame = -1; // of its picture on the hunting bar and the decoration shelf
  std::string_view description = {};
  std::string_view icon = {}; // what its picture shows: a shape, then colours
  ItemUse use = {};
  ItemBoost fight = {};
  ItemHeld held = {};
  ItemHunt hunt = {};
  int trainingFactor = 1, luckyTrainingFactor = 0; // of the next training; one of the two, if both are given
  bool kept = false; // not used up
  bool fruit = false;
  bool builds = false; // for upgrades; recipes stand in sources.h and leaders.h
  std::string_view note = {}; // what else it does, in words
};

std::span<const Item> allItems(); // by id, without the free numbers
const Item* findItem(int id); // null when the number is free
Lure favouriteOf(Family); // who likes it best; everybody eats everything
