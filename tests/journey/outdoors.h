// What is taken from land and water, and the gear for it.
#pragma once
#include "journey/errands.h"

namespace journey {

void takeInHand(int gear); // on a map or a floor
enum class Tackle { Hands, HookIfAny };
void catchFish(const Room& water, Tackle, const std::function<bool()>& isEnough, long until);

}
