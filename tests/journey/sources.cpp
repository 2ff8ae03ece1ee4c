/*
 * Estimates in minutes how long each source would take to fill the bag with an item, and follows
 * the quickest. Ways asks the shops, towns, merchants, maps, expeditions and dungeons in turn and
 * keeps the best estimate together with a function that carries it out. fetch runs that function
 * for one trip, looks into the bag and estimates again until the need is met or time is up.
 * Crafting closes a circle: its materials are needs of their own, estimated by further Ways and
 * brought by fetch. The rates are rough guesses, good enough to compare sources.
 */
#include "journey/sources.h"

#include "journey/expeditions.h"
#include "journey/outdoors.h"
#include "journey/partner.h"
#include "journey/shopping.h"
#include "journey/ways.h"
#include "world/dungeon/dungeons.h"
#include "world/map.h"

namespace journey {

namespace {

// Infinity carries through sums: a recipe with one material that cannot be had stays infinite, and
// consider turns it down, as it is not less than infinity.
constexpr double never = std::numeric_limits<double>::infinity();
constexpr double minutesOfTrip = 0.5; // to anywhere

struct Need {
  int item, count; // in the bag, in the end
  int depth = 0; // of recipes

  int missing() const { return std::max(0, count - save->Mitem[item]); }
  bool isMet() const { return missing() == 0; }
};

struct Way {
  double minutes = never;
  // It runs after the Ways that made it is gone, so it must not refer to that object. This is why
  // the captures copy the need.
  std::function<void(long until)> go = nullptr; // for one visit, purchase or run
};

class Ways {
public:
  explicit Ways(Need need) : need(need) {}
  Way best();

private:
  void consider(double minutes, std::function<void(long until)> go);
  void atHome();
  void inTowns();
  void byCrafting(const StoreRow&, const Offer&);
  void onRugs();
  void onMaps();
  void fromOpponents(const MapRow&);
  void byExpeditions();
  void inDungeons();

