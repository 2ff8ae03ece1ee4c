#include "world/place.h"

#include "data/rooms/home.h"
#include "data/rooms/world.h"
#include "data/sounds/battle_tracks.h"
#include "data/sounds/common.h"
#include "data/sounds/home.h"
#include "data/sounds/menus.h"
#include "data/sounds/story.h"
#include "frame/clock.h"
#include "frame/dialogue.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "state/session.h"
#include "world/map.h"

#include <algorithm>
#include <cmath>

bool leaveFor(Curtain curtain, RoomRef target)
{
  if (!RoomTransition(curtain, target)) return false;
  audio->stop(snd_Train); // it rings out where it has led to, not further on
  stage->scene().persistent = false;
  session->isAtStation = target == RoomRef(room_Select_Map);
  return true;
}

bool travelTo(RoomRef target)
{
  if (!leaveFor(Curtain::Action, target)) return false;
  audio->stopAll();
  PlaySoundFX(snd_Train);
  return true;
}

obj_Back_Button_VekkWorld::obj_Back_Button_VekkWorld()
{
  pinned = true;
  BackRoom = room_MainRoom;
  depth = -1000;
  opensUnderHand = true; // whoever closes a window by Escape, once too often, goes on here
}

void obj_Back_Button_VekkWorld::onTap()
{
  if (leaveFor(Curtain::Back, BackRoom)) PlaySoundFX(snd_ClickBack);
}

bool isUnderWayBack(const Instance& one)
{
  const Scene::View& view = stage->scene().view;
  const auto* way = oldest<obj_Back_Button_VekkWorld>();
  const Box body = one.box();
  return way && way->visible &&
         way->box().overlaps({(body.left - view.x) * view.zoom, (body.top - view.y) * view.zoom,
                              (body.right - view.x) * view.zoom, (body.bottom - view.y) * view.zoom});
}

void obj_hunt_Camera::onCreate() { create<obj_Focus>(0, 0).leavesArrows = true; }

void obj_hunt_Camera::lookAt(double toX, double toY)
{
  placeX = toX, placeY = toY;
  glideX = glideY = 0;
  keepInside();
  x = placeX, y = placeY;
}

void obj_hunt_Camera::keepInside()
{
  const Scene& scene = stage->scene();
  placeX = std::clamp(placeX, viewWidth / 2.0, std::max(viewWidth / 2.0, scene.width - viewWidth / 2.0));
  placeY = std::clamp(placeY, viewHeight / 2.0, std::max(viewHeight / 2.0, scene.height - viewHeight / 2.0));
}

void obj_hunt_Camera::onPressAnywhere(Pointer pointer)
{
  if (Popup::top() || exists<obj_Text>() || session->Chat || topmostAt<Button>(pointer.x, pointer.y)) return;
  isHeld = true;
  finger = pointer;
  glideX = glideY = 0;
}

void obj_hunt_Camera::onReleaseAnywhere(Pointer pointer)
{
  if (pointer.id == finger.id) isHeld = false;
}

void obj_hunt_Camera::onStep()
{
  constexpr double keySpeed = 9, friction = 0.86;
  if (Trava_Manual) isHeld = false, glideX = glideY = 0;
  else if (isHeld && stage->pointer().id == finger.id) {
    Pointer now = stage->pointer();
    glideX = finger.x - now.x, glideY = finger.y - now.y;
    finger = now;
  } else if (!Popup::top() && !exists<obj_Text>() && !session->Chat) {
    auto pull = [](Key less, Key more) { return (stage->isHeld(more) - stage->isHeld(less)) * keySpeed; };
    double keysX = pull(Key::Left, Key::Right), keysY = pull(Key::Up, Key::Down);
    glideX = keysX != 0 ? keysX : glideX * friction;
    glideY = keysY != 0 ? keysY : glideY * friction;
  } else glideX = glideY = 0; // or whoever speaks would drift out of the view
  if (!Trava_Manual) placeX += glideX, placeY += glideY;
  keepInside();
  x = placeX, y = placeY;
  obj_Camera::onStep();
}

void playBesideTrolley(SoundRef track)
{
  if (!audio->isPlaying(snd_Train)) playRoomTrack(track);
  else if (save->music) audio->loop(track);
}

void obj_BG_World_mus::choose()
{
  if (!save->music) return;
  if (const MapRow* map = findMap(stage->room()); map && map->day) {
    session->MapMusic = isNight() && map->night ? map->night : map->day;
    if (map->untilPeace.day && !isAtPeace()) session->MapMusic = map->untilPeace.day;
  }
  playBesideTrolley(session->MapMusic);
}

void obj_BG_World_mus::onStep()
{
  if (audio->isPaused(session->MapMusic)) audio->resume(session->MapMusic);
  for (SoundRef jingle : std::initializer_list<SoundRef>{BGM_Win, BGM_Lose, BGM_ThaerturkTheme, BGM_Lab})
    audio->stop(jingle);
}
