// The rule of damage, and what else comes of a hit.
#include "battle/hit.h"
#include "battle/ring.h"

#include <gtest/gtest.h>

using namespace battle;

namespace {

double secondsOfFight(Ring& ring)
{
  int steps = 0;
  for (; ring.now.player->hp > 0 && ring.now.opponent->hp > 0; ++steps) ring.step();
  return steps / 30.;
}

double meanSeconds(Ring& ring, Growth stage, int level, double health = 1)
{
  std::vector<Id> peers;
  for (const Species& species : allSpecies())
    if (species.stage == stage && species.id.number() == species.id.whole()) peers.push_back(species.id);
  constexpr unsigned fights = 12;
  double sum = 0;
  for (unsigned seed = 0; seed < fights; ++seed) {
    ring.match(peers[seed], 1, peers[seed + fights], 1, level, seed);
    for (Fighter* f : {ring.now.player.get(), ring.now.opponent.get()}) f->hp = f->maxHp *= health;
    sum += secondsOfFight(ring);
  }
  return sum / fights;
}

Attack& attackOf(Fighter& maker, Strike strike)
{
  Attack& a = create<obj_Player_SPAtk>(maker.x, maker.y - 20);
  a.maker = maker;
  a.strike = strike;
  a.life = 90;
  return a;
}

// Of a blow that is not critical.
double cleanBlow(Fighter& hitter) { return damageOf({attackOf(hitter, Strike::hit), hitter, *hitter.foe}); }

}

TEST(Hit, EqualsFightForTwentyToSixtySecondsAndHealthMakesItLonger)
{
  using enum Growth;
  Ring ring;
  for (auto [stage, level] : {std::pair{Baby1, 1}, {Baby2, 5}, {Rookie, 15}, {Champion, 40}, {Mega, 100}}) {
    double seconds = meanSeconds(ring, stage, level);
    EXPECT_TRUE(seconds >= 20 && seconds <= 60) << level << ": " << seconds;
  }
  EXPECT_GE(meanSeconds(ring, Champion, 40, 2), 1.6 * meanSeconds(ring, Champion, 40));
}

TEST(Hit, TakesWhatTheStrengthsSay)
{
  Ring ring;
  ring.match(276, 1, 276, 1, 1, 1);
  EXPECT_GE(cleanBlow(*ring.now.player), 2) << "even a hatchling's blow shows more than 1";

  ring.match(151, 1, 3, 1, 90, 1);
  Fighter &mega = *ring.now.player, &rookie = *ring.now.opponent;
  rookie.embody(challengeOpponent(3, 40), challengeOpponent(151, 90));
  EXPECT_GE(3 * cleanBlow(mega), rookie.maxHp);

  double before = cleanBlow(rookie);
  mega.maxHp *= 10;
  rookie.combo = 9;
  EXPECT_EQ(cleanBlow(rookie), before) << "neither the victim's health nor a combo counts";
  EXPECT_FALSE(isGiant(mega)) << "however well it is trained";
}

TEST(Hit, AWeakBreathTakesOneOfAHatchlingsHealthNotOneForEverySpark)
{
  Ring ring;
  ring.match(276, 1, 276, 1, 1, 1);
  Fighter &own = *ring.now.player, &other = *ring.now.opponent;
  own.might = 0.25;
  Attack& spark = attackOf(own, Strike::stream);
  spark.move = first;
  for (int i = 0; i < 4; ++i) other.takeHit(spark);
  EXPECT_EQ(other.hp, other.maxHp - 1);
}

TEST(Hit, ASpecialLeavesSomethingOfAnEqualThatWasWell)
{
  Ring ring;
  ring.match(597, 1, 597, 1, 50, 1); // has much might, as its techniques seldom land
  Fighter &own = *ring.now.player, &other = *ring.now.opponent;
  own.hasOwnWill = other.hasOwnWill = false;
  other.x = own.x + 70;
  ASSERT_TRUE(ring.now.startSpecial(own));
  while (own.state == special && other.hp > 0) ring.step();
  EXPECT_GT(other.health(), 0);
  EXPECT_LT(other.health(), .7);
}

