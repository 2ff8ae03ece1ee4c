// Home, the city and the village.
#include "data/sounds/home.h"
#include "data/sounds/world.h"
#include "sound/grooves.h"
#include "sound/mixer.h"

using namespace sound;

// clang-format off
namespace {

const std::vector<Section> city = {
  {'I', "IVM7,V7 iii7,vi7"},
  {'A', "IVM7 V7 iii7 vi7 IVM7 V7 iii7 vi7",
    "6-..6-5-6---a--- 7-..7-6-7---b--- c-..b-a-7---5--- 6-------..5-6-7- a-..a-7-a---c--- b-..b-a-b---d--- "
      "e---d-c-b------- c-----b-a-------"},
  {'Z', "IVM7 V7 iii7 vi7 ii7 V7 IM7 I6",
    "6-..6-5-6---a--- 7-..7-6-7---b--- c-..b-a-7---5--- 6-------..5-6-7- a-..a-7-a---d--- b-..b-a-b---7--- "
      "a--------------- --......3-5-6---"},
  {'B', "vi7 ii7 V7 IM7 vi7 II7 ii7 V7",
    "c---c-b-a---6--- a---a-7-6---4--- 7---7-6-5-4-5--- 5-------....3-5- 6---a---c-----b- a---6---d-----c- "
      "d---c---a------- b-------b-c-d---"},
};

}

const Sound BGM_Main_Lobby = define<BGM_Main_Lobby>(track({
  .tonic = 65, .beatsPerMinute = 92, .swing = 0.6f, .form = "ABZCAZBZ", .dynamics = "pmmpmffm",
  .sections = {
    {'A', "IM7 vi7 ii7 V7 iii7 vi7 ii7,V7 I6",
      "5--35-3. 6--53--- 4--24-2. 5--42--- 5--35-7. a--76-5. 4-6-5-2- 1------."},
    {'Z', "IM7 vi7 ii7 V7 iii7 VI7 ii7,V7 I6",
      "5--35-3. 6--53--- 4--24-2. 5--42--- 5--35-7. 6--53-5. 6-5-4-2- 1------."},
    {'B', "IVM7 iii7 ii7 IM7 IVM7 iii7 ii7 V7",
      "c---b-a- b---a-7- a---7-6- 7---5--- 6-7-a-c- b---7--- a-b-a-6- 5------."},
    {'C', "IVM7 iv6 iii7 vi7 ii7 V7 I6 V7",
      "6-a-6--- 6-a-6--- 5-7-5--- 5-6-3--- 4-5-6-a- b---7-5- a------. .5-5-6-7"},
  },
  .parts = {
    {"clarinet", "mh...vhm", 0.15f},
    {"vibraphone", "em..me.e", -0.2f, 74},
    {"flute", ".cmm.cme", 0.05f, 69},
    {"electricPiano", "fgfgfggf", -0.25f, 58, "..x...x. ..x..xo.|x--x--x- ..x..xx."},
    {"guitar", ".fffffff", 0.4f, 58, "1.3.2.3. 1.3.4.3.", -3},
    {"strings", "pppppppp", 0, 60, "", -3},
    {"uprightBass", "bqbqbqqb", 0, 38, "1---5--- 1---5-n-|1-3-5-n- 1-5-3-n-"},
  },
  .grooves = {grooves::brushes, grooves::brushesFull}, .drums = "12111221", .drumLevel = -3,
}));

const Sound BGM_LogIn_Village = define<BGM_LogIn_Village>(track({
  .tonic = 67, .beatsPerMinute = 112, .beats = 3, .form = "IABACBA", .dynamics = "ppmmfpf", .opening = 1,
  .sections = {
    {'I', "I IV I V"},
    {'A', "I iii IV I ii V I I/3 IV iv V7 I",
      "3-5-a- 7---5- 6---4- 3----- 6-5-4- 2----- 3-5-a- c---a- a---6- 6---4- 5-4-2- 1-----",
      "1----- 3---G- 1---F- E-F-G- 2----- G-E-G- 1----- 5---3- 4---1- 1---F- G----- E-F-E-"},
    {'B', "IV V iii vi ii V I I7", "6-7-a- b---7- 7-a-7- 6---.. 6---4- 5-4-2- 3---5- 5-----"},
    {'C', "vi iii IV I ii vi IV V", "a---7- 7---5- 6---a- 5----- 6---4- 3---6- 6-7-a- b-----"},
  },
  .parts = {
    {"ocarina", ".m.hm.m", -0.05f},
    {"violin", "..mmcmv", 0.2f, 62},
    {"clarinet", ".c.c..c", 0.1f, 60},
    {"guitar", "fffffff", -0.3f, 57, "135434 132434"},
    {"harp", "e.e.e.e", 0.35f, 72, "1-3-5-"},
    {"accordion", ".pppppp", 0.1f, 60, "", -4},
    {"uprightBass", ".bbbbbb", 0, 40, "1---5-", 1},
  },
  .grooves = {grooves::waltz, grooves::waltzFull}, .drums = "..112.2", .drumLevel = -4,
}));

const Sound BGM_ServerCity_Day = define<BGM_ServerCity_Day>(track({
  .tonic = 60, .beatsPerMinute = 118, .form = "IAZBAZBZ", .dynamics = "mffmffff", .opening = 1, .sections = city,
  .parts = {
    {"brass", ".m..mm.v", 0.05f},
    {"softLead", "..mm.hmh", -0.1f},
    {"electricPiano", "ffgfffgf", -0.3f, 57, "x..x..x...x..x..|x--..x--..x-..x-"},
    {"steelGuitar", "..fgffgf", 0.4f, 59, "..x.o.x...x.o.xo|..o...x...o.x...", -4},
    {"strings", ".ppppppp", 0, 62, "", -2},
    {"vibraphone", "e.e.e.ee", 0.3f, 74},
    {"slapBass", "bbbqbbqb", 0, 38, "1..1..8.1.5.7.8.|1-----1.5---7-8-", 1},
  },
  .grooves = {grooves::popLight, grooves::funk}, .drums = "1BBBBBBB", .drumLevel = -3,
}));

const Sound BGM_ServerCity_Night = define<BGM_ServerCity_Night>(track({
  .tonic = 57, .beatsPerMinute = 84, .swing = 0.56f, .room = 0.64f, .form = "IAZBZA", .dynamics = "pmmfmp",
  .opening = 1, .sections = city,
  .parts = {
    {"mutedTrumpet", ".m.m.h", 0.1f},
    {"vibraphone", "e.me.v", -0.25f, 70},
    {"clarinet", "..c.mc", 0.25f, 58},
    {"electricPiano", "ffffff", -0.15f, 58, "x-----o-..x-..o-"},
    {"strings", "..pppp", 0, 60, "", -2},
    {"uprightBass", "bbqbqb", 0, 38, "1-----..5---..n-|1---3---5---n---"},
  },
  .grooves = {grooves::brushes, grooves::brushesFull}, .drums = "112121", .drumLevel = -5,
}));
// clang-format on
