// Stands over the middle of the view: follows somebody, keeps inside the room, comes closer for great moments and shakes
// when asked to. A kind derived from it decides in choose() whom to look at from the next step on.
#pragma once
#include "stage/audio.h"
#include "stage/kind.h"

struct obj_Camera : Kind<obj_Camera> {
  Ref<Instance> follow; // without anybody it stays
  int zoom = 1; // 2 shows half the width and height
  double shakeMagnitude = 0, shakeLength = 0, shakeRemain = 0;

  obj_Camera() { visible = false; }
  void onRoomStart() override; // at once where it should be
  void onStep() override;

  virtual double heightOf(const Instance& followed) const { return followed.y; }
  virtual void choose() {}

private:
  void show();
};

// Dies away over so many steps. A weaker shake than the one that runs is only heard.
void ScreenShake(double magnitude, int length, SoundRef sound);
// The same for quakes on a map; a weaker one is not even heard.
void ScreenShake_Map(double magnitude, double length, SoundRef sound);
