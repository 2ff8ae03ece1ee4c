// What abilities lay on the floor of the arena, and whom they call.
#pragma once
#include "stage/sprite.h"

// art/effects/summoned.cpp. These stand on their place ...
extern const Sprite spr_Reeking_Poop, spr_StickyWeb, spr_Floor_Poison, spr_Presente, spr_HookHarpoon, spr_Pyramid;
extern const Sprite spr_Bloom_Roots; // 0 to 2 it grows, 3 it stands, from 4 on it withers
extern const Sprite spr_Phantom; // 0 to 3 it glides, from 4 on it strikes
extern const Sprite spr_Heavens_Bolt, spr_Dark_Bolt; // play once
// ... and these have it in their middle.
extern const Sprite spr_Thorn_Seed, spr_LoveSpore, spr_Stench, spr_Parallel_Portal, spr_LockOn_Target;
extern const Sprite spr_Onibi, spr_Serpent_Aura, spr_Torment_Crystal, spr_Drone, spr_Steel_Beetle;
extern const Sprite spr_Musketeer_Red, spr_Musketeer_Blue, spr_Musketeer_Green;
