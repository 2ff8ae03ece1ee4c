// Some species would be hopeless among their stage, or all but unbeatable: their moves seldom land, or always do.
// Their blows count more, or less. build/arena --balance names who needs a row.
#pragma once
#include "data/id.h"

namespace battle {

double mightOf(Id species); // 1 for most
double frailtyOf(Id giant); // so many times the usual share of its health goes with a blow; 1 for most

}
