// What the large cards of menus show of the places that they lead to.
#pragma once
#include "art/parts/plate.h"

using CardScene = void(Image& view, art::Box window);

namespace scenes {
CardScene storage, keplar, leader, night; // on the device
CardScene growth, fusion;
CardScene species, belongings, medals, walls; // in the bag
}
