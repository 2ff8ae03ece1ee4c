// The creatures of the storage: who goes along, and how one comes by another.
#include "battle/battle.h"
#include "data/rooms/belongings.h"
#include "journey/partner.h"
#include "journey/ways.h"
#include "state/growth.h"
#include "state/skills.h"
#include "state/storage.h"
#include "world/dungeon/dungeons.h"
#include "world/map.h"
#include "world/wild.h"
#include "world/wild_finds.h"

namespace journey {

namespace {

constexpr int moonlightNet = 60;

double mightOf(const Creature& c) { return c.isCreature() ? c.atk + c.spatk + c.def + c.spdef : 0; }

bool wouldFit(const Sought& sought, Id species)
{
  Creature one;
  become(one, *findSpecies(species));
  return sought.fits(one);
}

// Where the strongest live that would fit.
const MapRow* homeOf(const Sought& sought)
{
  const MapRow* best = nullptr;
  for (const MapRow& map : maps())
    for (const SpawnGroup& group : map.wild)
      if (isOpen(map) && std::ranges::any_of(group.species, [&](Id id) { return wouldFit(sought, id); }))
        if (!best || map.levels().most > best->levels().most) best = &map;
  return best;
}

using Wish = std::function<bool(Id species)>;

obj_Vekk_HUNT* easiestToCatch(const Wish& isWanted)
{
  obj_Vekk_HUNT* easiest = nullptr;
  for (obj_Vekk_HUNT& wild : all<obj_Vekk_HUNT>())
    if (wild.isThere() && wild.canBeKept() && isWanted(wild.ini))
      if (!easiest || wild.CaptureLevel < easiest->CaptureLevel) easiest = &wild;
  return easiest;
}

long freePlaces() { return std::ranges::count_if(save->slot, &Creature::isNobody); }

// True: one is caught.
bool throwNets(const Room& map, const Wish& isWanted)
{
  constexpr int nets = 10;
  if (!obtain(moonlightNet, nets)) return false;
  goTo(map);
  const long before = freePlaces();
  for (int throws = 0; throws < 2 * nets && save->Mitem[moonlightNet] > 0 && freePlaces() == before; throws++) {
    obj_Vekk_HUNT* wild = easiestToCatch(isWanted);
    if (!wild || !throwGear(moonlightNet, *wild)) break;
    wait(3 * second);
    if (auto* data = oldest<obj_Data_Drop_Map>()) tap(*data);
    attend();
  }
  person->caught += freePlaces() < before;
  return freePlaces() < before;
}

// By nets, or else by the data that the beaten leave.
void catchOne(const Sought& sought)
{
  const MapRow* map = homeOf(sought);
  const Wish fits = [&](Id species) { return wouldFit(sought, species); };
  auto isOwned = [&] { return bestOwned(sought) > 0; };
  if (map && !throwNets(*map->room, fits)) huntOn(*map->room, 10 * minute, isOwned, fits);
}

// The dungeon with the highest floor on which one lives that may leave its data, if that is well above this level.
const Dungeon* denOf(const Sought& sought, int level)
{
  constexpr int wellAbove = 12;
  auto leavesData = [&](Id id) { return findSpecies(id)->stage < Growth::Mega && wouldFit(sought, id); };
  const Dungeon* den = nullptr;
  level += wellAbove;
  for (const Dungeon* dungeon : dungeonsWithinReach())
    for (int floor = 1; floor < dungeon->floors; floor++)
      if (dungeon->levelOn(floor) > level && std::ranges::any_of(dungeon->band(floor, 0).species, leavesData))
        den = dungeon, level = dungeon->levelOn(floor);
  return knows(Skill::DataKeeper) ? den : nullptr;
}

// Battle notes are kept for when levels come slowly.
void study(const std::function<bool()>& isEnough)
{
  constexpr int slowFrom = 58;
  if (partner().level < slowFrom) return;
  for (const Item& notes : allItems())
    if (notes.use.xp > 0 && save->Mitem[notes.id] > 0 && !isEnough()) {
      use(notes.id);
      while (save->Mitem[notes.id] > 0 && !isEnough()) push("Use");
    }
}

void tapPlace(int slot)
{
  if (int box = (slot - 1) / placesPerBox; box + 1 != save->Box) push("obj_Tab", box);
  push("obj_Put_In_Battle", (slot - 1) % placesPerBox);
}

}

// The first one, unless it has begun a new life and is far behind.
int favourite()
{
  int strongest = int(std::ranges::max_element(save->slot, {}, mightOf) - save->slot.begin()) + 1;
  return mightOf(save->slot[1]) * 3 >= mightOf(save->slot[strongest]) ? 1 : strongest;
}

int bestOwned(const Sought& sought)
{
  auto worth = [&](const Creature& c) { return c.isCreature() && sought.fits(c) ? mightOf(c) + 1 : 0; };
  auto best = std::ranges::max_element(save->slot, {}, worth);
  return worth(*best) > 0 ? int(best - save->slot.begin()) + 1 : 0;
}

void makeActive(int slot)
{
  if (save->VekkInBattle == slot) return;
  goTo(room_SelectVekk);
  tapPlace(slot);
  push("Make active");
}

Result takeAlong(const Sought& sought)
{
  int slot = bestOwned(sought), level = slot ? save->slot[slot].level : 0;
  if (const Dungeon* den = level < sought.level ? denOf(sought, level) : nullptr) std::ignore = clear(den->ID);
  else if (!slot) catchOne(sought);
  slot = bestOwned(sought);
  if (!slot) return {sought.words};
  makeActive(slot);
  auto isGrown = [&] { return partner().level >= sought.level; };
  if (!isGrown()) {
    train();
    study(isGrown);
    if (!isGrown()) huntOn(huntingGround(), 10 * minute, isGrown);
    evolveInto([&](Id species) { return wouldFit(sought, species); });
  }
  return {isGrown() ? "" : sought.words + " of level " + std::to_string(sought.level)};
}

bool collect()
{
  constexpr int wellOff = 40'000, registered = 2;
  const Wish isNew = [](Id species) { return save->bios[species.whole()] < registered; };
  const MapRow* easiest = nullptr;
  for (const MapRow& map : maps())
    if (map.isHunted() && isOpen(map) && std::ranges::any_of(map.wild[0].species, isNew))
      if (!easiest || map.levels().most < easiest->levels().most) easiest = &map;
  return easiest && spareBits() > wellOff && throwNets(*easiest->room, isNew);
}

bool tidyStorage()
{
  constexpr int fewestFree = 20, converted = 100;
  if (freePlaces() >= fewestFree) return false;
  std::vector<int> spare;
  for (int slot = 2; slot <= slotCount; slot++)
    if (save->slot[slot].isCreature() && whyNotConvert(slot).empty()) spare.push_back(slot);
  std::ranges::stable_sort(spare, {}, [](int slot) { return mightOf(save->slot[slot]); });
  spare.resize(std::min<size_t>(spare.size(), converted));
  std::ranges::sort(spare);
  goTo(room_SelectVekk);
  push("Convert");
  for (int slot : spare) tapPlace(slot), push("Convert");
  return true;
}

}
