// What stands on the maps, as pictures that stand on their foot point. Their shadows belong to the ground.
#pragma once
#include "art/dungeon/tiles.h"
#include "stage/sprite.h"

#include <string_view>

namespace art {

constexpr int propLooks = 4; // frames: no two neighbours should be alike

const Sprite& propPicture(char letter); // see props.h
const Sprite& doorPicture(Door);
const Sprite& stationPicture(std::string_view destination, char soil);

}
