// A hit, from the moment in which an attack touches a fighter: whether it counts, what it takes, and what follows.
// Fighter::takeHit runs the three in this order. Abilities may change the blow after the first, and hear of it after
// the last. docs/moves.md tells the rule of damage in words.
#pragma once
#include "battle/fighter.h"

namespace battle {

struct Blow {
  Attack& attack;
  Fighter &hitter, &target;
  bool guarded = false; // takes nothing
  bool critical = false;
  bool staggers = false; // else armour has taken it, or it was too weak
  bool misses = false; // nothing comes of it at all
  double damage = 0; // known once it counts

  bool melee() const { return attack.strike == Strike::hit && !attack.isOfSpecial(); }
  bool ranged() const { return attack.strike == Strike::shot && !attack.isOfSpecial(); }
  bool surge() const { return attack.isSurge(); }
  bool isSpark() const { return attack.strike == Strike::stream; } // one of a stream
};

double damageOf(const Blow&);

// An opponent with many times the health that belongs to its strength.
bool isGiant(const Fighter&);

// Two shots that meet burst, but for one that is half as strong again as the other.
void meetShots(Attack&);

}
