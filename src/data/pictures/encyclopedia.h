// Pictures of the encyclopedia.
#pragma once
#include "data/id.h"
#include "stage/sprite.h"

// art/encyclopedia.cpp
extern const Sprite spr_Bios_Icons; // whole creatures, at most 37 x 33; the frame is the species
extern const Sprite spr_Shapes; // the same, at most 22 x 18, for silhouettes on cards and in cells
extern const Sprite spr_AtkTypes_icon; // 13 x 13, the frame is the technique

inline const Image& speciesShape(Id species) { return spr_Shapes.picture(species.whole()).image; }

// A creature's idle picture, of a body that is just small enough for this room.
const Sprite& smallerIdle(const Sprite& idle, int width, int height);
