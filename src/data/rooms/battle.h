// Where every fight takes place. Each is defined beside the kinds that fill it.
#pragma once
#include "stage/room.h"

extern const Room room_Battle;