  const Need need;
  Way quickest;
};

Result fetch(Need need, long until)
{
  // The best way is chosen afresh for each trip, since money, level and bag have changed. A round
  // in which no time passed ends the loop; the next would find the same state and do the same.
  for (long before = -1; !need.isMet() && now() < until && now() > before;) {
    before = now();
    if (Way way = Ways(need).best(); way.go) way.go(until);
  }
  return {need.isMet() ? "" : std::to_string(need.missing()) + " more " + std::string(findItem(need.item)->name)};
}

// At level 10 the rate is 500 Bits a minute, so a lack of 1000 takes two minutes. With enough
// money it is 0.
double minutesToEarn(double bits) { return std::max(0., bits - save->Money) / (100 + 40 * partner().level); }

double shareOf(int item, std::span<const int> items)
{
  return items.empty() ? 0 : double(std::ranges::count(items, item)) / double(items.size());
}

double shareOf(int item, std::span<const Find> finds)
{
  double own = 0, all = 0;
  for (const Find& find : finds) all += find.weight, own += find.item == item ? find.weight : 0;
  // Weights of 3 out of 12 give 0.25. The test also keeps an empty list from dividing 0 by 0.
  return own > 0 ? own / all : 0;
}

Way Ways::best()
{
  if (need.isMet()) return {0};
  // At equal minutes the earlier source wins. The shops come before the rugs because onRugs skips
  // its search when something quicker is already known.
  atHome();
  inTowns();
  onRugs();
  onMaps();
  byExpeditions();
  inDungeons();
  return quickest;
}

void Ways::consider(double minutes, std::function<void(long until)> go)
{
  if (minutes < quickest.minutes) quickest = {minutes, std::move(go)};
}

void Ways::atHome()
{
  const double total = double(findItem(need.item)->price) * need.missing();
  if (shareOf(need.item, homeShelf()) > 0)
    consider(minutesOfTrip / 2 + minutesToEarn(total), [need = need, total](long) {
      if (earn(total)) buyAtHome(need.item, need.missing());
    });
  // Nothing on this way earns cores, so they have to be at hand already.
  if (shareOf(need.item, coreShelf()) > 0 && save->VekkCore >= total)
    consider(minutesOfTrip, [need = need](long) { buyAtHome(need.item, need.missing()); });
}

void buyInTown(int store, Need need, double total)
{
  if (earn(total) && visitStore(store)) takeOffer(need.item, need.missing());
  closeWindows();
}

void Ways::inTowns()
{
  for (const StoreRow* store : openStores())
    for (const Offer& offer : offersOf(*store, store->trade)) {
      if (!offer.isItem() || offer.number != need.item) continue;
      const double total = double(offer.price) * need.missing();
      if (offer.trade == Trade::Crafting) byCrafting(*store, offer);
      else
        consider(minutesOfTrip + minutesToEarn(total),
                 [=, need = need](long) { buyInTown(store->number, need, total); });
    }
}

void Ways::byCrafting(const StoreRow& station, const Offer& offer)
{
  constexpr int deepest = 3;
  // Materials may be crafted in their turn, down to this depth. Without the limit, recipes that
  // need each other would recurse without end.
  if (need.depth == deepest) return;
  const double total = double(offer.price) * need.missing();
  double minutes = minutesOfTrip + minutesToEarn(total);
  std::vector<Need> materials;
  for (auto [item, count] : offer.materials) {
    // Three missing at two pieces each call for six in the bag.
    materials.push_back({item, count * need.missing(), need.depth + 1});
    minutes += Ways(materials.back()).best().minutes;
  }
  consider(minutes, [=, need = need, store = station.number](long until) {
    // The materials come first; if one cannot be had in time, the station is not visited at all.
    for (Need material : materials)
      if (!fetch(material, until)) return;
    buyInTown(store, need, total);
  });
}

void Ways::onRugs()
{
  constexpr double minutesToMeet = 8, stock = 5, kindsOnRug = 10;
  for (const StoreRow& store : allStores()) {
    std::vector<int> goods(shelfOfMerchant(store.number).begin(), shelfOfMerchant(store.number).end());
    for (const ShelfItem& good : shelfOfStore(store.number)) goods.push_back(good.item);
    // A meeting costs at least eight minutes, so anything quicker settles the matter before
    // roundOf has to try its draws on the maps.
    if (shareOf(need.item, goods) == 0 || quickest.minutes < minutesToMeet || !roundOf(store.number)) continue;
    // Twelve missing are three purchases of up to five. With 30 kinds of goods a rug shows about a
    // third of them, which makes nine meetings, or 72 minutes.
    const double meetings = std::ceil(need.missing() / stock) * std::max(1., double(goods.size()) / kindsOnRug);
    const double total = double(findItem(need.item)->price) * need.missing();
    consider(meetings * minutesToMeet + minutesToEarn(total), [=, need = need, merchant = store.number](long until) {
      if (earn(total) && callAtRug(merchant, until)) takeOffer(need.item, need.missing());
      closeWindows();
    });
  }
}

void Ways::onMaps()
{
  constexpr double findsPerMinute = 14, fishPerMinute = 8;
  for (const MapRow& map : maps()) {
    if (!map.isHunted() || !canGoTo(*map.room)) continue;
    const Room& room = *map.room;
    // A share of 0.25 makes 3.5 a minute, so seven pieces take two minutes and the trip. One visit
    // sweeps the map once, then fetch decides anew.
    if (double share = shareOf(need.item, pickUpsIn(room.name)); share > 0)
      consider(minutesOfTrip + need.missing() / (share * findsPerMinute), [&room](long) {
        if (isIn(room)) goHome(); // others lie there next time
        goTo(room);
        pickUpFinds();
      });
    if (double share = shareOf(need.item, fishIn(room.name)); share > 0)
      consider(minutesOfTrip + need.missing() / (share * fishPerMinute), [&room, need = need](long until) {
        catchFish(
            room, Tackle::HookIfAny, [&] { return need.isMet(); }, until);
      });
    fromOpponents(map);
  }
}

void Ways::fromOpponents(const MapRow& map)
{
  constexpr double fightsPerMinute = 2;
  for (const Drop& drop : specialDrops()) {
    // A drop of 10 percent that is this item one time in five has odds of 0.02; at two fights a
    // minute, one piece takes 25 minutes.
    const double odds = drop.percent / 100. * shareOf(need.item, drop.items);
    for (const SpawnGroup& group : map.wild) {
      auto leavesIt = [&](Id species) { return drop.fits(species, findSpecies(species)->stage, group.levels.least); };
      // The partner has to be ready for the strongest of the group, while the drop is judged by
      // its lowest level.
      if (odds <= 0 || !isReadyFor(group.levels.most) || std::ranges::none_of(group.species, leavesIt)) continue;
      consider(minutesOfTrip + need.missing() / (odds * fightsPerMinute), [&map, leavesIt, need = need](long until) {
        huntOn(
            *map.room, int(until - now()), [&] { return need.isMet(); }, leavesIt);
      });
    }
  }
}

// Others do the work, so the time counts for little.
void Ways::byExpeditions()
{
  constexpr double usualAmounts[] = {5.5, 3.6, 2.3, 1.2, 0.5, 0.2}, weightOfWaiting = 0.25;
  for (ExpeditionKind kind : allExpeditions) {
    double brought = 0;
    // The amounts belong to the slots 1 to 6 in this order, and for Loot each counts as one at
    // most. If a trip brings 2, five missing pieces need three trips; at an hour each, these weigh
    // 45 minutes.
    for (int slot = 1; double amount : usualAmounts)
      brought += shareOf(need.item, expeditionFinds(kind, slot++)) *
                 (kind == ExpeditionKind::Loot ? std::min(amount, 1.) : amount);
    if (brought == 0 || !isUnlocked(businessOf(kind))) continue;
    consider(std::ceil(need.missing() / brought) * durationOf(kind) / minute * weightOfWaiting, [kind](long) {
      // An expedition under way is left alone. The round then takes no time, which ends the loop
      // in fetch.
      if (progressOf(kind) != Progress::Running && earn(feeOf(kind))) tend(kind, 0);
    });
  }
}

double foundOnEachFloor(int item, Id dungeon)
{
  constexpr double chests = 0.6, gatheredOfEachKind = 1, oddsOfTiers[] = {0.5, 0.3, 0.15, 0.05};
  // A share of 0.2 in the chests and of 0.1 in the lowest tier of wood gives 0.12 + 0.05 = 0.17 a
  // floor.
  double found = chests * shareOf(item, chestItems(dungeon));
  for (Gathering kind : {Gathering::Liquid, Gathering::Metal, Gathering::Stone, Gathering::Wood})
    for (int tier = 1; double odds : oddsOfTiers)
      found += gatheredOfEachKind * odds * shareOf(item, gatheredIn(dungeon, kind, tier++));
  return found;
}

void Ways::inDungeons()
{
  constexpr double minutesOnFloor = 2;
  for (const Dungeon& dungeon : dungeons()) {
    if (dungeon.bosses.empty() || !canEnter(dungeon) || partner().level < levelFor(dungeon.ID)) continue;
    // Ten floors at 0.2 each bring 1.8, as one floor is not counted. Five missing pieces then need
    // three runs of 20 minutes.
    double found = (dungeon.floors - 1) * foundOnEachFloor(need.item, dungeon.ID) + (need.item == dungeonCharm ? 2 : 0);
    for (const Gift& prize : chestPrizes(dungeon.ID))
      if (prize.item == need.item) found += double(prize.count) / double(chestPrizes(dungeon.ID).size());
    if (found > 0)
      consider(std::ceil(need.missing() / found) * dungeon.floors * minutesOnFloor,
               [ID = dungeon.ID](long) { std::ignore = clear(ID); });
  }
}

}

// This only estimates: nobody moves and nothing is bought. It is 0 when the bag already holds
// enough.
double minutesFor(int item, int count) { return Ways({item, count}).best().minutes; }

Result obtain(int item, int count) { return fetch({item, count}, now() + longestErrand); }

}
