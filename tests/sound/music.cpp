// Every track can be played and sounds like music; every cry and effect answers to its name.
#include "data/sounds/cries.h"
#include "no_threads.h"
#include "sound/judge.h"

#include <future>
#include <gtest/gtest.h>
#include <thread>

namespace {

TEST(Music, HasNoWrongNotes)
{
  int tracks = 0;
  for (const Sound* sound : Sound::all()) {
    auto* track = sound->compose.target<sound::Track>();
    if (!track) continue;
    tracks++;
    SCOPED_TRACE(sound->name);
    NoteVerdict notes = judgeNotes(track->song);
    EXPECT_EQ(notes.unknown, "");
    EXPECT_LT(notes.clashes, 0.11) << notes.worstClash;
    EXPECT_LE(notes.thin, 2) << "fewer than three different notes of the chord sound in bars" << notes.thinBars;
    EXPECT_EQ(notes.unled, 0);
    EXPECT_LE(notes.stranded, 1) << "the tune rests outside the chord in bars" << notes.strandedBars;
    EXPECT_GT(notes.length - notes.opening, 30);
  }
  EXPECT_GT(tracks, 0);
}

TEST(Music, LoopsWithoutASeam)
{
  sound::Song song{.beatsPerMinute = 240,
                   .form = "IA",
                   .opening = 1,
                   .sections = {{'I', "I V"}, {'A', "I V I V", "1-3- 5-7- 3--- 2---"}},
                   .parts = {{"flute", ".m"}, {"strings", "pp"}, {"marimba", "ff", 0, 60, "1.3."}},
                   .grooves = {{"kx.x. Ex.x."}},
                   .drums = "11"};
  Recording track = sound::render(song);
  EXPECT_EQ(track.frames() - track.loopBegin, size_t(track.rate) * 4);
  SoundVerdict heard = judgeSound(track);
  EXPECT_GT(heard.seam, 0.98);
  EXPECT_LT(heard.peak, -0.5);
}

TEST(Music, IsHeardFromItsFirstSecondOn)
{
  Recording track = sound::render({.form = "IA",
                                   .dynamics = "pf",
                                   .opening = 1,
                                   .sections = {{'I', "I V"}, {'A', "I V I V", "1-3- 5-7- 3--- 2---"}},
                                   .parts = {{"celesta", "f.", 0, 60, "1...5..."}, {"brass", ".m"}, {"strings", ".p"}},
                                   .grooves = {{"kx.x. Ex.x."}},
                                   .drums = ".1"});
  auto loudness = [&](size_t from, size_t to) {
    double energy = 0;
    for (size_t i = 2 * from; i < 2 * to; i++) energy += double(track.stereo[i]) * track.stereo[i];
    return std::sqrt(energy / double(to - from));
  };
  const size_t second = size_t(track.rate), opening = 4 * second;
  EXPECT_GT(loudness(0, second), loudness(0, track.frames()) / 4);
  EXPECT_GT(loudness(opening / 2, opening), loudness(0, opening / 2)) << "it fades before the loop comes in";
}

TEST(Voices, AnswerToTheirNames)
{
  EXPECT_EQ(&voiceSound(0, Mood::Happy), &Sound::nothing());
  EXPECT_EQ(&voiceSound(alternativeVoice(5), Mood::Happy), &Sound::nothing());
  struct {
    int voice;
    Mood mood;
    const char* name;
  } cases[] = {{1, Mood::Happy, "snd_Cry02_01"},
               {11, Mood::Calling, "snd_Vekk01_02"},
               {81, Mood::Displeased, "snd_Cry72_03"},
               {alternativeVoice(1), Mood::Happy, "snd_SP_Cry02_01"},
               {alternativeVoice(4), Mood::Displeased, "snd_SP_Cry01_03"}};
  for (auto [voice, mood, name] : cases) {
    EXPECT_EQ(voiceSound(voice, mood).name, name);
    EXPECT_EQ(Sound::find(name), &voiceSound(voice, mood));
  }
}

struct Listener : Speakers {
  std::vector<std::string>& heard; // rates, by which the tests know the sounds
  explicit Listener(std::vector<std::string>& heard) : heard(heard) {}
  bool work() override { return true; }
  void start(Voice, std::shared_ptr<const Recording> samples, bool, double fromSecond) override
  {
    heard.push_back(std::to_string(samples->rate) + " from " + std::to_string(int(fromSecond * 30)));
  }
  void stop(Voice) override {}
  void set(Voice, double, double, bool) override {}
};

TEST(Music, IsComposedBesideTheGameAndHeardFromItsFirstBar)
{
  std::promise<void> finish;
  std::shared_future<void> finished = finish.get_future().share();
  Sound slow("slow", {.compose = [=] { return finished.wait(), Recording{{}, 0, 1}; }});
  Sound quick("quick", {.seconds = 1, .compose = [] { return Recording{{}, 0, 2}; }});
  std::vector<std::string> heard;
  Audio audio;
  audio.connect(std::make_unique<Listener>(heard));
  audio.loop(slow);
  audio.play(quick);
  for (int i = 0; i < 20; i++) audio.step();
  EXPECT_EQ(heard, std::vector<std::string>{"2 from 0"});
  finish.set_value();
  for (int i = 0; i < 1000 && heard.size() < 2; i++) {
    std::this_thread::sleep_for(std::chrono::milliseconds{1});
    audio.step();
  }
  ASSERT_EQ(heard.size(), 2);
  EXPECT_EQ(heard[1], "1 from 0");
}

TEST(Music, MakesRoomForOtherSoundsAndPlaysOn)
{
  int composed = 0;
  auto large = [&](int rate) {
    return [&composed, rate] { return composed++, Recording{std::vector<int16_t>(10 << 20), 0, rate}; };
  };
  Sound track("track", {.compose = large(1)}), first("first", {.seconds = 0.1, .compose = large(2)}),
      second("second", {.seconds = 0.1, .compose = large(3)});
  std::vector<std::string> heard;
  Audio audio;
  auto hear = [&](size_t count) {
    for (int i = 0; i < 1000 && heard.size() < count; i++) {
      std::this_thread::sleep_for(std::chrono::milliseconds{1});
      audio.step();
    }
  };
  audio.connect(std::make_unique<Listener>(heard));
  audio.loop(track);
  hear(1);
  audio.play(first);
  audio.play(second);
  audio.connect(nullptr); // the headphones are pulled out, and come back
  for (int i = 0; i < 300; i++) audio.step();
  audio.connect(std::make_unique<Listener>(heard));
  hear(4);
  ASSERT_EQ(heard.size(), 4);
  EXPECT_NE(heard[3], "1 from 0");
  EXPECT_EQ(composed, 3);
  audio.stop(track);
  audio.loop(track);
  hear(5);
  EXPECT_EQ(composed, 4);
}

TEST(Audio, DoesNotPlayTheSameTwiceAtOnce)
{
  Sound bang("bang", {.seconds = 1, .compose = [] { return Recording{{}, 0, 1}; }});
  std::vector<std::string> heard;
  Audio audio;
  audio.connect(std::make_unique<Listener>(heard));
  audio.play(bang);
  audio.play(bang);
  EXPECT_EQ(heard.size(), 1);
  audio.play(bang, 1, 1.5); // another voice
  EXPECT_EQ(heard.size(), 2);
  audio.step();
  audio.play(bang);
  EXPECT_EQ(heard.size(), 3);
}

TEST(Music, NeedsNoThread)
{
  NoThreads here;
  Sound track("track", {.compose = [] { return Recording{{}, 0, 1}; }});
  std::vector<std::string> heard;
  Audio audio;
  audio.connect(std::make_unique<Listener>(heard));
  audio.loop(track);
  audio.step();
  EXPECT_EQ(heard, std::vector<std::string>{"1 from 0"});
}

}
