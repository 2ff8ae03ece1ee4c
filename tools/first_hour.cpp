// Tells how the first hour goes for somebody who has never seen the game, and fails when it misses one of its aims.
//
//     build/first_hour [--seeds N]                 for each a row of an eager and of a homely one; five, if left out
//     build/first_hour --seed N [--pictures DIR]   all that the eager one reads, and a picture of every minute
//     build/first_hour --homely N [...]            the same of the homely one
#include "first_hour/newcomer.h"

#include <cstdio>

namespace {
using namespace journey;

struct Aim {
  const char* name;
  long FirstHour::*steps;
  int mostMinutes;
  bool bindsHomely = false; // who takes his time with all else
};
constexpr Aim aims[] = {
    {"fight", &FirstHour::firstFight, 8},      {"evolution", &FirstHour::firstEvolution, 15},
    {"catch", &FirstHour::firstCatch, 20},     {"resident", &FirstHour::firstResident, 30},
    {"new map", &FirstHour::secondMap, 45},    {"hungry", &FirstHour::hungry, 6, true},
    {"waiting", &FirstHour::waiting, 6, true},
};
constexpr int leastWins = 5, mostSecondsEach = 40; // of the first six fights

bool tell(const FirstHour& diary, Temper temper) // false: an aim is missed
{
  bool holds = true;
  for (const Aim& aim : aims) {
    bool isMet = diary.*aim.steps < aim.mostMinutes * minute || (temper == Temper::Homely && !aim.bindsHomely);
    std::printf("%9.1f%c", double(diary.*aim.steps) / minute, isMet ? ' ' : '!');
    holds &= isMet;
  }
  std::printf("%9.1f ", double(diary.atHome) / minute);
  long wins = 0, allSteps = 0;
  for (auto [isWon, steps] : diary.firstSix()) {
    std::printf(isWon ? " %3ld " : " (%2ld)", steps / second);
    wins += isWon, allSteps += steps;
  }
  bool fightsHold = temper == Temper::Homely || (wins >= leastWins && allSteps <= 6 * mostSecondsEach * second);
  std::puts(fightsHold ? "" : "!");
  return holds && fightsHold;
}

}

int main(int count, char** words)
{
  uint64_t first = 1, last = 5;
  std::vector tempers{Temper::Eager, Temper::Homely};
  std::string pictures;
  for (int i = 1; i < count; i += 2) {
    std::string_view option = i + 1 < count ? words[i] : "";
    if (option == "--seeds") last = std::stoul(words[i + 1]);
    else if (option == "--seed") first = last = std::stoul(words[i + 1]), tempers = {Temper::Eager};
    else if (option == "--homely") first = last = std::stoul(words[i + 1]), tempers = {Temper::Homely};
    else if (option == "--pictures") pictures = words[i + 1];
    else return std::fputs("first_hour [--seeds N] [--seed N] [--homely N] [--pictures DIR]\n", stderr), 2;
  }
  std::printf("       seed");
  for (const Aim& aim : aims) std::printf("%9s ", aim.name);
  std::printf("  at home   first fights, seconds (lost)\n        aim");
  for (const Aim& aim : aims) std::printf("%5d min ", aim.mostMinutes);
  std::printf("            %d won, at most %d s on average\n", leastWins, mostSecondsEach);

  bool holds = true;
  for (Temper temper : tempers)
    for (uint64_t seed = first; seed <= last; seed++) try {
        std::printf("%-7s%4d", temper == Temper::Eager ? "eager" : "homely", int(seed));
        FirstHour diary = playFirstHour({.seed = seed, .pictures = pictures}, temper);
        holds &= tell(diary, temper);
        if (tempers.size() == 1) std::fputs(diary.read.c_str(), stdout);
      } catch (const Stuck& stuck) {
        std::printf("  %s\n", stuck.what());
        holds = false;
      }
  std::puts(holds ? "The first hour is as it should be." : "The first hour MISSES AN AIM.");
  return holds ? 0 : 1;
}
