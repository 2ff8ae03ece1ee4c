// Below ground and off the roads.
#include "data/sounds/world.h"
#include "sound/grooves.h"
#include "sound/mixer.h"

using namespace sound;

// clang-format off
const Sound BGM_Link_Ruins = define<BGM_Link_Ruins>(track({
  .tonic = 69, .mode = Mode::Minor, .beatsPerMinute = 72, .echo = 0.4f, .room = 0.8f, .form = "IABAB",
  .dynamics = "ppfmf", .opening = 1,
  .sections = {
    {'I', "i bII"},
    {'A', "i bII i bII VI v iv V", "5-----65 6---4--- 5---3--- 4---2--- 3-----43 2---5--- 4---6--- 5------."},
    {'B', "VI VII i i iv i V V", "a---7-6- 7---b--- a---5--- 5------. 6---4-6- 5---3--- 2-3-2-G- E------."},
  },
  .parts = {
    {"panpipe", ".m.v.", 0.05f},
    {"cello", "..mcm", -0.15f, 52},
    {"harp", "fffff", -0.3f, 57, "1-3-5-3- 1-3-4-3-"},
    {"hum", "ppppp", 0, 57},
    {"tubularBell", "e..ee", 0.35f, 69, "", -3},
    {"subBass", "bbbbb", 0, 40, "1-------", -3},
  },
  .grooves = {grooves::drip}, .drums = "11111", .drumLevel = -5,
}));

const Sound BGM_D_Dungeon = define<BGM_D_Dungeon>(track({
  .tonic = 61, .mode = Mode::Minor, .beatsPerMinute = 108, .echo = 0.35f, .room = 0.64f, .form = "IABACBA",
  .dynamics = "pmfmpff", .opening = 1,
  .sections = {
    {'I', "i i"},
    {'A', "i i VI VI iv iv bII i/5 V i",
      "..5.6.5. 3---1--- ..3.4.3. 1------. ..4.5.6. a---6-4- ..6.b.d. c---a-5- 7.5.7.b. a------.",
      "1------- ..E.F.E. F------- ..C.D.C. 1---D--- 4---1--- 2------- 5---3--- 2---G--- ..5.6.5."},
    {'B', "VI VII III VI iv i/3 bII V iv V",
      "3--6a--- 4--7b--- c-----b7 a---.... 4--6a--- 5--ac--- d-----b6 7---.... a--64--- 5------.",
      "1------- 2------- 5---3--- ..6-5-3- 1------- 3---5--- 6---4--- ..2-4-5- 1---F--- 2---G---"},
    {'C', "i i bII bII"},
  },
  .parts = {
    {"clarinet", ".m.h..m", 0.05f},
    {"oboe", "..mm.mh", -0.1f},
    {"bassoon", ".ccc.cc", 0.2f, 52},
    {"marimba", "fffffff", -0.35f, 57, "1..3..2. 1..3..4."},
    {"celesta", "..e.eee", 0.35f, 73},
    {"strings", "ppppppp", 0, 56},
    {"bass", "bbbbbbb", 0, 38, "1..1..1. 1..1..5."},
  },
  .grooves = {grooves::creep, grooves::creepFull}, .drums = "1121122", .drumLevel = -3,
}));

// One sings at the rock face, and the others answer from the shaft.
const Sound BGM_Chrome_Mines = define<BGM_Chrome_Mines>(track({
  .tonic = 66, .mode = Mode::Minor, .beatsPerMinute = 100, .echo = 0.5f, .room = 0.8f, .form = "IABCAB",
  .dynamics = "pmfpmf", .opening = 1,
  .sections = {
    {'I', "i i"},
    {'A', "i VII i i III VI iv i/5 V7 i",
      "5-5--43- 4-4--32- 1-----.. 5-5--ab- c-c--b7- a-----.. 6-6--a6- 5-3-5-a- b--a7-5- a-----..",
      "1---E--- 2---G--- E-E--DC- 1---3--- 5---3--- 3-3--21- 1---4--- 1---E--- 2---4--- 5-5--43-"},
    {'B', "III VII VI III iv i II7 V", "c-----b- b---a-7- a---6-a- 5------. 6-a-d--- c---a--- b-a-6-4- 7---5---"},
    {'C', "i VI i VI"},
  },
  .parts = {
    {"horn", ".m..mh", 0.05f, 60},
    {"vibraphone", ".em.hm", 0.3f, 70},
    {"cello", ".cc.cc", -0.15f, 52},
    {"marimba", "ffffff", -0.35f, 60, "1.1.3.1.2.1.3.5."},
    {"strings", "..pppp", 0, 58},
    {"celesta", "..efee", -0.3f, 76, "5...3..."},
    {"bass", "bbbbbb", 0, 38, "1..1..1. 1..1.5.."},
  },
  .grooves = {grooves::iron, grooves::ironFull}, .drums = "112122", .drumLevel = -4,
}));

