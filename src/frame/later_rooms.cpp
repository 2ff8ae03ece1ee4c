// Places that are not built yet. Each has its row, so that others can lead there; whoever builds the real room deletes
// the row here.
#include "data/rooms/home.h"
#include "data/rooms/menus.h"
#include "data/rooms/story.h"
#include "data/rooms/town.h"
#include "data/rooms/world.h"
#include "frame/menu_room.h"
#include "stage/painter.h"

namespace {

struct obj_Plan : Kind<obj_Plan> {
  std::string words;
  obj_Plan() { pinned = true; }
  void onDraw(Painter& painter) const override
  {
    art::drawWindow(painter.picture(), {149, 110, 240, 76}, "Under construction", art::Orange);
    art::writeParagraph(painter.picture(), 161, 139, 216, words, {}, 12);
  }
};

RoomRow later(std::string title, std::string plan, const Room& back, art::RoomColours colours = art::homeRoom)
{
  auto sayPlan = [=](obj_Plan& sign) { sign.words = plan; };
  auto letGo = [] { oldest<obj_Back_Button>()->canLetGo = true; };
  return menuRoom({.title = std::move(title), .BackRoom = back, .colours = colours},
                  {.pieces = {at<obj_Plan>(0, 0, sayPlan)}, .start = letGo});
}

RoomRow place(std::string name, const Room& back = room_MainRoom)
{
  return later(std::move(name), "Here will be a place to walk through and creatures to meet.", back);
}

}

// clang-format off
#define LATER(room, ...) const Room room = define<room>(__VA_ARGS__)

// places of the story
// clang-format on
