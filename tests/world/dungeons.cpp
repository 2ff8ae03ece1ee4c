#include "battle/battle.h"
#include "battle/screen/room.h"
#include "data/rooms/battle.h"
#include "data/rooms/story.h"
#include "data/rooms/world.h"
#include "player.h"
#include "state/discovery.h"
#include "state/growth.h"
#include "state/inventory.h"
#include "story/life.h"
#include "town/achievements.h"
#include "world/dungeon/bugs.h"
#include "world/dungeon/compass.h"
#include "world/dungeon/contents.h"
#include "world/dungeon/door.h"
#include "world/dungeon/events.h"
#include "world/dungeon/floor.h"
#include "world/dungeon/run.h"
#include "world/dungeon/scenery.h"
#include "world/place.h"
#include "world/stops.h"
#include "world/wayfinding.h"
#include "world/wild_finds.h"
#include "world/wild_gear.h"

#include <gtest/gtest.h>
#include <set>

namespace {

constexpr int firstDoor = 76, flySwatter = 503, compass = 575, petitAdventurer = 26;

class Climber : public Player {
public:
  explicit Climber(bool byKeys = false) : byKeys(byKeys)
  {
    Creature& own = save->active();
    own = challengeOpponent(28, 100);
    own.hpTRAIN = own.atkTRAIN = own.spatkTRAIN = own.defTRAIN = own.spdefTRAIN = 900'000;
    recompute(own);
    own.hp = own.maxhp;
  }
  void use(const Instance& thing) { byKeys ? tap(Key::E) : void(tap(thing)); }
  void arrive()
  {
    wait();
    waitUntil([] { return !exists<obj_Transition>(); });
  }
  void beginOn(Id dungeon, int floor)
  {
    enterDungeon(dungeon);
    dungeonRun().D_Dung_Cur_Floor = floor;
    arrive();
  }
  void confirm()
  {
    if (byKeys) return accept();
    for (Button& button : all<Button>())
      if (button.isMarked && button.canBeTapped()) return void(tap(button));
  }
  void fight(obj_Vekk_HUNT& foe)
  {
    if (!foe.selected) use(foe);
    use(foe);
    fightItOut();
  }
  void fightItOut()
  {
    ASSERT_TRUE(waitFor(room_Battle));
    for (int round = 0; round < 900 && &stage->room() == &room_Battle; round++) {
      byKeys ? tap(round % 2 ? Key::X : Key::Z) : tap(round % 2 ? 445 : 385, 272);
      wait(8);
      if (&stage->room() == &room_Battle) confirm();
    }
    arrive();
  }
  // Straight to the portal and through it, whoever is in the way.
  void climb()
  {
    using namespace wayfinding;
    constexpr Key keys[] = {Key::W, Key::Right, Key::Down, Key::A};
    for (int turn = 0, floor = dungeonRun().D_Dung_Cur_Floor; turn < 60; turn++) {
      wait(26);
      if (exists<obj_Transition>() || dungeonRun().D_Dung_Cur_Floor != floor) break;
      auto& portal = *oldest<obj_D_Dungeon_Portal>();
      std::vector<Way> ways = waysTo(cellOf(portal));
      if (auto* foe = foundIn<obj_Vekk_HUNT>(ownCell())) foe->isThere() ? fight(*foe) : wait();
      else if (ways.empty()) use(portal);
      else if (byKeys) tap(keys[ways.front()]);
      else tap(arrowOf(ways.front()));
    }
    arrive();
  }
  void clearCells()
  {
    for (auto& foe : all<obj_Vekk_HUNT>()) foe.remove();
    for (auto& thing : all<obj_GatheringSpot>()) thing.remove();
    for (auto& nest : all<obj_BugNest>()) nest.remove();
  }
  template <class K> K& placeHere() { return create<K>(stage->scene().view.x + 269, stage->scene().view.y + 150); }

private:
  bool byKeys;
};

story::Life duellist(story::Actor& body)
{
  story::Npc me(body, 139);
  static const story::Opponent foe{.species = 28, .level = 5};
  co_await me.tapped();
  if (co_await me.battle(foe)) clearFloor();
}

class DungeonByHand : public testing::TestWithParam<bool> {};

}

