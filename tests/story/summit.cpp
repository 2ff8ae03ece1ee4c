// The way to the top of the Chaos Tower and back, as far as the explorer and the arc's table leap over it.
#include "art/creatures.h"
#include "battle/screen/room.h"
#include "data/rooms/battle.h"
#include "data/rooms/menus.h"
#include "data/rooms/story.h"
#include "data/rooms/world.h"
#include "data/sounds/battle.h"
#include "frame/popups.h"
#include "story/life.h"
#include "story/rooms/kernel.h"
#include "story/visiting.h"
#include "world/dungeon/door.h"
#include "world/dungeon/floor.h"
#include "world/dungeon/run.h"

#include <gtest/gtest.h>

namespace {
using namespace kernel;
using quests::ultimateOrganism;

struct Summit : testing::Test {
  Player player{room_Credits};

  void arriveInKernel(double step)
  {
    save->textSpeed = 3;
    save->active() = wildOpponent(3, 50);
    ultimateOrganism = step;
    stage->enter(room_Kernel_Zone);
    player.wait(8);
  }
  bool readUntil(const std::function<bool()>& isDone) { return visiting::readUntil(player, isDone); }
  bool readUntilIn(const Room& room)
  {
    return readUntil([&] { return &stage->room() == &room && !exists<obj_Transition>(); });
  }
  void climb()
  {
    ASSERT_TRUE(player.tap<obj_DungeonDoor>());
    ASSERT_TRUE(readUntilIn(room_D_Dungeon));
    ASSERT_TRUE(goToFloor(dungeonRun().D_DungTopFloor));
  }
  void askTheKnight()
  {
    player.wait(8);
    for (story::Actor& actor : all<story::Actor>())
      if (actor.ID == 84) player.tap(actor);
    ASSERT_TRUE(exists<obj_Text>());
  }
};

TEST_F(Summit, ThreeDoorsLeadToTheTopAndTheRematchIsTheSameFight)
{
  arriveInKernel(TowerOpen);
  save->active().hp = 1;
  ASSERT_NO_FATAL_FAILURE(climb());
  for (int log = 0; log < 3; log++) {
    ASSERT_TRUE(readUntilIn(room_Chaos_Tower_Log_Room));
    ASSERT_FALSE(exists<obj_D_Dungeon_Fake_Door>());
    ASSERT_TRUE(player.tap<story::Actor>());
    ASSERT_TRUE(readUntil([] { return exists<obj_D_Dungeon_Fake_Door>(); }));
    player.wait(2);
    ASSERT_TRUE(player.tap<obj_D_Dungeon_Fake_Door>());
  }
  ASSERT_TRUE(readUntilIn(room_Battle));
  EXPECT_TRUE(exists<obj_DIDI_Engine>()) << "the eye hangs over the fight, too";
  EXPECT_EQ(save->active().hp, save->active().maxhp) << "the knight heals";
  const Creature first = session->battle->opponent;
  battle::leaveBattle();
  ASSERT_TRUE(readUntil([] { return ultimateOrganism == Retreated; }));

  save->active().hp = 0;
  ASSERT_NO_FATAL_FAILURE(askTheKnight());
  ASSERT_TRUE(readUntil([] { return Popup::top(); })) << "he sends nobody up who cannot fight";
  Popup::top()->remove();
  save->active().hp = save->active().maxhp;
  ASSERT_NO_FATAL_FAILURE(askTheKnight());
  ASSERT_TRUE(readUntilIn(room_Battle));
  const Creature& second = session->battle->opponent;
  EXPECT_EQ(std::tuple(second.maxhp, second.atk, second.def), std::tuple(first.maxhp, first.atk, first.def));
}

TEST_F(Summit, AWonFightIsNotFoughtAgainAndTheWorldGoesOn)
{
  arriveInKernel(OverlordBeaten);
  save->active() = {}; // the end is told to whoever has lost the partner meanwhile, too
  ASSERT_NO_FATAL_FAILURE(askTheKnight());
  ASSERT_TRUE(readUntil([] { return audio->isPlaying(snd_Rock_Collapse); }));
  ASSERT_TRUE(readUntil([] { return exists<obj_Applause>(); }));
  EXPECT_FALSE(audio->isPlaying(snd_Rock_Collapse));
  ASSERT_TRUE(readUntilIn(room_EndGameCredits));
  ASSERT_TRUE(readUntil([] { return ultimateOrganism.isClosed() && isKeplarFree(); }));

  ASSERT_NO_FATAL_FAILURE(climb());
  ASSERT_TRUE(readUntilIn(room_Chaos_Tower_top));
  EXPECT_FALSE(exists<story::Actor>());
  EXPECT_TRUE(player.waitUntil([] { return exists<obj_Dungeon_Complete_HUD>(); }));
}

TEST_F(Summit, EvenTheLongestHornsStopBeforeWhatTheFriendHasLeft)
{
  constexpr int halfAShield = 16;
  arriveInKernel(OverlordBeaten);
  save->active() = wildOpponent(438, 50);
  ASSERT_NO_FATAL_FAILURE(askTheKnight());
  ASSERT_TRUE(readUntil([] { return ultimateOrganism == Ended; }));
  const story::Actor* partner = nullptr;
  for (const story::Actor& actor : all<story::Actor>())
    if (actor.ID == 0) partner = &actor;
  ASSERT_TRUE(partner);
  EXPECT_LT(partner->x + reachOf(*partner->sprite), arms.x - halfAShield);
}

}
