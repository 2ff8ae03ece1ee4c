// The ten who have climbed highest in the Infinity Tower.
#pragma once
#include "frame/popups.h"

constexpr int leaderboardPlaces = 10;

void fillEmptyLeaderboard(); // with residents
int placeFor(int waves); // that such a run would take, below its equals; 0 for none
int enterScore(int waves); // under the Keplar's name; tells the place
void drawLeaderboard(Image& view, int x, int y, int width, int markedPlace = 0); // 170 high

// The end of a run.
struct obj_Leaderboards_HUD : Kind<obj_Leaderboards_HUD, Popup> {
  void enter(int wavesWon);
  void onDraw(Painter&) const override;

private:
  int waves = 0, place = 0;
};
