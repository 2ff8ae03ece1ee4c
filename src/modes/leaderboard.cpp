#include "modes/leaderboard.h"

#include "art/signs/signs.h"
#include "data/rooms/modes.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "stage/painter.h"

using namespace art;

namespace {

constexpr struct {
  std::string_view name;
  int waves;
} residents[leaderboardPlaces] = {{"Hutell", 150},  {"Sashez", 110}, {"Drouspira", 80}, {"Mioxfire", 60},
                                  {"Stainhop", 45}, {"Shaebek", 32}, {"Heajira", 22},   {"Jydova", 14},
                                  {"Quaqueth", 9},  {"Melthok", 5}};

constexpr art::Box window{105, 30, 328, 240};
constexpr int rowStep = 17;

}

void fillEmptyLeaderboard()
{
  if (save->Leaderboard[1] > 0) return;
  for (int place = 1; place <= leaderboardPlaces; place++) {
    save->WinnerName[place] = residents[place - 1].name;
    save->Leaderboard[place] = residents[place - 1].waves;
  }
}

int placeFor(int waves)
{
  for (int place = 1; place <= leaderboardPlaces; place++)
    if (waves > save->Leaderboard[place]) return place;
  return 0;
}

int enterScore(int waves)
{
  int place = placeFor(waves);
  if (!place) return 0;
  for (int lower = leaderboardPlaces; lower > place; lower--) {
    save->Leaderboard[lower] = save->Leaderboard[lower - 1];
    save->WinnerName[lower] = save->WinnerName[lower - 1];
  }
  save->Leaderboard[place] = waves;
  save->WinnerName[place] = save->KeplarName;
  return place;
}

void drawLeaderboard(Image& view, int x, int y, int width, int markedPlace)
{
  constexpr Ramp podium[] = {Gold, Steel, Brown};
  for (int place = 1; place <= leaderboardPlaces; place++, y += rowStep) {
    bool isMarked = place == markedPlace, isOwn = save->WinnerName[place] == save->KeplarName;
    TextStyle style = isMarked ? TextStyle{colour(Brown, Outline), Left, noShadow} : TextStyle{isOwn ? gold : white};
    drawStrip(view, {x, y, width, rowStep - 1}, isMarked ? paleGold : place % 2 ? rgb(0x131944) : rgb(0x202b66));
    drawPlate(view, {x + 2, y + 1, 19, 14}, place <= int(std::size(podium)) ? plateOf(podium[place - 1], 2) : badge);
    write(view, x + 12, y + 4, std::to_string(place), inCentre);
    write(view, x + 28, y + 4, fitted(save->WinnerName[place], width - 90), style);
    style.align = Right;
    long waves = long(save->Leaderboard[place]);
    write(view, x + width - 6, y + 4, grouped(waves) + " waves", style);
  }
}

void obj_Leaderboards_HUD::enter(int wavesWon)
{
  waves = wavesWon;
  place = enterScore(waves);
  PlaySoundFX(place ? snd_LevelUp : snd_Click06);

  auto& next = add<obj_Text_Button>({window.x + window.width - 110, window.y + 203, 100, 28});
  next.words = "Continue";
  next.key = "Enter";
  next.ramp = Green;
  next.isMarked = true;
  next.action = [] { RoomTransition(Curtain::Action, room_Infinity_Mode); };
}

void obj_Leaderboards_HUD::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  drawWindow(view, window, place ? "A place among the best!" : "The run is over", place ? Gold : Teal);
  int left = window.x + 10, top = window.y + rise();
  drawLeaderboard(view, left, top + 26, window.width - 20, place);
  writeTitle(view, left, top + 205, std::to_string(waves) + (waves == 1 ? " wave won" : " waves won"), goldTitle);
  std::string least = grouped(long(save->Leaderboard[leaderboardPlaces]) + 1);
  write(view, left, top + 222,
        place ? "You are number " + std::to_string(place) + " on the board."
              : "It takes " + least + " to get on the board.",
        asLabel);
}
