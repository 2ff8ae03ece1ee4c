#include "state/inventory.h"

#include "state/save.h"

#include <algorithm>

namespace {

int* cellWith(int item)
{
  auto cell = std::ranges::find(save->inventory, item);
  return cell == save->inventory.end() ? nullptr : &*cell;
}

}

int scr_itempick(int item)
{
  int* free = cellWith(0);
  if (!free) return 0;
  if (save->Mitem[item] == 0 && !cellWith(item)) *free = item;
  save->Mitem[item]++;
  return 1;
}

int scr_item_remove(int item)
{
  int& amount = save->Mitem[item];
  amount = std::max(amount - 1, 0);
  if (amount == 0) std::ranges::replace(save->inventory, item, 0);
  return 0;
}
