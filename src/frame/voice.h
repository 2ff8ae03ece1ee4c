// What a creature cries. At home it is the active one who is heard.
#pragma once
#include "data/sounds/cries.h"
#include "state/creature.h"

int voiceOf(const Creature&); // 0 for eggs and nobody
void cry(Mood); // while creature voices are on
void cry(const Creature&, Mood);
