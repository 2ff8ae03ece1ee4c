#include "modes/endless.h"

#include "modes/contender.h"
#include "modes/leaderboard.h"
#include "modes/roster.h"

#include <set>

using namespace battle;

TEST(Endless, TheEntranceRefusesBeforeItTakesTheFee)
{
  Contender player(room_Infinity_Mode);
  save->active().hp = save->active().maxhp / 10;
  EXPECT_FALSE(startEndlessRun());
  EXPECT_NE(player.warning(), "");
  save->active().hp++, save->Money = 4999;
  EXPECT_FALSE(startEndlessRun());
  EXPECT_EQ(save->Money, 4999);
  save->Money = 5000;
  EXPECT_TRUE(startEndlessRun());
  EXPECT_EQ(save->Money, 0);
}

TEST(Endless, ARunMeetsEverybodyOnceAndRestsEveryFifteenWaves)
{
  Contender player(room_Infinity_Mode);
  ASSERT_TRUE(startEndlessRun());
  ASSERT_TRUE(player.arrivesIn(room_Battle));
  player.own().hp = 77;
  const int everybody = int(infinityRoster().size());
  std::set<int> met;
  for (int wave = 1; wave <= everybody; wave++) {
    SCOPED_TRACE(wave);
    EXPECT_TRUE(met.insert(session->battle->opponent.vekk.whole()).second);
    EXPECT_EQ(player.foe().carries[0] != Condition::None, wave > 15);
    EXPECT_TRUE(audio->isPlaying(session->endless->BattleMusic));
    double money = save->Money;
    player.foe().hp = 0;
    player.wait();
    auto closedNow = Unclaimed::addedTo(*save);
    EXPECT_EQ(closedNow->Money, money + (wave % 15 ? 0 : 60'000));
    if (int place = placeFor(wave); place > 0) { EXPECT_EQ(closedNow->Leaderboard[place], wave); }
    player.knockOut(player.foe());
    if (wave % 15) continue;
    ASSERT_TRUE(player.arrivesIn(room_Infinity_PitStop));
    EXPECT_EQ(save->Money, money + 4000 * 15);
    EXPECT_GE(save->Mitem[session->endless->gift.item], session->endless->gift.count);
    EXPECT_FALSE(audio->isPlaying(session->endless->BattleMusic));
    EXPECT_TRUE(std::ranges::count(Unclaimed::addedTo(*save)->WinnerName, "Mirela")) << "the score is kept";
    EXPECT_FALSE(std::ranges::count(save->WinnerName, "Mirela"));
    player.wait(60);
    player.push("Go on");
    ASSERT_TRUE(player.arrivesIn(room_Battle));
  }
  EXPECT_EQ(everybody, 159);
  EXPECT_EQ(save->EnemiesDefeated, everybody);
  EXPECT_EQ(player.own().hp, 77);
  EXPECT_EQ(player.foe().level, 85 + everybody / 20); // and it goes on

  player.own().hp = 0; // both fall: that is a defeat
  player.knockOut(player.foe());
  EXPECT_TRUE(exists<obj_Leaderboards_HUD>());
  EXPECT_FALSE(session->endless);
  EXPECT_EQ(save->EnemiesDefeated, everybody);
  EXPECT_EQ(save->WinnerName[1], "Mirela");
  EXPECT_EQ(save->Leaderboard[1], everybody);
}

TEST(Endless, AScoreStandsBelowItsEqualsAndPushesTheLastOneOff)
{
  const struct {
    int waves, place;
  } cases[] = {{0, 0}, {5, 0}, {6, 10}, {22, 8}, {151, 1}};
  for (auto [waves, place] : cases) {
    Contender player(room_Infinity_Mode);
    std::vector<std::string> names(save->WinnerName.begin(), save->WinnerName.end());
    create<obj_Leaderboards_HUD>(0, 0).enter(waves);
    if (place) names.insert(names.begin() + place - 1, "Mirela"), names.pop_back();
    EXPECT_TRUE(std::ranges::equal(names, save->WinnerName)) << waves;
    EXPECT_TRUE(std::ranges::is_sorted(save->Leaderboard, std::greater()));
  }
}
