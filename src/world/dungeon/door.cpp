#include "world/dungeon/door.h"

#include "data/rooms/world.h"
#include "frame/transition.h"
#include "stage/painter.h"
#include "state/session.h"
#include "world/dungeon/run.h"
#include "world/place.h"

void obj_DungeonDoor::onStep()
{
  depth = stage->scene().height - y;
  auto* camera = oldest<obj_hunt_Camera>();
  if (camera && camera->isDragging()) onLeave({}); // the land moves, nobody knocks
}

bool enterDungeon(Id ID, int floors)
{
  if (!leaveFor(Curtain::Action, room_D_Dungeon)) return false;
  session->dungeon = std::make_shared<DungeonRun>(DungeonRun{.D_DungID = ID, .D_DungTopFloor = floors});
  return true;
}

void obj_DungeonDoor::onDraw(Painter& painter) const
{
  Instance::onDraw(painter);
  if (alpha < 1) return;
  painter.shadowedText(x, box().top - 14, name, white, art::night, Align::Centre);
}
