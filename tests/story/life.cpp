// Characters live through what their function says, whatever the player and the room do to them.
#include "battle/screen/room.h"
#include "data/rooms/battle.h"
#include "data/rooms/world.h"
#include "frame/popups.h"
#include "story/visiting.h"
#include "witness.h"

#include <gtest/gtest.h>

namespace {
using namespace story;

// The same number stands in the answer "Give ({21}/5)", where the text puts the amount owned in
// its place.
constexpr int stalk = 21;
const Quest quest{2999};
const Opponent jybun5{.species = 33, .level = 5, .boost = 2};

// Wants five stalks, then a fight that it loses, and moves to the city.
Life jybun(Actor& body)
{
  Npc me(body, 23);
  if (quest == 0) me.look("d33_lose");
  while (co_await me.tapped()) {
    if (quest == 0) {
      // The first answer counts as yes. With the second one the talk ends and he waits for the
      // next tap.
      if (!co_await me.say<2>("Hungry!", "{name}, give me five!", Choice{"Give ({21}/5)", "Later"})) continue;
      // With too few stalks this fails and quest stays 0, so the next tap starts with the same
      // request.
      if (!me.handOver(Goods{5, stalk})) {
        co_await me.say<1>("That is not five!");
        continue;
      }
      // Set as soon as the stalks are gone, before the question about the fight. Whoever declines
      // or loses is not asked for stalks again.
      quest = 2;
    }
    if (!co_await me.say<1>(Pose{"d33_win", 0.15}, "Full, and angry!", Duel{jybun5, "No, thanks..."})) continue;
    // Only a win leaves the loop here. After a loss quest is still 2, so the next tap leads
    // straight to the question about the fight.
    if (co_await me.battle(jybun5)) break;
    co_await me.say<1>("Ha!");
  }
  me.look("d33_idle");
  co_await me.say<1>("Oof.");
  // Set after the last words, so a game closed while they are read still has quest at 2, though
  // the fight is won.
  quest = 4;
  me.join(Town::City);
}

// Puts one giver who lives by jybun into an empty room. The short wait lets him reach the point
// where he listens for a tap.
struct Story : testing::Test {
  Player player{room_Empty};
  obj_Vekk_QUEST_NPC& giver = create<obj_Vekk_QUEST_NPC>(200, 200);

