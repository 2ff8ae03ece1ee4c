// The engine of abilities and its verbs. That every row does something is for build/arena --abilities to show.
#include "battle/abilities/apparitions.h"
#include "battle/abilities/summoned.h"
#include "battle/ring.h"

#include <gtest/gtest.h>

using namespace battle;

namespace {

// Two equals without abilities of their own, who stand still.
struct Pair : Ring {
  Pair()
  {
    match(277, 1, 277, 1, 20, 1);
    me = now.player.get(), foe = now.opponent.get();
    me->post = foe->post = true;
  }
  Fighter& own() { return *now.player; }
  Fighter& other() { return *now.opponent; }
  void lend(Fighter& to, Ability::Deeds deeds) { to.gift.lent = &lent.emplace_back(Ability{"", {}, "", deeds}); }
  void steps(int count)
  {
    for (; count > 0; --count) step();
  }
  void strike(Fighter& hitter, Strike kind = Strike::hit)
  {
    Attack& a = create<Attack>(hitter.x, hitter.y);
    a.maker = hitter, a.strike = kind, a.move = first;
    hitter.foe->takeHit(a);
    a.remove();
  }

  std::deque<Ability> lent;
};

std::string heard;

}

TEST(Abilities, EachRowHasANameATextAndSpeciesOfItsOwn)
{
  std::set<std::string_view> names;
  for (const Ability& row : allAbilities()) {
    EXPECT_TRUE(names.insert(row.name).second) << row.name;
    EXPECT_TRUE(row.text.size() >= 28 && row.text.size() <= 288) << row.name;
    EXPECT_FALSE(row.species.empty()) << row.name;
    for (Id id : row.species) EXPECT_TRUE(findSpecies(id) && abilityOf(id) == &row) << row.name << " " << id.number();
  }
  EXPECT_EQ(abilityOf(49.1), nullptr) << "a form doesn't inherit the ability of its species";
}

TEST(Abilities, EverySpeciesOfTheBookHasOneButTheBabies)
{
  for (const Species& species : allSpecies()) {
    if (!species.inBook) continue;
    EXPECT_EQ(abilityOf(species.id) != nullptr, inBook(species).stage > Growth::Baby2)
        << species.id.number() << " " << species.name << " wants a row in battle/abilities, and no baby does";
  }
}

TEST(Abilities, SharesAreBoundedThenRoundedDown)
{
  struct {
    Share share;
    double whole, amount;
  } cases[] = {{{8, 8, 800}, 50, 8},    {{8, 8, 800}, 20000, 800}, {{8, 8, 800}, 1234, 98},
               {{.05, 1, 10}, 1000, 1}, {{7, 7, 700}, 300, 21},    {{1}, 99, 0}};
  for (auto& row : cases) EXPECT_EQ(row.share.of(row.whole), row.amount) << row.whole;
}

TEST(Abilities, MomentsComeInOrderAndNotOnceSomebodyIsBeaten)
{
  Pair pair;
  for (Fighter* f : {&pair.own(), &pair.other()})
    pair.lend(*f, {.start = [] { heard += me->player ? "S" : "s"; },
                   .step = [] { heard += me->player ? "T" : "t"; },
                   .hitting = [] { heard += "h"; },
                   .beingHit = [] { heard += "B"; },
                   .hasHit = [] { heard += "a"; },
                   .wasHit = [] { heard += "W"; }});
  auto after = [](auto event) { return heard.clear(), event(), heard; };
  pair.own().waiting = true;
  EXPECT_EQ(after([&] { pair.steps(9); }), "");
  EXPECT_EQ(after([&] { pair.steps(40); }), "Ss");
  pair.own().waiting = false;
  EXPECT_EQ(after([&] { pair.steps(1); }), "Tt");
  EXPECT_EQ(after([&] { pair.strike(pair.other()); }), "hBWa") << "the hitter first, then the player's side";
  EXPECT_EQ(after([&] { pair.steps(1); }), "") << "a hit stop";
  pair.own().enter(guard);
  EXPECT_EQ(after([&] { pair.strike(pair.other()); }), "hB");
  pair.own().enter(idle);
  pair.own().hp = 1;
  EXPECT_EQ(after([&] { pair.strike(pair.other()), pair.steps(30); }), "hB");
}

