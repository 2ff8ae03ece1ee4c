// The bottom of the Dark Area, where the rebel angel lies in chains.
#include "data/pictures/chained_angel.h"
#include "data/pictures/dungeon.h"
#include "data/rooms/story.h"
#include "frame/motion.h"
#include "stage/painter.h"
#include "stage/queries.h"
#include "story/lives/bosses_return.h"
#include "story/lives/knights.h"
#include "story/rooms/hall.h"

#include <cmath>

using namespace art::prison;

namespace {

struct obj_Prison_Rock : Kind<obj_Prison_Rock> {
  obj_Prison_Rock() { depth = 1'000'000; }
  void onDraw(Painter& painter) const override
  {
    constexpr double drift = 0.4;
    long step = wantsLessMotion() ? 0 : stage->steps();
    for (int left : {0, width}) painter.sprite(bg_Holgek_Mist, 0, left - std::floor(std::fmod(step * drift, width)), 0);
    painter.sprite(bg_Holgek_Chamber, 0, 0, 0);
    for (int row : {angelY + 82, landingY - 48})
      for (int column : {angelX - 60, angelX + 60}) {
        painter.sprite(spr_Dungeon_Glow, 0, column, row - 20, {.alpha = 0.5, .tint = rgb(0xa060ff), .glows = true});
        painter.sprite(spr_Cold_Flame, double((step + column) / 5), column, row);
      }
  }
};

void buildChamber()
{
  stage->scene().width = width, stage->scene().height = height;
  create<obj_Prison_Rock>(0, 0);
  if (quests::bossesReturn >= boss_arc::HolgekMet && quests::ultimateOrganism != knights::WayFree)
    story::laySpots({{angelX - 110, landingY}, {angelX, landingY + 20}, {angelX + 110, landingY}},
                    {Gathering::Liquid, Gathering::Wood});
}

}

const Room room_Holgek_Chamber =
    define<room_Holgek_Chamber>(story::hall({.build = buildChamber, .view = {angelX, height - viewHeight / 2}}));
