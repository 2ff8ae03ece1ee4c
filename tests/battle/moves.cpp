#include "battle/ring.h"

#include <gtest/gtest.h>
#include <iterator>
#include <numbers>

using namespace battle;

static std::vector<std::string> words(const std::string& text)
{
  std::istringstream in(text);
  return {std::istream_iterator<std::string>(in), {}};
}
static bool isAlike(const std::string& a, const std::string& b) // numbers up to a rounding
{
  double number = std::atof(a.c_str());
  return a == b || (number != 0 && std::abs(number - std::atof(b.c_str())) < 0.11);
}

// What the moves make, worked out apart from the code: "id skin move foe: kind step x y ..."
TEST(Moves, MakeWhatTheyShouldWhenAndWhereTheyShould)
{
  std::istringstream known(
#include "known_moves.inc"
  );
  Ring ring;
  for (std::string line; std::getline(known, line);) {
    if (line.empty()) continue;
    size_t colon = line.find(':');
    std::vector<std::string> head = words(line.substr(0, colon)), wanted = words(line.substr(colon + 1));
    double id = std::stod(head[0]), move = std::stod(head[2]);
    std::string text = ring.tryMove(id, std::stoi(head[1]), move, {.foeHurt = head[3] == "hurt"});
    std::vector<std::string> made = words(text);
    EXPECT_TRUE(std::ranges::equal(wanted, made, isAlike)) << line << "\ngives" << text;
  }
}

TEST(Moves, BeamsStrikeAllAlongTheirWayAndNoFarther)
{
  Ring ring;
  for (auto [ahead, height, isHit] : {std::tuple{60, 0, true}, {200, 0, true}, {200, 60, true}, {300, 0, false}}) {
    ring.match(209, 1, 28, 1, 20, 1);
    Fighter &siplez = *ring.now.player, &target = *ring.now.opponent;
    double whole = target.hp;
    ring.now.startSpecial(siplez);
    for (int step = 0; step < 80; ++step) {
      target.enter(rest);
      target.timer = 9;
      target.x = siplez.x + ahead;
      target.y = floorLine - height;
      ring.step();
    }
    EXPECT_EQ(target.hp < whole, isHit) << ahead << " ahead, " << height << " up";
  }
  for (int leapsBack : {134, 557}) EXPECT_TRUE(ring.strikes(leapsBack, 1, special, 3, 80, 1)) << leapsBack;
}

TEST(Moves, ShotsLeaveTheBodyAndBeamsEndAtTheFloor)
{
  Ring ring;
  for (auto [id, move] : {std::pair{136, special}, {559, special}, {778, special}, {170, second}}) {
    ring.match(id, 1, 2, 1, 20, 1);
    Fighter &maker = *ring.now.player, &target = *ring.now.opponent;
    maker.wearPicture();
    target.x = maker.box().right + 40;
    target.post = true;
    maker.enter(move);
    int made = 0;
    while (maker.state == move) {
      Box body = maker.box();
      ring.step();
      for (Attack& a : all<Attack>()) {
        if (a.with.beam) {
          EXPECT_LE(a.y - a.beamLength() * std::sin(a.angle * std::numbers::pi / 180), floorLine + 1) << id;
        }
        if (a.age > 0 || a.strike == Strike::hit) continue;
        ++made;
        EXPECT_LE(a.x - a.hspeed, body.right + 17) << id;
        EXPECT_GE(a.y - a.vspeed, body.top - 1) << id;
      }
    }
    EXPECT_GT(made, 0) << id;
  }
}

TEST(Moves, AWalkOrCheerOfOnesOwnIsNoShorterThanOthers)
{
  for (Id id : {3, 309, 743, 769}) EXPECT_GE(frameCount(id, 1, walk), 8) << id.number();
  for (Id id : {254, 370, 747}) EXPECT_GE(frameCount(id, 1, won), 8) << id.number();
}

TEST(Moves, NobodyLeapsBeforeItHasLanded)
{
  Ring ring;
  ring.prepare(28, 1, 28, 1, 1);
  Fighter& thrown = *ring.now.player;
  thrown.y = 100;
  ring.step();
  thrown.enter(jump);
  ring.step();
  EXPECT_GE(thrown.vspeed, 0);
}

TEST(Moves, WhoRestsTurnsOnlyOnceTheFoeIsPast)
{
  Ring ring;
  ring.prepare(28, 1, 28, 1, 1);
  Fighter &own = *ring.now.player, &foe = *ring.now.opponent;
  foe.post = true;
  own.enter(rest);
  own.timer = 30;
  for (double past : {4, 20}) {
    foe.x = own.x - past;
    ring.step();
    EXPECT_EQ(own.facing, past < 10 ? 1 : -1);
  }
}

