#include "battle/behaviours/tricks.h"

#include "battle/screen/auras.h"
#include "frame/camera.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace battle {

bool isNight() { return hour() > 18 || hour() < 6; }

void breathe(double opens, Frames blow, Frames strike, Place mouth)
{
  opening(opens);
  pace(.3);
  up(1.5, blow);
  stream(mouth, blow);
  hit(strike);
}

void doubleBreath(Place mouth, Place throat, Frames frames, Range up, Range throatUp)
{
  stream(mouth, frames, {8, 12}, up);
  stream(throat, frames, {10, 14}, throatUp);
  hit({20, 0}, in(frames.begin, frames.begin + 1));
}

void breatheFire(Place mouth, Frames frames, const char* noise, Range forward, Range up, const char* look)
{
  go(-1, frames);
  stream(mouth, frames, forward, up, {.look = look});
  cry(noise, frames);
}

// ---- under the ground -----------------------------------------------------------------------------------------------

void dig(const char* picture)
{
  pose(picture);
  hover();
  lasts(8);
  if (over()) next(tunnel);
}

void tunnelOn(double surfacesAt, double waveAhead, const char* picture)
{
  pose(picture);
  go(6);
  hover();
  turn();
  low();
  lasts(8);
  if (past(7)) skip(0); // goes on until it is near
  if (gap() > surfacesAt && ++me->count < 150) return;
  wave({waveAhead, 0}, now, {.look = "spr_GroundShake05"});
  sound("snd_stomp", now);
  next(jump);
}

void digWhenFar()
{
  bool isReady =
      !me->gift.isOff && me->state < jump && !me->waiting && !me->isStill() && me->onFloor() && !fight->isOver;
  if (!isReady || gap() < 50) return;
  cry(2, now);
  next(burrow);
}

void rush(Frames frames, double speed, double nearEnough)
{
  if (gap() > nearEnough) turn(frames);
  go(speed, frames);
}

// ---- in the air -----------------------------------------------------------------------------------------------------

void takeWing(double power, double forward)
{
  pose("fly");
  leap(power + .8, forward, forward);
}

void flyWhileWell(const char* picture)
{
  if (me->health() >= .4) takeWing(), pose(picture);
  else leap(12);
}

bool flyTo(Place to, double speed, Frames frames)
{
  if (!frames) return false;
  double x = to.of == Place::foe ? foe->x + to.x * me->facing : to.x;
  double y = to.of == Place::foe ? foe->middle() - to.y : floorLine - to.y;
  double across = x - me->x, down = y - me->y, distance = std::hypot(across, down);
  bool isThere = distance <= speed;
  if (isThere) speed = distance;
  me->hspeed = distance > 0 ? across / distance * speed : 0;
  me->vspeed = (distance > 0 ? down / distance * speed : 0) - me->gravity;
  return isThere;
}

// ---- what comes back ------------------------------------------------------------------------------------------------

void awaitBlade(Flight flight)
{
  ++me->count;
  for (Attack* blade : mine(Strike::burst)) {
    blade->hspeed = std::clamp((me->count > flight.out ? me->x : foe->x) - blade->x, -flight.speed, flight.speed);
    if (me->count > flight.flies && gap(*blade) <= flight.near) blade->remove(), skip(flight.then);
    else if (past(flight.to)) skip(flight.from);
  }
}

void awaitBurst(Frames frames, double back, int most)
{
  bool isDue(frames), lasts = !mine(Strike::burst).empty() || !mine(Strike::shot).empty();
  if (lasts && ++me->count < most && isDue) skip(back);
}

// ---- blasts ---------------------------------------------------------------------------------------------------------

void march(int blasts, double begins, double nearest, double apart)
{
  for (int i = 0; i < blasts; ++i) burst(ground(nearest + apart * i), in(begins + 2 * i, begins + 2 * i + 1));
  push(5);
}

void toss(double speed)
{
  if (foe->isHurt() && touching(Strike::burst)) foe->vspeed = -speed;
}

void updraft(double speed)
{
  if (foe->isHurt() && !mine(Strike::burst).empty()) foe->vspeed = -speed;
}

