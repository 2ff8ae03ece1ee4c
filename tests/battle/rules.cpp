// Conditions, fields, equipment and company in a fight.
#include "battle/abilities/leftovers.h"
#include "battle/ally.h"
#include "battle/equipment.h"
#include "battle/fields.h"
#include "battle/ring.h"
#include "battle/screen/room.h"
#include "data/items.h"
#include "data/rooms/battle.h"
#include "data/rooms/menus.h"
#include "data/rooms/world.h"
#include "player.h"
#include "state/discovery.h"

#include <gtest/gtest.h>

using namespace battle;

TEST(Conditions, EachStrikesOneSideAndEndsByItself)
{
  struct {
    Condition what;
    Id immune; // nobody
    bool weakens, hurts;
  } cases[] = {{Condition::Burn, 3, true, true},
               {Condition::SevereBurn, 3, true, true},
               {Condition::Poison, {}, false, true},
               {Condition::StrongPoison, {}, false, true},
               {Condition::Freeze, 637, false, false},
               {Condition::Paralysis, 581, false, false},
               {Condition::Sleep, {}, false, false},
               {Condition::Love, {}, true, false},
               {Condition::Waterblight, 658, false, false},
               {Condition::DataLoss, {}, true, false},
               {Condition::LowMemory, {}, false, false},
               {Condition::Malware, {}, false, true}};
  Ring ring;
  for (auto& row : cases) {
    ring.match(779, 1, 28, 1, 20, 1);
    Fighter &own = *ring.now.player, &other = *ring.now.opponent;
    other.post = true;
    own.fallIll(row.what);
    EXPECT_TRUE(own.has(row.what)) << int(row.what);
    Strength whole = own.strength, left = own.presentStrength();
    EXPECT_EQ(left.attack < whole.attack || left.defence < whole.defence, row.weakens) << int(row.what);
    int steps = 0;
    while (own.isIll() && ++steps < 2000) ring.step();
    EXPECT_LT(steps, 2000) << int(row.what);
    EXPECT_EQ(own.hp < own.maxHp, row.hurts) << int(row.what);
    EXPECT_GT(own.hp, 0);
    EXPECT_FALSE(other.isIll());
    if (row.immune == Id()) continue;
    ring.match(row.immune, 1, 28, 1, 20, 1);
    ring.now.player->fallIll(row.what);
    EXPECT_FALSE(ring.now.player->isIll()) << int(row.what);
  }
}

TEST(Conditions, ComeFromThreeSourcesAndWorseOnesTakeOver)
{
  Ring ring;
  ring.match(28, 1, 28, 1, 20, 1);
  Fighter& own = *ring.now.player;
  own.fallIll(Condition::Poison, 0, Fighter::fromBlows);
  own.fallIll(Condition::Love, 0, Fighter::fromBlows); // that place is taken
  own.fallIll(Condition::Sleep);
  EXPECT_TRUE(own.has(Condition::Poison) && own.has(Condition::Sleep) && !own.has(Condition::Love));
  own.fallIll(Condition::StrongPoison, 0, Fighter::fromBlows);
  EXPECT_TRUE(own.has(Condition::StrongPoison) && !own.has(Condition::Poison));
  own.cure(Condition::Sleep);
  EXPECT_TRUE(own.isIll() && !own.has(Condition::Sleep));
  own.always = Condition::Burn;
  own.cure();
  ring.step();
  EXPECT_TRUE(own.has(Condition::Burn));
}

TEST(Conditions, BlowsCarryThemAndWakeTheSleeping)
{
  Ring ring;
  ring.match(28, 1, 28, 1, 20, 1);
  Fighter &own = *ring.now.player, &other = *ring.now.opponent;
  own.carries[0] = Condition::Poison;
  bool fellIll = false;
  for (int step = 0; step < 20000 && !fellIll; ++step) {
    own.hp = own.maxHp, other.hp = other.maxHp;
    ring.step();
    fellIll = other.has(Condition::Poison);
  }
  EXPECT_TRUE(fellIll);
  EXPECT_FALSE(own.isIll());

  ring.match(28, 1, 28, 1, 20, 1);
  Fighter &striker = *ring.now.player, &sleeper = *ring.now.opponent;
  sleeper.fallIll(Condition::Sleep, 3000);
  for (int i = 0; i < 80; ++i) {
    Attack& blow = create<Attack>(sleeper.x, sleeper.y);
    blow.maker = striker;
    blow.strike = Strike::shot;
    sleeper.hp = sleeper.maxHp;
    sleeper.takeHit(blow);
    blow.remove();
  }
  for (int i = 0; i < 10; ++i) ring.step();
  EXPECT_FALSE(sleeper.has(Condition::Sleep));
}

