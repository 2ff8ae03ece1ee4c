// Every track can be played and sounds like music; every cry and effect answers to its name.
#include "data/sounds.h"
#include "judge.h"

#include <gtest/gtest.h>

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
    EXPECT_LE(notes.thinBars, 2);
    EXPECT_LE(notes.stranded, 1) << notes.strandedBars;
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

}
