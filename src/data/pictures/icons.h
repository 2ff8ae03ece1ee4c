// Small pictures of what the game is about. Sprites are for painters; whoever composes a picture of parts takes the
// images. All are drawn when first shown.
#pragma once
#include "data/condition.h"
#include "data/species.h"
#include "stage/sprite.h"

// art/icons.cpp
extern const Sprite spr_Items; // 24 x 24, the frame is the item
extern const Sprite spr_Icons; // heads, 24 x 24, the frame is the species without its fraction
const Sprite& headIn(std::string_view creaturePicture); // the same of a boss, or in a look
extern const Sprite spr_Portraits; // 48 x 48, a frame for each speaker, from 1
extern const Sprite spr_Family, spr_ElemAttribute; // 13 x 13, their place is a pixel inside the corner
extern const Sprite spr_Attribute; // 9 x 9, placed like these
extern const Sprite spr_Status_Cond; // 13 x 13, placed by its middle

inline const Image& itemIcon(int item) { return spr_Items.picture(item).image; }
inline const Image& speciesIcon(Id species) { return spr_Icons.picture(species.whole()).image; }
inline const Image& portrait(int speaker) { return spr_Portraits.picture(speaker).image; }
