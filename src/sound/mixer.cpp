#include "sound/mixer.h"
#include "sound/band.h"
#include "sound/instruments.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <memory>
#include <tuple>

namespace sound {

namespace {

constexpr float seamSeconds = 2.5f; // seconds for which the echoes of the end ring into the repeated beginning
constexpr size_t blockFrames = 4096; // frames mixed at a time, so that the work stays in the processor's cache

// A tune repeats itself: a take that returns within half a minute is not played again, only mixed in once more. To keep
// all that ever return would take as much as the track.
class NoteStore {
public:
  explicit NoteStore(const std::vector<Event>& events)
  {
    for (const Event& event : events) notes[nameOf(event)].starts.push_back(event.start);
  }
  std::shared_ptr<const Samples> take(const Event& event)
  {
    if (event.instrument.empty()) return {std::shared_ptr<void>(), &playDrum(char(event.key), event.take)};
    Name name = nameOf(event);
    auto [instrument, key, length, force, take] = name;
    Note& note = notes[name];
    if (!note.sound)
      note.sound = std::make_shared<const Samples>(
          playInstrument(instrument, {440 * std::exp2((key - 69) / 12.0f), length / 50.0f, force / 5.0f, take}));
    bool returnsSoon = ++note.taken < note.starts.size() && note.starts[note.taken] < event.start + 30;
    return returnsSoon ? note.sound : std::move(note.sound);
  }

private:
  using Name = std::tuple<std::string_view, int, int, int, int>;
  static Name nameOf(const Event& event)
  {
    int length = int(std::lround(event.seconds * 50)), force = std::clamp(int(std::lround(event.force * 5)), 1, 5);
    return {event.instrument, event.key, length, force, event.take};
  }
  struct Note {
    std::shared_ptr<const Samples> sound;
    std::vector<double> starts = {};
    size_t taken = 0;
  };
  std::map<Name, Note> notes;
};

struct Ringing {
  std::shared_ptr<const Samples> sound;
  size_t begin; // frame of its first sample
  float left, right, send;
};

// So plain that the compiler has four samples added at once.
void mixIn(float* __restrict bus, const float* __restrict sound, size_t count, float level)
{
  for (size_t i = 0; i < count; i++) bus[i] += level * sound[i];
}

// An echo that crosses from ear to ear and loses its top, and a room of eight walls behind it.
class Space {
public:
  explicit Space(const Song& song) : song(song), ringing(0.7f + 0.16f * song.room)
  {
    size_t delay = size_t(45 / song.beatsPerMinute * rate); // three quarters of a beat
    echoLeft.resize(delay);
    echoRight.resize(delay);
  }
  void add(float send, float& left, float& right)
  {
    rumble += 0.03f * (send - rumble); // bass in the room is mud
    send -= rumble;
    float el = echoLeft[at], er = echoRight[at];
    lowLeft += 0.4f * (el - lowLeft);
    lowRight += 0.4f * (er - lowRight);
    echoLeft[at] = send + 0.4f * lowRight;
    echoRight[at] = 0.75f * lowLeft;
    if (++at == echoLeft.size()) at = 0;

    float fed = send + 0.3f * (el + er);
    for (size_t d = 0; d < blurCount; d++) { // smear every hit, or it rattles between the walls
      float& old = blurs[d][time % blurLengths[d]];
      float out = old - 0.6f * fed;
      old = fed + 0.6f * out;
      fed = out;
    }
    float sum = 0;
    for (size_t w = 0; w < wallCount; w++) {
      dull[w] += 0.5f * (walls[time & mask][w] - dull[w]);
      sum += dull[w];
    }
    for (size_t w = 0; w < wallCount; ++w)
      walls[(time + wallLengths[w]) & mask][w] = 0.35f * fed + ringing * (dull[w] - 0.25f * sum);
    // Two early reflections, opposite in the two ears: they widen the sound and vanish in mono.
    early[time & mask] = send;
    float side = 0.8f * early[(time - 353) & mask] - 0.6f * early[(time - 587) & mask];
    ++time;
    left += side + song.echo * el + song.room * (dull[0] - dull[2] + dull[4] - dull[6]);
    right += -side + song.echo * er + song.room * (dull[1] - dull[3] + dull[5] - dull[7]);
  }

private:
  static constexpr size_t wallCount = 8, wallLengths[wallCount] = {809, 937, 1069, 1223, 1381, 1553, 1733, 1933},
                          mask = 2047;
  static constexpr size_t blurCount = 2, blurLengths[blurCount] = {241, 379};
  const Song& song;
  const float ringing; // a cave sounds longer than a shop
  Samples echoLeft, echoRight;
  std::array<std::array<float, wallCount>, mask + 1> walls{};
  std::array<std::array<float, 400>, blurCount> blurs{};
  std::array<float, mask + 1> early{};
  std::array<float, wallCount> dull{};
  float lowLeft = 0, lowRight = 0, rumble = 0;
  size_t at = 0, time = 0;
};

}

Recording render(const Song& song)
{
  Performance performance = perform(song);
  std::vector<Event>& events = performance.events;
  size_t loopFrames = size_t((performance.length - performance.opening) * rate);
  size_t loopBegin = size_t((performance.opening + seamSeconds) * rate), frames = loopBegin + loopFrames;
  size_t opening = size_t(performance.opening * rate);

  // The beginning of the loop is played once more at the end, so that the last echoes ring into it. The
  // shift is a whole number of samples, or the seam clicks; players may be a little early.
  for (size_t i = 0, count = events.size(); i < count; i++) {
    Event again = events[i];
    if (again.start < performance.opening - 0.02 || again.start >= performance.opening + seamSeconds) continue;
    again.start += double(loopFrames) / rate;
    events.push_back(again);
  }

  // The first pass leaves headroom and measures; the second sets the final level.
  constexpr float headroom = 0.25f;
  Recording track{std::vector<int16_t>(frames * 2), loopBegin, rate};
  NoteStore notes(events);
  Space space(song);
  std::vector<Ringing> ringing;
  Samples left(blockFrames), right(blockFrames), send(blockFrames);
  double energy = 1e-9, energyOfOpening = 1e-9;
  float rumble = 0;
  size_t next = 0;
  for (size_t begin = 0; begin < frames; begin += blockFrames) {
    size_t end = std::min(begin + blockFrames, frames);
    for (; next < events.size() && events[next].start * rate < end; next++) {
      const Event& event = events[next];
      std::shared_ptr<const Samples> sound = notes.take(event);
      size_t at = size_t(event.start * rate + 0.5);
      float angle = (event.pan + 1) * twoPi / 8, level = event.level, sent = level * event.space;
      if (event.wide) { // a late copy, opposite in the two ears: it widens, and vanishes in mono
        ringing.push_back({sound, at, 0.8f * level, 0.8f * level, sent});
        ringing.push_back({sound, at + rate / 60, 0.5f * level, -0.5f * level, 0});
      } else {
        ringing.push_back({sound, at, level * std::cos(angle), level * std::sin(angle), sent});
      }
    }
    for (Samples* bus : {&left, &right, &send}) std::fill(bus->begin(), bus->end(), 0.0f);
    for (const Ringing& note : ringing) {
      size_t from = std::max(begin, note.begin), to = std::min(end, note.begin + note.sound->size());
      if (from >= to) continue;
      const float* x = note.sound->data() + (from - note.begin);
      mixIn(&left[from - begin], x, to - from, note.left);
      mixIn(&right[from - begin], x, to - from, note.right);
      mixIn(&send[from - begin], x, to - from, note.send);
    }
    std::erase_if(ringing, [&](const Ringing& note) { return note.begin + note.sound->size() <= end; });
    for (size_t i = begin; i < end; i++) {
      float l = left[i - begin], r = right[i - begin];
      space.add(send[i - begin], l, r);
      float middle = 0.5f * (l + r);
      rumble += 0.015f * (middle - rumble);
      energy += (middle - rumble) * (middle - rumble);
      if (i < opening) energyOfOpening = energy;
      track.stereo[2 * i] = int16_t(std::clamp(l * headroom, -1.0f, 1.0f) * 32767);
      track.stereo[2 * i + 1] = int16_t(std::clamp(r * headroom, -1.0f, 1.0f) * 32767);
    }
  }
  // What rings for longer still differs a little: the last moment leans over to the one before the loop.
  constexpr size_t leaning = rate / 20 * 2;
  for (size_t i = 1; i <= leaning; i++) {
    int16_t& end = track.stereo[frames * 2 - i];
    int before = track.stereo[loopBegin * 2 - i];
    end = int16_t(end + (before - end) * int(leaning - i) / int(leaning));
  }
  float gain =
      song.level * performance.loudness / std::max(1e-6f, float(std::sqrt(energy / frames))) / headroom / 32768;
  // An opening may be soft, but not so soft that a land seems silent.
  double softness = opening ? std::sqrt(energy / double(frames) * double(opening) / energyOfOpening) : 1;
  float lift = float(std::clamp(softness / 2, 1.0, 3.0));
  constexpr float lastBreath = rate / 2;
  for (size_t i = 0; i < track.stereo.size(); i++) {
    float lifted = i / 2 < opening ? std::pow(lift, std::min(1.0f, float(opening - i / 2) / lastBreath)) : 1;
    track.stereo[i] = int16_t(32767 * ceiling(gain * lifted * track.stereo[i]));
  }
  return track;
}

}
