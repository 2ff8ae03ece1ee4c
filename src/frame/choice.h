// One of many things to choose from, beside a button that acts on the chosen one. A tap only chooses. Arrows choose as
// they go, from the chosen one on, and so could never reach the button with the right one chosen: Enter does its work
// on the spot.
#pragma once
#include "frame/button.h"

struct Choice : Kind<Choice, Button> {
  Choice() { sound = snd_Click01; }
  virtual void choose() = 0;
  virtual bool isChosen() const = 0;

  // The button has to be older than its choices: of all that are marked, Enter takes the oldest.
  static void makeActor(obj_Text_Button& button) { button.key = "Enter", button.isMarked = button.isSkipped = true; }

  std::string refusal() const override { return isFocused && actor ? actor->refusal() : ""; }
  void onTap() override
  {
    choose();
    if (isFocused && actor) actor->onTap();
  }
  void onArrival() override { choose(); }
  void onStep() override { isMarked = isChosen(); }
};
