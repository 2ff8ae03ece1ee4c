// What every test of the story does: be where somebody stands, tap them, and read on.
#pragma once
#include "frame/dialogue.h"
#include "player.h"
#include "story/cast.h"
#include "world/dungeon/dungeons.h"
#include "world/dungeon/events.h"
#include "world/dungeon/run.h"
#include "world/place.h"
#include "world/ripples.h"
#include "world/wild_finds.h"

namespace visiting {

// Also of a room that stands for a floor; empty under the open sky.
inline std::optional<story::InDungeon> floorOf(const story::Where& where)
{
  const FloorEvent* event = eventLeadingTo(where.room);
  return event ? story::InDungeon{event->dungeon, event->floor} : where.within;
}

inline void arriveAt(const story::Where& where) // in a dungeon, with a run that has come so far
{
  if (auto floor = floorOf(where)) {
    const int number = FloorEvent{floor->dungeon, floor->floor}.floorNumber();
    dungeonRun() = {floor->dungeon, dungeonWith(floor->dungeon).floors, number};
  }
  stage->enter(where.room);
}

inline bool accost(Player& player, const Instance& somebody) // false: they cannot be reached
{
  auto* camera = oldest<obj_hunt_Camera>();
  if (camera && !camera->Trava_Manual) camera->lookAt(somebody.x, somebody.y);
  player.wait(6);
  player.waitUntil([] { return oldest<obj_Use_Key>()->isLandSeen(); }, 30); // a hand that still reads begins nothing
  for (obj_Wild_Item& lying : all<obj_Wild_Item>()) lying.remove(); // the finger would mean them
  for (obj_Ripple& fish : all<obj_Ripple>()) fish.remove();
  return player.tap(somebody);
}

inline bool giveAnswer(Player& player, int number) // from 1; false: nobody waits for one
{
  if (!exists<obj_Text>() || !oldest<obj_Text>()->waitsForAnswer()) return false;
  for (obj_Text_Button& button : all<obj_Text_Button>())
    if (button.key == std::to_string(number)) return player.tap(button);
  return false;
}

inline void readOn(Player& player, int answer = 1) // by one tap, if anybody speaks
{
  if (auto* text = oldest<obj_Text>(); text && !text->line.isQuestion()) player.tap(2, 2);
  else giveAnswer(player, answer);
}

template <class Condition> bool readUntil(Player& player, Condition isDone) // with every first answer
{
  constexpr int longest = 6000;
  return player.waitUntil([&] { return isDone() || (readOn(player), false); }, longest);
}

}
