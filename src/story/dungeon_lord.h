// Whoever keeps the top floor of a dungeon: there on every visit, for a duel or to trade a copy of its data for charms.
// Either clears the floor. A lord with a part in the story tells that first, with the pieces of its row.
#pragma once
#include "story/patterns.h"

namespace story {

struct Challenge {
  Lines lines;
  Choice question; // the first answer is the duel
  std::vector<Lines> instead = {}; // for the second: one of these, by chance
};

// Offered once, at the first tap, to those who arrive with enough charms.
struct CharmTrade {
  When isOpen;
  int charms = 10;
  Lines offer, declined, paid, parting;
};

struct DungeonLord {
  Who who;
  const Opponent& foe;
  When hasStory = nullptr;
  Act<Outcome> (*story)(Npc&, const DungeonLord&) = nullptr; // takes every tap as long as there is one
  Challenge greeting, again, afterLoss;
  Lines accepted, keplarLost, keplarWon;
  Goods prize = {}; // of every win
  Lines withPrize = {};
  void (*onWin)() = nullptr;
  std::optional<CharmTrade> trade = {};

  Life operator()(Actor&) const;

  Act<Outcome> duel(Npc&, const Challenge&) const; // from the question to the last word
  Act<Outcome> fight(Npc&, const Opponent&) const; // what follows a win is up to the caller
  Act<> concede(Npc&) const; // its words and its prize
};

// True within the answer that accepts it, if the Keplar's creature can fight: write the step at once.
Act<bool> challenge(Npc&, const Challenge&);

}