TEST(Moves, DiversDiveOnTheirOwnFieldOnly)
{
  Ring ring;
  for (auto [id, own] : {std::pair{429, aquatic}, {431, arid}})
    for (Field field : {plain, aquatic, arid}) {
      ring.prepare(id, 1, 28, 1, 1);
      ring.now.field = field;
      ring.now.opponent->post = true; // and never comes nearer
      bool dives = false;
      for (int step = 0; step < 30; ++step, ring.step()) dives |= ring.now.player->low;
      EXPECT_EQ(dives, field == own) << id << " on field " << field;
    }
}

TEST(Moves, WhoTunnelsIsUnderTheGroundAndLeapsOutBesideTheFoe)
{
  Ring ring;
  for (Id id : {Id(429), Id(431), Id(579), Id(579.1), Id(585), Id(638)}) {
    ring.prepare(id, 1, 28, 1, 1);
    Fighter &digger = *ring.now.player, &foe = *ring.now.opponent;
    foe.post = true;
    digger.x = 60, foe.x = 460;
    digger.enter(7.6);
    ring.step();
    EXPECT_TRUE(digger.low) << id.number();
    for (int step = 0; step < 150 && digger.onFloor(); ++step) ring.step();
    EXPECT_TRUE(!digger.onFloor() && digger.gapTo(foe) < 100) << id.number();
  }
}

TEST(Moves, HavingBeenHurtSpeedsFaifopUpForGood)
{
  Ring ring;
  ring.match(463, 1, 28, 1, 20, 1);
  Fighter& faifop = *ring.now.player;
  ring.now.opponent->post = true;
  auto speedAt = [&](double health) {
    faifop.hp = health * faifop.maxHp;
    faifop.x = 100;
    faifop.enter(idle);
    for (int step = 0; step < 3; ++step) ring.step();
    return std::abs(faifop.hspeed);
  };
  double fresh = speedAt(1), hurt = speedAt(.4), healed = speedAt(1);
  EXPECT_GT(hurt, fresh);
  EXPECT_EQ(healed, hurt);
}

TEST(Moves, ANewDragonSendsEveryOtherAway)
{
  Ring ring;
  ring.match(489, 1, 489, 1, 20, 1);
  for (Fighter* caller : {ring.now.player.get(), ring.now.opponent.get()}) {
    while (!ring.now.startSpecial(*caller)) ring.step();
    while (caller->state == special) {
      caller->hp = caller->maxHp;
      caller->foe->hp = caller->foe->maxHp;
      ring.step();
    }
    std::vector<Fighter*> masters;
    for (Attack& a : all<Attack>())
      if (a.name == "obj_Alpha_Dragon" && a.endless) masters.push_back(a.maker.get());
    EXPECT_EQ(masters, std::vector{caller});
  }
}

TEST(Moves, NobodyIsTooFastToStrike)
{
  Ring ring;
  for (int ahead = 20; ahead <= 140; ahead += 10) { // its first dash takes it past all of these, 50 pixels a step
    ring.match(478, 1, 28, 1, 20, 1);
    Fighter &dasher = *ring.now.player, &target = *ring.now.opponent;
    double whole = target.hp;
    ring.now.startSpecial(dasher);
    double x = dasher.x + ahead;
    for (int step = 0; step < 60 && dasher.frame < 14; ++step, ring.step()) {
      target.enter(rest);
      target.timer = 9;
      target.x = x;
    }
    EXPECT_LT(target.hp, whole) << ahead << " ahead";
  }
}

TEST(Moves, BlowsReachAsFarToTheLeftAsToTheRight)
{
  Ring ring;
  ring.match(28, 1, 28, 1, 20, 1);
  ring.step();
  for (Fighter* f : {ring.now.player.get(), ring.now.opponent.get()}) {
    Attack& blow = create<Attack>(f->x, f->y);
    blow.strike = Strike::hit;
    blow.maker = *f;
    for (auto [speed, far] : {std::pair{5, 12}, {0, 42}}) {
      f->hspeed = speed * f->facing;
      Box body = f->box(), reach = blow.reach();
      EXPECT_NEAR(f->facing > 0 ? reach.right - body.right : body.left - reach.left, far, 1) << "facing " << f->facing;
    }
  }
}

TEST(Moves, NobodyRunsPastAFoeBeforeStrikingIt)
{
  Ring ring;
  for (int fast : {118, 664}) EXPECT_TRUE(ring.strikes(fast, 1, first, 3, 0, 1)) << fast;
  for (int runsFar : {312, 784}) EXPECT_TRUE(ring.strikes(runsFar, 1, first, 3, 110, 1)) << runsFar;
}

TEST(Moves, WhoeverStandsInsideAFoeDoesNotShootPastIt)
{
  Ring ring;
  for (int shoots : {5, 730}) EXPECT_TRUE(ring.strikes(shoots, 1, second, 3, -25, 1)) << shoots;
  EXPECT_TRUE(ring.strikes(607, 1, special, 3, -25, 1)) << "with a beam";
}

