// The medals that the story asks for. Their cards are seldom on the board, so they are sought long before anybody asks.
#pragma once
#include "modes/challenges.h"

namespace journey {

std::vector<const Challenge*> medalsWanted(); // and worth trying for by now
void seizeMedal(); // one that is on the board, with whoever may enter
void raiseContender(); // for a challenge that the favourite could win, but may not enter
bool watchesBoard(); // the story waits for a card, so no run should outlast a draw

}
