// Small things that happen on the maps and in dungeons.
#pragma once
#include "stage/kind.h"

// Where something was picked up.
struct obj_CollectItem : Kind<obj_CollectItem> {
  obj_CollectItem();
  void onAnimationEnd() override { remove(); }
};

// What is left of a beaten creature for a moment.
struct obj_Death_FX : Kind<obj_Death_FX> {
  Ref<Instance> Target; // it goes along with somebody
  obj_Death_FX();
  void onStep() override;
  void onAnimationEnd() override { remove(); }
};
