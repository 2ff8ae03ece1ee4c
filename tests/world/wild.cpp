#include "battle/battle.h"
#include "data/rooms/battle.h"
#include "data/rooms/world.h"
#include "data/sounds/battle.h"
#include "frame/popups.h"
#include "frame/saving.h"
#include "frame/transition.h"
#include "player.h"
#include "state/growth.h"
#include "state/inventory.h"
#include "state/session.h"
#include "story/cast.h"
#include "town/merchants.h"
#include "town/store.h"
#include "world/clearing.h"
#include "world/dungeon/door.h"
#include "world/land.h"
#include "world/map.h"
#include "world/place.h"
#include "world/wild_finds.h"
#include "world/wild_gear.h"
#include "world/wild_taps.h"

#include <gtest/gtest.h>

namespace {

// On a map with nobody but those who are asked for.
struct Map : Player {
  explicit Map(uint64_t seed = 1) : Player(room_Village_Origins, seed)
  {
    wait();
    Creature& own = save->active();
    own.vekk = 3;
    own.VekkName = "Friend";
    own.level = 10;
    own.maxhpBASE = 50;
    recompute(own);
    own.hp = own.maxhp;
    for (obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>()) creature.remove();
    for (obj_Wild_Item& item : all<obj_Wild_Item>()) item.remove();
    wait();
  }
  // Side by side in the middle of the view, on free ground.
  obj_Vekk_HUNT& bring(Id species, double aside = 0)
  {
    const Scene::View& view = stage->scene().view;
    auto& creature = create<obj_Vekk_HUNT>(view.x + viewWidth / 2. + aside, view.y + 200);
    creature.ini = species;
    creature.ImStoped = true; // stays there
    wait();
    return creature;
  }
};

bool isInItsElement(const obj_Vekk_HUNT& creature)
{
  const MapRow& map = *findMap(stage->room());
  const bool swims = creature.species().family == Family::Aquatic && !fishIn(map.room->name).empty();
  auto isWet = [&](int across) { return isWater(creature.x + across, creature.y); };
  return map.isUnderSea || (swims ? isWet(0) || isWet(-50) || isWet(50) : !isWet(0));
}

}

TEST(Wild, NobodyLooksAtAnEmptyLandForLong)
{
  Player player;
  auto isSeen = [] {
    for (const obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>())
      if (isInView(creature)) return true;
    return false;
  };
  for (const MapRow& map : maps())
    for (int gate : map.gates) {
      if (!map.isHunted()) continue;
      session->lastMap = gate;
      stage->enter(*map.room);
      player.wait();
      int stranded = 0; // where no water is in sight, one may come ashore
      for (const obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>()) stranded += !isInItsElement(creature);
      EXPECT_LE(stranded, 1) << map.name << ", on arrival from " << mapWithIndex(gate).name;
      player.wait(80); // until the view has come to the station
      EXPECT_TRUE(isSeen()) << map.name << ", on arrival from " << mapWithIndex(gate).name;
      for (obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>()) creature.remove();
      EXPECT_TRUE(player.waitUntil(isSeen, 150)) << map.name;
    }
}

TEST(Wild, EveryLandIsPeopledByItsOwn)
{
  Player player;
  for (const MapRow& map : maps()) {
    if (!map.isHunted()) continue;
    stage->enter(*map.room);
    player.wait();
    int wanted = 0;
    for (const SpawnGroup& group : map.wild) wanted += group.count;
    EXPECT_EQ(count<obj_Vekk_HUNT>(), wanted) << map.name;
    for (const obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>()) {
      EXPECT_TRUE(std::ranges::any_of(map.wild, [&](const SpawnGroup& group) {
        return std::ranges::count(group.species, creature.ini) && creature.iniLv >= group.levels.least &&
               creature.iniLv <= group.levels.most;
      })) << map.name;
      EXPECT_FALSE(isBlocked(feetAt(creature.x, creature.y))) << map.name;
      EXPECT_TRUE(isInItsElement(creature)) << map.name << ": " << creature.species().name << " is out of its element";
    }
    for (const obj_Wild_Item& find : all<obj_Wild_Item>())
      EXPECT_FALSE(clearingAt(find.x, find.y)) << map.name << ": a find lies on somebody";
    for (const story::Place& character : story::Cast::all()) {
      const story::Where& at = character.where;
      bool isHere = &at.room == &*map.room && !at.within;
      EXPECT_FALSE(isHere && isBlocked(feetAt(at.x, at.y))) << map.name << ": a plant where a character stands";
    }
  }
}

