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
Trouble troubleOf(const Creature&, int droppings, Trouble atWorst = Trouble::Belly); // the worst that it has

enum class Taste { Loved, Usual, Hated, Refused };
Taste tasteOf(const Creature&, int food); // without hunger it refuses all but its favourite

// Patience goes with every training that fails and every scolding that was not deserved. Whoever has none left, or has
// lost too many fights, learns half as much and is naughty more often.
void tryPatience(Creature&);
bool isLosingItsWill(const Creature&);
bool isListless(const Creature&);
bool feelsNaughty(const Creature&); // by chance, when it chooses what to do; the more rarely the more it was scolded

// What happens between the two of you. Each is felt less when it comes again at once; `pride` tells whether it has
// just done something worth praising, `mischief` whether it has just been naughty.
struct Bond {
  double pride = 0, petted = 0, mischief = 0;
  void pass(); // a step
};
void stroke(Creature&, Bond&);
void praise(Creature&, Bond&);
bool takeScolding(Creature&, Bond&); // true: it was deserved. Otherwise it costs patience.
void enjoyPlay(Creature&, Bond&);
void enjoyMeal(Creature&, Taste, Bond&);
