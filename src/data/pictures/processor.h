// The machines at the heart of Processor Domain.
#pragma once
#include "stage/sprite.h"

// art/story/processor.cpp, each placed by its foot
extern const Sprite spr_Processor_Core, spr_Processor_Core_Seized; // its own light, and that of Saishurk
extern const Sprite spr_Processor_Arm; // from folded to stretched out, towards the right
extern const Sprite spr_Processor_Socket; // in the floor, with its tracks to core and arms; placed by its middle
extern const Sprite spr_Recorder, spr_Recorder_Playing;
extern const Sprite spr_Wiped_Trail; // placed by where it ends
