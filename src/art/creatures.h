// Pictures of creatures by the names that texts and tables use: d and the species, an action, and the ending of another
// look: "d5_atk01", "d3_idle_B". Boss forms begin with b: "b4_idle". Each is drawn when first shown.
//
// All pictures of a species have one canvas, one ground point (their origin) and one body box. Creatures face right.
#pragma once
#include "data/species.h"
#include "stage/sprite.h"

const Sprite& creaturePicture(std::string_view name); // for names out of texts; asserts that somebody can draw it
const Sprite& creaturePicture(Id species, std::string_view action);
bool isCreaturePicture(std::string_view name);
