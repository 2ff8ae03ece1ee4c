// What a Keplar can learn, by its place in the save.
#pragma once
#include "state/save.h"

enum class Skill {
  BusyLands = 0,
  PatientAngler = 1,
  SecondThrow = 2,
  RareCompany = 3,
  LuckyLine = 4,
  SteadyHand = 5,
  TastyBait = 6,
  BigBang = 7,
  DeepPockets = 8,
  Shakedown = 9,
  KeenLooter = 10,
  ScrapCollector = 11,
  HardKnocks = 12,
  DataKeeper = 13,
  GoodCook = 14,
  KindHand = 15,
  Playmate = 16,
  CoachsEye = 17,
  Drill = 18,
  SecondWind = 19,
  PowerNap = 20,
  Mentor = 21,
  Kinship = 22,
  Forager = 23,
  Foreman = 24,
  FirstAid = 25,
  TreasureNose = 26,
  GoodRest = 27,
  Breather = 28,
  PepTalk = 29,
  Campfire = 30,
  Lockpick = 31,
  FalseBottom = 32,
  CarefulDigger = 33,
  RichVeins = 34,
  Prospector = 35,
  QuietFeet = 36,
  BugSpray = 37,
  Charmer = 38,
};

// 0: not learned. Skills with steps hold 0.25, 0.5, 0.75 or 1; all others 1.
inline double rankOf(Skill skill) { return save->KeplarSkill[int(skill)]; }
inline bool knows(Skill skill) { return rankOf(skill) > 0; }
inline double factorOf(Skill skill, double factor) { return knows(skill) ? factor : 1; }

constexpr int pointsForLevel = 3; // the first level has them, too

inline void resetSkills() // and pays all points back
{
  save->KeplarSkill = {};
  save->TS_Points = save->PlayerLv * pointsForLevel;
}

inline void unlockLook(int number) { save->SkinUnlocked[number] = true; }
