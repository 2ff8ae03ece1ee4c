#include "data/rooms/battle.h"
#include "battle/behaviours/moves.h"
#include "battle/fingers.h"
#include "battle/hit.h"
#include "battle/opponents.h"
#include "battle/screen/effects.h"
#include "battle/screen/room.h"
#include "data/pictures/backdrops.h"
#include "data/rooms/menus.h"
#include "data/rooms/world.h"
#include "data/sources.h"
#include "frame/camera.h"
#include "frame/dialogue.h"
#include "frame/saving.h"
#include "player.h"
#include "state/growth.h"
#include "state/skills.h"

#include <gtest/gtest.h>

using namespace battle;

// In the battle room, after the countdown, with equal creatures.
struct Duel : Player {
  explicit Duel(uint64_t seed = 1, int level = 10) : Player(room_VekkVice, seed)
  {
    save->active() = challengeOpponent(3, level);
    save->active().Maxxp = 125 * level;
    EXPECT_TRUE(startBattle({.opponent = challengeOpponent(3, level)}));
    EXPECT_TRUE(waitFor(room_Battle));
    wait(81);
  }
  Fighter& own() { return *fight->player; }
  Fighter& foe() { return *fight->opponent; }
  void knockOut(Fighter& fighter)
  {
    fighter.hp = 0;
    wait();
  }
};

TEST(Battle, AdvantagesFollowTheTables)
{
  using enum Attribute;
  struct {
    Attribute own, foe;
    double factor;
  } attributes[] = {{Vaccine, Virus, 1.2}, {Virus, Vaccine, 0.9}, {Unknown, None, 1.1}, {None, Unknown, 0.9},
                    {None, Data, 0.7},     {Data, None, 1},       {None, None, 1}};
  for (auto& row : attributes) EXPECT_EQ(attributeFactor(row.own, row.foe), row.factor);

  for (int own = 0; own < int(Element::count); own++)
    for (int foe = 0; foe < int(Element::count); foe++)
      EXPECT_EQ(elementSign(Element(own), Element(foe)), -elementSign(Element(foe), Element(own)));
  EXPECT_EQ(elementBonus(Element::Fire, Element::Ice, 10), 75);
  EXPECT_EQ(elementBonus(Element::Ice, Element::Fire, 20), -150);
  EXPECT_EQ(elementBonus(Element::Fire, Element::Wood, 6), 44);
}

TEST(Battle, OpponentsAreAsStrongAsTheirKindOfFightSays)
{
  Player player;
  Creature small = challengeOpponent(2, 10), wave = infinityOpponent(151, 47);
  EXPECT_EQ(small.maxhp, 480);
  EXPECT_EQ(small.atk, 230);
  EXPECT_EQ(small.spdef, 230);
  EXPECT_EQ(wave.level, 87);
  EXPECT_EQ(wave.maxhp, 17721);
  EXPECT_EQ(wave.def, 13572);

  BattleRequest hurt{.opponent = small, .HPTrainMulti = 0, .OW_dmg = 0.25};
  BattleRequest rival{.opponent = small, .OW_dmg = 0.25, .MonsterCardLv = 1};
  BattleRequest glitch{.opponent = small, .HPTrainMulti = 20, .OW_dmg = 0.25, .IsGlitch = true};
  BattleRequest boss{.opponent = bossOpponent(20.1, 60, {10, 10, 10})};
  for (BattleRequest* request : {&hurt, &rival, &glitch, &boss}) settleOpponent(*request);
  EXPECT_EQ(hurt.opponent.hp, std::floor(hurt.opponent.maxhp * 0.75));
  EXPECT_EQ(rival.opponent.hp, (30 + 10) * 10 + 10 * 3500);
  EXPECT_EQ(glitch.opponent.hp, (30 * 10 + 20 * 10) * 0.75);
  EXPECT_EQ(boss.opponent.hp, 85800);

  for (Id species : {3, 13, 20}) { // whatever attribute and element it meets
    save->active() = challengeOpponent(species, 60);
    ASSERT_TRUE(startBattle({.opponent = bossOpponent(20.1, 60, {})}));
    ASSERT_TRUE(player.waitFor(room_Battle));
    player.wait(2);
    EXPECT_EQ(fight->opponent->strength.attack, 9825);
  }
}

