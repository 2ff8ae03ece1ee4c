// Fights against rivals, leaders and masters.
#include "data/sounds/battle_tracks.h"
#include "sound/grooves.h"
#include "sound/mixer.h"

using namespace sound;

// clang-format off
namespace {

constexpr Groove storm = {"Kx..x.. S..X..x Hxoxoxo t....xx", "Kx..... S..X.xX t..xxxx"};

}

const Sound BGM_Battle02 = define<BGM_Battle02>(fight({
  .tonic = 64, .mode = Mode::Minor, .beatsPerMinute = 152, .echo = 0.2f, .room = 0.32f,
  .form = "IABZCAZBCAB", .dynamics = "mmffpfffpff", .opening = 1,
  .sections = {
    {'I', "i,V"},
    {'A', "i IV i IV VI/1 VII/2 i/3 II7 V V7",
      "5.5.4$5. 6.4---.. 5.5.4$5. a.6---.. c.a.6--- d.b.7--- e.c.a--- b.a.6.4. 5-7-b-a- 7------.",
      "1------- ..1-F-1- 3------- 4-..1-4- 1---3-1- 2---4-2- 3---5-3- 2------- 2---4--- ..5-4-2-"},
    {'Z', "i IV i IV VI/1 VII/2 V i",
      "5.5.4$5. 6.4---.. 5.5.4$5. a.6---.. c.a.6--- d.b.7--- 7-5-7-b- a-..5-a."},
    {'B', "iv/6 i/3 iv i iv i II7 V",
      "a..a..6- 5..5..3- a..a..d- c------. d..d..a- c..c..a- b..b..a- 7---5---"},
    {'C', "i i IV IV"},
  },
  .parts = {
    {"square", ".m.hem.vecm", 0.05f, 72},
    {"marimba", "f.umff.mffh", -0.2f, 64, "1.13.13."},
    {"clarinet", ".cmh.cmh.mv", 0.25f, 62},
    {"stab", "ffffgfgfgff", 0.35f, 60, "..x...x.|..x..xx."},
    {"organ", "..p...pp..p", -0.35f, 60},
    {"slapBass", "bbbbqbbbqbb", 0, 40, "1..11.8. 1..15.7.|1.81.18. 1.8157n."},
  },
  .grooves = {grooves::bounce, grooves::breaks}, .drums = "1BBB2BBB2BB", .drumLevel = -2,
}));

const Sound BGM_Battle03 = define<BGM_Battle03>(fight({
  .tonic = 62, .mode = Mode::Minor, .beatsPerMinute = 156, .echo = 0.2f, .room = 0.4f,
  .form = "IABZCAYBCAB", .dynamics = "fmffmfffmff", .opening = 1,
  .sections = {
    {'I', "i,VII"},
    {'A', "i VII VI i III iv VI/1 VII/2 i/3 V7",
      "a-5a-5c- b-7b-7d- c------. a-5a-5c- e--dc-b- d------. c--ba-6- d--cb-7- e---f-e- d-b-7---",
      "3---1--- 4---2--- 6-5-3-5- 3---1--- 7---5--- 6-5-4-6- 6---3--- 2---4--- 3---1--- 2---5-4-"},
    {'Z', "i VII VI i III iv V i",
      "a-5a-5c- b-7b-7d- c------. a-5a-5c- e--dc-b- d--ca-6- 5-7-b-7- a------."},
    {'Y', "i VII VI i III iv V i,IV",
      "a-5a-5c- b-7b-7d- c------. a-5a-5c- e--dc-b- d--ca-6- 5-7-b-7- a------.", "", 2},
    {'B', "III VII/2 i v iv i II7 V",
      "e-----dc d-----cb c-----ba 7------. a--ad--- c--ce--- d--bd--- b---7---"},
    {'C', "i i VI VII i i VI V"},
  },
  .parts = {
    {"trumpet", ".m.mfmmhfhv", 0.05f, 62, "1---3-5-"},
    {"violin", "..mh.hum.mh", -0.15f, 64},
    {"horn", "ccc..ccc.cc", 0.3f, 57},
    {"guitarDrive", "bbbbbbbbbbb", 0.3f, 45, "1.1111.1", -7},
    {"bowed", "fffffffffff", -0.35f, 62, "1.13.115"},
    {"strings", "..pp.ppp.pp", 0, 60},
    {"bass", "bbbbbbbbbbb", 0, 38, "1.111.5. 1.111.n."},
  },
  .grooves = {grooves::march, grooves::rock}, .drums = "ABABBBBBBBB", .drumLevel = -2,
}));

