#include "state/storage.h"

#include "state/inventory.h"
#include "state/save.h"

void changePlaces(int slot, int other)
{
  std::swap(save->slot[slot], save->slot[other]);
  int& active = save->VekkInBattle;
  active = active == slot ? other : active == other ? slot : active;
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