TEST_P(DungeonByHand, TheFirstOneIsPlayedFromItsDoorToThePanelAndLeavesNothingBehind)
{
  Climber player(GetParam());
  stage->enter(room_Village_Origins);
  player.wait(2);
  auto& door = *oldest<obj_DungeonDoor>();
  oldest<obj_hunt_Camera>()->lookAt(door.x, door.y);
  player.clearCells();
  player.wait();
  player.use(door);
  EXPECT_FALSE(door.visible || exists<obj_Transition>());
  save->quest[firstDoor] = 1;
  session->Chat = true; // somebody tells of it
  revealDoors();
  player.wait(40);
  session->Chat = false;
  player.wait(40);
  EXPECT_FALSE(session->dungeon) << "revealing must only reveal";
  player.use(door);
  player.arrive();
  ASSERT_EQ(&stage->room(), &room_D_Dungeon);

  for (int floors = 0; floors < 9 && !dungeonRun().isOnTop(); floors++) player.climb();
  ASSERT_EQ(dungeonRun().D_Dung_Cur_Floor, 4);
  player.fight(*oldest<obj_Vekk_HUNT>());
  EXPECT_TRUE(session->Win && session->battle->IsInDungeon && session->battle->isTopFloor);
  player.wait(100);
  EXPECT_FALSE(exists<obj_Dungeon_Complete_HUD>()) << "the chest is still shut";
  player.use(*oldest<obj_Dungeon_Prize_Chest>());
  ASSERT_TRUE(player.waitUntil([] { return exists<obj_Dungeon_Complete_HUD>(); }));
  EXPECT_GE(save->Mitem[dungeonCharm], 1);
  player.wait(10);
  EXPECT_TRUE(allAchievements()[petitAdventurer - 1].isWon());
  player.confirm();
  player.arrive();
  ASSERT_EQ(&stage->room(), &room_Village_Origins);
  EXPECT_FALSE(session->dungeon);
  EXPECT_TRUE(isInView(*oldest<obj_DungeonDoor>()));
  player.beginOn(17, 1);
  EXPECT_EQ(count<obj_D_Rooms>(), 9);
}
INSTANTIATE_TEST_SUITE_P(PointerAndKeys, DungeonByHand, testing::Bool());

TEST(Dungeons, EachHasAWayInOfItsOwn)
{
  Player player;
  std::set<Id> numbers;
  std::set<const Room*> entrances;
  for (const Dungeon& dungeon : dungeons()) {
    SCOPED_TRACE(dungeon.name);
    EXPECT_TRUE(numbers.insert(dungeon.ID).second) << "another one has this ID";
    if (!dungeon.entrance) {
      EXPECT_EQ(std::ranges::count(stops(), dungeon.ID, &Stop::dungeon), 1) << "stops.cpp puts it onto the island";
      continue;
    }
    const Room& entrance = *dungeon.entrance;
    EXPECT_TRUE(entrances.insert(&entrance).second) << "another one has its door in " << entrance.name;
    stage->enter(entrance);
    player.wait();
    EXPECT_EQ(count<obj_DungeonDoor>(), 1) << "the sketch of " << entrance.name << " wants a line \"door X Y\"";
  }
}

