// Landscapes with room around them, for fights: what data/pictures/backdrops.h names.
#include "data/pictures/backdrops.h"
#include "art/easel.h"

#include "art/scene/scenery.h"
#include "data/rooms/story.h"
#include "data/rooms/world.h"

// What the view may show beyond its edges.
static constexpr int beside = 70, above = 40;

static Image layerOf(const art::Landscape& land, art::SceneSize size, int frame)
{
  if (art::isIndoors(land.behind)) return art::drawLand(art::easel(), land, size);
  bool atNight = frame % 2 && !art::isAboveClouds(land.behind);
  switch (frame / 2) {
  case backdrop::Sky: return art::drawEmptySky(land, size, atNight);
  case backdrop::Clouds: return art::drawClouds(land, size, atNight);
  default: return art::drawLand(art::easel(), land, size, atNight);
  }
}

static SpriteRow landscape(std::string_view name)
{
  const art::Landscape& land = art::landscapeCalled(name);
  art::SceneSize size = art::viewSize;
  size.width += 2 * beside, size.height += 2 * above, size.floor += above;
  return {.size = {size.width, size.height},
          .origin = {beside, above},
          .frames = art::isIndoors(land.behind) ? 1 : 2 * backdrop::layers,
          .paint = [&land, size](Image& picture, int frame) { picture = layerOf(land, size, frame); }};
}

const Sprite bg_Btl_Village_Origins = define<bg_Btl_Village_Origins>(landscape("Village_Origins"));
const Sprite bg_Btl_Dina_Plains = define<bg_Btl_Dina_Plains>(landscape("Dina_Plains"));
const Sprite bg_Btl_Modular_Forest = define<bg_Btl_Modular_Forest>(landscape("Modular_Forest"));
const Sprite bg_Btl_Boot_Jungle = define<bg_Btl_Boot_Jungle>(landscape("Boot_Jungle"));
const Sprite bg_Btl_Slippery_Swamp = define<bg_Btl_Slippery_Swamp>(landscape("Slippery_Swamp"));
const Sprite bg_Btl_Drive_Savanna = define<bg_Btl_Drive_Savanna>(landscape("Drive_Savanna"));
const Sprite bg_Btl_Sizzling_Desert = define<bg_Btl_Sizzling_Desert>(landscape("Sizzling_Desert"));
const Sprite bg_Btl_Clear_Oasis = define<bg_Btl_Clear_Oasis>(landscape("Clear_Oasis"));
const Sprite bg_Btl_Jagged_Rocks = define<bg_Btl_Jagged_Rocks>(landscape("Jagged_Rocks"));
const Sprite bg_Btl_SB_Valley = define<bg_Btl_SB_Valley>(landscape("SB_Valley"));
const Sprite bg_Btl_Wave_Coast = define<bg_Btl_Wave_Coast>(landscape("Wave_Coast"));
const Sprite bg_Btl_Net_Ocean = define<bg_Btl_Net_Ocean>(landscape("Net_Ocean"));
const Sprite bg_Btl_Snow_Land = define<bg_Btl_Snow_Land>(landscape("Snow_Land"));
const Sprite bg_Btl_Land_of_Holiday = define<bg_Btl_Land_of_Holiday>(landscape("Land_of_Holiday"));
const Sprite bg_Btl_Magma_Mountain = define<bg_Btl_Magma_Mountain>(landscape("Magma_Mountain"));
const Sprite bg_Btl_Chrome_Mines = define<bg_Btl_Chrome_Mines>(landscape("Chrome_Mines"));
const Sprite bg_Btl_Link_Ruins = define<bg_Btl_Link_Ruins>(landscape("Link_Ruins"));
const Sprite bg_Btl_Sewer_Road = define<bg_Btl_Sewer_Road>(landscape("Sewer_Road"));
const Sprite bg_Btl_Mecha_Plant = define<bg_Btl_Mecha_Plant>(landscape("Mecha_Plant"));
const Sprite bg_Btl_ServerCity_Ruins = define<bg_Btl_ServerCity_Ruins>(landscape("ServerCity_Ruins"));
const Sprite bg_Btl_Dark_Area = define<bg_Btl_Dark_Area>(landscape("Dark_Area"));
const Sprite bg_Btl_Profane_Yard = define<bg_Btl_Profane_Yard>(landscape("Profane_Yard"));
const Sprite BG_challenge = define<BG_challenge>(landscape("Arena"));
const Sprite bg_Btl_D_Dungeon01 = define<bg_Btl_D_Dungeon01>(landscape("D_Dungeon01"));
const Sprite bg_Btl_D_Dungeon03 = define<bg_Btl_D_Dungeon03>(landscape("D_Dungeon03"));
const Sprite bg_Btl_D_Dungeon04 = define<bg_Btl_D_Dungeon04>(landscape("D_Dungeon04"));
const Sprite bg_Btl_D_Dungeon06 = define<bg_Btl_D_Dungeon06>(landscape("D_Dungeon06"));
const Sprite bg_Btl_D_Dungeon07 = define<bg_Btl_D_Dungeon07>(landscape("D_Dungeon07"));
const Sprite bg_Btl_D_Dungeon10 = define<bg_Btl_D_Dungeon10>(landscape("D_Dungeon10"));
const Sprite bg_Btl_D_Dungeon11 = define<bg_Btl_D_Dungeon11>(landscape("D_Dungeon11"));
const Sprite bg_Btl_D_Dungeon12 = define<bg_Btl_D_Dungeon12>(landscape("D_Dungeon12"));
const Sprite bg_Btl_D_Dungeon13 = define<bg_Btl_D_Dungeon13>(landscape("D_Dungeon13"));
const Sprite bg_Btl_Server_City = define<bg_Btl_Server_City>(landscape("Server_City"));
const Sprite bg_Btl_Fishing_Domain = define<bg_Btl_Fishing_Domain>(landscape("Fishing_Domain"));
const Sprite bg_Btl_Kernel_Zone = define<bg_Btl_Kernel_Zone>(landscape("Kernel_Zone"));
const Sprite bg_Btl_Chaos_Tower_top = define<bg_Btl_Chaos_Tower_top>(landscape("Chaos_Tower_top"));
const Sprite BG_Btl_Palette_Amazon = define<BG_Btl_Palette_Amazon>(landscape("Palette_Amazon"));

const Sprite& backdropIn(const Room& place, const Sprite& BattleBG)
{
  static constexpr struct {
    const Sprite& BattleBG;
    const Room& place;
    const Sprite& own;
  } others[] = {{bg_Btl_D_Dungeon12, room_Kernel_Zone, bg_Btl_Kernel_Zone},
                {bg_Btl_D_Dungeon12, room_Chaos_Tower_top, bg_Btl_Chaos_Tower_top},
                {bg_Btl_ServerCity_Ruins, room_Server_City, bg_Btl_Server_City},
                {bg_Btl_D_Dungeon04, room_Ancient_Domain_Bottom, bg_Btl_D_Dungeon07},
                {bg_Btl_Snow_Land, room_D_Dungeon, bg_Btl_Fishing_Domain}};
  for (const auto& other : others)
    if (&other.BattleBG == &BattleBG && &other.place == &place) return other.own;
  return BattleBG;
}