TEST(Abilities, ACriticalHitIsAnsweredOnceAndByThePlayersSideFirst)
{
  Pair pair;
  auto answer = [] { heard += !answersCritical() ? "" : me->player ? "P" : "o"; };
  for (Fighter* f : {&pair.own(), &pair.other()})
    pair.lend(*f, {.hitting = [] { blow->critical = true; }, .hasHit = answer, .wasHit = answer});
  heard.clear();
  pair.strike(pair.own()), pair.strike(pair.other());
  EXPECT_EQ(heard, "PP");
}

TEST(Abilities, QuestionsRememberByTheirPlace)
{
  Pair pair;
  heard.clear();
  pair.lend(pair.own(), {.step = [] {
              if (firstTime()) heard += "a";
              if (firstTime()) heard += "b";
              if (each(3)) heard += "3";
              if (each(2, since() >= 5)) heard += "w";
              if (begins(since() % 4 >= 2)) heard += "!";
              heard += ".";
            }});
  pair.steps(7);
  EXPECT_EQ(heard, "ab.!.3..w.3!.w.");
}

TEST(Abilities, GainsLastAndKeptBonusesDontPileUp)
{
  Pair pair;
  double attack = present(*me, Atk), tenth = std::floor(untrained(*me, Atk) / 10);
  raise(Atk, {10});
  keep(Atk, {10}), keep(Atk, {10});
  me->weighAgainst(foe->who);
  EXPECT_EQ(present(*me, Atk), attack + 2 * tenth);
  drop(Atk);
  me->stunted = true;
  raise(Atk, {10});
  EXPECT_EQ(present(*me, Atk), attack + tenth);
  setAdvantage(*me, {me->advantage.factor, me->advantage.bonus + 50});
  EXPECT_EQ(present(*me, Atk), attack + tenth + 50);
}

TEST(Abilities, ConditionsRespectImmunityAndWhatTheFightForces)
{
  Pair pair;
  foe->element = Element::Fire;
  EXPECT_TRUE(afflict(Poison));
  EXPECT_FALSE(afflict(Love));
  EXPECT_FALSE(afflict(Burn, 0, overAny));
  EXPECT_TRUE(worsen(Poison)) << "what could not strike has replaced nothing";
  EXPECT_TRUE(afflict(Love, 0, overAny));
  EXPECT_FALSE(foe->has(StrongPoison));
  foe->always = Love;
  EXPECT_FALSE(afflict(Sleep, 0, overAny));

  me->always = Poison;
  me->fallIll(Poison), me->fallIll(Love, 0, Fighter::fromBlows);
  EXPECT_FALSE(getWell()) << "where a fight forces a condition on the player's creature, it cures none";
  std::swap(me, foe);
  me->fallIll(Poison, 0, Fighter::fromBlows);
  EXPECT_TRUE(getWell());
  EXPECT_FALSE(getWell());
  EXPECT_TRUE(me->has(Love));
}

TEST(Abilities, WhatTheySendBelongsToNoMove)
{
  Pair pair;
  me->enter(special);
  me->landed = me->landedBySpecial = 5;
  Attack& shot = send(Strike::shot, {0, 20});
  EXPECT_FALSE(shot.isOfSpecial());
  double damage = damageOf({shot, *me, *foe});
  foe->takeHit(shot);
  EXPECT_EQ(me->made + me->landed, 5);
  me->enter(idle);
  EXPECT_EQ(damageOf({shot, *me, *foe}), damage);
}

