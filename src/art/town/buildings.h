// What is built in the towns, as pictures that stand on the foot of their front wall. Frame 0 is the finished building
// and frame 1 what was there before; a business has three more, for its levels 2 to 4.
#pragma once
#include "stage/sprite.h"

#include <optional>
#include <string_view>

namespace art {

struct TownPicture {
  const Sprite& sprite;
  struct Outlet {
    double x, y;
  };
  std::optional<Outlet> smoke = {}; // from the foot
};

TownPicture buildingPicture(std::string_view name, bool isBusiness); // the names are in village.cpp and city.cpp
TownPicture cottagePicture(int number);
TownPicture towerPicture(int number);

const Sprite& debrisPicture(); // its frames are different piles
const Sprite& firePicture();

}
