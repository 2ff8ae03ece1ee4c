// The voices of the creatures. The throat decides pitch, vowels and roughness; the manner only how it is used.
#include "data/sounds/cries.h"
#include "sound/synth.h"

#include <algorithm>
#include <cmath>
#include <deque>
#include <map>

namespace sound {

namespace {

enum class Manner { Happy, Calling, Displeased, Attack, Strike, Special }; // begins like Mood
enum Family { plain, dragon, beast, insect, holy, bird, aquatic, machine, dark, plant, spoken };

struct Vowel {
  float first, second, third; // Hz, for a throat of middle size
};
constexpr Vowel ah{760, 1250, 2600}, eh{520, 1900, 2700}, ee{310, 2300, 3100}, oh{480, 880, 2500}, oo{330, 760, 2300},
    mm{260, 1050, 2200};

struct Kind {
  Vowel closed, open;
  float pitch = 1, deepens = 0.5f; // against a plain creature, and how many octaves deeper with each size
  float growl = 0, breath = 0.06f; // 0 to 1
  float sharp = 3500; // how far up the voice has overtones, Hz
  float throat = 1; // 0 a bare whistle to 1 all vowel
  float shake = 0, shakePitch = 0, shakeLoud = 0; // a wobble: times a second, its depth in pitch and loudness
  float second = 0; // a second voice at this ratio
  float steps = 0; // pitch moves in so many steps a second
  float chirps = 0, drawl = 1; // short syllables before the long one, and how long that is
};
// clang-format off
constexpr Kind kinds[] = {
    /* plain   */ {.closed = oo, .open = ah, .pitch = 1.15f, .throat = 0.9f, .shake = 7, .shakePitch = 0.02f,
        .chirps = 0.5f, .drawl = 0.8f},
    /* dragon  */ {.closed = oh, .open = ah, .pitch = 0.85f, .deepens = 0.6f, .growl = 0.5f, .breath = 0.16f,
        .sharp = 3800, .drawl = 1.4f},
    /* beast   */ {.closed = oh, .open = eh, .growl = 0.3f, .breath = 0.1f, .sharp = 3600, .chirps = 0.6f,
        .drawl = 0.9f},
    /* insect  */ {.closed = ee, .open = eh, .pitch = 1.4f, .deepens = 0.35f, .growl = 0.1f, .breath = 0.1f,
        .sharp = 7000, .throat = 0.7f, .shake = 46, .shakePitch = 0.02f, .shakeLoud = 0.9f, .chirps = 0.4f},
    /* holy    */ {.closed = ah, .open = ee, .pitch = 1.2f, .deepens = 0.32f, .sharp = 2800, .throat = 0.8f,
        .shake = 6, .shakePitch = 0.025f, .shakeLoud = 0.15f, .second = 1.5f, .drawl = 1.3f},
    /* bird    */ {.closed = eh, .open = ee, .pitch = 2.3f, .deepens = 0.38f, .growl = 0.05f, .sharp = 4500,
        .throat = 0.25f, .shake = 27, .shakePitch = 0.07f, .shakeLoud = 0.35f, .chirps = 1.8f, .drawl = 0.7f},
    /* aquatic */ {.closed = oo, .open = ee, .pitch = 1.1f, .deepens = 0.42f, .growl = 0.05f, .breath = 0.12f,
        .sharp = 2600, .shake = 13, .shakePitch = 0.12f, .shakeLoud = 0.45f, .chirps = 1.2f, .drawl = 0.8f},
    /* machine */ {.closed = mm, .open = eh, .pitch = 0.95f, .deepens = 0.42f, .growl = 0.15f, .breath = 0.02f,
        .sharp = 6500, .throat = 0.6f, .shake = 60, .shakeLoud = 0.5f, .second = 2.02f, .steps = 22, .chirps = 1,
        .drawl = 0.9f},
    /* dark    */ {.closed = oo, .open = oh, .pitch = 0.8f, .deepens = 0.48f, .growl = 0.45f, .breath = 0.35f,
        .sharp = 3000, .shake = 4, .shakePitch = 0.04f, .shakeLoud = 0.2f, .second = 0.94f, .drawl = 1.5f},
    /* plant   */ {.closed = mm, .open = ah, .pitch = 1.15f, .deepens = 0.4f, .growl = 0.08f, .breath = 0.08f,
        .sharp = 5000, .throat = 0.8f, .shake = 17, .shakePitch = 0.05f, .shakeLoud = 0.15f, .chirps = 0.9f,
        .drawl = 0.8f},
    /* spoken  */ {.closed = ee, .open = ah, .pitch = 1.05f, .deepens = 0.45f, .growl = 0.12f, .breath = 0.1f,
        .sharp = 4200, .shake = 6, .shakePitch = 0.015f, .chirps = 1.6f, .drawl = 0.9f},
};
// clang-format on

// Who uses a voice, and how grown up: 0 a baby to 4 the largest.
struct Throat {
  Family family;
  float size;
};
// clang-format off
constexpr Throat throats[] = {
  {plain, 0.3f}, {plain, 0.6f}, {plain, 0}, {dark, 0.7f}, {beast, 1}, {insect, 1}, {dark, 2}, {dark, 4}, {machine, 4},
  {dragon, 4}, {dragon, 1.2f}, {dragon, 2}, {dragon, 2.8f}, {dragon, 3.3f}, {machine, 1.2f}, {machine, 2},
  {machine, 2.7f}, {bird, 0.8f}, {bird, 1.8f}, {bird, 2.2f}, {bird, 3}, {bird, 2.6f}, {beast, 1.3f}, {holy, 1},
  {beast, 1.7f}, {machine, 1.5f}, {aquatic, 1}, {aquatic, 3.1f}, {aquatic, 2}, {plant, 2.6f}, {machine, 2.4f},
  {beast, 3.4f}, {machine, 3.1f}, {machine, 3.7f}, {plant, 2}, {beast, 2.5f}, {beast, 4}, {beast, 3.7f}, {dark, 1.8f},
  {holy, 2}, {holy, 4}, {beast, 1.9f}, {beast, 2.2f}, {plant, 3}, {beast, 2.1f}, {beast, 2.4f}, {beast, 3.2f},
  {insect, 1.8f}, {insect, 2.2f}, {insect, 2.6f}, {insect, 3}, {aquatic, 3.4f}, {aquatic, 4}, {dark, 3.7f},
  {insect, 4}, {dark, 3.3f}, {insect, 3.4f}, {holy, 3.7f}, {dragon, 3}, {dark, 3}, {plant, 1.4f}, {plant, 4},
  {dragon, 3.7f}, {machine, 4}, {plant, 1}, {plant, 3.6f}, {aquatic, 2.5f}, {plant, 1.8f}, {insect, 3.7f}, {holy, 3},
  {dark, 1.2f}, {dragon, 4}, {beast, 1.5f}, {holy, 2.5f}, {beast, 2.7f}, {beast, 3}, {beast, 2.9f}, {machine, 1.8f},
  {bird, 3.6f}, {aquatic, 1.6f}, {machine, 2.2f},
  {spoken, 1.2f}, {spoken, 1.8f}, {spoken, 2.6f}, {spoken, 2.2f}, // the alternative voices
};

// The number in the names of a voice's cries.
constexpr int ordinaryVoices = 81;
constexpr int setOfVoice[] = {
  0, 2, 3, 53, 6, 10, 48, 21, 45, 70, 18, 0, 8, 4, 33, 5, 17, 71, 7, 26, 29, 50, 62, 9, 12, 76, 11, 13, 19, 39, 15,
  16, 34, 42, 44, 51, 79, 77, 80, 20, 22, 46, 23, 24, 54, 64, 25, 28, 27, 30, 31, 56, 32, 35, 36, 38, 49, 58, 81, 65,
  37, 78, 74, 40, 41, 63, 43, 47, 55, 57, 59, 60, 61, 67, 68, 69, 75, 52, 66, 73, 14, 72,
};
// clang-format on

struct Syllable {
  float seconds, gap; // and the silence after it
  float start, middle, end; // pitch against the calm voice
  float level;

