#include "town/store.h"

#include "art/parts/stall.h"
#include "belongings/item_words.h"
#include "data/leaders.h"
#include "data/pictures/icons.h"
#include "frame/bought_text.h"
#include "frame/dialogue.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"
#include "state/session.h"
#include "town/leader_effect.h"
#include "town/offer_cards.h"
#include "town/repeating_button.h"
#include "town/store_window.h"

namespace {

constexpr art::Box awning{45, 11, 462, 30}, panel{54, 30, 442, 221}, band{240, 61, 225, 139};
constexpr art::Box rows{241, 66, 223, 128}, trough{474, 71, 7, 123}, card{65, 57, 167, 143}, foot{65, 211, 180, 34};
constexpr art::Box lessButton{119, 214, 30, 27}, amountBox{152, 216, 26, 23}, moreButton{181, 214, 30, 27};
constexpr art::Box confirmButton{378, 214, 102, 28}, closeButton{466, 41, 24, 24};
constexpr double notchesOfBar = 114 / 20.; // of the wheel, from end to end

struct Wording {
  std::string_view verb, price, heading, hint;
};
Wording wordingOf(Trade trade)
{
  switch (trade) {
  case Trade::Crafting:
    return {"Craft", "Fee", "What shall we make?",
            "Choose something to see what goes into it. A tick marks what you can have right now."};
  case Trade::Leaders:
    return {"Craft", "Essence", "Which skill?",
            "Each is drawn from a Leader of your own, with Leader Essence and two "
            "materials. A tick marks what you can have right now."};
  case Trade::Building:
    return {"Upgrade", "Cost", "Which building?",
            "Choose a business to see what its next level takes. A tick marks what you can have right now."};
  default: return {"Buy", "Total", "What would you like?", "Choose something from the shelf to see what it does."};
  }
}

// Some of what is wanted can be neither found nor made.
void tellWhence(const Offer& offer)
{
  std::string words;
  std::vector<Recipe::Material> wanted = offer.materials;
  if (offer.trade == Trade::Leaders) wanted.push_back({leaderEssence, offer.price});
  for (auto [item, count] : wanted)
    if (const Item& material = *findItem(item); save->Mitem[item] < count && !whence(material).empty())
      words += (words.empty() ? "" : "\n") + std::string(material.name) + ": " + whence(material) + ".";
  if (!words.empty()) explain(words, foot);
}

art::Box lowered(art::Box box, int by) { return {box.x, box.y + by, box.width, box.height}; }

obj_Store_HUD* openWindow(int number, std::optional<Trade> trade = {})
{
  const StoreRow* store = findStore(number);
  assert(store && "no such store");
  if (isStoreOpen()) return nullptr;
  auto& window = create<obj_Store_HUD>(0, 0);
  window.open(*store, trade.value_or(store->trade));
  return &window;
}

}

void openStore(int store) { openWindow(store); }

void openStall(int store, Action onClose)
{
  if (auto* window = openWindow(store, Trade::Wandering)) window->onClose = std::move(onClose);
}

void openUpgrades(std::function<void(Business)> onUpgrade)
{
  if (auto* window = openWindow(constructionSite)) window->onUpgrade = std::move(onUpgrade);
}

bool isStoreOpen() { return exists<obj_Store_HUD>(); }

const char* keeperPicture(int store) { return findStore(store)->keeper.picture; }

// ---- buttons --------------------------------------------------------------------------------------------------------

void obj_Close_Shop::onDraw(Painter& painter) const
{
  art::drawSignButton(painter.picture(), area(), "cross", art::Red, state());
}

// ---- opening and closing --------------------------------------------------------------------------------------------

obj_Store_HUD::obj_Store_HUD()
{
  depth = -999'000; // behind the amount that is paid
  yieldsToTalk = true;
}

void obj_Store_HUD::open(const StoreRow& row, Trade kind)
{
  store = &row;
  trade = kind;
  offers = offersOf(row, trade);
  session->Chat = true;
  for (const auto& other : stage->scene().everyone())
    if (other->pinned && other->visible && !other->isGone() && other->depth > depth) {
      other->visible = false;
      hidden.push_back(*other);
    }
  addShelf();
  addButtons();
  keeper = create<obj_Store_Keeper>(36, 296);
  keeper->depth = depth - 2;
  keeper->own = &row.keeper;
  keeper->remark({{keeper->own, ""}});
  Amb_Open_Store(row.number);
  keeper->listen();
}

