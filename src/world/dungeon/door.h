// The way down into a dungeon.
#pragma once
#include "data/id.h"
#include "frame/button.h"

bool enterDungeon(Id ID, int floors); // false: another transition runs

struct obj_DungeonDoor : Kind<obj_DungeonDoor, Button> {
  Id ID; // of the dungeon
  int MaxFloors = 1;
  std::string_view name;
  Timer opens{this, &obj_DungeonDoor::enter}; // by itself, when a story asks for it

  obj_DungeonDoor() { pinned = false; }

  void onStep() override;
  void onTap() override { enter(); }
  void onDraw(Painter&) const override;

private:
  void enter() { enterDungeon(ID, MaxFloors); }
};
