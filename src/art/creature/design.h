// Decides how a species looks.
#pragma once
#include "art/creature/anatomy.h"
#include "data/species.h"

namespace art {

// The same species always gets the same body. Colour variants share the shape of their base form.
Anatomy design(const Species& species);

}