TEST(Dungeons, EveryFloorCanBePlannedAndKeepsItsOdds)
{
  Player player;
  Chance dice(3);
  std::map<CellKind, double> kinds;
  double drawn = 0;
  for (const Dungeon& dungeon : dungeons()) {
    SCOPED_TRACE(dungeon.name);
    EXPECT_FALSE(chestItems(dungeon.ID).empty()) << "its chests are in data/sources.cpp";
    bool hasPrize = !dungeon.bosses.empty() || dungeon.ID == Id(7); // there it stands before the mural
    EXPECT_EQ(!chestPrizes(dungeon.ID).empty(), hasPrize) << "a boss, and nobody else, guards prizes";
    bool canGather = true;
    for (auto kind : {Gathering::Liquid, Gathering::Metal, Gathering::Stone, Gathering::Wood})
      for (int tier = 1; tier <= 4; tier++) canGather &= !gatheredIn(dungeon.ID, kind, tier).empty();
    EXPECT_TRUE(canGather) << "its liquids, metals, stones and woods are in data/sources.cpp, four tiers of each";
    for (int floor = 1; floor <= dungeon.floors; floor++)
      for (double step : {0, 10, 20, 30, 40, 45}) {
        FloorPlan plan = planFloor(dungeon, floor, {.stepOfLastArc = step}, dice);
        bool isTop = floor == dungeon.floors;
        ASSERT_EQ(std::ranges::count(plan.cells, CellKind::Portal, &CellPlan::room_ID), !isTop);
        ASSERT_TRUE(isTop || plan.cells[plan.start].dwellers.empty());
        for (const CellPlan& cell : plan.cells) {
          for (const Dweller& dweller : cell.dwellers) ASSERT_TRUE(findSpecies(dweller.species));
          ASSERT_TRUE(floor > 1 || (cell.room_ID != CellKind::Hatchery && cell.room_ID != CellKind::BugNest));
          if (floor > 1 && cell.room_ID != CellKind::Portal && &cell != &plan.cells[plan.start])
            kinds[cell.room_ID]++, drawn++;
        }
      }
  }
  using enum CellKind;
  const std::map<CellKind, double> in78 = {{Empty, 19.5}, {OneOpponent, 19}, {TwoOpponents, 6}, {Crowd, 3},
                                           {Chest, 6},    {Hatchery, 3},     {Totem, 3},        {Spawner, 3},
                                           {BugNest, 3},  {Gathering, 12.5}};
  for (auto [kind, share] : in78) EXPECT_NEAR(kinds[kind] / drawn * 78, share, 0.5) << int(kind);

  constexpr double sides[][4] = {
      {1, 0, 0, 0}, {0.5, 0.5, 0, 0}, {2 / 7., 2 / 7., 2 / 7., 1 / 7.}, {0.2, 0.2, 0.2, 0.4}};
  for (int floor = 1; floor <= 4; floor++) {
    double seen[4] = {};
    for (int i = 0; i < 1000; i++) {
      FloorPlan plan = planFloor(dungeonWith(3), floor, {}, dice);
      seen[plan.columns - 3]++, seen[plan.rows - 3]++;
    }
    for (int i = 0; i < 4; i++) EXPECT_NEAR(seen[i] / 2000, sides[floor - 1][i], 0.04) << floor;
  }
  EXPECT_EQ(dungeonWith(17).levelOn(2), 35);
  EXPECT_EQ(dungeonWith(203).levelOn(44), 75);
  EXPECT_EQ(dungeonWith(11).hpTraining(7, 63), 3 * 2650);
  EXPECT_EQ(dungeonWith(204).band(10, 21).species[0], Id(3.1));
  EXPECT_EQ(dungeonWith(204).band(10, 22).species[0], Id(151));
}

TEST(Dungeons, ALostFightLeavesTheGuardOrEndsTheRunWithoutAPrize)
{
  for (int floor : {2, 4}) {
    Climber player(true);
    player.beginOn(17, floor);
    if (floor == 2) create_dungeon_oponent({28, 35}, stage->scene().view.x + 269, stage->scene().view.y + 175);
    player.wait();
    Ref<obj_Vekk_HUNT> foe = nearest<obj_Vekk_HUNT>(stage->scene().view.x + 269, stage->scene().view.y + 175);
    save->active() = challengeOpponent(28, 1);
    player.fight(*foe);
    ASSERT_FALSE(session->Win);
    ASSERT_TRUE(player.waitUntil([] { return &stage->room() == &room_D_Dungeon && Popup::top(); }));
    EXPECT_EQ(bool(foe), floor == 2);
    EXPECT_EQ(exists<obj_Dungeon_Complete_HUD>(), floor == 4);
    EXPECT_EQ(save->Mitem[dungeonCharm], 0);
    if (floor == 2) player.tap(Key::Right); // from "Stay"
    player.confirm();
    player.arrive();
    EXPECT_EQ(&stage->room(), &room_Village_Origins);
    EXPECT_FALSE(session->dungeon);
  }
}

TEST(Dungeons, WhoeverClosesTheGameOnceTheBossHasFallenKeepsThePrize)
{
  Climber player(true);
  player.beginOn(17, 4);
  auto charms = [] { return Unclaimed::addedTo(*save)->Mitem[dungeonCharm]; };
  player.tap(Key::E), player.tap(Key::E);
  ASSERT_TRUE(player.waitFor(room_Battle));
  player.wait(100);
  EXPECT_EQ(charms(), 0);
  battle::fight->opponent->hp = 0;
  ASSERT_TRUE(player.waitUntil([] { return exists<battle::obj_Win_Lose_HUD>(); }));
  EXPECT_GE(charms(), 1);
  player.accept();
  ASSERT_TRUE(player.waitFor(room_D_Dungeon));
  player.wait(60);
  EXPECT_GE(charms(), 1);
  player.tap<obj_Dungeon_Prize_Chest>();
  ASSERT_TRUE(player.waitUntil([] { return exists<obj_Dungeon_Complete_HUD>(); }));
  EXPECT_EQ(charms(), save->Mitem[dungeonCharm]);
}

