#include "growth/exercise.h"

#include "pet/care.h"
#include "stage/chance.h"
#include "state/growth.h"
#include "state/quests.h"
#include "state/session.h"
#include "state/skills.h"

#include <algorithm>
#include <cmath>

namespace {
using namespace art;

constexpr double mostHealth = 5000, mostHealthWithMethod = 30000, most = 3000, mostSpirit = 20;

// clang-format off
constexpr Exercise exercises[] = {
    {0, "Baby training",   "Tap when the arrow is in the green: it hops!",     "egg",      "heart",  Purple, Motion::Swing,   nullptr,                1,   0},
    {1, "Health",          "One long run, three green fields: tap in each!",   "meat",     "heart",  Green,  Motion::Run,     &Creature::hpTRAIN,     2,   mostHealth},
    {2, "Attack",          "Tap when the arrow is in the green!",              "sword",    "sword",  Red,    Motion::Swing,   &Creature::atkTRAIN,    1,   most},
    {3, "Special attack",  "Hold to gather power, let go in the green!",       "fireball", "orb",    Orange, Motion::Charge,  &Creature::spatkTRAIN,  1,   most},
    {4, "Defense",         "Wait for it... tap when the arrows meet!",         "shield",   "shield", Blue,   Motion::Meet,    &Creature::defTRAIN,    1,   most},
    {5, "Special defense", "The green is on the move. Tap when they cross!",   "gem",      "star",   Violet, Motion::Drift,   &Creature::spdefTRAIN,  1,   most},
    {6, "Spirit",          "The arrow hides. Feel its rhythm and tap!",        "potion",   "bolt",   Gold,   Motion::Breathe, &Creature::spiritTRAIN, 0.12, mostSpirit, "Shorter rests"},
};
// clang-format on

bool isExtreme(const Exercise& exercise)
{
  return exercise.trained == &Creature::hpTRAIN && quests::extremeTraining.isClosed();
}

double wave(double turns) // to and fro, from 0 to 1
{
  return 1 - std::abs(std::fmod(turns, 2) - 1);
}

}

std::span<const Exercise> allExercises() { return exercises; }

Try drawTry(const Exercise& exercise, int number)
{
  if (exercise.motion == Motion::Run) return {number, 0.3 + 0.27 * number};
  if (exercise.motion == Motion::Meet) return {number, 0.5, double(randomWhole(10, 55))};
  if (exercise.motion == Motion::Charge) return {number, randomReal(0.55, 0.85)};
  if (exercise.motion == Motion::Breathe) return {number, 0.5};
  return {number, randomReal(0.25, 0.8)};
}

Aim aimAt(const Exercise& exercise, const Try& t, int step)
{
  // Each try is faster than the one before. A whole bar takes 50 steps at a speed of 20.
  double way = step * training().TrArrowSpeed / 1000 * (1 + 0.25 * t.number);
  double half = std::max(0.03, (exercise.frame == 0 ? 0.13 : 0.09) + training().TrBarExtraSize / 200);
  half *= factorOf(Skill::CoachsEye, 1.25);
  Aim aim{.zone = t.zone, .half = half};
  switch (exercise.motion) {
  case Motion::Swing: aim.arrow = wave(way); break;
  case Motion::Breathe:
    aim.arrow = wave(way * 0.9);
    aim.seen = std::clamp(std::abs(aim.arrow - 0.5) * 6 - 0.9 + 0.5 / (way + 0.5), 0.0, 1.0);
    break;
  case Motion::Meet:
    aim.arrow = std::max(0.0, step - t.pause) * training().TrArrowSpeed / 1000 * (0.8 + 0.2 * t.number);
    aim.isOver = aim.arrow > 0.5 + half;
    break;
  case Motion::Drift:
    aim.arrow = wave(way);
    aim.zone = 0.5 + 0.32 * std::sin(step * 0.045 + t.zone * 20);
    break;
  case Motion::Charge:
    aim.arrow = way * way * 0.45;
    aim.isOver = aim.arrow >= 1;
    break;
  case Motion::Run:
    aim.arrow = step * training().TrArrowSpeed / 1000 * 0.62; // no break between the tries
    aim.isOver = aim.arrow > t.zone + half;
    break;
  }
  return aim;
}

