// Reads the written chords and tunes of a section.
#pragma once
#include "sound/score.h"

#include <array>

namespace sound {

// Pitches are semitones above the tonic.
struct Chord {
  int letter = 0; // the step of the scale it stands on
  int bass = 0;
  std::vector<int> tones = {}; // root first
  std::vector<int> upper = {}; // what chords and figures play: the bass has the root of a seventh chord
  std::array<int, 7> scale = {}; // the key's scale, bent to the chord
};

struct ChordSpan {
  double begin, end; // beats, as everywhere below
  Chord chord;
};

struct TuneNote {
  double begin, end;
  int key; // MIDI
  bool inChord;
};

// A section at its place in the form.
struct Stretch {
  double begin = 0, end = 0;
  int bars = 0, tonic = 0;
  std::vector<ChordSpan> chords = {};
  std::vector<TuneNote> tune = {}, second = {};

  const Chord& chordAt(double beat) const;
  bool inChord(int key, double beat) const;
  bool inScale(int key, double beat) const;
};

Stretch readSection(const Song&, const Section&, double begin);

// A step of a tune or figure: 0 is step 1 of the middle octave.
struct Step {
  int degree = 0, sharp = 0;
};
bool readStep(char, Step&);
int pitchOf(Step, const std::array<int, 7>& scale);

std::vector<std::string_view> split(std::string_view text, char by);

}
