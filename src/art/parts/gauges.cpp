/*
 * Draws gauges for either side of a fight and turns an Amount into the shares and the numbers they
 * show.
 */
#include "art/parts/gauges.h"

#include "art/parts/plate.h"

namespace art {

Ramp healthRamp(Amount health)
{
  // Multiplying avoids the rounding of a division: with most at 100, 24 is red, 25 to 50 gold and
  // 51 green.
  return health.now * 4 < health.most ? Red : health.now * 2 <= health.most ? Gold : Green;
}

void drawSidedGauge(Image& image, Box box, double share, Ramp ramp, bool mirrored, double lost)
{
  // The gauge is painted on an image of its own so that it can be mirrored as a whole.
  Image gauge(box.width, box.height);
  drawGauge(gauge, {0, 0, box.width, box.height}, share, ramp, lost);
  image.draw(gauge, box.x, box.y, mirrored);
}

void drawNumberedGauge(Image& image, Box box, Amount amount, Ramp ramp, bool mirrored)
{
  // At least 1, so an empty Amount does not divide by zero. From 80 down to 60 of 100 gives a
  // share of 0.6 and 0.2 lost; a gain counts as no loss.
  double most = std::max(amount.most, 1), lost = std::max(0, amount.before - amount.now) / most;
  drawSidedGauge(image, box, amount.now / most, ramp, mirrored, lost);
  writeGaugeNumbers(image, box, amount, mirrored);
}

void writeGaugeNumbers(Image& image, Box box, Amount amount, bool mirrored)
{
  std::string numbers = grouped(amount.now) + "/" + grouped(amount.most);
  int x = mirrored ? box.x + 5 : box.x + box.width - 4, y = box.y + (box.height - 6) / 2;
  writeOutlined(image, x, y, numbers, {white, mirrored ? Left : Right});
}

}