TEST(Battle, CommandsAreGivenByKeyAndFinger)
{
  Duel duel;
  Fighter& own = duel.own();
  duel.press(Key::Z);
  duel.hand({.kind = InputEvent::LetGo}); // the window went away
  EXPECT_NE(own.state, first);
  duel.tap(Key::Z);
  EXPECT_EQ(own.state, first);
  std::swap(own.x, duel.foe().x);
  duel.tap(Key::X); // out of one technique into the other
  EXPECT_EQ(own.state, second);
  EXPECT_EQ(own.facing, -1) << "at the foe that it has run past";
  own.enter(idle);
  own.hp = own.maxHp;
  duel.tap(Key::Z); // still recharging
  EXPECT_NE(own.state, first);

  duel.press(20, 270, 1); // one finger holds the guard ...
  EXPECT_EQ(own.state, guard);
  double hp = own.hp;
  for (int i = 0; i < 20; i++) duel.foe().enter(first), duel.wait();
  EXPECT_EQ(own.hp, hp);
  duel.release(20, 270, 1);
  EXPECT_NE(own.state, guard);
  own.stagger(5);
  duel.press(Key::Shift);
  duel.wait(10);
  EXPECT_NE(own.state, guard) << "whoever staggers cannot";
  duel.release(Key::Shift);
  duel.press(Key::Shift);
  EXPECT_EQ(own.state, guard);
  duel.hand({.kind = InputEvent::LetGo}); // a lost release doesn't leave it standing there
  EXPECT_NE(own.state, guard);
  duel.press(Key::Shift);
  duel.wait(60);
  EXPECT_NE(own.state, guard) << "a shield lasts 50 steps";
  duel.wait(30);
  EXPECT_EQ(own.shield, 0) << "and grows again only once the key is let go";

  duel.release(Key::Shift);
  own.shield = duel.foe().gauge = 100;
  duel.foe().enter(idle);
  ASSERT_TRUE(fight->startSpecial(duel.foe()));
  duel.wait(2);
  duel.press(Key::Shift);
  EXPECT_NE(own.state, guard) << "nobody moves during a close-up";
  duel.waitUntil([&] { return !duel.foe().opening; });
  duel.wait(2);
  EXPECT_EQ(own.state, guard) << "but who still holds the key afterwards means to";
}

TEST(Battle, OneSpecialAtATimeAndNoneForEver)
{
  Duel duel;
  duel.own().gauge = duel.foe().gauge = 100;
  duel.own().enter(idle);
  duel.foe().enter(idle);
  EXPECT_TRUE(fight->startSpecial(duel.own()));
  EXPECT_FALSE(fight->startSpecial(duel.foe()));
  double x = duel.foe().x;
  duel.wait(5);
  EXPECT_TRUE(duel.own().opening);
  EXPECT_EQ(duel.foe().x, x);
  EXPECT_EQ(stage->scene().view.zoom, 2);
  EXPECT_TRUE(duel.waitUntil([&] { return duel.own().state != special; }, 200));
  EXPECT_EQ(stage->scene().view.zoom, 1);

  duel.own().hp = duel.own().maxHp;
  duel.own().enter(idle);
  duel.own().y = floorLine;
  ASSERT_TRUE(fight->startSpecial(duel.own()));
  duel.own().enter(hurt); // cut short
  duel.wait(2);
  EXPECT_FALSE(duel.own().opening);
}

TEST(Battle, TheGroundShakesAndComesToRest)
{
  Duel duel;
  duel.own().post = duel.foe().post = true;
  ScreenShake(10, 6, none);
  duel.wait();
  EXPECT_NE(stage->scene().view.x, 0);
  duel.wait(10);
  EXPECT_EQ(stage->scene().view.x, 0);

  duel.own().post = false;
  duel.own().x = arenaLeft;
  ASSERT_TRUE(fight->startSpecial(duel.own()));
  for (ScreenShake(10, 60, none); duel.own().opening; duel.wait())
    EXPECT_GE(stage->scene().view.x, -bg_Btl_Village_Origins.origin.x) << "nothing is painted there";
}

