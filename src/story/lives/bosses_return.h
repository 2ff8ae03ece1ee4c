// What those share who tell of the Bosses' return.
#pragma once
#include "story/bosses.h"
#include "story/knight.h"

namespace boss_arc {

// The steps of its quest. One that says Fought is written before the fight, and stays after a loss.
constexpr int SentToHouse = 1, KnightMet = 2, ElderAsked = 3, QuithunMet = 4, QuithunFought = 5, QuithunBeaten = 6;
constexpr int KnightCalled = 7, DoorOpen = 8, LetIn = 9, MuralShown = 10, GernovaFought = 11, MuralSaved = 12;
constexpr int RegretHeard = 13, SignalFound = 14, Evolved = 15, SaishurkFought = 16, SaishurkGone = 17, DoubtHeard = 18;
constexpr int StainhopMissed = 19, StainhopFound = 20, MougrulFought = 21, RumourHeard = 22;
constexpr int SentDown = 23, GatePassed = 24, HolgekMet = 25;
constexpr int SeenInTheSnow = 26, FoeSpared = 27, IceOpen = 28, FoughtOver = 29, CarriedOff = 30;

}
