// Small things that fly about at home and vanish by themselves.
#pragma once
#include "stage/kind.h"

enum class Sign { Heart, Star, Sleep, Plus, Spike, Cross };
void riseSigns(Sign, int count, double x, double y); // they drift upwards and fade
void scatterCrumbs(int count, double x, double y, int colour = 0);

struct obj_birth_light : Kind<obj_birth_light> { // whoever stands in it holds still
  obj_birth_light();
  void onCreate() override;
  void onStep() override;
  void onDraw(Painter&) const override;
  void onAnimationEnd() override { remove(); }
};

struct obj_KOd : Kind<obj_KOd> { // stars above a knocked-out pet
  obj_KOd();
  void onStep() override;
};

// The name of somebody new, in large letters.
void announce(std::string words);
