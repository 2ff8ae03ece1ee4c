// A countdown of an instance, declared as a member with the handler that it runs:
//
//     Timer wakes{this, &obj_Vekk::wakeUp};
//     wakes = 30; // wakeUp runs 30 steps from now
//
// It is off at -1, also while its handler runs, which may set it again. Fractions are cut, and whatever is below 1
// means off. Timers of one instance run in the order of their declaration, those of its base kind first.
#pragma once
#include <algorithm>
#include <concepts>

struct Instance;

class Timer {
public:
  static constexpr int off = -1;

  template <class K, class Base> Timer(K* owner, void (Base::*handler)()) : Timer(static_cast<Handler>(handler), owner)
  {}
  explicit Timer(Instance* owner) : Timer(nullptr, owner) {} // only counts
  Timer(const Timer&) = delete;

  template <class Number>
  requires std::integral<Number> || std::floating_point<Number> Timer& operator=(Number steps)
  {
    left = steps >= 1 ? int(std::min<double>(double(steps), 1e9)) : off;
    held = false;
    return *this;
  }
  Timer& operator=(const Timer& other) { return *this = int(other); }
  operator int() const { return left; }
  bool runs() const { return left != off; }
  void hold() { held = runs(); } // stands still at the next count

private:
  friend class Stage;
  using Handler = void (Instance::*)();
  Timer(Handler handler, Instance* owner);

  int left = off;
  bool held = false;
  Instance* owner;
  Handler handler;
  Timer* next = nullptr;
};
