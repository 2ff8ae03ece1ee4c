#include "world/clearing.h"

#include "frame/cinematic.h"
#include "stage/queries.h"

#include <cmath>

namespace {

constexpr double atRest = 70, inScene = 140; // to either side
constexpr double flatness = 0.8;

}

void obj_Clearing::onStep()
{
  if (const Instance* who = owner.instance()) x = who->x, y = who->y;
  else remove();
}

const obj_Clearing* clearingAt(double x, double y)
{
  const obj_Clearing* found = nullptr;
  double least = exists<obj_Cinematic_CTRL>() ? inScene : atRest;
  for (const obj_Clearing& clearing : all<obj_Clearing>())
    if (double gap = std::hypot(x - clearing.x, (y - clearing.y) / flatness); gap < least)
      least = gap, found = &clearing;
  return found;
}
