// Fighters 201 to 300.
#include "battle/tricks.h"

namespace battle {
// clang-format off

void fighters201to300() {
}

}
