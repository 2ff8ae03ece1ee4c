// A menu room full of item cells, in pages, with a card that tells what the chosen one does and offers what can be done
// with it.
#pragma once
#include "data/items.h"
#include "frame/menu_room.h"

#include <vector>

struct ItemRoom {
  Menu menu;
  std::vector<int> (*items)(); // by place; 0 for a free one
  bool opensAtHeld = false; // at what the creature holds, to take it off again
};

RoomRow itemRoom(ItemRoom, RoomRow row = {});

void drawItemCell(Image& view, art::Box, int item, bool isMarked = false); // a shadow when the Keplar has none
void drawItemCard(Image& view, art::Box, const Item&, std::string_view priceLabel); // no label: no price

std::vector<int> itemsCarried(); // as room_Inventory shows them
