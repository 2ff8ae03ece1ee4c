// Sound effects from a few layers, written one after another:
//
//     const Sound snd_jump = define<snd_jump>(effect({reed(260, 620, 0.15f), noise(800, 1800, 0.1f).loud(0.25f)}));
//
// What is heard together is scaled as a whole; `loud` only weighs the layers against each other. The length of a sound
// follows from its layers.
#pragma once
#include "stage/audio.h"

#include <string_view>
#include <vector>

namespace sound {

// A glide from one pitch to another that fades as it goes. Noise glides with the middle of its band.
struct Layer {
  enum Source { Tone, Reed, Bell, Noise } source = Tone; // a sine, a soft square, struck metal, a band of noise
  float from = 440, to = 440, seconds = 0.1f;
  float level = 1, begin = 0, attack = 0.002f;
  float flutters = 0, flutterDepth = 0.5f;
  int times = 1;
  float every = 0, climb = 1, scatter = 0;
  float width = 0.8f;

  Layer loud(float strength) const { return with(&Layer::level, strength); }
  Layer after(float delay) const { return with(&Layer::begin, delay); }
  Layer swell(float rise) const { return with(&Layer::attack, rise); }
  // Of noise, against its pitch; below 0.4 it whistles.
  Layer wide(float band) const { return with(&Layer::width, band); }
  Layer loose(float chaos) const { return with(&Layer::scatter, chaos); } // repeats come early, late, higher, lower
  Layer flutter(float aSecond, float depth = 0.5f) const
  {
    return with(&Layer::flutters, aSecond).with(&Layer::flutterDepth, depth);
  }
  Layer repeat(int count, float gap, float pitchRatio = 1) const
  {
    return with(&Layer::times, count).with(&Layer::every, gap).with(&Layer::climb, pitchRatio);
  }

private:
  template <class T> Layer with(T Layer::*field, T value) const
  {
    Layer changed = *this;
    changed.*field = value;
    return changed;
  }
};

inline Layer tone(float from, float to, float seconds) { return {Layer::Tone, from, to, seconds}; }
inline Layer reed(float from, float to, float seconds) { return {Layer::Reed, from, to, seconds}; }
inline Layer bell(float pitch, float seconds) { return {Layer::Bell, pitch, pitch, seconds}; }
inline Layer noise(float from, float to, float seconds) { return {Layer::Noise, from, to, seconds}; }

// A few notes of an instrument, in the notation of tunes; all at once when `every` is 0.
struct Chime {
  std::string_view instrument, steps;
  float every = 0.08f;
  int tonic = 72; // MIDI key of step 1
  float ring = 0.5f; // how long the last note is heard
  float level = 1;
  float begin = 0;
};

// `force` weighs the effect against all others: 1 for a blow, 0.3 for a click.
SoundRow effect(std::vector<Layer> layers, std::vector<Chime> chimes = {}, float force = 1);

}
