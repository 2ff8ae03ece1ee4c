#include "sound/band.h"
#include "sound/instruments.h"
#include "sound/reading.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>
#include <string>

namespace sound {

namespace {

using std::string_view;

// What makes a mix clear: the tune on top, the bass beside it, everything else behind.
struct RoleMix {
  string_view roles;
  float level, space; // dB against the tune; how much goes to echo and room
};
constexpr RoleMix roleMixes[] = {
    {"mvd", 0, 0.3f}, {"u", -3, 0.35f}, {"h", -4.5f, 0.35f}, {"c", -3.5f, 0.4f},
    {"e", -6, 0.5f},  {"p", -11, 0.4f}, {"fg", -4, 0.35f},   {"bq", -0.5f, 0.03f},
};

// The chord's notes around `centre`, each as near as possible to where the last chord left it.
std::vector<int> voiceChord(const Chord& chord, int tonic, int centre, const std::vector<int>& last)
{
  std::vector<int> best;
  float bestCost = 1e9f;
  for (int lowest = centre - 9; lowest <= centre + 1; lowest++) {
    std::vector<int> voicing;
    for (int tone : chord.upper) voicing.push_back(lowest + (tonic + tone - lowest + 120) % 12);
    std::sort(voicing.begin(), voicing.end());
    if (voicing[0] != lowest) continue;
    float cost = 0, middle = 0;
    for (size_t i = 0; i < voicing.size(); i++) {
      middle += float(voicing[i]) / voicing.size();
      if (!last.empty()) cost += std::abs(voicing[i] - last[std::min(i, last.size() - 1)]);
      if (i > 0 && voicing[i] - voicing[i - 1] == 1) cost += 3;
    }
    cost += 0.8f * std::abs(middle - centre);
    if (cost < bestCost) bestCost = cost, best = voicing;
  }
  return best;
}

// A returning tune wears ornaments in every other bar: a passing note fills a third, a held note turns over
// its upper neighbour, and a whole bar's note lets two others lead on to the next.
std::vector<TuneNote> ornament(const Stretch& stretch)
{
  auto neighbour = [&](const TuneNote& note, int towards) {
    int key = note.key + towards;
    while (!stretch.inScale(key, note.begin)) key += towards;
    return key;
  };
  std::vector<TuneNote> tune;
  for (size_t i = 0; i < stretch.tune.size(); i++) {
    TuneNote note = stretch.tune[i];
    double length = note.end - note.begin, middle = note.begin + length / 2;
    int bar = int((note.begin - stretch.begin) * stretch.bars / (stretch.end - stretch.begin) + 0.001);
    bool joined = i + 1 < stretch.tune.size() && stretch.tune[i + 1].begin - note.end < 0.01;
    int leap = joined ? stretch.tune[i + 1].key - note.key : 0;
    if (bar % 2 == 1 && bar < stretch.bars - 1) {
      const TuneNote& following = stretch.tune[std::min(i + 1, stretch.tune.size() - 1)];
      double next = following.begin;
      if (length > 3.2 && next > note.begin && next - note.end < 0.6) {
        int goal = following.key, from = note.key < goal ? -1 : 1;
        int second = neighbour({next - 0.5, next, goal, false}, from);
        int first = neighbour({next - 1, next - 0.5, second, false}, from);
        tune.push_back({note.begin, next - 1, note.key, note.inChord});
        tune.push_back({next - 1, next - 0.5, first, stretch.inChord(first, next - 1)});
        note = {next - 0.5, next, second, stretch.inChord(second, next - 0.5)};
      } else if (length > 1.9) {
        tune.push_back({note.begin, middle, note.key, note.inChord});
        tune.push_back({middle, middle + 0.25, neighbour(note, 1), false});
        note.begin = middle + 0.25;
      } else if (length > 0.9 && (std::abs(leap) == 3 || std::abs(leap) == 4)) {
        tune.push_back({note.begin, middle, note.key, note.inChord});
        note = {middle, note.end, neighbour(note, leap > 0 ? 1 : -1), false};
      }
    }
    tune.push_back(note);
  }
  return tune;
}

int octaveWithinReach(string_view name, const std::vector<TuneNote>& voice, int octave = 0)
{
  int highest = 0;
  for (const TuneNote& note : voice) highest = std::max(highest, note.key);
  if (octave > 0 && highest >= 84) octave = 0; // above that it would shriek
  const Instrument* instrument = findInstrument(name);
  return instrument && highest + octave > instrument->highest ? octave - 12 : octave;
}

float strengthOf(char dynamic) { return dynamic == 'p' ? 0.5f : dynamic == 'm' ? 0.75f : 1; }

// One character of a figure and how long it is held.
struct Cell {
  char sign;
  double begin, end;
};

class Player {
public:
  explicit Player(const Song& song) : song(song) {}
  Performance run();

private:
  void play(const Part&, char role, const Chord& following);
  void playTune(const Part&, char role);
  void playCounter(const Part&);
  void playAnswers(const Part&);
  void playPad(const Part&);
  void playFigure(const Part&, string_view figure);
  void playBass(const Part&, string_view figure, const Chord& following);
  void playDrums(const Groove&, bool fillsLate);
  void hit(char drum, double beat, float force);

