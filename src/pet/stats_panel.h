// The active creature's stats, on a panel that slides down from the upper edge when tapped.
#pragma once
#include "frame/bounds.h"
#include "frame/button.h"

#include <string>

struct Creature;

struct obj_Vekk_Info : Kind<obj_Vekk_Info, Button> {
  static constexpr int openAt = 207;
  int YY = 0; // how far it has slid down

  obj_Vekk_Info();
  std::string refusal() const override;
  void onTap() override;
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  void keepFloorClear();
  bool isUsable() const;
  Ref<obj_Wall> wall;
};

std::string written(double); // whole values without decimals, others with two at most
std::string hungerText(const Creature&);
std::string healthText(const Creature&, bool isDead);
double rightEdge(); // how far the floor can be seen beside the panel
