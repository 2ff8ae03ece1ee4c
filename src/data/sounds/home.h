// What is heard at home and in training.
#pragma once
#include "stage/audio.h"

// sound/tracks/home.cpp
extern const Sound BGM_Main_Lobby;

// sound/effects/home.cpp
extern const Sound snd_Ball, snd_Eat, snd_poop, snd_fart, snd_Vomit, snd_Snore, snd_EggCrack, snd_Train, snd_Pigeon;
