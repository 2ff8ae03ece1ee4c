// What points and Bits buy for good: skills of the Keplar, and levels of the businesses.
#include "data/rooms/town.h"
#include "journey/shopping.h"
#include "journey/sources.h"
#include "journey/ways.h"
#include "town/skill_tree.h"
#include "town/store.h"

namespace journey {

namespace {

using enum Skill;

// Each with the steps that it has; then all others, as they stand in the tree.
constexpr Skill learnedFirst[] = {Playmate, DeepPockets,   Drill,    Forager,  KeenLooter, DataKeeper,
                                  Breather, GoodRest,      PowerNap, GoodCook, SecondWind, PepTalk,
                                  FirstAid, CarefulDigger, Campfire, Foreman};

const SkillNode* nextSkill()
{
  auto isOpen = [](const SkillNode& node) { return !node.isLearned() && node.waitsFor().empty(); };
  auto place = [&](const SkillNode& node) {
    return std::pair(!isOpen(node), std::ranges::find(learnedFirst, node.ID));
  };
  const SkillNode& next = *std::ranges::min_element(allSkillNodes(), {}, place);
  return next.whyNot().empty() ? &next : nullptr;
}

double minutesToGather(const Upgrade& upgrade)
{
  double minutes = 0;
  for (auto [item, count] : upgrade.materials) minutes += minutesFor(item, count);
  return minutes;
}

}

bool learnSkills()
{
  if (!nextSkill()) return false;
  goTo(room_Keplar_Skills);
  while (const SkillNode* node = nextSkill()) {
    push(skillPages[node->Page]);
    push("obj_Skill_Node", int(std::ranges::count(allSkillNodes().data(), node, node->Page, &SkillNode::Page)));
    push("Learn for");
    if (!node->isLearned()) throw Stuck(std::string(node->name) + " has not been learned");
  }
  return true;
}

// The city has to be cleared of debris just before its first upgrade can be bought, so one saves up for both.
double spareBits()
{
  constexpr double admirerGone = 15, putBy = 140'000;
  const bool savesUp = quests::littleAdmirer.hasReached(admirerGone) && !quests::builderWhoGaveUp.isClosed();
  return savesUp ? std::max(0., save->Money - putBy) : save->Money;
}

bool upgradeBuilding(double bitsToKeep)
{
  if (!std::ranges::count(openStores(), constructionSite, &StoreRow::number)) return false;
  const BusinessRow* nearest = nullptr;
  double least = double(longestErrand) / minute;
  for (const BusinessRow& row : businesses()) {
    const Upgrade* next = nextUpgrade(row.business);
    if (!next || !isUnlocked(row.business) || save->Money < next->price + bitsToKeep) continue;
    if (double minutes = minutesToGather(*next); minutes < least) nearest = &row, least = minutes;
  }
  if (!nearest) return false;
  for (auto [item, count] : nextUpgrade(nearest->business)->materials)
    if (!obtain(item, count)) return false;
  bool isBuilt = visitStore(constructionSite) && takeOffer(int(nearest->business));
  closeWindows();
  return isBuilt;
}

}
