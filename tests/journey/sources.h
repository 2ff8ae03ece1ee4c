// What it takes to come by an item, as a player would guess it from a guide.
#pragma once
#include "journey/errands.h"

namespace journey {

double minutesFor(int item, int count); // until so many are in the bag; infinite when no source is open

}
