// What a journey tells about itself: milestones as they are passed, and at the end how the pace was.
#pragma once
#include "journey/attention.h"

#include <map>
#include <ostream>

namespace journey {

using Story = std::vector<double>; // steps of all quests, open maps and the like; good for comparing
Story storySoFar();

class Diary {
public:
  struct Wish {
    bool tellsAll = false; // every errand and every fight of the story
    std::string keep = {}; // a folder for a copy of the saves at each milestone
  };
  Diary(std::ostream& out, Wish);

  void spend(const std::string& pastime, long began, const std::string& details = ""); // and looks what has come of it
  long stepsWithoutProgress() const { return now() - progressAt; }
  void tellStanding(std::string_view heading);
  void sumUp();

private:
  void tellFights();
  void tellPace();
  void lookForDuels(long since);
  void lookForUpgrades();
  void lookForMilestones(bool tells);
  void lookForNews();

  std::ostream& out;
  Wish wish;
  std::vector<bool> passed;
  std::map<std::string, long> spent;
  std::set<Story> stories; // all that have been; a step that is taken back and taken again is no progress
  long novelties = 0;
  long progressAt = now(), newsAt = now(); // of the story; of anything
  long longestLull = 0, lullEnd = 0;
  double arcSteps = 0;
  int levelAsked = 0; // the highest of any duel that has moved an arc
  struct Gap {
    std::string foe;
    int asked = 0, own = 0;
    int levels() const { return std::abs(own - asked); }
  } widestGap;
  struct Opening {
    double bits, cheapest;
  };
  std::optional<Opening> upgradesOpened;
};

}
