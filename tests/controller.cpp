// The clocks and bounds that hold in every room.
#include "controller.h"
#include "data/rooms/home.h"
#include "frame/dialogue.h"
#include "frame/popups.h"
#include "witness.h"

#include <gtest/gtest.h>

namespace {

Creature healthy()
{
  Creature creature;
  creature.vekk = 2;
  creature.maxhp = creature.maxhpBASE = 1000;
  creature.hp = 100, creature.Energy = 50;
  return creature;
}

TEST(Controller, LetsTheActiveCreatureRecover)
{
  struct Case {
    const char* what;
    const Room& room;
    void (*change)(Creature&);
    double health, energy; // gained in 35 steps: two ticks and one
  };
  auto nothing = [](Creature&) {};
  const Case cases[] = {
      {"at home", room_MainRoom, nothing, 20, 1},
      {"hungry", room_MainRoom, [](Creature& c) { c.fome = 100, c.machucado = 1; }, 10, 0},
      {"injured", room_MainRoom, [](Creature& c) { c.machucado = 1; }, 6, 0},
      {"sick", room_MainRoom, [](Creature& c) { c.doente = 20; }, 6, 0},
      {"large", room_MainRoom, [](Creature& c) { c.maxhp = c.maxhpBASE = 80'000; }, 1000, 1},
      {"nearly whole", room_MainRoom, [](Creature& c) { c.hp = 999, c.Energy = 99.5; }, 1, 0.5},
      {"elsewhere", room_Empty, nothing, 2, 1},
  };
  for (const Case& test : cases) {
    Player player{test.room};
    session->CanRecover = true;
    save->active() = healthy();
    test.change(save->active());
    Creature before = save->active();
    player.waitUntil([&] { return player.game.stage.steps() == 35; });
    EXPECT_EQ(save->active().hp - before.hp, test.health) << test.what;
    EXPECT_EQ(save->active().Energy - before.Energy, test.energy) << test.what;
  }
  Player player{room_Empty};
  save->active() = healthy();
  session->CanRecover = false;
  player.wait(80);
  EXPECT_EQ(save->active().hp, 100);
  session->CanRecover = true;
  player.wait(35);
  EXPECT_GT(save->active().hp, 100);
  EXPECT_GT(save->active().Energy, 50);
}

TEST(Controller, KeepsBoundsAndCountsDown)
{
  Player player{room_Empty};
  Creature& active = save->active();
  active = healthy();
  active.level = 104, active.xp = 500, active.Friendship = 101, active.fome = -2, active.Pacience = 0;
  save->Wood.Timer = 1, save->DesafioTimer = 1;
  save->OneTimeActionNPC[49] = save->OneTimeActionNPC[50] = 10;
  session->XpBooster = 2, session->XpBoosterTimer = 2;
  session->pacienceTimer = 2;
  player.wait();
  EXPECT_EQ(active.level, 100);
  EXPECT_EQ(active.xp, 0);
  EXPECT_EQ(active.Friendship, 100);
  EXPECT_EQ(active.fome, 0);
  EXPECT_EQ(active.Pacience, 0);
  EXPECT_EQ(save->Wood.Timer, 0);
  EXPECT_EQ(save->DesafioTimer, 27000);
  EXPECT_EQ(session->XpBooster, 2);
  player.wait(2);
  EXPECT_EQ(active.Pacience, 1);
  EXPECT_EQ(session->pacienceTimer, 9000);
  EXPECT_EQ(session->XpBooster, 1);
  player.wait(10);
  EXPECT_EQ(save->OneTimeActionNPC[49], 0);
  EXPECT_EQ(save->OneTimeActionNPC[50], 10);

  double age = active.age;
  player.wait(30 * 60);
  EXPECT_NEAR(active.age - age, 30 * 60 * 29.5 / 5e6, 1e-6); // a minute's seconds
  save->AgeEnabled = false;
  player.wait();
  EXPECT_EQ(active.age, 0);
}

TEST(Controller, GoesAlongAndTellsNewsInAQuietMoment)
{
  Player player{room_Empty};
  NewTextBox({.message = "talk"});
  tellSoon("News", "first");
  tellSoon("News", "second");
  session->Chat = true;
  player.game.stage.enter(room_Kept);
  player.wait();
  EXPECT_EQ(count<obj_CTRL_persistent>(), 1);
  EXPECT_FALSE(session->Chat);
  player.wait();
  ASSERT_EQ(count<obj_Warning>(), 1);
  EXPECT_EQ(oldest<obj_Warning>()->words, "second");
}

}
