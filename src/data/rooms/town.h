// Shops, decorations, medals and skills. Each is defined beside the kinds that fill it.
#pragma once
#include "stage/room.h"

extern const Room room_Loja, room_Loja_Core, room_Decorations, room_Deco_BG, room_Deco_Floor, room_Deco_Layer01;
extern const Room room_Deco_Layer02, room_Achievements, room_Keplar_Skills, room_Leader_Select, room_Skin_Selection;
