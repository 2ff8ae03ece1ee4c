/*
 * Measures a playthrough from the save and from what the player remembers, and prints it. Each
 * spend books the time of one errand and then runs the lookFor methods, which keep the longest
 * lull, the widest gap in levels, the Bits at hand when upgrades open, and the milestones passed.
 * Changes are noticed only there, so a time told is that of the end of an errand, not of the event
 * itself. sumUp reads these tallies at the end and holds them against the aims.
 */
#include "journey/diary.h"

#include "journey/walkthrough.h"
#include "modes/challenges.h"
#include "town/businesses.h"
#include "world/map.h"

#include <cmath>
#include <cstdarg>
#include <numeric>

namespace journey {

using namespace quests;

namespace {

[[gnu::format(printf, 1, 2)]] std::string printed(const char* format, ...)
{
  // vsnprintf cuts what does not fit, so a longer line loses its end after 399 characters.
  char text[400];
  va_list values;
  va_start(values, format);
  std::vsnprintf(text, sizeof text, format, values);
  va_end(values);
  return text;
}

double hours(long steps) { return double(steps) / hour; }
// The start value is 0. and not 0, as accumulate takes its type for the sum and would drop
// fractions at each element.
template <class List> double sumOf(const List& list) { return std::accumulate(list.begin(), list.end(), 0.); }
long closedQuests() { return std::ranges::count_if(questsThatClose(), &Quest::isClosed); }

// One number for three arcs, so that lookForDuels can see by one comparison that something has
// moved. A step forward in one and a step back in another would cancel out.
double stepsOfArcs() { return littleAdmirer + bossesReturn + ultimateOrganism; }

long medals() { return std::ranges::count_if(allChallenges(), &Challenge::isWon); }
int upgrades()
{
  // Levels that a new Save already starts with are no upgrades. The new Save is made once, on the
  // first call, and just for this sum.
  static const double atFirst = sumOf(std::make_unique<Save>()->BuildingLevel);
  return int(sumOf(save->BuildingLevel) - atFirst);
}

// The wanted values are template arguments, so each instance is a function without parameters and
// fits the pointer in the table of milestones.
template <int level> bool hasLevel() { return save->slot[favourite()].level >= level; }
template <int wins> bool hasWon() { return save->EnemiesDefeated >= wins; }
template <const Quest& quest> bool closed() { return quest.isClosed(); }
template <const Quest& quest, int step> bool reached() { return quest.hasReached(step); }
bool areMapsOpen()
{
  return std::ranges::all_of(maps(), [](const MapRow& map) { return !map.guardian.level || isOpen(map); });
}
bool hasUpgraded() { return upgrades() > 0; }

// Diary::passed has one flag for each row, by index. Rows passed at the same look are told from
// top to bottom, and the names also become names of folders.
constexpr struct {
  const char* name;
  bool (*isPassed)();
} milestones[] = {
    {"the village", closed<wayHome>},
    {"level 10", hasLevel<10>},
    {"level 20", hasLevel<20>},
    {"challenges", closed<acornSecret>},
    {"the admirer is gone", reached<littleAdmirer, 15>},
    {"360 wins", hasWon<360>},
    {"all guarded maps", areMapsOpen},
    {"the city is free", closed<littleAdmirer>},
    {"dungeons", closed<underYourFeet>},
    {"the gym", closed<muscleOil>},
    {"the first Boss", reached<bossesReturn, 6>},
    {"upgrades are offered", closed<builderWhoGaveUp>},
    {"the first upgrade", hasUpgraded},
    {"Saishurk in the desert", reached<bossesReturn, 17>},
    {"the endless run", closed<infinityTower>},
    {"eight medals are asked for", reached<bossesReturn, 22>},
    {"the Dark Area", reached<bossesReturn, 23>},
    {"the Bosses are beaten", closed<bossesReturn>},
    {"Wikpux rests", reached<ultimateOrganism, 10>},
    {"level 100", hasLevel<100>},
    {"the Generals wake", reached<ultimateOrganism, 17>},
    {"the Kernel", reached<ultimateOrganism, 36>},
    {"the credits", reached<ultimateOrganism, 45>},
};

}

Story storySoFar()
{
  Story story{sumOf(save->MapUnlocked), sumOf(save->SkinUnlocked), double(save->escombros),
              save->ExtraVAR[Spare::SeasonQuest]};
  constexpr int quests = 110;
  // Step and finish share one number: step 7 with quest_finished at 1 gives 1007. The two stay
  // apart as long as steps are below 1000.
  for (int quest = 1; quest < quests; quest++) story.push_back(save->quest[quest] + 1000 * save->quest_finished[quest]);
  for (const MedalTip& tip : medalTips()) story.push_back(save->medal[tip.challenge] > 0);
  return story;
}

Diary::Diary(std::ostream& out, Wish wish) : out(out), wish(std::move(wish)), passed(std::size(milestones))
{
  out << printed("%-28s %6s %6s %7s %6s %11s %7s\n", "", "hours", "level", "Keplar", "wins", "Bits", "quests");
  // Ticks off in silence what the save has passed already, so that a journey begun from an
  // advanced save does not tell it as new.
  lookForMilestones(false);
}

void Diary::spend(const std::string& pastime, long began, const std::string& details)
{
  spent[pastime] += now() - began;
  if (wish.tellsAll)
    out << printed("    %6.2f %5.1f min  L%d %dw %.0fB  %s %s\n", hours(now()), double(now() - began) / minute,
                   partner().level, save->EnemiesDefeated, save->Money, pastime.c_str(), details.c_str());
  lookForNews();
  lookForDuels(began);
  lookForUpgrades();
  lookForMilestones(true);
}

void Diary::lookForDuels(long since)
{
  // The new sum is stored even when nothing has moved. arcSteps begins at 0, so on a save with
  // arcs under way the first look counts as a move.
  if (std::exchange(arcSteps, stepsOfArcs()) == stepsOfArcs()) return;
  for (const StoryFight& fight : person->storyFights) {
    if (fight.began < since || !fight.isWon) continue;
    levelAsked = std::max(levelAsked, fight.level);
    // The partner is measured against the hardest duel so far, not against this one: after a duel
    // of level 40, a win over level 30 at own level 45 is a gap of 5, not of 15.
    if (Gap gap{fight.foe, levelAsked, fight.ownLevel}; gap.levels() > widestGap.levels()) widestGap = gap;
  }
}

void Diary::lookForUpgrades()
{
  if (upgradesOpened || !builderWhoGaveUp.isClosed()) return;
  // Stays infinite when no business is unlocked, and tellPace then finds the upgrade out of reach.
  double cheapest = INFINITY;
  for (const BusinessRow& row : businesses())
    if (isUnlocked(row.business)) cheapest = std::min<double>(cheapest, row.upgrades.begin()->price);
  upgradesOpened = {save->Money, cheapest};
}

// Whatever is done for the first time ends a lull.
void Diary::lookForNews()
{
  long count = medals() + save->TimesEvolved + upgrades();
  bool hasMoved = stories.insert(storySoFar()).second;
  if (hasMoved) progressAt = now();
  // The exchange stands first so that novelties is brought up to date even when the story has
  // moved. The other way round, the same medal would be news once more at the next look.
  if (std::exchange(novelties, count) == count && !hasMoved) return;
  // A lull is measured when something ends it, so one that is still going on at the end of the
  // journey is not counted.
  if (now() - newsAt > longestLull && !person->sawCreditsAt) longestLull = now() - newsAt, lullEnd = now();
  newsAt = now();
}

void Diary::lookForMilestones(bool tells)
{
  for (size_t i = 0; i < passed.size(); i++) {
    if (passed[i] || !milestones[i].isPassed()) continue;
    passed[i] = true;
    if (!tells) continue;
    tellStanding(milestones[i].name);
    if (wish.keep.empty()) continue;
    std::string name = milestones[i].name;
    std::ranges::replace(name, ' ', '-');
    // copy makes the last folder by itself, but not the ones above it.
    std::filesystem::create_directories(wish.keep);
    using enum std::filesystem::copy_options;
    std::filesystem::copy(person->saves(), wish.keep + "/" + name, recursive | overwrite_existing);
  }
}

void Diary::tellStanding(std::string_view heading)
{
  // The widths are those of the heading that the constructor prints, so change both together.
  out << printed("%-28s %6.1f %6d %7d %6d %11.0f %7ld", std::string(heading).c_str(), hours(now()),
                 save->slot[favourite()].level, save->PlayerLv, save->EnemiesDefeated, save->Money, closedQuests())
      << std::endl;
}

// Each opponent once, when it is first beaten.
void Diary::tellFights()
{
  out << printed("\n%-28s %6s %6s %7s %6s %11s\n", "fights of the story", "hours", "level", "own", "tries", "minutes");
  // The same foe at another level is another opponent. Tries include the win: two defeats and then
  // a win are told as 3.
  std::map<std::pair<std::string, int>, int> tries;
  std::set<std::pair<std::string, int>> beaten;
  for (const StoryFight& fight : person->storyFights)
    if (int tried = ++tries[{fight.foe, fight.level}]; fight.isWon && beaten.emplace(fight.foe, fight.level).second)
      out << printed("%-28s %6.1f %6d %7d %6d %11.1f\n", fight.foe.c_str(), hours(fight.began), fight.level,
                     fight.ownLevel, tried, double(fight.steps) / minute);
}

// One journey may miss an aim by bad luck, so this is told and fails nothing.
void Diary::tellPace()
{
  auto tell = [&](const char* aim, bool holds, const std::string& measured) {
    out << printed("%-7s %-40s %s\n", holds ? "holds:" : "MISSED:", aim, measured.c_str());
  };
  if (const double credits = hours(person->sawCreditsAt.value_or(0)); person->sawCreditsAt)
    tell("credits after 30 to 50 hours", credits >= 30 && credits <= 50, printed("%.1f", credits));
  if (levelAsked)
    tell("within ten levels of what the arcs ask", widestGap.levels() <= 10,
         printed("%d for %d, against %s", widestGap.own, widestGap.asked, widestGap.foe.c_str()));
  tell("something new within three hours", longestLull < 3 * hour,
       printed("nothing for %.1f, until hour %.1f", hours(longestLull), hours(lullEnd)));
  if (upgradesOpened)
    tell("an upgrade affordable when they open", upgradesOpened->bits >= upgradesOpened->cheapest,
         printed("%.0f Bits for %.0f", upgradesOpened->bits, upgradesOpened->cheapest));
}

void Diary::sumUp()
{
  tellFights();
  out << "\nhours spent:";
  for (const auto& [pastime, steps] : spent) out << printed(" %s %.1f;", pastime.c_str(), hours(steps));
  out << printed("\n%d sittings, %d caught with nets, %d evolutions, %ld medals, %d upgrades\n\n", person->sittings,
                 person->caught, save->TimesEvolved, medals(), upgrades());
  tellPace();
  out << (person->sawCreditsAt ? printed("credits after %.1f hours", hours(*person->sawCreditsAt)) : "no credits")
      << ", " << closedQuests() << " of " << questsThatClose().size() << " quests" << std::endl;
}

}
