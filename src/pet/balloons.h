// What the pet shows above its head: needs stay until they are met and call again while nobody looks; moods pass.
#pragma once
#include "stage/kind.h"

enum class Balloon { // numbered as their kinds are
  Hunger = 1,
  Sickness,
  Injury,
  Belly,
  Mess,
  Cross,
  Song,
  Hey,
  Praise,
  Scold,
  Hm,
  Boredom,
  Food,
  Tears
};

struct obj_Balloon_MASTER : Kind<obj_Balloon_MASTER> {
  Timer ends{this, &obj_Balloon_MASTER::remove};
  int CallTimer = 300; // steps without the player until it calls again

  obj_Balloon_MASTER();
  void show(Balloon);
  bool isNeed() const;
  bool is(Balloon which) const { return which == balloon; }
  void onStep() override;

private:
  void follow();
  Balloon balloon = Balloon::Hm;
};

void showBalloon(Balloon); // above the pet; scolding costs friendship
void showInstead(Balloon); // of all others
bool bringForward(Balloon); // in front of the others; false where there is none

struct obj_Bad_Mood : Kind<obj_Bad_Mood> { // a dark little cloud that drifts off
  obj_Bad_Mood();
  void onStep() override;
};
