// How an offer looks in the store window: as a row of the shelf, and on the card beside it once it is chosen.
#pragma once
#include "art/parts/plate.h"
#include "town/deals.h"

const Image& pictureOf(const Offer&); // 24 pixels at most
void drawOfferRow(Image& view, art::Box row, const Offer&, art::State);
void drawOfferCard(Image& view, art::Box card, const Offer&, int bob); // its picture is so much higher
// Under the card, where stores have the amount: the materials of a recipe, or what an upgrade brings.
void drawOfferFoot(Image& view, art::Box foot, const Offer&);
void drawPrice(Image& view, int right, int y, Trade, long price, Colour); // its token stands beyond the right end
