// Who lives in the Infinity Tower.
#pragma once
#include "state/creature.h"

#include <vector>

std::vector<int> infinityRoster(); // species, the weakest first
Creature infinity_call_opponent(int species, int wavesWon);