  std::vector<Cell> cellsOf(string_view figure) const;
  double seconds(double beat) const;
  float accent(double beat) const;
  // Softer sections are also played more gently, which dulls them. Everybody swells before a louder one, and a little
  // towards the middle of each.
  float loudness(double beat) const
  {
    float rise = std::max(0.0f, strengthOf(nextDynamic) - strengthOf(dynamic));
    double left = (now.end - beat) / song.beats; // bars
    float swell = 0.86f + 0.14f * std::sin(twoPi / 2 * float((beat - now.begin) / (now.end - now.begin)));
    return swell * (strengthOf(dynamic) + 0.6f * rise * float(std::clamp(1 - left / 2, 0.0, 1.0)));
  }
  void add(const Part&, char role, int key, double begin, double end, float force, float level = 1);

  const Song& song;
  Stretch now; // the section being played
  char dynamic = 'f', nextDynamic = 'f';
  int notes = 0;
  Performance performance;
  Dice dice{7};
};

double Player::seconds(double beat) const
{ // swing moves the second half of every beat back
  double whole = std::floor(beat + 1e-6), part = beat - whole;
  double swung = part < 0.5 ? part * 2 * song.swing : song.swing + (part - 0.5) * 2 * (1 - song.swing);
  return (whole + swung) * 60 / song.beatsPerMinute;
}

float Player::accent(double beat) const
{
  double inBar = std::fmod(beat + 1e-6, song.beats), inBeat = inBar - std::floor(inBar);
  return inBeat > 0.01 ? 0.76f : inBar < 0.01 ? 1 : inBar == 2 && song.beats == 4 ? 0.93f : 0.86f;
}

void Player::add(const Part& part, char role, int key, double begin, double end, float force, float level)
{
  const RoleMix& mix = *std::find_if(std::begin(roleMixes), std::end(roleMixes) - 1,
                                     [&](const RoleMix& m) { return m.roles.find(role) != m.roles.npos; });
  performance.events.push_back({
      .instrument = part.instrument,
      .key = key,
      .start = std::max(0.0, seconds(begin) + 0.004 * dice.noise()), // nobody is quite on time
      .seconds = float(seconds(end) - seconds(begin)),
      .force = force * loudness(begin),
      .level = level * loudness(begin) * (1 + 0.07f * dice.noise()) * std::pow(10.0f, (part.level + mix.level) / 20),
      .pan = part.pan,
      .space = mix.space,
      .wide = role == 'p',
      .take = role == 'p' ? 0 : ++notes % 2, // in held chords nobody would notice
      .role = role,
      .inChord = now.inChord(key, begin),
  });
}

// Whoever accompanies it takes the next chord note, or a third, below.
void Player::playTune(const Part& part, char role)
{
  const std::vector<TuneNote> tune = role == 'v' ? ornament(now) : now.tune;
  int octave = octaveWithinReach(part.instrument, tune, role == 'd' ? -12 : role == 'u' ? 12 : 0);
  for (size_t i = 0; i < tune.size(); i++) {
    const TuneNote& note = tune[i];
    int key = note.key + octave;
    if (role == 'h') {
      key -= 3;
      while (!(note.inChord ? now.inChord(key, note.begin) : now.inScale(key, note.begin))) --key;
    }
    float stress = accent(note.begin);
    bool repeats = i + 1 < tune.size() && tune[i + 1].key == note.key;
    double gap = repeats ? std::min(0.12, 0.3 * (note.end - note.begin)) : 0.02;
    add(part, role, key, note.begin, note.end - gap, 0.55f + 0.45f * stress, 0.8f + 0.2f * stress);
  }
}

// Where none is written: long notes below the tune that move by the smallest steps and keep clear of what it holds.
void Player::playCounter(const Part& part)
{
  int octave = octaveWithinReach(part.instrument, now.second);
  for (const TuneNote& note : now.second)
    add(part, 'c', note.key + octave, note.begin, note.end - 0.03, 0.5f + 0.3f * accent(note.begin));
  if (!now.second.empty()) return;

  double half = song.beats == 4 ? 2 : song.beats;
  std::vector<TuneNote> line;
  int last = part.centre;
  for (double begin = now.begin; begin < now.end - 0.01; begin += half) {
    double end = begin + half;
    const Chord& chord = now.chordAt(begin);
    int best = last;
    float bestCost = 1e9f;
    for (int key = part.centre - 8; key <= part.centre + 8; key++) {
      auto is = [&](int tone) { return (key - now.tonic - tone + 120) % 12 == 0; };
      if (std::none_of(chord.upper.begin(), chord.upper.end(), is)) continue;
      float cost = std::abs(key - last) + 0.25f * std::abs(key - part.centre);
      if (key == last) cost += 2.5f; // a line that moves
      if (is(chord.tones[1])) cost -= 1.5f; // and tells major from minor
      for (const TuneNote& note : now.tune) {
        float overlap = float(std::min(note.end, end) - std::max(note.begin, begin));
        if (overlap <= 0) continue;
        int apart = std::abs(note.key - key) % 12;
        cost += overlap * (apart == 0 ? 1 : apart == 1 || apart == 11 ? 6 : 0);
        if (note.key < key + 3) cost += 3 * overlap;
      }
      if (cost < bestCost) bestCost = cost, best = key;
    }
    if (!line.empty() && line.back().key == best) line.back().end = end;
    else line.push_back({begin, end, best, true});
    last = best;
  }
  for (const TuneNote& note : line) add(part, 'c', note.key, note.begin, note.end - 0.03, 0.7f);
}

// Where the tune holds or rests for long, a few chord notes climb through the gap.
void Player::playAnswers(const Part& part)
{
  for (size_t i = 0; i < now.tune.size(); i++) {
    double next = i + 1 < now.tune.size() ? now.tune[i + 1].begin : now.end;
    double begin = std::ceil((now.tune[i].begin + 1) * 2 - 0.01) / 2;
    if (next - begin < 1.45) continue;
    auto voicing = voiceChord(now.chordAt(begin), now.tonic, part.centre, {});
    int size = int(voicing.size()), notes = std::min(4, int((next - begin) * 2 + 0.01));
    for (int n = 0; n < notes; ++n)
      add(part, 'e', voicing[n % size] + 12 * (n / size), begin + 0.5 * n, begin + 0.5 * n + 0.5, 0.55f + 0.08f * n);
  }
}

// One chord melts into the next.
void Player::playPad(const Part& part)
{
  std::vector<int> voicing;
  for (const ChordSpan& span : now.chords) {
    voicing = voiceChord(span.chord, now.tonic, part.centre, voicing);
    for (int key : voicing) add(part, 'p', key, span.begin, span.end + 0.1, 0.6f);
  }
}

std::vector<Cell> Player::cellsOf(string_view figure) const
{
  std::vector<Cell> cells;
  auto bars = split(figure, ' ');
  for (int bar = 0; bar < now.bars; bar++) {
    string_view signs = bars.at(bar % bars.size());
    double length = double(song.beats) / signs.size(), begin = now.begin + bar * song.beats;
    for (size_t i = 0; i < signs.size(); i++) {
      if (signs[i] == '-' && i > 0) cells.back().end += length;
      else cells.push_back({signs[i], begin + i * length, begin + (i + 1) * length});
    }
  }
  std::erase_if(cells, [](const Cell& cell) { return cell.sign == '.'; });
  return cells;
}

void Player::playFigure(const Part& part, string_view figure)
{
  std::vector<int> voicing;
  const Chord* voiced = nullptr;
  const Instrument* instrument = findInstrument(part.instrument);
  double later = instrument && instrument->strummed ? 0.012 * song.beatsPerMinute / 60 : 0;
  for (const Cell& cell : cellsOf(figure)) {
    const Chord& chord = now.chordAt(cell.begin);
    if (&chord != voiced) voicing = voiceChord(chord, now.tonic, part.centre, voicing), voiced = &chord;
    float stress = accent(cell.begin), force = 0.35f + 0.4f * stress;
    int n = cell.sign - '1', size = int(voicing.size());
    if (cell.sign == 'x' || cell.sign == 'o') {
      float touch = cell.sign == 'x' ? 1 : 0.65f;
      double begin = cell.begin;
      bool isUp = cell.begin - std::floor(cell.begin + 0.01) > 0.1; // hands go down on a beat, up between two
      if (isUp) std::ranges::reverse(voicing);
      for (int key : voicing) {
        add(part, 'f', key, begin, cell.end - 0.02, force * touch, 0.75f * touch);
        begin += later;
      }
      if (isUp) std::ranges::reverse(voicing);
    } else {
      add(part, 'f', voicing.at(n % size) + 12 * (n / size), cell.begin, cell.end - 0.02, force,
          0.75f + 0.25f * stress);
    }
  }
}

void Player::playBass(const Part& part, string_view figure, const Chord& following)
{
  auto nearCentre = [&](int pitch) { return part.centre - 6 + (now.tonic + pitch - part.centre + 126) % 12; };
  const Chord* last = nullptr;
  for (const Cell& cell : cellsOf(figure)) {
    const Chord& chord = now.chordAt(cell.begin);
    int root = nearCentre(chord.bass);
    int key = root;
    Step step;
    if (&chord != last) { // a new chord is heard from its root
      last = &chord;
    } else if (cell.sign == 'n') {
      int target = nearCentre((cell.begin + 1.01 < now.end ? now.chordAt(cell.begin + 1.01) : following).bass);
      key = target > root ? target - 1 : target < root ? target + 1 : root - 5;
    } else if (readStep(cell.sign, step)) {
      // Over another note in the bass only that note and its octave are safe.
      bool inverted = (chord.bass - chord.tones[0]) % 12 != 0;
      key += inverted ? 12 * (step.degree / 7)
                      : pitchOf({chord.letter + step.degree}, chord.scale) - pitchOf({chord.letter}, chord.scale);
    }
    float stress = accent(cell.begin);
    add(part, 'b', key, cell.begin, cell.end - 0.03, 0.5f + 0.35f * stress, 0.85f + 0.15f * stress);
  }
}

void Player::hit(char drum, double beat, float force)
{
  float pan = drum == 'H' || drum == 'O' || drum == 'T' ? 0.3f : drum == 'r' || drum == 'B' || drum == 't' ? -0.3f : 0;
  force *= loudness(beat);
  performance.events.push_back({.instrument = "",
                                .key = drum,
                                .start = std::max(0.0, seconds(beat) + 0.002 * dice.noise()),
                                .force = force,
                                .level = force * std::pow(10.0f, song.drumLevel / 20),
                                .pan = pan,
                                .space = 0.07f,
                                .take = force < 0.45f});
}

// Every other fill waits for the middle of its bar.
void Player::playDrums(const Groove& groove, bool fillsLate)
{
  auto play = [&](string_view rows, double begin, double end) { // in bars
    double first = std::floor(begin);
    for (string_view row : split(rows, ' ')) {
      string_view cells = row.substr(1);
      for (size_t i = 0; i < cells.size(); i++) {
        float force = cells[i] == 'X' ? 1 : cells[i] == 'x' ? 0.75f : cells[i] == 'o' ? 0.4f : 0;
        double at = first + double(i) / double(cells.size());
        if (force > 0 && at >= begin && at < end)
          hit(row[0], now.begin + at * song.beats, force * (0.92f + 0.08f * dice.noise()));
      }
    }
  };
  for (int bar = 0; bar < now.bars; bar++) {
    bool fills = bar == now.bars - 1 && !groove.fill.empty();
    double fill = !fills ? bar + 1 : fillsLate ? bar + 0.5 : bar;
    play(groove.beat, bar, fill);
    if (fills) play(groove.fill, fill, bar + 1);
  }
}

void Player::play(const Part& part, char role, const Chord& following)
{
  size_t bar = std::min(part.figure.find('|'), part.figure.size());
  string_view first = part.figure.substr(0, bar), second = part.figure.substr(std::min(bar + 1, part.figure.size()));
  switch (role) {
  case 'm':
  case 'v':
  case 'u':
  case 'd':
  case 'h': return playTune(part, role);
  case 'c': return playCounter(part);
  case 'e': return playAnswers(part);
  case 'p': return playPad(part);
  case 'f': return playFigure(part, first);
  case 'g': return playFigure(part, second);
  case 'b': return playBass(part, first, following);
  case 'q': return playBass(part, second, following);
  case '.': return;
  default: throw std::invalid_argument(std::string("no role ") + role);
  }
}

Performance Player::run()
{
  std::vector<Stretch> stretches;
  for (char name : song.form) {
    auto section =
        std::find_if(song.sections.begin(), song.sections.end(), [&](const Section& s) { return s.name == name; });
    if (section == song.sections.end()) throw std::invalid_argument(std::string("no section ") + name);
    stretches.push_back(readSection(song, *section, stretches.empty() ? 0 : stretches.back().end));
  }
  performance.opening = seconds(stretches.at(song.opening).begin);
  performance.length = seconds(stretches.back().end);
  auto dynamicOf = [&](size_t section) { return song.dynamics.empty() ? 'f' : song.dynamics.at(section); };
  performance.loudness = 0;

  for (size_t i = 0; i < stretches.size(); i++) {
    now = stretches[i];
    size_t next = i + 1 < stretches.size() ? i + 1 : size_t(song.opening);
    dynamic = dynamicOf(i), nextDynamic = dynamicOf(next);
    performance.loudness += strengthOf(dynamic) * float((now.end - now.begin) / stretches.back().end);
    const Chord& following = stretches[next].chords[0].chord;
    for (const Part& part : song.parts) play(part, part.plan.at(i), following);
    char groove = song.drums.empty() ? '.' : song.drums.at(i);
    if (groove != '.') playDrums(song.grooves.at(groove >= 'A' ? groove - 'A' : groove - '1'), i % 2 == 1);
    if (groove >= 'A') hit('C', now.begin, 0.6f);
  }
  std::stable_sort(performance.events.begin(), performance.events.end(),
                   [](const Event& a, const Event& b) { return a.start < b.start; });
  return std::move(performance);
}

}

Performance perform(const Song& song) { return Player(song).run(); }

}
