// Further lands, from the coast to the volcano.
#include "data/sounds/world.h"
#include "sound/grooves.h"
#include "sound/mixer.h"

using namespace sound;

// clang-format off
namespace {

// Three to a beat, with a bell that never quite agrees.
constexpr Groove bush = {"kx.....x..x.. bx..x.xx.xx.x Exooxooxooxoo"};
constexpr Groove bushFull = {"kx..x..x..x.. bx..x.xx.xx.x B..x..x..x..x Exooxooxooxoo Wx.x.xx.x.x.x"};

const std::vector<Section> jungle = {
  {'I', "i7 IV"},
  {'A', "i7 i7 IV IV VII VII v7 i7",
    "5--7-a-----. a--7-5-----. 6--a-d-----. d--c-a-----. 7--b-d--b--- d--b-7-----. 5--7-b--a--- a-----......"},
  {'B', "III IV i7 i7 III IV v7 V",
    "c--c-b--7--- d--d-c--a--- c--a-5--7--- a----------. c--e-c--7--- d--f-d--a--- b--7-b--5--- 7-----......"},
  {'C', "i7 IV i7 IV"},
};
const std::vector<Section> savanna = {
  {'I', "I I"},
  {'A', "I I IV I vi ii7 V V",
    "3-5--a5- 6--53-5- 6-----.. 5-a--cb- c--a6-a- b-----.. b-d--eb- 7---5--."},
  {'Z', "I I IV I vi ii7 V I",
    "3-5--a5- 6--53-5- 6-----.. 5-a--cb- c--a6-a- b-----.. b-d--eb- a------."},
  {'B', "IV IV I I IV IV V V7",
    "a------6 4------. c------a 5-----ab d------c a---6--- 7---b-7- 5------."},
  {'C', "I bVII IV I"},
};
const std::vector<Section> valley = {
  {'I', "I IV"},
  {'A', "I IV I V vi iii7 ii7 V",
    ".5-a-b-c --a-6--- .5-a-b-c --b-7--- .6-c-d-e --d-b--- .4-a-b-d --c-b---"},
  {'Z', "I IV I V vi iii7 ii7,V7 I",
    ".5-a-b-c --a-6--- .5-a-b-c --b-7--- .6-c-d-e --d-b--- .4-a-7-b --a-----"},
  {'B', "vi7 V7 IV I/3 ii7 V I V",
    "e---c--- d---b--- d-c-a--- 5---a--- d---b-a- b---7--- a------. ..5-6-7-"},
};

}

const Sound BGM_Boot_Jungle_day = define<BGM_Boot_Jungle_day>(track({
  .tonic = 62, .mode = Mode::Dorian, .beatsPerMinute = 116, .echo = 0.25f, .form = "IABACAB", .dynamics = "pmfmpff",
  .opening = 1, .sections = jungle,
  .parts = {
    {"panpipe", ".mhm.vu", 0.05f},
    {"flute", "..mh.hm", -0.2f},
    {"marimba", "ffffgfg", -0.35f, 60, "1..3.51..3.5|135313531353"},
    {"guitar", "..fffff", 0.35f, 57, "x.....x..x.."},
    {"kalimba", "e.e.e.e", 0.45f, 76},
    {"strings", "..ppppp", 0, 60, "", -3},
    {"uprightBass", "bbbbbbb", 0, 38, "1-----5--8-- 1-----5--n--"},
  },
  .grooves = {bush, bushFull}, .drums = "1122222", .drumLevel = -4,
}));

const Sound BGM_Boot_Jungle_night = define<BGM_Boot_Jungle_night>(track({
  .tonic = 57, .mode = Mode::Dorian, .beatsPerMinute = 82, .echo = 0.4f, .room = 0.72f, .form = "IABCA",
  .dynamics = "ppmpm",
  .opening = 1, .sections = jungle,
  .parts = {
    {"flute", ".mh.v", -0.05f},
    {"clarinet", "..m.h", 0.2f},
    {"kalimba", "fffff", -0.3f, 64, "1..3..5..3.."},
    {"hum", "ppppp", 0, 58},
    {"celesta", "eeeee", 0.4f, 76},
    {"uprightBass", "bbbbb", 0, 40, "1--------5--"},
  },
  .grooves = {{"kx.....o..... Eo..o..o..o.. W........x..x"}, bush}, .drums = "11212", .drumLevel = -7,
}));