const Sound BGM_Battle04 = define<BGM_Battle04>(fight({
  .tonic = 66, .mode = Mode::Minor, .beatsPerMinute = 164, .beats = 3, .echo = 0.15f, .room = 0.5f,
  .form = "IABACBCAB", .dynamics = "fffmfffmf", .opening = 1,
  .sections = {
    {'I', "i V"},
    {'A', "i i VII VII VI VI V V i i iv iv i V i",
      "a-c-e- e-d-c- 7-b-d- d-c-b- 6-a-c- c-b-a- 5-7-b- b----- a-c-e- e---c- d-f-d- d---a- c-b-a- b-a-7- a-----",
      "5----- 3-5-a- 4----- 2-4-7- 3----- 1-3-6- 2----- 2-5-7- 5----- 3---5- 6----- 4-6-4- 1----- 5---2- 3-5-3-"},
    {'B', "iv iv i i VII VII III III iv iv i i II7 II7 V V",
      "d----- d-c-b- c----- c-b-a- b----- b-a-7- 5----- 5-6-7- a----- a-b-c- e----- e-d-c- b-a-b- d-b-a- 7----- "
      "7-5---"},
    {'C', "i i bII bII i i V V", "a----- --b-c- d----- --c-b- c----- --b-a- 7----- ......"},
  },
  .parts = {
    {"violin", ".mhmmvmhm", -0.1f, 66},
    {"horn", "..mccmcmv", 0.2f, 58},
    {"bowed", "fffffgffg", -0.35f, 62, "131313131313|135135135135"},
    {"cello", "fgfgfffgf", 0.3f, 52, "1.3.5.|1.1.1."},
    {"strings", ".pppppppp", 0, 62},
    {"timpani", "b.bbbbbbb", 0.1f, 43, "1..1.. 1.....", -3},
    {"bass", "bbbbbbbbb", 0, 40, "1---5- 1---1-"},
  },
  .grooves = {storm}, .drums = "AAAA1A1AA", .drumLevel = -4,
}));

const Sound BGM_Battle05 = define<BGM_Battle05>(fight({
  .tonic = 59, .mode = Mode::Dorian, .beatsPerMinute = 144, .echo = 0.3f, .room = 0.35f,
  .form = "IABCABCAB", .dynamics = "mmfpffpff", .opening = 1,
  .sections = {
    {'I', "i7,IV7"},
    {'A', "i7 IV7 i7 IV7 bVIM7 VII7 i7 IV7 bVIM7 V7",
      "..5.7.a- --a-6--- ..5.7.a- --c-a--- ..c.b.c- --d-b--- ..e.d.e- --f-d--- ..c.b.a- --7-5---",
      "5-3----- 4---1--- 5-3----- 4---6--- 6------- 4---7--- 5------- 1---6--- 6------- 4-2-G---"},
    {'B', "bVIM7 VII7 i7 i7 bVIM7 VII7 II7 V7",
      "e-----c- d-----b- c-----a- 5-----ab c---e-c- d---f-d- d-b-d-b- 7------."},
    {'C', "i7 IV7 i7 IV7"},
  },
  .parts = {
    {"softLead", ".mm.vm.mh", 0.05f},
    {"electricPiano", "..ef.hf.u", -0.3f, 62, "..x..x.. x..x...."},
    {"trumpet", "..h.mu.vm", 0.2f},
    {"horn", "....c..cc", 0.3f, 57},
    {"stab", "ffgfggfgg", 0.35f, 60, "..x..x...x..x...|x..x..x...x..x.."},
    {"glassPad", ".pppppppp"},
    {"slapBass", "bbqbqqbqq", 0, 38, "1..8.1..7.8.5.7.|1.81..8.1.5.7.n."},
  },
  .grooves = {grooves::club, grooves::funk}, .drums = "AABABBABB", .drumLevel = -2,
}));

