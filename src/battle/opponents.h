#pragma once
#include "battle/battle.h"
#include "battle/strength.h"

void computeStats(Creature&); // from base, individual values and training

namespace battle {

// Gives the opponent the health and types that this kind of fight asks for.
void settleOpponent(BattleRequest&);

}
