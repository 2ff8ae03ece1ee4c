#include "world/station.h"

#include "art/ground/ground.h"
#include "art/props/sprites.h"
#include "data/rooms/world.h"
#include "data/sounds/common.h"
#include "frame/sound_switches.h"
#include "world/land.h"
#include "world/place.h"

static char groundUnder(const obj_Station& station)
{
  constexpr int behindPlatform = 30;
  return oldest<obj_Land>()->plan().ground.at(int(station.x) / art::cellSize,
                                              int(station.y - behindPlatform) / art::cellSize);
}

void obj_Station::leadTo(const MapRow& map)
{
  destination = &map;
  sprite = art::stationPicture(map.name, groundUnder(*this));
}

void obj_Station::leadEverywhere() { sprite = art::stationPicture("All places", groundUnder(*this)); }

void obj_Station::onPressAnywhere(Pointer pointer)
{
  if (!keeper.instance()) Kind::onPressAnywhere(pointer);
  else if (isMeantBy(pointer)) keeper.instance()->onPress(pointer);
}

void obj_Station::use()
{
  if (leaveFor(Curtain::Action, room_Select_Map)) PlaySoundFX(snd_Click06);
}
