#include "data/sources.h"
#include "frame/saving.h"
#include "modes/board.h"
#include "modes/contender.h"
#include "modes/gauntlet.h"
#include "state/growth.h"
#include "state/medals.h"

#include <map>
#include <set>

using namespace battle;

namespace {

std::map<int, int> timesOffered(int boards)
{
  std::map<int, int> times;
  for (int i = 0; i < boards; i++) {
    drawBoardAnew();
    for (int tier = 1; tier <= tierCount; tier++) {
      const auto& pair = save->Chal_Lv[size_t(tier - 1)];
      EXPECT_NE(pair[1], pair[2]);
      for (int id : pair) {
        EXPECT_EQ(findChallenge(id)->tier, tier);
        times[id]++;
      }
    }
  }
  return times;
}

std::optional<Creature> admittedTo(const Challenge& challenge)
{
  for (const Species& species : allSpecies()) {
    Creature creature = challengeOpponent(species.id, 100);
    creature.hpTRAIN = 5000;
    recompute(creature);
    if (species.id >= 1 && challenge.admits(creature)) return creature;
  }
  return {};
}

bool showsResult() { return exists<obj_Win_Lose_HUD>(); }

}

TEST(Challenges, TheTableHoldsTogether)
{
  constexpr std::pair<int, int> levelsOfTier[] = {{4, 30}, {16, 60}, {50, 75}, {60, 70}, {70, 100}};
  std::set<int> ids;
  for (const Challenge& challenge : allChallenges()) {
    SCOPED_TRACE(challenge.title);
    EXPECT_TRUE(ids.insert(challenge.id).second) << "another one has its number";
    EXPECT_GT(challenge.reward, challenge.fee);
    EXPECT_FALSE(challenge.foes.empty());
    EXPECT_EQ(challenge.shapes().size(), challenge.foes.size());
    for (const Challenge::Foe& foe : challenge.foes) {
      const Species* species = findSpecies(foe.species);
      ASSERT_TRUE(species) << "there is no species " << foe.species;
      auto [least, most] = levelsOfTier[challenge.tier - 1];
      EXPECT_TRUE(foe.level >= least && foe.level <= most);
      if (auto* family = std::get_if<Family>(&challenge.series)) { EXPECT_EQ(species->family, *family); }
      if (auto* element = std::get_if<Element>(&challenge.series)) {
        EXPECT_GE(elementSign(species->element, *element), 0);
      }
    }
  }
}

TEST(Challenges, TheBoardOffersAllThatAreUnlockedAndNoOthers)
{
  Player player(Room::nothing());
  auto expectAllUnlocked = [](const std::map<int, int>& offered) {
    for (const Challenge& challenge : allChallenges())
      EXPECT_EQ(offered.contains(challenge.id), !challenge.isLocked()) << challenge.title;
  };
  expectAllUnlocked(timesOffered(600));
  EXPECT_EQ(challengesOnOffer().size(), 8u);

  for (int quest : {1, 15, 17, 27, 62, 76, 91}) save->quest_finished[quest] = true;
  for (int medal : {16, 129, 130}) save->medal[medal] = true;
  save->EnemiesDefeated = 10'000, save->quest[65] = 30;
  auto late = timesOffered(3000);
  expectAllUnlocked(late);
  EXPECT_EQ(challengesOnOffer().size(), 10u);
  int ofSmallGroup = 0;
  for (auto [id, times] : late)
    if (id >= 118 && findChallenge(id)->tier == 4) ofSmallGroup += times;
  EXPECT_NEAR(ofSmallGroup, 6000 / 3, 120); // a third, though they are 10 of 35
}

TEST(Challenges, TheStoryDoesNotWaitForLuck)
{
  Player player(Room::nothing());
  auto missing = [](const MedalWish& wish) {
    std::set<int> medals(wish.medals.begin(), wish.medals.end());
    for (int boards = 0; boards < 2; boards++) {
      drawBoardAnew();
      for (const Challenge* card : challengesOnOffer()) medals.erase(card->id);
    }
    return medals;
  };
  quests::acornSecret.close(), quests::littleAdmirer.close();
  EXPECT_EQ(missing(wishes::mioxfires), std::set<int>());
  EXPECT_TRUE(hasBoardWishes());
  quests::underYourFeet.close();
  quests::bossesReturn = 22, save->EnemiesDefeated = 1000;
  EXPECT_EQ(missing(wishes::hutells), std::set<int>());
  for (int medal : wishes::ofTheDark) save->medal[medal] = true;
  EXPECT_FALSE(hasBoardWishes());
}

