// Scenes of the story.
#include "data/sounds/story.h"
#include "sound/grooves.h"
#include "sound/mixer.h"

using namespace sound;

// clang-format off
const Sound BGM_StoryMusic08 = define<BGM_StoryMusic08>(track({
  .tonic = 63, .beatsPerMinute = 69, .echo = 0.2f, .room = 0.72f, .form = "AZBZ", .dynamics = "mmfm",
  .sections = {
    {'A', "I V/7 vi7 iii IV I/3 iv V", "5---3-2- 2---..5- 6---5-3- 3------. 4---6-a- a---5-6- 6---5-4- 5------."},
    {'Z', "I V/7 vi7 iii IV I/3 ii7,V7 I", "5---3-2- 2---..5- 6---5-3- 3---..23 4---6-a- a---5-3- 4---3-2- 1------."},
    {'B', "IV iv I/3 vi7 II7 Vsus,V", "a-----76 6---a--- 5---c-b- a------. b---6-4- a---7---"},
  },
  .parts = {
    {"piano", "mmhv", -0.05f},
    {"violin", "..mu", 0.15f, 62},
    {"softPiano", "ffff", 0.1f, 53, "13534353"},
    {"cello", ".ccc", 0.2f, 52},
    {"strings", ".ppp"},
    {"softPiano", "bbbb", 0, 41, "1-------", -4},
  },
}));

const Sound BGM_StoryMusic02 = define<BGM_StoryMusic02>(track({
  .tonic = 65, .mode = Mode::Minor, .beatsPerMinute = 96, .echo = 0.25f, .room = 0.65f, .form = "IABAB",
  .dynamics = "mmfmf",
  .opening = 1,
  .sections = {
    {'I', "i"},
    {'A', "i i VI bII V7 i iv VI bII V",
      "5-----65 3-----.. 3-----43 2-----.. G---2-4- 5---a-5- 6-----a6 c-----ba b-6-4--- 5------.",
      "1------- ..E--FE- F---1--- ..B---D- E------- 3---1--- 4---1--- 3---6--- 4---2--- ..E--FE-"},
    {'B', "VI VII i VI bII V", "a---c-a- b---d-b- c--de--- f---c-a- d---b-6- 7---5---"},
  },
  .parts = {
    {"cello", ".m.mh", -0.05f, 55},
    {"horn", "..m.m", 0.15f, 60},
    {"bassoon", ".cccc", 0.25f, 53},
    {"stab", "ffffg", 0.35f, 60, "x.....x...x.....|x..x..x...x..x.."},
    {"bowed", ".ffgf", -0.35f, 58, "1...1...1...1.2.|1.1.1.1.1.1.2.1."},
    {"strings", "..ppp", 0, 58},
    {"timpani", "bbbbb", 0.1f, 41, "1.....1.1.......", -2},
    {"subBass", "bbbbb", 0, 41, "1-------", -2},
  },
  .grooves = {grooves::heartbeat, grooves::taiko}, .drums = "11212", .drumLevel = -5,
}));

const Sound BGM_StoryMusic03 = define<BGM_StoryMusic03>(track({
  .tonic = 69, .mode = Mode::Minor, .beatsPerMinute = 72, .echo = 0.25f, .room = 0.72f, .form = "ABAB",
  .dynamics = "pmmf",
  .sections = {
    {'A', "i v VI III iv i II7 V",
      "c-----b- b-----a- a-----7- 7-----5- 6---a--- 5---3--- 4---6-a- 7------."},
    {'B', "VI VII III VI iv i V7 i",
      "a-c-e--- d---b--- 7-c-e--- c---a--- d-c-a--- c---5--- b---7--- a------."},
  },
  .parts = {
    {"oboe", "m.hv", 0.1f},
    {"violin", ".mmh", -0.2f, 66},
    {"softPiano", "ffff", -0.05f, 55, "1-3-5-3- 1-3-4-3-"},
    {"cello", "cccc", 0.2f, 50},
    {"strings", ".ppp", 0, 58},
    {"softPiano", "bbbb", 0, 41, "1-------", -4},
  },
}));

