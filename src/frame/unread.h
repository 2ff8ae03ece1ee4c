// What opens where a hand may still be pressing heeds nobody before it could have been read. A hand that has moved there,
// or taken another key, needs a glance; one that only goes on pressing needs longer. Each press meanwhile, wherever it
// goes, starts the wait anew.
#pragma once
#include "stage/stage.h"

class Unread {
public:
  static constexpr int glance = 8, reading = 36; // steps

  void begin() { left = reading; }
  void pass() // a step
  {
    if (left > 0) left = stage->isPressedInVain() ? reading : left - 1;
  }
  void end() { left = 0; }
  bool isOver() const { return left == 0; }
  bool heeds(int least) // the press that is heard now; for a hand that has moved there, it waits so many steps
  {
    if (isOver() || (!stage->isPressedAgain() && left <= reading - least)) return true;
    if (!stage->isPressedAgain()) stage->forgetPress();
    begin();
    return false;
  }

private:
  int left = 0;
};