TEST(Battle, ASpecialFlashesOnlyForThoseWhoLikeIt)
{
  int red[2]; // of the ground
  for (int calm : {0, 1}) {
    Duel duel;
    save->ExtraVAR[Spare::LessMotion] = calm;
    duel.own().enter(rest);
    ASSERT_TRUE(fight->startSpecial(duel.own()));
    duel.wait(2);
    red[calm] = duel.draw().at(500, 230) >> 16 & 255;
  }
  EXPECT_GT(red[0], red[1] + 80);
}

TEST(Battle, WhomAMoveDrivesKeepsItsSpeed)
{
  for (bool isPlayers : {true, false}) {
    Duel duel;
    Fighter &maker = isPlayers ? duel.own() : duel.foe(), &target = *maker.foe;
    target.stagger(20);
    me = &maker, foe = &target;
    push(4);
    double from = target.x;
    duel.wait(10);
    EXPECT_NEAR(std::abs(target.x - from), 40, 1);

    maker.pin(60), target.pin(60);
    push(4);
    EXPECT_EQ(target.hspeed, 0) << "who sleeps is not driven out of reach before the blow";
    maker.landed = 1;
    push(4);
    duel.wait(12);
    EXPECT_LT(std::abs(target.hspeed), 0.5) << "and comes to rest after it";
  }
}

TEST(Battle, CloseUpsShowHeadsAndRaisedWings)
{
  for (Id id : {28, 302, 356, 518, 706}) {
    Duel duel;
    Fighter& own = duel.own();
    own.hasOwnWill = duel.foe().hasOwnWill = false;
    duel.waitUntil([&] { return own.onFloor() && own.state <= rest; });
    own.evolve(id, 1);
    own.enter(rest);
    ASSERT_TRUE(fight->startSpecial(own));
    for (int step = 0; own.opening; duel.wait(), step++) {
      ASSERT_LT(step, 100);
      const Frame& seen = own.sprite->picture(own.frame / own.length * own.sprite->frames);
      double top = own.y - own.sprite->origin.y + seen.top;
      EXPECT_TRUE(step < 6 || top > stage->scene().view.y - 12) << id.number() << " in step " << step;
    }
  }
}

TEST(Battle, NumbersOverAFighterStayReadable)
{
  constexpr double plates = 52; // what stands there hides all behind it
  Duel duel;
  for (int i = 0; i < 80; i++) {
    if (i >= 40) duel.foe().y = 80; // flies
    showLoss(duel.foe(), 7 << i % 10);
    duel.wait(1 + i % 5);
    for (const obj_DmgMarker& one : all<obj_DmgMarker>()) {
      EXPECT_GE(one.place().top, plates) << one.text;
      for (const obj_DmgMarker& other : all<obj_DmgMarker>())
        EXPECT_TRUE(&one == &other || !one.place().overlaps(other.place())) << one.text << " and " << other.text;
    }
  }
}

TEST(Battle, TheFallenIsInView)
{
  for (double edge : {arenaLeft, arenaRight}) {
    Duel duel;
    for (Fighter* fighter : {&duel.own(), &duel.foe()}) fighter->enter(rest), fighter->x = edge;
    ASSERT_TRUE(fight->startSpecial(duel.own()));
    duel.wait(2);
    duel.knockOut(duel.foe()); // by a shot that was on its way
    duel.own().enter(rest);
    duel.wait(30);
    EXPECT_EQ(stage->scene().view.zoom, 1) << "no close-up of the winner";
    EXPECT_GT(std::abs(duel.own().x - duel.foe().x), 20) << "nor does it stand in front";
  }
}

TEST(Battle, ASpecialThatHasWonEndsBeforeTheResult)
{
  Duel duel;
  duel.own().evolve(718); // its own lasts for eight seconds
  ASSERT_TRUE(fight->startSpecial(duel.own()));
  duel.knockOut(duel.foe());
  ASSERT_TRUE(duel.waitUntil([] { return exists<obj_Win_Lose_HUD>(); }, 200));
  EXPECT_EQ(duel.own().state, won);
}

