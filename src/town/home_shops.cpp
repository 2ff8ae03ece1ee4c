// The two shops at home, without a keeper: one sells for Bits, one for cores. All goods lie on the shelf; the card beside
// it tells about the chosen one and how many of it to buy.
#include "belongings/item_room.h"
#include "data/pictures/icons.h"
#include "data/rooms/home.h"
#include "data/rooms/town.h"
#include "data/sounds/common.h"
#include "data/sources.h"
#include "frame/bought_text.h"
#include "frame/menu_room.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"
#include "state/inventory.h"
#include "state/save.h"
#include "town/repeating_button.h"

#include <algorithm>

namespace {

constexpr int perRow = 6, cellWidth = 47, cellHeight = 33, most = 99;
constexpr art::Box shelf{10, 46, perRow*cellWidth + 9, 206}, card{306, 46, 226, 206};

struct obj_item_info : Kind<obj_item_info> { // the chosen good
  int Iam = -4, amountToBuy = 1;
  bool forCores = false;

  obj_item_info() { pinned = true; }
  const Item* item() const { return findItem(Iam); }
  double total() const { return item() ? double(amountToBuy) * item()->price : 0; }
  double& purse() const { return forCores ? save->VekkCore : save->Money; }
  void onDraw(Painter&) const override;
};

obj_item_info& chosenGood() { return *oldest<obj_item_info>(); }
std::string whyNoChoice() { return chosenGood().item() ? "" : "Choose something first."; }

void obj_item_info::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  art::drawPanel(view, shelf);
  constexpr int x = card.x + 10, right = card.x + card.width - 10, below = card.y + 178;
  const Item* good = item();
  if (good) drawItemCard(view, card, *good, "Price");
  else {
    art::drawWindow(view, card, "What would you like?");
    art::writeParagraph(view, x, card.y + 27, card.width - 20, "Tap an item to see what it does.", art::asLabel);
  }
  art::drawPlate(view, {x + 32, below - 1, 30, 20}, art::trough);
  if (!good) return;
  art::write(view, x + 47, below + 5, std::to_string(amountToBuy), art::inCentre);
  art::write(view, right - 92, below + 5, "Total", art::asLabel);
  bool canPay = purse() >= total();
  art::drawAmount(view, right - 12, below + 5, art::grouped(long(total())), canPay ? art::paleGold : art::notMetColour,
                  forCores ? art::Money::Gems : art::Money::Bits);
}

struct obj_Buy : Kind<obj_Buy, obj_Text_Button> {
  obj_Buy()
  {
    setSize(114, 30);
    words = "Buy", ramp = art::Green;
  }
  std::string refusal() const override { return whyNoChoice(); }
  void onTap() override;
};

struct obj_Good : Kind<obj_Good, Button> {
  int ID = 0;

  obj_Good()
  {
    setSize(cellWidth - 2, cellHeight - 2);
    sound = snd_Click01;
  }
  void onTap() override
  {
    choose();
    if (isFocused) oldest<obj_Focus>()->focus.turnTo(*oldest<obj_Buy>());
  }
  void onArrival() override { choose(); }
  void choose() const
  {
    if (chosenGood().Iam != ID) chosenGood().amountToBuy = 1;
    chosenGood().Iam = ID;
  }
  void onDraw(Painter& painter) const override
  {
    Image& view = painter.picture();
    art::Box box = area();
    bool isChosen = chosenGood().Iam == ID, canPay = chosenGood().purse() >= findItem(ID)->price;
    art::drawCell(view, box, isChosen || isFocused ? art::Cell::Marked : art::Cell::Filled);
    const Image& picture = itemIcon(ID);
    view.draw(picture, box.x + (box.width - picture.width) / 2, box.y + 12 - picture.height / 2);
    art::writeOutlined(view, box.x + box.width - 3, box.y + box.height - 9, art::grouped(findItem(ID)->price),
                       {canPay ? art::paleGold : art::notMetColour, art::Right});
  }
};

Piece amountArrow(double x, std::string_view sign, int by)
{
  return at<obj_Amount_Arrow>(x, card.y + 174, [=](obj_Amount_Arrow& arrow) {
    arrow.setSize(30, 26);
    arrow.words = sign;
    arrow.by = by;
    arrow.amount = []() -> int& { return chosenGood().amountToBuy; };
    arrow.most = [] { return most; };
    arrow.refuses = whyNoChoice;
  });
}

void buy()
{
  obj_item_info& chosen = chosenGood();
  double total = chosen.total();
  if (chosen.purse() < total) {
    warn(chosen.forCores ? 2 : 1, "you need " + art::grouped(long(std::ceil(total - chosen.purse()))) + " more");
    return;
  }
  int bought = 0;
  while (bought < chosen.amountToBuy && scr_itempick(chosen.Iam)) bought++;
  double paid = double(bought) * chosen.item()->price; // nothing is paid that found no place
  chosen.purse() -= paid;
  showAmount(paid);
  PlaySoundFX(snd_buy);
  chosen.Iam = -4;
  chosen.amountToBuy = 1;
}

void obj_Buy::onTap()
{
  int wanted = chosenGood().Iam;
  buy();
  if (!isFocused || chosenGood().item()) return;
  for (obj_Good& good : all<obj_Good>()) // arrows go on from there
    if (good.ID == wanted) return oldest<obj_Focus>()->focus.turnTo(good);
}

RoomRow shop(std::string title, std::span<const int> (*goods)(), bool forCores)
{
  auto stock = [=] { // when the room opens: the table of goods may be made after this row
    int place = 0;
    for (int item : goods()) {
      create<obj_Good>(shelf.x + 5 + place % perRow * cellWidth, shelf.y + 5 + place / perRow * cellHeight).ID = item;
      place++;
    }
  };
  return menuRoom({.title = std::move(title),
                   .BackRoom = room_MainRoom,
                   .wallet = forCores ? Wallet::Cores : Wallet::Bits,
                   .lowerBar = 256,
                   .hint = forCores ? "Cores come from creatures that you convert in the storage."
                                    : "Bits come from fights, and from what you find."},
                  {.pieces = {at<obj_item_info>(0, 0, [=](obj_item_info& i) { i.forCores = forCores; }),
                              amountArrow(card.x + 8, art::toLeft, -1), amountArrow(card.x + 76, art::toRight, 1),
                              at<obj_Buy>(418, 261)},
                   .start = stock});
}

}

const Room room_Loja = define<room_Loja>(shop("Item shop", homeShelf, false));
const Room room_Loja_Core = define<room_Loja_Core>(shop("Core shop", coreShelf, true));
