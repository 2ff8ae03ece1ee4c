// The lands to travel through, by day and by night: one tune, two arrangements.
#include "data/sounds/world.h"
#include "sound/grooves.h"
#include "sound/mixer.h"

using namespace sound;

// clang-format off
namespace {

const std::vector<Section> plains = {
  {'I', "I,bVII IV,V"},
  {'A', "I bVII IV I I bVII IV V", "5-a--bc- d--cb--- a--ba-6- 5------. 5-a--bc- d--ed-b- a-6-a-b- b------."},
  {'Z', "I bVII IV I vi IV V I", "5-a--bc- d--cb--- a--ba-6- 5-----.b c---a-c- d-c-a-6- 7-a-b-7- a------."},
  {'B', "vi V IV I/3 vi V bVI bVII", "c-c-b-a- b---5--- a-a-7-6- 5---..56 6-7-a-c- b-a-b-d- c------. d------."},
  {'C', "IV V iii vi IV V I I", "6--65-6- 7--76-7- 7---5--- a------. 6--65-6- 7---b--- a------. .......5"},
};

const std::vector<Section> forest = {
  {'I', "i IV"},
  {'A', "i IV i IV III/5 VII i IV VII i",
    "1-3-5--6 4---..34 5-4-3--1 1---..57 7--a7-5- 4-5-4--2 3-5-a--- 6---a-6- 7---4-2- 1------.",
    "E------- F-1-2--1 1---E--- F---E-D- 3---G--- 2---G--- 1---3--- 4---1--- 2---G--- E-F-E---"},
  {'B', "III VII i i III VII IV V", "7---a-7- b---a-7- c---a--- 5------. 7---a-7- b---d--- d-c-a-6- 7---5---"},
  {'C', "i IV i IV"},
};

const std::vector<Section> desert = {
  {'I', "I II"},
  {'A', "I I II I I vii II I",
    "5---545-4---3--- 4-3-2-3-1------- 6---656-4---2--- 3-4-3-2-1------- 1-3-5-a-a---7-a- b---a-7-7---6-7- "
    "6---5-4-4-5-6-4- 5-4-3-2-1-------"},
  {'B', "iv I II I iv vii II I",
    "a-----7-6---4--- 5-------3-4-5--- 6-----5-4---2--- 3-------........ a---b-a-6---4--- 7---a-7-4---2--- "
    "4-5-6-7-6---4--- 5---3---1-------"},
  {'C', "I II vii I", "5-------....5-6- 6-------....6-5- 4-------....4-3- 3-------........"},
};

const std::vector<Section> snow = {
  {'I', "I,V/7 vi,V"},
  {'A', "I V/7 vi I/5 IV I/3 ii V", "5-c-e-d- b---5--- 3-a-c-b- a---5--- 1-6-a-7- 5---a--- 6-7-a-b- b------."},
  {'Z', "I V/7 vi I/5 IV I/3 ii,V I", "5-c-e-d- b---5--- 3-a-c-b- a---5--- 1-6-a-7- 5---c--- 6-4-5-7- a------."},
  {'B', "IVM7 iv6 iii7 VI7 ii7 V vi7 II7 Vsus V",
    "c-----b- a---6--- b-----a- 5---3--- a-----6- 7---b--- c---e--- d---b-6- a---b--- 5------."},
};

const std::vector<Section> swamp = {
  {'I', "i V"},
  {'A', "i i iv i VI V i V", "1.3.4$5- ..5$4.3. 4.6.a-6. 5-3-1--- 6.5.3.1. 2-G-E-.. 3.3.2.1. 2...5..."},
  {'B', "iv i VI V iv i II7 V", "a---6-4- 5---3--- 3---1-6- 7------. a---b-a- 5---3-5- 4---6-a- 7-----.."},
  {'C', "i/3 VII/2 i V", "5-----4- 4-----3- 3-----2- 2------."},
};

const std::vector<Section> plant = {
  {'I', "i VII"},
  {'A', "i iv VI VII i v VI V",
    "5.5.5.4.5---3--- 4.4.4.3.4---1--- 3.3.3.2.3---6--- 7-------2-3-4--- 5.5.5.4.5---a--- 7.7.7.6.7---5--- "
    "6.6.6.5.6---a--- b---a---7-------"},
  {'b', "i i VI VII"},
  {'B', "VI VII i v i VII/2 V7 V", "a-----7a b----... c-----ba b----... c-----bc d----... b---d--- 7------."},
  {'C', "i i iv iv VI VI V V"},
};

}