TEST(Conditions, WhoIsStoppedStillRestsAfterwards)
{
  for (State stopped : {rest, first}) {
    Ring ring;
    ring.match(28, 1, 28, 1, 20, 1);
    Fighter& own = *ring.now.player;
    ring.now.opponent->post = true;
    own.enter(stopped);
    own.timer = own.recovery;
    own.made = 1; // it has struck
    own.pin(12);
    int steps = 0;
    while ((own.state == hurt || own.state == rest) && ++steps < 200) ring.step();
    EXPECT_NEAR(steps, 12 + own.recovery, 2) << "or paralysis would make it act oftener";
  }
}

TEST(Doom, StrikesDownEvenWhoeverGuards)
{
  Ring ring;
  for (bool guards : {false, true}) {
    ring.match(185.1, 1, 28, 1, 50, 1);
    Fighter &boss = *ring.now.player, &target = *ring.now.opponent;
    target.hasOwnWill = false;
    ASSERT_TRUE(ring.now.startSpecial(boss));
    while (boss.opening) ring.step();
    for (int step = 0; step < 60; ++step) {
      target.block(guards);
      ring.step();
    }
    EXPECT_EQ(target.hp, 0) << guards;
  }
}

TEST(Fields, OpenAndBringWeatherThatSparesWhoeverMayStayDry)
{
  Ring ring;
  ring.match(28, 1, 28, 1, 20, 1);
  Fighter &own = *ring.now.player, &other = *ring.now.opponent;
  own.post = other.post = true;
  ring.now.spread(arid);
  oldest<obj_Terrain>()->share[1] = 0;
  for (int i = 0; i < 27; ++i) ring.step();
  EXPECT_FALSE(exists<obj_Weather>());
  for (int i = 0; i < 100; ++i) ring.step();
  EXPECT_EQ(count<obj_Weather>(), 1);
  EXPECT_LT(own.hp, own.maxHp);
  EXPECT_EQ(other.hp, other.maxHp);
  ring.now.spread(greenhouse);
  ring.step(), ring.step();
  EXPECT_FALSE(exists<obj_Weather>()) << "the storm has gone with its land";
  double hurt = own.hp;
  for (int i = 0; i < 100; ++i) ring.step();
  EXPECT_GT(own.hp, hurt);
  ring.now.spread(plain);
  ring.step();
  EXPECT_FALSE(exists<obj_Terrain>());
}

TEST(Fields, ComeBackWhenTheFightAsksForThem)
{
  Player player(room_VekkVice);
  save->active() = challengeOpponent(28, 20);
  ASSERT_TRUE(startBattle({.opponent = challengeOpponent(28, 20),
                           .BtlIniExtraCOND = Condition::Malware,
                           .keepsConditions = true,
                           .Terrain = cold}));
  ASSERT_TRUE(player.waitFor(room_Battle));
  player.wait(40);
  fight->spread(arid);
  fight->opponent->cure();
  player.wait(2);
  EXPECT_EQ(fight->field, cold);
  EXPECT_TRUE(fight->opponent->has(Condition::Malware));
  EXPECT_FALSE(fight->player->isIll());
}

TEST(Equipment, HealsCuresAndIsEaten)
{
  struct {
    int item;
    double before, after; // share of health
    Condition ill = Condition::None;
    bool isCured = false, isUsedUp = false;
  } cases[] = {
      {304, .5, .5},
      {304, .29, .39},
      {546, .45, .7, Condition::None, false, true},
      {223, 1, 1, Condition::Poison, true, true},
      {223, 1, 1, Condition::StrongPoison, true, true},
      {223, 1, 1, Condition::Love, false, false},
      {289, 1, 1, Condition::Paralysis, true, false},
      {288, .5, .65, Condition::LowMemory, true, true},
  };
  for (auto& row : cases) {
    Player player(room_VekkVice);
    save->active() = challengeOpponent(28, 20);
    save->active().HeldItem = row.item;
    ASSERT_TRUE(startBattle({.opponent = challengeOpponent(28, 20)}));
    ASSERT_TRUE(player.waitFor(room_Battle));
    player.wait(82);
    Fighter& own = *fight->player;
    fight->opponent->post = true;
    own.hp = std::floor(own.maxHp * row.before);
    own.fallIll(row.ill, 90);
    player.wait(40);
    EXPECT_NEAR(own.health(), row.after, .015) << row.item;
    EXPECT_EQ(!own.isIll(), row.isCured || row.ill == Condition::None) << row.item;
    EXPECT_EQ(save->active().HeldItem == 0, row.isUsedUp) << row.item;
    if (row.after == row.before) continue;
    own.hp = std::floor(own.maxHp * .1);
    player.wait(2);
    EXPECT_NEAR(own.health(), .1, .01) << "heals once a fight";
  }
}

