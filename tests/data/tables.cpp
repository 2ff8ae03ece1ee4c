// Every reference between the tables of species, items, evolutions and sources must lead somewhere.
#include "battle/behaviours/moves.h"
#include "data/eggs.h"
#include "data/evolutions.h"
#include "data/items.h"
#include "data/leaders.h"
#include "data/outfits.h"
#include "data/sources.h"
#include "player.h"
#include "stage/room.h"
#include "state/save.h"
#include "town/deals.h"
#include "world/dungeon/dungeons.h"
#include "world/map.h"

#include <algorithm>
#include <gtest/gtest.h>
#include <map>
#include <set>

namespace {

std::string label(const Species& s) { return std::to_string(s.id.number()) + " " + std::string(s.name); }
std::string label(const Item& i) { return std::to_string(i.id) + " " + std::string(i.name); }

void expectItem(int id, std::string_view who) { EXPECT_TRUE(findItem(id)) << who << " names item " << id; }
void expectSpecies(Id id, std::string_view who)
{
  const Species* species = findSpecies(id);
  EXPECT_TRUE(species && species->id == id) << who << " names species " << id.number();
}

TEST(Tables, FormsWithoutARowAreTheirWholeSpecies)
{
  EXPECT_EQ(findSpecies(3.1)->id, Id(3.1));
  EXPECT_EQ(findSpecies(3.7)->id, Id(3));
  EXPECT_EQ(findSpecies(148), nullptr);
}

TEST(Tables, SkinsChangePicturesAndManners)
{
  const Species &form = *findSpecies(657.1), &black = *findSpecies(4);
  EXPECT_EQ(pictureName(form, "walk"), "d657_walk_M");
  EXPECT_EQ(pictureName(black, "idle"), "d4_idle");
  EXPECT_EQ(pictureName(inSkin(black, 3), "idle"), "b4_idle");
  EXPECT_EQ(inSkin(black, 2).pet.kickFrame, 6);
  EXPECT_EQ(pictureName(inSkin(black, 9), "idle"), "d4_idle");
  for (const Species& s : allSpecies()) {
    EXPECT_TRUE(s.voice >= 1 && s.voice <= 81) << label(s);
    EXPECT_TRUE(s.wild.absentFrom.empty() || Room::find(s.wild.absentFrom)) << label(s);
  }
}

TEST(Tables, EveryLookThatHasMovesCanBeWorn)
{
  for (auto [species, skin] : battle::allFighters()) {
    bool isOnOffer = std::ranges::any_of(
        allOutfits(), [&](const Outfit& outfit) { return outfit.species == species && outfit.skin == skin; });
    EXPECT_TRUE(skin == 1 || (hasSkin(species, skin) && isOnOffer)) << species.number() << " with skin " << skin;
  }
}

TEST(Tables, EvolutionsLeadToSomebodyWithinReach)
{
  for (const Evolution& e : allEvolutions()) {
    std::string who = "evolution of " + std::to_string(e.from.whole());
    expectSpecies(e.from, who);
    expectSpecies(e.into, who);
    EXPECT_NE(e.from, e.into) << who;
    if (e.item) expectItem(e.item, who);
    for (const Evolution::Points& p : e.points) EXPECT_EQ(p.family == Family::None, p.least == 0) << who;
  }
  EXPECT_EQ(evolutionsOf(3.1).size(), 5u);

  for (const Fusion& f : allFusions()) {
    std::string who = "fusion into " + std::to_string(f.into.whole());
    expectSpecies(f.into, who);
    expectItem(f.chip, who);
    EXPECT_GE(f.materials.size(), 2u) << who;
    for (Id id : f.materials) expectSpecies(id, who);
  }
}

TEST(Tables, WhoeverLivesSomewhereHasARow)
{
  for (const MapRow& map : maps()) {
    for (const SpawnGroup& group : map.wild)
      for (Id id : group.species) expectSpecies(id, map.name);
    if (map.guardian.level) expectSpecies(map.guardian.species, map.name);
  }
  for (const Dungeon& dungeon : dungeons()) {
    for (const Dungeon::Band& band : dungeon.bands)
      for (Id id : band.species) expectSpecies(id, dungeon.name);
    for (const Dweller& boss : dungeon.bosses) expectSpecies(boss.species, dungeon.name);
  }
}

TEST(Tables, EveryCreatureCanBeHad)
{
  std::set<Id> had{337, 364, 366, 766, 778, 782}; // great opponents who give their data; only in the hatcheries
  had.insert(std::begin(wanderers), std::end(wanderers));
  for (const MapRow& map : maps())
    for (const SpawnGroup& group : map.wild) had.insert(group.species.begin(), group.species.end());
  for (const Dungeon& dungeon : dungeons()) {
    for (const Dungeon::Band& band : dungeon.bands) had.insert(band.species.begin(), band.species.end());
    for (const Dweller& boss : dungeon.bosses) had.insert(boss.species);
    had.insert(dungeon.trader);
  }
  for (const LeaderSkill& skill : allLeaderSkills())
    if (!skill.visits.empty()) had.insert(skill.species);
  for (const Species& s : allSpecies())
    if (s.egg != Family::None || s.stage == Growth::Baby2) had.insert(s.id); // the hatcheries of dungeons have them
  for (const Item& item : allItems())
    if (const Egg* egg = item.use.egg != Id() ? findEgg(item.use.egg) : nullptr) had.insert(egg->only);
  for (const Evolution& e : allEvolutions()) had.insert(e.into);
  for (const Fusion& f : allFusions()) had.insert(f.into);
  for (const Armour& armour : allArmours()) had.insert(armour.forms.begin(), armour.forms.end());
  for (const Species& s : allSpecies()) EXPECT_TRUE(!s.inBook || had.contains(s.id)) << "nobody ever gets " << label(s);
}

TEST(Tables, ItemsAreWhereTheyBelong)
{
  std::map<std::string, const Item*> taken;
  auto take = [&](std::string place, const Item& item) {
    auto [there, isNew] = taken.emplace(place, &item);
    EXPECT_TRUE(isNew) << place << " holds " << label(*there->second) << " and " << label(item);
  };
  for (const Item& item : allItems()) {
    take("name " + std::string(item.name), item);
    if (item.page != ItemPage::None)
      take("page " + std::to_string(int(item.page)) + " place " + std::to_string(item.place), item);
    if (item.home[0]) take("shelf " + std::to_string(item.home[0]) + ", " + std::to_string(item.home[1]), item);
    if (item.huntFrame >= 0) take("hunting frame " + std::to_string(item.huntFrame), item);
    if (item.decoFrame >= 0) take("decoration frame " + std::to_string(item.decoFrame), item);
    EXPECT_LE(item.description.size(), 90u) << label(item);
    for (Id form : item.held.evolves)
      if (form != Id()) expectSpecies(form, label(item));
  }
  for (ItemPage page : {ItemPage::PowerUps, ItemPage::SpecialFood, ItemPage::Equipment})
    for (int place = 1; place <= std::ranges::count(allItems(), page, &Item::page); place++)
      EXPECT_TRUE(taken.contains("page " + std::to_string(int(page)) + " place " + std::to_string(place)))
          << "a gap on page " << int(page) << ", place " << place;
}

// What all sources together give, checked on the way.
std::set<int> givenItems(bool fromGrowingShelves = true)
{
  std::set<int> given;
  auto add = [&](int item, std::string_view who) {
    expectItem(item, who);
    given.insert(item);
  };
  for (int item : firstItems) add(item, "the start");
  for (int item : {floorDrop, glitchDrop, challengePrize, letterGift, diggerFind, dungeonCharm}) add(item, "an event");
  for (int item : {256, 9, 196, 259, 343, 576, 353, 574, 629}) add(item, "a quest"); // build/explore tells which
  for (int item : homeShelf()) add(item, "the home shop");
  for (int item : coreShelf()) add(item, "the core shop");
  for (const Gift& gift : restStopGifts()) add(gift.item, "a rest stop");
  for (int n = 0; n <= 208; n++) {
    std::string number = std::to_string(n);
    for (const ShelfItem& goods : shelfOfStore(n))
      if (fromGrowingShelves || goods.level == 1) add(goods.item, "store " + number);
    for (const ShelfItem& goods : shelfOfStation(n))
      if (fromGrowingShelves) add(goods.item, "station " + number);
    for (int item : shelfOfMerchant(n)) add(item, "merchant " + number);
    for (const Gift& gift : giftsOfResident(n)) add(gift.item, "resident " + number);
    for (Id dungeon : {Id(n), Id(n + 0.5)}) {
      for (int item : chestItems(dungeon)) add(item, "a chest in dungeon " + number);
      for (const Gift& gift : chestPrizes(dungeon)) add(gift.item, "the prize of dungeon " + number);
      for (Gathering kind : {Gathering::Liquid, Gathering::Metal, Gathering::Stone, Gathering::Wood})
        for (int tier = 1; tier <= 4; tier++)
          for (int item : gatheredIn(dungeon, kind, tier)) add(item, "a spot in dungeon " + number);
    }
  }
  for (auto kind : {ExpeditionKind::Logging, ExpeditionKind::Quarry, ExpeditionKind::Diving, ExpeditionKind::Loot})
    for (int slot = 1; slot <= 6; slot++)
      for (int item : expeditionFinds(kind, slot)) add(item, "an expedition");
  for (const Drop& drop : specialDrops()) {
    for (int item : drop.items) add(item, "a drop");
    for (Id id : drop.species) expectSpecies(id, "a drop");
  }
  for (Id grade : {Id(1), Id(2), Id(3), Id(3.5), Id(4)}) {
    const RivalCard& card = *findRivalCard(grade);
    add(card.card, "a rival");
    for (const RivalCard::Band& band : card.bands)
      for (int item : band.items) add(item, "a rival");
    EXPECT_EQ(std::rbegin(card.bands)->upTo, 100);
  }
  for (std::string_view place : placesWithFinds()) {
    EXPECT_TRUE(Room::find(place) || place.starts_with("dungeon ")) << "there is no " << place;
    for (auto finds : {pickUpsIn(place), fishIn(place)})
      for (const Find& find : finds) add(find.item, place);
  }
  return given;
}

TEST(Tables, EveryItemComesFromSomewhere)
{
  std::set<int> given = givenItems();
  given.insert(61); // whoever hatches from it does so in dungeons
  for (const Item& item : allItems()) EXPECT_TRUE(given.contains(item.id)) << "nothing gives " << label(item);
}

// Nothing asks, however far round, for what only it would bring.
TEST(Tables, EveryRecipeAndUpgradeCanBeReached)
{
  Player player;
  std::set<int> had = givenItems(false);
  for (const BusinessRow& row : businesses()) row.quest.close();
  std::vector<std::string> waiting;
  for (int round = 0; round < 20; round++) {
    waiting.clear();
    for (const StoreRow& store : allStores())
      for (const Offer& offer : offersOf(store, store.trade)) {
        if (offer.state != Offer::Open) continue;
        if (!std::ranges::all_of(offer.materials, [&](auto need) { return had.contains(need.item); }))
          waiting.push_back(offer.name);
        else if (offer.trade == Trade::Building) save->BuildingLevel[offer.number]++;
        else if (offer.isItem()) had.insert(offer.number);
      }
  }
  EXPECT_EQ(waiting, std::vector<std::string>());
  EXPECT_TRUE(had.contains(leaderEssence));
}

TEST(Tables, RecipesAskForOtherItems)
{
  for (int station = 0; station <= 50; station++)
    for (const ShelfItem& goods : shelfOfStation(station)) {
      for (const Recipe::Material& material : findRecipe(goods.item)->materials) {
        expectItem(material.item, "a recipe");
        EXPECT_NE(material.item, goods.item);
      }
    }
  EXPECT_EQ(findRecipe(1), nullptr);
}

TEST(Tables, WhateverBuildsSaysSo)
{
  std::set<int> needed, said;
  for (const BusinessRow& business : businesses())
    for (const Upgrade& upgrade : business.upgrades)
      for (const Recipe::Material& material : upgrade.materials) needed.insert(material.item);
  for (const Item& item : allItems())
    if (item.builds) said.insert(item.id);
  EXPECT_EQ(said, needed);
}

TEST(Tables, DropsFitTheirOpponents)
{
  auto dropped = [](Id opponent, Growth stage, int level) {
    std::vector<int> items;
    for (const Drop& drop : specialDrops())
      if (drop.fits(opponent, stage, level)) items.push_back(*drop.items.begin());
    return items;
  };
  EXPECT_EQ(dropped(28, Growth::Baby2, 25), (std::vector{334, 1, 83}));
  EXPECT_EQ(dropped(49.1, Growth::Champion, 19), std::vector<int>());
  EXPECT_EQ(dropped(2, Growth::Champion, 50), std::vector{337});
}

}