TEST(Battle, EveryEndPaysAndLeadsBack)
{
  for (int ending : {0, 1, 2}) { // won, lost, both knocked out
    Duel duel;
    double money = save->Money;
    if (ending != 1) duel.foe().hp = 0;
    if (ending != 0) duel.own().hp = 0;
    duel.wait();
    EXPECT_EQ(session->Win, ending == 0);
    ASSERT_TRUE(duel.waitUntil([] { return exists<obj_Win_Lose_HUD>(); }, 200));
    EXPECT_EQ(save->active().TotalBattles, 1);
    EXPECT_EQ(save->active().vitoria, ending == 0);
    EXPECT_EQ(save->active().xp, ending == 0 ? 500 : 100);
    EXPECT_EQ(save->Money > money, ending == 0);
    session->isPlaying = true;
    saveOnLeaving(); // whoever closes the window now keeps what was won
    EXPECT_EQ(slotCard(session->gameSaveSlot).money, save->Money);
    duel.read();
    if (ending > 0) duel.Player::tap(ending == 1 ? Key::Space : Key::E);
    else duel.Player::tap<obj_Text_Button>();
    EXPECT_TRUE(duel.waitFor(room_VekkVice));
  }
}

TEST(Battle, ARowOfFightsGoesOnWithoutAResult)
{
  Duel duel;
  int fights = 1;
  BattleRequest next{.opponent = challengeOpponent(4, 10), .isChallenge = true};
  next.afterwards = [&](bool won) {
    EXPECT_TRUE(won);
    if (++fights == 2) startBattle({.opponent = challengeOpponent(6, 10)});
  };
  ASSERT_TRUE(startBattle(next));
  duel.wait(81);
  EXPECT_EQ(duel.foe().id, 4);
  duel.knockOut(duel.foe());
  ASSERT_TRUE(duel.waitUntil([&] { return fights == 2; }, 200));
  duel.wait(81);
  EXPECT_EQ(duel.foe().id, 6);
  EXPECT_EQ(session->battle->PreviousRoom, RoomRef(room_VekkVice));
}

TEST(Battle, ACharmIsSpentOnlyOnDataThatFindsAPlace)
{
  Duel duel;
  save->KeplarSkill[int(Skill::DataKeeper)] = 1;
  Creature& last = save->slot[720];
  for (Creature& place : save->slot) place = save->active();
  for (bool hasPlace : {false, true}) {
    if (hasPlace) last = {};
    save->active().HeldItem = dungeonCharm;
    ASSERT_TRUE(startBattle({.opponent = challengeOpponent(4, 10), .IsInDungeon = true, .isTopFloor = true}));
    duel.wait(81);
    oldest<obj_Battle_CTRL>()->isDataSure = true;
    duel.knockOut(duel.foe());
    EXPECT_EQ(save->active().HeldItem, hasPlace ? 0 : dungeonCharm);
    EXPECT_EQ(last.vekk, Id(hasPlace ? 4 : 3));
  }
}

TEST(Battle, AGreaterFormLastsUntilItLosesAFight)
{
  Duel duel;
  save->active() = challengeOpponent(657, 10);
  for (bool wins : {true, false}) {
    ASSERT_TRUE(startBattle({.opponent = challengeOpponent(3, 10)}));
    duel.wait(81);
    if (wins) duel.own().become(657.1);
    EXPECT_EQ(duel.own().id, Id(657.1));
    duel.own().become(2, 150); // a foe's trick ends with the fight
    duel.knockOut(wins ? duel.foe() : duel.own());
    EXPECT_EQ(save->active().vekk, wins ? Id(657.1) : Id(657));
  }
}

