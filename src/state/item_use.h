// What items do for creatures.
#pragma once
#include "data/items.h"
#include "state/save.h"

#include <string>

bool canBeUsed(const Item&); // at once, from a menu
std::string whyNot(const Item&, const Creature&); // it would do nothing for it now; empty when it would help
double healedBy(const ItemUse&); // HP, with what the Keplar has learned
void takeIn(Creature&, const ItemUse&);
// The active creature has it, and the neediest in storage if there is enough; one unit goes. Eggs go into storage.
void useItem(const Item&);

// What is in store for the next fight, as a save keeps it.
void rememberBoost(Save&, ItemBoost);
ItemBoost storedBoost(const Save&);

bool canBeHeld(const Item&);
void hold(Creature&, int item); // 0 for nothing; what it held before goes back to the inventory
void wear(Creature&, int item); // the same without the inventory: what it held before is gone
