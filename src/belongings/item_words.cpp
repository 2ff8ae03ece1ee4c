#include "belongings/item_words.h"

#include "art/signs/tiles.h"
#include "art/text/writing.h"
#include "data/eggs.h"
#include "data/evolutions.h"
#include "data/leaders.h"
#include "data/sources.h"
#include "state/item_use.h"
#include "state/save.h"
#include "state/skills.h"

#include <algorithm>

namespace {

struct Ailment {
  Condition what;
  std::string_view name, does;
};
constexpr Ailment ailments[] = {
    {Condition::Burn, "burns", "Burns hurt the foe and weaken its attacks"},
    {Condition::Freeze, "frost", "Frost holds the foe still"},
    {Condition::Poison, "poison", "Poison hurts the foe all the time"},
    {Condition::Paralysis, "paralysis", "Paralysis slows and stops the foe"},
    {Condition::DataLoss, "data loss", "Data loss lowers the foe's defenses"},
    {Condition::LowMemory, "low memory", "With low memory the foe's moves get stuck"},
    {Condition::SevereBurn, "severe burns", "They hurt the foe and weaken its attacks"},
    {Condition::StrongPoison, "strong poison", "It hurts the foe all the time"},
    {Condition::Love, "love", "Love softens the foe's attacks"},
    {Condition::Waterblight, "waterblight", "A drenched foe rests twice as long"},
    {Condition::Sleep, "sleep", "Sleep holds the foe still"},
    {Condition::Malware, "malware", "Malware bites when its time is up"},
};
const Ailment& ailmentOf(Condition what) { return *std::ranges::find(ailments, what, &Ailment::what); }

std::string number(double n) { return art::grouped(long(n)); }

// Collects lines; those about nothing are left out.
struct Lines {
  std::vector<std::string> lines;

  void add(std::string_view name, double amount, std::string_view unit = "")
  {
    if (amount == 0) return;
    say(std::string(name) + (amount > 0 ? " +" : " ") + number(amount) + std::string(unit));
  }
  void say(std::string words)
  {
    if (!words.empty()) lines.push_back(std::move(words));
  }
  void say(bool isSo, std::string words)
  {
    if (isSo) say(std::move(words));
  }
  void addStats(const BaseStats& amounts, std::string_view before, std::string_view unit = "")
  {
    constexpr std::pair<std::string_view, int BaseStats::*> stats[] = {{"HP", &BaseStats::hp},
                                                                       {"Attack", &BaseStats::attack},
                                                                       {"Sp.Atk", &BaseStats::specialAttack},
                                                                       {"Defense", &BaseStats::defence},
                                                                       {"Sp.Def", &BaseStats::specialDefence}};
    for (auto [name, stat] : stats) add(std::string(before) + std::string(name), amounts.*stat, unit);
  }
};

// "Meat and 8 more"
std::string someOf(const std::vector<std::string_view>& names)
{
  std::string first(names[0]);
  if (names.size() == 1) return first;
  return first + " and " + (names.size() == 2 ? std::string(names[1]) : number(double(names.size()) - 1) + " more");
}

std::string whoHatchesFrom(const Egg& egg)
{
  if (egg.only != Id()) return std::string(findSpecies(egg.only)->name) + " hatches from it";
  return "Hatches one of the " + std::string(art::nameOf(egg.family)) + " family" +
         (egg.reinforced ? ", a stage ahead" : "");
}

void addTechnique(Lines& out, std::string_view hits, std::optional<Condition> carried)
{
  if (!carried) return;
  std::string forGood = "For good: " + std::string(hits);
  if (*carried == Condition::None) return out.say(forGood + " hits bring no condition");
  const Ailment& ailment = ailmentOf(*carried);
  out.say(forGood + " hits can bring " + std::string(ailment.name));
  out.say(std::string(ailment.does));
}

std::vector<Id> whoEvolvesWith(int item)
{
  std::vector<Id> species;
  for (const Evolution& evolution : allEvolutions())
    if (evolution.item == item) species.push_back(evolution.from);
  return species;
}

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
  out.add("HP", healedBy(use));
  std::string whom = use.creatures >= slotCount ? " of all your creatures"
                     : use.creatures > 1        ? " of " + number(use.creatures) + " creatures"
                                                : "";
  out.say(use.fullHp, "Restores all HP" + whom);
  out.say(use.healsInjury, "Heals injuries" + whom);
  out.say(use.healsSickness, "Heals sickness" + whom);
  out.addStats(use.training, "For good: ");
  if (use.family != Family::None)
    out.add(std::string(art::nameOf(use.family)) + " points", use.familyPoints, ", for evolving");
  addTechnique(out, "melee", use.attackCarries);
  addTechnique(out, "ranged", use.specialCarries);
  if (use.egg != Id()) out.say(whoHatchesFrom(*findEgg(use.egg)));
  out.say(use.minutes > 0, "Experience x" + number(use.xpFactor) + " for " + number(use.minutes) + " minutes");
}

