// Tries everything with the characters of a quest. From its needs on, at every state that the story can reach, it enters
// their rooms, taps them, takes every answer and wins and loses every fight, with full pockets and with empty ones. The
// game may be closed at any moment, so it goes on from every state that it sees on the way.
//
// Faults: a state from which the quest cannot end, a talk that never ends, a tap without an answer, goods that change
// hands apart from their step, somebody who joins twice or not at all, words that do not fit, a picture that is missing.
#pragma once
#include "art/parts/talk.h"
#include "battle/screen/room.h"
#include "data/rooms/battle.h"
#include "data/rooms/menus.h"
#include "frame/clock.h"
#include "frame/popups.h"
#include "story/quests.h"
#include "story/visiting.h"
#include "world/land.h"

#include <map>
#include <set>
#include <sstream>

namespace explorer {

// What the story remembers, by name: "q17" its step, "closed17", "city". Whatever is 0 is left out.
using State = std::map<std::string, double>;

template <class Visit> void forEachValue(Visit visit)
{
  constexpr int quests = 200, skins = 10, coolDowns = 50;
  for (int i = 1; i < quests; i++) visit("q", i, save->quest[i]), visit("closed", i, save->quest_finished[i]);
  for (int i = 0; i < skins; i++) visit("skin", i, save->SkinUnlocked[i]);
  for (int i = 0; i < WorldMaps; i++) visit("map", i, save->MapUnlocked[i]);
  for (int i = 0; i < coolDowns; i++) visit("waits", i, save->OneTimeActionNPC[i]);
  visit("village", -1, save->NPC_count), visit("city", -1, save->City_NPC_count);
  visit("season", -1, save->ExtraVAR[Spare::SeasonQuest]);
}

inline std::string keyOf(std::string_view name, int number)
{
  return std::string(name) + (number < 0 ? "" : std::to_string(number));
}

inline double valueOf(const State& state, const std::string& key) { return state.contains(key) ? state.at(key) : 0; }

// Of a cool-down it only counts that it runs.
inline double remembered(std::string_view name, double value) { return name == "waits" ? value != 0 : value; }

inline State presentState()
{
  State state;
  forEachValue([&](std::string_view name, int number, auto value) {
    if (value) state[keyOf(name, number)] = remembered(name, value);
  });
  return state;
}

inline void restore(const State& state, bool hasWaited)
{
  constexpr int longTime = 100'000;
  forEachValue([&](std::string_view name, int number, auto& value) {
    double kept = valueOf(state, keyOf(name, number)) * (name != "waits" ? 1 : hasWaited ? 0 : longTime);
    value = std::remove_reference_t<decltype(value)>(kept);
  });
}

inline std::string changes(const State& from, State to)
{
  for (const auto& [key, value] : from) to.try_emplace(key, 0);
  std::ostringstream text;
  for (const auto& [key, value] : to)
    if (value != valueOf(from, key)) text << " " << key << "=" << value;
  return text.str();
}

inline std::vector<std::string> wordsOf(std::string_view text)
{
  std::istringstream all{std::string(text)};
  return {std::istream_iterator<std::string>(all), {}};
}

// "q17" is closed, with all that it needed; "q48=24" and "city=6" have come so far.
inline void fulfil(State& state, std::string_view needs)
{
  for (const std::string& need : wordsOf(needs)) {
    if (size_t sign = need.find('='); sign != need.npos) {
      double& value = state[need.substr(0, sign)];
      value = std::max(value, std::stod(need.substr(sign + 1)));
    } else if (const QuestRow* row = findQuest(need.substr(1)); !state.contains("closed" + row->name)) {
      state["closed" + row->name] = 1;
      fulfil(state, row->needs);
      if (row->lastStep > 0) state[need] = row->lastStep;
      if (row->village) state["village"] += row->village;
      if (row->city) state["city"] += row->city;
    }
  }
}

inline std::string nameOf(const story::Place& place) // "31" a giver, "r37" a resident
{
  constexpr const char* letters[] = {"", "r", "k", "o", "n", "v"};
  std::ostringstream name;
  name << letters[int(place.role)] << place.ID.number();
  return name.str();
}

// The story's values and the Keplar's goods without their names, which makes them cheap to compare at every step.
struct Ledger {
  std::vector<double> story;
  double bits = 0;
  std::vector<int> items; // from item 1 on

  static Ledger now()
  {
    Ledger ledger{{}, save->Money, {save->Mitem.begin(), save->Mitem.end()}};
    forEachValue([&](std::string_view name, int, double value) { ledger.story.push_back(remembered(name, value)); });
    return ledger;
  }
  bool operator==(const Ledger&) const = default;

