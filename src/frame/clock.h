// The device's clock as the game needs it.
#pragma once
#include "platform/platform.h"
#include "stage/queries.h"

// Day and night of the places that have both.
struct obj_Temporeal : Kind<obj_Temporeal> {
  int hora = 0; // 0 to 23
  int night_ = 0; // 1 from 20 o'clock to 5

  obj_Temporeal() { visible = false; }
  void onCreate() override { look(); }
  void onRoomStart() override { look(); }
  void onStep() override { look(); }

private:
  void look();
};

bool isNight(); // where there is a clock
