// For those who watch what the Keplar picks up or fishes in their room.
#pragma once
#include "story/life.h"
#include "world/wild_finds.h"
#include "world/wild_gear.h"

#include <algorithm>

namespace story {

inline bool isFishHere(int item) { return std::ranges::count(fishHere(), item, &Find::item) > 0; }

// Once for each item that is found, as long as the actor lives.
template <std::invocable<obj_OW_Item_Collect&> F> void onFind(Npc& me, F notice)
{
  me.always([notice] {
    for (obj_OW_Item_Collect& find : all<obj_OW_Item_Collect>())
      if (find.ID && find.isNew()) notice(find);
  });
}

}
