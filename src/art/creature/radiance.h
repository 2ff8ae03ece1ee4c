// What becomes of Saeleth when his crest is born: in his last poses, and in his portrait.
#pragma once
#include "art/creature/anatomy.h"

namespace art {

inline void turnWhite(Anatomy& body)
{
  BodyColours& colour = body.colour;
  colour.main = colour.armour = White;
  colour.membrane = colour.accent = Gold;
  colour.iris = rgb(0x8aeaf0);
  body.wing = FeatherWings;
  body.feathers = Feathers::ColouredTips;
  body.eyes = EyeStyle::Keen;
}

}
