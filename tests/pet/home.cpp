// Life at home, as the player sees and steers it.
#include "data/rooms/home.h"
#include "art/creatures.h"
#include "belongings/creature_card.h"
#include "data/eggs.h"
#include "data/rooms/menus.h"
#include "data/sounds/cries.h"
#include "frame/button.h"
#include "frame/popups.h"
#include "growth/exercise.h"
#include "pet/birth.h"
#include "pet/dropping.h"
#include "pet/hud.h"
#include "pet/pet.h"
#include "pet/stats_panel.h"
#include "player.h"
#include "state/inventory.h"
#include "state/item_use.h"

#include <gtest/gtest.h>

namespace {

struct Home : testing::Test {
  Player player;
  Creature& c = save->active();

  Home()
  {
    layEgg(c, 0);
    hatch(c);
    save->Tutorial[1] = 99;
    for (int item = 1; item < 60; item++) save->Mitem[item] = 5;
    enter();
  }
  void enter()
  {
    stage->enter(room_MainRoom);
    player.wait(2);
  }
  obj_Vekk& pet() { return *oldest<obj_Vekk>(); }
  bool waitFor(Acao acao, int steps = 900)
  {
    return player.waitUntil([&] { return pet().acao == acao; }, steps);
  }
  void become(Id species, int skin = 1)
  {
    c.vekk = species;
    c.Skin = skin;
  }
  int balloons(Balloon which)
  {
    int shown = 0;
    for (auto& balloon : all<obj_Balloon_MASTER>()) shown += balloon.is(which);
    return shown;
  }
  // Places on the shelf, whose columns count from the right
  static constexpr double upperRow = 249, lowerRow = 279;
  static double column(int n) { return 522 - 30 * n; }
  static constexpr int meat = 1, bandage = 3, pill = 4;
};

TEST_F(Home, TappedFoodIsEatenAndSatisfies)
{
  c.fome = 120;
  player.tap(column(4), upperRow);
  EXPECT_EQ(leftOnShelf(meat), 4);
  ASSERT_TRUE(waitFor(Acao::Eat));
  EXPECT_EQ(save->Mitem[meat], 4);
  ASSERT_TRUE(waitFor(Acao::Happy));
  EXPECT_NEAR(c.fome, 100, 3);
  EXPECT_FALSE(exists<obj_Food>());
}

TEST_F(Home, DraggedFoodFallsWhereItIsLetGo)
{
  c.fome = 120;
  player.press(column(4), upperRow);
  player.move(column(4), 200);
  player.move(100, 120);
  ASSERT_TRUE(exists<obj_Food>());
  player.wait(40);
  EXPECT_TRUE(oldest<obj_Food>()->isCarried());
  player.hand({.kind = InputEvent::LetGo}); // the window went away
  EXPECT_FALSE(exists<obj_Food>());

  player.press(column(4), upperRow);
  player.move(100, 120);
  player.release(100, 120);
  ASSERT_TRUE(waitFor(Acao::Eat));
  EXPECT_NEAR(pet().x, 100, 30);

  c.fome = 120;
  player.press(column(4), upperRow);
  player.move(-90, 120); // beside the window
  player.release(-90, 120);
  player.wait(60);
  ASSERT_TRUE(waitFor(Acao::Eat));
  EXPECT_GT(pet().x, 0) << "it would leave the room";
}

TEST_F(Home, LongCreaturesKeepTheirHeadsInTheRoom)
{
  become(751);
  double left = 0, right = viewWidth;
  for (int step = 0; step < 9000; step++) {
    player.wait();
    c.fome = c.Bored = c.Belly = 0;
    left = std::min(left, pet().box().left), right = std::max(right, pet().box().right);
  }
  EXPECT_GT(left, -20);
  EXPECT_LT(right, viewWidth + 20);
}

TEST_F(Home, NobodyEatsWithoutNeed)
{
  c.fome = 0;
  c.doente = 1; // as soon after a pill, where an empty stomach or a mess makes it ill again
  c.FavoriteFood = 25;
  c.Bored = 60;
  ASSERT_TRUE(player.waitUntil([&] { return balloons(Balloon::Boredom) == 1; }));
  player.tap(column(4), upperRow); // meat
  player.tap(column(2), lowerRow); // a pill
  EXPECT_EQ(leftOnShelf(meat) + leftOnShelf(pill), 8);
  ASSERT_TRUE(player.waitUntil([] { return !exists<obj_Food>(); }));
  EXPECT_EQ(leftOnShelf(meat) + leftOnShelf(pill), 10); // back on the shelf
  EXPECT_EQ(balloons(Balloon::Hm), 1) << "it says no";
  EXPECT_EQ(balloons(Balloon::Boredom), 1) << "and still is bored";
}

TEST_F(Home, AThingIsOwnedUntilItHasItsEffect)
{
  c.machucado = 1;
  save->Mitem[bandage] = 0;
  scr_itempick(bandage);
  player.tap(column(1), lowerRow);
  player.tap(column(1), lowerRow);
  EXPECT_EQ(count<obj_Food>(), 1);
  ASSERT_TRUE(player.waitUntil([&] {
    EXPECT_EQ(save->Mitem[bandage], c.machucado);
    return pet().acao == Acao::Eat;
  }));
  EXPECT_EQ(c.machucado, 0);
  EXPECT_EQ(std::ranges::count(save->inventory, bandage), 0);
}

TEST_F(Home, OnlyTheNaughtyTakeAScoldingWell)
{
  oldest<obj_Ball>()->remove();
  c.level = 2, c.Friendship = 50, c.MaxPacience = c.Pacience = 1;
  auto scold = [&] {
    pet().scold();
    EXPECT_TRUE(waitFor(Acao::Scolded) && player.waitUntil([&] { return pet().acao != Acao::Scolded; }));
  };
  scold();
  EXPECT_EQ(c.Pacience, 0);
  constexpr int mint = 11;
  EXPECT_EQ(whyNot(*findItem(mint), c), "");
  Creature listless = c, keen = c;
  keen.Pacience = 1;
  EXPECT_LT(reward(listless, allExercises()[2], {.points = 8}).after,
            reward(keen, allExercises()[2], {.points = 8}).after);

  auto isNaughty = [&] { return c.fome = c.Bored = c.Belly = 0, pet().acao == Acao::Angry; };
  ASSERT_TRUE(player.waitUntil(isNaughty, 60'000));
  double before = c.Friendship;
  scold();
  EXPECT_GT(c.Friendship, before);
  EXPECT_EQ(c.Pacience, 1);
}

TEST_F(Home, ALongIllnessEndsInAnEggButOnlyAfterTwoWarnings)
{
  c.doente = 100, c.fome = 700;
  for (int warning = 0; warning < 2; warning++) {
    player.wait(10'000);
    ASSERT_TRUE(exists<obj_Warning>());
    player.tap(5, 100);
  }
  ASSERT_TRUE(waitFor(Acao::Dead, 10'000));
  ASSERT_TRUE(player.waitUntil([&] { return player.tap(220, 210), c.isEgg(); }));
  player.wait(5000); // nothing hatches behind the farewell
  EXPECT_TRUE(c.isEgg());
  EXPECT_TRUE(player.waitUntil([&] { return player.tap(5, 100), !Popup::top(); }));
}

TEST_F(Home, EggsLookLikeTheirKindInTheStorage)
{
  std::map<std::vector<Colour>, int> pictures;
  for (const Egg& egg : allEggs()) {
    layEgg(c, egg.code);
    EXPECT_EQ(pictures.emplace(headOf(c).pixels, egg.picture).first->second, egg.picture) << egg.name;
  }
}

TEST_F(Home, TreatsForAFightHaveTheirLimit)
{
  const Item& amplifier =
      *std::ranges::find_if(allItems(), [](const Item& item) { return item.fight.percent.attack == 40; });
  for (int i = 0; i < 2; i++) {
    EXPECT_EQ(whyNot(amplifier, c), "");
    useItem(amplifier);
  }
  EXPECT_EQ(session->nextFight.percent.attack, 50);
  EXPECT_NE(whyNot(amplifier, c), "");
}

TEST_F(Home, ABoosterIsNotWastedWhileAStrongerOneWorks)
{
  const Item &weak = *findItem(343), &strong = *findItem(345);
  useItem(weak);
  EXPECT_NE(whyNot(weak, c), "");
  EXPECT_EQ(whyNot(strong, c), "");
  useItem(strong);
  EXPECT_NE(whyNot(weak, c), "");
  session->XpBoosterTimer = 1;
  player.wait(2);
  EXPECT_EQ(whyNot(weak, c), "");
}

TEST_F(Home, AKeyStrokesAndWarms)
{
  double before = c.Friendship;
  player.tap(Key::E);
  EXPECT_GT(c.Friendship, before);
  layEgg(c, allEggs()[0].code);
  player.wait(2);
  before = c.xp;
  player.tap(Key::E);
  EXPECT_GT(c.xp, before + 1);
}

TEST_F(Home, MedicineHeals)
{
  c.doente = 50;
  c.machucado = 2;
  player.wait(60);
  EXPECT_EQ(balloons(Balloon::Sickness), 1);
  EXPECT_TRUE(player.waitUntil([&] { return balloons(Balloon::Injury) == 1; }, 200));
  player.wait(300);
  EXPECT_EQ(balloons(Balloon::Sickness) + balloons(Balloon::Injury), 2); // as long as they last
  player.tap(column(2), lowerRow);
  ASSERT_TRUE(player.waitUntil([&] { return c.doente < 1; }));
  player.tap(column(1), lowerRow);
  ASSERT_TRUE(player.waitUntil([&] { return c.machucado == 0; }));
  player.wait(3);
  EXPECT_EQ(balloons(Balloon::Sickness) + balloons(Balloon::Injury), 0);
}

TEST_F(Home, TheBroomCleansAndFreesTheRightPlaces)
{
  save->HaveCoco[1] = save->HaveCoco[2] = save->HaveCoco[4] = true;
  save->CocoX[1] = 100, save->CocoX[2] = save->CocoX[4] = 180;
  save->CocoX[3] = 100; // freed earlier
  c.Friendship = 50;
  enter();
  EXPECT_NEAR(c.Friendship, 45, 0.1); // the second one costs 2, the third one 3
  player.tap(column(0), upperRow);
  ASSERT_TRUE(player.waitUntil([] { return !exists<obj_Coco>(); }));
  for (bool taken : save->HaveCoco) EXPECT_FALSE(taken);
  EXPECT_EQ(save->Mitem[cleaningItem], 5);
}

TEST_F(Home, PraiseAndScoldTakeTheBalloonsPlace)
{
  c.fome = 150;
  c.Friendship = 1;
  ASSERT_TRUE(player.waitUntil([&] { return balloons(Balloon::Hunger) == 1 && !pet().isBusy(); }));
  pet().praise();
  player.wait(3);
  EXPECT_EQ(pet().acao, Acao::Praised);
  EXPECT_EQ(balloons(Balloon::Hunger), 0);
  EXPECT_EQ(balloons(Balloon::Praise), 1);
  pet().scold(); // waits for its turn
  player.wait(10);
  EXPECT_EQ(pet().acao, Acao::Praised);
  double before = c.Friendship, scolded = c.Xingo;
  ASSERT_TRUE(waitFor(Acao::Scolded));
  player.wait(2);
  EXPECT_LT(c.Friendship, before);
  EXPECT_LT(c.Friendship, 0);
  EXPECT_EQ(c.Xingo, scolded + 1);
  ASSERT_TRUE(waitFor(Acao::Idle));
}

TEST_F(Home, UnmetNeedsCallWhileNobodyLooks)
{
  c.fome = 150;
  player.wait(60);
  auto& balloon = *oldest<obj_Balloon_MASTER>();
  ASSERT_TRUE(balloon.is(Balloon::Hunger));
  player.machine.focused = false;
  player.wait(200);
  player.machine.focused = true;
  player.wait(50);
  EXPECT_EQ(balloon.CallTimer, 100);
  player.machine.focused = false;
  player.wait(100);
  EXPECT_EQ(balloon.CallTimer, 300);
}

TEST_F(Home, ABallIsChasedAndKicked)
{
  auto* ball = oldest<obj_Ball>();
  ASSERT_TRUE(ball);
  player.wait(120);
  player.tap<obj_Ball>();
  EXPECT_EQ(pet().Target.get(), ball);
  ASSERT_TRUE(player.waitUntil([&] { return pet().isKicking(); }));
  player.wait();
  EXPECT_GE(ball->hspeed * pet().lado, 0.8); // a baby's kick
  EXPECT_LT(ball->vspeed, 0);
  ASSERT_TRUE(player.waitUntil([&] { return pet().acao != Acao::Play; }));
  EXPECT_FALSE(pet().Target);

  // Only when everything is bad at once has it no mind for games.
  c.fome = 101, c.Belly = 200, c.doente = 20, c.machucado = 1;
  player.tap<obj_Ball>();
  EXPECT_TRUE(pet().Target);
  pet().Target = {};
  dropOne(60), dropOne(90);
  player.tap<obj_Ball>();
  EXPECT_FALSE(pet().Target);
}

TEST_F(Home, KnockedOutUntilATenthIsBack)
{
  c.hp = c.maxhp * 0.1;
  ASSERT_TRUE(waitFor(Acao::KnockedOut));
  player.wait(2);
  EXPECT_TRUE(player.waitUntil([&] { return pet().acao != Acao::KnockedOut; }, 1) == (c.hp > c.maxhp * 0.1));
  c.hp = 0;
  pet().be(Acao::KnockedOut);
  pet().praise();
  c.hp = c.maxhp;
  player.wait(2);
  EXPECT_EQ(pet().acao, Acao::Praised) << "it has heard that";
}

TEST_F(Home, SleepsAtNightUnlessKeptCompany)
{
  player.machine.start += std::chrono::hours(8) - std::chrono::seconds(30);
  player.tap<obj_Ball>();
  player.wait(1800);
  EXPECT_FALSE(pet().isAsleep()) << "night fell in the middle of the game";

  player.machine.start += std::chrono::hours(3);
  ASSERT_TRUE(player.waitUntil([&] { return pet().isAsleep(); }, 6000));
  player.tap<obj_Vekk>();
  EXPECT_FALSE(pet().isAsleep());
  player.wait(1000);
  EXPECT_FALSE(pet().isAsleep());
  player.wait(1500);
  player.tap<obj_Ball>();
  player.wait(1500);
  EXPECT_FALSE(pet().isAsleep()) << "in the middle of the game";

  layEgg(c, 0);
  ASSERT_TRUE(player.waitUntil([&] { return !c.isEgg(); }, eggSteps + 100));
  player.wait(1000);
  EXPECT_FALSE(pet().isAsleep()) << "it has only just hatched";
}

TEST_F(Home, FindsItsCornerAfterAHungryNight)
{
  player.machine.start += std::chrono::hours(11);
  c.fome = 110;
  EXPECT_TRUE(player.waitUntil([&] { return pet().isAsleep(); }, 6000));
  EXPECT_EQ(balloons(Balloon::Hunger), 1);
  c.Belly = 200;
  player.wait(30);
  pet().pat();
  EXPECT_TRUE(player.waitUntil([&] { return exists<obj_Coco>(); }));
  player.wait();
  EXPECT_EQ(balloons(Balloon::Belly), 0);
  c.Belly = 200;
  EXPECT_TRUE(player.waitUntil([&] { return count<obj_Coco>() == 2; }));
}

TEST_F(Home, ThePanelSlidesAndKeepsTheFloorInSight)
{
  auto& panel = *oldest<obj_Vekk_Info>();
  auto tapTab = [&] { player.tap(450, panel.y + 215); };
  ASSERT_EQ(panel.YY, obj_Vekk_Info::openAt);
  tapTab();
  player.wait(10);
  EXPECT_EQ(panel.YY, 0);
  oldest<obj_Ball>()->x = 500;
  tapTab();
  player.wait(7);
  EXPECT_LT(panel.YY, obj_Vekk_Info::openAt);
  player.wait();
  EXPECT_EQ(panel.YY, obj_Vekk_Info::openAt);
  player.wait(60);
  EXPECT_LT(oldest<obj_Ball>()->x, panel.x);
  save->Tutorial[1] = 17; // not yet explained
  tapTab();
  EXPECT_TRUE(save->StatsAberto);
}

TEST_F(Home, AnEggHatchesUnderWarmHands)
{
  layEgg(c, 0.93);
  player.wait(30);
  EXPECT_EQ(c.OGName, "Reinforced Insect Vekkova");
  for (int i = 0; i < 45 && c.isEgg(); i++) player.tap<obj_Vekk>(), player.wait(5);
  ASSERT_TRUE(player.waitUntil([&] { return c.isCreature(); }, 60));
  EXPECT_EQ(c.family, int(Family::Insect));
  EXPECT_EQ(c.VekkName, findSpecies(c.vekk)->name);
  ASSERT_TRUE(waitFor(Acao::Happy, 200));
}

TEST_F(Home, NobodyMissesTheHatching)
{
  auto soon = [&] { layEgg(c, 0), enter(), warm(c, eggSteps - 20); };
  for (int step = 0; step < 75; step += 6) { // the light comes at 20, and somebody out of it at 45
    soon();
    player.wait(step);
    player.tap(*homeWay(room_Database));
    player.wait(30);
    if (&stage->room() == &room_Database) EXPECT_TRUE(c.isEgg()) << "led away at step " << step;
    else EXPECT_TRUE(c.isCreature()) << "held without need at step " << step;
  }
  soon();
  tell("News", "They take a while to read.");
  player.wait(100);
  EXPECT_TRUE(c.isEgg()) << "behind a window";
  player.tap(5, 100);
  EXPECT_TRUE(player.waitUntil([&] { return c.isCreature(); }, 60));

  layEgg(c, 0);
  player.machine.focused = false;
  player.wait(2 * eggSteps);
  EXPECT_TRUE(c.isEgg()) << "while the player was elsewhere";
  player.machine.focused = true;
  EXPECT_TRUE(player.waitUntil([&] { return c.isCreature(); }, 300));
  player.wait(60);
  player.tap(*homeWay(room_Database));
  EXPECT_TRUE(player.waitFor(room_Database));
}

TEST_F(Home, SomeEggsHandOnTheValuesThatTheyHold)
{
  for (auto [egg, draws] : {std::pair{0.2, true}, {0.91, true}, {0.92, false}, {0.12, false}}) {
    layEgg(c, egg);
    c.hpIV = 99, c.VekkName = "Eggy";
    hatch(c);
    EXPECT_EQ(c.hpIV != 99, draws) << egg;
    EXPECT_EQ(c.VekkName, c.OGName);
  }
}

// Whoever moves in can do everything that a pet does.
TEST_F(Home, EverySpeciesHasAllItsPictures)
{
  for (const Species& species : allSpecies())
    for (int skin = 1; skin <= 3; skin++) {
      if (!hasSkin(species.id, skin)) continue;
      Species look = inSkin(species, skin);
      for (std::string_view pose : {"idle", "walk", "eat", "win", "lose", "angry", "sleep"})
        EXPECT_TRUE(isCreaturePicture(pictureName(look, pose))) << pictureName(look, pose);
      const Sprite& play = creaturePicture(pictureName(look, look.pet.play));
      EXPECT_GT(play.frames, std::max(look.pet.kickFrame, look.pet.lastFrame)) << play.name;
      EXPECT_GT(voiceSound(look.voice, Mood::Happy).seconds, 0) << species.name;
    }
}

TEST_F(Home, EverySpeciesKicksAndEndsItsPlay)
{
  for (const Species& species : allSpecies()) {
    become(species.id);
    c.fome = c.Belly = c.Bored = 0;
    pet().decides = Timer::off;
    pet().be(Acao::Play);
    EXPECT_TRUE(player.waitUntil([&] { return pet().isKicking(); }, 100)) << species.name;
    ASSERT_TRUE(player.waitUntil([&] { return pet().acao != Acao::Play; }, 200)) << species.name;
  }
}

TEST_F(Home, DoesNotTurnToTheWallOnlyToTurnBack)
{
  oldest<obj_Ball>()->remove();
  int side = pet().lado;
  for (int step = 0, turned = -9; step < 20000; step++) {
    c.fome = c.Belly = c.Bored = 0;
    player.wait();
    if (std::exchange(side, pet().lado) == pet().lado) continue;
    EXPECT_GT(step - turned, 3) << "at " << pet().x;
    turned = step;
  }
}

TEST_F(Home, SpeciesMoveInTheirOwnWay)
{
  oldest<obj_Ball>()->remove();
  auto walk = [&](Id species) {
    become(species);
    EXPECT_TRUE(waitFor(Acao::Idle, 3000) && waitFor(Acao::Walk, 3000));
    return pet().hspeed * pet().lado;
  };
  EXPECT_EQ(walk(3), 3);
  EXPECT_EQ(walk(53), 4.5);
  EXPECT_EQ(walk(30), 3);
  EXPECT_EQ(pet().sprite, SpriteRef(creaturePicture("d30_idle"))); // glides
  become(737);
  pet().be(Acao::Eat);
  ASSERT_TRUE(waitFor(Acao::Idle));
  EXPECT_EQ(pet().frameSpeed, 0.26); // its own pace outlasts the meal
  walk(744);
  pet().frame = 4; // a heavy foot comes down
  player.wait();
  EXPECT_EQ(pet().hspeed, 0);
  EXPECT_GE(pet().sprite->frames, 10); // and so does the other
}

TEST(Panel, TellsHowItIs)
{
  Player player;
  Creature c;
  for (auto [hunger, text] : std::map<double, std::string>{{0, "Satisfied"},
                                                           {100, "Satisfied"},
                                                           {100.5, "Hungry"},
                                                           {300, "Hungry"},
                                                           {650, "Very Hungry"},
                                                           {651, "Starving!"}}) {
    c.fome = hunger;
    EXPECT_EQ(hungerText(c), text) << hunger;
  }
  struct {
    double sick, hurt;
    int battles, won, lost;
    std::string text;
  } cases[] = {
      {19, 0, 0, 0, 0, "Healthy"},    {19, 1, 0, 0, 0, "Hurt"},     {20, 1, 0, 0, 0, "Sick"},
      {40, 0, 0, 0, 0, "Very Sick"},  {60, 0, 0, 0, 0, "Dying!"},   {0, 0, 100, 20, 80, "Losing its will..."},
      {0, 0, 100, 20, 79, "Healthy"}, {20, 0, 100, 20, 80, "Sick"}, {0, 0, 100, 30, 90, "Healthy"},
  };
  c.level = 9;
  for (const auto& row : cases) {
    c.doente = row.sick, c.machucado = row.hurt;
    c.TotalBattles = row.battles, c.vitoria = row.won, c.derrota = row.lost;
    EXPECT_EQ(healthText(c, false), row.text) << row.sick << " " << row.hurt << " " << row.lost;
  }
  EXPECT_EQ(healthText(c, true), "Dead...");
}

}
