// What happens around creatures and things. What fighters shoot and how it bursts has names, too, but no variables, as
// only moves and tables ask for it: Sprite::find("spr_fire07"), listed in art/effects/flying.cpp.
#pragma once
#include "stage/sprite.h"

// art/effects/world.cpp, each placed by its middle unless said otherwise
extern const Sprite spr_TeleportFX, spr_summonFX; // columns of light; their place is the ground
extern const Sprite spr_Evolution_FX, spr_Dark_Evolution_FX; // 30 frames; the view is white, or black, at the 15th
extern const Sprite spr_DataLoss, spr_GlitchFX; // a crumb of data that dissolves; a place that is broken
extern const Sprite spr_water_ripple; // around feet; made to be shown at a quarter to half its size
extern const Sprite spr_ItemFlare_FX; // behind a find
extern const Sprite spr_OW_Balloons; // over heads on maps: 0 news, 1 chat, 2 a task; their place is the tail's tip
extern const Sprite spr_Heal_FX, spr_Sparkle, spr_Confetti, spr_Dust;
extern const Sprite spr_Stat_FX; // the frame says which values rise or fall
extern const Sprite spr_Frozen_FX, spr_Paralysis_FX; // over the body of the afflicted
