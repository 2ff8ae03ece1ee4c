// Panels with a header, and the small plates that carry a few words.
#pragma once
#include "art/parts/plate.h"
#include "art/parts/roles.h"

namespace art {

// Teal is usual; orange marks the chosen thing, red refuses, gold gives.
void drawWindow(Image& image, Box box, std::string_view title, Ramp header = Teal);

// Darkens the view behind a window that wants an answer.
void dimView(Image& image);

void drawLabel(Image& image, int centreX, int y, std::string_view text, Ramp ramp, std::string_view sign = "");

enum class Money { Bits, Gems };
constexpr int moneyRight = 532, moneyTop = 12;
void drawWallet(Image& image, long amount, Money money = Money::Bits, int top = moneyTop);
// The token stands to the right of the number, which ends at x.
void drawAmount(Image& image, int x, int y, std::string_view amount, Colour colour, Money money = Money::Bits);

void drawKeyCap(Image& image, int x, int y, std::string_view key);
int keyCapWidth(std::string_view key);

}
