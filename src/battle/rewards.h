// What a fight is worth.
#pragma once
#include "battle/battle.h"

namespace battle {

struct obj_Battle_CTRL;

void knockLoose(); // by chance, after a hit of the player

// Finds of the beaten opponent, at the moment of its defeat.
void payFinds(obj_Battle_CTRL&);

// What the active creature and its Keplar get when it is over.
struct Gain {
  int xp = 0, levels = 0, bits = 0, friendship = 0, points = 0, keplarXp = 0; // points for the opponent's family
};
Gain payGains(const BattleRequest&, bool isWon);

}
