#include "art/scene/scenery.h"

#include <algorithm>
#include <cassert>

// clang-format off
namespace art {
namespace {

using enum Behind;
using enum Floor;

constexpr Landscape landscapes[] = {
  {"Village_Origins", {0x6fb6d8, 0x8fcbe0, 0xb0dce4, 0xcfe9e0, 0xe6f3dc}, 0x8fc0a8, 0x5f9c7c, 0xcfe9e0, Green, Brown, Hills, "TBTF", "THTBX"},
  {"Dina_Plains", {0x5fa8dc, 0x84c4e4, 0xacdce8, 0xd0ecdc, 0xeef6cc}, 0x9cc890, 0x74ac68, 0xdcf0d0, Lime, Brown, Hills, "TBB", "BRTB"},
  {"Modular_Forest", {0x5c9cb4, 0x7cb8bc, 0xa0ccb8, 0xc0dcb4, 0xdcecc0}, 0x5c9880, 0x3c7860, 0xb4d8b8, Green, Brown, Hills, "FTFF", "TFTFB"},
  {"Boot_Jungle", {0x4c9490, 0x6cb09c, 0x94c8a4, 0xb8dca8, 0xdcecb4}, 0x4c8c6c, 0x2c6c50, 0xa4d4a8, Green, Olive, Hills, "TPDT", "PDTPE"},
  {"Slippery_Swamp", {0x5c7480, 0x748c8c, 0x90a494, 0xacb89c, 0xc8cca8}, 0x6c8878, 0x4c6858, 0xa4b8a0, Olive, Dark, Hills, "DED", "DEQDE"},
  {"Drive_Savanna", {0x5ca0d0, 0x90bcd0, 0xc8d4b4, 0xf0dc98, 0xfcd07c}, 0xd0a868, 0xb08848, 0xf4e0a8, Gold, Brown, Dunes, "OBO", "OROB"},
  {"Sizzling_Desert", {0x5fa8d8, 0x92c4dc, 0xc8dcd0, 0xf0e0b0, 0xfad8a0}, 0xe0b080, 0xc88c5c, 0xf4dcb0, Tan, Brown, Dunes, "CRM", "CRKC"},
  {"Clear_Oasis", {0x58acdc, 0x84c8e4, 0xb4e0dc, 0xdcecc0, 0xfcecb0}, 0xe4c088, 0xc89c60, 0xf0e4b8, Tan, Tan, Dunes, "PRP", "PBPE"},
  {"Jagged_Rocks", {0x6c90b4, 0x90acc0, 0xb8c4c4, 0xdcd4bc, 0xf4dcac}, 0xa08878, 0x7c6458, 0xd8c8b4, Tan, Brown, Peaks, "MRM", "RMKR"},
  {"SB_Valley", {0x5ca4dc, 0x84c0e4, 0xb0dae4, 0xd4ecdc, 0xf0f4d0}, 0xa4b4ac, 0x74a86c, 0xd8ecdc, Lime, Brown, Valley, "TTwB", "TBwR"},
  {"Wave_Coast", {0x4f9cdc, 0x78b8e8, 0xa4d4f0, 0xcceaf4, 0xe8f6f4}, 0x6cb0d8, 0x4890c4, 0xcceaf4, Tan, Tan, Sea, "PP", "PUPR"},
  {"Net_Ocean", {0x1c5c9c, 0x2470ac, 0x3088bc, 0x44a0c8, 0x64bcd4}, 0x2c7cb0, 0x1c6098, 0x58b0d0, Tan, Tan, Deep, "323", "2R3232"},
  {"Snow_Land", {0x7c98c8, 0x9cb4d8, 0xbccce4, 0xd8e2f0, 0xecf0f8}, 0xb8c8e0, 0x94a8cc, 0xe4ecf6, White, Ice, Peaks, "NNI", "NINW", Soil, true},
  {"Land_of_Holiday", {0x6c7cc0, 0x8c94d0, 0xb0b0dc, 0xd4cce8, 0xf4e4f0}, 0xb4bce0, 0x9098c8, 0xe4e0f4, White, Ice, Hills, "NHN", "NWNH9", Soil, true},
  {"Magma_Mountain", {0x34142c, 0x542030, 0x803430, 0xb45434, 0xec8440}, 0x5c2c34, 0x3c1c2c, 0xb45c40, Char, Crimson, Peaks, "0R0", "R0R", Soil, false, false},
  {"Chrome_Mines", {0x3c3450, 0, 0, 0, 0xf6cf3a}, 0x544868, 0x2c2640, 0x544868, Grey, Brown, Rock, "R1R", "51R4"},
  {"Link_Ruins", {0x6ca4b4, 0x90bcb8, 0xb8d0b4, 0xdce0b0, 0xf4e8b4}, 0x9cac80, 0x788c64, 0xd4dcb4, Olive, Tan, Hills, "YTY", "YRYB", Slabs},
  {"Sewer_Road", {0x34504c, 0, 0, 0, 0x93cc36}, 0x446458, 0x243834, 0x446458, Grey, Dark, Bricks, "", "E4Q", Slabs},
  {"Mecha_Plant", {0x44506c, 0, 0, 0, 0xffb03c}, 0x5c6c88, 0x303c54, 0x5c6c88, Steel, Char, Panels, "J", "J4JV", Metal},
  {"ServerCity_Ruins", {0x2c3460, 0x444878, 0x685c90, 0x9878a0, 0xd09ca0}, 0x5c5c8c, 0x444870, 0xa888a8, Grey, Steel, Skyline, "AA", "ALVAR", Slabs, false, false},
  {"Server_City", {0x5c9cd4, 0x84b8e0, 0xacd0e8, 0xd0e4ec, 0xf0f0dc}, 0xa0bcd4, 0x7c9cc0, 0xc8dcec, Grey, Steel, Skyline, "TAT", "LATVAT", Slabs},
  {"Dark_Area", {0x1c1034, 0, 0, 0, 0xac48ac}, 0x3c2060, 0x180c30, 0x3c2060, Dark, Dark, Void, "1", "1K8", Slabs},
  {"Profane_Yard", {0x242844, 0x343858, 0x4c4c70, 0x6c6888, 0x94889c}, 0x3c4060, 0x2c2c48, 0x6c6c88, Olive, Dark, Hills, "787", "78L7K", Soil, false, false},
  {"Palette_Amazon", {0x58a0c8, 0x88c0c8, 0xc0d8b8, 0xf0e0a8, 0xfcd4b0}, 0x68a888, 0x48886c, 0xd0e4b8, Lime, Brown, Hills, "PyP", "yQPfy"},
  {"Kernel_Zone", {0x241c40, 0x402c64, 0x6c3c80, 0xa04c8c, 0xe07c90}, 0x744a80, 0x54386c, 0xa45c90, White, Steel, DarkCourt, "", "", Round, false, true, Gold, Cyan},
  {"Chaos_Tower_top", {0x120a20, 0x20103a, 0x3a1650, 0x5c1e5c, 0x8c2c68}, 0x4a2058, 0x301844, 0x7c3068, Dark, Dark, Summit, "", "", Round, false, true, Steel, Magenta},
  {"Arena", {0x5c88c8, 0x88a8d4, 0xc0bcd0, 0xf0c8ac, 0xfcdc98}, 0xc89480, 0xa06c64, 0xecc8ac, Tan, Brown, Mesas, "Y6Y", "YLY6L", Slabs},
  {"D_Dungeon01", {0x34304c, 0, 0, 0, 0xac48ac}, 0x4c4468, 0x242038, 0x4c4468, Grey, Dark, Rock, "1", "1R5"},
  {"D_Dungeon03", {0x2c4440, 0, 0, 0, 0x8ade62}, 0x3c5c50, 0x1c302c, 0x3c5c50, Green, Brown, Rock, "Q", "QRB"},
  {"Fishing_Domain", {0x3c6874, 0, 0, 0, 0xc4fcf0}, 0x5c98a0, 0x284c5c, 0x5c98a0, Tan, Teal, Rock, "2", "2R3", Soil},
  {"D_Dungeon04", {0x48282c, 0, 0, 0, 0xf4703a}, 0x6c3c38, 0x301c24, 0x6c3c38, Brown, Brown, Rock, "0", "R0K"},
  {"D_Dungeon06", {0x3c5c8c, 0, 0, 0, 0xd6f2fa}, 0x5c84b0, 0x2c446c, 0x6c9cc4, Ice, Blue, Rock, "I", "IRI"},
  {"D_Dungeon07", {0x6c5848, 0, 0, 0, 0xffd95a}, 0x8c7458, 0x483830, 0x8c7458, Tan, Brown, Bricks, "Y", "YRY", Slabs},
  {"D_Dungeon10", {0x302c44, 0, 0, 0, 0x8aeaf0}, 0x443c5c, 0x1c1a2c, 0x443c5c, Grey, Dark, Bricks, "7", "7K7", Slabs},
  {"D_Dungeon11", {0x1c3058, 0, 0, 0, 0x3cc0dc}, 0x2c4878, 0x10203c, 0x2c4878, Navy, Navy, Panels, "J", "J1", Metal},
  {"D_Dungeon12", {0x54284c, 0, 0, 0, 0xdc4a88}, 0x542c58, 0x1c0c28, 0x7c3868, Dark, Dark, Windows, "1", "1", Slabs},
  {"D_Dungeon13", {0x4890dc, 0x74b0e8, 0xa4d0f0, 0xd4eaf0, 0xfcf0d0}, 0xdce4f4, 0xbccce8, 0xf4ecec, White, Steel, Court, "", "", Round, false, true, Gold, Cyan},
};

}

static const Landscape* find(std::string_view name)
{
  auto row = std::ranges::find(landscapes, name, &Landscape::name);
  return row == std::end(landscapes) ? nullptr : row;
}

const Landscape& landscapeCalled(std::string_view name)
{
  const Landscape* landscape = find(name);
  assert(landscape && "no landscape has that name");
  return *landscape;
}

const Landscape& landscapeAround(std::string_view room)
{
  constexpr std::pair<std::string_view, std::string_view> others[] = {
    {"DinaPlains", "Dina_Plains"}, {"SB_Valey", "SB_Valley"}, {"Net_Ocean_Deep", "Net_Ocean"},
    {"D_Dungeon", "D_Dungeon01"}, {"Ancient_Domain_Bottom", "D_Dungeon07"}, {"Holgek_Chamber", "Dark_Area"}};
  room.remove_prefix(std::min(room.size(), std::string_view("room_").size()));
  for (auto [own, landscape] : others)
    if (room == own) room = landscape;
  const Landscape* landscape = find(room);
  return landscape ? *landscape : landscapes[0];
}

const Landscape& homeOf(Element element)
{
  constexpr std::string_view homes[] = {"Magma_Mountain", "Snow_Land", "Jagged_Rocks", "Dina_Plains", "Profane_Yard",
    "Mecha_Plant", "SB_Valley", "Wave_Coast", "Drive_Savanna", "Boot_Jungle", "Village_Origins"};
  static_assert(std::size(homes) == size_t(Element::count));
  return landscapeCalled(homes[int(element)]);
}

}
