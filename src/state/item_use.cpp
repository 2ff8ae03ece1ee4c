#include "state/item_use.h"

#include "state/growth.h"
#include "state/inventory.h"
#include "state/save.h"
#include "state/session.h"
#include "state/skills.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr int stepsPerMinute = 60 * 30;

struct Stat {
  int BaseStats::*amount;
  double Creature::*trained, Creature::*held;
};
constexpr Stat stats[] = {
    {&BaseStats::hp, &Creature::hpTRAIN, &Creature::HI_HP_PLUS},
    {&BaseStats::attack, &Creature::atkTRAIN, &Creature::HI_Atk_PLUS},
    {&BaseStats::specialAttack, &Creature::spatkTRAIN, &Creature::HI_SpAtk_PLUS},
    {&BaseStats::defence, &Creature::defTRAIN, &Creature::HI_Def_PLUS},
    {&BaseStats::specialDefence, &Creature::spdefTRAIN, &Creature::HI_SpDef_PLUS},
};

// What a creature lacks that this gives.
bool helps(const ItemUse& use, const Creature& c)
{
  if (!c.isCreature()) return false;
  return (use.hunger < 0 && c.fome >= 5) || (use.bored < 0 && c.Bored >= 5) || (use.energy > 0 && c.Energy < 100) ||
         (use.friendship > 0 && c.Friendship < 100) || (use.patience > 0 && c.Pacience < c.MaxPacience) ||
         (use.hp > 0 && c.hp < c.maxhp) || (use.fullHp && c.hp < c.maxhp) || (use.healsInjury && c.machucado > 0) ||
         (use.healsSickness && c.doente >= 5) || ((use.levels > 0 || use.xp > 0) && c.level < highestLevel) ||
         (use.lifespan > 0 && save->AgeEnabled) || use.training != BaseStats() || use.familyPoints > 0 ||
         (use.attackCarries && int(*use.attackCarries) != c.AtkFX) ||
         (use.specialCarries && int(*use.specialCarries) != c.SpAtkFX);
}

// What is in store for the next fight after this one more. No boss can be bought.
ItemBoost with(ItemBoost boost, const ItemBoost& more)
{
  constexpr int mostPercent = 50, fullGauge = 100;
  auto add = [](int& amount, int added, int most) { amount = std::min(amount + added, most); };
  for (const Stat& stat : stats) add(boost.percent.*stat.amount, more.percent.*stat.amount, mostPercent);
  add(boost.special, more.special, fullGauge);
  add(boost.drops, more.drops, mostPercent);
  add(boost.data, more.data, mostPercent);
  return boost;
}

std::array<int*, 7> partsOf(ItemBoost& boost)
{
  BaseStats& percent = boost.percent;
  return {&percent.attack, &percent.specialAttack, &percent.defence, &percent.specialDefence,
          &boost.special,  &boost.drops,           &boost.data};
}

Creature* freePlace()
{
  auto place = std::ranges::find_if(save->slot, &Creature::isNobody);
  return place == save->slot.end() ? nullptr : &*place;
}

double need(const Creature& c) { return 1 - c.hp / c.maxhp + (c.machucado > 0) + (c.doente > 0); }

}

bool canBeUsed(const Item& item)
{
  bool isToy = item.kept && item.kind == ItemKind::Care; // ball and broom lie at home
  return !isToy && (item.use != ItemUse() || item.fight != ItemBoost());
}

std::string whyNot(const Item& item, const Creature& c)
{
  if (item.use.egg != Id()) return freePlace() ? "" : "There is no free place in the storage.";
  const ItemUse& use = item.use;
  if (!c.isCreature() && use.creatures == 1) return "An egg has no use for it.";
  const int minutesLeft = (session->XpBoosterTimer + stepsPerMinute - 1) / stepsPerMinute;
  if (use.minutes > 0 && minutesLeft > 0 && use.xpFactor <= session->XpBooster)
    return "The last booster still works for " + std::to_string(minutesLeft) +
           (minutesLeft == 1 ? " minute." : " minutes.");
  if (item.fight.data > 0 && !knows(Skill::DataKeeper))
    return "Nobody joins you before you learn the skill Data Keeper.";
  bool isForLater = use.minutes > 0 || with(session->nextFight, item.fight) != session->nextFight;
  if (isForLater || helps(use, c)) return "";
  if (use.creatures > 1)
    for (const Creature& other : save->slot)
      if (helps(use, other)) return "";
  std::string name = c.VekkName.empty() ? "Your creature" : c.VekkName;
  if (item.fight != ItemBoost()) return name + " cannot get any more of that for the next fight.";
  if (use.hunger < 0) return name + " is not hungry.";
  if (use.attackCarries == Condition::None) return name + "'s melee hits bring no condition yet.";
  if (use.specialCarries == Condition::None) return name + "'s ranged hits bring no condition yet.";
  if (use.attackCarries || use.specialCarries) return name + " can do that already.";
  return name + " does not need it now.";
}

