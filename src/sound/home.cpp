// What is heard at home, with the smallest possible orchestra.
#include "data/assets.h"

#include <cmath>
#include <string_view>

namespace {

constexpr int rate = 32000;

void addTone(Recording& into, double start, double seconds, double from, double to, double force)
{
  size_t first = size_t(start * rate), count = size_t(seconds * rate);
  if (into.frames() < first + count) into.stereo.resize((first + count) * 2);
  double phase = 0;
  for (size_t i = 0; i < count; i++) {
    double done = double(i) / double(count);
    phase += 2 * 3.14159265 * (from + (to - from) * done) / rate;
    double fade = std::min(1.0, double(i) / 60) * (1 - done) * (1 - done);
    auto value = int16_t((std::sin(phase) + 0.3 * std::sin(phase * 2)) * force * fade * 20000);
    into.stereo[(first + i) * 2] = int16_t(into.stereo[(first + i) * 2] + value);
    into.stereo[(first + i) * 2 + 1] = int16_t(into.stereo[(first + i) * 2 + 1] + value);
  }
}

Recording glide(double seconds, double from, double to)
{
  Recording sound;
  addTone(sound, 0, seconds, from, to, 0.6);
  return sound;
}

// Letters are notes of a scale; each lasts a quarter of a second.
Recording melody(std::string_view tune, double tonic)
{
  constexpr int steps[] = {0, 2, 4, 7, 9, 12, 14, 16};
  Recording track;
  for (size_t i = 0; i < tune.size(); i++) {
    if (tune[i] != '.') {
      double pitch = tonic * std::pow(2, steps[tune[i] - 'a'] / 12.0);
      addTone(track, double(i) / 4, 0.7, pitch, pitch, 0.25);
    }
    if (i % 8 == 0) addTone(track, double(i) / 4, 1.6, tonic / 2, tonic / 2, 0.3);
  }
  track.stereo.resize(tune.size() * rate / 4 * 2);
  return track;
}

}

const Sound snd_Ball = define<snd_Ball>({.seconds = 0.12, .compose = [] { return glide(0.12, 420, 180); }});
const Sound snd_poop = define<snd_poop>({.seconds = 0.2, .compose = [] { return glide(0.2, 300, 90); }});
const Sound snd_Click = define<snd_Click>({.seconds = 0.06, .compose = [] { return glide(0.06, 900, 1200); }});
const Sound snd_ClickBack = define<snd_ClickBack>({.seconds = 0.08, .compose = [] { return glide(0.08, 800, 500); }});
const Sound snd_Click06 = define<snd_Click06>({.seconds = 0.1, .compose = [] { return glide(0.1, 600, 1300); }});
const Sound snd_ItemDrop = define<snd_ItemDrop>({.seconds = 0.3, .compose = [] { return glide(0.3, 500, 1500); }});
const Sound snd_Join = define<snd_Join>({.seconds = 0.5, .compose = [] { return glide(0.5, 400, 1200); }});
const Sound snd_warning = define<snd_warning>({.seconds = 0.2, .compose = [] { return glide(0.2, 240, 170); }});
const Sound BGM_Main_Lobby =
    define<BGM_Main_Lobby>({.compose = [] { return melody("c.e.f.e.d.c.a.b.c.e.h.f.e...d...", 262); }});
const Sound BGM_Menu = define<BGM_Menu>({.compose = [] { return melody("a.c.d.c.e...d...", 294); }});
