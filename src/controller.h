// Keeps the clocks and bounds that hold in every room. There is always exactly one.
#pragma once
#include "stage/queries.h"
#include "state/save.h"

struct obj_CTRL_persistent : Kind<obj_CTRL_persistent> {
  obj_CTRL_persistent() { stays = true; }
  void onCreate() override;
  void onRoomStart() override;
  void onStep() override;
  void onStepEnd() override;

private:
  void regainHealth();
  void regainEnergy();
  void boundActive();
  void runCountdowns();
  void watchWindow();
  void endActivities();
  void saveNowAndThen();

  int creatures = slotCount; // owned a step ago

  Timer health{this, &obj_CTRL_persistent::regainHealth};
  Timer energy{this, &obj_CTRL_persistent::regainEnergy};
};
