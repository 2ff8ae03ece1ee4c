// What an item does, in a few words for each effect.
#pragma once
#include "data/items.h"

#include <string>
#include <vector>

std::vector<std::string> effectsOf(const Item&);
