// What the scenes of Processor Domain can set going in its two rooms.
#pragma once
#include "world/land.h"

namespace processor {

constexpr Spot portalSpot{269, 182}; // on the middle floor
constexpr Spot socketSpot{269, 200}; // on the last

void playRecorder(bool isOn);

enum class Machine { Asleep, Awake, Gripping }; // awake, it is Saishurk's; it grips whoever lies in the socket
void setMachine(Machine);

}
