// The ground round somebody who matters. Wild creatures stay out of it, so they hide nobody and take no tap that was
// meant for another. It follows its owner and ends with it.
#pragma once
#include "stage/kind.h"

struct obj_Clearing : Kind<obj_Clearing> {
  AnyRef owner;

  obj_Clearing() { visible = false; }
  void onStep() override;
};

const obj_Clearing* clearingAt(double x, double y); // the nearest that reaches so far; all are wider during a scene
