// Three ways to fight. Two of them open as the story goes on.
#include "art/creatures.h"
#include "art/scene/landscape.h"
#include "art/signs/signs.h"
#include "data/rooms/home.h"
#include "data/rooms/modes.h"
#include "data/rooms/world.h"
#include "data/sounds/menus.h"
#include "frame/menu_room.h"
#include "frame/transition.h"
#include "stage/painter.h"
#include "state/quests.h"

namespace {

struct Mode {
  std::string_view title, words;
  RoomRef room;
  std::optional<Quest> quest; // opens the mode
  std::string_view landscape;
  int creature; // 0 for the active one
};
const Mode modes[] = {
    {"Map hunting", "Meet wild creatures on the island", room_Select_Map, {}, "Modular_Forest", 0},
    {"Challenges", "Foes in a row, for Bits and medals", room_Select_Challenge, quests::acornSecret, "SB_Valley", 473},
    {"Infinity", "Wave after wave, as long as you stand", room_Infinity_Mode, quests::infinityTower, "D_Dungeon11", 63},
};

struct obj_Big_Button : Kind<obj_Big_Button, Button> {
  obj_Big_Button() { setSize(134, 176); }
  const Mode& mode() const { return modes[int(frame)]; }
  std::string refusal() const override
  {
    return mode().quest && !mode().quest->isClosed() ? "This opens later in the story." : "";
  }
  void onTap() override { RoomTransition(Curtain::Action, mode().room); }
  void onDraw(Painter&) const override;
};

void obj_Big_Button::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  art::Box b = area();
  bool isLocked = !refusal().empty();
  if (isFocused) art::drawGoldFrame(view, b);
  if (isPressed()) b.y += 2;
  art::drawWindow(view, b, mode().title, isLocked ? art::Steel : art::Red);
  const Creature& active = save->active();
  SpriteRef shown;
  if (Id id = mode().creature ? Id(mode().creature) : active.vekk; id >= 1) shown = creaturePicture(id, "idle");
  art::Box window{b.x + 8, b.y + 26, b.width - 16, 100};
  art::drawLandscape(view, window, art::landscapeCalled(mode().landscape), shown, double(stage->steps()) * 0.18);
  std::string words = textFont.wrapped(mode().words, b.width - 18);
  painter.text(b.x + b.width / 2.0, b.y + 138, words, isLocked ? art::labelColour : white, Align::Centre, 12);
  if (!isLocked) return;
  art::shade(view, window, art::night, 0.7);
  art::drawPlate(view, {b.x + b.width / 2 - 15, window.y + 36, 30, 28}, art::goldBadge);
  art::drawSign(view, b.x + b.width / 2 - 4, window.y + 45, "lock", art::gold);
}

Piece bigButton(int frame)
{
  return at<obj_Big_Button>(60 + frame * 142, 58, [frame](auto& button) { button.frame = frame; });
}

}

const Room room_Select_Battle_Mode = define<room_Select_Battle_Mode>(menuRoom(
    {.title = "Battle", .BackRoom = room_MainRoom, .colours = art::fightRoom, .track = BGM_BattleSelection_Screen},
    {.pieces = {bigButton(0), bigButton(1), bigButton(2)}}));