  std::string tradedSince(const Ledger& earlier) const
  {
    std::map<std::string, double> gains{{"Bits", bits - earlier.bits}};
    for (size_t i = 0; i < items.size(); i++)
      if (const Item* item = items[i] != earlier.items[i] ? findItem(int(i) + 1) : nullptr)
        gains[std::string(item->name)] += items[i] - earlier.items[i];
    std::string text;
    for (const auto& [name, more] : gains)
      if (more != 0) text += (more > 0 ? " +" : " ") + std::to_string(long(more)) + " " + name;
    return text;
  }
};

// One way through one character's room. Each decision is 0 or 1; the list grows as more of them are met.
class Visit {
public:
  Visit(const QuestRow& quest, const State& from, std::vector<int>& decisions) : quest(quest), decisions(decisions)
  {
    bool hasCoolDown = std::ranges::any_of(from, [](const auto& value) { return value.first.starts_with("waits"); });
    bool isRich = decide() == 0, hasWaited = hasCoolDown && decide() == 1;
    restore(from, hasWaited);
    equip(isRich);
    if (isRich && quest.prepare) quest.prepare(player);
    circumstances = std::string(isRich ? "rich" : "poor") + (hasWaited ? ", much later" : "");
    states = {presentState()};
    before = Ledger::now();
  }

  // False when that character is not there.
  bool meet(const story::Place& place)
  {
    constexpr int chances = 200; // some come on one visit in many
    create<obj_Temporeal>(0, 0); // and some at certain hours
    int misses = 0;
    for (int visit = 0; visit < chances; visit++) misses += !place.isThere();
    if (misses == chances) return false;
    visiting::arriveAt(place.where);
    player.wait();
    Ref<story::Actor> actor;
    for (story::Actor& found : all<story::Actor>())
      if (found.ID == place.ID && found.role == place.role) actor = found;
    if (!actor && misses > 0) actor = place.arrive();
    playOut();
    for (int taps = 0; taps < 4 && actor && actor->awaitsTap() && &stage->room() == &place.where.room; taps++)
      if (!talkTo(*actor)) break;
    return true;
  }

  std::string circumstances;
  std::vector<State> states; // all that a saved game could hold, in their order
  std::vector<std::string> events, faults;
  std::function<void(Player&, const std::string& line)> onLine;

private:
  // No visit saves, but each asks for the options. A folder for each would take longer than the visit.
  static std::string sharedFolder()
  {
    static thread_local const SilentPlatform keeper;
    return keeper.savesFolder();
  }

  int decide()
  {
    if (made == decisions.size()) decisions.push_back(0);
    return decisions[made++];
  }

  void equip(bool isRich)
  {
    save->KeplarName = "Wilhelmina";
    save->textSpeed = 3;
    save->active() = wildOpponent(3, 50);
    if (!isRich) return;
    save->Money = 1e6;
    save->EnemiesDefeated = 5000;
    save->PlayerLv = 60;
    for (int item = 1; item < maxItems; item++)
      if (findItem(item)) save->Mitem[item] = 99, save->inventory[item] = item;
    for (int challenge = 1; challenge < 160; challenge++) save->medal[challenge] = 1;
  }

  // True when another tap may bring something new.
  bool talkTo(story::Actor& actor)
  {
    size_t eventsBefore = events.size(), statesBefore = states.size(), madeBefore = made;
    events.push_back("(tap)");
    unsettled.clear();
    heard = {};
    const Room* room = &stage->room();
    if (!visiting::accost(player, actor)) faults.push_back("cannot be reached");
    playOut();
    if (events.size() == eventsBefore + 1 && room == &stage->room()) faults.push_back("does not answer a tap");
    std::vector<std::string> talk(events.begin() + long(eventsBefore), events.end());
    if (!talks.insert(talk).second) return events.resize(eventsBefore), false;
    return states.size() == statesBefore && made == madeBefore && !Popup::top();
  }

  void playOut()
  {
    constexpr int longest = 9000, calm = 8;
    int idle = 0;
    for (int steps = 0; idle < calm; steps++) {
      if (steps == longest) return faults.push_back("never ends");
      notice();
      if (Popup* window = Popup::top(); window && !dynamic_cast<obj_Notice*>(window) && !exists<obj_Text>())
        return events.push_back("(a window opens)");
      idle = act() ? 0 : idle + 1;
      notice();
      player.wait();
      watchWalkers();
    }
  }

  void watchWalkers()
  {
    if (!exists<obj_Land>()) return;
    for (const story::Actor& actor : all<story::Actor>())
      if (actor.visible && actor.sprite && actor.sprite->name.ends_with("walk") && isBlocked(feetAt(actor.x, actor.y)))
        faults.push_back(std::string(actor.sprite->name) + " walks through something");
  }

