// The 64 leader skills, one for each Leader species: what they do, what crafting them takes, and where the Leader lives.
#pragma once
#include "data/condition.h"
#include "data/species.h"

#include <vector>

// Amounts are percent unless said otherwise.
enum class Knack {
  Attack,
  SpecialAttack,
  Defence,
  SpecialDefence,
  Pinch, // both attacks, while HP is low
  Special, // its filling when the fight begins
  Zeal, // how fast it fills
  Recharge, // how fast commands are ready again
  Rest, // so much less of it after a move
  Shield, // the guard drains so much less
  Armour, // more hits without staggering
  Critical, // one hit in so many
  Mend, // of full HP, every five seconds
  AfterWin, // of full HP
  Immune, // to the condition and its worse kind
  Opens, // the opponent begins with the condition
  Sandstorm,
  Greenhouse,
  Experience,
  Bits,
  Drops, // added to that chance
  Data // the same
};

struct LeaderEffect {
  Knack knack;
  double amount = 0;
  Condition condition = Condition::None;
  // If one of these is given, it holds only for such a creature, or against such an opponent.
  Element element = Element::count;
  Family family = Family::None;
  Attribute against = Attribute::None;
};

struct LeaderRecipe {
  int stationLevel, essence;
  int material1, count1, material2, count2;
  Id becomes; // the creature that gave its traits
};

struct LeaderSkill {
  int id;
  Id species;
  std::string_view name, text;
  std::vector<LeaderEffect> effects;
  LeaderRecipe recipe;
  std::string_view visits = {}; // the room of its map; those without one wait at the top of a dungeon
};

constexpr int leaderEssence = 447; // the item

std::span<const LeaderSkill> allLeaderSkills(); // by id, from 1
const LeaderSkill* findLeaderSkill(int id); // null for 0, an empty slot
