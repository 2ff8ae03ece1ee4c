#include "pet/evolution.h"

#include "art/signs/tiles.h"
#include "data/items.h"
#include "pet/care.h"
#include "state/discovery.h"
#include "state/growth.h"
#include "state/inventory.h"
#include "state/quests.h"
#include "state/storage.h"

#include <algorithm>
#include <cctype>
#include <cmath>

namespace {

bool isKept(const Creature& c, Evolution::Care care)
{
  bool isIll = c.doente >= care::sick;
  switch (care) {
  case Evolution::Any: return true;
  case Evolution::Well: return c.fome <= care::hungry && !isIll && c.machucado == 0 && c.Energy >= 100;
  case Evolution::Hungry: return c.fome > care::hungry;
  case Evolution::Hurt: return !isIll && c.machucado > 0;
  case Evolution::Tired: return c.Energy < 20;
  }
  return false;
}

size_t unmet(const Evolution& way, const Creature& c)
{
  auto needs = needsOf(way, c);
  return size_t(std::ranges::count(needs, false, &Need::isMet));
}

}

std::vector<Need> needsOf(const Evolution& way, const Creature& c)
{
  std::vector<Need> needs;
  auto atLeast = [&](Need::What what, int least, double now, Family family = Family::None) {
    if (least > 0)
      needs.push_back({.what = what, .least = least, .now = int(now), .family = family, .isMet = now >= least});
  };
  atLeast(Need::Level, way.level, c.level);
  for (const Evolution::Points& points : way.points)
    if (points.family != Family::None)
      atLeast(Need::Points, points.least, familyPoints(c, points.family), points.family);
  atLeast(Need::Friendship, way.friendship, std::max(0.0, c.Friendship));
  atLeast(Need::Wins, way.wins, c.vitoria);
  if (way.care != Evolution::Any) needs.push_back({.what = Need::Care, .care = way.care, .isMet = isKept(c, way.care)});
  if (way.item) needs.push_back({.what = Need::Item, .least = way.item, .isMet = c.HeldItem == way.item});
  return needs;
}

std::string missing(const Need& need)
{
  const int lack = need.least - need.now;
  std::string more = std::to_string(lack) + " more ";
  switch (need.what) {
  case Need::Level: return "level " + std::to_string(need.least);
  case Need::Points: {
    std::string family(art::nameOf(need.family));
    family[0] = char(std::tolower(family[0]));
    return more + family + (lack == 1 ? " point" : " points");
  }
  case Need::Friendship: return more + "friendship";
  case Need::Wins: return lack == 1 ? "a win" : more + "wins";
  case Need::Item: return "the " + std::string(findItem(need.least)->name) + " to hold";
  case Need::Care: break;
  }
  constexpr const char* care[] = {"", "to be fed, healthy and full of energy", "an empty stomach", "a scrape or two",
                                  "to be tired out"};
  return care[need.care];
}

bool isOpen(const Evolution& way, const Creature& c) { return unmet(way, c) == 0; }

std::vector<const Evolution*> evolutionsShownTo(const Creature& c)
{
  std::vector<const Evolution*> shown;
  if (c.isCreature())
    for (const Evolution& way : evolutionsOf(c.vekk))
      if (!way.hidden || unmet(way, c) <= 1) shown.push_back(&way);
  return shown;
}

bool canEvolve(const Creature& c)
{
  return c.isCreature() &&
         std::ranges::any_of(evolutionsOf(c.vekk), [&](const Evolution& way) { return isOpen(way, c); });
}

void evolve(Creature& c, const Species& into)
{
  double health = c.maxhp > 0 ? c.hp / c.maxhp : 1;
  become(c, into);
  recompute(c);
  c.hp = std::max(1.0, std::floor(c.maxhp * health));
  save->TimesEvolved++;
  discover(into.id, Discovery::Registered);
}

// ---- fusion ---------------------------------------------------------------------------------------------------------

std::string whyNotFusion(int slot, const Fusion& recipe, size_t material)
{
  const Creature& c = save->slot[slot];
  if (c.vekk != recipe.materials.begin()[material]) return "Not needed here";
  if (c.level < recipe.level) return c.VekkName + " has to reach level " + std::to_string(recipe.level) + " first.";
  if (c.IsFavorite && material > 0) return c.VekkName + " is a favourite. Take its star off first.";
  return "";
}

Materials materialsFor(const Fusion& recipe)
{
  const int active = save->VekkInBattle;
  int first = whyNotFusion(active, recipe, 0).empty() ? active : 0;
  for (int slot = 1; slot <= slotCount; slot++)
    if (first != active && whyNotFusion(slot, recipe, 0).empty() &&
        (!first || save->slot[slot].level > save->slot[first].level))
      first = slot;
  Materials chosen{first};
  while (chosen.size() < recipe.materials.size())
    chosen.push_back(leastMissed([&](int slot) {
      return !std::ranges::count(chosen, slot) && whyNotFusion(slot, recipe, chosen.size()).empty();
    }));
  return chosen;
}

std::vector<Id> missingFor(const Fusion& recipe, const Materials& materials)
{
  std::vector<Id> missing;
  for (size_t i = 0; i < materials.size(); i++)
    if (!materials[i]) missing.push_back(recipe.materials.begin()[i]);
  return missing;
}

bool knowsFusion()
{
  constexpr int duelWon = 4;
  return quests::fifthOfStrength.hasReached(duelWon);
}

std::string whyNotFuse(const Fusion& recipe, const Materials& materials)
{
  if (!knowsFusion()) return "Nobody has shown you how yet. There is an expert out there who loves a duel.";
  if (std::vector<Id> missing = missingFor(recipe, materials); !missing.empty())
    return "Still missing: " + namesOf(missing) + ", at level " + std::to_string(recipe.level) + ".";
  if (save->Mitem[recipe.chip] == 0)
    return "You need a " + std::string(findItem(recipe.chip)->name) + ". The expert sells them in Server City.";
  return "";
}

void fuse(const Fusion& recipe, const Materials& materials)
{
  scr_item_remove(recipe.chip);
  for (size_t i = 1; i < materials.size(); i++) {
    if (materials[i] == save->VekkInBattle) save->VekkInBattle = materials[0];
    Creature& gone = save->slot[materials[i]];
    if (gone.HeldItem) scr_itempick(gone.HeldItem);
    gone = Creature();
  }
  evolve(save->slot[materials[0]], *findSpecies(recipe.into));
}