  // False when there is nothing to do and nothing to wait for.
  bool act()
  {
    if (auto* curtain = oldest<obj_Transition>()) {
      if (curtain->target && curtain->target != RoomRef(room_Battle) && &stage->room() != &room_Battle)
        noteOnce(*curtain, "(to " + std::string(curtain->target->name) + ")");
    } else if (&stage->room() == &room_Battle) fight();
    else if (auto* shown = oldest<obj_Notice>()) events.push_back("[" + shown->words + "]"), shown->remove();
    else if (auto* text = oldest<obj_Text>()) read(*text);
    else if (auto* data = oldest<obj_Data_Drop_Map>()) {
      noteOnce(*data, "(data of " + std::string(findSpecies(data->species)->name) + ")");
      player.tap(*data);
    } else return exists<obj_Cinematic_CTRL>();
    return true;
  }

  void noteOnce(Instance& about, std::string event)
  {
    if (noted.instance() == &about) return;
    noted = AnyRef(&about);
    events.push_back(std::move(event));
  }

  void fight()
  {
    const BattleRequest& request = *session->battle;
    std::ostringstream foe;
    foe << "(fight " << request.opponent.VekkName << ", species " << request.opponent.vekk.number() << ", level "
        << request.opponent.level << ", HP " << long(request.opponent.maxhp) << ", boost " << request.SpBattleXPBoost
        << ")";
    bool isNew = met.insert(foe.str()).second;
    events.push_back(foe.str());
    session->Win = !isNew || decide() == 0;
    events.push_back(session->Win ? "> won" : "> lost");
    battle::leaveBattle();
  }

  void read(obj_Text& text)
  {
    const Line& line = text.line;
    if (line.isQuestion()) return text.waitsForAnswer() ? answer(line) : void();
    if (heard != std::pair(line.message, count<obj_Text_Queued>())) {
      heard = {line.message, count<obj_Text_Queued>()};
      events.push_back(line.speaker + ": " + line.message);
      if (std::ranges::count(textFont.wrapped(line.message, art::dialogueWidth), '\n') > 1)
        faults.push_back("more than two rows: " + line.message);
      if (std::ranges::any_of(line.message, [](char letter) { return letter < ' ' && letter != '\n'; }))
        faults.push_back("not plain letters: " + line.message);
      if (onLine) onLine(player, line.message);
    }
    if (!line.isQuestion()) player.tap(2, 2);
  }

  // A question that comes again gets the other answer.
  void answer(const Line& line)
  {
    std::string question = "? " + line.answers[0] + " / " + line.answers[1];
    auto [earlier, isNew] = answers.try_emplace(line.message + question);
    int choice = earlier->second = isNew ? decide() : 1 - earlier->second;
    events.push_back(question);
    events.push_back("> " + line.answers[size_t(choice)]);
    heard = {};
    if (onLine) onLine(player, question);
    for (obj_Text_Button& button : all<obj_Text_Button>())
      if (button.window && button.x < art::dialogueBox.x + art::dialogueLeft)
        faults.push_back("answers too wide: " + question);
    visiting::giveAnswer(player, choice + 1);
  }

  // Goods that come or go apart from the step that says so are doubled or lost when the game is closed between the two.
  void notice()
  {
    const Ledger now = Ledger::now();
    if (now == before) return;
    State state = presentState();
    std::string moved = changes(states.back(), state), traded = now.tradedSince(before);
    before = now;
    if (moved.empty() && traded.empty()) return;
    bool isAnswer = !events.empty() && events.back().starts_with(">");
    if (!moved.empty() && !unsettled.empty())
      faults.push_back("before its step is written:" + std::exchange(unsettled, ""));
    if (moved.empty() && states.size() > 1 && !isAnswer && !quest.givesAgain)
      faults.push_back("after its step was written:" + traded);
    if (moved.empty() && !quest.givesAgain) unsettled = traded;
    events.push_back("=>" + moved + traded);
    if (!moved.empty()) states.push_back(state);
  }

  const QuestRow& quest;
  std::vector<int>& decisions;
  size_t made = 0;
  Player player{room_Credits, 1, sharedFolder()};
  Ledger before;
  std::string unsettled;
  std::pair<std::string, int> heard;
  AnyRef noted;
  std::map<std::string, int> answers;
  std::set<std::string> met;
  std::set<std::vector<std::string>> talks;
};

// All ways through one talk; what they have in common stands once.
struct Transcript {
  std::string event = {};
  std::vector<Transcript> next = {};

  void add(std::span<const std::string> events)
  {
    if (events.empty()) return;
    auto branch = std::ranges::find(next, events[0], &Transcript::event);
    (branch != next.end() ? *branch : next.emplace_back(events[0])).add(events.subspan(1));
  }
  std::string written(size_t indent) const
  {
    std::string text;
    for (const Transcript& branch : next) {
      bool forks = next.size() > 1;
      text += std::string(indent, ' ') + (forks ? "| " : "") + branch.event + "\n" + branch.written(indent + 2 * forks);
    }
    return text;
  }
};

class Explorer {
public:
  std::string report;
  std::set<std::string> faults;
  std::set<const story::Place*> met;
  std::function<void(Player&, const std::string& line)> onLine;

