// Draws every step and composes every sound, as the game in a window does, and names the steps that take too long. It
// counts the processor time of the game's own thread, so others may work on the machine meanwhile.
#pragma once
#include "player.h"

#include <ostream>

namespace journey {

class Stopwatch {
public:
  explicit Stopwatch(std::ostream& out) : out(out) {}

  void takeStep(Player&);
  void sumUp() const;

private:
  struct Record {
    const char* where;
    double allowed, longest = 0; // milliseconds
    long steps = 0, late = 0;
  };

  std::ostream& out;
  Record inSight{"in sight", 33}, hidden{"behind the curtain", 120};
  int stepsCovered = 0;
};

}
