#include "frame/camera.h"

#include "frame/motion.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"
#include "stage/queries.h"

#include <algorithm>
#include <cmath>

namespace {

// Where a shake shows more than is painted, the edge of the room goes on.
struct obj_Room_Edge : Kind<obj_Room_Edge> {
  obj_Room_Edge() { pinned = true, depth = 1e9; } // above the room, and below all that lies over the view
  void onDraw(Painter& painter) const override
  {
    const Scene& scene = stage->scene();
    const int left = std::max(0, -int(std::round(scene.view.x))), top = std::max(0, -int(std::round(scene.view.y)));
    const int right = std::min(viewWidth, int(scene.width - std::round(scene.view.x))) - 1;
    const int bottom = std::min(viewHeight, int(scene.height - std::round(scene.view.y))) - 1;
    const bool isWithin = left == 0 && top == 0 && right == viewWidth - 1 && bottom == viewHeight - 1;
    if (isWithin || scene.view.zoom > 1) return;
    Image& view = painter.picture();
    for (int y = 0; y < viewHeight; y++)
      for (int x = 0; x < viewWidth; x++)
        if (view.at(x, y) == black) view.at(x, y) = view.at(std::clamp(x, left, right), std::clamp(y, top, bottom));
  }
};

}

void obj_Camera::onRoomStart()
{
  if (!exists<obj_Room_Edge>()) create<obj_Room_Edge>(0, 0);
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
