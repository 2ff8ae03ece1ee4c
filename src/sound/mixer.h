// From notes to a finished stereo loop, and a piece of music as the row of a sound:
//
//     const Sound BGM_Menu = define<BGM_Menu>(track({.tonic = 67, .form = "IABA", ...}));
#pragma once
#include "sound/score.h"
#include "stage/audio.h"

namespace sound {

Recording render(const Song&);

struct Track { // whoever judges music finds the song again in the sound's .compose
  Song song;
  Recording operator()() const { return render(song); }
};

inline SoundRow track(Song song) { return {.compose = Track{std::move(song)}}; }
inline SoundRow fight(Song song) // stands out of the music before and after it
{
  song.level *= 1.18f;
  return track(std::move(song));
}

}
