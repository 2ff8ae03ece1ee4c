// The plan of a map or of the island: what the ground is made of, what grows and stands on it, and the places that
// have a meaning.
//
// Maps are sketched stroke by stroke, in pixels; later strokes cover earlier ones:
//
//     seed 21
//     size 1296 1200
//     ground .                           the letter of a soil, everywhere
//     patch ~ 880 330 190 120            a round piece of it: middle, half width and height
//     block # 300 200 120 60             a corner and a size
//     way = 40 0,430 210,440 400,380     a path through these points, so wide
//     grove TTF 14 300 200 160 90        so many of these, strewn over a patch; never on ways or water
//     rim TF 50                          along the edges of the map, so deep
//     row X 16 100,300 260,300           side by side
//     one R 640 320
//     rails -24 160 1320                 a track from x at y to x
//     gate 600 200 17                    anything else: a word, a place, and more words; plants keep away
//
// The island is a grid of letters, written out.
#pragma once
#include "art/ground/areas.h"

#include <cstdint>
#include <string_view>

namespace art {

struct Fixture {
  std::string kind;
  int x = 0, y = 0;
  std::string words;
};

struct Plant { // whatever stands on the ground; see props.h
  char letter;
  int x, y; // its foot
  uint32_t seed; // no two look alike
};

struct Layout {
  uint32_t seed = 1;
  int width = 0, height = 0; // of the picture
  Grid ground;
  std::vector<Plant> plants; // from the back to the front
  std::vector<Fixture> fixtures;

  std::vector<Fixture> all(std::string_view kind) const;
};

// Both throw std::runtime_error with the line that they don't understand.
Layout readSketch(std::string_view text);
Layout readGrid(std::string_view text, uint32_t seed);

}
