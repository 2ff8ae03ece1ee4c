// The one window in which the Keplar buys, crafts and builds. It opens over the room, with its keeper's greeting, and
// holds everything else still until the farewell is read. While one is open, asking for another does nothing.
#pragma once
#include "town/businesses.h"

#include <functional>

constexpr int leaderStation = 38, constructionSite = 43; // the two stores that deal in no items

void openStore(int store); // of any kind: a city store, a crafting station, or one of the two above
void openStall(int store, std::function<void()> onClose); // as a wandering merchant, with a small stock

// The construction site. An upgrade closes the window and has the keeper announce it; `onUpgrade` is called at that
// moment, with the new level in the save.
void openUpgrades(std::function<void(Business)> onUpgrade);

bool isStoreOpen();

const char* keeperPicture(int store); // who stands before it: "d587_idle"
