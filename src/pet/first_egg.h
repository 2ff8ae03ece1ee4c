// The table with ten eggs, from which a new Keplar takes the first companion. The choice counts once it was confirmed,
// after everything that is said about that egg.
#pragma once
#include "data/id.h"
#include "frame/popups.h"

struct obj_ChooseEgg_HUD : Kind<obj_ChooseEgg_HUD, Popup> {
  Id chosenEGG = -1; // waits for the answer; -1 while nothing does
  std::string EggName;

  void onCreate() override;
  void onStep() override;
  void onDraw(Painter&) const override;
  void choose(int ID);

private:
  void askForIt();
  void take();
  int marked = -1; // below the marker
};

bool isWithoutCompanion(); // nobody in any slot
