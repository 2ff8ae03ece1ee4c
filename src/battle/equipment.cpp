#include "battle/equipment.h"

#include "battle/screen/effects.h"
#include "data/evolutions.h"
#include "data/items.h"
#include "data/sounds/battle.h"
#include "data/sounds/home.h"
#include "frame/sound_switches.h"
#include "stage/chance.h"
#include "state/item_use.h"
#include "state/save.h"

#include <cmath>

namespace battle {

namespace {

const Armour* armourOn(const Creature& holder)
{
  auto fits = [&](const Armour& a) {
    return a.item == holder.HeldItem && std::ranges::find(a.holders, holder.vekk) != a.holders.end();
  };
  auto found = std::ranges::find_if(allArmours(), fits);
  return found == allArmours().end() ? nullptr : &*found;
}
bool isArmour(int item) { return !holdersOf(item).empty(); }

constexpr int eatsBelow = 50; // percent of health
constexpr int curesAfter = 20; // steps: long enough to see what it cures

bool isCuredBy(const ItemHeld& held, Condition what) { return held.curesAll || helpsAgainst(held.cures, what); }

bool isCurable(const Fighter& f, const ItemHeld& held)
{
  if (!f.mayCureItself()) return false;
  return std::ranges::any_of(f.illnesses, [&](const Fighter::Illness& i) {
    return i.lasted >= curesAfter && i.what != f.always && isCuredBy(held, i.what);
  });
}

}

Id formInFight(const Creature& holder)
{
  if (const Armour* armour = armourOn(holder)) return pick(armour->forms);
  const Item* item = findItem(holder.HeldItem);
  bool changes = item && item->held.evolves[0] != Id() && !isArmour(item->id);
  return changes ? item->held.evolves[0] : holder.vekk;
}

bool shinesInFight(const Creature& holder)
{
  const Item* item = findItem(holder.HeldItem);
  return item && item->kind == ItemKind::Relic && (armourOn(holder) || !isArmour(item->id));
}

Creature inForm(Creature c, Id form)
{
  const Species* species = findSpecies(form);
  if (!species || form == c.vekk) return c;
  const Armour* armour = armourOn(c);
  c.family = int(armour && armour->family != Family::None ? armour->family : species->family);
  c.atribute = int(species->attribute);
  c.ElemAttribute = int(species->element);
  return c;
}

double forceInForm(const Creature& holder)
{
  constexpr double ofGrown = 1.4; // the moves of the young are made for foes with less health
  if (armourOn(holder) || formInFight(holder) == holder.vekk) return 1;
  return findItem(holder.HeldItem)->held.force * (holder.EvoStage >= int(Growth::Mega) ? ofGrown : 1);
}

Strength armourOf(int item, const Strength& of, int keplarLevel)
{
  if (!isArmour(item)) return {};
  // What would pass the limit falls back to a little less.
  auto extra = [&](double stat, double factor, double limit, double beyond) {
    double value = std::max(0., stat) * (keplarLevel / 100. * factor);
    return value <= limit ? std::floor(value) : beyond;
  };
  auto usual = [&](double stat) { return extra(stat, 5, 28000, 22000); };
  auto great = [&](double stat) { return extra(stat, 7, 35000, 28000); };
  bool isGreat = item == 625 || item == 627;
  return {isGreat ? great(of.attack) : usual(of.attack), isGreat ? great(of.specialAttack) : usual(of.specialAttack),
          usual(of.defence), usual(of.specialDefence)};
}

void useEquipment(Fighter& f)
{
  const Item* item = findItem(f.equipment);
  if (!item || f.hp <= 0 || f.waiting || fight->isOver) return;
  const ItemHeld& held = item->held;
  double percent = f.health() * 100;
  bool heals = (held.heals > 0 && percent < held.below) || (held.feeds > 0 && percent < eatsBelow);
  bool cures = isCurable(f, held);
  if (f.hasUsedEquipment) heals = false;
  if (!heals && !cures) return;

  bool isUsedUp = held.feeds > 0 || ((held.curesAll || held.cures != Condition::None) && !held.curesAlways);
  if (heals || (isUsedUp && held.heals > 0)) f.heal(std::floor(f.maxHp * (held.heals + held.feeds) / 100));
  f.hasUsedEquipment |= heals;
  for (const Fighter::Illness& illness : f.illnesses)
    if (f.mayCureItself() && isCuredBy(held, illness.what)) f.cure(illness.what);
  showItem(f, item->id);
  PlaySoundFX(isUsedUp ? snd_Eat : snd_Star01);
  if (!isUsedUp) return;
  f.equipment = 0;
  if (f.player) wear(save->active(), 0);
}

}
