// What helps in fights: three pages with a place for every such item, and the hub that leads to them.
#include "belongings/item_room.h"
#include "data/items.h"
#include "data/rooms/belongings.h"
#include "data/rooms/home.h"
#include "data/saved_assets.h"
#include "data/sounds/menus.h"
#include "frame/transition.h"
#include "stage/painter.h"
#include "state/save.h"
#include "state/session.h"

#include <algorithm>

namespace {

template <ItemPage page> std::vector<int> itemsOf()
{
  std::vector<int> items;
  for (const Item& item : allItems()) {
    if (item.page != page) continue;
    items.resize(std::max(items.size(), size_t(item.place)));
    items[size_t(item.place - 1)] = item.id;
  }
  return items;
}

struct Page {
  std::string title, words;
  const Room& room;
  std::vector<int> (*items)();
};
const Page powerUps{"Power-ups", "Eaten once, they last for ever.", room_PowerUpItems, itemsOf<ItemPage::PowerUps>};
const Page food{"Special food", "A meal before the next fight.", room_Special_Food, itemsOf<ItemPage::SpecialFood>};
const Page equipment{"Equipment", "One thing to hold in every fight.", room_Equipments, itemsOf<ItemPage::Equipment>};

RoomRow rowOf(const Page& page)
{
  return itemRoom({.menu = {.title = page.title, .BackRoom = room_Battle_Items, .colours = art::fightRoom},
                   .items = page.items,
                   .opensAtHeld = true},
                  {.build = [&page] { save->LastEquipRoom = numberInSaves(page.room.name); }});
}

// A card with what the Keplar has of that page.
struct obj_Items_Card : Kind<obj_Items_Card, Button> {
  const Page* page = nullptr;

  obj_Items_Card() { setSize(164, 196); }
  void onTap() override { RoomTransition(Curtain::Menu, page->room); }
  void onDraw(Painter& painter) const override
  {
    Image& view = painter.picture();
    art::Box card = area();
    card.y += isPressed() * 2;
    bool isChosen = state() == art::State::Selected;
    if (isChosen) art::drawGoldFrame(view, card);
    art::drawWindow(view, card, page->title, isChosen ? art::Orange : art::Red);
    std::vector<int> items = page->items();
    std::ranges::stable_partition(items, [](int item) { return save->Mitem[item] > 0; });
    for (int i = 0; i < 15; i++)
      drawItemCell(view, {card.x + 15 + i % 5 * 27, card.y + 30 + i / 5 * 27, 26, 26}, items[size_t(i)]);
    art::writeParagraph(view, card.x + 15, card.y + 122, card.width - 30, page->words, art::asLabel, 12);
    art::drawButton(view, {card.x + 10, card.y + 158, card.width - 20, 28}, art::Green,
                    isPressed() ? art::State::Pressed : art::State::Rest);
    art::write(view, card.x + card.width / 2, card.y + 168 + isPressed() * 2, "Open", art::inCentre);
  }
};

Piece card(double x, const Page& page)
{
  return at<obj_Items_Card>(x, 62, [&page](obj_Items_Card& card) {
    card.page = &page;
    card.isMarked = savedAsset<Room>(save->LastEquipRoom) == &page.room;
  });
}

}

const Room room_PowerUpItems = define<room_PowerUpItems>(rowOf(powerUps));
const Room room_Special_Food = define<room_Special_Food>(rowOf(food));
const Room room_Equipments = define<room_Equipments>(rowOf(equipment));

const Room room_Battle_Items = define<room_Battle_Items>(
    menuRoom({.title = "Equip for battle", .BackRoom = room_MainRoom, .colours = art::fightRoom, .track = BGM_Menu},
             {.pieces = {card(14, powerUps), card(187, food), card(360, equipment)},
              .start = [] { session->CanRecover = true; }}));
