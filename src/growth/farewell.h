// A long life ends at home, and the next one begins there: the creature leaves an egg of its family. Whoever was strong
// and loved hands some of it on.
#pragma once
#include "stage/kind.h"
#include "state/creature.h"

bool isAtItsEnd(const Creature&);
bool handsOn(const Creature&); // its next life will have better individual values
void beReborn(Creature&); // as an egg; what it held goes back to the bag

// Waits in the home room for the day, and tells of it in good time.
struct obj_Farewell_Watch : Kind<obj_Farewell_Watch> {
  void onStep() override;
};
