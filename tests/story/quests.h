// What the explorer needs to know of each quest: who plays in it, where it begins and how it ends.
#pragma once
#include "data/species.h"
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
  std::string stretches = {}; // instead of a cast: the rows that a long arc is cut into
};

inline void atNight(Player& player) { player.machine.start += std::chrono::hours{11}; }
inline void inOctober(Player& player)
{
  player.machine.start = std::chrono::local_days{std::chrono::October / 15 / 2026};
}

inline void withBird(Player&) { save->active().family = int(Family::Bird); }
inline void withTorch(Player&) { save->active().HeldItem = 346; }
inline void withBounty(Player&) { save->GlitchesDerrotados = 2, save->RecompensaGlitch = 14000; }

inline void withAlleyCleared(Player&) { save->escombros = 35; }
inline void withMasterBeaten(Player&) { save->medal[2044] = 1; }
inline void withYoungDragon(Player&) { save->active() = wildOpponent(21, 20); }

// clang-format off
inline const std::vector<QuestRow> rows = {
  // The village is founded
  {.name = "1", .cast = "1 n1 r3", .lastStep = 2},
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
  {.name = "5", .cast = "5 k1", .needs = "q1", .lastStep = 4, .village = 1},
  {.name = "9", .cast = "7 k2 r4", .needs = "q1", .lastStep = 1, .village = 1},
  {.name = "10", .cast = "9 k3", .needs = "q1", .lastStep = 3, .village = 1},
  {.name = "11", .cast = "10 r16", .needs = "q1", .lastStep = 2, .village = 1},
  {.name = "12", .cast = "11 r2", .needs = "q1", .lastStep = 2, .village = 1, .elsewhere = {{1, 2}}},
  {.name = "13", .cast = "12 r18", .needs = "q1", .lastStep = 11, .village = 1, .elsewhere = {{1, 11}}},
  {.name = "14", .cast = "13 r19", .needs = "q1", .lastStep = 4, .village = 1},
  {.name = "15", .cast = "14 15 r20 r21", .needs = "q1", .lastStep = 5, .village = 2},
  {.name = "34", .cast = "42 r14", .needs = "q17", .lastStep = 3, .city = 1},
  {.name = "36", .cast = "30 r36", .needs = "q17", .lastStep = 3, .city = 1},
  {.name = "37", .cast = "v20", .needs = "q36", .elsewhere = {{0, closed}}},
  {.name = "73", .cast = "r20", .needs = "q15"},
  {.name = "74", .cast = "r21", .needs = "q15"},
  {.name = "77", .cast = "68 k4", .needs = "q1", .lastStep = 4, .village = 1, .elsewhere = {{1, 2}}},
  {.name = "digger", .cast = "o1", .done = "-", .givesAgain = true},
  {.name = "traveller", .cast = "o2", .done = "-"},

  // The little admirer
  {.name = "17", .cast = "16 17 17.1 17.2 17.3 18 r23 n17 n18 r1 r2 r3 r16 r25", .needs = "q1", .later = "q11 q2 q12",
   .lastStep = 29},
  {.name = "53", .cast = "29", .needs = "q1", .lastStep = 2, .elsewhere = {{1, 2}}},
  {.name = "66", .cast = "62 r81", .needs = "q17 city=6", .lastStep = 4, .city = 1},
  {.name = "neighbours", .cast = "r17 r22 r35 r67 r68 r69 r70 r71", .needs = "q1 village=14", .done = "-"},

  // Rebuilding
  {.name = "45", .cast = "33 r13", .needs = "q17", .lastStep = 3, .city = 1, .givesAgain = true},
  {.name = "47", .cast = "r52", .needs = "q17 city=14", .lastStep = 2, .prepare = withYoungDragon},
  {.name = "60", .cast = "r51", .needs = "q45", .prepare = withAlleyCleared},
  {.name = "beam", .cast = "r13", .needs = "q45 q76", .done = "q72=2", .prepare = withAlleyCleared, .givesAgain = true},
  {.name = "ruins", .cast = "r74 r77", .needs = "q17 city=12", .done = "-"},

  // The guide's findings
  {.name = "theory", .cast = "r25", .needs = "q76", .done = "q48=1"},
  {.name = "stranger", .cast = "r25", .needs = "q76 q48=6", .done = "q48=7"},
  {.name = "signal", .cast = "r25", .needs = "q76 q48=13", .done = "q48=14"},
  {.name = "doubt", .cast = "r25", .needs = "q76 q48=25", .done = "q48=26"},
  {.name = "fragments", .cast = "r25", .needs = "q48 q65=10", .done = "q65=11"},
  {.name = "restoring", .cast = "r25", .needs = "q48 q65=14", .done = "q65=15"},
  {.name = "tremors", .cast = "r25", .needs = "q48 q65=16", .done = "q65=17"},
  {.name = "kernel", .cast = "r25", .needs = "q48 q65=30", .done = "q65=31"},
  {.name = "guard", .cast = "102", .needs = "q48 q65=36", .done = "q65=38"},
  {.name = "garrison", .cast = "r84 r91 r92 r93 r94 r95 r96 r97", .needs = "q48 q65=38", .done = "-"},
  {.name = "cores", .cast = "104", .needs = "q48 q65=38", .done = "q65=41"},
  {.name = "summit", .cast = "103 r84", .needs = "q48 q65=41", .done = "closed65=1"},
  {.name = "peace", .cast = "r91 r92", .needs = "q48 closed65=1 q65=46", .done = "-"},
  {.name = "thanks", .cast = "r25", .needs = "q48 closed65=1 q65=46", .done = "q65=47"},

  // Kitchens
  {.name = "18", .cast = "19 r26", .needs = "q17", .lastStep = 3, .city = 1},
  {.name = "28", .cast = "58 r64 r65", .needs = "q17 city=6", .lastStep = 4, .city = 1, .elsewhere = {{0, 1}}},
  {.name = "29", .cast = "22 r29", .needs = "q17", .lastStep = 6, .city = 1},
  {.name = "30", .cast = "23 r30 v21", .needs = "q29", .lastStep = 4, .city = 1, .prepare = withBird},
  {.name = "31", .cast = "24 25 r31 r32", .needs = "q29", .lastStep = 5, .city = 2},
  {.name = "32", .cast = "35 r41", .needs = "q17", .lastStep = 3, .city = 1},
  {.name = "35", .cast = "26 r12", .needs = "q17", .lastStep = 3, .city = 1},
  {.name = "56", .cast = "53 r59", .needs = "q17 city=2", .lastStep = 2, .city = 1},
  {.name = "styksez", .cast = "r78", .needs = "q18 q19", .done = "-"},
  {.name = "order", .cast = "r31 r32", .later = "q31 q76", .done = "q82=3"},

  // Workshops
  {.name = "19", .cast = "20 r27", .needs = "q17", .lastStep = 7, .city = 1},
  {.name = "20", .cast = "38 r44", .needs = "q17 city=8", .lastStep = 2, .city = 1},
  {.name = "21", .cast = "43 r48", .needs = "q17", .lastStep = 3, .city = 1},
  {.name = "23", .cast = "57 r63 r73", .needs = "q17 city=10", .lastStep = 3, .city = 1},
  {.name = "24", .cast = "39 40 r45 r46", .needs = "q17", .lastStep = 3, .city = 1, .givesAgain = true},
  {.name = "33", .cast = "31 r37", .needs = "q17", .lastStep = 4, .city = 1},
  {.name = "38", .cast = "27 28 r34", .needs = "q17 city=3", .lastStep = 7, .city = 1},
  {.name = "39", .cast = "r33", .needs = "q17", .lastStep = 3, .elsewhere = {{0, 1}}},
  {.name = "40", .cast = "32 r38", .needs = "q17 q7", .lastStep = 2, .city = 1, .prepare = withTorch},
  {.name = "42", .cast = "36 r42", .needs = "q17", .lastStep = 2, .city = 1, .done = "q42=1"},
  {.name = "43", .cast = "37 r42 r43", .needs = "q17 q42=1", .lastStep = 2, .city = 1},
  {.name = "55", .cast = "56 r62", .needs = "q17 city=8", .lastStep = 2, .city = 1},
  {.name = "drunk", .cast = "r48", .later = "q21 waits2=1", .done = "-"},

  // Duels
  {.name = "22", .cast = "21 r28", .needs = "q17", .lastStep = 4, .city = 1},
  {.name = "26", .cast = "52 r58 r72", .needs = "q17 city=10", .lastStep = 3, .city = 1},
  {.name = "27", .cast = "46 47 48 r54", .needs = "q17 city=6", .lastStep = 6, .city = 1},
  {.name = "41", .cast = "34 r39 r40", .needs = "q17", .lastStep = 4, .city = 1},
  {.name = "51", .cast = "51 r57", .needs = "q17 city=16", .lastStep = 4, .city = 1},
  {.name = "58", .cast = "45 r53", .needs = "q17 city=2", .lastStep = 4, .city = 1},
  {.name = "62", .cast = "55 r61", .needs = "q17 city=5", .lastStep = 4, .city = 1},
  {.name = "favour", .cast = "r54", .later = "q27 q59 q62 q48=18", .done = "q48=19"},
  {.name = "medals", .cast = "r61", .later = "q62 q48=22", .done = "q48=23"},
  {.name = "forbidden", .cast = "r61", .later = "q62 q65=31", .done = "q65=32"},
  {.name = "bounty", .cast = "r58", .later = "q26 q76 q87=1", .done = "-", .prepare = withBounty},

  // Hospital and gym
  {.name = "25", .cast = "41 r47", .needs = "q17 city=4", .lastStep = 3, .city = 1},
  {.name = "44", .cast = "49 50 r55", .needs = "q30 q58", .lastStep = 3, .city = 2},
  {.name = "49", .cast = "54 r60", .needs = "q17", .lastStep = 3, .city = 1},
  {.name = "52", .cast = "44 r49", .needs = "q76", .lastStep = 3, .city = 1},
  {.name = "59", .cast = "61 r80", .needs = "q17", .lastStep = 3, .city = 1},
  {.name = "61", .cast = "r56", .needs = "q44"},
  {.name = "63", .cast = "60 r56.1 r76", .needs = "q61", .lastStep = 4, .city = 1},
  {.name = "ward", .cast = "r55 r75", .needs = "q61", .done = "-"},
  {.name = "apprentice", .cast = "r50 r79", .needs = "q52", .done = "-"},
  {.name = "prophecy", .cast = "r80", .needs = "q59 q76", .done = "q83=2"},

  // Doors
  {.name = "76", .cast = "67 r82", .needs = "q17", .lastStep = 1, .city = 1, .prepare = withTorch},
  {.name = "pumpkins", .cast = "v48", .done = "-", .prepare = inOctober},
  {.name = "yard", .cast = "86", .needs = "q76", .done = "season=5"},

  // The Bosses return, and new looks
  {.name = "gate", .cast = "r85", .later = "q48=23", .done = "-"},
  {.name = "house", .cast = "70", .needs = "q76 q48=1", .done = "q48=2"},
  {.name = "quithun", .cast = "r3 71", .needs = "q76 q48=2", .done = "q48=6"},
  {.name = "mural", .cast = "70 72 73 17.5", .needs = "q76 q48=7", .done = "q48=13"},
  {.name = "desert", .cast = "74 17.5", .needs = "q76 q48=14", .done = "q48=18"},
  {.name = "snow", .cast = "17.5 70 74.1", .needs = "q76 q48=26", .done = "closed48=1"},
  {.name = "48", .cast = "", .needs = "q76", .later = "q27 q59 q62", .lastStep = 30,
   .stretches = "theory house quithun stranger mural signal desert favour rumour medals gate audience doubt snow"},
  {.name = "skin0", .cast = "45.6", .needs = "q58 q27", .done = "skin0=1"},
  {.name = "skin2", .cast = "63", .needs = "q27", .done = "skin2=1"},
  {.name = "skin3", .cast = "64", .needs = "q27", .done = "skin3=1"},
  {.name = "skin4", .cast = "65", .needs = "q27", .done = "skin4=1"},
  {.name = "skin5", .cast = "66", .needs = "q27", .done = "skin5=1"},
  {.name = "skin6", .cast = "87", .needs = "q27", .done = "skin6=1"},

  // The chained angel
  {.name = "rumour", .cast = "47.1", .needs = "q76 q48=19", .done = "q48=22"},
  {.name = "audience", .cast = "47.2 r86", .needs = "q76 q48=24", .done = "q48=25"},
  {.name = "plea", .cast = "94 r86", .needs = "q48 q65=35", .done = "q65=36"},

  // Late visitors
  {.name = "72", .cast = "69 r83", .needs = "q45 q76 q72=2", .lastStep = 4, .city = 1},
  {.name = "86", .cast = "r47 r87", .needs = "q25 q76", .lastStep = 4},
  {.name = "90", .cast = "88", .needs = "q17 city=20", .lastStep = 4},

  // The second secret
  {.name = "91", .cast = "r24.5", .needs = "q16 q30 q48", .lastStep = 1},

  // Errands in dungeons
  {.name = "82", .cast = "79", .needs = "q31 q76 q82=3", .lastStep = 4},
  {.name = "83", .cast = "80", .needs = "q59 q76 q83=2", .lastStep = 3},
  {.name = "87", .cast = "r58 83 r88", .needs = "q26 q76", .lastStep = 3, .city = 1},

  // The Ultimate Organism
  {.name = "knights", .cast = "r3 89 90 91 92 93", .needs = "q48", .done = "q65=4"},
  {.name = "processor", .cast = "90 94 95", .needs = "q48 q65=4", .done = "q65=10"},
  {.name = "logs", .cast = "97 r90", .needs = "q48 q65=11", .done = "q65=14"},
  {.name = "warning", .cast = "93", .needs = "q48 q65=15", .done = "q65=16"},
  {.name = "board", .cast = "91 98", .needs = "q48 q65=17", .done = "q65=20"},
  {.name = "appeal", .cast = "91.1", .needs = "q48 q65=32", .done = "q65=35"},
  {.name = "65", .cast = "", .needs = "q48", .lastStep = 47,
   .stretches = "knights processor fragments logs restoring warning tremors board generals kernel forbidden appeal plea "
                "guard cores summit thanks"},

  // The Chaos Generals
  {.name = "generals", .cast = "99 100 101 -1 -2", .later = "q48 q65=20", .done = "q65=30", .givesAgain = true},

  // After the end
  {.name = "remembrance", .cast = "r2 r3 r16 r86", .needs = "q65 q11 q12 village=17", .done = "-"},
  {.name = "skin7", .cast = "105", .needs = "q65", .done = "skin7=1"},
  {.name = "lord", .cast = "106", .later = "q48 q65=45", .done = "-", .prepare = withMasterBeaten, .givesAgain = true},

  // Duellists in dungeons
  {.name = "81", .cast = "77 78", .needs = "q76 q48=24", .lastStep = 3, .done = "q81=3", .givesAgain = true},
  {.name = "84", .cast = "81 82 82.5", .needs = "q48", .lastStep = 5, .done = "q84=5", .givesAgain = true},
  {.name = "88", .cast = "84 85 r89", .needs = "q48", .lastStep = 5, .city = 1, .givesAgain = true},
};
// clang-format on

inline const QuestRow* findQuest(std::string_view name)
{
  auto row = std::ranges::find(rows, name, &QuestRow::name);
  return row == rows.end() ? nullptr : &*row;
}

}
