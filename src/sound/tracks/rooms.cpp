// Rooms to read, choose and wonder in.
#include "data/sounds/menus.h"
#include "data/sounds/world.h"
#include "sound/grooves.h"
#include "sound/mixer.h"

using namespace sound;

// clang-format off
const Sound BGM_Lab = define<BGM_Lab>(track({
  .tonic = 68, .beatsPerMinute = 98, .swing = 0.57f, .echo = 0.4f, .form = "CABACBA", .dynamics = "pmfmpff",
  .sections = {
    {'A', "IM7 iii7 IVM7 iv6 IM7 vi7 IVM7 iii7 ii7 V7",
      "5-..a-7- 7--5---- 6-..a-6- 6--4---- 5-..a-b- c--a---- 6-a-d-c- b-7-5--- 6-4-2-4- 5------.",
      "3---5--- 3---2--- 4---3--- 1---2-1- 3---5-3- 6---5-3- 4---6--- 3-----2- 1---F--- G---2-4-"},
    {'B', "I6 IVM7 V/7 I/3 vi7 ii7 iv6 V7",
      "c--b--a- 6-----a- b--a--7- 5-----.. c--b--c- d--c--a- 6---a--- 7---5-4-"},
    {'C', "IVM7 iii7 IVM7 V7"},
  },
  .parts = {
    {"electricPiano", "gm.mg.m", -0.05f, 62, "|x..x..x. ..x.x..."},
    {"glassBell", "f.mefmv", 0.2f, 74, "1...3.2. ..4...3."},
    {"vibraphone", ".f.cfhc", -0.35f, 62, "..x...x. ..x..x.."},
    {"glassPad", "ppppppp", 0, 60, "", 2},
    {"guitar", "..f.fff", 0.4f, 58, "..o.x..o", -3},
    {"subBass", ".bqbbqq", 0, 40, "1-----1. 1---5-..|1--1--5- 1--1--n-", -2},
  },
  .grooves = {grooves::soft, grooves::halfTime}, .drums = ".122122", .drumLevel = -6,
}));

const Sound BGM_Intro_music = define<BGM_Intro_music>(track({
  .tonic = 62, .beatsPerMinute = 100, .echo = 0.25f, .room = 0.66f, .form = "AZBCAZ", .dynamics = "pmfpff",
  .sections = {
    {'A', "I I/3 IV V I/3 IV ii V",
      "3---5--- c---b-a- 6-----.. 7---b--- e---c-b- a-----.. 6-a-4-6- 5------."},
    {'Z', "I I/3 IV V I/3 IV ii,V I",
      "3---5--- c---b-a- 6-----.. 7---b--- e---c-b- a-----.. 6-b-a-7- a------."},
    {'B', "IV #ivo7 I/5 vi ii7 V7 iii7 VI7 ii7 V",
      "a---6-a- c---b-a- 5---a--- c-----ba b---d--- 7------. 5-7-b--- c---a--- b-a-b-d- b------."},
    {'C', "bVI bVII I I bVI bVII V V7",
      "a---c--- d---b--- c-----b- a------. a---c--- d---b-d- e------. d---b---"},
  },
  .parts = {
    {"piano", "mmhmmh", -0.05f},
    {"flute", "..m.hm", 0.15f},
    {"violin", ".h..uv", -0.2f, 64},
    {"softPiano", "fffffg", 0.1f, 55, "1-3-5-3-|13534353"},
    {"cello", ".ccccc", 0.25f, 52},
    {"strings", ".ppppp"},
    {"bass", ".bb.bb", 0, 38, "1-----5-", -2},
  },
  .grooves = {grooves::popLight}, .drums = "..1.11", .drumLevel = -6,
}));

const Sound BGM_Evolution_Menu = define<BGM_Evolution_Menu>(track({
  .tonic = 71, .beatsPerMinute = 100, .echo = 0.45f, .room = 0.75f, .form = "IABACB", .dynamics = "ppmfpf",
  .opening = 1,
  .sections = {
    {'I', "I bVI"},
    {'A', "I iii7 bVI bVII I iii7 IV iv",
      "..5-a-c- b------. ..6-a-c- d------. ..5-a-e- c---b--- a---6--- a---6---"},
    {'B', "vi IV I V vi IV bVI bVII",
      "c-----b- a-----6- 5-----a- 7------. c-----d- d-----c- c---a--- b---d---"},
    {'C', "bVI bVI IV iv"},
  },
  .parts = {
    {"glassBell", ".m.veu", 0.05f, 74},
    {"choir", "p.mppm", -0.05f, 62},
    {"harp", "ffffff", -0.3f, 62, "13579753 12468642"},
    {"celesta", "..e.fe", 0.35f, 76, "..5.6.7."},
    {"strings", ".ppppp", 0, 58},
    {"subBass", ".bbbbb", 0, 42, "1-------", -3},
  },
  .grooves = {grooves::soft}, .drums = "..11.1", .drumLevel = -9,
}));

