#include "world/stops.h"

#include "data/rooms/story.h"
#include "data/rooms/world.h"

const std::vector<Stop>& stops()
{
  // clang-format off
  static const std::vector<Stop> rows = {
      {room_Village_Origins, 100, 148, art::Orange, "heart"}, {room_DinaPlains, 158, 176, art::Green, "leaf"},
      {room_Boot_Jungle, 88, 202, art::Green, "plant"}, {room_Modular_Forest, 48, 168, art::Teal, "chip"},
      {room_Snow_Land, 206, 54, art::Cyan, "ice"}, {room_SB_Valey, 172, 86, art::Brown, "wind"},
      {room_Wave_Coast, 34, 208, art::Blue, "water"}, {room_Clear_Oasis, 62, 238, art::Gold, "water"},
      {room_Jagged_Rocks, 222, 112, art::Brown, "earth"}, {room_Slippery_Swamp, 110, 260, art::Olive, "bug"},
      {room_Drive_Savanna, 268, 180, art::Gold, "beast"}, {room_Chrome_Mines, 140, 226, art::Brown, "steel"},
      {room_Link_Ruins, 338, 152, art::Tan, "ring"}, {room_Sewer_Road, 196, 244, art::Steel, "insect"},
      {room_Mecha_Plant, 248, 246, art::Steel, "gear"}, {room_Sizzling_Desert, 288, 128, art::Gold, "light"},
      {room_Magma_Mountain, 129, 77, art::Red, "fire"}, {room_Net_Ocean, 20, 160, art::Blue, "fish"},
      {room_LogIn_Village, 146, 126, art::Orange, "house"}, {room_Server_City, 320, 212, art::Orange, "star"},
      {room_Puljell_House, 72, 96, art::Green, "dragon"}, {room_Net_Ocean_Deep, 24, 112, art::Blue, "waves"},
      {room_Palette_Amazon, 214, 196, art::Pink, "plant"}, {room_Kernel_Zone, 356, 72, art::Violet, "chip"},
      {room_Land_of_Holiday, 250, 60, art::Cyan, "holy"}, {room_Profane_Yard, 352, 262, art::Purple, "skull"},

      {room_D_Dungeon, 294, 170, art::Magenta, "spike", 200},
      {room_D_Dungeon, 122, 188, art::Magenta, "leaf", 201},
      {room_D_Dungeon, 279, 46, art::Magenta, "fish", 202},
      {room_D_Dungeon, 318, 98, art::Crimson, "skull", 204},
      {room_D_Dungeon, 242, 146, art::Crimson, "skull", 205},
      {room_D_Dungeon, 180, 210, art::Crimson, "skull", 206},
      {room_D_Dungeon, 362, 112, art::Magenta, "dragon", 208},
  };
  // clang-format on
  return rows;
}
