// A whole game, from the main menu until the credits are seen and every quest that can close is closed.
#pragma once
#include "journey/diary.h"

namespace journey {

bool playThrough(std::ostream&, Diary::Wish); // false: it has stalled or is stuck, and has told where

}
