// Plays the game as a person would, through pointer and keys, but without a window.
#pragma once
#include "platform/silent.h"
#include "stage/queries.h"
#include "state/game.h"

class Player {
public:
  explicit Player(const Room& first = room_MainRoom, uint64_t seed = 1) : game(seed, first) { wait(); }

  void wait(int steps = 1)
  {
    for (; steps > 0; steps--) {
      std::vector<InputEvent> events;
      machine.listen(events);
      game.stage.step(events);
    }
  }
  // False when it has not come true after so many steps.
  template <class Condition> bool waitUntil(Condition condition, int mostSteps = 900)
  {
    for (; !condition(); mostSteps--) {
      if (mostSteps == 0) return false;
      wait();
    }
    return true;
  }
  bool waitFor(const Room& room)
  {
    return waitUntil([&] { return &game.stage.room() == &room; });
  }

  void hand(InputEvent event)
  {
    machine.script.push_back(event);
    wait();
  }
  void press(double x, double y, int finger = 0) { hand({InputEvent::Press, finger, x, y}); }
  void move(double x, double y, int finger = 0) { hand({InputEvent::Move, finger, x, y}); }
  void release(double x, double y, int finger = 0) { hand({InputEvent::Release, finger, x, y}); }
  void tap(double x, double y)
  {
    press(x, y);
    release(x, y);
  }
  // Taps the middle of the oldest one; false when there is none.
  template <class K> bool tap()
  {
    K* target = oldest<K>();
    if (!target) return false;
    const Scene::View& view = game.stage.scene().view;
    Box box = target->box();
    double x = (box.left + box.right) / 2, y = (box.top + box.bottom) / 2;
    if (target->pinned) tap(x, y);
    else tap((x - view.x) * view.zoom, (y - view.y) * view.zoom);
    return true;
  }

  bool picture(const std::string& path)
  {
    game.stage.draw(view);
    machine.show(view);
    return view.savePng(path);
  }

  SilentPlatform machine;
  Game game;

private:
  Image view{viewWidth, viewHeight};
};
