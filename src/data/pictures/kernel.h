// The Kernel, the tower that stands in it, and what happens on its top.
#pragma once
#include "stage/sprite.h"

// art/story/kernel/places.cpp; each has two frames, before the last fight and after it
extern const Sprite bg_Kernel_Zone, bg_Chaos_Tower_top;

// art/story/kernel/machines.cpp
extern const Sprite spr_DIDI_broken; // its first three bodies, each with a log
extern const Sprite spr_DIDI_Engine, spr_DIDI_Engine_broken; // hangs over the tower; placed by its eye
extern const Sprite spr_DIDI_Claw, spr_DIDI_Chain; // open and shut, placed by its wrist; one link

// art/story/kernel/poses.cpp
extern const Sprite d777_grab_Wikpux, d777_broken, d777_atk_FINAL, d777_broken_2;
extern const Sprite b34_Grabbed_DIDI, b152_block_B, b152_crest_born, b152_win02;
constexpr int saelethTurnsWhite = 30; // at this frame of the birth of his crest
extern const Sprite b152_back; // he looks away, and over his shoulder
extern const Sprite spr_Saeleth_Arms; // the sword and the shield that he leaves

// art/story/kernel/memories.cpp
extern const Sprite spr_Puljell_Memories; // three pictures as large as the view
extern const Sprite spr_Puljell_Memory_Sphere;
