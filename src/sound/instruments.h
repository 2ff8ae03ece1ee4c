// The orchestra: every instrument by name, all equally loud, and the drum kit.
#pragma once
#include "sound/synth.h"

#include <string_view>
#include <variant>

namespace sound {

struct Instrument {
  std::string_view name;
  std::variant<Wave, Struck, Plucked, Fm> voice;
  int highest = 127; // MIDI key; what lies above it is played an octave lower
  bool strummed = false; // a hand takes its time to cross the strings
};
const Instrument* findInstrument(std::string_view name); // or nullptr

// One note, scaled so that every instrument at every pitch sounds about equally loud. That is what makes
// the levels of a score mean the same for a flute and a bass.
Samples playInstrument(std::string_view name, const Note&);

// A drum by its letter in a groove. A soft stroke is also dull.
const Samples& playDrum(char letter, bool softly);

bool isDrum(char letter);

}