const Sound BGM_StoryMusic07 = define<BGM_StoryMusic07>(track({
  .tonic = 62, .mode = Mode::Minor, .beatsPerMinute = 132, .echo = 0.2f, .room = 0.6f, .form = "IABCABCAB",
  .dynamics = "fffmffmff",
  .opening = 1,
  .sections = {
    {'I', "i"},
    {'A', "i i VI VI bII bII V V7",
      "a--a--b- c---5--- c--c--b- a---6--- b--b--d- f---d--- e--d--b- 7---b---"},
    {'B', "iv VI bII V iv i bII V",
      "d------. c---a--- b---d--- 7-----.e f------. e---c--- d---b--- 7------."},
    {'C', "i i bII V"},
  },
  .parts = {
    {"brass", ".mhfmmfuu", 0.05f, 62, "x..x..x."},
    {"choir", "p.mppupph", -0.05f, 62, "", 3},
    {"strings", "ppppppppp", 0, 58},
    {"violin", "..h.uh.mm", -0.2f, 66},
    {"bowed", "fffffffff", -0.35f, 60, "1.11.11.1.11.13."},
    {"tubularBell", "b.b.b..b.", 0.35f, 62, "1-------", -4},
    {"timpani", "bbbbbbbbb", 0.1f, 43, "1..1..1. 1.1.1.11", -3},
    {"synthBass", "bbbbbbbbb", 0, 38, "1..1..1. 1..1..5."},
  },
  .grooves = {grooves::war, grooves::taiko}, .drums = "BABBAABAA", .drumLevel = -3,
}));

const Sound BGM_StoryMusic09 = define<BGM_StoryMusic09>(track({
  .tonic = 64, .beatsPerMinute = 88, .echo = 0.2f, .room = 0.66f, .form = "ABAB", .dynamics = "pmff",
  .sections = {
    {'A', "I vi IV V I vi7 II7 V",
      "3---2-1- 6------. 6---5-4- b------. c---b-a- e---c--- d-c-b-a- b------."},
    {'B', "bVI bVII I I bVI bVII V7 V",
      "c---b-a- d---c-b- e------. e---c--- c---b-a- d---c-b- e---d-b- 7------."},
  },
  .parts = {
    {"horn", "m.vc", 0.05f, 60},
    {"violin", ".mhm", -0.15f, 66},
    {"trumpet", "...u", 0.2f},
    {"choir", ".ppp", 0, 64},
    {"strings", "pppp", 0, 58},
    {"harp", "f.ff", -0.35f, 57, "13575313"},
    {"timpani", ".bbb", 0.1f, 40, "1-----1-", -4},
    {"bass", "bbbb", 0, 40, "1---5---"},
  },
  .grooves = {grooves::march, grooves::parade}, .drums = ".112", .drumLevel = -6,
}));

// He enters, and waits for applause.
const Sound BGM_ThaerturkTheme = define<BGM_ThaerturkTheme>(track({
  .tonic = 61, .beatsPerMinute = 112, .swing = 0.64f, .echo = 0.2f, .room = 0.4f, .form = "IABACAB",
  .dynamics = "mmfmpff",
  .opening = 1,
  .sections = {
    {'I', "I V7"},
    {'A', "I #io7 ii7 #iio7 I/3 VI7 ii7,V7 I",
      "..5$5-a- ..5$5-c- ..6%6-d- ..6%6-a- e-c-a-5- 6-c-e-c- d-a-7-b- a------."},
    {'B', "iii7 VI7 II7 V7 IV #ivo7 I/5,VI7 V7",
      "e--dc-b- c------. d--cb-a- b-----cb a-6-a-d- a-6-a-c- 5-a-c-6- 7------."},
    {'C', "I VI7 II7 V7"},
  },
  .parts = {
    {"accordion", ".mhm.hm", -0.1f, 66},
    {"mutedTrumpet", "..m.fvu", 0.2f, 67, "..x...x."},
    {"vibraphone", "e.eefee", -0.35f, 72, "1.3.5.3."},
    {"piano", "fffffff", 0.3f, 60, "..x...x. ..x..xx."},
    {"clarinet", "...c.ch", 0.05f, 62},
    {"uprightBass", "bbbbbbb", 0, 37, "1...5... 1.3.5.n."},
  },
  .grooves = {grooves::brushesFull, grooves::shuffle}, .drums = "2112211", .drumLevel = -3,
}));
// clang-format on
