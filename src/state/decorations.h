// The layout of the home, as its file holds it.
#pragma once
#include "state/session.h"

void countDecorations(Decorations&); // sets DecoCount

// Throws std::runtime_error, with a reason to show, unless all in it are decorations that stand within the room.
Decorations checkedDecorations(std::string_view text);
