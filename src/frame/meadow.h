// The meadow behind the main menu: clouds drift, and creatures come by. They like to be tapped.
#pragma once
#include "data/sounds/cries.h"
#include "data/species.h"
#include "stage/queries.h"

struct obj_Meadow : Kind<obj_Meadow> {
  double floor = 237; // where they walk

  obj_Meadow() { depth = 1'000'000; }
  void onRoomStart() override;
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  double drift = 0; // of the clouds
};

struct obj_Stroller : Kind<obj_Stroller> {
  Id species;

  void onCreate() override;
  void onStep() override;
  void onPress(Pointer) override;
  void onAnimationEnd() override;

private:
  enum class Mood { Walking, Resting, Playing };
  void take(Mood);
  bool isBlocked() const; // somebody is right ahead
  void decide();
  void comeBackAsAnother();

  Mood mood = Mood::Walking;
  double pace = 0.5, floor = 0;
  Timer decides{this, &obj_Stroller::decide};
};
