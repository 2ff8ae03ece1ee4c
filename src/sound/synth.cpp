#include "sound/synth.h"

#include <algorithm>
#include <cmath>

namespace sound {

uint32_t Dice::next()
{
  state ^= state << 13;
  state ^= state >> 17;
  state ^= state << 5;
  return state;
}

namespace {

constexpr int cycleBits = 10, cycleSize = 1 << cycleBits;
// A phase is a whole turn in 32 bits: the top ones pick the point of the cycle, the rest lie between two.
constexpr float wholePhase = 4294967296.0f;

const std::array<float, cycleSize>& sineTable()
{
  static auto table = [] {
    std::array<float, cycleSize> sine;
    for (int i = 0; i < cycleSize; i++) sine[i] = std::sin(twoPi * i / cycleSize);
    return sine;
  }();
  return table;
}

float cents(float amount) { return std::exp2(amount / 1200); }

struct CyclePoint {
  float dull, extra; // the held tone, and what the attack adds to it
};

// One cycle as the sum of its harmonics below the top of hearing. Formants sit at fixed frequencies, so
// the instrument keeps its body from low notes to high ones.
std::vector<CyclePoint> drawCycle(const Wave& wave, float hertz)
{
  std::vector<CyclePoint> cycle(cycleSize + 1);
  const auto& sine = sineTable();
  int harmonics = std::max(1, int(0.45f * rate / hertz));
  for (int n = 1; n <= std::min(harmonics, cycleSize / 4); n++) {
    float f = n * hertz;
    float level = std::pow(float(n), -wave.slope) * (n % 2 ? 1 : wave.even);
    float body = 1;
    for (const Formant& formant : wave.body) {
      float away = (f - formant.hertz) / formant.width;
      body += formant.gain / (1 + away * away);
    }
    level *= body;
    auto passed = [&](float cut) { return 1 / (1 + std::pow(f / std::max(cut, 1.5f * hertz), 3.0f)); };
    float dull = level * passed(wave.dull), extra = level * passed(wave.bright) - dull;
    if (dull + std::abs(extra) < 0.0004f) {
      if (f > 4 * wave.bright) break;
      continue;
    }
    for (int i = 0, at = 0; i < cycleSize; ++i, at = (at + n) % cycleSize) {
      cycle[i].dull += dull * sine[at];
      cycle[i].extra += extra * sine[at];
    }
  }
  cycle[cycleSize] = cycle[0];
  return cycle;
}

void fadeOut(Samples& sound, float seconds)
{
  size_t tail = std::min(sound.size(), size_t(seconds * rate));
  for (size_t i = 0; i < tail; i++) {
    float left = float(i) / tail;
    sound[sound.size() - 1 - i] *= left * left;
  }
}

// The amplifier: soft clipping, then the loudspeaker box that takes the fizz away.
void distort(Samples& sound, float drive)
{
  float low = 0, lower = 0, rumble = 0;
  for (float& s : sound) {
    float x = s * drive;
    float clipped = x / std::sqrt(1 + x * x);
    low += 0.5f * (clipped - low);
    lower += 0.5f * (low - lower);
    rumble += 0.015f * (lower - rumble);
    s = lower - rumble;
  }
}

}

Samples play(const Wave& wave, const Note& note)
{
  const std::vector<CyclePoint> cycle = drawCycle(wave, note.hertz);
  float held = std::max(note.seconds, wave.attack);
  Samples sound(size_t((held + wave.release) * rate));
  Dice dice(note.seed());

  constexpr float toPart = 1.0f / (1u << (32 - cycleBits));
  int players = wave.players;
  std::array<uint32_t, 8> phase{};
  std::array<float, 8> tuning{}, strength{};
  for (int p = 0; p < players; p++) {
    phase[p] = players == 1 ? 0 : dice.next();
    // One leads, in tune, and the others stay behind: equals would silence each other again and again.
    float place = p == 0 ? 0 : p % 2 ? 1 : -1;
    strength[p] = p == 0 || wave.power ? 1 : 0.35f;
    constexpr float powerChord[] = {1, 1.4983f, 2};
    tuning[p] = note.hertz / rate * (wave.power ? powerChord[p % 3] : 1) *
                cents(wave.spread * place + (players > 1 ? dice.noise() : 0));
  }

  // Pitch, brightness and loudness move slowly: they are set every few samples and joined by lines. No
  // player holds them quite steady, and a tone that does sounds dead.
  constexpr size_t stepSize = 32;
  float vibratoPhase = dice.unit();
  float volume = 0, extra = 0, air = 0, airLow = 0, unsteady = 0;
  for (size_t begin = 0; begin < sound.size(); begin += stepSize) {
    size_t end = std::min(begin + stepSize, sound.size());
    float t = float(end) / rate;
    float rise = std::min(t / wave.attack, 1.0f);
    float loudness = rise * (2 - rise) * (wave.sustain + (1 - wave.sustain) * std::exp(-t / wave.settle));
    if (t > held) {
      float left = std::max(0.0f, 1 - (t - held) / wave.release);
      loudness *= left * left;
    }
    unsteady += 0.03f * (dice.noise() - unsteady);
    loudness *= 1 + 0.6f * unsteady;
    float vibrato = std::sin(twoPi * (5.4f * t + vibratoPhase)) * std::clamp((t - 0.18f) * 4, 0.0f, 1.0f);
    float brightness = note.force * rise * std::exp(-t / wave.brightTime) + unsteady + 0.004f * wave.vibrato * vibrato;
    float bend = cents(wave.vibrato * vibrato + 40 * unsteady - wave.scoop * std::exp(-t * 30));
    float volumeStep = (loudness / std::sqrt(float(players)) - volume) / (end - begin);
    float extraStep = (brightness - extra) / (end - begin);
    for (int p = 0; p < players; p++) {
      const uint32_t advance = uint32_t(tuning[p] * bend * wholePhase), first = phase[p];
      const float loud = strength[p] * volume, louder = strength[p] * volumeStep;
      for (size_t i = begin; i < end; i++) {
        const uint32_t n = uint32_t(i - begin), at = first + n * advance;
        const CyclePoint *a = &cycle[at >> (32 - cycleBits)], *b = a + 1;
        float part = float(int32_t(at & ((1u << (32 - cycleBits)) - 1))) * toPart;
        float e = extra + n * extraStep;
        float from = a->dull + e * a->extra, to = b->dull + e * b->extra;
        sound[i] += (loud + n * louder) * (from + part * (to - from));
      }
      phase[p] = first + uint32_t(end - begin) * advance;
    }
    volume += volumeStep * (end - begin);
    extra += extraStep * (end - begin);
    if (wave.breath > 0) {
      float puff = wave.breath * loudness * (1 + 3 * std::exp(-t * 25));
      float tone = std::min(0.9f, note.hertz * 2 * twoPi / rate);
      for (size_t i = begin; i < end; i++) {
        air += tone * (dice.noise() - air);
        airLow += 0.25f * tone * (air - airLow);
        sound[i] += puff * (air - airLow);
      }
    }
  }
  if (wave.drive > 0) distort(sound, wave.drive);
  return sound;
}

Samples play(const Struck& struck, const Note& note)
{
  constexpr int most = 24;
  alignas(32) std::array<float, most> now{}, before{}, turn{}, fade{};
  float pitchFade = std::pow(440 / note.hertz, 0.45f);
  int count = 0;
  float ring = 0.05f;
  for (const Partial& partial : struck.partials) {
    float f = note.hertz * partial.ratio;
    if (f > 0.45f * rate || count == most) continue;
    float seconds = partial.seconds * pitchFade;
    float keep = std::pow(0.001f, 1 / (seconds * rate));
    float angle = twoPi * f / rate;
    float level = partial.level * std::pow(note.force, 0.5f * std::log2(1 + partial.ratio));
    turn[count] = 2 * keep * std::cos(angle);
    fade[count] = -keep * keep;
    before[count] = -level * std::sin(angle) / keep; // starts at zero, rising
    ring = std::max(ring, seconds);
    ++count;
  }
  int lanes = (count + 7) / 8 * 8;

  bool damped = struck.damp > 0 && note.seconds + struck.damp < ring;
  Samples sound(size_t((damped ? note.seconds + struck.damp : ring) * rate));
  for (float& s : sound) {
    float sum = 0;
    for (int p = 0; p < lanes; p++) {
      float next = turn[p] * now[p] + fade[p] * before[p];
      before[p] = now[p];
      now[p] = next;
      sum += next;
    }
    s = sum;
  }

  if (struck.knock > 0) {
    Dice dice(note.seed());
    float low = 0, level = struck.knock * note.force;
    for (size_t i = 0; i < std::min<size_t>(sound.size(), rate / 30); ++i, level *= 0.995f) {
      low += 0.35f * (dice.noise() - low);
      sound[i] += low * level;
    }
  }
  if (struck.tremolo > 0)
    for (size_t i = 0; i < sound.size(); ++i)
      sound[i] *= 1 - struck.tremolo * (0.5f - 0.5f * std::cos(twoPi * 5 * i / rate));
  fadeOut(sound, damped ? struck.damp : 0.03f);
  return sound;
}

Samples play(const Plucked& pluck, const Note& note)
{
  // Each trip round the string a low-pass takes a little of the top away: as much as makes 2000 Hz fade
  // in `topSeconds`. It delays the wave, and the line is that much shorter.
  float kept = std::pow(0.001f, 1 / (pluck.topSeconds * note.hertz));
  float q = (1 / (kept * kept) - 1) / (4 * std::pow(std::sin(twoPi / 2 * 2000 / rate), 2.0f));
  float pass = (std::sqrt(1 + 4 * q) - 1) / (2 * q);
  float angle = twoPi * note.hertz / rate;
  float delay = std::atan2((1 - pass) * std::sin(angle), 1 - (1 - pass) * std::cos(angle)) / angle;
  float period = rate / note.hertz - delay;
  int size = int(period - 0.5f);
  // An all-pass makes up for what is no whole sample. Unlike a mean of two samples it leaves the top alone, which would
  // fade faster in some notes than in others.
  float rest = period - size, bend = (1 - rest) / (1 + rest);

  Dice dice(note.seed());
  Samples line(size);
  // A string that is pulled aside at one point and let go swings in a square wave as wide as the shorter side, which
  // decides its harmonics. The finger softens the corners and adds a little noise.
  float soft = 1 - std::exp(-twoPi * pluck.tone * (0.4f + 0.75f * note.force) / rate);
  float low = 0, lower = 0, side = pluck.place * size;
  for (int round = 0; round < 2; ++round)
    for (int i = 0; i < size; i++) {
      float let = std::clamp(side - i, 0.0f, 1.0f) - pluck.place;
      low += soft * (let + 0.2f * dice.noise() - low);
      lower += soft * (low - lower);
      line[i] = lower;
    }

  float ring = pluck.seconds * std::pow(440 / note.hertz, 0.5f);
  float keep = std::pow(0.001f, 1 / (ring * note.hertz));
  bool damped = pluck.damp > 0 && note.seconds + pluck.damp < ring;
  Samples sound(size_t((damped ? note.seconds + pluck.damp : ring) * rate));
  int at = 0;
  float smooth = 0, drift = 0, came = 0, went = 0;
  for (float& s : sound) {
    went = bend * (line[at] - went) + came;
    came = line[at];
    float x = went;
    if (pluck.buzz > 0 && x > 0) x /= 1 + pluck.buzz * x;
    smooth += pass * (x - smooth);
    line[at] = keep * smooth;
    if (++at == size) at = 0;
    drift += 0.004f * (smooth - drift);
    s = smooth - drift;
  }
  fadeOut(sound, damped ? pluck.damp : 0.05f);
  return sound;
}

Samples play(const Fm& fm, const Note& note)
{
  Samples sound(size_t((note.seconds + fm.release) * rate));
  const auto& sine = sineTable();
  auto wave = [&](uint32_t phase) { return sine[phase >> (32 - cycleBits)]; };
  for (const FmPair& pair : fm.pairs) {
    if (pair.level == 0) continue;
    const uint32_t step = uint32_t(note.hertz / rate * wholePhase),
                   faster = uint32_t(int64_t(note.hertz / rate * pair.ratio * wholePhase));
    float depthKeep = std::exp(-1 / (pair.depthTime * rate)), keep = std::exp(-1 / (pair.fade * rate));
    float depth = pair.depth * note.force / twoPi * (wholePhase / 256), level = pair.level;
    uint32_t carrier = 0, modulator = 0;
    for (float& s : sound) {
      s += level * wave(carrier + 256u * uint32_t(int32_t(depth * wave(modulator))));
      carrier += step;
      modulator += faster;
      depth *= depthKeep;
      level *= keep;
    }
  }
  size_t rise = std::min(sound.size(), size_t(fm.attack * rate));
  for (size_t i = 0; i < rise; i++) sound[i] *= float(i) / rise;
  fadeOut(sound, fm.release);
  return sound;
}

float loudnessOf(const Samples& sound, float within)
{
  constexpr size_t window = rate * 3 / 20;
  float rumble = 0, last = 0, energy = 0, loudest = 0;
  size_t most = std::min(sound.size(), size_t(within * rate));
  std::vector<float> power(most);
  for (size_t i = 0; i < most; i++) {
    rumble += 0.02f * (sound[i] - rumble);
    float x = sound[i] - rumble, weighed = x - 0.35f * last;
    last = x;
    power[i] = weighed * weighed;
    energy += power[i];
    if (i >= window) energy -= power[i - window];
    loudest = std::max(loudest, energy);
  }
  return std::sqrt(loudest / window);
}

Recording inBothEars(const Samples& sound)
{
  Recording recording{{}, 0, rate};
  recording.stereo.reserve(sound.size() * 2);
  for (float sample : sound) recording.stereo.insert(recording.stereo.end(), 2, int16_t(32767 * sample));
  return recording;
}

}
