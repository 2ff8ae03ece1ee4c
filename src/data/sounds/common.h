// Clicks and jingles that are heard everywhere.
#pragma once
#include "stage/audio.h"

// sound/effects/home.cpp
extern const Sound snd_Click01, snd_Click02, snd_Click03, snd_Click05, snd_Click06, snd_Click07, snd_ClickBack;
// Each extern is needed: a const object at namespace scope is otherwise private to its own source
// file, so the file that defines these must include this header for the linker to match them.
extern const Sound snd_warning, snd_VekkPad_ON, snd_VekkPad_OFF, snd_Vekkvice_ON, snd_Vekkvice_OFF, snd_CountDown_Beep;
extern const Sound snd_CountDown_Go, snd_buy, snd_Coin, snd_ItemDrop, snd_Multi_ItemDrop, snd_ItemDrop_Collect;
extern const Sound snd_Give_Item, snd_Join, snd_DataDrop, snd_LevelUp, snd_EvoSoundFX, snd_Dark_Evolution_FX;
extern const Sound snd_Teleport, snd_TravelQW, snd_Summon, snd_World_Battle_Start, snd_EndBattle, snd_CraftLeader_FX01;
