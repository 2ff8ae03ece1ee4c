// What lies around the home's picture: ways out, money, name card, care buttons and the shelf of things to give.
#pragma once
#include "stage/room.h"

std::vector<Piece> homeControls();
void showHomeControls(bool); // nobody needs them before somebody lives here
