// Everything about one creature at a glance.
#pragma once
#include "art/parts/plate.h"
#include "frame/likeness.h"

std::string shownName(const Creature&); // its nickname, or else that of its species

// 225 x 248; the lowest 38 rows are free for buttons.
void drawCreatureCard(Image& view, art::Box card, const Creature&);
