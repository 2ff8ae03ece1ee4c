// Sounds under the player's switches.
#pragma once
#include "stage/audio.h"
#include "state/save.h"

inline void PlaySoundFX(SoundRef sound)
{
  if (save->soundFX) audio->play(sound);
}

// A room's own track: goes on undisturbed when it plays already, and where it stopped when it was paused.
inline void playRoomTrack(SoundRef track)
{
  if (!save->music) return;
  if (audio->isPaused(track)) return audio->resume(track);
  if (audio->isPlaying(track)) return;
  audio->stopAll();
  audio->loop(track);
}
