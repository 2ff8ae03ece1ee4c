// Buttons that go on for as long as they are held.
#pragma once
#include "frame/button.h"

struct obj_Repeating_Button : Kind<obj_Repeating_Button, obj_Text_Button> {
  Key twin{}; // held, it does the same
  Action onHold;
  int startsAfter = 12, pause = 2; // steps
  void onTap() override;
  void onStep() override;

private:
  int held = 0;
};

// Beside an amount from 1 on. It stops at both ends: one tap too many must not spend everything.
struct obj_Amount_Arrow : Kind<obj_Amount_Arrow, obj_Repeating_Button> {
  int by = 1;
  std::function<int&()> amount;
  std::function<int()> most;
  obj_Amount_Arrow();

private:
  void count();
};
