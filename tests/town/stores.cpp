#include "data/leaders.h"
#include "data/rooms/world.h"
#include "frame/dialogue.h"
#include "player.h"
#include "state/growth.h"
#include "state/inventory.h"
#include "state/quests.h"
#include "state/session.h"
#include "story/actor.h"
#include "story/patterns.h"
#include "town/buildings.h"
#include "town/leader_effect.h"
#include "town/merchants.h"
#include "town/store.h"
#include "town/store_window.h"
#include "world/place.h"
#include "world/wild.h"
#include "world/wild_finds.h"

#include <gtest/gtest.h>
#include <numeric>
#include <set>

namespace {

const Room room_Market = define<room_Market>({});

struct Customer : Player {
  explicit Customer(const Room& room = room_Market) : Player(room) { save->KeplarName = "Robin"; }

  std::vector<Line> read() // notices are tapped away
  {
    std::vector<Line> lines;
    if (auto* text = oldest<obj_Text>()) lines.push_back(text->line);
    for (obj_Text_Queued& queued : all<obj_Text_Queued>()) lines.push_back(queued.line);
    while (exists<obj_Text>()) tap(269, 2);
    wait(10);
    return lines;
  }
  obj_Store_HUD& window() { return *oldest<obj_Store_HUD>(); }
  void tapRow(int row) { tap(300, 74 + 16 * row); }
  void confirm() { tap(430, 228); }
  std::vector<Line> leave()
  {
    tap<obj_Close_Shop>();
    return read();
  }
};

void give(int item, int count)
{
  for (; count > 0; count--) scr_itempick(item);
}

void own(int slot, Id species, int level)
{
  Creature& creature = save->slot[slot] = {};
  become(creature, *findSpecies(species));
  creature.level = level;
  recompute(creature);
}

void unlockBusinesses(int level)
{
  for (const BusinessRow& row : businesses()) {
    row.quest.close();
    save->BuildingLevel[int(row.business)] = std::min(level, row.topLevel());
  }
}

void emptyBag() { save->Mitem = {}, save->inventory = {}, save->Money = 0; }
int thingsInBag() { return std::accumulate(save->Mitem.begin(), save->Mitem.end(), 0); }

void fund(const Offer& offer, int by)
{
  if (offer.trade == Trade::Leaders) give(leaderEssence, by);
  else save->Money += by;
}

int howMuchOf(const Offer& offer)
{
  if (offer.isItem()) return save->Mitem[offer.number];
  return offer.trade == Trade::Leaders ? save->LeadSkillUnlocked[offer.number] : save->BuildingLevel[offer.number];
}

bool mentions(const std::vector<Line>& lines, std::string_view words)
{
  auto loud = [](unsigned char letter) { return std::toupper(letter); }; // some keepers shout
  return std::ranges::any_of(
      lines, [&](const Line& line) { return !std::ranges::search(line.message, words, {}, loud, loud).empty(); });
}

TEST(Stores, EachOneRefusesWhatIsShortAndDealsWhenNothingIs)
{
  Customer customer;
  for (const StoreRow& store : allStores()) {
    SCOPED_TRACE(store.number);
    emptyBag();
    unlockBusinesses(1);
    ASSERT_FALSE(offersOf(store, store.trade).empty()) << "its shelf is in data/sources.cpp";
    openStore(store.number);
    auto greeting = customer.read();
    ASSERT_FALSE(greeting.empty()) << "what its keeper says is in town/keeper_lines.inc";
    EXPECT_FALSE(mentions(greeting, "{"));
    customer.tapRow(0);
    ASSERT_TRUE(customer.window().chosen());
    const Offer offer = *customer.window().chosen();
    const int before = howMuchOf(offer);
    if (offer.trade == Trade::Leaders) own(1, findLeaderSkill(offer.number)->species, 5);

    fund(offer, offer.price - 1);
    customer.confirm();
    customer.draw(); // card, keeper and balloon
    EXPECT_EQ(exists<obj_Warning>(), offer.trade != Trade::Leaders);
    EXPECT_TRUE(mentions(customer.read(), offer.trade == Trade::Leaders ? "1 Leader Essence" : "1 Bit"))
        << "its keeper has no .noBits that says {lack}";
    EXPECT_EQ(purseFor(offer.trade), offer.price - 1);

    fund(offer, 1);
    for (auto [item, count] : offer.materials) give(item, count);
    if (!offer.materials.empty()) {
      int last = offer.materials.back().item, things = thingsInBag();
      scr_item_remove(last);
      customer.confirm();
      EXPECT_FALSE(exists<obj_Warning>());
      EXPECT_TRUE(mentions(customer.read(), "1 " + std::string(findItem(last)->name)))
          << "its keeper has no .noMaterials that says {lack}";
      give(last, 1);
      EXPECT_EQ(thingsInBag(), things);
      EXPECT_EQ(purseFor(offer.trade), offer.price);
    }
    EXPECT_EQ(howMuchOf(offer), before);

    customer.confirm();
    if (exists<obj_Warning_Yes_No>()) customer.accept();
    EXPECT_EQ(howMuchOf(offer), before + 1);
    EXPECT_EQ(purseFor(offer.trade), 0);
    EXPECT_EQ(thingsInBag(), offer.isItem());
    customer.waitUntil([] { return !exists<obj_Leader_Craft_FX>(); });
    EXPECT_FALSE((offer.trade == Trade::Building ? customer.read() : customer.leave()).empty());
    ASSERT_FALSE(isStoreOpen());
    EXPECT_FALSE(session->Chat || exists<Button>());
  }
}

TEST(Stores, EveryOfferOnEveryLevelTakesExactlyWhatItAsks)
{
  Customer customer;
  int upgrades = 0;
  for (int level = 1; level <= 4; level++)
    for (const StoreRow& store : allStores()) {
      if (level > 1 && !store.business && store.trade != Trade::Building) continue;
      unlockBusinesses(level);
      for (Offer& offer : offersOf(store, store.trade)) {
        if (offer.state != Offer::Open) continue;
        SCOPED_TRACE(offer.name);
        emptyBag();
        EXPECT_GT(offer.price, 0);
        int amount = std::min(offer.stock, 3), before = howMuchOf(offer);
        fund(offer, offer.price * amount);
        for (auto [item, count] : offer.materials) give(item, count);
        if (offer.trade == Trade::Leaders) own(1, findLeaderSkill(offer.number)->species, 5);
        ASSERT_TRUE(strike(offer, amount));
        EXPECT_EQ(howMuchOf(offer), before + amount);
        EXPECT_EQ(save->Money + thingsInBag(), offer.isItem() ? amount : 0);
        upgrades += offer.trade == Trade::Building;
      }
    }
  for (const BusinessRow& row : businesses()) upgrades -= int(row.upgrades.size());
  EXPECT_EQ(upgrades, 0) << "some were left out, or sold twice";
  EXPECT_EQ(std::ranges::count(save->LeadSkillUnlocked, 1), allLeaderSkills().size());
}

TEST(Stores, NothingIsPaidForWhatFindsNoRoom)
{
  Customer customer;
  Offer offer = offersOf(*findStore(9), Trade::Selling).front();
  save->Money = 5000;
  for (int cell = 1; cell < maxItems; cell++) save->inventory[cell] = cell + 1;
  EXPECT_FALSE(strike(offer, 2)); // the first one would take the last cell
  EXPECT_EQ(save->Money, 5000);
  EXPECT_EQ(thingsInBag() + save->inventory[0], 0);
}

TEST(Stores, UpgradesLengthenShelves)
{
  Customer customer;
  for (const StoreRow& store : allStores()) {
    if (!store.business) continue;
    for (size_t level = 1, before = 0; level <= size_t(rowOf(*store.business).topLevel()); level++) {
      save->BuildingLevel[int(*store.business)] = int(level);
      size_t offers = offersOf(store, store.trade).size();
      EXPECT_GT(offers, std::exchange(before, offers)) << store.number << " on level " << level;
    }
  }
}

TEST(Stores, OnlyBusinessesThatCanGrowAreChosen)
{
  Customer customer;
  quests::woodcutter.close(), quests::stuckInSand.close();
  save->BuildingLevel[int(Business::Logging)] = 4;
  save->BuildingLevel[int(Business::Loot)] = 3;
  int upgrades = 0;
  openUpgrades([&](Business business) { upgrades += business == Business::Loot; });
  customer.read();
  EXPECT_EQ(customer.window().offers[0].name, "Timberstrike Logging - (LvMAX)");
  EXPECT_EQ(customer.window().offers[1].name, "???");
  customer.tapRow(0), customer.tapRow(1);
  EXPECT_FALSE(customer.window().chosen());
  customer.tap(Key::Down);
  ASSERT_TRUE(customer.window().chosen());
  const Offer offer = *customer.window().chosen();
  EXPECT_EQ(offer.name, "Gernova Expeditions - (Lv3 > LvMAX)");
  save->Money = offer.price;
  for (auto [item, count] : offer.materials) give(item, count);
  customer.tap(Key::Enter);
  EXPECT_EQ(upgrades, 1);
  EXPECT_EQ(levelOf(Business::Loot), 4);
  EXPECT_TRUE(oldest<obj_Text>()->visible);
}

TEST(Stores, TheEngineerBuildsBehindACurtainAndIsThereAgain)
{
  Customer customer;
  quests::littleAdmirer.close(), quests::builderWhoGaveUp.close();
  unlockBusinesses(1);
  stage->enter(room_Server_City);
  customer.wait();
  for (story::Actor& resident : all<story::Actor>()) resident.remove();
  const story::Place place{constructionSite, story::Vendor, town::Spot::Hopova, story::vendor};
  const story::Other engineer(&place.arrive());
  story::lookAt(engineer.x(), engineer.y());
  auto building = [](town::Building which) -> town::obj_Building& {
    for (town::obj_Building& one : all<town::obj_Building>())
      if (one.row->building == which) return one;
    throw std::runtime_error("it is not in this town");
  };
  const town::obj_Building& armory = building(town::Building::Armory);
  customer.wait(130); // an achievement's banner hangs there

  for (Business business : {Business::Equipment, Business::Logging, Business::Equipment}) { // one is in the village
    SCOPED_TRACE(rowOf(business).title);
    const double frameBefore = armory.frame;
    customer.wait(10);
    customer.tap(building(town::Building::Construction_Site));
    ASSERT_TRUE(isStoreOpen());
    customer.read();
    do customer.tap(Key::Down);
    while (customer.window().chosen()->number != int(business));
    fund(*customer.window().chosen(), customer.window().chosen()->price);
    for (auto [item, count] : customer.window().chosen()->materials) give(item, count);
    customer.confirm();
    EXPECT_EQ(mentions(customer.read(), "Log-In Village"), business == Business::Logging);
    EXPECT_TRUE(exists<obj_Transition>() && !engineer.find()->awaitsTap());
    EXPECT_EQ(armory.frame, frameBefore);
    ASSERT_TRUE(customer.waitUntil([&] { return engineer.find()->awaitsTap(); }));
    EXPECT_EQ(armory.frame, levelOf(Business::Equipment));
  }
}

TEST(Stores, KeysBuyAndTheRoomBehindHoldsStill)
{
  Customer customer(room_DinaPlains);
  save->Money = 100'000;
  openStore(9);
  openStore(11);
  EXPECT_EQ(count<obj_Store_HUD>(), 1);
  customer.read();
  double viewY = stage->scene().view.y;
  const int second = customer.window().offers[1].number;
  customer.tap(20, 18); // where the way back is
  for (Key key : {Key::Down, Key::Left, Key::Down, Key::Right, Key::Right, Key::Enter}) customer.tap(key);
  EXPECT_EQ(save->Mitem[second], 3);
  EXPECT_FALSE(customer.window().chosen());
  EXPECT_EQ(stage->scene().view.y, viewY);

  customer.tapRow(0);
  customer.press(195, 226), customer.wait(400), customer.release(195, 226);
  EXPECT_EQ(customer.window().amountToBuy, 99);
  customer.tap(Key::Escape);
  EXPECT_TRUE(isStoreOpen() && exists<obj_Text>());
  EXPECT_TRUE(customer.waitUntil([&] { return customer.tap(Key::Escape), !isStoreOpen(); }, 9));
  EXPECT_FALSE(exists<obj_Transition>());
  EXPECT_TRUE(oldest<obj_Back_Button_VekkWorld>()->canBeTapped());
}

TEST(Stores, WaitUntilTheirKeeperIsHeardOut)
{
  Customer customer;
  openStore(stores::silks); // two lines
  customer.wait(40);
  customer.tapRow(1);
  customer.tap(Key::Down);
  customer.tap<obj_Close_Shop>();
  EXPECT_TRUE(exists<obj_Text>() && !exists<obj_Text_Queued>()) << "each tap has only read on";
  EXPECT_FALSE(customer.window().chosen());
  customer.read();
  ASSERT_TRUE(isStoreOpen());
  customer.tapRow(1);
  EXPECT_EQ(customer.window().chosen(), &customer.window().offers[1]);
}

TEST(Stores, TheKeeperShowsWhenATapGoesOn)
{
  Customer customer;
  const auto waitsForTap = [] { return oldest<obj_Store_Keeper>()->waitsForTap(); };
  openStore(stores::silks); // two lines
  EXPECT_TRUE(customer.waitUntil(waitsForTap, 300));
  customer.tap(269, 2);
  EXPECT_FALSE(waitsForTap()) << "in the middle of the next line";
  customer.read();
  customer.tap<obj_Close_Shop>();
  EXPECT_TRUE(customer.waitUntil(waitsForTap, 300));
  customer.wait(600);
  EXPECT_TRUE(isStoreOpen()) << "until the farewell is read";
}

TEST(Stores, OneTapTooManyAtAGoodbyeDoesNotOpenTheStoreAgain)
{
  Customer customer(room_Server_City);
  customer.wait();
  for (story::Actor& resident : all<story::Actor>()) resident.remove();
  const Scene::View& view = stage->scene().view;
  const story::Place place{stores::tools, story::Vendor, {room_Server_City, view.x + 269, view.y + 200}, story::vendor};
  const story::Other keeper(&place.arrive());
  customer.read();
  customer.wait(130); // an achievement's banner hangs there
  customer.tap(*keeper.find());
  ASSERT_TRUE(customer.waitUntil(isStoreOpen, 60));
  customer.read();
  customer.wait(40);
  customer.tap<obj_Close_Shop>();
  while (isStoreOpen()) customer.tap(269, 190), customer.wait(8);
  customer.tap(269, 190);
  EXPECT_FALSE(customer.waitUntil(isStoreOpen, 60));
  customer.tap(269, 190);
  EXPECT_TRUE(customer.waitUntil(isStoreOpen, 60)) << "whoever comes back is welcome";
}

TEST(Stores, TheLowestLeaderGivesItsTraitsAfterAQuestion)
{
  Customer customer;
  openStore(leaderStation);
  customer.read();
  customer.tapRow(0);
  const Offer offer = *customer.window().chosen();
  const LeaderSkill& skill = *findLeaderSkill(offer.number);
  fund(offer, offer.price);
  for (auto [item, count] : offer.materials) give(item, count);
  customer.confirm();
  EXPECT_TRUE(mentions(customer.read(), findSpecies(skill.species)->name));

  own(1, skill.species, 40), own(70, skill.species, 12);
  save->slot[70].VekkName = "Pip", save->slot[70].atkTRAIN = 9;
  customer.confirm(), customer.wait(6);
  customer.tap(320, 178); // no
  EXPECT_FALSE(save->LeadSkillUnlocked[skill.id]);
  customer.confirm(), customer.accept();
  const Creature& donor = save->slot[70];
  EXPECT_EQ(std::tuple(donor.vekk, donor.VekkName, donor.level, donor.atkTRAIN),
            std::tuple(skill.recipe.becomes, "Pip", 12, 9));
  EXPECT_EQ(save->slot[1].vekk, skill.species);
  customer.draw();
  EXPECT_TRUE(customer.leave().empty()); // not while the effect plays
  customer.waitUntil([] { return !exists<obj_Leader_Craft_FX>(); });
  customer.tapRow(0);
  EXPECT_FALSE(customer.window().chosen());
}

TEST(Keepers, FourFarewellsMoveAStoryOnOnce)
{
  const struct {
    int store;
    size_t lines;
    std::vector<Action> needs;
    bool (*hasHappened)();
  } cases[] = {
      {1,
       8,
       {[] { quests::littleAdmirer.close(); }, [] { save->City_NPC_count = 6; }},
       [] { return quests::bakeryComesHome.isAt(1); }},
      {2, 6, {[] { quests::badGirls.close(); }, [] { give(101, 1); }}, [] { return save->SkinUnlocked[1]; }},
      {5, 7, {[] { quests::littleAdmirer.close(); }}, [] { return quests::emporium.isAt(1); }},
      {20, 7, {[] { quests::threeFish.close(); }}, [] { return quests::luresMoveIn.isClosed(); }},
  };
  for (const auto& [store, lines, needs, hasHappened] : cases)
    for (size_t leftOut = 0; leftOut <= needs.size(); leftOut++) {
      SCOPED_TRACE(std::to_string(store) + " without need " + std::to_string(leftOut));
      Customer customer;
      save->City_NPC_count = 5;
      for (int silk = 92; silk <= 101; silk++) give(silk, silk < 101 ? 5 : 4);
      for (size_t need = 0; need < needs.size(); need++)
        if (need != leftOut) needs[need]();
      bool isDue = leftOut == needs.size();
      Amb_Close_Menu(store);
      EXPECT_EQ(hasHappened(), isDue);
      EXPECT_EQ(customer.read().size(), isDue ? lines : 1);
      Amb_Close_Menu(store);
      EXPECT_EQ(customer.read().size(), 1u);
    }
}

TEST(Merchants, OneComesSellsItsStockAndMovesOn)
{
  Customer customer(room_DinaPlains);
  save->Money = 100'000;
  EXPECT_FALSE(customer.waitUntil([] { return exists<obj_Vendedor>(); }, 890));
  ASSERT_TRUE(customer.waitUntil([] { return exists<obj_Vendedor>(); }, 60));
  for (obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>()) creature.remove(); // they would take the tap
  ASSERT_TRUE(customer.tap<obj_Vendedor>());
  ASSERT_TRUE(isStoreOpen());
  customer.read();
  EXPECT_LE(customer.window().offers.size(), 10u);
  Offer& offer = customer.window().offers[0];
  for (Key key : {Key::Down, Key::Right, Key::Enter}) customer.tap(key);
  EXPECT_FALSE(strike(offer, 4));
  for (Key key : {Key::Down, Key::Left, Key::Enter}) customer.tap(key); // never less than one
  EXPECT_EQ(save->Mitem[offer.number], 3);
  for (Key key : {Key::Down, Key::Right, Key::Right, Key::Enter}) customer.tap(key); // nor more than are left
  EXPECT_EQ(save->Mitem[offer.number], 5);
  customer.tapRow(0);
  EXPECT_FALSE(customer.window().chosen());
  customer.leave();
  EXPECT_FALSE(exists<obj_Vendedor>());
  EXPECT_NEAR(oldest<obj_Wild_Seller_Spawner>()->comes, 9000, 20);
}

TEST(Merchants, LetTheLastWordsOfATalkSinkIn)
{
  Customer customer(room_DinaPlains);
  guideSays("Goodbye, then.");
  oldest<obj_Wild_Seller_Spawner>()->comes = 1;
  customer.wait(60);
  oldest<obj_Text>()->remove();
  EXPECT_FALSE(customer.waitUntil([] { return exists<obj_Vendedor>(); }, 300));
  EXPECT_TRUE(customer.waitUntil([] { return exists<obj_Vendedor>(); }, 120));
}

TEST(Merchants, MakeRoomForWhoeverTheStoryBrings)
{
  Customer customer(room_DinaPlains);
  oldest<obj_Wild_Seller_Spawner>()->comes = 1;
  ASSERT_TRUE(customer.waitUntil([] { return exists<obj_Vendedor>(); }, 100));
  const obj_Vendedor& merchant = *oldest<obj_Vendedor>();
  story::createActor(story::Role::Giver, 900, merchant.x + 20, merchant.y).sprite = story::pictureCalled("d33_idle");
  customer.wait(2);
  EXPECT_FALSE(exists<obj_Vendedor>());
}

TEST(Merchants, FindAPlaceOnEveryHuntingGround)
{
  for (const MapRow& map : maps()) {
    if (!map.isHunted()) continue;
    Customer customer(*map.room);
    customer.read();
    oldest<obj_Wild_Seller_Spawner>()->comes = 1;
    for (double y = 80; y < stage->scene().height; y += 200)
      for (double x = 80; x < stage->scene().width; x += 200) create<obj_Wild_Item>(x, y).ID = 14;
    ASSERT_TRUE(customer.waitUntil([] { return exists<obj_Vendedor>(); }, 100)) << map.name;
    const obj_Vendedor& merchant = *oldest<obj_Vendedor>();
    for (const obj_Wild_Item& find : all<obj_Wild_Item>())
      EXPECT_GT(find.gapTo(merchant.x, merchant.y), 36) << map.name << ": he sits on a find";
  }
}

TEST(Merchants, AllAreMetUntilTheySettleAndNewsComesSooner)
{
  Customer customer;
  auto met = [] {
    std::set<int> stores;
    for (const MapRow& map : maps())
      for (int visit = 0; visit < 5 && map.isHunted(); visit++)
        for (int store : merchantsOf(map)) stores.insert(store);
    return stores;
  };
  EXPECT_EQ(met(), (std::set{1, 2, 3, 4, 5, 6, 7, 20, 28, 42, 44, 45}));
  quests::littleAdmirer.close(), quests::threeFish.close();
  save->City_NPC_count = 6;
  auto ven = merchantsOf(*findMap(room_Snow_Land));
  for (int store : {1, 5, 20}) EXPECT_GE(std::ranges::count(ven, store), 2) << store;
  quests::firstStore.close(), quests::emporium.close(), quests::luresMoveIn.close();
  EXPECT_EQ(met(), (std::set{1, 2, 3, 4, 6, 28, 42, 44, 45}));
}

}
