#include "art/creature/design.h"
#include "art/easel.h"
#include "data/pictures/story.h"

#include <gtest/gtest.h>

TEST(People, KeepTheirFacesWhoeverWasPaintedBefore)
{
  auto guideAfter = [](Id species, int faceScale) {
    Sprite::keepPicturesBelow(0);
    art::Figure& figure = art::easel();
    figure.become(art::design(*findSpecies(species)));
    figure.body.faceScale = faceScale;
    return spr_Guide_idle.picture(0).image.pixels;
  };
  const auto usual = guideAfter(3, 1);
  EXPECT_TRUE(guideAfter(3, 2) == usual) << "somebody at its training";
  EXPECT_TRUE(guideAfter(270, 1) == usual) << "a robot with a lit screen";
}
