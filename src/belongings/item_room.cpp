#include "belongings/item_room.h"

#include "belongings/creature_card.h"
#include "belongings/item_words.h"
#include "data/evolutions.h"
#include "data/pictures/icons.h"
#include "data/sounds/common.h"
#include "data/sounds/home.h"
#include "data/sources.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"
#include "state/item_use.h"
#include "state/save.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr int perRow = 10, rows = 7, perPage = perRow * rows;
constexpr art::Box shelf{14, 46, 286, 205}, card{306, 46, 226, 246};
constexpr art::Box receiver{card.x + 8, card.y + 178, card.width - 16, 26};

struct obj_Item_Shelf : Kind<obj_Item_Shelf> {
  ItemRoom room;
  std::vector<int> items;
  int page = 0, chosen = 0; // the item

  obj_Item_Shelf() { pinned = true; }
  void refresh() { items = room.items(); }
  int at(int cell) const
  {
    size_t place = size_t(page * perPage + cell);
    return place < items.size() ? items[place] : 0;
  }
  int pages() const
  {
    auto last = std::find_if(items.rbegin(), items.rend(), [](int item) { return item != 0; });
    return std::max(1, int(items.rend() - last + perPage - 1) / perPage);
  }
  void turn(int by) { page = (page + by + pages()) % pages(); }
  void show(int item) // also when it is not on the shelf
  {
    auto place = std::ranges::find(items, item);
    if (place != items.end()) page = int(place - items.begin()) / perPage;
    chosen = item;
  }
  const Item* chosenItem() const { return findItem(chosen); }
  void onStep() override { refresh(); }
  void onDraw(Painter&) const override;
};

obj_Item_Shelf& shelfHere() { return *oldest<obj_Item_Shelf>(); }

std::string_view priceLabelOf(const Item& item)
{
  if (!item.price || !isSold(item.id)) return "";
  return std::ranges::count(homeShelf(), item.id) ? "Price at home" : "Price"; // some stores ask more
}

void obj_Item_Shelf::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  art::drawPanel(view, shelf);
  std::string number = "Page " + std::to_string(page + 1) + " of " + std::to_string(pages());
  art::write(view, shelf.x + shelf.width / 2, 270, number, art::inCentre);
  if (const Item* item = chosenItem()) drawItemCard(view, card, *item, priceLabelOf(*item));
  else {
    art::drawWindow(view, card, "Nothing here yet");
    std::string_view words = "What you buy, find, craft or win comes here.";
    art::writeParagraph(view, card.x + 10, card.y + 26, card.width - 20, words, art::asLabel);
  }
}

std::string joined(const std::vector<std::string>& lines)
{
  std::string text;
  for (const std::string& line : lines) text += (text.empty() ? "" : "\n") + line;
  return text;
}

// Why the chosen item cannot be used now; empty when it can.
std::string whyNoUse()
{
  const Item* item = shelfHere().chosenItem();
  if (!item) return "Choose something first.";
  if (!save->Mitem[item->id]) return "You have none of these.";
  if (!canBeUsed(*item)) return whereToUse(*item);
  return whyNot(*item, save->active());
}

void useChosen()
{
  const Item& item = *shelfHere().chosenItem();
  useItem(item);
  PlaySoundFX(item.use.hunger ? snd_Eat : snd_Give_Item);
  if (item.use.egg != Id()) explain("It waits in the storage now.", receiver, std::string(item.name));
  else {
    const Creature& c = save->active();
    std::string health = art::grouped(long(std::ceil(c.hp))) + " of " + art::grouped(long(c.maxhp));
    bool heals = c.isCreature() && (item.use.hp > 0 || item.use.fullHp);
    explain(joined(gainsFrom(item)) + (heals ? "\nNow " + health : ""), receiver, shownName(c));
  }
}

struct obj_Use_Button : Kind<obj_Use_Button, obj_Text_Button> {
  obj_Use_Button()
  {
    setSize(101, 28);
    words = "Use", ramp = art::Green;
    action = useChosen, refuses = whyNoUse;
  }
};

