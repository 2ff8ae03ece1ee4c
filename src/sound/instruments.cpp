#include "sound/instruments.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>
#include <string>
#include <unordered_map>

namespace sound {

namespace {

// Hammered strings are slightly stiff: the partials climb above the harmonics. A second, detuned string
// under the lowest ones makes the tone breathe.
Struck piano(float softness)
{
  Struck struck{.knock = 0.25f, .damp = 0.25f};
  for (int n = 1; n <= 12; n++) {
    float ratio = n * std::sqrt(1 + 0.0004f * n * n);
    float level = std::pow(float(n), -softness) * (0.25f + std::abs(std::sin(twoPi / 2 * n / 7.3f)));
    float seconds = 4.5f / std::pow(float(n), 0.7f);
    struck.partials.push_back({ratio, level, seconds});
    if (n <= 4) struck.partials.push_back({ratio * 1.0007f, 0.6f * level, seconds * 1.4f});
  }
  return struck;
}

// clang-format off
const std::vector<Instrument>& orchestra() // after the voice: how high it reaches, and whether it is strummed
{
  static const std::vector<Instrument> instruments = {
      // Winds
      {"flute", Wave{.slope = 1.5f, .dull = 2800, .bright = 6000, .attack = 0.05f, .release = 0.12f,
        .vibrato = 14, .scoop = 20, .breath = 0.14f}},
      {"ocarina", Wave{.slope = 2.6f, .even = 0.3f, .dull = 2000, .bright = 4000, .attack = 0.035f, .release = 0.1f,
        .vibrato = 12, .scoop = 35, .breath = 0.09f}},
      {"panpipe", Wave{.slope = 2.2f, .even = 0.4f, .dull = 2200, .bright = 5000, .attack = 0.04f, .release = 0.12f,
        .sustain = 0.65f, .vibrato = 8, .scoop = 30, .breath = 0.3f}},
      {"clarinet", Wave{.slope = 1.1f, .even = 0.12f, .dull = 2300, .bright = 4000, .attack = 0.04f, .release = 0.09f,
        .vibrato = 6}},
      {"oboe", Wave{.slope = 0.9f, .dull = 3200, .bright = 4800, .body = {{{1100, 350, 2.5f}, {2700, 500, 1}}},
        .attack = 0.04f, .release = 0.09f, .vibrato = 14}},
      {"bassoon", Wave{.slope = 1.0f, .dull = 1800, .bright = 3200, .body = {{{480, 150, 2.5f}, {1100, 300, 1}}},
        .attack = 0.035f, .release = 0.08f, .vibrato = 6}, 72},
      {"harmonica", Wave{.slope = 0.9f, .dull = 2200, .bright = 3200, .body = {{{1500, 500, 1.5f}}}, .players = 2,
        .spread = 5, .attack = 0.05f, .vibrato = 10}},
      // Brass
      {"trumpet", Wave{.slope = 0.6f, .dull = 3000, .bright = 7000, .brightTime = 0.35f,
        .body = {{{1250, 500, 1.2f}}}, .attack = 0.035f, .release = 0.1f, .vibrato = 10, .scoop = 25}, 84},
      {"mutedTrumpet", Wave{.slope = 0.7f, .dull = 2600, .bright = 3600, .body = {{{1700, 350, 3}, {3000, 500, 1}}},
        .attack = 0.04f, .release = 0.1f, .vibrato = 16, .scoop = 30}, 84},
      {"horn", Wave{.slope = 1.1f, .dull = 1300, .bright = 3200, .brightTime = 0.5f, .body = {{{450, 200, 1.2f}}},
        .players = 2, .spread = 4, .attack = 0.06f, .release = 0.16f, .vibrato = 5, .scoop = 20}, 77},
      {"brass", Wave{.slope = 0.8f, .dull = 2200, .bright = 6500, .brightTime = 0.3f, .body = {{{1100, 500, 1}}},
        .players = 3, .spread = 7, .attack = 0.03f, .release = 0.1f, .vibrato = 5, .scoop = 25}, 84},
      // Strings and voices
      {"violin", Wave{.slope = 0.9f, .dull = 3600, .bright = 6500, .body = {{{480, 120, 1}, {1200, 400, 0.8f}, {2700,
        700, 0.8f}}}, .players = 2, .spread = 3, .attack = 0.07f, .release = 0.15f, .vibrato = 20}},
      {"cello", Wave{.slope = 0.95f, .dull = 2300, .bright = 4500, .body = {{{230, 80, 1}, {600, 250, 0.8f}}},
        .players = 2, .spread = 3, .attack = 0.08f, .release = 0.18f, .vibrato = 14}, 76},
      {"strings", Wave{.slope = 0.95f, .dull = 3400, .bright = 6000, .brightTime = 0.5f,
        .body = {{{500, 200, 0.6f}, {2400, 900, 0.6f}}}, .players = 3, .spread = 9, .attack = 0.14f, .release = 0.35f,
        .sustain = 0.9f, .vibrato = 7}},
      {"bowed", Wave{.slope = 0.9f, .dull = 3000, .bright = 7500, .brightTime = 0.12f,
        .body = {{{500, 200, 0.6f}, {2400, 900, 0.8f}}}, .players = 3, .spread = 8, .attack = 0.025f, .release = 0.1f,
        .sustain = 0.6f, .settle = 0.1f}},
      {"choir", Wave{.slope = 1.3f, .dull = 4000, .bright = 4000, .body = {{{700, 130, 5}, {1100, 160, 3}, {2600, 300,
        2}}}, .players = 3, .spread = 12, .attack = 0.16f, .release = 0.4f, .vibrato = 12}, 81},
      {"hum", Wave{.slope = 1.8f, .dull = 1400, .bright = 1400, .body = {{{350, 110, 4}, {850, 160, 1.5f}}},
        .players = 3, .spread = 10, .attack = 0.18f, .release = 0.4f, .vibrato = 12}},
      // Keys and old machines
      {"organ", Wave{.slope = 0.55f, .even = 1.3f, .dull = 2400, .bright = 3200, .brightTime = 0.08f, .players = 2,
        .spread = 4, .attack = 0.015f, .release = 0.12f, .sustain = 1}},
      {"accordion", Wave{.slope = 0.8f, .dull = 2200, .bright = 2600, .players = 2, .spread = 9, .attack = 0.04f,
        .release = 0.08f, .sustain = 0.9f}},
      {"square", Wave{.slope = 1.0f, .even = 0.05f, .dull = 2600, .bright = 6000, .brightTime = 0.15f,
        .attack = 0.006f, .release = 0.08f, .sustain = 0.6f, .vibrato = 12}},
      {"softLead", Wave{.slope = 1.3f, .even = 0.5f, .dull = 2800, .bright = 6500, .brightTime = 0.25f, .players = 2,
        .spread = 5, .attack = 0.012f, .release = 0.14f, .vibrato = 12, .scoop = 20}},
      {"sawLead", Wave{.slope = 0.9f, .dull = 2800, .bright = 6500, .brightTime = 0.3f, .players = 3, .spread = 9,
        .attack = 0.01f, .release = 0.12f, .vibrato = 10}},
      {"glassPad", Wave{.slope = 1.6f, .even = 0.5f, .dull = 2600, .bright = 6000, .brightTime = 0.8f, .players = 3,
        .spread = 8, .attack = 0.25f, .release = 0.6f, .sustain = 0.8f}},
      {"stab", Wave{.slope = 0.9f, .dull = 1200, .bright = 5500, .brightTime = 0.09f, .players = 3, .spread = 8,
        .attack = 0.005f, .release = 0.08f, .sustain = 0.3f, .settle = 0.15f}},
      {"guitarDrive", Wave{.slope = 0.8f, .dull = 2500, .bright = 4500, .players = 3, .spread = 2, .attack = 0.006f,
        .release = 0.05f, .sustain = 0.7f, .drive = 5, .power = true}},
      {"piano", piano(1.0f)},
      {"softPiano", piano(1.5f)},
      {"electricPiano", Fm{.pairs = {{{.ratio = 1, .depth = 1.3f, .depthTime = 0.5f, .level = 1, .fade = 1.1f},
        {.ratio = 14, .depth = 0.5f, .depthTime = 0.06f, .level = 0.4f, .fade = 0.5f}}}}},
      {"glassBell", Fm{.pairs = {{{.ratio = 3.5f, .depth = 1.6f, .depthTime = 0.5f, .level = 1, .fade = 0.7f},
        {.ratio = 1, .depth = 0.4f, .level = 0.5f, .fade = 1}}}, .release = 0.7f}},
      // Struck bars and bells
      {"musicBox", Struck{.partials = {{1, 1, 2.2f}, {2, 0.25f, 1.2f}, {4.1f, 0.3f, 0.5f}, {6.8f, 0.12f, 0.2f}},
        .knock = 0.1f}},
      {"glockenspiel", Struck{.partials = {{1, 1, 2}, {2.76f, 0.4f, 0.9f}, {5.4f, 0.25f, 0.3f}}, .knock = 0.15f}},
      {"celesta", Struck{.partials = {{1, 1, 1.4f}, {2, 0.12f, 0.8f}, {3.99f, 0.25f, 0.3f}}, .knock = 0.1f}},
      {"vibraphone", Struck{.partials = {{1, 1, 2.6f}, {3.98f, 0.3f, 0.7f}, {10, 0.06f, 0.1f}}, .knock = 0.05f,
        .damp = 0.4f, .tremolo = 0.35f}},
      {"marimba", Struck{.partials = {{1, 1, 0.7f}, {3.93f, 0.35f, 0.18f}, {9.6f, 0.15f, 0.06f}}, .knock = 0.5f}},
      {"kalimba", Struck{.partials = {{1, 1, 1.1f}, {2.01f, 0.15f, 0.6f}, {5.4f, 0.4f, 0.25f}, {9.1f, 0.15f, 0.1f}},
        .knock = 0.4f}},
      {"steelPan", Struck{.partials = {{1, 1, 0.9f}, {2.005f, 0.6f, 0.7f}, {3.01f, 0.25f, 0.4f}, {4.2f, 0.12f, 0.2f}},
        .knock = 0.1f}},
      {"tubularBell", Struck{.partials = {{0.5f, 0.35f, 4}, {1, 1, 4}, {1.5f, 0.5f, 3}, {2.01f, 0.5f, 2},
        {2.75f, 0.25f, 1}, {3.8f, 0.15f, 0.6f}}, .knock = 0.15f}},
      {"timpani", Struck{.partials = {{1, 1, 0.5f}, {1.5f, 0.6f, 0.4f}, {1.98f, 0.35f, 0.3f}, {2.44f, 0.2f, 0.2f}},
        .knock = 0.5f}},
      // Plucked strings
      {"guitar", Plucked{.seconds = 2.2f, .topSeconds = 1.9f, .tone = 5200, .place = 0.2f, .damp = 0.15f}, 127, true},
      {"steelGuitar", Plucked{.seconds = 2.6f, .topSeconds = 3.4f, .tone = 8500, .place = 0.14f, .damp = 0.12f}, 127,
        true},
      {"harp", Plucked{.seconds = 2.6f, .topSeconds = 1.8f, .tone = 4200, .place = 0.4f, .damp = 0.6f}},
      {"lute", Plucked{.seconds = 1.4f, .topSeconds = 1.5f, .tone = 5000, .place = 0.28f, .damp = 0.12f,
        .buzz = 0.3f}},
      {"koto", Plucked{.seconds = 1.8f, .topSeconds = 2.4f, .tone = 9000, .place = 0.1f, .damp = 0.25f}},
      {"pizzicato", Plucked{.seconds = 0.4f, .topSeconds = 0.25f, .tone = 4000, .place = 0.3f, .damp = 0.1f}},
      // Basses
      {"uprightBass", Wave{.slope = 1.4f, .dull = 180, .bright = 900, .brightTime = 0.1f, .attack = 0.008f,
        .release = 0.07f, .sustain = 0.25f, .settle = 0.35f, .scoop = 15}},
      {"bass", Wave{.slope = 1.1f, .dull = 260, .bright = 1300, .brightTime = 0.18f, .attack = 0.005f,
        .release = 0.05f, .sustain = 0.45f, .settle = 0.5f}},
      {"slapBass", Fm{.pairs = {{{.ratio = 1, .depth = 3.2f, .depthTime = 0.09f, .level = 1, .fade = 0.6f},
        {.ratio = 3, .depth = 1.5f, .depthTime = 0.03f, .level = 0.35f, .fade = 0.12f}}}, .release = 0.05f}},
      {"synthBass", Wave{.slope = 1.0f, .dull = 350, .bright = 1800, .brightTime = 0.14f, .players = 2, .spread = 3,
        .attack = 0.004f, .release = 0.05f, .sustain = 0.75f}},
      {"subBass", Wave{.slope = 2.2f, .dull = 300, .bright = 600, .attack = 0.015f, .release = 0.08f,
        .sustain = 0.9f}},
  };
  return instruments;
}
// clang-format on

struct Drum {
  char letter;
  // A skin or body: a sine that drops from `from` to `to` Hz.
  float from = 0, to = 0, drop = 0.03f, body = 0, bodySeconds = 0.1f;
  // Wires, metal and hands: noise between two frequencies.
  float low = 0, high = 0, rattle = 0, rattleSeconds = 0.1f, rattleAttack = 0;
  // A cluster of squares that no scale contains: cymbals and struck iron.
  float metal = 0, metalHertz = 0;
  int strokes = 1; // hands never clap quite together
};

// clang-format off
constexpr Drum drums[] = {
  {.letter = 'K', .from = 170, .to = 48, .drop = 0.035f, .body = 1.0f, .bodySeconds = 0.30f, .low = 300, .high = 5000,
    .rattle = 0.9f, .rattleSeconds = 0.018f},
  {.letter = 'k', .from = 110, .to = 52, .drop = 0.03f, .body = 0.8f, .bodySeconds = 0.22f, .low = 200, .high = 2500,
    .rattle = 0.35f, .rattleSeconds = 0.015f},
  {.letter = 'S', .from = 260, .to = 178, .drop = 0.02f, .body = 0.5f, .bodySeconds = 0.13f, .low = 900, .high = 6000,
    .rattle = 0.65f, .rattleSeconds = 0.2f},
  {.letter = 's', .low = 1500, .high = 6000, .rattle = 0.5f, .rattleSeconds = 0.22f, .rattleAttack = 0.012f}, // brush
  {.letter = 'R', .from = 1700, .to = 1650, .body = 0.4f, .bodySeconds = 0.03f, .low = 800, .high = 5000,
    .rattle = 0.4f, .rattleSeconds = 0.02f}, // rim
  {.letter = 'H', .low = 6000, .high = 10000, .rattle = 0.45f, .rattleSeconds = 0.05f, .metal = 0.2f,
    .metalHertz = 430},
  {.letter = 'O', .low = 6000, .high = 12000, .rattle = 0.40f, .rattleSeconds = 0.32f, .metal = 0.25f,
    .metalHertz = 430},
  {.letter = 'r', .low = 5000, .high = 11000, .rattle = 0.16f, .rattleSeconds = 0.6f, .metal = 0.35f,
    .metalHertz = 620}, // ride
  {.letter = 'C', .low = 2500, .high = 11000, .rattle = 0.55f, .rattleSeconds = 1.6f, .metal = 0.2f,
    .metalHertz = 510},
  {.letter = 'T', .from = 230, .to = 150, .drop = 0.06f, .body = 0.9f, .bodySeconds = 0.28f, .low = 400, .high = 3000,
    .rattle = 0.4f, .rattleSeconds = 0.03f},
  {.letter = 't', .from = 150, .to = 95, .drop = 0.07f, .body = 1.0f, .bodySeconds = 0.35f, .low = 300, .high = 2500,
    .rattle = 0.4f, .rattleSeconds = 0.03f},
  {.letter = 'D', .from = 105, .to = 58, .drop = 0.08f, .body = 1.0f, .bodySeconds = 0.7f, .low = 150, .high = 1500,
    .rattle = 0.35f, .rattleSeconds = 0.05f}, // big war drum
  {.letter = 'B', .from = 420, .to = 330, .drop = 0.02f, .body = 0.8f, .bodySeconds = 0.13f, .low = 900, .high = 4000,
    .rattle = 0.3f, .rattleSeconds = 0.01f}, // bongo
  {.letter = 'b', .from = 260, .to = 205, .drop = 0.02f, .body = 0.9f, .bodySeconds = 0.2f, .low = 600, .high = 3000,
    .rattle = 0.3f, .rattleSeconds = 0.012f}, // conga
  {.letter = 'W', .from = 900, .to = 860, .body = 0.7f, .bodySeconds = 0.05f, .low = 1500, .high = 5000,
    .rattle = 0.1f, .rattleSeconds = 0.008f}, // wood block
  {.letter = 'V', .from = 2400, .to = 2380, .body = 0.5f, .bodySeconds = 0.04f}, // clave
  {.letter = 'E', .low = 5000, .high = 11000, .rattle = 1.0f, .rattleSeconds = 0.07f, .rattleAttack = 0.02f}, // shaker
  {.letter = 'J', .low = 5500, .high = 12000, .rattle = 0.6f, .rattleSeconds = 0.14f, .metal = 0.2f,
    .metalHertz = 900, .strokes = 2}, // tambourine
  {.letter = 'P', .low = 900, .high = 3500, .rattle = 0.7f, .rattleSeconds = 0.12f, .strokes = 4}, // clap
  {.letter = 'A', .from = 400, .to = 395, .body = 0.2f, .bodySeconds = 0.3f, .low = 1800, .high = 7000,
    .rattle = 0.2f, .rattleSeconds = 0.05f, .metal = 0.5f, .metalHertz = 310}, // anvil
  {.letter = 'G', .from = 4200, .to = 4200, .body = 0.25f, .bodySeconds = 0.9f, .metal = 0.05f, .metalHertz = 2100}, // triangle
};
// clang-format on

Samples hit(const Drum& drum, bool softly)
{
  float longest = std::max({drum.bodySeconds, drum.rattleSeconds + drum.rattleAttack, 0.02f});
  Samples sound(size_t(longest * 1.3f * rate));
  Dice dice(uint32_t(drum.letter));
  constexpr float cluster[] = {1, 1.34f, 1.48f, 1.94f, 2.54f, 2.63f};
  auto smoothing = [](float hertz) { return 1 - std::exp(-twoPi * hertz / rate); };
  float lowStep = smoothing(drum.low), highStep = smoothing(std::max((softly ? 0.75f : 1) * drum.high, 1.0f)),
        metalStep = smoothing(3500);
  float phase = 0, top = 0, top2 = 0, base = 0, base2 = 0, dull = 0, dull2 = 0;
  for (size_t i = 0; i < sound.size(); i++) {
    float t = float(i) / rate;
    float end = 1 - float(i) / sound.size();
    phase += (drum.to + (drum.from - drum.to) * std::exp(-t / drum.drop)) / rate;
    float strokes = 0;
    for (int stroke = 0; stroke < drum.strokes; stroke++) {
      float since = t - 0.011f * stroke;
      if (since < 0) continue;
      float rise = drum.rattleAttack > 0 ? std::min(1.0f, since / drum.rattleAttack) : 1;
      strokes = std::max(strokes, rise * std::exp(-since * (stroke + 1 < drum.strokes ? 250 : 5 / drum.rattleSeconds)));
    }
    float x = dice.noise();
    top += highStep * (x - top);
    top2 += highStep * (top - top2);
    base += lowStep * (top2 - base);
    base2 += lowStep * (top2 - base - base2);
    float ring = 0;
    if (drum.metal > 0)
      for (float ratio : cluster) ring += int(2 * t * drum.metalHertz * ratio) % 2 == 0 ? 0.3f : -0.3f;
    dull += metalStep * (ring - dull);
    dull2 += metalStep * (ring - dull - dull2);
    float wires = top2 - base - base2;
    sound[i] = end * (drum.body * std::sin(twoPi * phase) * std::exp(-t * 5 / drum.bodySeconds) +
                      strokes * (2.5f * drum.rattle * wires + drum.metal * (ring - dull - dull2)));
  }
  return sound;
}

}

const Instrument* findInstrument(std::string_view name)
{
  auto found = std::ranges::find(orchestra(), name, &Instrument::name);
  return found == orchestra().end() ? nullptr : &*found;
}

bool isDrum(char letter)
{
  return std::ranges::any_of(drums, [=](const Drum& drum) { return drum.letter == letter; });
}

Samples playInstrument(std::string_view name, const Note& note)
{
  const Instrument* instrument = findInstrument(name);
  if (!instrument) throw std::invalid_argument("no instrument " + std::string(name));
  Samples sound = std::visit([&](const auto& voice) { return play(voice, note); }, instrument->voice);
  float scale = 0.1f / std::max(loudnessOf(sound, 0.3f), 1e-4f);
  for (float& s : sound) s *= scale;
  return sound;
}

const Samples& playDrum(char letter, bool softly)
{
  static auto kit = [] {
    std::unordered_map<char, std::array<Samples, 2>> sounds;
    for (const Drum& drum : drums) sounds[drum.letter] = {hit(drum, false), hit(drum, true)};
    return sounds;
  }();
  return kit.at(letter)[softly];
}

}