TEST(Battle, WhoWillNotLoseIsBeatenWithAFriendsHelp)
{
  Duel duel;
  save->quest[48] = 16; // the first time it loses like anybody
  ASSERT_TRUE(startBattle({.opponent = challengeOpponent(49.1, 10)}));
  duel.wait(81);
  EXPECT_FALSE(refusesToLose(duel.foe()));

  save->quest[48] = 29;
  duel.foe().become(2, 150);
  duel.knockOut(duel.foe());
  EXPECT_GT(duel.foe().hp, 0);
  ASSERT_TRUE(exists<obj_Text>());
  for (int step = 0; step < 3000 && !exists<obj_Battle_Finish>(); step++) {
    if (step % 30 == 0) duel.Player::tap(269, 60);
    else duel.wait();
  }
  EXPECT_EQ(count<obj_Battle_Finish>(), 1);
  EXPECT_TRUE(session->Win);
  EXPECT_TRUE(duel.waitUntil([] { return exists<obj_Win_Lose_HUD>(); }, 200));
  EXPECT_FALSE(exists<obj_Text>()) << "it defies only once";
}

static bool playWell(uint64_t seed)
{
  Duel duel(seed, 20);
  for (Fingers fingers(duel, seed); !exists<obj_Battle_Finish>(); duel.wait()) fingers.playWell();
  return session->Win;
}

TEST(Battle, WhoPlaysWellBeatsAnEqual)
{
  int won = 0;
  for (uint64_t seed = 1; seed <= 12; seed++) won += playWell(seed);
  EXPECT_GE(won, 10);
}

TEST(Battle, ABeginnersBlowsTellButEndNoFightAtOnce)
{
  for (auto [own, foe] : {std::pair{276, 2}, {276, 28}, {2, 2}, {2, 28}, {28, 2}}) { // hatchling, baby, Rookie
    Player player(room_VekkVice);
    save->active() = challengeOpponent(own, 3);
    ASSERT_TRUE(startBattle({.opponent = challengeOpponent(foe, 3), .PreviousRoom = room_Village_Origins}));
    ASSERT_TRUE(player.waitFor(room_Battle));
    Attack& blow = create<Attack>(0, 0);
    blow.strike = Strike::hit;
    double share = damageOf({blow, *fight->player, *fight->opponent}) / fight->opponent->maxHp;
    EXPECT_TRUE(share > 0.1 && share < 0.4) << own << " against " << foe << ": " << share;
  }
}

TEST(Battle, LevelsComeMoreSlowlyToTheGrownAndFromTheFarWeaker)
{
  Player player(room_VekkVice);
  auto winsForLevel = [](int own, int foe) {
    save->active() = challengeOpponent(3, own);
    save->active().Maxxp = experienceFor(own);
    return experienceFor(own) / payGains({.opponent = challengeOpponent(3, foe)}, true).xp;
  };
  constexpr struct {
    int own, foe;
    double wins;
  } cases[] = {{10, 10, 2.5}, {50, 50, 12.5}, {60, 60, 12.5}, {90, 90, 38}, {50, 30, 21}, {70, 30, 547}, {90, 70, 116}};
  for (auto [own, foe, wins] : cases) EXPECT_NEAR(winsForLevel(own, foe), wins, 1) << own << " against " << foe;
  EXPECT_LT(winsForLevel(80, 5), 2e4) << "even a hatchling teaches something";
}

TEST(Battle, NoDefeatTeachesMoreThanAFairWin)
{
  Player player(room_VekkVice);
  for (int level : {2, 20, 80})
    for (int foe : {1, level, 100}) {
      auto experienceFrom = [&](int other, bool isWon) {
        save->active() = challengeOpponent(3, level);
        return payGains({.opponent = challengeOpponent(3, other)}, isWon).xp;
      };
      EXPECT_LT(experienceFrom(foe, false), experienceFrom(level, true) / 2.) << level << " against " << foe;
    }
}

TEST(Battle, ASecondPartnerLearnsFromWhoeverHasWonMore)
{
  Player player(room_VekkVice);
  auto experienceBeside = [](int veteran, int wins = 100) {
    save->active() = challengeOpponent(3, 40);
    save->slot[2] = challengeOpponent(3, veteran);
    save->slot[2].vitoria = wins;
    return payGains({.opponent = challengeOpponent(3, 40)}, true).xp;
  };
  const double usual = experienceBeside(30);
  EXPECT_NEAR(experienceBeside(48), usual * 2, 2);
  EXPECT_NEAR(experienceBeside(90), usual * 3, 3);
  EXPECT_EQ(experienceBeside(90, 0), usual) << "somebody just caught is no example";
}
