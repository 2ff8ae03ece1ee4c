// What lies around the home's picture: ways out, money, name card, care buttons and the shelf of things to give.
#pragma once
#include "stage/room.h"
#include "state/creature.h"

std::vector<Piece> homeControls();

struct Button;
Button* shelfButton(int item); // null when it has no place there
Button* homeWay(const Room& room); // the button that leads there
