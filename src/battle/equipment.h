// What a creature holds in a fight. Its strengths count everywhere (see state/item_use.h); here it heals, cures, is
// eaten, or lets its holder fight as another species until the fight is over.
#pragma once
#include "battle/strength.h"

namespace battle {

struct obj_Vekk_Battle;

Id formInFight(const Creature&); // its own species, unless what it holds changes it
bool shinesInFight(const Creature&); // what it holds; relics do so even if they change nobody
Creature inForm(Creature, Id form); // with the family, attribute and element of that form
double forceInForm(const Creature& holder); // of its blows, as the form of a relic

// Armour adds to the strength of its holder, the more the further the Keplar has come.
Strength armourOf(int item, const Strength&, int keplarLevel);

void useEquipment(obj_Vekk_Battle&); // on every step

}
