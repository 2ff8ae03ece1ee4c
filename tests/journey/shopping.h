// Counters of all kinds: the shops at home, the stores and stations of the towns, the rugs of the merchants.
#pragma once
#include "journey/errands.h"
#include "town/deals.h"

struct MapRow;
namespace town {
enum class Spot;
}

namespace journey {

story::Actor* whoStandsAt(town::Spot); // goes to that town; null when nobody waits there

std::vector<const StoreRow*> openStores(); // of both towns
bool visitStore(int store); // false: its window has not opened
bool takeOffer(int number, int count = 1); // in the open window, as many as can be paid for; false: not one

const MapRow* roundOf(int merchant); // an open map where it is often met; null when there is none
bool callAtRug(int merchant, long until); // its window is open then; false: it has not come by that time

}