const Sound BGM_Boss03 = define<BGM_Boss03>(fight({
  .tonic = 67, .mode = Mode::Minor, .beatsPerMinute = 154, .echo = 0.2f, .room = 0.4f,
  .form = "IABCAABCAB", .dynamics = "fffmfffmff", .opening = 1,
  .sections = {
    {'I', "i,bII"},
    {'A', "i i bII i iv iv V V7",
      "a.a.a.b.c---5--- a.a.a.b.c---e--- b.b.b.c.d---6--- c-b-a-7-a------- d.d.d.e.f---d--- d---a---6---a--- "
      "b.b.b.a.7---5--- 7---b---d---b---"},
    {'B', "i VII/2 III v VI/1 VII/2 bII V",
      "c------. d------. e---c--- 7------. c---a--- d---b--- d---6--- 7---b---"},
    {'C', "i i bII bII"},
  },
  .parts = {
    {"violin", ".mh.muh.mv", -0.1f, 67},
    {"choir", "p.mpp.mp.h", 0.05f, 62, "", 2},
    {"brass", "....hmh.uh", 0.25f},
    {"guitarDrive", "bbbbbbbbbb", 0.3f, 43, "1.111.111.111.2.", -5},
    {"bowed", "ffffffffff", -0.35f, 62, "1113111511131152"},
    {"tubularBell", "b.b.b.b..b", 0.35f, 62, "1-------", -5},
    {"synthBass", "bbbbbbbbbb", 0, 38, "1.111.111.111.2."},
    {"horn", "..cccccccc", 0.25f, 53},
  },
  .grooves = {grooves::war, grooves::rock}, .drums = "ABABAABBAB", .drumLevel = -2,
}));

const Sound BGM_Boss04 = define<BGM_Boss04>(fight({
  .tonic = 58, .mode = Mode::Minor, .beatsPerMinute = 140, .echo = 0.2f, .room = 0.62f,
  .form = "IABCABACBA", .dynamics = "fmfpfffpff", .opening = 1,
  .sections = {
    {'I', "i V"},
    {'A', "i V i V VI bII V7 i",
      "a7a-c--- bab-7--- cbc-e--- b------. cbc-a--- dcd-b--- 7-b-d-b- a------."},
    {'B', "iv VII III VI bII V i V",
      "d-----c- b---d--- c-----b- a------. b--cd-f- e---c-b- c---a-5- 7------."},
    {'C', "i i bII V"},
  },
  .parts = {
    {"organ", "fmffmfuffm", -0.1f, 62, "1357535713575357"},
    {"brass", "..m.hmm.hv", 0.1f},
    {"violin", "..h..hv.mu", -0.25f, 64},
    {"bowed", "ffffgfffff", -0.35f, 60, "1.1.31.1|1.3.1.5."},
    {"choir", "..pp.ppppp", 0, 62, "", 3},
    {"guitarDrive", "..b.bbb.bb", 0.3f, 46, "1..1..1.", -6},
    {"tubularBell", "b..b.b.bb.", 0.3f, 58, "1-------", -5},
    {"synthBass", "bbbbbbbbbb", 0, 36, "1...1.1. 1...5.n."},
    {"horn", "..cccccccc", 0.25f, 53},
  },
  .grooves = {grooves::halfTime, grooves::war}, .drums = "1AB1ABB1BB", .drumLevel = -3,
}));

