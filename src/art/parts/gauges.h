// How much is left of something.
#pragma once
#include "art/parts/plate.h"
#include "art/parts/roles.h"

namespace art {

struct Amount {
  int now = 0, most = 1;
  int before = 0; // the lost part stays white for a moment
};

// Health is green, gold up to half, red below a quarter.
Ramp healthRamp(Amount health);

// Fighters on the right have their gauges mirrored.
void drawSidedGauge(Image& image, Box box, double share, Ramp ramp, bool mirrored, double lost = 0);
void drawNumberedGauge(Image& image, Box box, Amount amount, Ramp ramp, bool mirrored = false);
void writeGaugeNumbers(Image& image, Box gauge, Amount amount, bool mirrored = false);

}