void obj_Store_HUD::addShelf()
{
  shelf = add<obj_List>(rows);
  shelf->rows = int(offers.size());
  shelf->drawRow = [this](Image& view, art::Box box, int row, art::State state) {
    drawOfferRow(view, box, offers[size_t(row)], state);
    if (row % 2 == 1 && state != art::State::Selected) art::shade(view, box, art::night, 0.07);
  };
  shelf->canChoose = [this](int row) { return offers[size_t(row)].state == Offer::Open; };
  shelf->onChoice = [this](int) { amountToBuy = 1; };
  shelf->onRefusal = [this](int row) {
    if (offers[size_t(row)].state == Offer::Locked || sellsMany()) PlaySoundFX(snd_warning);
  };
  obj_Scroll_Bar& bar = shelf->addBar(lowered(trough, rise()));
  shelf->scrollTo(0);
  bar.notch = bar.most / notchesOfBar;
}

void obj_Store_HUD::addButtons()
{
  auto& confirming = add<obj_Text_Button>(confirmButton);
  confirming.words = wordingOf(trade).verb;
  confirming.ramp = art::Green;
  confirming.sound = none; // what follows is heard
  confirming.action = [this] { confirm(); };
  confirming.refuses = [this] { return whyNoChoice(); };
  confirms = confirming;

  closes = add<obj_Close_Shop>(closeButton);
  closes->action = [this] { sayFarewell(); };

  auto addArrow = [this](art::Box place, std::string_view words, Key twin, int by) -> Button& {
    auto& arrow = add<obj_Amount_Arrow>(place);
    arrow.words = words;
    arrow.twin = twin;
    arrow.by = by;
    arrow.amount = [this]() -> int& { return amountToBuy; };
    arrow.most = [this] { return chosen()->stock; };
    arrow.refuses = [this] { return whyNoChoice(); };
    return arrow;
  };
  if (!sellsMany()) return;
  less = addArrow(lessButton, art::toLeft, Key::Left, -1);
  more = addArrow(moreButton, art::toRight, Key::Right, 1);
}

void obj_Store_HUD::sayFarewell()
{
  if (CanClose) return;
  PlaySoundFX(snd_ClickBack);
  CanClose = true;
  Amb_Close_Menu(store->number);
}

void obj_Store_HUD::shut()
{
  for (const Ref<Instance>& other : hidden)
    if (other) other->visible = true;
  for (obj_Text& text : all<obj_Text>()) text.visible = true;
  keeper->remove();
  close();
  session->Chat = false;
  if (onClose) onClose();
}

// ---- choosing and dealing -------------------------------------------------------------------------------------------

Offer* obj_Store_HUD::chosen() { return shelf->chosen < 0 ? nullptr : &offers[size_t(shelf->chosen)]; }
const Offer* obj_Store_HUD::chosen() const { return shelf->chosen < 0 ? nullptr : &offers[size_t(shelf->chosen)]; }

std::string obj_Store_HUD::whyNoChoice() const { return chosen() ? "" : "Choose something first."; }

void obj_Store_HUD::confirm()
{
  if (CanClose) return;
  Lack lack = lackFor(*chosen(), amountToBuy);
  if (!lack.what) return trade == Trade::Leaders ? askForTraits(*chosen()) : deal();
  keeper->act("sad");
  if (lack.what == Lack::Materials || trade == Trade::Leaders) tellWhence(*chosen());
  if (lack.what == Lack::Materials) Amb_No_Craft_Materials(store->number, lack.words);
  else {
    if (trade != Trade::Leaders) warn(1, "you need " + lack.words.substr(0, lack.words.find(' ')) + " more");
    Amb_No_Money(store->number, lack.words);
  }
  keeper->listen(); // at once: where the usual box opens, hints go
}

void obj_Store_HUD::askForTraits(const Offer& offer)
{
  const LeaderSkill& skill = *findLeaderSkill(offer.number);
  const Creature& donor = save->slot[donorFor(skill.id)];
  PlaySoundFX(snd_Click06);
  ask({.title = "Craft " + offer.name + "?",
       .words = donor.VekkName + ", level " + std::to_string(donor.level) + ", will be a Leader no more.",
       .note = "It keeps its level and training, as an ordinary " +
               std::string(findSpecies(skill.recipe.becomes)->name) + ".",
       .picture = spr_Icons,
       .pictureFrame = double(skill.species.whole()),
       .onYes = [window = Ref(*this)] {
         if (window) window->deal();
       }});
}

