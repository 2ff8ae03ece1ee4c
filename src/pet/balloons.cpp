#include "pet/balloons.h"

#include "data/pictures/home.h"
#include "data/sounds/cries.h"
#include "frame/voice.h"
#include "pet/dropping.h"
#include "pet/pet.h"
#include "platform/platform.h"
#include "stage/queries.h"
#include "state/save.h"

#include <algorithm>

namespace {

const Creature& who() { return save->active(); }

struct Row {
  int frame;
  Mood mood;
  int steps; // 0: until the need is met
  bool calls;
  bool (*isMet)();
};
constexpr Mood happy = Mood::Happy, calling = Mood::Calling, displeased = Mood::Displeased;
// clang-format off
const Row rows[] = {
    {0, calling, 0, true, [] { return who().fome <= care::hungry; }},
    {1, calling, 0, true, [] { return who().doente < care::sick; }},
    {2, calling, 0, true, [] { return who().machucado == 0; }},
    {3, calling, 0, false, [] { return who().Belly == 0; }},
    {4, displeased, 0, true, [] { return !exists<obj_Coco>(); }},
    {5, displeased, 30, false, nullptr},
    {6, happy, 30, false, nullptr},
    {7, calling, 30, false, nullptr},
    {8, happy, 100, false, nullptr},
    {9, displeased, 100, false, nullptr},
    {10, calling, 30, false, nullptr},
    {0, calling, 0, true, [] {
       return who().Bored <= care::bored || who().doente >= care::sick || who().fome > care::hungry ||
              who().machucado > 0;
     }},
    {13, calling, 0, false, [] { return !exists<obj_Food>(); }},
    {14, displeased, 30, false, nullptr},
};
// clang-format on
const Row& rowOf(Balloon balloon) { return rows[int(balloon) - 1]; }

constexpr double highest = 35;
constexpr double usual = -50, inFront = -51; // depth

}

obj_Balloon_MASTER::obj_Balloon_MASTER()
{
  xscale = yscale = 0.1;
  depth = usual;
}

bool obj_Balloon_MASTER::isNeed() const { return rowOf(balloon).steps == 0; }

void obj_Balloon_MASTER::show(Balloon which)
{
  balloon = which;
  bool isBored = which == Balloon::Boredom;
  sprite = isBored ? spr_Balloon_Bored : spr_Balloon;
  const Row& row = rowOf(which);
  frame = row.frame;
  frameSpeed = isBored ? 0.3 : 0;
  ends = row.steps;
  follow();
  cry(row.mood);
  if (which == Balloon::Scold) {
    save->active().Friendship -= 2.5;
    save->active().Xingo++;
  }
}

void obj_Balloon_MASTER::follow()
{
  auto* pet = oldest<obj_Vekk>();
  if (!pet) return;
  x = pet->x;
  hspeed = pet->hspeed;
  y = y > highest ? std::max(highest, pet->box().top) : highest; // once at the ceiling, it stays there
}

void obj_Balloon_MASTER::onStep()
{
  follow();
  xscale = yscale = 1;
  const Row& row = rowOf(balloon);
  if (row.isMet && row.isMet()) remove();
  if (row.calls && !platform->hasFocus() && --CallTimer <= 0) {
    CallTimer = 300;
    cry(row.mood);
  }
}

void showBalloon(Balloon which)
{
  if (auto* pet = oldest<obj_Vekk>()) create<obj_Balloon_MASTER>(pet->x, pet->y).show(which);
}

void showInstead(Balloon which)
{
  for (auto& balloon : all<obj_Balloon_MASTER>()) balloon.remove();
  showBalloon(which);
}

bool bringForward(Balloon which)
{
  bool isThere = false;
  for (auto& balloon : all<obj_Balloon_MASTER>()) {
    balloon.depth = balloon.is(which) ? inFront : usual;
    isThere = isThere || balloon.is(which);
  }
  return isThere;
}

obj_Bad_Mood::obj_Bad_Mood()
{
  sprite = spr_Bad_Mood;
  xscale = yscale = 0.2;
  gravity = -0.05;
  depth = -40;
  if (auto* pet = oldest<obj_Vekk>()) hspeed = 1.2 * pet->lado;
}

void obj_Bad_Mood::onStep()
{
  xscale = yscale = std::min(1.0, xscale + 0.1);
  if (xscale < 0.999) return;
  alpha -= 0.05;
  if (alpha < 0.001) remove();
}
