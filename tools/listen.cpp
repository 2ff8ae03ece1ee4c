// Writes tracks, effects and cries as WAV files and says what is wrong with the music:
//   build/listen                       judges every track
//   build/listen FOLDER [NAME...]      writes those whose names begin so, or everything
#include "platform/heap.h"
#include "sound/judge.h"
#include "sound/synth.h"

#include <cstdio>
#include <ctime>
#include <filesystem>
#include <fstream>

namespace {

void writeWav(const std::filesystem::path& path, const Recording& sound)
{
  std::ofstream file(path, std::ios::binary);
  auto number = [&](size_t value, int bytes) { file.write(reinterpret_cast<const char*>(&value), bytes); };
  size_t bytes = sound.stereo.size() * 2, rate = size_t(sound.rate);
  file << "RIFF", number(36 + bytes, 4);
  file << "WAVEfmt ", number(16, 4), number(1, 2), number(2, 2);
  number(rate, 4), number(rate * 4, 4), number(4, 2), number(16, 2);
  file << "data", number(bytes, 4);
  file.write(reinterpret_cast<const char*>(sound.stereo.data()), std::streamsize(bytes));
  if (!file.flush()) std::printf("cannot write %s\n", path.c_str());
}

void report(const sound::Song& song, const Recording& track)
{
  NoteVerdict notes = judgeNotes(song);
  SoundVerdict heard = judgeSound(track);
  std::printf("  opening %.1f s, %4.1f notes/s, tune %d-%d, %2.0f%% steps, %d leaps, %4.1f%% clashes%s", notes.opening,
              notes.notesASecond, notes.lowest, notes.highest, 100 * notes.steps, notes.leaps, 100 * notes.clashes,
              notes.clashes > 0.07 ? (": " + notes.worstClash).c_str() : "");
  if (notes.thin > 0) std::printf("; FEW CHORD NOTES in bars%s", notes.thinBars.c_str());
  if (notes.stranded > 0) std::printf("; TUNE STRANDED in bars%s", notes.strandedBars.c_str());
  if (notes.unled > 0) std::printf("; NOBODY LEADS %d notes", notes.unled);
  if (!notes.unknown.empty()) std::printf("; NOBODY PLAYS %s", notes.unknown.c_str());
  std::printf("\n  %.1f dB, peak %.1f, width %.2f, soft to loud %.0f dB%s%s\n", heard.loudness, heard.peak, heard.width,
              heard.dynamics, heard.balance.c_str(), heard.seam < 0.98 ? "; BAD SEAM" : "");
}

}

int main(int count, char** words)
{
  shareOneHeap(); // as in the game, or composing takes a third longer
  std::filesystem::path folder = count > 1 ? words[1] : "";
  if (!folder.empty()) std::filesystem::create_directories(folder);
  for (const Sound* row : Sound::all()) {
    auto named = [&](std::string_view word) { return row->name.starts_with(word); };
    auto* track = row->compose.target<sound::Track>();
    if (count > 2 ? std::none_of(words + 2, words + count, named) : folder.empty() && !track) continue;
    std::clock_t begin = std::clock();
    Recording heard = row->compose();
    double took = 1000.0 * double(std::clock() - begin) / CLOCKS_PER_SEC;
    sound::Samples mono;
    for (size_t i = 0; i < heard.stereo.size(); i += 2)
      mono.push_back(float(heard.stereo[i] + heard.stereo[i + 1]) / 65536);
    std::printf("%-24s %6.2f s, loudest moment %.0f dB, composed in %.1f ms\n", row->name.c_str(),
                double(heard.frames()) / heard.rate, 20 * std::log10(sound::loudnessOf(mono) + 1e-6), took);
    if (track) report(track->song, heard);
    if (!folder.empty()) writeWav(folder / (row->name + ".wav"), heard);
  }
}
