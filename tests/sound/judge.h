// Judges music without ears: first its notes, then its sound. The checks find faults, not charm.
#pragma once
#include "sound/band.h"
#include "sound/instruments.h"
#include "sound/mixer.h"

#include <algorithm>
#include <cmath>
#include <set>
#include <string>

struct NoteVerdict {
  double clashes = 0; // time in which two notes rub a semitone apart, against the length of the piece
  std::string worstClash = {};
  int thin = 0; // bars with fewer than three different notes of the chord
  std::string thinBars = {};
  int stranded = 0; // held tune notes outside the chord that lead nowhere
  std::string strandedBars = {};
  int unled = 0; // notes of second voices where nobody has the tune
  double notesASecond = 0, steps = 0, opening = 0, length = 0;
  int leaps = 0, lowest = 127, highest = 0;
  std::string unknown = {}; // instruments and drums that nobody plays
};

inline NoteVerdict judgeNotes(const sound::Song& song)
{
  using sound::Event;
  auto [events, opening, length, loudness] = perform(song);
  NoteVerdict verdict{.opening = opening, .length = length};
  double beat = 60 / song.beatsPerMinute, bar = song.beats * beat, longest = 0;
  std::vector<std::set<int>> chordNotes(size_t(length / bar + 0.5));
  std::vector<Event> tune;
  int pitched = 0;
  for (size_t i = 0; i < events.size(); i++) {
    const Event& a = events[i];
    if (a.instrument.empty()) {
      if (!sound::isDrum(char(a.key))) verdict.unknown = char(a.key);
      continue;
    }
    if (!sound::findInstrument(a.instrument)) verdict.unknown = a.instrument;
    pitched++;
    for (double t = a.start + 0.05; t < a.start + a.seconds; t += bar / 4)
      if (a.inChord && size_t(t / bar) < chordNotes.size()) chordNotes[size_t(t / bar)].insert(a.key % 12);
    for (size_t j = i + 1; j < events.size() && events[j].start < a.start + a.seconds; j++) {
      const Event& b = events[j];
      int apart = std::abs(a.key - b.key);
      double overlap = std::min(a.start + a.seconds, b.start + b.seconds) - b.start;
      if (b.instrument.empty() || (apart != 1 && apart != 13) || overlap < 0.13)
        continue; // chords melt into each other
      verdict.clashes += overlap / length;
      if (overlap <= longest) continue;
      longest = overlap;
      verdict.worstClash = std::string(a.instrument) + " and " + std::string(b.instrument) + " in bar " +
                           std::to_string(int(b.start / bar) + 1);
    }
    bool leads = a.role == 'm' || a.role == 'v';
    if (leads && (tune.empty() || a.start > tune.back().start + 0.02)) tune.push_back(a);
  }
  for (size_t i = 0; i < chordNotes.size(); i++)
    if (chordNotes[i].size() < 3) verdict.thin++, verdict.thinBars += " " + std::to_string(i + 1);
  verdict.notesASecond = pitched / length;

  for (const Event& a : events) {
    auto leads = [&](const Event& lead) { return std::abs(lead.start - a.start) < 0.02; };
    if ((a.role == 'h' || a.role == 'u' || a.role == 'd') && std::ranges::none_of(tune, leads)) verdict.unled++;
  }

  double strong = song.beats == 4 ? 2 * beat : song.beats == 2 ? beat : bar;
  for (size_t i = 0; i < tune.size(); i++) {
    const Event& note = tune[i];
    verdict.lowest = std::min(verdict.lowest, note.key), verdict.highest = std::max(verdict.highest, note.key);
    int next = i + 1 < tune.size() ? std::abs(tune[i + 1].key - note.key) : 0;
    if (next > 0 && next < 3) verdict.steps += 1.0 / double(tune.size());
    if (next > 7) verdict.leaps++;
    bool lost = !note.inChord && note.seconds > 0.8 * beat && (next == 0 || next > 2);
    if (!lost || std::fmod(note.start + 0.02, strong) > 0.05) continue;
    verdict.stranded++;
    verdict.strandedBars += " " + std::to_string(int(note.start / bar) + 1);
  }
  return verdict;
}

struct SoundVerdict {
  double loudness = 0, peak = 0, width = 0, dynamics = 0; // dB, but for the width
  double seam = 0; // how alike the sound is before the loop's end and before its beginning; 1 is the same
  std::string balance = {}; // octaves that are louder or softer than music of this kind usually has them
};

inline SoundVerdict judgeSound(const Recording& track)
{
  struct Octave { // a band run twice for steep sides
    float hertz, low, high; // dB against everything, as four of five pieces have it
    double energy = 0;
    float feed = 0, turn = 0, fade = 0, x1[2] = {}, x2[2] = {}, y1[2] = {}, y2[2] = {};
    void pass(float x)
    {
      for (int i = 0; i < 2; i++) {
        float y = feed * (x - x2[i]) + turn * y1[i] - fade * y2[i];
        x2[i] = x1[i], x1[i] = x, y2[i] = y1[i], y1[i] = y;
        x = y;
      }
      energy += double(x) * x;
    }
  } octaves[] = {{63, -15, -3},      {125, -10, -4.5f},   {250, -10, -4.5f}, {500, -13, -4.5f},
                 {1000, -17, -6.5f}, {2000, -22, -10.5f}, {4000, -29, -16},  {8000, -36, -18.5f}};
  for (Octave& octave : octaves) {
    float angle = 6.2831853f * octave.hertz / float(track.rate), width = std::sin(angle) * 0.35f;
    octave.feed = width / (1 + width), octave.turn = 2 * std::cos(angle) / (1 + width);
    octave.fade = (1 - width) / (1 + width);
  }
  double middle = 0, side = 0, peak = 1;
  std::vector<double> stretches(1); // energy of every four seconds
  for (size_t i = 0; i < track.frames(); i++) {
    float left = track.stereo[2 * i], right = track.stereo[2 * i + 1], x = (left + right) / 2;
    for (Octave& octave : octaves) octave.pass(x);
    middle += double(x) * x, side += double(left - right) * (left - right) / 4;
    peak = std::max({peak, double(std::abs(left)), double(std::abs(right))});
    if (i % (4 * size_t(track.rate)) == 4 * size_t(track.rate) - 1) stretches.push_back(0);
    stretches.back() += double(x) * x;
  }
  auto decibels = [](double power) { return 10 * std::log10(power + 1e-12); };
  SoundVerdict verdict{.loudness = decibels(middle / double(track.frames()) / 32768 / 32768),
                       .peak = 2 * decibels(peak / 32768),
                       .width = std::sqrt(side / middle)};
  for (const Octave& octave : octaves) {
    double level = decibels(octave.energy / middle);
    if (level < octave.low || level > octave.high)
      verdict.balance += " " + std::to_string(int(octave.hertz)) + (level < octave.low ? " Hz weak" : " Hz strong");
  }
  if (stretches.size() > 1) stretches.pop_back();
  auto [softest, loudest] = std::ranges::minmax(stretches);
  verdict.dynamics = decibels(loudest / (softest + 1));

  // After the last frame the loop goes on at loopBegin: what came before both must be the same music.
  size_t count = std::min<size_t>(track.loopBegin, size_t(track.rate) / 2);
  double same = 0, one = 1e-9, other = 1e-9;
  for (size_t i = 0; i < 2 * count; i++) {
    double a = track.stereo[2 * (track.loopBegin - count) + i], b = track.stereo[2 * (track.frames() - count) + i];
    same += a * b, one += a * a, other += b * b;
  }
  verdict.seam = same / std::sqrt(one * other);
  return verdict;
}