TEST(Wild, AfterAFightTheBeatenOneGoesAndEverybodyElseIsWhereHeWas)
{
  struct {
    bool wins, keeps, isThereAfter;
  } cases[] = {{true, false, false}, {false, false, false}, {true, true, false}, {false, true, true}};
  for (auto& row : cases) {
    Map map;
    Ref<obj_Vekk_HUNT> foe = map.bring(5), other = map.bring(6, 120);
    foe->KeepAfterBattle = row.keeps;
    foe->MyDamage = 0.5;
    ASSERT_TRUE(map.tap(*foe));
    EXPECT_TRUE(foe->selected && exists<obj_Target_Opponent>());
    ASSERT_TRUE(map.tap(*foe));
    ASSERT_TRUE(map.waitFor(room_Battle));
    EXPECT_LT(session->battle->opponent.hp, session->battle->opponent.maxhp * 0.6);
    double x = other->x;
    map.waitUntil([] { return !exists<obj_Transition>(); });
    session->Win = row.wins;
    RoomTransition(Curtain::Action, room_Village_Origins);
    ASSERT_TRUE(map.waitFor(room_Village_Origins));
    map.wait(60);
    EXPECT_EQ(bool(foe), row.isThereAfter);
    ASSERT_TRUE(other);
    EXPECT_EQ(other->x, x);
  }
}

TEST(Wild, NobodyTurnsToAndFroBetweenTwoTrees)
{
  Map map;
  auto isGap = [](double x, double y) {
    return !isBlocked(feetAt(x, y)) && isBlocked(feetAt(x - 3, y)) && isBlocked(feetAt(x + 3, y)) && !isWater(x, y);
  };
  int gaps = 0;
  for (double y = 40; y < stage->scene().height - 40; y += 8)
    for (double x = 20; x < stage->scene().width - 20; x++) {
      if (!isGap(x, y) || gaps == 20) continue;
      gaps++;
      auto& creature = create<obj_Vekk_HUNT>(x, y);
      creature.ini = 3;
      creature.strollTo(x + 60, y, 1);
      int turns = 0;
      for (int step = 0, side = creature.lado; step < 8; step++) {
        map.wait();
        turns += std::exchange(side, creature.lado) != creature.lado;
      }
      EXPECT_LE(turns, 1) << x << ", " << y;
      creature.remove();
    }
  EXPECT_GT(gaps, 0);
}

TEST(Wild, AFightTakesLandAndNetOutOfTheHand)
{
  Map map;
  save->HuntGear[2] = 60, save->Mitem[60] = 9;
  for (bool holdsNet : {false, true}) {
    obj_Vekk_HUNT& foe = map.bring(5);
    Player::Spot spot = holdsNet ? *map.spotOf(*oldest<obj_Hunt_Gear>()) : Player::Spot{60, 200};
    map.press(spot.x, spot.y);
    map.move(70, 190);
    EXPECT_EQ(exists<obj_Hunt_Tool>(), holdsNet);
    foe.fight(); // by a key
    ASSERT_TRUE(map.waitFor(room_Battle));
    map.release(70, 190);
    session->Win = true;
    stage->enter(room_Village_Origins);
    map.wait(60);
    double x = stage->scene().view.x;
    map.move(300, 150);
    map.wait(3);
    EXPECT_EQ(stage->scene().view.x, x);
    EXPECT_FALSE(exists<obj_Hunt_Tool>());
  }
}

