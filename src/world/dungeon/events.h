// How the story takes over a floor. Each of these is looked up whenever that floor is built:
//
//     const OnFloor hunter({.dungeon = 200, .arrive = [](double left, double top) { ... }});
//     const OnFloor runner({.dungeon = 15, .floor = 11, .when = [] { return quests::extremeTraining == 2; }, ...});
//     const OnFloor bottom({.dungeon = 7, .room = room_Ancient_Domain_Bottom});
//
// Whoever arrives on the top floor stands in place of boss and prize chest. That floor is cleared once all that arrived
// have gone and nobody speaks, or when somebody calls clearFloor(). On any other floor they stand in the cell where the
// Keplar comes in, and the floor has neither opponents nor chests. A room is entered instead of the floor, behind the
// same curtain; the run goes on there, and a portal (door.h) leads to the next floor.
//
// A fight from any of these places goes through fightInDungeon (run.h), and comes back to the floor as it was.
#pragma once
#include "data/id.h"
#include "stage/room.h"

struct FloorEvent {
  static constexpr int topFloor = 0;

  Id dungeon;
  int floor = topFloor;
  std::function<bool()> when = nullptr; // left out: always
  std::function<void(double left, double top)> arrive = nullptr; // with the corner of the cell; on the top floor 0, 0
  RoomRef room = none;

  int floorNumber() const; // of the top floor too
};

struct OnFloor {
  explicit OnFloor(FloorEvent);
};

std::vector<const FloorEvent*> eventsOn(Id dungeon, int floor); // those that hold now
const FloorEvent* eventLeadingTo(const Room&); // null when that room stands for no floor

void clearFloor(); // shows how the run went, and the way out; once is enough
void mournFloor(const char* words); // the same where the story leaves nothing to cheer about
