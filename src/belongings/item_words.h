// What an item does, in a few words for each effect.
#pragma once
#include "data/items.h"

#include <string>
#include <vector>

std::vector<std::string> effectsOf(const Item&);
std::vector<std::string> gainsFrom(const Item&); // what has come of using it
std::vector<std::string> gainsFromHolding(const Item&);
std::string whence(const Item&); // empty for what lies about, or is made or sold
std::string whereToUse(const Item&); // if not from a menu
