// Two rings that open on the ground under a marked creature and turn against each other.
#pragma once
#include "world/wild.h"

struct obj_anal_circle01 : Kind<obj_anal_circle01> {
  Ref<obj_Vekk_HUNT> creature;

  void onStep() override;
  void onDraw(Painter&) const override;

private:
  struct Ring {
    double turn, turned = 0; // degrees: in a step, and so far
  } outer{5}, inner{-3};
  double size = 0.05; // full at 0.5
  int age = 0;
};
