// The voices of what abilities lay in the arena, and of those whom they call.
#pragma once
#include "stage/audio.h"

// sound/effects/summoned.cpp
extern const Sound snd_Thorn_Prick, snd_Web_Stick, snd_Puddle, snd_Present_Pop, snd_Harpoon, snd_Pyramid;
extern const Sound snd_Love_Spore, snd_Thunderclap, snd_Portal, snd_LockOn, snd_Onibi, snd_Phantom, snd_Minion;
extern const Sound snd_Crystal;