TEST(Challenges, TheBoardIsDrawnWhenItsTimeIsUpOrItHasAGap)
{
  Player player;
  auto first = challengesOnOffer();
  save->DesafioTimer = 2;
  player.wait();
  EXPECT_EQ(challengesOnOffer(), first);
  player.wait();
  EXPECT_NE(challengesOnOffer(), first);
  save->Chal_Lv[2][1] = 13;
  player.wait();
  EXPECT_TRUE(findChallenge(save->Chal_Lv[2][1]));
}

TEST(Challenges, ACardSaysWhyNotBeforeItTakesTheFee)
{
  const struct {
    int id;
    void (*change)(Creature&);
    double money;
    std::string_view says; // empty: it starts
  } cases[] = {{1, [](Creature& c) { c.hp = 10; }, 0, "can hardly stand"},
               {1, [](Creature& c) { c.vekk = 0.1; }, 350, "egg"},
               {1, [](Creature&) {}, 349, "1 more"},
               {1, [](Creature& c) { c.hp = 11; }, 350, ""},
               {12, [](Creature&) {}, 0, "Baby II-level only"},
               {87, [](Creature& c) { c.ElemAttribute = int(Element::Wind); }, 11800, "No Wind"},
               {124, [](Creature& c) { c.Friendship = 11; }, 1890, "Low Friendship"},
               {124, [](Creature& c) { c.Friendship = 10; }, 1890, ""},
               {129, [](Creature& c) { c.hpTRAIN = 499; }, 5980, "500+"},
               {129, [](Creature& c) { c.hpTRAIN = 500; }, 5980, ""}};
  for (auto& row : cases) {
    SCOPED_TRACE(row.id);
    Contender player(room_Select_Challenge);
    row.change(save->active());
    save->Money = row.money;
    bool starts = row.says.empty();
    EXPECT_EQ(startGauntlet(*findChallenge(row.id)), starts);
    EXPECT_NE(player.warning().find(row.says), std::string::npos);
    EXPECT_EQ(save->Money, starts ? 0 : row.money);
    EXPECT_EQ(bool(session->gauntlet), starts);
  }
}

struct EveryGauntlet : testing::TestWithParam<int> {};
INSTANTIATE_TEST_SUITE_P(OfTier, EveryGauntlet, testing::Range(1, tierCount + 1));

TEST_P(EveryGauntlet, LeadsToItsRewardAndMedal)
{
  Contender player(room_Select_Challenge);
  for (const Challenge& challenge : allChallenges()) {
    if (challenge.tier != GetParam()) continue;
    SCOPED_TRACE(challenge.title);
    auto creature = admittedTo(challenge);
    ASSERT_TRUE(creature);
    save->active() = *creature;
    double money = save->Money;
    int laurels = save->Mitem[challengePrize], wins = save->EnemiesDefeated;
    ASSERT_TRUE(startGauntlet(challenge));
    ASSERT_TRUE(player.waitFor(room_Battle));
    for (const Challenge::Foe& foe : challenge.foes) {
      ASSERT_FALSE(showsResult());
      ASSERT_EQ(session->battle->opponent.vekk, foe.species);
      ASSERT_EQ(player.foe().level, foe.level);
      player.knockOut(player.foe());
    }
    ASSERT_TRUE(showsResult());
    EXPECT_TRUE(save->medal[challenge.id]);
    EXPECT_EQ(save->Money, money - challenge.fee + challenge.reward);
    EXPECT_EQ(save->Mitem[challengePrize], laurels + 1);
    EXPECT_EQ(save->EnemiesDefeated, wins + int(challenge.foes.size()));
    player.push("Continue");
    ASSERT_TRUE(player.arrivesIn(room_Select_Challenge));
  }
}

TEST(Challenges, WoundsStayAndEachFightTeaches)
{
  Contender player(room_Select_Challenge);
  save->active().level = 20; // young enough to learn from these
  ASSERT_TRUE(startGauntlet(*findChallenge(1)));
  ASSERT_TRUE(player.waitFor(room_Battle));
  player.own().hp = 77;
  player.knockOut(player.foe());
  EXPECT_EQ(player.own().hp, 77);
  EXPECT_EQ(save->active().xp, 25 * 4 * 1.5);
  player.own().hp = 0.5;
  player.knockOut(player.foe());
  EXPECT_EQ(player.own().hp, 1);
  player.knockOut(player.foe());
  EXPECT_EQ(familyPoints(save->active(), Family::Dragon), 3 + 6);
}

TEST(Challenges, WhoeverClosesTheGameAfterTheLastBlowHasWon)
{
  Contender player(room_Select_Challenge);
  session->isPlaying = true;
  save->active().level = 20;
  ASSERT_TRUE(startGauntlet(*findChallenge(16)));
  ASSERT_TRUE(player.waitFor(room_Battle));
  player.foe().hp = 0;
  player.wait(5);
  ASSERT_FALSE(showsResult());
  ASSERT_TRUE(saveOnLeaving());
  auto closed = files::readSave(files::saveName(0));
  ASSERT_TRUE(player.waitUntil(showsResult));
  EXPECT_TRUE(closed->medal[16]);
  EXPECT_EQ(closed->Money, save->Money);
  EXPECT_EQ(closed->active().xp, save->active().xp);
  EXPECT_EQ(closed->EnemiesDefeated, save->EnemiesDefeated);
  EXPECT_EQ(files::readSave(files::saveName(0))->Money, save->Money) << "and once only";
}

