// Landscapes for fights. Their own corner lies outside the view, so that it may shake and follow jumps. Those under the
// open sky come in layers, each by day and by night; the others are one picture.
#pragma once
#include "stage/room.h"
#include "stage/sprite.h"

namespace backdrop {
enum Layer { Sky, Clouds, Land, layers };
constexpr int frameOf(Layer layer, bool atNight) { return 2 * layer + atNight; }
}

// art/scene/backdrops.cpp
extern const Sprite bg_Btl_Village_Origins, bg_Btl_Dina_Plains, bg_Btl_Modular_Forest, bg_Btl_Boot_Jungle;
extern const Sprite bg_Btl_Slippery_Swamp, bg_Btl_Drive_Savanna, bg_Btl_Sizzling_Desert, bg_Btl_Clear_Oasis;
extern const Sprite bg_Btl_Jagged_Rocks, bg_Btl_SB_Valley, bg_Btl_Wave_Coast, bg_Btl_Net_Ocean;
extern const Sprite bg_Btl_Snow_Land, bg_Btl_Land_of_Holiday, bg_Btl_Magma_Mountain, bg_Btl_Chrome_Mines;
extern const Sprite bg_Btl_Link_Ruins, bg_Btl_Sewer_Road, bg_Btl_Mecha_Plant, bg_Btl_ServerCity_Ruins;
extern const Sprite bg_Btl_Dark_Area, bg_Btl_Profane_Yard, BG_Btl_Palette_Amazon;
extern const Sprite BG_challenge;
extern const Sprite bg_Btl_D_Dungeon01, bg_Btl_D_Dungeon03, bg_Btl_D_Dungeon04,
    bg_Btl_D_Dungeon06; // mine, moss, ember, ice
extern const Sprite bg_Btl_D_Dungeon07, bg_Btl_D_Dungeon10; // temple, crypt
extern const Sprite bg_Btl_D_Dungeon11, bg_Btl_D_Dungeon12, bg_Btl_D_Dungeon13; // processor, chaos, kernel

// Some places share the name of their backdrop with others, and look otherwise. This is what one sees there.
const Sprite& backdropIn(const Room& place, const Sprite& BattleBG);
extern const Sprite bg_Btl_Kernel_Zone, bg_Btl_Chaos_Tower_top, bg_Btl_Server_City, bg_Btl_Fishing_Domain;
