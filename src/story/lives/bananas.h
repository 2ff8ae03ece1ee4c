// One of the bunches that Vaknost has lost in Clear Oasis. It goes into no bag: what counts is how many still lie there.
#pragma once
#include "stage/kind.h"

struct obj_Vaknost_Bananas : Kind<obj_Vaknost_Bananas> {
  obj_Vaknost_Bananas();
  void onCreate() override;
  void onPress(Pointer) override;
  void onDraw(Painter&) const override;
};
