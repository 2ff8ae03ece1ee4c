// Talking heads, 48 pixels square, looking to the right.
#pragma once
#include "art/creature/figure.h"
#include "art/portrait/person.h"

namespace art {

constexpr int portraitSize = 48;

enum class Features { Still, Speaking, Blinking };

Image drawPortrait(Canvas& canvas, const Person& person, Features features = Features::Still);
Image drawPortrait(Figure& fig, const Anatomy& creature, Expression mood = Expression::Calm,
                   Features features = Features::Still);

}
