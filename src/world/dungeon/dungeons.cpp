#include "world/dungeon/dungeons.h"

#include "data/pictures/backdrops.h"
#include "data/rooms/home.h"
#include "data/rooms/story.h"
#include "data/rooms/world.h"
#include "data/sounds/battle_tracks.h"
#include "data/sounds/world.h"
#include "state/quests.h"

#include <algorithm>
#include <cassert>

namespace {

using namespace quests;

template <const Quest& quest, int step> bool reached() { return quest.hasReached(step); }
bool always() { return true; }
bool isMansionOpen() { return save->ExtraVAR[Spare::SeasonQuest] >= 5; }
bool isRaided(int floor) { return floor > 6 && ultimateOrganism < 8; }

}

const std::vector<Dungeon>& dungeons()
{
  using enum art::Tiles;
  using enum art::Door;
  constexpr int top = 1000;
  static const std::vector<int> nothing = {0}, early = {0, 287, 304}, middle = {0, 305, 306, 305, 306, 288},
                                late = {307, 308, 308}, middleOrTorch = {0, 305, 306, 305, 306, 288, 346},
                                lateOrTorch = {307, 308, 308, 346};
  // clang-format off
  static const std::vector<Dungeon> rows = {
      {.ID = 17, .name = "First Domain", .floors = 4, .entrance = room_Village_Origins, .door = Roots,
       .isRevealed = reached<underYourFeet, 1>, .BackRoom = room_Village_Origins, .music = BGM_D_Dungeon,
       .storeys = {{1, Moss, bg_Btl_D_Dungeon03}}, .levels = {22, 6, 35},
       .bands = {{2, {3, 4, 6, 7, 13, 14, 22, 218, 219, 221, 599, 567, 28}, early},
                 {top, {32, 36, 50, 55, 64, 67, 259, 573, 575, 577, 580, 600, 634, 635, 524}, middle}},
       .bosses = {{677, 40, 562}, {678, 40, 562}}, .hpFactor = 150},
      {.ID = 0, .name = "Green Domain", .floors = 4, .entrance = room_DinaPlains, .door = Hedge,
       .isRevealed = reached<underYourFeet, 1>, .BackRoom = room_DinaPlains, .music = BGM_D_Dungeon,
       .storeys = {{1, Moss, bg_Btl_D_Dungeon03}}, .levels = {31, 3, 24},
       .bands = {{1, {50, 53, 64, 66, 67, 69, 70, 73, 531, 664, 258, 259, 600}, early},
                 {top, {96, 128, 129, 131, 132, 133, 139, 142, 475, 134, 601}, middle}},
       .bosses = {{671, 50, 562}, {704, 50, 308}}, .hpFactor = 235},
      {.ID = 10, .name = "Chrome Domain", .floors = 6, .entrance = room_Chrome_Mines, .door = Shaft,
       .isRevealed = reached<underYourFeet, 1>, .BackRoom = room_Chrome_Mines, .music = BGM_D_Dungeon,
       .storeys = {{1, Mine, bg_Btl_D_Dungeon01}}, .levels = {30, 4, 30},
       .bands = {{2, {65, 47, 49, 579, 585, 638, 36, 249, 448, 57, 427}, early},
                 {top, {428, 103, 106, 589, 261, 146, 97, 125, 107, 628}, middle}},
       .bosses = {{681, 40, 562}, {690, 85, 308}}, .hpFactor = 365},
      {.ID = 7, .name = "Ancient Domain", .floors = 6, .entrance = room_Jagged_Rocks, .door = Stones,
       .isRevealed = reached<bossesReturn, 8>, .BackRoom = room_Jagged_Rocks, .music = BGM_D_Dungeon,
       .storeys = {{1, Ember, bg_Btl_D_Dungeon04}}, .levels = {33, 3, 30},
       .bands = {{2, {77, 75, 377, 84, 249, 579, 36, 68, 627, 638}, early},
                 {top, {146, 120, 118, 149, 352, 527, 535, 636, 95, 113}, middle}},
       .hpFactor = 570},
      {.ID = 9, .name = "Fossil Domain", .floors = 9, .entrance = room_Drive_Savanna, .door = Skull,
       .isRevealed = reached<underYourFeet, 1>, .BackRoom = room_Drive_Savanna, .music = BGM_D_Dungeon,
       .storeys = {{1, Ember, bg_Btl_D_Dungeon04}}, .levels = {36, 2, 20},
       .bands = {{2, {5, 32, 34, 35, 36, 253, 373, 374, 375}, early},
                 {6, {92, 97, 103, 421, 422, 428, 622, 629}, middle},
                 {top, {154, 166, 376, 403, 644, 629}, late}},
       .bosses = {{679, 35, 563}, {680, 40, 562}}, .hpFactor = 890},
      {.ID = 3, .name = "Frozen Domain", .floors = 9, .entrance = room_Snow_Land, .door = Ice,
       .isRevealed = reached<bossesReturn, 28>, .BackRoom = room_Snow_Land, .music = BGM_D_Dungeon,
       .storeys = {{1, Frost, bg_Btl_D_Dungeon06}}, .levels = {40, 4, 20},
       .bands = {{2, {45, 46, 48, 84, 69, 58, 250, 251, 442, 563}, early},
                 {5, {104, 142, 145, 146, 426, 99, 423, 691}, middle},
                 {top, {199, 205, 354, 380, 172, 509, 649, 692}, late}},
       .bosses = {{689, 65, 563}}, .hpFactor = 1390},
      {.ID = 20.5, .name = "Dark Domain", .floors = 13, .entrance = room_Dark_Area, .door = Thorns,
       .isRevealed = reached<underYourFeet, 1>, .BackRoom = room_Dark_Area, .music = BGM_D_Dungeon,
       .storeys = {{1, Shade, bg_Btl_Dark_Area}}, .levels = {37, 3, 20},
       .bands = {{2, {49, 48, 57, 427, 47}, early},
                 {8, {87, 106, 107, 110, 138, 136, 652, 628}, middle},
                 {top, {187, 162, 179, 186, 590, 208, 210, 657, 180, 182, 200, 338, 345}, late}},
       .hpFactor = 1950},
      {.ID = 11, .name = "Empyrean Domain", .floors = 13, .entrance = room_Link_Ruins, .door = Columns,
       .isRevealed = reached<underYourFeet, 1>, .BackRoom = room_Link_Ruins, .music = BGM_D_Dungeon,
       .storeys = {{1, Temple, bg_Btl_D_Dungeon07}}, .levels = {42, 3, 20},
       .bands = {{2, {51, 54, 55, 607, 656, 44, 53, 52, 368, 413}, early},
                 {7, {105, 121, 351, 497, 497, 369, 126, 133, 142, 128, 618}, middle},
                 {top, {164, 176, 181, 192, 198, 203, 207, 370, 521, 536, 539}, late}},
       .bosses = {{405, 85, 308}, {406, 85, 308}}, .hpFactor = 2650},
      {.ID = 13, .name = "Mechanical Domain", .floors = 13, .entrance = room_Mecha_Plant, .door = Hatch,
       .isRevealed = reached<underYourFeet, 1>, .BackRoom = room_Mecha_Plant, .music = BGM_D_Dungeon,
       .storeys = {{1, Temple, bg_Btl_D_Dungeon07}}, .levels = {42, 3, 20},
       .bands = {{2, {38, 39, 478, 546, 435, 695, 547, 375, 436, 437, 639}, early},
                 {7, {88, 95, 122, 123, 385, 117, 479}, middle},
                 {top, {153, 154, 156, 648, 649, 650, 160, 161, 168, 340, 434, 464}, late}},
       .bosses = {{710, 85, 308}, {404, 85, 308}}, .hpFactor = 2650},
      {.ID = 15, .name = "Volcanic Domain", .floors = 13, .entrance = room_Magma_Mountain, .door = Volcano,
       .isRevealed = reached<underYourFeet, 1>, .BackRoom = room_Magma_Mountain, .music = BGM_D_Dungeon,
       .storeys = {{1, Ember, bg_Btl_D_Dungeon04}}, .levels = {42, 3, 20},
       .bands = {{2, {35, 41, 42, 62, 63, 78, 255, 368, 483}, early},
                 {7, {85, 86, 89, 97, 117, 124, 350, 369, 484}, middle},
                 {top, {201, 353, 360, 485, 496, 644, 151, 152}, late}},
       .bosses = {{685, 50, 564}, {688, 85, 308}}, .hpFactor = 2650},
      {.ID = 14, .name = "Processor Domain", .floors = 9, .entrance = room_Sizzling_Desert, .door = Chip,
       .isRevealed = reached<ultimateOrganism, 4>, .BackRoom = room_Sizzling_Desert, .music = BGM_D_Dungeon,
       .storeys = {{1, Temple, bg_Btl_D_Dungeon07}, {6, Processor, bg_Btl_D_Dungeon11}}, .levels = {39, 6, 20},
       .bands = {{2, {85, 89, 91, 120, 497, 576, 685, 622, 640}, middleOrTorch},
                 {top, {197, 347, 496, 686, 388, 372, 488}, lateOrTorch}},
       .HPTrainMulti = 10, .isFallen = isRaided},
      {.ID = 203, .name = "Jungle Grave", .floors = 45, .entrance = room_Profane_Yard, .door = Mansion,
       .isRevealed = isMansionOpen, .BackRoom = room_Profane_Yard, .music = BGM_Jungle_Grave,
       .storeys = {{1, Crypt, bg_Btl_D_Dungeon10}}, .levels = {14, 1.4, 15},
       .bands = {{9, {37, 47, 49, 52, 247, 47}, early},
                 {24, {106, 110, 108, 135, 138, 261, 261}, middle},
                 {top, {189, 384, 752, 657, 590, 345}, late}},
       .bosses = {{751, 80, 591}}, .HPTrainMulti = 20},
      {.ID = 207, .name = "Chaos Tower", .floors = 26, .entrance = room_Kernel_Zone, .door = Marble,
       .isRevealed = always, .BackRoom = room_MainRoom, .music = BGM_Infinity_03,
       .storeys = {{1, Chaos, bg_Btl_D_Dungeon12}}, .levels = {70, 1.1, 15},
       .bands = {{2, {750, 258, 430, 80, 77, 252, 705, 5, 254, 82, 46, 55, 607, 48, 49, 420, 32, 45, 69,
                      67, 41, 585, 52, 44, 753, 448}, nothing},
                 {7, {100, 104, 138, 145, 119, 88, 137, 115, 134, 103, 144, 85, 93, 140, 105, 97, 261, 120,
                      129, 123, 87}, nothing},
                 {17, {183, 262, 357, 209, 151, 170, 172, 160, 186, 189, 179, 204, 376, 384, 464, 509, 526,
                       590, 728, 729}, late},
                 {top, {3.1, 7.1, 8.1, 13.1, 17.1, 20.2, 218.1, 219.1, 224.1, 233.2, 731.1}, late}},
       .HPTrainMulti = 500},
      {.ID = 200, .name = "Ogre Domain", .floors = 100,
       .isRevealed = reached<ogreHunter, 2>, .BackRoom = room_MainRoom, .music = BGM_D_Dungeon,
       .storeys = {{1, Mine, bg_Btl_D_Dungeon01}}, .levels = {65, 1, 15},
       .bands = {{34, {56, 419, 420, 448, 588, 661, 573, 248, 73, 65}, early},
                 {79, {106, 110, 112, 115, 96, 385, 484, 497, 589}, middle},
                 {top, {153, 159, 181, 189, 201, 203, 347, 485, 590, 591, 653, 526}, late}},
       .hpFactor = 3500},
      {.ID = 201, .name = "Hidden Domain", .floors = 13,
       .isRevealed = reached<loveLetter, 1>, .BackRoom = room_MainRoom, .music = BGM_D_Dungeon,
       .storeys = {{1, Moss, bg_Btl_D_Dungeon03}}, .levels = {62, 1.1, 15},
       .bands = {{2, {61, 82, 254, 257, 430, 431, 586, 258, 259, 600, 432, 433, 438, 625, 626}, early},
                 {7, {111, 134, 601, 150, 140, 137, 412}, middle},
                 {top, {167, 358, 399, 183, 209, 623, 701}, late}},
       .trader = 633, .hpFactor = 3100},
      {.ID = 202, .name = "Fishing Domain", .floors = 13,
       .isRevealed = reached<cunningCod, 1>, .BackRoom = room_MainRoom, .music = BGM_D_Dungeon,
       .storeys = {{1, Grotto, bg_Btl_Snow_Land}}, .levels = {62, 1.1, 15},
       .bands = {{2, {45, 46, 48, 58, 69, 84, 250, 420, 563, 635}, early},
                 {7, {145, 423, 637, 691, 429, 426}, middle},
                 {top, {175, 199, 205, 354, 380, 692}, late}},
       .trader = 749, .HPTrainMulti = 20},
      {.ID = 204, .name = "Patch Domain", .floors = 15,
       .isRevealed = reached<ultimateOrganism, 20>, .BackRoom = room_MainRoom, .music = BGM_Patch_Domain,
       .storeys = {{1, Mine, bg_Btl_D_Dungeon01}}, .levels = {62, 1.1, 15},
       .bands = {{3, {49, 56, 614, 48, 420, 47, 448, 753, 251}, nothing},
                 {9, {123, 87, 756, 108, 106, 93, 140, 122, 88, 144, 103}, nothing},
                 {top, {3.1, 8.1, 233.2, 731.1, 7.1}, late, 22},
                 {top, {151, 152, 183, 160, 189, 403, 659}, late}},
       .HPTrainMulti = 20},
      {.ID = 205, .name = "Mega Domain", .floors = 15,
       .isRevealed = reached<ultimateOrganism, 22>, .BackRoom = room_MainRoom, .music = BGM_Patch_Domain,
       .storeys = {{1, Temple, bg_Btl_D_Dungeon07}}, .levels = {62, 1.1, 15},
       .bands = {{3, {36, 32, 84, 259, 45, 37, 38}, nothing},
                 {9, {115, 134, 103, 97, 261, 99, 144, 118, 112, 385, 146, 123}, nothing},
                 {top, {8.1, 218.1, 219.1, 224.1}, late, 24},
                 {top, {170, 376, 752, 172, 159, 167}, late}},
       .HPTrainMulti = 20},
      {.ID = 206, .name = "Data Domain", .floors = 15,
       .isRevealed = reached<ultimateOrganism, 24>, .BackRoom = room_MainRoom, .music = BGM_Patch_Domain,
       .storeys = {{1, Mine, bg_Btl_D_Dungeon01}}, .levels = {62, 1.1, 15},
       .bands = {{3, {46, 55, 607, 69, 67, 41, 44, 705, 257, 252, 38}, nothing},
                 {9, {100, 104, 119, 88, 137, 85, 105, 145, 120, 129, 131, 112, 140, 260, 134, 118, 121,
                      138, 106}, nothing},
                 {top, {219.1, 731.1, 20.2, 13.1, 17.1}, late, 30},
                 {top, {162, 151, 659, 204, 197, 183, 205, 175}, late}},
       .HPTrainMulti = 20},
      {.ID = 208, .name = "Last Domain", .floors = 13,
       .isRevealed = reached<ultimateOrganism, 45>, .BackRoom = room_MainRoom, .music = BGM_Patch_Domain,
       .storeys = {{1, Temple, bg_Btl_D_Dungeon07}}, .levels = {66, 1.1, 15},
       .bands = {{2, {84, 259, 45, 251, 44, 607, 705, 257, 69, 448, 753, 38}, nothing},
                 {7, {99, 100, 103, 104, 138, 119, 88, 137, 115, 134, 144, 86, 93, 140, 105, 145, 97, 261,
                      120, 108, 129, 135, 123, 87, 111, 423, 260, 118, 112, 385, 121, 756, 106, 122, 146}, nothing},
                 {top, {262, 179, 187, 189, 659, 156, 349, 162, 152, 170, 769}, late}},
       .HPTrainMulti = 20},
  };
  // clang-format on
  return rows;
}

