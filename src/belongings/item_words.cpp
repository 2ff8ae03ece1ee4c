#include "belongings/item_words.h"

#include "art/signs/tiles.h"
#include "data/evolutions.h"

namespace {

constexpr std::string_view lureNames[] = {"", "meat", "fish", "fruit", "plant", "spicy", "sweet", "any"};

std::string_view nameOf(Condition condition)
{
  switch (condition) {
  case Condition::None: return "no condition";
  case Condition::Burn: return "burns";
  case Condition::Freeze: return "frost";
  case Condition::Poison: return "poison";
  case Condition::Paralysis: return "paralysis";
  case Condition::DataLoss: return "data loss";
  case Condition::LowMemory: return "low memory";
  case Condition::SevereBurn: return "severe burns";
  case Condition::StrongPoison: return "strong poison";
  case Condition::Love: return "love";
  case Condition::Waterblight: return "waterblight";
  case Condition::Sleep: return "sleep";
  case Condition::Malware: return "malware";
  }
  return "";
}

// Collects lines; those about nothing are left out.
struct Lines {
  std::vector<std::string> lines;

  void add(std::string_view name, double amount, std::string_view unit = "")
  {
    if (amount == 0) return;
    std::string number = std::to_string(int(amount));
    lines.push_back(std::string(name) + (amount > 0 ? " +" : " ") + number + std::string(unit));
  }
  void say(bool isSo, std::string words)
  {
    if (isSo) lines.push_back(std::move(words));
  }
  void addStats(const BaseStats& amounts, std::string_view before, std::string_view unit = "")
  {
    constexpr std::pair<std::string_view, int BaseStats::*> stats[] = {{"HP", &BaseStats::hp},
                                                                       {"Attack", &BaseStats::attack},
                                                                       {"Sp.Atk", &BaseStats::specialAttack},
                                                                       {"Defence", &BaseStats::defence},
                                                                       {"Sp.Def", &BaseStats::specialDefence}};
    for (auto [name, stat] : stats) add(std::string(before) + std::string(name), amounts.*stat, unit);
  }
};

std::string number(double n) { return std::to_string(int(n)); }

void addUse(Lines& out, const ItemUse& use)
{
  out.add("Hunger", use.hunger);
  out.add("Boredom", use.bored);
  out.add("Energy", use.energy);
  out.add("Friendship", use.friendship);
  out.add("Patience", use.patience);
  out.add("Lifespan", use.lifespan);
  out.add("Level", use.levels);
  out.add("Experience", use.xp);
  out.add("HP", use.hp);
  std::string whom = use.creatures > 1 ? " of " + number(use.creatures) + " creatures" : "";
  out.say(use.fullHp, "Restores all HP" + whom);
  out.say(use.healsInjury, "Heals injuries" + whom);
  out.say(use.healsSickness, "Heals sickness" + whom);
  out.addStats(use.training, "Trained ");
  if (use.family != Family::None) out.add(std::string(art::nameOf(use.family)) + " points", use.familyPoints);
  if (use.attackCarries) out.lines.push_back("Attacks bring " + std::string(nameOf(*use.attackCarries)));
  if (use.specialCarries) out.lines.push_back("Special attacks bring " + std::string(nameOf(*use.specialCarries)));
  out.say(use.egg != Id(), "Somebody hatches from it");
  out.say(use.minutes > 0, "Experience x" + number(use.xpFactor) + " for " + number(use.minutes) + " minutes");
}

void addHeld(Lines& out, const ItemHeld& held)
{
  out.addStats(held.adds, "Held: ");
  out.say(held.heals > 0, "Held: heals " + number(held.heals) + "% below " + number(held.below) + "%");
  out.say(held.feeds > 0, "Held: eaten in a fight, HP +" + number(held.feeds) + "%");
  std::string often = held.curesAlways ? "" : " once";
  out.say(held.curesAll, "Held: cures every condition" + often);
  out.say(held.cures != Condition::None, "Held: cures " + std::string(nameOf(held.cures)) + often);
}

void addForm(Lines& out, const Item& item)
{
  std::vector<Id> holders = holdersOf(item.id);
  std::string whose = holders.empty() ? "Held" : "Held by " + namesOf(holders);
  out.say(item.held.evolves[0] != Id(), whose + ": another form in fights");
}

void addHunt(Lines& out, const ItemHunt& hunt)
{
  out.say(hunt.lure != Lure::None,
          "Lures: " + std::string(lureNames[int(hunt.lure)]) + ", strength " + number(hunt.strength));
  out.say(hunt.capture > 0, "For catching, strength " + number(hunt.capture));
  std::string least = hunt.harmAtLeast ? number(hunt.harmAtLeast) + " to " : "";
  out.say(hunt.harm > 0, "Takes " + least + number(hunt.harm) + "% of its HP");
  out.say(hunt.bleeds, "It goes on losing HP");
  out.say(hunt.freezes, "Freezes");
  out.say(hunt.holdsSeconds > 0, "Holds for " + number(hunt.holdsSeconds) + " seconds");
  out.say(hunt.smokeSeconds > 0, "Smoke for " + number(hunt.smokeSeconds) + " seconds");
  out.say(hunt.fishing > 0, "For fishing, strength " + number(hunt.fishing));
  out.say(hunt.zap > 0, "Against bugs, strength " + number(hunt.zap));
  out.say(hunt.rival != Id(), "Calls a strong rival");
  out.say(hunt.glitch, "Calls a glitch");
  out.say(hunt.compass, "Shows the way in dungeons");
}

}

std::vector<std::string> effectsOf(const Item& item)
{
  Lines out;
  addUse(out, item.use);
  out.say(item.kept, "Never used up");
  out.addStats(item.fight.percent, "Next fight: ", "%");
  out.add("Next fight: Special", item.fight.special, "%");
  out.add("Next fight: drops", item.fight.drops, "%");
  out.add("Next fight: data", item.fight.data, "%");
  addHeld(out, item.held);
  addForm(out, item);
  addHunt(out, item.hunt);
  std::string orMore = item.luckyTrainingFactor ? " or x" + number(item.luckyTrainingFactor) : "";
  out.say(item.trainingFactor > 1 || item.luckyTrainingFactor, "Training x" + number(item.trainingFactor) + orMore);
  out.say(!item.note.empty(), std::string(item.note));
  out.say(item.material, "For crafting and building");
  out.say(item.leaderMaterial, "For crafting leaders");
  out.say(item.kind == ItemKind::Decoration, "For the home");
  return out.lines;
}
