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

struct obj_TeleportFX : Kind<obj_TeleportFX> { // somebody comes or goes
  obj_TeleportFX();
  void onAnimationEnd() override { remove(); }
};

// One of a row of sparks that draw a creature, from top to bottom.
struct obj_Sp_Spawn_Particle : Kind<obj_Sp_Spawn_Particle> {
  obj_Sp_Spawn_Particle();
  void onAnimationEnd() override { remove(); }
};

struct obj_GlitchFX : Kind<obj_GlitchFX> { // breaks the picture of somebody, here and there
  Ref<Instance> Master;
  obj_GlitchFX();
  void onStep() override;
  void onAnimationEnd() override { remove(); }

private:
  double XX, YY; // in its widths and heights
};
