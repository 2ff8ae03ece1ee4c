#include "sound/reading.h"

#include <algorithm>
#include <stdexcept>
#include <string>

namespace sound {

using std::string_view;

namespace {

constexpr std::array<int, 7> scales[] = {
    {0, 2, 4, 5, 7, 9, 11}, // major
    {0, 2, 3, 5, 7, 8, 10}, // minor
    {0, 2, 3, 5, 7, 9, 10}, // dorian
    {0, 1, 4, 5, 7, 8, 10}, // hijaz
    {0, 1, 3, 5, 7, 8, 10}, // phrygian
};

bool holds(const auto& pitches, int pitch)
{
  return std::any_of(pitches.begin(), pitches.end(), [&](int p) { return (pitch - p + 120) % 12 == 0; });
}

Chord readChord(string_view word, Mode mode)
{
  string_view whole = word;
  int shift = 0;
  for (; word.starts_with('b') || word.starts_with('#'); word.remove_prefix(1)) shift += word[0] == '#' ? 1 : -1;
  struct Numeral {
    string_view major, minor;
    int step;
  };
  constexpr Numeral numerals[] = {{"VII", "vii", 6}, {"III", "iii", 2}, {"VI", "vi", 5}, {"IV", "iv", 3},
                                  {"II", "ii", 1},   {"V", "v", 4},     {"I", "i", 0}};
  auto numeral = std::find_if(std::begin(numerals), std::end(numerals),
                              [&](const Numeral& n) { return word.starts_with(n.major) || word.starts_with(n.minor); });
  if (numeral == std::end(numerals)) throw std::invalid_argument("no chord: " + std::string(whole));
  bool minor = word.starts_with(numeral->minor);
  word.remove_prefix(numeral->major.size());
  size_t slash = std::min(word.find('/'), word.size());
  string_view kind = word.substr(0, slash);

  Chord chord{.letter = numeral->step, .scale = scales[size_t(mode)]};
  int root = chord.scale[numeral->step] + shift;
  bool diminished = kind.starts_with("o"), suspended = kind.starts_with("sus"), seventh = kind.ends_with("7");
  int third = suspended ? 5 : minor || diminished ? 3 : 4;
  chord.tones = {root, root + third, root + (diminished ? 6 : 7)};
  if (seventh) chord.tones.push_back(root + (kind.starts_with("M") ? 11 : diminished ? 9 : 10));

  // The chord bends the scale: every letter it uses takes its pitch, in the nearest octave.
  for (size_t i = 0; i < chord.tones.size(); i++) {
    if (i == 1 && suspended) continue;
    int& old = chord.scale[(numeral->step + 2 * i) % 7];
    old += (chord.tones[i] - old + 66) % 12 - 6;
  }
  if (kind.ends_with("6")) chord.tones.push_back(root + 9);
  chord.upper.assign(chord.tones.begin() + (chord.tones.size() > 3), chord.tones.end());
  chord.bass = slash < word.size() ? chord.scale.at(size_t(word[slash + 1] - '1')) : root;
  return chord;
}

// The voices win: a chord note a semitone below one of their notes would grate and gives way. The third tells
// major from minor; it only yields to long notes.
void clearWay(Stretch& stretch)
{
  for (ChordSpan& span : stretch.chords) {
    std::vector<int>& upper = span.chord.upper;
    const std::vector<int>& tones = span.chord.tones;
    for (const auto* voice : {&stretch.tune, &stretch.second})
      for (const TuneNote& note : *voice) {
        double overlap = std::min(note.end, span.end) - std::max(note.begin, span.begin);
        auto grates = std::find_if(upper.begin(), upper.end(),
                                   [&](int tone) { return (note.key - stretch.tonic - tone + 119) % 12 == 0; });
        if (grates == upper.end() || overlap < (*grates == tones[1] ? 1.4 : 0.45)) continue;
        if (tones.size() > 3 && *grates == tones[3]) *grates -= 2; // a seventh becomes a sixth
        else if (upper.size() > 2) upper.erase(grates);
      }
  }
}

}

std::vector<string_view> split(string_view text, char by)
{
  std::vector<string_view> words;
  while (!text.empty()) {
    size_t end = std::min(text.find(by), text.size());
    if (end > 0) words.push_back(text.substr(0, end));
    text.remove_prefix(std::min(end + 1, text.size()));
  }
  return words;
}

bool readStep(char c, Step& step)
{
  constexpr string_view sharps = "!@#$%^";
  if (c >= '1' && c <= '9') step = {c - '1', 0};
  else if (c >= 'a' && c <= 'g') step = {c - 'a' + 7, 0};
  else if (c >= 'A' && c <= 'G') step = {c - 'A' - 7, 0};
  else if (size_t at = sharps.find(c); at != sharps.npos) step = {int(at), 1};
  else return false;
  return true;
}

int pitchOf(Step step, const std::array<int, 7>& scale)
{
  int letter = (step.degree + 70) % 7;
  return scale[letter] + 12 * ((step.degree - letter) / 7) + step.sharp;
}

const Chord& Stretch::chordAt(double beat) const
{
  for (const ChordSpan& span : chords)
    if (beat < span.end - 1e-6) return span.chord;
  return chords.back().chord;
}

bool Stretch::inChord(int key, double beat) const { return holds(chordAt(beat).tones, key - tonic); }
bool Stretch::inScale(int key, double beat) const { return holds(chordAt(beat).scale, key - tonic); }

Stretch readSection(const Song& song, const Section& section, double begin)
{
  Stretch stretch{.begin = begin, .end = begin, .tonic = song.tonic + section.lift};
  for (string_view bar : split(section.chords, ' ')) {
    auto words = split(bar, ',');
    double length = double(song.beats) / words.size();
    for (size_t i = 0; i < words.size(); ++i)
      stretch.chords.push_back(
          {stretch.end + i * length, stretch.end + (i + 1) * length, readChord(words[i], song.mode)});
    stretch.end += song.beats;
    ++stretch.bars;
  }

  auto read = [&](string_view line) {
    std::vector<TuneNote> notes;
    auto bars = split(line, ' ');
    if (!bars.empty() && int(bars.size()) != stretch.bars)
      throw std::invalid_argument(std::string("section ") + section.name + ": tune and chords differ in length");
    for (size_t bar = 0; bar < bars.size(); bar++) {
      double cell = double(song.beats) / bars[bar].size();
      for (size_t i = 0; i < bars[bar].size(); i++) {
        double at = begin + bar * song.beats + i * cell;
        Step step;
        if (readStep(bars[bar][i], step)) {
          int key = stretch.tonic + pitchOf(step, stretch.chordAt(at).scale);
          notes.push_back({at, at + cell, key, stretch.inChord(key, at)});
        } else if (bars[bar][i] == '-' && !notes.empty()) {
          notes.back().end = at + cell;
        }
      }
    }
    return notes;
  };
  stretch.tune = read(section.tune);
  stretch.second = read(section.second);
  clearWay(stretch);
  return stretch;
}

}