const Sound BGM_Dina_Plains_day = define<BGM_Dina_Plains_day>(track({
  .tonic = 60, .beatsPerMinute = 132, .form = "IAZBACBZ", .dynamics = "mffffpff", .opening = 1, .sections = plains,
  .parts = {
    {"trumpet", ".m.mm..m", 0.05f},
    {"flute", "..mh.mvu", -0.15f},
    {"horn", "..chccch", 0.35f, 57},
    {"guitar", "ffffffff", 0.3f, 57, "x..ox.x. x.xox.x."},
    {"bowed", "ffff.fff", -0.3f, 62, "1.111.11 1.111.31", -4},
    {"strings", "pppppppp"},
    {"glockenspiel", "..e..e.e", -0.4f, 79, "", -3},
    {"bass", "bbbqbbqq", 0, 38, "1-.11-5-|1-1-5-n-"},
  },
  .grooves = {grooves::march, grooves::pop}, .drums = "1AABABBB", .drumLevel = -3,
}));

const Sound BGM_Dina_Plains_night = define<BGM_Dina_Plains_night>(track({
  .tonic = 57, .beatsPerMinute = 84, .echo = 0.35f, .room = 0.64f, .form = "IAZBZ", .dynamics = "ppmfm",
  .opening = 1, .sections = plains,
  .parts = {
    {"ocarina", ".m.m."},
    {"celesta", "e.ueu", -0.25f, 76},
    {"violin", "..m.v", 0.15f},
    {"harp", "fffff", 0.3f, 55, "13545354"},
    {"cello", "..ccc", -0.15f, 52},
    {"strings", ".pppp"},
    {"uprightBass", "..bbb", 0, 38, "1-----5-"},
  },
  .grooves = {grooves::soft}, .drums = "..111", .drumLevel = -7,
}));

const Sound BGM_Modular_Forest_day = define<BGM_Modular_Forest_day>(track({
  .tonic = 69, .mode = Mode::Dorian, .beatsPerMinute = 112, .form = "IABACBA", .dynamics = "pmfmpff", .opening = 1,
  .sections = forest,
  .parts = {
    {"flute", ".m.h.vm", -0.1f},
    {"clarinet", ".cmm.hc", 0.2f},
    {"marimba", "fffgffg", -0.35f, 57, "1.35.31. 1.35.35.|13531353"},
    {"pizzicato", "..f.fff", 0.35f, 60, "..x...xo"},
    {"strings", "ppppppp", 0, 60, "", -3},
    {"kalimba", "e.e.e.e", 0.45f, 76},
    {"uprightBass", "bbbbbbb", 0, 40, "1..5..8. 1..5..n."},
  },
  .grooves = {grooves::hands, grooves::jungle}, .drums = "1121222", .drumLevel = -5,
}));

const Sound BGM_Modular_Forest_night = define<BGM_Modular_Forest_night>(track({
  .tonic = 64, .mode = Mode::Dorian, .beatsPerMinute = 80, .echo = 0.4f, .room = 0.72f, .form = "IABA",
  .dynamics = "ppmp", .opening = 1, .sections = forest,
  .parts = {
    {"panpipe", ".m.m", 0.1f},
    {"clarinet", ".c.c", -0.1f, 57, "", -2},
    {"musicBox", "eeme", 0.25f, 76},
    {"kalimba", "ffff", -0.3f, 60, "1.3.5.3. 1.3.4.3."},
    {"glassPad", "pppp", 0, 57},
    {"uprightBass", ".bbb", 0, 40, "1-----5-"},
  },
  .grooves = {grooves::soft, grooves::hands}, .drums = ".112", .drumLevel = -5,
}));

const Sound BGM_Sizzling_Desert_day = define<BGM_Sizzling_Desert_day>(track({
  .tonic = 64, .mode = Mode::Hijaz, .beatsPerMinute = 106, .form = "IAABACBA", .dynamics = "pmfffpff", .opening = 1,
  .sections = desert,
  .parts = {
    {"lute", ".mvmu.mv", -0.1f},
    {"oboe", "..h.mmhm", 0.2f},
    {"steelGuitar", "ffffffff", 0.35f, 57, "x..oo.x...o.x..."},
    {"strings", "...ppppp", 0, 57},
    {"bass", "bbbbbbbb", 0, 40, "1-----1.5---1-.."},
  },
  .grooves = {grooves::caravan, grooves::jungle}, .drums = "11112122", .drumLevel = -3,
}));

