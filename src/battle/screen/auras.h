// What shows around the fighters themselves.
#pragma once
#include "battle/fighter.h"

namespace battle {

// Behind both: the element that rages around a special's blow, and the gloom in which a boss stands.
struct obj_Auras : Kind<obj_Auras> {
  bool meetsBoss = false;

  obj_Auras() { depth = 140; }
  void onDraw(Painter&) const override;
};

// A column of light in which a fighter arrives.
struct obj_summonFX : Kind<obj_summonFX> {
  obj_summonFX();
  void onAnimationEnd() override { remove(); }
};

// Circles above the head of whoever has lost the thread, until it recovers or a special opens.
struct obj_Confused_FX : Kind<obj_Confused_FX> {
  Ref<Fighter> Target;

  obj_Confused_FX() { depth = -50; }
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  int age = 0;
};

}