double healedBy(const ItemUse& use) { return std::floor(use.hp * factorOf(Skill::FirstAid, 1.25)); }

void takeIn(Creature& c, const ItemUse& use)
{
  constexpr double stillHungry = 300; // however long it has gone without, the first bite is worth the most
  if (use.hunger < 0) c.fome = std::clamp(c.fome + use.hunger, 0.0, stillHungry);
  c.Bored = std::max(0.0, c.Bored + use.bored);
  c.Energy = std::min(100.0, c.Energy + use.energy);
  befriend(c, use.friendship);
  c.Pacience = std::min(c.MaxPacience, c.Pacience + use.patience);
  c.lifespan += use.lifespan;
  if (use.healsInjury) c.machucado = 0;
  if (use.healsSickness) c.doente = 0;
  for (const Stat& stat : stats) c.*stat.trained += use.training.*stat.amount;
  recompute(c);
  if (use.family != Family::None) familyPoints(c, use.family) += use.familyPoints;
  if (use.attackCarries) c.AtkFX = int(*use.attackCarries);
  if (use.specialCarries) c.SpAtkFX = int(*use.specialCarries);
  if (use.levels) gainLevels(c, use.levels);
  gainExperience(c, use.xp);
  c.hp = use.fullHp ? c.maxhp : std::min(c.maxhp, c.hp + healedBy(use));
}

void useItem(const Item& item)
{
  const int forOthers = item.use.creatures - helps(item.use, save->active());
  if (item.use.egg != Id()) {
    Creature egg;
    egg.vekk = item.use.egg;
    egg.VekkName = egg.OGName = item.name;
    *freePlace() = egg;
  } else if (save->active().isCreature()) {
    takeIn(save->active(), item.use);
  }
  if (item.use.creatures > 1) {
    std::vector<Creature*> others;
    for (Creature& c : save->slot)
      if (&c != &save->active() && helps(item.use, c)) others.push_back(&c);
    std::ranges::sort(others, std::greater(), [](const Creature* c) { return need(*c); });
    others.resize(std::min(others.size(), size_t(forOthers)));
    for (Creature* c : others) takeIn(*c, item.use);
  }
  if (item.use.minutes > 0) {
    session->XpBooster = item.use.xpFactor;
    session->XpBoosterTimer = item.use.minutes * stepsPerMinute;
  }
  session->nextFight = with(session->nextFight, item.fight);
  session->nextFight.fruit |= item.fruit;
  if (!item.kept) scr_item_remove(item.id);
}

void rememberBoost(Save& target, ItemBoost boost)
{
  int place = Spare::NextFight;
  target.ExtraVAR[place] = boost.fruit;
  for (int* part : partsOf(boost)) target.ExtraVAR[++place] = *part;
}

ItemBoost storedBoost(const Save& saved)
{
  int place = Spare::NextFight;
  ItemBoost boost{.fruit = saved.ExtraVAR[place] != 0};
  for (int* part : partsOf(boost)) *part = int(std::clamp(saved.ExtraVAR[++place], 0.0, 100.0));
  return boost;
}

bool canBeHeld(const Item& item) { return item.page == ItemPage::Equipment; }

void wear(Creature& c, int id)
{
  c.HeldItem = id;
  const Item* item = findItem(id);
  BaseStats adds = item ? item->held.adds : BaseStats();
  for (const Stat& stat : stats) c.*stat.held = adds.*stat.amount;
  recompute(c);
}

void hold(Creature& c, int id)
{
  if (c.HeldItem) scr_itempick(c.HeldItem);
  if (id) scr_item_remove(id);
  wear(c, id);
}
