// What the Keplar adds to a fight: skills, and the leader skills in the three slots. All act for the player only.
#pragma once
#include "data/leaders.h"
#include "state/creature.h"

namespace battle {

// The amounts of all leader skills in use, added up. Those that hold only for some need to know who fights whom.
double leaderBonus(Knack, const Creature& own = {}, const Creature& foe = {});

void supportPlayer(); // when the fight is set up
void catchBreath(); // after a win

}
