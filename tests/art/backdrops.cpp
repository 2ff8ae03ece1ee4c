#include "data/pictures/backdrops.h"

#include <gtest/gtest.h>

// A view that shakes or zooms must never see the end of the land.
TEST(Backdrops, ReachBeyondTheView)
{
  for (const Sprite* backdrop : Sprite::all()) {
    if (!backdrop->name.starts_with("bg_Btl_")) continue;
    for (int frame = 0; frame < backdrop->frames; frame++) {
      const Frame& land = backdrop->picture(frame);
      EXPECT_LE(land.left - backdrop->origin.x, -68) << backdrop->name;
      EXPECT_LE(land.top - backdrop->origin.y, -38) << backdrop->name;
      EXPECT_GE(land.left + land.image.width - backdrop->origin.x, 538 + 68) << backdrop->name;
      EXPECT_GE(land.top + land.image.height - backdrop->origin.y, 300 + 38) << backdrop->name;
    }
  }
}
