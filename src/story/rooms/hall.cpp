#include "story/rooms/hall.h"

#include "frame/clock.h"
#include "platform/platform.h"
#include "state/session.h"
#include "world/dungeon/contents.h"
#include "world/dungeon/door.h"
#include "world/dungeon/events.h"
#include "world/dungeon/moving.h"
#include "world/map.h"
#include "world/place.h"

namespace story {

RoomRow hall(Hall plan)
{
  return {.persistent = true, .build = [plan] {
            if (SpriteRef backdrop = findMap(stage->room())->backdrop()) session->BattleBG = backdrop;
            if (eventLeadingTo(stage->room())) session->CanRecover = false;
            plan.build();
            create<obj_Temporeal>(0, 0);
            create<obj_BG_World_mus>(0, 0);
            create<obj_Place_HUD>(0, 0);
            create<obj_Dungeon_Exit>(6, 6).BackRoom = plan.BackRoom;
            create<obj_hunt_Camera>(0, 0).lookAt(plan.view.x, plan.view.y);
            platform->keepScreenOn(true);
          }};
}

void layChamber(art::Tiles tiles) { create<obj_D_Rooms>(0, 0).build({tiles}); }

void laySpots(std::initializer_list<Spot> places, std::initializer_list<Gathering> materials, int item)
{
  for (auto [x, y] : places) {
    auto& spot = create<obj_GatheringSpot>(x, y);
    spot.be(pick(materials));
    spot.Quantity = randomWhole(3, 5);
    spot.SetReward = item;
  }
}

}
