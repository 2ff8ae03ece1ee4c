// What attacks look like: in the colours of their maker's element, unless a move names a picture.
#pragma once
#include "art/paint/palette.h"
#include "battle/fighter.h"

namespace battle {

art::Ramp rampOf(Element);
art::Ramp rampOf(const Attack&);

// Each is painted when first shown, in the given colours.
enum class Shape { Shot, Orb, Puff, Star, Blast, Eruption, Beam, Slash, Dust, Spark, Shield, count };
const Sprite& shapeIn(Shape, art::Ramp);

// `look` in a move: a sprite's name, a creature's picture ("d12_walk"), or a thing in words ("banana, yellow").
bool isKnownLook(std::string_view);
void drawAttack(Painter&, const Attack&);

}
