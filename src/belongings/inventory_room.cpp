// All that the Keplar carries, by kind, and what came last behind the others of its kind.
#include "belongings/item_room.h"
#include "data/items.h"
#include "data/rooms/belongings.h"
#include "data/rooms/menus.h"
#include "data/sounds/menus.h"
#include "state/save.h"

#include <algorithm>

std::vector<int> itemsCarried()
{
  std::vector<int> items;
  for (int item : save->inventory)
    if (findItem(item)) items.push_back(item);
  std::ranges::stable_sort(items, {}, [](int item) { return findItem(item)->kind; });
  return items;
}

const Room room_Inventory = define<room_Inventory>(
    itemRoom({.menu = {.title = "Inventory", .BackRoom = room_Database, .track = BGM_Store, .wallet = Wallet::Bits},
              .items = itemsCarried}));
