#include "battle/screen/backdrop.h"

#include "data/pictures/backdrops.h"
#include "frame/motion.h"

#include <cmath>

namespace battle {

constexpr double cloudSpeed = 0.4;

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
  double drift = wantsLessMotion() ? 0 : std::fmod(std::floor(steps * cloudSpeed), width);
  for (double shifted : {-drift, width - drift}) show(frameOf(Clouds, atNight), shifted);
  show(frameOf(Land, atNight));
}

}
