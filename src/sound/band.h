// The band: gives every part of a song its notes.
#pragma once
#include "sound/score.h"

namespace sound {

struct Event {
  std::string_view instrument; // empty for a drum
  int key = 60; // or the drum's letter
  double start = 0; // seconds
  float seconds = 0.2f, force = 0.8f;
  float level = 1, pan = 0, space = 0.2f;
  bool wide = false;
  int take = 0; // no note is blown or plucked twice alike; of a drum, 1 is soft
  char role = ' ';
  bool inChord = true;
};

struct Performance {
  std::vector<Event> events; // in order of time
  double opening = 0, length = 0; // seconds; the loop runs from opening to length
  float loudness = 1; // of all sections together, 1 when everybody plays at full strength
};

Performance perform(const Song&);

}
