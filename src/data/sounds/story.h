// What is heard in the scenes of the story.
#pragma once
#include "stage/audio.h"

// sound/tracks/story.cpp
extern const Sound BGM_StoryMusic08, BGM_StoryMusic02, BGM_StoryMusic03, BGM_StoryMusic07, BGM_StoryMusic09;
extern const Sound BGM_ThaerturkTheme;

// sound/effects/home.cpp
extern const Sound snd_StoryCrestSoundFX, snd_Clap;
