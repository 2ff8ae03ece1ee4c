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
  void lookForMilestones(bool tells);
  void lookForNews();

  std::ostream& out;
  Wish wish;
  std::vector<bool> passed;
  std::map<std::string, long> spent;
  Story story;
  long novelties = 0;
  long progressAt = now(), newsAt = now(); // of the story; of anything
  long longestLull = 0, lullEnd = 0;
};

}
