// The bottom of the Dark Area, where the rebel angel lies in chains.
#include "data/rooms/story.h"
#include "state/quests.h"
#include "story/rooms/hall.h"

namespace {

void buildChamber()
{
  story::layChamber(art::Tiles::Shade);
  if (quests::bossesReturn >= 25 && quests::ultimateOrganism != 35)
    story::laySpots({{130, 200}, {408, 200}, {269, 240}}, {Gathering::Liquid, Gathering::Wood});
}

}

const Room room_Holgek_Chamber = define<room_Holgek_Chamber>(story::hall({.build = buildChamber}));
