// A long life ends at home, and the next one begins there: the creature leaves an egg of its family. Whoever was strong
// and loved hands some of it on.
#pragma once
#include "stage/kind.h"
#include "state/creature.h"

bool isAtItsEnd(const Creature&);
bool handsOn(const Creature&); // its next life will have better individual values
void beReborn(Creature&); // as an egg; what it held goes back to the bag

// Waits in the home room for the day, and tells of it in good time. An illness that nobody treats ends a life early,
// after two warnings on this visit. Either way some minutes are left after the last word, and none of them passes while
// the player is away.
struct obj_Farewell_Watch : Kind<obj_Farewell_Watch> {
  void onStep() override;

private:
  void watchIllness(const Creature&);
  int warnings = 0, failing = 0; // steps since the last warning
};