TEST(Dungeons, NoSlipOfTheFingerEndsARun)
{
  constexpr Id chaosTower = 207;
  for (int floor : {1, 2, 26}) // the last one is a hall
    for (bool byKeys : {false, true}) {
      SCOPED_TRACE(floor);
      Climber player(byKeys);
      player.beginOn(chaosTower, floor);
      auto goBack = [&] { byKeys ? player.tap(Key::Escape) : void(player.tap<obj_Back_Button>()); };
      goBack();
      EXPECT_EQ(exists<obj_Transition>(), floor == 1);
      if (floor == 1) continue;
      player.confirm(); // "Stay"
      EXPECT_FALSE(exists<obj_Transition>() || Popup::top());
      goBack();
      player.tap(Key::Right);
      player.accept();
      EXPECT_TRUE(player.waitFor(room_MainRoom));
    }
}

TEST(Dungeons, BugsTakeWhatThereIsAndCanBeSwatted)
{
  Climber player(true);
  player.beginOn(200, 2);
  player.clearCells();
  auto release = [&](Pest type) {
    create<obj_Bug>(269, 150).Type = type;
    for (Key way : {Key::W, Key::A, Key::S, Key::D}) player.tap(way);
    EXPECT_TRUE(!CanMove() && oldest<obj_D_Dungeon_Camera>()->isAtRest());
    player.waitUntil(CanMove);
  };
  save->Money = 50;
  release(Pest::Bit);
  player.wait(95);
  EXPECT_EQ(save->Money, -50);
  EXPECT_FALSE(exists<obj_Bug>());

  scr_itempick(flySwatter), scr_itempick(compass);
  save->HuntGear[3] = flySwatter, save->HuntGear[4] = compass;
  release(Pest::Energy);
  player.wait(2);
  EXPECT_EQ(save->active().hp, save->active().maxhp - std::floor(save->active().maxhp / 100));
  player.tap(Key::F);
  EXPECT_FALSE(exists<obj_Bug>() || save->Mitem[flySwatter]);

  player.tap(Key::C);
  release(Pest::Return);
  player.wait(275);
  player.arrive();
  EXPECT_EQ(dungeonRun().D_Dung_Cur_Floor, 1);
  EXPECT_TRUE(exists<obj_Zeanel>()) << "the compass comes along";
  EXPECT_EQ(save->Mitem[compass], 0);
}

TEST(Dungeons, GearThatWouldBeOfNoUseStaysInTheBag)
{
  constexpr int net = 60, barrelBomb = 65, smokeBomb = 70, bellBomb = 73, fireTrap = 173, drumstick = 200;
  Climber player;
  auto areOfUse = [](std::initializer_list<int> items, double beside = 0) {
    const obj_Vekk_HUNT& guard = *oldest<obj_Vekk_HUNT>();
    const Scene::View& view = stage->scene().view;
    return std::ranges::count_if(items, [&](int item) {
      save->Mitem[item] = 1;
      return whyNoGear(*findItem(item), guard.x - view.x + beside, guard.y - view.y).empty();
    });
  };
  player.beginOn(17, 2);
  if (!exists<obj_Vekk_HUNT>()) create_dungeon_oponent({28, 40}, 269, 175), player.wait();
  EXPECT_EQ(areOfUse({barrelBomb, smokeBomb, fireTrap}), 3);
  EXPECT_EQ(areOfUse({net, bellBomb, drumstick}), 0);
  EXPECT_EQ(areOfUse({fireTrap}, 60), 0) << "nobody ever steps there";
  player.beginOn(17, dungeonRun().D_DungTopFloor);
  EXPECT_EQ(areOfUse({barrelBomb, smokeBomb}), 0);
}

TEST(Dungeons, ATrapStopsAtNoHealthAndATotemCursesTheNextFight)
{
  Climber player(true);
  player.beginOn(17, 1);
  player.clearCells();
  auto& totem = player.placeHere<obj_Status_Totem>();
  player.wait();
  player.use(totem);
  player.confirm();
  EXPECT_FALSE(dungeonRun().finds.empty());
  BattleRequest request{.opponent = challengeOpponent(28, 40)};
  fightInDungeon(request);
  EXPECT_TRUE(request.IsInDungeon && request.Start_Battle_Cond != Condition::None);

  save->active().hp = 5;
  auto& chest = player.placeHere<obj_Dungeon_Chest>();
  chest.isTrapped = true;
  player.wait();
  player.use(chest);
  player.wait(12);
  EXPECT_EQ(save->active().hp, 0);
}

