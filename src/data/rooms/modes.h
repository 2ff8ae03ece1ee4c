// The ways to fight: their menu, challenges and the endless run. Each is defined beside the kinds that fill it.
#pragma once
#include "stage/room.h"

extern const Room room_Select_Battle_Mode, room_Select_Challenge, room_Infinity_Mode, room_Infinity_PitStop;
