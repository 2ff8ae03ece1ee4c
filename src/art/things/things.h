// Pictures of things by name, in any size.
#pragma once
#include "art/things/icons.h"
#include "stage/sprite.h"

namespace art {

extern const std::vector<Icon> battleIcons, finds, menuIcons, seafood, moods;

// Looks through these tables and the common items; an unknown name throws.
const Icon& iconCalled(std::string_view name);

// Drawn when first asked for; the sprite is as large as asked, the thing stands in its middle.
const ::Sprite& thingPicture(std::string_view name, int size = iconSize);

}
