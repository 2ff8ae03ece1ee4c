// What the game puts in front of the player: curtains, lines, notices, scenes and fights.
#pragma once
#include "frame/dialogue.h"
#include "journey/hands.h"
#include "story/actor.h"
#include "story/cast.h"

namespace journey {

using Answer = std::function<int(const Line& question)>; // 0 or 1
inline int agree(const Line&) { return 0; }
inline int decline(const Line&) { return 1; }

// What went by.
struct Heard {
  std::vector<std::string> lines; // notices too
  int wins = 0, losses = 0;
};

// Reads, answers, fights and watches until the player is free to act, or a window waits to be used: a store, a question
// with buttons, the end of a dungeon. That may be in another room.
Heard attend(const Answer& = agree);
void closeWindows(); // and attends to whatever follows

std::vector<const story::Place*> whoIsThere(); // anywhere on the island; the only way to ask a place
story::Actor* actor(story::Role, Id); // who waits for a tap here; null when nobody does
Heard talkTo(story::Actor&, const Answer& = agree);

}
