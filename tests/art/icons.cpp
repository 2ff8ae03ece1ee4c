#include "data/pictures/icons.h"
#include "art/items/item.h"
#include "data/items.h"
#include "frame/likeness.h"

#include <gtest/gtest.h>
#include <set>

TEST(Icons, ThereIsAPictureOfEveryItem)
{
  for (const Item& item : allItems()) {
    ASSERT_TRUE(art::canDrawItem(item.icon)) << item.id << " " << item.icon;
    EXPECT_GT(itemIcon(item.id).width, 5) << item.id << " " << item.icon;
  }
}

TEST(Icons, EverySpeakerHasAFaceOfItsOwn)
{
  std::set<std::vector<Colour>> faces;
  for (int speaker = 1; speaker < spr_Portraits.frames; speaker++) {
    EXPECT_EQ(portrait(speaker).width, 48) << speaker;
    EXPECT_TRUE(faces.insert(portrait(speaker).pixels).second) << speaker;
  }
}

TEST(Icons, HeadsAndSignsFillTheirFrames)
{
  for (Id species : {Id(1), Id(185.1), Id(657), Id(79)}) EXPECT_GT(speciesIcon(species).width, 9);
  for (const Sprite* signs : {&spr_Family, &spr_ElemAttribute, &spr_Attribute})
    for (int code = 0; code < signs->frames; code++) EXPECT_GT(signs->picture(code).image.width, 6) << signs->name;
  EXPECT_GT(spr_Status_Cond.picture(int(Condition::Malware)).image.width, 6);
}

TEST(Icons, AHeadIsDressedAsItsCreature)
{
  std::set<std::vector<Colour>> heads{speciesIcon(4).pixels};
  Creature puljell;
  puljell.vekk = 4;
  for (int look : {1, 2, 3}) {
    puljell.Skin = look;
    EXPECT_EQ(heads.insert(headOf(puljell).pixels).second, look > 1) << look;
  }
}
