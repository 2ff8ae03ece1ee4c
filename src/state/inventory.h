// What the Keplar carries: a count for each item, and cells that list the owned ones in the order in which they came.
#pragma once

// One unit each. An item has a cell from its first unit to its last.
int scr_itempick(int item); // 1; or 0, and nothing changes, when every cell is taken
int scr_item_remove(int item); // always 0; an item that isn't there stays at 0
