// The layout of the home, as its file holds it.
#pragma once
#include "state/save.h"
#include "state/session.h"

constexpr int mostDecorations = 12;

void countDecorations(Decorations&); // sets DecoCount

// Throws std::runtime_error, with a reason to show, unless all in it are decorations that stand within the room.
Decorations checkedDecorations(std::string_view text);

// Decorations come out of the inventory, so the save remembers the layout that goes with its own. Where the file
// disagrees, because it is older, newer or missing, the save is right.
void rememberLayout(Save&, const Decorations&);
void matchLayout(Decorations&, const Save&);
