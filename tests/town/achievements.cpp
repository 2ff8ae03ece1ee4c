/*
 * Checks that achievements are won at the right moment and that their banners behave. A deed is
 * first judged by itself, then recorded as won in the save, and a banner tells the player; the
 * tests look at these stages separately, so that a deed may be done or a medal won while no banner
 * is up. Tests that play the game build a Player first and then change the save, session or stage
 * that it works on. After a change they wait some steps, since wins and banners come as the game
 * runs.
 */
#include "town/achievements.h"

#include "art/items/item.h"
#include "battle/screen/room.h"
#include "data/rooms/battle.h"
#include "data/rooms/menus.h"
#include "data/rooms/story.h"
#include "data/rooms/town.h"
#include "data/rooms/world.h"
#include "frame/dialogue.h"
#include "pet/hud.h"
#include "player.h"
#include "state/fields.h"
#include "world/dungeon/dungeons.h"
#include "world/dungeon/events.h"
#include "world/dungeon/run.h"
#include "world/map.h"
#include "world/wild_finds.h"

#include <gtest/gtest.h>
#include <set>

namespace {

// Reads the record of wins, not the deeds. As a set it compares with a literal such as {24}
// whatever the order of the list.
std::set<int> won()
{
  std::set<int> ids;
  for (const Achievement& achievement : allAchievements())
    if (achievement.isWon()) ids.insert(achievement.id);
  return ids;
}

// Asks the deed's own condition, so it can turn true before a win is recorded. The id must be in
// the list, because the result of the search is dereferenced at once.
bool isDone(int id) { return std::ranges::find(allAchievements(), id, &Achievement::id)->deed.isDone(); }

void standIn(Id dungeon, const Room& room)
{
  // The new run is in place before the room is entered, so the room finds it from its first
  // moment. Fields other than the dungeon's number keep their defaults.
  session->dungeon = std::make_shared<DungeonRun>(DungeonRun{.D_DungID = dungeon});
  stage->enter(room);
}

}

TEST(Achievements, EachHasItsPlaceAndAnEmblem)
{
  std::set<int> ids;
  for (const Achievement& achievement : allAchievements()) {
    // insert gives false in second when the number is already in the set.
    EXPECT_TRUE(ids.insert(achievement.id).second) << achievement.name << " has the number of another one";
    EXPECT_TRUE(art::canDrawItem(achievement.emblem)) << achievement.emblem;
  }
}

TEST(Achievements, ThoseDueTogetherPopUpOneAfterAnotherAndOnlyOnce)
{
  Player player;
  guideSays("Wait for it.");
  // These three make achievements 1, 2 and 3 due in the same step, while the guide is still
  // talking.
  save->quest_finished[17] = save->quest_finished[48] = save->quest_finished[65] = true;
  player.wait(5);
  EXPECT_EQ(won(), std::set<int>{});
  oldest<obj_Text>()->remove();
  for (int id : {1, 2, 3}) {
    // The medal of achievement id lies at 1999 + id, so number 1 is at 2000. The assertion ends
    // the test before a missing banner could be dereferenced.
    ASSERT_TRUE(player.waitUntil([&] { return save->medal[1999 + id]; }, 130));
    EXPECT_EQ(count<obj_PopUp_Achievement>(), 1);
    EXPECT_EQ(oldest<obj_PopUp_Achievement>()->ID, id);
    // The numbers run from 1, so the count of wins equals the latest id: with banner 2 up, exactly
    // two are won and the third still waits.
    EXPECT_EQ(int(won().size()), id);
  }
  player.wait(130);
  EXPECT_FALSE(exists<obj_PopUp_Achievement>());
}

TEST(Achievements, ABannerLeavesTheWaysFromHomeFreeAndElsewhereTakesItsOwnTap)
{
  for (int step : {4, 40}) { // it slides by, it hangs
    Player player;
    create<obj_PopUp_Achievement>(0, 0);
    player.wait(step);
    player.tap(*homeWay(room_Loja));
    EXPECT_TRUE(player.waitFor(room_Loja)) << step;
  }

  Player player{room_Credits};
  create<obj_PopUp_Achievement>(0, 0);
  player.wait(40);
  const Box banner = oldest<obj_PopUp_Achievement>()->box();
  int taps = 0;
  // The button shares the banner's top left corner, so a tap 20 to the right and 20 down lies on
  // both.
  textButton({int(banner.left), int(banner.top), 90, 40}, "Below", art::Blue, [&] { taps++; })();
  player.wait();
  player.tap(banner.left + 20, banner.top + 20);
  // The first tap is used up by the banner, which goes away; the same tap again then reaches the
  // button.
  EXPECT_EQ(taps, 0);
  EXPECT_FALSE(exists<obj_PopUp_Achievement>());
  player.tap(banner.left + 20, banner.top + 20);
  EXPECT_EQ(taps, 1);
}

