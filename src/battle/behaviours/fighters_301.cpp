// Fighters 301 to 400.
#include "battle/behaviours/tricks.h"

#include <algorithm>
#include <cmath>

namespace battle {
// clang-format off

// Sails down on the foe.
static void feather(Place from, double up) {
  shot(from, in(4, 6), {.up = up, .weight = .2, .seeks = 4, .look = "obj_DaevulFeather"});
}

// One is fired a little upwards, the other a little downwards.
static void spreadShots(Place rising, Place falling, Frames f, double apart = 1.5) {
  shot(rising, f, {.up = apart});
  shot(falling, f, {.up = -apart});
}

static void doubleStrike() {
  go(12, in(3, 5));
  go(12, in(6, 8));
  hit(in(3, 5));
  hit(in(6, 8));
  lasts(10);
}

// The special of those who gather a great blast, and are heard doing so.
static Attack* chargedBlast(double opens, double camera, Place muzzle, Frames noise = in(1, 2)) {
  opening(opens, camera);
  cry("snd_ChargeBlast01", noise);
  return burst(muzzle, in(opens + 1, opens + 3), beam);
}

// The special of those who hang behind their blast and are pushed back by it.
static void recoilingBlast(double opens, double camera, Place muzzle, double back) {
  opening(opens, camera);
  pace(.4);
  burst(muzzle, in(opens + 2, opens + 4), {.rides = true, .beam = true});
  go(-back, in(opens + 2, opens + 15));
  hover(in(opens + 2, opens + 15));
}

// Rushes into the foe, drags it along and throws it up.
static void dragAndToss() {
  opening(8, 25);
  pace(past(10, 36.01) ? .6 : .3);
  cry(1, in(1, 3));
  hit(in(7, 8));
  go(gap() > 4 ? 7 : 4, in(10, 36));
  carry(below(38));
  if (in(37, 38) && foe->isHurt()) foe->vspeed = -10;
}

// ---- the song of species 351 ---------------------------------------------------------------------------------------

constexpr const char* spirit = "obj_SuperSpirit";

static void callSpirit() {
  Attack* singer = prop(spirit, {21, 0}, in(8, 10), {.look = "d351_win"});    // its own, and you can see through it
  if (!singer) return;
  singer->alpha = .5;
  singer->life = 150;
  singer->act = [](Attack& a) { a.vspeed *= .8; };
}

// On each beat it rises; on the loud ones the air above it bursts.
static void beat(Frames f, bool isLoud) {
  if (!once(f)) return;
  sound("snd_Song02", now);
  for (Attack* singer : mine(Strike::prop, spirit)) {
    singer->vspeed = -4;
    if (isLoud) burst(placeOf(*singer, 0, 50), now, {.size = 2});
  }
}

void fighters301to400() {
  // Daevul: a ball of dark above its head, feathers that sail down on the foe, and blasts all over the arena
  fighter(302) = Style{
    .jump = 12,
    .first   = [] { pace(.4);  go(8, past(3, 6));  wave({7, 72}, in(5, 7), {.rides = true, .size = 1.5}); },
    .second  = [] {
      pace(.4);
      go(-2, in(1, 3));
      roar(1, in(4, 6));
      for (int x : {-18, 33}) feather({x, 106}, 4);
      for (int x : {-35, 35}) feather({x, 72}, -1);
    },
    .special = [] {
      opening(18, 70);
      pace(.4);
      climb(5, 84, in(3, 32));
      cry(1, in(20, 22));
      burst(room(between(50, 488), between(50, 194)), every(5, in(20, 34)), {.size = 2});
      sound("snd_exp03", every(5, in(20, 34)));
      replay(3, in(33, 35), 20);
    },
  };

  // Quathira: fire breaks out at its feet and spreads to both sides
  fighter(303) = Style{
    .walk = 4,
    .first   = [] { go(12, past(3, 8));  lift(1, past(3, 8));  hit(in(3, 5)); },
    .second  = [] { shot({26, 20}, in(4, 6));  shot({14, 17}, in(7, 9)); },
    .special = [] {
      opening(7, 30);
      pace(.4);
      cry(1, in(9, 11));
      if (Attack* pillar = burst(ground(-7), in(9, 11), {.size = 2.6})) pillar->life = 40;
      replay(5, in(12, 13), 9);
    },
  };

  // Kaexpyx: strikes and shoots at once; its great ball grows as long as it holds it
  fighter(304) = Style{
    .walk = 4,
    .first   = [] { go(12, past(2, 5));  hit(in(3, 5));  shot({37, 24}, in(3, 5), {.look = "spr_power11"}); },
    .second  = [] { shot({6, 37}, in(4, 6), {.aimed = true, .look = "spr_shock09"}); },
    .special = [] {
      opening(8, 40);
      pace(.4);
      cry("snd_Charge", in(1, 2));
      if (Attack* ball = burst({33, 33}, in(10, 12))) ball->life = 100;
      for (Attack* ball : mine(Strike::burst)) ball->with.size = 1 + .05 * (me->frame - 15);
      lasts(32);
    },
  };

  // Kraizdost: leaps away from its own wave; climbs on a pillar of light
  fighter(305) = Style{
    .first   = [] { go(-6, past(4, 7));  lift(2, past(4, 7));  wave(ground(35), in(4, 6)); },
    .second  = [] { spreadShots({-10, 34}, {34, 35}, in(3, 5), .5); },
    .special = fighter(256).special,
  };

  // Biokrobb: hops back, then dives; rises while four blasts run out along the ground
  fighter(306) = Style{
    .walk = 3.5, .jump = 12,
    .first   = [] {
      go(-2, in(1, 3));
      lift(2, in(1, 3));
      go(12, past(3, 7));
      hover(past(3, 7));
      hit(in(3, 5));
    },
    .second  = [] { shot({23, 13}, in(4, 6)); },
    .special = [] {
      opening(9, 30);
      pace(.4);
      cry(1, in(3, 3.5));
      burst(ground(20), in(10, 12), {.forward = 10});
      go(-1, in(10, 17));
      lift(1.5, in(10, 17));
      land(past(17, 23));
      loop(4, in(16, 17), 10);
    },
  };

  // Thykporn: vanishes, strikes from both sides and from above, and ends where it began
  fighter(307) = Style{
    .walk = 4.2,
    .first   = [] { go(12, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { shot({44, 39}, in(4, 6)); },
    .special = [] {
      opening(7, 30);
      pace(.5);
      go(-12, in(2, 5));
      go(30, past(9, 12));
      hit(in(10, 12));
      if (in(16, 18)) go(-4), me->y = 100;
      go(20, past(20, 23));
      up(-20, past(20, 23));
      hit(in(21, 23));
      go(-35, in(26, 28));
      if (in(29, 30)) me->x = me->home;
      turn(in(16, 16.5));
      turn(in(26, 26.5));
      for (double f : {2, 16, 26})
        if (Attack* puff = prop("obj_Leader_fail", {0, 20}, in(f, f + .5), {.size = 2})) puff->life = 14;
      me->shadow = !in(2, 5) && !in(16, 18) && !in(26, 29);
      if (foe->isHurt()) foe->hspeed = 0;
      loop(6, in(28, 29), 8);
    },
  };

  // Raxnop: dives under the ground four times and bursts out at the foe
  fighter(308) = Style{
    .first   = [] { go(12, past(3, 9));  lift(.3, past(3, 9));  hit(in(3, 5)); },
    .second  = [] {
      for (Place muzzle : {Place{7, 34}, Place{-11, 23}, Place{11, 24}}) shot(muzzle, in(4, 6));
      sound("snd_missile", in(4, 6));
    },
    .special = [] {
      opening(7, 25);
      pace(.5);
      low(in(7, 19));
      rush(in(10, 19));
      turn(past(10, 17));
      if (burst({0, 0}, in(20, 22))) up(6);
      land(in(23, 25));
      loop(4, in(25, 26), 5);
    },
  };

  // Hilpis: at home in the water; its whirl creeps after the foe and lifts it
  fighter(309) = Style{
    .first   = [] { go(on(aquatic) ? 16 : 12, past(2, 8));  hover(past(2, 8));  hit(in(3, 3.5)); },
    .second  = [] { spreadShots({17, 29}, {23, 29}, in(4, 6), 1); },
    .special = [] {
      opening(6, 25);
      pace(below(7) ? .3 : .4);
      lift(1, past(6, 16));
      if (Attack* whirl = burst(ground(32), in(7, 9), {.seeks = 4})) whirl->life = 45;
      updraft(6);
      replay(2, in(16, 17), 7);
    },
    .own     = {{walk, [] { pose("idle");  go(on(aquatic) ? 6 : 3); }},
                {jump, [] { leap(on(aquatic) ? 12 : 10); }}},
  };

  // Wiowiltish: hovers and lets its shots rain down
  fighter(310) = Style{
    .jump = 12,
    .first   = [] { go(12, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { go(-4, past(3, 7));  shot({25, 22}, in(4, 6)); },
    .special = [] {
      opening(9, 25);
      pace(.3);
      go(-1, past(9, 19));
      lift(1, past(9, 19));
      shot({-16, 40}, every(6, in(12, 17)), {.up = -between(9, 20)});
      shot({28, 40}, every(6, in(12, 17)), {.up = -between(4, 15)});
      replay(3, in(17, 18), 12);
      land(in(20, 25));
    },
  };

  // Huvev: fights from afar
  fighter(311) = Style{
    .far = 65, .near = 35, .temper = {balanced.mid, {8, 8, 4, 4}}, .jump = 12, .hop = {-4, 2},
    .first   = [] { bomb({39, 12}, in(4, 6), {.up = 6, .lob = {20, 2, 12}}); },
    .second  = [] { shot({33, 28}, in(4, 6), aimed); },
    .special = [] {
      opening(6, 60);
      pace(in(7, 17) ? .5 : .3);
      sound("snd_Charge02", in(3, 3.5));
      cry(1, in(7, 7.5));
      shot({15, between(54, 102)}, every(9, in(7, 17)), aimed);
      replay(4, in(15, 16), 7);
    },
  };

  // Rouzlun: seven shots, each with a shout
  fighter(312) = Style{
    .jump = 11,
    .first   = [] { go(10, past(2, 10));  lift(5, past(2, 3));  hit(in(3, 5)); },
    .second  = [] { shot({24, 22}, in(4, 6)); },
    .special = [] {
      opening(7, 25);
      pace(.4);
      shot({18, 14}, in(8, 10), aimed);
      cry(3, in(8, 10));
      loop(7, in(11, 12), 7);
    },
  };

  // Krouxthith (Gold): shoots from two muzzles in turn
  fighter(313) = Style{
    .walk = 5,
    .first   = [] { bomb({38, 32}, in(4, 6), aimed); },
    .second  = [] { go(-3, in(1, 5));  hover(in(1, 5));  shot({3, 41}, in(5, 7)); },
    .special = [] {
      opening(10, 25);
      pace(.5);
      shot({27, 31}, in(12, 14), aimed);
      shot({11, 30}, in(17, 19), aimed);
      loop(5, in(20, 21), 10);
    },
  };

  // Jaivshorn: faster on stone
  fighter(316) = Style{
    .first   = [] { go(on(stony) ? 12 : 9, past(3, 9));  lift(2.2, past(3, 6));  hit(in(3, 5)); },
    .second  = [] { shot({30, 23}, in(4, 6)); },
    .special = [] {
      opening(8, 25);
      pace(.5);
      stream({26, 23}, in(10, 26), {8, 12}, {-3, -6});
      stream({23, 23}, in(10, 26), {10, 14}, {-4, -10});
      hit({30, 0}, in(10, 12));
    },
    .own     = {{walk, [] { go(on(stony) ? 4 : 3); }}},
  };

  // Plaiwev: sends blasts along the ground, two at a time
  fighter(323) = Style{
    .temper = wary,
    .first   = [] { shot({18, 46}, in(4, 5));  shot({53, 35}, in(4, 5)); },
    .second  = [] {
      bomb({24, 31}, in(5, 7), {.aimed = true, .above = -15});
      bomb({41, 36}, in(5, 7), {.aimed = true, .above = 15});
    },
    .special = [] {
      opening(11, 40);
      pace(.4);
      burst(ground(9), in(12, 14), {.forward = 9});
      burst(ground(55), in(12, 14), {.forward = 12});
      loop(8, in(19, 20), 12);
    },
  };

  // Riobax: Havoc Mode
  fighter(330) = Style{
    .walk = 4,
    .first   = [] { pace(past(2, 7) ? .6 : .4);  go(16, past(2, 8));  hit(in(3, 5)); },
    .second  = [] { pace(past(3, 11) ? .6 : .4);  shot({-2, 47}, in(5, 7));  hit(in(5, 7)); },
    .special = [] {
      opening(12, 40);
      pose("atkSP_start", below(12));
      pace(past(12, 67) ? .9 : .4);
      climb(5, 14, in(14, 69));
      rage(in(20, 22), in(20, 67));
    },
    .own     = {{won, [] { pace(.3); }}},
  };

  // Pleshar: Flare Mode: faster at night
  fighter(331) = Style{
    .temper = brawler,
    .first   = [] {
      pace(past(3, 9) ? .7 : .55);
      go(isNight() ? 16 : 10, past(3, 6));
      hit(in(4, 6));
      chain(second, past(7));
    },
    .second  = [] { pace(past(3, 11) ? .7 : .5);  go(isNight() ? 12 : 8, past(3, 6));  hit(in(6, 9)); },
    .special = [] {
      opening(9, 25);
      pose("atkSP_start", below(10));
      pace(in(11, 70) ? .7 : .4);
      cry(1, in(10, 11));
      rage(in(10, 12), in(11, 70));
    },
    .own     = {{walk, [] { go(isNight() ? 6 : 4); }}},
  };

  // Tisjurk: Flare Mode: strikes, and slams the ground
  fighter(333) = Style{
    .first   = [] { go(6, past(2, 5));  hit(in(3, 3.8));  if (wave({59, 0}, in(4, 6))) up(-10); },
    .second  = [] { go(-3, in(1, 4));  shot({17, 48}, in(4, 6), aimed); },
    .special = [] { recoilingBlast(12, 30, {37, 50}, 6); },
  };

  // Breldeth: Flare Mode
  fighter(334) = Style{
    .walk = 4, .jump = 12,
    .first   = [] { pace(.4);  go(15, past(2, 8));  hit(in(3, 3.5));  chain(second, past(8)); },
    .second  = [] { pace(.4);  shot({25, 34}, in(4, 6)); },
    .special = [] { recoilingBlast(9, 30, {-10, 59}, 6); },
  };

  // Vedrira: breathes fire; its special throws bombs all around
  fighter(335) = Style{
    .armour = 1,
    .first   = [] { pace(below(4) ? .6 : .4);  breatheFire({26, 16}, in(4, 12), "snd_fire_L"); },
    .second  = [] { shot({61, 25}, in(4, 6), {.look = "spr_ball39"});  sound("snd_fire_L", in(4, 6)); },
    .special = [] {
      opening(33, 30);
      pace(past(3, 33) ? .8 : .4);
      if (once(every(10, in(35, 51))))
        for (int bombs = int(between(2, 4)); bombs > 0; --bombs)
          bomb({8, 102}, now, {.forward = between(-15, 15.1), .up = between(4, 9), .weight = 1.5});
    },
  };

  // Steknehek: fans of three, eight times
  fighter(337) = Style{
    .temper = wary, .walk = 4,
    .first   = [] { go(-3, in(1, 4));  shot({28, 27}, in(4, 6), {.look = "spr_ball42"}); },
    .second  = [] {
      go(-2, in(4, 6));
      shot({-53, 66}, in(4, 6), {.up = -3, .look = "spr_Arrow02"});
      shot({56, 66}, in(4, 6), {.up = -6, .look = "spr_Arrow02"});
    },
    .special = [] {
      opening(11, 30);
      pace(.4);
      cry(1, in(1, 3));
      for (int above : {-20, 0, 20}) {
        With fan{.aimed = true, .above = double(above), .bursts = true};
        for (Attack* s : {shot({46, 54}, in(12, 14), fan), shot({-20, 64}, in(16, 18), fan)})
          if (s) s->weaker = 1.5;
      }
      sound("snd_swing", in(12, 14));
      sound("snd_swing", in(16, 18));
      loop(4, in(18, 20), 9);
    },
  };
  fighter(337.1) = fighter(337);
  fighter(337.1).first  = [] { go(-3, in(1, 4));  shot({28, 27}, in(4, 6)); };
  fighter(337.1).second = [] {
    go(-2, in(4, 6));
    shot({-53, 66}, in(4, 6), {.up = -3});
    shot({56, 66}, in(4, 6), {.up = -6});
  };

  // Tysjish: leaps away before it fires
  fighter(338) = Style{
    .first   = [] {
      pace(.55);
      go(10, past(1, 5));
      hit(in(2, 3));
      if (past(5) && oneIn(6)) next(second);
      if (past(6.5)) finish();
    },
    .second  = [] { pace(.4);  shot({6, 31}, in(4, 6)); },
    .special = [] {
      opening(5, 25);
      pace(below(7) ? .3 : .4);
      go(-12, in(1, 5));
      up(7, in(1, 1.8));
      burst({23, 30}, in(7, 9), {.beam = true, .size = 1.5});
    },
  };

  // Kedrulfurk: five hops, each ending in a stomp that throws up the ground on both sides
  fighter(340) = Style{
    .walkShot = false, .jump = 8,
    .first   = [] { pace(.5);  go(8, past(2, 8));  soften(hit(in(3, 4)), 1.5);  soften(hit(in(6, 7)), 1.5); },
    .second  = [] {
      pace(.5);
      bomb({5, 29}, in(4, 6), {.forward = 5, .up = 8, .weight = 1.5});
      bomb({-4, 27}, in(4, 6), {.up = 10, .weight = 1.5});
      bomb({6, 21}, in(4, 6), {.forward = -5, .up = 8, .weight = 1.5});
    },
    .special = [] {
      opening(5, 25);
      pace(below(6) ? .25 : .4);
      turn(in(5, 5.3));
      for (int hop = 0; hop < 5; ++hop) {
        double f = 6 + 10 * hop;
        up(6, in(f, f + .5));
        turn(in(f, f + .5));
        go(8, in(f, f + 6));
        up(-25, in(f + 4, f + 7));
        if (me->count == hop) hit(in(f + 5, f + 6));
        if (me->onFloor() && once(in(f + 5, f + 6))) {
          burst({30, 0}, now);
          burst({-30, 0}, now);
          me->count = hop + 1;                // a stomp in the air spoils the next one
        }
      }
      toss(5);
    },
    .own     = {{walk, [] { stride(3, "snd_Walk_Robot"); }}},
  };

  // Quathek: Fallen Mode: two slashes; the air above the foe bursts
  fighter(342) = Style{
    .first   = [] {
      pace(.4);
      for (int f : {2, 6}) {
        go(10, in(f, f + 2));
        hit(in(f, f + 2));
      }
      lasts(10);
    },
    .second  = [] { pace(.4);  shot({17, 37}, in(4, 6)); },
    .special = [] { opening(7, 25);  pace(.3);  climb(5, 39, in(1, 15));  burst(onFoe(0, 20), in(9, 11)); },
    .own     = {{guard, [] { pace(.15); }}},
  };

  // Quathek: Infernal Mode: breathes fire with two mouths
  fighter(343) = Style{
    .hop = {-4, 2},
    .first   = [] {
      go(-2, in(4, 11));
      stream({43, 33}, in(4, 11), {4, 8}, {0, -3});
      stream({45, 33}, in(4, 11), {4, 8}, {1, -4});
      cry("snd_fire_L", in(4, 11));
    },
    .second  = [] { pace(.4);  shot({29, 64}, in(4, 6), {.look = "spr_ball33"}); },
    .special = [] { opening(12, 35);  pace(.4);  burst({18, 35}, in(14, 16), beam); },
    .own     = {{walk, [] { pose("idle");  go(3); }}},
  };

  // Demon
  fighter(345) = Style{
    .knock = 4,
    .first   = [] { go(6, past(3, 6));  hit(in(4, 6));  chain(second, past(6)); },
    .second  = [] { shot({70, 35}, in(4, 6)); },
    .special = [] {
      opening(12, 25);
      pace(below(12) ? .3 : .5);
      stream({40, 34}, in(14, 30), {8, 12}, {0, -4});
      stream({38, 34}, in(14, 30), {10, 14}, {-2, -6});
      hit({20, 0}, in(14, 15));
    },
  };

  // Naekfez: Rage Mode: blasts run out to both sides, twice; its roar makes the foe lose data
  fighter(346) = Style{
    .temper = {balanced.mid, {8, 8, 8, 4}}, .walkShot = false, .hop = {-4, 2},
    .first   = [] {
      pace(past(4, 8) ? .6 : .4);
      if (gap() > 50) go(12, past(3, 6));
      hit(in(3, 5));
      if (Attack* fire = wave({90, 0}, in(5, 7), {.look = "spr_FireBurst09"})) fire->weaker = 3;
      chain(second, past(6));
      lasts(9);
    },
    .second  = [] { pace(.5);  go(6, past(2, 4));  wave({4, 0}, in(4, 6), {.size = 2}); },
    .ability = [] {
      pose("atk03");
      pace(.5);
      cry(1, in(2, 4));
      if (once(in(2, 4))) foe->supplant(Condition::DataLoss, 900);
      if (over()) finish(), me->timer = 10;
    },
    .special = [] {
      opening(8, 30);
      pace(.3);
      for (int begins : {10, 14})
        for (int i = 0; i < 6; ++i) {
          double f = begins + 2 * i, far = i ? 5 + 35 * i : 0;
          burst({far, 0}, in(f, f + 1));
          if (i) burst({-far, 0}, in(f, f + 1));
        }
      push(5);
    },
  };

  // Pashez: seven dashes, to and fro; its blow may lead to another
  fighter(347) = Style{
    .first   = [] {
      go(10, past(2, 5));
      hit(in(3, 5));
      if (in(5, 7) && oneIn(6)) turn(), next(first, 1);
    },
    .second  = [] { shot({23, 42}, in(5, 7), aimed); },
    .special = [] {
      opening(11, 25);
      pace(below(11) ? .4 : .6);
      hit(in(13, 15));
      for (int f : {17, 27, 37, 47, 57}) go(25, past(f, f + 3));
      for (int f : {68, 78}) go(25, past(f, f + 2));
      for (int f = 20; f <= 70; f += 10) turn(in(f, f + 1));
    },
  };

  // Hulveskar: the more hits in a row, the more it fires
  fighter(348) = Style{
    .walk = 4, .hop = {-4, 2},
    .first   = [] {
      sound("snd_missile", in(4, 6));
      shot({39, 31}, in(4, 6), {.look = "spr_bullet13"});
      shot({0, 13}, in(4, 6), {.look = "spr_bullet16"});
      for (int more = std::min(int(me->combo), 6); more > 0; --more)
        if (Attack* extra = shot({23, 13}, in(4, 6), {.up = between(-2, 6), .look = "spr_bullet16"}))
          extra->weaker = 1.4;
    },
    .second  = [] { pace(.5);  shot({40, 33}, in(4, 6), {.aimed = true, .look = "spr_power02"}); },
    .special = [] { opening(20, 35);  pace(.4);  burst({31, 31}, in(21, 23), beam); },
  };

  // Thiosbant
  fighter(349) = Style{
    .armour = 1,
    .first   = fighter(342).first,
    .second  = [] { spreadShots({52, 59}, {73, 57}, in(5, 7)); },
    .special = [] {
      opening(9, 25);
      pace(.4);
      sound("snd_ChargeBlast01", in(3, 4));
      burst({52, 64}, in(11, 13), beam);
      cry(1, in(27, 29));
    },
  };

  // Deathane: two guns, fired in turn; answers a blow with both
  fighter(350) = Style{
    .first   = [] { go(18, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { spreadShots({6, 22}, {28, 22}, in(4, 6)); },
    .ability = [] { pose("atk03");  spreadShots({6, 22}, {28, 22}, in(2, 4)); },
    .special = [] {
      opening(9);
      pace(in(10, 51) ? .6 : .4);
      for (int f = 10; f < 51; f += 6) {
        shot({6, 22}, in(f, f + 2), {.up = 1.5});
        shot({28, 22}, in(f + 3, f + 5), {.up = -1.5});
      }
    },
  };

  // Vaerdax: sings, and a spirit rises to the song
  fighter(351) = Style{
    .jump = 12,
    .first   = [] { go(6, past(2, 7));  hit(in(3, 5)); },
    .second  = [] { shot({4, 24}, in(4, 6), aimed); },
    .special = [] {
      opening(16, 25);
      pace(below(16) ? .3 : .25);
      callSpirit();
      beat(in(17, 19), true);
      beat(in(24, 26), false);
      beat(in(31, 33), true);
      beat(in(38, 40), false);
    },
  };

  // Jenshira
  fighter(352) = Style{
    .walk = 3.8, .jump = 12,
    .first   = [] { go(15, past(3, 7));  lift(1, past(3, 7));  hit(in(3, 5)); },
    .second  = [] { shot({3, 38}, in(4, 6), aimed); },
    .special = [] { recoilingBlast(10, 35, {-2, 37}, 4); },
  };

  // Tarquith: Dragon Mode
  fighter(353) = Style{
    .jump = 12, .hop = {-3, 5},
    .first   = [] { go(12, past(2, 5));  hit(in(3, 5));  chain(second, past(4)); },
    .second  = [] { shot({28, 42}, in(4, 6)); },
    .special = [] { pace(below(12) ? .5 : .4);  chargedBlast(12, 25, {22, 42}); },
  };

  // Kroldez: charges, leaps back, and the ground bursts open under a foe that it has struck
  fighter(354) = Style{
    .walk = 4, .jump = 11,
    .first   = [] { pace(below(8) ? .5 : .6);  doubleStrike(); },
    .second  = [] { pace(.5);  shot({36, 39}, in(5, 7), aimed); },
    .special = [] {
      opening(10, 25);
      pace(below(10) ? .3 : in(12, 25) ? .5 : .4);
      hit(in(12, 14), {.size = 2});
      if (gap() > 15) go(12, in(12, 25));
      up(6, in(40, 41));
      go(-6, in(40, 46));
      land(past(41, 46));
      if (once(in(49, 51))) {
        if (foe->isHurt()) burst(room(foe->x, 0), now);
        else skip(54);
      }
      lasts(56);
    },
  };

  // Tarquith: Fighter Mode: its blast lasts as long as it holds it
  fighter(355) = Style{
    .jump = 12,
    .first   = [] { go(15, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { bomb({44, 46}, in(4, 6), aimed); },
    .special = [] {
      pace(below(11) ? .3 : below(22) ? .5 : .4);
      if (Attack* blast = chargedBlast(22, 30, {18, 44}, in(11, 12))) blast->with.tied = true;
      lasts(34);
    },
  };

  // Tarquith: Paladin Mode: charges, then fires as it slides back
  fighter(356) = Style{
    .first   = [] {
      pace(below(8) ? .5 : .4);
      doubleStrike();
      if (in(8, 10) && oneIn(6)) turn(), next(first, 1);
    },
    .second  = [] { go(-3, in(1, 6));  shot({18, 43}, in(4, 6), aimed); },
    .special = [] {
      opening(12, 30);
      pace(in(13, 42) ? .6 : .4);
      hit(in(13, 15));
      if (gap() > 25) go(16, in(13, 42));
      go(-6, in(44, 59));
      hover(in(44, 59));
      burst({14, 43}, in(46, 48), {.rides = true, .beam = true});
    },
  };

  // Thebrok: ten shots, each with a shout
  fighter(357) = Style{
    .walk = 3.5,
    .first   = [] { go(12, past(2, 5));  hit(in(3, 3.5));  chain(second, from(5)); },
    .second  = [] { shot({25, 25}, in(4, 6)); },
    .special = [] {
      opening(7, 25);
      pace(.4);
      cry(3, in(1, 1.5));
      cry(1, in(8, 10));
      if (Attack* s = shot({25, 25}, in(8, 10), {.aimed = true, .bursts = true})) s->weaker = 1.4;
      loop(10, in(13, 14), 5);
    },
  };

  // Roumira: calls a companion when the foe is far
  fighter(358) = Style{
    .walkShot = false, .hop = {-4, 2},
    .first   = [] {
      if (gap() > 120) pose("atk03");
      pace(.4);
      go(-6, in(4, 6));
      wave({38, 28}, in(4, 6));
    },
    .second  = [] { pace(.5);  shot({50, 26}, in(5, 7)); },
    .ability = [] { pose("atk03");  pace(.5);  callCompanion({-5, 81}, in(2, 4), "spr_Serpent_Aura"); },
    .special = [] {
      opening(12, 25);
      pace(below(12) ? .3 : .5);
      const int mouths[] = {45, 37, 32, 16};
      stream({86, mouths[int(between(0, 4)) % 4]}, in(14, 30), {8, 12}, {4, -4});
      stream({86, mouths[int(between(0, 4)) % 4]}, in(14, 30), {10, 14}, {4, -4});
      hit({20, 0}, in(14, 16));
    },
    .own     = {{walk, [] {
      go(3);
      bool isAlone = gap() > 120 && !hasCompanion();
      if (once(from(2)) && oneIn(3)) next(isAlone && !oneIn(3) ? first : second);
    }}},
  };

  // Mekix
  fighter(359) = Style{
    .first   = [] { pace(.4);  go(-4, past(4, 7));  bomb({45, 48}, in(5, 7), aimed); },
    .second  = [] { pace(.55);  sound("snd_swing", in(7, 9));  spreadShots({-28, 48}, {17, 48}, in(7, 9), .5); },
    .special = [] {
      pace(.4);
      if (Attack* blast = chargedBlast(10, 30, {39, 48})) blast->with.tied = true;
      lasts(22);
    },
  };

  // Tarquith: Dragon Mode (Black): breathes fire
  fighter(360) = Style{
    .jump = 12, .hop = {-3, 5},
    .first   = [] { breatheFire({37, 14}, in(4, 11), "snd_fire_L", {6, 10}); },
    .second  = [] { bomb({28, 42}, in(4, 6), aimed); },
    .special = fighter(353).special,
  };

  // Brainpez: dives onto the foe and drags it along; its special falls from far above
  fighter(362) = Style{
    .far = 90, .near = 50,
    .jump = 12, .hop = {-4, 3}, .armour = 3, .knock = 4,
    .first   = [] {
      go(-10, in(1, 3));
      lift(10, in(1, 3));
      go(25, past(3, 6));
      if (me->height() > 4) up(-20, past(3, 6)); else hover(past(3, 6));
      hit(in(3, 5));
      if (in(4, 6) && foe->isHurt() && foe->x > 100 && foe->x < 438 && !foe->has(Condition::Freeze))
        foe->x = std::clamp(me->x + 132 * me->facing, arenaLeft, arenaRight);
      if (once(in(5, 7))) stream(air(132, 17), now, {0, 0}, {0, 0});
      sound("snd_exp03", in(5, 7));
      if (past(5) && oneIn(6)) {
        leap(12, 0, 0);
        turn();
        next(second, 2);
      }
    },
    .second  = [] {
      up(8, in(1, 5));
      up(10, in(5, 7));
      bomb({33, -8}, in(5, 7), {.up = -12, .weight = 0});
    },
    .special = [] {
      opening(8, 50);
      pace(below(8) ? .3 : .4);
      cry(1, in(9, 10));
      up(25, in(9, 18));
      if (in(9, 18) && me->height() > 724) skip(18);
      go(4, in(18, 26));
      up(-80, in(18, 26));
      land(past(18, 26));
      burst({61, -6}, in(26, 28), {.size = 1.8});
      sound("snd_DraconicImpact_FX", in(26, 28));
      sound("snd_stomp", in(26, 28));
    },
    .own     = {{walk, [] { pose("idle");  go(3); }}},
  };

  // Naiplova: leaps over the foe and dives; its special drops one great bomb from the middle of the arena
  fighter(364) = Style{
    .walk = 4,
    .first   = [] {
      pace(.5);
      up(0, below(1));
      if (gap() > 15) go(10, in(1, 9));
      lift(15, in(1, 4));
      up(-30, past(4, 10));
      hit(in(4, 6));
      land(past(4, 8));
      if (past(10) && oneIn(6)) turn(), next(second, 1);
    },
    .second  = [] { pace(.5);  shot({24, 30}, in(5, 7));  lasts(9); },
    .special = hurlFromAbove,
  };

  // Kruhyx: three waves, each further ahead
  fighter(366) = Style{
    .walk = 4,
    .first   = [] {
      pace(.45);
      sound("snd_genericShot01", in(3, 3.5));
      hit(in(3, 3.5));
      for (int i = 0; i < 3; ++i) wave({45 + 60 * i, 0}, in(4 + 2 * i, 5 + 2 * i));
      lasts(18);
    },
    .second  = [] { pace(.5);  go(-4, past(3, 6));  shot({73, 38}, in(5, 7)); },
    .special = [] {
      opening(7, 25);
      pace(below(8) ? .3 : .4);
      cry("snd_ChargeBlast01", in(1, 2));
      go(-6, past(7, 10));
      burst({43, 54}, in(9, 11), {.rides = true, .beam = true});
    },
  };

  // Dreasdina
  fighter(367) = Style{
    .first   = [] { go(7, past(3, 7));  hit(in(4, 6)); },
    .second  = [] { shot({23, 15}, in(4, 6), {.look = "spr_fire01"}); },
    .special = [] { opening(7);  pace(.3);  go(-1, in(9, 18));  stream({25, 15}, in(9, 18));  hit(in(9, 11)); },
  };

  // Ridioxtel: charges
  fighter(368) = Style{
    .walk = 3.5,
    .first   = [] { pace(past(2, 9) ? .6 : .4);  go(9, past(2, 9));  hit(in(3, 5)); },
    .second  = [] { pace(.4);  shot({34, 18}, in(4, 6)); },
    .special = [] {
      opening(12, 25);
      pace(below(12) ? .4 : .6);
      cry(1, in(4, 6));
      if (gap() > 6) go(15, past(13, 49));
      hit(in(15, 17));
    },
  };

  // Haizlis: charges
  fighter(369) = Style{
    .first   = [] { go(8, in(1, 6));  hit(in(1, 3)); },
    .second  = [] { shot({33, 33}, in(4, 6)); },
    .special = [] {
      opening(10, 25);
      pace(below(9) ? .4 : .6);
      if (gap() > 5) go(15, past(10, 53));
      hit(in(10, 13));
    },
  };

  // Briostek
  fighter(370) = Style{
    .walk = 4.2,
    .first   = [] { pace(past(2, 8) ? .5 : .4);  go(15, past(2, 8));  hit(in(3, 5));  chain(second, from(8)); },
    .second  = [] { pace(.55);  go(-5, in(1, 6));  shot({32, 55}, in(5, 7), aimed); },
    .special = [] { pace(below(15) ? .55 : .4);  chargedBlast(14, 50, {27, 46}); },
    .own     = {{won, [] { pace(.4); }}},
  };

  // Lekthop (Red): breathes fire; its fireball burns deep
  fighter(372) = Style{
    .walk = 4,
    .first   = [] { pace(.4);  breatheFire({30, 25}, in(3, 12)); },
    .second  = [] {
      pace(.5);
      sound("snd_missile", in(5, 7));
      bomb({0, 18}, in(5, 7), {.forward = 3, .up = 3});
      bomb({23, 13}, in(5, 7), {.forward = 6, .up = 4});
      bomb({10, 32}, in(5, 7), {.forward = 9, .up = 5, .look = "spr_bullet13"});
    },
    .special = [] {
      opening(13, 25);
      pace(below(16) ? .3 : .4);
      go(-7, past(1, 5));
      up(4, past(1, 2));
      shot({19, 33}, in(16, 18), {.bursts = true});
      cry(1, past(21, 23));
      bool isBurnt = foe->isHurt() && !mine(Strike::burst).empty();
      if (isBurnt && foe->illnesses[Fighter::fromElse].what == Condition::None) foe->fallIll(Condition::SevereBurn);
      lasts(32);
    },
  };

  // Wikpux, in three colours
  fighter(373) = Style{
    .first   = [] { if (me->skin == 2) pose("play");  go(7, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { if (me->skin > 1) pose("atk03");  shot({32, 22}, in(4, 6)); },
    .special = [] { if (me->skin == 3) pose("atkSP_02");  dragAndToss(); },
  };
  fighter(373, 2) = fighter(373);
  fighter(373, 2).art = "d374_*";
  fighter(373, 3) = fighter(373);
  fighter(373, 3).art = "d375_*";

  // Wikpux O
  fighter(374) = Style{
    .first   = [] { pose("atk02");  breatheFire({29, 20}, in(4, 11)); },
    .second  = [] { pose("atk01");  shot({12, 16}, in(4, 6), aimed); },
    .special = dragAndToss,
  };

  // Wikpux (Ash)
  fighter(375) = Style{
    .walkShot = false,
    .first   = fighter(373).first,
    .second  = fighter(374).first,
    .special = [] {
      opening(11, 25);
      pace(below(12) ? .3 : .4);
      cry("snd_ChargeBlast01", in(4, 5));
      burst({6, 14}, in(12, 14), beam);
      cry(1, in(25, 26));
    },
  };

  // Thahire: breathes fire; three shots at once
  fighter(376) = Style{
    .armour = 1,
    .first   = [] { pace(.4);  breatheFire({39, 20}, in(5, 13)); },
    .second  = [] {
      pace(.6);
      sound("snd_cannon_S", in(6, 8));
      spreadShots({23, 42}, {38, 25}, in(6, 8));
      shot({33, 33}, in(6, 8));
    },
    .special = [] { opening(8, 25);  pace(below(9) ? .3 : .4);  cry(3, in(1, 3));  burst({42, 20}, in(10, 12), beam); },
  };

  // Boukzez: faster on stone; whimpers twice, then roars
  fighter(377) = Style{
    .first   = [] { pace(.6);  go(on(stony) ? 18 : 12, past(3, 8));  hit(in(3, 3.5)); },
    .second  = [] { pace(.4);  shot({37, 22}, in(4, 6)); },
    .special = [] {
      opening(15, 25);
      pace(below(15) ? .3 : .4);
      cry(2, in(3, 5));
      cry(2, in(10, 12));
      cry(1, in(17, 19));
      cry(1, in(20, 21));
      burst({22, 37}, in(17, 19), beam);
    },
    .own     = {{walk, [] { go(on(stony) ? 5.2 : 4.2); }}},
  };

  // Tioslurk: Blast Mode: a shot may lead to another
  fighter(378) = Style{
    .temper = wary, .walk = 3.5, .jump = 12,
    .first   = [] {
      shot({25, 31}, in(4, 6), {.aimed = true, .look = "spr_ball01"});
      if (in(5, 7) && oneIn(6)) next(first);
    },
    .second  = [] { go(-4, in(1, 7));  shot({53, 37}, in(5, 7), {.look = "spr_ball26"}); },
    .special = [] { pace(below(17) ? .55 : .4);  chargedBlast(16, 50, {26, 32}, in(3, 5)); },
  };

  // Mukraeplun
  fighter(379) = Style{
    .temper = wary,
    .first   = [] { bomb({31, 47}, in(4, 6), aimed); },
    .second  = [] { spreadShots({42, 37}, {31, 32}, in(4, 6)); },
    .special = [] { pace(below(10) ? .55 : .4);  chargedBlast(10, 30, {42, 50}, in(3, 5)); },
  };

  // Graithek: bombs fall all over the arena
  fighter(380) = Style{
    .walk = 4.2,
    .first   = [] { pace(past(3, 7) ? .6 : .4);  go(15, past(3, 7));  hit(in(3, 5));  chain(second, from(8)); },
    .second  = [] { pace(.4);  shot({57, 37}, in(4, 6));  spreadShots({52, 37}, {52, 37}, in(4, 6)); },
    .special = [] {
      opening(12, 30);
      pace(.4);
      bomb(room(between(40, 498), 204), every(5, in(14, 28)), {.forward = between(-3, 3)});
      cry(1, in(14, 16));
      replay(3, in(28, 29), 14);
    },
  };

  // Sealhobb Variant S: charges, then fires as it slides back
  fighter(381) = Style{
    .walk = 4,
    .first   = [] { go(12, past(2, 5));  hit(in(3, 5));  chain(second, past(5)); },
    .second  = [] { go(-4, in(1, 4));  shot({42, 51}, in(4, 6), aimed); },
    .special = [] {
      opening(8, 30);
      pace(below(8) ? .3 : in(9, 37) ? .6 : .4);
      hit(in(9, 11));
      if (gap() > 20) go(12, in(9, 37));
      go(-6, in(38, 54));
      hover(in(38, 54));
      burst({32, 50}, in(40, 42), {.rides = true, .beam = true});
    },
  };

  // Muldiotix: carries its blast into the foe
  fighter(384) = Style{
    .far = 60, .temper = {{7, 7, 7, 8, 4, 4}, {7, 8, 8, 4}}, .walk = 5, .walkShot = false,
    .first   = [] { pace(past(2, 9) ? .5 : .4);  go(18, past(2, 9));  hit(in(2, 4));  chain(second, past(8)); },
    .second  = [] { pace(.4);  wave({35, 0}, in(4, 6), {.size = 2}); },
    .special = [] {
      opening(6, 40);
      pace(.4);
      cry(1, in(1, 1.5));
      if (Attack* blast = burst(ground(0), in(6, 8), {.rides = true, .size = 1.4})) blast->life = 40;
      if (gap() > 8) chase(7, in(7, 17));
      bearUp(2);
    },
  };

  // Guthun: leaps, and dives into its own blast
  fighter(385) = Style{
    .first   = [] { go(8, past(2, 8));  hit(in(3, 5)); },
    .second  = [] { shot({22, 14}, in(4, 6)); },
    .special = [] {
      opening(7);
      pace(.4);
      up(15, in(9, 9.5));
      if (std::abs(foe->x - me->x) > 20) go(8, in(9, 20));
      up(-20, in(15.5, 22));
      burst({1, 0}, in(20, 22), {.size = 2});
      land(in(12, 20));
    },
  };

  // Waextell: both techniques strike; blasts that march towards the foe
  fighter(387) = Style{
    .temper = brawler,
    .first   = [] { pace(.4);  go(12, past(3, 6));  hit(in(3, 5)); },
    .second  = [] { pace(past(4) ? .6 : .4);  go(6, past(2, 15));  hit(in(3, 5)); },
    .special = [] { opening(11, 30);  pace(below(11) ? .4 : .6);  march(5, 13, 50); },
  };

  // Thavsish: slow and heavy; its bombs and its fire are slow, too
  fighter(388) = Style{
    .far = 80, .near = 40, .walk = 2.5, .jump = 8, .armour = 3,
    .first   = [] {
      pace(past(14) ? .45 : .6);
      if (gap() <= 30) go(-4, past(4, 13));
      hit(in(5, 7), {.size = 2});
      chain(second, past(15));
    },
    .second  = [] {
      pace(.45);
      if (Attack* slow = bomb({47, 36}, in(5, 7), aimed)) slow->moveTowards(foe->x, foe->middle(), 5);
    },
    .special = [] {
      opening(6, 50);
      pace(.3);
      sound("snd_Charge04", in(1, 1.5));
      if (Attack* slow = burst({13, 0}, in(7, 9), {.size = 2})) slow->life = 50;
    },
  };

  // Lounhurk: charges; two blows and a wave
  fighter(399) = Style{
    .first   = [] { go(10, past(1, 4));  hit(in(2, 4));  chain(second, past(5)); },
    .second  = [] { pace(.7);  go(8, past(4, 7.01));  hit(in(5, 7));  wave({69, 0}, in(7, 10)); },
    .special = [] {
      opening(7, 25);
      pace(past(8, 40) ? .6 : .4);
      cry(1, in(1, 2));
      if (gap() > 8) go(15, past(8, 40));
      hit(in(8, 10));
    },
  };
}

}