TEST(Wild, NetsHoldOnlyOrdinaryCreaturesBelowMega)
{
  struct {
    Id species, kind;
    bool isCaught;
  } cases[] = {{5, 0, true}, {312, 0, true}, {151, 0, false}, {5, 2, false}, {5, obj_Vekk_HUNT::glitch, false}};
  for (auto& row : cases) {
    Map map;
    Ref<obj_Vekk_HUNT> creature = map.bring(row.species);
    creature->IniType = row.kind;
    creature->beCaught(*findItem(60));
    map.wait(32);
    EXPECT_EQ(!creature, row.isCaught) << row.species.number();
    EXPECT_EQ(exists<obj_Data_Drop_Map>(), row.isCaught);
    if (creature) { EXPECT_EQ(creature->CaptureLevel, 100'000); }
  }
}

TEST(Wild, KeysThrowOneNetAtATimeAndFindTheWater)
{
  constexpr int net = 60, worm = 256, bomb = 65;
  Map map;
  oldest<obj_hunt_Camera>()->lookAt(700, 420); // west of the lake
  map.wait(2);
  obj_Vekk_HUNT& creature = map.bring(5);
  obj_Vekk_HUNT& inFront = map.bring(5, 6);
  inFront.y += 14;
  creature.select();
  save->Mitem[net] = save->Mitem[worm] = 9;
  auto throwGear = [&](int slot, int item) {
    save->HuntGear = {};
    save->HuntGear[slot] = item;
    map.wait();
    map.tap(Key::G);
  };
  throwGear(1, worm);
  EXPECT_EQ(save->Mitem[worm], 8);
  auto isMeantToPull = [] {
    const auto* thing = dynamic_cast<const Usable*>(oldest<obj_Use_Key>()->meant.get());
    return thing && thing->prompt() == "Pull";
  };
  ASSERT_TRUE(map.waitUntil(isMeantToPull));
  map.tap(Key::E);
  EXPECT_EQ(save->PeixesPescados, 1);
  throwGear(2, net), throwGear(2, net);
  EXPECT_EQ(creature.acao, Wild::Captured);
  EXPECT_NE(inFront.acao, Wild::Captured);
  EXPECT_EQ(save->Mitem[net], 8);

  creature.remove();
  oldest<obj_Use_Key>()->turnTo(inFront);
  inFront.x += 80;
  save->Mitem[bomb] = 1;
  throwGear(2, bomb);
  EXPECT_GT(inFront.MyDamage, 0) << "E means it, although it is not chosen yet";

  throwGear(1, worm);
  ASSERT_TRUE(map.waitUntil(isMeantToPull));
  const Instance& hook = *oldest<obj_Use_Key>()->meant;
  map.tap(hook.x - stage->scene().view.x, hook.y - 22 - stage->scene().view.y);
  EXPECT_EQ(save->PeixesPescados, 2) << "the balloon over the float";
}

TEST(Wild, DataBecomesACreatureInTheFirstFreePlace)
{
  Map map;
  save->slot[2].vekk = 9;
  save->slot[3].fome = 400; // left by somebody who lived there
  auto drop = [&] {
    const Scene::View& view = stage->scene().view;
    Ref data = create<obj_Data_Drop_Map>(view.x + 250, view.y + 180); // may go within the wait
    data->species = 5, data->iniLv = 12, data->hspeed = data->vspeed = 0;
    map.wait(2);
    return data;
  };
  map.tap(*drop());
  const Creature& c = save->slot[3];
  EXPECT_EQ(c.vekk, Id(5));
  EXPECT_EQ(c.level, 12);
  EXPECT_EQ(c.fome, 0);
  EXPECT_LE(c.atkIV, 10);
  EXPECT_EQ(c.hp, c.maxhp);
  EXPECT_EQ(c.Maxxp, experienceFor(12));
  EXPECT_EQ(save->bios[5], 2);

  for (Creature& other : save->slot) other.vekk = 9;
  EXPECT_FALSE(drop());
  EXPECT_TRUE(exists<obj_Warning>());
}

TEST(Wild, DataBelowAWindowHearsNoTap)
{
  Map map;
  const Scene::View& view = stage->scene().view;
  auto& data = create<obj_Data_Drop_Map>(view.x + 269, view.y + 200);
  data.species = 5, data.hspeed = data.vspeed = 0;
  map.wait(2);
  ask({.title = "Really?", .words = ""});
  map.tap(269, 200);
  for (const Button& button : all<Button>())
    if (button.window) { EXPECT_FALSE(button.isRead()) << "a hand that taps on would answer"; }
  EXPECT_FALSE(data.isGone());
}

TEST(Wild, ATapMeansOneThing)
{
  Map map;
  obj_Vekk_HUNT& creature = map.bring(5);
  creature.select();
  const Scene::View& seen = stage->scene().view;
  map.press(creature.x - seen.x, creature.y - 8 - seen.y);
  map.hand({.kind = InputEvent::LetGo}), map.wait(2);
  EXPECT_FALSE(exists<obj_Transition>()) << "the window went away under the finger";

  auto takesTap = [&](Instance& thing) {
    const Scene::View& view = stage->scene().view;
    Ref lying(thing);
    map.tap(creature.x - view.x, creature.y - 8 - view.y), map.wait(2);
    return !lying && !exists<obj_Transition>();
  };
  creature.letGo(), map.wait();
  auto& item = create<obj_Wild_Item>(creature.x, creature.y - 8);
  item.ID = 14;
  EXPECT_TRUE(takesTap(item));
  auto& hidden = create<obj_Wild_Item>(creature.x, creature.y - 12);
  hidden.ID = 14;
  EXPECT_FALSE(takesTap(hidden));
  EXPECT_TRUE(creature.selected) << "whoever stands in front is meant";
  hidden.remove();
  auto& data = create<obj_Data_Drop_Map>(creature.x, creature.y - 8);
  data.species = 28, data.hspeed = data.vspeed = 0;
  EXPECT_TRUE(takesTap(data));

  auto& door = create<obj_DungeonDoor>(creature.x, creature.y - 4);
  door.leadTo(9);
  door.alpha = door.visible = true;
  map.wait(2);
  creature.letGo();
  map.tap(creature);
  EXPECT_TRUE(creature.selected && !session->dungeon);
  auto& left = create<obj_Data_Drop_Map>(creature.x, creature.y - 8);
  left.species = 28, left.hspeed = left.vspeed = 0;
  creature.remove();
  EXPECT_TRUE(takesTap(left) && !session->dungeon);
  Ref find = create<obj_Wild_Item>(door.x, door.y - 4);
  find->ID = 14;
  map.tap(find->x + 12 - seen.x, find->y - seen.y), map.wait(2);
  EXPECT_TRUE(!find && !session->dungeon) << "small things are larger than they look";
  obj_Vekk_HUNT& behind = map.bring(5, 34);
  behind.y = door.y - 12, map.wait(2);
  map.tap(door.x + 36 - seen.x, door.y - 34 - seen.y), map.wait(2);
  EXPECT_TRUE(behind.selected && !session->dungeon) << "looks out from behind the door";
  EXPECT_TRUE(door.covers(door.x, door.y - 54)) << "the name above it counts";
  map.tap(door.x - seen.x, door.y + 16 - seen.y);
  EXPECT_TRUE(session->dungeon) << "the words below a door count, too";
}

TEST(Wild, OfAMerchantAndACreatureBehindHimTheOneSeenUnderTheFingerIsMeant)
{
  Map map;
  obj_Vekk_HUNT& creature = map.bring(28);
  auto& merchant = create<obj_Vendedor>(creature.x + 24, creature.y + 10);
  merchant.settle(1);
  map.wait();
  map.tap(creature), map.wait(2);
  EXPECT_TRUE(creature.selected && !Popup::top());
  Ref find = create<obj_Wild_Item>(merchant.x + 20, merchant.y + 4);
  find->ID = 14;
  map.tap(*find), map.wait(2);
  EXPECT_TRUE(!find && !Popup::top()) << "what lies on his rug";
  creature.letGo();
  creature.x = merchant.x, creature.y = merchant.y - 10, map.wait();
  const Scene::View& view = stage->scene().view;
  map.tap(merchant.x - view.x, merchant.y - 12 - view.y), map.wait(2);
  EXPECT_TRUE(!creature.selected && isStoreOpen()) << "right behind him";
}

TEST(Wild, TheCoinOverAMerchantsHeadCounts)
{
  Map map;
  const Scene::View& view = stage->scene().view;
  create<obj_Vendedor>(view.x + 269, view.y + 200).settle(1);
  map.press(269, 128), map.wait(12), map.release(269, 128), map.wait(2);
  EXPECT_FALSE(isStoreOpen()) << "a finger that only rests there";
  map.tap(269, 128), map.wait(2);
  EXPECT_TRUE(isStoreOpen());
}

TEST(Wild, WhoeverStandsBeforeTheRestlessCubesIsMeant)
{
  Player player(room_Modular_Forest);
  for (obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>()) creature.remove();
  const art::Fixture cubes = oldest<obj_Land>()->plan().all("cubes").at(0);
  auto& creature = create<obj_Vekk_HUNT>(cubes.x, cubes.y + 12);
  creature.ini = 28, creature.ImStoped = true;
  oldest<obj_hunt_Camera>()->lookAt(cubes.x, cubes.y);
  player.wait(2);
  player.tap(creature), player.wait(2);
  EXPECT_TRUE(creature.selected);
}

TEST(Wild, WhoeverIsTappedOnTheTailIsMeant)
{
  constexpr int tail = 24; // behind its middle, where it touches nothing
  for (int facing : {-1, 1}) {
    Map map;
    save->EnemiesDefeated = 1;
    obj_Vekk_HUNT& creature = map.bring(13);
    auto isMeantAt = [&](double height) {
      const Scene::View& view = stage->scene().view;
      double x = creature.x - tail * facing - view.x, y = creature.y - height - view.y;
      creature.lado = facing;
      map.press(x, y);
      creature.lado = -facing; // to look at the finger
      map.release(x, y), map.wait(2);
      return creature.selected;
    };
    EXPECT_TRUE(isMeantAt(20)) << facing;
    EXPECT_FALSE(isMeantAt(44)) << facing << ": above it";
    creature.select(), map.wait();
    const Scene::View& view = stage->scene().view;
    save->EnemiesDefeated = facing < 0;
    map.tap(creature.x - view.x, (facing < 0 ? creature.top() - 5 : creature.y + 28) - view.y), map.wait(2);
    EXPECT_TRUE(exists<obj_Transition>()) << (facing < 0 ? "within its golden corners" : "on \"Tap again to fight\"");
  }
}

TEST(Wild, FoodIsEatenInThreeMealsAndMakesFriends)
{
  Map map;
  obj_Vekk_HUNT& guest = map.bring(5);
  guest.ImStoped = false;
  guest.CaptureLevel = 40;
  double before = guest.oddsOf(1);
  Ref<obj_Hunt_Food> food = create<obj_Hunt_Food>(guest.x + 60, guest.y);
  food->ID = 201;
  EXPECT_TRUE(map.waitUntil([&] { return guest.acao == Wild::Eat; }, 3000));
  EXPECT_TRUE(map.waitUntil([&] { return !food; }, 6000));
  EXPECT_LT(guest.oddsOf(1), before);
}

TEST(Wild, AFishIsLandedWhileItBites)
{
  Map map;
  auto lake = freeSpot(true);
  ASSERT_TRUE(lake);
  oldest<obj_hunt_Camera>()->lookAt(lake->x, lake->y);
  map.wait(2);
  const Scene::View& view = stage->scene().view;
  double x = lake->x - view.x, y = lake->y - view.y;
  for (bool waits : {false, true}) {
    save->Mitem[256] = 1;
    takeAlong(256);
    map.press(512, 274), map.move(470, 240), map.move(x, y), map.release(x, y);
    map.wait();
    EXPECT_EQ(save->Mitem[256], 0);
    int steps = 0;
    if (waits) map.waitUntil([&] { return audio->isPlaying(snd_water) || ++steps > 300; });
    map.tap(x, y);
    EXPECT_EQ(save->PeixesPescados, waits);
    EXPECT_EQ(save->Mitem[256], !waits); // wound in too early, the bait is still there
  }
}

TEST(Wild, AGlitchBreaksDownWhomItTouchesAndLeavesScrapsOnly)
{
  Map map;
  obj_Vekk_HUNT& glitch = map.bring(5);
  Ref<obj_Vekk_HUNT> other = map.bring(6), marked = map.bring(8);
  glitch.IniType = obj_Vekk_HUNT::glitch;
  marked->select();
  Ref oldestScrap = create<obj_ScrapData>(60, 60);
  for (int i = 1; i < 20; i++) create<obj_ScrapData>(60, 60);
  map.wait(49);
  EXPECT_NE(other->acao, Wild::Defeated);
  map.wait(3);
  EXPECT_EQ(other->acao, Wild::Defeated);
  EXPECT_EQ(marked->MyDamage, 0);
  map.wait(55);
  EXPECT_FALSE(other);
  EXPECT_EQ(count<obj_ScrapData>(), 20);
  EXPECT_FALSE(oldestScrap) << "the land would fill with them";
  EXPECT_FALSE(exists<obj_Data_Drop_Map>());
}

TEST(Wild, GearIsTakenFromTheBagOnlyWhenItWasOfUse)
{
  Map map;
  map.wait(5);
  auto throwAt = [&](double x, double y) {
    map.press(512, 274), map.move(470, 240), map.move(x, y), map.release(x, y);
    map.wait(2);
  };
  oldest<obj_Hunt_Gear>()->choose(2);
  for (int item : {65, 60}) { // a bomb and a net
    save->Mitem[item] = 3;
    save->HuntGear[2] = item;
    throwAt(120, 200);
    EXPECT_EQ(save->Mitem[item], 3) << "nobody is there";
  }
  oldest<obj_Hunt_Gear>()->choose(1);
  save->HuntGear[1] = 200, save->Mitem[200] = 3;
  throwAt(560, 200);
  EXPECT_EQ(save->Mitem[200], 3) << "beside the window";
  oldest<obj_Hunt_Gear>()->choose(2);
  map.press(512, 274), map.hand({.kind = InputEvent::LetGo});
  EXPECT_FALSE(exists<obj_Hunt_Tool>()) << "the window went away, nobody pulled it out";
  const Scene::View& view = stage->scene().view;
  obj_Vekk_HUNT& creature = map.bring(5);
  throwAt(creature.x - view.x, creature.y - 8 - view.y);
  EXPECT_EQ(save->Mitem[60], 2);
  EXPECT_EQ(creature.acao, Wild::Captured);
  creature.use(); // a tap sets it free
  map.wait();
  EXPECT_EQ(creature.acao, Wild::Idle);
  EXPECT_EQ(save->Mitem[60], 3);
}

TEST(Wild, GearStaysAtHandFromMapToMapWhileSomeIsLeft)
{
  Map map;
  takeAlong(60), takeAlong(256);
  oldest<obj_Hunt_Gear>()->choose(2);
  save->Mitem[60] = save->Mitem[256] = 1;
  stage->enter(room_DinaPlains), map.wait();
  EXPECT_EQ(oldest<obj_Hunt_Gear>()->slot, 2);
  save->Mitem[60] = 0;
  stage->enter(room_SB_Valey), map.wait();
  EXPECT_EQ(oldest<obj_Hunt_Gear>()->slot, 1);
}

TEST(Wild, ANetIsKeptFromTheFrozen)
{
  Map map;
  obj_Vekk_HUNT& creature = map.bring(28);
  creature.MyStats = Condition::Freeze;
  int net = std::ranges::find_if(allItems(), [](const Item& item) { return item.hunt.capture > 0; })->id;
  scr_itempick(net);
  auto [x, y] = *map.spotOf(creature);
  map.press(x, y);
  auto& hand = create<obj_Hunt_Tool>(x, y);
  hand.ID = net, hand.finger = 0;
  map.release(x, y);
  EXPECT_FALSE(exists<obj_Hunt_Tool>());
  EXPECT_EQ(save->Mitem[net], 1);
}

TEST(Wild, NobodyIsHeldLongerThanTheBombSays)
{
  Map map;
  obj_Vekk_HUNT& creature = map.bring(28);
  creature.suffer({.holdsSeconds = 2});
  map.wait();
  for (int taps = 0; taps < 2; taps++) {
    creature.letGo();
    creature.use();
    map.wait();
    EXPECT_TRUE(creature.ImStoped);
  }
  map.wait(60);
  EXPECT_FALSE(creature.ImStoped);
  creature.suffer({.holdsSeconds = 2});
  creature.suffer({.freezes = true});
  map.wait(5);
  EXPECT_EQ(creature.angle, 0); // nobody rocks within ice
}

TEST(Wild, SomebodyWithoutARowCanBeFought)
{
  for (Id unknown : {40, 801}) {
    Map map;
    obj_Vekk_HUNT& creature = map.bring(unknown);
    map.tap(creature);
    map.draw();
    EXPECT_EQ(creature.fight(), "");
  }
}

TEST(Wild, DataStaysWhenTheStorageFillsUpLater)
{
  Map map;
  create<obj_Data_Drop_Map>(300, 300).species = 28;
  for (Creature& place : save->slot) place.vekk = 3;
  map.wait(5);
  ASSERT_TRUE(exists<obj_Data_Drop_Map>());
  oldest<obj_Data_Drop_Map>()->use();
  EXPECT_TRUE(exists<obj_Data_Drop_Map>() && exists<obj_Warning>());

  RoomTransition(Curtain::Action, room_MainRoom);
  map.waitFor(room_MainRoom);
  EXPECT_TRUE(map.waitUntil([] { return exists<obj_Warning>(); })); // it had to stay behind
}

TEST(Wild, WhatLiesOnTheMapIsSavedOnce)
{
  Map map;
  session->isPlaying = true;
  auto saved = [] {
    saveOnLeaving();
    return files::readSave(files::saveName(0));
  };
  auto& data = create<obj_Data_Drop_Map>(300, 300);
  data.species = 28;
  auto& gift = create<obj_Data_Drop_Map>(340, 300);
  gift.species = 33, gift.isGift = true;
  const Item& trap = *std::ranges::find_if(allItems(), [](const Item& item) { return item.hunt.waits; });
  scr_itempick(trap.id);
  useGear(trap, 250, 180);
  ASSERT_EQ(save->Mitem[trap.id], 0);

  stage->enter(room_VekkVice); // the map waits, as during a fight
  map.wait();
  EXPECT_EQ(saved()->slot[2].vekk, Id(28));
  EXPECT_EQ(saved()->Mitem[trap.id], 1);
  EXPECT_TRUE(saved()->slot[3].isNobody());
  EXPECT_TRUE(save->slot[2].isNobody());

  stage->enter(room_Village_Origins);
  map.wait();
  data.onRelease({});
  EXPECT_EQ(saved()->slot[2].vekk, Id(28));
  EXPECT_TRUE(saved()->slot[3].isNobody());

  stage->scene().persistent = false; // whoever leaves for good takes all that along
  stage->enter(room_VekkVice);
  map.wait();
  EXPECT_EQ(save->slot[2].vekk, Id(28));
  EXPECT_TRUE(save->slot[3].isNobody());
  EXPECT_EQ(save->Mitem[trap.id], 1);
  EXPECT_EQ(saved()->Mitem[trap.id], 1);
}

TEST(Wild, NoMapWaitsForSomebodyWhoHasGoneHome)
{
  Map map;
  for (const Room* room : {&room_DinaPlains, &room_MainRoom, &room_Village_Origins}) stage->enter(*room), map.wait();
  EXPECT_FALSE(session->CanRecover);
  EXPECT_EQ(session->HPTrainMulti, 0);
}
