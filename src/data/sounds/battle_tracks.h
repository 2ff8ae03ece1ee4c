// The music of fights.
#pragma once
#include "stage/audio.h"

// sound/tracks/menus.cpp
extern const Sound BGM_Win, BGM_Lose;

// sound/tracks/battles.cpp
extern const Sound BGM_Battle01, BGM_Boss01, BGM_Overlord_DIDI_02;

// sound/tracks/duels.cpp
extern const Sound BGM_Battle02, BGM_Battle03, BGM_Battle04, BGM_Battle05, BGM_Boss03, BGM_Boss04, BGM_Overlord_DIDI_01;
extern const Sound BGM_Leader_Battle, BGM_MonsterCard_Battle, BGM_Chall01, BGM_Chall02, BGM_Chall03, BGM_Chall04;
extern const Sound BGM_Infinity_01, BGM_Infinity_02, BGM_Infinity_03, BGM_Infinity_04;