TEST(Achievements, ComeWithTheirDeedAndNotBefore)
{
  const struct {
    int id;
    void (*deed)(int whole); // 0: it falls just short
  } cases[] = {{4, [](int whole) { save->PeixesPescados = 999 + whole; }},
               {23, [](int whole) { collect(221 + whole, 1, 100, 100); }},
               {24, [](int whole) { save->NPC_count = 9 + whole; }},
               {25, [](int whole) { save->City_NPC_count = 19 + whole; }},
               {29, [](int whole) { save->quest[48] = 11 + whole, standIn(7, room_Ancient_Domain_Bottom); }},
               {35, [](int whole) { save->quest[48] = 24 + whole, standIn(20.5, room_Holgek_Chamber); }},
               {41, [](int whole) { save->quest[65] = 9 + whole, standIn(14, room_Processor_Domain_Final_Floor); }}};
  // Each row runs with 0 and with 1 added. Number 4 stands at 999 and must not be done, then at
  // 1000 and must be. A new Player for each run keeps one deed from helping the next.
  for (auto& row : cases)
    for (int whole : {0, 1}) {
      Player player;
      row.deed(whole);
      player.wait(2);
      EXPECT_EQ(isDone(row.id), bool(whole)) << row.id;
    }
}

TEST(Achievements, SixteenComeWithTheLastPanelOfADungeonAndAllButOneNeedAWin)
{
  const struct {
    int id;
    Id dungeon;
  } cases[] = {{26, 17},  {27, 0},   {28, 10},  {30, 9},   {31, 3},   {32, 11},  {33, 15},  {34, 13},
               {36, 201}, {37, 200}, {39, 202}, {40, 203}, {42, 204}, {43, 205}, {44, 206}, {45, 208}};
  for (auto [id, dungeon] : cases)
    for (bool isWon : {false, true}) {
      Player player(room_Credits);
      int top = dungeonWith(dungeon).floors;
      // Both floor numbers are the dungeon's last, so the floor cleared below ends the run.
      dungeonRun() = {dungeon, top, top};
      session->Win = isWon;
      EXPECT_FALSE(isDone(id)) << id;
      clearFloor();
      // Without a win only number 40 is done; with one, each row is.
      EXPECT_EQ(isDone(id), isWon || id == 40) << id;
    }
}

TEST(Achievements, ALongVisitWinsAnExplorersMedal)
{
  Player player;
  for (const MapRow& map : maps()) {
    if (!map.isHunted()) continue;
    stage->enter(*map.room);
    player.wait();
    // Banners take turns, so one left over from the map before could hold back this map's medal.
    for (auto& shown : all<obj_PopUp_Achievement>()) shown.remove();
    size_t before = won().size();
    // Shortens the visit to 5 steps: after 3 nothing new may be won, and after 4 more the time is
    // up.
    oldest<obj_EVENT_CTRL>()->ExpeditionTimer = 5;
    player.wait(3);
    EXPECT_EQ(won().size(), before);
    player.wait(4);
  }
  EXPECT_GE(won().size(), 19u);
}

TEST(Achievements, FightsNeitherCountForAVisitNorAreDisturbed)
{
  Player player(room_Village_Origins);
  save->active() = challengeOpponent(3, 50);
  ASSERT_TRUE(startBattle({.opponent = wildOpponent(3, 1)}));
  int left = oldest<obj_EVENT_CTRL>()->ExpeditionTimer;
  ASSERT_TRUE(player.waitFor(room_Battle));
  // Enough for achievement 24, which must stay unannounced and unrecorded for the whole fight.
  save->NPC_count = 10;
  player.wait(200);
  EXPECT_EQ(won(), std::set<int>{});
  battle::leaveBattle();
  ASSERT_TRUE(player.waitFor(room_Village_Origins));
  // The 200 steps in battle must not count. From 3000 the timer would have to come back between
  // 2982 and 2986, not near 2800.
  EXPECT_NEAR(oldest<obj_EVENT_CTRL>()->ExpeditionTimer, left - 16, 2); // the curtain's time
  EXPECT_TRUE(player.waitUntil([] { return won() == std::set{24}; }, 40));
}

TEST(Achievements, ABannerThatNobodySawComesAfterLoading)
{
  std::string file;
  {
    Player player(room_EndGameCredits); // where no banner disturbs
    save->NPC_count = 10;
    player.wait(2);
    EXPECT_EQ(won(), std::set{24});
    // Written while the medal is won but its banner still unshown; the file has to carry both
    // facts over to the next Player.
    file = saveSchema.write(&*save);
  }
  Player player;
  saveSchema.read(file, &*save);
  player.wait(2);
  ASSERT_TRUE(exists<obj_PopUp_Achievement>());
  EXPECT_EQ(oldest<obj_PopUp_Achievement>()->ID, 24);
  player.wait(130);
  EXPECT_FALSE(exists<obj_PopUp_Achievement>()) << "once is enough";
}
