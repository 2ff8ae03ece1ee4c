// How a fight is asked for. Whoever starts one fills a request, from fresh defaults, and hands it over whole:
//
//     startBattle({.opponent = wildOpponent(28, 7), .BattleBG = bg_Btl_Boot_Jungle, .BattleMusic = BGM_Boot_Jungle});
//
// The active creature fights. When it is over, a result is shown and paid, and the game returns to the room where the
// fight was asked for.
#pragma once
#include "data/condition.h"
#include "stage/audio.h"
#include "stage/room.h"
#include "state/creature.h"
#include "state/session.h"

namespace battle {
enum Field : int; // see fighter.h
}

struct BattleRequest {
  Creature opponent = {}; // complete, from one of the functions below
  SpriteRef BattleBG = session->BattleBG; // without one, a forest
  SoundRef BattleMusic = none;

  // Its health is level * HPTrainMulti higher in an ordinary fight; each map sets that for its inhabitants.
  double HPTrainMulti = session->HPTrainMulti;
  double OW_dmg = 0; // the share of its health that it has lost before the fight
  Condition Start_Battle_Cond = Condition::None; // strikes the player's creature at the start ...
  Condition BtlIniExtraCOND = Condition::None; // ... and this one the opponent
  bool keepsConditions = false; // nothing cures these two
  battle::Field Terrain = {}; // a field that always comes back

  // Special fights. Any boost but 1 means: no ordinary finds.
  double SpBattleXPBoost = 1;
  Id MonsterCardLv = {}; // grade of a rival
  bool IsGlitch = false;
  bool IsInDungeon = false, isTopFloor = false;
  Id dungeon = {}; // whose materials a hit can knock loose
  bool isChallenge = false, isInfinityMode = false;
  int fightsInRow = 1; // without a rest in between
  int DropAmount = 0; // what the earlier fights of its row have brought
  int prize = 0; // an item that falls for certain at a win
  int WhichMapIsBeingUnlocked = -1; // by a win

  RoomRef PreviousRoom = stage->room(); // where it leads back to

  // Instead of the result window: a row of fights goes on here with the next startBattle, or shows a window of its own.
  std::function<void(bool won)> afterwards = nullptr;
  // What that window gives for a win, to `save` alone. A game that is closed before it opens keeps it.
  std::function<void()> reward = nullptr;
};

// False, and nothing happens, while another transition runs or the active creature cannot fight. From within the battle
// room the next fight begins at once.
bool startBattle(BattleRequest);
std::string whyNoBattle(); // empty: the active creature can fight

// Opponents. Individual values of wild ones are drawn; the others have fixed ones.
Creature wildOpponent(Id species, int level);
Creature dungeonOpponent(Id species, int level, int floor, bool isTopFloor, double hpTraining = 0); // 0: the map's
Creature challengeOpponent(Id species, int level);
double challengeHpTraining(int level, int stage);
Creature infinityOpponent(Id species, int wavesWon);
struct BossTraining { // for each level
  double hp = 0, attack = 0, defence = 0;
};
Creature bossOpponent(Id species, int level, BossTraining);
