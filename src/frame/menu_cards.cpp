#include "frame/menu_cards.h"

#include "art/signs/signs.h"
#include "art/things/things.h"
#include "data/rooms/belongings.h"
#include "data/rooms/encyclopedia.h"
#include "data/rooms/home.h"
#include "data/rooms/menus.h"
#include "data/rooms/town.h"
#include "data/saved_assets.h"
#include "frame/popups.h"
#include "frame/saving.h"
#include "frame/transition.h"
#include "stage/painter.h"
#include "state/quests.h"

#include <algorithm>

namespace {

constexpr int width = 120, height = 156, gap = 8, top = 66;

void openEncyclopedia()
{
  const Room* last = savedAsset<Room>(save->BiosLastPage);
  RoomTransition(Curtain::Menu, last ? *last : room_Bios_BabyI);
}

void saveNow()
{
  if (SaveGame() && finishSaving()) explain("Your game is saved.", {209, 60, 120, 20});
}

std::string whyNoLeaders()
{
  return quests::twentyLemons.isClosed() ? "" : "Baekbax teaches these, once he has settled in Server City.";
}

struct Card {
  int frame;
  std::string_view title, words, thing;
  art::Ramp header;
  RoomRef room = none;
  void (*action)() = nullptr; // instead of a room
  std::string (*whyLocked)() = nullptr;
};

// clang-format off
const Card cards[] = {
    // device
    {5, "Storage", "Your creatures and eggs", "egg", art::Teal, room_SelectVekk},
    {0, "Keplar", "Who you are and what you can do", "star", art::Teal, room_Keplar_Info},
    {9, "Leader skills", "How you help in a fight", "shield", art::Teal, room_Leader_Select, nullptr, whyNoLeaders},
    {13, "Save", "Keep all that happened so far", "book", art::Green, none, saveNow},
    // evolution
    {6, "Evolution", "Your creature becomes another", "evolution gem", art::Violet, room_Evolution},
    {7, "Fusion", "Two creatures become one", "gem", art::Violet, room_Zyndel},
    // database
    {3, "Encyclopedia", "All species you have met", "book", art::Teal, none, openEncyclopedia},
    {4, "Inventory", "All that you carry", "coins", art::Teal, room_Inventory},
    {2, "Achievements", "Your medals", "special star", art::Teal, room_Achievements},
    {8, "Decorations", "The look of your home", "heart", art::Teal, room_Decorations},
};
// clang-format on

struct obj_Menu_Card : Kind<obj_Menu_Card, Button> {
  const Card* card = nullptr;

  obj_Menu_Card() { setSize(width, height); }
  std::string refusal() const override { return card->whyLocked ? card->whyLocked() : ""; }
  void onTap() override
  {
    if (card->action) card->action();
    else RoomTransition(Curtain::Menu, card->room);
  }
  void onDraw(Painter& painter) const override
  {
    Image& view = painter.picture();
    art::Box place = area();
    if (state() == art::State::Selected) art::drawGoldFrame(view, place);
    if (isPressed()) place.y += 2;
    bool isLocked = !refusal().empty();
    art::drawWindow(view, place, card->title, isLocked ? art::Grey : card->header);
    art::Box shelf{place.x + 8, place.y + 26, place.width - 16, 78};
    art::drawPlate(view, shelf, art::trough);
    Image thing = art::thingPicture(card->thing, 60).picture(0).image;
    if (isLocked) thing = art::silhouette(thing, art::rim);
    int rise = isPressed() || isLocked ? 0 : int(stage->steps() / 15 + card->frame) % 2 * 2;
    view.draw(thing, shelf.x + (shelf.width - thing.width) / 2, shelf.y + (shelf.height - thing.height) / 2 - rise);
    if (isLocked) art::drawSign(view, shelf.x + shelf.width / 2 - 4, shelf.y + shelf.height / 2, "lock", art::gold);
    std::string words = textFont.wrapped(isLocked ? "Not yet" : card->words, place.width - 16);
    painter.text(place.x + place.width / 2.0, place.y + 115, words, art::labelColour, Align::Centre, 12);
  }
};

}

std::vector<Piece> menuCards(std::initializer_list<int> frames)
{
  std::vector<Piece> pieces;
  int x = (viewWidth + gap - int(frames.size()) * (width + gap)) / 2;
  for (int frame : frames) {
    pieces.push_back(at<obj_Menu_Card>(x, top, [frame](obj_Menu_Card& button) {
      button.card = std::ranges::find(cards, frame, &Card::frame);
      assert(button.card != std::end(cards) && "no card has that number");
    }));
    x += width + gap;
  }
  return pieces;
}