  // Up to the middle quickly, then ever faster to the end.
  float pitchAt(float part) const
  {
    float fall = (part - 0.4f) / 0.6f;
    return part < 0.4f ? start + (middle - start) * std::sin(twoPi / 4 * part / 0.4f)
                       : middle + (end - middle) * fall * fall;
  }
};

struct Phrase {
  std::vector<Syllable> syllables;
  float growl, opening; // how rough, and how far the mouth opens
};

Phrase phrase(Manner manner, const Kind& kind, int chirps, float rise)
{
  Phrase phrase{{}, kind.growl, 1};
  auto& syllables = phrase.syllables;
  auto roughen = [&](float by) { phrase.growl = std::min(1.0f, phrase.growl + by); };
  switch (manner) {
  case Manner::Happy: // upwards, each syllable higher
    for (int i = 0; i <= chirps; i++) {
      float higher = 0.1f * float(i);
      syllables.push_back({0.11f, 0.03f, 1 + higher, (1.2f + higher) * rise, 1.15f + higher, 0.7f});
    }
    syllables.push_back({0.2f, 0, 1.25f, 1.6f * rise, 1.35f, 1});
    phrase.growl *= 0.5f;
    break;
  case Manner::Calling: // one long arch
    for (int i = 0; i < chirps; i++) syllables.push_back({0.1f, 0.04f, 0.95f, 1.05f, 1, 0.7f});
    syllables.push_back({0.42f, 0, 0.9f, 1.25f * rise, 0.95f, 1});
    break;
  case Manner::Displeased: // downwards, rough, the mouth half shut
    if (chirps > 0) syllables.push_back({0.13f, 0.05f, 0.95f, 0.9f, 0.75f, 0.8f});
    syllables.push_back({0.33f, 0, 1, 0.85f, 0.55f / rise, 1});
    phrase.growl = 1.5f * kind.growl;
    phrase.opening = 0.45f;
    roughen(0.2f);
    break;
  case Manner::Attack: // a bark
    syllables.push_back({0.28f, 0, 1.15f, 1.35f * rise, 0.8f, 1});
    roughen(0.2f);
    break;
  case Manner::Strike: // a breath drawn, then the blow
    syllables.push_back({0.12f, 0.04f, 0.85f, 0.95f, 1.1f, 0.6f});
    syllables.push_back({0.36f, 0, 1.3f, 1.45f * rise, 0.7f, 1});
    roughen(0.25f);
    break;
  case Manner::Special: // swells, stays, breaks
    syllables.push_back({0.3f, 0, 0.75f, 0.95f, 1.05f, 0.7f});
    syllables.push_back({0.75f, 0, 1.05f, 1.3f * rise, 0.6f, 1});
    roughen(0.35f);
    break;
  }
  syllables.back().seconds *= kind.drawl;
  return phrase;
}

// The vocal cords: a pulse for every swing; the sharper, the more overtones.
struct Cords {
  float phase = 0, second = 0;
  float swing(float pitch, float sharpness, const Kind& kind, float growl)
  {
    auto pulse = [&](float turns) {
      return std::exp(sharpness * (std::cos(twoPi * turns) - 1)) - 0.4f / std::sqrt(sharpness);
    };
    phase += pitch / rate;
    if (phase >= 2) phase -= 2;
    float x = pulse(phase);
    if (kind.second > 0) {
      second += kind.second * pitch / rate;
      if (second >= 1) second -= 1;
      x += 0.6f * pulse(second);
    }
    return x * (1 - growl * (0.5f + 0.5f * std::cos(twoPi / 2 * phase))); // every other pulse weaker: a growl
  }
};

// One band of the mouth: it rings at its frequency and fades quickly.
struct Band {
  float width, level, now = 0, before = 0, turn = 0, fade = 0, feed = 0;
  void tune(float hertz)
  {
    float keep = std::exp(-twoPi / 2 * width / rate);
    turn = 2 * keep * std::cos(twoPi * std::min(hertz, 0.45f * rate) / rate);
    fade = -keep * keep;
    feed = 2 * level * (1 - keep * keep);
  }
  float pass(float x)
  {
    float next = feed * x + turn * now + fade * before;
    before = now;
    return now = next;
  }
};

// Cries that only certain fighters utter, by set.
constexpr struct {
  const char* name;
  int set;
  Manner manner;
} battleCries[] = {
    {"snd_Cry36_00", 36, Manner::Attack},         {"snd_Cry49_00", 49, Manner::Strike},
    {"snd_Cry51_00", 51, Manner::Strike},         {"snd_Cry52_00", 52, Manner::Special},
    {"snd_Cry52_00_short", 52, Manner::Attack},   {"snd_Cry57_atk02", 57, Manner::Attack},
    {"snd_Cry57_atkSP", 57, Manner::Special},     {"snd_Cry61_04", 61, Manner::Strike},
    {"snd_Cry64_04", 64, Manner::Strike},         {"snd_Cry66_04", 66, Manner::Special},
    {"snd_Cry67_04", 67, Manner::Strike},         {"snd_Cry75_04", 75, Manner::Strike},
    {"snd_HadryxAtk01", 44, Manner::Attack},      {"snd_Reatith_AtkSP", 59, Manner::Special},
    {"snd_WiovshokisFinal", 72, Manner::Special}, {"snd_Zunez_AtkSP", 60, Manner::Special},
    {"snd_Roar01", 18, Manner::Special},
};

// How one throat says something. What sets it apart from others of its kind follows from its number.
struct Utterance {
  const Kind& kind;
  float calm, tract, shake, pace, swoop; // calm pitch in Hz, size of the mouth
  float tongue; // how bright the vowels are
  Phrase phrase = {};

