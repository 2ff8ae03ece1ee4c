// How creatures grow stronger by themselves.
#pragma once
#include "data/species.h"
#include "state/creature.h"

constexpr int highestLevel = 100;
// What a creature of this level needs for the next one.
constexpr double experienceFor(int level) { return 125 * level; }

int gainExperience(Creature&, double points); // and levels; returns how many
void gainLevels(Creature&, int levels); // health keeps its share
double& familyPoints(Creature&, Family); // of any family but None
double familyPoints(const Creature&, Family);

// Up to 100. Neglect can leave it hundreds below a stranger: it forgives as soon as somebody is kind again.
void befriend(Creature&, double points);

// It is one of that species from now on: name, nature and base stats. A nickname stays.
void become(Creature&, const Species&);
