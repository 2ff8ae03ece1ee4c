// The home, and the rooms where creatures grow. Each is defined beside the kinds that fill it.
#pragma once
#include "stage/room.h"

extern const Room room_MainRoom, room_Evo_Select, room_Evolution, room_Zyndel, room_SelectTraining, room_Training;
