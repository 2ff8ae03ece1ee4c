// Life with the creature that goes along.
#pragma once
#include "data/species.h"
#include "journey/errands.h"

struct Dungeon;

namespace journey {

inline const Creature& partner() { return save->active(); }
inline bool isReadyFor(int level) { return partner().level >= level - level / 10; } // of an opponent

// ---- care.cpp -------------------------------------------------------------------------------------------------------

bool isFit(); // for one more ordinary fight
void recover(); // at home, until it is fed, well and rested; nothing when it is all that
void use(int item); // from the bag
void giveToHold(int item);
void feast(); // on whatever in the bag helps in the next fight
bool equipBest(); // false, and no time: it holds the best that there is

// ---- growing.cpp ----------------------------------------------------------------------------------------------------

bool evolveIfReady(); // the favourite
bool evolveInto(const std::function<bool(Id species)>& isWelcome); // whoever goes along
bool train(); // until it is tired; false, and no time: it is as strong as its level and the Bits allow

// ---- company.cpp ----------------------------------------------------------------------------------------------------

struct Sought {
  std::string words; // "a Bird or Aquatic partner"
  std::function<bool(const Creature&)> fits;
  int level = 1;
};
int favourite(); // the slot of the one who goes along unless another is needed
int bestOwned(const Sought&); // its slot, whatever its level; 0: nobody fits
void makeActive(int slot);
Result takeAlong(const Sought&); // out of the storage; catches and raises one if need be
bool collect(); // catches one for the encyclopedia
bool tidyStorage(); // when it is nearly full, the weakest become cores

// ---- hunting.cpp ----------------------------------------------------------------------------------------------------

// Fights the wild ones of a map for so long, or until enough is had, and goes home to recover between.
void huntOn(const Room&, int steps, const std::function<bool()>& isEnough = nullptr,
            const std::function<bool(Id species)>& isWanted = nullptr);
const Room& huntingGround(); // one of those that suit the partner
bool fightWild(Instance& creature); // here, also in a dungeon; true: won
std::vector<const Dungeon*> dungeonsWithinReach(); // of those with a boss; the hardest first
const Dungeon* dungeonThatSuits(int mostFloors = 13); // one of the hardest; null when there is none
Result earn(double bits); // until there are so many; a quarter of an hour at most

}