Grade gradeOf(const Aim& aim)
{
  double away = std::abs(aim.arrow - aim.zone);
  constexpr double perfect = 0.03; // also of the smallest zone
  return away <= perfect           ? Grade::Perfect
         : away <= aim.half * 0.62 ? Grade::Great
         : away <= aim.half        ? Grade::Good
                                   : Grade::Miss;
}

int energyPerTraining() { return knows(Skill::SecondWind) ? 15 : 20; }

std::string whyNoTraining(const Creature& c, const Exercise& exercise)
{
  if (c.isNobody()) return "Nobody is at your side.";
  if (c.isEgg()) return "It has to hatch first.";
  bool isBaby = c.EvoStage <= int(Growth::Baby2);
  if (exercise.frame == 0 && !isBaby) return c.VekkName + " is not a baby any more!";
  if (exercise.frame > 0 && isBaby) return "Too heavy for somebody so small. Try the baby training!";
  if (exercise.trained && c.*exercise.trained >= limitOf(exercise)) return "It cannot get any better at this.";
  if (c.machucado > 0) return c.VekkName + " is hurt. A bandage helps.";
  if (c.doente >= care::sick) return c.VekkName + " is ill. A pill helps.";
  if (c.fome > care::veryHungry) return "Nobody trains with such an empty stomach.";
  if (c.Energy < energyPerTraining()) return c.VekkName + " is too tired. It rests at home.";
  if (training().BulkTraining && save->Money < gymFee) return "The gym takes 7,000 Bits.";
  return "";
}

double limitOf(const Exercise& exercise) { return isExtreme(exercise) ? mostHealthWithMethod : exercise.most; }

double comboBonus(int combo) { return std::clamp((combo - 2) * 0.05, 0.0, 0.5); }

void payEffort(Creature& c)
{
  c.Energy = std::max(0.0, c.Energy - energyPerTraining());
  c.Bored += 5 * factorOf(Skill::Playmate, 0.5);
  c.fome += c.EvoStage > int(Growth::Rookie) ? 8 : 4;
}

Gain reward(Creature& c, const Exercise& exercise, Result result)
{
  double points = result.points * result.factor * (1 + comboBonus(result.combo)) * (isListless(c) ? 0.5 : 1);
  points *= factorOf(Skill::Drill, 1.25);
  if (result.points == 0) tryPatience(c);
  Gain gain;
  if (exercise.trained) {
    const double limit = limitOf(exercise);
    if (isExtreme(exercise) && training().BulkTraining) points *= 2;
    double& value = c.*exercise.trained;
    gain.before = value;
    value = std::max(value, std::min(limit, value + std::round(points * exercise.perPoint)));
    gain.after = value;
    gain.isAtMost = value >= limit;
  } else {
    for (double Creature::*value :
         {&Creature::hpTRAIN, &Creature::atkTRAIN, &Creature::spatkTRAIN, &Creature::defTRAIN, &Creature::spdefTRAIN})
      c.*value += std::round(points / 4);
    constexpr double experiencePerPoint = 15;
    gain.after = std::round(points * experiencePerPoint);
    gain.levels = gainExperience(c, gain.after);
  }
  befriend(c, result.points / 9.0);
  gain.isHurt = result.points == 0 && randomReal(0, 100) < c.chanceToHurt; // it fell over its own feet
  if (gain.isHurt) c.machucado += 1;
  recompute(c);
  return gain;
}

TrainingVisit& training()
{
  if (!session->training) session->training = std::make_shared<TrainingVisit>();
  return *session->training;
}
