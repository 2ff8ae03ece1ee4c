// All that a row of abilities can ask and do. Like a move it is written with `me` and `foe`, and serves both sides:
//
//     {"Iron Hide", {31, 569, 695}, "Its Defense rises when its HP runs low.",
//      {.step = [] { if (me->health() <= .3 && firstTime()) raise(Def, {5, 5, 5000}); }}},
//
// Every verb that changes something calls tell(); a row that sets a field by hand calls it itself. Of moves.h, the
// questions and places are for rows, too, but nothing that takes frames. docs/abilities.md tells more.
#pragma once
#include "battle/abilities/catalogue.h"
#include "battle/behaviours/tricks.h"
#include "battle/hit.h"
#include "data/sounds/battle.h"
#include "frame/sound_switches.h"

#include <source_location>

namespace battle {

using enum Condition;
inline constinit thread_local Blow* blow = nullptr; // in the four moments of a hit

// The rows, by what they do.
std::vector<Ability> boosts(), ailments(), reflexes(), summons();

// clang-format off

void tell();                                            // the ability has acted

// ---- memory: each question remembers by its place in the source, so ask it on every step ---------------------------

using Here = std::source_location;
bool firstTime(Here = Here::current());                 // true once a fight
bool each(int times, bool isReady = true, Here = Here::current());  // every so many times that it is asked; waits until ready
bool begins(bool, Here = Here::current());              // it has just become true
bool caught(Condition, Here = Here::current());         // the fighter has just fallen ill with it
bool pulsed(Condition, Here = Here::current());         // it has just acted on the foe: a paralysis stops it, Malware counts down
int since();                                            // steps since the countdown, the first being 1

// ---- questions -----------------------------------------------------------------------------------------------------

bool percent(double chance, int draws = 1);             // any of so many draws; oneIn and between serve as in moves
bool touchesFoe();                                      // the two bodies
bool isOf(const Fighter&, Family), isOf(const Fighter&, Attribute), isOf(const Fighter&, Element);
bool isStaggered(const Fighter&);                       // by a blow, and not pinned
bool meleeStaggers(), shotStaggers();                   // of the `blow`
bool answersCritical();                                 // the `blow` is critical and unanswered; now it is answered
bool foeIsOpen();                                       // its place for conditions of neither blow nor shot is free
double weight();                                        // of what the fighter holds

// ---- stats: what changes shows its sign over the fighter -----------------------------------------------------------

enum Stat : unsigned { Atk = 1, SpAtk = 2, Def = 4, SpDef = 8, Focus = 16 };
using Stats = unsigned;                                 // Def | SpDef
struct Share {                                          // {5, 5, 5000}: 5 %, at least 5, at most 5000, rounded down
  double percent, least = 0, most = 1e9;
  double of(double whole) const;
};
double untrained(const Fighter&, Stat);                 // (base + individual value) * level
double present(const Fighter&, Stat);                   // with all that has been gained and lost

enum Shown { seen, unseen };
void change(Fighter&, Stats, double by, Shown = seen);  // for good; whoever is `stunted` gains nothing
void raise(Stats, Share);                               // its own, by a share of the untrained stat
void lower(Stats, Share);
void weaken(Stats, Share);                              // the foe's, by a share of the present stat; ask foe->steady first
void keep(Stats, Share);                                // like raise, but only until drop, and never twice
void keepAt(Stats, double amount);                      // the same for a bonus that changes as the fight goes; without a sign
void drop(Stats);
void sharpen(double focus);                             // more critical hits

void setAdvantage(Fighter&, Advantage);                 // in place of its `advantage`: its attacks are weighed anew

// ---- health and gauges: they stay within their range ---------------------------------------------------------------

void heal(Share);                                       // of its full health
void healBy(double amount);
void harm(Share, Shown = seen);                         // the foe, of its full health; can beat it
void harmBy(Fighter&, double amount, Shown = seen);
void charge(double points), drain(double points);       // its own special; the foe's
void mendShield(double points);
void easeGuard(double points);                          // on every step of a guard, in place of some of what it drains

// ---- conditions: true if anything came of it -----------------------------------------------------------------------

enum Slot { ifFree, overAny };                          // of the place for conditions that come from neither blow nor shot
bool afflict(Condition, int steps = 0, Slot = ifFree);  // the foe; without a number, as long as usual
bool worsen(Condition);                                 // the foe's Burn becomes Severe Burn, its Poison Strong Poison
bool getWell(), getWell(Condition);                     // of all, if it mayCureItself; of one that the fight does not force

// ---- fields --------------------------------------------------------------------------------------------------------

void summon(Field);
bool wipeField();                                       // in a row of data bursts; false if there was none
void weather(double share);                             // of what the field heals or harms; say it on every step

// ---- moves and objects ---------------------------------------------------------------------------------------------

void perform();                                         // the `.ability` move of its species, facing the foe

Place at(const Instance&);
// These belong to no move: they are never of a special's strong kinds, and no hit of a move makes them weaker.
Attack& send(Strike, Place, With = {});
bool sendBack();                                        // in `beingHit`: a shot on the guard returns; false for any other blow
// Falls to the floor and lies in wait; `touched` runs on every step on which the foe is on it. It goes with the fight.
Attack& trap(const char* name, Place, With, int life, void (*touched)(Attack&));
void lieInWait(Attack&);                                // what a trap does on every step: for one that does more
Attack& follower(double behind = 22, With = {}, const char* name = bird);   // hovers so far behind the fighter
void healingSphere(Place);                              // flies to the fighter and gives back 1 % of its health

std::vector<Attack*> followers(const char* name = bird);    // oldest first
std::vector<Attack*> surges();                          // its waves, and its bombs with their blasts
std::vector<Attack*> theirs(Strike, const char* name = nullptr);    // as mine(), for the foe

void show(const char* sprite, double x, double y);      // a picture that plays once

// clang-format on

}
