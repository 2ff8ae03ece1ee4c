// A map as a text file: a few words, an empty line, the ground with everything that grows and stands
// on it, an empty line, and whatever needs an exact place or words of its own.
#pragma once
#include "art/ground/areas.h"

#include <cstdint>

namespace art {

struct Fixture { // "station 36 52 Wave Coast"
  std::string kind;
  int x = 0, y = 0;
  std::string words;
};

struct Plant { // a capital letter or digit in the grid
  char letter;
  int x, y; // where its foot stands
  uint32_t seed; // no two look alike
};

struct Layout {
  std::string name;
  uint32_t seed = 1;
  Grid ground; // without the plants
  std::vector<Plant> plants;
  std::vector<Fixture> fixtures;
};

// Both throw std::runtime_error naming the file and what is wrong with it.
Layout readLayout(const std::string& path); // leaves the grid as it is written
Layout readMap(const std::string& path); // takes the plants out of it

}
