// Fighters 201 to 300.
#include "battle/abilities/apparitions.h"
#include "battle/behaviours/tricks.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace battle {
// clang-format off

// Its own breath pushes it back.
static void blowBack(double opens, Frames blow, Frames strike, Place mouth, double back = .2, Range up = {-3, 3},
           With with = {}) {
  opening(opens);
  pace(.3);
  go(-back, blow);
  stream(mouth, blow, {6, 8}, up, with);
  hit(strike);
}

// What the young spit does not fly far.
static void spit(Place mouth, With with = {}) {
  if (Attack* drop = shot(mouth, in(5, 7), with)) drop->life = 8;
}

// These bombs leave clouds, and whoever touches one falls asleep.
static void drowsyBomb(Place where, Frames f, With with) {
  with.bursts = true;
  if (Attack* b = bomb(where, f, with)) b->single = true;
}
static void lull() { if (touching(Strike::burst)) foe->fallIll(Condition::Sleep); }

static bool isNearWall(double distance) { return std::min(me->x - arenaLeft, arenaRight - me->x) < distance; }

// ---- doubles: they step out of the fighter and wait at its sides; once it lets go, they rise and fire, too ----------

constexpr const char* twin = "obj_Grozshurk_Clone";
static void waitAside(Attack& t) {
  t.alpha = std::min(t.alpha + .04, .8);
  if (std::abs(t.x - me->x) >= t.ahead) t.hspeed = 0;
}
static void riseAndFire(Attack& t) {
  double frame = t.age * .4;
  t.hspeed = 0;
  t.vspeed = frame >= 10 && frame < 29 && floorLine - t.y < t.with.above ? -7 : 0;
  if (frame >= 15 && std::exchange(t.canHit, false))
    if (Attack* b = burst(placeOf(t, 15, 42), now, beam)) b->weaker = 3, b->xscale = t.xscale;
  if (frame > 29) t.alpha -= .04;
  if (t.alpha <= 0) t.remove();
}
static void sendTwins(double speed, double distance, double rises, Frames f) {
  if (once(f))
    for (int way : {1, -1}) {
      Attack* t = prop(twin, {0, 0}, now, {.forward = speed * way, .above = rises, .weight = 0, .look = "d208_idle"});
      if (!t) continue;
      t->ahead = distance;
      t->xscale = -way * me->facing;
      t->alpha = 0;
      t->act = waitAside;
    }
}
static void wakeTwins() {
  for (Attack* t : mine(Strike::prop, twin)) {
    t->with.look = "d208_atkSP";
    t->age = int(between(20, 30));
    t->life = 120;
    t->act = riseAndFire;
  }
}

// ---- mist: sinks, drifts away from its maker, and harms whoever walks into it in one of several ways ----------------

static void drift(Attack& mist) {
  bool isDown = mist.y > floorLine - 14;
  mist.hspeed = isDown ? 0 : mist.x < me->x ? -3 : 3;
  if (isDown) mist.vspeed = mist.gravity = 0;
  mist.alpha = std::clamp((mist.life - mist.age) * .02, 0., .7);
  if (mist.age < 60 || !mist.canHit || me->opening || fight->isOver || !mist.reach().overlaps(foe->box())) return;
  mist.canHit = false;
  if (oneIn(2)) foe->fallIll(Condition::StrongPoison);
  else if (oneIn(4)) dropHealingSpheres(3);
  else stun(50, now);
}
static void leaveMist() {
  for (double ahead : {-3, 23})
    if (Attack* mist = prop("obj_Crimson_Mist", {ahead, 52}, now, {.weight = .2, .size = 2, .look = "spr_Smoke02"})) {
      mist->life = 270, mist->depth = 135;    // behind the fighters, whom it would hide
      mist->act = drift;
    }
  sound("snd_smoke", now);
}

static void chaseFoe(Attack& a) { a.moveTowards(foe->x, foe->middle(), 8); }

