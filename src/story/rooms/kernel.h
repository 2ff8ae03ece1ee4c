// The Kernel Zone, the log room and the top of the tower, and what their scenes are played with.
#pragma once
#include "frame/flourishes.h"
#include "story/actor.h"
#include "world/land.h"

namespace kernel {

// The last steps of the last arc. One log is read at each step from TowerOpen on.
constexpr int Arrived = 36, GuardMet = 37, TowerOpen = 38, LogsRead = 41, LastFight = 42, Retreated = 43,
              OverlordBeaten = 44, Ended = 45, Told = 46;

bool isFree(); // of the machine

constexpr Spot gate{430, 650}, towerDoor{430, 262}; // of the Kernel Zone
constexpr Spot landing{269, 494}, summitView{269, 174}, engineEye{290, 104}; // of the top of the tower
constexpr Spot arms{286, 220}; // there, when all is over

// Sky, clouds and terraces, with what floats in the air.
struct obj_Heavens : Kind<obj_Heavens> {
  void show(const Sprite& place); // gives the room its size
  void onDraw(Painter&) const override;
};

// The great wheel over the tower, with DIDI's eye in it.
struct obj_DIDI_Engine : Kind<obj_DIDI_Engine> {
  obj_DIDI_Engine();
};

// Hides the summit from whoever climbs towards it. Only the eye shows.
struct obj_BlackScreen : Kind<obj_BlackScreen> {
  obj_BlackScreen() { depth = -500; }
  void onDraw(Painter&) const override;
};

// Comes down on its chain, holds somebody, and is drawn up when it is told to let go.
struct obj_DIDI_Claw : Kind<obj_DIDI_Claw> {
  story::Other prey;
  bool isShut = false, letsGo = false;
  obj_DIDI_Claw();
  void onStep() override;
  void onDraw(Painter&) const override;
};

// From its place to the left, where a shield splits it.
struct obj_Last_Beam : Kind<obj_Last_Beam> {
  double endsAt = 0;
  obj_Last_Beam() { depth = -400; }
  void onDraw(Painter&) const override;
};

// Fills the view for as long as its line is read. The frame says which one.
struct obj_Puljell_Memories : Kind<obj_Puljell_Memories> {
  double w_fade = 1; // of the veil over it
  obj_Puljell_Memories();
  void onStep() override;
  void onDraw(Painter&) const override;
};

struct obj_Puljell_Memory_Sphere : Kind<obj_Puljell_Memory_Sphere> {
  bool Move = false; // to the heart of whoever remembers
  Spot heart;
  double timer = randomReal(0, 100);
  obj_Puljell_Memory_Sphere();
  void onStep() override;
};

// The machine tears itself apart, for as long as it takes. When it is finished, the sun is up.
struct obj_Final_Room_Explosions : Kind<obj_Final_Room_Explosions> {
  Spot wreck;
  void onCreate() override;
  void onStep() override;
  void finish();

private:
  int age = 0;
};

// One pair of hands, then all of the Kernel. Every tap and key of the player is a clap, too.
struct obj_Applause : Kind<obj_Applause> {
  bool diesAway = false;
  obj_Applause() { pinned = true; }
  void onPressAnywhere(Pointer) override;
  void onKey(Key) override;
  void onStep() override;

private:
  int age = 0;
  double crowd = 0; // claps a step
};

void leaveArms(); // where he stood last

}
