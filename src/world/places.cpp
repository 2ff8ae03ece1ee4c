// The rooms of all places that have a land of their own.
#include "data/rooms.h"
#include "frame/clock.h"
#include "state/session.h"
#include "world/land.h"
#include "world/map.h"
#include "world/place.h"
#include "world/wild.h"

namespace {

constexpr std::string_view villageOrigins =
#include "world/layouts/village_origins.txt"
    ;

RoomRow place(std::string_view layout)
{
  return {.persistent = true, .build = [=] {
            const MapRow& map = *findMap(stage->room());
            buildLand(layout);
            create<obj_Temporeal>(0, 0);
            create<obj_BG_World_mus>(0, 0);
            create<obj_Back_Button_VekkWorld>(6, 6);
            create<obj_hunt_Camera>(0, 0).lookAt(650, 560);
            if (map.isHunted()) create<obj_Wild_ItemCreator>(0, 0);
            session->BattleBG = map.BattleBG;
            session->HPTrainMulti = map.HPTrainMulti;
            session->CanRecover = false;
            platform->keepScreenOn(true);
          }};
}

}

const Room room_Village_Origins = define<room_Village_Origins>(place(villageOrigins));
