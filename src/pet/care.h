// What a creature needs and how it takes to the way it is kept: rules on the record alone. Every rate, threshold and
// reward of home life stands in care.cpp and here, to be tuned in one place.
#pragma once
#include "state/creature.h"

namespace care {
// From here on it shows
constexpr double hungry = 100, veryHungry = 300, starving = 650;
constexpr double sick = 20, verySick = 40, dying = 60;
constexpr double bored = 30, fullBelly = 200;
}

// One step of life at home, among so many droppings.
void live(Creature&, int droppings, bool asleep);

// What cannot wait comes first.
enum class Trouble { Belly, Sickness, Injury, Hunger, Mess, Boredom, None };
Trouble troubleOf(const Creature&, int droppings);

enum class Taste { Loved, Usual, Hated, Refused };
Taste tasteOf(const Creature&, int food); // without hunger it refuses all but its favourite

// What happens between the two of you. Each is felt less when it comes again at once; `pride` tells whether it has
// just done something worth praising.
struct Bond {
  double pride = 0, petted = 0;
  void pass(); // a step
};
void stroke(Creature&, Bond&);
void praise(Creature&, Bond&);
void enjoyPlay(Creature&, Bond&);
void enjoyMeal(Creature&, Taste, Bond&);
