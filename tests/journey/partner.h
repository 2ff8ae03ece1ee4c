// Life with the creature that goes along.
#pragma once
#include "data/species.h"
#include "journey/errands.h"

namespace journey {

inline const Creature& partner() { return save->active(); }

// ---- care.cpp -------------------------------------------------------------------------------------------------------

bool isFit(); // for one more ordinary fight
void recover(); // at home, until it is fed, well and rested; nothing when it is all that
void use(int item); // from the bag
void giveToHold(int item);
void makeActive(int slot);

// ---- hunting.cpp ----------------------------------------------------------------------------------------------------

// Fights the wild ones of a map for so long, or until enough is had, and goes home to recover between.
void huntOn(const Room&, int steps, const std::function<bool()>& isEnough = nullptr,
            const std::function<bool(Id species)>& isWanted = nullptr);
bool fightWild(Instance& creature); // here, also in a dungeon; true: won
Result earn(double bits); // until there are so many; a quarter of an hour at most

}