const Sound BGM_Drive_Savanna_day = define<BGM_Drive_Savanna_day>(track({
  .tonic = 65, .beatsPerMinute = 124, .echo = 0.2f, .room = 0.45f, .form = "IAZBCAZB", .dynamics = "mmffpmff",
  .opening = 1,
  .sections = savanna,
  .parts = {
    {"harmonica", ".mh..m.v", 0.05f},
    {"violin", "..mm..mh", -0.2f},
    {"steelGuitar", "ffffffff", 0.3f, 57, "1.535.35 1.535.53"},
    {"guitar", "..ggfggg", -0.35f, 58, "13531353|x.xox.xo"},
    {"strings", "...p.ppp", 0, 60, "", -2},
    {"uprightBass", "bbbbbbbb", 0, 40, "1...5... 1...5.n."},
  },
  .grooves = {grooves::train, grooves::samba}, .drums = "11122122", .drumLevel = -5,
}));

const Sound BGM_Drive_Savanna_night = define<BGM_Drive_Savanna_night>(track({
  .tonic = 62, .beatsPerMinute = 88, .echo = 0.3f, .room = 0.6f, .form = "IAZBZ", .dynamics = "ppmmp", .opening = 1,
  .sections = savanna,
  .parts = {
    {"panpipe", ".m.mh", 0.05f},
    {"harmonica", "..mhv", -0.15f, 60, "", -2},
    {"guitar", "fffff", 0.3f, 55, "1.3.5.3. 1.3.4.3."},
    {"kalimba", "e.e.e", -0.4f, 74},
    {"hum", "ppppp", 0, 58},
    {"uprightBass", ".bbbb", 0, 38, "1-----5-"},
  },
  .grooves = {grooves::hands}, .drums = "..111", .drumLevel = -8,
}));

const Sound BGM_SB_Valley_day = define<BGM_SB_Valley_day>(track({
  .tonic = 63, .beatsPerMinute = 120, .form = "IAZBAZB", .dynamics = "pmffmff", .opening = 1, .sections = valley,
  .parts = {
    {"flute", ".mhmuvu", 0.05f},
    {"clarinet", "..mhm.m", -0.2f},
    {"horn", "..cc.cc", 0.3f, 57},
    {"steelGuitar", "ffgfgfg", 0.35f, 58, "1.3.5.3.|x..x..x. x..x.xo."},
    {"pizzicato", ".ff.fff", -0.35f, 62, "..3...5."},
    {"strings", ".pppppp"},
    {"bass", "bbbbbbb", 0, 39, "1--1--5- 1--1-5n-"},
  },
  .grooves = {grooves::popLight, grooves::pop}, .drums = "112212B", .drumLevel = -4,
}));

const Sound BGM_SB_Valley_night = define<BGM_SB_Valley_night>(track({
  .tonic = 60, .beatsPerMinute = 80, .echo = 0.35f, .room = 0.65f, .form = "IABZ", .dynamics = "ppmp", .opening = 1,
  .sections = valley,
  .parts = {
    {"ocarina", ".mhm", 0.05f},
    {"violin", "..mh", -0.15f, 62},
    {"guitar", "ffff", 0.3f, 57, "1---3---5---3---"},
    {"celesta", "e.ee", -0.35f, 77},
    {"strings", ".ppp", 0, 58},
    {"uprightBass", ".bbb", 0, 40, "1-----5-"},
  },
  .grooves = {grooves::soft}, .drums = "..11", .drumLevel = -8,
}));

const Sound BGM_Wave_Coast = define<BGM_Wave_Coast>(track({
  .tonic = 62, .beatsPerMinute = 114, .echo = 0.25f, .form = "IABACAB", .dynamics = "mmfmpff", .opening = 1,
  .sections = {
    {'I', "I V"},
    {'A', "I V I V7 IV I V I",
      "c-c--a-5 b---..ab c-c--a-c d--cb--- d-d--a-d e---c-a- b-b--7-5 a-----.."},
    {'B', "IV IV I I V V7 I I",
      "a-a-..d- d-c-a--- 5-5-..c- c-b-a--- 7-7-..b- d-c-b--- a---5--- a------."},
    {'C', "vi iii IV V"},
  },
  .parts = {
    {"steelPan", ".mmm.vu", 0.05f, 72},
    {"trumpet", "..h..hm", -0.15f},
    {"marimba", "ffffffg", -0.35f, 64, "1.3.5.3.|13531353"},
    {"guitar", "ffffgff", 0.35f, 58, "..x...x.|..x..xx."},
    {"organ", "..p.ppp", -0.2f, 60, "", -2},
    {"bass", "bbbbbbb", 0, 38, "1..1..5. 1..1.5n."},
  },
  .grooves = {grooves::reggae, grooves::samba}, .drums = "1121122", .drumLevel = -3,
}));

