#include "sound/effect.h"

#include "sound/instruments.h"
#include "sound/reading.h"

#include <algorithm>
#include <cmath>

namespace sound {

namespace {

constexpr float effectLevel = 0.14f; // of a blow: above all but a track's loudest moments

float secondsOf(const Layer& layer)
{
  return layer.begin + layer.every * (float(layer.times - 1) + 0.5f * layer.scatter) + layer.seconds;
}
float secondsOf(const Chime& chime) { return chime.begin + chime.every * float(chime.steps.size() - 1) + chime.ring; }

class Effect {
public:
  Effect(std::vector<Layer> layers, std::vector<Chime> chimes, float force)
      : layers(std::move(layers)), chimes(std::move(chimes)), force(force)
  {}
  size_t length() const
  {
    float seconds = 0;
    for (const Layer& layer : layers) seconds = std::max(seconds, secondsOf(layer));
    for (const Chime& chime : chimes) seconds = std::max(seconds, secondsOf(chime));
    return size_t(seconds * rate);
  }
  Recording operator()() const
  {
    Samples sound(length());
    Dice dice(uint32_t(sound.size()));
    for (const Layer& layer : layers) add(sound, layer, dice);
    soften(sound);
    for (const Chime& chime : chimes) add(sound, chime);
    float gain = force * effectLevel / std::max(loudnessOf(sound), 0.001f);
    for (float& sample : sound) sample = ceiling(gain * sample);
    return inBothEars(sound);
  }

private:
  // Air takes the top away: sparks and ice would hiss.
  static void soften(Samples& sound)
  {
    const float pass = 1 - std::exp(-twoPi * 7000 / rate);
    float once = 0, twice = 0;
    for (float& sample : sound) {
      once += pass * (sample - once);
      twice += pass * (once - twice);
      sample = twice;
    }
  }
  static void add(Samples& sound, const Layer&, Dice&);
  static void add(Samples& sound, const Chime&);

  std::vector<Layer> layers;
  std::vector<Chime> chimes;
  float force;
};

void Effect::add(Samples& sound, const Layer& layer, Dice& dice)
{
  size_t length = size_t(layer.seconds * rate);
  float fading = std::max(layer.seconds - layer.attack, 0.02f);
  for (int n = 0; n < layer.times; n++) {
    float start = layer.begin + layer.every * (float(n) + layer.scatter * dice.noise() * 0.5f);
    float ratio = std::pow(layer.climb, float(n)) * (1 + 0.25f * layer.scatter * dice.noise());
    size_t begin = std::min(size_t(std::max(0.0f, start) * rate), sound.size());
    size_t end = std::min(begin + length, sound.size());
    float phase = 0, low = 0, band = 0, cut = 0;
    float hertz = ratio * layer.from, glide = std::pow(layer.to / layer.from, 1 / float(length));
    for (size_t i = begin; i < end; i++, hertz *= glide) {
      float t = float(i - begin) / rate;
      phase += hertz / rate;
      phase -= std::floor(phase);
      auto wave = [&](float harmonic) { return std::sin(twoPi * harmonic * phase); };
      float x = 0;
      switch (layer.source) {
      case Layer::Tone: x = wave(1); break;
      case Layer::Reed: x = 0.72f * std::tanh(2.5f * wave(1)) + 0.2f * wave(2); break;
      case Layer::Bell: {
        float angle = twoPi * hertz * t;
        x = 0.5f * std::sin(angle) + 0.3f * std::sin(2.76f * angle) + 0.2f * std::sin(5.4f * angle);
        break;
      }
      case Layer::Noise: {
        if ((i - begin) % 16 == 0) cut = std::tan(twoPi / 2 * std::min(hertz, 12000.0f) / rate);
        float through = (band + cut * (dice.noise() - low)) / (1 + cut * (cut + layer.width));
        band = 2 * through - band;
        low += 2 * cut * through;
        x = 1.5f * through * std::sqrt(layer.width);
        break;
      }
      }
      float wobble = 0.5f + 0.5f * std::sin(twoPi * layer.flutters * t + 1.7f * std::sin(5 * t));
      float rise = std::min(1.0f, t / layer.attack), fall = std::min(1.0f, (layer.seconds - t) / fading);
      float loudness = rise * rise * fall * fall;
      if (layer.flutters > 0) loudness *= 1 - layer.flutterDepth * wobble;
      sound[i] += layer.level * x * loudness;
    }
  }
}

void Effect::add(Samples& sound, const Chime& chime)
{
  constexpr std::array<int, 7> majorScale = {0, 2, 4, 5, 7, 9, 11};
  size_t all = std::min(size_t(secondsOf(chime) * rate), sound.size());
  for (size_t n = 0; n < chime.steps.size(); n++) {
    Step step;
    if (!readStep(chime.steps[n], step)) continue; // a rest
    bool last = n + 1 == chime.steps.size() || chime.every == 0;
    float hertz = 440 * std::exp2(float(chime.tonic + pitchOf(step, majorScale) - 69) / 12);
    Samples note = playInstrument(chime.instrument, {hertz, last ? 0.8f * chime.ring : 1.5f * chime.every, 0.8f});
    size_t begin = size_t((chime.begin + chime.every * float(n)) * rate);
    size_t count = std::min(note.size(), all - begin), fade = std::min<size_t>(count, rate / 5);
    for (size_t i = 0; i < count; i++) {
      float left = std::min(1.0f, float(count - i) / float(fade));
      sound[begin + i] += 2 * chime.level * left * note[i];
    }
  }
}

}

SoundRow effect(std::vector<Layer> layers, std::vector<Chime> chimes, float force)
{
  Effect made(std::move(layers), std::move(chimes), force);
  return {.seconds = double(made.length()) / rate, .compose = std::move(made)};
}

}
