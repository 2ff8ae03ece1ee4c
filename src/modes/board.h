// The board offers two challenges of each tier, and is drawn anew every quarter of an hour of play.
#pragma once
#include "modes/challenges.h"

constexpr int boardPause = 15 * 60 * 30; // steps

void keepBoardFresh(); // every step, in every room
void drawBoardAnew();
std::vector<const Challenge*> challengesOnOffer(); // by tier; the highest waits for its quest
