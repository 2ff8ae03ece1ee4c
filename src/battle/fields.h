// The battle field: the land that has taken the place of the one where the fight began. Fight::spread changes it.
#pragma once
#include "battle/fighter.h"

namespace battle {

struct FieldRule;

// Opens from the middle to both sides. Its weather comes when it is half open.
struct obj_Terrain : Kind<obj_Terrain> {
  const FieldRule* rule = nullptr;
  double share[2] = {1, 1}; // of what its weather does, for the player and the opponent; 0 spares that side

  obj_Terrain() { depth = 900'000; }
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  void act();

  double burnLand = 0; // half of what is open, in pixels
  double heatwave = 0; // strength of its light
  int timer = 0; // steps since that began to shine
};

// In front of the fighters.
struct obj_Weather : Kind<obj_Weather> {
  Ref<obj_Terrain> Parent;

  obj_Weather() { depth = -45; }
  void onStep() override;
  void onDraw(Painter&) const override;
};

}