  Utterance(Manner manner, const Throat& who, Dice own, float place) // place: 0 to 1 in its family
      : kind(kinds[who.family]),
        calm(kind.pitch * 640 * std::exp2(-kind.deepens * who.size) * own.between(0.88f, 1.13f)),
        tract(1.45f * std::exp2(-0.24f * who.size) * own.between(0.92f, 1.09f)),
        shake(kind.shake * own.between(0.8f, 1.25f)),
        pace((0.8f + 0.45f * std::fmod(2 * place, 1.0f)) * (0.9f + 0.13f * who.size)), tongue(0.65f + 0.9f * place)
  {
    int chirps = int(kind.chirps + own.unit());
    float rise = own.between(0.9f, 1.15f);
    swoop = own.between(0.8f, 1.7f);
    phrase = sound::phrase(manner, kind, chirps, rise);
  }
  Utterance(int voice, Manner manner)
      : Utterance(manner, throats[voice - 1], Dice(uint32_t(voice) * 977u), placeInFamily(throats[voice - 1]))
  {}

  // Chance alone would make twins: pace and vowels are spread evenly, and differ most between those of nearly one size.
  static float placeInFamily(const Throat& who)
  {
    auto isBefore = [&](const Throat& other) {
      return other.family == who.family && (other.size < who.size || (other.size == who.size && &other < &who));
    };
    return std::fmod(0.3f * float(std::ranges::count_if(throats, isBefore)), 1.0f);
  }

