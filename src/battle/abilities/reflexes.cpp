// Abilities that answer to low health, to hits, to the guard and to time.
#include "battle/abilities/abilities.h"
#include "data/sounds/home.h"

namespace battle {
// clang-format off

// It is safe while it is fresh. A foe on its guard only treads it flat.
static void stepIn(Attack& dropping) {
  if (dropping.age < 80) return;
  show("spr_PoopBurst01", dropping.x, dropping.y);
  PlaySoundFX(snd_poop);
  foe->takeHit(dropping);
  dropping.remove();
}

std::vector<Ability> reflexes()
{
  return {
    {"Iron Hide", {31, 569, 695}, "Its Defense rises when its HP runs low.",
     {.step = [] { if (me->health() <= .3 && firstTime()) raise(Def, {5, 5, 5000}); }}},
    {"Furious Shooter", {14, 50, 517, 699}, "Each critical hit on it adds a little Sp.Attack.",
     {.wasHit = [] { if (blow->critical) raise(SpAtk, {4, 4, 400}); }}},
    {"Dirty Accident", {33, 59, 440, 441, 442, 443, 444, 445}, "When hurt, leaves droppings that harm a foe who steps in.",
     {.step = [] {
        if (!begins(me->isHurt())) return;
        trap("obj_Ability_Poop", {0, 0}, {.look = "spiral bun, brown"}, 900, stepIn).weaker = 2;
        PlaySoundFX(snd_fart); }}},
    {"Rearguard Resolve", {545}, "Only a special can harm it in the first 5 seconds; then it loses some Defense and Sp.Defense.",
     {.step     = [] { if (since() == 150) lower(Def | SpDef, {7, 7, 700}); },
      .beingHit = [] { if (since() < 150 && !blow->attack.isOfSpecial()) blow->misses = true, tell(); }}},
  };
}

// clang-format on
}
