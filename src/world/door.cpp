#include "world/door.h"

#include "frame/transition.h"
#include "stage/painter.h"
#include "state/session.h"
#include "world/place.h"

void obj_DungeonDoor::onStep()
{
  depth = stage->scene().height - y;
  auto* camera = oldest<obj_hunt_Camera>();
  if (camera && camera->isDragging()) onLeave({}); // the land moves, nobody knocks
}

void obj_DungeonDoor::enter()
{
  if (!RoomTransition(Curtain::Action, room_D_Dungeon)) return;
  session->D_DungID = ID;
  session->D_DungTopFloor = MaxFloors;
  session->D_Dung_Cur_Floor = 1;
}

void obj_DungeonDoor::onDraw(Painter& painter) const
{
  Instance::onDraw(painter);
  if (alpha < 1) return;
  std::string floors = std::to_string(MaxFloors) + " floors";
  painter.shadowedText(x, box().top - 12, floors, white, 0xff0c1030, Align::Centre);
}
