// What a fighter keeps for its ability, and the moments at which the fight asks the abilities of both.
#pragma once
#include "stage/chance.h"

#include <cstdint>
#include <vector>

namespace battle {

struct Ability;
struct Blow;

struct Gift {
  bool isOff = false; // no moment comes
  double count = 0; // free for the row; moves may read it
  int told = 0; // how often it has acted
  Chance dice{0}; // its own, so that an ability that does nothing leaves the fight as it was
  const Ability* lent = nullptr; // stands in for its own: for checks

  unsigned rose = 0, fell = 0; // stats whose sign is still to be shown

  struct Memory { // of one question in a row
    const char* file;
    uint32_t line, column;
    int about;
    int value = 0;
  };
  std::vector<Memory> memories;
};

// The player's side is asked first, but before a hit the hitter. Nobody is once a fighter is beaten.
void stepAbilities();
void beforeHit(Blow&);
void afterHit(Blow&);

}
