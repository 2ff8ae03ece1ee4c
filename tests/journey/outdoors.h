// What is taken from land and water, and the gear for it.
#pragma once
#include "journey/errands.h"

namespace journey {

void takeInHand(int gear); // on a map or a floor
void catchFish(const Room& water, const std::function<bool()>& isEnough, long until); // by hook, or else by hand

}
