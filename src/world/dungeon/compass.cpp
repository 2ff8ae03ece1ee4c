#include "world/dungeon/compass.h"

#include "art/creatures.h"
#include "data/pictures/dungeon.h"
#include "data/sounds/cries.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"
#include "world/dungeon/door.h"
#include "world/dungeon/run.h"

#include <numbers>

namespace {

constexpr double perchX = 502, perchY = 212; // above the gear
constexpr int risingSteps = 5, risingSpeed = 10, voice = 15;

}

obj_Zeanel::obj_Zeanel()
{
  pinned = true;
  depth = -500;
  x = perchX, y = perchY;
  frameSpeed = 0.3;
}

void obj_Zeanel::onStep()
{
  if (Sobe) y -= risingSpeed, Sobe = y > perchY;
  const auto& portal = *oldest<obj_D_Dungeon_Portal>();
  const Scene::View& view = stage->scene().view;
  double across = portal.x - view.x - viewWidth / 2, up = view.y + viewHeight / 2 - portal.y;
  bool isThere = isInView(portal);
  bearing = isThere ? std::fmod(bearing + 30, 360) : std::atan2(up, across) * 180 / std::numbers::pi;
  sprite = creaturePicture(isThere || Sobe ? "d904_win" : "d904_idle");
}

void obj_Zeanel::onDraw(Painter& painter) const
{
  if (!sprite) return;
  painter.sprite(spr_Compass_Dial, 0, x, y);
  painter.sprite(*sprite, frame, x, y + 10);
  double turn = bearing * std::numbers::pi / 180, far = 24;
  painter.sprite(spr_Compass_Arrow, std::round(bearing / 360 * spr_Compass_Arrow.frames), x + far * std::cos(turn),
                 y - far * std::sin(turn));
}

std::string whyNoZeanel(const Item&, double, double)
{
  if (!exists<obj_D_Rooms>()) return "It is of use in dungeons only.";
  if (!exists<obj_D_Dungeon_Portal>() || !exists<obj_D_Dungeon_Arrow>()) return "There is no way to find here.";
  if (exists<obj_Zeanel>()) return "One Zeanel knows the way as well as two.";
  return CanMove() ? "" : "Not now.";
}

void releaseZeanel(const Item&, double, double)
{
  dungeonRun().UsingZeanel = true;
  auto& zeanel = create<obj_Zeanel>(0, 0);
  zeanel.Sobe = true;
  zeanel.y += risingSteps * risingSpeed;
  PlaySoundFX(voiceSound(voice, Mood::Happy));
}
