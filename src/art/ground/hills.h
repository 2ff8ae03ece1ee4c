// The noise of areas.h, for whoever asks pixel by pixel: it remembers the four corners between which it last was.
#pragma once
#include "art/base/dice.h"
#include "art/base/geometry.h"

#include <climits>

namespace art {

class Hills {
public:
  explicit Hills(uint32_t seed) : seed(seed) {}

  double at(double x, double y)
  {
    if (int i = floorOf(x), j = floorOf(y); i != column || j != row) moveTo(i, j);
    double right = eased(x - column), down = eased(y - row);
    return mix(mix(corners[0], corners[1], right), mix(corners[2], corners[3], right), down);
  }

private:
  static double eased(double share) { return share * (share * (3 - 2 * share)); }
  void moveTo(int i, int j)
  {
    column = i, row = j;
    for (int corner = 0; corner < 4; corner++)
      corners[corner] = (scramble((i + corner % 2) * 7919u + (j + corner / 2) * 104729u + seed) & 0xffff) / 65535.0;
  }

  uint32_t seed;
  int column = INT_MIN, row = INT_MIN;
  double corners[4] = {};
};

}
