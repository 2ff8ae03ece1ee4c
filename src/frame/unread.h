// What opens where a hand is at work must not be answered by it. Whoever presses the same place or key again is heard once
// the change could have been noticed; a hand that has moved there, or rested before, needs a glance.
#pragma once
#include "stage/stage.h"

#include <algorithm>

class Unread {
public:
  static constexpr int glance = 8, pause = 15, notice = 24, rest = 60; // steps

  void begin() { left = notice, before = stage->lastPress(); }
  void pass() // a step
  {
    if (left == notice) before = stage->lastPress(); // also the one that opened it in this step
    else if (!stage->lastPress().isLike(before)) before = {}; // the hand has been elsewhere since
    if (left > 0) left--;
  }
  void end() { left = 0; }
  void putOff() { left = std::max(left, pause), before = stage->lastPress(); } // a hand that hurries on pauses first
  bool isOver() const { return left == 0; }
  bool heeds(int least) const // the press that is heard now; for a hand that has moved there, it waits so many steps
  {
    const Press& now = stage->lastPress();
    bool goesOn = now.isLike(before) && now.step - before.step < rest;
    return isOver() || (!goesOn && left <= notice - least);
  }

private:
  int left = 0;
  Press before; // it opened
};