const Sound BGM_Overlord_DIDI_01 = define<BGM_Overlord_DIDI_01>(fight({
  .tonic = 60, .mode = Mode::Minor, .beatsPerMinute = 120, .echo = 0.25f, .room = 0.75f,
  .form = "IABCABCAB", .dynamics = "fmfpffpff", .opening = 1,
  .sections = {
    {'I', "i"},
    {'A', "i i V/7 V/7 VII VII IV/6 IV/6",
      "c------. b---a--- b------. 7---5--- d------. c---b--- d------. a------."},
    {'B', "bII bII i i bII bII V7 V",
      "d-----b- 6------. c-----a- 5---..bc d-----b- f------. d---b--- 7------."},
    {'C', "i i #io7 V"},
  },
  .parts = {
    {"organ", "pm.fmufhm", 0, 60, "1-3-5-3-"},
    {"choir", "p.mppmpph", 0.05f, 63, "", 3},
    {"brass", "..h.hh.vu", 0.2f},
    {"bowed", ".fffgffgf", -0.35f, 60, "1.1.1.11|1111311151113111"},
    {"strings", ".pppppppp", 0, 58},
    {"timpani", "bbbbbbbbb", 0.1f, 43, "1....... 1...1.11", -2},
    {"tubularBell", "b.b.b..b.", 0.35f, 60, "1-------", -3},
    {"subBass", "bbbbbbbbb", 0, 36, "1-------", -3},
  },
  .grooves = {grooves::taiko, grooves::halfTime}, .drums = "1AB1BB1BB", .drumLevel = -2,
}));

// The leaders' tune, drawn like a sword.
const Sound BGM_Leader_Battle = define<BGM_Leader_Battle>(fight({
  .tonic = 65, .mode = Mode::Minor, .beatsPerMinute = 152, .echo = 0.2f, .room = 0.45f,
  .form = "IABZCAZBCAB", .dynamics = "fmffmfffmff", .opening = 1,
  .sections = {
    {'I', "i,V"},
    {'A', "i iv i/3 V VI II7 V V7",
      "1---3-45 6---4--- 3---5-7a b---7--- c---c-ba a---6-4- 5---7-b- d---b---",
      "E------- 1---F--- 1---3--- 5---2--- 1---6--- 2------- 2---5--- 7---5---"},
    {'Z', "i iv i/3 V VI iv V i",
      "1---3-45 6---4--- 3---5-7a b---7--- c---c-ba d---a--- b-a-b-7- a------."},
    {'B', "i VI VII/2 VII III i iv i/3 II7 V",
      "c------b a---6-a- d------c b---7-b- e------d c---a-c- f---d--- e---c--- b-a-6-a- b---7---",
      "1-5-a-5- 3------- 2-7-b-7- 4------- 5-7-c-7- 5------- a---6--- a---5--- 4------- 5-4-2-4-"},
    {'C', "i iv i V"},
  },
  .parts = {
    {"trumpet", ".m.memmhehv", 0.05f, 67},
    {"violin", "..mh.h.m.mh", -0.15f},
    {"horn", "c.cc.ccc.cc", 0.3f, 57},
    {"bowed", "fffffffffff", -0.35f, 62, "1.115.11"},
    {"strings", ".pppppppppp", 0, 60},
    {"timpani", "bbbbbbbbbbb", 0.1f, 43, "1..1..1. 1.....1.", -3},
    {"bass", "bbbbbbbbbbb", 0, 38, "1.1.1.5. 1.1.1.n."},
  },
  .grooves = {grooves::march, grooves::gallop}, .drums = "ABABABBBABB", .drumLevel = -3,
}));

const Sound BGM_MonsterCard_Battle = define<BGM_MonsterCard_Battle>(fight({
  .tonic = 58, .mode = Mode::Minor, .beatsPerMinute = 166, .beats = 5, .echo = 0.2f, .room = 0.35f,
  .form = "IABACAB", .dynamics = "mmffpff", .opening = 1,
  .sections = {
    {'I', "i"},
    {'A', "i VI iv/6 V i III bII V V7 i",
      "a--c--b-a- 6-----5-3- 4--6--5-4- 2------... a--c--b-a- e-----d-c- d--b--a-b- 7-----5-7- b--d--b-7- a------...",
      "3-----1--- 1--------- 1--------- ..G-E-G-2- 3-----5--- 5-----3--- 6-----4--- 2--------- 2-----4--- ..5-4-3-1-"},
    {'B', "VI III VII/2 iv bII/4 V", "c-----d-e- e-----c--- d-----b-7- a--6--4--- 6-----b-d- b-----7---"},
    {'C', "i i bII bII"},
  },
  .parts = {
    {"square", ".mhm.vm", 0.05f, 70},
    {"violin", "..m..hh", -0.2f},
    {"clarinet", ".c.c.c.", 0.2f, 60},
    {"bowed", "fffffff", -0.35f, 60, "1.1.3.1.1."},
    {"marimba", "f.ffffg", 0.3f, 64, "1.3.5.3.4.|1353135134"},
    {"guitarDrive", "..bbbbb", 0.3f, 46, "1..1..1.1.", -6},
    {"strings", ".pppppp", 0, 60},
    {"synthBass", "bbbbbbb", 0, 36, "1.....5.7. 1.....5.n."},
  },
  .grooves = {grooves::five}, .drums = "1AAAAAA", .drumLevel = -2,
}));

