// Food, medicine, broom and rest; and the things of the bag.
#include "belongings/item_room.h"
#include "data/rooms/belongings.h"
#include "journey/partner.h"
#include "journey/ways.h"
#include "pet/dropping.h"
#include "pet/hud.h"
#include "pet/pet.h"
#include "state/item_use.h"

namespace journey {

namespace {

constexpr int meat = 1, bigMeat = 2, bandage = 3, pill = 4;
constexpr double peckish = 45;

bool isWell() { return partner().machucado == 0 && partner().doente < care::sick && partner().fome < care::hungry; }
double health() { return partner().hp / partner().maxhp; }

// From the shelf, and from the shop if need be. False when there is none to be had.
bool give(int item, int buysAtOnce)
{
  if (save->Mitem[item] == 0 && !buyAtHome(item, buysAtOnce)) return false;
  goHome();
  int before = save->Mitem[item];
  tap(*shelfButton(item));
  bool isTaken = waitUntil([&] { return save->Mitem[item] < before; }, 20 * second);
  wait(2 * second);
  return isTaken;
}

bool feed()
{
  for (const Item& food : allItems())
    if (food.home[0] && food.use.hunger < 0 && food.id != partner().HatedFood && save->Mitem[food.id] > 5)
      return give(food.id, 0);
  return give(save->Money > 5000 ? bigMeat : meat, 5);
}

void tidyUp()
{
  if (!exists<obj_Coco>() || save->Mitem[cleaningItem] == 0) return;
  tap(*shelfButton(cleaningItem));
  waitUntil([] { return !exists<obj_Coco>(); }, 10 * second);
}

void chooseInBag(int item)
{
  constexpr int perPage = 70;
  if (isIn(room_Inventory)) goTo(room_Database); // it opens on its first page
  goTo(room_Inventory);
  std::vector<int> items = itemsCarried();
  int place = int(std::ranges::find(items, item) - items.begin());
  if (place == int(items.size())) throw Stuck(std::string(findItem(item)->name) + " is not in the bag");
  for (int page = 0; page < place / perPage; page++) push(art::toRight);
  push("obj_Item_Cell", place % perPage);
}

}

bool isFit() { return partner().isCreature() && isWell() && health() > 0.45; }

void recover()
{
  if (partner().isCreature() && isWell() && health() > 0.95) return;
  goHome();
  while (partner().isEgg()) tap(*oldest<obj_Vekk>()), attend();
  tidyUp();
  if (partner().doente >= care::sick) give(pill, 1);
  if (partner().machucado > 0) give(bandage, 3);
  while (partner().fome > peckish && feed()) continue;
  goHome();
  while (partner().Bored > care::bored / 2 || health() < 1) {
    if (partner().Bored > care::bored / 2) push("Play");
    else if (partner().Friendship < 100) tap(*oldest<obj_Vekk>());
    wait(3 * second);
    attend();
    if (!isIn(room_MainRoom) || !partner().isCreature()) return recover();
    tidyUp();
  }
}

void use(int item)
{
  chooseInBag(item);
  push("Use");
}

void giveToHold(int item)
{
  if (partner().HeldItem == item) return;
  chooseInBag(item);
  push("Hold");
}

void feast()
{
  for (const Item& item : allItems())
    if (item.fight.percent != BaseStats() && save->Mitem[item.id] > 0 && whyNot(item, partner()).empty()) use(item.id);
}

bool equipBest()
{
  auto worth = [](int item) {
    const BaseStats adds = findItem(item) ? findItem(item)->held.adds : BaseStats();
    return adds.hp + adds.attack + adds.specialAttack + adds.defence + adds.specialDefence;
  };
  int best = std::ranges::max(save->inventory, {}, worth);
  if (!partner().isCreature() || worth(best) <= worth(partner().HeldItem)) return false;
  giveToHold(best);
  return true;
}

}
