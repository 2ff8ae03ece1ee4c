// How handlers and free functions reach the running game: `stage->...`, `save->...`. No one hands it around and
// nothing is global for good: an object is current for as long as its `Use` lives. So each test has a game of its
// own, and several games can run side by side, one per thread.
#pragma once
#include <cassert>
#include <utility>

template <class T> class Current {
public:
  T* operator->() const
  {
    assert(now && "no game is running");
    return now;
  }
  T& operator*() const { return *operator->(); }
  explicit operator bool() const { return now; }

  class Use {
  public:
    explicit Use(T& thing) : before(std::exchange(now, &thing)) {}
    ~Use() { now = before; }
    Use(const Use&) = delete;

  private:
    T* before;
  };

private:
  static inline constinit thread_local T* now = nullptr;
};
