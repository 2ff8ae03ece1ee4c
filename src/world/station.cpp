#include "world/station.h"

#include "art/ground/ground.h"
#include "art/props/sprites.h"
#include "data/rooms/world.h"
#include "data/sounds/common.h"
#include "frame/button.h"
#include "frame/sound_switches.h"
#include "world/land.h"
#include "world/place.h"
#include "world/wild_taps.h"

#include <cmath>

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

void obj_Station::onPress(Pointer pointer)
{
  if (keeper.instance()) return keeper.instance()->onPress(pointer);
  Pointer inView = stage->pointer();
  if (!topmostAt<Button>(inView.x, inView.y) && !isBehindCreature(*this, pointer)) pressed = inView;
}

// Trolley and board count, too, though people may walk behind them.
void obj_Station::onPressAnywhere(Pointer pointer)
{
  if (!covers(pointer.x, pointer.y) && sprite->isDrawnAt(frame, pointer.x - x, pointer.y - y)) onPress(pointer);
}

void obj_Station::onRelease(Pointer pointer)
{
  if (keeper.instance()) return keeper.instance()->onRelease(pointer);
  Pointer now = stage->pointer();
  bool isTap = pressed && std::hypot(now.x - pressed->x, now.y - pressed->y) < 6;
  pressed.reset();
  if (isTap && isKeplarFree()) use();
}

void obj_Station::onReleaseAnywhere(Pointer pointer)
{
  if (!covers(pointer.x, pointer.y)) onRelease(pointer);
}

void obj_Station::use()
{
  if (leaveFor(Curtain::Action, room_Select_Map)) PlaySoundFX(snd_Click06);
}
