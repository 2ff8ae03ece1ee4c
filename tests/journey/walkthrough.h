// The player's guide to all quests. Its one rule is in leads.h: seek out whoever has a quest, look in on whoever is new
// in town, and say yes. A tip is needed only where that is not enough.
#pragma once
#include "journey/partner.h"
#include "story/cast.h"

namespace journey {

enum class Answers {
  Yes, // but no duel that is far above the partner
  Boldly,
  No,
  ByTrial
};

struct Tip {
  struct Steps {
    Quest quest = {}; // left out: it holds whenever that one is there
    double first = 0, last = first;
  };
  struct Somebody {
    story::Role role = story::Giver;
    Id ID = {}; // left out: nobody is visited, and the errand is all
  };
  Steps at = {};
  Somebody who = {};

  // What it waits for
  std::vector<Quest> after = {};
  int wins = 0, citizens = 0, keplarLevel = 0;
  std::vector<int> medals = {};
  bool (*when)() = nullptr;

  // What is seen to before the visit
  story::Wanted goods = {};
  int bits = 0, held = 0;
  Result (*errand)() = nullptr;

  Answers answers = Answers::Yes;

  bool holds() const { return !at.quest.number || at.quest.isAt(at.first, at.last); }
  std::string waitsFor() const; // empty: it is time
};
const std::vector<Tip>& tips();

struct MedalTip {
  int challenge;
  Quest from; // it is worth trying for once this one is closed
};
std::span<const MedalTip> medalTips();

std::vector<Quest> questsThatClose(); // all but the ogre hunter's, which stays open at its last step

}
