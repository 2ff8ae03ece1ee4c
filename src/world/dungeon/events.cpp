#include "world/dungeon/events.h"

#include "data/rooms/story.h"
#include "state/save.h"
#include "world/dungeon/dungeons.h"

namespace {

std::vector<FloorEvent>& allEvents()
{
  static std::vector<FloorEvent> events;
  return events;
}

bool isLogRead() { return save->quest[Dungeon::lastArc] >= 41; }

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

OnFloor::OnFloor(FloorEvent event) { allEvents().push_back(std::move(event)); }

std::vector<const FloorEvent*> eventsOn(Id dungeon, int floor)
{
  std::vector<const FloorEvent*> found;
  for (const FloorEvent& event : allEvents()) {
    if (event.dungeon != dungeon) continue;
    int meant = event.floor == FloorEvent::topFloor ? dungeonWith(dungeon).floors : event.floor;
    if (meant == floor && (!event.when || event.when())) found.push_back(&event);
  }
  return found;
}
