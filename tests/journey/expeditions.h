// The four of the village who go out for the Keplar.
#pragma once
#include "town/expeditions.h"

namespace journey {

constexpr ExpeditionKind allExpeditions[] = {ExpeditionKind::Logging, ExpeditionKind::Quarry, ExpeditionKind::Diving,
                                             ExpeditionKind::Loot};

void tend(ExpeditionKind, double bitsToKeep); // takes what it has brought, and sends it out again

}
