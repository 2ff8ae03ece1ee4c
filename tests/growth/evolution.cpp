// Who can become whom, what it takes, and what is left of the one before.
#include "pet/evolution.h"
#include "data/rooms/home.h"
#include "frame/button.h"
#include "frame/popups.h"
#include "growth/farewell.h"
#include "growth/metamorphosis.h"
#include "player.h"
#include "state/growth.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <set>

namespace {

Creature& raise(int slot, Id species, int level)
{
  Creature& c = save->slot[slot] = Creature();
  become(c, *findSpecies(species));
  c.level = level;
  recompute(c);
  c.hp = c.maxhp;
  return c;
}

// Whoever stays as it is has reached the end of its line, joins others, or is one of the two bosses of the story.
TEST(Evolution, NobodyIsStuckWithoutAReason)
{
  std::set<Id> ended{185.1, 777};
  for (const Fusion& recipe : allFusions()) ended.insert(recipe.materials.begin(), recipe.materials.end());
  for (const Species& species : allSpecies())
    EXPECT_TRUE(!evolutionsOf(species.id).empty() || species.stage >= Growth::Ultra || ended.contains(species.id))
        << species.id.number() << " " << species.name << " becomes nobody: see data/evolutions.cpp";
}

// A long life of care and fights is enough for every single one.
TEST(Evolution, EveryWayCanBeGone)
{
  Player player;
  for (const Evolution& way : allEvolutions()) {
    Creature& c = raise(1, way.from, highestLevel);
    for (int family = 1; family < int(Family::count); family++) familyPoints(c, Family(family)) = 150;
    c.vitoria = c.TotalBattles = 200;
    c.Friendship = 100;
    c.HeldItem = way.item;
    if (way.care == Evolution::Hungry) c.fome = 200;
    if (way.care == Evolution::Hurt) c.machucado = 1;
    if (way.care == Evolution::Tired) c.Energy = 5;
    EXPECT_TRUE(isOpen(way, c)) << way.from.number() << " to " << way.into.number();
    EXPECT_LE(evolutionsShownTo(c).size(), 5u) << "no room for so many cards";
  }
}

TEST(Evolution, AsksForEverythingAtOnce)
{
  Player player;
  const Evolution way{.from = 3,
                      .into = 5,
                      .level = 20,
                      .points = {{Family::Dragon, 10}},
                      .wins = 3,
                      .care = Evolution::Well,
                      .item = 75};
  struct {
    const char* what;
    void (*spoil)(Creature&);
  } faults[] = {{"nothing", [](Creature&) {}},
                {"level", [](Creature& c) { c.level = 19; }},
                {"points", [](Creature& c) { c.dr = 9; }},
                {"wins", [](Creature& c) { c.vitoria = 2; }},
                {"hunger", [](Creature& c) { c.fome = 101; }},
                {"sickness", [](Creature& c) { c.doente = 20; }},
                {"injury", [](Creature& c) { c.machucado = 1; }},
                {"energy", [](Creature& c) { c.Energy = 99; }},
                {"item", [](Creature& c) { c.HeldItem = 0; }}};
  for (auto& fault : faults) {
    Creature& c = raise(1, 3, 20);
    c.dr = 10, c.vitoria = 3, c.HeldItem = 75;
    fault.spoil(c);
    EXPECT_EQ(isOpen(way, c), &fault == faults) << fault.what;
  }
}

TEST(Evolution, HiddenOnesShowWhenOneNeedIsLeft)
{
  Player player;
  Creature& c = raise(1, 3, 28); // the last of its five asks for 45 dragon and 15 bird points, and friendship 45
  c.dr = 45;
  EXPECT_EQ(evolutionsShownTo(c).size(), 4u);
  c.br = 15;
  EXPECT_EQ(evolutionsShownTo(c).size(), 5u);
}

TEST(Evolution, KeepsWhatACreatureHasEarned)
{
  Player player;
  Creature& c = raise(1, 3, 20);
  c.VekkName = "Rex";
  c.atkTRAIN = 70, c.Friendship = 33, c.dr = 12, c.Skin = 4;
  c.hp = c.maxhp / 2;
  evolve(c, *findSpecies(5));
  EXPECT_EQ(c.vekk, Id(5));
  EXPECT_EQ(c.VekkName + " " + c.OGName, "Rex " + std::string(findSpecies(5)->name));
  EXPECT_EQ(c.atk, c.atkBASE * 20 + 70);
  EXPECT_NEAR(c.hp / c.maxhp, 0.5, 0.01);
  EXPECT_EQ(c.Friendship + c.dr + c.level, 65);
  EXPECT_EQ(c.Skin, 1) << "there is no such look";

  constexpr int rival = 3, rivalOf34 = 2, fromOldTimes = 2;
  for (auto [worn, after] : {std::pair(rival, rivalOf34), std::pair(fromOldTimes, 1)}) {
    raise(1, 4, 20).Skin = worn;
    evolve(c, *findSpecies(34));
    EXPECT_EQ(c.Skin, after) << worn;
  }
  EXPECT_EQ(save->bios[5], 2);
}

struct EvolutionRoom : testing::Test {
  Player player;
  Creature& c = raise(1, 3, 20);
  EvolutionRoom() { enter(); }
  void enter()
  {
    stage->enter(room_Evolution);
    player.wait(3);
  }
  static constexpr double cards = 180, yesX = 460, yesY = 275;
};

TEST_F(EvolutionRoom, AsksOnceAndSavesTheNewcomer)
{
  player.tap(yesX, yesY); // nobody is chosen yet
  EXPECT_FALSE(Popup::top());
  player.tap(120, cards);
  player.tap(yesX, yesY);
  ASSERT_TRUE(Popup::top());
  EXPECT_EQ(c.vekk, Id(3));
  ASSERT_TRUE(player.waitUntil([&] { return c.vekk == Id(5); }, 200));
  EXPECT_EQ(save->TimesEvolved, 1);
  player.wait(150);
  player.accept();
  EXPECT_TRUE(player.waitFor(room_MainRoom));
}

TEST_F(EvolutionRoom, TellsWhatIsMissingAndLetsGo)
{
  c.level = 5;
  enter();
  player.tap(120, cards);
  player.tap(yesX, yesY);
  EXPECT_FALSE(Popup::top());
  EXPECT_EQ(c.vekk, Id(3));
  player.tap<obj_Back_Button>(); // although the guide waits for an evolution
  EXPECT_TRUE(player.waitFor(room_Evo_Select));
}

// ---- fusion ---------------------------------------------------------------------------------------------------------

TEST(Evolution, RaisedWingsStayInView)
{
  Player player{room_VekkVice};
  raise(1, 580, 60);
  create<obj_Metamorphosis>(0, 0).begin(1, {}, 381, [] { raise(1, 381, 60); });
  for (int stretch : {60, 160}) { // the shapes of light; then, after the flash and the first hops, the newcomer
    player.wait(stretch);
    for (int i = 0; i < 60; i++) {
      player.wait();
      const Image& view = player.draw();
      std::set<Colour> rays;
      for (int x = 0; x < view.width / 2; x++) rays.insert(view.at(x, 0));
      EXPECT_LE(rays.size(), 2u) << stretch << " " << i;
    }
  }
}

TEST(Fusion, TakesTheOthersAndLeavesNothingBehind)
{
  Player player;
  const Fusion& recipe = allFusions()[1]; // of two, with chip 75
  ASSERT_EQ(recipe.materials.size(), 2u);
  Id first = recipe.materials.begin()[0], second = recipe.materials.begin()[1];
  raise(3, first, recipe.level).VekkName = "Ada";
  raise(9, second, recipe.level + 5).IsFavorite = true;
  raise(1, second, recipe.level - 1);
  EXPECT_EQ(materialsFor(recipe), (Materials{3, 0}));
  raise(1, second, recipe.level);
  for (int more : {20, 10, 30}) raise(20 + more, second, recipe.level + more);
  EXPECT_EQ(materialsFor(recipe), (Materials{3, 30})) << "neither the one at one's side nor the best";
  for (int more : {20, 10, 30}) save->slot[20 + more] = {};
  Creature& joins = save->slot[1];
  joins.HeldItem = 12;
  Materials materials = materialsFor(recipe);
  EXPECT_EQ(materials, (Materials{3, 1}));

  EXPECT_NE(whyNotFuse(recipe, materials), "");
  save->quest[22] = 4;
  EXPECT_NE(whyNotFuse(recipe, materials), "");
  EXPECT_NE(whyNotFuse(recipe, {3, 0}).find(findSpecies(second)->name), std::string::npos) << "who is missing";
  save->Mitem[recipe.chip] = 1;
  EXPECT_EQ(whyNotFuse(recipe, materials), "");
  fuse(recipe, materials);
  EXPECT_EQ(save->slot[3].vekk, recipe.into);
  EXPECT_EQ(save->slot[3].VekkName, "Ada");
  EXPECT_TRUE(save->slot[1].isNobody());
  EXPECT_EQ(save->Mitem[12], 1);
  EXPECT_EQ(save->Mitem[recipe.chip], 0);
}

TEST(Fusion, LeavesWhoeverIsAtHomeThereUnlessItGoesIntoIt)
{
  const Fusion& recipe = allFusions()[1];
  for (auto [active, afterwards] : {std::pair(1, 3), {3, 3}, {50, 50}}) {
    Player player;
    raise(3, recipe.materials.begin()[0], recipe.level);
    raise(1, recipe.materials.begin()[1], recipe.level);
    raise(50, 5, 30);
    save->VekkInBattle = active;
    fuse(recipe, {3, 1});
    EXPECT_EQ(save->VekkInBattle, afterwards);
  }
}

// ---- the end of a life ----------------------------------------------------------------------------------------------

TEST(Rebirth, HandsOnWhatWasStrongAndLoved)
{
  struct {
    int level;
    double friendship, bonus;
  } lives[] = {{16, 80, 3}, {15, 100, 2}, {60, 79, 2}};
  for (auto& life : lives) {
    Player player;
    Creature& c = raise(1, 5, life.level);
    c.Friendship = life.friendship;
    c.Revert = 2;
    c.HeldItem = 12;
    beReborn(c);
    EXPECT_EQ(c.vekk, Id(0.1)) << "an egg of dragons";
    EXPECT_EQ(c.Revert, life.bonus) << life.level;
    EXPECT_EQ(c.HeldItem, 0);
    EXPECT_EQ(save->Mitem[12], 1);
  }
}

TEST(Rebirth, ComesAtHomeSomeMinutesAfterAWarningAndEndsWithAnEgg)
{
  Player player;
  Creature& c = raise(1, 5, 30);
  c.age = c.lifespan;
  save->AgeEnabled = false;
  player.wait(5);
  EXPECT_FALSE(Popup::top()) << "nobody ages";
  save->AgeEnabled = true;
  c.age = c.lifespan; // as after hours away
  player.machine.focused = false;
  player.wait(20'000);
  EXPECT_FALSE(Popup::top()) << "nobody looks";
  player.machine.focused = true;
  ASSERT_TRUE(player.waitUntil([] { return Popup::top(); }, 60));
  player.wait(60);
  player.accept();
  c.lifespan += 5;
  player.wait(20'000);
  for (double left : {0.5, 0.}) { // one day soon, and then in a few minutes
    c.age = c.lifespan - left;
    ASSERT_TRUE(player.waitUntil([] { return exists<obj_Warning>(); }, 60)) << left << " years are left";
    player.wait(60);
    player.accept();
    player.wait(8000);
    EXPECT_FALSE(Popup::top()) << "there is time to part";
  }
  ASSERT_TRUE(player.waitUntil([] { return Popup::top(); }, 1100));
  EXPECT_TRUE(player.waitUntil([&] {
    player.tap(269, 150);
    return !Popup::top() && &stage->room() == &room_MainRoom;
  }));
  EXPECT_TRUE(c.isEgg());
}

}
