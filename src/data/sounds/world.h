// What is heard in towns and on maps.
#pragma once
#include "stage/audio.h"

// sound/tracks/home.cpp
extern const Sound BGM_LogIn_Village, BGM_ServerCity_Day, BGM_ServerCity_Night;

// sound/tracks/rooms.cpp
extern const Sound BGM_VillageOrigins;

// sound/tracks/lands.cpp
extern const Sound BGM_Dina_Plains_day, BGM_Dina_Plains_night, BGM_Modular_Forest_day, BGM_Modular_Forest_night;
extern const Sound BGM_Sizzling_Desert_day, BGM_Sizzling_Desert_night, BGM_Snow_Land_day, BGM_Snow_Land_night;
// Net Ocean has a plain and a deep track instead of a day and night pair, so its track can't be
// found by adding _day or _night to the name.
extern const Sound BGM_Net_Ocean, BGM_Net_Ocean_Deep, BGM_Slippery_Swamp_day, BGM_Slippery_Swamp_night;
extern const Sound BGM_Mecha_Plant_day, BGM_Mecha_Plant_night;

// sound/tracks/journeys.cpp
extern const Sound BGM_Boot_Jungle_day, BGM_Boot_Jungle_night, BGM_Drive_Savanna_day, BGM_Drive_Savanna_night;
// From Wave Coast on, the lands of this group have a single track for all hours; the three before
// it come in pairs. A land that gains a night version needs both names here and both definitions
// in the file named above.
extern const Sound BGM_SB_Valley_day, BGM_SB_Valley_night, BGM_Wave_Coast, BGM_Clear_Oasis, BGM_Palette_Amazon;
extern const Sound BGM_Land_of_Holiday, BGM_Kernel_Zone, BGM_Jagged_Rocks, BGM_Magma_Mountain;

// sound/tracks/dungeons.cpp
extern const Sound BGM_Link_Ruins, BGM_D_Dungeon, BGM_Chrome_Mines, BGM_Dark_Area, BGM_Jungle_Grave, BGM_Patch_Domain;
extern const Sound BGM_Profane_Yard, BGM_Sewer_Road;
