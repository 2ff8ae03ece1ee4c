// The pages of the encyclopedia. Each is defined beside the kinds that fill it.
#pragma once
#include "stage/room.h"

extern const Room room_Bios_BabyI, room_Bios_BabyII, room_Bios_Rookie, room_Bios_Champion, room_Bios_Ultimate;
extern const Room room_Bios_Mega, room_Bios_Ultra, room_Bios_Armor, room_Bios_NoLevel, room_Bios_Leaders;
