#include "battle/screen/backdrop.h"

#include "data/pictures/backdrops.h"
#include "frame/motion.h"

#include <cmath>

namespace battle {

constexpr double cloudSpeed = 0.4;
constexpr double cloudsFrom = 10, landFrom = 15; // in the first slit, so that no step has to paint all three layers

void drawBackdrop(Painter& painter, const Sprite& land, bool atNight, int steps, double halfWidth)
{
  using namespace backdrop;
  double from = viewWidth / 2. - halfWidth, width = land.size.width;
  auto show = [&](int frame, double shifted = 0) {
    double left = from + land.origin.x - shifted;
    painter.part(land, frame, {left, 0, left + 2 * halfWidth, double(land.size.height)}, from, -land.origin.y);
  };
  if (land.frames == 1) return show(0);
  show(frameOf(Sky, atNight));
  if (halfWidth < cloudsFrom) return;
  double drift = wantsLessMotion() ? 0 : std::fmod(std::floor(steps * cloudSpeed), width);
  for (double shifted : {-drift, width - drift}) show(frameOf(Clouds, atNight), shifted);
  if (halfWidth >= landFrom) show(frameOf(Land, atNight));
}

}
