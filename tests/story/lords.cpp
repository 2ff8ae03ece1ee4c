// What the lords of dungeons do within one visit, which the explorer does not stay for.
#include "battle/screen/room.h"
#include "data/rooms/battle.h"
#include "data/sources.h"
#include "frame/unclaimed.h"
#include "state/files.h"
#include "state/inventory.h"
#include "story/visiting.h"
#include "town/deals.h"
#include "world/dungeon/floor.h"
#include "world/ripples.h"
#include "world/wild_finds.h"

#include <gtest/gtest.h>

namespace {
using namespace story;

constexpr int cod = 629, oneBlade = 576, chaoticMaster = 2044;
// Starts at 1, as the answers are counted from 1 when they are given.
enum Answer { first = 1, second };

// The usual preparation: every quest that these lords ask about is far enough, and the medal is
// owned.
void afterTheStory()
{
  ultimateOrganism = 45, ogreHunter = 3, loveLetter = 5, cunningCod = 4;
  save->medal[chaoticMaster] = 1;
}

bool isCleared() { return exists<obj_Dungeon_Complete_HUD>(); }

struct Climber : Player {
  std::string asked; // the first answer to the last question
  std::string foe;
  bool wins = true;

  // Charms and quests are set before the arrival, so the lord finds them in place when his story
  // begins.
  Climber(Id dungeon, int charms, void (*prepare)() = afterTheStory) : Player(room_Credits)
  {
    save->textSpeed = 3;
    save->active() = wildOpponent(3, 50);
    for (int i = 0; i < charms; i++) scr_itempick(dungeonCharm);
    prepare();
    visiting::arriveAt(InDungeon{dungeon});
    wait(2);
  }

  // Until the Keplar is free again, or data waits to be taken.
  void talk(Answer answer)
  {
    wait(8);
    // Emptied for each talk, so an old question cannot pass for a new one. The foe is kept from
    // talk to talk.
    asked.clear();
    tap(*oldest<Actor>());
    EXPECT_TRUE(waitUntil([&] { return !goOn(answer); }, 3000));
  }

  // Does the next thing that is due and tells whether there may be more. With nothing to read or
  // decide, it goes on only while a cinematic runs and neither data nor a cleared floor has
  // appeared.
  bool goOn(Answer answer)
  {
    if (exists<obj_Transition>()) return true;
    if (&stage->room() == &room_Battle) decideFight();
    else if (auto* notice = oldest<obj_Notice>()) notice->remove();
    else if (auto* text = oldest<obj_Text>()) read(*text, answer);
    else return exists<obj_Cinematic_CTRL>() && !exists<obj_Data_Drop_Map>() && !isCleared();
    return true;
  }

  void read(obj_Text& text, Answer answer)
  {
    // A later question replaces an earlier one, so the last one of the talk remains.
    if (text.line.isQuestion()) asked = text.line.answers[0];
    visiting::readOn(*this, answer);
  }

