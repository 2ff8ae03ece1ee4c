// The large cards of menus that lead to other menus. A card is known by its number, which it has once in the whole game;
// where it leads stands in one table.
#pragma once
#include "frame/button.h"

std::vector<Piece> menuCards(std::initializer_list<int> frames); // side by side, in the middle
