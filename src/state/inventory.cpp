#include "state/inventory.h"

#include "state/save.h"

#include <algorithm>

namespace {

int* cellWith(int item)
{
  auto cell = std::ranges::find(save->inventory, item);
  return cell == save->inventory.end() ? nullptr : &*cell;
}

int clear(int* cell)
{
  if (!cell || *cell == 0) return 0;
  *cell = 0;
  return 1;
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

int scr_itemcheck(int item) { return cellWith(item) != nullptr; }

int scr_itempick_slot(int item, int cell)
{
  if (save->inventory[cell] != 0) return 0;
  save->inventory[cell] = item;
  return 1;
}

int scr_itemdrop_slot(int cell) { return clear(&save->inventory[cell]); }

int scr_itemdrop(int item) { return clear(cellWith(item)); }

int scr_itemdrop_one(int item)
{
  int* cell = cellWith(item);
  if (!cell) return 0;
  if (save->Mitem[item] == 1) *cell = 0;
  return 1;
}
