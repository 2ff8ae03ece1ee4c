// What all pictures are painted on, one after the other: whoever asks for it finds it empty and in the usual view. The
// last painter's work is gone then, so cut it out first.
#pragma once
#include "art/creature/figure.h"
#include "stage/sprite.h"

namespace art {

Figure& easel();

// For pictures that come in families, such as all eggs in all sizes: described when first asked for, and kept under a name
// of their own.
const ::Sprite& keptSprite(const std::string& name, const std::function<SpriteRow()>& describe);

}
