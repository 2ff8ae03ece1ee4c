// One of many things to choose from, beside a button that acts on the chosen one. A tap only chooses. Arrows choose as
// they go, and so could never reach the button with the right one chosen: Enter does its work on the spot.
#pragma once
#include "frame/button.h"

struct Choice : Kind<Choice, Button> {
  Ref<Button> actor;

  Choice() { sound = snd_Click01; }
  virtual void choose() = 0;

  std::string refusal() const override { return isFocused && actor ? actor->refusal() : ""; }
  void onTap() override
  {
    choose();
    if (isFocused && actor) actor->onTap();
  }
  void onStep() override
  {
    if (isFocused && !wasFocused) choose();
    wasFocused = isFocused;
  }

private:
  bool wasFocused = false;
};