void obj_Store_HUD::deal()
{
  Offer& offer = *chosen();
  if (!strike(offer, amountToBuy)) return tell("No room", "Your bag has no place for that. Use something up first.");
  showAmount(double(offer.price) * amountToBuy);
  PlaySoundFX(snd_buy);
  keeper->remark(Amb_Bought_Item(store->number));
  keeper->act("win");
  if (trade == Trade::Leaders) create<obj_Leader_Craft_FX>(0, 0).skill = findLeaderSkill(offer.number);
  if (trade != Trade::Crafting) shelf->choose(-1), amountToBuy = 1;
  if (trade != Trade::Building) return;
  shut();
  announceUpgrade(Business(offer.number));
  if (onUpgrade) onUpgrade(Business(offer.number));
}

void obj_Store_HUD::onKey(Key key)
{
  if (auto* text = oldest<obj_Text>(); text && !Popup::top() && key == Key::Escape) return text->readOn();
  if (!closes->canBeTapped()) return;
  if (key == Key::Up || key == Key::Down) shelf->steer(key);
  else if (key == Key::Left && less) less->tap();
  else if (key == Key::Right && more) more->tap();
  else if (key == Key::Enter && confirms->heeds()) confirms->tap();
  else if (key == Key::Escape) closes->tap();
}

void obj_Store_HUD::onStep()
{
  Popup::onStep();
  for (Key key : {Key::Up, Key::Down})
    if (stage->repeats(key) && closes->canBeTapped()) shelf->steer(key);
  confirms->isMarked = chosen() && stage->hasKeyboard();
  if (CanClose && !exists<obj_Text>()) shut();
}

// ---- drawing --------------------------------------------------------------------------------------------------------

void obj_Store_HUD::drawFrame(Image& view) const
{
  art::drawPanel(view, lowered(panel, rise()));
  art::drawAwning(view, lowered(awning, rise()), store->awning);
  art::Stars stars;
  if (store->business) stars = {levelOf(*store->business), rowOf(*store->business).topLevel()};
  const Image& emblem = trade == Trade::Leaders ? itemIcon(leaderEssence)
                        : trade == Trade::Building
                            ? itemIcon(businesses().front().upgrades.begin()->materials.begin()->item)
                            : pictureOf(offers.front());
  art::drawSignboard(view, viewWidth / 2, 13 + rise(), trade == Trade::Wandering ? store->keeper.name : store->title,
                     stars, art::shelfSized(emblem));
  art::Box wall = lowered(band, rise());
  view.fill(wall.x, wall.y, wall.width, wall.height, art::night);
  view.fill(wall.x + 1, wall.y + 1, wall.width - 2, wall.height - 2, rgb(0x21a594));

  long purse = long(purseFor(trade));
  if (trade != Trade::Leaders) return art::drawWallet(view, purse);
  int width = textFont.width(art::grouped(purse)) + 28;
  art::drawPlate(view, {art::moneyRight - width, art::moneyTop, width, 15}, art::badge);
  drawPrice(view, art::moneyRight - 21, art::moneyTop + 4, trade, purse, white);
}

void obj_Store_HUD::drawFoot(Image& view) const
{
  const Offer* offer = chosen();
  int y = confirmButton.y + 10 + rise();
  view.fill(card.x - 1, foot.y - 4 + rise(), 422, 1, art::rim);
  if (sellsMany()) {
    art::write(view, foot.x, y, "How many?", art::asLabel);
    art::drawPlate(view, lowered(amountBox, rise()), art::trough);
    art::writeTitle(view, amountBox.x + amountBox.width / 2, y - 1, offer ? std::to_string(amountToBuy) : "--",
                    {.align = art::Centre});
  } else if (offer) {
    drawOfferFoot(view, lowered(foot, rise()), *offer);
  }
  long total = offer ? long(offer->price) * amountToBuy : 0;
  art::write(view, 270, y, wordingOf(trade).price, art::asLabel);
  drawPrice(view, confirmButton.x - 24, y, trade, total, total > purseFor(trade) ? art::notMetColour : art::paleGold);
}

void obj_Store_HUD::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  art::shade(view, {0, 0, viewWidth, viewHeight}, art::night, 0.35);
  drawFrame(view);
  drawFoot(view);
  art::Box place = lowered(card, rise());
  if (const Offer* offer = chosen()) return drawOfferCard(view, place, *offer, age / 15 % 2 * 2);
  art::writeTitle(view, place.x, place.y, wordingOf(trade).heading);
  art::writeParagraph(view, place.x, place.y + 20, place.width, wordingOf(trade).hint, art::asLabel);
}
