// Storage, bag and equipment. Each is defined beside the kinds that fill it.
#pragma once
#include "stage/room.h"

extern const Room room_SelectVekk, room_Inventory, room_Battle_Items, room_PowerUpItems, room_Special_Food;
extern const Room room_Equipments;
