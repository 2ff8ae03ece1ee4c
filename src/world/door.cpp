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

bool enterDungeon(Id ID, int floors)
{
  if (!RoomTransition(Curtain::Action, room_D_Dungeon)) return false;
  session->D_DungID = ID;
  session->D_DungTopFloor = floors;
  session->D_Dung_Cur_Floor = 1;
  return true;
}

void obj_DungeonDoor::onDraw(Painter& painter) const
{
  Instance::onDraw(painter);
  if (alpha < 1) return;
  painter.shadowedText(x, box().top - 14, name, white, art::night, Align::Centre);
}
