#include "frame/camera.h"

#include "frame/motion.h"
#include "frame/sound_switches.h"
#include "stage/queries.h"

#include <algorithm>

void obj_Camera::onRoomStart()
{
  if (follow) x = follow->x, y = heightOf(*follow);
  show();
}

void obj_Camera::onStep()
{
  const Scene& scene = stage->scene();
  if (follow) {
    x += (follow->x - x) / 2;
    y += (heightOf(*follow) - y) / 2;
  }
  // From near it may look a little beyond the edge, or those who stand there would not be in the middle.
  double halfWidth = viewWidth / 2.0 / scene.view.zoom / zoom, halfHeight = viewHeight / 2.0 / scene.view.zoom / zoom;
  x = std::clamp(x, halfWidth, std::max(halfWidth, scene.width - halfWidth));
  y = std::clamp(y, halfHeight, std::max(halfHeight, scene.height - halfHeight));
  if (!wantsLessMotion()) {
    x += randomReal(-shakeRemain, shakeRemain);
    y += randomReal(-shakeRemain, shakeRemain);
  }
  if (shakeRemain > 0) shakeRemain = std::max(0.0, shakeRemain - shakeMagnitude / shakeLength);
  choose();
  show();
}

void obj_Camera::show() { stage->scene().view = {x - viewWidth / 2.0 / zoom, y - viewHeight / 2.0 / zoom, zoom}; }

// False while a stronger one runs.
static bool shake(double magnitude, double length)
{
  bool begins = false;
  for (obj_Camera& camera : all<obj_Camera>())
    if (magnitude > camera.shakeRemain) {
      camera.shakeMagnitude = camera.shakeRemain = magnitude;
      camera.shakeLength = length;
      begins = true;
    }
  return begins;
}

void ScreenShake(double magnitude, int length, SoundRef sound)
{
  shake(magnitude, length);
  PlaySoundFX(sound);
}

void ScreenShake_Map(double magnitude, double length, SoundRef sound)
{
  if (shake(magnitude, length)) PlaySoundFX(sound);
}
