// Fights on the player's side by itself, where the opponent is too much for one. Nobody can hit it.
#pragma once
#include "battle/fighter.h"

namespace battle {

struct obj_Saeleth_Battle_Ally : Kind<obj_Saeleth_Battle_Ally, Fighter> {
  bool hasShot = false;

  void onStep() override;
  void onTouch() override {}
  void onStepEnd() override;
};

void callAlly();

}
