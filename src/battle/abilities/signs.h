// What is seen of abilities: a flash and a sign when stats change, and pictures that play once.
#pragma once
#include "battle/fighter.h"

namespace battle {

void showChanges(Fighter&); // all since the last call, in as few signs as there are for them
void flash(Fighter&, bool isUp);
void showOnce(const Sprite&, double x, double y);
void showArrival(double x, double y); // of a companion: four crumbs of data

}
