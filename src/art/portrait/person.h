// A person as the sum of a few choices. Give named characters theirs by hand; invent the others.
#pragma once
#include "art/paint/palette.h"

namespace art {

enum class Eyes { Round, Bright, Large, Narrow };
enum class Brows { Arched, Stern, Level };
enum class Lips { Straight, Smiling, Red, RedSmile, Wry, Frowning };
enum class Fringe { SideParting, Straight, BrushedUp, Curtains, Pointed, SweptBack };
enum class HairLength { Short, Chin, Long, Bun };
enum class Headwear { Cap, Band, Hood, None };
enum class Shoulderwear { Plain, Lapels, Armour };

struct Person {
  Ramp skin = Skin, hair = Brown, clothes = Blue, trim = White;
  Colour iris = rgb(0x3070d0);
  Eyes eyes = Eyes::Round;
  Brows brows = Brows::Level;
  Lips lips = Lips::Straight;
  Fringe fringe = Fringe::Straight;
  HairLength length = HairLength::Short;
  Headwear headwear = Headwear::None;
  Shoulderwear shoulders = Shoulderwear::Plain;
  bool beard = false, blush = false;
  Ramp backdrop = Teal;
};

Person inventPerson(uint32_t seed);

}
