// How a piece of music is written down, and how it becomes notes.
//
// Tunes. One bar is one word; its characters share the bar evenly, so "5-3-1-2-" is eight eighths and
// "1-2-3-" is a bar of three. A figure is a step of the scale (1 to 7, a to g an octave higher, A to G an
// octave lower; ! @ $ % ^ are the sharpened 1 2 4 5 6), - holds, . rests. Steps bend to the chord they
// sound over: the 7 of a minor key rises by itself over V.
//
// Chords. One word a bar, with commas to share it: "I V/7 vi,iii IV". Numerals as in textbooks, upper
// case for major and lower for minor, b and # before them; then 7, M7, 6, sus or o; /n puts step n in the bass.
//
// Form. One letter a section. Every part has a plan with one letter a section that says what it does there:
//   m tune   v tune with ornaments   u tune an octave up   d tune an octave down
//   h a third below the tune         e answers where the tune pauses
//   c the second voice as its section has it written, or long notes that it finds for itself
//   p held chords
//   f g chord figures: 1 to 9 count chord notes upwards, x the whole chord, o softly
//   b q bass figures: steps above the root of the chord, n leads to the next root
//   . silence
// The drums' plan names a groove with a digit, or with a letter (A is 1) to add a cymbal.
#pragma once
#include <string_view>
#include <vector>

namespace sound {

enum class Mode { Major, Minor, Dorian, Hijaz, Phrygian };

struct Section {
  char name = 'A';
  std::string_view chords, tune = "", second = "";
  int lift = 0; // semitones above the key of the piece
};

struct Part {
  std::string_view instrument;
  std::string_view plan;
  float pan = 0; // -1 left to 1 right
  int centre = 60; // the middle of its range for everything but the tune, MIDI key
  std::string_view figure = ""; // for f and b; a | starts the one for g and q
  float level = 0; // dB more or less than its role asks for
};

struct Groove {
  std::string_view beat; // one word a drum: its letter, then its hits in a bar: X hard, x, o soft
  std::string_view fill = ""; // replaces the last bar of a section
};

struct Song {
  int tonic = 72; // MIDI key of step 1
  Mode mode = Mode::Major;
  float beatsPerMinute = 120;
  int beats = 4; // a bar
  float swing = 0.5f; // where the second half of a beat falls
  float echo = 0.3f, room = 0.5f;
  float level = 0.094f; // on average, if it is loud throughout
  std::string_view form;
  std::string_view dynamics = ""; // one letter a section: p soft, m medium, f loud
  int opening = 0; // sections played once, before the loop
  std::vector<Section> sections;
  std::vector<Part> parts;
  std::vector<Groove> grooves = {};
  std::string_view drums = "";
  float drumLevel = 0;
};

}
