// The arcs of the story from the first word to the last; see arc.h.
#include "story/arc.h"

namespace {
using namespace story;

constexpr Id jydova = 1, brarfova = 2, melthok = 3, maelis = 25;

TEST(Arcs, TheLittleAdmirer)
{
  constexpr Id poulnev = 16, puljellAtHome = 23, roar = 17, rampage = 18;
  arc::playThrough({
      .quest = littleAdmirer,
      .prepare = [] { wayHome.close(), sadLittleOne.close(), openEyes.close(), travelAgent.close(); },
      .stops = {{0, 0, poulnev, Giver, "Boot Jungle"},
                {1, 1, poulnev, Giver, "Village of Origins"},
                {2, 2, poulnev, Giver, "Palette Amazon"},
                {3, 3, poulnev, Giver, "Jagged Rocks"},
                {4, 5, poulnev},
                {6, 7, 17, Giver, "Puljell's House"},
                {8, 8, puljellAtHome, Resident, "Clear Oasis"},
                {9, 11, 17.1, Giver, "Wave Coast"},
                {12, 14, 17.2, Giver, "Log-In Village"},
                {15, 15, poulnev, Resident, "Jydova", 360},
                {16, 16, jydova, Resident, "Brarfova", 370},
                {17, 17, brarfova, Resident, "Melthok", 380},
                {18, 18, melthok, Resident, "Modular Forest", 390},
                {19, 21, 17.3, Giver, "village"},
                {22, 22, roar, Narrator},
                {24, 24, brarfova, Resident, "", 470},
                {25, 25, maelis, Resident, "Server City", 480},
                {26, 27, rampage, Narrator, "laboratory"},
                {28, 28, maelis, Resident, "SB Valley"}},
      .fights = {{"Puljell (Black) 15"},
                 {"Puljell (Black) 25"},
                 {"Puljell (Black) 30"},
                 {"Wikpux (Blue) 40"},
                 {"Rasthilpop (Virus) 50"}},
  });
}

TEST(Arcs, TheBossesReturn)
{
  constexpr Id knight = 70, quithun = 71, maelisAtTheDoor = 72, gernova = 73, wikpux = 17.5, saishurk = 74,
               tempter = 74.1;
  constexpr Id douzjyx = 54, stainhop = 47.1, hutell = 61, ploudez = 85, stainhopInTheDark = 47.2;
  auto buildCity = [] {
    wayHome.close(), littleAdmirer.close(), underYourFeet.close(), badGirls.close(), holyRod.close();
    infinityTower.close();
    littleAdmirer = 29;
  };
  auto winMedals = [] {
    for (int medal : {8, 40, 68, 100, 24, 46, 74, 106}) save->medal[medal] = true;
  };
  arc::playThrough({
      .quest = bossesReturn,
      .prepare = buildCity,
      .stops = {{0, 0, maelis, Resident, "Puljell's House", 650},
                {1, 1, knight, Giver, "Melthok"},
                {2, 2, melthok, Resident, "Green Domain", 700},
                {3, 5, quithun, Giver, "Maelis"},
                {6, 6, maelis, Resident, "Jagged Rocks", 720},
                {7, 8, maelisAtTheDoor, Giver, "Ancient Domain"},
                {9, 10, knight},
                {11, 11, gernova, Giver, "Modular Forest"},
                {12, 12, wikpux, Giver, "Server City"},
                {13, 13, maelis, Resident, "Sizzling Desert", 900},
                {14, 16, saishurk, Giver, "salon"},
                {17, 17, wikpux},
                {18, 18, douzjyx, Resident, "Fossil Domain", 1000},
                {19, 21, stainhop, Giver, "Hutell"},
                {22, 22, hutell, Resident, "Dark Area", 0, nullptr, winMedals},
                {23, 24, ploudez, Resident},
                {24, 24, stainhopInTheDark, Giver, "Server City"},
                {25, 25, maelis, Resident, "Snow Land"},
                {26, 26, wikpux, Giver, "north-east"},
                {27, 27, knight, Giver, "Frozen Domain"},
                {28, 29, tempter, Giver, "Melthok"}},
      .fights = {{"Quithun 65", 85'800},
                 {"Gernova 67", 128'940},
                 {"Saishurk 69", 154'550},
                 {"Mougrul 72", 184'400},
                 {"Ploudez 75"},
                 {"Saishurk 85", 220'000}},
  });
}

TEST(Arcs, TheUltimateOrganism)
{
  constexpr Id sealhobb = 89, kraizdost = 90, sashez = 91, sashezAgain = 91.1, knight = 93, wikpux = 94, saishurk = 95;
  constexpr Id fragment = 97, fionane = 98, naiplova = 99, kruhyx = 100, steknehek = 101, hutell = 61;
  constexpr Id wipek = 102, overlord = 103, brokenCore = 104, knightInKernel = 84;
  auto endSecondArc = [] {
    wayHome.close(), littleAdmirer.close(), underYourFeet.close(), infinityTower.close(), bossesReturn.close();
    littleAdmirer = 29, bossesReturn = 30;
  };
  arc::playThrough({
      .quest = ultimateOrganism,
      .prepare = endSecondArc,
      .stops = {{0, 0, melthok, Resident, "Link Ruins", 1100},
                {1, 1, sealhobb, Giver, "Drive Savanna"},
                {2, 2, sashez, Giver, "Jagged Rocks"},
                {3, 3, knight, Giver, "Processor Domain"},
                {4, 4, kraizdost},
                {5, 9, saishurk},
                {10, 10, maelis, Resident, "Sizzling Desert", 1600},
                {11, 13, fragment, Giver, "Maelis"},
                {14, 14, maelis, Resident, "Puljell's House"},
                {15, 15, knight, Giver, "Server City"},
                {16, 16.1, maelis, Resident, "Magma Mountain"},
                {17, 17, sashez},
                {18, 19, fionane, Giver, "Patch Domain"},
                {20, 21, naiplova, Giver, "Mega Domain"},
                {22, 23, kruhyx, Giver, "Data Domain"},
                {24, 29, steknehek, Giver, "Server City"},
                {30, 30, maelis, Resident, "Holgek"},
                {31, 31, hutell, Resident, "Link Ruins"},
                {32, 34, sashezAgain, Giver, "Dark Area"},
                {35, 35, wikpux, Giver, "Kernel Zone"},
                {36, 37, wipek, Giver, "Chaos Tower"},
                {38, 40, brokenCore},
                {41, 41, overlord, Giver, "speak to me here"},
                {42, 44, knightInKernel, Resident},
                {45, 45, knightInKernel, Resident, "Server City"}},
      .fights = {{"Zaedrek 87"},
                 {"Wiovshokis 89"},
                 {"Fionane: Leopard Mode 95"},
                 {"Naiplova 90"},
                 {"Kruhyx 90"},
                 {"Jofane 70"},
                 {"Jofane (Black) 80"},
                 {"Steknehek 90"},
                 {"Sashez 92"},
                 {"Wipek 95", 645'840},
                 {"Overlord DIDI 99", 1'820'988}},
  });
}

}
