// Decides how a species looks.
#pragma once
#include "art/creature/anatomy.h"
#include "data/species.h"

namespace art {

// One creature may have several sets of pictures, each with colours of its own. Bosses are larger, dark and armed.
enum class Guise { Usual, Second, Third, Boss };

// The same species always gets the same body. Colour variants share the shape of their base form.
Anatomy design(const Species& species, Guise guise = Guise::Usual);

std::string_view archetypeNameOf(const Species& species); // what its body is built on: "wyvern"

}
