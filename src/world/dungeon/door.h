// Ways into a dungeon, on within it, and out. Every map gets the door of its dungeon by itself; other rooms place one:
//
//     create<obj_DungeonDoor>(x, y).leadTo(207);
#pragma once
#include "world/dungeon/thing.h"
#include "world/place.h"
#include "world/wild_taps.h"

struct Dungeon;

// Nobody sees or hears it until the story has come far enough (Dungeon::isRevealed). Then it fades in.
struct obj_DungeonDoor : Kind<obj_DungeonDoor, obj_Landmark> {
  void leadTo(Id dungeon);

  void onStep() override;
  std::string_view prompt() const override { return alpha < 1 ? "" : std::string_view(floors); }
  void use() override;
  bool showsPrompt() const override { return true; }
  void onDraw(Painter&) const override;

private:
  const Dungeon* dungeon = nullptr;
  std::string floors;
};

// The doors of this room come out of the ground with a blast. Nobody is taken in. They stay for as long as the room does;
// the step of the quest brings them back later.
void revealDoors();

struct obj_D_Dungeon_Portal : Kind<obj_D_Dungeon_Portal, Dungeon_Thing> { // to the next floor
  obj_D_Dungeon_Portal();
  std::string_view prompt() const override { return "Next floor"; }
  void use() override;
  void onDraw(Painter&) const override;
};

struct obj_D_Dungeon_Fake_Door : Kind<obj_D_Dungeon_Fake_Door, obj_D_Dungeon_Portal> { // to a room on the same floor
  RoomRef Target;
  std::string_view prompt() const override { return "Go on"; }
  void use() override;
};

// Back to where one came in. A slip of the finger must not cost forty floors: from the second one on it asks first.
struct obj_Dungeon_Exit : Kind<obj_Dungeon_Exit, obj_Back_Button_VekkWorld> {
  void onTap() override;
};

struct obj_D_Dungeon_FX : Kind<obj_D_Dungeon_FX> { // shows its sprite once
  obj_D_Dungeon_FX() { frameSpeed = 0.4, depth = -900; }
  void onAnimationEnd() override { remove(); }
};
