// The way to evolution: whom a creature can become, what it has already and what is still missing.
#include "art/creatures.h"
#include "art/parts/lists.h"
#include "art/parts/window.h"
#include "art/scene/landscape.h"
#include "art/signs/signs.h"
#include "art/signs/tiles.h"
#include "art/signs/tokens.h"
#include "belongings/creature_card.h"
#include "data/pictures/icons.h"
#include "data/rooms/home.h"
#include "data/sounds/common.h"
#include "data/sounds/menus.h"
#include "frame/menu_cards.h"
#include "frame/menu_room.h"
#include "frame/news.h"
#include "growth/metamorphosis.h"
#include "pet/evolution.h"
#include "pet/stats_panel.h"
#include "stage/painter.h"
#include "state/growth.h"
#include "state/save.h"

#include <cmath>

namespace {
using namespace art;

constexpr int cardWidth = 100, cardHeight = 116, gap = 6, cardsTop = 128;
constexpr int pictureWidth = cardWidth - 8, pictureHeight = 64;

// ---- the creature as it is ------------------------------------------------------------------------------------------

struct obj_CurrentVekk : Kind<obj_CurrentVekk> {
  obj_CurrentVekk() { pinned = true; }
  void onDraw(Painter&) const override;
};

void drawPoints(Image& view, int x, int y, const Creature& c)
{
  constexpr Family order[] = {Family::Dragon, Family::Insect,  Family::Machine, Family::Beast, Family::Plant,
                              Family::Bird,   Family::Aquatic, Family::Holy,    Family::Dark};
  for (int i = 0; i < 9; i++) {
    int left = x + i % 3 * 55, top = y + i / 3 * 16;
    drawStrip(view, {left, top, 48, 14});
    drawTile(view, left + 1, top, order[i]);
    write(view, left + 44, top + 3, std::to_string(int(familyPoints(c, order[i]))), asStat);
  }
}

void obj_CurrentVekk::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  const Creature& c = save->active();
  int left = int(x), top = int(y), right = left + 301;
  drawPanel(view, {left, top, 312, 76});
  if (!c.isCreature()) {
    std::string words = c.isEgg() ? "It has to hatch first." : "Nobody is at your side.";
    return write(view, left + 156, top + 34, words, quietInCentre);
  }
  view.fill(left + 4, top + 25, 304, 1, rim);
  drawWithin(view, {left + 4, top + 2, 24, 23}, headOf(c), left + 4, top + 2);
  drawStage(view, left + 30, top + 5, Growth(c.EvoStage));
  if (c.family) drawTile(view, left + 41, top + 4, Family(c.family));
  drawTile(view, left + 56, top + 4, Element(c.ElemAttribute));
  if (c.atribute) drawTile(view, left + 71, top + 4, Attribute(c.atribute));
  write(view, left + 92, top + 7, "Lv", asLabel);
  write(view, left + 106, top + 7, std::to_string(c.level));
  write(view, left + 130, top + 7, shownName(c));
  drawPoints(view, left + 31, top + 27, c);

  write(view, left + 194, top + 31, "Friendship", asLabel);
  for (int i = 0; i < 5; i++)
    drawFillingHeart(view, left + 245 + i * 12, top + 28, std::clamp(c.Friendship / 20 - i, 0.0, 1.0));
  write(view, left + 194, top + 45, "Age", asLabel);
  write(view, right, top + 45, std::to_string(int(c.age)) + "/" + std::to_string(int(c.lifespan)), asStat);
  write(view, left + 194, top + 61, "Battles won", asLabel);
  double won = c.TotalBattles ? 100.0 * c.vitoria / c.TotalBattles : 0;
  write(view, right, top + 61, written(won) + "%", asStat);
}

// ---- whom it can become ---------------------------------------------------------------------------------------------

struct obj_EvoCards : Kind<obj_EvoCards, Button> {
  int ID = 1;
  const Evolution* way = nullptr;
  std::vector<Need> needs;
  bool isOpen = false;
  Image form;

  obj_EvoCards() { setSize(cardWidth, cardHeight); }
  const Species& into() const { return *findSpecies(way->into); }
  bool isKnown() const { return isOpen || save->bios[way->into.whole()] > 0; }
  std::string name() const { return isKnown() ? std::string(into().name) : "???"; }

