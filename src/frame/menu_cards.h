// The large cards of menus that lead to other menus.
#pragma once
#include "frame/button.h"

constexpr int cardsTop = 74; // a little above the middle, as pictures hang

// Shows where it leads. Who refuses carries a lock.
struct PictureCard : Kind<PictureCard, Button> {
  std::string_view title, words;
  art::Ramp ramp = art::Teal;
  std::function<void(Image&, art::Box window)> scene;

  PictureCard() { setSize(134, 176); }
  void onDraw(Painter&) const override;
};

Button* buttonCalled(std::string_view words); // a card or an ordinary one; null when there is none

// Side by side, in the middle. A card is known by its number, which it has once in the whole game; where it leads stands
// in one table.
std::vector<Piece> menuCards(std::initializer_list<int> frames);