TEST(Hit, ThePiecesOfASplitAttackMakeOneHitOfACombo)
{
  Ring ring;
  ring.match(28, 1, 28, 1, 40, 1);
  Attack& piece = attackOf(*ring.now.player, Strike::shot);
  piece.weaker = 4;
  for (int i = 0; i < 4; ++i) ring.now.opponent->takeHit(piece);
  EXPECT_EQ(ring.now.player->combo, 1);
}

TEST(Hit, FillsTheSpecialOfWhoeverStrikesAndDrivesTheOtherBack)
{
  Ring ring;
  for (bool isPlayers : {true, false})
    for (State move : {first, special}) {
      ring.match(28, 1, 28, 1, 40, 1);
      Fighter &own = isPlayers ? *ring.now.player : *ring.now.opponent, &other = *own.foe;
      own.post = other.post = true;
      own.craft = 1.5; // its techniques seldom land
      Attack& a = attackOf(own, Strike::burst);
      a.move = move;
      a.x = other.x + 20 * own.facing; // behind it
      other.takeHit(a);
      EXPECT_GT(other.hspeed * own.facing, 0);
      a.remove();
      for (int i = 0; i < 70; ++i) ring.step();
      EXPECT_NEAR(own.gauge, move == special ? 0.9 : 27, 0.01) << "a special hardly fills itself";
      Attack& hail = attackOf(own, Strike::burst);
      hail.move = move;
      for (int i = 0; move == special && i < 100; ++i) other.takeHit(hail);
      hail.remove();
      for (int i = 0; i < 70; ++i) ring.step();
      EXPECT_LE(own.gauge, 27) << "however often it hits";
      EXPECT_EQ(other.gauge, 0);
    }
}

TEST(Hit, HoldsTheMoveStillOnlyAfterTheStepInWhichItLands)
{
  Ring ring;
  ring.match(24, 1, 28, 1, 40, 1);
  Fighter &own = *ring.now.player, &other = *ring.now.opponent;
  own.hasOwnWill = other.hasOwnWill = false;
  own.enter(special);
  ring.step();
  attackOf(own, Strike::burst).x = other.x;
  double before = own.frame;
  ring.step();
  ASSERT_GT(ring.now.hitStop, 0);
  EXPECT_GT(own.frame, before) << "or it would do once more what it did in this step";
  before = own.frame;
  ring.step();
  EXPECT_EQ(own.frame, before);
}

TEST(Hit, GiantsLoseAShareThatStillDependsOnStrength)
{
  Ring ring;
  ring.match(151, 1, 151, 1, 90, 1);
  Fighter &own = *ring.now.player, &giant = *ring.now.opponent;
  own.craft = 1;
  EXPECT_FALSE(isGiant(giant));
  giant.maxHp = 6'500'000;
  ASSERT_TRUE(giant.giant = isGiant(giant));
  double share = cleanBlow(own) / giant.maxHp;
  EXPECT_NEAR(share, .016, .003);
  own.craft = 0.5;
  EXPECT_NEAR(cleanBlow(own) / giant.maxHp, share, 1e-3) << "it is held back only among its equals";
  own.craft = 1.5;
  EXPECT_NEAR(cleanBlow(own) / giant.maxHp, share * 1.5, 1e-3) << "might counts";
  own.embody(challengeOpponent(3, 10), challengeOpponent(151, 90));
  EXPECT_LT(cleanBlow(own) / giant.maxHp, share / 8);
}

