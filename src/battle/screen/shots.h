// What the shots of each species look like, how they sound when they fly off, and how they burst. Pictures go by the
// names of art/effects/flying.cpp.
#pragma once
#include "battle/fighter.h"
#include "stage/audio.h"

namespace battle {

const char* shotPicture(const Fighter&); // in the move that it is in
bool isCommonShot(std::string_view picture); // one that many of an element share
SoundRef launchSound(std::string_view picture); // `none` for those that fly off silently
const char* burstPicture(std::string_view picture); // null: it bursts as it flew
SoundRef burstSound(std::string_view burst); // of such a picture; `none` for the silent ones

}