TEST(Abilities, IceIsNoBlow)
{
  Ring ring;
  ring.match(350, 1, 277, 1, 40, 1); // Desperado Shot
  Fighter& own = *ring.now.player;
  ring.now.opponent->post = true;
  own.fallIll(Freeze, 60);
  for (int i = 0; i < 70; ++i) ring.step();
  EXPECT_EQ(own.gift.told, 0);
  own.stagger(10);
  for (int i = 0; i < 10; ++i) ring.step();
  EXPECT_EQ(own.state, ability);
}

TEST(Abilities, HasteShortensATechniqueWithoutLosingItsBlow)
{
  Ring ring;
  int usual = 0;
  for (double haste : {1., 1.35, 2.}) {
    ring.match(28, 1, 277, 1, 20, 1); // its blow comes in half a frame
    Fighter& own = *ring.now.player;
    ring.now.opponent->post = true;
    own.haste = haste;
    own.enter(first);
    int steps = 0, made = 0;
    for (; own.state == first; ++steps) made = own.made, ring.step();
    if (haste == 1) usual = steps;
    EXPECT_NEAR(steps, usual / haste, 1);
    EXPECT_EQ(made, 1) << haste;
  }
}

TEST(Abilities, TheGreatWaveThrowsAGuardingFoeOnceAndDoesNoHarm)
{
  Ring ring;
  ring.match(170, 1, 277, 1, 40, 1);
  Fighter &own = *ring.now.player, &other = *ring.now.opponent;
  own.post = true;
  other.hasOwnWill = false, other.armour = 5;
  other.block(true);
  me = &own, foe = &other;
  raiseGreatWave();
  int pinned = 0;
  for (int i = 0; i < 200; ++i) ring.step(), pinned += other.isPinned();
  EXPECT_NEAR(pinned, 80, 4);
  EXPECT_EQ(other.hp, other.maxHp);
  EXPECT_FALSE(isWaveRolling());
}

TEST(Abilities, TheRitualBurnsADarkFoeTwiceAndOneCureEndsBoth)
{
  Pair pair;
  pair.own().gift.lent = abilityOf(181);
  pair.other().who.family = int(Family::Dark);
  pair.other().element = Element::Neutral;
  pair.own().fallIll(Poison);
  pair.steps(1);
  EXPECT_FALSE(pair.own().isIll());
  EXPECT_EQ(std::ranges::count(pair.other().illnesses, Burn, &Fighter::Illness::what), 2);
  pair.other().cure();
  EXPECT_FALSE(pair.other().isIll());
}

TEST(Abilities, AShotThatIsSentBackLeavesNoBlastBehind)
{
  Pair pair;
  pair.other().gift.lent = abilityOf(654); // Rubber Body
  pair.other().enter(guard);
  Attack& shot = send(Strike::shot, at(pair.other()), {.bursts = true});
  pair.other().takeHit(shot);
  shot.end();
  EXPECT_TRUE(mine(Strike::burst).empty());
  EXPECT_EQ(theirs(Strike::shot).size(), 1u);
}

// ---- rows with traps of their own -----------------------------------------------------------------------------------

TEST(Abilities, ThornsPrickOnlyTheFoeAndOnlyOnceGrown)
{
  Ring ring;
  ring.match(277, 1, 277, 1, 40, 1);
  Fighter &own = *ring.now.player, &other = *ring.now.opponent;
  own.wearPicture(), other.wearPicture();
  own.post = other.post = true;
  own.x = other.x;
  me = &own, foe = &other;
  sowThorn(room(other.x, 20));
  mine(Strike::prop)[0]->hspeed = 0;
  std::vector<int> pricks;
  for (int step = 0; step < 55; ++step) {
    double before = other.hp;
    ring.step();
    if (other.hp < before) pricks.push_back(step);
  }
  ASSERT_EQ(pricks.size(), 3u);
  EXPECT_GE(pricks[0], 12) << "it has to land and to grow";
  EXPECT_EQ(pricks[2] - pricks[1], 16);
  EXPECT_EQ(other.maxHp - other.hp, 3 * std::floor(other.maxHp / 100));
  EXPECT_EQ(own.hp, own.maxHp);
}

