// While a scene is played, every way out of the room is held: buttons, taps on the land, the view. Only its lines and
// windows answer. It ends with whoever tells it, so nothing stays held for good.
#pragma once
#include "stage/kind.h"

struct obj_Cinematic_CTRL : Kind<obj_Cinematic_CTRL> {
  AnyRef teller;
  bool isBeginning = true; // in the step of the tap that sets it off

  obj_Cinematic_CTRL();
  void end(); // as soon as the last window has closed
  void onRoomStart() override { onStep(); }
  void onStep() override;
};

bool isUndisturbed(); // no curtain, talk or pop-up lies in front
bool isKeplarFree(); // nor does a scene hold things still
