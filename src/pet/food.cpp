#include "pet/food.h"

#include "data/items.h"
#include "data/pictures/icons.h"
#include "data/pictures/masks.h"
#include "data/sounds/common.h"
#include "frame/bounds.h"
#include "frame/sound_switches.h"
#include "pet/care.h"
#include "pet/dropping.h"
#include "pet/effects.h"
#include "pet/pet.h"
#include "pet/stats_panel.h"
#include "stage/painter.h"
#include "stage/queries.h"
#include "state/inventory.h"
#include "state/item_use.h"
#include "state/save.h"

#include <cmath>

namespace {

constexpr double lyingAt = floorLine - 10;
constexpr int biteSteps = 10, bites3 = 3 * biteSteps;

}

bool isFood(int item) { return findItem(item)->use.hunger < 0; }

bool isWelcome(const Creature& c, int item)
{
  return isFood(item) ? tasteOf(c, item) != Taste::Refused : whyNot(*findItem(item), c).empty();
}

int leftOnShelf(int item)
{
  int left = save->Mitem[item];
  for (const obj_Food& food : all<obj_Food>()) left -= food.ID == item && item != cleaningItem && !food.isBeingEaten();
  return std::max(left, 0);
}

obj_Food* nearestMeal(double x)
{
  obj_Food* found = nullptr;
  for (obj_Food& food : all<obj_Food>())
    if (food.ID != cleaningItem && !food.isCarried() && !food.isBeingEaten() &&
        (!found || std::abs(food.x - x) < std::abs(found->x - x)))
      found = &food;
  return found;
}

obj_Food::obj_Food()
{
  sprite = spr_Items;
  mask = spr_Thing;
  depth = -25;
}

void obj_Food::set(int item)
{
  ID = item;
  frame = item;
}

void obj_Food::carry(Pointer pointer)
{
  finger = pointer.id;
  gravity = vspeed = hspeed = 0;
}

bool obj_Food::isWithinReach() const { return !isCarried() && y > floorLine - 40 && vspeed >= 0; }

void obj_Food::beEaten()
{
  scr_item_remove(ID);
  bites = bites3;
  hspeed = 0;
}

void obj_Food::giveBack()
{
  scatterCrumbs(5, x, y, 3);
  PlaySoundFX(snd_ItemDrop_Collect);
  remove();
}

void obj_Food::onStep()
{
  if (isCarried()) {
    x = stage->pointer().x;
    y = std::min(stage->pointer().y, floorLine - 10);
    return;
  }
  if (bites.runs() && bites % biteSteps == biteSteps - 1) scatterCrumbs(4, x, y, isFood(ID) ? 0 : 3);
  gravity = y < lyingAt || vspeed < 0 ? 1 : 0;
  if (gravity == 0) hspeed = 0;
  if (ID == cleaningItem) sweep();
}

void obj_Food::onReleaseAnywhere(Pointer pointer)
{
  if (pointer.id != finger) return;
  finger = -1;
  x = std::clamp(x, 14.0, rightEdge() + 10); // also when it was let go beside the window
  if (stage->isLettingGo() || pointer.y > floorLine + 8) giveBack(); // dropped on the shelf again
}

// Without a hand to guide it, the broom visits one dropping after the other.
void obj_Food::sweep()
{
  gravity = 0;
  auto* dropping = nearest<obj_Coco>(x, y);
  if (!dropping) return remove();
  moveTowards(dropping->x, dropping->y - 8, 8);
}

// It heeds the floor alone: thrown from behind the stats panel, it must get past its edge.
void obj_Food::onStepEnd()
{
  if (ID == cleaningItem || isCarried() || y <= lyingAt) return;
  y = lyingAt;
  if (vspeed > 4) PlaySoundFX(snd_ItemDrop);
  vspeed = vspeed > 4 ? -vspeed * 0.35 : 0;
}

void obj_Food::onDraw(Painter& painter) const
{
  double left = bites.runs() ? std::ceil(bites / double(biteSteps)) / 3 : 1; // of the meal
  Box rest{0, 24 * (1 - left), 24, 24};
  painter.part(*sprite, frame, rest, x - 12, y - 12 + rest.top, {.alpha = alpha});
}
