#include "world/props.h"

#include "data/effects.h"
#include "data/rooms.h"
#include "stage/queries.h"

obj_CollectItem::obj_CollectItem()
{
  sprite = spr_ItemFlare_FX;
  frameSpeed = 0.8;
  depth = -900;
}

obj_Death_FX::obj_Death_FX()
{
  sprite = spr_Dust;
  frameSpeed = 0.3;
}

void obj_Death_FX::onStep()
{
  if (Target) x = Target->x, y = Target->y, hspeed = Target->hspeed, vspeed = Target->vspeed;
  if (&stage->room() != &room_MainRoom) depth = stage->scene().height - y;
}
