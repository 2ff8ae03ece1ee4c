// Asks the abilities at their moments, and remembers for them.
#include "battle/abilities/abilities.h"
#include "battle/abilities/signs.h"
#include "battle/screen/room.h"

#include <algorithm>
#include <utility>

namespace battle {

const std::vector<Ability>& allAbilities()
{
  static const std::vector<Ability> all = [] {
    std::vector<Ability> rows;
    for (auto some : {boosts, ailments, reflexes, summons}) std::ranges::move(some(), std::back_inserter(rows));
    return rows;
  }();
  return all;
}

const Ability* abilityOf(Id species)
{
  static const std::map<Id, const Ability*> bySpecies = [] {
    std::map<Id, const Ability*> index;
    for (const Ability& ability : allAbilities())
      for (Id id : ability.species) index[id] = &ability;
    return index;
  }();
  auto found = bySpecies.find(species);
  return found == bySpecies.end() ? nullptr : found->second;
}

// ---- moments --------------------------------------------------------------------------------------------------------

namespace {

// In which step of the countdown they start: not before a held item has changed its holder.
int startStep() { return exists<obj_EvoMidBattle_FX>() ? 45 : 10; }

// Hits come in the middle of moves and of the lives of objects, so all that those rely on is put back afterwards.
void ask(Fighter& fighter, Ability::Moment Ability::Deeds::*moment, Blow* about = nullptr)
{
  if (fighter.gift.isOff || !fighter.who.isCreature() || fight->isOver) return;
  if (fight->player->hp <= 0 || fight->opponent->hp <= 0) return;
  const Ability* ability = fighter.gift.lent ? fighter.gift.lent : abilityOf(fighter.id);
  if (!ability || !(ability->does.*moment) || (ability->does.playerOnly && !fighter.player)) return;
  Current<Chance>::Use ownDice{fighter.gift.dice};
  Fighter *wasMe = std::exchange(me, &fighter), *wasFoe = std::exchange(foe, fighter.foe.get());
  Blow* wasBlow = std::exchange(blow, about);
  (ability->does.*moment)();
  me = wasMe, foe = wasFoe, blow = wasBlow;
}

void askBoth(Ability::Moment Ability::Deeds::*moment)
{
  ask(*fight->player, moment);
  ask(*fight->opponent, moment);
}

}

void stepAbilities()
{
  Fighter &player = *fight->player, &opponent = *fight->opponent;
  bool isDue = fight->age >= startStep() || !player.waiting;
  if (isDue && !std::exchange(fight->haveAbilitiesStarted, true)) askBoth(&Ability::Deeds::start);
  if (!player.waiting && !player.isStill() && !opponent.isStill()) {
    fight->stepsFought++;
    askBoth(&Ability::Deeds::step);
  }
  showChanges(player);
  showChanges(opponent);
}

// The target answers the blow as its hitter has made it: one that pierces the guard is not a blocked one.
void beforeHit(Blow& hit)
{
  ask(hit.hitter, &Ability::Deeds::hitting, &hit);
  ask(hit.target, &Ability::Deeds::beingHit, &hit);
}

void afterHit(Blow& hit)
{
  if (hit.hitter.player) ask(hit.hitter, &Ability::Deeds::hasHit, &hit);
  ask(hit.target, &Ability::Deeds::wasHit, &hit);
  if (!hit.hitter.player) ask(hit.hitter, &Ability::Deeds::hasHit, &hit);
}

void tell() { me->gift.told++; }

// ---- memory ---------------------------------------------------------------------------------------------------------

static int& memoryAt(const Here& here, int about = 0)
{
  std::vector<Gift::Memory>& memories = me->gift.memories;
  for (Gift::Memory& m : memories)
    if (m.line == here.line() && m.column == here.column() && m.file == here.file_name() && m.about == about)
      return m.value;
  memories.push_back({here.file_name(), here.line(), here.column(), about});
  return memories.back().value;
}

bool firstTime(Here here) { return !std::exchange(memoryAt(here), true); }

bool each(int times, bool isReady, Here here)
{
  int& asked = memoryAt(here);
  if (++asked < times || !isReady) return false;
  asked = 0;
  return true;
}

bool begins(bool is, Here here) { return !std::exchange(memoryAt(here), is) && is; }

bool caught(Condition what, Here here)
{
  bool has = me->has(what);
  return !std::exchange(memoryAt(here, int(what)), has) && has;
}

bool pulsed(Condition what, Here here)
{
  auto illness = std::ranges::find(foe->illnesses, what, &Fighter::Illness::what);
  int pulses = illness == foe->illnesses.end() ? 0 : illness->pulses;
  return std::exchange(memoryAt(here, int(what)), pulses) < pulses;
}

int since() { return fight->stepsFought; }

}
