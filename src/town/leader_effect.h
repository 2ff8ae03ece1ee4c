// A leader skill is crafted: the Leader's traits rise out of it, and an ordinary creature stays.
#pragma once
#include "frame/popups.h"

struct LeaderSkill;

struct obj_Leader_Craft_FX : Kind<obj_Leader_Craft_FX, Popup> {
  const LeaderSkill* skill = nullptr;

  void onCreate() override;
  void onPressAnywhere(Pointer) override { hurry(); }
  void onKey(Key) override { hurry(); }
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  void hurry(); // once all is shown
};
