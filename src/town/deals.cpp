/*
 * Turns the tables of stores, items, leader skills and businesses into offers, and carries out a
 * deal on the save. offersOf picks the builder for a trade; the window then passes an offer to
 * lackFor to learn what is missing and to strike to close the deal. strike asks lackFor again
 * itself, takes the materials, hands over the goods and takes the price last, so that a full bag
 * can be undone by restoring the bag alone. Offers are copies: strike updates the one it is given,
 * while others made earlier keep their old state.
 */
#include "town/deals.h"

#include "art/text/writing.h"
#include "data/items.h"
#include "data/leaders.h"
#include "stage/chance.h"
#include "state/discovery.h"
#include "state/growth.h"
#include "state/inventory.h"
#include "state/save.h"
#include "state/storage.h"

#include <cmath>

namespace {

constexpr size_t wanderingGoods = 10;
// The first three goods are the ones shown on the rug, and the draw in stockOf spares them.
constexpr int wanderingStock = 5, goodsOnRug = 3;

// A store without a business stays at level 1, so goods of a higher level never reach its shelf.
int levelOf(const StoreRow& store) { return store.business ? levelOf(*store.business) : 1; }

std::span<const ShelfItem> shelfOf(const StoreRow& store)
{
  return store.trade == Trade::Crafting ? shelfOfStation(store.number) : shelfOfStore(store.number);
}

// The price is rounded to a whole number, halves upwards: 25 at a factor of 1.5 costs 38. What
// lies on a crafting shelf must have a recipe, since the result of findRecipe is used unchecked.
Offer offerOf(Trade trade, const ShelfItem& goods)
{
  const Item& item = *findItem(goods.item);
  Offer offer{trade, item.id, std::string(item.name), int(std::lround(item.price * goods.priceFactor))};
  if (trade == Trade::Crafting) {
    const auto& materials = findRecipe(item.id)->materials;
    // The stock stays at its default of 1, so crafting is done one piece at a time. lackFor relies
    // on this when it compares materials.
    offer.materials = {std::begin(materials), std::end(materials)};
  } else {
    offer.stock = trade == Trade::Wandering ? wanderingStock : Offer::plenty;
  }
  return offer;
}

// Goods of the shelf wait for the level of the store; those of the merchant are added after them
// whatever the level.
std::vector<Offer> goodsOf(const StoreRow& store, Trade trade)
{
  std::vector<Offer> offers;
  for (const ShelfItem& goods : shelfOf(store))
    if (goods.level <= levelOf(store)) offers.push_back(offerOf(trade, goods));
  for (int item : shelfOfMerchant(store.number)) offers.push_back(offerOf(trade, {item}));
  return offers;
}

std::vector<Offer> stockOf(const StoreRow& store)
{
  // With 14 goods, four are struck out at random from index 3 on, which leaves ten in their old
  // order.
  std::vector<Offer> offers = goodsOf(store, Trade::Wandering);
  while (offers.size() > wanderingGoods) offers.erase(offers.begin() + randomWhole(goodsOnRug, int(offers.size()) - 1));
  return offers;
}

std::vector<Offer> skillsOf(const StoreRow& store)
{
  std::vector<Offer> offers;
  for (int level = 1; level <= levelOf(store); level++) // as everywhere, an upgrade adds rows at the end
    for (const LeaderSkill& skill : allLeaderSkills())
      if (const LeaderRecipe& recipe = skill.recipe; recipe.stationLevel == level)
        offers.push_back({.trade = Trade::Leaders,
                          .number = skill.id,
                          .name = std::string(skill.name),
                          .price = recipe.essence,
                          .materials = {{recipe.material1, recipe.count1}, {recipe.material2, recipe.count2}},
                          .state = save->LeadSkillUnlocked[skill.id] ? Offer::Gone : Offer::Open});
  return offers;
}

Offer upgradeOf(const BusinessRow& row)
{
  Offer offer{Trade::Building, int(row.business), "???"};
  auto level = [&](int number) { return number == row.topLevel() ? "LvMAX" : "Lv" + std::to_string(number); };
  int now = levelOf(row.business);
  const Upgrade* next = nextUpgrade(row.business);
  offer.state = !isUnlocked(row.business) ? Offer::Locked : next ? Offer::Open : Offer::Gone;
  if (offer.state == Offer::Locked) return offer;
  // Bedrock Quarry at level 3 reads "Bedrock Quarry - (Lv3 > LvMAX)", and at level 4 "Bedrock
  // Quarry - (LvMAX)".
  offer.name = std::string(row.title) + " - (" + level(now) + (next ? " > " + level(now + 1) : "") + ")";
  if (next) offer.price = next->price, offer.materials = next->materials;
  return offer;
}

// Gives "a", "a and b" or "a, b and c", and an empty string for an empty list.
std::string listed(const std::vector<std::string>& things)
{
  std::string words;
  for (size_t i = 0; i < things.size(); i++)
    words += (i == 0 ? "" : i + 1 < things.size() ? ", " : " and ") + things[i];
  return words;
}

void take(int item, int count)
{
  for (; count > 0; count--) scr_item_remove(item);
}

void drawTraits(const LeaderSkill& skill)
{
  // Needs a donor, which lackFor has made sure of; donorFor would give slot 0 otherwise.
  Creature& donor = save->slot[donorFor(skill.id)];
  become(donor, *findSpecies(skill.recipe.becomes));
  recompute(donor);
  discover(donor.vekk, Discovery::Registered);
  save->LeadSkillUnlocked[skill.id] = 1;
}

// Only items can fail. Some of them may be in the bag by then, and strike takes them out again.
bool receive(const Offer& offer, int amount)
{
  if (offer.trade == Trade::Leaders) drawTraits(*findLeaderSkill(offer.number));
  else if (offer.trade == Trade::Building) save->BuildingLevel[offer.number] = levelOf(Business(offer.number)) + 1;
  else
    for (; amount > 0; amount--)
      if (!scr_itempick(offer.number)) return false;
  return true;
}

}