bool isHeld(const Item* item) { return item && save->active().HeldItem == item->id; }

std::string whyNoHold()
{
  const Item* item = shelfHere().chosenItem();
  if (!item) return "Choose something first.";
  if (isHeld(item)) return "";
  if (!canBeHeld(*item)) return "Nobody can hold that in a fight.";
  if (!save->active().isCreature()) return "An egg cannot hold anything.";
  std::vector<Id> holders = holdersOf(item->id);
  if (!holders.empty() && !std::ranges::count(holders, save->active().vekk))
    return shownName(save->active()) + " cannot wake it. It waits for one of these: " + namesOf(holders) + ".";
  return save->Mitem[item->id] ? "" : "You have none of these.";
}

struct obj_Hold_Button : Kind<obj_Hold_Button, obj_Text_Button> {
  obj_Hold_Button()
  {
    setSize(101, 28);
    refuses = whyNoHold;
    words = "Hold";
  }
  void onStep() override { words = isHeld(shelfHere().chosenItem()) ? "Take off" : "Hold"; }
  void onTap() override
  {
    const Item* item = shelfHere().chosenItem();
    bool isTakenOff = isHeld(item);
    hold(save->active(), isTakenOff ? 0 : item->id);
    explain(isTakenOff ? "Back in your bag." : joined(gainsFromHolding(*item)), receiver, shownName(save->active()));
  }
};

// Whom it is for. A tap shows what that one holds, to take it off again.
struct obj_Receiver : Kind<obj_Receiver, Button> {
  obj_Receiver()
  {
    setSize(receiver.width, receiver.height);
    sound = snd_Click01;
    refuses = [] { return save->active().HeldItem ? "" : "It holds nothing."; };
  }
  void onTap() override
  {
    shelfHere().show(save->active().HeldItem);
    if (isFocused) oldest<obj_Focus>()->focus.turnTo(*oldest<obj_Hold_Button>());
  }
  void onStep() override { visible = save->active().isCreature(); }
  void onDraw(Painter& painter) const override
  {
    Image& view = painter.picture();
    const Creature& c = save->active();
    const Item* held = findItem(c.HeldItem);
    art::Box box = area();
    int right = box.x + box.width - 26;
    art::drawCell(view, {box.x, box.y, 26, 26}, headOf(c));
    std::string level = "Lv " + std::to_string(c.level);
    art::write(view, box.x + 32, box.y + 4, art::fitted(shownName(c), right - box.x - 42 - textFont.width(level)));
    art::write(view, right - 6, box.y + 4, level, art::asLevelRight);
    art::write(view, box.x + 32, box.y + 16, "Holds", art::asLabel);
    art::write(view, right - 6, box.y + 16, held ? held->name : "Nothing", art::asValue);
    const art::Box cell{right, box.y, 26, 26};
    if (held) art::drawCell(view, cell, itemIcon(held->id)); // without the number of those in the bag
    else art::drawCell(view, cell, art::Cell::Empty);
  }
};

struct obj_Item_Cell : Kind<obj_Item_Cell, Button> {
  int number = 0;
  int pressedSteps = 0;

  obj_Item_Cell() { setSize(26, 26); }
  void onTap() override
  {
    choose();
    if (!stage->isHeld(Key::Enter) || !item()) return;
    Focus& focus = oldest<obj_Focus>()->focus;
    const bool isUsable = whyNoUse().empty();
    if (isUsable && !isFocused) explain("Go to \"Use\" with the arrow keys.", area()); // one Enter too many would eat it
    else if (isUsable) focus.turnTo(*oldest<obj_Use_Button>());
    else if (whyNoHold().empty()) focus.turnTo(*oldest<obj_Hold_Button>());
    else explain(whyNoUse(), area());
  }
  void choose() const
  {
    if (item()) shelfHere().chosen = item();
  }
  void onArrival() override { choose(); }
  void onStep() override
  {
    isMarked = item() && item() == shelfHere().chosen; // arrows begin there
    isSkipped = !item();
    pressedSteps = isPressed() ? pressedSteps + 1 : 0;
    const Item* shown = findItem(item());
    if (pressedSteps == 8 && shown) // a long press gives a first idea
      explainWhilePressed(std::string(shown->name), joined(effectsOf(*shown)), area());
  }
  void onDraw(Painter& painter) const override
  {
    drawItemCell(painter.picture(), area(), item(), isMarked || isFocused);
  }

private:
  int item() const { return shelfHere().at(number); }
};

}

