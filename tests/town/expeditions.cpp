// Hiring a keeper, waiting, and being paid.
#include "town/expeditions.h"

#include "data/rooms/world.h"
#include "frame/saving.h"
#include "frame/transition.h"
#include "player.h"
#include "state/session.h"

#include <gtest/gtest.h>
#include <numeric>
#include <set>

namespace {

using Kinds = ExpeditionKind;

// One row for each kind, so that a single test can play them all. The member pointer picks the
// keeper's state out of the save, and levelAt is the index of its building in BuildingLevel.
struct Keeper {
  ExpeditionKind kind;
  Expedition Save::*state;
  int levelAt, feeAtLevel3, stepsAtLevel3;
};
constexpr Keeper keepers[] = {{Kinds::Logging, &Save::Wood, 0, 3500, 21600},
                              {Kinds::Quarry, &Save::Stone, 1, 3500, 21600},
                              {Kinds::Diving, &Save::Fisher, 3, 3500, 21600},
                              {Kinds::Loot, &Save::Loot, 8, 7000, 41400}};

// Counts pieces over all items, so payment can be checked without knowing which items were found.
int itemsOwned() { return std::accumulate(save->Mitem.begin(), save->Mitem.end(), 0); }

TEST(Expeditions, areHiredWaitedForAndPaidOnceAcrossSaves)
{
  for (const Keeper& keeper : keepers) {
    Player player(room_LogIn_Village);
    session->isPlaying = true;
    save->KeplarName = "Mira";
    // Looks the state up afresh on each call, so it is still the right one after a game has been
    // loaded.
    auto state = [&]() -> Expedition& { return (*save).*keeper.state; };
    save->BuildingLevel[keeper.levelAt] = 3;
    // One coin short: 3499 against a fee of 3500 must be refused and must start nothing. With the
    // coin added, hiring leaves exactly 0.
    save->Money = keeper.feeAtLevel3 - 1;
    EXPECT_FALSE(hire(keeper.kind));
    EXPECT_EQ(progressOf(keeper.kind), Progress::Idle);
    save->Money++;
    ASSERT_TRUE(hire(keeper.kind));
    EXPECT_EQ(save->Money, 0);
    EXPECT_EQ(state().Timer, keeper.stepsAtLevel3);
    openExpedition(keeper.kind);
    EXPECT_FALSE(exists<obj_Expedition_HUD>()) << "nobody is back yet";

    const double rolls[] = {99.9, 80, 64.9, 50, 35, 19.9}; // slots 1, 3 and 6 are paid
    std::ranges::copy(rolls, state().ODD.begin());
    state().Timer = 100;
    // A copy, because the state is blanked next and is used up by the payment, while the amounts
    // are needed for the sum below.
    const Expedition hired = state();
    ASSERT_TRUE(SaveGame());
    // Blanked so that whatever is found after loading can only have come from the file.
    state() = {};
    ASSERT_TRUE(LoadGame(0));
    EXPECT_EQ(timeLeftOf(keeper.kind), "4 seconds");
    // 100 steps are left: after 99 the keeper is still away, and the next step brings him home.
    player.wait(99);
    EXPECT_EQ(progressOf(keeper.kind), Progress::Running);
    player.wait();
    ASSERT_EQ(progressOf(keeper.kind), Progress::Finished);

    // Summed up before the window opens, because opening it already pays. Saving and loading with
    // the window open must neither lose the finds nor pay them twice.
    int owed = itemsOwned() + hired.Quantity[1] + hired.Quantity[3] + hired.Quantity[6];
    openExpedition(keeper.kind);
    ASSERT_TRUE(SaveGame()); // as when the game is closed over the open window
    ASSERT_TRUE(LoadGame(0));
    EXPECT_EQ(progressOf(keeper.kind), Progress::Idle);
    EXPECT_EQ(itemsOwned(), owed);
    // At least, since another slot may have brought the same item.
    EXPECT_GE(save->Mitem[hired.item[6]], hired.Quantity[6]);
  }
}

TEST(Expeditions, theWindowHoldsEverythingUntilAllIsUnpacked)
{
  Player player(room_DinaPlains);
  save->Money = 1000;
  hire(Kinds::Quarry);
  // Ends the trip at once, without waiting out its steps.
  save->Stone.Timer = 0;
  openExpedition(Kinds::Quarry);
  player.wait(20);
  // This early tap must not close the window. Only once the unpacking has had its time does Enter
  // close it and release Chat.
  player.tap<obj_Text_Button>();
  EXPECT_TRUE(exists<obj_Expedition_HUD>() && session->Chat);
  player.wait(60);
  player.press(Key::Enter);
  player.wait(5);
  EXPECT_FALSE(exists<obj_Expedition_HUD>() || session->Chat);
}

TEST(Expeditions, levelsWidenTheAmountsAndLowerTheRolls)
{
  // keeper is an index into keepers, least and most bound the amount in the slot, and rolls stay
  // below cap. Logging's slot 1, for example, goes from 3 to 8 at level 1 and from 3 to 10 at
  // level 2.
  struct Case {
    size_t keeper;
    int level, slot, least, most, cap;
  };
  constexpr Case cases[] = {{0, 1, 1, 3, 8, 100}, {0, 2, 1, 3, 10, 100}, {1, 2, 1, 3, 10, 85}, {1, 2, 6, 1, 1, 90},
                            {2, 3, 6, 1, 2, 80},  {2, 4, 4, 2, 9, 60},   {3, 4, 1, 1, 1, 100}, {3, 3, 5, 1, 1, 90}};
  Player player;
  for (const Case& c : cases) {
    const Keeper& keeper = keepers[c.keeper];
    save->BuildingLevel[keeper.levelAt] = c.level;
    std::set<int> amounts, items;
    double highest = 0;
    for (int i = 0; i < 400; i++) {
      // Refilled each round, because each hiring takes its fee.
      save->Money = 8000;
      hire(keeper.kind);
      const Expedition& away = (*save).*keeper.state;
      amounts.insert(away.Quantity[c.slot]);
      items.insert(away.item[c.slot]);
      highest = std::max(highest, away.ODD[c.slot]);
    }
    std::span<const int> list = expeditionFinds(keeper.kind, c.slot);
    // With 400 tries each item of the list should turn up, and none from outside it.
    EXPECT_EQ(items, std::set<int>(list.begin(), list.end()));
    EXPECT_EQ(std::pair(*amounts.begin(), *amounts.rbegin()), std::pair(c.least, c.most));
    // The highest roll must come within 3 of the cap. If rolls below 100 are spread evenly, 400 of
    // them all miss that strip about five times in a million.
    EXPECT_TRUE(highest < c.cap && highest > c.cap - 3) << highest << " of " << c.cap;
  }
}

TEST(Expeditions, theVillageCallsBackWhoeverHasNothingToBring)
{
  Player player;
  save->Money = 1000;
  hire(Kinds::Logging);
  // Set by hand and never hired, so this trip has no finds. Entering the village must end it and
  // leave the hired one running.
  save->Loot.Ongoing = true, save->Loot.Timer = 5000;
  RoomTransition(Curtain::Menu, room_LogIn_Village);
  ASSERT_TRUE(player.waitFor(room_LogIn_Village));
  EXPECT_FALSE(save->Loot.Ongoing || save->Loot.Timer);
  EXPECT_EQ(progressOf(Kinds::Logging), Progress::Running);
}

}
