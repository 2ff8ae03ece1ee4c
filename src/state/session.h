// What lasts until another save is loaded or a new game starts.
#pragma once
#include "data/items.h"
#include "platform/current.h"
#include "stage/audio.h"
#include "stage/sprite.h"
#include "state/numbered.h"

#include <memory>

struct BattleRequest; // battle/battle.h
struct TrainingVisit; // growth/exercise.h
struct DungeonRun; // world/dungeon/run.h
struct Gauntlet; // modes/gauntlet.h
struct EndlessRun; // modes/endless.h

struct Decorations { // of the home; they have a file of their own
  Numbered<int, 0, 12> Deco; // the item placed, 0 for none
  Numbered<double, 0, 12> DecoX, DecoX_scale, DecoDepth;
  double Deco_Xpos = 0;
  int DecoCount = 0;

  Decorations()
  {
    for (double& scale : DecoX_scale) scale = 1;
    for (double& depth : DecoDepth) depth = 50;
  }
};

struct Session {
  int gameSaveSlot = 0;
  bool isPlaying = false; // a save is loaded or a new game has begun; false in the menus before that
  bool CanRecover = false; // the room lets the active creature regain health and energy
  bool Chat = false; // a window or scene holds everything else still; cleared when a room starts
  int pacienceTimer = 9000;
  double XpBooster = 1;
  int XpBoosterTimer = 0;
  int toldOfAge = 0; // the slot whose creature is known to be old
  int lastSteps = 0; // at home, that are left to it; 0 until its end has been announced
  bool CreateBackup = false; // the next visit home copies the file of the first slot
  ItemBoost nextFight = {}; // from food and amplifiers; over when that fight ends
  size_t saveOnFile = 0; // the mark of the save, as it was last read or written
  long savedAt = 0; // the step in which that was
  Decorations decorations = {};
  double ChalBar_Y = 0; // how far the board of challenges was scrolled
  std::string decorationsOnFile; // as they were last read or written

  // The island
  SoundRef MapMusic = none; // of the place where the Keplar is
  SpriteRef BattleBG = none; // what fights look like there
  int lastMap = 17; // where the Keplar was last, by index
  bool isAtStation = false; // and looks at the map of the island from there
  int gearAtHand = 1; // the slot of the hunting gear that was chosen last

  // Activities. Each is built fresh when it begins, and is gone when it ends; see endActivities in controller.cpp.
  std::shared_ptr<TrainingVisit> training;
  std::shared_ptr<DungeonRun> dungeon;
  std::shared_ptr<Gauntlet> gauntlet;
  std::shared_ptr<EndlessRun> endless;

  // Fights
  double HPTrainMulti = 0; // health that the inhabitants of a map have more, for each level
  std::shared_ptr<const BattleRequest> battle; // the one under way, or the last
  bool Win = false; // how it ended
};

inline constexpr Current<Session> session;
