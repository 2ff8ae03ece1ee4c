#include "story/staging.h"

#include "art/parts/talk.h"
#include "frame/motion.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"
#include "state/session.h"
#include "world/place.h"

#include <algorithm>
#include <cmath>

namespace story {

namespace {

constexpr double aboveTheBox = (viewHeight - art::dialogueBox.y) / 2.0;

// Where the middle of the view glides, slower towards the end.
struct obj_View_Pan : Kind<obj_View_Pan> {
  double toX = 0, toY = 0, pace = 0;

  obj_View_Pan() { visible = false; }
  void onStep() override
  {
    double way = std::hypot(toX - x, toY - y), step = std::min(pace, 1 + way / 6);
    if (way <= step || wantsLessMotion()) x = toX, y = toY, remove();
    else x += (toX - x) * step / way, y += (toY - y) * step / way;
    oldest<obj_hunt_Camera>()->lookAt(x, y);
  }
};

void glideTo(double x, double y, double speed)
{
  auto* camera = oldest<obj_hunt_Camera>();
  if (!camera) return;
  for (obj_View_Pan& earlier : all<obj_View_Pan>()) earlier.remove();
  const Scene& scene = stage->scene();
  auto& glide = create<obj_View_Pan>(camera->x, camera->y);
  glide.toX = std::clamp(x, viewWidth / 2.0, std::max(viewWidth / 2.0, scene.width - viewWidth / 2.0));
  glide.toY = std::clamp(y, viewHeight / 2.0, std::max(viewHeight / 2.0, scene.height - viewHeight / 2.0));
  glide.pace = speed;
}

// In the first step of a room, some have no picture yet.
double middleOf(Other who)
{
  const Actor& actor = *who.find();
  return actor.sprite ? (actor.box().top + actor.y) / 2 : actor.y - 20;
}

}

void lookAt(double x, double y)
{
  for (obj_View_Pan& glide : all<obj_View_Pan>()) glide.remove();
  if (auto* camera = oldest<obj_hunt_Camera>()) camera->lookAt(x, y + aboveTheBox);
}

void lookAt(Other who)
{
  if (who) lookAt(who.x(), middleOf(who));
}

Effect pan(double x, double y, double speed)
{
  glideTo(x, y + aboveTheBox, speed);
  return Effect([] { return !exists<obj_View_Pan>(); });
}

Effect pan(Other who, double speed)
{
  return who ? pan(who.x(), middleOf(who), speed) : Effect([] { return true; });
}

void bringIntoView(const Actor& actor)
{
  auto* camera = oldest<obj_hunt_Camera>();
  if (!camera || camera->Trava_Manual) return;
  const Scene::View& view = stage->scene().view;
  Box body = actor.box();
  bool isSeen = body.left > view.x + 90 && body.right < view.x + viewWidth - 90 && body.top > view.y + 50 &&
                actor.y < view.y + art::dialogueBox.y - 16;
  if (!isSeen) pan(Other(&actor), 14);
}

void shake(double strength, int steps, SoundRef sound) { ScreenShake_Map(strength, steps, sound); }

void stopShaking()
{
  for (obj_Camera& camera : all<obj_Camera>()) camera.shakeRemain = 0;
}

void obj_Screen_Flash::onStep()
{
  percent -= 0.08 / slow_multy;
  if (percent <= 0) remove();
}

void obj_Screen_Flash::onDraw(Painter& painter) const
{
  double strength = std::clamp(percent, 0., 1.) * (wantsLessMotion() ? 0.25 : 1);
  painter.box({0, 0, viewWidth, viewHeight}, (tint & 0xffffff) | Colour(strength * 255) << 24);
}

Effect flash(SoundRef sound, double slow, Colour colour)
{
  auto& light = create<obj_Screen_Flash>(0, 0);
  light.slow_multy = slow;
  light.tint = colour;
  PlaySoundFX(sound);
  return Effect([] { return !exists<obj_Screen_Flash>(); });
}

Effect curtainFalls(Curtain type)
{
  RoomTransition(type, none);
  return Effect([] { return !exists<obj_Transition>() || oldest<obj_Transition>()->hasCovered(); });
}

Effect curtainRises()
{
  return Effect([] { return !exists<obj_Transition>(); });
}

void music(SoundRef track, double fadeInMilliseconds)
{
  audio->stop(std::exchange(session->MapMusic, track));
  if (!save->music) return;
  audio->loop(track, fadeInMilliseconds > 0 ? 0 : 1);
  if (fadeInMilliseconds > 0) fadeMusic(1, fadeInMilliseconds);
}

void fadeMusic(double gain, double milliseconds) { audio->ramp(session->MapMusic, gain, milliseconds); }

void placeMusic()
{
  if (!exists<obj_BG_World_mus>()) return;
  for (obj_BG_World_mus& chooser : all<obj_BG_World_mus>()) chooser.remove();
  create<obj_BG_World_mus>(0, 0);
}

}