const Sound BGM_Clear_Oasis = define<BGM_Clear_Oasis>(track({
  .tonic = 69, .beatsPerMinute = 92, .echo = 0.35f, .room = 0.6f, .form = "IABCAB", .dynamics = "pmfpmf", .opening = 1,
  .sections = {
    {'I', "IM7 IVM7"},
    {'A', "IM7 IVM7 iii7 vi7 ii7 V7 IM7 V7",
      ".7.5.3-- .c.a.6-- .b.7.5-- .a.6.5-- .6.a.b-d --b-7--- 7---5--- ........"},
    {'B', "IVM7 iv6 I VI7 ii7 V7 IM7 V7",
      "c-----a- d-----a- c-----5- c-----6- b-a-6-4- 7-b-d-b- a------. ......5-"},
    {'C', "IVM7 IM7 IVM7 V7"},
  },
  .parts = {
    {"flute", ".mh.vu", -0.05f},
    {"steelPan", "e.meem", 0.25f, 73},
    {"harp", "ffffff", -0.3f, 60, "1357.531 13579753"},
    {"guitar", ".fffff", 0.35f, 57, "x..x..x. ..x..x.."},
    {"strings", "..pppp", 0, 60, "", -2},
    {"uprightBass", ".bbbbb", 0, 40, "1--5..5- 1--5..n-"},
  },
  .grooves = {grooves::bossa}, .drums = ".11111", .drumLevel = -6,
}));

const Sound BGM_Palette_Amazon = define<BGM_Palette_Amazon>(track({
  .tonic = 67, .beatsPerMinute = 120, .echo = 0.2f, .form = "IABACAB", .dynamics = "mmfmpff", .opening = 1,
  .sections = {
    {'I', "I II7"},
    {'A', "I II7 ii7 V7 I VI7 II7 V7",
      "3-5--3--5--a---- --b-a--6------.. 4-6--4--6--b---- --c-b--7------.. 5-a--5--a--c---- --d-c--a------.. "
      "b--d--f-----d-b- b-----7-5-----.."},
    {'B', "I V/7 IV/6 V vi ii7 IV V",
      "c-----b-a------- b-----a-7------- a-----6-d------- b-------..5-a-b- c-----d-e------- d-----c-b------- "
      "a-----6-a-----b- 7-------5-------"},
    {'C', "I II7 I II7"},
  },
  .parts = {
    {"flute", ".m.m.hu", -0.1f},
    {"steelPan", "..m..vm", 0.2f, 72},
    {"panpipe", "...h.eh", 0.05f, 76},
    {"guitar", "ffffgff", 0.35f, 58, "x..x..x...x..x..|x.oxx.oxx.oxx.ox"},
    {"marimba", "..fffff", -0.35f, 62, "1.3.5.3.1.3.5.3."},
    {"strings", "..p.ppp", 0, 62, "", -3},
    {"bass", "bbbbbbb", 0, 40, "1--5--8-1--5--n-"},
  },
  .grooves = {grooves::samba, grooves::jungle}, .drums = "1112111", .drumLevel = -4,
}));

const Sound BGM_Land_of_Holiday = define<BGM_Land_of_Holiday>(track({
  .tonic = 65, .beatsPerMinute = 126, .beats = 2, .echo = 0.2f, .room = 0.5f, .form = "IABACAB", .dynamics = "pmfmpff",
  .opening = 1,
  .sections = {
    {'I', "I V7 I V7"},
    {'A', "I I IV I V V7 I V I I IV I V V7 I I",
      "5-35-a c-ba-- a-6d-c a-53-- 7-57-b d-cb-- c-ba-5 7-65-- 5-35-a c-ba-- a-6d-c a-53-- 7-57-b d-cb-7 a--a-- "
      "a---.."},
    {'B', "IV IV I I V V I I7 IV IV I VI7 II7 V7 I I",
      "d-dc-a d--a-- c-cb-a c--5-- b-ba-7 b--7-- c-ba-5 a----. d-dc-a d--f-- e-ec-a c--6-- d-ba-6 7--b-- a--a-- "
      "a---.."},
    {'C', "vi V vi V IV I/3 II7 V7", "c--c-b 7----- c--c-b 7----- a--a-6 5----- 6-a6-4 5-----"},
  },
  .parts = {
    {"accordion", ".m.vhhm", -0.1f, 66},
    {"musicBox", "e.m.muu", 0.15f, 79},
    {"flute", "..hh.m.", 0.3f},
    {"pizzicato", "fffffff", 0.35f, 60, "..x..x"},
    {"glockenspiel", "..e.e.e", -0.4f, 84, "", -4},
    {"strings", "..ppppp", 0, 60, "", -2},
    {"uprightBass", "bbbbbbb", 0, 40, "1--5--"},
  },
  .grooves = {{"kx..... P...x.. J..x..x"}, {"Kx..... S...x.x Jx.xx.x Go....."}}, .drums = "1121122", .drumLevel = -5,
}));

