// The places where creatures wait. A creature that somebody holds in the hand still has its place in the save, so
// nothing can lose it.
#pragma once
#include "state/creature.h"

#include <functional>

constexpr int boxCount = 12, placesPerBox = 60;

void changePlaces(int slot, int other); // the active creature stays active wherever it goes

// Somebody new takes the first free place: rested, untrained, with tastes of its own. Returns the place, 0 when all are
// taken.
int recruit(Creature);
void drawTastes(Creature&); // favourite and hated food, patience

// Of those that fit the one that would be missed least: no favourite, not at the Keplar's side, of the lowest level.
int leastMissed(const std::function<bool(int slot)>& fits); // its slot; 0 when nobody fits

int coresFor(const Creature&); // what its data is worth
std::string whyNotConvert(int slot); // empty when it can be done
void convert(int slot); // into cores, for ever; what it held stays