const Sound BGM_Sizzling_Desert_night = define<BGM_Sizzling_Desert_night>(track({
  .tonic = 71, .mode = Mode::Hijaz, .beatsPerMinute = 76, .echo = 0.4f, .room = 0.75f, .form = "IABA",
  .dynamics = "ppmp",
  .opening = 1, .sections = desert,
  .parts = {
    {"flute", ".mmv", 0.05f},
    {"lute", "fffe", -0.2f, 60, "1...3.2.5..."},
    {"cello", "..d.", 0.15f, 52},
    {"hum", "pppp", 0, 57},
    {"harp", ".e.f", 0.35f, 71, "1.3.5.3."},
    {"subBass", "bbbb", 0, 40, "1-------", -3},
  },
  .grooves = {grooves::drip, grooves::hands}, .drums = ".121", .drumLevel = -7,
}));

const Sound BGM_Snow_Land_day = define<BGM_Snow_Land_day>(track({
  .tonic = 68, .beatsPerMinute = 96, .echo = 0.35f, .room = 0.64f, .form = "IAZBAB", .dynamics = "ppmfmf",
  .opening = 1,
  .sections = snow,
  .parts = {
    {"musicBox", "em.mem", -0.1f, 80},
    {"flute", "..m.mm", 0.15f},
    {"celesta", "ffffff", -0.35f, 72, "1.3.5.3. 2.4.6.4."},
    {"pizzicato", ".fffff", 0.3f, 60, "..1...2. ..1...3."},
    {"strings", ".ppppp"},
    {"cello", "..bbbb", 0, 44, "1-----5-", -2},
  },
  .grooves = {grooves::sleigh}, .drums = "..1111", .drumLevel = -6,
}));

const Sound BGM_Snow_Land_night = define<BGM_Snow_Land_night>(track({
  .tonic = 65, .beatsPerMinute = 72, .echo = 0.45f, .room = 0.8f, .form = "IABZ", .dynamics = "ppmp", .opening = 1,
  .sections = snow,
  .parts = {
    {"celesta", ".m.m", 0.05f, 76},
    {"flute", "..mh", -0.15f},
    {"choir", "pppp", 0, 60, "", 1},
    {"harp", "ffff", -0.3f, 58, "1...3...5...3..."},
    {"glassBell", "..ee", 0.4f, 77, "", -3},
    {"cello", ".ccc", 0.2f, 50},
    {"subBass", ".bbb", 0, 41, "1-------", -2},
  },
  .grooves = {{"G....x... Eo...o..."}}, .drums = "..11", .drumLevel = -8,
}));

const Sound BGM_Net_Ocean = define<BGM_Net_Ocean>(track({
  .tonic = 70, .beatsPerMinute = 58, .beats = 2, .room = 0.64f, .form = "IAZBAZB", .dynamics = "ppmfmff",
  .opening = 1,
  .sections = {
    {'I', "I IV"},
    {'A', "I IV I/3 V vi IV ii V", "3--5-3 6--4-- 5--3-1 2----- 3--6-7 a--6-- 4--5-6 5-----"},
    {'Z', "I IV I/3 V vi IV I/5,V I", "3--5-3 6--4-- 5--3-1 2----- 3--6-7 a--6-a 5--4-2 1-----"},
    {'B', "IV I ii vi IV I/3 V7 V7", "a--b-c e--c-- d--b-a a--6-- a--b-c e--f-e d--b-- 5-----"},
  },
  .parts = {
    {"horn", ".m.cmhc", 0.1f, 58},
    {"violin", "..mm.mv", -0.1f, 62},
    {"harp", "fffffff", -0.3f, 56, "135753 136863"},
    {"flute", "...h..h", 0.3f},
    {"strings", "ppppppp"},
    {"bass", ".bbbbbb", 0, 40, "1--5--"},
  },
  .grooves = {grooves::waves}, .drums = ".111111", .drumLevel = -5,
}));

// The ocean's tune has sunk into minor.
const Sound BGM_Net_Ocean_Deep = define<BGM_Net_Ocean_Deep>(track({
  .tonic = 67, .mode = Mode::Minor, .beatsPerMinute = 52, .beats = 2, .echo = 0.45f, .room = 0.85f, .form = "IABACB",
  .dynamics = "ppmpmf", .opening = 1,
  .sections = {
    {'I', "i iv"},
    {'A', "i iv i VII VI iv bII V", "3--5-3 6--4-- 5--3-1 2----- 3--6-7 a--6-- 4--6-4 5-----"},
    {'B', "VI VII i i iv i II7 V", "c--a-c d--b-- c--a-5 5----- 6--a-d c--a-- b--a-6 7-----"},
    {'C', "VI iv i i", "c----- a----- 5----- -----."},
  },
  .parts = {
    {"vibraphone", ".mhm.v", 0.05f, 67},
    {"flute", "..m.mh", -0.2f, 67, "", -2},
    {"harp", "..fffg", -0.3f, 56, "135753|135797"},
    {"glassPad", "pppppp", 0, 57, "", 2},
    {"hum", "..pppp", 0, 52},
    {"subBass", "bbbbbb", 0, 40, "1-----", -1},
  },
  .grooves = {{"kx..... Go....."}}, .drums = "..1.11", .drumLevel = -7,
}));

