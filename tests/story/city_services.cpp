// What the city's services do beyond the steps of their quests, which is all that the explorer sees.
#include "data/rooms/home.h"
#include "data/rooms/world.h"
#include "growth/exercise.h"
#include "pet/birth.h"
#include "story/call.h"
#include "town/buildings.h"

#include <gtest/gtest.h>

namespace {
using namespace story;
using explorer::Call;

TEST(CityServices, TheEngineerClearsOnePileForItsPriceAndNoneOnCredit)
{
  for (bool hasEnough : {true, false}) {
    Call call(
        "r13", "q45", hasEnough ? +[](Player&) { save->Money = 15000; } : +[](Player&) { save->Money = 14999; });
    EXPECT_EQ(save->Money, hasEnough ? 0 : 14999);
    EXPECT_EQ(int(count<town::obj_CityEscobros_01>()), hasEnough ? 37 : 38);
  }
}

TEST(CityServices, OnlyARestedCreatureGetsIntoTheGym)
{
  {
    Call tired("r47", "q25", [](Player&) { save->active().Energy = 99; });
    EXPECT_EQ(&stage->room(), &room_Server_City);
  }
  Call rested("r47", "q25", [](Player&) { save->active().Energy = 100; });
  EXPECT_EQ(&stage->room(), &room_SelectTraining);
  EXPECT_TRUE(training().BulkTraining);
}

TEST(CityServices, TheReadersTellPowersAndTastes)
{
  {
    Call powers("r49", "q52", [](Player&) {
      Creature& pet = save->active();
      pet.hpIV = 0, pet.atkIV = 35, pet.spatkIV = 30, pet.defIV = 29, pet.spdefIV = 4.5;
    });
    for (auto verdict :
         {"HP is pretty bad", " Attack is beyond", "Sp.Attack is flawless", " Defense is almost", "Sp.Defense is bad"})
      EXPECT_TRUE(powers.heard(verdict)) << verdict;
  }
  Call tastes("r60", "q49", [](Player&) { save->active().FavoriteFood = 19, save->active().HatedFood = 21; });
  EXPECT_TRUE(tastes.heard("dreams of Short Cake") && tastes.heard("abide Vekkstalk"));
  EXPECT_TRUE(save->active().knowFAVE && save->active().knowHATE);
}

TEST(CityServices, AnEggIsToldToHatchFirst)
{
  const auto bringEgg = [](Player&) { layEgg(save->active(), 0.5); };
  {
    Call gym("r47", "q25", bringEgg);
    EXPECT_EQ(&stage->room(), &room_Server_City);
  }
  {
    Call powers("r49", "q52", bringEgg);
    EXPECT_FALSE(powers.heard("pretty bad")) << "its powers are drawn when it hatches";
  }
  Call patience("r57", "q51", bringEgg);
  EXPECT_EQ(save->active().MaxPacience, 1) << "nobody pays for what hatching draws anew";
}

TEST(CityServices, ThePatientLivesOnlyWhileTheClockRuns)
{
  {
    Call inTime("49", "q30 q58 q44=1", [](Player&) { save->OneTimeActionNPC[5] = 300; });
    EXPECT_EQ(double(twoHours), 3) << "the time may run out during the treatment";
  }
  Call late("49", "q30 q58 q44=1");
  EXPECT_EQ(double(twoHours), 15);
  EXPECT_EQ(save->Mitem[183], 99) << "nothing is taken for a patient who is past help";
}

}
