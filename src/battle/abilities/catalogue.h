// Who has which ability. The same row serves both sides of a fight and the encyclopedia; abilities.h is for writing rows.
#pragma once
#include "data/id.h"

#include <string_view>
#include <vector>

namespace battle {

struct Ability {
  using Moment = void (*)();
  struct Deeds { // only what it needs, in this order
    Moment start = nullptr; // once, in the countdown, when forms and strengths are settled
    Moment step = nullptr; // on every step after it, but not in a hit stop or while a special opens
    Moment hitting = nullptr, beingHit = nullptr; // before a hit counts: they may change the blow
    Moment hasHit = nullptr, wasHit = nullptr; // after an unguarded hit that left both standing
    bool playerOnly = false; // an opponent has nothing of it
    bool isBurden = false; // its text says that its owner is worse off
    bool restores = false; // so much health that a giant would never fall: blows on one count twice
  };

  std::string_view name;
  std::vector<Id> species; // a form has it only if its own number is here
  std::string_view text; // for the encyclopedia: one or two sentences
  Deeds does = {}; // nothing, if it lives in the moves of its species

  bool acts() const { return does.start || does.step || does.hitting || does.beingHit || does.hasHit || does.wasHit; }
};

const std::vector<Ability>& allAbilities();
const Ability* abilityOf(Id species); // null: it has none

}
