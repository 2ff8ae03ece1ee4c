// Abilities that bring shots, traps and companions into the fight, or start a move of their own.
#include "battle/abilities/abilities.h"

namespace battle {
// clang-format off

static void leadFlock() {
  auto flock = followers();
  constexpr double places[] = {80, 30, 50};
  if (flock.size() < 3 && me->combo >= 2 << flock.size()) follower(places[flock.size()]);
  if (begins(me->state == first || me->state == second) && foe->state != special) {
    if (flock.size() > 0) send(Strike::shot, at(*flock[0]), {.aimed = true, .look = "spr_fire06"}).weaker = 2;
    if (flock.size() > 1) raise(SpAtk, {1, 1, 100});
    if (flock.size() > 2) for (int i = 0; i < 3; ++i) healingSphere(onFoe(0, 0));
  }
  for (Attack* companion : flock) companion->alpha = me->state != guard;
  if (me->state <= ability || (flock.empty() && me->combo == 0)) return;
  for (Attack* companion : followers()) companion->remove();
  me->combo = 0;
  tell();
}

std::vector<Ability> summons()
{
  return {
    {"Desperado Shot", {350}, "Shoots each time it comes out of a stunlock.",
     {.step = [] { if (me->state == hurt && me->timer <= 2 && !me->isPinned()) perform(); }}},
    {"Piercing Claw", {384, 403, 417, 418, 624}, "Its melee attacks go through the foe's Shield.",
     {.hitting = [] { if (blow->melee() && blow->guarded) blow->guarded = false, tell(); }}},
    {"Tous Pour Un", {370, 488},
     "A growing combo calls up to three companions. As it attacks, one shoots, one raises its Sp.Attack and one heals it.",
     {.step = leadFlock}},
    {"Rubber Body", {654}, "Its Shield sends ranged attacks back.",
     {.beingHit = [] {
        if (!blow->guarded || !blow->ranged()) return;
        send(Strike::shot, at(blow->attack), {.aimed = true, .look = blow->attack.with.look});
        blow->misses = true; }}},
  };
}

// clang-format on
}
