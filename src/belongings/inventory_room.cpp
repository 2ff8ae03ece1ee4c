// All that the Keplar carries, in the order in which it came.
#include "belongings/item_room.h"
#include "data/rooms/belongings.h"
#include "data/rooms/menus.h"
#include "data/sounds/menus.h"
#include "state/save.h"

static std::vector<int> carried() { return {save->inventory.begin(), save->inventory.end()}; }

const Room room_Inventory = define<room_Inventory>(
    itemRoom({.menu = {.title = "Inventory", .BackRoom = room_Database, .track = BGM_Store, .wallet = Wallet::Bits},
              .items = carried}));
