// The Infinity Tower: wave after wave without healing, a rest stop now and then, and a place on the leaderboard at the
// end. A run lives in the session, so it ends with the game; its score is kept.
#pragma once
#include "data/sources.h"
#include "frame/unclaimed.h"
#include "stage/audio.h"
#include "state/creature.h"

#include <vector>

constexpr int WavesTilPrize = 15; // from one rest stop to the next
constexpr int healingPrice = 10'000, bitsForEachWave = 4000; // at a rest stop

struct EndlessRun {
  SoundRef BattleMusic = none; // of all its waves
  int InfinityWaves = 0; // won so far
  std::vector<int> waiting = {}; // species of the roster that it has not met, the weakest first
  Gift gift = {}; // of the last rest stop, or of the next one as soon as its wave is fought
  int DropAmount = 0; // finds so far; a rest doesn't begin the count anew
  std::string finds = ""; // what the last wave has left, in words
  std::shared_ptr<const Unclaimed> score = {}; // for whoever closes the game on the way up
};

void openTower(); // a save that has never seen it gets its fee and its first leaderboard
bool startEndlessRun(); // takes the fee; false tells the player why not, and changes nothing
void startWave(); // the next one of the run
void endRun(); // enters its score and shows the leaderboard, which leads back to the entrance
