// The island: its towns, maps and dungeons. Each is defined beside the kinds that fill it.
#pragma once
#include "stage/room.h"

extern const Room room_Select_Map, room_Server_City, room_LogIn_Village, room_D_Dungeon, room_Boot_Jungle;
extern const Room room_Chrome_Mines, room_Clear_Oasis, room_DinaPlains, room_Drive_Savanna, room_Jagged_Rocks;
extern const Room room_Land_of_Holiday, room_Link_Ruins, room_Magma_Mountain, room_Mecha_Plant, room_Modular_Forest;
extern const Room room_Net_Ocean, room_Palette_Amazon, room_Profane_Yard, room_SB_Valey, room_Sewer_Road;
extern const Room room_Sizzling_Desert, room_Slippery_Swamp, room_Snow_Land, room_Village_Origins, room_Wave_Coast;
extern const Room room_Dark_Area;
