// The home: the room around the pet, and what happens whenever somebody comes in.
#include "data/pictures/home.h"
#include "data/rooms/home.h"
#include "data/saved_assets.h"
#include "data/sounds/home.h"
#include "frame/bounds.h"
#include "frame/camera.h"
#include "frame/clock.h"
#include "frame/saving.h"
#include "frame/sound_switches.h"
#include "pet/birth.h"
#include "pet/dropping.h"
#include "pet/hud.h"
#include "pet/pet.h"
#include "pet/stats_panel.h"
#include "state/session.h"
#include "state/skills.h"

#include <cmath>

namespace {

// What the window shows through the day. Any other wall stays as it is.
struct obj_Home_Light : Kind<obj_Home_Light, obj_Temporeal> {
  void onRoomStart() override { shine(); }
  void onStep() override { shine(); }
  void shine()
  {
    obj_Temporeal::onStep();
    constexpr int sunset = 18;
    const Sprite& own = night_ ? bg_Home_Night : hora >= sunset ? bg_Home_Dusk : bg_Home;
    stage->scene().backdrop = isFirstWall(save->MainRoomBG) ? own : *savedAsset<Sprite>(save->MainRoomBG);
  }
};

constexpr int ballGiven = 15; // after this step of the guide

void prepareHome()
{
  platform->keepScreenOn(true);
  backUpFirstSlot();
  if (save->Tutorial[1] > ballGiven) save->Mitem[ballItem] = 1;
}

void moveIn()
{
  create<obj_Vekk>(220, floorLine);
  create<obj_Vekk_Info>(0, 0);
  for (const Piece& piece : homeControls()) piece();
  bringBackDroppings();
  if (save->Mitem[ballItem] > 0) create<obj_Ball>(290, 150);
}

void enterHome()
{
  save->LobbyMusic = numberInSaves(BGM_Main_Lobby.name);
  audio->stopAll(); // the tune of the home begins anew
  if (save->music) audio->loop(BGM_Main_Lobby);
  session->CanRecover = true;
  if (Creature& own = save->active(); own.isCreature() && knows(Skill::GoodRest))
    own.hp = std::max(own.hp, std::ceil(own.maxhp / 4));
  if (!awaitsFirstEgg()) moveIn();
}

}

const Room room_MainRoom = define<room_MainRoom>({
    .backdrop = bg_Home,
    .pieces =
        {
            at<obj_Floor>(0, floorLine, [](auto& floor) { floor.xscale = viewWidth; }),
            at<obj_Wall>(-16, -500, [](auto& wall) { wall.yscale = 800; }),
            at<obj_Wall>(viewWidth, -500, [](auto& wall) { wall.yscale = 800; }),
            at<obj_Home_Light>(0, 0),
            at<obj_Camera>(0, 0),
        },
    .build = prepareHome,
    .start = enterHome,
});
