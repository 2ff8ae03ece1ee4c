// What creatures are worth in a fight: their strengths, and who has the better of whom.
#pragma once
#include "data/species.h"
#include "state/creature.h"

namespace battle {

struct Strength {
  double attack = 0, specialAttack = 0, defence = 0, specialDefence = 0;
};

// Vaccine beats Virus beats Data beats Vaccine; Unknown beats all, and None loses to all.
double attributeFactor(Attribute own, Attribute foe);
int elementSign(Element own, Element foe); // 1 has the better of the other, -1 the worse
double elementBonus(Element own, Element foe, int level);

struct Advantage { // of both attacks
  double factor = 1, bonus = 0; // by attribute; by element

  bool operator==(const Advantage&) const = default;
};
Advantage advantageOver(const Creature& own, const Creature& foe);

// Attacks know who the foe is; defences suffer from injuries.
Strength strengthWith(const Creature& own, Advantage);

}