TEST(Hit, StaggersOnlyWithAMarginAndForHalfARest)
{
  Ring ring;
  ring.match(28, 1, 28, 1, 20, 1);
  Fighter &own = *ring.now.player, &other = *ring.now.opponent;
  other.recovery = 78;
  double attack = std::exchange(own.strength.attack, 2);
  other.takeHit(attackOf(own, Strike::hit));
  EXPECT_LT(other.hp, other.maxHp);
  EXPECT_FALSE(other.isHurt());

  own.strength.attack = attack;
  other.armour = 0;
  other.takeHit(attackOf(own, Strike::hit));
  EXPECT_FALSE(other.isHurt()) << "armour takes one";
  other.takeHit(attackOf(own, Strike::hit));
  EXPECT_EQ(other.pose, "dmg") << "while the blow holds everything still";
  for (Attack& a : all<Attack>()) a.remove();
  own.post = true;
  ring.now.hitStop = 0;
  int steps = 0;
  for (; other.isHurt(); ++steps) ring.step();
  EXPECT_EQ(steps, 39);
}

TEST(Hit, EveryPointOfSpiritShortensTheRestAndNoGuardSkipsIt)
{
  Ring ring;
  ring.match(28, 1, 28, 1, 20, 1);
  Fighter& own = *ring.now.player;
  Creature c = challengeOpponent(28, 20);
  c.spiritTRAIN = 0;
  for (auto [spirit, steps] : {std::pair{10, 50}, {11, 49}, {32, 28}, {70, 3}}) {
    c.spirit = spirit;
    own.embody(c, c);
    EXPECT_EQ(own.recovery, steps);
  }
  own.block(true);
  own.block(false);
  EXPECT_EQ(own.state, rest);
  own.timer = 3;
  own.block(true);
  for (int i = 0; i < 10; ++i) {
    ring.step();
    EXPECT_EQ(own.pose, "block") << "nor ends with it";
  }
}

TEST(Hit, ShotsThatMeetBurstButForAMuchStrongerOne)
{
  Ring ring;
  for (double stronger : {1.4, 1.6}) {
    ring.match(28, 1, 28, 1, 20, 1);
    Fighter &own = *ring.now.player, &other = *ring.now.opponent;
    own.post = other.post = true;
    own.strength.specialAttack = other.strength.specialAttack * stronger;
    attackOf(own, Strike::shot).hspeed = 8;
    attackOf(other, Strike::shot).hspeed = -8;
    for (int i = 0; i < 20; ++i) ring.step();
    ASSERT_EQ(count<Attack>(), stronger > 1.5);
    for (Attack& left : all<Attack>()) EXPECT_TRUE(left.maker->player);
  }
}

TEST(Hit, ShotsOnTheirWayStrikeWhileTheirMakerOpensASpecial)
{
  Ring ring;
  ring.match(28, 1, 28, 1, 20, 1);
  Fighter &own = *ring.now.player, &other = *ring.now.opponent;
  Attack& shot = attackOf(own, Strike::shot);
  shot.x = other.x - 60;
  shot.hspeed = 8;
  ASSERT_TRUE(ring.now.startSpecial(own));
  while (own.opening) ring.step();
  EXPECT_LT(other.hp, other.maxHp);
}

TEST(Hit, ArmourFollowsTheSkin)
{
  Ring ring;
  ring.prepare(759, 1, 759, 2, 1);
  EXPECT_EQ(ring.now.player->armour, 4);
  EXPECT_EQ(ring.now.opponent->armour, -1);
}

TEST(Hit, EverybodyOfTheSecondStageGetsItsSpecial)
{
  Ring ring;
  for (const Species& species : allSpecies()) {
    if (species.stage != Growth::Baby2 || !species.id.isWhole()) continue;
    int fights = 0;
    for (unsigned seed = 1; seed <= 10; seed++) {
      ring.match(species.id, 1, 241, 1, 4, seed);
      bool isReady = false;
      for (int step = 0; step < 3000 && !isReady && ring.now.player->hp > 0 && ring.now.opponent->hp > 0; step++) {
        ring.step();
        isReady = ring.now.player->gauge >= 100;
      }
      fights += isReady;
    }
    EXPECT_GT(fights, 0) << species.name;
  }
}
