// What becomes of a creature, by how it came into the world and how it is kept.
#include "pet/care.h"
#include "battle/rewards.h"
#include "data/eggs.h"
#include "data/rooms/home.h"
#include "pet/birth.h"
#include "pet/dropping.h"
#include "pet/pet.h"
#include "player.h"
#include "state/item_use.h"

#include <gtest/gtest.h>
#include <set>

namespace {

constexpr int hour = 60 * 60 * 30;

// The same creature twice; only one of them has somebody who looks after it.
Creature after(int steps, bool isLookedAfter)
{
  Player player;
  Creature& c = save->active();
  layEgg(c, 0);
  hatch(c);
  save->Mitem[56] = save->Mitem[10] = 1;
  c.EvoStage = int(Growth::Champion); // the young need less
  save->Mitem[2] = save->Mitem[57] = 99;
  stage->enter(room_MainRoom);
  player.wait(2);
  constexpr int glance = 20 * 30;
  for (int step = 0; step < steps; step += glance) {
    player.wait(glance);
    if (!isLookedAfter) continue;
    constexpr double upper = 249, lower = 279;
    if (c.fome > 60) player.tap(402, lower); // a big piece of meat
    if (exists<obj_Coco>()) player.tap(522, upper); // the broom
    if (c.doente >= care::sick) player.tap(432, lower); // syrup
    if (c.Bored > 20) player.tap(165, 270); // "Play"
    if (step % (6 * glance) == 0) player.tap(40, 270); // "Praise"
    player.tap<obj_Vekk>();
  }
  return c;
}

TEST(Care, AnHourTells)
{
  Creature loved = after(hour, true), neglected = after(hour, false);
  EXPECT_LE(loved.fome, care::hungry);
  EXPECT_GT(neglected.fome, care::veryHungry);
  EXPECT_LT(loved.doente, care::sick);
  EXPECT_GT(neglected.doente, care::sick);
  EXPECT_GT(loved.Friendship, 15); // its moves recharge faster
  EXPECT_LT(neglected.Friendship, 5); // it plays by itself now and then
  EXPECT_LT(loved.Bored, care::bored);
  EXPECT_GT(neglected.Bored, 50); // it rests longer after each move
}

TEST(Care, WhoeverWentOutForLunchFindsItHungryNotDying)
{
  Creature alone = after(2 * hour, false);
  EXPECT_GT(alone.fome, care::veryHungry);
  EXPECT_LT(alone.doente, care::verySick);
  Player player;
  for (int meals = 0; meals < 12; meals++) takeIn(alone, findItem(1)->use);
  EXPECT_LE(alone.fome, care::hungry);
}

TEST(Care, KindnessMakesUpForLongNeglect)
{
  Player player;
  Creature& c = save->active();
  Bond bond;
  c.Friendship = -2000;
  for (int visits = 0; visits < 5; visits++) {
    for (int bites = 0; bites < 4; bites++) enjoyMeal(c, Taste::Usual, bond);
    praise(c, bond);
  }
  EXPECT_GT(c.Friendship, 0);

  c.Friendship = -2000;
  for (int wins = 0; wins < 20; wins++) battle::payGains({.opponent = challengeOpponent(2, 1)}, true);
  EXPECT_GT(c.Friendship, 0);
}

TEST(Birth, EveryEggHatchesWhatItPromises)
{
  Player player;
  for (const Egg& egg : allEggs())
    for (int i = 0; i < 20; i++) {
      Creature c;
      layEgg(c, egg.code);
      ASSERT_TRUE(c.isEgg());
      hatch(c);
      const Species* species = findSpecies(c.vekk);
      ASSERT_TRUE(species);
      if (egg.only != 0) {
        EXPECT_EQ(c.vekk, egg.only);
      } else {
        EXPECT_EQ(species->stage, egg.reinforced ? Growth::Baby2 : Growth::Baby1);
        EXPECT_TRUE(egg.family == Family::None || egg.family == species->egg) << egg.name;
        EXPECT_EQ(c.family, int(egg.reinforced ? egg.family : Family::None));
      }
      EXPECT_EQ(c.OGName, species->name);
      EXPECT_EQ(c.EvoStage, int(species->stage));
      EXPECT_GT(c.maxhp, 0);
      EXPECT_EQ(c.hp, c.maxhp);
      EXPECT_EQ(save->bios[c.vekk.whole()], 2);
    }
}

TEST(Birth, RebirthsRaiseWhatIsInborn)
{
  Player player;
  struct {
    double rebirths, least, most;
  } rows[] = {{0, 0, 30}, {1, 0, 31}, {15, 2, 32}, {150, 25, 45}, {450, 75, 75}, {600, 90, 90}};
  for (auto [rebirths, least, most] : rows) {
    std::set<double> drawn;
    for (int i = 0; i < 2000; i++) {
      Creature c;
      c.Revert = rebirths;
      drawIndividualValues(c);
      for (double value : {c.hpIV, c.atkIV, c.spatkIV, c.defIV, c.spdefIV}) drawn.insert(value);
    }
    EXPECT_EQ(*drawn.begin(), least) << rebirths;
    EXPECT_EQ(*drawn.rbegin(), most) << rebirths;
  }
}

}
