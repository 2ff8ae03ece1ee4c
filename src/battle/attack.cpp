// How attack objects fly, strike and end.
#include "battle/behaviours/tricks.h"
#include "battle/hit.h"
#include "battle/screen/effects.h"
#include "battle/screen/looks.h"

#include <cmath>
#include <numbers>

namespace battle {

Box Attack::reach() const
{
  if (strike == Strike::hit && maker) {
    Box body = maker->box();
    int way = maker->facing;
    double half = (body.right - body.left) / 2, chest = way > 0 ? body.right - maker->x : maker->x - body.left;
    double front = x + (chest + 12) * with.size * way, back = x - ((half + 12) * with.size * 0.6 - 6) * way;
    double run = std::abs(maker->hspeed) > 20 ? maker->hspeed : 0; // so fast, it strikes all that it runs through
    if (maker->hspeed == 0) front += 30 * way; // who stands swings wide
    return {std::min(front, back) - std::max(0., run), body.top, std::max(front, back) - std::min(0., run),
            body.bottom};
  }
  double half = strike == Strike::burst || strike == Strike::wave ? blastRadius : strike == Strike::prop ? 10 : 8;
  if (strike == Strike::bomb && y >= floorLine) half = isOfSpecial() ? 45 : 28; // bursts
  half *= with.size * (strike == Strike::stream && isOfSpecial() ? 1.6 : 1);
  bool stands = (strike == Strike::burst || strike == Strike::wave) && y > floorLine - 20; // grows out of the ground
  return stands ? Box{x - half, floorLine - half * 2, x + half, floorLine}
                : Box{x - half, y - half, x + half, y + half};
}

double Attack::beamLength() const
{
  double full = 210 * with.size, sinks = -std::sin(angle * std::numbers::pi / 180);
  return sinks > 0 ? std::clamp((floorLine - y) / sinks, 0., full) : full;
}

void Attack::onStep()
{
  if (!maker) return remove();
  bool waits = maker->foe->opening && !maker->post; // what an ally has sent flies on, through the foe
  if (still.keeps(*this, fight->hitStop > 0 || waits)) return;
  const Fighter& target = *maker->foe;
  ++age;
  if (!sprite) frame += frameSpeed; // a picture of its own runs by itself
  if (rearm > 0 && --rearm == 0) canHit = true;
  if (with.rides) hspeed = maker->hspeed, vspeed = maker->vspeed + maker->gravity - gravity;
  if (with.seeks) hspeed = std::abs(target.x - x) <= 6 ? 0 : target.x > x ? with.seeks : -with.seeks;
  if (with.beam)
    angle = std::clamp(std::atan2(y - target.middle(), std::abs(target.x - x)) * 180 / std::numbers::pi, -50., 15.);
  if (act) {
    me = maker.get();
    foe = me->foe.get();
    act(*this);
  }
}

void Attack::onTouch()
{
  if (!maker) return remove();
  if (still || isGone()) return;
  if (y > floorLine) {
    y = floorLine;
    vspeed = with.bounces ? -vspeed / 2 : 0;
    if (strike == Strike::stream && !with.bounces) hspeed *= 0.8, life = std::min(life, age + 8); // rolls out
    if (strike == Strike::bomb || strike == Strike::shot) {
      if (canHit && reaches(*maker->foe)) maker->foe->takeHit(*this);
      return end();
    }
  }
  if (strike == Strike::hit) x = maker->x + ahead * maker->facing, y = maker->y; // the body strikes
  bool isInterrupted = maker->state != move && maker->hitAt != stage->steps(); // blows that meet both land
  if ((with.tied || strike == Strike::hit) && isInterrupted) return remove();
  if (x < -40 || x > 578 || y < -700) return remove();
  bool runsOn = strike == Strike::hit && maker->hspeed * maker->facing > 0 && maker->made == number + 1;
  if (!endless && age > life && !runsOn) return end();

  meetShots(*this);
  if (isGone() || !canHit || !reaches(*maker->foe)) return;
  canHit = false;
  maker->foe->takeHit(*this);
  if (strike == Strike::shot || strike == Strike::bomb || (strike == Strike::hit && !isOfSpecial())) end();
  else if (isOfSpecial() && !single) rearm = 10;
}

static bool crosses(const Attack& beam, const Box& body)
{
  double way = beam.angle * std::numbers::pi / 180;
  for (double far = 0, length = beam.beamLength(); far <= length; far += 10) {
    double x = beam.x + far * std::cos(way) * beam.xscale, y = beam.y - far * std::sin(way);
    if (Box{x - 8, y - 8, x + 8, y + 8}.overlaps(body)) return true;
  }
  return false;
}

// The stream of a special hurts nobody by itself: it carries the blow.
static bool isCarriedTo(const Box& body, const Attack& blow)
{
  if (blow.strike != Strike::hit || !blow.isOfSpecial()) return false;
  for (const Attack& drop : all<obj_Player_BarrageFX>())
    if (drop.maker == blow.maker && drop.isOfSpecial() && drop.reach().overlaps(body)) return true;
  return false;
}

bool Attack::reaches(const Fighter& target) const
{
  if (!harms || target.post || target.ghost) return false;
  if (maker->foe->opening || (isOfSpecial() && maker->opening)) return false;
  if (strike == Strike::bomb && !with.midAir && !with.aimed && y < floorLine) return false;
  Box body = target.box();
  if (target.low) body.top = body.bottom - 10;
  return with.beam ? crosses(*this, body) : reach().overlaps(body) || isCarriedTo(body, *this);
}

void Attack::end()
{
  if (leaves) {
    Attack& left = create<Attack>(x, y);
    left.name = leaves;
    left.maker = maker;
    left.move = move;
    left.gravity = 0.6;
    left.life = 150;
    left.harms = true;
  }
  if (!with.bursts || strike == Strike::burst) {
    if (strike == Strike::shot || strike == Strike::bomb) showBurst(*this);
    return remove();
  }
  strike = Strike::burst;
  hspeed = vspeed = gravity = frame = 0;
  age = 0;
  life = 25;
  if (!canHit) rearm = 10; // it has struck as it came
  playLaunch(*this);
}

void Attack::onDraw(Painter& painter) const { sprite ? Instance::onDraw(painter) : drawAttack(painter, *this); }

}
