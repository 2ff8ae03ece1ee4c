#include "town/buildings.h"

#include "art/base/dice.h"
#include "data/pictures/effects.h"
#include "data/rooms/world.h"
#include "stage/painter.h"
#include "state/quests.h"

#include <cmath>

namespace town {
namespace {

using quests::littleAdmirer;
constexpr int giantComes = 26, giantIsBeaten = 28;

bool isCityUnharmed() { return !littleAdmirer.hasReached(giantComes); }
bool isCityBurning()
{
  return &stage->room() == &room_Server_City && !isCityUnharmed() && !littleAdmirer.hasReached(giantIsBeaten);
}

struct obj_Building_Dust : Kind<obj_Building_Dust> {
  obj_Building_Dust() { sprite = spr_Dust, frameSpeed = 0.16, vspeed = -0.2, xscale = yscale = 2; }
  void onAnimationEnd() override { remove(); }
};

void raiseDust(const Instance& around, int clouds)
{
  for (int i = 0; i < clouds; i++)
    create<obj_Building_Dust>(around.x + (i - (clouds - 1) / 2.0) * 26, around.y + 6 - i % 2 * 8).depth =
        around.depth - 1;
}

void drawSmoke(Painter& painter, double x, double y, Colour colour, double size)
{
  constexpr int puffs = 4, lasts = 96;
  for (int i = 0; i < puffs; i++) {
    double age = double((stage->steps() + long(x) + i * lasts / puffs) % lasts) / lasts, radius = size * (0.4 + age);
    double atX = x + age * age * size * 3 + std::sin(age * 7 + i) * 2, atY = y - age * size * 7;
    painter.ellipse({atX - radius, atY - radius, atX + radius, atY + radius},
                    (colour & 0xffffff) | uint32_t(200 * (1 - age)) << 24);
  }
}

void build(Town town)
{
  bool isCity = town == Town::City, isUnharmed = isCity && isCityUnharmed();
  for (const BuildingRow& row : buildings()) {
    if (&row.place.room != &roomOf(town)) continue;
    auto& building = create<obj_Building>(row.place.x, row.place.y);
    building.row = &row;
    building.setUp(art::buildingPicture(row.look, row.business.has_value()), isUnharmed || row.stands());
    building.showLevel();
  }
  int number = 0;
  for (const HomeRow& home : homes(town))
    create<obj_Home>(home.x, home.y)
        .setUp((isCity ? art::towerPicture : art::cottagePicture)(number++),
               isUnharmed || neighboursIn(town) >= home.neighbours);
  if (!isCity || isUnharmed) return;
  for (int ID = 1; ID <= std::min(save->escombros, int(piles().size())); ID++) {
    auto& pile = create<obj_CityEscobros_01>(piles()[ID - 1].x, piles()[ID - 1].y);
    pile.ID = ID;
    pile.sprite = art::debrisPicture();
    pile.frame = ID % pile.sprite->frames;
    pile.depth = stage->scene().height - pile.y;
  }
}

const Guest village(room_LogIn_Village, [] { build(Town::Village); });
const Guest city(room_Server_City, [] { build(Town::City); });

}

void obj_Structure::setUp(art::TownPicture picture, bool isBuilt)
{
  constexpr double halfWidth = 28, deep = 12; // of the smallest
  sprite = picture.sprite;
  smoke = picture.smoke;
  depth = stage->scene().height - y;
  oldest<obj_Land>()->block({x - halfWidth, y - deep, x + halfWidth, y});
  show(isBuilt);
}

void obj_Structure::show(bool isBuilt)
{
  frame = isBuilt ? Built : Unbuilt;
  letter = isBuilt ? 'H' : 0; // shines at night as all houses do
}

void obj_Structure::onDraw(Painter& painter) const
{
  Kind::onDraw(painter);
  if (isBuilt() && smoke) drawSmoke(painter, x + smoke->x, y + smoke->y, white, 4.5);
  uint32_t lot = art::scramble(uint32_t(x * 31 + y));
  if (isBuilt() || lot % 3 == 0 || !isCityBurning()) return;
  double fireX = x + int(lot % 25) - 12;
  drawSmoke(painter, fireX, y - 30, 0x302e44, 9);
  painter.sprite(art::firePicture(), double(stage->steps() / 3 + lot % 6), fireX, y - 10);
}

void obj_Building::showLevel()
{
  if (!row->business || !isBuilt()) return;
  int level = levelOf(*row->business);
  frame = level > 1 ? level : Built;
}

// Whoever stands in front of the house is meant rather than its keeper.
void obj_Building::onPress(Pointer pointer)
{
  keeper = {};
  if (!row->keeper || !isBuilt()) return;
  Point spot = pointOf(*row->keeper);
  Instance* found = nullptr;
  for (const auto& other : stage->scene().everyone()) {
    if (other->isGone() || other->pinned || !other->sprite || !other->visible || other->depth >= depth) continue;
    if (other->covers(pointer.x, pointer.y)) return;
    if (!found && other->x == spot.x && other->y == spot.y) found = other.get();
  }
  if (!found) return;
  keeper = *found;
  found->onPress(pointer);
}

void obj_Building::onRelease(Pointer pointer)
{
  if (Ref<Instance> heard = std::exchange(keeper, {})) heard->onRelease(pointer);
}

void obj_CityEscobros_01::onStep()
{
  if (ID <= save->escombros) return;
  raiseDust(*this, 2);
  remove();
}

void raise(Building which)
{
  for (obj_Building& building : all<obj_Building>()) {
    if (building.row->building != which) continue;
    building.show(stands(which));
    building.showLevel();
    raiseDust(building, 4);
  }
}

}
