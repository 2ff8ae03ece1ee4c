// The last floor of Ancient Domain, where the mural is. The view begins at its foot, and can be dragged up the wall.
#include "art/dungeon/chamber.h"
#include "data/pictures/ancient.h"
#include "data/rooms/story.h"
#include "frame/motion.h"
#include "stage/painter.h"
#include "stage/queries.h"
#include "story/lives/bosses_return.h"
#include "story/rooms/hall.h"
#include "world/dungeon/contents.h"

namespace {

constexpr int floorView = 228; // its top

struct obj_Ancient_Mural : Kind<obj_Ancient_Mural> {
  obj_Ancient_Mural() { sprite = bg_Ancient_Mural, depth = 1'000'000; }
  void onDraw(Painter& painter) const override
  {
    static const art::Chamber braziers{.plan = {.tiles = art::Tiles::Ember, .top = floorView},
                                       .buttresses = {},
                                       .pools = {},
                                       .props = {},
                                       .lamps = {{96, 166}, {442, 166}}};
    Instance::onDraw(painter);
    art::drawLife(painter, braziers, wantsLessMotion() ? 0 : stage->steps());
  }
};

void buildHall()
{
  create<obj_Ancient_Mural>(0, 0);
  stage->scene().height = floorView + viewHeight;
  if (quests::bossesReturn < boss_arc::MuralSaved) return;
  story::laySpots({{170, 440}, {368, 440}}, {Gathering::Metal, Gathering::Wood});
  create<obj_Dungeon_Prize_Chest>(viewWidth / 2, 424).isEarned = true; // the way down was the fight for it
}

}

const Room room_Ancient_Domain_Bottom = define<room_Ancient_Domain_Bottom>(
    story::hall({.build = buildHall, .view = {viewWidth / 2, floorView + viewHeight / 2}}));