const Sound BGM_Chall01 = define<BGM_Chall01>(fight({
  .tonic = 67, .beatsPerMinute = 150, .echo = 0.2f, .room = 0.35f, .form = "IABCABCAB", .dynamics = "fmfmffmff",
  .opening = 1,
  .sections = {
    {'I', "I,bVII"},
    {'A', "I I bVII IV I I ii V",
      "a.a.5-a- c---a--- b.b.7-b- d---a--- e.e.c-e- e---c--- d.d.b-d- b------."},
    {'B', "vi IV I V vi IV II7 V",
      "c--c--c- a--a--6- 5--5--a- 7------. c--c--e- d--d--a- d--d--b- b---7-.."},
    {'C', "I I bVII IV"},
  },
  .parts = {
    {"brass", ".m.fmhfhv", 0.05f, 64, "x..x..x."},
    {"sawLead", "..m.hm.mh", -0.1f, 64, "", -2},
    {"organ", "fffffffff", -0.3f, 62, "..x...x. ..x..xx."},
    {"steelGuitar", "..fgfggfg", 0.4f, 59, "x.ox.ox.|x.x.x.x."},
    {"strings", "..ppppppp", 0, 62, "", -3},
    {"slapBass", "bbbqbbqbb", 0, 40, "1.11..5. 1.11.58.|1..1.81. 1..1.58."},
  },
  .grooves = {grooves::march, grooves::pop}, .drums = "ABBABBABB", .drumLevel = -2,
}));

// Two players take turns, then play at once.
const Sound BGM_Chall02 = define<BGM_Chall02>(fight({
  .tonic = 64, .mode = Mode::Minor, .beatsPerMinute = 158, .echo = 0.25f, .room = 0.3f,
  .form = "IPQPQRPQR", .dynamics = "fmmfffmff", .opening = 1,
  .sections = {
    {'I', "i"},
    {'P', "i i VI VI", "5.5a..5a c-b-a--- 3.36..36 a-7-6---"},
    {'Q', "iv iv V V", "d-c-a-c- d---f--- b-a-7-a- b---7---"},
    {'R', "VIM7 VII i i VIM7 VII V7 V",
      "c--de--- d--cb--- a--bc--- a------. c--de--- f--ed--- b--cd--- b---7---"},
  },
  .parts = {
    {"guitarDrive", ".m.m.hm.m", 0.3f, 60, "", -2},
    {"sawLead", "..m.mm.vu", -0.3f},
    {"trumpet", "....h.hhh", 0.05f},
    {"bowed", "fffffffff", -0.1f, 62, "1.11.11.1.11.12."},
    {"strings", "ppppppppp", 0, 56, "", -1},
    {"synthBass", "bbbbbbbbb", 0, 40, "1.11.11.1.11.8.7"},
  },
  .grooves = {grooves::gallop, grooves::rock}, .drums = "A12ABA12A", .drumLevel = -2,
}));

const Sound BGM_Chall03 = define<BGM_Chall03>(fight({
  .tonic = 60, .mode = Mode::Minor, .beatsPerMinute = 138, .swing = 0.6f, .echo = 0.2f, .room = 0.35f,
  .form = "IABACBCAB", .dynamics = "mmfmmfmmf", .opening = 1,
  .sections = {
    {'I', "i V"},
    {'A', "i i iv i II7 V i V",
      "5$5-..3- 1---..1- 4-6-a-6- 5---3--- 4-6-a-4- 5-7-b--- c-b-a-5- 7---5-.."},
    {'B', "iv VII/2 III VI/1 iv bII V V",
      "a--a--d- ..d-c-b- 7--7--c- ..c-b-a- 6-a-d-f- f---d-b- 7--b--7- 5------."},
    {'C', "i i II7 V"},
  },
  .parts = {
    {"clarinet", ".mhv.m.vh", -0.05f},
    {"mutedTrumpet", "..m.ehe.m", 0.2f, 67},
    {"stab", "ffgfgggfg", 0.35f, 60, "..x....x|x..x..x."},
    {"vibraphone", ".eee.e.ee", -0.35f, 70},
    {"organ", "..p.ppp.p", -0.2f, 60, "", -2},
    {"slapBass", "bbbbbbbbb", 0, 38, "1..15.7. 8..75.n."},
  },
  .grooves = {grooves::shuffle, grooves::funk}, .drums = "1AB12B21B", .drumLevel = -2,
}));

