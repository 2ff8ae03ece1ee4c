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

// Trolley and board count, too, though people may walk behind them.
void obj_Station::onPressAnywhere(Pointer pointer)
{
  bool isMeant = covers(pointer.x, pointer.y) || sprite->isDrawnAt(frame, pointer.x - x, pointer.y - y);
  if (!isMeant || isBehindAnother(*this, pointer)) return;
  if (keeper.instance()) return keeper.instance()->onPress(pointer);
  Pointer inView = stage->pointer();
  if (isKeplarFree() && !topmostAt<Button>(inView.x, inView.y)) pressed = inView;
}

void obj_Station::onReleaseAnywhere(Pointer)
{
  Pointer now = stage->pointer();
  bool isTap = pressed && std::hypot(now.x - pressed->x, now.y - pressed->y) < 6;
  pressed.reset();
  if (isTap && !stage->isLettingGo() && !isTapTaken() && mayGoIn()) use();
}

void obj_Station::onStep()
{
  if (isTapTaken()) pressed.reset(); // by what lay there
}

void obj_Station::use()
{
  if (leaveFor(Curtain::Action, room_Select_Map)) PlaySoundFX(snd_Click06);
}