TEST(Dungeons, HatcheryAndGatheringSpotGiveOnceAndASpawnerAgainAndAgain)
{
  Climber player;
  player.beginOn(200, 2);
  player.clearCells();
  auto& hatchery = player.placeHere<obj_Hatchery>();
  player.wait();
  for (const Species& species : allSpecies())
    if (species.stage == Growth::Baby2) discover(species.id, Discovery::Registered);
  player.use(hatchery), player.use(hatchery);
  ASSERT_EQ(count<obj_Data_Drop_Map>(), 1);
  EXPECT_EQ(findSpecies(oldest<obj_Data_Drop_Map>()->species)->stage, Growth::Baby1) << "somebody new";

  auto& spot = player.placeHere<obj_GatheringSpot>();
  player.wait();
  player.use(spot);
  EXPECT_FALSE(exists<obj_GatheringSpot>());
  ASSERT_EQ(dungeonRun().finds.size(), 1u);
  EXPECT_EQ(save->Mitem[dungeonRun().finds[0].item], dungeonRun().finds[0].count);
  player.tap(player.placeHere<obj_Banana>());
  EXPECT_EQ(dungeonRun().finds.size(), 2u) << "fruit counts as well";

  auto& spawner = player.placeHere<obj_Infinite_Spawner>();
  for (int round = 0; round < 2; round++) {
    player.wait(spawner.pause - 5);
    EXPECT_FALSE(exists<obj_Vekk_HUNT>());
    player.wait(10);
    ASSERT_EQ(count<obj_Vekk_HUNT>(), 1) << "those in other cells wait for the Keplar";
    spawner.guard->remove();
  }
}

TEST(Dungeons, TheStoryTakesOverFloors)
{
  struct obj_Visitor : Kind<obj_Visitor> {};
  constexpr int errand = 87, step = 77; // that no game reaches
  auto when = [] { return save->quest[errand] == step; };
  auto arrive = [](double left, double top) { create<obj_Visitor>(left + 269, top + 175); };
  static const OnFloor lord({.dungeon = 13, .when = when, .arrive = arrive}),
      runner({.dungeon = 13, .floor = 11, .when = when, .arrive = arrive});
  Climber player;
  save->quest[errand] = step;
  player.beginOn(13, 11);
  EXPECT_TRUE(isInView(*oldest<obj_Visitor>()));
  EXPECT_FALSE(exists<obj_Vekk_HUNT>());

  player.beginOn(13, 13);
  player.wait(60);
  EXPECT_FALSE(exists<obj_Vekk_HUNT>() || exists<obj_Dungeon_Prize_Chest>() || exists<obj_Dungeon_Complete_HUD>());
  oldest<obj_Visitor>()->remove();
  player.wait(60);
  EXPECT_TRUE(exists<obj_Dungeon_Complete_HUD>());
  clearFloor();
  EXPECT_EQ(count<obj_Dungeon_Complete_HUD>(), 1);

  player.beginOn(14, 6);
  EXPECT_EQ(&stage->room(), &room_Processor_Domain_Mid_Floor);
  ASSERT_TRUE(session->dungeon);
  goToFloor(7);
  player.arrive();
  EXPECT_FALSE(exists<obj_Vekk_HUNT>() || exists<obj_Infinite_Spawner>()) << "all have fallen";
  auto& fallen = player.placeHere<obj_Dead_Vekk>();
  fallen.be(197);
  player.tap(269 - 32, 150 - 20);
  EXPECT_TRUE(fallen.prompt().empty()) << "it lies there from head to tail";
}

TEST(Dungeons, ACharactersFightKnowsItsFloorAndComesBackToIt)
{
  Climber player(true);
  player.beginOn(13, 13);
  Ref<obj_Vekk_HUNT> witness = oldest<obj_Vekk_HUNT>();
  story::createActor(story::Role::Giver, 77, 100, 175).live(duellist);
  player.wait(10);
  player.press(Key::Left); // from the one in the middle
  player.wait(15);
  player.release(Key::Left);
  player.tap(Key::E);
  player.fightItOut();
  EXPECT_TRUE(session->battle->IsInDungeon && session->battle->isTopFloor);
  EXPECT_TRUE(witness);
  EXPECT_TRUE(player.waitUntil([] { return exists<obj_Dungeon_Complete_HUD>(); }));
  EXPECT_FALSE(oldest<obj_Dungeon_Prize_Chest>()->isEarned);
}
