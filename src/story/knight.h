// Paipyxgant is found with his back turned. He speaks in riddles, turns round for one plain sentence, and leaves. A row
// of his stands in a cast like those of patterns.h.
#pragma once
#include "story/patterns.h"

namespace story {

constexpr Who paipyxgant{129}, paipyxgantTurnedAway{129, "d682_idle_B"};

struct Knight {
  Quest quest;
  double next; // the step that his leaving writes
  Lines turnedAway;
  void (*asHeTurns)() = nullptr;
  Lines facing;
  Lines parting = {}; // heard when he has gone
  Life operator()(Actor&) const;
};

// He speaks on as he turns.
void turnRound(Npc& teller, Other knight);
void turnAway(Npc& teller, Other knight);

}