  void show(const Evolution&);
  void onTap() override;
  void onDraw(Painter&) const override;

private:
  void writeName(Image&, art::Box card) const;
};

struct obj_Evolution : Kind<obj_Evolution> {
  int EvoIDselected = 0; // 0: none yet
  obj_Evolution() { pinned = true; }
  const obj_EvoCards* chosen() const
  {
    for (const obj_EvoCards& card : all<obj_EvoCards>())
      if (card.ID == EvoIDselected) return &card;
    return nullptr;
  }
  void onDraw(Painter&) const override;
};
obj_Evolution& leader() { return *oldest<obj_Evolution>(); }

Ramp rampOf(Element element)
{
  constexpr Ramp ramps[] = {Red, Cyan, Brown, Gold, Purple, Steel, Gold, Blue, Teal, Green, Violet};
  return ramps[int(element)];
}

void obj_EvoCards::show(const Evolution& option)
{
  way = &option;
  needs = needsOf(option, save->active());
  isOpen = ::isOpen(option, save->active());
  form = Image(pictureWidth, pictureHeight);
  Ramp ramp = rampOf(into().element);
  if (isOpen) drawRays(form, colour(ramp, Shadow), mix(colour(ramp, Shadow), colour(ramp, Base), 0.35));
  else drawRays(form, rgb(0x26306a), rgb(0x2c387a));
  const Sprite& idle = creaturePicture(pictureName(into(), "idle"));
  const ::Frame& shown = idle.picture(0);
  double trunk = (idle.body.left + idle.body.right) / 2, above = idle.body.top - 6; // of giants, the head matters
  int left = pictureWidth / 2 - int(trunk) + shown.left;
  int top = std::max(pictureHeight - 7 - int(idle.origin.y), -int(above)) + shown.top;
  form.draw(isKnown() ? shown.image : silhouette(shown.image, rgb(0x0a0c20)), left, top);
}

void drawNeed(Image& view, int x, int y, const Need& need)
{
  drawSign(view, x, y, need.isMet ? "check" : "cross", need.isMet ? metColour : notMetColour);
  TextStyle style{need.isMet ? white : labelColour};
  x += 12;
  switch (need.what) {
  case Need::Level: return write(view, x, y + 1, "Lv " + std::to_string(need.least), style);
  case Need::Points: drawTile(view, x, y - 2, need.family); break;
  case Need::Friendship: drawToken(view, x + 2, y, Token::Heart); break;
  case Need::Wins: drawSign(view, x + 2, y, "sword", colour(Steel, Light)); break;
  case Need::Item: drawSign(view, x + 2, y, "bag", colour(Tan, Light)); return write(view, x + 15, y + 1, "?", style);
  case Need::Care: {
    constexpr std::pair<std::string_view, std::string_view> care[] = {
        {"plus", ""}, {"plus", "fit"}, {"food", "no"}, {"plus", "hurt"}, {"sleep", "tired"}};
    drawSign(view, x + 2, y, care[need.care].first, colour(Green, Light));
    return write(view, x + 14, y + 1, care[need.care].second, style);
  }
  }
  write(view, x + 15, y + 1, std::to_string(need.least), style);
}

// A name that is too long begins on the picture.
void obj_EvoCards::writeName(Image& view, art::Box card) const
{
  int centre = card.x + card.width / 2, width = card.width - 8;
  std::string last = name();
  TextStyle style{isOpen ? white : labelColour, Centre};
  if (size_t space = last.find(' '); textFont.width(last) > width && space != std::string::npos) {
    writeOutlined(view, centre, card.y + 62, last.substr(0, space), style);
    last.erase(0, space + 1);
  }
  write(view, centre, card.y + 73, fitted(last, width), style);
}

void obj_EvoCards::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  bool isChosen = leader().EvoIDselected == ID;
  art::Box b = area();
  if (isChosen) b.y -= 4;
  if (isPressed()) b.y += 2;
  if (isChosen || isFocused) drawGoldFrame(view, b);
  drawPanel(view, b);
  view.fill(b.x + 3, b.y + 3, pictureWidth + 2, pictureHeight + 2, night);
  view.draw(form, b.x + 4, b.y + 4);
  writeName(view, b);
  drawTile(view, b.x + b.width - 19, b.y + 53, into().element);
  int perRow = needs.size() > 2 ? 2 : 1;
  for (int i = 0; i < int(needs.size()); i++)
    drawNeed(view, b.x + 6 + i % perRow * 46, b.y + 86 + i / perRow * 15, needs[size_t(i)]);
  if (isOpen) return;
  drawPlate(view, {b.x + b.width - 21, b.y + 5, 16, 15}, badge);
  drawSign(view, b.x + b.width - 17, b.y + 8, "lock", rgb(0xc8d0e8));
}

