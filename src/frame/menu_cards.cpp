#include "frame/menu_cards.h"

#include "art/signs/signs.h"
#include "data/rooms/belongings.h"
#include "data/rooms/encyclopedia.h"
#include "data/rooms/home.h"
#include "data/rooms/menus.h"
#include "data/rooms/town.h"
#include "data/saved_assets.h"
#include "frame/card_scenes.h"
#include "frame/popups.h"
#include "frame/saving.h"
#include "frame/transition.h"
#include "stage/painter.h"
#include "state/quests.h"

#include <algorithm>

namespace {

constexpr int gap = 8;

void openEncyclopedia()
{
  const Room* last = savedAsset<Room>(save->BiosLastPage);
  RoomTransition(Curtain::Menu, last ? *last : room_Bios_BabyI);
}

void saveNow()
{
  if (SaveGame() && finishSaving()) explain("Your game is saved.", {401, cardsTop + 62, 124, 20}); // on its card
}

std::string whyNoLeaders()
{
  return quests::twentyLemons.isClosed() ? "" : "Later in the story, Baekbax teaches these in Server City.";
}

struct Card {
  int frame;
  std::string_view title, words;
  CardScene* scene;
  art::Ramp header;
  RoomRef room = none;
  void (*action)() = nullptr; // instead of a room
  std::string (*whyLocked)() = nullptr;
};

// clang-format off
const Card cards[] = {
    // device
    {5, "Storage", "Your creatures and eggs", scenes::storage, art::Teal, room_SelectVekk},
    {0, "Keplar", "Who you are and what you can do", scenes::keplar, art::Teal, room_Keplar_Info},
    {9, "Leader skills", "How you help in a fight", scenes::leader, art::Teal, room_Leader_Select, nullptr, whyNoLeaders},
    {13, "Save", "Keep all that happened so far", scenes::night, art::Green, none, saveNow},
    // evolution
    {6, "Evolution", "Your creature becomes another", scenes::growth, art::Violet, room_Evolution},
    {7, "Fusion", "Two or more become one", scenes::fusion, art::Violet, room_Zyndel},
    // database
    {3, "Encyclopedia", "All species you have met", scenes::species, art::Teal, none, openEncyclopedia},
    {4, "Inventory", "All that you carry", scenes::belongings, art::Teal, room_Inventory},
    {2, "Medals", "What you have won and achieved", scenes::medals, art::Teal, room_Achievements},
    {8, "Decorations", "The look of your home", scenes::walls, art::Teal, room_Decorations},
};
// clang-format on

struct obj_Menu_Card : Kind<obj_Menu_Card, PictureCard> {
  const Card* card = nullptr;

  std::string refusal() const override { return card->whyLocked ? card->whyLocked() : ""; }
  void onTap() override
  {
    if (card->action) card->action();
    else RoomTransition(Curtain::Menu, card->room);
  }
};

}

void PictureCard::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  art::Box b = area();
  bool isLocked = !refusal().empty();
  if (state() == art::State::Selected) art::drawGoldFrame(view, b);
  if (isPressed()) b.y += 2;
  art::drawWindow(view, b, title, isLocked ? art::Steel : ramp);
  art::Box window{b.x + 8, b.y + 26, b.width - 16, 100};
  scene(view, window);
  painter.text(b.x + b.width / 2.0, b.y + 138, textFont.wrapped(words, b.width - 18),
               isLocked ? art::labelColour : white, Align::Centre, 12);
  if (!isLocked) return;
  art::shade(view, window, art::night, 0.7);
  art::drawPlate(view, {b.x + b.width / 2 - 15, window.y + 36, 30, 28}, art::goldBadge);
  art::drawSign(view, b.x + b.width / 2 - 4, window.y + 45, "lock", art::gold);
}

Button* buttonCalled(std::string_view words)
{
  for (PictureCard& card : all<PictureCard>())
    if (card.title == words) return &card;
  for (obj_Text_Button& button : all<obj_Text_Button>())
    if (button.words == words) return &button;
  return nullptr;
}

std::vector<Piece> menuCards(std::initializer_list<int> frames)
{
  std::vector<Piece> pieces;
  int width = frames.size() > 3 ? 124 : 134, x = (viewWidth + gap - int(frames.size()) * (width + gap)) / 2;
  for (int frame : frames) {
    pieces.push_back(at<obj_Menu_Card>(x, cardsTop, [=](obj_Menu_Card& button) {
      auto card = std::ranges::find(cards, frame, &Card::frame);
      assert(card != std::end(cards) && "no card has that number");
      button.card = card;
      button.title = card->title, button.words = card->words, button.scene = card->scene, button.ramp = card->header;
      button.setSize(width, button.box().bottom - button.box().top);
    }));
    x += width + gap;
  }
  return pieces;
}
