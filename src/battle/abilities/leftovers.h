// What some abilities leave in the arena: coins to pick up, and a doll in place of a fighter that has slipped away.
#pragma once
#include "battle/fighter.h"

namespace battle {

// Worth a hundred Bits, also while the result is shown.
struct obj_Coin_Drop : Kind<obj_Coin_Drop> {
  void onCreate() override;
  void onStep() override;
  void onTouch() override;
  void onPress(Pointer) override;
  void onDraw(Painter&) const override;
};
void dropCoin(const Fighter& from);

// Pops up in a puff of smoke, lands, falls over and is gone.
struct obj_decoy : Kind<obj_decoy> {
  void onCreate() override;
  void onTouch() override;
  void onDraw(Painter&) const override;

private:
  int lies = 0; // steps since it landed
};
void leaveDecoy(const Fighter&);

}