const Sound BGM_Dark_Area = define<BGM_Dark_Area>(track({
  .tonic = 63, .mode = Mode::Minor, .beatsPerMinute = 66, .echo = 0.45f, .room = 0.9f, .form = "IABA",
  .dynamics = "ppmp",
  .opening = 1,
  .sections = {
    {'I', "i"},
    {'A', "i VI iv V i VI bII V",
      "..1-5--- --6-5-4- 4---6-4- 2-----.. ..1-5--- --a-6-5- 4---2--- G------."},
    {'B', "VI v iv i VI v bII V",
      "a---7-6- 7---5--- 6---5-4- 3-----67 a---7-6- b---7--- 6---4--- 5------."},
  },
  .parts = {
    {"cello", ".m.v", -0.05f, 55},
    {"clarinet", "..mh", 0.2f, 60},
    {"hum", "pppp", 0, 58, "", 2},
    {"glassPad", "..pp", 0, 63},
    {"tubularBell", "b.e.", 0.35f, 63, "1-------", -3},
    {"harp", ".f.f", -0.35f, 60, "5.......4......."},
    {"subBass", "bbbb", 0, 39, "1-------", -3},
  },
  .grooves = {grooves::heartbeat, grooves::drip}, .drums = "1121", .drumLevel = -6,
}));

// The bones dance.
const Sound BGM_Jungle_Grave = define<BGM_Jungle_Grave>(track({
  .tonic = 62, .mode = Mode::Minor, .beatsPerMinute = 122, .echo = 0.3f, .room = 0.65f, .form = "IABACAB",
  .dynamics = "pmfmpff", .opening = 1,
  .sections = {
    {'I', "i V"},
    {'A', "i i V i iv bII iv i/5 II7 V",
      "5.4.3..3 c-..b.a. 7---.... 5.4.3..3 a-..6.4. 2---.... 4.6.a.d. c..a..5. 6.a.b-a- 7---5---",
      "1---E--- 5------- ..2.4.5. 1---E--- 4---1--- ..F.2.4. 1---F--- 5---3--- 2---4--- 2---G---"},
    {'B', "i III/5 VI i/3 bII V", "c-----b- 7---5--- a-----6- 5---3--- 4---6-b- 7------."},
    {'C', "i i V V"},
  },
  .parts = {
    {"bassoon", ".d.d.dd", 0.05f, 60},
    {"marimba", "fmuffmu", -0.2f, 67, "1.3.2.3. 1.4.1.2."},
    {"clarinet", ".c.c.cc", 0.2f, 60},
    {"choir", "..mp.pm", 0, 64, "", 2},
    {"pizzicato", ".ffffff", 0.35f, 60, "..x...x. ..x..xx."},
    {"celesta", "ee.m.ee", -0.4f, 79},
    {"tubularBell", "b.b.b.b", 0.3f, 62, "1-------", -6},
    {"uprightBass", "bbbbbbb", 0, 38, "1..51.5. 1..51.n."},
  },
  .grooves = {grooves::tango, grooves::creepFull}, .drums = "1121122", .drumLevel = -4,
}));

