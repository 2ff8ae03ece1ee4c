// The gate of the Dark Area, what guards it, and the one who judges whoever wants to pass.
#include "data/items.h"
#include "data/pictures/masks.h"
#include "data/pictures/story.h"
#include "data/rooms/home.h"
#include "data/rooms/world.h"
#include "stage/painter.h"
#include "story/bosses.h"
#include "story/cast.h"
#include "world/place.h"
#include "world/wild.h"
#include "world/wild_gear.h"

using namespace story;

namespace {

struct obj_DarkArea_Gate : Kind<obj_DarkArea_Gate> {
  bool Open = false; // closes again whenever the place is built anew
  int imgIndex = 3; // of the glow
  Timer flickers{this, &obj_DarkArea_Gate::flicker};

  obj_DarkArea_Gate()
  {
    sprite = spr_DarkArea_Gate;
    depth = stage->scene().height - y;
    flickers = 4;
  }
  void flicker()
  {
    imgIndex = imgIndex == 5 ? 3 : imgIndex + 1;
    flickers = 4;
  }
  // Nobody looks further before it opens.
  void onStep() override
  {
    auto* camera = oldest<obj_hunt_Camera>();
    if (!camera) return;
    camera->Trava_Manual = !Open;
    if (!Open) camera->lookAt(261 + viewWidth / 2.0, 636 + viewHeight / 2.0);
  }
  void onDraw(Painter& painter) const override
  {
    painter.sprite(*sprite, imgIndex, x, y);
    painter.sprite(*sprite, 2, x, y);
    if (!Open) painter.sprite(*sprite, 1, x, y, {.glows = true});
    painter.sprite(*sprite, 0, x, y);
  }
};

// Wild creatures keep away from the gate, or learn to.
struct obj_Jackal_Punishment_Zone : Kind<obj_Jackal_Punishment_Zone> {
  obj_Jackal_Punishment_Zone()
  {
    mask = spr_Floor;
    xscale = 130;
  }
  void onStep() override
  {
    constexpr int sporeBomb = 66;
    for (obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>())
      if (touches(creature)) blast(findItem(sporeBomb)->hunt, creature.x, creature.y);
  }
};

const Guest zone(room_Dark_Area, at<obj_Jackal_Punishment_Zone>(471, 690));
const Guest gate(room_Dark_Area, at<obj_DarkArea_Gate>(536, 766));

Life gateKeeper(Actor& body)
{
  Npc me(body, 134);
  me.look("d211_idle", 0.4);
  me.balloon(true);
  while (co_await me.tapped()) {
    me.balloon(false);
    auto* gate = oldest<obj_DarkArea_Gate>();
    if (!gate || gate->Open) {
      co_await me.say<1>("You have been found worthy, {name}. Enter, but never forget where you are.");
      continue;
    }
    bool isFirst = bossesReturn == 23;
    if (isFirst) bossesReturn = 24;
    bool accepts = false;
    if (isFirst)
      accepts = co_await me.say<5>(
          "Stop. I am Ploudez, guardian of the Dark Area.",
          "Whatever was deleted falls down here, and evil souls with it.", "Nobody passes this gate untested.",
          "Words mean nothing to me. A soul shows itself only in battle.", "Win, and the gate opens. Do you accept?",
          Duel{bosses::ploudez, "I had better leave"});
    else
      accepts =
          co_await me.say<3>("Stop. I am Ploudez, guardian of the Dark Area.", "Nobody passes this gate untested.",
                             "Win, and the gate opens. Do you accept?", Duel{bosses::ploudez, "I had better leave"});
    if (!accepts) {
      co_await me.say<2>("Then your soul stays untested.", "You must not remain here. Go back to the light.");
      co_await me.travel(Curtain::Back, room_Server_City);
      co_return;
    }
    co_await me.say<1>("Then show me what you truly are.");
    if (!co_await me.battle(bosses::ploudez)) {
      me.look("d211_angry", 0.15);
      co_await me.say<2>("You have lost. A will alone does not bear the abyss.", "Leave, now!");
      co_await me.travel(Curtain::Back, room_MainRoom);
      co_return;
    }
    co_await me.say<3>("{name}. So that is your name.",
                       "I have judged your soul in battle, and what it wants is noble.",
                       "The gate opens. Far to the north-east is Dark Domain, and he whom you seek lies at its end.");
    if (auto* opened = oldest<obj_DarkArea_Gate>()) opened->Open = true;
  }
}

const Cast darkArea({{85, Resident, {room_Dark_Area, 610, 800}, gateKeeper}});

}
