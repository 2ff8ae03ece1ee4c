// A button that goes on for as long as it is held.
#pragma once
#include "frame/button.h"

// Beside an amount from 1 on. It stops at both ends: one tap too many must not spend everything.
struct obj_Amount_Arrow : Kind<obj_Amount_Arrow, obj_Text_Button> {
  Key twin{}; // held, it does the same
  int by = 1;
  std::function<int&()> amount;
  std::function<int()> most;
  obj_Amount_Arrow() { sound = none; }
  void onTap() override;
  void onStep() override;

private:
  static constexpr int startsAfter = 12, pause = 2; // steps
  void count();
  int held = 0;
};