  size_t length(const Syllable& syllable) const { return size_t(syllable.seconds * pace * rate); }
  size_t gap(const Syllable& syllable) const { return size_t(syllable.gap * pace * rate); }
  double seconds() const
  {
    size_t all = 0;
    for (const Syllable& syllable : phrase.syllables) all += length(syllable) + gap(syllable);
    return double(all) / rate;
  }
};

Recording cry(int voice, Manner manner)
{
  Utterance who(voice, manner);
  const Kind& kind = who.kind;
  auto& [syllables, growl, opening] = who.phrase;
  Samples sound;
  Dice dice(uint32_t(voice * 8 + int(manner)));
  Cords cords;
  Band mouth[] = {{110, 1.0f}, {150, 0.7f}, {260, 0.4f}};
  float roughness = 0, hiss = 0, time = 0;
  for (const Syllable& syllable : syllables) {
    float seconds = syllable.seconds * who.pace;
    size_t start = sound.size(), length = who.length(syllable);
    sound.resize(start + length + who.gap(syllable));
    float level = 0;
    constexpr size_t stepSize = 32;
    for (size_t begin = 0; begin < length; begin += stepSize) {
      size_t count = std::min(stepSize, length - begin);
      float part = float(begin) / length;
      float stepped = kind.steps > 0 ? std::floor(part * seconds * kind.steps) / (seconds * kind.steps) : part;
      float wobble = std::sin(twoPi * who.shake * time);
      roughness += 0.25f * (dice.noise() - roughness);
      float pitch = who.calm * std::pow(syllable.pitchAt(stepped), who.swoop) *
                    (1 + kind.shakePitch * wobble + 0.12f * growl * roughness);

      float open = opening * std::sin(twoPi / 2 * (0.1f + 0.8f * part));
      auto shape = [&](float closed, float opened) { return who.tract * (closed + (opened - closed) * open); };
      mouth[0].tune(std::max(shape(kind.closed.first, kind.open.first), pitch));
      mouth[1].tune(who.tongue * shape(kind.closed.second, kind.open.second));
      mouth[2].tune(shape(kind.closed.third, kind.open.third));

      float overtones = kind.sharp * (0.7f + 0.3f * open) / pitch, sharpness = 0.5f + 0.5f * overtones * overtones;
      float left = float(length - begin - count) / length; // or it would break off with a click
      float loudness = syllable.level * std::min({1.0f, part * seconds / 0.012f, left * 3.5f});
      float levelStep = (loudness * (1 - kind.shakeLoud * (0.5f + 0.5f * wobble)) - level) / count;
      for (size_t i = 0; i < count; i++) {
        float x = cords.swing(pitch, sharpness, kind, growl);
        hiss += 0.5f * (dice.noise() - hiss);
        x += (kind.breath + 0.15f * growl) * hiss * (0.4f + std::abs(x));
        float voiced = 0;
        for (Band& band : mouth) voiced += band.pass(x);
        level += levelStep;
        sound[start + begin + i] = level * (kind.throat * voiced + (1 - kind.throat) * x);
      }
      time += float(count) / rate;
    }
  }

  double energy = 0;
  for (float s : sound) energy += s * s;
  float gain = 0.22f * (1 + growl) / std::max(1e-6f, float(std::sqrt(energy / sound.size())));
  for (float& s : sound) s *= 0.6f * gain / std::sqrt(1 + gain * gain * s * s); // a raw throat distorts
  return inBothEars(sound);
}

// Made at the start, so that files and fighters can find every cry by its name.
class Cries {
public:
  Cries()
  {
    for (int voice = 1; voice <= ordinaryVoices; voice++) {
      std::string name = voice == 11 ? "snd_Vekk01" : "snd_Cry" + twoDigits(setOfVoice[voice]);
      for (int i = 0; i < 3; i++) add(name + "_" + twoDigits(i + 1), voice, Manner(i));
    }
    for (int set = 1; set <= 4; set++) // family 02 comes first, 01 last
      for (int i = 0; i < 6; i++)
        add("snd_SP_Cry" + twoDigits(set % 4 + 1) + "_" + twoDigits(i + 1), alternativeVoice(set), Manner(i));
    for (auto [name, set, manner] : battleCries)
      add(name, int(std::ranges::find(setOfVoice, set) - std::begin(setOfVoice)), manner);
  }
  const Sound& of(int voice, Mood mood) const
  {
    auto found = byVoice.find({voice, Manner(mood)});
    return found == byVoice.end() ? Sound::nothing() : *found->second;
  }

private:
  struct Cry : Sound {
    Cry(std::string_view name, SoundRow row) : Sound(name, this, std::move(row)) {}
  };
  static std::string twoDigits(int number) { return {char('0' + number / 10), char('0' + number % 10)}; }
  void add(const std::string& name, int voice, Manner manner)
  {
    SoundRow row{.seconds = Utterance(voice, manner).seconds(), .compose = [=] { return cry(voice, manner); }};
    byVoice.try_emplace({voice, manner}, &all.emplace_back(name, std::move(row)));
  }

  std::deque<Cry> all;
  std::map<std::pair<int, Manner>, const Sound*> byVoice;
};

const Cries cries;

}

}

const Sound& voiceSound(int voice, Mood mood) { return sound::cries.of(voice, mood); }