const Sound BGM_Chall04 = define<BGM_Chall04>(fight({
  .tonic = 62, .beatsPerMinute = 146, .echo = 0.15f, .room = 0.4f, .form = "IAABCABCAB", .dynamics = "fmffmffmff",
  .opening = 1,
  .sections = {
    {'I', "I,V7"},
    {'A', "I I V7 V7 V7 V7 V7 I",
      "5-3-5-a- c---a--- b-a-7-6- 5------. 7-6-7-b- d---b--- b-a-7-b- a------."},
    {'B', "IV IV I I V7 V7 I I",
      "6-a-6-a- d---a--- 5-a-5-a- c---a--- 7-b-7-b- d---b--- c--ba--- a----..."},
    {'C', "vi iii7 IV V7", "c---b-a- b---7--- a---6--- 5-6-7-b-"},
  },
  .parts = {
    {"trumpet", ".m.m.mu.hm", 0.1f, 66},
    {"accordion", "..mhmhmhuu", -0.2f, 66},
    {"flute", "..h.huevme", 0.25f, 76},
    {"steelGuitar", "ffffffffff", 0.35f, 59, "..x...x. ..x..xx."},
    {"strings", "...ppppppp", 0, 60, "", -3},
    {"uprightBass", "bbbbbbbbbb", 0, 38, "1...5... 1...5.n."},
  },
  .grooves = {grooves::polka, grooves::parade}, .drums = "AABB1BB1BB", .drumLevel = -3,
}));

const Sound BGM_Infinity_01 = define<BGM_Infinity_01>(fight({
  .tonic = 64, .mode = Mode::Minor, .beatsPerMinute = 150, .echo = 0.35f, .room = 0.3f,
  .form = "IABACBBCAB", .dynamics = "mmffpffpff", .opening = 1,
  .sections = {
    {'I', "i i"},
    {'A', "i VI III VII i VI III V",
      "5.55a-5. 6.66a-c- 7.77c-7- b---7--- 5.55a-5. 6.66c-a- c-7-5-7- b------."},
    {'B', "i VI III VII i VI III V",
      "e------. c------. e---c--- d------. e------. f---c--- e---7--- b------."},
    {'C', "i VI III VII"},
  },
  .parts = {
    {"sawLead", ".mum.mm.vu", 0.05f},
    {"square", "..m..hu..m", -0.15f, 66, "", -3},
    {"stab", "ffffggggfg", 0.35f, 60, "x..x..x.x..x..x.|x.xx.xx.x.xx.xx."},
    {"glassPad", "..pppppppp"},
    {"choir", "..p..pp..p", 0, 64},
    {"synthBass", "bbbbbbbbbb", 0, 40, "..1...1...1...1. ..1...1...1..8.."},
  },
  .grooves = {grooves::club}, .drums = "AAAA1AA1AA", .drumLevel = -1,
}));