const Dungeon& dungeonWith(Id ID)
{
  auto found = std::ranges::find(dungeons(), ID, &Dungeon::ID);
  assert(found != dungeons().end() && "there is no such dungeon");
  return *found;
}

const Dungeon::Storey& Dungeon::storey(int floor) const
{
  return *std::find_if(storeys.rbegin(), storeys.rend(), [=](const Storey& storey) { return storey.from <= floor; });
}

const Dungeon::Band& Dungeon::band(int floor, double stepOfLastArc) const
{
  return *std::ranges::find_if(bands, [=](const Band& band) {
    return floor <= band.upTo && (band.beforeStep == 0 || stepOfLastArc < band.beforeStep);
  });
}

int Dungeon::levelOn(int floor) const
{
  constexpr double roundingError = 1e-9; // 1.4 * 15 has to make 21
  return std::clamp(int(levels.base + levels.perFloor * floor + roundingError), levels.least, 100);
}

int Dungeon::highestLevel() const
{
  int highest = levelOn(floors);
  for (const Dweller& boss : bosses) highest = std::max(highest, boss.level);
  return highest;
}

double Dungeon::hpTraining(int floor, int level) const
{
  return hpFactor > 0 ? std::clamp(floor / 2, 1, 100) * hpFactor : level * HPTrainMulti;
}
