#include "state/inventory.h"

#include "state/save.h"

#include <algorithm>

bool scr_itempick(int item)
{
  auto cell = std::ranges::find(save->inventory, 0);
  if (cell == save->inventory.end()) return false;
  if (save->Mitem[item] == 0) *cell = item;
  save->Mitem[item]++;
  return true;
}
