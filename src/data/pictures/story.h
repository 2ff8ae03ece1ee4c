// People and places of the story.
#pragma once
#include "stage/sprite.h"

// art/people/guide.cpp: Ostavel Maelis close by
extern const Sprite spr_Guide_idle, spr_Guide_explains, spr_Guide_reads, spr_Guide_worries, spr_Guide_walks;

// art/people/guide_in_town.cpp: the guide at her desk and in the village
extern const Sprite spr_Maelis_idle, spr_Maelis_idle_B; // from behind her back the second one
extern const Sprite spr_Maelis_act01, spr_Maelis_act02, spr_Maelis_act04,
    spr_Maelis_act05; // types, thinks, starts, warns

// art/props/sprites.cpp
extern const Sprite spr_DarkArea_Gate; // its layers: the arch, the seal, the darkness within, three of its glow
