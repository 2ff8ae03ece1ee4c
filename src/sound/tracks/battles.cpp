// Fights.
#include "data/sounds/battle_tracks.h"
#include "sound/grooves.h"
#include "sound/mixer.h"

using namespace sound;

// clang-format off
const Sound BGM_Battle01 = define<BGM_Battle01>(fight({
  .tonic = 69, .mode = Mode::Minor, .beatsPerMinute = 160, .echo = 0.2f, .room = 0.32f, .form = "IABZACBY",
  .dynamics = "mfffffff", .opening = 1,
  .sections = {
    {'I', "i,VI VII,V"},
    {'A', "i iv v i VI VII iv/6 i/5 II7 V",
      "5--3--5- 6--a--6- 7--b--7- a---.... c---b-a- d--cb--- ..a-6-4- 5--3--5- a--b--d- 7---5-7-",
      "3---1--- F---1--- G---2--- ..3-5-a- 6-----3- 2---4--- 4---1--- 1---E--- 4---2--- 2---G---"},
    {'Z', "i iv v i VI VII iv/6 i/5 V i",
      "5--3--5- 6--a--6- 7--b--7- a--5--a- c--a--c- d--b--d- d-c-a-6- 5---a--- b-a-7-b- a------."},
    {'B', "iv7 VII v i i VII/2 V V", "6---a-c- 7---b-d- b---5-7- a------. c---d-e- d---c-b- b-c-b-7- 7---5-.."},
    {'C', "i i VI VI iv iv V V", "a.a.a-7a 5------. 6.6.6-56 3------. 4.4.4-34 6---4--- 5---7--- b------."},
    {'Y', "i iv v i VI VII iv/6 i/5 V i,IV",
      "5--3--5- 6--a--6- 7--b--7- a--5--a- c--a--c- d--b--d- d-c-a-6- 5---a--- b-a-7-b- a------.", "", 2},
  },
  .parts = {
    {"brass", ".m..mm.m", 0.05f},
    {"sawLead", "..mmchmv", -0.1f},
    {"horn", ".cc...c.", 0.25f, 57},
    {"bowed", "ffffffff", -0.35f, 64, "1.121.121.121.32"},
    {"guitarDrive", "bbbbbbbb", 0.3f, 45, "1.11.11.1.11.1.1", -8},
    {"strings", "..ppp.pp", 0, 62},
    {"synthBass", "bbbbbbbb", 0, 38, "1.1.1.1.1.1.5.7."},
  },
  .grooves = {grooves::rock, grooves::gallop}, .drums = "1ABBAABB", .drumLevel = -2,
}));

const Sound BGM_Boss01 = define<BGM_Boss01>(fight({
  .tonic = 62, .mode = Mode::Minor, .beatsPerMinute = 148, .echo = 0.2f, .room = 0.4f, .form = "IABCABZ",
  .dynamics = "mffpfff", .opening = 1,
  .sections = {
    {'I', "i bII"},
    {'A', "i bII i VII VI bII i bII iv VI/1 bII V",
      "a---5-a- b---6-b- c---a-c- d---b-7- c-a-6--- b---6-4- a---5-a- b---6-b- d--c--a- f---c-a- d---b--- 7------.",
      "3---1--- 4---2--- 5---3--- 7---4--- 3---1-3- 2---4-2- 3---1--- 4---2--- 1---4--- 1---3--- 6---4--- 2---5---"},
    {'Z', "i bII i VII i bII V i", "a---5-a- b---6-b- a---5-a- 7---4--- a---5-a- b---d--- b---7--- a------."},
    {'B', "iv i V i iv i bII V", "d--c--a- c------. b--a--7- a-----bc d--c--a- c---e--- d---b--- 7------."},
    {'C', "i i bII bII i i VI V"},
  },
  .parts = {
    {"brass", ".m..mvm", 0.1f},
    {"violin", "..m.hmu", -0.15f},
    {"horn", ".cc.cc.", 0.3f, 57},
    {"choir", "p.ppppp", 0, 62, "", 3},
    {"bowed", "fffffff", -0.35f, 62, "1.1.31.1.1.1.2.3"},
    {"guitarDrive", "bbbbbbb", 0.25f, 45, "1.11..1.11..2.1.", -6},
    {"synthBass", "bbbbbbb", 0, 38, "1.11..1.11..2.1."},
    {"timpani", "b..bb.b", 0.1f, 45, "1.......1.....1. 1.......1.1.1.1.", -5},
  },
  .grooves = {grooves::rock, grooves::war}, .drums = "1AB2BBB", .drumLevel = -3,
}));

const Sound BGM_Overlord_DIDI_02 = define<BGM_Overlord_DIDI_02>(fight({
  .tonic = 60, .mode = Mode::Minor, .beatsPerMinute = 168, .echo = 0.2f, .room = 0.56f, .form = "IAABCDABE",
  .dynamics = "pmffmpfff", .opening = 1,
  .sections = {
    {'I', "i,V/7 VII,IV/6 VI,i/5 II7/4,V"},
    {'A', "i V/7 VII IV/6 VI i/5 II7/4 V", "c---b-a- b---7-5- d---c-b- d---a--- c---a--- e---c--- d---b-a- b---7---"},
    {'B', "VI VII i i VI VII V7 V", "a-b-c--- b-c-d--- e---c--- a------. a-b-c--- d-e-d-b- d---b-7- 5---7---"},
    {'C', "i bII i bII iv i V V", "5-----a- b---6--- 5-----c- d---b--- d---a-6- c---a--- b------. 7------."},
    {'D', "i V/7 VII IV/6 VI i/5 II7/4 V"},
    {'E', "VI VII i i VI VII bII V", "a-b-c--- b-c-d--- e---c--- a------. a-b-c--- d-e-d-b- f---d--- b---7---"},
  },
  .parts = {
    {"organ", "ffmffffff", -0.1f, 60, "1357535713575357"},
    {"brass", "..m.m.mvm", 0.1f},
    {"violin", ".m.m..hhu", -0.2f},
    {"choir", "..ppppppp", 0, 64, "", 4},
    {"guitarDrive", "..bbb.bbb", 0.3f, 45, "1.111.111.111.11", -6},
    {"synthBass", ".bbbb.bbb", 0, 38, "1.1.1.1.1.1.8.8."},
    {"tubularBell", "b....b...", 0.3f, 60, "1-------", -4},
  },
  .grooves = {grooves::rock, grooves::war, grooves::pause}, .drums = "3ABBB3BBB", .drumLevel = -3,
}));
// clang-format on