void drawItemCell(Image& view, art::Box box, int item, bool isMarked)
{
  int amount = item ? save->Mitem[item] : 0;
  bool isOwned = amount || (item && item == save->active().HeldItem);
  art::Cell look = isMarked ? art::Cell::Marked : isOwned ? art::Cell::Filled : art::Cell::Empty;
  if (!item) return art::drawCell(view, box, look);
  const Image& picture = itemIcon(item);
  art::drawCell(view, box, isOwned ? picture : art::silhouette(picture, rgb(0x2a3a78)), amount, look);
}

void drawItemCard(Image& view, art::Box card, const Item& item, std::string_view priceLabel)
{
  int x = card.x + 10, right = card.x + card.width - 10, width = card.width - 20;
  art::drawWindow(view, card, item.name, art::Orange);
  art::drawCell(view, {x, card.y + 24, 40, 40}, itemIcon(item.id));
  art::write(view, x + 48, card.y + 27, "You have", art::asLabel);
  art::write(view, right, card.y + 27, art::grouped(save->Mitem[item.id]), art::asValue);
  if (!priceLabel.empty()) {
    art::write(view, x + 48, card.y + 40, priceLabel, art::asLabel);
    art::drawAmount(view, right - 12, card.y + 40, art::grouped(item.price), art::paleGold,
                    item.forCores ? art::Money::Gems : art::Money::Bits);
  }
  int y = art::writeParagraph(view, x, card.y + 72, width, item.description, art::asLabel) + 6;
  view.fill(x, y - 3, width, 1, art::rim);
  for (const std::string& effect : effectsOf(item)) y = art::writeParagraph(view, x, y + 3, width, effect);
}

RoomRow itemRoom(ItemRoom room, RoomRow row)
{
  std::vector<Piece> pieces{at<obj_Item_Shelf>(0, 0, [=](obj_Item_Shelf& shelf) {
    shelf.room = room;
    shelf.refresh();
    auto owned = [](int item) { return item && save->Mitem[item] > 0; };
    int held = room.opensAtHeld ? save->active().HeldItem : 0;
    auto first = held ? std::ranges::find(shelf.items, held) : shelf.items.end();
    if (first == shelf.items.end()) first = std::ranges::find_if(shelf.items, owned);
    if (first != shelf.items.end()) shelf.show(*first);
  })};
  for (int i = 0; i < perPage; i++)
    pieces.push_back(at<obj_Item_Cell>(shelf.x + 8 + i % perRow * 27, shelf.y + 8 + i / perRow * 27,
                                       [=](obj_Item_Cell& cell) { cell.number = i; }));
  auto onlyPage = [] { return shelfHere().pages() == 1 ? "This is the only page." : ""; };
  auto addArrow = [&](int x, std::string_view sign, int by) {
    pieces.push_back(textButton(
        {x, 259, 44, 28}, std::string(sign), art::Blue, [=] { shelfHere().turn(by); }, onlyPage));
  };
  addArrow(shelf.x, art::toLeft, -1);
  addArrow(shelf.x + shelf.width - 44, art::toRight, 1);
  pieces.push_back(at<obj_Receiver>(receiver.x, receiver.y));
  pieces.push_back(at<obj_Use_Button>(card.x + 8, 257));
  pieces.push_back(at<obj_Hold_Button>(card.x + 117, 257));
  row.pieces.insert(row.pieces.begin(), pieces.begin(), pieces.end());
  return menuRoom(room.menu, std::move(row));
}