void addNextFight(Lines& out, const ItemBoost& boost)
{
  out.addStats(boost.percent, "Next fight: ", "%");
  out.say(boost.special > 0, "Next fight: begins with " + number(boost.special) + "% of the special");
  out.add("Next fight: chance of finds", boost.drops, "%");
  out.add("Next fight: chance that the foe joins you", boost.data, "%");
}

void addHeld(Lines& out, const Item& item)
{
  const ItemHeld& held = item.held;
  out.addStats(held.adds, "Held: ");
  out.say(held.heals > 0, "Held: heals " + number(held.heals) + "% below " + number(held.below) + "% HP");
  out.say(held.feeds > 0, "Held: eaten in a fight, HP +" + number(held.feeds) + "%");
  std::string often = held.curesAlways ? "" : " once";
  out.say(held.curesAll, "Held: cures every condition" + often);
  if (held.cures != Condition::None) out.say("Held: cures " + std::string(ailmentOf(held.cures).name) + often);
  if (std::vector<Id> holders = holdersOf(item.id); !holders.empty())
    out.say("Held by " + namesOf(holders) + ": a far mightier form in fights");
  else if (held.evolves[0] != Id()) out.say("Held: fights as " + std::string(findSpecies(held.evolves[0])->name));
  if (std::vector<Id> species = whoEvolvesWith(item.id); !species.empty())
    out.say("Held by " + namesOf(species) + ": opens an evolution");
}

void addLure(Lines& out, const ItemHunt& hunt)
{
  if (hunt.lure == Lure::None) return;
  std::vector<std::string_view> families;
  for (int family = 1; family < int(Family::count); family++)
    if (favouriteOf(Family(family)) == hunt.lure) families.push_back(art::nameOf(Family(family)));
  out.say("Lures wild creatures, strength " + number(hunt.strength));
  out.say("Makes them easier to catch" + (families.empty() ? "" : ", " + someOf(families) + " ones most"));
}

void addHunt(Lines& out, const ItemHunt& hunt)
{
  addLure(out, hunt);
  out.say(hunt.capture > 0, "Catches wild creatures, strength " + number(hunt.capture));
  out.say(hunt.waits, "Lies in wait for wild creatures");
  std::string least = hunt.harmAtLeast ? number(hunt.harmAtLeast) + " to " : "";
  out.say(hunt.harm > 0, "Wild creatures lose " + least + number(hunt.harm) + "% of their HP");
  out.say(hunt.bleeds, "They go on losing HP");
  out.say(hunt.freezes, "Freezes wild creatures");
  out.say(hunt.holdsSeconds > 0, "Holds wild creatures for " + number(hunt.holdsSeconds) + " seconds");
  out.say(hunt.smokeSeconds > 0, "Nobody stops you in dungeons for " + number(hunt.smokeSeconds) + " seconds");
  out.say(hunt.fishing > 0, "For fishing, strength " + number(hunt.fishing));
  out.say(hunt.zap > 0, "Against bugs in dungeons, strength " + number(hunt.zap));
  std::string level = " of level " + number(hunt.level) + " or more";
  out.say(hunt.rival != Id(), "Calls a rival" + level + ", who leaves cards and more");
  out.say(hunt.glitch, "Calls a glitch" + level);
  out.say(hunt.compass, "Shows the way in dungeons");
}

