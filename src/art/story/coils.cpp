// The arms of Saishurk, wound round somebody on his left. They tighten and slacken.
#include "art/easel.h"
#include "art/paint/cutout.h"
#include "data/pictures/ancient.h"

namespace {

using namespace art;

constexpr int frames = 8, originX = 40, originY = 50;

// From under his body up to the far side of the victim, over its back, and down in front to a red tip.
void drawArm(Canvas& c, double across, double slack)
{
  std::vector<Ball> arm = {{{52, 2, 0}, 3.6}, {{(52 + across) / 2 + 4, -2 + slack, 2}, 3.3}};
  for (double share : {0., 0.25, 0.5, 0.75, 1.})
    arm.push_back({{across + 5 - 9 * share, 3 + (27 + slack) * share, 4 + 6 * std::sin(share * pi)}, 3 - share});
  const int surface = c.newSurface(alwaysLine);
  c.chain({}, arm, matte(Char), surface);
  c.capsule(arm.back(), {arm.back().centre + Vec3{-5, 2 - slack, 0}, 1.2}, matte(Crimson), surface);
}

void paintCoils(Image& picture, int frame)
{
  drawBuilt(easel(), picture, {0, 0.1}, originX, originY, [frame](Canvas& c) {
    for (double across : {-16, 2}) drawArm(c, across, std::sin(frame * fullCircle / frames + across));
  });
}

}

const Sprite spr_Saishurk_Coils = define<spr_Saishurk_Coils>(
    {.size = {104, 64}, .origin = {originX, originY}, .frames = frames, .paint = paintCoils});
