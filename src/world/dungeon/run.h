// A visit to a dungeon, from its door to the way out. It is never saved, and ends in the first room that is no part of a
// dungeon.
#pragma once
#include "data/condition.h"
#include "data/id.h"
#include "data/sources.h"
#include "stage/room.h"

struct BattleRequest;
struct Creature;
struct Dungeon;

struct DungeonRun {
  Id D_DungID;
  int D_DungTopFloor = 1, D_Dung_Cur_Floor = 1;
  bool UsingZeanel = false; // the compass has come along
  Condition Start_Battle_Cond = Condition::None; // what a totem asks of the next fight on this floor

  int highestFloor = 1, wins = 0;
  std::vector<Gift> finds = {}; // each item once, in the order in which they came

  const Dungeon& dungeon() const;
  bool isOnTop() const { return D_Dung_Cur_Floor == D_DungTopFloor; }
  void remember(Gift found);
};

DungeonRun& dungeonRun(); // whoever came in without a door finds himself in the first dungeon
bool isPartOfDungeon(const Room&); // its floors, the rooms of the story within, and fights

// False, and nothing happens, while another transition runs.
bool enterDungeon(Id);
bool goToFloor(int);
bool leaveDungeon();

// Whoever asks for a fight lets these see the request last. Outside of dungeons they change nothing.
void fightAsDweller(BattleRequest&); // a wild creature: the floor decides how strong it is
void fightInDungeon(BattleRequest&); // a character of the story: the floor adds to its strength
