/*
 * Finds out which picture a fighter's shot has, which sound goes with its launch, which burst
 * follows it and how that burst sounds. It is all lookup in constant tables, without state that
 * changes. The shooter's species, move and skin lead to a picture name, and from there on the name
 * alone is the key: it gives the launch sound and the burst picture, and the burst's name in turn
 * gives the bang. So spr_fire01 starts with snd_fire_S, ends in spr_exp01 and bangs with
 * snd_exp01. A new shot picture therefore needs its name in the launch list and in the burst list
 * as well.
 */
#include "battle/screen/shots.h"

#include <algorithm>
#include <span>

namespace battle {

namespace {

// clang-format off
// Species with a shot of their own; the last line that fits counts.
struct Own {
  const char* picture;
  // The list doesn't own its ids. They live as long as the table because that is a constant at
  // namespace scope.
  std::initializer_list<Id> species;
  State move = 0; // 0: any
  // 0 fits any skin, so a row can't ask for skin 0 alone; the same goes for a move of 0.
  int skin = 0;
};
// General rows have to stand before the special ones, since a later fit replaces an earlier one.
// Species 4 gets spr_fire02 from its first row, and only with skin 3 does the next one turn that
// into spr_fire18. The other way round, skin 3 would never show.
const Own own[] = {
    {"spr_fire01", {3, 18, 217, 232, 233, 235, 367, 572, 592, 598, 668, 677, 678, 679}},
    {"spr_ball33", {343, 152.1}},
    {"spr_fire02", {4}}, {"spr_fire18", {4}, 0, 3}, {"spr_fire18", {4.1, 34}}, {"spr_fire23", {34}, 0, 2}, {"spr_fire23", {34.1}},
    {"spr_power48", {55, 247}}, {"spr_Air01", {55, 247}, 0, 2},
    {"spr_Theasbul_S_proj", {631}}, {"spr_Theasbul_Y_proj", {631}, 0, 2}, {"d460_walk", {759}, 0, 2},
    {"spr_bullet24", {132}, first}, {"spr_power43", {132}, second}, {"spr_LaserGREEN", {132}, first, 2}, {"spr_power12", {132}, second, 2},
    {"spr_LaserGREEN", {15}, first}, {"spr_magic02", {15}, second}, {"spr_fire07", {20}, first}, {"spr_ball01", {20}, second},
    {"spr_LaserRED", {39}, first}, {"spr_bullet03", {39}, second}, {"spr_Smoke02", {59}, first}, {"spr_poop_proj01", {59}, second},
    {"spr_power11", {119}, first}, {"spr_Wide_Breath", {119}, second}, {"spr_power05", {164}, first}, {"spr_fire14", {164}, second},
    {"spr_power05", {191}, first}, {"spr_power39", {191}, second}, {"spr_ball26", {294}, first}, {"spr_spirit05", {294}, second},
    {"spr_power11", {304}, first}, {"spr_shock09", {304}, second}, {"spr_ball42", {337}, first}, {"spr_Arrow02", {337}, second},
    {"spr_bullet16", {348}, first}, {"spr_power02", {348}, second}, {"spr_ball01", {378}, first}, {"spr_ball26", {378}, second},
    {"spr_fire07", {416}, first}, {"spr_power10", {416}, second}, {"spr_power47", {703}, first}, {"spr_bullet11", {703}, second},
    {"spr_bullet24", {743}, first}, {"spr_power50", {743}, second},
    {"spr_power22", {647}, 8.1}, {"spr_fire17", {647}, 8.2}, {"spr_bullet11", {647}, 8.3}, {"spr_Wind01", {647}, 8.4},
};

// All others take one that suits their element.
const std::initializer_list<const char*> suiting[] = {
    {"spr_fire03", "spr_fire04", "spr_fire06", "spr_fire08", "spr_fire09", "spr_fire10", "spr_fire13", "spr_fire15", "spr_fire20"}, // fire
    {"spr_Ice01", "spr_Ice02", "spr_Ice03", "spr_Ice04", "spr_Ice05", "spr_Ice07", "spr_Ice08", "spr_Ice09"},
    {"spr_Rock_Atk01", "spr_bullet05", "spr_ball13", "spr_power25"}, // earth
    {"spr_magic01", "spr_magic02", "spr_StarBarr01", "spr_StarBarr02", "spr_power48", "spr_ball27"}, // light
    {"spr_ball01", "spr_ball26", "spr_spirit03", "spr_spirit04", "spr_power36", "spr_spirit02"}, // pitch black
    {"spr_bullet01", "spr_bullet02", "spr_bullet03", "spr_bullet10", "spr_bullet20", "spr_bullet25"}, // steel
    {"spr_shock01", "spr_shock02", "spr_shock03", "spr_shock04", "spr_shock05", "spr_shock07", "spr_shock08"}, // thunder
    {"spr_Water01", "spr_Bubble01", "spr_power30"}, // water
    {"spr_Wind01", "spr_Wind02", "spr_Air01", "spr_Air02", "spr_Feather03"}, // wind
    {"spr_Leaf01", "spr_Nut04", "spr_Nut05", "spr_Arrow05"}, // wood
    {"spr_ball21", "spr_ball40", "spr_power07", "spr_power12", "spr_power51"}, // neutral
};

// Pictures without their spr_, in order: the first line that names one counts.
struct Noise {
  // Looked up by name when the sound is wanted, not when the table is built.
  const char* sound;
  std::string_view pictures;
};
// Names are parted by single spaces. Where a list runs over several literals, the compiler joins
// them as they are, so each but the last must end in a space; without it "fire29" and "fire30"
// would become one word that no picture has.
constexpr Noise launches[] = {
    {"snd_fire_S", "fire01 fire02 fire03 fire04 fire05 toyFlame fire07 fire15 fire17 SpiralTwister fire19 fire_DOT01"},
    {"snd_fire_M",
     "fire06 fire08 fire09 fire13 fire18 power25 power33 power06 fire20 ball39 fire10 fire22 power02 fire24 fire29 "
     "fire30"},
    {"snd_fire_L",
     "fire11 fire12 fire14 fire16 fire21 ball35 ball42 ball32 ball25 ball33 ball44 fire23 fire25 fire26 fire27 "
     "power18"},
    {"snd_ice", "Ice01 Ice02 Ice03 Ice04 Ice05 Ice06 Ice07 Ice08 Ice09"},
    {"snd_smlShot", "bullet01 bullet02 ball02 ball29"},
    {"snd_Star01", "magic01 magic02 StarBarr01 StarBarr02 Arrow01 ball27 Arrow10"},
    {"snd_smoke", "Smoke01 Smoke02 Smoke03 Smoke04 ball18"},
    {"snd_laser",
     "LaserRED LaserGREEN LaserBLUE LaserBLACK Air01 Air02 LaserGREEN02 power35 bullet23 power27 power46 LaserPINK"},
    {"snd_swing",
     "shuriken01 shuriken02 Rock_Atk01 power11 power05 power38 Arrow05 power44 TatuvunAxe Arrow08 Arrow09 power15 "
     "Theasbul_S_proj"},
    {"snd_cannon_S", "Wide_Breath Wide_Breath02 Wide_Breath03 X_laser ball13 bullet06"},
    {"snd_shock", "shock01 shock02 shock03 shock04 shock05 shock07 shock08 shock09 shock10 shock11"},
    {"snd_shock03", "shock12"},
    {"snd_water", "Water01 Bubble01 power30"},
    {"snd_missile", "bullet03 bullet10 bullet13 bullet20 bullet21 bullet24 bullet29 bullet22"},
    {"snd_poop", "poop_proj01 poop_proj02 poop_proj03 poop_proj04"},
    {"snd_Evil_Shot", "ball01 power36 ball26 power42 spirit05"},
    {"snd_genericShot01", "ball21 ball40 power07 power12 power39 power47 power50 power51"},
    {"snd_magic", "power10 ball12 power48"},
    {"snd_Mysticmagic", "spirit02 spirit03 spirit04"},
    {"snd_swoosh", "bullet05 Arrow02 Feather03 Web02 Web01 bullet18 Nut04 Theasbul_Y_proj Leaf01"},
    {"snd_wind", "Wind01 Wind02 TornadoBurst02 Wind_DOT01"},
    {"snd_Roar01", "power09 power14 power45"},
    {"snd_Heart_FX", "power37 ball15 ball17 power16 power43"},
    {"snd_ghostAtk", "power31 NightSynd spirit07"},
    {"snd_web", "ball22"},
    {"snd_magic_shot", "power22 power40 power41 ball30"},
    {"snd_gun", "bullet11 bullet25"},
    {"snd_laser02", "ball45 ball53 BigLaserPURPLE"},
    {"snd_exp04", "power26"},
    {"snd_Pigeon", "power32"},
};

struct Burst {
  // Full name with spr_, as it is handed out; the shots beside it are written without.
  const char* picture;
  std::string_view shots;
};
// Here too the first row that names a shot wins, so a name put into a second row has no effect.
// The same burst may stand in two rows, as spr_exp39 does.
constexpr Burst bursts[] = {
    {"spr_exp01",
     "fire01 fire06 fire07 fire13 toyFlame ball02 power09 fire19 d460_walk bullet25 bullet29 Arrow04 power15 "
     "fire_DOT01 bullet22"},
    {"spr_exp02",
     "fire02 LaserGREEN LaserGREEN02 bullet02 Smoke03 SpiralTwister fire18 bullet11 power02 Nut04 fire23 Wind02 "
     "fire30 Leaf01"},
    {"spr_exp03",
     "Ice02 Ice04 Air01 Air02 magic02 LaserBLUE wave01 power11 power35 power05 shock03 fire08 power07 fire03 "
     "power28 ball27 Arrow08 Theasbul_S_proj Wind_DOT01"},
    {"spr_exp04", "fire04 magic01 Smoke01 shock01 shock02 bullet04 ball21 shock04"},
    {"spr_exp05", "Smoke02 poop_proj01 power10 power25 bullet05 power33 fire20 d263_idle power45 LaserPINK fire29"},
    {"spr_exp06",
     "LaserBLACK ball01 shuriken01 Feather02 NightSynd ball12 ball29 bullet19 Arrow07 power44 poop_proj03 "
     "TatuvunAxe Arrow09 ball18 Theasbul_02_proj"},
    {"spr_exp07", "Ice01"},
    {"spr_exp08", "bullet01"},
    {"spr_exp09", "LaserRED shock11 Feather03 bullet18 power27 Nut05 power47 power48"},
    {"spr_exp10", "Ice03 Ice05 bullet16 Ice09"},
    {"spr_exp11", "bullet03 fire09 bullet06 power06 bullet20 fire15 bullet24"},
    {"spr_exp13", "ball30"},
    {"spr_exp14", "X_laser Arrow01 ball13 ball32 fire22 fire12 bullet23 MusicAtk03 MusicAtk04 Wide_Breath03"},
    {"spr_exp15", "Water01 Arrow05 Bubble01"},
    {"spr_exp16", "Smoke04"},
    {"spr_exp19", "Rock_Atk01 ball22"},
    {"spr_exp20", "BatBarrage Arrow02 Feather01"},
    {"spr_exp21", "shock08 shock05 shock07"},
    {"spr_exp22", "power22 bullet10 bullet21 power18"},
    {"spr_exp24", "shuriken02"},
    {"spr_exp25", "shock09 shock10 shock12"},
    {"spr_exp26", "power26"},
    {"spr_exp27", "fire21 ball35 power40 fire11 ball25 ball44"},
    {"spr_exp28", "power37 power16 Arrow06"},
    {"spr_exp29", "power30"},
    {"spr_exp30", "fire17"},
    {"spr_exp31", "spirit01"},
    {"spr_exp32", "fire10 fire24"},
    {"spr_exp33", "power14"},
    {"spr_exp35", "StarBarr01 StarBarr02 spirit02 Theasbul_Y_proj Theasbul_01_proj"},
    {"spr_exp36", "Wide_Breath Wide_Breath02 power49"},
    {"spr_exp37", "Ice07 bullet13"},
    {"spr_exp38", "power36 spirit03"},
    {"spr_exp39", "Wind01 power31 power38 spirit04"},
    {"spr_exp39", "TornadoBurst02"},
    {"spr_exp40", "MusicAtk02"},
    {"spr_exp41", "ball39 ball42 ball26 power42 ball33 ball45 BigLaserPURPLE fire26 fire27 ball51 ball52 ball53"},
    {"spr_exp42", "ball40 power41 power43 Arrow10 power51"},
    {"spr_exp43", "power12 fire14 power46 power50"},
    {"spr_exp44", "ball15"},
    {"spr_exp45", "power39 Ice08 d673_Ability"},
    {"spr_exp46", "Web02"},
    {"spr_exp47", "Web01"},
    {"spr_exp49", "ball17"},
    {"spr_exp52", "fire25"},
    {"spr_exp53", "ball54"},
    {"spr_EvilBurst02", "ball43 spirit05 spirit06 spirit07"},
    {"spr_NoiseBurst03", "MusicAtk01"},
};
// Keyed by the burst's picture, not by the shot's. Shots that share a burst therefore share its
// bang, however different their launches sound.
constexpr Noise bangs[] = {
    {"snd_exp01", "exp01 exp02 exp03 exp04 exp05 exp06 exp08 exp09 exp20 exp40"},
    {"snd_exp02", "exp11 exp30 exp52 exp53"},
    {"snd_exp03", "exp14 exp22 exp27 exp36 exp45 exp41"},
    {"snd_exp04", "exp07 exp16 exp19 exp26"},
    {"snd_ice02", "exp10 exp33 exp37"},
    {"snd_water", "exp15"},
    {"snd_shock", "exp21 exp25 exp46"},
    {"snd_smoke", "exp24 exp31"},
    {"snd_fire_L", "exp32"},
    {"snd_laser", "exp35"},
    {"snd_Splash", "exp29"},
    {"snd_wind", "exp39"},
    {"snd_Light_exp", "exp28 exp42 exp43 exp44 exp13 exp49"},
    {"snd_Evil_Shot", "EvilBurst02"},
    {"snd_web", "exp47"},
    {"snd_Song01", "NoiseBurst03"},
};
// clang-format on

bool names(std::string_view list, std::string_view picture)
{
  // Only the local view gets shorter. Names that don't begin with spr_, such as d460_walk, are
  // compared as they stand.
  if (picture.starts_with("spr_")) picture.remove_prefix(4);
  // A hit counts only as a whole word, with a space or the end of the list on both sides.
  // Wide_Breath is also found inside Wide_Breath03, but there a 3 follows, so the search goes on
  // one character later and that row doesn't match. The end is tested before list[end] is read,
  // which keeps the index inside the list. An empty name matches nothing as long as the lists have
  // no double, leading or trailing spaces.
  for (size_t at = list.find(picture); at != list.npos; at = list.find(picture, at + 1)) {
    size_t end = at + picture.size();
    if ((at == 0 || list[at - 1] == ' ') && (end == list.size() || list[end] == ' ')) return true;
  }
  return false;
}

// Serves both sound tables, the one for launches and the one for bangs.
SoundRef soundIn(std::span<const Noise> table, std::string_view picture)
{
  // The sound is looked up only for a row that names the picture. If there is no sound of that
  // name, the search goes on with the later rows instead of giving up.
  for (const Noise& row : table)
    if (const Sound* sound = names(row.pictures, picture) ? Sound::find(row.sound) : nullptr) return *sound;
  return none;
}

}

// Rows made for the species come first; without one that fits, the element decides. The result
// points to a literal from the tables, so it stays valid and nobody has to free it.
const char* shotPicture(const Fighter& shooter)
{
  // Stays null until a row fits, which is how the fallback below knows that it is needed.
  const char* picture = nullptr;
  // Runs to the end on purpose, because the last fit counts. Species 132 with skin 2 in its second
  // move fits the row with spr_power43 and then the one with spr_power12, and gets the latter. In
  // a move that is neither first nor second none of its rows fit, and it takes a picture of its
  // element.
  for (const Own& row : own)
    if (std::ranges::find(row.species, shooter.id) != row.species.end() &&
        (row.move == 0 || row.move == shooter.state) && (row.skin == 0 || row.skin == shooter.skin))
      picture = row.picture;
  if (picture) return picture;
  // An id without a species entry is treated as neutral.
  const Species* species = findSpecies(shooter.id);
  // The element's number is the index, so the lists above must keep the order of Element and there
  // must be one for each value.
  const auto& fitting = suiting[int(species ? species->element : Element::Neutral)];
  // The id picks the picture, not chance, so a creature has the same shot each time. With whole
  // number 10, fire has nine pictures and 10 % 9 = 1 gives spr_fire04; earth has four and 10 % 4 =
  // 2 gives spr_ball13. A list must not be empty, or this divides by zero, and a longer or shorter
  // one gives many species another picture.
  return fitting.begin()[size_t(shooter.id.whole()) % fitting.size()];
}

// True for pictures from the element lists. Some of them are also given to single species, as
// spr_ball01 is to 20, so this doesn't tell how the shooter came by it. The name must be complete
// with spr_, unlike in the sound and burst lookups.
bool isCommonShot(std::string_view picture)
{
  // As picture is a string_view, the comparison is by text and not by address.
  return std::ranges::any_of(suiting, [&](auto& some) { return std::ranges::find(some, picture) != some.end(); });
}

SoundRef launchSound(std::string_view picture) { return soundIn(launches, picture); }
// Wants the burst's picture, as burstPicture returns it. Test that result for null first, because
// a string_view must not be made from a null pointer.
SoundRef burstSound(std::string_view burst) { return soundIn(bangs, burst); }

// Null means that no row names the shot, as with spr_fire05, and the caller has to be ready for
// it.
const char* burstPicture(std::string_view picture)
{
  for (const Burst& row : bursts)
    if (names(row.shots, picture)) return row.picture;
  return nullptr;
}

}
