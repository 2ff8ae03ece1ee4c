// The home: the pet, its ball, what it leaves behind, and the way to the menu device.
#include "data/assets.h"
#include "data/rooms.h"
#include "frame/bounds.h"
#include "frame/button.h"
#include "frame/sound_switches.h"
#include "pet/dropping.h"
#include "pet/pet.h"

const Room room_MainRoom = define<room_MainRoom>({
    .backdrop = bg_Home,
    .pieces =
        {
            at<obj_Floor>(0, floorLine, [](auto& floor) { floor.xscale = viewWidth; }),
            at<obj_Wall>(-16, -500, [](auto& wall) { wall.yscale = 800; }),
            at<obj_Wall>(viewWidth, -500, [](auto& wall) { wall.yscale = 800; }),
            at<obj_Vekk>(269, floorLine),
            at<obj_Ball>(400, 120),
            at<obj_Back_Button>(6, 6, [](auto& button) { button.BackRoom = room_VekkVice; }),
        },
    .start =
        [] {
          playRoomTrack(BGM_Main_Lobby);
          bringBackDroppings();
        },
});
