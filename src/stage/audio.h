// Which sounds play. The game itself keeps count of that, step by step, so that a machine without a sound device,
// or one that loses it, plays the same game.
#pragma once
#include "platform/current.h"
#include "platform/speakers.h"
#include "stage/asset.h"

#include <functional>
#include <future>
#include <vector>

struct SoundRow {
  double seconds = 0; // how long it sounds; not needed for tracks
  std::function<Recording()> compose = nullptr; // left out: silence. Runs when first heard, tracks beside the game
};

class Sound : public Asset<Sound>, public SoundRow {
public:
  using Row = SoundRow;
  Sound(std::string name, Row row) : Asset(std::move(name)), SoundRow(std::move(row)) {}
  Sound(std::string_view name, const Sound* self, Row row) : Asset(name, self), SoundRow(std::move(row)) {}
  static const Sound& nothing()
  {
    static const Sound sound("none", {});
    return sound;
  }
};
using SoundRef = AssetRef<Sound>;

class Audio {
public:
  Audio();
  ~Audio();

  void play(SoundRef sound, double gain = 1, double pitch = 1) { start(sound, false, gain, pitch); }
  void loop(SoundRef sound, double gain = 1, double pitch = 1) { start(sound, true, gain, pitch); }
  // These heed every copy of the sound that plays.
  void stop(SoundRef);
  void pause(SoundRef);
  void resume(SoundRef);
  void ramp(SoundRef, double gain, double milliseconds);
  bool isPlaying(SoundRef) const; // also while it is paused
  bool isPaused(SoundRef) const;
  void stopAll();
  void pauseAll();

  void step(); // the stage does that
  void connect(std::unique_ptr<Speakers>); // takes up whatever plays; empty: goes on silently
  bool isHeard() const { return bool(speakers); }

private:
  struct Voice;
  struct Composed;
  void start(SoundRef, bool loops, double gain, double pitch);
  template <class Action> void change(SoundRef, Action);
  bool send(Voice&);
  std::shared_future<std::shared_ptr<const Recording>> compositionOf(const Sound&, bool beside);
  void forgetOldest();

  std::vector<Voice> voices;
  Speakers::Voice nextId = 1;
  std::unique_ptr<Speakers> speakers;
  std::vector<Composed> composed; // last used last
};

inline constexpr Current<Audio> audio;
