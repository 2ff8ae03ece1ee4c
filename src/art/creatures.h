// Pictures of creatures by the names that texts and tables use: d and the species, an action, and the ending of another
// set: "d5_atk01", "d3_idle_B". The sets of bosses begin with b: "b4_idle". Each is drawn when first shown.
//
// All pictures of one set have one canvas, one ground point (their origin) and one body box, which is the trunk without
// wings and tail. Creatures face right; only those ending in _L face left.
#pragma once
#include "data/species.h"
#include "stage/sprite.h"

const Sprite& creaturePicture(std::string_view name); // for names out of texts; asserts that somebody can draw it
const Sprite& creaturePicture(Id species, std::string_view action); // "atk01", "idle_B"
bool isCreaturePicture(std::string_view name);
double reachOf(const Sprite& creature); // as the picture begins, to the right of its ground point

struct Face {
  double ahead = 0, up = 0, radius = 0; // its middle lies there, from the ground point
};
Face faceOf(const Sprite& creature); // as it stands; none of who is no creature

// How many frames the moves of the fights ask of a picture; 0: as many as look good. Asked once, when a picture is first
// named. Battle code defines it.
int framesAskedFor(std::string_view picture);
