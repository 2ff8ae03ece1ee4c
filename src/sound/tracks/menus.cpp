// What is heard before the game and between its rooms.
#include "data/sounds/menus.h"
#include "data/sounds/battle_tracks.h"
#include "sound/grooves.h"
#include "sound/mixer.h"

using namespace sound;

// clang-format off
const Sound BGM_MainMenu02 = define<BGM_MainMenu02>(track({
  .tonic = 62, .beatsPerMinute = 116, .form = "IAZBAZCY", .dynamics = "pmffffpf", .opening = 1,
  .sections = {
    {'I', "I,V/7 IV,V"},
    {'A', "I V/7 vi7 iii IV I/3 ii7 V", "a--bc--- b--a5--- 6--7a--- 7--65--- 6--aa-b- c---5--- 6-7-a-b- b------."},
    {'Z', "I V/7 vi7 iii IV I/3 ii7,V7 I", "a--bc--- b--a5--- 6--7a--- 7--65--- 6--aa-b- c-e-c-a- b-a-7-6- a------."},
    {'B', "IV V iii7 vi7 IV V I/3 V", "6-7-a--- 7-a-b--- c---b-a- a-7-6--- 6-7-a-c- b---d-c- c--bc-e- b------."},
    {'C', "vi7 IV I V vi7 IV ii7 V", "c------. a------. b-a-5--- b------. c---e--- d-c-a--- 6------. 5-6-7-.."},
    {'Y', "I V/7 vi7 iii IV I/3 ii7,V7 I,IV",
      "a--bc--- b--a5--- 6--7a--- 7--65--- 6--aa-b- c-e-c-a- b-a-7-6- a------.", 2},
  },
  .parts = {
    {"flute", ".mhhhumu", -0.1f},
    {"violin", "..mmmm.v", 0.1f},
    {"horn", "..cccccc", 0.35f, 57},
    {"glockenspiel", "ee.ee.ue", -0.4f, 84, "", -3},
    {"harp", "ffffffff", -0.3f, 57, "13579753 13576543"},
    {"strings", "pppppppp"},
    {"bass", ".bbqbq.q", 0, 38, "1-----5-|1--11-5-"},
  },
  .grooves = {grooves::popLight, grooves::pop}, .drums = ".11B2B.B", .drumLevel = -3,
}));

const Sound BGM_Menu = define<BGM_Menu>(track({
  .tonic = 67, .beatsPerMinute = 108, .echo = 0.4f, .form = "IABACBA", .dynamics = "pmfmpff", .opening = 1,
  .sections = {
    {'I', "IM7 II"},
    {'A', "IM7 II IVM7 I/3 IM7 II IVM7 V", "5.5.a.5. 6.6.4.2. 6.6.a.6. 5---3--- 5.5.a.b. d---b--- c---a-6- b------."},
    {'B', "vi7 iii7 IVM7 IM7 vi7 iii7 IVM7 V",
      "a---7-a- 7---5--- 6---5-6- 5---3--- a---7-a- b---7--- 6-7-a-c- b------."},
    {'C', "IM7 II IVM7 I/3 vi7 II IVM7 V", "e------. d------. c------. e------. e---c--- d---b--- c-b-a-6- 7------."},
  },
  .parts = {
    {"softLead", ".m.m.mv"},
    {"glassBell", "ffmfmff", -0.35f, 67, "1.3.5.4. 6.5.3.2."},
    {"marimba", "..ffff.", 0.35f, 64, "13243524"},
    {"glassPad", "ppppppp"},
    {"subBass", ".bbqbqq", 0, 40, "1---..1-|1--1..5-", -2},
  },
  .grooves = {grooves::soft, grooves::bounce}, .drums = ".122.B2", .drumLevel = -4,
}));

