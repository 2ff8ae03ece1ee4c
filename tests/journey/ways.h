// From anywhere to anywhere: menus, towns and maps. Dungeons are an errand.
#pragma once
#include "journey/attention.h"

struct Dungeon;

namespace journey {

void beginPlaying(); // from the main menu: a new game, or the one in the first slot
void takeBreak(std::chrono::hours away); // closes the game wherever it is, and loads it

bool canGoTo(const Room&); // by menus and trolleys, as things are now
bool canEnter(const Dungeon&);
// Nothing, when it is there already. A scene that begins on arrival may end in another room.
void goTo(const Room&, const Answer& onArrival = agree);
void goHome();
void setOutFor(Id dungeon); // one that has no door, from the picture of the island

}
