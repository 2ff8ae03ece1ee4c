// The cast among the wild creatures of the maps.
#include "data/rooms/world.h"
#include "frame/dialogue.h"
#include "player.h"
#include "story/cast.h"
#include "world/land.h"
#include "world/wild.h"

#include <gtest/gtest.h>

#include <cmath>

namespace {
using namespace story;

// Looks for ID and role together, since an ID alone may belong to somebody in another role. It
// throws instead of returning nothing, which lets a test check that somebody is away.
Actor& giver(Id ID)
{
  for (Actor& actor : all<Actor>())
    if (actor.ID == ID && actor.role == Role::Giver) return actor;
  throw std::runtime_error("no such giver stands here");
}

TEST(OnTheMaps, WildCreaturesMakeRoomForCharacters)
{
  Player player{room_Village_Origins};
  const Actor& elder = giver(1);
  // The worst start: every creature stands right on the elder. They get 120 steps to move off, and
  // then even the closest must stay more than 35 away at each of 900 steps.
  for (obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>()) creature.x = elder.x, creature.y = elder.y;
  ASSERT_TRUE(exists<obj_Vekk_HUNT>());
  player.wait(120);
  for (int step = 0; step < 900; step++) {
    player.wait();
    const auto* closest = nearest<obj_Vekk_HUNT>(elder.x, elder.y);
    ASSERT_GT(std::hypot(closest->x - elder.x, closest->y - elder.y), 35) << "at step " << step;
  }
}

TEST(OnTheMaps, WhoeverGoesForFiveMinutesComesBack)
{
  constexpr Id warMachine = 38;
  Player player{room_Credits};
  littleAdmirer.close();
  save->City_NPC_count = 8;
  // He is away for 100 steps: after 90 he is still missing, and after 110 he stands there and can
  // be tapped.
  save->OneTimeActionNPC[0] = 100;
  stage->enter(room_Mecha_Plant);
  player.wait(90);
  EXPECT_THROW(giver(warMachine), std::runtime_error);
  player.wait(20);
  EXPECT_TRUE(giver(warMachine).awaitsTap());
}

TEST(OnTheMaps, TheFirstGlitchAppearsOnFreeGround)
{
  Player player{room_Village_Origins};
  littleAdmirer.close();
  save->City_NPC_count = 10;
  save->active() = wildOpponent(3, 20);
  RoomTransition(Curtain::Menu, room_Mecha_Plant);
  ASSERT_TRUE(player.waitFor(room_Mecha_Plant));
  player.wait(60);
  // Brings him into view first, so that the tap can reach him.
  lookAt(Other(&giver(52)));
  player.wait(10);
  ASSERT_TRUE(player.tap(giver(52)));
  const obj_Vekk_HUNT* glitch = nullptr;
  // The condition reads on by itself and looks for the glitch after each tap, so it stops as soon
  // as one is there.
  ASSERT_TRUE(player.waitUntil([&] {
    if (exists<obj_Text>()) player.tap(20, 20);
    for (const obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>())
      if (creature.isGlitch()) glitch = &creature;
    return glitch != nullptr;
  }));
  // The ground is checked at the feet, the water at the creature's own position.
  EXPECT_FALSE(isBlocked(feetAt(glitch->x, glitch->y)));
  EXPECT_FALSE(isWater(glitch->x, glitch->y));
}

}
