// What the explorer needs to know of each quest: who plays in it, where it begins and how it ends.
#pragma once
#include "player.h"

#include <algorithm>
#include <string>
#include <vector>

namespace explorer {

constexpr double closed = -1; // in place of a step

struct QuestRow {
  std::string name; // its number; a word for those who keep no step
  std::string cast; // "31" a giver, "r37" a resident, "k1" a keeper, "o1" a passer, "n1" a narrator, "v20" a vendor
  std::string needs = {}, later = {}; // to begin, and to go on: "q17" is closed, "q48=24" and "city=6" are reached
  double lastStep = 0;
  int village = 0, city = 0; // so many join
  std::string done = {}; // if it isn't closed at its end: "skin2=1"; "-" for those who only talk
  std::vector<std::pair<double, double>> elsewhere = {}; // from step to step without a talk; other tests play these
  void (*prepare)(Player&) = nullptr; // what else a well-prepared Keplar brings: a partner, an hour
  bool givesAgain = false; // somebody's gift or price belongs to no step
};

inline void atNight(Player& player) { player.machine.start += std::chrono::hours{11}; }

// clang-format off
inline const std::vector<QuestRow> rows = {
  // The village is founded
  {.name = "1", .cast = "1 n1 r3", .lastStep = 1},
  {.name = "2", .cast = "2 r1 r11", .later = "q1", .lastStep = 1, .village = 1},
  {.name = "3", .cast = "3 3.5 r9 r10", .needs = "q1", .lastStep = 5, .village = 2},
  {.name = "4", .cast = "4 r7", .needs = "q1", .lastStep = 1, .village = 1},
  {.name = "6", .cast = "r9 r10", .needs = "q3 q6=1", .lastStep = 3},
  {.name = "7", .cast = "6 r8", .needs = "q1", .lastStep = 3, .village = 1},
  {.name = "8", .cast = "8 8.1 8.2 8.3 r15", .needs = "q1", .lastStep = 5, .village = 1},
  {.name = "16", .cast = "r24", .needs = "village=4", .lastStep = 1},
  {.name = "64", .cast = "59 r66", .needs = "q1", .lastStep = 2, .village = 1},
  {.name = "night", .cast = "r5", .needs = "q3", .done = "-", .prepare = atNight},

  // Errands and fishers of the village
  {.name = "5", .cast = "", .needs = "q1", .lastStep = 4, .village = 1},
  {.name = "9", .cast = "", .needs = "q1", .lastStep = 1, .village = 1},
  {.name = "10", .cast = "", .needs = "q1", .lastStep = 3, .village = 1},
  {.name = "11", .cast = "", .needs = "q1", .lastStep = 2, .village = 1},
  {.name = "12", .cast = "", .needs = "q1", .lastStep = 2, .village = 1},
  {.name = "13", .cast = "", .needs = "q1", .lastStep = 11, .village = 1},
  {.name = "14", .cast = "", .needs = "q1", .lastStep = 4, .village = 1},
  {.name = "15", .cast = "", .needs = "q1", .lastStep = 5, .village = 2},
  {.name = "34", .cast = "", .needs = "q17", .lastStep = 3, .city = 1},
  {.name = "36", .cast = "", .needs = "q17", .lastStep = 3, .city = 1},
  {.name = "37", .cast = "", .needs = "q36"},
  {.name = "73", .cast = "", .needs = "q15"},
  {.name = "74", .cast = "", .needs = "q15"},
  {.name = "77", .cast = "", .needs = "q1", .lastStep = 4, .village = 1},
  {.name = "digger", .cast = ""},
  {.name = "traveller", .cast = ""},

  // The little admirer
  {.name = "17", .cast = "16 17 17.1 17.2 17.3 18 r23 n17 n18 r1 r3", .needs = "q1", .later = "q11 q2 q12", .lastStep = 29,
   .elsewhere = {{15, 16}, {17, 18}, {24, 25}, {25, 26}, {28, closed}}},
  {.name = "53", .cast = "29", .needs = "q1", .lastStep = 2, .elsewhere = {{1, 2}}},
  {.name = "66", .cast = "62 r81", .needs = "q17 city=6", .lastStep = 4, .city = 1},
  {.name = "neighbours", .cast = "r17 r22 r35 r67 r68 r69 r70 r71", .needs = "q1 village=14", .done = "-"},

  // Rebuilding
  {.name = "45", .cast = "", .needs = "q17", .lastStep = 3, .city = 1},
  {.name = "47", .cast = "", .needs = "city=14", .lastStep = 2},
  {.name = "60", .cast = "", .needs = "q45"},

  // Kitchens
  {.name = "18", .cast = "19 r26", .needs = "q17", .lastStep = 3, .city = 1},
  {.name = "28", .cast = "", .needs = "q17 city=6", .lastStep = 4, .city = 1},
  {.name = "29", .cast = "", .needs = "q17", .lastStep = 6, .city = 1},
  {.name = "30", .cast = "", .needs = "q29", .lastStep = 4, .city = 1},
  {.name = "31", .cast = "", .needs = "q29", .lastStep = 5, .city = 2},
  {.name = "32", .cast = "", .needs = "q17", .lastStep = 3, .city = 1},
  {.name = "35", .cast = "", .needs = "q17", .lastStep = 3, .city = 1},
  {.name = "56", .cast = "", .needs = "q17 city=2", .lastStep = 2, .city = 1},

  // Workshops
  {.name = "19", .cast = "", .needs = "q17", .lastStep = 7, .city = 1},
  {.name = "20", .cast = "", .needs = "q17 city=8", .lastStep = 2, .city = 1},
  {.name = "21", .cast = "", .needs = "q17", .lastStep = 3, .city = 1},
  {.name = "23", .cast = "", .needs = "q17 city=10", .lastStep = 3, .city = 1},
  {.name = "24", .cast = "", .needs = "q17", .lastStep = 3, .city = 1},
  {.name = "33", .cast = "", .needs = "q17", .lastStep = 4, .city = 1},
  {.name = "38", .cast = "", .needs = "q17 city=3", .lastStep = 7, .city = 1},
  {.name = "39", .cast = "", .needs = "q17", .lastStep = 3},
  {.name = "40", .cast = "", .needs = "q17 q7", .lastStep = 2, .city = 1},
  {.name = "42", .cast = "", .needs = "q17", .later = "q43=1", .lastStep = 2, .city = 1},
  {.name = "43", .cast = "", .needs = "q42=1", .lastStep = 2, .city = 1},
  {.name = "55", .cast = "", .needs = "q17 city=8", .lastStep = 2, .city = 1},

  // Duels
  {.name = "22", .cast = "", .needs = "q17", .lastStep = 4, .city = 1},
  {.name = "26", .cast = "", .needs = "q17 city=10", .lastStep = 3, .city = 1},
  {.name = "27", .cast = "", .needs = "q17 city=6", .lastStep = 6, .city = 1},
  {.name = "41", .cast = "", .needs = "q17", .lastStep = 4, .city = 1},
  {.name = "51", .cast = "", .needs = "q17 city=16", .lastStep = 4, .city = 1},
  {.name = "58", .cast = "", .needs = "q17 city=2", .lastStep = 4, .city = 1},
  {.name = "62", .cast = "", .needs = "q17 city=5", .lastStep = 4, .city = 1},

  // Hospital and gym
  {.name = "25", .cast = "", .needs = "q17 city=4", .lastStep = 3, .city = 1},
  {.name = "44", .cast = "", .needs = "q30 q58", .lastStep = 3, .city = 2},
  {.name = "49", .cast = "", .needs = "q17", .lastStep = 3, .city = 1},
  {.name = "52", .cast = "", .needs = "q76", .lastStep = 3, .city = 1},
  {.name = "59", .cast = "", .needs = "q17", .lastStep = 3, .city = 1},
  {.name = "61", .cast = "", .needs = "q44"},
  {.name = "63", .cast = "", .needs = "q61", .lastStep = 4, .city = 1},

  // Doors
  {.name = "76", .cast = "", .needs = "q17", .lastStep = 1, .city = 1},
  {.name = "yard", .cast = "", .needs = "q76"},

  // The Bosses return, and new looks
  {.name = "gate", .cast = "r85", .later = "q48=23", .done = "-"},
  {.name = "48", .cast = "", .needs = "q76", .later = "q27 q59 q62", .lastStep = 30},
  {.name = "skin0", .cast = "", .needs = "q58 q27", .done = "skin0=1"},
  {.name = "skin1", .cast = "", .needs = "q27", .done = "skin1=1"},
  {.name = "skin2", .cast = "", .needs = "q27", .done = "skin2=1"},
  {.name = "skin3", .cast = "", .needs = "q27", .done = "skin3=1"},
  {.name = "skin4", .cast = "", .needs = "q27", .done = "skin4=1"},
  {.name = "skin5", .cast = "", .needs = "q27", .done = "skin5=1"},
  {.name = "skin6", .cast = "", .needs = "q27", .done = "skin6=1"},

  // Late visitors
  {.name = "72", .cast = "", .needs = "q45 q76", .lastStep = 4, .city = 1},
  {.name = "86", .cast = "", .needs = "q25", .lastStep = 4},
  {.name = "90", .cast = "", .needs = "q17 city=20", .lastStep = 4},

  // The second secret
  {.name = "91", .cast = "r24.5", .needs = "q16 q30 q48", .lastStep = 1},

  // Errands in dungeons
  {.name = "82", .cast = "", .needs = "q31 q76", .lastStep = 4},
  {.name = "83", .cast = "", .needs = "q59 q76", .lastStep = 3},
  {.name = "87", .cast = "", .needs = "q26 q76", .lastStep = 3, .city = 1},

  // The Ultimate Organism
  {.name = "65", .cast = "", .needs = "q48", .lastStep = 47},

  // After the end
  {.name = "skin7", .cast = "", .needs = "q65", .done = "skin7=1"},
  {.name = "lord", .cast = "", .needs = "q48 q65=45"},

  // Duellists in dungeons
  {.name = "81", .cast = "", .needs = "q76 q48=24", .lastStep = 3},
  {.name = "84", .cast = "", .needs = "q48", .lastStep = 5},
  {.name = "88", .cast = "", .needs = "q48", .lastStep = 5, .city = 1},
};
// clang-format on

inline const QuestRow* findQuest(std::string_view name)
{
  auto row = std::ranges::find(rows, name, &QuestRow::name);
  return row == rows.end() ? nullptr : &*row;
}

}
