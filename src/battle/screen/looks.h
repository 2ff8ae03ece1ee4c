// What attacks look like: made of their maker's element, unless a move names a picture.
#pragma once
#include "art/elements/elements.h"
#include "battle/fighter.h"

namespace battle {

art::Ramp rampOf(Element);
art::Ramp rampOf(const Attack&);

// Each is painted when first shown, in the given colours.
enum class Shape { Orb, Puff, Star, Blast, Slash, Dust, Spark, Shield, count };
const Sprite& shapeIn(Shape, art::Ramp);

// `look` in a move: a sprite's name, a creature's picture ("d12_walk"), or a thing in words ("banana, yellow").
bool isKnownLook(std::string_view);
void drawAttack(Painter&, const Attack&);

art::elements::Brush brushAt(Painter&, double x, double y, int facing = 1); // it stops at the floor
art::elements::Cast castOf(const Fighter&, double time);
art::elements::Cast castOf(const Attack&);
const Attack* leadingBlow(const Fighter&); // of its special; null when that has made something else to look at
std::optional<double> chargeOf(const Fighter&); // the way it rushes, in radians up from ahead; empty when it stands

}