const Sound BGM_Kernel_Zone = define<BGM_Kernel_Zone>(track({
  .tonic = 64, .beatsPerMinute = 90, .echo = 0.35f, .room = 0.72f, .form = "AZBCZB", .dynamics = "pmfpmf",
  .sections = {
    {'A', "I iii7 IV iv I VI7 II7 V",
      "5-----ba 7-----5- 6-----ba 6-----4- 5-----cb c---6--- a-b-d-b- b------."},
    {'Z', "I iii7 IV iv I VI7 ii7,V7 I",
      "5-----ba 7-----5- 6-----ba 6-----4- 5-----cb c---6--- b-a-7-b- a------."},
    {'B', "bIII bVII IV/6 I/3 bIII bVII ii7 II7 Vsus V",
      "c---7--- d---b--- a---6-a- 5------. 7---c--- d-----b- a---d--- f---d-b- e---a--- b------."},
    {'C', "IVM7 iv6 IVM7 iv6"},
  },
  .parts = {
    {"violin", "m.hpm.", -0.1f, 66},
    {"flute", ".mm.hv", 0.15f},
    {"celesta", "ffffff", 0.35f, 74, "1...3.2. 1...4.3."},
    {"harp", ".ff.ff", -0.35f, 57, "13579753"},
    {"glassPad", "pppppp", 0, 58},
    {"cello", "..c.cc", 0.2f, 50},
    {"subBass", ".bbbbb", 0, 40, "1-----5-", -2},
  },
  .grooves = {grooves::soft}, .drums = ".11.11", .drumLevel = -8,
}));

const Sound BGM_Jagged_Rocks = define<BGM_Jagged_Rocks>(track({
  .tonic = 64, .mode = Mode::Phrygian, .beatsPerMinute = 118, .echo = 0.25f, .room = 0.55f, .form = "IABACAB",
  .dynamics = "mmfmpff", .opening = 1,
  .sections = {
    {'I', "i II"},
    {'A', "i i II II iv iv vii i",
      "5-5a---- --b-a-5- 6-6b---- --c-b-.. d--cd-f- e-fed-a- b-b7---- 5-----.."},
    {'B', "iv VI II i iv VI II i",
      "dd--b-a- cc--b-a- bb--b-a- aa--5--- dd--e-d- cc--a-6- b-a-6-4- 5------."},
    {'C', "i i II i"},
  },
  .parts = {
    {"horn", ".m.v.hm", 0.05f, 60},
    {"koto", "f.mffmh", -0.2f, 66, "1.21.3.1"},
    {"flute", "..hh.uu", 0.2f, 72, "", -3},
    {"bowed", "ffffgff", -0.35f, 60, "1.11.12.|1.......2......."},
    {"strings", "..pp.pp", 0, 60},
    {"bass", "bbbbbbb", 0, 40, "1..1..1. 1..1.15."},
  },
  .grooves = {grooves::taiko, grooves::caravan}, .drums = "11A21AA", .drumLevel = -4,
}));

const Sound BGM_Magma_Mountain = define<BGM_Magma_Mountain>(track({
  .tonic = 60, .mode = Mode::Minor, .beatsPerMinute = 112, .echo = 0.25f, .room = 0.55f, .form = "IABACAB",
  .dynamics = "mmfmpff", .opening = 1,
  .sections = {
    {'I', "i bII"},
    {'A', "i i bII bII VI VII i V",
      "1--1--5- a---5--- 2--2--6- b---6--- 6--6--c- 7--7--d- e---c-a- b---7---"},
    {'B', "iv i VI III iv i II7 V",
      "d---c-d- e---c--- c---b-c- 7---e--- d---c-d- e---a--- d-c-b-a- 7------."},
    {'C', "i i bII bII"},
  },
  .parts = {
    {"brass", ".m.m.mh", 0.05f, 62},
    {"cello", "..m..hv", -0.15f, 55},
    {"choir", "p.pppup", 0, 62, "", 2},
    {"guitarDrive", "b.bbbbb", 0.3f, 43, "1--1--1- 1--1-5--", -6},
    {"bowed", ".ffffff", -0.35f, 60, "1.2.1.3. 1.1.3.2."},
    {"timpani", "bbbbbbb", 0.1f, 43, "1.....1. 1...1.11", -3},
    {"synthBass", "bbbbbbb", 0, 36, "1--1--1- 1--1--5-"},
    {"horn", "..ccccc", 0.25f, 53},
  },
  .grooves = {grooves::halfTime, grooves::war}, .drums = "AAB1ABB", .drumLevel = -3,
}));
// clang-format on
