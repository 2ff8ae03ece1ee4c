// Shakes the room while it shows all of it at once.
#pragma once
#include "stage/audio.h"
#include "stage/kind.h"

struct obj_Camera : Kind<obj_Camera> {
  double shakeMagnitude = 0, shakeLength = 0, shakeRemain = 0;
  void onStep() override;
};

// Dies away over so many steps; a weaker shake than the one that runs is only heard.
void ScreenShake(double magnitude, int length, SoundRef sound);
