// Somebody who has never seen the game plays its first hour. He takes a second and a half for each line, does what he
// is told, and tries nothing on a map that nobody has told him of. He fights whoever happens to be in sight, presses
// Z, X and V in turn, as the buttons are labelled, and never guards.
#pragma once
#include "journey/hands.h"

namespace journey {

// The eager one is at home only while there is something to do there. The homely one plays and trains for most of the
// hour, and goes out chiefly to earn the food.
enum class Temper { Eager, Homely };

// How it went. All times are steps since the main menu opened.
struct FirstHour {
  static constexpr long never = 99 * minute;
  struct Fight {
    bool isWon;
    long steps; // from the tap to the return
  };
  long firstFight = never, firstCatch = never, firstEvolution = never, firstResident = never, secondMap = never;
  long hungry = 0, waiting = 0; // with a hunger balloon; with nothing to do but wait for health
  long atHome = 0; // in the room itself, where needs grow
  std::vector<Fight> fights;
  std::string read; // all lines, each with its time

  std::span<const Fight> firstSix() const { return std::span(fights).first(std::min<size_t>(6, fights.size())); }
};

FirstHour playFirstHour(Person::Wish, Temper); // with a picture every minute, if pictures are wished

}