TEST(Challenges, RulesHoldInTheirFights)
{
  const struct {
    int id;
    bool (*holds)(Fighter& own, Fighter& foe);
  } cases[] = {
      {115, [](Fighter&, Fighter&) { return fight->field == aquatic; }},
      {119, [](Fighter& own, Fighter& foe) { return own.has(Condition::Burn) && !foe.isIll(); }},
      {123, [](Fighter& own, Fighter&) { return own.has(Condition::Love); }},
      {139, [](Fighter& own, Fighter& foe) { return own.has(Condition::Malware) && foe.has(Condition::Malware); }},
      {32, [](Fighter&, Fighter& foe) { return foe.carries[1] == Condition::Paralysis; }},
      {129, [](Fighter&, Fighter& foe) { return foe.maxHp == (findSpecies(137)->base.hp + 15) * 50 + 15000; }},
      {49, [](Fighter&, Fighter& foe) { return foe.maxHp == (findSpecies(45)->base.hp + 15) * 23 + 103; }}};
  for (auto& row : cases) {
    SCOPED_TRACE(row.id);
    Contender player(room_Select_Challenge);
    save->active() = *admittedTo(*findChallenge(row.id));
    ASSERT_TRUE(startGauntlet(*findChallenge(row.id)));
    ASSERT_TRUE(player.waitFor(room_Battle));
    player.wait(50);
    player.own().cure(), player.foe().cure();
    fight->spread(cold);
    player.wait(2);
    EXPECT_TRUE(row.holds(player.own(), player.foe()));
    player.knockOut(player.foe());
    EXPECT_FALSE(player.own().isIll());
  }
}

TEST(Challenges, MountainsOfHealthMakeGiantsAndFourInARowHoldBack)
{
  auto foeOf = [](int challenge) {
    Contender player(room_Select_Challenge);
    save->active().hpTRAIN = 500; // some admit nobody else
    EXPECT_TRUE(startGauntlet(*findChallenge(challenge)) && player.arrivesIn(room_Battle));
    return std::pair(player.foe().giant, player.foe().might * player.foe().advantage.factor);
  };
  auto [isGiant, might] = foeOf(140);
  auto [isGiantToo, mightOfOneInFour] = foeOf(137);
  EXPECT_TRUE(isGiant && isGiantToo);
  EXPECT_LT(mightOfOneInFour, might / 2);
  double mightOfOther = foeOf(148).second;
  EXPECT_NEAR(mightOfOther / might, findSpecies(769)->might / findSpecies(653)->might, 0.01) << "as among equals";
  EXPECT_TRUE(foeOf(129).first) << "also of low level";
  EXPECT_FALSE(foeOf(93).first);
}

TEST(Challenges, NothingOfAGauntletStaysBehind)
{
  void (*const waysOut[])(Contender&) = {[](Contender& player) {
                                           player.knockOut(player.foe());
                                           player.knockOut(player.own());
                                           player.push("Continue");
                                           EXPECT_TRUE(player.arrivesIn(room_Select_Challenge));
                                         },
                                         [](Contender& player) { // the window closes, and the game is taken up again
                                           EXPECT_TRUE(saveOnLeaving());
                                           EXPECT_TRUE(LoadGame(0));
                                           EXPECT_TRUE(player.arrivesIn(room_MainRoom));
                                         }};
  for (auto leave : waysOut) {
    Contender player(room_Select_Challenge);
    session->isPlaying = true;
    ASSERT_TRUE(startGauntlet(*findChallenge(123)));
    ASSERT_TRUE(player.arrivesIn(room_Battle));
    player.wait(40);
    leave(player);
    EXPECT_FALSE(session->gauntlet);
    EXPECT_FALSE(save->medal[123]);
    EXPECT_EQ(save->Mitem[challengePrize], 0);
    EXPECT_EQ(save->Money, 1'000'000 - 16'000);

    save->active().hp = 100;
    ASSERT_TRUE(startBattle({.opponent = wildOpponent(3, 5)}));
    ASSERT_TRUE(player.arrivesIn(room_Battle));
    player.wait(40);
    EXPECT_FALSE(player.own().isIll());
    player.knockOut(player.foe());
    EXPECT_TRUE(showsResult());
    EXPECT_GT(save->Money, 1'000'000 - 16'000);
  }
}
