// What it takes to become another. Rules on the record alone; the rooms show them.
#pragma once
#include "data/evolutions.h"
#include "state/creature.h"

#include <array>
#include <string>
#include <vector>

// One thing that an evolution asks for.
struct Need {
  enum What { Level, Points, Friendship, Wins, Care, Item };
  What what = Level;
  int least = 0; // of an item, its number
  int now = 0;
  Family family = Family::None; // of the points
  Evolution::Care care = Evolution::Any;
  bool isMet = false;
};
std::vector<Need> needsOf(const Evolution&, const Creature&); // the level comes first
std::string missing(const Need&); // "12 more dragon points"

bool isOpen(const Evolution&, const Creature&); // all needs are met
std::vector<const Evolution*> evolutionsShownTo(const Creature&); // hidden ones lie open when a single need is left
bool canEvolve(const Creature&); // now, into anybody

// It keeps its level, training, friends and health; a nickname stays, too.
void evolve(Creature&, const Species& into);

// The creatures that would go into a fusion, a slot for each material; 0 where nobody fits. Favourites stay out of it.
// The active creature or the strongest comes first; of the others, those that one misses least.
using Materials = std::vector<int>;
Materials materialsFor(const Fusion&);
std::string whyNotFusion(int slot, const Fusion&, size_t material); // empty: this one fits
std::vector<Id> missingFor(const Fusion&, const Materials&);
bool knowsFusion(); // the expert has shown how
std::string whyNotFuse(const Fusion&, const Materials&);
// The first one lives on, and is active if the active one has gone into it. What the others held goes back to the bag.
void fuse(const Fusion&, const Materials&);
