// What Processor Domain and Stiogost do beyond the steps of their quests.
#include "data/rooms/story.h"
#include "data/rooms/world.h"
#include "story/call.h"
#include "world/dungeon/contents.h"
#include "world/dungeon/door.h"

#include <gtest/gtest.h>

namespace {
using namespace story;
using explorer::Call;

constexpr int capacitor = 606, computerTechnician = 2040;

TEST(ProcessorDomain, TheWayOnAndTheCapacitorsAreThereOnceTheirSceneIsOver)
{
  const struct {
    const Room& room;
    int step;
    bool isOpen;
  } cases[] = {{room_Processor_Domain_Mid_Floor, 4, false},
               {room_Processor_Domain_Mid_Floor, 5, true},
               {room_Processor_Domain_Final_Floor, 9, false},
               {room_Processor_Domain_Final_Floor, 10, true}};
  for (const auto& [room, step, isOpen] : cases) {
    SCOPED_TRACE(step);
    Player player{room_Credits};
    ultimateOrganism = step;
    dungeonRun() = {14, 9, eventLeadingTo(room)->floorNumber()};
    stage->enter(room_D_Dungeon);
    player.wait(10);
    ASSERT_EQ(&stage->room(), &room);
    EXPECT_EQ(exists<obj_D_Dungeon_Portal>(), isOpen);
    EXPECT_EQ(int(count<obj_GatheringSpot>()), isOpen ? 2 : 0);
    if (!isOpen) continue;
    ASSERT_TRUE(player.tap<obj_GatheringSpot>());
    EXPECT_EQ(save->Mitem[capacitor] > 0, &room == &room_Processor_Domain_Final_Floor);
  }
}

TEST(ProcessorDomain, KraizdostLeavesAPortalToTheSeventhFloor)
{
  Call call("90", "q48 q65=4");
  ASSERT_TRUE(exists<obj_D_Dungeon_Portal>());
  oldest<obj_D_Dungeon_Portal>()->use();
  EXPECT_EQ(dungeonRun().D_Dung_Cur_Floor, 7);
}

TEST(ProcessorDomain, TheRescueEarnsItsMedalBeforeAllAreTakenHome)
{
  Call call("95", "q65=9", [](Player&) { // no other medal is in its way
    for (int medal = 2000; medal < computerTechnician; medal++) save->medal[medal] = true;
  });
  EXPECT_TRUE(save->medal[computerTechnician]);
  EXPECT_EQ(&stage->room(), &room_Puljell_House);
}

TEST(Stiogost, ALossEndsHisDefenceAndAFaintedCreatureIsSentAway)
{
  {
    Call call("83", "q87=1", nullptr, {0, 0, 1}); // the second fight is lost
    EXPECT_TRUE(call.heard("(fight Thiosbant"));
    EXPECT_FALSE(call.heard("(fight Vaigros"));
    for (const Actor& actor : all<Actor>()) EXPECT_FALSE(actor.ID == -1) << "a unit is left standing";
    EXPECT_EQ(stuckInALoop, 1);
  }
  Call fainted("83", "q87=1", [](Player&) { save->active().hp = 0; });
  EXPECT_FALSE(fainted.heard("(fight"));
  EXPECT_TRUE(fainted.heard("THREAT: NONE"));
}

TEST(Stiogost, ResetsSkillsForTenCapacitorsAndNoFewer)
{
  for (int owned : {9, 10}) {
    static int capacitors;
    capacitors = owned;
    Call call("r88", "q87", [](Player&) {
      save->Mitem[capacitor] = capacitors;
      save->PlayerLv = 20, save->TS_Points = 7, save->KeplarSkill[3] = 1;
    });
    bool isReset = owned == 10;
    EXPECT_EQ(save->Mitem[capacitor], isReset ? 0 : 9);
    EXPECT_EQ(save->KeplarSkill[3], !isReset);
    EXPECT_EQ(save->TS_Points, isReset ? 60 : 7);
    EXPECT_EQ(call.heard("60 points"), isReset);
  }
}

}
