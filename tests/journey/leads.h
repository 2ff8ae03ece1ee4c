// Whom to see next. A lead is anybody of the cast who has a quest and is there, anybody who is new in town, a guardian,
// or a tip of the walkthrough. What leads to nothing is put off, and for longer each time.
#pragma once
#include "journey/diary.h"
#include "journey/walkthrough.h"
#include "world/map.h"

namespace journey {

class Leads {
public:
  explicit Leads(Diary& diary) : diary(diary) {}
  bool followOne(); // false: none is due
  bool followOneHere(); // in this room or dungeon
  std::vector<std::string> waiting() const; // who waits for what

private:
  struct Lead {
    const story::Place* place = nullptr;
    const Tip* tip = nullptr;
    const MapRow* guarded = nullptr; // then there is neither
    auto operator<=>(const Lead&) const = default;
    std::string name() const;
  };
  struct Memory {
    long notBefore = 0;
    int failures = 0;
    int level = 0; // of the duel that was offered
    std::string waitsFor;
    std::map<std::string, int> guesses; // by question
  };

  std::vector<Lead> known() const;
  std::string hindrance(const Lead&) const;
  bool followFirst(bool (*isMeant)(const story::Place*));
  void remember(const Lead&, const Result&, long began);
  Result follow(const Lead&);
  Result prepare(const Tip&);
  Result reach(const Lead&);
  Result visit(const Lead&);
  Result challenge(const Lead&);
  Heard talk(story::Actor&, const Lead&);
  int answer(const Line&, const Lead&);

  Diary& diary;
  std::map<Lead, Memory> memories;
  std::set<const story::Place*> met; // of those who live somewhere, since they last had news
};

}
