#include "data/pictures/backdrops.h"

#include "battle/screen/backdrop.h"
#include "player.h"
#include "state/save.h"

#include <gtest/gtest.h>

// The view with all that it may see beyond its edges.
static Image wideViewOf(const Sprite& land, bool atNight, int steps)
{
  constexpr int beside = 68, above = 38;
  Image view(viewWidth + 2 * beside, viewHeight + 2 * above);
  Painter painter(view, -beside, -above);
  battle::drawBackdrop(painter, land, atNight, steps);
  return view;
}

// A view that shakes or zooms must never see the end of the land.
TEST(Backdrops, ReachBeyondTheView)
{
  Player player;
  for (const Sprite* land : Sprite::all()) {
    if (!land->name.starts_with("bg_Btl_")) continue;
    for (bool atNight : {false, true})
      EXPECT_EQ(std::ranges::count(wideViewOf(*land, atNight, 0).pixels, 0u), 0) << land->name;
  }
}

TEST(Backdrops, CloudsDriftBehindALandThatStays)
{
  Player player;
  auto after = [](int steps) { return wideViewOf(bg_Btl_Dina_Plains, false, steps); };
  Image first = after(0), later = after(100);
  EXPECT_TRUE(first.pixels != later.pixels);
  int ground = first.width * first.height * 3 / 4;
  EXPECT_TRUE(std::equal(first.pixels.begin() + ground, first.pixels.end(), later.pixels.begin() + ground));

  save->ExtraVAR[Spare::LessMotion] = 1;
  EXPECT_TRUE(after(100).pixels == first.pixels);
}
