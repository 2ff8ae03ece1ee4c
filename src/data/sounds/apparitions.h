// What abilities call up. sound/effects/apparitions.cpp
#pragma once
#include "stage/audio.h"

extern const Sound snd_Bat, snd_Plush, snd_Lock, snd_Curse, snd_Heartbreak, snd_HealBall;
