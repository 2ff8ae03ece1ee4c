// The view, the light and the music of a scene. All of it begins at once; a life waits for the end of what has one with
// co_await. Players who want less motion see no glide, no shake and only a dim flash.
#pragma once
#include "frame/transition.h"
#include "stage/audio.h"
#include "story/actor.h"

namespace story {

using Effect = Until<bool (*)()>;

// What is looked at stands in the middle of what the box of the lines leaves free.
void lookAt(double x, double y);
void lookAt(Other);
Effect pan(double x, double y, double speed = 6);
Effect pan(Other, double speed = 6);
void bringIntoView(const Actor&); // only if the box or the edge of the view would hide it

constexpr int endless = 1'000'000'000;
void shake(double strength, int steps, SoundRef = none);
void stopShaking();

struct obj_Screen_Flash : Kind<obj_Screen_Flash> {
  double percent = 1, slow_multy = 1; // how much of it is left; how many times longer than usual it lasts
  obj_Screen_Flash() { pinned = true, depth = -9'999'980; }
  void onStep() override;
  void onDraw(Painter&) const override;
};
Effect flash(SoundRef = none, double slow = 1, Colour = white);

// A curtain that falls and rises in place. Between the two, things change unseen.
Effect curtainFalls(Curtain = Curtain::Town);
Effect curtainRises();

void music(SoundRef track, double fadeInMilliseconds = 0); // in place of that of the room
void fadeMusic(double gain, double milliseconds);
void placeMusic(); // the room's own again

}