  Story()
  {
    save->KeplarName = "Mia";
    save->active() = wildOpponent(3, 20);
    giver.live(jybun);
    player.wait(10);
  }
  static std::string heard() { return exists<obj_Text>() ? oldest<obj_Text>()->line.message : ""; }
  // The wait before the tap matters: right after a line has closed, a tap on somebody is not
  // heard.
  void tap() { player.wait(6), player.tap(giver), player.wait(2); }
  void read() // up to a question or the end
  {
    // The condition does the tapping itself. It looks for a question first, so reading on never
    // gives an answer by accident.
    player.waitUntil([&] {
      if (!exists<obj_Text>() || oldest<obj_Text>()->waitsForAnswer()) return true;
      player.tap(20, 20);
      return false;
    });
  }
  void answer(int number) // from 1
  {
    read();
    ASSERT_TRUE(visiting::giveAnswer(player, number)) << "nobody asks";
  }
  // Nobody really fights: the result is put into the session before the battle is left, and the
  // story then reads it back in the first room.
  void fight(bool isWon)
  {
    ASSERT_TRUE(player.waitFor(room_Battle));
    session->Win = isWon;
    player.wait(40);
    battle::leaveBattle();
    ASSERT_TRUE(player.waitFor(room_Empty));
    player.wait(40);
  }
};

TEST_F(Story, GoesFromFirstWordToReward)
{
  EXPECT_EQ(giver.sprite, pictureCalled("d33_lose"));
  tap();
  read();
  EXPECT_EQ(heard(), "Mia, give me five!");
  EXPECT_EQ(oldest<obj_Text>()->line.answers[0], "Give (0/5)");
  answer(2);
  EXPECT_FALSE(exists<obj_Text>());

  tap();
  answer(1);
  EXPECT_EQ(heard(), "That is not five!");
  read();
  EXPECT_EQ(quest, 0);

  // He takes five of the six, so one is left.
  save->Mitem[stalk] = 6;
  tap();
  answer(1);
  EXPECT_EQ(save->Mitem[stalk], 1);
  EXPECT_EQ(heard(), "Full, and angry!"); // without a gap after the answer
  EXPECT_EQ(giver.sprite, pictureCalled("d33_win"));
  // A popup lies in front of the line, so the answer has to wait until it is gone.
  player.waitUntil([] { return !exists<Popup>(); });
  answer(1);
  fight(false);
  EXPECT_EQ(heard(), "Ha!");
  read();
  tap();
  answer(1);
  fight(true);
  EXPECT_EQ(heard(), "Oof.");
  read();
  player.wait(3);
  EXPECT_EQ(quest, 4);
  EXPECT_EQ(save->City_NPC_count, 1);
  EXPECT_TRUE(player.waitUntil([] { return !exists<obj_Vekk_QUEST_NPC>(); }, 60));
  EXPECT_FALSE(stage->scene().persistent); // it was kept for the fights only
}

TEST_F(Story, ListensOnlyWhenNothingElseGoesOn)
{
  auto staysSilent = [&](const char* why) {
    player.tap(giver);
    player.wait(2);
    EXPECT_FALSE(exists<obj_Text>()) << why;
  };
  session->Chat = true;
  staysSilent("a window is open");
  session->Chat = false;
  tell("Wait", "a moment");
  player.wait(8);
  staysSilent("a notice lies in front");
  player.waitUntil([] { return !exists<Popup>(); });
  // The first tap on the giver only closes this line. The second comes right after it and the
  // third ten steps later, and both are still too early to start a talk.
  NewTextBox({.message = "Somebody else speaks"});
  player.wait(40);
  staysSilent("this tap closes the line");
  staysSilent("the last line was closed just now");
  player.wait(10);
  staysSilent("a hand that still reads taps on at the same place");
  player.wait(10);
  // Press and release are both on the giver, so it is the way in between that spoils the tap.
  player.press(200, 180);
  player.move(20, 20);
  player.release(200, 180);
  player.wait(2);
  EXPECT_FALSE(exists<obj_Text>()) << "the finger went elsewhere";
  player.press(200, 180);
  player.wait(30);
  player.release(200, 180);
  player.wait(2);
  EXPECT_TRUE(exists<obj_Text>()) << "a slow finger counts, too";
}

TEST_F(Story, OfTwoPeopleUnderTwoFingersOneTalks)
{
  auto& other = create<obj_Vekk_QUEST_NPC>(340, 200);
  other.live(jybun);
  player.wait(10);
  // In the first round the second finger is lifted three steps after the first, in the other round
  // both releases are queued together.
  for (bool isAtOnce : {false, true}) {
    player.press(200, 180, 1);
    player.press(340, 180, 2);
    player.machine.script = {{InputEvent::Release, 1, 200, 180}};
    if (!isAtOnce) player.wait(3);
    player.machine.script.push_back({InputEvent::Release, 2, 340, 180});
    player.wait(3);
    ASSERT_TRUE(exists<obj_Text>());
    // His opening has two lines, so 2 stands for one speaker. If both talked, there would be 4.
    EXPECT_EQ(count<obj_Text_Queued>(), 2) << "the other one has no part in it";
    EXPECT_TRUE(oldest<obj_Text>()->line.message == "Hungry!");
    answer(2);
    player.wait(20);
  }
}

TEST_F(Story, WhatLiesBeforeSomebodyIsTakenWithoutATalk)
{
  // The reference turns false once the find is gone, which shows that the tap took it. The giver
  // behind it must not hear the same tap.
  Ref<obj_Wild_Item> find = create<obj_Wild_Item>(giver.x, giver.y - 20);
  find->ID = stalk;
  player.tap(giver.x, giver.y - 20), player.wait(2);
  EXPECT_FALSE(find);
  EXPECT_FALSE(exists<obj_Text>());
  Ref<obj_Data_Drop_Map> data = create<obj_Data_Drop_Map>(giver.x, giver.y - 20);
  // Without its speed the data stays where the tap goes.
  data->hspeed = data->vspeed = 0, data->species = 28;
  player.tap(giver.x, giver.y - 20), player.wait(2);
  EXPECT_FALSE(data);
  EXPECT_FALSE(exists<obj_Text>());
  tap();
  EXPECT_TRUE(exists<obj_Text>());
}

TEST_F(Story, HoldsEveryWayOutUntilItWaitsForThePlayer)
{
  auto& back = create<obj_Back_Button>(6, 6);
  // Starting at 2 skips the stalks, so the first answer leads to the fight at once.
  quest = 2;
  tap();
  answer(1);
  EXPECT_FALSE(exists<obj_Text>());
  // The text has closed but the room has not changed yet. Going back in this gap would leave a
  // story that is about to start a battle.
  EXPECT_FALSE(back.canBeTapped()) << "between the answer and the fight";
  fight(false);
  read();
  player.wait(2);
  EXPECT_TRUE(back.canBeTapped());
  EXPECT_FALSE(session->Chat);
}

TEST_F(Story, OnlyTheOneInFrontAnswers)
{
  // The two stand almost on the same spot, so the tap hits both. Again two lines mean one speaker.
  create<obj_Vekk_QUEST_NPC>(202, 204).live(jybun);
  tap();
  EXPECT_EQ(count<obj_Text_Queued>(), 2);
}

TEST_F(Story, TheElderIsInViewWhenHeWelcomes)
{
  stage->enter(room_LogIn_Village);
  ASSERT_TRUE(player.waitUntil([] { return exists<obj_Text>(); }));
  const Actor* elder = nullptr;
  for (Actor& actor : all<Actor>())
    if (actor.role == Resident && actor.ID == Id(3)) elder = &actor;
  ASSERT_TRUE(elder);
  EXPECT_TRUE(player.spotOf(*elder));
  EXPECT_TRUE(quests::wayHome.isClosed()) << "closing the game now would lose him in the woods again";
}

TEST_F(Story, EndsWithItsActor)
{
  tap();
  read();
  // His question stays open when he goes and can still be answered, but the story must not go on:
  // quest stays 0 and the session is not left in a chat.
  giver.remove();
  answer(1);
  player.wait(5);
  EXPECT_FALSE(exists<obj_Text>());
  EXPECT_EQ(quest, 0);
  EXPECT_FALSE(session->Chat);
}

TEST_F(Story, NobodyFightsWithoutACreatureThatCan)
{
  quest = 2;
  // The fight is accepted with a creature at 0 hp. The room has to stay the same, with a warning
  // instead of a battle.
  save->active().hp = 0;
  tap();
  answer(1);
  player.wait(60);
  EXPECT_EQ(&stage->room(), &room_Empty);
  EXPECT_TRUE(exists<obj_Warning>());
}

TEST_F(Story, AWinIsKeptWhenTheGameIsClosedAmongTheWordsAfterIt)
{
  // Acts out closing and loading: the save takes over what was won but not yet handed out, open
  // texts vanish, and the story starts again from its first line.
  const auto closeAndLoad = [this] {
    *save = *Unclaimed::addedTo(*save);
    for (obj_Text& text : all<obj_Text>()) text.remove();
    giver.live(jybun);
    player.wait(10);
  };
  const auto accept = [this] { tap(), answer(1); };
  quest = 2;
  accept();
  // A loss comes first and leaves nothing behind: after loading, the same answer has to lead into
  // a real battle again.
  fight(false);
  closeAndLoad();
  accept();
  fight(true);
  EXPECT_EQ(heard(), "Oof.");

  closeAndLoad();
  // The quest itself has not moved, since it is set only after the last words. The win is kept
  // apart from it.
  EXPECT_EQ(quest, 2);
  tap();
  // This time the answer leads to no battle: a notice appears, and after it the words that follow
  // a win.
  ASSERT_TRUE(player.waitUntil([] { return exists<obj_Notice>(); }, 60)) << "they speak as before the fight";
  oldest<obj_Notice>()->remove();
  ASSERT_TRUE(player.waitUntil([] { return heard() == "Oof."; }, 60));
  read();
  player.wait(3);
  EXPECT_EQ(quest, 4);

  auto& next = create<obj_Vekk_QUEST_NPC>(320, 200);
  next.live(jybun);
  next.sprite = pictureCalled("d33_idle");
  // Back to the step before the fight, with somebody else. The kept win has been used up, so this
  // one has to be fought for.
  quest = 2;
  player.waitUntil([] { return !exists<Popup>(); });
  player.wait(6);
  player.tap(next), player.wait(2);
  answer(1);
  EXPECT_TRUE(player.waitFor(room_Battle)) << "one win counts twice";
}

Life director(Actor& body) // moves somebody who goes half-way
{
  Npc me(body, 13);
  const Other friendly = me.bring(50, 40, 0, "d250_idle");
  // The number counts the spoken lines only. The cue stands before "Two" and runs when that line
  // appears.
  co_await me.say<3>(
      "One", [friendly] { friendly.walk(-3); }, "Two", "Three");
  friendly.look("d250_walk");
  friendly.leave();
}

TEST_F(Story, TheBoxStaysBetweenTwoSayings)
{
  // The lambda captures nothing, because a coroutine may outlive the lambda object that would hold
  // the captures.
  giver.live([](Actor& body) -> Life {
    Npc me(body, 23);
    co_await me.say<1>("One.");
    me.look("d33_idle");
    co_await me.say<1>("Two.");
  });
  ASSERT_TRUE(player.waitUntil([] { return heard() == "One."; }));
  // Press and release are checked one by one, so the box may not vanish even for a moment while
  // "One." gives way to "Two.".
  for (int taps = 0; heard() != "Two."; taps++) {
    ASSERT_LT(taps, 20);
    player.press(20, 20);
    ASSERT_TRUE(exists<obj_Text>());
    player.release(20, 20);
    ASSERT_TRUE(exists<obj_Text>());
  }
  read();
  EXPECT_FALSE(exists<obj_Text>());
}

TEST_F(Story, CuesComeWithTheirLine)
{
  create<obj_Vekk_QUEST_NPC>(300, 200).live(director);
  player.wait(30);
  Actor* other = nullptr;
  for (Actor& actor : all<Actor>())
    if (actor.ID == Id(50)) other = &actor;
  ASSERT_TRUE(other);
  EXPECT_EQ(other->hspeed, 0);
  player.tap(20, 20);
  EXPECT_EQ(heard(), "Two");
  EXPECT_EQ(other->hspeed, -3);
  // He goes while the director still has a look and a farewell for him, and both must then pass
  // without harm.
  other->remove();
  read();
  player.wait(5); // whoever has gone can be moved no more
}

}
