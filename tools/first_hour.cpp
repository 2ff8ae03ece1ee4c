// Tells how the first hour goes for somebody who has never seen the game, and fails when it misses one of its aims.
//
//     build/first_hour [--seeds N]                 a row for each; five, if left out
//     build/first_hour --seed N [--pictures DIR]   all that he reads, and a picture of every minute
#include "first_hour/newcomer.h"

#include <cstdio>

namespace {
using namespace journey;

struct Aim {
  const char* name;
  long FirstHour::*steps;
  int mostMinutes;
};
constexpr Aim aims[] = {
    {"fight", &FirstHour::firstFight, 8},   {"evolution", &FirstHour::firstEvolution, 15},
    {"catch", &FirstHour::firstCatch, 20},  {"resident", &FirstHour::firstResident, 30},
    {"new map", &FirstHour::secondMap, 45}, {"hungry", &FirstHour::hungry, 6},
    {"waiting", &FirstHour::waiting, 6},
};

// The first six fights of all newcomers together: one alone may be unlucky.
struct Fights {
  int fought = 0, won = 0;
  long steps = 0;

  bool areAsMeant() const { return won * 5 >= fought * 4 && steps <= fought * 35 * second; }
};

bool tell(uint64_t seed, const FirstHour& diary, Fights& fights) // false: an aim is missed
{
  bool holds = diary.firstSix().size() == 6;
  std::printf("%4d", int(seed));
  for (const Aim& aim : aims) {
    bool isMet = diary.*aim.steps < aim.mostMinutes * minute;
    std::printf("%9.1f%c", double(diary.*aim.steps) / minute, isMet ? ' ' : '!');
    holds &= isMet;
  }
  for (auto [isWon, steps] : diary.firstSix()) {
    std::printf(isWon ? " %3ld " : " (%2ld)", steps / second);
    fights.fought++, fights.won += isWon, fights.steps += steps;
  }
  std::puts("");
  return holds;
}

}

int main(int count, char** words)
{
  uint64_t first = 1, last = 5;
  std::string pictures;
  for (int i = 1; i < count; i += 2) {
    std::string_view option = i + 1 < count ? words[i] : "";
    if (option == "--seeds") last = std::stoul(words[i + 1]);
    else if (option == "--seed") first = last = std::stoul(words[i + 1]);
    else if (option == "--pictures") pictures = words[i + 1];
    else return std::fputs("first_hour [--seeds N] [--seed N] [--pictures DIR]\n", stderr), 2;
  }
  std::printf("seed");
  for (const Aim& aim : aims) std::printf("%9s ", aim.name);
  std::printf("  first fights, seconds (lost)\n aim");
  for (const Aim& aim : aims) std::printf("%5d min ", aim.mostMinutes);
  std::puts("  4 of 5 won, half a minute each");

  bool holds = true;
  Fights fights;
  for (uint64_t seed = first; seed <= last; seed++) try {
      FirstHour diary = playFirstHour({.seed = seed, .pictures = pictures});
      holds &= tell(seed, diary, fights);
      if (first == last) std::fputs(diary.read.c_str(), stdout);
    } catch (const Stuck& stuck) {
      std::printf("%4d  %s\n", int(seed), stuck.what());
      holds = false;
    }
  holds &= fights.areAsMeant();
  std::printf("%d of %d first fights won, in %ld s each. The first hour %s.\n", fights.won, fights.fought,
              fights.steps / second / std::max(1, fights.fought), holds ? "is as it should be" : "MISSES AN AIM");
  return holds ? 0 : 1;
}