TEST(Equipment, TurnsItsHolderIntoAnotherForThisFightOnly)
{
  struct {
    int item;
    Id holder, form;
  } cases[] = {{150, 8, 637}, {607, 7, 303}, {607, 226, 316}, {607, 8, 8}, {145, 7, 7}, {627, 22, 313}, {0, 7, 7}};
  Player player(room_VekkVice);
  for (auto& row : cases) {
    Creature holder = challengeOpponent(row.holder, 20);
    holder.HeldItem = row.item;
    EXPECT_EQ(formInFight(holder), row.form) << row.item << " " << row.holder.number();
  }
  Creature holder = challengeOpponent(245, 20);
  holder.HeldItem = 623;
  EXPECT_EQ(inForm(holder, 740).family, int(Family::Holy)) << "though Krourtos itself is a beast";
  EXPECT_EQ(armourOf(607, {5000, 6000, 0, 0}, 100).attack, 25000);
  EXPECT_EQ(armourOf(607, {5000, 6000, 0, 0}, 100).specialAttack, 22000);
  EXPECT_EQ(armourOf(625, {5000, 5001, 0, 0}, 100).attack, 35000);
  EXPECT_EQ(armourOf(625, {5000, 5001, 0, 0}, 100).specialAttack, 28000);
  EXPECT_EQ(armourOf(150, {5000, 5000, 0, 0}, 100).attack, 0);

  Creature& own = save->active() = challengeOpponent(7, 20);
  own.HeldItem = 607;
  Creature before = own;
  ASSERT_TRUE(startBattle({.opponent = challengeOpponent(28, 20), .PreviousRoom = room_Village_Origins}));
  ASSERT_TRUE(player.waitFor(room_Battle));
  EXPECT_EQ(fight->player->id, 7);
  player.wait(40);
  EXPECT_EQ(fight->player->id, 303);
  EXPECT_EQ(discoveryOf(303), Discovery::Registered) << "there is no other way to have one";
  EXPECT_GT(fight->player->might, findSpecies(303)->might) << "beginner's luck stays";
  EXPECT_FALSE(fight->haveAbilitiesStarted);
  player.wait(45);
  EXPECT_TRUE(fight->haveAbilitiesStarted);
  fight->opponent->hp = 0;
  ASSERT_TRUE(player.waitUntil([] { return exists<obj_Win_Lose_HUD>(); }, 300));
  EXPECT_EQ(own.vekk, before.vekk);
  EXPECT_EQ(own.family, before.family);
  EXPECT_EQ(own.atribute, before.atribute);
  EXPECT_EQ(own.atkBASE, before.atkBASE);
}

TEST(Company, AnAllyHelpsAgainstTheOverlord)
{
  for (Id opponent : {777, 28}) {
    Player player(room_VekkVice);
    save->active() = challengeOpponent(28, 100);
    ASSERT_TRUE(startBattle({.opponent = challengeOpponent(opponent, 100)}));
    ASSERT_TRUE(player.waitFor(room_Battle));
    EXPECT_EQ(exists<obj_Saeleth_Battle_Ally>(), opponent == 777);
    if (opponent != 777) continue;
    Fighter& boss = *fight->opponent;
    fight->player->ghost = fight->player->post = boss.post = true;
    player.wait(78);
    EXPECT_FALSE(exists<Attack>()) << "it waits for the start, too";
    boss.post = false;
    boss.x = 388;
    boss.hasOwnWill = false;
    for (int hit = 0; hit < 4; ++hit) { // each takes the same, or twice that
      double before = boss.hp;
      ASSERT_TRUE(player.waitUntil([&] { return boss.x = 388, boss.y = floorLine, boss.hp < before; }, 900));
      EXPECT_EQ(std::fmod(before - boss.hp, 41750 - boss.strength.specialDefence), 0);
    }
    auto isBallOut = [] { return exists<obj_Player_SPAtk>(); };
    ASSERT_TRUE(player.waitUntil(isBallOut, 300));
    boss.enter(idle);
    double before = boss.hp;
    ASSERT_TRUE(fight->startSpecial(boss));
    EXPECT_TRUE(player.waitUntil([&] { return !isBallOut(); }, 60)) << "it flies through whoever opens a special";
    EXPECT_EQ(boss.hp, before);
  }
}

TEST(Company, CoinsArePickedUpAndDollsVanish)
{
  Player player(room_VekkVice);
  save->active() = challengeOpponent(28, 20);
  ASSERT_TRUE(startBattle({.opponent = challengeOpponent(28, 20)}));
  ASSERT_TRUE(player.waitFor(room_Battle));
  dropCoin(*fight->opponent);
  leaveDecoy(*fight->opponent);
  player.wait(85);
  EXPECT_FALSE(exists<obj_decoy>());
  for (int coins : {1, 2}) { // the second one when the result is shown
    ASSERT_TRUE(exists<obj_Coin_Drop>());
    double money = save->Money;
    EXPECT_TRUE(player.tap(*oldest<obj_Coin_Drop>()));
    EXPECT_EQ(save->Money, money + 100);
    EXPECT_EQ(oldest<obj_Battle_CTRL>()->ExtraMONEY, 100 * coins);
    EXPECT_FALSE(exists<obj_Coin_Drop>());
    if (coins == 2) break;
    dropCoin(*fight->player);
    fight->opponent->hp = 0;
    ASSERT_TRUE(player.waitUntil([] { return exists<obj_Win_Lose_HUD>(); }, 300));
    player.wait(5);
  }
}