const Sound BGM_Store = define<BGM_Store>(track({
  .tonic = 60, .beatsPerMinute = 122, .swing = 0.6f, .form = "IABZCZAZ", .dynamics = "mmffmfff", .opening = 1,
  .sections = {
    {'I', "I VI7 II7 V7"},
    {'A', "I VI7 II7 V7 I VI7 II7 V7", "3.3.5-3. 5-3-1--- 2.2.4-2. 5-4-2--- 3.3.5-a. 6-5-3--- 4-6-a-6- 5----..."},
    {'Z', "I VI7 II7 V7 I VI7 II7,V7 I", "3.3.5-3. 5-3-1--- 2.2.4-2. 5-4-2--- 3.3.5-a. 6-5-3--- 4-6-7-b- a----..."},
    {'B', "IV #ivo7 I/5 VI7 IV #ivo7 I/5 V7",
      "a-6-a--- a-6-a--- 5-6-5-3- 3-----.7 a-6-a--- c-a-6--- 5-6-5-a- 7------."},
    {'C', "iii7 VI7 ii7 V7 iii7 VI7 ii7 V7",
      "7.5.7--- 6.5.3--- 6.4.6--- 5.4.2--- 7.5.7--- 6.5.3--- 4-5-6-7- 5----..."},
  },
  .parts = {
    {"accordion", ".mv.hmm.", -0.15f},
    {"clarinet", "..hmm..v", 0.2f},
    {"pizzicato", "ffgfgffg", 0.3f, 58, "..x...x.|..x.o.x."},
    {"vibraphone", "eee.peee", -0.4f, 70},
    {"bassoon", "bbb.b..b", 0.05f, 43, "1...5...", -3},
    {"uprightBass", "..bbbbbb", 0, 38, "1...5... 1.3.5.n."},
  },
  .grooves = {grooves::shuffle, grooves::brushesFull}, .drums = "11122212", .drumLevel = -3,
}));

const Sound BGM_Win = define<BGM_Win>(track({
  .tonic = 58, .beatsPerMinute = 128, .form = "FABA", .dynamics = "fmff", .opening = 1,
  .sections = {
    {'F', "I bVI bVII I", "5.555-a- a.aaa-c- b.bbb-d- e------."},
    {'A', "I IV,V I V vi7 IV ii,V I", "c--ba-5- 6--ab--- c--ba-5- b------. c--de-c- a--ba-6- 4-6-7-b- a------."},
    {'B', "IV V iii7 vi7 IV V I V", "6-a-6-a- 7-b-7-b- b---7-5- a-----a7 6-a-d-a- 7-b-e-b- c---a--- b------."},
  },
  .parts = {
    {"trumpet", "mmhm", 0.1f},
    {"flute", "u.mu", -0.2f},
    {"brass", "h.ch", 0.2f},
    {"glockenspiel", "ueee", -0.4f, 82, "", -3},
    {"electricPiano", ".fff", -0.3f, 60, "x..x..x. x..x.xo."},
    {"strings", "pppp"},
    {"bass", "bbbb", 0, 38, "1--11-5-"},
  },
  .grooves = {grooves::march, grooves::pop}, .drums = "ABBB", .drumLevel = -3,
}));

const Sound BGM_Lose = define<BGM_Lose>(track({
  .tonic = 69, .mode = Mode::Minor, .beatsPerMinute = 76, .room = 0.64f, .form = "AB", .dynamics = "pm",
  .sections = {
    {'A', "i VI III VII i iv VII III", "5---3--- 3---1--- 5---3--- 2------. 5---3-5- 6---4--- 4-3-2-4- 3------."},
    {'B', "VI VII III i VI VII iv V", "a---7-6- 7---5-4- 5---3--- 1---..67 a---7-6- b---7--- 6---4--- 5------."},
  },
  .parts = {
    {"musicBox", "me", 0, 76},
    {"clarinet", "hm", 0.15f},
    {"harp", "ff", -0.3f, 55, "1-3-5-3-"},
    {"strings", "pp", 0, 58},
    {"bass", ".b", 0, 38, "1-----5-"},
  },
}));
// clang-format on
