#include "data/saved_assets.h"

#include <algorithm>

namespace {

// clang-format off
constexpr SavedAsset assets[] = {
    {"none"},
    {"room_MainRoom", "Home"},
    {"room_PowerUpItems"},
    {"room_Special_Food"},
    {"room_Equipments"},
    {"room_Bios_BabyI"},
    {"room_Bios_BabyII"},
    {"room_Bios_Rookie"},
    {"room_Bios_Champion"},
    {"room_Bios_Ultimate"},
    {"room_Bios_Mega"},
    {"room_Bios_Ultra"},
    {"room_Bios_NoLevel"},
    {"room_Bios_Leaders"},
    {"room_Bios_Armor"},
    {"room_DinaPlains", "Dina Plains"},
    {"room_Boot_Jungle", "Boot Jungle"},
    {"room_Modular_Forest", "Modular Forest"},
    {"room_Snow_Land", "Snow Land"},
    {"room_SB_Valey", "SB Valley"},
    {"room_Wave_Coast", "Wave Coast"},
    {"room_Clear_Oasis", "Clear Oasis"},
    {"room_Jagged_Rocks", "Jagged Rocks"},
    {"room_Slippery_Swamp", "Slippery Swamp"},
    {"room_Drive_Savanna", "Drive Savanna"},
    {"room_Chrome_Mines", "Chrome Mines"},
    {"room_Link_Ruins", "Link Ruins"},
    {"room_Sewer_Road", "Sewer Road"},
    {"room_Mecha_Plant", "Mecha Plant"},
    {"room_Sizzling_Desert", "Sizzling Desert"},
    {"room_Magma_Mountain", "Magma Mountain"},
    {"room_Net_Ocean", "Net Ocean"},
    {"room_Village_Origins", "Village of Origins"},
    {"room_LogIn_Village", "Log-In Village"},
    {"room_Server_City", "Server City"},
    {"room_Palette_Amazon", "Palette Amazon"},
    {"room_Kernel_Zone", "Kernel Zone"},
    {"room_Dark_Area", "Dark Area"},
    {"room_Net_Ocean_Deep", "Deep Net Ocean"},
    {"room_Land_of_Holiday", "Land of Holiday"},
    {"room_Profane_Yard", "Profane Yard"},
    {"room_Ancient_Domain_Bottom", "Ancient Domain"},
    {"room_D_Dungeon", "Dungeon"},
    {"BGM_Main_Lobby"},
    {"BG01"}, {"BG02"}, {"BG03"}, {"BG04"}, {"BG05"}, {"BG06"},
    {"BG07"}, {"BG08"}, {"BG09"}, {"BG10"}, {"BG11"}, {"BG12"},
    {"BG13"}, {"BG14"}, {"BG15"}, {"BG16"}, {"BG17"}, {"BG18"},
    {"BG19"}, {"BG20"}, {"BG21"}, {"BG22"}, {"BG23"}, {"BG24"},
    {"BG25"}, {"BG26"}, {"BG27"}, {"BG28"}, {"BG29"}, {"BG30"},
    {"room_Chaos_Tower_top", "Chaos Tower"},
};
// clang-format on

}

std::span<const SavedAsset> savedAssets() { return assets; }

int numberInSaves(std::string_view name)
{
  auto found = std::ranges::find(assets, name, &SavedAsset::name);
  return found == std::end(assets) ? 0 : int(found - assets);
}

const SavedAsset& assetOfNumber(int number)
{
  return assets[number >= 0 && number < int(std::size(assets)) ? number : 0];
}

bool isFirstWall(int number)
{
  std::string_view name = assetOfNumber(number).name;
  return name == "BG01" || !name.starts_with("BG") || name.starts_with("BGM");
}
