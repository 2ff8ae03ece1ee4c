// The towns: what stands there when, and that there is room for everybody.
#include "data/rooms/world.h"
#include "frame/transition.h"
#include "player.h"
#include "state/save.h"
#include "story/life.h"
#include "town/buildings.h"

#include <gtest/gtest.h>

namespace {

using town::Building, town::obj_Building, town::obj_CityEscobros_01, town::obj_Home, town::obj_Structure;
using At = town::Spot;

// Who stands on each spot, in the order of town::Spot.
constexpr const char* folk[] = {
    "d583_idle",   "d29_idle",  "d584_idle", "d31_idle",      "d19_idle",        "d36_idle",  "d587_idle",
    "d246_idle",   "d241_idle", "d79_idle",  "d2_idle",       "d216_idle",       "d229_idle", "d41_idle",
    "d237_win",    "d280_win",  "d214_idle", "d571_idle",     "d215_idle",       "d233_idle", "d226_fly",
    "d288_sleep",  "d11_idle",  "d244_idle", "d30_idle",      "spr_Maelis_idle", "d7_idle",   "d280_idle",
    "d586_idle",   "d402_idle", "d579_idle", "d100_idle_NPC",

    "d583_idle_B", "d252_idle", "d125_idle", "d227_idle",     "spr_Maelis_idle", "d606_idle", "d52_idle",
    "d350_idle",   "d37_idle",  "d602_idle", "d608_idle",     "d609_idle",       "d82_idle",  "d604_idle",
    "d45_idle",    "d33_idle",  "d605_idle", "d88_idle",      "d32_idle",        "d610_idle", "d565_idle",
    "d564_idle",   "d447_idle", "d612_idle", "d613_idle",     "d614_idle",       "d616_idle", "d239_idle",
    "d585_idleB",  "d149_idle", "d617_idle", "d615_idle",     "d603_idle",       "d619_idle", "d600_zen",
    "d38_idle",    "d247_idle", "d570_idle", "d179_idle",     "d620_idle",       "d433_idle", "d630_idle",
    "d574_idle",   "d631_idle", "d632_idle", "d373_idle",     "d103_idle",       "d642_idle", "d13_idle",
    "d217_idle",   "d290_idle", "d51_idle",  "d112_bored",    "d676_idle",       "d675_idle", "d708_idle",
    "d122_idle",   "d222_idle", "d902_idle", "d613_idle",     "d614_drunk",      "d682_idle", "b86_atk04",
    "d221_idle",   "d766_idle",
};
static_assert(std::size(folk) == size_t(At::CaughtFish));

struct Visitor : Player {
  Visitor() { save->quest_finished[1] = save->quest_finished[17] = true; } // no scene waits in either town
  void visit(const Room& room)
  {
    waitUntil([] { return !exists<obj_Transition>(); });
    stage->scene().persistent = false;
    RoomTransition(Curtain::Menu, room);
    waitUntil([] { return !exists<obj_Transition>(); });
  }
};

obj_Building& building(Building which)
{
  for (obj_Building& one : all<obj_Building>())
    if (one.row->building == which) return one;
  throw std::runtime_error("it is not in this town");
}

int homesBuilt()
{
  int built = 0;
  for (const obj_Home& home : all<obj_Home>()) built += home.isBuilt();
  return built;
}

TEST(Towns, buildingsStandFromTheirStepOrOnceTheQuestIsClosed)
{
  struct Case {
    Building building;
    int quest, step;
  };
  using enum Building;
  constexpr Case cases[] = {
      {Armory, 43, 1},          {Bakery, 28, 4},      {BeautySalon, 27, 6},       {BombShop, 40, 2},
      {BurgerStand, 31, 5},     {Catedral, 59, 3},    {Construction_Site, 72, 4}, {Restaurant, 29, 6},
      {HuntShop, 39, 3},        {FruitMarket, 32, 3}, {Crafting_House01, 7, 3},   {Farm_House, 6, 3},
      {Crafting_House02, 20, 2}};
  Visitor player;
  for (const Case& c : cases) {
    save->quest[c.quest] = c.step - 0.5;
    EXPECT_FALSE(stands(c.building)) << c.quest;
    save->quest[c.quest] = c.step;
    EXPECT_TRUE(stands(c.building)) << c.quest;
    save->quest[c.quest] = 0, save->quest_finished[c.quest] = true;
    EXPECT_TRUE(stands(c.building)) << c.quest;
  }
}

TEST(Towns, aBuildingWaitsForItsSceneAndThenShowsItsLevel)
{
  Visitor player;
  save->BuildingLevel[int(Business::Cardboard)] = 2;
  player.visit(room_LogIn_Village);
  obj_Building& corner = building(Building::Crafting_House01);
  save->quest[7] = 3;
  player.wait(5);
  EXPECT_FALSE(corner.isBuilt());
  town::raise(Building::Crafting_House01);
  EXPECT_EQ(corner.frame, 2);
}

TEST(Towns, everyUpgradeChangesTheLookOfOneBuilding)
{
  for (const BusinessRow& business : businesses()) {
    auto row = std::ranges::find(town::buildings(), business.business, &town::BuildingRow::business);
    ASSERT_NE(row, town::buildings().end()) << business.title;
    const Sprite& look = art::buildingPicture(row->look, true).sprite;
    for (int level = 2; level <= business.topLevel(); level++)
      EXPECT_NE(look.picture(level).image.pixels, look.picture(level == 2 ? 0 : level - 1).image.pixels) << row->look;
  }
}

TEST(Towns, theCityIsWreckedAndRisesWithItsPeople)
{
  Visitor player;
  save->quest_finished[17] = false;
  player.visit(room_Server_City);
  EXPECT_EQ(std::pair(homesBuilt(), int(count<obj_CityEscobros_01>())), std::pair(18, 0)) << "before the giant";
  save->quest_finished[17] = true;
  for (auto [people, towers] : {std::pair{1, 0}, {20, 9}, {34, 17}, {36, 18}}) {
    save->City_NPC_count = people;
    player.visit(room_Server_City);
    EXPECT_EQ(homesBuilt(), towers) << people;
  }
  EXPECT_EQ(count<obj_CityEscobros_01>(), 38);
  save->escombros = 35;
  player.wait();
  EXPECT_EQ(count<obj_CityEscobros_01>(), 35);
  for (const obj_CityEscobros_01& pile : all<obj_CityEscobros_01>()) EXPECT_LE(pile.ID, 35);
}

struct Listener : Kind<Listener> {
  int taps = 0;
  void onRelease(Pointer) override { taps++; }
};

TEST(Towns, aTapOnAHouseGoesToItsKeeperUnlessSomebodyStandsInFront)
{
  Visitor player;
  save->quest[4] = 1;
  player.visit(room_LogIn_Village);
  for (story::Actor& resident : all<story::Actor>()) resident.remove();
  auto place = [](double x, double y) -> Listener& {
    auto& one = create<Listener>(x, y);
    one.sprite = story::pictureCalled("d36_idle");
    return one;
  };
  obj_Building& store = building(Building::ToolStore);
  Listener& keeper = place(pointOf(At::Paizeth).x, pointOf(At::Paizeth).y);
  auto tapDoor = [&] { player.tap(store.x - stage->scene().view.x, store.y - 14 - stage->scene().view.y); };
  tapDoor();
  EXPECT_EQ(keeper.taps, 1);
  Listener& customer = place(store.x, store.y + 4);
  tapDoor();
  EXPECT_EQ(std::pair(keeper.taps, customer.taps), std::pair(1, 1));
}

Box trunkOf(At spot)
{
  const Sprite& look = *story::pictureCalled(folk[size_t(spot)]);
  town::Point at = pointOf(spot);
  double behind = look.origin.x - look.body.left, ahead = look.body.right - look.origin.x;
  if (at.facesLeft) std::swap(behind, ahead);
  return {at.x - behind, at.y - look.origin.y + look.body.top, at.x + ahead, at.y};
}

// Something in front is drawn over so much of it.
double shareHidden(Box trunk, const Instance& thing)
{
  if (thing.y < trunk.bottom || std::abs(thing.x - trunk.left) > 200 || thing.y > trunk.bottom + 150) return 0;
  int hidden = 0, whole = 0;
  for (double y = trunk.top; y < trunk.bottom; y += 2)
    for (double x = trunk.left; x < trunk.right; x += 2, whole++)
      hidden += thing.sprite->isDrawnAt(thing.frame, x - thing.x, y - thing.y);
  return double(hidden) / whole;
}

TEST(Towns, everybodyStandsFreeAndInSight)
{
  Visitor player;
  for (int quest = 1; quest < 100; quest++) save->quest_finished[quest] = true;
  for (int& level : save->BuildingLevel) level = 4;
  save->NPC_count = save->City_NPC_count = 42;
  for (const Room* room : {&room_LogIn_Village, &room_Server_City}) {
    player.visit(*room);
    for (size_t i = 0; i < std::size(folk); i++) {
      town::Point at = pointOf(At(i));
      if (&at.room != room) continue;
      SCOPED_TRACE(folk[i]);
      EXPECT_FALSE(isBlocked(feetAt(at.x, at.y)));
      EXPECT_EQ(isWater(at.x, at.y), At(i) == At::Bygev);
      Box trunk = trunkOf(At(i));
      for (const obj_Prop& prop : all<obj_Prop>()) EXPECT_LT(shareHidden(trunk, prop), 0.05) << prop.x << "," << prop.y;
      for (const auto& pile : all<obj_CityEscobros_01>()) EXPECT_LT(shareHidden(trunk, pile), 0.05) << pile.ID;
      for (size_t other = 0; other < i; other++) {
        bool isTheSame = std::string_view(folk[i]) == folk[other];
        EXPECT_FALSE(!isTheSame && &pointOf(At(other)).room == room && trunk.overlaps(trunkOf(At(other))))
            << folk[other];
      }
    }
  }
  EXPECT_TRUE(isWater(pointOf(At::CaughtFish).x, pointOf(At::CaughtFish).y));
}

}