  void explore(const QuestRow& quest)
  {
    constexpr size_t mostStates = 300;
    start.clear();
    for (int map = 0; map <= 17; map++) start[keyOf("map", map)] = 1;
    const State newGame = start;
    fulfil(start, quest.needs);
    fulfil(start, quest.later);
    if (!quest.needs.empty())
      for (const State& state : waysOn(quest, newGame, "too early"))
        if (hasMoved(quest, newGame, state)) fault(quest, "begins without its needs");

    std::map<State, std::set<State>> ways;
    for (std::vector<State> todo{start}; !todo.empty();) {
      State from = todo.front();
      todo.erase(todo.begin());
      if (ways.contains(from)) continue;
      if (ways.size() == mostStates) return fault(quest, "has no end of states");
      ways[from] = waysOn(quest, from, "at" + nameOf(from));
      for (const State& to : ways[from])
        if (!isDone(quest, from) || hasMoved(quest, from, to)) todo.push_back(to);
    }
    judge(quest, ways);
  }

private:
  std::string nameOf(const State& state) const { return state == start ? " the start" : changes(start, state); }
  void fault(const QuestRow& quest, const std::string& what) { faults.insert("quest " + quest.name + ": " + what); }

  static bool isDone(const QuestRow& quest, const State& state)
  {
    State wanted = state;
    if (quest.done.empty()) return state.contains("closed" + quest.name);
    if (quest.done != "-") fulfil(wanted, quest.done);
    return changes(state, wanted).empty();
  }
  static bool hasMoved(const QuestRow& quest, const State& from, const State& to)
  {
    return valueOf(from, "q" + quest.name) != valueOf(to, "q" + quest.name) || isDone(quest, from) != isDone(quest, to);
  }

  std::set<State> waysOn(const QuestRow& quest, const State& from, const std::string& title)
  {
    std::set<State> reached;
    report += "\nQUEST " + quest.name + " " + title + "\n";
    const std::vector<std::string> cast = wordsOf(quest.cast);
    for (const story::Place& place : story::Cast::all())
      if (std::ranges::count(cast, explorer::nameOf(place))) tryEverything(quest, from, place, reached);
    for (const auto& [step, next] : quest.elsewhere)
      if (title != "too early" && valueOf(from, "q" + quest.name) == step && !isDone(quest, from)) {
        State to = from;
        if (next == closed) to["closed" + quest.name] = 1;
        else to["q" + quest.name] = next;
        reached.insert(to);
      }
    return reached;
  }

  void tryEverything(const QuestRow& quest, const State& from, const story::Place& place, std::set<State>& reached)
  {
    const std::string who = explorer::nameOf(place) + " in " + std::string(place.where.room.name);
    Transcript transcript;
    std::vector<int> decisions;
    do {
      Visit visit(quest, from, decisions);
      visit.onLine = onLine;
      try {
        if (visit.meet(place)) met.insert(&place);
      } catch (const std::invalid_argument& missing) {
        visit.faults.push_back(missing.what());
      }
      reached.insert(visit.states.begin(), visit.states.end());
      transcript.add(visit.events);
      for (const std::string& what : visit.faults)
        fault(quest, who +
                         (what.find(':') == what.npos ? " (" + visit.circumstances + ", at" + nameOf(from) + ")" : "") +
                         " " + what);
      while (!decisions.empty() && decisions.back() == 1) decisions.pop_back();
      if (!decisions.empty()) decisions.back() = 1;
    } while (!decisions.empty());
    std::string text = transcript.written(4);
    if (!text.empty()) report += "  " + who + (told.insert(text).second ? "\n" + text : ": as before\n");
  }

  void judge(const QuestRow& quest, const std::map<State, std::set<State>>& ways)
  {
    std::set<State> canEnd;
    for (size_t known = -1; known != canEnd.size();) {
      known = canEnd.size();
      for (const auto& [from, next] : ways)
        if (isDone(quest, from) || std::ranges::any_of(next, [&](const State& to) { return canEnd.contains(to); }))
          canEnd.insert(from);
    }
    for (const auto& [state, next] : ways) {
      if (!canEnd.contains(state)) fault(quest, "no way leads to the end from" + nameOf(state));
      auto joined = [&](const char* town) { return valueOf(state, town) - valueOf(start, town); };
      if (isDone(quest, state) && (joined("village") != quest.village || joined("city") != quest.city))
        fault(quest, "another number of people has joined at" + nameOf(state));
    }
  }

  State start;
  std::set<std::string> told;
};

}