void rage(Frames blow, Frames fire, double wide)
{
  hit(blow, {.size = 2.5 * wide});
  Attack* flame = burst(air(between(-50, 70) * wide, between(20, 60)), every(5, fire), {.size = .5 * wide});
  if (!flame) return;
  flame->harms = false;
  flame->life = 12;
}

void homeIn(Attack& a)
{
  double apart = std::hypot(foe->x - a.x, foe->middle() - a.y);
  a.moveTowards(foe->x, foe->middle(), std::min(10., apart));
}

void creepingBlast(double ahead, double camera, double speed)
{
  opening(6, camera);
  pace(past(16, 25) ? .3 : .4);
  burst({ahead, 0}, in(8, 9), {.seeks = speed});
  cry(1, in(8, 9));
  kick(3.5, in(16, 16.5));
  kick(.5, past(16, 25));
  go(-6, past(16, 25));
  push(2);
}

// ---- rain -----------------------------------------------------------------------------------------------------------

void bombRain(Frames frames)
{
  if (!once(every(5, frames))) return;
  int bombs = int(between(2, 4));
  for (int i = 0; i < bombs; ++i)
    bomb(room(me->facing > 0 ? 10 : 528, between(194, 214)), now, {.forward = between(5, 30), .up = -3});
}

void turnNearWall(double distance)
{
  if (std::min(me->x - arenaLeft, arenaRight - me->x) <= distance) me->facing = me->x < 269 ? 1 : -1;
}

void bombingRun(double speed, int steps)
{
  opening(8, 15);
  pace(.4);
  cry(1, in(1, 2));
  bomb({0, 30}, every(steps, in(10, 29)), {.forward = between(-3, 3.1), .up = 1});
  go(speed, in(10, 29));
  climb(4, 84, in(10, 29));
  if (in(10, 29)) turnNearWall(80);
}

void hurlFromAbove()
{
  opening(22, 50);
  pace(past(4, 24) ? .9 : .4);
  if (below(20)) me->facing = me->x < 269 ? 1 : -1; // away from the nearer wall
  climb(4, 114, in(1, 29));
  bomb({100, 50}, in(25, 27), {.forward = 5, .up = -3, .bursts = true, .size = 2});
  land(past(28, 36));
}

// ---- companions -----------------------------------------------------------------------------------------------------

Place placeOf(const Attack& helper, double forward, double up)
{
  return air((helper.x + forward * helper.xscale - me->x) * me->facing, me->y - helper.y + up);
}

bool hasCompanion() { return !mine(Strike::prop, bird).empty(); }

// Hovers beside the head, a little behind its maker.
static void flyAlong(Attack& companion)
{
  companion.hspeed = (me->x - 22 * me->facing - companion.x) * .15;
  companion.vspeed = (me->y - me->tall() - 14 + 3 * std::sin(companion.age * .15) - companion.y) * .15;
  companion.xscale = me->facing;
}

void callCompanion(Place where, Frames frames, const char* look)
{
  if (hasCompanion()) return;
  Attack* companion = prop(bird, where, frames);
  if (!companion) return;
  companion->endless = true;
  companion->act = flyAlong;
  if (look) companion->sprite = *Sprite::find(look), companion->frameSpeed = .25;
}

void bringCompanion(Fighter& fighter, Companion companion)
{
  if (companion == Companion::None) return;
  me = &fighter;
  foe = fighter.foe.get();
  callCompanion({0, 60}, now, companion == Companion::Crystal ? "spr_Torment_Crystal" : nullptr);
}

static Attack* shootFrom(const Attack& companion) { return shot(placeOf(companion), now, aimed); }

Attack* throwCompanion(Frames frames)
{
  Attack* thrown = nullptr;
  if (once(frames))
    for (Attack* companion : mine(Strike::prop, bird)) {
      thrown = shootFrom(*companion);
      companion->remove();
    }
  return thrown;
}

void companionsShoot(Frames frames, const char* name)
{
  if (once(frames))
    for (Attack* companion : mine(Strike::prop, name)) shootFrom(*companion);
}

