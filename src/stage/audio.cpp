#include "stage/audio.h"

#include <algorithm>
#include <cassert>
#include <cmath>
#include <future>

namespace {
constexpr double stepSeconds = 1.0 / 30;
constexpr size_t mostRecorded = 40 << 20, longTrack = 16 << 20; // bytes

using Composition = std::shared_future<std::shared_ptr<const Recording>>;

bool isReady(const Composition& samples)
{
  return samples.wait_for(std::chrono::seconds{0}) != std::future_status::timeout;
}
}

struct Audio::Voice {
  Speakers::Voice id;
  SoundRef sound;
  bool loops;
  double gain, pitch;
  double gainStep = 0, gainGoal = 0;
  double position = 0; // seconds
  bool paused = false, started = false;
  Composition samples = {};
};

struct Audio::Composed {
  const Sound* sound;
  Composition samples;
};

Audio::Audio() = default;
Audio::~Audio() = default;

// The simulation only needs a length; samples are composed where there is somebody to hear them.
void Audio::start(SoundRef sound, bool loops, double gain, double pitch)
{
  if (!sound || &*sound == &Sound::nothing()) return; // whoever has no voice says nothing
  assert((loops || sound->seconds > 0) && "what is played once needs its length");
  auto isThisOne = [&](const Voice& other) {
    return other.sound == sound && other.position == 0 && !other.paused && other.pitch == pitch && other.gain >= gain;
  };
  if (!loops && std::ranges::any_of(voices, isThisOne)) return; // two in one step are one that is twice as loud
  voices.push_back({nextId++, sound, loops, gain, pitch});
  if (speakers) send(voices.back());
}

template <class Action> void Audio::change(SoundRef sound, Action action)
{
  for (Voice& voice : voices)
    if (voice.sound == sound) {
      action(voice);
      if (speakers && voice.started) speakers->set(voice.id, voice.gain, voice.pitch, voice.paused);
    }
}

void Audio::stop(SoundRef sound)
{
  std::erase_if(voices, [&](const Voice& voice) {
    if (voice.sound != sound) return false;
    if (speakers) speakers->stop(voice.id);
    return true;
  });
}

void Audio::stopAll()
{
  if (speakers)
    for (const Voice& voice : voices) speakers->stop(voice.id);
  voices.clear();
}

void Audio::pause(SoundRef sound)
{
  change(sound, [](Voice& voice) { voice.paused = true; });
}
void Audio::resume(SoundRef sound)
{
  change(sound, [](Voice& voice) { voice.paused = false; });
}
void Audio::pauseAll()
{
  for (const Voice& voice : std::vector(voices))
    if (voice.loops) pause(voice.sound); // the others ring out: nobody would resume them
}

void Audio::ramp(SoundRef sound, double gain, double milliseconds)
{
  change(sound, [=](Voice& voice) {
    voice.gainGoal = gain;
    voice.gainStep = std::abs(gain - voice.gain) / std::max(1.0, milliseconds / 1000 / stepSeconds);
    if (milliseconds <= 0) voice.gain = gain;
  });
}

bool Audio::isPlaying(SoundRef sound) const
{
  return std::ranges::any_of(voices, [&](const Voice& voice) { return voice.sound == sound; });
}

bool Audio::isPaused(SoundRef sound) const
{
  return std::ranges::any_of(voices, [&](const Voice& voice) { return voice.sound == sound && voice.paused; });
}

void Audio::step()
{
  for (Voice& voice : voices) {
    if (voice.paused) continue;
    if (speakers && !voice.started && !send(voice)) continue;
    voice.position += stepSeconds * voice.pitch;
    if (voice.gainStep > 0) {
      double left = voice.gainGoal - voice.gain;
      voice.gain += std::clamp(left, -voice.gainStep, voice.gainStep);
      if (voice.gain == voice.gainGoal) voice.gainStep = 0;
      if (speakers && voice.started) speakers->set(voice.id, voice.gain, voice.pitch, false);
    }
  }
  std::erase_if(voices, [](const Voice& voice) { return !voice.loops && voice.position >= voice.sound->seconds; });
  if (speakers && !speakers->work()) speakers = nullptr; // the device has gone; connect() finds another one
}

void Audio::connect(std::unique_ptr<Speakers> found)
{
  speakers = std::move(found);
  for (Voice& voice : voices) voice.started = false; // the next step sends them
}

// Effects are composed at once, tracks on a thread of their own. False while one is not ready: nobody misses its
// first bar.
bool Audio::send(Voice& voice)
{
  if (!voice.sound->compose) return true;
  if (!voice.samples.valid()) voice.samples = compositionOf(*voice.sound, voice.loops);
  if (voice.loops && !isReady(voice.samples)) return false;
  voice.started = true;
  speakers->start(voice.id, voice.samples.get(), voice.loops, voice.position);
  speakers->set(voice.id, voice.gain, voice.pitch, voice.paused);
  return true;
}

Composition Audio::compositionOf(const Sound& sound, bool beside)
{
  auto known = std::ranges::find(composed, &sound, &Composed::sound);
  if (known != composed.end()) {
    std::rotate(known, known + 1, composed.end());
    return composed.back().samples;
  }
  auto compose = [&sound] { return std::make_shared<const Recording>(sound.compose()); };
  auto when = std::launch::deferred; // also where no thread can be had
  if (beside) when |= std::launch::async;
  composed.push_back({&sound, std::async(when, compose).share()});
  Composition made = composed.back().samples;
  forgetOldest();
  return made;
}

// Those heard least recently go first. One that is still being composed finds room, and stays: letting go of it would
// wait for it.
void Audio::forgetOldest()
{
  auto size = [](const Composed& known) {
    return isReady(known.samples) ? known.samples.get()->stereo.size() * sizeof(int16_t) : longTrack;
  };
  size_t total = 0;
  for (const Composed& known : composed) total += size(known);
  std::erase_if(composed, [&](const Composed& known) {
    if (total <= mostRecorded || !isReady(known.samples)) return false;
    total -= std::min(total, size(known));
    return true;
  });
}
