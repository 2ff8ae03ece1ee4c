// What is heard while people talk.
#pragma once
#include "stage/audio.h"

// sound/tracks/menus.cpp
extern const Sound BGM_Hello;

// sound/effects/home.cpp
extern const Sound snd_Page;
