// The shape of a chamber, as distances in pixels from its edges: below zero within.
#pragma once
#include "art/dungeon/chamber.h"

namespace art {

constexpr Chamber::Patch hall{269, 174, 226, 92};

float outsideHall(const Chamber&, int x, int y); // ways out included
float outsidePools(const Chamber&, int x, int y);
float outsidePaths(const Chamber&, int x, int y); // they lead from the middle to each way out

}