// Seven quick beats a bar, and now and then the floor gives way by a semitone.
const Sound BGM_Patch_Domain = define<BGM_Patch_Domain>(track({
  .tonic = 65, .mode = Mode::Minor, .beatsPerMinute = 256, .beats = 7, .echo = 0.35f, .room = 0.4f,
  .form = "IABaCABCAB",
  .dynamics = "mmfmpffpff", .opening = 1,
  .sections = {
    {'I', "i bII"},
    {'A', "i i bII i iv iv V7 V", "5-3-5-a c--a--- b-6-b-d c--a--- d-a-d-f d--a--- 7-b-d-b 7--5---"},
    {'a', "i i bII i iv iv V7 V", "5-3-5-a c--a--- b-6-b-d c--a--- d-a-d-f d--a--- 7-b-d-b 7--5---", "", -1},
    {'B', "VI VII7 i i VI VII7 bII V", "c---a-c d---f-- e------ ..e-d-c a---c-a b---d-- f--d-b- 7----..", "", 1},
    {'C', "i bII i bII"},
  },
  .parts = {
    {"square", ".m.mfmhfhv", 0.05f, 72, "1..3..."},
    {"softLead", "..mh.hm.mh", -0.2f, 67},
    {"marimba", "ffffffffff", -0.35f, 62, "1.3.1.5 1.3.2.3"},
    {"stab", "..ffgffgff", 0.35f, 60, "x...x..|x.....x"},
    {"glassPad", "..pppppppp"},
    {"synthBass", "bbbbbbbbbb", 0, 41, "1...1.. 1...7.."},
  },
  .grooves = {{"Kx...x.. S..x...x Hxoxoxoo"}, {"Kx.x.x.. S..x..xX A......x Hxoxoxoo"}}, .drums = "1122122122",
  .drumLevel = -4,
}));

const Sound BGM_Profane_Yard = define<BGM_Profane_Yard>(track({
  .tonic = 67, .mode = Mode::Minor, .beatsPerMinute = 104, .beats = 3, .echo = 0.3f, .room = 0.7f, .form = "IABACABA",
  .dynamics = "pmfmpffm", .opening = 1,
  .sections = {
    {'I', "i V i V"},
    {'A', "i V i V iv i II7 V", "5$5.a. 5$5.b. 5$5.c. b-7--- 656.d. 5$5.c. 4-6-a- 7-5---"},
    {'B', "VI III iv i VI III bII V", "c---a- 7---c- d---a- c----- c-e-c- 7-e-7- 6-d-b- 7-5---"},
    {'C', "i #io7 i #io7 iv V i V", "1---3- 5---3- 1---3- 5---3- 4-6-a- 7-5-4- 3----- 2-----"},
  },
  .parts = {
    {"bassoon", ".d.dm.dm", 0.05f, 55},
    {"clarinet", "..mh.mhh", -0.2f},
    {"celesta", "em.meumu", 0.35f, 79},
    {"pizzicato", "ffffffff", -0.35f, 60, "..x.x. ..x.xo"},
    {"accordion", "..p..ppp", 0.2f, 60, "", -2},
    {"choir", "....p.pp", 0, 64},
    {"uprightBass", "bbbbbbbb", 0, 40, "1..... 5....."},
  },
  .grooves = {grooves::waltz, grooves::waltzFull}, .drums = "11212221", .drumLevel = -5,
}));

const Sound BGM_Sewer_Road = define<BGM_Sewer_Road>(track({
  .tonic = 59, .mode = Mode::Minor, .beatsPerMinute = 94, .swing = 0.58f, .echo = 0.55f, .room = 0.6f,
  .form = "IABACAB",
  .dynamics = "pmfmpff", .opening = 1,
  .sections = {
    {'I', "i i"},
    {'A', "i i iv iv i VI II7 V",
      "..1.3.5- --4-3-1- ..4.6.a- --6-4--- ..5.a.c- --a-6--- ..4.6.a- --7-5---"},
    {'B', "i VII VI V i VII iv V",
      "c-c-..c- b-b-..b- a-a-..6- 7------. c-c-..e- b-b-..7- a-a-..d- b---7---"},
    {'C', "i iv i iv"},
  },
  .parts = {
    {"bassoon", ".m.m.vh", -0.05f, 55},
    {"mutedTrumpet", "..me.hm", 0.2f, 67},
    {"marimba", "..ffffu", -0.35f, 62, "..1...3. ..1..32."},
    {"organ", "fffffff", 0.35f, 60, "..x...x. ..x..xo."},
    {"hum", "..p.ppp", 0, 60},
    {"slapBass", "bbbbbbb", 0, 38, "1-..5-7- 8-..5---"},
  },
  .grooves = {grooves::reggae, grooves::drip}, .drums = "2111211", .drumLevel = -3,
}));
// clang-format on