std::vector<Offer> offersOf(const StoreRow& store, Trade trade)
{
  if (trade == Trade::Leaders) return skillsOf(store);
  if (trade == Trade::Wandering) return stockOf(store);
  if (trade != Trade::Building) return goodsOf(store, trade);
  std::vector<Offer> offers;
  for (const BusinessRow& row : businesses()) offers.push_back(upgradeOf(row));
  return offers;
}

std::vector<int> itemsOnRug(const StoreRow& store)
{
  // Reads the goods before the random draw, so the rug agrees with the first three that stockOf
  // keeps.
  std::vector<int> items;
  for (const Offer& offer : goodsOf(store, Trade::Wandering))
    if (items.size() < goodsOnRug) items.push_back(offer.number);
  return items;
}

std::vector<int> itemsAddedAt(Business business, int level)
{
  std::vector<int> items;
  auto store = std::ranges::find(allStores(), std::optional(business), &StoreRow::business);
  if (store != allStores().end())
    for (const ShelfItem& goods : shelfOf(*store))
      if (goods.level == level) items.push_back(goods.item);
  return items;
}

double purseFor(Trade trade) { return trade == Trade::Leaders ? save->Mitem[leaderEssence] : save->Money; }

int donorFor(int leaderSkill)
{
  Id species = findLeaderSkill(leaderSkill)->species;
  return leastMissed([=](int slot) { return save->slot[slot].vekk == species; });
}

Lack lackFor(const Offer& offer, int amount)
{
  auto some = [](long count, int item) { return art::grouped(count) + " " + std::string(findItem(item)->name); };
  bool isSkill = offer.trade == Trade::Leaders;
  // Rounded up, because Money can hold fractions: with 99.5 for a price of 100 the gap is 1 Bit,
  // not 0.
  if (long gap = long(std::ceil(double(offer.price) * amount - purseFor(offer.trade))); gap > 0)
    return {Lack::Price, isSkill ? some(gap, leaderEssence) : art::grouped(gap) + (gap == 1 ? " Bit" : " Bits")};
  std::vector<std::string> missing;
  // The counts aren't multiplied by the amount, which holds as long as offers with materials have
  // a stock of 1.
  for (auto [item, count] : offer.materials)
    if (save->Mitem[item] < count) missing.push_back(some(count - save->Mitem[item], item));
  if (isSkill && !donorFor(offer.number))
    missing.push_back("the Leader " + std::string(findSpecies(findLeaderSkill(offer.number)->species)->name));
  return {missing.empty() ? Lack::Nothing : Lack::Materials, listed(missing)};
}

bool strike(Offer& offer, int amount)
{
  if (offer.state != Offer::Open || amount < 1 || amount > offer.stock || lackFor(offer, amount).what) return false;
  // Money needs no copy, as it is paid only after the goods have been received.
  auto bag = std::pair(save->Mitem, save->inventory);
  for (auto [item, count] : offer.materials) take(item, count); // first, since that may free a cell
  if (!receive(offer, amount)) {
    std::tie(save->Mitem, save->inventory) = bag;
    return false;
  }
  if (offer.trade == Trade::Leaders) take(leaderEssence, offer.price);
  else save->Money -= double(offer.price) * amount;
  if (offer.trade == Trade::Wandering) offer.stock -= amount;
  // A building is done after one level; the offer for the next one comes from a new call of
  // offersOf.
  if (offer.stock == 0 || !offer.isItem()) offer.state = Offer::Gone;
  return true;
}
