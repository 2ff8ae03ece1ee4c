// What the Keplar carries: a count for each item, and cells that list the owned ones in the order in which they came.
#pragma once

// One unit each. An item has a cell from its first unit to its last.
int scr_itempick(int item); // 1; or 0, and nothing changes, when every cell is taken
int scr_item_remove(int item); // always 0; an item that isn't there stays at 0
int scr_itemcheck(int item); // 1 when a cell holds it

// Cells alone, for those who keep the count themselves. 1 when it worked.
int scr_itempick_slot(int item, int cell);
int scr_itemdrop_slot(int cell);
int scr_itemdrop(int item); // the first cell with the item
int scr_itemdrop_one(int item); // the same, but the cell stays while more than one unit is owned
