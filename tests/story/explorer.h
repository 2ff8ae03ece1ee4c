// Tries everything with the characters of the story. From every step that a quest can reach it enters the rooms of its
// cast, taps everybody, takes every answer, wins and loses every fight, with full pockets and with empty ones. A fault
// is a talk that never ends, or a step of an open quest from which no way leads on.
//
//     build/explore 33      tells what the characters of quest 33 say and do: to be held against what was planned
#pragma once
#include "battle/screen/room.h"
#include "data/rooms/battle.h"
#include "data/rooms/menus.h"
#include "frame/dialogue.h"
#include "player.h"
#include "story/cast.h"

#include <map>
#include <set>
#include <sstream>

class Explorer {
public:
  explicit Explorer(std::set<const Room*> rooms = {}) : rooms(std::move(rooms))
  {
    if (this->rooms.empty())
      for (const story::Place& place : story::Cast::all()) this->rooms.insert(&place.room);
  }

  // Steps that quests reach elsewhere are given: otherwise it begins at 0.
  void explore(int quest, std::vector<double> starts = {0})
  {
    std::vector<Story> todo;
    std::set<Story> seen;
    for (double start : starts) todo.push_back({{quest, start}});
    seen.insert(todo.begin(), todo.end());
    while (!todo.empty()) {
      Story from = todo.back();
      todo.pop_back();
      bool leadsOn = false;
      std::set<std::string> told;
      for (const Room* room : rooms)
        for (int tapped = 0, present = 1; tapped < present; tapped++)
          everyWay([&](std::vector<int>& decisions) {
            Outcome outcome = visit(from, *room, tapped, decisions);
            present = outcome.present;
            if (!outcome.ends) faults.push_back(outcome.said + " never ends, at " + name(from));
            bool isOthers = others(outcome.after, quest) != others(from, quest);
            if (isOthers || outcome.said.empty()) return;
            if (outcome.after != from) leadsOn = true;
            if (outcome.after != from && seen.insert(outcome.after).second) todo.push_back(outcome.after);
            told.insert(outcome.said + (outcome.after == from ? "" : " -> " + name(outcome.after)));
          });
      report += name(from) + "\n";
      for (const std::string& line : told) report += "    " + line + "\n";
      if (!leadsOn && !from.contains(-quest)) faults.push_back("no way leads on from " + name(from));
    }
  }

  std::string report;
  std::vector<std::string> faults;

private:
  using Story = std::map<int, double>; // quests by number; -number: closed

  struct Outcome {
    Story after;
    std::string said;
    int present = 0;
    bool ends = false;
  };

  static std::string name(const Story& story)
  {
    std::ostringstream text;
    for (auto [quest, step] : story)
      if (quest > 0) text << "quest " << quest << " step " << step << (story.contains(-quest) ? " (closed) " : " ");
    return text.str();
  }
  static Story others(Story story, int quest)
  {
    story.erase(quest), story.erase(-quest);
    return story;
  }

  // Runs it with all combinations of decisions, each 0 or 1; it lengthens the list as it meets them.
  template <class Run> static void everyWay(Run run)
  {
    std::vector<int> decisions;
    do {
      run(decisions);
      while (!decisions.empty() && decisions.back() == 1) decisions.pop_back();
      if (!decisions.empty()) decisions.back() = 1;
    } while (!decisions.empty());
  }

  static Outcome visit(const Story& from, const Room& room, int tapped, std::vector<int>& decisions)
  {
    Player player(room_Credits);
    size_t made = 0;
    auto decide = [&] {
      if (made == decisions.size()) decisions.push_back(0);
      return decisions[made++];
    };
    for (auto [quest, step] : from)
      if (quest > 0) save->quest[quest] = step;
      else save->quest_finished[-quest] = true;
    bool isRich = decide() == 0;
    save->Money = isRich ? 1e6 : 0;
    save->EnemiesDefeated = 5000;
    save->textSpeed = 3;
    for (int item = 1; isRich && item < maxItems; item++) save->Mitem[item] = 99;
    save->active() = wildOpponent(3, 50);
    stage->enter(room);
    player.wait(2);

    Outcome outcome;
    std::ostringstream said;
    std::vector<story::Actor*> actors;
    for (story::Actor& actor : all<story::Actor>()) actors.push_back(&actor);
    outcome.present = int(actors.size());
    Ref<story::Actor> target;
    if (tapped < int(actors.size())) target = actors[size_t(tapped)], said << "tap " << target->ID.number() << ":";
    std::string heard;
    int idle = 0;
    for (int i = 0; i < 4000 && idle < 60; i++) {
      auto* text = oldest<obj_Text>();
      if (exists<obj_Transition>()) {
        idle = 0;
      } else if (&stage->room() == &room_Battle) {
        session->Win = decide() == 0;
        said << (session->Win ? " won" : " lost");
        battle::leaveBattle();
      } else if (text && text->waitsForAnswer()) {
        std::string key = std::to_string(decide() + 1);
        said << (key == "1" ? " yes" : " no");
        for (obj_Text_Button& button : all<obj_Text_Button>())
          if (button.key == key) {
            player.tap(button);
            break;
          }
      } else if (text || exists<Popup>()) {
        if (text && !text->line.isQuestion() && heard != text->line.message)
          heard = text->line.message, said << " " << text->line.portrait;
        player.tap(2, 2);
        idle = 0;
      } else if (++idle == 20 && target) {
        player.tap(*target);
        target = {};
      }
      player.wait();
    }
    outcome.ends = idle == 60;
    outcome.said = heard.empty() && outcome.ends ? "" : said.str();
    for (int quest = 1; quest <= 3000; quest++) {
      if (save->quest[quest] != 0 || from.contains(quest)) outcome.after[quest] = save->quest[quest];
      if (save->quest_finished[quest]) outcome.after[-quest] = 1;
    }
    return outcome;
  }

  std::set<const Room*> rooms;
};
