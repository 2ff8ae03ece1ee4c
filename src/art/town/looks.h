// The drawings of all that is built in the towns, by the file that holds them.
#pragma once
#include "art/town/mason.h"

#include <span>

namespace art {

using Masonry = void(Mason&);

struct Chimney {
  double x = 0, top = 0; // 0: there is none
};
struct BuildingLook {
  std::string_view name;
  Masonry *built, *unbuilt;
  Chimney chimney = {};
};

// village.cpp
std::span<const BuildingLook> villageLooks();
void buildCottage(Mason&, bool isLivedIn);
constexpr Chimney cottageChimney{15, 58};

// city.cpp
std::span<const BuildingLook> cityLooks();

// ruins.cpp
void buildTower(Mason&, bool isWhole);
Masonry buildRuin, buildBrokenStall, buildDebris;
void buildBrokenWall(Mason&, Reach x, Reach height, Wall, Reach z);

}
