// The gate of the Dark Area, what guards it, and the one who judges whoever wants to pass.
#include "data/pictures/masks.h"
#include "data/pictures/story.h"
#include "data/rooms/home.h"
#include "data/rooms/world.h"
#include "stage/painter.h"
#include "story/cast.h"
#include "story/lives/bosses_return.h"
#include "world/place.h"
#include "world/wild.h"
#include "world/wild_gear.h"

using namespace story;

namespace {

struct obj_DarkArea_Gate : Kind<obj_DarkArea_Gate> {
  // Closes again whenever the place is built anew, but not before whoever comes back up from the Dark Domain.
  bool Open = session->dungeon != nullptr;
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

// Wild creatures keep away from the gate, or learn to: it frightens them and does no harm.
struct obj_Jackal_Punishment_Zone : Kind<obj_Jackal_Punishment_Zone> {
  Timer rests{this}; // while they run

  obj_Jackal_Punishment_Zone()
  {
    mask = spr_Floor;
    xscale = 130;
  }
  void onStep() override
  {
    if (rests.runs()) return;
    double middle = x + xscale / 2;
    for (obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>()) {
      if (!touches(creature) || !creature.isThere() || creature.acao >= Wild::Hit) continue;
      blast({}, creature.x, creature.y);
      creature.strollTo(creature.x + (creature.x < middle ? -xscale : xscale), creature.y, 2);
      rests = 60;
    }
  }
};

const Guest zone(room_Dark_Area, at<obj_Jackal_Punishment_Zone>(471, 690));
const Guest gate(room_Dark_Area, at<obj_DarkArea_Gate>(536, 766));

// Ploudez weighs souls, and thinks of everything as heavy or light.
Life gateKeeper(Actor& body)
{
  constexpr const char* invites = "Beat me, and you are light enough. Shall I lift the hammer?";
  const Choice challenge{"Accept the challenge and face Ploudez (Lv. 75)!", "Deny the challenge and leave."};
  Npc me(body, 134);
  auto isOpen = [] { return !exists<obj_DarkArea_Gate>() || oldest<obj_DarkArea_Gate>()->Open; };
  me.faceLeft();
  me.balloon(!isOpen());
  while (co_await me.tapped()) {
    me.balloon(false);
    if (isOpen()) {
      co_await me.say<1>("Weighed and passed, {name}. Dark Domain is far to the north-east. Travel light.");
      continue;
    }
    me.expect(bosses::ploudez);
    bool accepts = false;
    if (bossesReturn == boss_arc::SentDown) {
      accepts = co_await me.say<5>(
          "Stand still, please. Ploudez, guardian of the Dark Area. I weigh souls.",
          "All that is deleted falls past me, the wicked first. They have the most to carry.",
          "The heavy ones stay down there. A light one may visit. The gate opens for no other.",
          "I had scales once. Everybody held their breath. With a hammer, nobody can help being honest.", invites,
          challenge);
      bossesReturn = boss_arc::GatePassed;
    } else
      accepts = co_await me.say<3>("Stand still, please. You know the hammer, and the hammer remembers you.",
                                   "But a soul can put on weight between two visits, so I ask each time.", invites,
                                   challenge);
    if (!accepts) {
      co_await me.say<2>("Unweighed, then. It is no disgrace. Most people would rather not know.",
                         "But you cannot stand here; things fall on this spot. Back to Server City with you.");
      co_await me.travel(Curtain::Back, room_Server_City);
    }
    co_await me.say<1>("Breathe normally. This will show what you are made of.");
    Outcome outcome = co_await me.battle(bosses::ploudez);
    if (outcome.isLost) {
      me.look("d211_angry", 0.15);
      co_await me.say<2>("Too heavy. Not wickedness, I think; only a will that has not been exercised.",
                         "Go home, and grow. Hutell will send you down again.");
      co_await me.travel(Curtain::Back, room_MainRoom);
    }
    if (!outcome.isWon) continue;
    co_await me.say<3>("{name}. It is written on the inside, you know. I saw it as I went over.",
                       "Hardly an ounce. You are carrying somebody else, and even that only lifts you.",
                       "Pass. Far to the north-east is Dark Domain, and he whom you seek lies at its end.");
    if (auto* opened = oldest<obj_DarkArea_Gate>()) opened->Open = true;
  }
}

const Cast darkArea({{85, Resident, {room_Dark_Area, 610, 800}, gateKeeper}});

}
