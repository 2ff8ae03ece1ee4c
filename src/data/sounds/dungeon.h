// What is heard in dungeons.
#pragma once
#include "stage/audio.h"

// sound/effects/dungeon.cpp
extern const Sound snd_Dungeon_Steps, snd_Chest_Open, snd_Dungeon_Prize, snd_Totem, snd_Dungeon_Cleared;
extern const Sound snd_Dungeon_Failed, snd_Gather_Metal, snd_Gather_Stone, snd_Gather_Wood;
