// What a fight is worth.
#pragma once
#include "battle/battle.h"

#include <vector>

namespace battle {

struct obj_Battle_CTRL;

struct Found {
  int item, count;
};
void addTo(std::vector<Found>&, Found); // one entry for each kind

void knockLoose(); // by chance, after a hit of the player

// Finds of the beaten opponent, at the moment of its defeat.
void payFinds(obj_Battle_CTRL&);

// What the active creature and its Keplar get when it is over.
struct Gain {
  int xp = 0, levels = 0, bits = 0, friendship = 0, points = 0; // points for the opponent's family
  int keplarXp = 0, keplarLevels = 0;
};
Gain payGains(const BattleRequest&, bool isWon);

}
