// One of the bunches that Vaknost has lost in Clear Oasis. It goes into no bag: what counts is how many still lie there.
#pragma once
#include "world/usable.h"

struct obj_Vaknost_Bananas : Kind<obj_Vaknost_Bananas>, Usable {
  obj_Vaknost_Bananas();
  void onCreate() override;
  void onPress(Pointer) override { use(); }
  std::string_view prompt() const override { return "Take"; }
  void use() override;
  void onDraw(Painter&) const override;
};