const Sound BGM_Bios = define<BGM_Bios>(track({
  .tonic = 64, .beatsPerMinute = 96, .swing = 0.55f, .form = "AABACA", .dynamics = "pmfmpf",
  .sections = {
    {'A', "IM7 #io7 ii7 V7 I VI7 II7,V7 I",
      "5.3.7.5. 7.5.3--- 4.2.a.4. 5.4.2--- 5.3.5.a. 6.5.3--- 4-6-5-7- a...a-.."},
    {'B', "IV iv I VI7 II7 V7 iii7 VI7 ii7 V7",
      "a--76-a- 6---4--- 5--65-3- a-5-6--- 6--46-a- b--a7--- 7--57-b- a---5--- 6-4-6-a- 7-----.."},
    {'C', "IVM7 #ivo7 I/5 VI7 ii7 V7 I V7",
      "....6.a. ....6.a. ....5.a. 6------. ....4.6. ....5.7. a------. ......5."},
  },
  .parts = {
    {"vibraphone", "m.hm.v", -0.1f},
    {"clarinet", ".mm.mh", 0.15f},
    {"pizzicato", "ffgffg", 0.35f, 60, "1...3.2.|x.o.x.o."},
    {"celesta", ".e.e.e", -0.35f, 76},
    {"flute", "..c..c", 0.1f, 69},
    {"strings", "..pppp", 0, 59, "", -4},
    {"uprightBass", "bbqbbq", 0, 40, "1...5...|1...3.n."},
  },
  .grooves = {grooves::tiptoe, grooves::brushes}, .drums = ".12112", .drumLevel = -5,
}));

const Sound BGM_BattleSelection_Screen = define<BGM_BattleSelection_Screen>(track({
  .tonic = 67, .mode = Mode::Minor, .beatsPerMinute = 120, .form = "IABCAB", .dynamics = "mmfpff", .opening = 1,
  .sections = {
    {'I', "i i"},
    {'A', "i i VII VII VI V i i iv/6 i/5 II7 V",
      "5---..5a c--ba--- b---..7b d--cb--- c---a-6- 7---5--- 5---..5a e--dc--- d--ca-6- 5---a-c- b---a-6- b------.",
      "1---3--- 5---3-5- 2---4--- 4---2-G- 1---3--- 2---G--- 1---3--- 5---3-1- 4---1--- 3---1--- 4---2--- ..5-4-2-"},
    {'B', "III VII/2 iv i bII V", "e---d-c- d---c-b- a---6-4- 5-a-c--- b---d-b- 7-----.."},
    {'C', "i bII i V"},
  },
  .parts = {
    {"horn", ".m..mh", 0.05f},
    {"violin", "..m.hm", -0.15f},
    {"clarinet", ".cc.cc", 0.2f, 62},
    {"stab", "ffgfgg", 0.3f, 60, "x.....x...x.....|x..x..x...x..x.."},
    {"marimba", "ffffff", -0.35f, 60, "1.1.2.1.1.3.2.1."},
    {"strings", "..pppp", 0, 58},
    {"synthBass", "bbbbbb", 0, 38, "1.1.1.1.1.1.7.8."},
    {"timpani", "b..b.b", 0.1f, 43, "1-----1-", -4},
  },
  .grooves = {grooves::creep, grooves::breaks}, .drums = "11B1BB", .drumLevel = -4,
}));

const Sound BGM_LeaderLab = define<BGM_LeaderLab>(track({
  .tonic = 63, .beatsPerMinute = 104, .form = "AZBAZB", .dynamics = "pmfmff",
  .sections = {
    {'A', "I IV I/3 V vi II7 V V7",
      "1---3-45 6---4--- 3---5-7a b---7--- c---c-ba a---6-4- 5---7-b- d---b---"},
    {'Z', "I IV I/3 V vi IV ii7,V7 I",
      "1---3-45 6---4--- 3---5-7a b---7--- c---c-ba a---6--- 4-6-5-7- a------."},
    {'B', "IV I/3 ii7 vi IV I/3 II7 V",
      "6-a-d--- c---a-5- 4-6-a--- c--ba--- 6-a-d--- e---d-c- b-a-6-4- 5------."},
  },
  .parts = {
    {"horn", "mm.mhc", 0.05f, 58},
    {"violin", "..m.vu", -0.15f, 64},
    {"flute", ".hh..m", 0.2f},
    {"electricPiano", "ffgfgg", -0.3f, 56, "x---x---|x--x--x- x---x-x-"},
    {"celesta", ".eeee.", 0.4f, 76},
    {"strings", ".ppppp", 0, 56},
    {"cello", "c.c.c.", 0.3f, 50},
    {"bass", "bbqbbq", 0, 38, "1---5--- 1---5-n-|1---5---"},
  },
  .grooves = {grooves::popLight, grooves::parade}, .drums = ".12122", .drumLevel = -5,
}));

const Sound BGM_VillageOrigins = define<BGM_VillageOrigins>(track({
  .tonic = 65, .beatsPerMinute = 100, .echo = 0.3f, .room = 0.6f, .form = "AZBZCA", .dynamics = "pmfmpf",
  .sections = {
    {'A', "I vi IV V I vi ii7 V",
      "3--23-5- 6--53--- a--6a--- 5--32--- 3--23-5- 6--ac--- b-a-6-4- 5------."},
    {'Z', "I vi IV V I vi ii7,V I",
      "3--23-5- 6--53--- a--6a--- 5--32--- 3--23-5- 6--ac--- b-a-7-5- a------."},
    {'B', "IV I IV I IV iii7 ii V",
      "a---6-a- 5---3--- a---6-a- c-----bc d-c-a-6- b---7--- 4---6-4- 5------."},
    {'C', "vi IV I V", "6-5-3--- 6-5-4--- 5-3-1--- 2------."},
  },
  .parts = {
    {"ocarina", "m.hm.v", 0},
    {"violin", ".m.h.h", -0.2f},
    {"flute", "..m.me", 0.2f, 74},
    {"harp", "ffffff", -0.3f, 57, "1.5.3.5. 1.4.3.4."},
    {"musicBox", "ee.ee.", 0.4f, 79, "", -3},
    {"strings", ".ppppp"},
    {"uprightBass", ".bbbbb", 0, 40, "1-----5-"},
  },
  .grooves = {grooves::sleigh, grooves::bounce}, .drums = "..2112", .drumLevel = -7,
}));
// clang-format on
