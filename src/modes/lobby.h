// What the rooms before and between the fights of a mode share.
#pragma once
#include "frame/menu_room.h"

// A menu room with the money above, a bar below, and the active creature at the right: how fit it is to fight.
RoomRow lobby(std::string title, const Room& back, RoomRow);

// Panels at the right, below that of the creature.
constexpr art::Box upperSidePanel{430, 144, 102, 48}, lowerSidePanel{430, 198, 102, 50};
void drawSidePanel(Image& view, art::Box, std::string_view sign, std::string_view label, std::string_view value);
void writeHint(Image& view, std::string_view first, std::string_view second); // two lines in the lower bar

void drawProgress(Image& view, std::string_view words); // in a fight, between the plates

bool isFitToEnter(double tooLittle = 10); // health; false tells the player why not
bool payFee(double bits); // the same
