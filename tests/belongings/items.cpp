// Items in the Keplar's hands: where they lie, and what they do for creatures.
#include "belongings/item_words.h"
#include "data/items.h"
#include "data/rooms/belongings.h"
#include "pet/birth.h"
#include "player.h"
#include "state/inventory.h"
#include "state/item_use.h"
#include "state/skills.h"

#include <gtest/gtest.h>

namespace {

struct Items : testing::Test {
  Player player;

  Items()
  {
    for (int& cell : save->inventory) cell = 0;
    for (int& amount : save->Mitem) amount = 0;
    Creature& c = save->active();
    c.vekk = 3;
    c.VekkName = "Pip";
    c.level = 10;
    c.Maxxp = 1250;
    c.maxhpBASE = 50;
    c.atkBASE = 12;
    recompute(c);
    c.hp = 100;
  }
  void own(int item, int amount = 1)
  {
    for (; amount > 0; amount--) scr_itempick(item);
  }
};

TEST_F(Items, KeepTheirCellFromTheFirstUnitToTheLast)
{
  own(5), own(9), own(12), own(5);
  EXPECT_EQ(save->Mitem[5], 2);
  scr_item_remove(9);
  scr_item_remove(9); // none left: nothing happens
  EXPECT_EQ(save->Mitem[9], 0);
  own(20);
  EXPECT_EQ(save->inventory[0], 5);
  EXPECT_EQ(save->inventory[1], 20);
  EXPECT_EQ(save->inventory[2], 12);
}

TEST_F(Items, AreRefusedWhenEveryCellIsTaken)
{
  for (int i = 0; i < maxItems; i++) save->inventory[i] = i + 1, save->Mitem[i + 1] = 1;
  EXPECT_EQ(scr_itempick(7), 0);
  EXPECT_EQ(save->Mitem[7], 1);
}

TEST_F(Items, HelpOnlyWhoNeedsThem)
{
  Creature& c = save->active();
  own(26, 5);
  EXPECT_EQ(whyNot(*findItem(26), c), "");
  useItem(*findItem(26));
  EXPECT_EQ(c.hp, 400);
  EXPECT_EQ(save->Mitem[26], 4);
  c.hp = c.maxhp;
  EXPECT_NE(whyNot(*findItem(26), c), "");

  c.hp = 100;
  save->KeplarSkill[int(Skill::FirstAid)] = 1;
  useItem(*findItem(26));
  EXPECT_EQ(c.hp, 475);
  EXPECT_EQ(gainsFrom(*findItem(26)), std::vector<std::string>{"HP +375"});

  own(508);
  c.doente = 30;
  useItem(*findItem(508)); // a fountain stays
  EXPECT_EQ(c.doente, 0);
  EXPECT_EQ(save->Mitem[508], 1);
}

TEST_F(Items, AreNotEatenByEnterAlone)
{
  constexpr int extract = 321;
  own(extract);
  stage->enter(room_PowerUpItems);
  for (int presses = 0; presses < 5; presses++) player.wait(40), player.tap(Key::Enter);
  EXPECT_EQ(save->Mitem[extract], 1);
  for (Key key : {Key::Right, Key::Left, Key::Enter, Key::Enter}) player.wait(), player.tap(key);
  EXPECT_EQ(save->Mitem[extract], 0);
}

TEST_F(Items, ReachTheNeediestInStorage)
{
  for (int i = 2; i <= 8; i++) {
    save->slot[i] = save->active();
    save->slot[i].hp = i * 20;
  }
  own(549);
  useItem(*findItem(549)); // five: the active one and four others
  for (int i = 2; i <= 8; i++) EXPECT_EQ(save->slot[i].hp == save->slot[i].maxhp, i <= 5) << i;
  save->active().vekk = 0.91;
  EXPECT_EQ(whyNot(*findItem(549), save->active()), "") << "an egg keeps nobody else from it";
  layEgg(save->active(), 0);
  const double warmth = save->active().xp = save->active().Maxxp / 2, health = save->active().maxhp;
  own(549);
  useItem(*findItem(549));
  for (int i = 2; i <= 8; i++) EXPECT_EQ(save->slot[i].hp, save->slot[i].maxhp) << i;
  EXPECT_EQ(save->active().xp, warmth) << "an egg takes none of it";
  EXPECT_EQ(save->active().maxhp, health);
  EXPECT_NE(whyNot(*findItem(549), save->active()), "") << "nobody needs it any more";
}

TEST_F(Items, RaiseLevelsAndLastingStrength)
{
  Creature& c = save->active();
  takeIn(c, findItem(337)->use); // 3500 of experience
  EXPECT_EQ(c.level, 12);
  EXPECT_EQ(c.Maxxp, 1500);
  EXPECT_EQ(c.xp, 3500 - 1250 - 1375);
  double attack = c.atk;
  takeIn(c, findItem(198)->use);
  EXPECT_EQ(c.atkTRAIN, 40);
  EXPECT_EQ(c.atk, attack + 40); // at once, not only back at home
  takeIn(c, findItem(316)->use);
  EXPECT_EQ(c.bt, 5);
  takeIn(c, findItem(37)->use);
  EXPECT_EQ(c.AtkFX, 1);
}

TEST_F(Items, EggsWaitInAFreePlaceOfTheStorage)
{
  own(47, 2);
  useItem(*findItem(47));
  EXPECT_EQ(save->slot[2].vekk, Id(0.94));
  EXPECT_EQ(save->active().vekk, Id(3));
  for (Creature& c : save->slot) c.vekk = 3;
  EXPECT_NE(whyNot(*findItem(47), save->active()), "");
}

TEST_F(Items, AreWornOneAtATime)
{
  Creature& c = save->active();
  own(31), own(32);
  double attack = c.atk, health = c.maxhp;
  hold(c, 31);
  EXPECT_EQ(c.maxhp, health + findItem(31)->held.adds.hp);
  hold(c, 32);
  EXPECT_EQ(save->Mitem[31], 1);
  EXPECT_EQ(save->Mitem[32], 0);
  EXPECT_EQ(c.maxhp, health);
  EXPECT_EQ(c.atk, attack + findItem(32)->held.adds.attack);
  hold(c, 0);
  EXPECT_EQ(c.HeldItem, 0);
  EXPECT_EQ(c.atk, attack);
  EXPECT_EQ(save->Mitem[32], 1);
}

TEST_F(Items, AreTakenOffInTheRoomWhereTheyAreHeldAndWakeOnlyForSome)
{
  constexpr int armour = 625; // on the last page
  Creature& c = save->active();
  auto pushHold = [&] {
    for (const obj_Text_Button& button : all<obj_Text_Button>())
      if (button.words == "Hold" || button.words == "Take off") return player.tap(button);
    return false;
  };
  own(armour);
  hold(c, armour);
  stage->enter(room_Equipments);
  player.wait(2);
  ASSERT_TRUE(pushHold());
  EXPECT_EQ(c.HeldItem, 0);
  EXPECT_EQ(save->Mitem[armour], 1);
  pushHold();
  EXPECT_EQ(c.HeldItem, 0) << "it would do nothing for this one";
  c.vekk = 7;
  pushHold();
  EXPECT_EQ(c.HeldItem, armour);
}

}
