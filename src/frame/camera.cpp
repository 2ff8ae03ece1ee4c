#include "frame/camera.h"

#include "frame/sound_switches.h"
#include "stage/queries.h"

#include <algorithm>
#include <cmath>

void obj_Camera::onStep()
{
  Scene::View& view = stage->scene().view;
  view.x = std::round(randomReal(-shakeRemain, shakeRemain));
  view.y = std::round(randomReal(-shakeRemain, shakeRemain));
  if (shakeRemain > 0) shakeRemain = std::max(0.0, shakeRemain - shakeMagnitude / shakeLength);
}

void ScreenShake(double magnitude, int length, SoundRef sound)
{
  for (obj_Camera& camera : all<obj_Camera>())
    if (magnitude > camera.shakeRemain) {
      camera.shakeMagnitude = camera.shakeRemain = magnitude;
      camera.shakeLength = length;
    }
  PlaySoundFX(sound);
}