const Sound BGM_Slippery_Swamp_day = define<BGM_Slippery_Swamp_day>(track({
  .tonic = 60, .mode = Mode::Minor, .beatsPerMinute = 98, .swing = 0.66f, .form = "IAABACBA", .dynamics = "pmfmfpff",
  .opening = 1,
  .sections = swamp,
  .parts = {
    {"bassoon", ".m.hmm.v", -0.1f, 55},
    {"clarinet", "..mm..mh", 0.2f},
    {"marimba", "ffffffff", -0.35f, 57, "1..3..2. 1..3.42."},
    {"guitar", "..ffffff", 0.35f, 55, "..x...x."},
    {"choir", "p..p.pp.", 0, 57},
    {"uprightBass", "bbbbbbbb", 0, 38, "1..1..5. 1..1..n."},
  },
  .grooves = {grooves::shuffle, grooves::creep}, .drums = "11111221", .drumLevel = -3,
}));

const Sound BGM_Slippery_Swamp_night = define<BGM_Slippery_Swamp_night>(track({
  .tonic = 67, .mode = Mode::Minor, .beatsPerMinute = 72, .swing = 0.66f, .echo = 0.4f, .room = 0.7f, .form = "IABA",
  .dynamics = "ppmp", .opening = 1, .sections = swamp,
  .parts = {
    {"clarinet", ".mhv", 0.05f, 60},
    {"celesta", "eeee", 0.35f, 77},
    {"flute", "..m.", -0.15f},
    {"kalimba", "fffe", -0.3f, 62, "1..3..2. 1..4..3."},
    {"hum", "pppp", 0, 55},
    {"marimba", "..ff", 0.35f, 57, "..1...3."},
    {"subBass", "bbbb", 0, 40, "1-----5-", -2},
  },
  .grooves = {grooves::drip, grooves::creep}, .drums = "1121", .drumLevel = -7,
}));

const Sound BGM_Mecha_Plant_day = define<BGM_Mecha_Plant_day>(track({
  .tonic = 64, .mode = Mode::Minor, .beatsPerMinute = 126, .form = "IAAbBACBA", .dynamics = "mmfmffpff",
  .opening = 1,
  .sections = plant,
  .parts = {
    {"square", ".mm.hm..v", -0.1f, 60, "", -2},
    {"sawLead", "..h.m..mh", 0.1f, 60, "", -2},
    {"stab", "ffffgffgf", 0.35f, 60, "..x..x....x..x..|x..x..x.x..x..x."},
    {"marimba", "..f..ff.f", -0.4f, 64, "1.3.2.3.1.3.4.3."},
    {"glassPad", "..ppppppp"},
    {"synthBass", "bbbbbbbbb", 0, 40, "1.1.8.1.1.1.7.8."},
  },
  .grooves = {grooves::iron, grooves::ironFull}, .drums = "111122122", .drumLevel = -3,
}));

const Sound BGM_Mecha_Plant_night = define<BGM_Mecha_Plant_night>(track({
  .tonic = 59, .mode = Mode::Minor, .beatsPerMinute = 92, .echo = 0.45f, .room = 0.6f, .form = "IABCA",
  .dynamics = "ppmpm",
  .opening = 1, .sections = plant,
  .parts = {
    {"softLead", ".mh.v", 0.05f},
    {"square", "..m.h", -0.15f, 66, "", -3},
    {"marimba", "fffff", 0.35f, 62, "1...3..."},
    {"glassBell", "ffffe", -0.35f, 74, "..5...3."},
    {"glassPad", "ppppp", 0, 58, "", 2},
    {"subBass", ".bbbb", 0, 40, "1--1--..", -2},
  },
  .grooves = {grooves::soft, {"Kx.....x...x..... A........o....... Hx...o...x...o..."}}, .drums = ".1222",
  .drumLevel = -7,
}));
// clang-format on
