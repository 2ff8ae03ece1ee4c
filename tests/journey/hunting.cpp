// Among the wild creatures of the maps.
#include "frame/popups.h"
#include "frame/transition.h"
#include "journey/partner.h"
#include "journey/ways.h"
#include "world/dungeon/dungeons.h"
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

}

const Room& huntingGround()
{
  constexpr double nearlyAsGood = 0.75;
  auto suits = [](const MapRow& map) { return map.isHunted() && canGoTo(*map.room) && isReadyFor(map.levels().most); };
  int highest = 0;
  for (const MapRow& map : maps())
    if (suits(map)) highest = std::max(highest, map.levels().most);
  std::vector<const Room*> good;
  for (const MapRow& map : maps())
    if (suits(map) && map.levels().most >= highest * nearlyAsGood) good.push_back(&*map.room);
  return good.empty() ? *maps().front().room : *good[size_t(drawn(0, int(good.size()) - 1))];
}

bool fightWild(Instance& meant)
{
  Ref<Instance> creature(&meant);
  for (int taps = 0; taps < 6 && creature && !exists<obj_Transition>() && !Popup::top(); taps++) tap(*creature);
  bool isWon = attend().wins > 0;
  if (Popup::top()) closeWindows(); // a merchant stood in front of it
  if (auto* data = oldest<obj_Data_Drop_Map>()) tap(*data), attend();
  return isWon;
}

void huntOn(const Room& map, int steps, const std::function<bool()>& isEnough, const std::function<bool(Id)>& isWanted)
{
  for (long end = now() + steps; now() < end && !(isEnough && isEnough());) {
    evolveIfReady();
    if (!isFit()) recover();
    if (!isIn(map)) goTo(map), pickUpFinds();
    if (!isIn(map)) return; // somebody has barred the way
    if (obj_Vekk_HUNT* creature = chooseOpponent(isWanted)) fightWild(*creature);
    else goHome(); // others are there next time
  }
}

std::vector<const Dungeon*> dungeonsWithinReach()
{
  std::vector<const Dungeon*> open;
  for (const Dungeon& dungeon : dungeons())
    if (canEnter(dungeon) && !dungeon.bosses.empty() && levelFor(dungeon.ID) <= partner().level)
      open.push_back(&dungeon);
  std::ranges::stable_sort(open, std::greater(), [](const Dungeon* dungeon) { return levelFor(dungeon->ID); });
  return open;
}

const Dungeon* dungeonThatSuits(int mostFloors)
{
  constexpr size_t choices = 4;
  std::vector<const Dungeon*> open = dungeonsWithinReach();
  std::erase_if(open, [=](const Dungeon* dungeon) { return dungeon->floors > mostFloors; });
  return open.empty() ? nullptr : open[size_t(drawn(0, int(std::min(choices, open.size())) - 1))];
}

Result earn(double bits)
{
  huntOn(huntingGround(), 15 * minute, [&] { return save->Money >= bits; });
  return {save->Money >= bits ? "" : std::to_string(long(bits - save->Money)) + " more Bits"};
}

}
