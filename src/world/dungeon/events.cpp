#include "world/dungeon/events.h"

#include "data/rooms/story.h"
#include "state/quests.h"
#include "world/dungeon/dungeons.h"
#include "world/land.h"

#include <algorithm>

namespace {

std::vector<FloorEvent>& allEvents()
{
  static std::vector<FloorEvent> events;
  return events;
}

bool isLogRead() { return quests::ultimateOrganism >= 41; }

// Whoever has been taught by the old sailor may fish on both sides of his pier.
const OnFloor sea({.dungeon = 202,
                   .when = [] { return quests::cunningCod >= 4; },
                   .arrive =
                       [](double, double) {
                         for (double left : {46, 426}) create<obj_water>(0, 0).area = {left, 90, left + 66, 262};
                       }});

// These rooms are parts of their dungeons at all times.
const OnFloor rooms[] = {
    OnFloor({.dungeon = 7, .room = room_Ancient_Domain_Bottom}),
    OnFloor({.dungeon = 14, .floor = 6, .room = room_Processor_Domain_Mid_Floor}),
    OnFloor({.dungeon = 14, .room = room_Processor_Domain_Final_Floor}),
    OnFloor({.dungeon = 20.5, .room = room_Holgek_Chamber}),
    OnFloor({.dungeon = 207, .when = [] { return !isLogRead(); }, .room = room_Chaos_Tower_Log_Room}),
    OnFloor({.dungeon = 207, .when = isLogRead, .room = room_Chaos_Tower_top}),
};

}

int FloorEvent::floorNumber() const { return floor == topFloor ? dungeonWith(dungeon).floors : floor; }

OnFloor::OnFloor(FloorEvent event) { allEvents().push_back(std::move(event)); }

std::vector<const FloorEvent*> eventsOn(Id dungeon, int floor)
{
  std::vector<const FloorEvent*> found;
  for (const FloorEvent& event : allEvents())
    if (event.dungeon == dungeon && event.floorNumber() == floor && (!event.when || event.when()))
      found.push_back(&event);
  return found;
}

const FloorEvent* eventLeadingTo(const Room& room)
{
  auto found = std::ranges::find(allEvents(), RoomRef(room), &FloorEvent::room);
  return found == allEvents().end() ? nullptr : &*found;
}