void fighters201to300() {
  // Faebrell: its blasts creep after the foe and lift it
  fighter(201) = Style{
    .first   = [] { pace(.6);  go(12, past(3, 6));  hit(in(3, 5));  wave({75, 0}, in(6, 8)); },
    .second  = [] { pace(.4);  shot({64, 25}, in(4, 6)); },
    .special = [] {
      opening(11, 40);
      pace(in(10, 28.01) ? .6 : .4);
      cry(1, in(1, 3));
      hit(in(12, 14));
      if (gap() > 40) go(20, in(13, 27));
      burst(ground(100), in(28, 30), {.seeks = 4});
    },
    .always  = [] { if (foe->isHurt() && !mine(Strike::burst).empty()) foe->vspeed = -6; },
  };

  // Sashez
  fighter(202) = Style{
    .jump = 12,
    .first   = [] { go(15, in(2, 4));  wave(ground(7), in(4, 6)); },
    .second  = [] { shot({37, 45}, in(4, 6), aimed); },
    .special = [] { opening(8, 30);  pace(.4);  cry(1, in(2, 2.5));  burst({4, 43}, in(9, 11), beam); },
  };

  // Fyrteth: its companion, too, flies once in each fight
  fighter(203) = fighter(181);

  // Grodrumeth: fans of five
  fighter(204) = Style{
    .walk = 4,
    .first   = [] { go(8, past(3, 6));  hit(in(4, 6));  chain(second, past(5)); },
    .second  = [] {
      for (Place muzzle : {Place{27, 45}, Place{37, 28}, Place{27, 14}}) shot(muzzle, in(4, 6));
      sound("snd_swoosh", in(4, 6));
    },
    .special = [] {
      opening(9, 25);
      pace(below(9) ? .3 : .4);
      cry(3, in(3, 4));
      cry(1, in(10, 11));
      if (once(every(5, in(11, 29)))) {
        sound("snd_swoosh", now);
        for (int i = 0; i < 5; ++i) {
          double angle = between(-20, 45) * std::numbers::pi / 180, speed = between(8, 12);
          shot({25, 39}, now, {.forward = speed * std::cos(angle), .up = speed * std::sin(angle)});
        }
      }
    },
  };

  // Lekthop: whoever its special staggers freezes
  fighter(205) = Style{
    .walk = 4,
    .first   = [] { if (me->skin == 2) pose("atk03");  pace(.5);  go(12, past(2, 8));  hit(in(3, 5)); },
    .second  = [] {
      pace(.5);
      sound("snd_missile", in(5, 7));
      shot({10, 32}, in(5, 7), {.look = "spr_bullet13"});
      shot({0, 13}, in(5, 7));
      shot({23, 13}, in(5, 7));
    },
    .special = [] {
      opening(13, 25);
      pace(below(16) ? .3 : .4);
      go(-5, past(1, 5));
      up(4, past(1, 2));
      shot({19, 33}, in(16, 18), {.bursts = true});
      cry(1, past(21, 23));
    },
    .always  = [] { if (foe->isHurt() && !mine(Strike::burst).empty()) foe->supplant(Condition::Freeze, 150); },
  };
  fighter(205, 2) = fighter(205);
  fighter(205, 2).art = "d372_*";

  // Fionane
  fighter(206) = Style{
    .walk = 4,
    .first   = [] { pace(.6);  go(15, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { pace(below(6) ? .6 : .4);  shot({32, 33}, in(6, 8)); },
    .special = [] { opening(8, 25);  pace(.4);  burst({61, 30}, in(10, 12), beam); },
  };

  // Trouzpell (Virtue): calls a storm, and it strikes all around the foe
  fighter(207) = Style{
    .knock = 4,
    .first   = [] { go(12, past(3, 6));  hit(in(4, 5));  chain(second, past(5)); },
    .second  = [] { go(-6, in(1, 4));  shot({62, 28}, in(4, 6)); },
    .special = [] {
      opening(8, 30);
      pace(.4);
      spread(stormy, in(2, 4));
      up(2, in(10, 27));
      if (Attack* b = burst(room(foe->x + between(-100, 100), 0), every(5, in(10, 30)))) b->single = true, b->weaker = 1.5;
    },
  };

  // Grozshurk: four doubles of it fire along
  fighter(208) = Style{
    .far = 70, .near = 35, .walk = 3.5,
    .first   = [] { pace(.6);  go(16, past(4, 7));  hit(in(5, 7));  chain(second, past(8)); },
    .second  = [] { pace(.5);  shot({29, 32}, in(5, 7)); },
    .special = [] {
      opening(11, 25);
      pace(past(1, 10) ? .15 : .4);
      cry(1, in(3, 4));
      sendTwins(6, 120, 89, in(3, 4));
      sendTwins(4, 60, 24, in(5, 6));
      if (once(in(11, 12))) wakeTwins();
      climb(7, 99, in(10, 29));
      burst({15, 42}, in(15, 17), beam);
      land(past(29, 36));
    },
  };

  // Siplez: heavy, fast, and hard to stop
  fighter(209) = Style{
    .walk = 4, .armour = 1, .knock = 4,
    .first   = [] { pace(below(5) ? .9 : .4);  go(20, past(5, 11));  hit(in(6, 8)); },
    .second  = [] { pace(below(6) ? .6 : .4);  shot({31, 35}, in(6, 8)); },
    .special = [] {
      opening(17, 25);
      pace(past(1, 19) ? .75 : .4);
      cry("snd_ChargeBlast01", in(1, 2));
      burst({30, 43}, in(19, 21), beam);
    },
    .own     = {{jump, [] { leap(std::max(12., 8 + me->heavy)); }}}, // a burden hardly keeps it down
  };
  fighter(209, 2) = fighter(209);
  fighter(209, 2).art = "d623_*";

  // Trouzpell (Vice): darkness falls, and shots that gather around it hunt the foe
  fighter(210) = Style{
    .first   = [] { if (gap() < 90) go(-10, past(3, 5));  wave(ground(30), in(4, 6), {.size = 2.2}); },
    .second  = [] { go(-6, in(1, 4));  shot({68, 32}, in(4, 6)); },
    .special = [] {
      opening(7, 25);
      pace(in(9, 22) ? .4 : .3);
      cry(1, in(1, 3));
      spread(darkness, in(2, 4));
      go(-4, in(9, 22));
      up(2.5, in(9, 22));
      if (Attack* s = shot(air(between(-50, 50), between(50, 150)), every(5, in(9, 22)))) s->act = chaseFoe, s->weaker = 1.5;
    },
  };

  // Ploudez: keeps away from the foe while a pyramid stands
  fighter(211) = Style{
    .walk = 4,
    .first   = [] {
      pace(.5);
      go(-3, in(1, 3));
      go(15, in(3, 6));
      hit(in(3, 5));
      chain(second, past(6));
    },
    .second  = [] { pace(.4);  shot({30, 39}, in(4, 6), aimed); },
    .special = [] { opening(7, 25);  pace(.4);  burst(ground(33), in(9, 11), {.size = 1.6}); },
    .always  = [] {                                         // flees from a pyramid
      if (me->state != jump || me->isStill()) return;
      for (Attack& a : all<Attack>())
        if (a.name == "obj_Pyramid_Ability") go(-5);
    },
  };

  // Kiosmezgix
  fighter(214) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { stream({8, 9}, in(5, 7), {3, 5}, {1, -3}); },
    .special = [] { breathe(9, in(11, 17), in(11, 12), {8, 9}); },
  };

  // Mioltel: strikes and backs off
  fighter(215) = Style{
    .far = 30, .near = 10, .temper = baby, .walkShot = false,
    .first   = [] { if (gap() > 4) go(8, past(3, 6));  hit(in(5, 5.5));  go(-4, past(7, 11)); },
    .special = [] { breathe(7, in(9, 16), in(12, 13), {5, 5}); },
  };

  // Quaqueth
  fighter(216) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { stream({13, 11}, in(5, 7), {3, 5}, {1, -3}); },
    .special = [] { breathe(9, in(11, 18), in(11, 13), {10, 7}); },
  };

  // Styksez
  fighter(217) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { spit({9, 13}, {.look = "spr_fire01"}); },
    .special = [] { breathe(7, in(9, 16), in(9, 11), {5, 9}); },
    .own     = {{walk, [] { pose("idle");  go(3); }}},
  };

  // Biolfop: hops at the foe; its special drags it along
  fighter(218) = Style{
    .first   = [] {
      pace(past(1, 8) ? .5 : .4);
      go(8, past(1, 8));
      up(3, past(1, 2.2));
      hit(in(2, 4));
    },
    .second  = [] { pace(.4);  shot({13, 15}, in(5, 7)); },
    .special = [] {
      opening(8);
      pace(in(10, 22) ? .4 : .3);
      kick(6, in(5, 5.3));
      go(4, in(10, 22));
      hit(in(10, 11));
      carry();
    },
  };

  // Biolfop, grown wild: six dashes in a row
  fighter(218.1) = Style{
    .art = "b218_*",
    .first   = [] { pace(.6);  go(9, past(3, 6));  hit(in(2, 4));  chain(second, past(8)); },
    .second  = [] { pace(.4);  shot({24, 20}, in(4, 6)); },
    .special = [] {
      opening(9);
      pace(in(11, 16.01) ? .6 : .4);
      go(8, in(11, 17));
      hit(in(11, 13));
      carry();
      loop(6, in(17, 18), 11);
    },
  };

  // Biolfop (Black)
  fighter(219) = Style{
    .first   = [] { pace(below(4) ? .5 : .4);  go(7, past(3, 7));  hit(in(4, 6)); },
    .second  = fighter(218).second,
    .special = [] {
      opening(6);
      pace(below(8) ? .3 : .4);
      kick(6, in(5, 5.3));
      if (gap() > 20) go(8, in(7, 10));
      hit(in(8, 10));
      carry();
    },
  };

  // Biolfop (Black), grown wild
  fighter(219.1) = fighter(218.1);
  fighter(219.1).art    = "b219_*";
  fighter(219.1).second = [] {
    pace(.4);
    go(-1, in(4, 11));
    stream({24, 20}, in(4, 11), {4, 8}, {1, -3});
    cry("snd_fire_M", in(4, 11));
  };

  // Drydorn: three bounds, and the foe flies up with it
  fighter(220) = Style{
    .temper = brawler, .walkShot = false,
    .first   = [] { go(8, past(3, 6));  hit(in(4, 5)); },
    .second  = [] { go(6, past(2, 5));  hit(in(3, 5)); },
    .special = [] {
      opening(6, 25);
      pace(below(6) ? .3 : .4);
      hit(in(8, 10));
      for (int f : {9, 15, 21})
        if (in(f, f + 3)) {
          up(4);
          go(3);
          if (foe->isHurt()) foe->vspeed = -5.5, foe->hspeed = me->hspeed / 3;
        }
      kick(8, in(16, 16.3));
      land(past(26, 31));
    },
  };

  // Nearzish: three blasts
  fighter(221) = Style{
    .first   = [] {
      pace(past(1, 8) ? .5 : .4);
      go(8, past(1, 8));
      go(16 - me->frame, in(8, 11));
      up(3, past(1, 2.2));
      hit(in(2, 4));
    },
    .second  = [] { pace(.4);  shot({20, 16}, in(5, 7)); },
    .special = [] {
      opening(11);
      pace(.3);
      up(4, in(2, 3));
      for (int f : {13, 23, 33}) {
        burst({6, 33}, in(f, f + 2), {.size = 2.2});
        cry(1, in(f, f + 2));
      }
    },
  };

  // Fovquobb: slides back, and hops while its blasts march
  fighter(222) = Style{
    .temper = brawler, .walk = 2.4, .walkShot = false,
    .first   = [] { go(6, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { go(9, past(2, 6));  go(16 - me->frame, in(6, 12));  hit(in(3, 5)); },
    .special = [] {
      opening(13);
      go(-6, past(4, 10));
      for (int f : {15, 21, 27}) {
        up(4.5, in(f, f + 1));
        cry(1, in(f, f + 1));
      }
      march(5, 15);
    },
  };

  // Qualquyx: calls thrice
  fighter(223) = Style{
    .walk = 3.1,
    .first   = [] { go(8, in(2, 6));  up(4, past(2, 3));  hit(in(2, 4)); },
    .second  = [] { shot({12, 15}, in(4, 6));  cry(1, in(4, 6)); },
    .special = [] {
      opening(14);
      pace(.3);
      for (int f : {6, 11, 27}) cry(1, in(f, f + 1));
      stream({22, 15}, in(16, 24), {6, 8}, {2, -2}, {.weight = 0});
      hit(in(16, 18));
    },
  };

  // Bruthok: four dashes, then it leaps and throws downwards
  fighter(224) = Style{
    .walk = 4,
    .first   = [] { pace(.4);  go(12, past(3, 6));  up(3, past(3, 4));  hit(in(3, 5)); },
    .second  = [] { pace(.4);  shot({24, 16}, in(4, 6)); },
    .special = [] {
      opening(15, 25);
      pace(below(15) ? .4 : .6);
      go(-4, past(3, 8));
      go(-4, past(9, 14));
      hit(in(18, 20));
      if (gap() > 5)
        for (Frames dash : {in(18, 21), in(24, 30), in(32, 34), in(36, 38)}) go(20, dash);
      go(2, past(43, 54));
      up(6, past(43, 54));
      bomb({10, 25}, in(49, 51), {.forward = 15, .up = -6, .midAir = true});
      bomb({10, 25}, in(49, 51), {.forward = 10, .up = -10, .midAir = true});
      land(past(54, 63));
    },
  };

  // Bruthok, grown wild: rises and fires volleys of three
  fighter(224.1) = Style{
    .art = "b224_*", .walk = 4,
    .first   = [] {
      go(7, past(2, 5.01));
      hit(in(3, 5));
      go(7, past(6, 8.01));
      hit(in(7, 9));
      chain(second, past(10));
    },
    .second  = [] { shot({35, 35}, in(4, 6), aimed); },
    .special = [] {
      opening(10);
      pace(.4);
      lift(1, in(2, 24));
      go(-2, in(12, 24));
      for (double above : {50, 0, -50}) shot({30, 38}, every(4, in(12, 22)), {.aimed = true, .above = above});
      land(past(27, 33));
    },
  };

  // Viohek: its special goes below ground and bursts out at the foe
  fighter(225) = Style{
    .temper = brawler, .walkShot = false,
    .first   = [] { go(6, past(3, 6));  hit(in(4, 5)); },
    .second  = [] {
      pace(past(3, 14) ? .6 : .4);
      go(8, past(3, 16));
      up(4.5, past(3, 4));
      hit(in(3, 5));
    },
    .special = [] {
      opening(7, 25);
      pace(.4);
      low(in(8, 18));
      rush(in(9, 18), 7, 5);
      burst({0, 0}, in(17, 19));
      kick(6, in(18, 18.5));
      land(past(24, 29));
    },
  };

  // Naquorn: flies far while the player's creature is well, whichever side it is on; its whirlwind comes back
  fighter(226) = Style{
    .first   = [] { go(7, in(2, 5));  hit(in(2, 4)); },
    .second  = [] { shot({14, 18}, in(4, 6)); },
    .special = [] {
      opening(12, 40);
      pace(.4);
      go(-6, past(3, 10));
      up(8, in(3, 3.5));
      Attack* blade = burst({14, 18}, in(15, 17), {.tied = true, .look = "spr_TornadoBurst02"});
      if (blade) blade->endless = true;
      if (past(13)) awaitBlade({.out = 30, .from = 17, .to = 23, .then = 24, .near = 20});
      lasts(28);
    },
    .own     = {{jump, [] { (me->player ? me : foe)->health() >= .4 ? takeWing() : leap(12); }}},
  };

  // Kraentek: throws bombs
  fighter(227) = Style{
    .walk = 2.8,
    .first   = [] { go(9, past(2, 6));  go(16 - me->frame, in(6, 10));  hit(in(3, 5)); },
    .second  = [] { bomb({10, 12}, in(4, 6), {.up = 6, .lob = {20, 4, 25}, .midAir = true}); },
    .special = [] {
      opening(8, 15);
      pace(in(2, 8) ? .2 : .4);
      bomb({10, 12}, every(5, in(10, 20)), {.forward = between(2, 10), .up = between(4, 8)});
    },
  };

  // Thairmane: wears a blast, and hops at the foe four times
  fighter(229) = Style{
    .temper = brawler, .walk = 2.8, .walkShot = false, .jump = 11,
    .first   = [] { pace(past(2, 8) ? .6 : .4);  go(7, past(1, 10));  hit(in(3, 5)); },
    .second  = [] {
      pace(past(2, 10) ? .5 : .4);
      go(4, past(1, 4));
      wave({0, 0}, in(3, 5), {.weight = 0, .rides = true, .tied = true});
    },
    .special = [] {
      opening(10);
      pace(past(2, 10) ? .5 : .4);
      sound("snd_shock", in(3, 3.5));
      for (int f : {13, 24, 36, 48}) {
        go(6, in(f, f + 5));
        if (me->onFloor()) up(6, in(f, f + .5)), turn(in(f, f + .5));
        burst({0, 0}, in(f + 5, f + 7));
      }
      if (foe->isHurt()) foe->hspeed = 3 * me->facing;
    },
  };

  // Hasquell: walks in steps and spouts water
  fighter(230) = Style{
    .first   = [] {
      go(-1, in(4, 8));
      stream({12, 13}, in(4, 8), {2, 4}, {2, -2}, {.weight = 0});
      cry("snd_Water_Spout", in(4, 8));
    },
    .second  = [] { shot({14, 13}, in(5, 7)); },
    .special = [] { opening(7);  pace(.4);  burst({12, 18}, in(9, 11), beam); },
    .own     = {{walk, [] { go(3, below(5));  lasts(8); }}},
  };

  // Muvquire: six slow bombs that put to sleep
  fighter(231) = Style{
    .first   = [] { go(6, past(1, 9));  hit(in(3, 3.5)); },
    .second  = [] { shot({15, 8}, in(4, 6)); },
    .special = [] {
      opening(9);
      pace(.3);
      for (Frames f : {in(11, 13), in(19, 20), in(27, 29)}) {
        drowsyBomb({13, 17}, f, {.forward = 1, .weight = 0, .midAir = true});
        cry(1, f);
      }
      for (Frames f : {in(15, 17), in(23, 25), in(31, 32)})
        drowsyBomb({5, 20}, f, {.forward = .5, .up = 1, .weight = 0, .midAir = true});
    },
    .always  = lull,
  };

  // Zolbearwok: two puffs
  fighter(232) = Style{
    .first   = [] {
      for (int f : {3, 7}) {
        go(-2, in(f, f + 2));
        if (once(in(f, f + 2)))
          for (int i = 0; i < 2; ++i) stream({19, 10}, now, {4, 8}, {1, -3});
        sound("snd_swoosh", in(f, f + 2));
      }
    },
    .second  = [] { shot({13, 18}, in(4, 6), {.look = "spr_fire01"}); },
    .special = [] {
      opening(7, 25);
      pace(.3);
      sound("snd_fire_S", in(5, 5.4));
      stream({18, 18}, in(9, 18));
      hit(in(9, 11));
    },
  };

  // Mougrul: charges at the foe
  fighter(233) = Style{
    .walk = 3.3,
    .first   = [] { pace(.4);  go(7, past(2, 6));  hit(in(3, 3.5)); },
    .second  = [] { pace(.55);  shot({25, 15}, in(6, 8), {.look = "spr_fire01"}); },
    .special = [] {
      opening(11);
      pace(in(13, 42) ? .5 : .4);
      cry(1, in(2, 4));
      if (gap() > 15) go(12, in(13, 42));
      hit(in(14, 16));
    },
  };

  constexpr State slash = 7.5, lob = 8.5;
  // Mougrul, stronger: one blow leads to the next
  fighter(233.1) = Style{
    .art = "b233_*", .temper = {{7, 7, 7, 8, 8, lob, lob, 4, 4}, {7, 7, slash, slash, 4}}, .walkShot = false,
    .armour = 3,
    .first   = [] { pace(.4);  go(7, past(2, 6));  hit(in(3, 5));  chain(slash, past(6)); },
    .second  = [] { pace(.55);  shot({17, 24}, in(4, 6)); },
    .special = [] {
      opening(11, 25);
      pace(.3);
      go(-2, in(12, 24));
      stream({17, 24}, in(12, 24));
      hit(in(12, 14));
    },
    .own     = {
      {walk, [] { go(3.3);  if (once(from(2)) && oneIn(3)) next(oneIn(2) ? second : lob); }},
      {slash, [] { pose("atk03");  pace(.4);  go(6, past(2, 5));  hit(in(2, 4));  chain(second, past(5)); }},
      {lob, [] {
        pose("atk04");
        pace(.55);
        bomb({14, 35}, in(4, 6), {.up = 6, .lob = {25, 4, 15}});
        chain(second, past(6));
      }},
    },
  };

  // Mougrul, grown wild
  fighter(233.2) = Style{
    .art = "b233_*", .walk = 3.3, .armour = 3,
    .first   = [] { pace(.4);  go(7, past(2, 6));  hit(in(3, 5));  chain(second, past(6)); },
    .second  = [] { pose("atk04");  pace(.55);  bomb({14, 35}, in(4, 6), {.up = 6, .lob = {25, 4, 15}}); },
    .special = [] {
      opening(11, 25);
      pace(.3);
      go(-2, in(12, 24));
      stream({17, 24}, in(12, 24));
      hit(in(12, 14));
    },
  };

  // Futreth
  fighter(235) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { spit({12, 15}, {.look = "spr_fire01"}); },
    .special = [] { breathe(10, in(12, 18), in(12, 14), {10, 16}); },
  };

  // Stohytreth: four dashes
  fighter(237) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { go(6, past(3, 7));  hit(in(4, 5)); },
    .special = [] {
      opening(10);
      pace(.4);
      for (int f : {13, 20, 27, 34}) {
        go(8, in(f, f + 3));
        hit(in(f, f + 2));
      }
    },
  };

  // Shevire
  fighter(239) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { stream({5, 10}, in(6, 9), {3, 5}, {1, -3}); },
    .special = [] { breathe(9, in(11, 19), in(11, 12), {9, 13}); },
  };

  // Wiokelfek
  fighter(240) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { stream({8, 7}, in(4, 6), {3, 5}, {1, -3}); },
    .special = [] { breathe(5, in(7, 14), in(7, 8), {7, 9}); },
  };

  // Wysjax
  fighter(241) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { go(6, past(2, 5));  hit(in(3, 5)); },
    .special = [] { breathe(7, in(9, 17), in(9, 10), {9, 5}); },
  };

  // Gaevrykgel
  fighter(242) = Style{
    .first   = [] { go(6, past(1, 5));  hit(in(2, 4)); },
    .second  = [] { shot({8, 17}, in(5, 7)); },
    .special = [] { opening(13);  pace(.4);  burst({0, 0}, in(15, 17), {.size = 2.4}); },
  };

  // Plurbell
  fighter(243) = Style{
    .walk = 2.7,
    .first   = [] { go(8, in(2, 4));  hit(in(2, 4)); },
    .second  = [] { shot({23, 15}, in(4, 6)); },
    .special = [] { opening(11);  pace(.4);  sound("snd_Charge", past(3, 4));  burst({22, 16}, in(13, 15), beam); },
  };

  // Nuxkos: its blast lasts three times as long
  fighter(244) = Style{
    .jump = 11,
    .first   = [] { go(6, past(3, 6));  hit(in(4, 5)); },
    .second  = [] { shot({11, 19}, in(4, 6)); },
    .special = [] {
      opening(10);
      pace(.4);
      sound("snd_Charge", past(2, 3));
      if (Attack* b = burst({0, 0}, in(12, 14), {.size = 2.4})) b->life *= 3;
    },
  };

  // Hoxsane: leaps at the foe and seizes it
  fighter(245) = Style{
    .walk = 2.6,
    .first   = [] { go(6, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { shot(me->skin == 2 || !me->player ? Place{19, 12} : Place{22, 9}, in(5, 7)); },
    .special = leapAndGrip,
  };
  fighter(245, 2) = fighter(245);
  fighter(245, 2).art = "d245_*_B";
  fighter(245, 3) = fighter(245);
  fighter(245, 3).art = "d245_*_C";

  // Taswane: a rain that puts to sleep
  fighter(246) = Style{
    .temper = {{7, 7, 7, 7, 8, 8, 4, 4}, {7, 8, 8, 4}}, .walkShot = false,
    .first   = [] { go(6, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { go(6, past(2, 4));  wave({2, 26}, in(4, 6)); },
    .special = [] {
      opening(6, 15);
      pace(.4);
      cry(1, in(7, 8));
      drowsyBomb(air(between(-60, 60), 80), every(6, in(8, 23)), {.forward = between(-3, 3.1), .up = 1});
    },
    .always  = lull,
  };

  // Zylhux: a flurry of eight double dashes
  fighter(247) = fighter(55);
  fighter(247).ability = nullptr;
  fighter(247, 2) = fighter(55, 2);
  fighter(247, 2).art     = "d247_*_1";
  fighter(247, 2).special = [] {
    opening(9);
    pace(in(11, 35.01) ? .8 : .3);
    cry(1, in(1, 3));
    kick(4, in(10, 10.5)); // in two steps: it must not pass above the foe
    go(gap() / 20 + 3, in(10, 36));
    hit(in(12, 13));
    carry();
  };

  // Kourdis: charges at the foe
  fighter(248) = Style{
    .temper = brawler, .walkShot = false,
    .first   = [] { pace(.4);  go(7, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { pace(past(2, 13) ? .8 : .4);  go(15, past(6, 13));  hit(in(6, 8)); },
    .special = [] {
      opening(13, 25);
      pace(.4);
      if (gap() > 20) go(8, in(15, 45));
      hit(in(15, 17));
    },
  };

  // Grouljyx: leaps onto the foe, and the ground shakes on both sides
  fighter(249) = Style{
    .temper = brawler,
    .first   = [] { pace(.5);  if (gap() > 20) go(8, past(2, 5));  hit(in(3, 5)); },
    .second  = [] {
      pace(past(2, 7) ? .5 : .4);
      Box body = me->box();
      if (foe->x < body.left - 1 || foe->x > body.right + 1) go(6, in(2, 7));
      up(8, in(3, 3.5));
      up(-20, in(6, 8));
      if (me->onFloor())
        for (int way : {1, -1}) wave({25 * way, 0}, in(7, 10));
    },
    .special = [] { opening(15);  pace(.3);  cry(1, in(2, 3));  march(5, 17); },
  };

  // Trutrek
  fighter(250) = Style{
    .walk = 2.7, .jump = 9,
    .first   = [] { go(7, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { bomb({15, 49}, in(4, 6), {.up = 6, .lob = {25, 4, 15}}); },
    .special = [] { blowBack(12, in(14, 28), in(14, 16), {26, 19}); },
  };

  // Paernell: strikes twice, and flees behind its own smoke
  fighter(251) = Style{
    .walk = 3.6,
    .first   = [] { pace(.5);  go(9, past(3, 10));  hit(in(4, 5));  hit(in(8, 10)); },
    .second  = [] {
      pace(.4);
      go(2, in(4, 8));
      stream({16, 10}, in(4, 8), {4, 8}, {1, -3});
      cry("snd_Smokescreen", in(4, 8));
    },
    .ability = [] {
      pose("flee");
      pace(.5);
      go(-12, past(2, 9));
      up(10, in(3, 3.5));
      if (once(in(3, 3.5)) && isNearWall(15)) me->facing *= -1;
      stream({16, 10}, in(4, 8), {.5, 1}, {-3, -3}, {.weight = 0});
      cry("snd_Smokescreen", in(4, 8));
      land(past(8, 14));
    },
    .special = [] {
      opening(10, 25);
      pace(in(12, 59) ? .7 : .4);
      cry(1, in(1, 3));
      if (gap() > 20) go(8, in(12, 59));
      hit(in(13, 15));
    },
  };

  // Hadryx: makes music
  fighter(252) = Style{
    .jump = 11,
    .first   = [] { go(7, past(1, 4));  hit(in(2, 4)); },
    .second  = [] { sound("snd_Music01", in(4, 6));  shot({20, 24}, in(4, 6)); },
    .special = [] { opening(7);  pace(.4);  burst({20, 24}, in(9, 11), beam);  sound("snd_HadryxAtk01", in(9, 10)); },
  };

  // Stakbax: its roar stuns
  fighter(253) = Style{
    .first   = [] { pace(below(3) ? .6 : .4);  go(8, past(3, 6));  hit(in(4, 5));  lasts(8); },
    .second  = [] { pace(.4);  shot({23, 36}, in(4, 6)); },
    .ability = [] { pose("roar");  roar(1, in(3, 5));  stun(80, in(3, 5)); },
    .special = [] { blowBack(8, in(10, 23), in(10, 12), {23, 36}, .2, {1, -4});  opening(8, 25); },
  };

  // Baekbax: flies to and fro and drops bombs
  fighter(254) = Style{
    .jump = 12,
    .first   = [] {
      if (me->skin == 2) pose("atk03");
      go(10, past(3, 6));
      up(3, past(3, 6));
      hit(in(4, 6));
    },
    .second  = [] { shot({16, 7}, in(4, 6), aimed); },
    .special = [] { bombingRun(12, 6); },
    .own     = {{walk, [] { pose("idle");  go(3.4); }}, {won, [] { pace(.3); }}},
  };
  fighter(254, 2) = fighter(254);
  fighter(254, 2).art = "d433_*";

  // Rixrova (Black)
  fighter(255) = fighter(41);

  // Vernotop: rises in a pillar of light
  fighter(256) = Style{
    .first   = [] { go(10, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { shot({25, 25}, in(4, 6)); },
    .special = [] {
      opening(8, 30);
      pace(.4);
      sound("snd_Magna_LIGHT", in(2, 2.5));
      cry(1, in(9, 11));
      if (Attack* pillar = burst(ground(-1), in(9, 11), {.size = 2.2})) pillar->life = 55;   // carries it all the way up
      lift(1, in(9, 13));
      replay(6, in(12, 13), 9);
      land(past(15, 20));
    },
  };

  // Gingenthos: glides at the foe; marching blasts from above
  fighter(257) = Style{
    .jump = 12,
    .first   = [] { go(12, past(2, 7));  hover(past(2, 7));  hit(in(3, 5)); },
    .second  = [] { shot({17, 26}, in(5, 7)); },
    .special = [] {
      opening(11);
      pace(.3);
      sound("snd_Charge", in(2, 3));
      climb(5, 44, in(2, 22));
      march(5, 13);
      land(past(22, 27));
    },
  };

  // Barwost
  fighter(258) = Style{
    .first   = [] { go(8, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { shot({30, 15}, in(4, 6)); },
    .special = [] { blowBack(6, in(8, 20), in(8, 10), {18, 9}, .2, {1, -3}, {.size = .5}); },
  };
  fighter(258, 2) = fighter(258);
  fighter(258, 2).art = "d626_*";

  // Laikrova: three shots at once
  fighter(259) = Style{
    .first   = [] { go(10, past(2, 5));  hit(in(3, 5)); },
    .second  = [] {
      for (Place muzzle : {Place{11, 9}, Place{26, 20}, Place{11, 32}}) shot(muzzle, in(4, 6));
      sound("snd_swing", in(4, 5));
    },
    .special = [] {
      opening(9, 25);
      pace(in(11, 43) ? .5 : .4);
      cry(1, in(2, 4));
      if (gap() > 20) go(8, in(11, 43));
      hit(in(11, 13));
    },
  };

  // Naivobb: leaps at the foe, the farther the faster; everything it fires comes in pairs
  fighter(260) = Style{
    .first   = [] {
      go(1 + gap() / 15, past(1, 6));
      up(8, past(1, 3));
      up(-15, past(5, 8));
      hit(in(4, 6));
    },
    .second  = [] {
      if (me->skin == 2) pose("atk03");
      sound("snd_Cry57_atk02", in(4, 6));
      shot({-3, 39}, in(4, 6), aimed);
      shot({37, 38}, in(4, 6), aimed);
    },
    .special = [] {
      if (me->skin == 2) pose("atkSP02");
      opening(9, 25);
      pace(.4);
      sound("snd_Cry57_atkSP", in(11, 12));
      burst({-3, 39}, in(11, 13), beam);
      burst({37, 38}, in(11, 13), beam);
    },
  };
  fighter(260, 2) = fighter(260);
  fighter(260, 2).art = "d425_*";

  // Brypop: springs back and throws three bombs, short, far and farther
  fighter(261) = Style{
    .first   = [] { go(10, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { shot({26, 17}, in(4, 6)); },
    .special = [] {
      opening(8, 15);
      pace(.3);
      kick(10, in(1, 1.2));
      kick(10, in(10, 10.2));
      go(-6, past(10, 15));
      sound("snd_Evil_Shot", in(10, 12));
      bomb({14, 44}, in(10, 12), {.up = 6, .lob = {25, 4, 15}});
      bomb({14, 44}, in(10, 12), {.up = 8, .lob = {45, 1, 6}});
      bomb({14, 44}, in(10, 12), {.up = 4, .lob = {15, 6, 30}});
      land(past(11, 15));
    },
  };

  // Denlok: may strike again and again; fires to all sides
  fighter(262) = Style{
    .walk = 4,
    .first   = [] {
      pace(.4);
      for (int f : {3, 6}) go(10, in(f, f + 2)), hit(in(f, f + 2));
      if (in(7, 9) && oneIn(6)) turn(), next(first, 1);
      lasts(10);
    },
    .second  = [] {
      pace(.4);
      for (int f : {4, 6, 8})
        if (once(in(f, f + 1))) {
          Attack* fan[] = {shot({14, 48}, now, {.up = 2}), shot({25, 33}, now), shot({19, 19}, now, {.up = -2}),
                   shot({-14, 48}, now, {.forward = -8, .up = 4}), shot({-19, 19}, now, {.forward = -8, .up = -4})};
          for (Attack* s : fan) if (s) s->weaker = 1.6;
        }
      cry("snd_swoosh", in(4, 5));
    },
    .special = [] {
      opening(9, 25);
      pace(in(11, 47) ? .7 : .4);
      if (gap() > 20) go(8, in(11, 47));
      hit(in(11, 13));
      cry(1, in(49, 51));
    },
  };

  // Paxfez
  fighter(264) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { go(6, past(3, 6));  hit(in(4, 6)); },
    .special = [] { breathe(7, in(9, 17), in(9, 10), {11, 15}); },
  };

  // Diosdar: takes a deep breath
  fighter(265) = Style{
    .first   = [] { go(7, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { shot({6, 18}, in(4, 6)); },
    .special = [] {
      breathe(24, in(26, 34), in(26, 28), {11, 24});
      opening(24, 10);
      pace(.5, past(2, 24));
    },
  };

  // Brunez
  fighter(267) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { stream({10, 8}, in(4, 7), {3, 5}, {1, -3}); },
    .special = [] { breathe(7, in(9, 17), in(8, 9), {10, 8}); },
    .own     = {{walk, [] { pose("idle");  go(3); }}},
  };

  // Shaekmyx
  fighter(269) = Style{
    .far = 30, .near = 10, .temper = baby, .walkShot = false,
    .first   = [] { go(6, past(2, 4));  wave({3, 22}, in(4, 6)); },
    .special = [] { breathe(8, in(10, 19), in(10, 11), {8, 6}); },
  };

  // Bynquant
  fighter(273) = fighter(267);

  // Mukux
  fighter(275) = Style{
    .far = 30, .near = 10, .temper = baby, .walkShot = false,
    .first   = [] { go(6, past(2, 5));  hit(in(3, 5)); },
    .special = [] { breathe(6, in(8, 16), in(8, 9), {13, 5}); },
  };

  // Nekrobb
  fighter(277) = Style{
    .far = 30, .near = 10, .temper = baby, .walkShot = false,
    .first   = [] { go(6, past(3, 6));  hit(in(4, 6)); },
    .special = [] { blowBack(6, in(7, 15), in(7, 9), {16, 4}, .3); },
  };

  // Heajira: throws
  fighter(280) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { bomb({11, 16}, in(5, 7), {.up = 4, .lob = {30, 2, 10}, .midAir = true}); },
    .special = [] { blowBack(9, in(11, 20), in(11, 13), {8, 13}, .3); },
  };

  // Brizwina
  fighter(284) = Style{
    .far = 30, .near = 10, .temper = baby, .jump = 11,
    .first   = [] { spit({4, 4}, {.up = 2}); },
    .special = [] { blowBack(7, in(9, 17), in(9, 11), {10, 4}, 1.5, {3, 1}); },
  };

  // Braelsek: leaps high, and dust flies to both sides
  fighter(288) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { spit({11, 5}); },
    .special = [] {
      opening(8);
      pace(.3);
      up(13, in(2, 2.5));
      up(-20, in(9, 11));
      stream({18, 9}, in(10, 17), {2, 4});
      stream({-10, 9}, in(10, 17), {-2, -4});
      if (me->onFloor()) cry("snd_stomp", past(7, 12));
      hit(in(10, 11));
    },
  };

  // Newel
  fighter(290) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { go(6, past(2, 5));  hit(in(3, 5)); },
    .special = [] { breathe(8, in(10, 17), in(10, 12), {6, 7}); },
  };

  // Railpith: leaves mist behind
  fighter(294) = Style{
    .walk = 2.5,
    .first   = [] {
      go(6, past(2, 5));
      hit(in(3, 3.5));
      shot({53, 32}, in(3, 3.5), {.look = "spr_ball26"});
      if (me->player && over()) leaveMist();
    },
    .second  = [] {
      Attack* shots[] = {shot({48, 50}, in(5, 7), {.aimed = true, .look = "spr_spirit05"}),
                 shot({14, 49}, in(5, 7), {.aimed = true, .look = "spr_spirit06"})};
      for (Attack* s : shots) if (s) s->weaker = 1.2;
      if (me->player && over()) leaveMist();
    },
    .special = [] {
      opening(10, 25);
      pace(below(6) ? .3 : .4);
      cry("snd_Evil_Shot", in(2, 3));
      burst({14, 50}, in(11, 13), beam);
    },
  };

  // Riobax: Flare Mode: climbs, and hangs in the air over its blast
  fighter(296) = Style{
    .walk = 4,
    .first   = [] { pace(below(3) ? .55 : .4);  go(10, past(3, 6));  hit(in(3, 5));  chain(second, past(5)); },
    .second  = [] { pace(.4);  shot({-5, 35}, in(4, 6)); },
    .special = [] {
      opening(25, 25);
      pace(past(4, 24) ? .6 : .4);
      climb(5, 84, in(3, 36));
      burst({-12, 49}, in(27, 29), beam);
      land(past(37, 43));
    },
    .own     = {{won, [] { pace(.3); }}},
  };

  // Sealhobb: charges, then backs off in the air behind its own blast
  fighter(299) = Style{
    .walk = 4,
    .first   = [] {
      if (me->skin == 2) pose("atk03");
      go(12, past(2, 5));
      hit(in(3, 5));
      chain(second, past(5));
    },
    .second  = [] { go(-3, in(1, 4));  shot({45, 57}, in(4, 6), aimed); },
    .special = [] {
      opening(6, 25);
      pace(below(6) ? .3 : in(8, 37) ? .6 : .4);
      hit(in(8, 10));
      if (gap() > 20) go(12, in(8, 36));
      go(-6, in(36, 50));
      hover(in(36, 50));
      burst({45, 58}, in(36, 38), {.rides = true, .beam = true});
    },
  };
  fighter(299, 2) = fighter(299);
  fighter(299, 2).art = "d406_*";

  // Sealhobb Onyx
  fighter(300) = fighter(299);
}

}
