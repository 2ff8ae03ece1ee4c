// What opens where a hand may still be pressing heeds nobody before it could have been read. A hand that has moved there,
// or taken another key, needs a glance; one that only goes on pressing needs longer, and each press starts the wait anew.
#pragma once
#include "stage/stage.h"

#include <algorithm>

class Unread {
public:
  static constexpr int glance = 8; // steps

  void begin() { left = reading; }
  void pass() { left = std::max(0, left - 1); } // a step
  void end() { left = 0; }
  bool isOver() const { return left == 0; }
  bool heeds(int least) // the press that is heard now; for a hand that has moved there, it waits so many steps
  {
    if (isOver() || (!stage->isPressedAgain() && left <= reading - least)) return true;
    stage->forgetPress();
    begin();
    return false;
  }

private:
  static constexpr int reading = 36;
  int left = 0;
};
