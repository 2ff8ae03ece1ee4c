// Four ways to make one note: a wind or bowed tone, a struck bar or string, a plucked string and
// frequency modulation. Every function returns a finished mono sound that fades to silence by itself,
// so a note can be kept and mixed in again wherever the tune repeats it.
#pragma once
#include "platform/speakers.h"
#include <algorithm>
#include <array>
#include <cmath>
#include <cstdint>
#include <vector>

namespace sound {

constexpr int rate = 32000; // samples a second; the soft top of old consoles comes for free
constexpr float twoPi = 6.28318531f;

using Samples = std::vector<float>;

struct Note {
  float hertz = 440;
  float seconds = 0.5f; // how long the player holds it; the release follows
  float force = 0.8f; // 0 to 1: harder notes are brighter
  int take = 0; // the same note again, and not quite the same

  uint32_t seed() const { return uint32_t(hertz) + 7919u * uint32_t(take); }
};

// A small random source: the same seed always gives the same sound.
class Dice {
public:
  explicit Dice(uint32_t seed) : state(seed * 2654435761u + 0x9E3779B9u) { next(); }
  uint32_t next();
  float unit() { return (next() >> 8) * (1.0f / 16777216); } // 0 to 1
  float noise() { return (next() >> 8) * (2.0f / 16777216) - 1.0f; } // -1 to 1
  float between(float low, float high) { return low + (high - low) * unit(); }

private:
  uint32_t state;
};

struct Formant {
  float hertz = 0, width = 1, gain = 0;
};

// Flutes, reeds, brass, strings, choirs, organs, leads: one cycle drawn from its harmonics, which is
// band-limited by construction, and crossfaded from a bright to a dull version.
struct Wave {
  float slope = 1; // harmonic n has the strength 1 / n^slope
  float even = 1; // strength of the even harmonics; 0 sounds hollow
  float dull = 2000; // low-pass of the held tone, Hz
  float bright = 4000; // low-pass of its attack
  float brightTime = 0.2f;
  std::array<Formant, 3> body = {};
  int players = 1;
  float spread = 0; // detuning between the players, cents
  float attack = 0.03f, release = 0.12f;
  float sustain = 0.8f; // level after the attack has settled
  float settle = 0.3f; // seconds it takes
  float vibrato = 0; // cents
  float scoop = 0; // cents below the pitch at the start
  float breath = 0;
  float drive = 0; // amplifier distortion
  bool power = false; // the players stand on the root, the fifth and the octave
};

struct Partial {
  float ratio = 1, level = 1, seconds = 1; // seconds until it has faded at A4
};

// Bells, mallets, piano, music box, drums with a pitch: a handful of fading sine waves.
struct Struck {
  std::vector<Partial> partials = {};
  float knock = 0; // noise of the mallet
  float damp = 0; // seconds to silence after the note ends; 0 rings on
  float tremolo = 0;
};

// Guitars, harp, lutes, plucked bass: noise running round a string that loses its top.
struct Plucked {
  float seconds = 1.5f; // ring time at A4
  float topSeconds = 0.6f; // ring time of 2000 Hz
  float tone = 2500; // low-pass of the pluck, Hz
  float place = 0.2f; // where the string is plucked
  float damp = 0.08f;
  float buzz = 0; // a bridge that rattles
};

struct FmPair {
  float ratio = 1, depth = 1, depthTime = 0.3f, level = 1, fade = 1;
};

// Electric piano, glass, slap and synthetic basses.
struct Fm {
  std::array<FmPair, 2> pairs = {};
  float attack = 0.002f, release = 0.1f;
};

Samples play(const Wave&, const Note&);
Samples play(const Struck&, const Note&);
Samples play(const Plucked&, const Note&);
Samples play(const Fm&, const Note&);

// As the ear weighs it: little bass, a touch more treble, over the loudest seventh of a second of
// its first `within` seconds.
float loudnessOf(const Samples&, float within = 60);

// Loud moments bend below full scale instead of breaking.
inline float ceiling(float x)
{
  float size = std::abs(x), over = std::max(0.0f, size - 0.6f);
  return std::copysign(std::min(size, 0.6f) + over / (1 + over / 0.35f), x);
}

Recording inBothEars(const Samples&);

}
