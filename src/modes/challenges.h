// All challenges, one row each: what its card says, who may enter, who waits there and under which rule. A challenge is
// known by its id, which is also that of its medal.
#pragma once
#include "battle/battle.h"
#include "modes/guise.h"

#include <variant>
#include <vector>

constexpr int tierCount = 5;

struct Challenge {
  struct Foe {
    int species, level;
    Guise guise = {};
  };
  struct Restriction {
    std::string text = "None";
    std::function<bool(const Creature&)> admits = nullptr; // left out: everybody
  };
  struct Rule { // holds in each of its fights
    battle::Field field = {};
    Condition own = Condition::None, foes = Condition::None; // nothing cures these
    bool foesInfect = false; // their techniques carry a condition, each foe's another
    double hpTraining = 0; // of each foe, instead of the usual
  };

  struct Lock {
    bool (*isOpen)() = nullptr; // left out: from the start
    const char* opensOnce = "";
  };

  int id, tier;
  std::string title;
  int fee, reward; // Bits
  std::string_view OpLevel; // as the card has it, which may keep a surprise
  std::vector<Foe> foes; // in the order of the fights
  int SpXpMultiplier = 0; // points for a win ...
  Family SpXpReward = Family::None; // ... in this family
  Restriction restriction = {};
  Rule rule = {};
  Lock lock = {};
  std::vector<int> icons = {}; // the shapes on its card, if they are not those of the foes
  std::variant<std::monostate, Family, Element, Attribute> series = {}; // what its series is about

  bool admits(const Creature& creature) const { return !restriction.admits || restriction.admits(creature); }
  bool isLocked() const { return lock.isOpen && !lock.isOpen(); }
  bool isWon() const;
  std::vector<int> shapes() const;
  Creature opponent(int fight) const; // from 0
};

std::span<const Challenge> allChallenges(); // by id
const Challenge* findChallenge(int id); // null when there is none
std::string_view numeralOf(int tier);
