// Eggs and what hatches from them.
#pragma once
#include "state/creature.h"

// The slot holds this egg from now on, and nothing of whoever was there; only a rebirth hands on its bonus.
void layEgg(Creature& slot, Id egg, double Revert = 0);

bool awaitsFirstEgg(); // a new Keplar, who owns nobody yet

// Tapped now and then, an egg hatches sooner. It keeps its warmth where a creature has its experience.
constexpr int eggSteps = 60 * 30;
void warm(Creature& egg, double steps);
bool isReadyToHatch(const Creature& egg);
int cracksOf(const Creature& egg); // 0 to 3

// The egg becomes a creature of a species that fits it, new to the world and healthy.
void hatch(Creature& egg);

void drawIndividualValues(Creature&); // that it is born with; rebirths raise them
