/*
 * Buys at three kinds of counters by working their windows with taps and keys. For a town store
 * the keeper is found by the place where he stands and talked to until the window opens; for a
 * merchant a likely map is entered again and again until he has come. Either way the window is
 * then open and takeOffer does the buying, while the shops at home have a path of their own.
 * Amounts are cut down to what the purse allows before anything is pressed.
 */
#include "journey/shopping.h"

#include "data/rooms/town.h"
#include "journey/partner.h"
#include "journey/ways.h"
#include "town/merchants.h"
#include "town/store.h"
#include "town/store_window.h"

namespace journey {

namespace {

using namespace quests;
using enum town::Spot;

// clang-format off
constexpr struct Counter {
  // A store handed to visitStore needs a row here, since its keeper's place is looked up in this
  // table.
  int store;
  town::Spot spot;
  Quest opensAfter;
} counters[] = {
    {5, Plyvop, emporium}, {7, Paizeth, firstStore}, {8, Traendant, shyBuilder}, {9, Taswane, meatFarm},
    {11, Sotrant, runawayFruit}, {12, Jybun, hungryAndAngry}, {13, Deathane, fifthOfStrength}, {14, Jurquyx, tooBusy},
    {17, Shuzrant, cooksSpark}, {18, Lourkith, threeFish}, {19, Faixtun, onlyTheStrong}, {20, Hadaxdar, luresMoveIn},
    {21, Quykrire, vainChef}, {22, Kraivkith, theNurse}, {23, Lunketh, oldDebt}, {24, Vorhire, gotALight},
    {25, Pliodrova, fineMushrooms}, {26, Quyzrire, missingIngredient}, {29, Testhun, fruitMarket},
    {30, Hokryx, brothersSecret}, {31, Bredrurk, lostArmour}, {32, Jiovwish, neverAsked}, {33, Wainful, blackPearl},
    {34, Greatul, soberByDay}, {35, Krolful, notSuspicious}, {36, Krabish, falseNews}, {37, Wybina, cleanStones},
    {leaderStation, Baekbax, twentyLemons}, {39, Hailzost, bakeryComesHome}, {40, Peaksuvbis, afraidOfTheCity},
    {41, Krioxwina, holyRod}, {constructionSite, Hopova, builderWhoGaveUp}, {46, ShaebekAtNest, shaebeksEggs},
    {47, HeajiraAtNest, heajirasEggs},
};
// clang-format on

bool standsAt(const story::Where& where, town::Spot spot)
{
  // Rooms are compared by address and coordinates exactly, so somebody who lives a little beside
  // the spot does not count as its keeper.
  const town::Point point = town::pointOf(spot);
  return &where.room == &point.room && where.x == point.x && where.y == point.y;
}

void hitAgainAndAgain(Key key, int times)
{
  for (; times > 0; times--) hitKey(key), wait(2);
}

// Of the nine places in the draw of a map. The draw is made with dice of one's own.
double oddsOf(int merchant, const MapRow& map)
{
  constexpr int draws = 20;
  // These dice replace the current ones until the function returns, which leaves the game's own
  // luck untouched. A merchant who takes 30 places in the 20 draws has odds of 1.5.
  Chance dice(1);
  Current<Chance>::Use use(dice);
  double places = 0;
  for (int draw = 0; draw < draws; draw++) places += double(std::ranges::count(merchantsOf(map), merchant));
  return places / draws;
}

}

bool buyAtHome(int item, int count)
{
  const Item& good = *findItem(item);
  std::span<const int> shelf = good.forCores ? coreShelf() : homeShelf();
  auto place = std::ranges::find(shelf, item);
  if (place == shelf.end()) return false;
  // With 250 Bits and a price of 100, two are bought even if five were asked for. The count in the
  // window starts at one, so two need a single tap on the arrow.
  count = std::min({count, Offer::plenty, int((good.forCores ? save->VekkCore : save->Money) / good.price)});
  if (count < 1) return false;
  const int before = save->Mitem[item];
  goTo(good.forCores ? room_Loja_Core : room_Loja);
  push("obj_Good", int(place - shelf.begin()));
  const Spot more = *person->player().spotOf(*buttonSaying(art::toRight));
  for (think(); count > 1; count--) tapAtOnce(more), wait(2);
  push("Buy");
  return save->Mitem[item] > before;
}

story::Actor* whoStandsAt(town::Spot spot)
{
  constexpr double near = 20;
  const town::Point point = town::pointOf(spot);
  goTo(point.room);
  // The walk to the town may end elsewhere, so the room is checked again for each candidate.
  for (story::Actor& one : all<story::Actor>())
    if (isIn(point.room) && std::hypot(one.x - point.x, one.y - point.y) < near && one.awaitsTap()) return &one;
  return nullptr;
}

std::vector<const StoreRow*> openStores()
{
  std::vector<const StoreRow*> open;
  const std::vector<const story::Place*> there = whoIsThere();
  for (const Counter& counter : counters) {
    auto keepsIt = [&](const story::Place* place) { return standsAt(place->where, counter.spot); };
    if (counter.opensAfter.isClosed() && std::ranges::any_of(there, keepsIt)) open.push_back(findStore(counter.store));
  }
  return open;
}

bool visitStore(int store)
{
  constexpr int talks = 3; // a keeper may have news first
  const town::Spot spot = std::ranges::find(counters, store, &Counter::store)->spot;
  closeWindows();
  for (int talk = 0; talk < talks && !isStoreOpen(); talk++)
    if (story::Actor* keeper = whoStandsAt(spot)) talkTo(*keeper);
  return isStoreOpen();
}

bool takeOffer(int number, int count)
{
  const Ref<obj_Store_HUD> window(oldest<obj_Store_HUD>());
  const auto offer = std::ranges::find(window->offers, number, &Offer::number);
  if (offer == window->offers.end()) return false;
  int taken = 0;
  // The window is tested before the offer, because the offers belong to it and are gone when it
  // closes.
  while (taken < count && window && offer->state == Offer::Open && !lackFor(*offer, 1).what) {
    // Ten wanted, five in stock and money for three make an amount of three. A price of 0 is
    // divided by as if it were 1.
    int amount = std::min({count - taken, offer->stock, int(purseFor(offer->trade) / std::max(1, offer->price))});
    for (size_t rows = 0; window->chosen() != &*offer; rows++) {
      // Two passes through the list are granted before the search for the row is given up; a
      // window that ignores the keys would otherwise hold the loop for ever.
      if (rows > 2 * window->offers.size()) throw Stuck(offer->name + " cannot be chosen");
      hitAgainAndAgain(window->chosen() > &*offer ? Key::Up : Key::Down, 1);
    }
    hitAgainAndAgain(Key::Right, amount - 1);
    think();
    hitKey(Key::Enter);
    attend();
    // Counts what was ordered, and at least one, so the loop comes to an end even if a purchase
    // brings nothing.
    taken += std::max(amount, 1);
  }
  return taken > 0;
}

const MapRow* roundOf(int merchant)
{
  const MapRow* best = nullptr;
  // Starting from 0 with a strict comparison leaves out maps where the merchant did not turn up in
  // the trial draws. Of equal maps the first one stays.
  double highest = 0;
  for (const MapRow& map : maps())
    if (double odds = map.isHunted() && isOpen(map) ? oddsOf(merchant, map) : 0; odds > highest)
      best = &map, highest = odds;
  return best;
}

// One merchant comes soon after each arrival, the next only minutes later: so it pays to come anew.
bool callAtRug(int merchant, long until)
{
  // The deadline is looked at between visits, so a visit that has begun may run past it.
  for (const MapRow* map = roundOf(merchant); map && now() < until;) {
    if (isIn(*map->room)) goHome();
    goTo(*map->room);
    pickUpFinds();
    waitUntil([] { return exists<obj_Vendedor>(); }, obj_Wild_Seller_Spawner::firstAfter + 5 * second);
    for (int taps = 0; taps < 5 && exists<obj_Vendedor>() && oldest<obj_Vendedor>()->ID == merchant; taps++) {
      tap(*oldest<obj_Vendedor>());
      attend(decline);
      if (isStoreOpen()) return true;
    }
  }
  return false;
}

Result meetMerchant(int number)
{
  if (!callAtRug(number, now() + longestErrand))
    return {"a meeting with " + std::string(findStore(number)->keeper.name)};
  closeWindows();
  return {};
}

Result buyWholeRug(int merchant, int ofEach)
{
  auto missing = [&](int item) { return std::max(0, ofEach - save->Mitem[item]); };
  double bits = 0;
  // The whole sum is earned before the meeting, as earning leads away from the rug. With five
  // wanted of each and two in the bag, three are paid for; an item that is complete counts 0, and
  // takeOffer then buys none.
  for (int item : shelfOfMerchant(merchant)) bits += missing(item) * findItem(item)->price;
  if (Result earned = earn(bits); !earned) return earned;
  if (!callAtRug(merchant, now() + longestErrand))
    return {"a meeting with " + std::string(findStore(merchant)->keeper.name)};
  for (int item : shelfOfMerchant(merchant)) takeOffer(item, missing(item));
  closeWindows();
  return {std::ranges::any_of(shelfOfMerchant(merchant), missing) ? "the rest of a merchant's goods" : ""};
}

}
