// Training: each exercise can be won by whoever watches, and nobody gets stuck in it.
#include "growth/training.h"
#include "data/rooms/home.h"
#include "data/rooms/world.h"
#include "frame/popups.h"
#include "player.h"
#include "state/growth.h"
#include "state/session.h"

#include <gtest/gtest.h>

namespace {

void raise(Id species)
{
  become(save->active(), *findSpecies(species));
  save->active().level = 10;
  recompute(save->active());
  save->active().hp = save->active().maxhp;
}

TEST(Exercises, LeaveTimeToHit)
{
  Player player;
  for (const Exercise& exercise : allExercises())
    for (double less : {0., -15.}) // as happy as can be, and bored to death
      for (int number : {0, 1, 2}) {
        training().TrBarExtraSize = less;
        Try t = drawTry(exercise, number);
        int hits = 0, perfect = 0;
        for (int step = 0; step < 150; step++) {
          Aim aim = aimAt(exercise, t, step);
          if (aim.isOver) break;
          hits += gradeOf(aim) > Grade::Miss;
          perfect += gradeOf(aim) == Grade::Perfect;
        }
        EXPECT_GE(perfect, 1) << exercise.name << " " << number;
        EXPECT_GE(hits, less ? 2 : 4) << exercise.name << " " << number;
      }
}

TEST(Exercises, KnowWhoIsFit)
{
  Player player;
  const Exercise &forBabies = allExercises()[0], &attack = allExercises()[2];
  raise(2);
  EXPECT_EQ(whyNoTraining(save->active(), forBabies), "");
  EXPECT_NE(whyNoTraining(save->active(), attack), "");
  raise(3);
  EXPECT_NE(whyNoTraining(save->active(), forBabies), "");
  EXPECT_EQ(whyNoTraining(save->active(), attack), "");
  for (auto [need, value] : {std::pair{&Creature::Energy, 19.},
                             {&Creature::machucado, 1.},
                             {&Creature::doente, 20.},
                             {&Creature::fome, 301.},
                             {&Creature::atkTRAIN, 3000.}}) {
    Creature tired = save->active();
    tired.*need = value;
    EXPECT_NE(whyNoTraining(tired, attack), "") << value;
  }
}

TEST(Exercises, PayByResultBoostAndRow)
{
  Player player;
  const Exercise& attack = allExercises()[2];
  struct {
    Result result;
    double gain;
  } cases[] = {{{.points = 9}, 9}, {{.points = 9, .factor = 6}, 54}, {{.points = 9, .combo = 12}, 14}, {{}, 0}};
  for (auto& c : cases) {
    raise(3);
    save->active().atkTRAIN = 100;
    reward(save->active(), attack, c.result);
    EXPECT_EQ(save->active().atkTRAIN, 100 + c.gain);
  }
  save->active().atkTRAIN = 9000; // more than training can give: nothing is taken away
  reward(save->active(), attack, {.points = 9});
  EXPECT_EQ(save->active().atkTRAIN, 9000);

  raise(1);
  save->active().level = 1;
  save->active().Maxxp = experienceFor(1);
  save->active().Pacience = 1; // the failures above have used it up
  EXPECT_EQ(reward(save->active(), allExercises()[0], {.points = 9}).levels, 1) << "a good first day ends with a level";
}

// Through the pointer alone, with a finger that is late, early or absent.
TEST(TrainingRoom, EndsWithAResultAndGoesOn)
{
  for (const Exercise& exercise : allExercises())
    for (int every : {17, 40}) {
      Player player;
      session->CanRecover = false; // so that only what is spent shows
      raise(exercise.frame ? 3 : 2);
      save->active().chanceToHurt = 0;
      training().TrainingExercise = exercise.frame;
      stage->enter(room_Training);
      player.wait(5);
      auto play = [&] {
        int step = 0;
        return player.waitUntil([&] {
          if (++step % every == 0) player.press(300, 150);
          if (step % every == every / 2) player.release(300, 150);
          return Popup::top();
        });
      };
      ASSERT_TRUE(play()) << exercise.name;
      EXPECT_EQ(save->active().Energy, 80) << exercise.name;
      for (int result : training().Step) EXPECT_GE(result, 0);
      player.wait(10);
      player.accept(); // once more
      EXPECT_FALSE(Popup::top());
      ASSERT_TRUE(play()) << exercise.name;
      EXPECT_EQ(save->active().Energy, 60) << exercise.name;
    }
}

TEST(TrainingRoom, APressThatEndsWithTheWindowIsNoTry)
{
  Player player;
  raise(3);
  training().TrainingExercise = 3; // power is held, and let go
  stage->enter(room_Training);
  player.wait(90);
  for (bool byKey : {false, true}) {
    byKey ? player.press(Key::Space) : player.press(300, 150);
    player.wait(10);
    player.hand({.kind = InputEvent::LetGo});
    player.wait(5);
    EXPECT_EQ(training().Step[1], -1) << byKey;
  }
  player.press(300, 150);
  player.release(300, 150);
  EXPECT_EQ(training().Step[1], 0);
}

TEST(TrainingRoom, TheGymIsPaidAndLeadsBackToTheCity)
{
  Player player;
  raise(3);
  save->Money = 8000;
  training().BulkTraining = true;
  training().TrainingExercise = 2;
  stage->enter(room_Training);
  player.wait(3);
  EXPECT_TRUE(exists<obj_Bulk_Gym_Coach>());
  ASSERT_TRUE(player.waitUntil([&] { return player.tap(300, 150), training().Step[2] >= 0; }));
  EXPECT_EQ(save->Money, 8000) << "whoever leaves now has got nothing";
  ASSERT_TRUE(player.waitUntil([&] { return player.tap(300, 150), Popup::top(); }));
  EXPECT_EQ(save->Money, 1000);
  stage->enter(room_SelectTraining);
  player.wait(3);
  save->Tutorial[2] = 4;
  player.tap(20, 20);
  EXPECT_TRUE(player.waitFor(room_Server_City));
  stage->enter(room_MainRoom);
  player.wait(2);
  EXPECT_FALSE(training().BulkTraining);
}

}
