#include "frame/meadow.h"

#include "art/creatures.h"
#include "art/easel.h"
#include "art/scene/scenery.h"
#include "frame/motion.h"
#include "frame/popups.h"
#include "stage/painter.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr art::SceneSize size{viewWidth, viewHeight, 237};
constexpr double cloudSpeed = 0.4, usualFloor = 237;

constexpr int strollers[] = {713, 3, 26, 473, 53, 14, 241, 232, 63, 66, 30, 245, 10, 216, 25, 16, 415, 41, 24, 54};

const art::Landscape& meadow() { return art::landscapeCalled("Modular_Forest"); }

SpriteRow layer(Image (*draw)())
{
  return {.size = {size.width, size.height}, .paint = [draw](Image& picture, int) { picture.draw(draw(), 0, 0); }};
}

const Sprite sky("meadow sky", layer([] { return art::drawEmptySky(meadow(), size); }));
const Sprite clouds("meadow clouds", layer([] { return art::drawClouds(meadow(), size); }));
const Sprite land("meadow land", layer([] { return art::drawLand(art::easel(), meadow(), size); }));

}

void obj_Meadow::onRoomStart()
{
  constexpr int places = 8;
  for (int i = 0; i < places; i++) create<obj_Stroller>(30 + i * 68 + randomWhole(-8, 8), floor);
}

void obj_Meadow::onStep()
{
  if (!wantsLessMotion()) drift += cloudSpeed;
  if (drift >= viewWidth) drift -= viewWidth;
}

void obj_Meadow::onDraw(Painter& painter) const
{
  painter.sprite(sky, 0, 0, 0);
  painter.sprite(clouds, 0, -drift, 0);
  painter.sprite(clouds, 0, viewWidth - drift, 0);
  painter.sprite(land, 0, 0, 0);
  if (floor != usualFloor) painter.sprite(land, 0, 0, floor - usualFloor); // below it the first one goes on
}

void obj_Stroller::onCreate()
{
  floor = y;
  comeBackAsAnother();
  xscale = oneIn(2) ? 1 : -1;
  take(oneIn(3) ? Mood::Resting : Mood::Walking);
  frame = randomReal(0, 6);
}

// Nobody walks here twice at the same time.
void obj_Stroller::comeBackAsAnother()
{
  auto isHere = [this](Id id) {
    for (const obj_Stroller& other : all<obj_Stroller>())
      if (&other != this && other.species == id) return true;
    return false;
  };
  do species = oneOf(strollers);
  while (isHere(species));
  pace = randomReal(0.35, 0.8);
  const Sprite& idle = creaturePicture(species, "idle");
  constexpr double usualHeight = 50, nearest = 10;
  bool isTall = idle.origin.y - idle.picture(0).top > usualHeight; // it would hide behind the windows above
  double nearer = isTall ? nearest : randomReal(0, nearest);
  y = floor + nearer;
  depth = 100 - nearer;
}

bool obj_Stroller::isBlocked() const
{
  constexpr double room = 52;
  for (const obj_Stroller& other : all<obj_Stroller>())
    if (double ahead = (other.x - x) * xscale; ahead > 0 && ahead < room) return true;
  return false;
}

void obj_Stroller::take(Mood next)
{
  constexpr const char* actions[] = {"walk", "idle", "play"};
  mood = next;
  sprite = creaturePicture(species, actions[int(mood)]);
  frame = 0;
  frameSpeed = mood == Mood::Walking ? 0.15 + pace * 0.2 : mood == Mood::Playing ? 0.3 : 0.18;
  hspeed = mood == Mood::Walking ? pace * xscale : 0;
  decides = randomWhole(90, 400);
}

void obj_Stroller::decide()
{
  // Those who meet turn back in the end, so that nobody hides another.
  if (mood == Mood::Resting && (isBlocked() || oneIn(3))) xscale = -xscale;
  take(mood != Mood::Walking ? Mood::Walking : oneIn(3) ? Mood::Playing : Mood::Resting);
}

void obj_Stroller::onStep()
{
  if (x < -50 || x > viewWidth + 50) {
    xscale = x < 0 ? 1 : -1;
    comeBackAsAnother();
    take(Mood::Walking);
  } else if (mood == Mood::Walking && isBlocked()) {
    take(oneIn(2) ? Mood::Playing : Mood::Resting);
  }
}

void obj_Stroller::onPress(Pointer)
{
  if (!Popup::top() && mood != Mood::Playing) take(Mood::Playing);
}

void obj_Stroller::onAnimationEnd()
{
  if (mood == Mood::Playing) take(Mood::Resting);
}
