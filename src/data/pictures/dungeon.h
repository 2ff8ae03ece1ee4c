// What lives and lies in dungeons.
#pragma once
#include "stage/sprite.h"

// art/effects/world.cpp
// Little thieves of the dungeons, by what they take and how strong they are.
extern const Sprite spr_Bit_Bug_01, spr_Bit_Bug_02, spr_Bit_Bug_03, spr_Memory_Bug_01, spr_Memory_Bug_02;
extern const Sprite spr_Memory_Bug_03, spr_Energy_Bug_01, spr_Energy_Bug_02, spr_Energy_Bug_03, spr_Return_Bug_01;
extern const Sprite spr_Return_Bug_02, spr_Return_Bug_03;

// art/dungeon/things.cpp, each placed by its foot
extern const Sprite spr_Dungeon_Chest, spr_Dungeon_Prize_Chest; // shut to open in four frames
extern const Sprite spr_Dungeon_Chest_Burnt, spr_Dungeon_Chains; // the chains lie over the prize chest
extern const Sprite spr_Dungeon_Portal, spr_Infinite_Spawner, spr_Hatchery, spr_Hatchery_Open;
extern const Sprite spr_Status_Totem, spr_Status_Totem_Spent;
extern const Sprite spr_Gathering_Spot; // liquid, metal, stone, wood
extern const Sprite spr_BugNest; // full, empty
extern const Sprite spr_Pineapple, spr_BabyBlocks, spr_Barrel;

// art/dungeon/marks.cpp
extern const Sprite spr_Dungeon_Arrow; // up, right, down, left; placed by its corner
extern const Sprite spr_Compass_Dial, spr_Compass_Arrow; // the arrow turns once, against the clock
extern const Sprite spr_Dungeon_Glow; // white, to be tinted and added
