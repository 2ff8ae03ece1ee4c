// What the Keplar knows of each species. A form counts for its whole species, and nothing is ever forgotten.
#pragma once
#include "state/save.h"

#include <algorithm>

enum class Discovery {
  None,
  Seen, // met in a fight, or analysed in the wild
  Registered // has been the Keplar's own
};

inline Discovery discoveryOf(Id species) { return Discovery(save->bios[species.whole()]); }

inline void discover(Id species, Discovery how)
{
  save->bios[species.whole()] = int(std::max(discoveryOf(species), how));
}
