// Plays the game as a person would, through pointer and keys, but without a window.
#pragma once
#include "data/rooms/home.h"
#include "frame/button.h"
#include "game.h"
#include "platform/silent.h"
#include "stage/queries.h"

#include <optional>

class Player {
public:
  explicit Player(const Room& first = room_MainRoom, uint64_t seed = 1, std::string saves = "")
      : machine(SilentPlatform::usualStart, std::move(saves)), game(seed, first)
  {
    wait();
  }
  // From the start of the game.
  Player(uint64_t seed, Moment start, std::string saves) : machine(start, std::move(saves)), game(seed) { wait(); }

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
  void press(Key key) { hand({.kind = InputEvent::KeyPress, .key = key}); }
  void release(Key key) { hand({.kind = InputEvent::KeyRelease, .key = key}); }
  void tap(Key key)
  {
    press(key);
    release(key);
  }

  // The buttons that have just opened, as everybody does who means to press one.
  void read()
  {
    waitUntil([] {
      for (const Button& button : all<Button>())
        if (button.canBeTapped() && !button.isRead()) return false;
      return true;
    });
  }
  void accept() // what is marked
  {
    read();
    tap(Key::Enter);
  }

  struct Spot {
    double x, y;
  };
  // Where a finger would hit the instance, in pixels of the view: its middle, or what is drawn closest to that. Empty
  // when nothing of it lies in the view.
  std::optional<Spot> spotOf(const Instance& target) const
  {
    const Scene::View view = target.pinned ? Scene::View{} : stage->scene().view;
    Box box = target.box();
    box.left = std::max(box.left, view.x), box.right = std::min(box.right, view.x + viewWidth / view.zoom);
    box.top = std::max(box.top, view.y), box.bottom = std::min(box.bottom, view.y + viewHeight / view.zoom);
    double x = (box.left + box.right) / 2, y = (box.top + box.bottom) / 2, least = 1e9;
    std::optional<Spot> spot;
    auto consider = [&](double atX, double atY) {
      double distance = std::abs(atX - x) + std::abs(atY - y);
      if (distance >= least || !target.covers(atX, atY)) return;
      least = distance;
      spot = {(atX - view.x) * view.zoom, (atY - view.y) * view.zoom};
    };
    if (box.left >= box.right || box.top >= box.bottom) return spot;
    consider(x, y);
    if (!spot)
      for (double atY = box.top + 0.5; atY < box.bottom; atY++)
        for (double atX = box.left + 0.5; atX < box.right; atX++) consider(atX, atY);
    return spot;
  }
  bool tap(const Instance& target)
  {
    if (auto* button = dynamic_cast<const Button*>(&target); button && !button->isRead()) read();
    auto spot = spotOf(target);
    if (spot) tap(spot->x, spot->y);
    return bool(spot);
  }
  // Taps the oldest one; false when there is none in the view.
  template <class K> bool tap()
  {
    K* target = oldest<K>();
    return target && tap(*target);
  }

  bool picture(const std::string& path)
  {
    draw();
    return view.savePng(path);
  }
  const Image& draw()
  {
    game.stage.draw(view);
    machine.show(view);
    return view;
  }

  SilentPlatform machine;
  Game game;

private:
  Image view{viewWidth, viewHeight};
};
