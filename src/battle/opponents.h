// What becomes of an opponent when its fight begins.
#pragma once
#include "battle/battle.h"
#include "battle/strength.h"

namespace battle {

// Gives the opponent the health and types that this kind of fight asks for.
void settleOpponent(BattleRequest&);

}
