// Keeps the clocks and bounds that hold in every room. There is always exactly one.
#pragma once
#include "stage/queries.h"

#include <map>
#include <string>

struct obj_CTRL_persistent : Kind<obj_CTRL_persistent> {
  obj_CTRL_persistent() { stays = true; }
  void onCreate() override;
  void onRoomStart() override;
  void onStep() override;

  void tellSoon(std::string title, std::string words); // as soon as nothing else is going on

private:
  void regainHealth();
  void regainEnergy();
  void boundActive();
  void runCountdowns();
  void watchWindow();
  void tellNews();

  Timer health{this, &obj_CTRL_persistent::regainHealth};
  Timer energy{this, &obj_CTRL_persistent::regainEnergy};
  std::map<std::string, std::string> news; // words by title
};
