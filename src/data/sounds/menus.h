// The music of menus.
#pragma once
#include "stage/audio.h"

// sound/tracks/menus.cpp
extern const Sound BGM_MainMenu02, BGM_Menu, BGM_Store;

// sound/tracks/rooms.cpp
extern const Sound BGM_Lab, BGM_Intro_music, BGM_Evolution_Menu, BGM_Bios, BGM_BattleSelection_Screen, BGM_LeaderLab;