static void sendAway(Attack& dragon)
{
  if (!std::exchange(dragon.endless, false)) return;
  create<obj_summonFX>(dragon.x, dragon.y);
  dragon.life = dragon.age + 40;
  sound("snd_Cry40_03", now);
}

// It comes out of a flash of light, and once it has been sent away it goes back into one.
static void fightBeside(Attack& dragon)
{
  constexpr int arrives = 45, round = 65, breathes = 12;
  if (fight->isOver) sendAway(dragon);
  dragon.xscale = dragon.x < foe->x ? 1 : -1;
  dragon.alpha = std::clamp((dragon.endless ? dragon.age : dragon.life - dragon.age) / 40., 0., 1.);
  int beat = dragon.endless && dragon.age >= arrives ? (dragon.age - arrives) % round : round;
  dragon.with.look = beat < 20 ? "d124_atk02" : nullptr;
  if (beat != breathes) return;
  makeLoose(Strike::shot, placeOf(dragon, 22, 34), {.aimed = true, .look = "spr_ball25"});
}

void callDragon(double ahead, Frames frames)
{
  const char* name = "obj_Alpha_Dragon";
  if (once(below(4)))
    for (Attack& a : all<Attack>()) // also the foe's
      if (a.name == name) sendAway(a);
  Attack* dragon = prop(name, ground(ahead), frames);
  if (!dragon) return;
  dragon->endless = true;
  dragon->act = fightBeside;
  create<obj_summonFX>(dragon->x, dragon->y);
  sound("snd_Cry40_01", now);
}

// ---- charges --------------------------------------------------------------------------------------------------------

void runDown(Frames frames, double near, double speed, double faster)
{
  pace(frames ? faster : .4);
  if (gap() > near) go(speed, frames);
}

void bearUp(double faster)
{
  if (foe->isHurt()) foe->vspeed = me->vspeed - faster;
}

void doom(Place where, Frames frames, With with, int steps)
{
  Attack* end = prop(finisher, where, frames, with);
  if (!end) return;
  end->life = steps + finisherGlows;
  end->depth = -155;
  end->act = [](Attack& a) {
    if (a.age != a.life - finisherGlows || fight->isOver) return;
    ScreenShake(8, finisherGlows, none);
    foe->suffer(foe->hp);
    fight->isDoomed = foe->player;
  };
}

// Its ability takes most of that back.
void awaitDoom()
{
  constexpr double grows = .0165, restrained = .1;
  me->zeal = .03;
  if (me->waiting || me->isStill() || foe->isStill() || fight->isOver) return;
  me->charge(me->gift.isOff ? grows : grows + restrained);
}

void strideAndThrow()
{
  go(3);
  lasts(8);
  if (below(2) && oneIn(3)) next(second);
}

// ---- grips ----------------------------------------------------------------------------------------------------------

void crush(double forward, Frames frames, int blows, double thrown)
{
  double beat = (frames.end - frames.begin) / (blows + 1);
  hold(forward, 0, in(frames.begin, frames.end));
  for (int i = 1; i <= blows; ++i) {
    double at = frames.begin + beat * i;
    if (Attack* blow = hit(in(at, at + 1))) blow->single = true;
  }
  if (foe->isHurt() && once(from(frames.end))) {
    foe->hspeed = thrown * me->facing;
    foe->vspeed = -4;
  }
}

void leapAndGrip()
{
  opening(13, 25);
  pace(.5);
  kick(6, in(2, 2.8));
  if (gap() > 50) go(6, in(2, 11));
  if (Attack* grip = hit(in(15, 17), {.size = 3})) grip->single = true;
  if (from(16) && foe->state != held && !touching(Strike::hit)) { // out of its grip
    if (past(23)) finish();
    return;
  }
  hold(47, 0, in(16, 17));
  hold(66, 0, in(17, 19));
  hold(49, 0, in(19, 20));
  hold(27, 0, in(20, 23));
  if (in(21, 23) && foe->isHurt()) skip(25);
  if (past(23, 24.1)) finish();
  crush(27, in(25, 40));
}

}
