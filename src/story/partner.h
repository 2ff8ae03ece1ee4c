// The Keplar's own creature, in the few scenes that show it. An egg comes rocking along.
#pragma once
#include "story/life.h"
#include "world/land.h"

namespace story {

// Without a creature it is nobody, and does nothing.
struct Partner : Other {
  Partner(Npc& teller, Spot at);
  void show(const char* action) const; // "idle"
  double reach() const; // to its front, as it stands
  Act<> goTo(Spot, double speed) const; // and stands there, looking to the right
};

}
