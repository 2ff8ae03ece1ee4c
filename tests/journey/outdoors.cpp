/*
 * Collects finds, catches fish and throws gear by taps and drags, as a player would. Places on the
 * land are turned into places in the view close to each gesture, since the view moves. Fishing
 * first picks a broad stretch of water, then uses bait from the bag or taps a ripple. Whether a
 * catch or a throw succeeded is read from the save.
 */
#include "journey/outdoors.h"

#include "data/sounds/battle.h"
#include "frame/popups.h"
#include "journey/ways.h"
#include "world/land.h"
#include "world/map.h"
#include "world/ripples.h"
#include "world/wild_finds.h"
#include "world/wild_gear.h"
#include "world/wild_taps.h"

namespace journey {

namespace {

// A tap may have met somebody else, too.
void tapAndSee(Instance& thing)
{
  tap(thing);
  attend(decline);
  if (Popup::top()) closeWindows();
}

// The open water with the most of it around.
std::optional<::Spot> bestWater()
{
  // Water is probed on a grid of 24, and 20 to either side must be wet as well, so narrow strips
  // drop out. The winner has the most such points within 90; without water there is no answer.
  constexpr double apart = 24;
  std::vector<::Spot> waters;
  for (double y = apart; y < stage->scene().height; y += apart)
    for (double x = apart; x < stage->scene().width; x += apart)
      if (isWater(x, y) && isWater(x - 20, y) && isWater(x + 20, y)) waters.push_back({x, y});
  auto around = [&](::Spot spot) {
    return std::ranges::count_if(waters,
                                 [&](::Spot other) { return std::hypot(other.x - spot.x, other.y - spot.y) < 90; });
  };
  return waters.empty() ? std::nullopt : std::optional(std::ranges::max(waters, {}, around));
}

void dropGear(const std::function<Spot()>& goal) { drag(*person->player().spotOf(*oldest<obj_Hunt_Gear>()), goal); }

void angle(int bait, ::Spot pool)
{
  takeInHand(bait);
  dropGear([&] { return inView(pool.x, pool.y); });
  if (!waitUntil([] { return audio->isPlaying(snd_water); })) throw Stuck("No fish bites");
  tap(inView(pool.x, pool.y));
  attend(decline);
}

}

void pickUpFinds()
{
  const Room& map = stage->room();
  // The finds are noted once, by references that turn null when a find is gone. Each is tapped
  // once at most, so one that stays on the ground cannot hold up the loop, and whatever appears
  // later is left.
  std::vector<Ref<obj_Wild_Item>> finds;
  for (obj_Wild_Item& find : all<obj_Wild_Item>()) finds.emplace_back(find);
  while (isIn(map)) {
    std::erase_if(finds, [](const Ref<obj_Wild_Item>& find) { return !find; });
    if (finds.empty()) return;
    auto next = std::ranges::min_element(finds, {}, [](const Ref<obj_Wild_Item>& find) {
      Spot spot = inView(find->x, find->y);
      return std::hypot(spot.x - viewWidth / 2, spot.y - viewHeight / 2);
    });
    tapAndSee(**next);
    finds.erase(next);
  }
}

void catchFish(const Room& water, Tackle tackle, const std::function<bool()>& isEnough, long until)
{
  goTo(water);
  // The search reads the room on the stage, so it has to follow the arrival. Without water the
  // loop below does not start.
  const std::optional<::Spot> pool = bestWater();
  auto isClear = [] { // or the tap would start a fight
    const auto* ripple = oldest<obj_Ripple>();
    const obj_Vekk_HUNT* swimmer = ripple ? creatureAt(ripple->x, ripple->y, netSize) : nullptr;
    return ripple && !(swimmer && swimmer->selected);
  };
  auto isBaitInBag = [=](const Item& item) {
    return tackle == Tackle::HookIfAny && item.hunt.fishing && save->Mitem[item.id];
  };
  while (pool && isIn(water) && !isEnough() && now() < until) {
    lookAt(pool->x, pool->y);
    if (auto bait = std::ranges::find_if(allItems(), isBaitInBag); bait != allItems().end()) angle(bait->id, *pool);
    else if (waitUntil(isClear, minute)) tapAndSee(*oldest<obj_Ripple>());
    else throw Stuck("The water does not ripple");
  }
}

Result fish(const Room& water, int catches)
{
  if (!canGoTo(water)) return {"the way to " + std::string(findMap(water)->name)};
  // With 40 caught so far and 10 asked for, the goal is 50; whoever stops at 47 reports "3 more
  // fish".
  const int goal = save->PeixesPescados + catches;
  catchFish(
      water, Tackle::Hands, [&] { return save->PeixesPescados >= goal; }, now() + longestErrand);
  return {save->PeixesPescados >= goal ? "" : std::to_string(goal - save->PeixesPescados) + " more fish"};
}

Result searchRipple()
{
  bool ripplesHere = !seen("obj_Ripple_Maker").empty();
  return fish(ripplesHere ? stage->room() : *maps().front().room, 1);
}

void takeInHand(int gear)
{
  const int slot = gearSlotOf(*findItem(gear));
  // The save and the gear on the screen have to agree, or the window is opened to choose again.
  if (save->HuntGear[slot] == gear && oldest<obj_Hunt_Gear>()->slot == slot) return;
  tap(*oldest<obj_Hunt_Gear>());
  if (!Popup::top() && !tryToPush("Change")) return; // a bug may take the floor away meanwhile
  if (!tryToPush(gearName(slot))) return;
  for (obj_Cell& cell : all<obj_Cell>())
    if (cell.picture && cell.pictureFrame == gear) {
      tap(cell);
      break;
    }
  tryToPush("Done");
}

bool throwGear(int item, Instance& at)
{
  // The target may vanish while the gear is changed or dragged, hence the reference that can turn
  // null. A drag already begun then ends at the last known place. The throw counts if the bag
  // holds fewer afterwards.
  const Ref<Instance> target(&at);
  const int before = save->Mitem[item];
  if (before == 0) return false;
  takeInHand(item);
  if (target) lookAt(target->x, target->y);
  think();
  if (!target) return false;
  Spot last = inView(target->x, target->y);
  dropGear([&] { return last = target ? person->player().spotOf(*target).value_or(last) : last; });
  return save->Mitem[item] < before;
}

}
