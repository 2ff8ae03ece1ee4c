#include "journey/leads.h"

#include "data/rooms/world.h"
#include "journey/ways.h"
#include "story/visiting.h"
#include "world/dungeon/door.h"

#include <sstream>

namespace journey {

using story::Place;
using story::Role;
using visiting::floorOf;

namespace {

constexpr const char* aWin = "a win";
constexpr int offer = 2; // of the balloons

bool hasQuest(const Place& place) { return place.role == Role::Giver || place.role == Role::Narrator; }

const Tip* tipOn(const Place& place)
{
  auto isMeant = [&](const Tip& tip) { return tip.who.role == place.role && tip.who.ID == place.ID && tip.holds(); };
  auto tip = std::ranges::find_if(tips(), isMeant);
  return tip == tips().end() ? nullptr : &*tip;
}

const MapRow* stationFor(const MapRow& guarded)
{
  auto leadsThere = [&](const MapRow& from) { return isOpen(from) && hasTrolley(from, guarded); };
  auto station = std::ranges::find_if(maps(), leadsThere);
  return station == maps().end() ? nullptr : &*station;
}

int levelOffered(const Line& question) // "Face Keakrop (Lv. 10)!"; 0 when it is no duel
{
  constexpr std::string_view mark = "(Lv. ";
  size_t at = question.answers[0].find(mark);
  return at == std::string::npos ? 0 : std::atoi(question.answers[0].c_str() + at + mark.size());
}

bool isAtHand(const Place& place)
{
  auto floor = floorOf(place.where);
  return floor ? session->dungeon && session->dungeon->D_DungID == floor->dungeon : isIn(place.where.room);
}

long pauseAfter(int failures, long stepsTaken)
{
  return std::max<long>(std::min(minute << std::min(failures, 7), 90 * minute), stepsTaken * std::min(failures, 3));
}

std::string levelNamed(int level) { return "a partner for level " + std::to_string(level); }

}

std::string Leads::Lead::name() const
{
  std::ostringstream words;
  if (guarded) words << "the guardian of " << guarded->name;
  if (tip && tip->at.quest.number) words << "quest " << tip->at.quest.number << (place ? ", " : "");
  if (!place) return words.str().empty() ? "a new look" : words.str();
  constexpr const char* roles[] = {"giver", "resident", "keeper", "passer", "scene"};
  words << roles[int(place->role)] << " " << place->ID.number() << " in ";
  if (place->where.within) words << dungeonWith(place->where.within->dungeon).name;
  else words << place->where.room.name;
  return words.str();
}

std::vector<Leads::Lead> Leads::known() const
{
  std::vector<Lead> leads;
  for (const Place* place : whoIsThere()) {
    if (place->role == Role::Vendor) continue;
    const Tip* tip = tipOn(*place);
    if (tip || hasQuest(*place)) leads.push_back({place, tip});
    bool isNew = !hasQuest(*place) && !met.contains(place);
    if (isNew && !floorOf(place->where) && (!tip || !tip->waitsFor().empty())) leads.push_back({place});
  }
  for (const MapRow& map : maps())
    if (map.guardian.level && !isOpen(map) && stationFor(map)) leads.push_back({.guarded = &map});
  for (const Tip& tip : tips())
    if (tip.who.ID == Id() && tip.holds()) leads.push_back({.tip = &tip});
  return leads;
}

std::string Leads::hindrance(const Lead& lead) const
{
  if (std::string words = lead.tip ? lead.tip->waitsFor() : ""; !words.empty()) return words;
  if (lead.guarded && !isReadyFor(lead.guarded->guardian.level)) return levelNamed(lead.guarded->guardian.level);
  if (auto floor = lead.place ? floorOf(lead.place->where) : std::nullopt) {
    if (!canEnter(dungeonWith(floor->dungeon))) return "the way in";
    if (!isReadyFor(levelFor(floor->dungeon))) return levelNamed(levelFor(floor->dungeon));
  } else if (lead.place && !canGoTo(lead.place->where.room)) return "the way there";
  auto memory = memories.find(lead);
  if (memory == memories.end()) return "";
  if (!isReadyFor(memory->second.level)) return levelNamed(memory->second.level);
  return now() < memory->second.notBefore ? memory->second.waitsFor : "";
}

std::vector<std::string> Leads::waiting() const
{
  std::vector<std::string> lines;
  for (const Lead& lead : known()) {
    bool isOfStory = lead.tip ? !lead.tip->when || lead.tip->when() : lead.guarded || hasQuest(*lead.place);
    if (!isOfStory) continue;
    std::string words = hindrance(lead);
    if (words.empty() && memories.contains(lead)) words = memories.at(lead).waitsFor;
    if (!words.empty()) lines.push_back(lead.name() + " waits for " + words);
  }
  auto isCause = [](const std::string& line) { return line.find(" waits for quest ") == line.npos; };
  std::ranges::stable_partition(lines, isCause);
  return lines;
}

bool Leads::followOne()
{
  return followFirst([](const Place*) { return true; });
}

bool Leads::followOneHere()
{
  return !isIn(room_MainRoom) && followFirst([](const Place* place) { return place && isAtHand(*place); });
}

// Talks come before errands; of either, what is at hand, and then what has failed least often.
bool Leads::followFirst(bool (*isMeant)(const Place*))
{
  std::vector<Lead> due = known();
  std::erase_if(due, [&](const Lead& lead) { return !isMeant(lead.place) || !hindrance(lead).empty(); });
  std::ranges::stable_sort(due, {}, [&](const Lead& lead) {
    bool takesLong = lead.tip && (lead.tip->errand || !lead.tip->goods.areOwned());
    return std::tuple(takesLong, !(lead.place && isAtHand(*lead.place)), memories[lead].failures);
  });
  for (const Lead& lead : due) {
    long began = now();
    Result result = follow(lead);
    remember(lead, result, began);
    if (now() == began) continue;
    diary.spend(lead.tip && !result ? "errands" : "quests", began,
                lead.name() + (result ? "" : ": " + result.waitsFor));
    return true;
  }
  return false;
}

void Leads::remember(const Lead& lead, const Result& result, long began)
{
  Memory& memory = memories[lead];
  memory.waitsFor = result.waitsFor;
  if (result) memory.failures = 0;
  else if (now() == began) memory.notBefore = now() + minute;
  else memory.notBefore = now() + pauseAfter(++memory.failures, now() - began);

  const StoryFight* last = person->storyFights.empty() ? nullptr : &person->storyFights.back();
  if (!last || last->began < began || last->isWon) return;
  memory.waitsFor = aWin;
  if (!lead.place || isIn(lead.place->where.room)) return;
  for (const Lead& other : known()) // it has thrown the player out, and waits for whoever comes there
    if (other.place && &other.place->where.room == &lead.place->where.room && !other.place->where.within)
      memories[other] = memory;
}

Result Leads::follow(const Lead& lead)
{
  if (lead.guarded) return challenge(lead);
  if (Result prepared = lead.tip ? prepare(*lead.tip) : Result{}; !prepared || !lead.place) return prepared;
  return visit(lead);
}

Result Leads::prepare(const Tip& tip)
{
  for (story::Goods goods : tip.goods.kinds)
    if (Result owned = goods.count ? obtain(goods.item, goods.count) : Result{}; !owned) return owned;
  if (Result earned = earn(tip.bits); !earned) return earned;
  if (tip.held && partner().HeldItem != tip.held) {
    if (Result owned = obtain(tip.held, 1); !owned) return owned;
    giveToHold(tip.held);
  }
  return tip.errand ? tip.errand() : Result{};
}

Result Leads::challenge(const Lead& lead)
{
  recover();
  goTo(*stationFor(*lead.guarded)->room);
  story::Actor* guardian = actor(Role::StationGuard, lead.guarded->index);
  if (!guardian) throw Stuck("Nobody holds the station to " + std::string(lead.guarded->name));
  talkTo(*guardian);
  return {isOpen(*lead.guarded) ? "" : aWin};
}

Result Leads::reach(const Lead& lead)
{
  const Place& place = *lead.place;
  auto isThere = [&] { return actor(place.role, place.ID) != nullptr; };
  Answer answers = [&](const Line& question) { return answer(question, lead); };
  if (auto floor = floorOf(place.where)) {
    if (Result climbed = climb(floor->dungeon, floor->floor, answers); !climbed) return climbed;
    if (auto* door = oldest<obj_D_Dungeon_Fake_Door>(); door && !isThere()) tap(*door), attend(answers);
    return {};
  }
  if (hasQuest(place) && (memories[lead].failures > 0 || !isFit() || !isAtHand(place))) recover();
  if (memories[lead].failures >= 2 && memories[lead].waitsFor == aWin) feast();
  if (isAtHand(place) && !isThere()) goHome(); // newcomers are seen at the next visit
  goTo(place.where.room, answers);
  return {};
}

Result Leads::visit(const Lead& lead)
{
  constexpr int triesInDungeon = 3; // nobody climbs twice who still has medicine
  const Place& place = *lead.place;
  const Story before = storySoFar();
  auto there = [&] { return actor(place.role, place.ID); };
  const size_t fought = person->storyFights.size();
  Result reached = reach(lead);
  if (person->storyFights.size() > fought && !person->storyFights.back().isWon) return {aWin}; // on arrival
  if (!reached) return storySoFar() != before ? Result{} : reached; // a scene may have done it

  met.insert(&place);
  bool isLookedInOn = !lead.tip && !hasQuest(place);
  if (!there()) return {storySoFar() != before || isLookedInOn ? "" : "being there"};
  if (isLookedInOn && (!there()->hasNews || there()->balloon == offer)) return {};
  Heard heard;
  for (int tries = isIn(room_D_Dungeon) ? triesInDungeon : 1; tries > 0 && there(); tries--) {
    if (isIn(room_D_Dungeon) && !patchUp(0.98)) return {"more medicine"};
    if (there()) heard = talk(*there(), lead);
    closeWindows();
    if (!heard.losses) break;
  }
  if (storySoFar() != before && there() && there()->hasNews) met.erase(&place);
  if (heard.losses) return {aWin};
  if (storySoFar() != before || isLookedInOn) return {};
  return {heard.lines.empty() ? "an answer" : '"' + heard.lines.back() + '"'};
}

// In a quiz, the last answer is the wrong one.
Heard Leads::talk(story::Actor& meant, const Lead& lead)
{
  Ref<story::Actor> somebody(meant);
  std::map<std::string, int>& guesses = memories[lead].guesses;
  int* lastGuess = nullptr;
  Answer guess = [&](const Line& question) { return *(lastGuess = &guesses[question.message + question.answers[0]]); };
  if (!lead.tip || lead.tip->answers != Answers::ByTrial)
    return talkTo(meant, [&](const Line& question) { return answer(question, lead); });
  Heard heard;
  for (int tries = 0; tries < 10 && somebody && somebody->awaitsTap(); tries++) {
    heard = talkTo(*somebody, guess);
    if (lastGuess) *lastGuess = 1 - *lastGuess;
  }
  return heard;
}

int Leads::answer(const Line& question, const Lead& lead)
{
  if (lead.tip && lead.tip->answers != Answers::Yes) return lead.tip->answers == Answers::No;
  int level = levelOffered(question);
  if (level) memories[lead].level = level;
  return isReadyFor(level) ? 0 : 1;
}

}
