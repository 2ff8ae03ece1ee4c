// Wherever fish live wild, the water in view shows rings now and then, and a fish jumps. A tap catches it, without bait.
#pragma once
#include "world/usable.h"

struct obj_Ripple : Kind<obj_Ripple>, Usable {
  static constexpr int lasts = 150;
  int ID = 0; // the fish

  void onCreate() override;
  void onStep() override;
  void onPress(Pointer) override { use(); }
  std::string_view prompt() const override { return "Catch"; }
  bool isUrgent() const override; // while somebody counts them, E means nobody else
  void use() override;
  void onDraw(Painter&) const override;

private:
  int age = 0, side = 1;
};
