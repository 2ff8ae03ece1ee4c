// A challenge under way: its foes one after another, without healing, up to the last or to a defeat. It lives in the
// session and only as long as the battle room does; all its rules travel in the requests of its own fights.
#pragma once
#include "battle/rewards.h"
#include "modes/challenges.h"

struct Gauntlet {
  const Challenge& challenge;
  int levelBefore = 1; // of the creature
  double xpBefore = 0;
  int fightsWon = 0;
  battle::Gain gain = {}; // experience and levels of all fights so far
  std::vector<battle::Found> found = {}; // in them
};

// Takes the fee and leads into the first fight. False tells the player why not, and changes nothing.
bool startGauntlet(const Challenge&);
