// The arcs of the story from the first word to the last; see arc.h.
#include "story/arc.h"

#include "data/rooms/story.h"
#include "data/rooms/world.h"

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

}
