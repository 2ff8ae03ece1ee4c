// The first minute of a new game: the guide says hello and asks for a name.
#include "data/pictures/story.h"
#include "data/rooms/menus.h"
#include "data/sounds/talk.h"
#include "frame/dialogue.h"
#include "frame/keyboard.h"
#include "frame/meadow.h"
#include "frame/saving.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "stage/painter.h"
#include "state/session.h"

namespace {

struct obj_Intro : Kind<obj_Intro> {
  std::string name;
  bool hasAsked = false;
  Timer begins{this, &obj_Intro::greet};

  obj_Intro()
  {
    sprite = spr_Guide_idle;
    frameSpeed = 0.4;
    xscale = -1;
    depth = -10;
    begins = 45;
  }
  void greet()
  {
    guideSays("Hello! You must be the new Keplar. I am Ostavel Maelis, and I look after the eggs.");
    guideSays(
        "A Keplar raises Vekkan: feeds them, trains them, and stands by them when things get rough. There is no better "
        "work.");
    guideSays("But first things first. What is your name?");
  }
  // Each step waits until what was said and asked is done.
  void onStep() override
  {
    if (begins.runs() || exists<obj_Text>() || Popup::top() || exists<obj_Transition>()) return;
    if (!name.empty()) {
      startNewGame(session->gameSaveSlot, name);
    } else if (!hasAsked) {
      hasAsked = true;
      enterText({.title = "What is your name?", .onDone = [this](std::string typed) {
                   name = std::move(typed);
                   guideSays("Welcome, " + name +
                             "! Come along. Somebody is waiting for you, and has been for a while.");
                 }});
    } else {
      RoomTransition(Curtain::Story, room_MainMenu); // thought better of it
    }
  }
};

}

const Room room_Intro_Screen = define<room_Intro_Screen>({
    .pieces = {at<obj_Meadow>(0, 0, [](auto& meadow) { meadow.floor = 200; }), at<obj_Intro>(410, 206)},
    .start = [] { audio->stopAll(), playRoomTrack(BGM_Hello); },
});
