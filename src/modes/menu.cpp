// Three ways to fight. Two of them open as the story goes on.
#include "art/creatures.h"
#include "art/scene/landscape.h"
#include "data/rooms/home.h"
#include "data/rooms/modes.h"
#include "data/rooms/world.h"
#include "data/sounds/menus.h"
#include "frame/likeness.h"
#include "frame/menu_cards.h"
#include "frame/menu_room.h"
#include "frame/news.h"
#include "frame/transition.h"
#include "stage/painter.h"
#include "state/medals.h"

#include <optional>

namespace {

struct Mode {
  std::string_view title, words;
  RoomRef room;
  std::optional<Quest> quest; // opens the mode
  std::string (*whoOpens)();
  std::string_view landscape;
  int creature; // 0 for the active one
};

std::string whoKnowsChallenges()
{
  return quests::acornSecret > 0 ? "Leavburk, in the north of Log-In Village, tells the way in for three Golden Acorns."
                                 : "Once four have moved to Log-In Village, somebody in its north knows the way in.";
}

std::string whoKnowsTheTower() { return "Later in the story, somebody in the north of Server City lets you in."; }

const Mode modes[] = {
    {"Map hunting", "Meet wild creatures on the island", room_Select_Map, {}, nullptr, "Modular_Forest", 0},
    {"Challenges", "Foes in a row, for Bits and medals", room_Select_Challenge, quests::acornSecret,
     whoKnowsChallenges, "SB_Valley", 473},
    {"Infinity", "Wave after wave, as long as you stand", room_Infinity_Mode, quests::infinityTower,
     whoKnowsTheTower, "D_Dungeon11", 63},
};

struct obj_Big_Button : Kind<obj_Big_Button, PictureCard> {
  obj_Big_Button() { ramp = art::Red; }
  const Mode& mode() const { return modes[int(frame)]; }
  std::string refusal() const override { return mode().quest && !mode().quest->isClosed() ? mode().whoOpens() : ""; }
  void onTap() override { RoomTransition(Curtain::Action, mode().room); }
  void paint(Image& view, art::Box window) const
  {
    const Sprite& shown = mode().creature ? creaturePicture(Id(mode().creature), "idle") : likenessOf(save->active());
    art::drawLandscape(view, window, art::landscapeCalled(mode().landscape), shown, double(stage->steps()) * 0.18);
  }
};

Piece bigButton(int frame)
{
  return at<obj_Big_Button>(60 + frame * 142, cardsTop, [frame](auto& button) {
    button.frame = frame;
    button.title = button.mode().title, button.words = button.mode().words;
    button.scene = [&button](Image& view, art::Box window) { button.paint(view, window); };
    if (button.mode().room == RoomRef(room_Select_Challenge)) showNews(&button, hasBoardWishes);
  });
}

}

const Room room_Select_Battle_Mode = define<room_Select_Battle_Mode>(menuRoom(
    {.title = "Battle", .BackRoom = room_MainRoom, .colours = art::fightRoom, .track = BGM_BattleSelection_Screen},
    {.pieces = {bigButton(0), bigButton(1), bigButton(2)}}));
