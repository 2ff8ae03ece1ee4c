#include "world/station.h"

#include "art/props/sprites.h"
#include "data/rooms/world.h"
#include "world/place.h"

#include <cmath>

void obj_Station::leadTo(const MapRow& map)
{
  destination = &map;
  sprite = art::stationPicture(map.name);
}

void obj_Station::leadEverywhere() { sprite = art::stationPicture("All places"); }

void obj_Station::onPress(Pointer pointer)
{
  if (keeper.instance()) keeper.instance()->onPress(pointer);
  else pressed = stage->pointer();
}

void obj_Station::onRelease(Pointer pointer)
{
  if (keeper.instance()) return keeper.instance()->onRelease(pointer);
  Pointer now = stage->pointer();
  bool isTap = pressed && std::hypot(now.x - pressed->x, now.y - pressed->y) < 6;
  pressed.reset();
  if (isTap && isKeplarFree()) use();
}

void obj_Station::use() { leaveFor(Curtain::Action, room_Select_Map); }
