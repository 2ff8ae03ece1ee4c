// An amount that was spent or gained: it sinks from under the money, and fades.
#pragma once
#include "stage/queries.h"

struct obj_bought_text : Kind<obj_bought_text> {
  double TotalPrice = 0;
  bool isSell = false; // gained
  std::string_view unit = ""; // where no purse is in view

  obj_bought_text();
  void onStep() override { YY++; }
  void onDraw(Painter&) const override;

private:
  void fade();
  int YY = 0, strength = 10; // tenths of its opacity
  Timer fades{this, &obj_bought_text::fade};
};

void showAmount(double amount, bool isGained = false); // where menu rooms and shops show the money
void showAmountOutdoors(double amount, bool isGained = false); // below the creature that goes along, whose HP it isn't
