// The voices of the creatures.
#pragma once
#include "stage/audio.h"

// sound/cries.cpp. Voices 1 to 81 are those in the table of species; 0 and unknown ones are silent.
enum class Mood { Happy, Calling, Displeased };
const Sound& voiceSound(int voice, Mood);
constexpr int alternativeVoice(int set) { return 81 + set; } // sets 1 to 4
