// The rules of training: seven exercises, each with three tries at stopping an arrow in a green zone. What differs is how
// the arrow moves. Every number of training is tuned here and in exercise.cpp.
#pragma once
#include "art/paint/palette.h"
#include "state/creature.h"
#include "state/numbered.h"

#include <algorithm>
#include <span>
#include <string>
#include <string_view>

enum class Motion {
  Swing, // to and fro
  Breathe, // to and fro, and out of sight in the middle
  Meet, // two arrows rush in from the ends, after a pause that nobody knows
  Drift, // the zone moves, too
  Charge, // grows while the finger stays down; counts when it is lifted
  Run // once along, through three zones without a stop
};

struct Exercise {
  int frame; // its number on the buttons: 0 is the one for babies
  std::string_view name, words, thing, sign;
  art::Ramp ramp;
  Motion motion;
  double Creature::*trained; // null for babies: a little of everything, and experience
  double perPoint, most; // gained for each point of the result, and the highest value
  std::string_view brings = {}; // in a fight, where the name doesn't tell
};
std::span<const Exercise> allExercises();
double limitOf(const Exercise&); // its highest value as things are: the gym's extreme method raises that of health

// ---- one try --------------------------------------------------------------------------------------------------------

struct Aim {
  double arrow = 0, zone = 0.5; // along the bar, from 0 to 1
  double half = 0.09; // of the zone
  double seen = 1; // of the arrow
  bool isOver = false; // the moment has passed
};
struct Try {
  int number = 0; // 0 to 2
  double zone = 0.5, pause = 0; // drawn for each try
};
Try drawTry(const Exercise&, int number);
Aim aimAt(const Exercise&, const Try&, int step); // from the beginning of the try, or of the press

enum class Grade { Miss, Good, Great, Perfect };
Grade gradeOf(const Aim&);

// ---- what it brings -------------------------------------------------------------------------------------------------

constexpr int gymFee = 7000;
int energyPerTraining();

std::string whyNoTraining(const Creature&, const Exercise&); // empty: it can begin
struct Result {
  int points = 0; // 0 to 9
  int combo = 0; // hits in a row, from one training to the next
  double factor = 1; // of the clone or the gym
};
double comboBonus(int combo); // a share added to the gain

struct Gain {
  double before = 0, after = 0; // of what was trained, or of the experience
  int levels = 0;
  bool isHurt = false, isAtMost = false;
};
void payEffort(Creature&); // when it begins
Gain reward(Creature&, const Exercise&, Result);

// From the choice of an exercise until the training rooms are left.
struct TrainingVisit {
  bool BulkTraining = false; // in the gym of the city
  int TrainingExercise = 0;
  int TrainingItemInUse = 0; // a clone that trains along, 0 for none
  double TrainBoost = 1; // what it makes of the result
  Numbered<int, 1, 3> Step; // the results of the three tries, -1 for those to come
  double TrArrowSpeed = 20; // thousandths of the bar in a step
  double TrBarExtraSize = 0; // percent of the bar; the bored lose some

  explicit TrainingVisit(bool inGym = false) : BulkTraining(inGym) { std::ranges::fill(Step, -1); }
};
TrainingVisit& training(); // the one under way; without one, a visit at home begins
