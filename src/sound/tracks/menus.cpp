// What is heard before the game and between its rooms.
#include "data/sounds/menus.h"
#include "data/sounds/battle_tracks.h"
#include "data/sounds/talk.h"
#include "sound/grooves.h"
#include "sound/mixer.h"

using namespace sound;

// clang-format off
namespace {

// The tune of the game itself.
constexpr std::string_view
  greeting =
    "a--bc--- b--a5--- 6--7a--c d---b-a- b--a6--- 5---..67 a--bc--- e---c-b- f---e-d- c---a-5- 6-b-a-7- a------.",
  greetingBelow =
    "5------- 2------- 3------- 6---4--- 4---1--- E--FG--- 5---3--- 7---5--- a---6--- 5---3--- 4---5--- 1--23---";

}

const Sound BGM_MainMenu02 = define<BGM_MainMenu02>(track({
  .tonic = 62, .beatsPerMinute = 116, .form = "IABACY", .dynamics = "pmfmpf", .opening = 1,
  .sections = {
    {'I', "I,V/7 IV,V"},
    {'A', "I V/7 vi ii7 IV6 V I iii7 IV I/5 ii7,V7 I", greeting, greetingBelow},
    {'B', "ii7 V I/3 IV ii7 V vi II7 Vsus V",
      "d-d--c-b b--a7--- c-c--b-a a--76--- 6-a-d--- c-b-7-b- c-----ba b---6--- a---b--- b------."},
    {'C', "vi7 IVM7 ii7 I/3 IV vi Vsus V", "a-----b- c------. b-----a- 5------. 6-----7- a---c--- b---a--- 7---..67"},
    {'Y', "I V/7 vi ii7 IV6 V I iii7 IV I/5 ii7,V7 I,IV", greeting, greetingBelow, 2},
  },
  .parts = {
    {"flute", ".m.hmh", -0.1f},
    {"violin", "..mm.m", 0.1f},
    {"horn", ".ccccc", 0.35f, 57},
    {"glockenspiel", "ee..eu", -0.4f, 84, "", -3},
    {"harp", "ffffff", -0.3f, 57, "13579753 13576543"},
    {"strings", "pppppp"},
    {"bass", ".bqb.q", 0, 38, "1-----5-|1--11-5-"},
  },
  .grooves = {grooves::popLight, grooves::pop}, .drums = ".12B.B", .drumLevel = -3,
}));

// Somebody says hello on a meadow, and means it.
const Sound BGM_Hello = define<BGM_Hello>(track({
  .tonic = 60, .beatsPerMinute = 76, .echo = 0.35f, .room = 0.7f, .form = "ABA", .dynamics = "ppp",
  .sections = {
    {'A', "I V/7 vi ii7 IV6 V I iii7 IV I/5 ii7,V7 I", greeting, greetingBelow},
    {'B', "IVM7 I/3 IVM7 Vsus"},
  },
  .parts = {
    {"ocarina", "m.h"},
    {"musicBox", "efm", 0.25f, 77, "1.3.5.3."},
    {"clarinet", "..c", -0.2f, 60, "", -2},
    {"harp", "fff", -0.3f, 57, "1-3-5-3-"},
    {"strings", ".pp", 0, 60, "", -2},
  },
}));

const Sound BGM_Menu = define<BGM_Menu>(track({
  .tonic = 67, .beatsPerMinute = 108, .echo = 0.4f, .form = "IABACA", .dynamics = "pmfmpf", .opening = 1,
  .sections = {
    {'I', "IM7 II"},
    {'A', "IM7 II IVM7 I/3 ii7 V IM7 II IVM7 iii7 ii7,V7 I6",
      "5.5.a.5. 6.6.4.2. 3-6---.. 5.5.c.a. b--a6-4- 5------. 5.5.a.5. 6.6.d.b. c-a---.. 7.7.b.7. 6-a-7-b- a------.",
      "1---3--- 2---F--- 1-----3- 3---1--- 4---1--- 2.2.4.2. 1---3--- 2---4--- 3---1--- 5---3--- 4---2--- 3.3.5.3."},
    {'B', "bVIIM7 IVM7 bVIIM7 IVM7 ii7 iii7 IVM7 II7 Vsus V",
      "b-----a- 6------. b---c-d- c------. b---a-6- b---7-5- a---6-4- 6-4-2-4- 5---a--- b------."},
    {'C', "IM7 II IVM7 I/3 vi7 II IVM7 V", "e------. d------. c------. e------. e---c--- d---b--- c-b-a-6- 7------."},
  },
  .parts = {
    {"softLead", ".m.m.m"},
    {"glassBell", "ffmfmf", -0.35f, 67, "1.3.5.4. 6.5.3.2."},
    {"clarinet", ".ccccc", 0.2f, 62, "", -2},
    {"marimba", "..fff.", 0.35f, 64, "13243524"},
    {"glassPad", "pppppp"},
    {"subBass", ".bbqbq", 0, 40, "1---..1-|1--1..5-", -2},
  },
  .grooves = {grooves::soft, grooves::bounce}, .drums = ".12.2B", .drumLevel = -4,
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
    {'F', "I bVII IV,V I", "5.5a--bc d--bd-e- f-d-b-7- a------."},
    {'A', "I IV V I/3 vi IV I/5 ii7 V7 I",
      "a-5-a-bc d--ca--- b-7-b-cd e--dc--- c-6-c-de f---d--- e-c-a-5- 6-a-b-a- b---7--- a------.",
      "3---5--- 4-5-6--- 5---7--- 5---a-5- 3---6--- a---6-a- 5---3--- 4---6--- 4-5-4-2- 3-1-E---"},
    {'B', "IV V iii7 vi7 IV V I V", "6-a-6-a- 7-b-7-b- b---7-5- a-----a7 6-a-d-a- 7-b-e-b- c---a--- b------."},
  },
  .parts = {
    {"trumpet", "mmhm", 0.1f},
    {"flute", "u.mu", -0.2f},
    {"brass", "hccc", 0.2f, 60},
    {"glockenspiel", "ueee", -0.4f, 82, "", -3},
    {"electricPiano", ".fff", -0.3f, 60, "x..x..x. x..x.xo."},
    {"strings", "pppp"},
    {"bass", "bbbb", 0, 38, "1--11-5-"},
  },
  .grooves = {grooves::march, grooves::pop}, .drums = "ABBB", .drumLevel = -3,
}));

// It hurts, and it passes: the last chord is a major one.
const Sound BGM_Lose = define<BGM_Lose>(track({
  .tonic = 69, .mode = Mode::Minor, .beatsPerMinute = 76, .room = 0.64f, .form = "AZBZ", .dynamics = "pmmp",
  .sections = {
    {'A', "i VI III VII iv V", "5--43--- a---6--- 5--43--- 2---4--- 6--54--- 7---5---",
      "1---E-1- 3------- G---E-G- G------- 1---F-1- 2---G---"},
    {'Z', "i VI III iv i/5,V7 I", "5--43--- a---6--- c--b7--- a--64--- 5-3-4-2- 1------.",
      "1---E-1- 3------- 5------- 4---1--- E---G--- ........"},
    {'B', "iv VII III VI II7 V", "6---a-6- 7---b-7- c---7-5- a------. b-a-6-4- 5------."},
  },
  .parts = {
    {"musicBox", "me.m", 0, 76},
    {"clarinet", "cmmc", 0.15f, 62},
    {"harp", "ffff", -0.3f, 55, "1-3-5-3-"},
    {"strings", "pppp", 0, 58},
    {"bass", ".bbb", 0, 38, "1-----5-"},
  },
}));
// clang-format on
