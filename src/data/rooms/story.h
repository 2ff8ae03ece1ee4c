// Places that only the story leads to. Each is defined beside the kinds that fill it.
#pragma once
#include "stage/room.h"

extern const Room room_Ancient_Domain_Bottom, room_Chaos_Tower_Log_Room, room_Chaos_Tower_top, room_Holgek_Chamber;
extern const Room room_Kernel_Zone, room_Net_Ocean_Deep, room_Processor_Domain_Mid_Floor;
extern const Room room_Processor_Domain_Final_Floor, room_Puljell_House;
