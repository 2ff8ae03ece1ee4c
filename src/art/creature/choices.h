// What design() chooses from: skeletons, colour schemes, archetypes and variations.
#pragma once
#include "art/base/dice.h"
#include "art/creature/anatomy.h"
#include "data/species.h"

#include <functional>
#include <map>
#include <span>

namespace art {

// A body plan with its proportions at each stage: babies are all head, megas all leg.
enum class Skeleton {
  Upright,
  Person,
  Robot,
  FourLegged,
  Serpent,
  Bird,
  Insect,
  Caterpillar,
  Fish,
  Crab,
  Tentacled,
  Robe,
  Tree,
  Orb,
  Tank,
  Newborn,
  Toddler
};
Plan planOf(Skeleton skeleton);

// Which body a stage has: what lies beyond mega is built like one, armour is worn by the grown.
Growth bodyStage(const Species& species);

// Running numbers among the species of the same family and stage, and of the same family and element. Archetypes and
// colours are dealt by them in turn, so that neighbours always differ. A new species changes nobody else's.
struct Turns {
  int archetype = 0, colour = 0;
};
Turns turnsOf(const Species& species);
std::map<Id, Turns> dealTurns(std::span<const Species> all);

Proportions proportionsOf(Skeleton skeleton, Growth stage);

BodyColours schemeFor(Element element, int turn);

// One thing that an archetype changes about a body: `WolfHead`, `Antlers * 1.3`, `Scale{.leg = 1.2}` ...
class Trait {
public:
  template <class Kind> Trait(Kind kind) : change([=](Anatomy& a, Dice& dice) { give(a, kind, dice); }) {}
  Trait(double Look::*slot, double value) : change([=](Anatomy& a, Dice&) { a.*slot = value; }) {}
  Trait(double Proportions::*slot, double value) : change([=](Anatomy& a, Dice&) { a.size.*slot = value; }) {}
  void applyTo(Anatomy& a, Dice& dice) const { change(a, dice); }

private:
  std::function<void(Anatomy&, Dice&)> change;
};

struct Stages {
  Growth from, to;
  bool include(Growth stage) const { return stage >= from && stage <= to; }
};

// A kind of creature that a player can name from its silhouette. Each family has a table of them,
// dealt in turn to its species.
struct Archetype {
  const char* name;
  Stages stages;
  Skeleton skeleton;
  std::vector<Trait> traits;
};
const Archetype& dealArchetype(const Species& species);
const Archetype& babyArchetype(const Species& species); // babies are not dealt: each has one of its own

// Makes the species of one archetype differ: proportions, horns, ornaments of the element, patterns.
void addVariation(Anatomy& a, const Species& species, Dice& dice);

}
