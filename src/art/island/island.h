// The island on which all maps lie.
#pragma once
#include "art/ground/layout.h"
#include "art/paint/palette.h"

namespace art {

// Sea, coast, lands and what covers them; the places around the stops stay free.
Image drawIsland(const Layout& island);

}