TEST(Abilities, SnaresHoldTheFoeAndLetItGoAgain)
{
  for (auto snare : {hurlHarpoon, raisePyramid}) {
    Ring ring;
    ring.match(277, 1, 277, 1, 40, 1);
    Fighter& other = *ring.now.opponent;
    ring.now.player->post = true;
    me = ring.now.player.get(), foe = &other;
    snare();
    int pinned = 0;
    for (int step = 0; step < 100; ++step) ring.step(), pinned += other.isPinned();
    EXPECT_GT(pinned, 40);
    EXPECT_FALSE(other.isPinned());
  }
}

TEST(Abilities, RearguardResolveLetsBombsAndSpecialsThroughAndEndsAfterFiveSeconds)
{
  Pair pair;
  Fighter &own = pair.own(), &other = pair.other();
  own.gift.lent = abilityOf(545);
  pair.steps(1);
  auto harms = [&](Strike kind, State move) {
    own.hp = own.maxHp, fight->hitStop = 0;
    Attack& a = create<Attack>(own.x, own.y);
    a.maker = other, a.strike = kind, a.move = move;
    own.takeHit(a);
    a.remove();
    return own.hp < own.maxHp;
  };
  for (Strike kind : {Strike::hit, Strike::shot, Strike::stream, Strike::wave}) EXPECT_FALSE(harms(kind, first));
  for (Strike kind : {Strike::bomb, Strike::burst}) EXPECT_TRUE(harms(kind, first));
  EXPECT_TRUE(harms(Strike::hit, special));
  fight->hitStop = 0;
  pair.steps(149);
  EXPECT_TRUE(harms(Strike::hit, first));
}

TEST(Abilities, WhoeverFadesFromEveryBlowHasItsTurn)
{
  Ring ring;
  ring.match(255, 1, 753, 1, 40, 1);
  Fighter &own = *ring.now.player, &other = *ring.now.opponent;
  own.recovery = 30, other.recovery = 45;
  other.x = own.x + 30;
  int steps = 0;
  for (; steps < 300 && (other.state <= rest || other.state == ability); ++steps) {
    if (own.state != first && own.state != rest) own.enter(first);
    ring.step();
  }
  EXPECT_LT(steps, 300);
}

TEST(Abilities, NoGuardHoldsForEver)
{
  for (Id species : {6, 209, 376}) {
    Ring ring;
    ring.match(species, 1, 277, 1, 20, 1);
    Fighter& own = *ring.now.player;
    ring.now.opponent->post = true;
    own.hasOwnWill = false;
    own.equipment = 304; // its weight helps some
    own.guardDrain = 1; // as with the best leader skill
    own.block(true);
    int steps = 0;
    while (own.isBlocking() && ++steps < 600) ring.step();
    EXPECT_LT(steps, 600) << species.number();
  }
}

TEST(Abilities, AHitRestartsTheWaitForTheGoldenTimeButDoesNotEndIt)
{
  Pair pair;
  Fighter& own = pair.own();
  own.gift.lent = abilityOf(313); // Keen Destiny
  auto hurtAfter = [&](int steps) { pair.steps(steps), own.enter(hurt), pair.steps(1), own.enter(idle); };
  hurtAfter(89);
  pair.steps(89);
  EXPECT_EQ(own.readiness, 1);
  hurtAfter(1);
  pair.steps(297);
  EXPECT_EQ(own.readiness, 2);
  EXPECT_GT(own.extra.specialAttack, 0);
  pair.steps(1);
  EXPECT_EQ(own.readiness, 1);
  EXPECT_EQ(own.extra.specialAttack, 0);
}