TEST(Moves, ASpecialBeginsBeforeTheFoe)
{
  Ring ring;
  for (int charges : {26, 545}) EXPECT_TRUE(ring.strikes(charges, 1, special, 3, -20, 1)) << charges;

  struct {
    double own, foe;
    int facing;
    const char* why;
  } const places[] = {{150, 140, -1, "the foe has just slipped past"},
                      {220, 224, 1, "the foe stands inside it"}};
  for (auto [x, foeX, facing, why] : places) {
    ring.prepare(1, 1, 2, 1, 1);
    Fighter &own = *ring.now.player, &other = *ring.now.opponent;
    own.x = x, other.x = foeX;
    ring.now.startSpecial(own);
    EXPECT_EQ(own.facing, facing) << why;
    for (int i = 0; i < 20; ++i) ring.step();
    EXPECT_GT(own.gapTo(other), 0) << why;
  }
}

TEST(Moves, NoTechniqueCarriesAnybodyOutOfView)
{
  Ring ring;
  ring.match(362, 1, 3, 1, 50, 1);
  Fighter& climber = *ring.now.player;
  climber.wearPicture();
  for (int i = 0; i < 4; ++i) {
    climber.enter(second);
    while (climber.state == second) {
      ring.step();
      EXPECT_GE(climber.box().top, 0);
    }
  }
}

TEST(Moves, ABodyTurnsWithItsOwnerAndStaysInView)
{
  Ring ring;
  ring.match(559, 1, 559, 1, 40, 1); // most of its body is ahead of its feet
  Fighter &right = *ring.now.player, &left = *ring.now.opponent;
  right.waiting = left.waiting = true;
  ring.step();
  EXPECT_NEAR(right.box().right - right.x, left.x - left.box().left, .01);
  right.x = 538, left.x = 0;
  ring.step();
  EXPECT_LE(right.box().right, 538);
  EXPECT_GE(left.box().left, 0);
}

TEST(Moves, ManyHitsInARowNeverHoldTheWorldStillForGood)
{
  Ring ring;
  ring.match(177, 1, 412, 1, 40, 2); // a blast every five steps, and each hit holds still for about as long
  Fighter &soxvurk = *ring.now.player, &target = *ring.now.opponent;
  ring.now.startSpecial(soxvurk);
  int steps = 0;
  for (; soxvurk.state == special && steps < 900; ++steps) {
    target.hp = target.maxHp;
    ring.step();
  }
  EXPECT_LT(steps, 900);
}

TEST(Moves, BubblesWeakenWhoeverRunsIntoThem)
{
  Ring ring;
  ring.prepare(422, 1, 28, 1, 1);
  ring.now.player->who = challengeOpponent(422, 20); // only creatures have abilities
  Fighter& target = *ring.now.opponent;
  target.strength = {640, 720};
  target.post = true;
  ring.now.player->enter(second);
  for (int step = 0; step < 40; ++step, ring.step())
    for (Attack& bubble : all<Attack>()) target.x = bubble.x;
  EXPECT_LT(target.presentStrength().attack, 640);
  EXPECT_LT(target.presentStrength().specialAttack, 720);
  EXPECT_EQ(target.hp, target.maxHp);
}

TEST(Moves, DataLossTakesThePlaceOfAnotherCondition)
{
  Ring ring;
  ring.match(346, 1, 28, 1, 20, 1);
  Fighter &roarer = *ring.now.player, &target = *ring.now.opponent;
  ASSERT_TRUE(target.fallIll(Condition::Poison));
  roarer.enter(ability);
  while (roarer.state == ability) ring.step();
  EXPECT_TRUE(target.has(Condition::DataLoss));
  EXPECT_FALSE(target.has(Condition::Poison));
  EXPECT_LE(roarer.timer, 10); // and it is soon ready again
}

TEST(Moves, ReachASmallFoeNearAndFar)
{
  Ring ring;
  for (auto [id, move] :
       {std::pair{405, second}, {412, second}, {440, special}, {87, second}, {87, special}, {155, special}})
    for (int ahead : {60, 100, 160}) { // from high up; lobbed, ever farther and higher; a charge
      ring.match(id, 1, 28, 1, 20, 1);
      Fighter &thrower = *ring.now.player, &target = *ring.now.opponent;
      thrower.hasOwnWill = target.hasOwnWill = false;
      double whole = target.hp;
      move == special ? (void)ring.now.startSpecial(thrower) : thrower.enter(move);
      for (int step = 0; step < 90; ++step, ring.step()) {
        target.x = 150 + ahead;
        if (target.state < hurt) target.enter(rest);
        target.timer = 9;
      }
      EXPECT_LT(target.hp, whole) << id << ", " << ahead << " ahead";
    }
}
