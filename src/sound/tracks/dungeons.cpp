// Below ground and off the roads.
#include "data/sounds.h"
#include "sound/grooves.h"
#include "sound/mixer.h"

using namespace sound;

// clang-format off
const Sound BGM_Link_Ruins = define<BGM_Link_Ruins>(track({
  .tonic = 69, .mode = Mode::minor, .beatsPerMinute = 72, .echo = 0.4f, .room = 0.8f, .form = "IABAB",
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
  .tonic = 61, .mode = Mode::minor, .beatsPerMinute = 108, .echo = 0.35f, .room = 0.64f, .form = "IAABACBA",
  .dynamics = "pmfmfpff", .opening = 1,
  .sections = {
    {'I', "i i i i"},
    {'A', "i i VI VI iv iv V V", "..5-6-5- 3------. ..3-4-3- 1------. ..4-5-6- a---6--- 7---b--- 5------."},
    {'B', "i VII VI V i VII iv V", "c---b-a- b---7--- a---6--- 7------. c---b-a- d---b--- a---6-4- 5------."},
    {'C', "i i bII bII"},
  },
  .parts = {
    {"clarinet", ".m..mm.v", 0.05f},
    {"oboe", "..mm..mh", -0.1f},
    {"marimba", "ffffffff", -0.35f, 57, "1..3..2. 1..3..4."},
    {"celesta", "..e.eeee", 0.35f, 73},
    {"strings", "pppppppp", 0, 56},
    {"bass", "bbbbbbbb", 0, 38, "1..1..1. 1..1..5."},
  },
  .grooves = {grooves::creep, grooves::creepFull}, .drums = "11121221", .drumLevel = -3,
}));
// clang-format on
