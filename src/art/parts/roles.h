// Colours that always mean the same.
#pragma once
#include "art/text/writing.h"

namespace art {

constexpr Colour labelColour = rgb(0xa8c0ec), statColour = rgb(0xdde105), bonusColour = rgb(0xff5c78);
constexpr Colour metColour = rgb(0x8ade62), notMetColour = rgb(0xf4703a);
constexpr Colour rim = rgb(0x34509c); // lines inside panels

// Styles to write with: write(image, x, y, "Energy", asLabel).
constexpr TextStyle asLabel{labelColour}, asLevel{gold}, asValue{white, Right}, asLevelRight{gold, Right};
constexpr TextStyle asPrice{paleGold, Right}, asStat{statColour, Right};
constexpr TextStyle inCentre{white, Centre}, quietInCentre{labelColour, Centre};

}
