// Fish need water.
#include "data/rooms/world.h"
#include "data/sources.h"
#include "player.h"
#include "world/dungeon/run.h"
#include "world/land.h"
#include "world/wild_gear.h"

#include <gtest/gtest.h>

TEST(Fishing, everyMapWithFishHasWater)
{
  for (std::string_view place : placesWithFinds()) {
    const Room* room = Room::find(place);
    if (!room || fishIn(place).empty()) continue;
    Player player(*room);
    int wet = 0;
    for (double y = 0; y < stage->scene().height; y += 12)
      for (double x = 0; x < stage->scene().width; x += 12) wet += isWater(x, y);
    EXPECT_GT(wet, 25) << place;
  }
}

TEST(Fishing, aDungeonHasItsOwnFish)
{
  constexpr int cunningCod = 629;
  Player player(room_Slippery_Swamp);
  ASSERT_TRUE(enterDungeon(202));
  EXPECT_EQ(fishHere().data(), fishIn("room_Slippery_Swamp").data()); // while the curtain falls
  ASSERT_TRUE(player.waitFor(room_D_Dungeon));
  ASSERT_EQ(fishHere().size(), 1u);
  EXPECT_EQ(fishHere()[0].item, cunningCod);
}
