// Quests that end, and what the explorer says about one that does not.
#include "story/explorer.h"

#include "witness.h"

#include <gtest/gtest.h>

namespace {
using namespace story;

const Quest duel{2991}, riddle{2992};
const Opponent rixrova30{.species = 41, .level = 30, .boost = 5};

Life rixrova(Actor& body)
{
  Npc me(body, 60);
  me.look("d41_idle");
  while (co_await me.tapped()) {
    if (!co_await me.say<1>("You smell like somebody who fights.", Duel{rixrova30, "No, thanks..."})) continue;
    duel = 2;
    if (!co_await me.battle(rixrova30)) continue;
    duel = 4;
    duel.close();
    me.join(Town::Village);
  }
}

Life sphinx(Actor& body) // nobody thought of those who have no Bits
{
  Npc me(body, 13);
  me.look("d584_idle");
  while (co_await me.tapped()) {
    if (riddle == 1) continue;
    co_await me.say<1>("What costs a hundred Bits?");
    riddle = me.pay(100) ? 2 : 1;
    if (riddle == 2) riddle.close();
  }
}

const Room room_Arena = define<room_Arena>({}), room_Desert = define<room_Desert>({});
const Cast cast({
    {.ID = 1, .room = room_Arena, .x = 100, .y = 200, .life = rixrova, .isThere = [] { return !duel.isClosed(); }},
    {.ID = 2, .room = room_Desert, .x = 100, .y = 200, .life = sphinx},
});

TEST(Explorer, FollowsAQuestToItsEnd)
{
  Explorer explorer({&room_Arena});
  explorer.explore(duel.number);
  EXPECT_TRUE(explorer.faults.empty()) << explorer.faults[0];
  EXPECT_NE(explorer.report.find("tap 1: 60 yes won -> quest 2991 step 4 (closed)"), std::string::npos)
      << explorer.report;
}

TEST(Explorer, FindsTheStepFromWhichNoWayLeadsOn)
{
  Explorer explorer({&room_Desert});
  explorer.explore(riddle.number);
  ASSERT_EQ(explorer.faults.size(), 1U);
  EXPECT_EQ(explorer.faults[0], "no way leads on from quest 2992 step 1 ");
}

}
