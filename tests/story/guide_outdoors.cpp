// What the guide says on the first map, beyond the one way that build/first_hour takes.
#include "data/rooms/world.h"
#include "frame/dialogue.h"
#include "frame/popups.h"
#include "player.h"
#include "story/lives/guide.h"

#include <gtest/gtest.h>

namespace {

constexpr int silkNet = 59;

// A game past the first day with a healthy creature. Only the number of wins differs between the
// tests.
struct Beginner : Player {
  explicit Beginner(int wins) : Player(room_VekkVice)
  {
    session->isPlaying = true;
    save->Tutorial[0] = story::hasHatchling;
    save->active() = challengeOpponent(3, 5);
    save->active().hp = save->active().maxhp;
    save->TimesEvolved = 2;
    save->EnemiesDefeated = wins;
  }
  int visit() // and how often somebody spoke
  {
    // The scene must not be kept, so that each visit enters the map afresh.
    stage->scene().persistent = false;
    stage->enter(room_Village_Origins);
    int talks = 0;
    // Each round waits for a text and then taps until text and popups are gone. The first wait of
    // 90 without a text ends the count, so a silent map gives 0.
    for (; waitUntil([] { return exists<obj_Text>(); }, 90); talks++)
      waitUntil([&] { return tap(270, 20), !exists<obj_Text>() && !Popup::top(); });
    return talks;
  }
};

TEST(GuideOutdoors, ExplainsOnceAndOnlyToBeginners)
{
  {
    Beginner fresh(0);
    EXPECT_EQ(fresh.visit(), 1);
    EXPECT_EQ(fresh.visit(), 0);
  }
  {
    Beginner hasCaughtAlone(5);
    save->slot[7] = wildOpponent(2, 1);
    EXPECT_EQ(hasCaughtAlone.visit(), 0);
  }
  Beginner oldHand(100);
  save->active().hp = 1;
  EXPECT_EQ(oldHand.visit(), 0);
}

TEST(GuideOutdoors, GivesNetsTwiceAtMost)
{
  Beginner unlucky(2);
  // The bag is emptied after each round, so every first visit finds no nets: two rounds bring 5
  // each, the third brings none.
  for (int expected : {5, 5, 0}) {
    unlucky.visit();
    EXPECT_EQ(save->Mitem[silkNet], expected);
    EXPECT_EQ(save->HuntGear[2], silkNet);
    EXPECT_EQ(unlucky.visit(), 0) << "nets are left, or she has none";
    save->Mitem[silkNet] = 0;
  }
}

}