void addMaterial(Lines& out, const Item& item)
{
  auto takesIt = [&](const Recipe::Material& material) { return material.item == item.id; };
  std::vector<std::string_view> products, skills;
  for (const Item& product : allItems())
    if (const Recipe* recipe = findRecipe(product.id); recipe && std::ranges::any_of(recipe->materials, takesIt))
      products.push_back(product.name);
  for (const LeaderSkill& skill : allLeaderSkills())
    if (skill.recipe.material1 == item.id || skill.recipe.material2 == item.id || item.id == leaderEssence)
      skills.push_back(skill.name);
  if (!products.empty()) out.say("For crafting " + someOf(products));
  if (!skills.empty()) out.say("For leader skills: " + someOf(skills));
  out.say(item.builds, "For upgrading buildings");
}

}

std::vector<std::string> gainsFrom(const Item& item)
{
  Lines out;
  addUse(out, item.use);
  addNextFight(out, item.fight);
  return out.lines;
}

std::vector<std::string> gainsFromHolding(const Item& item)
{
  Lines out;
  addHeld(out, item);
  return out.lines;
}

std::vector<std::string> effectsOf(const Item& item)
{
  Lines out{gainsFrom(item)};
  out.say(item.kept, "Never used up");
  addHeld(out, item);
  addHunt(out, item.hunt);
  std::string orMore = item.luckyTrainingFactor ? " or " + number(item.luckyTrainingFactor) : "";
  out.say(item.trainingFactor > 1 || item.luckyTrainingFactor,
          "One training counts " + number(item.trainingFactor) + orMore + " times");
  out.say(std::string(item.note));
  bool wantsData = item.fight.data > 0 || item.id == dungeonCharm;
  out.say(wantsData && !knows(Skill::DataKeeper), "Nobody joins you before you learn the skill Data Keeper");
  out.say(item.use.lifespan > 0 && !save->AgeEnabled, "Your creatures don't grow old now: see the options");
  addMaterial(out, item);
  out.say(item.kind == ItemKind::Decoration, "For the home");
  if (!isSold(item.id)) out.say(whence(item));
  out.say(out.lines.empty(), "Somebody will be glad of it");
  return out.lines;
}

std::string whence(const Item& item)
{
  if (item.id == challengePrize) return "Win challenges for it";
  if (item.id == glitchDrop) return "Look for it where a glitch has been";
  for (const Item& whistle : allItems())
    if (const RivalCard* rival = findRivalCard(whistle.hunt.rival); rival && rival->card == item.id)
      return "Beat rivals for it. A " + std::string(whistle.name) + " from a dungeon's chest calls one";
  for (const Drop& drop : specialDrops()) {
    if (!std::ranges::count(drop.items, item.id)) continue;
    if (drop.stage == Growth::Leader) return "Beat Leaders for it";
    std::string names = namesOf(drop.species);
    if (size_t comma = names.rfind(", "); comma != names.npos) names.replace(comma, 2, " or ");
    if (!names.empty()) return "Beat " + names + " for it";
  }
  return "";
}

std::string whereToUse(const Item& item)
{
  if (item.hunt.zap || item.hunt.compass || item.hunt.smokeSeconds) return "Take it as gear in a dungeon.";
  if (item.huntFrame >= 0) return "Take it as gear out on the island.";
  if (item.page == ItemPage::Training) return "Take it along to a training.";
  if (item.kind == ItemKind::Decoration) return "Put it up at home: see Decorations.";
  if (item.kind == ItemKind::Care) return "It lies ready at home.";
  if (canBeHeld(item)) return "Let your creature hold it.";
  if (!item.note.empty()) return std::string(item.note) + ".";
  return "People in town know what to do with it.";
}
