// Among the wild creatures of the maps.
#include "frame/popups.h"
#include "frame/transition.h"
#include "journey/partner.h"
#include "journey/ways.h"
#include "world/map.h"
#include "world/wild.h"
#include "world/wild_finds.h"

#include <cmath>

namespace journey {

namespace {

// The strongest that the partner can take on; of equals, the nearest.
obj_Vekk_HUNT* chooseOpponent(const std::function<bool(Id)>& isWanted)
{
  const Scene::View& view = stage->scene().view;
  obj_Vekk_HUNT* best = nullptr;
  double highest = -1e9;
  for (obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>()) {
    if (!creature.isThere() || !creature.isOrdinary() || (isWanted && !isWanted(creature.ini))) continue;
    double way = std::hypot(creature.x - view.x - viewWidth / 2, creature.y - view.y - viewHeight / 2);
    int above = creature.iniLv - partner().level;
    double worth = (above > 1 ? -3 * above : above) - way / 100;
    if (worth > highest) best = &creature, highest = worth;
  }
  return best;
}

const MapRow& bestHuntingGround()
{
  const MapRow* best = &maps().front();
  for (const MapRow& map : maps())
    if (map.isHunted() && isOpen(map) && map.levels().most <= partner().level + 1 &&
        map.levels().most > best->levels().most)
      best = &map;
  return *best;
}

}

bool fightWild(Instance& meant)
{
  Ref<Instance> creature(&meant);
  for (int taps = 0; taps < 6 && creature && !exists<obj_Transition>() && !Popup::top(); taps++) tap(*creature);
  bool isWon = attend().wins > 0;
  if (auto* data = oldest<obj_Data_Drop_Map>()) tap(*data), attend();
  return isWon;
}

void huntOn(const Room& map, int steps, const std::function<bool()>& isEnough, const std::function<bool(Id)>& isWanted)
{
  for (long end = now() + steps; now() < end && !(isEnough && isEnough());) {
    if (!isFit()) recover();
    goTo(map);
    if (obj_Vekk_HUNT* creature = chooseOpponent(isWanted)) fightWild(*creature);
    else goHome(); // others are there next time
  }
}

Result earn(double bits)
{
  huntOn(*bestHuntingGround().room, 15 * minute, [&] { return save->Money >= bits; });
  return {save->Money >= bits ? "" : std::to_string(long(bits - save->Money)) + " more Bits"};
}

}
