// What becomes of an opponent when its fight begins.
#pragma once
#include "battle/battle.h"
#include "battle/fighter.h"

namespace battle {

// Whether it is one of the bosses that have their own strength, met where the story puts it.
bool meetsNamedBoss(const BattleRequest&);

// Gives the opponent the health and types that this kind of fight asks for.
void settleOpponent(BattleRequest&);

// Once its strength is weighed: some bosses have their own, whoever they meet, and the blows of giants are held back.
void settleStrength(Fighter& opponent, const BattleRequest&);

// Against the wild ones of the first map, the blows of a new Keplar's creature count so many times, and theirs so many
// times less: the more, the further they have evolved beyond it. It wears off with every win.
double beginnersLuck(const BattleRequest&);

}