// ---- the question ---------------------------------------------------------------------------------------------------

std::string listOfMissing(const std::vector<Need>& needs)
{
  std::string list;
  for (const Need& need : needs)
    if (!need.isMet) list += (list.empty() ? "" : ", ") + missing(need);
  return list;
}

void obj_Evolution::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  std::string creature = shownName(save->active());
  if (!exists<obj_EvoCards>()) {
    if (save->active().isCreature())
      painter.shadowedText(269, 180, "This Vekkan can't evolve any further.", white, black, Align::Centre);
    return write(view, 20, 268, save->active().isCreature() ? creature + " is all that it can be." : "", asLabel);
  }
  const obj_EvoCards* card = chosen();
  if (!card) {
    write(view, 20, 262, "Who shall " + creature + " become?");
    return write(view, 20, 276, "Tap a card to see what it takes.", asLabel);
  }
  if (card->isOpen) {
    write(view, 20, 262, "Turn " + creature + " into " + card->name() + "?");
    return write(view, 20, 276, "Level, age and training stay. It cannot turn back.", asLabel);
  }
  write(view, 20, 259, card->isKnown() ? card->name() + " has to wait. Still missing:" : "Who is that? Still missing:");
  writeParagraph(view, 20, 272, 264, listOfMissing(card->needs), {notMetColour}, 11);
}

struct obj_Evo_Button : Kind<obj_Evo_Button, obj_Text_Button> {
  void onStep() override { visible = leader().chosen(); }
};

struct obj_Evo_Yes : Kind<obj_Evo_Yes, obj_Evo_Button> {
  obj_Evo_Yes()
  {
    setSize(126, 31);
    words = "Evolve!";
    ramp = Magenta;
    isMarked = opensUnderHand = true; // Enter has chosen the card
  }
  std::string refusal() const override
  {
    const obj_EvoCards* card = leader().chosen();
    if (!card) return "Tap a card first.";
    return card->isOpen ? "" : "It still needs " + listOfMissing(card->needs) + ".";
  }
  void onTap() override
  {
    const obj_EvoCards* card = leader().chosen();
    if (!card) return;
    auto& scene = create<obj_Metamorphosis>(0, 0);
    scene.begin(save->VekkInBattle, {}, card->way->into, [into = &card->into()] { evolve(save->active(), *into); });
  }
};

struct obj_Evo_No : Kind<obj_Evo_No, obj_Evo_Button> {
  obj_Evo_No()
  {
    setSize(96, 31);
    words = "Not yet";
    sound = snd_ClickBack;
  }
  void onTap() override { leader().EvoIDselected = 0; }
};

void obj_EvoCards::onTap()
{
  leader().EvoIDselected = ID;
  if (!isFocused || !isOpen) return;
  oldest<obj_Focus>()->focus.turnTo(*oldest<obj_Evo_Yes>()); // Enter goes on from here
}

void dealCards()
{
  auto options = evolutionsShownTo(save->active());
  int count = int(options.size()), left = (viewWidth + gap - count * (cardWidth + gap)) / 2;
  for (int i = 0; i < count; i++) {
    auto& card = create<obj_EvoCards>(left + i * (cardWidth + gap), cardsTop);
    card.ID = i + 1;
    card.show(*options[size_t(i)]);
  }
}

const Guest inMenu(room_Evo_Select,
                   [] { showNews(buttonCalled("Evolution"), [] { return canEvolve(save->active()); }); });

}

const Room room_Evolution =
    define<room_Evolution>(menuRoom({.title = "Evolution",
                                     .BackRoom = room_Evo_Select,
                                     .colours = evolutionRoom,
                                     .track = BGM_Evolution_Menu,
                                     .lowerBar = 252},
                                    {.pieces = {at<obj_Evolution>(0, 0), at<obj_CurrentVekk>(114, 44),
                                                at<obj_Evo_No>(294, 261), at<obj_Evo_Yes>(398, 261)},
                                     .start = dealCards}));
