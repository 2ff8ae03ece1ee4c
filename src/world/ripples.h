// Wherever fish live wild, the water in view shows rings now and then, and a fish jumps. A tap catches it, without bait.
// In a dungeon, where the keys do all that taps do, so does Space.
#pragma once
#include "stage/kind.h"

struct obj_Ripple : Kind<obj_Ripple> {
  static constexpr int lasts = 150;
  int ID = 0; // the fish

  void onCreate() override;
  void onStep() override;
  void onPress(Pointer) override;
  void onKey(Key) override;
  void onDraw(Painter&) const override;

private:
  void land();
  int age = 0, side = 1;
};
