// Fighters 701 to 800.
#include "battle/behaviours/tricks.h"

#include <algorithm>

namespace battle {
// clang-format off

// ---- what several of them do ---------------------------------------------------------------------------------------

// Back to that frame, and at wherever the foe is now.
static void again(int passes, Frames f, double back) { if (me->pass < passes) turn(f);  loop(passes, f, back); }

// Dashes to and fro between the walls.
static void turnBack(double margin, Frames f) {
  if (f && (me->x <= margin || me->x >= 538 - margin)) me->facing = me->x < 269 ? 1 : -1;
}

// A ray that its maker keeps up for so many steps, and that moves along with it.
static void ray(Place muzzle, Frames f, int steps = 35, double size = 1) {
  if (Attack* light = burst(muzzle, f, {.rides = true, .beam = true, .tied = true, .size = size})) light->life = steps;
}

// Three shots that spread.
static void fan(Place top, Place middle, Place bottom, Frames f) {
  shot(top, f, {.up = 1});
  shot(middle, f);
  shot(bottom, f, {.up = -1});
  sound("snd_swoosh", f);
}

// Two bombs straight at the foe, one a little high and one a little low.
static void pincer(Place high, Place low, Frames f) {
  bomb(high, f, {.aimed = true, .above = 10});
  bomb(low, f, {.aimed = true, .above = -10});
}

// Two short rushes and a blow, over and over.
static void doubleRush(int passes, double begins, Frames blow) {
  opening(begins - 1, 25);
  pace(.4);
  cry(1, in(3, 3.5));
  hit(blow);
  for (double f : {begins, begins + 4}) {
    pace(.6, past(f, f + 3));
    if (gap() > 5) go(8, past(f, f + 3));
  }
  loop(passes, in(begins + 8, begins + 9), begins);
}

static bool strikesHurtFoe() { return foe->isHurt() && touching(Strike::hit); }

// Whoever its special has hit is a hatchling for a while, and loses its ability for good.
static void turnBackTime() {
  push(5);
  if (foe->isHurt() && me->landed) foe->become(2, 150), foe->gift.isOff = true;
}

// ---- things with a life of their own --------------------------------------------------------------------------------

// Drops in, marches at the foe and strikes it.
static void march(Attack& soldier) {
  soldier.xscale = soldier.x < foe->x ? 1 : -1;
  soldier.hspeed = soldier.y >= floorLine && soldier.rearm == 0 ? 3 * soldier.xscale : 0;
  soldier.alpha = std::min(1., (soldier.life - soldier.age) * .05);
}
static void callSoldiers(Frames f) {
  if (once(f))
    for (int side : {-1, 1}) {
      Attack* soldier = prop("obj_Special_Naevwira", {50 * side, between(104, 124)}, now,
                             {.weight = 1, .size = .7, .look = "d703_walk"});
      if (soldier) soldier->harms = true, soldier->life = 150, soldier->act = march;
    }
}

// Lies there for a moment and bursts.
static void ripen(Attack& pumpkin) {
  if (pumpkin.age < pumpkin.life) return;
  Attack* blast = burst(placeOf(pumpkin), now);
  if (blast) blast->move = pumpkin.move, blast->single = true;
  pumpkin.remove();
}
static void layPumpkin(Place where, Frames f) {
  Attack* pumpkin = prop("obj_Shuvpobb", where, f, {.weight = 1, .size = between(.7, 1)});
  if (!pumpkin) return;
  pumpkin->life = 10 + 5 * int(mine(Strike::prop, "obj_Shuvpobb").size());
  pumpkin->act = ripen;
}

// Drifts off and sinks; when its time is up it breaks out as a wave.
static void flutter(Attack& paper) {
  if (fight->isOver) return paper.remove();
  if (paper.age < paper.life) return;
  makeLoose(Strike::wave, room(paper.x, floorLine - paper.y), {.size = .6});
  paper.remove();
}
static void paper(Place where, double up) {
  Attack* sheet = prop("obj_Lasvire_Paper", where, in(4, 6), {.forward = between(3, 7), .up = up, .weight = .1});
  if (sheet) sheet->friction = .2, sheet->life = int(between(20, 100)), sheet->act = flutter;
}

// Finds the foe, lifts it in its light and drops it.
static void ascend(Attack& light) {
  if (light.strike == Strike::shot) return homeIn(light);
  light.life = 60;
  light.hspeed = light.vspeed = 0;
  if (light.reach().overlaps(foe->box())) foe->vspeed = light.age < 58 ? -1.6 : 30;
}

// From both sides of the arena.
static void swarm(double ahead, Frames f) {
  sound("snd_BugNoise02", f);
  if (!once(f)) return;
  shot({ahead, between(20, 70)}, now, {.up = between(-2, 2), .look = "d460_walk"});
  for (int side : {1, -1, 1, -1})
    shot(room(side > 0 ? 1 : 537, between(5, 200)), now,
         {.forward = 8. * side * me->facing, .up = between(-2, 2), .look = "d460_walk"});
}

void fighters701to800() {
  // Taelzyquax
  fighter(701) = Style{
    .walk = 4,
    .first   = [] { go(10, past(2, 5));  hit(in(3, 5));  chain(second, past(4)); },
    .second  = [] { fan({16, 43}, {23, 41}, {28, 36}, in(4, 6)); },
    .special = [] {
      opening(13, 30);
      pace(.4);
      sound("snd_Charge02", in(5, 5.5));
      ray({49, 37}, in(15, 17));
      go(-.6, in(14, 28));
    },
    .own     = {{jump, [] { pose("walk");  leap(12, -4, 4); }}},
  };

  // Lounwyx
  fighter(702) = Style{
    .walk = 4,
    .first   = [] { go(6, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { shot({11, 13}, in(4, 6)); },
    .special = [] {
      opening(8, 25);
      pace(.3);
      stream({14, 11}, in(9, 19), {6, 8}, {5, 4}, {.weight = 1, .bounces = true});
      hit(in(9, 11));
    },
  };

  // Naevwira: calls two soldiers
  fighter(703) = Style{
    .temper = wary,
    .first   = [] { shot({24, 26}, in(4, 6), {.look = "spr_power47"}); },
    .second  = [] { pace(in(4, 8.01) ? .4 : .6);  shot({31, 20}, in(5, 7), {.look = "spr_bullet11"}); },
    .special = [] { opening(10, 25);  pace(.4);  callSoldiers(in(3, 5));  cry(1, in(7, 7.5)); },
  };

  // Torlek
  fighter(704) = Style{
    .temper = brawler, .walk = 4.1,
    .first   = [] { go(8, past(2, 5));  hit(in(3, 5));  chain(second, past(5)); },
    .second  = [] { go(6, past(2, 5));  hit(in(3, 5));  shot({42, 29}, in(3, 5)); },
    .special = [] {
      opening(12, 30);
      pace(in(13, 37) ? .5 : .4);
      cry(1, in(3, 3.5));
      hit(in(14, 16));
      if (gap() > 20) go(12, in(13, 37));
      loop(2, in(37, 38), 14);
    },
  };

  // Zaershell: the better the player's creature feels, the faster it is
  fighter(705) = Style{
    .jump = 11,
    .first   = [] { go(std::clamp(playersOwn().health() * (me->player ? 15 : 7), 3., 10.), past(3, 6));  hit(in(4, 6)); },
    .second  = [] {
      for (Place claw : {Place{22, 38}, Place{29, 28}, Place{20, 18}}) shot(claw, in(4, 6));
      sound("snd_swing", in(4, 6));
    },
    .special = [] {
      opening(12, 30);
      pace(in(12, 29) ? .5 : .4);
      for (int f : {3, 9, 31}) cry("snd_Cry67_04", in(f, f + .5));
      hit(in(12, 14));
      if (gap() > 15) go(12, in(12, 29));
      loop(2, in(30, 31), 12);
    },
    .own     = {{walk, [] {
      double speed = std::clamp(playersOwn().health() * 7, 3., 8.);
      if (speed > 3.5) pose("fly");
      go(speed);
    }}},
  };

  // Waelazgez (Final Mode): leaps and slams down, up to ten times
  fighter(706) = Style{
    .far = 70, .near = 40, .temper = {{7, 7, 7, 8, 8, 4, 4}, {7, 7, 8, 4}},
    .walk = 5.5, .jump = 11,
    .first   = [] { go(12, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { wave({39, 40}, in(4, 6));  cry("snd_Roar01", in(4, 6)); },
    .special = [] {
      opening(9, 40);
      cry(1, in(3, 3.5));
      turn(in(8, 8.5));
      up(15, in(8, 8.5));
      go(15, in(8, 10));
      up(-40, in(10, 13));
      if (me->onFloor() && once(in(10, 12))) {
        cry(3, now);
        for (int ahead : {-30, 52})
          if (Attack* b = burst(ground(ahead), now)) b->single = true;
      }
      loop(10, in(14, 15), 8);
    },
  };

  // Waelazgez (Serpent Mode): a flurry
  fighter(707) = Style{
    .far = 80, .near = 45, .temper = brawler,
    .first   = [] { if (gap() > 20) go(8, past(2, 5));  hit(in(2, 4), {.size = 2});  chain(second, past(6)); },
    .second  = [] { go(8, past(2, 6));  hit(in(3, 5)); },
    .special = [] { opening(8, 100);  pace(in(9, 29) ? 1 : .3);  hit(in(9, 11), {.size = 2.5});  loop(6, in(29, 30), 9); },
  };

  // Leasrane: slow bombs from above
  fighter(709) = Style{
    .first   = [] { go(9, past(2, 5));  hit(in(3, 5)); },
    .second  = [] {
      for (int side : {-1, 1}) {
        Attack* b = bomb({35 * side, 66 + 5 * side}, in(5, 7), {.aimed = true, .above = 20. * side});
        if (b) b->hspeed /= 2, b->vspeed /= 2;
      }
    },
    .special = [] {
      opening(17, 40);
      pace(below(18) ? .5 : .3);
      doubleBreath({16, 45}, {18, 45}, in(18, 35), {0, -4}, {-2, -6});
    },
  };

  // Waelazgez: Armed Mode: saws
  fighter(710) = Style{
    .first   = fighter(662).first,
    .second  = [] {
      pace(.4);
      go(-8, in(1, 4));
      up(4, in(1, 2));
      go(12, past(4, 10));
      hit(in(4, 6));
      sound("snd_Chainsaw_short", in(4, 6));
    },
    .special = [] {
      opening(15, 40);
      pace(in(16, 32) ? .8 : .4);
      kick(6, in(3, 3.5));
      go(-6, in(3, 7));
      land(in(5, 7));
      cry(1, in(9, 9.5));
      hit(in(16, 19), {.size = 2});
      if (gap() > 30) go(9, in(16, 32));
      loop(5, in(31, 33), 16);
      lasts(33);
    },
  };

  // Jyzrynquok: bounces between the walls
  fighter(711) = Style{
    .first   = [] { go(8, past(2, 5));  hit(in(3, 6)); },
    .second  = [] {
      bomb({-12, 52}, in(4, 6), {.forward = 10, .up = 7});
      bomb({12, 49}, in(4, 6), {.forward = 5, .up = 5});
      bomb({12, 46}, in(4, 6), {.forward = 2, .up = 3});
    },
    .special = [] {
      opening(14, 40);
      pace(in(15, 23) ? .5 : .3);
      cry(3, in(1, 3));
      up(12, in(14, 14.3));
      hit(in(15, 17));
      go(20, in(15, 23));
      turnBack(90, in(15, 23));
      loop(10, in(22, 23), 15);
    },
  };

  // Kryxlux
  fighter(713) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { if (Attack* drop = shot({3, 5}, in(4, 6))) drop->life = 8; },
    .special = [] { breathe(7, in(8, 16), in(8, 9), {4, 4});  cry(1, in(2, 2.5)); },
  };

  // Wodop
  fighter(714) = Style{
    .walk = 4,
    .first   = [] { go(6, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { shot({10, 15}, in(4, 6)); },
    .special = [] { doubleRush(6, 9, in(10, 12)); },
  };

  // Thiopel
  fighter(715) = Style{
    .temper = brawler, .walk = 3.7, .walkShot = false,
    .first   = [] { go(8, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { go(12, past(2, 6));  lift(.8, past(2, 5));  hit(in(3, 5)); },
    .special = [] { doubleRush(8, 11, in(12, 13)); },
  };

  // Jaivshorn
  fighter(716) = Style{
    .first   = fighter(715).first,
    .second  = [] {
      go(-1, in(4, 9));
      stream({30, 23}, in(4, 9), {4, 8}, {-3, -4}, {.weight = -.5});
      cry("snd_fire_M", in(4, 9));
    },
    .special = [] { opening(8, 25);  pace(.4);  burst({24, 23}, in(10, 11), beam);  cry(1, in(9, 11)); },
  };

  // Rouzlun: seven dashes
  fighter(717) = Style{
    .jump = 11,
    .first   = [] { go(9, past(2, 10));  lift(2.2, past(2, 7));  hit(in(3, 5)); },
    .second  = [] { shot({16, 15}, in(4, 6));  go(-2, past(3, 7)); },
    .special = [] {
      opening(7, 25);
      pace(.4);
      go(20, in(8, 13));
      hit({30, 0}, in(8, 10));
      again(7, in(12, 13), 8);
    },
  };

  // Thykporn: vanishes in smoke, dives at the foe, and ends where it began
  fighter(718) = Style{
    .walk = 4.2,
    .first   = [] { go(12, past(2, 5));  hit(in(3, 5));  chain(second, past(5)); },
    .second  = [] { shot({44, 39}, in(4, 6)); },
    .special = [] {
      opening(7, 30);
      pace(.5);
      go(-12, in(2, 5));
      go(30, past(9, 12));
      go(-4, in(16, 18));
      if (in(16, 18)) me->y = 100;
      go(20, past(20, 23));
      up(-20, past(20, 23));
      go(-35, in(26, 28));
      if (in(29, 30)) me->x = me->home;
      for (int f : {2, 16, 26}) {
        if (f > 2) turn(in(f, f + .5));
        if (Attack* puff = prop("obj_Leader_fail", {0, 20}, in(f, f + .5), {.size = 2})) puff->life = 14;
      }
      me->shadow = !in(2, 5) && !in(16, 18) && !in(26, 29);
      if (foe->isHurt()) foe->hspeed = 0;
      for (int f : {10, 21}) hit(in(f, f + 2));
      loop(6, in(28, 29), 8);
    },
  };

  // Kraenmek: hops
  fighter(720) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { go(6, past(3, 7));  lift(2, past(3, 5));  hit(in(3, 5)); },
    .special = [] {
      opening(8);
      pace(.3);
      cry(1, in(1, 1.5));
      hit(in(10, 12));
      go(12, past(11, 14));
      lift(1, past(11, 14));
      again(5, in(14, 15), 8);
    },
  };

  // Kosyweth: carries the foe along
  fighter(721) = Style{
    .temper = brawler, .walkShot = false, .jump = 11,
    .first   = [] { go(6, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { go(11, past(4, 7));  lift(2.5, past(4, 5));  hit(in(4, 6)); },
    .special = [] {
      opening(6);
      pace(below(7) ? .3 : .4);
      go(10, past(7, 15));
      lift(1.5, past(7, 11));
      hit(in(7, 9));
      if (foe->isHurt()) {
        foe->hspeed = me->hspeed / 2;
        if (gap() < 3 && past(4, 8)) foe->facing = -me->facing;
      }
      again(6, in(17, 18), 6);
    },
  };

  // Hainzugis: fire from both hands
  fighter(722) = Style{
    .walk = 4,
    .first   = [] { go(8, past(2, 5));  hit(in(3, 5));  sound("snd_fire_S", in(3, 5)); },
    .second  = [] { shot({31, 22}, in(4, 6)); },
    .special = [] {
      opening(7, 25);
      pace(.4);
      sound("snd_fire_S", in(2, 2.5));
      cry(3, in(3, 3.5));
      shot({35, 21}, in(8, 10));
      shot({25, 24}, in(13, 15));
      loop(4, in(18, 19), 8);
    },
  };

  // Shuvlorn: may shoot again and again
  fighter(723) = Style{
    .temper = wary,
    .first   = [] { shot({48, 22}, in(5, 7));  if (in(7, 9) && oneIn(6)) next(first, 1); },
    .second  = [] { bomb({56, 18}, in(4, 6), aimed); },
    .special = [] {
      opening(12, 25);
      pace(in(13, 25) ? .5 : .4);
      cry("snd_Charge", in(5, 6));
      burst({49, 21}, in(13, 15), beam);
    },
  };

  // Beasheth: hops back as it shoots; its special throws the foe up
  fighter(724) = Style{
    .walk = 4.2, .jump = 12,
    .first   = [] { go(10, past(2, 8));  lift(2, past(2, 6));  hit(in(3, 5)); },
    .second  = [] { go(-3, past(3, 7));  lift(2, past(3, 7));  shot({18, 20}, in(4, 6)); },
    .special = [] {
      opening(7, 25);
      pace(.4);
      shot({22, 0}, in(8, 10));
      go(-3, past(7, 12));
      lift(2, past(7, 12));
      if (me->landed > me->count) foe->vspeed = -6, me->count = me->landed;
      loop(7, in(13, 14), 8);
      land(in(13, 20));
    },
  };

  // Zurburk: fifteen blows, and the foe hangs in the air
  fighter(725) = Style{
    .walk = 4,
    .first   = [] { go(12, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { shot({38, 27}, in(4, 6)); },
    .special = [] {
      opening(10, 25);
      pace(past(9, 15) ? .8 : .4);
      if (me->onFloor()) up(8, in(2, 5));
      for (Frames rush : {past(2, 8), past(11, 14)}) {
        if (gap() > 10) go(10, rush);
        if (rush) foe->facing = -me->facing;
      }
      if (foe->isHurt()) foe->vspeed = 0;
      hit(in(12, 14));
      loop(15, in(15, 16), 10);
    },
  };

  // Sourez: hovers and rains fire; its star stuns
  fighter(726) = Style{
    .jump = 12,
    .first   = [] { go(13, past(3, 10));  lift(2, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { shot({37, 33}, in(4, 6), aimed); },
    .ability = [] { pose("stun");  pace(.45);  stun(80, in(1, 3)); },
    .special = [] {
      opening(8, 30);
      pace(.3);
      if (me->pass == 1) cry(1, in(9, 9.5));
      go(-10, in(5, 9));
      climb(6, 44, in(5, 19));
      auto volley = [](Place steep, Place flat, Frames f) {
        shot(steep, f, {.forward = between(5, 10), .up = -between(4, 8)});
        shot(flat, f, {.forward = between(1, 6), .up = -between(2, 4)});
      };
      volley(air(-33, 81), air(13, 64), in(9, 10));
      volley(air(-26, 58), air(17, 83), in(11, 13));
      volley(air(-29, 80), air(10, 68), in(14, 16));
      loop(3, in(17, 18), 9);
      land(past(19, 25));
    },
  };

  // Sadrix
  fighter(727) = Style{
    .walk = 4, .jump = 12,
    .first   = [] {
      go(8, past(2, 5));
      hit(in(3, 3.5));
      if (once(in(4, 6))) stream({85, 21}, now, {3, 3}, {0, 0}, {.weight = 0});
      sound("snd_Evil_Shot", in(4, 6));
      chain(second, past(5));
    },
    .second  = [] { shot({18, 24}, in(4, 6)); },
    .special = [] {
      opening(7, 25);
      pace(below(9) ? .4 : .5);
      sound("snd_Charge03", in(1, 1.5));
      cry(3, in(9, 11));
      doubleBreath({45, 21}, {43, 21}, in(9, 25), {0, -4}, {-2, -6});
    },
  };

  // Mywina: drags the foe along, and a great blast ends it
  fighter(728) = Style{
    .walk = 4,
    .first   = [] { pace(.5);  go(10, past(3, 6));  hit(in(4, 6));  chain(second, past(6.5)); },
    .second  = [] { pace(.4);  shot({-9, 25}, in(4, 6));  shot({33, 27}, in(4, 6)); },
    .special = [] {
      opening(21, 40);
      pace(.4);
      sound("snd_exp01", in(8, 8.5));
      sound("snd_Charge03", in(14, 14.5));
      go(12, past(22, 27));
      hit(in(22, 24));
      if (foe->isHurt()) {
        foe->hspeed = 1.4 * me->hspeed;
        if (Attack* blast = burst({50, 26}, in(27, 29), {.size = 1.5})) blast->life = 50;
      } else if (in(27, 28) && mine(Strike::burst).empty()) skip(32);
      awaitBurst(past(31), 29);
    },
  };

  // Kaekthek: the ground bursts everywhere
  fighter(729) = Style{
    .jump = 11,
    .first   = [] {
      go(16, in(3, 6));
      stream({62, between(24, 28)}, in(3, 6), {-1, -1}, {0, 0}, {.weight = 0, .size = .7});
      hit(in(3, 5));
      chain(second, past(6));
    },
    .second  = [] { shot({-13, 33}, in(4, 6));  shot({30, 33}, in(4, 6)); },
    .special = [] {
      opening(16, 40);
      pace(.4);
      sound("snd_Charge03", in(1, 1.4));
      for (int f : {18, 18, 22, 22})
        if (Attack* b = burst(room(between(40, 498), 0), in(f, f + 2))) b->single = true;
      loop(6, past(26, 27), 18);
    },
  };

  // Theamar
  fighter(730) = Style{
    .first   = [] { pace(.4);  go(10, past(2, 5));  hit(in(3, 5));  lasts(8); },
    .second  = [] { pace(.4);  shot({31, 22}, in(4, 6)); },
    .special = [] {
      opening(8, 25);
      pace(.3);
      cry(3, in(1, 1.5));
      go(-.2, in(10, 23));
      stream({23, 23}, in(10, 23), {6, 8}, {1, -4});
      hit(in(10, 12));
    },
  };

  // Veatorn
  fighter(731) = fighter(233);
  fighter(731).second = [] { pace(.55);  bomb({25, 15}, in(6, 8), {.up = 6, .lob = {25, 4, 15}}); };

  // Veatorn, grown wild
  fighter(731.1) = fighter(233.2);
  fighter(731.1).art    = "b731_*";
  fighter(731.1).first  = [] { pace(.4);  go(6, past(2, 5));  hit(in(2, 4));  chain(second, past(6)); };
  fighter(731.1).second = [] { pace(.55);  shot({17, 24}, in(4, 6)); };

  // Grusbok
  fighter(732) = Style{
    .first   = fighter(253).first,
    .second  = [] {
      go(-1, in(4, 8));
      stream({23, 36}, in(4, 8), {4, 8}, {1, -4});
      cry("snd_fire_M", in(4, 8));
    },
    .special = [] {
      opening(8, 25);
      pace(.4);
      cry(3, in(1, 1.5));
      shot({28, 36}, in(11, 13), aimed);
      loop(4, in(13, 14), 6);
    },
  };

  // Stakbax (Orange)
  fighter(733) = Style{
    .first   = [] { pace(.4);  go(12, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { pace(.4);  shot({27, 30}, in(4, 6)); },
    .special = fighter(732).special,
  };

  // Pelmel: plays a solo, and blasts burst all around
  fighter(734) = Style{
    .walk = 2.8, .walkShot = false, .jump = 10.5,
    .first   = [] { pace(.4);  go(7, past(3, 6));  hit(in(4, 6.5)); },
    .second  = [] {
      pace(.4);
      cry(3, in(4, 6));
      sound("snd_Guitar_FX", in(4, 6));
      wave({6, 44}, in(4, 6));
      wave({50, 44}, in(4, 6));
    },
    .special = [] {
      opening(11, 45);
      pace(in(11, 16.01) ? .6 : .26);
      sound("snd_Reatith_AtkSP", in(1, 1.5));
      sound("snd_stomp", in(6, 6.5));
      Place somewhere = room(me->x + 8 * me->facing + between(-50, 150), between(15, 120));
      burst(somewhere, every(8, in(12, 17)));
      loop(15, in(16, 17), 11);
    },
    .always  = [] { endSong("snd_Reatith_AtkSP"); },
  };

  // Gykynrorn
  fighter(735) = Style{
    .walk = 2.8, .jump = 10.5,
    .first   = [] { go(7, past(3, 6));  hit(in(4, 6.5));  wave({77, 0}, in(4, 6.5)); },
    .second  = [] { shot({10, 37}, in(4, 6));  shot({40, 37}, in(4, 6)); },
    .special = [] { opening(11, 25);  pace(.4);  burst({14, 39}, in(13, 14), beam);  cry(1, in(13, 15)); },
  };

  // Boulish (Orange)
  fighter(736) = fighter(735);
  fighter(736).first  = [] { go(7, past(3, 6));  hit(in(4, 6.5)); };
  fighter(736).second = [] { pincer({10, 37}, {40, 37}, in(4, 6)); };

  // Jalwos
  fighter(737) = Style{
    .jump = 12,
    .first   = [] {
      go(-1, in(4, 11));
      stream({35, 50}, in(4, 11), {6, 10}, {-2, -6});
      cry("snd_fire_L", in(4, 11));
    },
    .second  = [] { pincer({-18, 77}, {58, 77}, in(4, 6));  sound("snd_Guitar_FX_02", in(4, 6)); },
    .special = [] {
      opening(8, 40);
      pace(below(6) ? .3 : .4);
      cry(3, in(3, 3.5));
      burst({48, 26}, in(9, 11), beam);
      replay(2, in(13, 14), 9);
    },
    .own     = {{won, [] { pace(.24); }}},
  };

  // Kosjun
  fighter(738) = Style{
    .first   = [] { go(10, in(2, 5));  hit(in(2, 4)); },
    .second  = [] { shot({3, 19}, in(4, 6));  sound("snd_Guitar_FX", in(4, 6)); },
    .special = [] {
      opening(5, 40);
      pace(below(6) ? .3 : .5);
      for (int f : {6, 11, 16}) {
        hit(in(f, f + 2), {.size = 2.5});
        roar(f == 11 ? 3 : 1, in(f, f + 2));
      }
      loop(4, in(14, 15), 4);
    },
  };

  // Zutok X2: three rushes, then a flurry
  fighter(739) = Style{
    .walk = 4,
    .first   = [] { go(12, in(2, 5));  hit(in(2, 4)); },
    .second  = [] { shot({11, 16}, in(4, 6));  sound("snd_Guitar_FX", in(4, 6)); },
    .special = [] {
      opening(6, 40);
      pace(in(16, 31) ? .8 : .4);
      go(10, in(8, 18));
      carry(in(8, 18));
      hit(in(7, 9));
      hit(in(16, 18));
      loop(3, in(16, 17), 7);
      loop(5, in(31, 32), 16);
    },
  };

  // Krourtos
  fighter(740) = Style{
    .first   = [] { go(10, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { shot({18, 19}, in(4, 6)); },
    .special = [] {
      opening(6, 25);
      pace(.4);
      cry(3, in(1, 1.5));
      cry(1, in(7, 9));
      shot({29, 13}, in(7, 9), aimed);
      loop(6, in(9, 10), 3);
    },
  };

  // Krourtos (Green)
  fighter(741) = fighter(740);
  fighter(741).first   = [] { go(11, past(2, 5));  hit(in(3, 5)); };
  fighter(741).special = [] {
    opening(6, 25);
    pace(.4);
    cry(3, in(1, 1.5));
    cry(1, in(7, 9));
    if (Attack* note = burst({40, 13}, in(7, 9), beam)) note->life = 12, note->single = true;
    loop(6, in(9, 10), 3);
  };

  // Raendek
  fighter(742) = Style{
    .first   = [] { go(5, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { shot({-6, 22}, in(4, 6), {.up = .5});  shot({28, 22}, in(4, 6), {.up = -.5}); },
    .special = fighter(50).special,
  };

  // Rivlyzshel: quick at night
  fighter(743) = Style{
    .first   = [] { pace(.4);  shot({32, 38}, in(4, 6), {.aimed = true, .look = "spr_bullet24"}); },
    .second  = [] {
      go(isNight() ? -5 : -3, in(1, 5));
      hover(in(1, 5));
      shot({3, 41}, in(5, 7), {.look = "spr_power50"});
    },
    .special = [] {
      opening(9, 25);
      pace(.4);
      if (Attack* s = shot({20, 40}, in(10, 12), aimed)) s->act = homeIn;
      loop(7, in(15, 16), 8);
    },
    .own     = {{walk, [] { go(isNight() ? 6 : 4); }}},
  };

  // Raidis: heavy steps and heavy bombs
  fighter(744) = Style{
    .first   = [] {
      pace(.4);
      wave({21, 51}, in(4, 6), {.rides = true, .size = 2.6, .look = "spr_Shot_Burst_01"});
      go(me->frame - 9, past(4, 7));
    },
    .second  = [] {
      pace(.4);
      bomb({-17, 96}, in(4, 6), {.up = 6, .lob = {30, 2, 12}});
      bomb({37, 94}, in(4, 6), {.up = 6, .lob = {15, 6, 20}});
    },
    .special = [] {
      opening(8, 50);
      pace(below(10) ? .4 : 1);
      bomb({-17, 101}, in(10, 13), {.up = 7, .lob = {30, 2, 12}});
      bomb({37, 99}, in(10, 13), {.up = 7, .lob = {15, 6, 20}});
      bomb({-17, 96}, in(25, 28), {.up = 12, .lob = {30, 2, 15}});
      bomb({37, 94}, in(25, 28), {.up = 12, .lob = {15, 6, 25}});
      loop(4, in(39, 40), 7);
    },
    .own     = {{walk, [] { stride(4, "snd_Walk_Big"); }}},
  };

  // Thioplire: comes up where the foe stands, and takes it along
  fighter(746) = Style{
    .temper = brawler, .walk = 3.5, .walkShot = false,
    .first   = [] { pace(.4);  go(7, past(2, 4));  hit(in(3, 5)); },
    .second  = [] { pace(past(5, 16) ? .5 : .4);  go(8, past(5, 16));  lift(1.5, past(6, 13));  hit(in(5, 7)); },
    .special = [] {
      opening(7, 130);
      pace(.4);
      ghost(in(7, 15));
      hover(in(7, 15));
      if (in(11, 12)) me->x = foe->x;
      hit(in(12, 14));
      up(8, in(17, 18));
      if (past(16, 25) && strikesHurtFoe()) foe->vspeed = me->vspeed;
    },
  };

  // Povgonfok: its discs fly further and cut deeper with every hit in a row
  fighter(747) = Style{
    .hop = {-4, 2},
    .first   = [] { go(7, past(3, 9));  hit(in(4, 5));  hit(in(7, 8)); },
    .second  = [] {
      double combo = me->combo;
      if (combo >= 4) {
        if (Attack* b = bomb({8, 28}, in(4, 6), aimed)) b->weaker = .5;
        return;
      }
      sound("snd_Cry09_03", in(4, 6));
      for (Place from : {Place{8, 28}, Place{-9, 10}, Place{24, 10}}) {
        Attack* disc = shot(from, in(4, 6), {.look = combo < 2 ? "spr_Theasbul_01_proj" : "spr_Theasbul_02_proj"});
        if (disc) disc->weaker = std::floor(10 - combo), disc->life = int(8 + (combo < 2 ? 2 : 4) * combo);
      }
    },
    .special = [] {
      opening(5, 40);
      pace(below(6) ? .3 : .4);
      if (me->pass == 1) go(20, past(6, 8));
      ghost(in(5, 17.01));
      hit(in(7, 9));
      burst(ground(-87), in(18, 20));
      loop(2, in(15, 16), 7);
    },
    .own     = {{won, [] { pace(.4); }}},
  };

  // Degorn: leaps out of sight and comes down like a rock
  fighter(748) = Style{
    .jump = 11,
    .first   = [] { go(15, past(3, 9));  lift(1, past(3, 7));  hit(in(4, 6)); },
    .second  = [] { shot({23, 22}, in(4, 6)); },
    .special = [] {
      opening(10, 40);
      pace(.4);
      cry(1, in(10, 11));
      up(25, in(11, 18));
      if (in(11, 18) && me->height() > 724) skip(18);
      up(-60, in(18, 26));
      go(4, in(18, 26));
      land(past(18, 26));
      sound("snd_stomp", in(26, 27));
      burst(ground(10), in(26, 28));
      for (int i = 0; i < 2; ++i)
        if (Attack* b = burst(ground(between(-80, 80)), every(5, in(28, 33)))) b->single = true;
    },
    .own     = {{walk, [] { pose("idle");  go(5); }}},
  };

  // Shosturk: whips with its arms; a great tide rolls in from behind
  fighter(749) = Style{
    .first   = [] {
      go(12, past(2, 4));
      hit(in(3, 5));
      for (int ahead : {49, 91})
        if (Attack* w = wave({ahead, 0}, in(4, 6))) w->weaker = 6;
      chain(second, past(7));
    },
    .second  = [] {
      go(5, in(1, 3));
      sound("snd_swing", in(3, 5));
      for (Place arm : {Place{-5, 64}, Place{25, 63}})
        wave(arm, in(3, 5), {.rides = true, .beam = true, .tied = true, .size = .45});
      lasts(9);
    },
    .special = [] {
      opening(7, 25);
      pace(.4);
      for (int f : {6, 7})
        if (Attack* tide = burst(room(me->facing > 0 ? 0 : 538, 0), in(f, f + 1), {.forward = 10, .size = 2}))
          tide->life = 60;
      cry(3, in(6, 8));
      replay(4, in(13, 14), 8);
    },
  };

  // Broxjost
  fighter(750) = Style{
    .first   = [] { shot({39, 23}, in(4, 6)); },
    .second  = [] { sound("snd_fart", in(2, 2.2));  bomb({42, 22}, in(7, 9), {.up = 6, .lob = {25, 4, 15}}); },
    .special = [] { opening(6, 25);  pace(.4);  stream({6, 17}, in(7, 16));  hit(in(7, 9)); },
  };

  // Shazgis: spits and throws without end
  fighter(751) = Style{
    .armour = 3,
    .first   = [] { go(6, past(2, 5));  hit(in(3, 3.5));  sound("snd_swing", in(3, 3.5));  wave({80, 0}, in(4, 6)); },
    .second  = [] { shot({33, 15}, in(4, 6)); },
    .special = [] {
      opening(6, 40);
      pace(.4);
      cry(3, in(1, 3));
      stream({15, 10}, in(7, 37), {5, 7}, {5, 4}, {.weight = 1, .bounces = true});
      stream({30, 12}, in(7, 37), {7, 9}, {6, 3}, {.weight = 1, .bounces = true});
      for (int f = 7; f < 32; f += 6) {
        cry(1, in(f, f + 2));
        for (int i = 0; i < 3; ++i)
          bomb({19, 127}, in(f, f + 2), {.forward = between(-3, 10), .up = between(4, 10)});
      }
      hit({16, 0}, in(7, 9));
    },
  };

  // Shuvpobb: lays pumpkins, and they burst
  fighter(752) = Style{
    .first   = [] { go(10, past(3, 6));  hit(in(4, 6));  chain(second, past(6)); },
    .second  = [] {
      constexpr With poison{.weight = .5, .bounces = true};
      sound("snd_Poison", in(4, 4.5));
      stream({22, 22}, in(4, 4.5), {4, 8}, {1, -3}, poison);
      stream({29, 42}, in(4.5, 5), {5, 10}, {2, -1}, poison);
      stream({22, 64}, in(4.5, 5), {4, 8}, {4, 1}, poison);
      stream({15, 68}, in(5, 6), {2, 6}, {5, 2}, poison);
    },
    .special = [] {
      opening(7, 25);
      pace(.3);
      go(-2, in(2, 8));
      layPumpkin({70 * me->frame - 120, between(38, 66)}, every(3, in(2, 8)));
      hit(in(8, 9));
      cry(1, in(8, 8.5));
    },
    .always  = [] { if (foe->isHurt() && touching(Strike::burst)) push(5); },
  };

  // Feagyx: fades out of blows
  fighter(753) = Style{
    .jump = 11, .hop = {-4, 2},
    .first   = [] { go(4, past(2, 5));  lift(1, past(2, 7));  wave({0, 31}, in(5, 7)); },
    .second  = [] { shot({12, 25}, in(4, 6)); },
    .ability = [] { pose("fade");  ghost();  lift(.2);  lasts(5); },
    .special = [] {
      opening(10, 25);
      pace(.4);
      up(1.5, in(12, 20));
      stream({34, 30}, in(12, 20));
      cry(1, in(12, 14));
      hit({12, 0}, in(12, 14));
    },
  };

  // Daepith
  fighter(754) = Style{
    .jump = 12,
    .first   = [] { go(-2, past(3, 6));  wave({23, 0}, in(3, 3.5), {.forward = 6}); },
    .second  = [] { go(-4, in(1, 4));  shot({37, 27}, in(4, 6)); },
    .special = [] {
      opening(7, 25);
      pace(.4);
      cry("snd_Cry36_00", in(8, 9));
      lift(2, past(8, 18));
      burst(ground(between(25, 100)), every(5, in(9, 20)));
    },
  };

  // Pexbun: leaps and dives
  fighter(755) = Style{
    .first   = [] {
      go(3 + std::min(gap() / 25, 8.), in(3, 6.01));
      up(10, in(3, 5));
      up(-20, in(6, 9));
      hit(in(5, 7));
    },
    .second  = [] { shot({24, 28}, in(4, 6)); },
    .special = [] {
      opening(13, 40);
      pace(.4);
      sound("snd_Guardian_Bomb_FX", below(1));
      bomb({10, 87}, in(15, 17), {.up = 8, .lob = {45, 1, 6}});
    },
  };

  // Zaifobb
  fighter(756) = Style{
    .first   = [] {
      go(-1, in(5, 11));
      stream({15, 32}, in(5, 11), {4, 8}, {1, -3});
      sound("snd_Heart_FX", in(5, 11));
    },
    .second  = [] { shot({14, 34}, in(4, 6)); },
    .special = [] { opening(7, 40);  pace(in(8, 44) ? .7 : .4);  hit(in(8, 11), {.size = 2.5});  replay(4, in(35, 37), 21); },
  };

  // Raizvire: hops back, then dashes three times
  fighter(757) = Style{
    .jump = 12,
    .first   = [] { go(8, past(2, 7));  lift(1, past(2, 7));  hit(in(3, 3.5)); },
    .second  = [] { shot({16, 16}, in(4, 6)); },
    .special = [] {
      opening(8, 25);
      pace(.4);
      if (me->onFloor()) up(7, in(3, 5));
      else go(me->made > 0 ? 12 : -6, from(3));             // in the air nothing slows it down
      hit(in(10, 12));
      go(12, in(10, 16));
      lift(1.5, in(10, 16));
      again(3, in(17, 18), 10);
      land(past(18, 22));
    },
  };

  // Puxgok: each shot throws it back
  fighter(758) = Style{
    .first   = [] { go(7, past(2, 7));  hit(in(3, 3.5)); },
    .second  = [] { shot({16, 16}, in(4, 6)); },
    .special = [] {
      opening(6, 25);
      pace(.4);
      if (me->onFloor())
        for (Frames hop : {in(1, 2), in(4, 6)}) up(4, hop);
      else if (me->made > 0) go(-3);
      cry(1, in(8, 10));
      if (shot({16, 16}, in(8, 10), aimed)) up(6), go(-3);
      loop(4, in(11, 12), 7);
    },
  };

  // Faelpuzeth: rises steeply and dives; the ground below it bursts
  fighter(759) = Style{
    .jump = 12, .armour = 4,
    .first   = [] { go(6, in(1, 6));  lift(15, in(1, 4));  up(-40, in(4, 7));  hit(in(4, 6)); },
    .second  = [] {
      go(-5, in(1, 6));
      lift(3, in(1, 6));
      bomb({44, 46}, in(4, 6), {.aimed = true, .above = -foe->tall() / 2});
    },
    .special = [] {
      opening(12);
      pace(.4);
      sound("snd_Charge02", in(2, 2.5));
      climb(8, 100, in(1, 19));
      if (Attack* b = burst(ground(0), in(13, 15), {.size = 4})) b->life = 35;
      replay(3, in(18, 19), 14);
    },
  };
  // As a swarm
  fighter(759, 2) = Style{
    .walk = 4, .jump = 12, .hop = {-4, 2},
    .first   = [] { go(12, past(2, 5));  hit(in(3, 5));  chain(second, past(5)); },
    .second  = [] {
      sound("snd_BugNoise02", in(4, 6));
      for (Place from : {Place{27, 72}, Place{30, 24}}) shot(from, in(4, 6), {.aimed = true, .look = "d460_walk"});
    },
    .special = [] {
      opening(12, 30);
      pace(in(14, 17.01) ? .3 : .4);
      cry(1, in(1, 2.5));
      swarm(-28, in(14, 16));
      swarm(34, in(16, 18));
      loop(5, in(18, 19), 14);
    },
  };
  fighter(759, 3) = fighter(759);

  // Treahova
  fighter(760) = Style{
    .far = 30, .near = 10, .temper = baby, .jump = 11,
    .first   = [] { stream({11, 6}, in(5, 8), {3, 5}, {1, -3}); },
    .special = [] { opening(6);  pace(.4);  go(-3, in(8, 11));  shot({11, 9}, in(8, 10));  loop(3, in(13, 14), 1); },
  };

  // Tryxmish: keeps the foe in the air
  fighter(761) = Style{
    .first   = [] { go(6, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { shot({22, 24}, in(5, 7)); },
    .special = [] {
      opening(7, 25);
      pace(below(6) ? .3 : below(13) ? .6 : .4);
      if (gap() > 10) go(10, in(6, 13));
      if (foe->isHurt()) foe->vspeed = 0;
      hit(in(6, 8));
      if (me->pass == 1) hit(in(7, 8));
      hit(in(9, 11));
      loop(4, in(12, 14), 6);
      hit(in(12, 14));
    },
  };

  // Triovsux: seven dashes through the foe
  fighter(762) = Style{
    .walk = 4, .jump = 12,
    .first   = [] { go(12, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { shot({42, 25}, in(5, 7)); },
    .special = [] {
      opening(8, 30);
      pace(in(9, 11) ? .6 : .4);
      hit(in(9, 11));
      go(40, in(9, 11));
      lift(1, in(9, 11));
      again(7, in(12, 13), 7);
    },
  };

  // Faidane: may strike again and again
  fighter(763) = Style{
    .jump = 11,
    .first   = [] { go(12, past(2, 5));  hit(in(3, 5));  if (in(5, 7) && oneIn(6)) turn(), next(first, 1); },
    .second  = [] { shot({73, 26}, in(4, 6));  hit(in(4, 6)); },
    .special = [] {
      opening(14, 40);
      pace(in(2, 14) ? .6 : .4);
      if (gap() > 30) go(20, in(15, 20));
      for (int f : {15, 17, 19}) hit(in(f, f + 1));
      loop(7, in(20, 21), 16);
    },
  };

  // Lasvire, holy: whoever its light touches is a hatchling for a while
  fighter(764) = Style{
    .far = 90, .near = 50, .temper = {{7, 8, 8, 8, 4, 4}, {8, 8, 7, 4}},
    .jump = 12, .hop = {-4, 2}, .armour = 1,
    .first   = [] { shot({8, 45}, in(4, 6), me->player ? aimed : With{}); },
    .second  = [] {
      go(-2, in(1, 4));
      lift(.2, in(1, 4));
      go(me->frame - 8, in(4, 7));
      hover(in(4, 7));
      roar(1, in(4, 6));
      paper({0, 84}, 4);
      paper({27, 74}, 1);
      paper({42, 54}, -1);
    },
    .special = [] {
      opening(16, 30);
      pace(in(5, 17) ? .5 : in(17, 41) ? .6 : .4);
      sound("snd_Charge02", in(5, 5.5));
      ray({26, 32}, in(17, 19));
      go(-.6, in(17, 41));
      turnBackTime();
    },
  };

  // Lasvire, destroying: its dark beam does the same
  fighter(765) = Style{
    .jump = 12, .hop = {-4, 2}, .armour = 2,
    .first   = [] { if (gap() > 50) go(7, past(3, 6));  hit(in(4, 6));  wave(ground(100), in(4, 6)); },
    .second  = [] {
      sound("snd_Evil_Shot", in(5, 7));
      shot({24, 66}, in(5, 7), {.aimed = true, .above = 20, .look = "spr_ball51"});
      shot({71, 57}, in(5, 7), {.aimed = true, .above = -10, .look = "spr_ball52"});
    },
    .special = [] {
      opening(22, 50);
      pace(below(23) ? .6 : .4);
      sound("snd_Charge_Time", in(1, 4));
      ray({18, 60}, in(24, 26));
      cry(1, in(24, 26));
      turnBackTime();
      lasts(38);
    },
  };

  // Hyshire: its book casts for it
  fighter(766) = Style{
    .first   = [] { go(-6, past(4, 6));  wave({9, 17}, in(4, 6)); },
    .second  = [] { shot({33, 18}, in(5, 7)); },
    .special = [] {
      opening(11, 25);
      pace(.4);
      prop("obj_Hyshire_SP_Book", {40, 50}, in(7, 9), {.tied = true, .size = 1.4});
      burst({40, 57}, in(13, 15), beam);
      up(12, in(16, 16.3));
      land(in(18, 28));
    },
  };

  // Gixthar: hops with every shot; its roar stuns
  fighter(767) = Style{
    .first   = [] { go(7, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { shot({16, 17}, in(5, 7)); },
    .ability = [] { pose("roar");  roar(1, in(4, 6));  stun(80, in(4, 6)); },
    .special = [] {
      opening(8, 25);
      pace(.4);
      cry(3, in(1, 1.5));
      for (int f : {9, 18}) {
        cry(1, in(f, f + 2));
        if (shot({13, 18}, in(f, f + 2), aimed)) up(6);
        if (!me->onFloor()) go(-3, in(f, f + 3));
      }
      loop(7, in(21, 22), 12);
    },
  };

  // Tretrorn: steps through the dark to the other side; its portals fire along
  fighter(768) = Style{
    .first   = [] { go(12, past(2, 5));  hit(in(3, 5));  chain(second, past(5)); },
    .second  = [] {
      shot({37, 48}, in(4, 6));
      companionsShoot(in(4, 6), "obj_Parallel_Portal");
      sound("snd_laser02", in(4, 6));
    },
    .special = [] {
      opening(33, 30);
      pace(past(34, 57) ? .6 : below(15) ? .3 : .4);
      sound("snd_BlackHole", in(1, 1.5));
      if (once(in(7, 8))) {
        me->x = me->x > 269 ? 80 : 448;
        turn();
        skip(8);
      }
      sound("snd_BlackHole", in(8, 8.5));
      sound("snd_Charge02", in(23, 23.5));
      ray({26, 48}, in(34, 36), 35, 2);        // from one side to the other
    },
  };

  // Giwul: at home in the swamp
  fighter(769) = Style{
    .jump = 6, .armour = 1,
    .first   = [] {
      go(on(swampy) ? 14 : 6, past(2, 5));
      hit(in(3, 5));
      sound("snd_stomp", in(3, 5));
      wave({45, 0}, in(3, 5));
      for (int way : {1, -1})
        if (Attack* b = bomb({45, 10}, in(3, 5), {.forward = 10. * way, .up = 4})) b->visible = false;
    },
    .second  = [] {
      cry("snd_acid_spray01", in(5, 13));
      for (int above : {13, 16}) stream({16, above}, in(5, 13), {5, 7}, {5, 4}, {.weight = 1, .bounces = true});
    },
    .special = [] {
      opening(11, 40);
      pace(.4);
      cry(3, in(5, 5.5));
      shot({72, 47}, in(12, 14), aimed);
      shot({29, 46}, in(16, 18), aimed);
      loop(6, in(19, 20), 11);
    },
    .own     = {{walk, [] { go(on(swampy) ? 5 : 2); }}},
  };

  // Nomobb
  fighter(773) = Style{
    .first   = [] { go(6, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { shot({30, 15}, in(5, 7)); },
    .special = [] {
      opening(6, 25);
      pace(.4);
      bomb({21, 33}, in(7, 9), {.up = 4, .lob = {30, 2, 12}, .midAir = true});
      loop(3, in(10, 11), 1);
    },
  };

  // Hi-Nomobb: leaps back and throws higher and higher
  fighter(774) = Style{
    .jump = 9,
    .first   = [] { go(9, past(2, 9));  go(15 - me->frame, in(9, 12));  hit(in(2, 4)); },
    .second  = [] { shot({22, 21}, in(4, 6)); },
    .special = [] {
      opening(11, 30);
      pace(.4);
      if (me->onFloor()) up(4, in(3, 5));
      go(-12, in(3, 6));
      bomb({22, 22}, in(12, 14), {.up = 5, .lob = {15, 6, 12}, .midAir = true});
      bomb({16, 30}, in(18, 20), {.up = 10, .lob = {20, 6, 12}, .midAir = true});
      bomb({11, 41}, in(24, 26), {.up = 15, .lob = {25, 6, 12}, .midAir = true});
      loop(2, in(26, 27), 9);
    },
  };

  // Fionane: Leopard Mode: the ground bursts around the foe
  fighter(775) = Style{
    .far = 80, .near = 40, .walk = 5,
    .first   = [] { pace(.5);  go(20, past(3, 7));  lift(1, past(3, 4.01));  hit(in(3, 5)); },
    .second  = [] { bomb({-7, 62}, in(4, 6), aimed); },
    .special = [] {
      opening(11, 30);
      pace(.4);
      auto erupt = [](Frames f) {
        if (Attack* b = burst(room(foe->x + between(-100, 100), 0), f)) b->single = true;
      };
      if (me->pass == 1) cry(3, in(13, 15)), erupt(in(13, 15));
      erupt(in(18, 20));
      loop(10, in(19, 20), 13);
    },
  };

  // Wipek: rises in a pillar of light
  fighter(776) = Style{
    .walk = 4, .jump = 12,
    .first   = [] { go(12, past(2, 6));  lift(.5, past(2, 5));  hit(in(3, 5));  chain(second, past(5)); },
    .second  = [] { shot({18, 43}, in(5, 7)); },
    .special = fighter(305).special,
    .always  = [] { for (Attack* pillar : mine(Strike::burst)) pillar->with.size = 3; },       // as broad as it is
  };

  // Overlord DIDI
  constexpr State blast = 7.5;
  fighter(777) = Style{
    .armour = 6, .knock = 6,
    .first   = [] { pose("atk03");  go(12, past(2, 5));  hit(in(3, 5));  chain(blast, past(5), 3); },
    .second  = [] {
      bomb({-23, 136}, in(4, 6), {.up = 6, .lob = {30, 2, 12}});
      bomb({21, 142}, in(4, 6), {.up = 6, .lob = {15, 6, 20}});
    },
    .special = [] {
      opening(26, 50);
      pace(past(6, 32) ? .7 : .4);
      cry("snd_ChargeBlast01", in(7, 8));
      burst({47, 66}, in(27, 29), beam);
    },
    .own     = {
      {blast, [] {
        pose("atk01");
        go(7, past(1, 4));
        hit(in(2, 4));
        if (once(in(3, 5))) stream(air(79, 63), now, {0, 0}, {0, 0});
        sound("snd_exp03", in(3, 5));
        chain(second, past(4));
      }},
      {jump, [] { me->vspeed -= 4;  go(-6); }},
      {hurt, [] { cry(2, whole);  me->gauge = std::max(0., me->gauge - .1); }},
    },
  };

  // Kraiszire
  fighter(778) = Style{
    .far = 90, .near = 45,
    .first   = [] { pace(.5);  go(7, past(6, 9));  hit(in(2, 4));  hit(in(7, 9)); },
    .second  = [] { pace(.4);  shot({74, 37}, in(4, 6)); },
    .special = [] {
      opening(9, 25);
      pace(.4);
      sound("snd_ChargeBlast01", in(3, 4));
      burst({30, 56}, in(11, 13), beam);
    },
  };

  // Piorjel: while it blasts, shots come from behind
  fighter(779) = Style{
    .first   = [] { pace(.4);  go(12, in(2, 6));  lift(2, in(2, 4));  hit(in(2, 5)); },
    .second  = [] { pace(.5);  shot({9, 29}, in(6, 8), {.up = .5});  shot({25, 29}, in(6, 8), {.up = -.5}); },
    .special = [] {
      opening(7, 25);
      pace(below(7) ? .3 : .4);
      burst({16, 17}, in(8, 10), beam);
      cry("snd_Cry75_04", in(8, 10));
      if (from(2) && ++me->count >= 20 && in(7, 15)) {
        me->count = 0;
        shot(room(me->facing > 0 ? 1 : 537, 0), now);
        sound("snd_Cry75_02", now);
      }
      loop(4, in(14, 15), 4);
    },
  };

  // Rirlar: flies at the foe
  fighter(780) = Style{
    .walk = 3.5,
    .first   = fighter(740).first,
    .second  = [] { shot({10, 38}, in(5, 7));  shot({7, 13}, in(5, 7)); },
    .special = [] {
      opening(8, 30);
      pace(in(8, 18) ? .6 : .4);
      hit(in(10, 12));
      if (in(8, 18) && gap() > 15) me->moveTowards(foe->x, foe->y, 15);
      loop(8, in(18, 19), 10);
    },
  };

  // Thaerar: is beside the foe at once
  fighter(781) = Style{
    .walk = 4,
    .first   = fighter(740).first,
    .second  = [] { shot({11, 25}, in(4, 5)); },
    .special = [] {
      opening(10, 25);
      pace(in(11, 20) ? .6 : .4);
      go(15, in(11, 13));
      turn(in(11, 13));
      if (in(13, 14)) me->x = foe->x - 40 * me->facing;
      hit(in(14, 16));
      if (foe->isHurt()) foe->hspeed = 0;
      loop(5, in(20, 21), 14);
    },
  };

  // Quakdok
  fighter(783) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { go(6, in(1, 7));  go(12 - me->frame, in(7, 10));  hit(in(2, 4)); },
    .special = [] { opening(5);  pace(below(6) ? .3 : .4);  hit(in(6, 8), {.size = 2}); },
  };

  // Porgux: runs to and fro, faster and faster
  fighter(784) = Style{
    .walk = 3.5,
    .first   = [] {
      pace(in(3, 13) ? .8 : .4);
      go(10, in(1, 12));
      go(20 - me->frame, in(12, 16));
      hit(in(2, 4));
    },
    .second  = [] { shot({28, 15}, in(5, 7)); },
    .special = [] {
      opening(10, 25);
      pace(in(11, 39) ? .5 : .3);
      go(20, in(11, 20));
      go(30, in(20, 30));
      go(40, in(30, 38));
      go(46 - me->frame, in(38, 42));
      turnBack(90, in(11, 39));
      hit(in(12, 14));
      if (strikesHurtFoe()) foe->hspeed = me->hspeed / 2;
    },
  };

  // Geakpis: five dashes
  fighter(785) = Style{
    .walk = 4,
    .first   = fighter(740).first,
    .second  = [] { fan({15, 58}, {24, 51}, {28, 39}, in(5, 7)); },
    .special = [] {
      opening(7, 25);
      pace(in(8, 13) ? .8 : .3);
      go(15, in(8, 13));
      if (in(8, 13) && strikesHurtFoe()) foe->hspeed = me->hspeed, foe->vspeed = 0;
      loop(5, in(13, 14), 8);
      hit(in(8, 9));
    },
  };

  // Geanwith
  fighter(786) = Style{
    .walk = 4,
    .first   = [] { go(14, past(2, 6));  hit(in(3, 5)); },
    .second  = [] { shot({53, 36}, in(4, 6)); },
    .special = [] {
      opening(7, 40);
      pace(in(8, 30) ? .7 : .3);
      if (me->pass == 1) cry(1, in(9, 10));
      hit(in(9, 10), {.size = 2});
      loop(2, in(29, 30), 9);
    },
  };

  // Jatrurk: rages to and fro and drags the foe along
  fighter(787) = Style{
    .walk = 4,
    .first   = [] {
      pace(in(3, 14) ? 1 : .6);
      go(15, past(2, 14));
      lift(1.5, past(2, 7));
      hit(in(2, 5));
      chain(second, past(14));
    },
    .second  = [] { pace(.4);  shot({70, 36}, in(3, 5)); },
    .special = [] {
      opening(10, 80);
      pace(.3);
      hit(in(11, 13));
      turnBack(190, in(12, 31));
      go(30, in(12, 31));
      if (touching(Strike::hit)) foe->hspeed = me->hspeed;
    },
  };

  // Jatrurk, furious: a blow that lands changes its form for the rest of the fight
  constexpr State change = 7.1, otherChange = 8.1;
  static constexpr auto raise = [] { if (strikesHurtFoe()) foe->hspeed = 0, foe->vspeed = -2; };
  fighter(788) = Style{
    .temper = brawler, .walk = 4, .walkShot = false,
    .first   = [] { go(14, in(2, 6));  hit(in(2, 4));  if (foe->isHurt() && in(4, 6)) cry(3, now), next(change); },
    .second  = [] {
      go(6, past(2, 5));
      hit(in(3, 5));
      if (foe->isHurt() && in(5, 6)) cry(3, now), next(otherChange);
    },
    .special = [] {
      opening(7, 80);
      pace(.4);
      cry(1, in(8, 10));
      hit(in(8, 10), {.size = 1.6});
      raise();
      loop(6, in(12, 13), 3);
    },
    .own     = {
      {change, [] { pose("mode_change_01");  lasts(12);  if (over()) me->become(788.1), finish(); }},
      {otherChange, [] { pose("mode_change_02");  lasts(12);  if (over()) me->become(788.2), finish(); }},
    },
  };

  // Fast: three blows as it steps back
  fighter(788.1) = Style{
    .walk = 6,
    .first   = [] { pace(in(3, 8) ? .6 : .4);  go(20, in(2, 5));  hit(in(2, 5)); },
    .second  = [] { pace(.4);  go(-4, in(2, 9));  for (int f : {2, 4, 6}) hit(in(f, f + 2), {.size = 2.3}); },
    .special = [] { opening(6, 80);  pace(.4);  cry(1, in(7, 9));  hit(in(7, 9), {.size = 1.6});  raise();  lasts(26); },
  };

  // Wild: chases the foe
  fighter(788.2) = Style{
    .walk = 4,
    .first   = [] { pace(in(4, 15) ? 1 : .6);  go(15, past(3, 15));  lift(1.5, past(3, 8));  hit(in(4, 6)); },
    .second  = [] {
      pace(.4);
      for (int f : {3, 6, 9}) {
        go(3, in(f, f + 2));
        hit(in(f, f + 2));
      }
    },
    .special = [] {
      opening(6, 80);
      pace(.4);
      cry(1, in(7, 9));
      hit(in(7, 9));
      raise();
      if (gap() > 20) chase(15, in(11, 26));
    },
  };

  // Fyrteth: Shrine Mode: its light seeks the foe and lifts it
  fighter(789) = Style{
    .far = 70, .near = 30, .temper = {balanced.mid, {7, 8, 4, 4}}, .hop = {-4, 2},
    .first   = [] { wave(ground(40), in(4, 6)); },
    .second  = [] { for (Place from : {Place{-14, 24}, Place{9, 35}, Place{29, 52}}) shot(from, in(2, 4)); },
    .special = [] {
      opening(10, 40);
      pace(.4);
      cry(1, in(11, 12));
      if (Attack* light = shot({48, 34}, in(11, 12), {.bursts = true})) light->act = ascend;
      awaitBurst(in(21, 22), 16);
    },
  };

  // Gavmel: Shrine Mode: smoke, and six shots that burst
  fighter(790) = Style{
    .first   = [] { shot({-4, 41}, in(4, 6), aimed); },
    .second  = [] {
      auto smoke = [](int f, Place from, Range forward, Range up) {
        stream(from, in(f, f + 1), forward, up, {.bounces = true});
        stream(from, in(f, f + 1), {forward.a * 1.3, forward.b * 1.3}, up, {.bounces = true});
      };
      cry("snd_Smokescreen", in(3, 4));
      smoke(3, {25, 43}, {2, 5}, {-4, -5});
      smoke(4, {28, 50}, {4, 8}, {-1, -3});
      smoke(5, {27, 54}, {5, 9}, {1, -1});
      smoke(6, {28, 48}, {1, 4}, {3, 1});
    },
    .special = [] {
      opening(13, 40);
      pace(in(13, 23) ? .25 : .4);
      sound("snd_Cry23_01", in(7, 8));
      sound("snd_Cry23_02", in(7, 8));
      for (int f : {15, 19}) {
        sound("snd_Cry23_03", in(f, f + 2));
        shot({54, 30}, in(f, f + 2), {.aimed = true, .bursts = true});
      }
      loop(5, in(21, 22), 17);
    },
  };
}

}
