// What the ground of a map can be made of. A new kind is a new row in soils.cpp.
#pragma once
#include "art/paint/palette.h"

#include <string>
#include <string_view>
#include <vector>

namespace art {

enum class Texture { Patches, Blades, Waves, Tiles, Planks, Asphalt };
constexpr bool isBuilt(Texture texture) { return texture >= Texture::Tiles; }

struct Band {
  float width; // pixels from the border
  Colour colour;
};

struct Soil {
  char letter; // in the layouts
  std::string_view name;
  int level; // the higher one of two neighbours draws the edge
  Texture texture;
  Colour light, usual, dark; // patches, which end in blades where grass grows
  std::vector<Band> edge; // from the border inwards, towards lower ground
  Colour foot; // the line beside higher ground
  Colour bank = 0, bankLine = 0; // the wall above water; 0: the ground slopes gently
};

extern const std::vector<Soil> soils;
const Soil& soilOf(char letter);
std::string builtSoils(); // their letters
bool isLiquid(char letter);
bool canBeWalked(char letter); // or swum: all but abysses and lava
bool bearsPlants(char letter); // wild ones, that is: neither ways nor floors

// Tufts, pebbles, ripples: little pictures strewn over the ground.
struct Trifle {
  std::string_view soils; // where it lies
  int share; // against the others of that soil
  std::string_view picture; // see stamp.h; a to c are the inks
  Colour inks[3];
  float room = 6; // pixels to the next border
};
extern const std::vector<Trifle> trifles;

}
