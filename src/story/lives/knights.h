// What those share who tell of the knights and of the friend's fall.
#pragma once
#include "story/patterns.h"

namespace knights {

// The first half of the last arc. The step after a duel's offer says that it was accepted.
constexpr int InCouncil = 1, BossFelled = 2, RiddleWaits = 3, TrailFound = 4;
constexpr int FriendHeld = 5, FriendTurned = 6, ZaedrekFought = 7, FriendSwallowed = 8, WiovshokisFought = 9,
              FriendRests = 10;
constexpr int FirstFragment = 11, LastFragment = 13, Restoring = 15, Warned = 16;
constexpr int ChaosWoken = 17, FionaneMet = 18, FionaneFought = 19, FirstGeneral = 20;
constexpr int WayBarred = 32, SashezMet = 33, SashezFought = 34, WayFree = 35;

constexpr Id kraizdostID = 90;
constexpr story::Who kraizdost{155}; // keeps what he knows apart from what he guesses

inline story::When at(int first, int last) { return story::during(quests::ultimateOrganism, first, last); }
inline story::When at(int step) { return at(step, step); }

}
