#include "state/storage.h"

#include "stage/chance.h"
#include "state/discovery.h"
#include "state/growth.h"
#include "state/inventory.h"
#include "state/save.h"
#include "state/session.h"

#include <algorithm>
#include <tuple>

void changePlaces(int slot, int other)
{
  std::swap(save->slot[slot], save->slot[other]);
  for (int* place : {&save->VekkInBattle, &session->toldOfAge}) // whom these mean has moved
    *place = *place == slot ? other : *place == other ? slot : *place;
}

void drawTastes(Creature& c)
{
  constexpr int firstFood = 14, lastFood = 25;
  c.FavoriteFood = randomWhole(firstFood, lastFood);
  c.HatedFood = randomWhole(firstFood, lastFood);
  if (c.HatedFood == c.FavoriteFood) c.HatedFood = randomWhole(firstFood, lastFood);
  c.MaxPacience = c.Pacience = randomWhole(1, 5);
}

int recruit(Creature c)
{
  auto free = std::ranges::find_if(save->slot, &Creature::isNobody);
  if (free == save->slot.end()) return 0;
  c.hpTRAIN = c.atkTRAIN = c.spatkTRAIN = c.defTRAIN = c.spdefTRAIN = c.spiritTRAIN = 0;
  c.AtkFX = c.SpAtkFX = c.HeldItem = 0;
  c.vekk = usualFormOf(c.vekk);
  c.CanEVOLVE = c.EvoStage != int(Growth::Leader);
  c.Maxxp = experienceFor(c.level);
  drawTastes(c);
  recompute(c);
  c.hp = c.maxhp;
  *free = c;
  discover(c.vekk, Discovery::Registered);
  return int(free - save->slot.begin()) + 1;
}

int leastMissed(const std::function<bool(int slot)>& fits)
{
  auto worth = [](int slot) {
    const Creature& c = save->slot[slot];
    return std::tuple(c.IsFavorite, slot == save->VekkInBattle, c.level, c.maxhp + c.atk + c.spatk + c.def + c.spdef);
  };
  int least = 0;
  for (int slot = 1; slot <= slotCount; slot++)
    if (fits(slot) && (!least || worth(slot) < worth(least))) least = slot;
  return least;
}

int coresFor(const Creature& c)
{
  constexpr int byStage[] = {0, 2, 5, 10, 15, 22, 32, 45, 30, 15, 25}; // less for a hatchling than for any egg
  return byStage[c.EvoStage] + c.level / 10;
}

std::string whyNotConvert(int slot)
{
  const Creature& c = save->slot[slot];
  if (c.isNobody()) return "There is nobody.";
  if (c.isEgg()) return "An egg has no data yet.";
  if (slot == save->VekkInBattle) return c.VekkName + " is at your side. Make another one active first.";
  if (c.IsFavorite) return c.VekkName + " is a favourite. Take its star off first.";
  return "";
}

void convert(int slot)
{
  Creature& c = save->slot[slot];
  save->VekkCore += coresFor(c);
  if (c.HeldItem) scr_itempick(c.HeldItem);
  c = Creature();
}
