// How attack objects fly, strike and end.
#include "battle/moves.h"
#include "stage/painter.h"

#include <cmath>
#include <numbers>

namespace battle {

Box Attack::reach() const
{
  if (strike == Strike::hit) {
    Box body = maker->box();
    double ahead = (body.right - body.left) / 2 + 14;
    return {x + std::min(0., ahead * xscale), body.top, x + std::max(0., ahead * xscale), body.bottom};
  }
  double half = (strike == Strike::burst || strike == Strike::wave ? 30 : strike == Strike::prop ? 10 : 8) * with.size;
  return {x - half, y - half, x + half, y + half};
}

void Attack::onStep()
{
  if (!maker) return remove();
  if (still.keeps(*this, fight->hitStop > 0 || maker->foe->opening)) return;
  Fighter& target = *maker->foe;
  ++age;
  frame += frameSpeed;
  if (rearm && --rearm == 0) canHit = true;
  if (with.rides) hspeed = maker->hspeed, vspeed = maker->vspeed;
  if (with.seeks) hspeed = target.x > x ? with.seeks : -with.seeks;
  if (with.beam)
    angle = std::clamp(std::atan2(y - target.middle(), std::abs(target.x - x)) * 180 / std::numbers::pi, -50., 15.);
  if (act) {
    me = maker.get();
    foe = &target;
    act(*this);
  }
}

void Attack::onTouch()
{
  if (!maker) return remove();
  if (y > floorLine) {
    y = floorLine;
    vspeed = with.bounces ? -vspeed / 2 : 0;
    if (strike == Strike::bomb || strike == Strike::shot) end();
  }
  if (strike == Strike::hit) x = maker->x + ahead * maker->facing, y = maker->y; // the body strikes
  if ((with.tied || strike == Strike::hit) && maker->state != move) return remove();
  if ((!endless && age > life) || x < -20 || x > 558 || y < -700) return remove();

  Fighter& target = *maker->foe;
  if (canHit && harms && !isGone() && !target.post && strikes(target)) {
    canHit = false;
    if (strike == Strike::shot || strike == Strike::bomb || (strike == Strike::hit && !isOfSpecial())) end();
    else if (isOfSpecial() && !single) rearm = 10;
  }
}

bool Attack::strikes(Fighter& target)
{
  if (strike == Strike::prop || maker->opening || (strike == Strike::stream && isOfSpecial())) return false;
  if (strike == Strike::bomb && !with.midAir && !with.aimed && y < floorLine) return false;
  if (target.ghost || !reach().overlaps(target.box())) return false;
  if (target.state == guard || target.state == beaten) return true;
  target.suffer((isOfSpecial() ? 30 : strike == Strike::stream ? 4 : 20) / weaker);
  ++maker->combo;
  if (target.state == held) return true;
  if (target.armour >= 0) return target.armour--, true;
  target.stagger(target.recovery / 2);
  target.hspeed = -(4 + maker->knock) * target.facing;
  return true;
}

void Attack::end()
{
  if (!with.bursts || strike == Strike::burst) return remove();
  strike = Strike::burst;
  hspeed = vspeed = age = 0;
  life = 25;
}

void Attack::onStepEnd() {}

void Attack::onDraw(Painter&) const {}

}
