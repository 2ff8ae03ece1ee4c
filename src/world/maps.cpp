#include "data/rooms/story.h"
#include "data/rooms/world.h"
#include "data/sounds/story.h"
#include "data/sounds/world.h"
#include "world/map.h"

#include "data/pictures/backdrops.h"
#include "state/quests.h"
#include "state/save.h"

#include <algorithm>
#include <cassert>

const std::vector<MapRow>& maps()
{
  // clang-format off
  static const std::vector<MapRow> rows = {
      {.index = 17, .room = room_Village_Origins, .name = "Village of Origins", .day = BGM_VillageOrigins,
       .BattleBG = bg_Btl_Village_Origins, .MaxMonsOnMap = 40, .HPTrainMulti = 0,
       .wild = {{4, {6, 28}, {1, 5}, {5, 24}},
                {4, {2, 9, 10, 214}, {1, 3}, {5, 24}},
                {1, {216}, {1, 5}, {5, 24}}},
       .gates = {0, 1}},
      {.index = 0, .room = room_DinaPlains, .name = "Dina Plains",
       .day = BGM_Dina_Plains_day, .night = BGM_Dina_Plains_night,
       .BattleBG = bg_Btl_Dina_Plains, .MaxMonsOnMap = 30, .HPTrainMulti = 2,
       .wild = {{14, {28, 246, 240, 241}, {3, 5}, {15, 34}}},
       .gates = {17, 7, 12, 22}, .guardian = {67, 3, 3}},
      {.index = 1, .room = room_Boot_Jungle, .name = "Boot Jungle",
       .day = BGM_Boot_Jungle_day, .night = BGM_Boot_Jungle_night,
       .BattleBG = bg_Btl_Boot_Jungle, .MaxMonsOnMap = 50, .HPTrainMulti = 5,
       .wild = {{14, {243, 244, 473, 280, 280, 280}, {6, 9}, {30, 54}},
                {2, {280}, {6, 9}, {30, 54}}},
       .gates = {17, 6, 10, 2}, .guardian = {259, 7, 35}},
      {.index = 2, .room = room_Modular_Forest, .name = "Modular Forest",
       .day = BGM_Modular_Forest_day, .night = BGM_Modular_Forest_night,
       .BattleBG = bg_Btl_Modular_Forest, .MaxMonsOnMap = 40, .HPTrainMulti = 16,
       .wild = {{8, {246, 243, 244}, {20, 32}, {200, 499}}},
       .gates = {1}, .guardian = {111, 45, 42}},
      {.index = 3, .room = room_Snow_Land, .name = "Snow Land",
       .day = BGM_Snow_Land_day, .night = BGM_Snow_Land_night,
       .BattleBG = bg_Btl_Snow_Land, .MaxMonsOnMap = 30, .HPTrainMulti = 13,
       .wild = {{10, {8, 222, 227, 452}, {15, 24}, {70, 299}}},
       .gates = {4}, .guardian = {145, 36, 49}},
      {.index = 4, .room = room_SB_Valey, .name = "SB Valley",
       .day = BGM_SB_Valley_day, .night = BGM_SB_Valley_night,
       .BattleBG = bg_Btl_SB_Valley, .MaxMonsOnMap = 40, .HPTrainMulti = 9,
       .wild = {{10, {29, 31, 226, 77}, {18, 24}, {100, 319}}},
       .gates = {7, 3, 15}, .guardian = {68, 18, 48}},
      {.index = 5, .room = room_Wave_Coast, .name = "Wave Coast", .day = BGM_Wave_Coast,
       .BattleBG = bg_Btl_Wave_Coast, .MaxMonsOnMap = 40, .HPTrainMulti = 8,
       .wild = {{7, {227, 229, 595, 595}, {13, 17}, {87, 119}},
                {6, {30}, {13, 17}, {87, 119}}},
       .gates = {6, 16}, .guardian = {251, 30, 46}},
      {.index = 6, .room = room_Clear_Oasis, .name = "Clear Oasis", .day = BGM_Clear_Oasis,
       .BattleBG = bg_Btl_Clear_Oasis, .MaxMonsOnMap = 25, .HPTrainMulti = 12,
       .wild = {{14, {229, 595, 595, 595, 216, 216}, {10, 14}, {60, 89}}},
       .gates = {1, 8, 5}, .guardian = {466, 24, 37}},
      {.index = 7, .room = room_Jagged_Rocks, .name = "Jagged Rocks", .day = BGM_Jagged_Rocks,
       .BattleBG = bg_Btl_Jagged_Rocks, .MaxMonsOnMap = 30, .HPTrainMulti = 10,
       .wild = {{14, {31, 31, 31, 31, 225, 226}, {10, 14}, {60, 89}}},
       .gates = {0, 9, 14, 4}, .guardian = {377, 17, 36}},
      {.index = 8, .room = room_Slippery_Swamp, .name = "Slippery Swamp",
       .day = BGM_Slippery_Swamp_day, .night = BGM_Slippery_Swamp_night,
       .BattleBG = bg_Btl_Slippery_Swamp, .MaxMonsOnMap = 35, .HPTrainMulti = 12,
       .wild = {{11, {16, 229, 229, 231, 231}, {15, 24}, {70, 299}}},
       .gates = {6}, .guardian = {260, 36, 45}},
      {.index = 9, .room = room_Drive_Savanna, .name = "Drive Savanna",
       .day = BGM_Drive_Savanna_day, .night = BGM_Drive_Savanna_night,
       .BattleBG = bg_Btl_Drive_Savanna, .MaxMonsOnMap = 45, .HPTrainMulti = 16,
       .wild = {{12, {3, 3, 4, 4, 233, 32}, {20, 32}, {200, 499}}},
       .gates = {7, 22}, .guardian = {92, 45, 39}},
      {.index = 10, .room = room_Chrome_Mines, .name = "Chrome Mines", .day = BGM_Chrome_Mines,
       .BattleBG = bg_Btl_Chrome_Mines, .veil = 0x48180c28, .MaxMonsOnMap = 30, .HPTrainMulti = 15,
       .wild = {{13, {16, 17, 18, 47}, {15, 24}, {70, 299}}},
       .gates = {1}, .guardian = {106, 36, 38}},
      {.index = 11, .room = room_Link_Ruins, .name = "Link Ruins", .day = BGM_Link_Ruins,
       .BattleBG = bg_Btl_Link_Ruins, .MaxMonsOnMap = 38, .HPTrainMulti = 16,
       .wild = {{7, {13, 25, 223, 570}, {20, 32}, {200, 499}}},
       .gates = {14}, .guardian = {105, 45, 41}},
      {.index = 12, .room = room_Sewer_Road, .name = "Sewer Road", .day = BGM_Sewer_Road,
       .BattleBG = bg_Btl_Sewer_Road, .veil = 0x38102818, .MaxMonsOnMap = 50, .HPTrainMulti = 5,
       .wild = {{7, {243, 569, 59, 59, 59}, {10, 15}, {75, 129}}},
       .gates = {0, 13}, .guardian = {59, 14, 43}},
      {.index = 13, .room = room_Mecha_Plant, .name = "Mecha Plant",
       .day = BGM_Mecha_Plant_day, .night = BGM_Mecha_Plant_night,
       .BattleBG = bg_Btl_Mecha_Plant, .veil = 0x48141c38, .MaxMonsOnMap = 40, .HPTrainMulti = 12,
       .wild = {{7, {243, 569, 59, 59, 59}, {10, 15}, {75, 129}},
                {6, {242, 6, 568, 569}, {15, 24}, {70, 299}}},
       .gates = {12}, .guardian = {123, 36, 44}},
      {.index = 14, .room = room_Sizzling_Desert, .name = "Sizzling Desert",
       .day = BGM_Sizzling_Desert_day, .night = BGM_Sizzling_Desert_night,
       .BattleBG = bg_Btl_Sizzling_Desert, .MaxMonsOnMap = 50, .HPTrainMulti = 10,
       .wild = {{12, {598, 217, 598, 217, 277, 2}, {13, 14}, {85, 119}}},
       .gates = {7, 11}, .guardian = {35, 26, 40}},
      {.index = 15, .room = room_Magma_Mountain, .name = "Magma Mountain", .day = BGM_Magma_Mountain,
       .BattleBG = bg_Btl_Magma_Mountain, .MaxMonsOnMap = 30, .HPTrainMulti = 16,
       .wild = {{9, {7, 220, 21}, {20, 32}, {200, 499}}},
       .gates = {4}, .guardian = {91, 45, 50}},
      {.index = 16, .room = room_Net_Ocean, .name = "Net Ocean", .day = BGM_Net_Ocean,
       .BattleBG = bg_Btl_Net_Ocean, .veil = 0x28104878, .MaxMonsOnMap = 50, .HPTrainMulti = 18,
       .wild = {{12, {30, 30, 230, 230, 45}, {20, 32}, {200, 499}}},
       .gates = {5}, .guardian = {144, 45, 47}, .isUnderSea = true},
      {.index = 22, .room = room_Palette_Amazon, .name = "Palette Amazon", .day = BGM_Palette_Amazon,
       .BattleBG = BG_Btl_Palette_Amazon, .MaxMonsOnMap = 40, .HPTrainMulti = 12,
       .wild = {{16, {233, 7, 3}, {7, 11}, {60, 89}}},
       .gates = {9, 0}, .guardian = {723, 16, 148}, .overgrown = 9},
      {.room = room_Land_of_Holiday, .name = "Land of Holiday", .day = BGM_Land_of_Holiday,
       .BattleBG = bg_Btl_Land_of_Holiday, .MaxMonsOnMap = 25, .HPTrainMulti = 20,
       .wild = {{5, {8, 222}, {15, 19}, {900, 1099}}}, .isOpenToAll = true},
      {.room = room_Dark_Area, .name = "Dark Area", .day = BGM_Dark_Area,
       .BattleBG = bg_Btl_Dark_Area, .veil = 0x38140838, .MaxMonsOnMap = 25, .HPTrainMulti = 20,
       .wild = {{5, {19, 20, 264, 10, 264, 10, 571}, {50, 59}, {900, 1099}}}, .keepsRest = true},
      {.room = room_Profane_Yard, .name = "Profane Yard", .day = BGM_Profane_Yard,
       .BattleBG = bg_Btl_Profane_Yard, .veil = 0x50181848, .MaxMonsOnMap = 30, .HPTrainMulti = 20,
       .wild = {{5, {232, 232, 19, 19, 20, 571}, {15, 29}, {900, 1099}}}, .isOpenToAll = true},

      // where nobody hunts
      {.index = 18, .room = room_LogIn_Village, .name = "Log-In Village", .day = BGM_LogIn_Village,
       .BattleBG = bg_Btl_Village_Origins},
      {.index = 19, .room = room_Server_City, .name = "Server City",
       .day = BGM_ServerCity_Day, .night = BGM_ServerCity_Night,
       .BattleBG = bg_Btl_ServerCity_Ruins, .HPTrainMulti = 100, .hasTameFish = true},
      {.index = 20, .room = room_Puljell_House, .name = "Puljell's House",
       .day = BGM_Dina_Plains_day, .night = BGM_Dina_Plains_night, .BattleBG = bg_Btl_Village_Origins},
      {.index = 21, .room = room_Net_Ocean_Deep, .name = "Deep Net Ocean", .day = BGM_Net_Ocean_Deep,
       .BattleBG = bg_Btl_Net_Ocean, .veil = 0x58081850},
      {.index = 23, .room = room_Kernel_Zone, .name = "Kernel Zone", .day = BGM_Kernel_Zone,
       .BattleBG = bg_Btl_D_Dungeon13, .untilPeace = {BGM_StoryMusic07, bg_Btl_D_Dungeon12}},
      {.room = room_Ancient_Domain_Bottom, .name = "Ancient Domain", .day = BGM_Chrome_Mines,
       .BattleBG = bg_Btl_D_Dungeon04},
      {.room = room_Processor_Domain_Mid_Floor, .name = "Processor Domain",
       .day = BGM_Mecha_Plant_day, .night = BGM_Mecha_Plant_night},
      {.room = room_Processor_Domain_Final_Floor, .name = "Processor Domain",
       .day = BGM_Mecha_Plant_day, .night = BGM_Mecha_Plant_night, .BattleBG = bg_Btl_D_Dungeon11},
      {.room = room_Holgek_Chamber, .name = "Holgek's Chamber", .day = BGM_Dark_Area, .BattleBG = bg_Btl_Dark_Area},
      {.room = room_Chaos_Tower_Log_Room, .name = "Log Room", .day = BGM_StoryMusic07, .BattleBG = bg_Btl_D_Dungeon12},
      {.room = room_Chaos_Tower_top, .name = "Chaos Tower", .day = BGM_StoryMusic07, .BattleBG = bg_Btl_D_Dungeon12},
  };
  // clang-format on
  return rows;
}

Span MapRow::levels() const
{
  Span all = wild.at(0).levels;
  for (const SpawnGroup& group : wild)
    all = {std::min(all.least, group.levels.least), std::max(all.most, group.levels.most)};
  return all;
}

bool isAtPeace()
{
  constexpr int peace = 45;
  return quests::ultimateOrganism.hasReached(peace);
}

SpriteRef MapRow::backdrop() const { return untilPeace.BattleBG && !isAtPeace() ? untilPeace.BattleBG : BattleBG; }

const MapRow* findMap(const Room& room)
{
  for (const MapRow& map : maps())
    if (map.room == room) return &map;
  return nullptr;
}

const MapRow& mapWithIndex(int index)
{
  auto found = std::ranges::find(maps(), index, &MapRow::index);
  assert(index >= 0 && found != maps().end());
  return *found;
}

bool isOpen(const MapRow& map) { return map.index >= 0 ? save->MapUnlocked[map.index] : map.isOpenToAll; }

bool hasTrolley(const MapRow& from, const MapRow& to)
{
  return std::ranges::count(from.gates, to.index) && (from.overgrown != to.index || isOpen(to));
}
