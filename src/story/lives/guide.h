// Ostavel Maelis leads new players: from the first egg to a hatchling with a name, through its first day, and later to
// its first training and evolution; guide_outdoors.cpp has what she says on the first map. How far she is stands in
// Save::Tutorial, a track for each. She holds nobody up but on the way back from a first training or evolution: what
// she waits for can be done in any order, and whoever leaves finds her at the same point.
#pragma once
#include "story/life.h"

namespace story {

// The golden arrow above whatever is to be tapped, or was.
struct obj_target : Kind<obj_target> {
  Ref<Instance> aim; // it follows this one
  double clearance = 0; // for a label above that

  obj_target();
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  bool pointsUp = false;
};

void pointAt(Instance*, double clearance = 0); // with that arrow; at nothing: it goes

struct obj_TutorialMaelis : Kind<obj_TutorialMaelis, Actor> {
  std::string advice; // in a balloon while nobody talks

  obj_TutorialMaelis();
  void advise(std::string_view words, Instance* meant = nullptr); // until the next advice; none without words
  bool showsPrompt() const override { return true; }
  void onPress(Pointer) override;
  void onDraw(Painter&) const override;
};

// What to do now, out of doors. It lies over the land or the fight, and holds nobody up.
struct obj_Guide_Call : Kind<obj_Guide_Call> {
  std::string advice;

  obj_Guide_Call();
  void onDraw(Painter&) const override;
};

// What she has shown so far.
struct Track {
  int number;
  operator double() const { return save->Tutorial[number]; }
  void reach(double step) const; // and saves, so that nobody has to hear it twice
};
// Steps that the rest of the game knows as well
constexpr Track firstEgg{0}, home{1}, training{2}, evolution{3};
constexpr int choosesEgg = 7, hasEgg = 8, hasHatchling = 10; // of firstEgg
constexpr int hasBall = 16, knowsPanel = 18, knowsHome = 19; // of home
constexpr int hasTried = 4, isOver = 5; // of training and evolution

void present(Goods); // from her, with a notice
Act<> offerEggs(Actor&); // first_egg.cpp

}
