// The active creature's stats, on a panel that slides down from the upper edge when tapped.
#pragma once
#include "frame/bounds.h"

#include <string>

struct Creature;

struct obj_Vekk_Info : Kind<obj_Vekk_Info> {
  static constexpr int openAt = 207;
  int YY = 0; // how far it has slid down

  obj_Vekk_Info();
  void onPress(Pointer) override;
  void onLeave(Pointer) override { ImClicked = false; }
  void onRelease(Pointer) override;
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  void keepFloorClear();
  bool ImClicked = false;
  Ref<obj_Wall> wall;
};

std::string hungerText(const Creature&);
std::string healthText(const Creature&, bool isDead);
double rightEdge(); // how far the floor can be seen beside the panel
