// The island on which all maps lie.
#pragma once
#include "art/ground/layout.h"
#include "art/paint/palette.h"

namespace art {

// Sea, coast, lands and what covers them; around each "stop" there is room for a button.
Image drawIsland(const Layout& island);

}
