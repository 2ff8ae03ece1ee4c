// Twice Wikpux is taken out of sight. The explorer hears only what is said there.
#include "battle/screen/room.h"
#include "data/rooms/battle.h"
#include "data/rooms/story.h"
#include "data/rooms/world.h"
#include "frame/flourishes.h"
#include "story/lives/bosses_return.h"
#include "story/lives/knights.h"
#include "story/visiting.h"
#include "town/achievements.h"
#include "world/dungeon/floor.h"
#include "world/dungeon/run.h"

#include <gtest/gtest.h>

namespace {
using namespace story;
using visiting::readUntil;

bool isSaid(std::string_view words)
{
  auto* text = oldest<obj_Text>();
  return text && text->line.message.starts_with(words);
}

Actor* actorCalled(Id ID)
{
  for (Actor& actor : all<Actor>())
    if (actor.ID == ID) return &actor;
  return nullptr;
}

TEST(Partings, HolgekRagesAndWikpuxGoesWhicheverOfThemIsTapped)
{
  constexpr Id holgek = 86, wikpux = 94;
  for (Id tapped : {holgek, wikpux}) {
    SCOPED_TRACE(tapped.number());
    Player player{room_Credits};
    save->textSpeed = 3;
    bossesReturn = boss_arc::CarriedOff, ultimateOrganism = knights::WayFree;
    stage->enter(room_Holgek_Chamber);
    player.wait(8);
    const double calm = actorCalled(holgek)->frame;
    ASSERT_TRUE(player.tap(*actorCalled(tapped)));
    ASSERT_TRUE(readUntil(player, [] { return isSaid("My lines!"); }));
    player.wait(2);
    EXPECT_NE(actorCalled(holgek)->frame, calm);
    const double stood = actorCalled(wikpux)->x;
    ASSERT_TRUE(readUntil(player, [] { return exists<obj_TeleportFX>(); }));
    EXPECT_NEAR(oldest<obj_TeleportFX>()->x, stood, 30) << "the light takes him";
  }
}

TEST(Partings, NothingCheersWhenWikpuxIsCarriedOff)
{
  constexpr int frozenDomain = 3, floors = 9, frigidAdventurer = 31;
  Player player{room_Credits};
  save->textSpeed = 3;
  save->active() = wildOpponent(3, 50);
  for (const Achievement& other : allAchievements()) save->medal[other.medal()] = other.id != frigidAdventurer;
  bossesReturn = boss_arc::FoughtOver;
  dungeonRun() = {frozenDomain, floors, floors};
  stage->enter(room_D_Dungeon);
  ASSERT_TRUE(readUntil(player, [] { return &stage->room() == &room_Battle && !exists<obj_Transition>(); }));
  session->Win = true;
  battle::leaveBattle();
  ASSERT_TRUE(readUntil(player, [] { return exists<obj_Dungeon_Complete_HUD>(); }));
  player.wait(300);
  EXPECT_EQ(count<obj_Dungeon_Complete_HUD>(), 1);
  EXPECT_TRUE(oldest<obj_Dungeon_Complete_HUD>()->mourns());

  ASSERT_TRUE(player.tap<obj_Text_Button>());
  ASSERT_TRUE(player.waitUntil([] { return &stage->room() == &room_Snow_Land; }));
  EXPECT_TRUE(exists<obj_PopUp_Achievement>()) << "its banner has waited";
}

}
