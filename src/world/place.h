// What all rooms of the island have in common: the way back, the view that is dragged about, the music of the hour.
#pragma once
#include "frame/button.h"
#include "frame/camera.h"
#include "frame/transition.h"

// Whoever leaves a place for good finds it built anew next time.
bool leaveFor(Curtain, RoomRef); // false: another transition runs
bool travelTo(RoomRef); // by trolley

struct obj_Back_Button_VekkWorld : Kind<obj_Back_Button_VekkWorld, obj_Back_Button> {
  obj_Back_Button_VekkWorld();
  void onTap() override;
};
bool isUnderWayBack(const Instance&); // in part; whoever stands there hears no tap, or a slip would lead away

// Shows another part of the map when it is dragged, and glides on for a while. The arrow keys move it too.
struct obj_hunt_Camera : Kind<obj_hunt_Camera, obj_Camera> {
  bool Trava_Manual = false; // somebody else has set the view

  obj_hunt_Camera() { pinned = true; }
  void lookAt(double x, double y); // at once
  void hold() { isHeld = false; } // the finger has taken something else

  void onCreate() override;
  void onPressAnywhere(Pointer) override;
  void onReleaseAnywhere(Pointer) override;
  void onRoomEnd() override { hold(); } // the release is heard elsewhere
  void onStep() override;

private:
  void keepInside();
  double placeX = 0, placeY = 0; // without the shaking
  double glideX = 0, glideY = 0;
  bool isHeld = false;
  Pointer finger{};
};

void playBesideTrolley(SoundRef track); // of a room, as playRoomTrack does, but the trolley may ring out

// One step after it came, it chooses the track of the place and hour.
struct obj_BG_World_mus : Kind<obj_BG_World_mus> {
  obj_BG_World_mus() { visible = false, chooses = 1; }
  void onStep() override;

private:
  void choose();
  Timer chooses{this, &obj_BG_World_mus::choose};
};

// Where one is, and how the creature feels that would fight.
struct obj_Place_HUD : Kind<obj_Place_HUD> {
  obj_Place_HUD() { pinned = true, depth = -300; }
  void onDraw(Painter&) const override;
};

// Lies over dim places, and over all that are under the open sky at night. Lamps and windows shine through.
struct obj_Veil : Kind<obj_Veil> {
  obj_Veil() { depth = -900; }
  void onDraw(Painter&) const override;
};
