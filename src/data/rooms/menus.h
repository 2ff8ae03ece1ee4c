// The rooms before a game begins, and the menus around the home. Each is defined beside the kinds that fill it.
#pragma once
#include "stage/room.h"

extern const Room room_MainMenu, room_Intro_Screen, room_options, room_options_MainMenu, room_Transfer_Save;
extern const Room room_Credits, room_EndGameCredits, room_VekkVice, room_Keplar_Info, room_Database;