  // Notes the opponent as one line, such as "Mekix 80, trained by 1500000", and then ends the
  // battle with the result that the test has chosen.
  void decideFight()
  {
    const Creature& opponent = session->battle->opponent;
    foe = opponent.VekkName + " " + std::to_string(opponent.level) + ", trained by " +
          std::to_string(long(opponent.hpTRAIN));
    session->Win = wins;
    battle::leaveBattle();
  }
};

bool owns(const Save& game, Id species) { return std::ranges::count(game.slot, species, &Creature::vekk) > 0; }

TEST(Lords, FightAgainAfterALossAndClearTheirFloorWhenBeaten)
{
  const std::pair<Id, const char*> cases[] = {{200, "Haezrire: One-Blade Mode 100, trained by 6500000"},
                                              {201, "Mekix 80, trained by 1500000"},
                                              {202, "Shosturk 80, trained by 1500000"},
                                              {204, "Naiplova 80, trained by 1600000"},
                                              {205, "Kruhyx 80, trained by 1600000"},
                                              {206, "Steknehek 80, trained by 1600000"},
                                              {208, "Kraiszire 80, trained by 1600000"}};
  for (auto [dungeon, foe] : cases) {
    SCOPED_TRACE(foe);
    Climber climber(dungeon, 0);
    // The first fight is lost on purpose. The floor must stay open and the lord must be ready to
    // fight again.
    climber.wins = false;
    climber.talk(first);
    EXPECT_EQ(climber.foe, foe);
    climber.wait(40);
    EXPECT_FALSE(isCleared());

    climber.wins = true;
    climber.talk(first);
    EXPECT_TRUE(isCleared());
    EXPECT_FALSE(oldest<Actor>()->awaitsTap());
    // The comparison counts as a number: 1 blade in dungeon 200 and 0 in all the others.
    EXPECT_EQ(save->Mitem[oneBlade], dungeon == Id(200));
    EXPECT_EQ(save->Mitem[cod], 0);
    climber.wait(20);
    climber.accept();
    EXPECT_TRUE(climber.waitFor(room_MainRoom));
  }
}

TEST(Lords, AWinIsKeptWhenTheGameIsClosedDuringTheirLastWords)
{
  // Each case starts one step before the win and names what has to be in the save after it, such
  // as quest[65] going from 21 to 22.
  const struct {
    Id dungeon;
    void (*prepare)();
    bool (*isKept)(const Save&);
  } cases[] = {{204, [] { ultimateOrganism = 21; }, [](const Save& game) { return game.quest[65] == 22; }},
               {206, [] { ultimateOrganism = 29; }, [](const Save& game) { return game.quest[65] == 30; }},
               {201, [] { loveLetter = 4; }, [](const Save& game) { return game.quest[84] == 5; }},
               {200, [] { ogreHunter = 2; }, [](const Save& game) { return game.Mitem[oneBlade] == 1; }}};
  for (const auto& [dungeon, prepare, isKept] : cases) {
    SCOPED_TRACE(dungeon.whole());
    Climber climber(dungeon, 0, prepare);
    climber.wait(8);
    climber.tap(*oldest<Actor>());
    // Plays on until the foe is noted, which means that the fight has been decided, but no
    // further.
    ASSERT_TRUE(climber.waitUntil([&] { return !climber.goOn(first) || !climber.foe.empty(); }));
    ASSERT_TRUE(climber.waitUntil([] { return exists<obj_Text>(); }));
    // Before each step through the last words, a game closed at that moment would already have to
    // hold the win.
    for (; climber.goOn(first); climber.wait(10)) ASSERT_TRUE(isKept(*Unclaimed::addedTo(*save)));
    EXPECT_TRUE(isCleared());
  }
}

TEST(Lords, OfferTheirDataOnceAVisitToThoseWhoHaveEarnedItAndCanPay)
{
  // The pairs show both limits: 10 charms are enough in 201 and 9 are not, and 208 asks for 20.
  // Quests count as well: in 206 the value 29 is too early and 30 is enough.
  const struct {
    Id dungeon;
    int charms;
    void (*prepare)();
    bool trades;
  } cases[] = {{201, 10, afterTheStory, true},
               {201, 9, afterTheStory, false},
               {201, 10, [] { loveLetter = 4; }, false},
               {206, 10, [] { ultimateOrganism = 29; }, false},
               {206, 10, [] { ultimateOrganism = 30; }, true},
               {208, 20, afterTheStory, true},
               {208, 19, afterTheStory, false},
               {208, 20, [] { ultimateOrganism = 45; }, false}};
  for (const auto& [dungeon, charms, prepare, trades] : cases) {
    SCOPED_TRACE(testing::Message() << dungeon.whole() << " with " << charms);
    Climber climber(dungeon, charms, prepare);
    climber.talk(second);
    EXPECT_EQ(climber.asked.ends_with(" Data"), trades) << climber.asked;
    // The trade was declined a moment ago, so the second talk of the same visit offers the fight,
    // known by its "(Lv.", and not the data. Saying no costs no charms.
    climber.talk(second);
    EXPECT_NE(climber.asked.find("(Lv."), std::string::npos) << climber.asked;
    EXPECT_EQ(save->Mitem[dungeonCharm], charms);
  }
}

TEST(Lords, NeverKeepTheCharmsWithoutGivingTheData)
{
  {
    Climber full(208, 20);
    // With every place taken there is no room for the data, so the trade must not take a single
    // charm.
    for (Creature& place : save->slot) place = wildOpponent(3, 50);
    full.talk(first);
    EXPECT_EQ(save->Mitem[dungeonCharm], 20);
    EXPECT_FALSE(exists<obj_Data_Drop_Map>());
  }
  Climber climber(208, 21);
  session->isPlaying = true;
  climber.talk(first);
  EXPECT_EQ(save->Mitem[dungeonCharm], 1);
  EXPECT_FALSE(isCleared());
  // The charms are paid, but the data still lies on the floor. A game closed now gets all 21
  // charms back and no creature, so the trade is undone as a whole.
  const auto closedTooSoon = Unclaimed::addedTo(*save);
  EXPECT_EQ(closedTooSoon->Mitem[dungeonCharm], 21);
  EXPECT_FALSE(owns(*closedTooSoon, 778));

  climber.press(Key::E);
  EXPECT_TRUE(climber.waitUntil(isCleared));
  // Read from the file this time: once the data is taken, the payment and the creature must be
  // saved together.
  const auto closedLater = files::readSave(files::saveName(0));
  EXPECT_EQ(closedLater->Mitem[dungeonCharm], 1);
  EXPECT_TRUE(owns(*closedLater, 778));
}

TEST(Lords, TwoLeaderSkillsComeFromTheirTrade)
{
  // Nobody can lend the skill before the trade. Once the data is taken, donorFor names a place
  // other than 0, and the creature there has level 50.
  for (auto [dungeon, skill] : {std::pair{201, 45}, {202, 63}}) {
    Climber climber(dungeon, 10);
    EXPECT_EQ(donorFor(skill), 0);
    climber.talk(first);
    ASSERT_TRUE(climber.tap<obj_Data_Drop_Map>());
    ASSERT_NE(donorFor(skill), 0);
    EXPECT_EQ(save->slot[donorFor(skill)].level, 50);
  }
}

TEST(Lords, TheCodJumpsOnlyForThoseWhomShosturkHasTaught)
{
  constexpr int longestPause = 150;
  {
    Climber untaught(202, 0, [] { cunningCod = 2; });
    // Four times the longest pause, 600 in all, so that mere bad luck cannot explain the silence.
    EXPECT_FALSE(untaught.waitUntil([] { return exists<obj_Ripple>(); }, 4 * longestPause));
  }
  Climber climber(202, 0);
  // The fight is declined, since a win would clear the floor and end the visit before the fishing.
  climber.talk(second);
  for (int caught = 1; caught <= 3; caught++) {
    ASSERT_TRUE(climber.waitUntil([] { return exists<obj_Ripple>(); }, longestPause));
    // The third one is caught with the key, to show that it works as well as a tap.
    if (caught == 3) climber.press(Key::Space);
    else ASSERT_TRUE(climber.tap<obj_Ripple>());
    EXPECT_EQ(save->Mitem[cod], caught);
  }
  EXPECT_FALSE(isCleared());
}

}