const Sound BGM_Infinity_02 = define<BGM_Infinity_02>(fight({
  .tonic = 57, .mode = Mode::Dorian, .beatsPerMinute = 142, .echo = 0.4f, .room = 0.35f,
  .form = "IAABCABCAB", .dynamics = "pmfmpffpff", .opening = 1,
  .sections = {
    {'I', "i7"},
    {'A', "i IV VII i i IV VII V",
      "a..a..5.a--c---- ....d.a.d--f---- 7..7..4.7--b---- ....c.b.c--e---- "
      "a..a..5.a--c---- f-----e.d--a---- g--g--f.d--b---- 7-----a.b-----.."},
    {'B', "i7 i7 bVIM7 bVIM7 IV IV V V",
      "e------- ----d-c- a------- ----5-a- d------- ----a-d- b------- ----7-.."},
    {'C', "i7 i7 IV7 IV7"},
  },
  .parts = {
    {"square", ".m..emhevm", 0.1f, 69},
    {"marimba", "f.mfffmffm", -0.2f, 64, "1..3..4..2..3.4."},
    {"kalimba", "..ffgffgff", 0.35f, 72, "3.1.4.1.3.1.2.1.|1...3...4...3..."},
    {"flute", "...m..m..h", 0.05f},
    {"glassPad", "..pppppppp"},
    {"synthBass", "bbbbbbbbbb", 0, 40, "1..1..1..1..1.8."},
  },
  .grooves = {grooves::club, grooves::breaks}, .drums = "1AAB2AB2AB", .drumLevel = -3,
}));

const Sound BGM_Infinity_03 = define<BGM_Infinity_03>(fight({
  .tonic = 60, .mode = Mode::Minor, .beatsPerMinute = 134, .echo = 0.45f, .room = 0.7f,
  .form = "IABACBCAB", .dynamics = "pmfmmfpff", .opening = 1,
  .sections = {
    {'I', "i"},
    {'A', "i III VI iv i III II7 V",
      "a---b-c- --b-7--- a---b-c- --d-a--- e---d-c- --b-7-b- d---c-b- 7------."},
    {'B', "VIM7 VII7 i7 III VIM7 VII7 V7 V7",
      "e---c-a- b---d--- c---e--- b-a-7--- e---c-e- f---d--- e------. d---b---"},
    {'C', "VIM7 VIM7 iv iv"},
  },
  .parts = {
    {"sawLead", ".m.hememv", 0.05f, 67},
    {"choir", "p.mmppphp", -0.05f, 64, "", 2},
    {"glassPad", "ppppppppp", 0, 58},
    {"glassBell", "fffffffff", 0.35f, 72, "1.3.5.3.2.4.3.5."},
    {"stab", "..f.gfg.f", -0.35f, 60, "x.....x...x.....|x..x..x..x..x.x."},
    {"synthBass", ".bbbbbbbb", 0, 36, "1.1.1.1.1.1.1.8."},
  },
  .grooves = {grooves::halfTime, grooves::club}, .drums = ".AB12B21B", .drumLevel = -3,
}));

// A staircase: every other bar the tune stands higher.
const Sound BGM_Infinity_04 = define<BGM_Infinity_04>(fight({
  .tonic = 66, .mode = Mode::Minor, .beatsPerMinute = 162, .echo = 0.2f, .room = 0.45f,
  .form = "IABACAB", .dynamics = "fmffpff", .opening = 1,
  .sections = {
    {'I', "i,V"},
    {'A', "i i VII VII VI VI V V7 i iv V7 i",
      "..1-2-3- 5-----43 ..2-3-4- 7-----65 ..3-5-6- a-----76 ..5-7-b- d-----cb c--ba--5 d--ca--6 b-d-b-7- a------.",
      "E------- 3-1-3-1- G------- 4-2-4-2- 1---3--- 3-1-3-1- 2------- 7-5-7-5- 5---3--- 4---1--- 2---4--- ..5-3-1-"},
    {'B', "VI III iv i VI III bII V", "a-----b- c---7--- d---a-6- c------. a-----c- e---c--- d---b-6- 7---b---"},
    {'C', "i VII VI V"},
  },
  .parts = {
    {"violin", ".mhm.um", -0.1f, 66},
    {"organ", "fcmhfmf", 0.1f, 62, "13571357"},
    {"brass", "..c..hh", 0.25f},
    {"guitarDrive", "b.bbbbb", 0.3f, 42, "1.11.11.", -5},
    {"bowed", "fffffff", -0.35f, 62, "1.11.12."},
    {"strings", "..ppppp", 0, 60},
    {"synthBass", "bbbbbbb", 0, 38, "1.11.11."},
  },
  .grooves = {grooves::rock, grooves::gallop}, .drums = "AAB1ABB", .drumLevel = -2,
}));
// clang-format on
